import { AppContext } from '../core/AppContext';
import { GameIdentifier } from '../core/GameIdentifier';
import { VeltariSDK } from '../toolkit/VeltariSDK';

const { ANDROID_P_VERSION_INT, ANDROID_TIRAMISU_VERSION_INT } = GameIdentifier;

/** What the phone must allow so that a strict session can be watched. */
export class OptimizeController {
  /** Whether everything that the permission page asks for is granted. */
  static checkDefiniteAuth(): boolean {
    if (AppContext.IS_IOS_PLATFORM) return VeltariSDK.isNotificationEnable();
    if (!AppContext.IS_ANDROID_PLATFORM) return true;
    const level = VeltariSDK.getSdkVersion();
    return (
      VeltariSDK.hasUsageStatePermission() &&
      (level <= ANDROID_P_VERSION_INT || VeltariSDK.hasPopupWindowPermission()) &&
      (level < ANDROID_TIRAMISU_VERSION_INT || VeltariSDK.checkAndroid13NotificationAuth() !== false)
    );
  }
}
