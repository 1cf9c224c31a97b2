import { AppContext, GameFrameRate } from '../../core/AppContext';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { type Box, row } from '../../engine/box';
import { stopTweens, tween } from '../../engine/tween';
import { BaseView } from '../../framework/BaseView';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { button, mainButton } from '../../framework/look/buttons';
import { vlt } from '../../framework/vlt';
import { DayTime } from '../../map/weather/daylight';
import { GameUtil } from '../../toolkit/GameUtil';
import { TimeUtil } from '../../toolkit/TimeUtil';
import { VeltariSDK } from '../../toolkit/VeltariSDK';
import { getStretch, isResting } from '../activity';
import { getStandstill, isHeldUp } from '../delivery';
import { isHeldForFailed } from '../ending';
import { FocusController } from '../FocusController';
import { FocusPauseController } from '../FocusPauseController';
import { FocusTomatoController } from '../FocusTomatoController';
import { isStopwatchFull } from '../sessionTime';
import { isSoundOn, setSoundOn } from '../whiteNoise';
import { Clock } from './Clock';
import { FaintButton } from './FaintButton';
import { FocusOnGoingSettingView } from './FocusOnGoingSettingView';
import { isTooShort, nameWayOut, TOO_SHORT } from './FocusQuitAlertPage';
import { FocusTomatoItemView } from './FocusTomatoItemView';
import { LongPress } from './LongPress';
import { headline, meadow, murmur, Sky } from './Sky';

const FADE = 0.3;
/** Looks at the time often enough for every second to last as long as the others. */
const TICK = 0.25;
/** Bright letters would glare at night. */
const NIGHT_OPACITY = 190;
const bars = [PageID.BottomMenuBar, PageID.CurrencyBar] as const;

/** While a session runs there is the land, the time, and almost nothing else. */
export class FocusOnGoingView extends BaseView {
  private readonly restSign = headline('FocusSettingView.title.relax', 'green');
  private readonly timeLabel = new Clock();
  private readonly tomatoList = new ListViewCtrl(() => new FocusTomatoItemView(), { flexDirection: 'row', gap: 6 });
  private readonly tipLabel = murmur();
  private readonly sky = new Sky(this.restSign, this.timeLabel, this.tomatoList, this.tipLabel);

  private readonly longPress = new LongPress(openQuitPopup);
  private readonly noiseBtn = new FaintButton('note').addClickListener(this.onNoiseBtnClick, this);
  private readonly settingBtn = new FaintButton('gear').addClickListener(this.onSettingBtnClick, this);
  private readonly quitFocusBtn = button('Btn.quit', 'red').addClickListener(openQuitPopup);
  private readonly continueBtn = mainButton('FocusOnGoingView.btn.continue').addClickListener(
    this.onContinueBtnClick,
    this,
  );
  private readonly quitRestBtn = button('FocusOnGoingView.btn.quitRest', 'red').addClickListener(askToQuitRest);
  private readonly startNextBtn = mainButton('FocusOnGoingView.btn.startNext').addClickListener(
    () => void FocusTomatoController.focusPomodoroStartNext(),
  );
  private readonly settingView = new FocusOnGoingSettingView();
  private isOver = false;
  private isPaused = false;
  /** What it shows, until it goes. */
  private stretch?: string;

  constructor() {
    super({ name: 'onGoingView', left: 0, right: 0, top: 0, bottom: 0 });
    const foot = row(
      { minHeight: 96, gap: 16, justifyContent: 'space-between' },
      this.noiseBtn,
      this.longPress.sign,
      this.quitFocusBtn,
      this.continueBtn,
      this.quitRestBtn,
      this.startNextBtn,
      this.settingBtn,
    );
    this.add(this.sky, this.longPress, this.settingView, meadow(foot)); // its buttons work while the settings are open
    this.active = false;
  }

  protected override addListeners() {
    const { event } = vlt;
    event.on(EventName.FOCUS_PAUSE_CHANGED, this.showState, this);
    event.on(EventName.MUSIC_BGM_TEMP_PLAYED, FocusController.stopFocusSound, this);
    event.on(EventName.MUSIC_BGM_CHANGED, this.onNoiseChosen, this);
  }

  /** The server has only repeated what the player sees: his own pause, for example. */
  get isCurrent() {
    return this.stretch === getStretch() && this.isPaused === FocusPauseController.getInPause();
  }

  showView() {
    stopTweens(this);
    this.stretch = getStretch();
    this.opacity = 255;
    this.active = true;
    for (const bar of bars) vlt.ui.close(bar);
    this.closeSettings();
    this.showNoise();
    if (isResting()) vlt.event.emit(EventName.TOMATO_START_REST);
    else this.beginFocus();
    this.startTimeSchedule();
    AppContext.setFrameRate();
  }

  /** For the preparation of the next session. */
  hideView() {
    stopTweens(this);
    this.active = false;
    this.onFocusFinish();
    for (const bar of bars) vlt.ui.open(bar);
  }

  animHideView() {
    stopTweens(this);
    this.stretch = undefined;
    this.opacity = 255;
    tween<Box>(this)
      .to(FADE, { opacity: 0 }, { easing: 'fade' })
      .call(() => {
        this.active = false;
        this.onFocusFinish();
      })
      .start();
  }

  startTimeSchedule() {
    this.showState();
    this.schedule(this.updateTimeLabel, TICK);
  }
  stopTimeSchedule() {
    this.unschedule(this.updateTimeLabel);
  }

  onDayTimeChanged(dayTime: DayTime) {
    const opacity = dayTime === DayTime.NIGHT ? NIGHT_OPACITY : 255;
    stopTweens(this.sky);
    tween<Box>(this.sky).to(2, { opacity }).start();
  }

  private beginFocus() {
    VeltariSDK.initFlipManager();
    VeltariSDK.setKeepScreenOn(true);
    vlt.event.emit(EventName.START_FOCUS);
    playSound();
  }
  private onFocusFinish() {
    this.stretch = undefined;
    this.stopTimeSchedule();
    AppContext.setFrameRate(GameFrameRate.MAX);
  }

  /** Focus, pause or rest: each has its own way on and its own way out. */
  private showState() {
    const isRest = isResting();
    this.isOver = isOver();
    this.isPaused = FocusPauseController.getInPause();
    const isRunning = !isRest && !this.isOver;
    this.longPress.enabled = isRunning && !this.isPaused && mayQuit();
    for (const one of [this.quitFocusBtn, this.continueBtn]) one.active = isRunning && this.isPaused;
    nameWayOut(this.quitFocusBtn);
    for (const one of [this.quitRestBtn, this.startNextBtn]) one.active = isRest && !this.isOver;
    for (const one of [this.noiseBtn, this.settingBtn]) one.active = !isRest;
    this.restSign.active = isRest;
    this.showRounds();
    this.updateTimeLabel();
  }

  private showRounds() {
    const { pomodoroSettings, pomodoroCurrent = 0 } = FocusController.getCurrentActivity() ?? {};
    const count = pomodoroSettings?.pomodoroCount ?? 0;
    this.tomatoList.active = count > 0;
    this.tomatoList.init(Array.from({ length: count }, (_, i) => ({ isNormalState: i < pomodoroCurrent })));
  }

  private getTip(isRestOver: boolean): string {
    if (isHeldForFailed()) return i18n.t(isResting() ? 'TrainFailedPage.rest.desc' : 'FocusOnGoingView.tip.failed');
    if (isHeldUp()) return i18n.t(isTooShort() ? TOO_SHORT : 'FocusOnGoingView.tip.offline');
    if (!isResting()) return i18n.t(getFocusTip());
    if (isRestOver) return i18n.t('FocusOnGoingView.tip.restOver');
    const stage = FocusController.getInHardMode() ? 'stage.strict' : 'stage';
    const [length, grace] = [FocusController.getCurrentActivity()?.duration ?? 0, getGrace()];
    const minutes = [length, grace].map((seconds) => Math.floor(seconds / 60));
    return GameUtil.stringFormat(i18n.t(`TrainTomatoSuccess.${stage}.desc`), ...minutes);
  }

  /** The session itself is ended by its controller. */
  private readonly updateTimeLabel = () => {
    const isChanged = this.isOver !== isOver() || this.isPaused !== FocusPauseController.getInPause(); // in another tab, too
    if (isChanged) return this.showState();
    const seconds = FocusController.getCoolDownTime();
    const left = seconds - getGrace();
    this.tipLabel.string = this.getTip(left <= 0);
    if (!isResting()) return this.showTime(seconds, FocusPauseController.getInPause());
    const isOverstayed = left <= 0 && FocusController.getInHardMode();
    this.showTime(isOverstayed ? seconds : Math.max(left, 0), isOverstayed);
  };

  private showTime(seconds: number, isWarning: boolean) {
    this.timeLabel.string = TimeUtil.stringCoolDownTime(seconds);
    this.timeLabel.look = isWarning ? 'red' : isResting() ? 'green' : 'title';
  }

  private onContinueBtnClick() {
    this.closeSettings();
    FocusController.resume();
    this.startTimeSchedule();
  }

  private onNoiseBtnClick() {
    const isOn = !isSoundOn();
    setSoundOn(isOn);
    playSound();
    features.TrackingManager.focusWhiteNoise(isOn);
    this.showNoise();
  }
  /** Whoever chooses one wants to hear it. */
  private onNoiseChosen() {
    setSoundOn(true);
    this.showNoise();
    playSound();
  }
  private showNoise() {
    this.noiseBtn.sign.path = isSoundOn() ? 'icon/note' : 'icon/silence';
  }

  private closeSettings() {
    if (this.settingView.active) this.settingView.hideView();
  }
  private onSettingBtnClick() {
    if (this.settingView.active) return this.settingView.hideView();
    this.settingBtn.isOpen = true;
    this.settingView.showView(() => {
      this.settingBtn.isOpen = false;
    });
  }
}

/** Nothing is left to decide, but the server hasn't heard of it yet. */
const isOver = () => isHeldForFailed() || (getStandstill() !== undefined && !isResting());

function getFocusTip(): string {
  if (FocusPauseController.getInPause()) return 'FocusOnGoingView.tip.paused';
  if (isStopwatchFull()) return 'FocusOnGoingView.tip.full';
  if (!FocusController.getInHardMode() || VeltariSDK.seesOtherApps()) return 'TrainingPage.tip.ongoing';
  return `TrainingPage.tip.ongoing.screen${VeltariSDK.canKeepScreenOn() ? '' : '.dark'}`;
}

const getGrace = () => FocusTomatoController.getRestExpireDuration();
/** The first sessions of a newcomer last seconds: there is nothing to leave. */
const mayQuit = () => GameContext.hasResetCampaignOnce() || GameContext.isFocusTutorialComplete();
const openQuitPopup = () => vlt.ui.open(PageID.FocusQuitAlertPage);

const askToQuitRest = () =>
  GameContext.showConfirmAlert(
    i18n.t('FocusOnGoingView.quitTomatoRestPopup.title'),
    i18n.t('FocusOnGoingView.quitTomatoRestPopup.desc'),
    () => void FocusController.trainGiveUp(),
    true,
  );

function playSound() {
  FocusController.stopFocusSound();
  if (FocusController.checkFocusBgmState() && !FocusPauseController.getInPause()) FocusController.playFocusSound();
}
