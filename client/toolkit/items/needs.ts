import type { IConsumable } from '../../../rules/campaign';
import { looks } from '../../engine/label';
import { CurrencyController } from '../CurrencyController';
import { ItemController } from '../ItemController';

/** Of anything that can be asked for. */
const countOwned = ({ type, id }: IConsumable) =>
  CurrencyController.getValue(type, id) || ItemController.getItemCount(type, id);
export const hasEnough = (price: readonly IConsumable[]) => price.every((one) => countOwned(one) >= one.value);

/** "12/20" for the cell of something that is asked for: green when there is enough. */
export function amountOfNeeded(one: IConsumable) {
  const { type, id, value } = one;
  const owned = countOwned(one);
  const countColor = looks[owned >= value ? 'greenInk' : 'redInk'].fill;
  const count = [owned, value].map((amount) => ItemController.getItemValue(amount, type, id)).join('/');
  return { count, countColor };
}
