import { GameContext } from '../../core/GameContext';
import { GameIdentifier } from '../../core/GameIdentifier';
import { PageID } from '../../core/PageID';
import { richText } from '../../engine/richText';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { actions, button, mainButton } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';
import { isResting } from '../activity';
import { FocusController } from '../FocusController';
import { FocusType } from '../FocusDefines';
import { FocusPauseController } from '../FocusPauseController';
import { isStopwatchFull } from '../sessionTime';

/** Nothing would come of it. Rounds that were finished before are worth something by themselves. */
export function isTooShort() {
  if (isResting()) return false; // a round is done
  if (!GameContext.isFocusTutorialComplete()) return false; // a newcomer's first sessions last seconds
  const isFirstRound = (FocusController.getCurrentActivity()?.pomodoroCurrent ?? 1) <= 1;
  return isFirstRound && FocusController.getFocusSuccessDuration() < GameIdentifier.MIN_RECORD_DURATION;
}

/** A stopwatch has no other end than this one: whoever has focused long enough is done, and gives up nothing. */
const isFinishing = () => FocusController.getFocusType() === FocusType.Stopwatch && !isTooShort();

/** Whoever has what he wanted doesn't quit. */
export function nameWayOut(exit: ReturnType<typeof button>, isDone = isFinishing()) {
  exit.string = i18n.t(isDone ? 'FocusQuitAlert.btn.finish' : 'Btn.quit');
  exit.setKind(isDone ? 'gold' : 'red');
}

/** Who wants to leave a session may do so, or take a pause. In a pause he may go on instead. */
export class FocusQuitAlertPage extends AlertPage {
  readonly pageId = PageID.FocusQuitAlertPage;
  private readonly desc = richText('', { lines: 5, align: 'center', marginVertical: 24 });
  private isPaused = false;
  private readonly quitFocusBtn = button('Btn.quit', 'red').addClickListener(this.askToQuit, this);
  private readonly pauseBtn = mainButton('FocusQuitAlert.btn.pause').addClickListener(this.onPauseBtnClick, this);
  protected override readonly board = popup(
    { title: 'FocusQuitAlertPage.title' },
    this.desc,
    actions(this.closeBtn, this.quitFocusBtn, this.pauseBtn),
  );

  override onEnter() {
    this.isPaused = FocusPauseController.getInPause();
    const isFull = isStopwatchFull();
    const { title, desc } =
      this.isPaused || isFull ? { ...QUESTION, ...(isTooShort() && { desc: TOO_SHORT }) } : getOffer();
    if (this.board.ribbon) this.board.ribbon.string = i18n.t(title);
    this.desc.string = i18n.t(desc);
    nameWayOut(this.quitFocusBtn);
    this.pauseBtn.active = this.isPaused || !isFull;
    this.quitFocusBtn.setStyle({ flexGrow: this.pauseBtn.active ? 0 : 1 }); // alone it is the main one
    this.pauseBtn.string = i18n.t(this.isPaused ? 'FocusOnGoingView.btn.continue' : 'FocusQuitAlert.btn.pause');
  }

  private askToQuit() {
    if (isFinishing() || this.isPaused) return this.quit();
    GameContext.showConfirmAlert(i18n.t(QUESTION.title), i18n.t(QUESTION.desc), () => this.quit(), true);
  }

  /** What was focused counts, if it was enough. A round that ended meanwhile has its rest: that is given up. */
  private quit() {
    if (!FocusController.checkFocusState()) return;
    if (isResting()) void FocusController.trainGiveUp();
    else {
      if (isTooShort()) tellTooShort();
      void FocusController.trainSuccess();
    }
    this.closePage();
  }

  private onPauseBtnClick() {
    const isAsShown = FocusPauseController.getInPause() === this.isPaused; // another tab may have been quicker
    if (isAsShown) FocusController[this.isPaused ? 'resume' : 'pause']();
    this.closePage();
  }
}

const getOffer = () => ({
  title: `FocusQuitAlertPage.title${isFinishing() ? '.stopwatch' : ''}`,
  desc: `FocusQuitAlertPage.desc${isTooShort() ? '' : '.hasRewards'}`,
});
const QUESTION = { title: 'FocusOnGoingView.quitFocusPopup.title', desc: 'FocusOnGoingView.quitFocusPopup.desc' };

export const TOO_SHORT = 'TrainingPage.allTimer.allMode.quit.nofivemins.desc';
export const tellTooShort = () => GameContext.showTips(i18n.t(TOO_SHORT), 1);
