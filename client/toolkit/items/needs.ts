import type { IConsumable } from '../../../rules/campaign';
import { looks } from '../../engine/label';
import { CurrencyController } from '../CurrencyController';
import { ItemController } from '../ItemController';

/** "12/20" for the cell of something that is asked for: green when there is enough. */
export function amountOfNeeded({ type, id, value }: IConsumable) {
  const owned = CurrencyController.getValue(type, id) || ItemController.getItemCount(type, id);
  const countColor = looks[owned >= value ? 'greenInk' : 'redInk'].fill;
  const count = [owned, value].map((amount) => ItemController.getItemValue(amount, type, id)).join('/');
  return { count, countColor };
}
