import type { IConsumable } from '../../../rules/campaign';
import { looks } from '../../engine/label';
import { CurrencyController } from '../CurrencyController';
import { GameUtil } from '../GameUtil';
import { ItemController } from '../ItemController';

/** Of anything that can be asked for. */
const countOwned = ({ type, id }: IConsumable) =>
  CurrencyController.getValue(type, id) || ItemController.getItemCount(type, id);
export const hasEnough = (price: readonly IConsumable[]) => price.every((one) => countOwned(one) >= one.value);

/** "12K" for 12,345: more would not fit into a cell. */
const roughly = (amount: number) => GameUtil.toUnitString(Math.floor(amount)).replace(/(\d\d)\.\d/, '$1');

/** "12/20" for the cell of something that is asked for: green when there is enough. Nobody counts what he has in plenty. */
export function amountOfNeeded(one: IConsumable) {
  const { type, id, value } = one;
  const owned = countOwned(one);
  const countColor = looks[owned >= value ? 'greenInk' : 'redInk'].fill;
  const held = owned >= 2 * value ? roughly(owned) : ItemController.getItemValue(owned, type, id);
  return { count: `${held}/${ItemController.getItemValue(value, type, id)}`, countColor };
}
