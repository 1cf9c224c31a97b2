import { CampaignManager } from '../../campaign/CampaignManager';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { AlertPage } from '../../framework/AlertPage';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { actions } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';
import { vlt } from '../../framework/vlt';
import { PurchaseProductType, ShopController } from './ShopController';
import { ShopDiamondItemView, type ShopDiamondItemViewModel } from './ShopDiamondItemView';

/** Gems for money, in six sizes. */
export class ShopDiamondPage extends AlertPage {
  readonly pageId = PageID.ShopDiamondPage;
  private purchased = false;
  private readonly packs = new ListViewCtrl<ShopDiamondItemViewModel, ShopDiamondItemView>(
    () => new ShopDiamondItemView(),
    { flexDirection: 'row', flexWrap: 'wrap', gap: 14 },
  );
  protected override readonly board = popup({ title: 'ShopDiamondPage.title' }, this.packs, actions(this.closeBtn));

  protected override addListeners() {
    vlt.event.on(EventName.SHOP_ITEM_PURCHASE_SUCCESS, this.onPurchased, this);
    vlt.event.on(EventName.SHOP_ITEM_PURCHASE_FAILED, this.showPacks, this);
    vlt.event.on(EventName.SHOP_ITEM_PRICE_UPDATE, this.showPacks, this);
  }

  override onEnter() {
    CampaignManager.setDisableRefresh(true);
    this.purchased = false;
    this.showPacks();
    ShopController.queryPrices(this.packs.itemViewModels.map(({ productId }) => productId));
  }
  override onExit(_args?: unknown, done?: () => void) {
    CampaignManager.setDisableRefresh(false);
    if (this.purchased) vlt.event.emit(EventName.CURRENCY_GEM_CHANGE);
    done?.();
  }

  private onPurchased() {
    this.purchased = true;
    this.showPacks();
  }
  private showPacks() {
    const bought = GameContext.getMember()?.shopDiamond?.items ?? {};
    const rows = ShopController.getPurchaseConfigList(PurchaseProductType.DIAMOND_ITEM);
    this.packs.init(
      rows.map((row): ShopDiamondItemViewModel => {
        const itemId = row.PurchaseItemId;
        const count = row.RewardNum[0] ?? 0;
        const productId = ShopController.getPurchaseItemProductId(row);
        return {
          itemId,
          count,
          ...(!bought[itemId]?.purchased && { extra: `+${count}` }),
          productId,
          price: ShopController.getProductPrice(productId),
          onPurchase,
        };
      }),
    );
    for (const [i, cell] of this.packs.itemViews.entries()) cell.size = i;
  }
}

function onPurchase({ price, itemId, productId }: ShopDiamondItemViewModel) {
  if (price) void ShopController.buyCashItem(PurchaseProductType.DIAMOND_ITEM, itemId, productId);
}
