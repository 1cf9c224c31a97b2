import type { IConsumable } from '../../rules/campaign';
import { Global } from '../core/Global';
import { ItemController } from './ItemController';
import { hasEnough } from './items/needs';

/** A price as it is shown. */
export interface Price extends IConsumable {
  icon?: string;
  iconPath: string;
  afford: boolean;
  fontColor: string;
  outlineColor: string;
}

interface Colors {
  font: string;
  outline: string;
}

/** What something costs, and whether the player can pay it now. */
export class PriceList {
  prices: Price[] = [];
  short: Colors = { font: Global.font.red, outline: Global.font.redOl };
  enough: Colors = { font: Global.font.title, outline: Global.font.titleOl };

  set(amounts: readonly IConsumable[]) {
    this.prices = amounts.map((amount) => ({
      ...amount,
      icon: ItemController.getItemIcon(amount.type, amount.id, true),
      iconPath: ItemController.getItemIconPath(amount.type, amount.id),
      ...this.judge(amount),
    }));
  }

  get isAffordable(): boolean {
    return this.prices.every(({ afford }) => afford);
  }

  /** After a change of balances. Tells whether any price looks different now. */
  refresh(): boolean {
    const before = this.prices.map(({ afford }) => afford);
    for (const price of this.prices) Object.assign(price, this.judge(price));
    return this.prices.some(({ afford }, i) => afford !== before[i]);
  }

  /** The amount asked of this item. */
  getCurrencyValue(type: string, id: string): number {
    return this.prices.find((price) => price.type === type && price.id === id)?.value ?? 0;
  }

  private judge({ type, id, value }: IConsumable) {
    const afford = hasEnough([{ type, id, value }]);
    const { font, outline } = afford ? this.enough : this.short;
    return { afford, fontColor: font, outlineColor: outline };
  }
}
