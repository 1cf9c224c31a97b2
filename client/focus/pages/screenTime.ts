import { AppContext } from '../../core/AppContext';
import { GameContext } from '../../core/GameContext';
import { vlt } from '../../framework/vlt';
import { HostEvent } from '../../toolkit/HostEvent';
import { VeltariSDK } from '../../toolkit/VeltariSDK';

/** Newer iPhones keep other apps away, if the player lets them. Elsewhere nobody needs to be asked. */
export function askScreenTime(answered: (isGranted: boolean) => void) {
  if (!AppContext.HAVE_IOS_PLATFORM_SCREEN_TIME_API) return answered(true);
  vlt.event.offs(askScreenTime);
  vlt.event.on(
    HostEvent.ON_SCREEN_TIME_AUTH_REFRESH,
    (_, { isAuth }) => {
      vlt.event.offs(askScreenTime);
      GameContext.closeWaitingAlert();
      answered(isAuth === 'true');
    },
    askScreenTime,
  );
  GameContext.showWaitingAlert();
  VeltariSDK.iosRequestScreenTimeAuth();
}
