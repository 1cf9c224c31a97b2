import type { Container } from 'pixi.js';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { StorageItemKey } from '../../core/StorageItemKey';
import { Slider } from '../../engine/bar';
import { type Box, type BoxStyle, column, type Piece, row } from '../../engine/box';
import { label } from '../../engine/label';
import { stopTweens, tween } from '../../engine/tween';
import { BaseButton } from '../../framework/BaseButton';
import { BaseView } from '../../framework/BaseView';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { actions, mainButton, wordsOf } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { panel } from '../../framework/look/frames';
import { equal, middle, notch } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { GameUtil } from '../../toolkit/GameUtil';
import { ResPath } from '../../toolkit/ResPath';
import { TabView } from '../../toolkit/TabView';
import { TimeUtil } from '../../toolkit/TimeUtil';
import { VeltariSDK } from '../../toolkit/VeltariSDK';
import { FocusController } from '../FocusController';
import { FocusNoticeType, FocusType, TomatoSliderType } from '../FocusDefines';
import { FocusTimingController } from '../FocusTimingController';
import { FocusTomatoController } from '../FocusTomatoController';
import { InFocusFunctionController } from '../InFocusFunctionController';
import { TagController } from '../TagController';
import { Clock } from './Clock';
import { type FocusReward, FocusRewardItemView, showRewardDetail } from './FocusRewardItemView';
import { MinusPlusComp } from './MinusPlusComp';
import { previewDevelopTime, previewRewards } from './rewardPreview';
import { Sky } from './Sky';
import { askScreenTime } from './screenTime';

const FADE = 0.3;
/** What can't be used yet. */
const PALE = 150;
/** The menu's shelf lies over the foot of the board. */
const MENU = 150;
const kinds = [FocusType.Solo, FocusType.Pomodoro, FocusType.Stopwatch];
const names = ['TrainingPage.singleMode_title', 'TrainingPage.tomatoMode_title', 'TrainingPage.timingMode.title'];
const tick = () => sign('check', 34, { right: 4, top: 4 });
const formatTime = TimeUtil.stringCoolDownTime_autoHideHour;

/** A term of the session: a tap changes it. */
const term = (style: BoxStyle, ...pieces: (Piece | Piece[])[]) =>
  new BaseButton({ ...equal, height: 116, gap: 6, paddingHorizontal: 8, back: 'ui/inset-raised', ...style }, ...pieces);
const note = (words = '') => wordsOf(words, { size: 'note', align: 'center', lines: 2 });

/** Before a session: its time in the sky, its kind and terms on the board, and the one button that starts it. */
export class FocusPrepareView extends BaseView {
  private readonly timeLabel = new Clock();
  private readonly stopwatchLabel = column(
    { height: 150, ...middle },
    wordsOf('FocusPrepareView.desc.stopwatch', { size: 'title', look: 'title', lines: 2, align: 'center' }),
  );
  private readonly devTimeRewardView = new FocusRewardItemView({
    iconSize: 52,
    flexDirection: 'row',
    words: { look: 'title' },
  });
  private readonly gainLabel = label('', { look: 'title' });
  private readonly timeSlider = new Slider({ name: 'timeSlider', width: 520, flexShrink: 0 });
  private readonly restComp = new MinusPlusComp(
    'FocusSettingView.title.relax',
    FocusTomatoController.setConfigTomatoRestSeconds,
    { width: 300 },
  );
  private readonly loopComp = new MinusPlusComp(
    'FocusSettingView.title.loopTimes',
    FocusTomatoController.setConfigTomatoTimes,
    { width: 300 },
  );
  private readonly tomatoSetting = row({ gap: 16, marginTop: 4 }, this.restComp, this.loopComp);

  private readonly tabs = new TabView()
    .addClickCheck((i) => kinds[i] === FocusType.Solo || isFree())
    .addClickListener((i) => this.choose(kinds[i] ?? FocusType.Solo));
  private readonly strictTick = tick();
  private readonly hardModeBtn = term(
    { name: 'hardModeBtn', back: undefined, paddingHorizontal: 2 },
    sign('shield', 48),
    note('FocusHardMode.mainTitle'),
    this.strictTick,
  ).addClickListener(() => isFree() && vlt.ui.open(PageID.FocusHardModePage));
  private readonly rewardList = new ListViewCtrl<FocusReward, FocusRewardItemView>(
    () =>
      new FocusRewardItemView({
        iconSize: 40,
        width: 68,
        words: { size: 22, align: 'center' },
      }),
    { flexDirection: 'row' },
  );
  private readonly whitelistTick = tick();
  private readonly whitelistLabel = note();
  private readonly whitelistBtn = term(
    {},
    sign(`${ResPath.AtlasFocus}Icon_FocusWhitelist-2x`, 52),
    this.whitelistLabel,
    this.whitelistTick,
  ).addClickListener(this.onWhitelistBtnClick, this);
  private readonly tagIcon = sign('', 52);
  private readonly tagName = note();
  private readonly tagBtn = term({}, this.tagIcon, this.tagName).addClickListener(
    () => isFree() && vlt.ui.open(PageID.TagManagerPage),
  );
  private readonly startBtn = mainButton('TrainingPage.start', 'green', { name: 'startBtn' }).addClickListener(
    this.onFocusStartBtnClick,
    this,
  );

  private readonly terms;

  constructor() {
    super({
      name: 'prepareView',
      left: 0,
      right: 0,
      top: 0,
      bottom: 0,
      justifyContent: 'flex-end',
      alignItems: 'center',
    });
    const gain = row({ gap: 4 }, this.devTimeRewardView, this.gainLabel);
    const strict = row(
      { ...equal, flexGrow: 2.2, paddingRight: 8, back: 'ui/inset-raised' },
      this.hardModeBtn,
      this.rewardList,
    );
    this.terms = row({ gap: 12 }, strict, this.whitelistBtn, this.tagBtn);
    this.add(
      new Sky(this.timeLabel, this.stopwatchLabel, gain, this.timeSlider, this.tomatoSetting),
      panel(
        { height: 'auto', paddingTop: 36, paddingBottom: 60 + MENU + 20 + notch.foot },
        this.tabs,
        section({}, this.terms),
        actions(this.startBtn),
      ),
    );
    this.timeSlider.onSlide = (part) => this.onTimeSliderChange(part);
    this.active = false;
  }

  protected override addListeners() {
    const { event } = vlt;
    event.on(EventName.TAG_SELECT_CHANGED, this.updateTagBtn, this);
    event.on(EventName.TAG_CHANGED, this.updateTagBtn, this);
    event.on(EventName.WHITELIST_STATE_CHANGED, this.updateSwitches, this);
    event.on(EventName.FOCUS_HARD_MODE_CHANGED, this.updateSwitches, this);
    event.on(EventName.Language_Changed, this.showView, this);
    event.on(EventName.ResDataRefreshTutorialQuest, this.updateStartBtn, this);
  }

  showView() {
    stopTweens(this);
    this.opacity = 255;
    this.active = true;
    const mayChoose = GameContext.isFocusTutorialComplete();
    if (!mayChoose) FocusController.setFocusType(FocusType.Solo);
    this.timeSlider.enabled = mayChoose;
    this.rewardList.active = mayChoose;
    for (const part of [this.timeSlider, this.terms]) part.opacity = mayChoose ? 255 : PALE;
    this.tabs.init(
      names.map((text, i) => ({ text, inactive: !mayChoose && i > 0 })),
      kinds.indexOf(FocusController.getFocusType()),
    );
    this.updateStartBtn();
    this.whitelistBtn.active = VeltariSDK.seesOtherApps();
    this.whitelistLabel.string = FocusController.getWhitelistTitleName();
    this.updateTagBtn();
  }

  hideView() {
    stopTweens(this);
    this.active = false;
  }

  animHideView(done: () => void) {
    stopTweens(this);
    this.opacity = 255;
    vlt.event.emit(EventName.BOTTOM_MENU_FADE_OUT);
    tween<Box>(this)
      .to(FADE, { opacity: 0 }, { easing: 'fade' })
      .call(() => {
        this.active = false;
        done();
      })
      .start();
  }

  private updateStartBtn() {
    this.startBtn.showStyle(FocusController.isFocusAvailable());
  }

  private choose(kind: FocusType) {
    FocusController.setFocusType(kind);
    this.updateFocusView();
  }

  private get duration() {
    return FocusController.getRecentFocusDuration(FocusController.getFocusType());
  }

  private updateFocusView() {
    const kind = FocusController.getFocusType();
    const isStopwatch = kind === FocusType.Stopwatch;
    this.timeLabel.active = !isStopwatch;
    this.stopwatchLabel.active = isStopwatch;
    this.timeSlider.active = !isStopwatch;
    this.tomatoSetting.active = kind === FocusType.Pomodoro;
    if (!isStopwatch) {
      const isSolo = kind === FocusType.Solo;
      const getProgress = isSolo
        ? FocusController.getSoloDurationSliderProgress
        : FocusTomatoController.getTomatoDurationSliderProgress;
      this.timeSlider.progress = getProgress(this.duration);
    }
    if (kind === FocusType.Pomodoro) this.updateTomatoSettingView();
    this.updateDuration();
  }

  private updateTomatoSettingView() {
    const stepping = (kind: TomatoSliderType, value: number, format: (value: number) => string) => ({
      value,
      min: FocusTomatoController.getTomatoMinDuration(kind),
      max: FocusTomatoController.getTomatoMaxDuration(kind),
      unit: FocusTomatoController.getMinUnit(kind),
      format,
    });
    const { rest, loop } = TomatoSliderType;
    this.restComp.initComp(stepping(rest, FocusTomatoController.getConfigTomatoRestSeconds(), formatTime));
    this.loopComp.initComp(stepping(loop, FocusTomatoController.getConfigTomatoTimes(), String));
  }

  private onTimeSliderChange(part: number) {
    if (FocusController.getFocusType() === FocusType.Solo) {
      vlt.storage.set(StorageItemKey.SOLO_FOCUS_DURATION, FocusController.getSoloDurationBySlider(part));
    } else {
      const seconds = FocusTomatoController.getTomatoDurationBySlider(part, TomatoSliderType.focus);
      FocusTomatoController.setConfigFocusSeconds(seconds);
    }
    this.updateDuration();
  }

  private updateDuration() {
    this.timeLabel.string = formatTime(this.duration);
    this.devTimeRewardView.initItemView({ ...previewDevelopTime(this.duration), onClick: showRewardDetail });
    const isEndless = this.duration === 0;
    this.devTimeRewardView.active = !isEndless;
    this.gainLabel.string = i18n.t(`FocusPrepareView.tip.${isEndless ? 'everyMinute' : 'landClaimTimeReward'}`);
    this.updateSwitches();
  }

  private updateSwitches() {
    const isStrict = FocusController.getInHardMode();
    const onClick = isStrict ? showRewardDetail : tellHowToUnlock;
    this.rewardList.init(previewRewards(this.duration).map((reward) => ({ ...reward, locked: !isStrict, onClick })));
    this.strictTick.active = isStrict;
    this.whitelistTick.active = FocusController.getUseWhiteList();
  }

  private updateTagBtn() {
    this.tagName.string = TagController.getTagName();
    this.tagIcon.path = ResPath.AtlasFocus + TagController.getTagIconNameByColor(TagController.getTagColorStr());
  }

  private onWhitelistBtnClick() {
    if (!isFree()) return;
    if (FocusController.getUseWhiteList()) return switchWhitelistOff();
    if (!FocusController.getInHardMode()) {
      return GameContext.showTips(i18n.t('FocusPrepareView.tip.hardModeUnlockWhitelist'));
    }
    if (!FocusController.showPermissionPage(openWhiteListPage, true)) openWhiteListPage();
  }

  private onFocusStartBtnClick() {
    if (!FocusController.isFocusAvailable()) return tellWhatComesFirst();
    if (!FocusController.getInHardMode()) return this.startWithAlarm();
    askScreenTime((isGranted) => {
      if (isGranted) return this.startWithAlarm();
      switchWhitelistOff();
      GameContext.showTips(i18n.t('iosScreenTime.notAuth.tip'), 1);
    });
  }

  /** Newer phones ring at the end only if they may; the player is asked once. */
  private startWithAlarm() {
    const start = () => this.handleFocusStart();
    if (!FocusController.checkScheduleExactAlarmPermission()) return start();
    const startSilently = () => {
      InFocusFunctionController.setCurrentNotifySelectId(FocusNoticeType.no_remind);
      start();
    };
    if (vlt.storage.getBoolean(StorageItemKey.EXACT_ALARM_AUTH_FINISHED)) return startSilently();
    vlt.storage.set(StorageItemKey.EXACT_ALARM_AUTH_FINISHED, true);
    FocusController.exactAlarmAuthPopup(start, startSilently, startSilently);
  }

  private handleFocusStart() {
    const kind = FocusController.getFocusType();
    if (kind === FocusType.Solo) FocusController.handleFocusSoloStart(this.duration);
    else if (kind === FocusType.Pomodoro) FocusTomatoController.handleFocusTomatoStart(this.duration);
    else FocusTimingController.handleFocusTimingStart();
  }
}

/** A newcomer's first sessions run by themselves: he is told when he may choose. */
function isFree(): boolean {
  const mayChoose = GameContext.isFocusTutorialComplete();
  if (!mayChoose) GameContext.showTips(i18n.t('FocusPrepareView.tip.later'));
  return mayChoose;
}

function tellWhatComesFirst() {
  const quest = features.TutorialController.QuestModel?.getQuestDesc() ?? '';
  GameContext.showTips(GameUtil.stringFormat(i18n.t('FocusPrepareView.tip.tutorial'), quest));
}

const tellHowToUnlock = (_reward: FocusReward, _view: Container) =>
  GameContext.showTips(i18n.t('FocusPrepareView.tip.hardModeUnlock'));

function switchWhitelistOff() {
  FocusController.setUseWhiteList(false);
  vlt.event.emit(EventName.WHITELIST_STATE_CHANGED);
}

const openWhiteListPage = () => askScreenTime((isGranted) => isGranted && vlt.ui.open(PageID.FocusWhiteListPage));
