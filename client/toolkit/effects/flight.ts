import type { Container } from 'pixi.js';
import type { IConsumable } from '../../../rules/campaign';
import { CurrencyType, ItemType } from '../../../rules/items';
import { EventName } from '../../core/EventName';
import { PageID } from '../../core/PageID';
import { localPos, worldPos } from '../../engine/space';
import { wait } from '../../engine/tween';
import { vlt } from '../../framework/vlt';
import { EffectController, FLIGHT } from './EffectController';
import { EffectPage } from './EffectPage';
import { openPurse } from './purse';

/** As many icons fly, whatever the amount. */
const FLYING = 5;
/** Gems that the player owns and has yet to see arrive. */
let onTheirWay = 0;

/** What the purse shows of a currency. */
export const getArrived = (currency: string, owned: number) =>
  currency === CurrencyType.Gem ? Math.max(0, owned - onTheirWay) : owned;

const isGems = ({ type, id }: IConsumable) => type === ItemType.Currency && id === CurrencyType.Gem;
const sumOfGems = (rewards: readonly IConsumable[]) =>
  rewards.filter(isGems).reduce((sum, { value }) => sum + value, 0);

/** The purse leaves these gems out until the returned function is called. */
export function holdGems(rewards: readonly IConsumable[]): () => void {
  let held = sumOfGems(rewards);
  change(held);
  return () => {
    change(-held);
    held = 0;
  };
}
function change(gems: number) {
  if (!gems) return;
  onTheirWay += gems;
  vlt.event.emit(EventName.CURRENCY_CHANGE);
}

/** Gems jump out where they were won and fly to the purse, which counts them as they arrive. Nothing else does. */
export async function flyToPurse(reward: IConsumable, from: Container) {
  const page = vlt.ui.getPage(PageID.EffectPage);
  const gems = openPurse()?.getCurrencyView(CurrencyType.Gem);
  if (!(page instanceof EffectPage) || !gems || !isGems(reward)) return;
  const arrive = holdGems([reward]);
  const item = { ...reward, value: FLYING };
  const way = { root: page, flyRoot: page, startPos: localPos(page, worldPos(from)), targetNode: gems.iconSprite };
  try {
    await EffectController.outputResources({ ...way, item }, true);
    await wait(FLIGHT);
  } finally {
    arrive();
  }
}
