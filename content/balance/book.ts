/** How long the collection of cards goes on. */
import { sum } from '../../rules/amount';
import { CardChestType, CardPackType, drawCard, getCardChances, SERIES } from '../../rules/draw';
import type { IMember } from '../../rules/member';
import { type Random, seededRandom } from '../../rules/random';
import { type Edition, readTables } from '../tables/read';

/**
 * An odd number, so that the sorted results have one in the middle.
 */
const TRIALS = 9;
/** Of a year. */
const STEP = 1 / 12;
/**
 * Years after which a trial gives up. Without it the loop would run forever if no pack or chest
 * can bring a card that is missing, so a result of 50 can also mean never.
 */
const MOST = 50;

/**
 * If all goes on as in the quarter between the two, for somebody who wants them all: he chooses from chests what he
 * misses, and buys the pack that is likeliest to hold some of it.
 */
export function getYearsToLastCard(before: IMember, now: IMember, edition: Edition): number {
  const tables = readTables(edition);
  const drawsOf = ({ cardPack }: IMember, id: string) =>
    (cardPack[id]?.drawCount ?? 0) + SERIES * (cardPack[id]?.seriesDrawCount ?? 0);
  const packs = Object.keys(now.cardPack).flatMap((id) => {
    const pack = tables.Gacha.get(id);
    // What was drawn within the quarter, times four for a year. A pack that `before` lacks counts
    // from zero, and one without new draws is left out.
    const draws = 4 * (drawsOf(now, id) - drawsOf(before, id));
    if (!pack || !draws) return [];
    return {
      draws,
      isGiven: pack.LimitType === CardPackType.COUNT_LIMIT,
      chances: getCardChances(pack, true, tables.House),
    };
  });
  const bought = packs.filter(({ isGiven }) => !isGiven);
  const chests = Object.entries(now.cardChest).flatMap(([id, { gained }]) => {
    const chest = tables.CardChest.get(id);
    const count = 4 * (gained - (before.cardChest[id]?.gained ?? 0));
    return chest?.Type === CardChestType.OPTIONAL && count ? { count, cards: chest.HouseID } : [];
  });

  const collect = (random: Random) => {
    const missing = new Set([...tables.House.keys()].filter((id) => !now.book['3'][id]));
    // Rounds up or down by chance so that the average holds: 30 draws a year are 2.5 a month,
    // which gives 2 or 3, each half of the time.
    const times = (yearly: number) => Math.floor(yearly * STEP + random());
    const hope = ({ chances }: (typeof packs)[number]) => sum([...missing].map((id) => chances.get(id) ?? 0));
    for (let years = 0; years < MOST; years += STEP) {
      if (!missing.size) return years;
      // Chosen anew each month, because the cards still missing decide which pack is likeliest to
      // help.
      const best = bought.toSorted((a, b) => hope(b) - hope(a))[0];
      for (const pack of packs) {
        // Given packs keep their own chances, while the draws of all bought packs go to the best
        // one.
        const { chances } = pack.isGiven ? pack : (best ?? pack);
        for (let n = times(pack.draws); n > 0; n--) missing.delete(drawCard(chances, random) ?? '');
      }
      for (const { count, cards } of chests) {
        for (let n = times(count); n > 0; n--) missing.delete(cards.find((id) => missing.has(id)) ?? '');
      }
    }
    return MOST;
  };
  const trials = Array.from({ length: TRIALS }, (_, i) => collect(seededRandom(`book ${i}`)));
  // The median: the fifth of nine sorted results.
  return trials.sort((a, b) => a - b)[Math.floor(TRIALS / 2)] ?? MOST;
}
