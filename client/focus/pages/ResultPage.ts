import { PageID } from '../../core/PageID';
import { stopTweens, tween } from '../../engine/tween';
import { BasePage } from '../../framework/BasePage';
import { vlt } from '../../framework/vlt';
import { BottomMenuController, MenuListType } from '../../home/menu/BottomMenuController';
import { CurrencyController, ResBarType } from '../../toolkit/CurrencyController';
import { FocusController } from '../FocusController';

/** How a session went: it stands in the sky of the focus scene until the player has answered. */
export abstract class ResultPage extends BasePage {
  /** `true`: the player has watched the session end, and the land has yet to sink. */
  override onEnter(isAnimated?: boolean) {
    stopTweens(this);
    this.opacity = isAnimated ? 1 : 255;
    if (isAnimated) tween<ResultPage>(this).delay(0.5).to(0.3, { opacity: 255 }, { easing: 'fade' }).start();
    vlt.ui.close(PageID.BottomMenuBar);
    vlt.ui.close(PageID.CurrencyBar);
    this.updateContent();
    FocusController.stopFocusSound();
  }

  protected abstract updateContent(): void;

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
