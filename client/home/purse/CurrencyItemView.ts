import type { Container } from 'pixi.js';
import { ItemType } from '../../../rules/items';
import { box } from '../../engine/box';
import type { Node } from '../../engine/node';
import { stopTweens, tween } from '../../engine/tween';
import { BaseButton } from '../../framework/BaseButton';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { CountingLabel } from '../../framework/look/CountingLabel';
import { middle } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { ItemController } from '../../toolkit/ItemController';
import { ResPath } from '../../toolkit/ResPath';

export interface CurrencyItemViewModel {
  type: string;
  iconName?: string;
  value: number;
  /** More of it can be bought. */
  showPlus: boolean;
  onClick(type: string, node: Container): void;
}

/** Of an amount at the top of the screen. */
export const COUNTER = {
  flexDirection: 'row',
  height: 52,
  paddingLeft: 4,
  paddingRight: 16,
  gap: 6,
  back: 'ui/pill',
} as const;

/** Something has arrived in a counter. */
export function jump(counter: Node) {
  if (!counter.isValid) return; // the purse may show other things by now
  stopTweens(counter);
  counter.uniformScale = 1;
  tween(counter).to(0.07, { uniformScale: 1.14 }).to(0.13, { uniformScale: 1 }, { easing: 'sineOut' }).start();
}

/** How much of a currency the player owns. */
export class CurrencyItemView extends ListViewItemView<CurrencyItemViewModel> {
  readonly iconSprite = sign('', 46);
  private readonly value = new CountingLabel((value) => this.write(value), {
    look: 'title',
    align: 'center',
    flexGrow: 1,
    flexShrink: 0,
  });
  private readonly plus = box({ width: 42, height: 42, back: 'ui/round-green', ...middle }, sign('ui/plus', 26));
  private readonly btn = new BaseButton({ ...COUNTER, minWidth: 140 }, this.iconSprite, this.value, this.plus);

  private shownType?: string;

  constructor() {
    super();
    this.btn.addClickListener(() => this.vm?.onClick(this.vm.type, this));
    this.add(this.btn);
  }

  jump() {
    jump(this);
  }

  updateValue() {
    this.value.count(this.vm?.value ?? 0);
  }

  protected override showItem({ type, iconName, value, showPlus }: CurrencyItemViewModel) {
    this.iconSprite.path = iconName ? ResPath.AtlasCommon + iconName : '';
    this.plus.active = showPlus;
    this.btn.setStyle({ paddingRight: showPlus ? 5 : COUNTER.paddingRight });
    if (type === this.shownType) this.updateValue();
    else this.value.show(value); // the cell stood for something else before
    this.shownType = type;
  }

  private write(value: number) {
    return ItemController.getItemValue(value, ItemType.Currency, this.vm?.type ?? '');
  }
}
