import type { IResponse } from '../../../rules/answer';
import { ApiMethods } from '../../core/ApiMethods';
import { AppContext } from '../../core/AppContext';
import { EventName } from '../../core/EventName';
import { GameIdentifier } from '../../core/GameIdentifier';
import { HttpRequest } from '../../core/HttpRequest';
import { NetManager } from '../../core/NetManager';
import { PageID } from '../../core/PageID';
import { companion } from '../../core/settings';
import { vlt } from '../../framework/vlt';
import { HostEvent } from '../../toolkit/HostEvent';
import { VeltariSDK } from '../../toolkit/VeltariSDK';
import { AccountBindType } from './AccountBindType';
import { AccountManager, type ConnectAnswer } from './AccountManager';

/** Links by which the sign-in comes back: from the browser, and from the companion app. */
const REDIRECT_URL = 'quillmoor://handleVeltariAccountAuth';
const DUNMORAL_REDIRECT_URL = 'handleVeltariAccountAuth#token=';

type Way = 'app' | 'web';

/** Binds the account of the companion app: the player signs in there, and a link brings the token back. */
export class VltAccountController {
  /** The sign-in that was started. Links that nobody asked for are dropped: they would bind a stranger's account. */
  private static awaited?: Way;

  static init() {
    vlt.event.offs(VltAccountController);
    vlt.event.on(HostEvent.OPEN_URL, VltAccountController.onOpenUrl, VltAccountController);
  }

  static authAccount() {
    const app = getDunmoralAppPkgName();
    if (app && VeltariSDK.checkAppExist(app)) {
      VltAccountController.awaited = 'app';
      VeltariSDK.launchAppWithParams(app, `${NetManager.getBundleIdentifier()}#bindAccount`);
    } else if (AppContext.IS_ANDROID_CHINA) VltAccountController.finalAuthAccount();
    else vlt.ui.open(PageID.DownloadAppPage);
  }

  /** Without the companion app: to its store, or to the sign-in on the web. */
  static finalAuthAccount() {
    const { IS_IOS_PLATFORM, IS_ANDROID_PLATFORM, IS_ANDROID_CHINA, isChinaServer } = AppContext;
    const { DUNMORAL_CHINA_IOS_APP_URL, DUNMORAL_IOS_APP_URL } = GameIdentifier;
    const app = getDunmoralAppPkgName();
    if (IS_IOS_PLATFORM) VeltariSDK.openUrl(isChinaServer ? DUNMORAL_CHINA_IOS_APP_URL : DUNMORAL_IOS_APP_URL);
    else if (IS_ANDROID_CHINA) {
      VltAccountController.awaited = 'web';
      VeltariSDK.openUrl(getAuthorizationUrl());
    } else if (IS_ANDROID_PLATFORM && app) VeltariSDK.openMarketApp(app);
  }

  private static onOpenUrl(_name: string, link: string) {
    const way = VltAccountController.awaited;
    const token = way && link?.includes(getExpectedLink(way)) && getToken(link);
    if (!token) return;
    VltAccountController.awaited = undefined;
    void (way === 'app' ? connectByToken(token) : connectByUser(token));
  }
}

function getDunmoralAppPkgName(): string | undefined {
  const { IS_ANDROID_PLATFORM, IS_IOS_PLATFORM, isChinaServer } = AppContext;
  if (!IS_ANDROID_PLATFORM && !IS_IOS_PLATFORM) return undefined;
  return companion.apps[`${IS_IOS_PLATFORM ? 'ios' : 'android'}${isChinaServer ? 'China' : ''}`];
}

const getHost = () => companion.hosts[AppContext.isChinaServer ? 'china' : 'world'][AppContext.isDev ? 'dev' : 'live'];

/** The account service wants only the first of each sign encoded. */
const getAuthorizationUrl = () =>
  `${getHost()}/#/oauth/authorize?redirect_uri=${REDIRECT_URL.replace(':', '%3A').replace('/', '%2F')}`;

function getExpectedLink(way: Way): string {
  if (way === 'web') return REDIRECT_URL;
  return AppContext.IS_IOS_PLATFORM
    ? `${NetManager.getBundleIdentifier()}://${DUNMORAL_REDIRECT_URL}`
    : DUNMORAL_REDIRECT_URL;
}

function getToken(link: string): string | undefined {
  const parts = link.split('&').map((part) => part.split('='));
  return parts.find(([name]) => name?.includes('token'))?.[1];
}

async function connectByToken(token: string) {
  const answer = await NetManager.request(ApiMethods.AccountConnectByToken, { token });
  if (answer.isSuccess) finish(answer);
}

async function connectByUser(token: string) {
  const answer: IResponse<{ user?: { _id?: string } }> = await HttpRequest.send('POST', `${getHost()}/api/me`, {
    token,
  });
  const userId = answer.isSuccess && answer.data?.user?._id;
  const bound = userId && (await AccountManager.activeBindAccount(userId, AccountBindType.Veltari));
  if (bound && !bound.data?.token) vlt.event.emit(EventName.VELTARI_ACCOUNT_CONNECT_REFRESH);
}

/** The account is the member's now, or the member's whom it leads to. */
function finish({ data }: ConnectAnswer) {
  if (data?.token) AccountManager.handleReplaceNewAccount(data.token);
  else vlt.event.emit(EventName.VELTARI_ACCOUNT_CONNECT_REFRESH);
}
