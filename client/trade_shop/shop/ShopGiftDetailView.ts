import { PageID } from '../../core/PageID';
import { actions } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';
import { CashGiftView } from './CashGiftView';
import { PurchaseProductType } from './ShopController';

/** A gift that can be bought once. */
export class ShopGiftDetailView extends CashGiftView {
  readonly pageId = PageID.ShopGiftDetailView;
  protected override readonly type = PurchaseProductType.ONCE_GIFT;
  protected override readonly board = popup({ title: '' }, this.gift, actions(this.closeBtn, this.buyBtn));

  override onEnter(giftId: string) {
    this.showGift(giftId);
  }
}
