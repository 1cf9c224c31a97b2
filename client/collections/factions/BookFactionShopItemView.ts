import type { IConsumable } from '../../../rules/campaign';
import { row } from '../../engine/box';
import { label } from '../../engine/label';
import { picture } from '../../engine/picture';
import { BaseButton } from '../../framework/BaseButton';
import { i18n } from '../../framework/LanguageData';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { middle } from '../../framework/look/shapes';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView } from '../../toolkit/items/CommonItemView';

export interface BookFactionShopItemViewModel {
  itemId: string;
  reward: IConsumable;
  price: IConsumable;
  purchaseTimes: number;
  purchaseLimit: number;
  soldOut: boolean;
  /** The ties are good enough for it. */
  favorMatch: boolean;
  onClick(vm: BookFactionShopItemViewModel): void;
}

const WIDTH = 140;

/** Something that friends may buy. */
export class BookFactionShopItemView extends ListViewItemView<BookFactionShopItemViewModel> {
  private readonly goods = new CommonItemView(130);
  private readonly sign = picture('', { width: 34, height: 34 });
  private readonly price = label('', { size: 'note', look: 'title', align: 'center' });
  private readonly btn = new BaseButton(
    { gap: 6, width: WIDTH, alignItems: 'center' },
    this.goods,
    row({ height: 42, width: WIDTH, gap: 6, paddingHorizontal: 4, ...middle, back: 'ui/glass' }, this.sign, this.price),
  ).addClickListener(() => this.vm?.onClick(this.vm));

  constructor() {
    super({ flexShrink: 0 });
    this.add(this.btn);
  }

  protected override showItem({ reward, price, soldOut }: BookFactionShopItemViewModel) {
    const { type, id, value } = price;
    this.goods.initItemView({ ...reward, showMask: soldOut });
    const icon = ItemController.getItemIcon(type, id, true);
    this.sign.active = !soldOut;
    this.sign.path = icon ? ItemController.getItemIconPath(type, id) + icon : '';
    this.price.string = soldOut
      ? i18n.t('BookFactionDetailView.label.empty')
      : ItemController.getItemValue(value, type);
  }
}
