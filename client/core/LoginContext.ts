import type { IResponse } from '../../rules/answer';
import { Logger } from '../framework/Logger';
import { vlt } from '../framework/vlt';
import { ApiMethods } from './ApiMethods';
import { AppContext } from './AppContext';
import { EventName } from './EventName';
import { features } from './Features';
import { GameContext } from './GameContext';
import { NetManager } from './NetManager';
import { StorageItemKey } from './StorageItemKey';
import type { ILoginData } from './UserContext';

type LoginAnswer = IResponse<ILoginData>;

/** Signs the player in: by the token of the last time, or by the device. */
export class LoginContext {
  static async signIn(): Promise<LoginAnswer> {
    if (!NetManager.getToken()) {
      vlt.storage.set(StorageItemKey.LOCAL_TOKEN_CHANGED, true);
      if (features.AccountManager.checkEnv()) LoginContext.setNeedLoginPlatform(true);
    }
    const body = {
      deviceId: AppContext.getLoginDeviceId(),
      timeOffset: new Date().getTimezoneOffset(),
      ...AppContext.device.handOver?.(),
    };
    const answer = await NetManager.postMessage<ILoginData>({ url: ApiMethods.AppLogin, body });
    if (answer.isSuccess) LoginContext.enter(answer);
    else vlt.event.emit(EventName.MEMBER_LOGIN_FAILED, answer);
    return answer;
  }

  /** Once, after a login without a token: the phone's own account may lead to another member. */
  static loginPlatform() {
    if (!LoginContext.needLoginPlatform()) return;
    Logger.d('start login native platform');
    vlt.storage.remove(StorageItemKey.NEED_LOGIN_PLATFORM);
    features.AccountManager.silentLogin();
  }
  static needLoginPlatform(): boolean {
    return vlt.storage.getBoolean(StorageItemKey.NEED_LOGIN_PLATFORM);
  }
  static setNeedLoginPlatform(need: boolean) {
    vlt.storage.set(StorageItemKey.NEED_LOGIN_PLATFORM, need);
  }

  private static enter(answer: LoginAnswer) {
    const { member, campaign, config, token, newUser, resetCache, showAnnouncement, showOfflineEarning } =
      answer.data ?? {};
    if (resetCache) GameContext.clearUserData();
    if (config) GameContext.serverConfig = config;
    if (GameContext.CurrentUser) GameContext.CurrentUser.updateWithResponse(answer);
    else if (member && campaign) GameContext.initUserContext({ member, campaign });
    else throw new Error('a login without a player');
    if (token) NetManager.saveToken(token);
    features.SettingController.showAnnouncement = showAnnouncement ?? false;
    features.CampaignManager.showOfflineEarning = showOfflineEarning ?? false;
    if (newUser) LoginContext.reportGroups();
    vlt.event.emit(EventName.MEMBER_LOGIN_SUCCESS, newUser);
  }

  private static reportGroups() {
    const member = GameContext.getMember();
    const { TrackingManager } = features;
    if (!member) return;
    TrackingManager.abTest(member);
    TrackingManager.abTest2(member);
    TrackingManager.abTest3(member);
  }
}
