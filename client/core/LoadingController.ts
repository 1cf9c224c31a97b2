import type { IResponse } from '../../rules/answer';
import { fetchAhead, filesOfPictures, uploadPictures } from '../engine/assets';
import { nextFrame } from '../engine/clock';
import { AwaitTo } from '../framework/AwaitTo';
import type { EventKey } from '../framework/EventManager';
import { i18n } from '../framework/LanguageData';
import { Logger } from '../framework/Logger';
import { vlt } from '../framework/vlt';
import { GameUtil } from '../toolkit/GameUtil';
import { HostEvent } from '../toolkit/HostEvent';
import { ResPath } from '../toolkit/ResPath';
import { TimeUtil } from '../toolkit/TimeUtil';
import { VeltariSDK } from '../toolkit/VeltariSDK';
import { AppContext } from './AppContext';
import { ErrorCode } from './ErrorCode';
import { EventName } from './EventName';
import { features } from './Features';
import { GameContext } from './GameContext';
import { HotUpdateManager, HotUpdateState } from './HotUpdateManager';
import { LoginContext } from './LoginContext';
import { NetManager } from './NetManager';
import { PAGE_PRELOAD } from './PageConfigData';
import { PageID } from './PageID';
import { PageLayer } from './PageLayer';
import { StorageItemKey } from './StorageItemKey';

interface LoadingTask {
  /** Of the whole bar, shown when the task starts. */
  progress: number;
  desc: string;
  action(): Promise<unknown> | undefined;
}

const showProgress = (progress: number, progressTipsString?: string) =>
  vlt.event.emit(EventName.UPDATE_LOADING, { progress, progressTipsString });

const { CurrencyBar, BottomMenuBar, CampaignPage, MainUIPage, EffectPage } = PageID;
/** They are made while the bar shows that all is there. */
const FIRST_PAGES = [CurrencyBar, BottomMenuBar, CampaignPage, MainUIPage, EffectPage];

const loadingTasks: readonly LoadingTask[] = [
  {
    progress: 0.5,
    desc: 'load main pages',
    action: () => vlt.ui.preloadAllPages((done, total) => showProgress(0.5 + (done / total) * 0.1)),
  },
  { progress: 0.7, desc: 'load res', action: loadVillagers },
  { progress: 0.8, desc: 'load audio', action: () => features.AudioController.loadAudioRes() },
  { progress: 0.9, desc: 'load pool', action: () => features.EffectController.preload() },
  {
    progress: 0.99,
    desc: 'load campaign',
    action: () => {
      void features.CampaignCacheController.preloadCampaignCellTextures();
      void uploadPictures(); // some are here already
      return filesOfPictures(); // the others are unpacked while the bar shows that all is there
    },
  },
  {
    progress: 1,
    desc: 'load finish',
    action: () => Promise.all([TimeUtil.delay(500), uploadPictures(), vlt.ui.preloadPages(FIRST_PAGES, true)]),
  },
];

/** What all players need comes while one reads, or the server thinks. Whatever fails is tried again in its turn. */
async function loadAhead(consent: Promise<void>) {
  await Promise.race([consent, TimeUtil.delay(500)]); // the question comes first
  const { AudioController, EffectController, NPCController } = features;
  const pages = vlt.ui.preloadAllPages(() => {});
  await AwaitTo.default(
    Promise.all([pages, NPCController.loadNpcRes(), EffectController.preload(), AudioController.loadAudioRes()]),
  );
}

async function loadVillagers() {
  const { NPCController } = features;
  await NPCController.loadNpcRes();
  NPCController.npcResLoaded = true;
}

/** Milliseconds in which the intro fades in over the splash, or the map is built behind it. Then popups may come. */
const FIRST_SCREEN = 500;
/** The same for the land behind a running session: its time would stand in the dark. */
const FIRST_LAND = 3000;

/** What a new player sees first must not appear out of the dark. */
const OPENING = `${ResPath.TexLoading}opening`;

/** With them comes all that the first screen does without: on a slow line, the first popup would stand there half painted. */
const NEXT = ['ui/chosen', 'icon/star'];

/** From the first picture to the first screen. */
export class LoadingController {
  private static isFinished = false;

  static checkIsFinished(): boolean {
    return LoadingController.isFinished;
  }

  /** Fails only when there is not even a page that could tell the player what has failed. */
  static async startLoading() {
    LoadingController.isFinished = false;
    if (!(await vlt.ui.preloadPages(PAGE_PRELOAD, true))) throw new Error('the first pages cannot be had');
    const [error] = await AwaitTo.default(LoadingController.load());
    if (!error) return;
    Logger.e('loading reject reason: ', error);
    GameContext.showErrorAlert({ restart: true });
  }

  private static async load() {
    await showSplash();
    showProgress(0.2);
    await vlt.config.load(() => vlt.res.loadTbl('tbl'));
    showProgress(0.3);
    const consent = askConsent();
    void loadAhead(consent);
    await consent;
    const isNewUser = await login();
    await takeLanguage();
    void features.CampaignCacheController.preloadCampaignCellTextures(); // they are on their way while others load
    if (isNewUser && AppContext.IS_FOCUS_EDITION) void vlt.res.loadSpriteFrame(OPENING);
    features.TrackingManager.memberLogin();
    LoginContext.loginPlatform();
    for (const { progress, desc, action } of loadingTasks) {
      showProgress(progress, desc);
      await action();
    }
    Logger.d('loading Finish');
    await LoadingController.finish(isNewUser);
  }

  private static async finish(isNewUser: boolean) {
    if (features.AccountManager.checkReLogin()) return;
    const mapStands = untilHeard(EventName.CAMPAIGN_ENTER_COMPLETE);
    GameContext.checkEnter(isNewUser);
    GameContext.handleLoadingFinish();
    LoadingController.isFinished = true;
    await vlt.ui.settled();
    if (vlt.ui.isPageOpen(PageID.FocusPage)) await Promise.race([uploadPictures(), TimeUtil.delay(FIRST_LAND)]);
    else await Promise.race([mapStands, TimeUtil.delay(FIRST_SCREEN)]);
    vlt.ui.close(PageID.LoadingPage, undefined, true);
    for (const picture of NEXT) fetchAhead(picture);
    NetManager.resume();
  }

  /** The server has a newer app and talks to no older one: it is fetched behind the loading page, then started. */
  static async renewApp() {
    if (!vlt.ui.isPageOpen(PageID.LoadingPage)) {
      NetManager.close(); // all requests would be refused alike
      await showSplash(PageLayer.ERROR);
    }
    const [error, isNew] = await AwaitTo.default(HotUpdateManager.checkUpdate());
    if (error) return showUpdateFailure(() => void LoadingController.renewApp());
    const desc = i18n.t(`Error.${ErrorCode.HOT_UPDATE_REQUIRED}`);
    if (!isNew) return GameContext.showErrorAlert({ desc, restart: true });
    vlt.event.offs(LoadingController);
    vlt.event.on(EventName.HOT_UPDATE_STATE_CHANGE, LoadingController.onUpdateState, LoadingController);
    HotUpdateManager.hotUpdate();
  }

  private static onUpdateState(_name: string, state: HotUpdateState) {
    if (state === HotUpdateState.FAILED) return showUpdateFailure(HotUpdateManager.retry);
    if (state !== HotUpdateState.UPDATING) GameContext.reload();
  }
}

const showUpdateFailure = (tryAgain: () => void) =>
  GameContext.showErrorAlert({ desc: i18n.t('HotUpdate.desc.retry'), callback: tryAgain });

/** The page gets the picture's path; the picture is there by then. */
async function showSplash(layer?: PageLayer) {
  const region = AppContext.isChinaServer ? 'Cn' : 'En';
  const path = `${ResPath.TexLoading}loading_${region}${AppContext.IS_FOCUS_EDITION ? '_Focus' : ''}`;
  await vlt.res.loadSpriteFrame(path);
  vlt.ui.open(PageID.LoadingPage, path, layer);
  nextFrame(() => nextFrame(VeltariSDK.hideNativeSplash)); // by then the page is drawn
}

/** Starts something, and waits until it is announced, be it at once. */
function untilHeard(name: EventKey, start = () => {}): Promise<void> {
  return new Promise((resolve) => {
    const target = {};
    const heard = () => {
      vlt.event.offs(target);
      resolve();
    };
    vlt.event.on(name, heard, target);
    start();
  });
}

async function askConsent() {
  if (AppContext.customLogin) await untilHeard(EventName.MEMBER_CUSTOM_LOGIN_COMPLETE);
  await untilHeard(EventName.MEMBER_PRIVACY_CONFIRMED, () => features.PrivacyController.handlePrivacy());
  if (!AppContext.IS_ANDROID_CHINA) return;
  await TimeUtil.delay(200);
  await untilHeard(HostEvent.TAPTAP_ANTI_ADDICTION_PASS, () =>
    VeltariSDK.taptapStartAntiAddictionLogic(AppContext.getLoginDeviceId()),
  );
}

/** Tries until it works, each time when the player asks for it. Tells whether the account is new. */
async function login(): Promise<boolean> {
  const answer = await LoginContext.signIn();
  if (answer.isSuccess) {
    vlt.storage.remove(StorageItemKey.CURRENT_BUILD); // it runs now, or the host has gone back to an earlier one
    return answer.data?.newUser ?? false;
  }
  Logger.w('>> login failed: ', answer.errorMessage);
  await new Promise<void>((tryAgain) => showLoginError(answer, tryAgain));
  Logger.d('>> to re-login');
  return login();
}

function showLoginError(answer: IResponse, tryAgain: () => void) {
  if (GameUtil.isNetworkError(answer)) return GameContext.showErrorAlert({ callback: tryAgain });
  const errorCode = String(answer.errorCode);
  if (errorCode === ErrorCode.HOT_UPDATE_REQUIRED) return void LoadingController.renewApp();
  const leads = errorCode === ErrorCode.MUST_UPGRADE || errorCode === ErrorCode.ACCOUNT_DELETED;
  const desc = NetManager.getErrorMessage(answer);
  GameContext.showErrorAlert({ errorCode, desc, callback: leads ? undefined : tryAgain });
}

/** What the player chose last, on whatever device. */
async function takeLanguage() {
  const language = GameContext.getMember()?.language;
  if (AppContext.IS_WECHAT_PLATFORM) return;
  const before = AppContext.language;
  if (AppContext.isLanguageValid(language)) AppContext.language = language;
  if (!(await i18n.init(AppContext.language))) AppContext.language = before; // so that it can be chosen again
}
