import { column } from '../../engine/box';
import { label } from '../../engine/label';
import { picture } from '../../engine/picture';
import { BaseButton } from '../../framework/BaseButton';
import { i18n } from '../../framework/LanguageData';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { button } from '../../framework/look/buttons';
import { GAP, rest } from '../../framework/look/shapes';
import { ResPath } from '../../toolkit/ResPath';

export interface ShopGiftItemViewModel {
  itemId: string;
  icon: string;
  name: string;
  productId?: string;
  price: string;
  /** Sold out. */
  empty: boolean;
  onPurchase(vm: ShopGiftItemViewModel): void;
}

const SOLD_OUT = 'Bg_MarketPic_04-2x';

/** A gift on the shelf. */
export class ShopGiftItemView extends ListViewItemView<ShopGiftItemViewModel> {
  private readonly icon = picture('', { width: 170, height: 150 });
  private readonly title = label('', { lines: 2 });
  private readonly btn = button('', 'green', { name: 'btn', alignSelf: 'flex-start', minWidth: 180 });

  constructor() {
    super();
    const card = new BaseButton(
      { flexDirection: 'row', minHeight: 190, padding: GAP, gap: GAP, back: 'ui/inset-raised' },
      this.icon,
      column({ ...rest, gap: 12 }, this.title, this.btn),
    );
    for (const one of [card, this.btn]) one.addClickListener(() => this.vm?.onPurchase(this.vm));
    this.add(card);
  }

  protected override showItem({ icon, name, price, empty }: ShopGiftItemViewModel) {
    this.icon.path = ResPath.AtlasShop + (empty ? SOLD_OUT : icon);
    this.title.string = name;
    this.btn.string = empty ? i18n.t('ShopGiftPage.btn.empty') : price;
    this.btn.showStyle(!empty && price !== '');
  }
}
