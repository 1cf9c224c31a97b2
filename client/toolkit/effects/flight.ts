import type { Container } from 'pixi.js';
import type { IConsumable } from '../../../rules/campaign';
import { CampaignResource, CurrencyType, ItemType } from '../../../rules/items';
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
type Item = Pick<IConsumable, 'type' | 'id'>;
const keyOf = ({ type, id }: Item) => `${type}/${id}`;
const GEMS = keyOf({ type: ItemType.Currency, id: CurrencyType.Gem });
const DEVELOPMENT = keyOf({ type: ItemType.CampaignRes, id: CampaignResource.Development });
/** What the player owns and has yet to see arrive. Nothing else flies. */
const onTheirWay = new Map([GEMS, DEVELOPMENT].map((key) => [key, 0]));

let flying = 0;
/** Something is to be seen before anything covers it. */
export const isFlying = () => flying > 0;

/** What the purse shows of it. */
export const getArrived = (item: Item, owned: number) => Math.max(0, owned - (onTheirWay.get(keyOf(item)) ?? 0));

/** The purse leaves these rewards out until the returned function is called. */
export function holdBack(rewards: readonly IConsumable[]): () => void {
  let held = rewards;
  change(held, 1);
  return () => {
    change(held, -1);
    held = [];
  };
}
function change(rewards: readonly IConsumable[], sign: 1 | -1) {
  const flying = rewards.filter((one) => onTheirWay.has(keyOf(one)));
  for (const one of flying) onTheirWay.set(keyOf(one), (onTheirWay.get(keyOf(one)) ?? 0) + sign * one.value);
  if (flying.length) vlt.event.emit(EventName.CURRENCY_CHANGE);
}

/** Where it is counted. */
function getCounter(item: Item) {
  const purse = openPurse();
  if (keyOf(item) === GEMS) return purse?.getCurrencyView(CurrencyType.Gem);
  return purse && keyOf(item) === DEVELOPMENT ? { iconSprite: purse.developmentIconSprite, jump() {} } : undefined;
}

/**
 * Gems and development burst out of where they were won and fly to the purse one after the other; it counts each as it
 * lands.
 */
export async function flyToPurse(reward: IConsumable, from: Container) {
  const page = vlt.ui.getPage(PageID.EffectPage);
  const counter = getCounter(reward);
  if (!(page instanceof EffectPage) || !counter) return;
  const start = localPos(page, worldPos(from));
  const goal = localPos(page, worldPos(counter.iconSprite));
  const share = Math.floor(reward.value / FLYING);
  flying++;
  const flights = Array.from({ length: FLYING }, async (_, i) => {
    const value = i ? share : reward.value - share * (FLYING - 1);
    const arrive = holdBack([{ ...reward, value }]);
    const icon = page.addChild(resIcons.get());
    icon.path = iconOf(reward) ?? '';
    const seconds = fly(icon, start, goal, i);
    await wait(seconds); // whatever becomes of the icon, it is counted
    resIcons.put(icon);
    arrive();
    counter.jump();
  });
  await Promise.all(flights).finally(() => flying--);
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
