import { Box, type BoxStyle, row } from '../../engine/box';
import { label } from '../../engine/label';
import { picture } from '../../engine/picture';
import { onButton } from '../../framework/look/signs';
import { ItemController } from '../ItemController';
import type { Price } from '../PriceList';

/** What something costs: each price with its sign, red while the player has too little. */
export class MultiCurrency extends Box {
  constructor(style: BoxStyle = {}) {
    super({ ...onButton, gap: 14, ...style });
    this.active = false;
  }

  init(prices: readonly Price[]) {
    for (const price of this.prices) price.destroy();
    this.prices = prices.map(priceView);
    this.add(this.prices);
    this.active = prices.length > 0;
  }
  private prices: Box[] = [];
}

const priceView = ({ type, id, value, icon, iconPath, fontColor, outlineColor }: Price) =>
  row(
    { gap: 6 },
    picture(icon ? iconPath + icon : '', { width: 44, height: 44 }),
    label(ItemController.getItemValue(value, type, id), { colour: fontColor, edge: outlineColor, flexShrink: 0 }),
  );
