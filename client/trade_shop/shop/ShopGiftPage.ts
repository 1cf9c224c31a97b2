import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { actions } from '../../framework/look/buttons';
import { empty, section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { vlt } from '../../framework/vlt';
import { ShopController } from './ShopController';
import { ShopGiftItemView, type ShopGiftItemViewModel } from './ShopGiftItemView';

/** The gifts that are sold now. */
export class ShopGiftPage extends AlertPage {
  readonly pageId = PageID.ShopGiftPage;
  private readonly list = new ListViewCtrl<ShopGiftItemViewModel, ShopGiftItemView>(() => new ShopGiftItemView(), {
    gap: 12,
  });
  private readonly shelf = section({}, this.list);
  private readonly none = section({}, empty('gift', 'ShopGiftPage.desc.empty'));
  protected override readonly board = popup(
    { title: 'ShopGiftPage.tab.giftPack' },
    this.shelf,
    this.none,
    actions(this.closeBtn),
  );

  protected override addListeners() {
    vlt.event.on(EventName.SHOP_ITEM_PURCHASE_SUCCESS, this.showGifts, this);
    vlt.event.on(EventName.SHOP_ITEM_PRICE_UPDATE, this.showGifts, this);
  }

  override onEnter() {
    this.showGifts();
    const onSale = this.list.itemViewModels.filter((vm) => !vm.empty);
    ShopController.queryPrices(onSale.map(({ productId }) => productId));
  }

  private showGifts() {
    const items = GameContext.getMember()?.shopGift?.items ?? {};
    const vms = Object.entries(items).flatMap(([itemId, { purchased }]): ShopGiftItemViewModel[] => {
      const row = vlt.config.get(ConfigName.PurchaseConfig, itemId);
      if (!row) return [];
      const productId = ShopController.getPurchaseItemProductId(row);
      return [
        {
          itemId,
          icon: row.IconName ?? '',
          name: ShopController.getPurchaseItemName(row.Name),
          productId,
          price: ShopController.getProductPrice(productId),
          empty: purchased >= row.PurchaseLimit,
          onPurchase,
        },
      ];
    });
    this.list.init(vms);
    this.shelf.active = vms.length > 0;
    this.none.active = vms.length === 0;
  }
}

function onPurchase({ empty: isSoldOut, itemId }: ShopGiftItemViewModel) {
  if (isSoldOut) GameContext.showTips(i18n.t('ShopGiftPage.tip.purchased'));
  else vlt.ui.open(PageID.ShopGiftDetailView, itemId);
}
