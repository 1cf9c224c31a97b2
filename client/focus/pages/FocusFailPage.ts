import { features } from '../../core/Features';
import { GameIdentifier } from '../../core/GameIdentifier';
import { PageID } from '../../core/PageID';
import { VideoAdType } from '../../core/VideoAdType';
import { column } from '../../engine/box';
import { label } from '../../engine/label';
import { i18n } from '../../framework/LanguageData';
import { actions, button, mainButton } from '../../framework/look/buttons';
import { vlt } from '../../framework/vlt';
import { GameUtil } from '../../toolkit/GameUtil';
import { VeltariSDK } from '../../toolkit/VeltariSDK';
import { isResting } from '../activity';
import { FocusController } from '../FocusController';
import { FocusType } from '../FocusDefines';
import { getLimits } from '../limits';
import { getFocusedUntilLeaving } from '../sessionTime';
import { nameWayOut, tellTooShort } from './FocusQuitAlertPage';
import { ResultPage } from './ResultPage';
import { headline, meadow, murmur, Sky } from './Sky';

/** A strict session was left. Going on costs a short film; what was reached may be taken. */
export class FocusFailPage extends ResultPage {
  readonly pageId = PageID.FocusFailPage;
  private readonly failTitle = murmur();
  private readonly failLabel = label('', {
    size: 'title',
    look: 'title',
    lines: 2,
    align: 'center',
    marginVertical: 24,
  });
  private readonly keptLabel = label('', { size: 38, look: 'green', lines: 2, align: 'center', marginBottom: 24 });
  private readonly confirmBtn = button('Btn.quit', 'red', { name: 'quitBtn' }).addClickListener(this.quit, this);
  private readonly continueBtn = mainButton('FocusOnGoingView.btn.continue', 'green', {
    icon: 'video',
  }).addClickListener(this.goOn, this);
  private readonly optimizeBtn = button('Setting.item.optimize', 'blue', { icon: 'gear' }).addClickListener(() =>
    vlt.ui.open(PageID.OptimizeSettingPage),
  );
  protected override readonly board = column(
    { name: 'root', width: '100%', height: '100%' },
    new Sky(
      headline('TrainFailedPage.title', 'blue'),
      this.failTitle,
      this.failLabel,
      this.keptLabel,
      this.optimizeBtn,
    ),
    meadow(actions(this.confirmBtn, this.continueBtn)),
  );

  protected override updateContent() {
    const isRest = isResting();
    const isOnPhone = VeltariSDK.seesOtherApps();
    this.failTitle.string = i18n.t(`TrainFailedPage${isRest ? '.rest.desc' : isOnPhone ? '.desc' : '.desc.browser'}`);
    this.failLabel.active = !isRest;
    this.optimizeBtn.active = !isRest && isOnPhone;
    const isStopwatch = FocusController.getFocusType() === FocusType.Stopwatch;
    const seconds = FocusController.getFailRemainTime();
    const text = i18n.t(`TrainFailedPage.${isStopwatch ? 'elpased_time' : 'remind_time'}`);
    this.failLabel.string = GameUtil.stringFormat(text, Math.floor(seconds / 60), Math.floor(seconds % 60));
    const kept = getKept();
    const isWorthIt = kept >= GameIdentifier.MIN_RECORD_DURATION;
    this.keptLabel.active = isWorthIt;
    nameWayOut(this.confirmBtn, isWorthIt);
    this.keptLabel.string = GameUtil.stringFormat(
      i18n.t('TrainFailedPage.kept'),
      FocusController.formatDevelopTime(kept),
    );
    const canRevive = FocusController.getCurrentActivity()?.status === 'FAIL_CAN_REVIVE';
    this.continueBtn.active = canRevive;
    this.confirmBtn.setStyle({ flexGrow: canRevive ? 0 : 1 }); // alone it is the main one
    this.confirmBtn.words.restyle({ size: canRevive ? 'text' : 'title' });
  }

  /** The page goes when the server has answered: until then there is nothing else to see. */
  private quit() {
    if (isResting()) void FocusController.trainGiveUp();
    else {
      void FocusController.trainSuccess(true, ({ data }) => {
        const isNothingLeft = data?.member && !FocusController.getCurrentActivity();
        if (isNothingLeft) tellTooShort();
      });
    }
  }

  private goOn() {
    features.AdsManager.showVideoAd(VideoAdType.FocusFail, () => void FocusController.trainRevive());
  }
}

/** Seconds that are rewarded whatever the player does now: of this stretch, and of the rounds before it. */
function getKept(): number {
  if (FocusController.getFocusType() === FocusType.Stopwatch) {
    return Math.min(getFocusedUntilLeaving(), getLimits().focusStopwatch.maxRewardDuration);
  }
  const { pomodoroCurrent = 1, pomodoroSettings } = FocusController.getCurrentActivity() ?? {};
  const round = pomodoroSettings?.focusDuration ?? 0;
  return isResting() ? pomodoroCurrent * round : (pomodoroCurrent - 1) * round + getFocusedUntilLeaving();
}
