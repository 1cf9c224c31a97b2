import type { IResponse } from '../../../rules/answer';
import { type AnswerOf, ApiMethods } from '../../core/ApiMethods';
import { AppContext } from '../../core/AppContext';
import { GameContext } from '../../core/GameContext';
import { LoadingController } from '../../core/LoadingController';
import { NetManager } from '../../core/NetManager';
import { PageID } from '../../core/PageID';
import { StorageItemKey } from '../../core/StorageItemKey';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { HostEvent } from '../../toolkit/HostEvent';
import { VeltariSDK } from '../../toolkit/VeltariSDK';
import { AccountBindType } from './AccountBindType';

const { Apple, Facebook, GameCenter, GooglePlay, TapTap, Veltari } = AccountBindType;

/** Sign in with Apple came with this system. */
const APPLE_FROM = 13;
/** Then the phone will not answer any more. */
const ANSWER_WITHIN = 120_000;

/** `token` opens the other member whom the account belongs to already. */
export type ConnectAnswer = IResponse<AnswerOf<typeof ApiMethods.AccountConnect>>;
type SignIn = [accountId: string, service: string];

/** Ties the member to accounts of sign-in services, so that another phone finds the same progress. */
export class AccountManager {
  private static firstLogin = true;
  private static needReLogin = false;
  /** Who waits for the phone's answer to a sign-in or sign-out. */
  static onAccountLogin?: (accountId: string, service: string) => void;

  static init() {
    vlt.event.offs(AccountManager);
    const heard = (_name: string, info: { accountInfo: string }) => AccountManager.onAccountLogin?.(...parse(info));
    vlt.event.on(HostEvent.THIRD_ACCOUNT_LOGIN, heard, AccountManager);
    const active = (_name: string, info: { accountInfo: string }) =>
      void AccountManager.activeBindAccount(...parse(info));
    vlt.event.on(HostEvent.THIRD_ACCOUNT_ACTIVE_LOGIN, active, AccountManager);
  }
  static checkEnv = () => AppContext.IS_NATIVE_PLATFORM && !AppContext.IS_ANDROID_CHINA;

  static getPlatformAccountOptionList(): AccountBindType[] {
    return [...getPhoneServices(), ...(AppContext.IS_FOCUS_EDITION ? [Veltari] : [])];
  }

  /** Browsers have no sign-in of these services. */
  static canChange(type: AccountBindType, isBound: boolean): boolean {
    return !AppContext.IS_TEST_PLATFORM || (isBound && type === Veltari);
  }

  /** The phone may be signed in already, as somebody who has played before. */
  static silentLogin() {
    const isFirst = AccountManager.firstLogin;
    AccountManager.firstLogin = false;
    if (!isFirst || !AppContext.IS_NATIVE_PLATFORM) return;
    const hear = (accountId: string, service: string) => {
      AccountManager.onAccountLogin = undefined;
      if (accountId) void AccountManager.activeBindAccount(accountId, service);
      else if (GameContext.getMember()?.account?.[service]) void AccountManager.disconnectAccount(service);
    };
    AccountManager.onAccountLogin = hear;
    VeltariSDK.getNativeAccountInfo();
  }

  /** Whether the member is bound now. */
  static async bindAccount(type: AccountBindType): Promise<boolean> {
    if (AppContext.IS_TEST_PLATFORM) return false;
    const [accountId, service] = await hostAnswer(type, () => VeltariSDK.bindAccount(type));
    if (accountId) return Boolean(await AccountManager.activeBindAccount(accountId, service));
    if (!AppContext.IS_IOS_PLATFORM) showFailure('connect'); // iOS tells by itself
    return false;
  }

  /** Whether the member is free of it now. */
  static async unbindAccount(type: string): Promise<boolean> {
    if (AppContext.IS_TEST_PLATFORM && type !== Veltari) return false;
    const [, service] = await hostAnswer(type, () => VeltariSDK.unbindAccount(type));
    if (service) return Boolean(await AccountManager.disconnectAccount(service));
    showFailure('disconnect');
    return false;
  }

  /** Also for sign-ins that the phone made by itself. An account that has a member of its own leads to that one. */
  static async activeBindAccount(accountId: string, service: string): Promise<ConnectAnswer | undefined> {
    if (!accountId) return undefined;
    const answer: ConnectAnswer = await NetManager.request(ApiMethods.AccountConnect, { accountId, service });
    if (!answer.isSuccess || !answer.data) return undefined;
    if (answer.data.token) AccountManager.handleReplaceNewAccount(answer.data.token);
    return answer;
  }

  static async disconnectAccount(service: string): Promise<IResponse | undefined> {
    const answer = await NetManager.request(ApiMethods.AccountDisconnect, { service });
    if (!answer.isSuccess || !answer.data) return undefined;
    delete GameContext.getMember()?.account?.[service];
    return answer;
  }

  /** The app becomes another member's: nothing of the present one may be sent or stored any more. */
  static handleReplaceNewAccount(token: string) {
    NetManager.close();
    GameContext.clearUserData();
    NetManager.saveToken(token);
    vlt.storage.set(StorageItemKey.LOCAL_TOKEN_CHANGED, true);
    if (LoadingController.checkIsFinished()) reloadGame();
    else AccountManager.needReLogin = true;
  }

  static checkReLogin(): boolean {
    if (AccountManager.needReLogin) reloadGame();
    return AccountManager.needReLogin;
  }
}

/** Both empty when it is no answer to be understood. */
function parse({ accountInfo }: { accountInfo?: string }): SignIn {
  const [accountId = '', service = '', ...more] = accountInfo?.split(';') ?? [];
  return service && !more.length ? [accountId, service] : ['', ''];
}

function getPhoneServices(): AccountBindType[] {
  const { IS_TEST_PLATFORM, IS_ANDROID_PLATFORM, IS_IOS_PLATFORM, IS_FOCUS_EDITION, isChinaServer } = AppContext;
  if (IS_TEST_PLATFORM) return [Apple, GameCenter, GooglePlay, Facebook, TapTap];
  if (IS_IOS_PLATFORM) {
    const version = Number.parseFloat(VeltariSDK.getIosVersion() ?? '');
    return version >= APPLE_FROM ? [Apple, GameCenter] : [GameCenter];
  }
  if (!IS_ANDROID_PLATFORM) return [];
  if (isChinaServer) return [TapTap];
  return IS_FOCUS_EDITION ? [GooglePlay, Facebook] : [GooglePlay];
}

/** Asks the phone and waits. An answer of another service is late: who asked for it has given up. */
function hostAnswer(type: string, ask: () => void): Promise<SignIn> {
  return new Promise((resolve) => {
    const hear = (accountId: string, service: string) => {
      if (service && service !== type) return;
      clearTimeout(limit);
      if (AccountManager.onAccountLogin === hear) AccountManager.onAccountLogin = undefined;
      resolve([accountId, service]);
    };
    const limit = setTimeout(() => hear('', ''), ANSWER_WITHIN);
    AccountManager.onAccountLogin = hear;
    ask();
  });
}

const showFailure = (deed: 'connect' | 'disconnect') =>
  GameContext.showErrorAlert({ desc: i18n.t(`AccountConnect.tip.${deed}.failed`) });

/** There is no way round it. */
function reloadGame() {
  vlt.ui.open(PageID.CommonAlert, {
    title: i18n.t('AccountConnect.reload.title'),
    desc: i18n.t('AccountConnect.reload.desc'),
    rightBtnLabel: i18n.t('AccountConnect.reload.btn'),
    onRightBtnClick: GameContext.reload,
    oneBtn: true,
    noCloseBtn: true,
    blockNoClick: true,
  });
}
