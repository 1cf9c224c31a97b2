/** What a player builds next. */
import { TutorialQuestCondition as Counts } from '../../rules/tutorial';
import * as F from './figures';
import type { Card } from './rates';
import type { Village } from './village';

/** Share of each building type that a way of building aims at. */
export type Way = Readonly<Record<Card['type'], number>>;
/**
 * The shares of each way add up to 1, which `buildNext` needs to compare them with counts of
 * buildings.
 */
export const WAYS = {
  mixed: { home: 0.3, gathering: 0.15, production: 0.1, business: 0.3, public: 0.15 },
  hearth: { home: 0.4, gathering: 0.1, production: 0.05, business: 0.2, public: 0.25 },
  market: { home: 0.35, gathering: 0.1, production: 0, business: 0.45, public: 0.1 },
  craft: { home: 0.25, gathering: 0.3, production: 0.25, business: 0.1, public: 0.1 },
} satisfies Record<string, Way>;

/**
 * On a tie the earlier one stays. An empty list gives undefined.
 */
export function best<One>(list: readonly One[], score: (one: One) => number): One | undefined {
  let top: One | undefined;
  let most = Number.NEGATIVE_INFINITY;
  for (const one of list) {
    const value = score(one);
    if (top !== undefined && value <= most) continue;
    top = one;
    most = value;
  }
  return top;
}
export const strength = (card: Card, level: number) => F.at(card.development, level);

/** Builds the free card that the village lacks most. */
export function buildNext(village: Village, way: Way): boolean {
  if (!village.empty.length || !village.free.length) return false;
  const { built } = village;
  // Counts the building to come as well: with 9 built, 2 of them homes, `mixed` wants 0.3 * 10 = 3
  // homes, so the lack is 1. It is negative for a type that has too many.
  const lack = (type: Card['type']) =>
    way[type] * (built.length + 1) - built.filter((card) => card.type === type).length;
  const gathered = new Set(built.filter((card) => card.type === 'gathering').map((card) => card.material?.id));
  const newRaw = (card: Card) => card.type === 'gathering' && !gathered.has(card.material?.id);
  // The logarithm keeps a strong card from outweighing everything: twice the strength adds about
  // 0.7, as much as a third of a missing building. The level looked at is three ahead, but within
  // the cap.
  const power = (card: Card) => Math.log(strength(card, Math.min(village.cap(card), card.level + 3)));
  // A raw material not gathered yet adds 2, the same as one whole building lacking.
  const card = best(village.free, (one) => 2 * lack(one.type) + power(one) + (newRaw(one) ? 2 : 0));
  if (card) village.build(card);
  return card !== undefined;
}
export function openStarter(village: Village) {
  village.draw('30000');
  village.count(Counts.STARTER_PACK_DRAWS);
}
