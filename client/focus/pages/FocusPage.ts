import { CampaignManager } from '../../campaign/CampaignManager';
import { BadgeContext } from '../../core/BadgeContext';
import { BGMType } from '../../core/BGMType';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { StorageItemKey } from '../../core/StorageItemKey';
import { type Box, column } from '../../engine/box';
import { stopTweens, tween } from '../../engine/tween';
import { BasePage } from '../../framework/BasePage';
import { vlt } from '../../framework/vlt';
import { BottomMenuController, MenuListType } from '../../home/menu/BottomMenuController';
import { CurrencyController, ResBarType } from '../../toolkit/CurrencyController';
import { VeltariSDK } from '../../toolkit/VeltariSDK';
import { FocusController } from '../FocusController';
import { FocusPauseController } from '../FocusPauseController';
import { FocusActionView } from '../scene/FocusActionView';
import { FocusOnGoingView } from './FocusOnGoingView';
import { FocusPrepareView } from './FocusPrepareView';

/** How far the page slides while it comes and goes. */
const SLIDE = 100;
const results = [PageID.FocusFailPage, PageID.FocusSuccessPage];

/** Where people focus. It shows how the member's session stands, and nothing else decides what is on it. */
export class FocusPage extends BasePage {
  readonly pageId = PageID.FocusPage;
  private readonly focusActionView = new FocusActionView();
  private readonly focusPrepareView = new FocusPrepareView();
  private readonly focusOnGoingView = new FocusOnGoingView();
  protected override readonly board: Box = column(
    { name: 'root', width: '100%', height: '100%' },
    this.focusActionView,
    column({ name: 'board', flexGrow: 1 }, this.focusPrepareView, this.focusOnGoingView),
  );
  private playingAnim = false;
  /** The town stands in its place again, whatever becomes known of a session. */
  private isLeaving = false;

  /** `true`: it is the first screen, or there is no town to come from. */
  override onEnter(isAtOnce?: boolean) {
    this.isLeaving = false;
    if (isAtOnce) this.resetState();
    else this.playAnimEnter();
    CurrencyController.showDefaultCurrency();
    this.handleCurrentActivityUpdate();
    BadgeContext.updateTrainingPlanBadge();
    vlt.storage.set(StorageItemKey.INSIDE_FOCUS_PAGE, true);
  }

  override onExit(isAtOnce?: unknown, done?: () => void) {
    this.isLeaving = true;
    if (!isAtOnce) this.playAnimExit(done);
    vlt.storage.set(StorageItemKey.INSIDE_FOCUS_PAGE, false);
  }

  override onClose() {
    if (!this.playingAnim && !FocusController.getCurrentActivity()) GameContext.showExitGameAlert();
  }

  protected override addListeners() {
    vlt.event.on(EventName.ResDataRefreshCurrentActivity, this.handleCurrentActivityUpdate, this);
    vlt.event.on(EventName.ADJUST_FOCUS_SCHEDULE, this.onAdjustFocusSchedule, this);
  }

  private handleCurrentActivityUpdate() {
    if (this.isLeaving) return;
    switch (FocusController.getCurrentActivity()?.status) {
      case 'PROGRESS':
      case 'PROGRESS_REVIVE':
        return this.showOnGoingView();
      case 'SUCCESS':
        return this.showSuccessView();
      case 'FAIL_CAN_REVIVE':
      case 'FAIL_CANNOT_REVIVE':
        return this.showFailView();
      default:
        return this.showPrepareView();
    }
  }

  private showPrepareView() {
    FocusController.resetWhiteList();
    VeltariSDK.setKeepScreenOn(false);
    VeltariSDK.stopFlipManager();
    this.focusPrepareView.showView();
    this.focusOnGoingView.hideView();
    this.focusActionView.showPrepareAction();
    closeResults();
    vlt.event.emit(EventName.FOCUS_FINISH);
    FocusController.stopFocusSound();
  }

  private showOnGoingView() {
    if (this.focusOnGoingView.isCurrent) return;
    if (this.focusPrepareView.active) this.focusPrepareView.animHideView(() => this.focusOnGoingView.showView());
    else this.focusOnGoingView.showView();
    this.focusActionView.showOnGoingAction((dayTime) => this.focusOnGoingView.onDayTimeChanged(dayTime));
    closeResults();
    CampaignManager.releaseCampaign();
    features.TutorialController.checkTutorialRefresh();
  }

  private showSuccessView() {
    const isSeen = this.endSession();
    if (vlt.ui.isPageOpen(PageID.FocusFailPage)) vlt.ui.close(PageID.FocusFailPage); // what was kept is paid after all
    vlt.ui.open(PageID.FocusSuccessPage, isSeen);
    vlt.event.emit(EventName.FOCUS_SUCCESS);
  }
  private showFailView() {
    FocusController.showTrainFailPage(this.endSession());
  }

  /** Tells whether the player has seen it run until now: then its result fades in. */
  private endSession(): boolean {
    VeltariSDK.setKeepScreenOn(false);
    const isSeen = this.focusOnGoingView.active;
    if (isSeen) {
      this.focusActionView.playExitAction();
      this.focusOnGoingView.animHideView();
    } else {
      this.focusPrepareView.hideView();
      this.focusActionView.showResultAction();
    }
    return isSeen;
  }

  private onAdjustFocusSchedule(_name: string, change: { isFromContinue?: boolean; needStop?: boolean } = {}) {
    if (FocusPauseController.getInPause() || !FocusController.checkFocusState()) return;
    if (change.needStop) return this.focusOnGoingView.stopTimeSchedule();
    this.focusOnGoingView.startTimeSchedule();
    if (!change.isFromContinue) return;
    if (FocusController.checkFocusBgmState()) FocusController.playFocusSound();
    VeltariSDK.initFlipManager();
    VeltariSDK.setKeepScreenOn(true);
    if (vlt.storage.has(StorageItemKey.FOCUS_NOTIFY_SELECTED)) {
      features.NotificationController.handleSuccessNotification();
    }
  }

  private resetState() {
    features.AudioController.stopBGM();
    vlt.ui.close(PageID.CampaignPage);
    stopCampaign();
    showFocusBars();
    stopTweens(this.board);
    Object.assign(this.board, { posY: 0, opacity: 255 });
    this.playingAnim = false;
  }

  private playAnimEnter() {
    const { board } = this;
    features.AudioController.stopBGM();
    this.begin();
    vlt.event.emit(EventName.MAIN_UI_FADE_OUT);
    vlt.event.emit(EventName.BOTTOM_MENU_FADE_OUT);
    stopCampaign();
    Object.assign(board, { posY: SLIDE, opacity: 0 });
    tween(board)
      .delay(0.25)
      .call(() => {
        showFocusBars();
        vlt.event.emit(EventName.BOTTOM_MENU_FADE_IN);
      })
      .to(0.2, { posY: 0, opacity: 255 }, { easing: 'fade' })
      .call(() => {
        vlt.ui.close(PageID.CampaignPage);
        this.end();
      })
      .start();
  }

  private playAnimExit(done?: () => void) {
    const { board } = this;
    features.AudioController.playBGM(BGMType.MAIN);
    this.begin();
    vlt.event.emit(EventName.BOTTOM_MENU_FADE_OUT);
    vlt.ui.open(PageID.CampaignPage, { menuUpdateDisable: true });
    CampaignManager.startResourcesEarnTimer();
    CampaignManager.startCampaignRefreshTimer();
    void CampaignManager.refresh();
    Object.assign(board, { posY: 0, opacity: 255 });
    tween(board)
      .to(0.3, { posY: SLIDE, opacity: 0 }, { easing: 'fade' })
      .delay(0.05)
      .call(() => {
        CampaignManager.showMainInterface();
        BottomMenuController.showMenu(MenuListType.Main);
        vlt.event.emit(EventName.MAIN_UI_FADE_IN);
        vlt.event.emit(EventName.BOTTOM_MENU_FADE_IN);
      })
      .delay(0.3)
      .call(() => {
        done?.();
        this.end();
        CampaignManager.handleBackCampaign();
      })
      .start();
  }

  private begin() {
    stopTweens(this.board);
    this.playingAnim = true;
    GameContext.showBlockView();
    features.TutorialController.setIgnore(true);
    features.TutorialController.checkTutorialRefresh();
  }
  private end() {
    GameContext.closeBlockView();
    features.TutorialController.setIgnore(false);
    features.TutorialController.checkTutorialRefresh();
    this.playingAnim = false;
  }
}

function closeResults() {
  for (const page of results) if (vlt.ui.isPageOpen(page)) vlt.ui.close(page);
}

/** No time passes in town while people focus. */
function stopCampaign() {
  CampaignManager.stopResourcesEarnTimer();
  CampaignManager.stopCampaignRefreshTimer();
}

function showFocusBars() {
  CampaignManager.hideMainUI();
  CurrencyController.showResBar(ResBarType.Focus);
  BottomMenuController.showMenu(MenuListType.Focus);
}
