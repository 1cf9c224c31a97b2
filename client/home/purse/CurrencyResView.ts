import type { Container } from 'pixi.js';
import { BaseButton } from '../../framework/BaseButton';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { CountingLabel } from '../../framework/look/CountingLabel';
import { sign } from '../../framework/look/signs';
import { CurrencyColorType } from '../../toolkit/CurrencyController';
import { ItemController } from '../../toolkit/ItemController';
import { ResPath } from '../../toolkit/ResPath';
import { COUNTER, jump } from './CurrencyItemView';

export interface CurrencyResViewModel {
  type: string;
  id: string;
  /** At least. */
  width: number;
  value: number;
  /** No more people find room. */
  warning: boolean;
  colorType: CurrencyColorType;
  iconName?: string;
  onClick(type: string, id: string, node: Container): void;
}

const looks = {
  [CurrencyColorType.WHITE]: 'title',
  [CurrencyColorType.RED]: 'red',
  [CurrencyColorType.GREEN]: 'green',
} as const;

/** How much there is of something that this screen earns or spends. */
export class CurrencyResView extends ListViewItemView<CurrencyResViewModel> {
  readonly iconSprite = sign('', 46);
  private readonly value = new CountingLabel((value) => this.write(value), {
    look: 'title',
    align: 'center',
    flexGrow: 1,
    flexShrink: 0,
  });
  private readonly btn = new BaseButton(COUNTER, this.iconSprite, this.value);
  private colour?: CurrencyColorType;
  private shownItem?: string;

  constructor() {
    super();
    this.btn.addClickListener(() => this.vm?.onClick(this.vm.type, this.vm.id, this));
    this.add(this.btn);
  }

  /** Two of them find room beside the development, one below the other. */
  set isLow(on: boolean) {
    this.btn.setStyle(on ? { height: 40, minWidth: 144 } : { height: COUNTER.height, minWidth: this.vm?.width });
    this.iconSprite.flex?.set(on ? { width: 34, height: 34 } : { width: 46, height: 46 });
    this.value.restyle({ size: on ? 'note' : 'text' });
  }

  jump() {
    jump(this);
  }

  updateValue() {
    const { vm } = this;
    if (!vm) return;
    this.iconSprite.path = vm.iconName ? ResPath.AtlasCommon + vm.iconName : '';
    if (vm.colorType !== this.colour) this.value.restyle({ look: looks[vm.colorType] });
    this.colour = vm.colorType;
    this.value.count(vm.value);
  }

  protected override showItem({ type, id, width, value }: CurrencyResViewModel) {
    this.btn.setStyle({ minWidth: width });
    const item = `${type}/${id}`;
    if (item !== this.shownItem) this.value.show(value); // the cell stood for something else before
    this.shownItem = item;
    this.updateValue();
  }

  private write(value: number) {
    const { type = '', id = '' } = this.vm ?? {};
    return ItemController.getItemValue(value, type, id);
  }
}
