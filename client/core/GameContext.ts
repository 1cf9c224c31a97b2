/*
 * Gives the features one place to reach the player, the server clock, the alerts and the stages of
 * the app's life. Many members only pass on functions of other modules, and the player is read
 * from UserContext.current on each call. The usual order is start, then initUserContext with the
 * login's data, then checkEnter for the first screen, then handleLoadingFinish. Rooms such as the
 * CampaignManager are reached through features, so they must have been provided before start is
 * called.
 */
import type { IConfig } from '../../rules/config';
import type { Place } from '../engine/space';
import { Logger } from '../framework/Logger';
import { vlt } from '../framework/vlt';
import { WaitingAlert } from '../framework/WaitingAlert';
import { VeltariSDK } from '../toolkit/VeltariSDK';
import * as alerts from './Alerts';
import { AppContext } from './AppContext';
import { BadgeContext } from './BadgeContext';
import { BGMType } from './BGMType';
import { EventName } from './EventName';
import { FeatureGates } from './FeatureGates';
import { type CampaignModel, features } from './Features';
import { clearUserData, reload, skipToAppStore } from './LocalData';
import type { MemberModel } from './MemberModel';
import { COMMON_IGNORE_CHECK_PAGE, PageConfigData, UN_CLOSEABLE_PAGE } from './PageConfigData';
import { PageID } from './PageID';
import { PageLayer } from './PageLayer';
import { getUtcNow, getUtcNowTime, updateServerUtcTime } from './ServerClock';
import { StorageItemKey } from './StorageItemKey';
import { TimerController } from './TimerController';
import { type ILoginData, UserContext } from './UserContext';

/** The first screen must stand before popups and the guide come. */
const AFTER_ENTERING = 500;
/**
 * Leaves the first screen some time before the announcement, streak and focus sync checks begin.
 */
const AFTER_LOADING = 1000;

/** The hub that the features reach the player, the server's clock, the alerts and the app's life through. */
export class GameContext extends FeatureGates {
  /** What the server decides; there from the first login on. */
  static serverConfig: IConfig;

  static updateServerUtcTime = updateServerUtcTime;
  static getUtcNowTime = getUtcNowTime;
  static getUtcNow = getUtcNow;

  static showTips = alerts.showTips;
  static showBlockView = alerts.showBlockView;
  static closeBlockView = alerts.closeBlockView;
  static showExitGameAlert = alerts.showExitGameAlert;
  static showConfirmAlert = alerts.showConfirmAlert;
  static showErrorAlert = alerts.showErrorAlert;
  static handleErrorAction = alerts.handleErrorAction;
  static handleCampaignException = alerts.handleCampaignException;
  static showWaitingAlert = WaitingAlert.open;
  static closeWaitingAlert = WaitingAlert.close;

  static clearUserData = clearUserData;
  static reload = reload;
  static skipToAppStore = skipToAppStore;

  /**
   * Undefined until the first login. It is looked up each time, so callers that keep the result
   * may hold an old user after another login.
   */
  static get CurrentUser(): UserContext | undefined {
    return UserContext.current;
  }
  static getMember(): MemberModel | undefined {
    return UserContext.current?.member;
  }
  static getCampaign(): CampaignModel | undefined {
    return UserContext.current?.campaign;
  }

  /** Then the loading sequence follows. */
  static start() {
    // The page settings have to be known before any page is opened.
    vlt.ui.init(PageConfigData);
    features.AccountManager.init();
    if (!AppContext.IS_ANDROID_CHINA) GameContext.initSdk(); // there, the player's consent starts it
  }
  static initSdk() {
    features.TrackingManager.init();
  }

  static initUserContext(login: Pick<ILoginData, 'member' | 'campaign'>) {
    // Set before initController runs, so that the controllers can already find the player through
    // this class.
    UserContext.current = new UserContext(login);
    UserContext.current.initController();
  }

  /** The first screen. */
  static checkEnter(isNewUser: boolean) {
    // The order of the cases matters. A new player of the focus edition gets the opening page
    // first and goes home from there through the callback. Otherwise the focus page follows if the
    // player was on it last or has an activity running, and everyone else goes home. The callback
    // is passed without its class, so enterHome names GameContext and must not use this.
    if (isNewUser && AppContext.IS_FOCUS_EDITION) vlt.ui.open(PageID.OpeningPage, GameContext.enterHome);
    else if (vlt.storage.getBoolean(StorageItemKey.INSIDE_FOCUS_PAGE) || GameContext.getMember()?.currentActivity) {
      GameContext.enterFocus();
    } else GameContext.enterHome();
  }
  static enterHome() {
    const { CurrencyBar, BottomMenuBar, CampaignPage, MainUIPage, EffectPage } = PageID;
    for (const page of [CurrencyBar, BottomMenuBar, CampaignPage, MainUIPage, EffectPage] as const) vlt.ui.open(page);
    features.AudioController.playBGM(BGMType.MAIN);
    features.CampaignManager.startResourcesEarnTimer();
    features.CampaignManager.startCampaignRefreshTimer();
    // The guide waits until checkEnterPopup is done, so the two do not compete for the screen.
    setTimeout(async () => {
      await features.CampaignManager.checkEnterPopup();
      features.TutorialController.startGuide();
    }, AFTER_ENTERING);
  }
  /**
   * Opens neither the map nor the main page, and starts neither the music nor the campaign timers
   * that enterHome starts.
   */
  static enterFocus() {
    for (const page of [PageID.CurrencyBar, PageID.BottomMenuBar, PageID.EffectPage] as const) vlt.ui.open(page);
    // A running activity is taken up again by its controller; without one the plain focus page
    // opens.
    if (GameContext.getMember()?.currentActivity) features.FocusController.continueDoActivity();
    else vlt.ui.open(PageID.FocusPage, true);
    setTimeout(() => features.TutorialController.startGuide(), AFTER_ENTERING);
  }

  /** Once the first screen is entered. */
  static handleLoadingFinish() {
    features.CampaignManager.init();
    BadgeContext.init();
    TimerController.refreshMidNightTimer();
    vlt.storage.remove(StorageItemKey.LOCAL_TOKEN_CHANGED);
    // Handed over as a bare function, so handleBackEvent must not rely on this.
    VeltariSDK.RegisterBackPressed(GameContext.handleBackEvent);
    features.RemotePushController.registerRemoteMessage();
    setTimeout(() => {
      features.SettingController.checkAnnouncement();
      features.TrainingPlanController.checkStreakWeekChange();
      features.FocusController.syncFocusData();
    }, AFTER_LOADING);
  }

  static onGameHide() {
    Logger.d('on game hide');
    // Done before the event goes out, so the id is stored even if a listener takes long or the app
    // is stopped soon after.
    AppContext.keepTestDeviceId();
    vlt.event.emit(EventName.GAME_ON_HIDE);
  }
  static onGameShow() {
    Logger.d('on game show');
    vlt.event.emit(EventName.GAME_ON_SHOW);
  }

  static handleBackEvent() {
    // During the newcomer's guide or under the waiting alert the key does nothing, because closing
    // a page then would break what is under way.
    if (features.TutorialController.isLeadingNewcomer || vlt.ui.isPageOpen(PageID.WaitingAlert)) return;
    // The pages in UN_CLOSEABLE_PAGE are passed over. On the map that leaves the map itself, which
    // leads to the question about leaving; any other page decides in its own onClose what happens.
    const page = vlt.ui.getTopPage(UN_CLOSEABLE_PAGE);
    if (page?.pageId === PageID.CampaignPage) GameContext.showExitGameAlert();
    else page?.onClose();
  }

  /**
   * Pages in COMMON_IGNORE_CHECK_PAGE never count as covering, and a page without a zIndex counts
   * as layer 0. Whether the map is open at all is not asked here.
   */
  static isCampaignPageInFront(): boolean {
    return !isCovered(PageID.CampaignPage, PageLayer.BASE);
  }
  static isFocusPageInFront(): boolean {
    return !isCovered(PageID.FocusPage, PageLayer.FOCUS);
  }
  /**
   * Unlike the two checks above, this one also requires the page to be open, and it takes the
   * layer from the page's own parameters. A page on the same layer is enough to cover it: a bag on
   * the map's layer is not in front, while a bag on the alert layer is.
   */
  static isTargetPageInFront(id: PageID): boolean {
    return vlt.ui.isPageOpen(id) && !isCovered(id, vlt.ui.getParam(id)?.zIndex ?? 0);
  }

  /** The board beside the finger on a long press. */
  static showPressTips(name: string, durationStr: string, tagId: string, presPos: Place) {
    vlt.ui.open(PageID.PressTipsPage, { name, durationStr, tagId, presPos });
  }
  static hidePressTips() {
    vlt.ui.close(PageID.PressTipsPage);
  }
}

/** Whether another page lies on the page's layer or above. */
const isCovered = (id: PageID, layer: number) =>
  vlt.ui.OpeningPages.some(
    (one) => one !== id && !COMMON_IGNORE_CHECK_PAGE.has(one) && (vlt.ui.getParam(one)?.zIndex ?? 0) >= layer,
  );
