import { PageID } from '../../core/PageID';
import { PageLayer } from '../../core/PageLayer';
import { stage } from '../../engine/stage';
import { stopTweens, tween } from '../../engine/tween';
import { BasePage } from '../../framework/BasePage';
import { vlt } from '../../framework/vlt';
import { BottomMenuController, MenuListType } from '../../home/menu/BottomMenuController';
import { CurrencyController, ResBarType } from '../../toolkit/CurrencyController';
import { FocusController } from '../FocusController';

/** The bars, and what was open of the session's own settings. */
const inItsWay = [
  PageID.BottomMenuBar,
  PageID.CurrencyBar,
  PageID.EditTagPage,
  PageID.TagManagerPage,
  PageID.FocusNoticeSettingPage,
  PageID.MusicSelectView,
  PageID.FocusQuitAlertPage,
];

/** How a session went: it stands in the sky of the focus scene until the player has answered. */
export abstract class ResultPage extends BasePage {
  /** `true`: the player has watched the session end, and the land has yet to sink. */
  override onEnter(isAnimated?: boolean) {
    stopTweens(this);
    stage.stir(); // nobody has touched the screen for long
    this.opacity = isAnimated ? 1 : 255;
    for (const page of inItsWay) if (vlt.ui.isPageOpen(page)) vlt.ui.close(page);
    if (vlt.ui.getParam(PageID.CommonAlert)?.zIndex === PageLayer.ALERT) vlt.ui.close(PageID.CommonAlert);
    this.updateContent();
    if (isAnimated)
      tween<ResultPage>(this)
        .delay(0.5)
        .to(0.3, { opacity: 255 }, { easing: 'fade' })
        .call(() => this.onShown())
        .start();
    else this.onShown();
    FocusController.stopFocusSound();
  }

  protected abstract updateContent(): void;
  protected onShown() {}

  /** A session that goes on wants neither purse nor menu. */
  override onExit() {
    if (FocusController.checkFocusState()) return;
    vlt.ui.open(PageID.CurrencyBar);
    if (!vlt.ui.isPageOpen(PageID.FocusPage)) return;
    vlt.ui.open(PageID.BottomMenuBar);
    BottomMenuController.showMenu(MenuListType.Focus);
    CurrencyController.showDefaultCurrency();
    CurrencyController.showResBar(ResBarType.Focus);
  }

  /** It waits for an answer. */
  override onClose() {}
}
