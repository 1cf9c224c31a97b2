/** What a card pack holds, and how likely each card is. Players read the same chances that the server draws by. */
import type { Random } from './random';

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
