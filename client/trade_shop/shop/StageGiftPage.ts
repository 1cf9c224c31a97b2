import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { actions } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';
import { colours } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { CountdownText } from '../../toolkit/CountdownText';
import { CashGiftView } from './CashGiftView';
import { PurchaseProductType } from './ShopController';

/** A gift that is on offer for a day. */
export class StageGiftPage extends CashGiftView {
  readonly pageId = PageID.StageGiftPage;
  protected override readonly type = PurchaseProductType.STAGE_GIFT;
  private readonly time = new CountdownText({ look: 'title' });
  protected override readonly board = popup(
    { title: '' },
    row(
      {
        height: 56,
        alignSelf: 'center',
        paddingLeft: 10,
        paddingRight: 18,
        gap: 6,
        back: 'ui/flat-28',
        backTint: colours.glass,
      },
      sign('hourglass', 42),
      this.time,
    ),
    this.gift,
    actions(this.closeBtn, this.buyBtn),
  );

  override onEnter() {
    const [offer] = Object.entries(GameContext.getMember()?.getStageGift() ?? {});
    this.showGift(offer?.[0]);
    this.time.clearEvent();
    this.time.addEndEvent(() => this.onOver());
    this.time.refreshTimer(Math.ceil((Date.parse(offer?.[1].end ?? '') || 0) / 1000));
  }

  /** Not while the store is at work: its answer is shown here. */
  private onOver() {
    if (!vlt.ui.isPageOpen(PageID.WaitingAlert)) this.closePage();
  }
}
