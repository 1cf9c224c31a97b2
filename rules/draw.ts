/**
 * Card packs: what a draw costs, what it can bring, and how likely each card is. Players read the same prices and
 * chances that the server draws by.
 */
import type { IConsumable } from './campaign';
import { currency } from './items';
import type { ICardPack } from './member';
import type { Random } from './random';

/** What ends a pack. */
export enum CardPackType {
  REPEAT = '1',
  TIME_LIMIT = '2',
  COUNT_LIMIT = '3',
}

export enum CardChestType {
  ALL = '1',
  /** One picks some of its cards. */
  OPTIONAL = '2',
}

/** Its first single draw is free. */
const FIRST_STEPS_PACK = '10000';
/** Its first ten-draw is free. */
export const SERIES_PACK = '10001';
/** For those who have moved on from their first campaign. */
const FOCUS_PACK = '11001';
export const STARTER_PACK = '30000';
/** What everybody has from the start. */
export const FIRST_PACKS = {
  game: [FIRST_STEPS_PACK, SERIES_PACK, STARTER_PACK],
  focus: [FIRST_STEPS_PACK, SERIES_PACK, STARTER_PACK, FOCUS_PACK],
};
/** Cards of a ten-draw. */
export const SERIES = 10;

export const isPackOpen = (packId: string, clears: number) => packId !== FOCUS_PACK || clears > 0;
export const allowsSeries = ({ DrawCurrencyID }: Pick<Priced, 'DrawCurrencyID'>) => DrawCurrencyID[1] !== undefined;

interface Priced {
  CardPackID: string;
  /** Of a single draw, and of ten at once where the pack allows that. */
  DrawCurrencyID: readonly number[];
  DrawCurrencyNum: readonly number[];
}

/** Nothing where a draw costs nothing; 0 where it costs nothing this time. */
export function getDrawPrice(row: Priced, count: number, drawn?: ICardPack): IConsumable | undefined {
  const step = count === SERIES ? 1 : 0;
  const [id, value] = [row.DrawCurrencyID[step], row.DrawCurrencyNum[step]];
  if (id === undefined || !value) return undefined;
  const isFree =
    count === SERIES
      ? row.CardPackID === SERIES_PACK && !drawn?.seriesDrawCount
      : row.CardPackID === FIRST_STEPS_PACK && !drawn?.drawCount;
  return currency(String(id), isFree ? 0 : value);
}

interface Pack {
  /** By quality, from white to gold. */
  BaseQualityWeight?: readonly number[];
  /** By age. */
  BaseHouseWeight?: readonly number[];
  /** In place of the others once a milestone has made the packs richer. */
  SeniorQualityWeight?: readonly number[];
  SeniorHouseWeight?: readonly number[];
  ShowHouseID?: readonly string[];
}
interface House {
  HouseID: string;
  Age: string;
  Quality: string;
}
interface Houses {
  get(id: string): House | undefined;
}

/**
 * A quality by weight, then an age by weight among those that have such a card, then one of these cards, all alike.
 * Gives the chance of each card that can come; together they make 1.
 */
export function getCardChances(pack: Pack, isRicher: boolean, houses: Houses): Map<string, number> {
  const cards = (pack.ShowHouseID ?? []).flatMap((id) => houses.get(id) ?? []);
  const qualities = isRicher ? pack.SeniorQualityWeight : pack.BaseQualityWeight;
  const ages = isRicher ? pack.SeniorHouseWeight : pack.BaseHouseWeight;
  const chances = new Map<string, number>();
  for (const [quality, qualityShare] of share(cards, 'Quality', qualities)) {
    for (const [age, ageShare] of share(quality, 'Age', ages)) {
      for (const { HouseID } of age) chances.set(HouseID, (qualityShare * ageShare) / age.length);
    }
  }
  return chances;
}

/** Groups the cards and gives each group that can come its part of 1. */
function share(cards: readonly House[], by: 'Quality' | 'Age', weights: readonly number[] = []) {
  const groups = [...new Set(cards.map((card) => card[by]))]
    .map((group) => ({ weight: weights[Number(group) - 1] ?? 0, members: cards.filter((card) => card[by] === group) }))
    .filter(({ weight }) => weight > 0);
  const total = groups.reduce((sum, { weight }) => sum + weight, 0);
  return groups.map(({ weight, members }) => [members, weight / total] as const);
}

/** One card; nothing from a pack that is empty. */
export function drawCard(chances: ReadonlyMap<string, number>, random: Random): string | undefined {
  let left = random();
  let card: string | undefined;
  for (const [id, chance] of chances) {
    card = id;
    left -= chance;
    if (left < 0) break; // sums of fractions may fall short of 1 by a hair: then it is the last card
  }
  return card;
}
