import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { GameIdentifier } from '../../core/GameIdentifier';
import { PageID } from '../../core/PageID';
import { richText } from '../../engine/richText';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { actions, button, mainButton } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';
import { vlt } from '../../framework/vlt';
import { isResting } from '../activity';
import { FocusController } from '../FocusController';
import { FocusPauseController } from '../FocusPauseController';

/** Nothing would come of it. Rounds that were finished before are worth something by themselves. */
function isTooShort() {
  const isFirstRound = (FocusController.getCurrentActivity()?.pomodoroCurrent ?? 1) <= 1;
  return isFirstRound && FocusController.getFocusSuccessDuration() < GameIdentifier.MIN_RECORD_DURATION;
}

/** Who wants to leave a session may do so, or take a pause. */
export class FocusQuitAlertPage extends AlertPage {
  readonly pageId = PageID.FocusQuitAlertPage;
  private readonly desc = richText('', { lines: 5, align: 'center', marginVertical: 24 });
  private readonly quitFocusBtn = button('Btn.quit', 'red').addClickListener(this.askToQuit, this);
  private readonly pauseBtn = mainButton('FocusQuitAlert.btn.pause').addClickListener(this.onPauseBtnClick, this);
  protected override readonly board = popup(
    { title: 'FocusQuitAlertPage.title' },
    this.desc,
    actions(this.closeBtn, this.quitFocusBtn, this.pauseBtn),
  );

  override onEnter() {
    this.desc.string = i18n.t(`FocusQuitAlertPage.desc${isTooShort() ? '' : '.hasRewards'}`);
  }

  protected override addListeners() {
    vlt.event.on(EventName.FOCUS_SUCCESS, () => this.closePage(), this);
    vlt.event.on(EventName.FOCUS_FAIL_WITH_POPUP, () => this.closePage(), this);
  }

  private askToQuit() {
    const [title, desc] = ['title', 'desc'].map((part) => i18n.t(`FocusOnGoingView.quitFocusPopup.${part}`));
    GameContext.showConfirmAlert(title ?? '', desc ?? '', () => this.quit(), true);
  }

  /** What was focused counts, if it was enough. A round that ended meanwhile has its rest: that is given up. */
  private quit() {
    if (isResting()) void FocusController.trainGiveUp();
    else {
      if (isTooShort()) tellTooShort();
      void FocusController.trainSuccess();
    }
    this.closePage();
  }

  private onPauseBtnClick() {
    if (!FocusPauseController.getInPause()) FocusController.pause();
    this.closePage();
  }
}

export const tellTooShort = () => GameContext.showTips(i18n.t('TrainingPage.allTimer.allMode.quit.nofivemins.desc'), 1);
