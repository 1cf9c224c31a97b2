import type { IConsumable } from '../../../rules/campaign';
import { Global } from '../../core/Global';
import { CurrencyController } from '../CurrencyController';
import { ItemController } from '../ItemController';

/** "12/20" for the cell of something that is asked for: green when there is enough. */
export function amountOfNeeded({ type, id, value }: IConsumable) {
  const owned = CurrencyController.getValue(type, id) || ItemController.getItemCount(type, id);
  const { green, greenOl, red, redOl } = Global.font;
  const [countColor, countColorOl] = owned >= value ? [green, greenOl] : [red, redOl];
  const count = [owned, value].map((amount) => ItemController.getItemValue(amount, type, id)).join('/');
  return { count, countColor, countColorOl };
}
