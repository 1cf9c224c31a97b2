import type { Container } from 'pixi.js';
import type { IConsumable } from '../../../rules/campaign';
import { CurrencyType, ItemType } from '../../../rules/items';
import { EventName } from '../../core/EventName';
import { PageID } from '../../core/PageID';
import { localPos, type Place, worldPos } from '../../engine/space';
import { tween, wait } from '../../engine/tween';
import type { ListViewItemView } from '../../framework/ListViewCtrl';
import { sparkle } from '../../framework/look/feast';
import { vlt } from '../../framework/vlt';
import { iconOf } from './EffectController';
import { EffectPage } from './EffectPage';
import { openPurse } from './purse';
import { type ResIcon, resIcons } from './ResIcon';

/** As many icons fly, whatever the amount. */
const FLYING = 5;
/** So far they burst out. */
const BURST = 95;
const OUT = 0.22;
const FLIGHT = 0.45;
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

/**
 * Gems burst out of where they were won and fly to the purse one after the other; it counts each as it lands. Nothing
 * else does.
 */
export async function flyToPurse(reward: IConsumable, from: Container) {
  const page = vlt.ui.getPage(PageID.EffectPage);
  const purse = openPurse()?.getCurrencyView(CurrencyType.Gem);
  if (!(page instanceof EffectPage) || !purse || !isGems(reward)) return;
  const start = localPos(page, worldPos(from));
  const goal = localPos(page, worldPos(purse.iconSprite));
  const share = Math.floor(reward.value / FLYING);
  const flights = Array.from({ length: FLYING }, async (_, i) => {
    const value = i ? share : reward.value - share * (FLYING - 1);
    const arrive = holdGems([{ ...reward, value }]);
    const icon = page.addChild(resIcons.get());
    icon.path = iconOf(reward) ?? '';
    const seconds = fly(icon, start, goal, i);
    await wait(seconds); // whatever becomes of the icon, its gems are counted
    resIcons.put(icon);
    arrive();
    purse.jump();
  });
  await Promise.all(flights);
}

/** A reward that was taken where it lies. */
export function winAt(cell: ListViewItemView<IConsumable>) {
  sparkle(cell);
  if (cell.vm) void flyToPurse(cell.vm, cell);
}

/** Out to its own side first. Tells how long it takes. */
function fly(icon: ResIcon, start: Place, goal: Place, index: number) {
  const way = (index / FLYING) * 2 * Math.PI + 0.3;
  const rest = 0.08 * index;
  const out = { posX: start.x + BURST * Math.cos(way), posY: start.y + BURST * Math.sin(way) };
  Object.assign(icon, { posX: start.x, posY: start.y, opacity: 255, uniformScale: 0.4 });
  tween(icon)
    .to(OUT, { ...out, uniformScale: 1.15 }, { easing: 'sineOut' })
    .delay(rest)
    .parallel(
      tween(icon).to(FLIGHT, { posX: goal.x, uniformScale: 0.8 }, { easing: 'sineIn' }),
      tween(icon).to(FLIGHT, { posY: goal.y }, { easing: 'sineInOut' }),
    )
    .start();
  return OUT + rest + FLIGHT;
}
