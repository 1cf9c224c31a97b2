import { expect, it } from 'vitest';
import { readTables } from '../content/tables/read';
import { sum } from './amount';
import { drawCard, getCardChances } from './draw';
import { seededRandom } from './random';

const { Gacha, House } = readTables('game');
const DRAWS = 100_000;

/** How far counts may stray from a share before it is no chance any more. */
const tolerance = (share: number) => 5 * Math.sqrt((share * (1 - share)) / DRAWS);

it.each([
  ['10000', false],
  ['10000', true],
  ['30203', false],
] as const)('draws from pack %s (richer: %s) as the tables say', (id, isRicher) => {
  const pack = Gacha.get(id);
  if (!pack) throw new Error(`There is no pack ${id}.`);
  const chances = getCardChances(pack, isRicher, House);
  const random = seededRandom('a hundred thousand');
  const counts = new Map<string, number>();
  for (let i = 0; i < DRAWS; i++) {
    const card = drawCard(chances, random) ?? '';
    counts.set(card, (counts.get(card) ?? 0) + 1);
  }
  const shareOf = (quality: string, age?: string) =>
    sum(
      [...counts].flatMap(([card, count]) => {
        const row = House.get(card);
        return row?.Quality === quality && (!age || row.Age === age) ? count : [];
      }),
    ) / DRAWS;

  const qualities = isRicher ? pack.SeniorQualityWeight : pack.BaseQualityWeight;
  const ages = isRicher ? pack.SeniorHouseWeight : pack.BaseHouseWeight;
  for (const [i, weight] of qualities.entries()) {
    const quality = String(i + 1);
    const share = weight / sum(qualities);
    expect(Math.abs(shareOf(quality) - share)).toBeLessThanOrEqual(tolerance(share));
    const present = ages.map((one, age) => {
      const hasCard = pack.ShowHouseID.some((card) => {
        const row = House.get(card);
        return row?.Quality === quality && row.Age === String(age + 1);
      });
      return hasCard ? one : 0;
    });
    for (const [age, one] of weight ? present.entries() : []) {
      const part = (share * one) / sum(present);
      expect(Math.abs(shareOf(quality, String(age + 1)) - part)).toBeLessThanOrEqual(tolerance(part));
    }
  }
  // Within a kind all cards are alike.
  const kind = [...chances.keys()].filter((card) => card.startsWith(isRicher ? '113' : '133'));
  for (const card of kind) {
    const share = (counts.get(card) ?? 0) / DRAWS;
    const expected = sum(kind.map((one) => counts.get(one) ?? 0)) / DRAWS / kind.length;
    expect(Math.abs(share - expected)).toBeLessThanOrEqual(tolerance(expected));
  }
});

it('finds a card of every quality that a pack promises', () => {
  for (const pack of [...Gacha.values()]) {
    for (const isRicher of [false, true]) {
      const promised = (isRicher ? pack.SeniorQualityWeight : pack.BaseQualityWeight).flatMap((weight, i) =>
        weight ? String(i + 1) : [],
      );
      const held = new Set([...getCardChances(pack, isRicher, House).keys()].map((card) => House.get(card)?.Quality));
      expect([...held].sort(), pack.CardPackID).toEqual(promised);
    }
  }
});
