import { CampaignManager } from '../../campaign/CampaignManager';
import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { AlertPage } from '../../framework/AlertPage';
import { mainButton } from '../../framework/look/buttons';
import type { Board } from '../../framework/look/frames';
import { vlt } from '../../framework/vlt';
import { GiftView } from './GiftView';
import { type PurchaseProductType, ShopController } from './ShopController';

/** Sells one gift for money. */
export abstract class CashGiftView extends AlertPage {
  protected abstract override readonly board: Board;
  protected abstract readonly type: PurchaseProductType;
  protected readonly gift = new GiftView();
  protected readonly buyBtn = mainButton('', 'green', { name: 'buyBtn' }).addClickListener(this.buy, this);
  private itemId?: string;

  protected override addListeners() {
    vlt.event.on(EventName.SHOP_ITEM_PURCHASE_SUCCESS, () => this.closePage(), this);
    vlt.event.on(EventName.SHOP_ITEM_PRICE_UPDATE, this.showPrice, this);
  }

  override onExit(_args?: unknown, done?: () => void) {
    CampaignManager.setDisableRefresh(false);
    done?.();
  }

  protected showGift(itemId: string | undefined) {
    CampaignManager.setDisableRefresh(true);
    this.itemId = itemId;
    const row = vlt.config.get(ConfigName.PurchaseConfig, itemId);
    if (!row) return;
    if (this.board.ribbon) this.board.ribbon.string = ShopController.getPurchaseItemName(row.Name);
    this.gift.show(row);
    this.showPrice();
    ShopController.queryPrices([this.productId]);
  }

  private get productId() {
    const row = vlt.config.get(ConfigName.PurchaseConfig, this.itemId);
    return row && ShopController.getPurchaseItemProductId(row);
  }
  private showPrice() {
    const price = ShopController.getProductPrice(this.productId);
    this.buyBtn.string = price;
    this.buyBtn.showStyle(price !== '');
  }
  private buy() {
    const { itemId, productId, type } = this;
    if (itemId && ShopController.getProductPrice(productId)) void ShopController.buyCashItem(type, itemId, productId);
  }
}
