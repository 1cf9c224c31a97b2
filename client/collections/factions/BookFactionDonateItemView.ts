import { ItemType } from '../../../rules/items';
import { GameContext } from '../../core/GameContext';
import { Slider } from '../../engine/bar';
import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { GAP, rest } from '../../framework/look/shapes';
import { CurrencyController } from '../../toolkit/CurrencyController';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView } from '../../toolkit/items/CommonItemView';
import { MaterialController } from '../../toolkit/MaterialController';

export interface BookFactionDonateItemViewModel {
  itemType: string;
  itemId: string;
  /** Favor for each. */
  exchangeRate: number;
  itemCount: number;
  selectCount: number;
  /** Still needed for the next level after all that is chosen. */
  leftFavor: number;
  onSelectChange(vm: BookFactionDonateItemViewModel): void;
}

/** How much of it the player has. */
export const countGoods = (type: string, id: string) =>
  type === ItemType.Material
    ? MaterialController.getMaterialValue(GameContext.getCampaign()?.oneself, id)
    : Math.floor(CurrencyController.getCurrencyValue(id));

/** How much of one thing is given: no more than the next level takes. */
export class BookFactionDonateItemView extends ListViewItemView<BookFactionDonateItemViewModel> {
  private readonly goods = new CommonItemView(118);
  private readonly nameLabel = label('', rest);
  private readonly stock = label('', { flexShrink: 0 });
  private readonly slider = new Slider({ name: 'slider' });

  constructor() {
    super({ flexDirection: 'row', gap: GAP, alignItems: 'center' });
    this.slider.onSlide = () => this.choose();
    this.add(this.goods, column(rest, row({ gap: 8 }, this.nameLabel, this.stock), this.slider));
  }

  protected override showItem({ itemType, itemId, itemCount, selectCount }: BookFactionDonateItemViewModel) {
    this.nameLabel.string = ItemController.getItemName(itemType, itemId);
    this.slider.setLimit(0, 1);
    this.slider.progress = itemCount ? selectCount / itemCount : 0;
    this.updateSliderLimit();
    this.showCount();
  }

  /** After another slot has changed. */
  updateSliderLimit() {
    if (!this.vm) return;
    const { leftFavor, selectCount, exchangeRate, itemCount } = this.vm;
    const units = Math.ceil((leftFavor + selectCount * exchangeRate) / exchangeRate);
    this.slider.setLimit(0, itemCount ? Math.min(units, itemCount) / itemCount : 0);
  }

  private choose() {
    if (!this.vm) return;
    const { itemCount } = this.vm;
    this.vm.selectCount = Math.min(itemCount, Math.round(itemCount * this.slider.progress));
    this.showCount();
    this.vm.onSelectChange(this.vm);
  }

  private showCount() {
    if (!this.vm) return;
    const { itemType: type, itemId: id, itemCount, selectCount: value } = this.vm;
    this.stock.string = ItemController.getItemValue(itemCount, type, id); // as the purse writes it
    this.goods.initItemView({ type, id, value, showMask: itemCount === 0 });
  }
}
