import { ApiMethods } from '../../core/ApiMethods';
import { AppContext } from '../../core/AppContext';
import { GamePlatform } from '../../core/Device';
import { NetManager } from '../../core/NetManager';
import { StorageItemKey } from '../../core/StorageItemKey';
import { vlt } from '../../framework/vlt';
import { HostEvent } from '../../toolkit/HostEvent';
import { VeltariSDK } from '../../toolkit/VeltariSDK';

const PROVIDERS: Partial<Record<GamePlatform, string>> = { [GamePlatform.IOS]: 'apn', [GamePlatform.ANDROID]: 'fcm' };

/** Tells the server once by which token the phone can be reached. */
export class RemotePushController {
  static registerRemoteMessage() {
    if (AppContext.IS_ANDROID_CHINA || vlt.storage.getBoolean(StorageItemKey.REMOTE_PUSH_TOKEN_SUBMIT)) return;
    vlt.event.offs(RemotePushController);
    const submit = (_name: string, token: string) => void RemotePushController.submitToken(token);
    vlt.event.on(HostEvent.REMOTE_PUSH_TOKEN_RECEIVED, submit, RemotePushController);
    VeltariSDK.getDeviceTokenForRemotePush();
  }

  private static async submitToken(token: string) {
    const pushProvider = PROVIDERS[AppContext.platform];
    if (!token || !pushProvider) return;
    const body = { token, pushProvider };
    const { isSuccess } = await NetManager.request(ApiMethods.MemberSubmitDeviceToken, body, undefined, false);
    if (!isSuccess) return; // the next start tries again
    vlt.storage.set(StorageItemKey.REMOTE_PUSH_TOKEN_SUBMIT, true);
    vlt.event.offs(RemotePushController);
  }
}
