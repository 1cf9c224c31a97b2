/** Celebrities: what their levels cost and bring. Those who are active in one campaign may help the whole team. */
import type { ICampaign, IConsumable } from './campaign';
import { parseItemModels } from './items';
import { pickWeighted, seededRandom } from './random';
import { TEAM_SIZE } from './setting';
import type { GreatPersonRow, Tables } from './tables';

const SETS = 3;
/** The part of the book that lists them. */
const BOOK = '3';

/** What the step up from this level costs; level 0 is a celebrity who has not joined yet. */
export function getCelebrityPrice(
  { UpgradeCostID: prices = [] }: GreatPersonRow,
  level: number,
  tables: Tables,
): IConsumable[] | undefined {
  const row = tables.GreatPersonUpgradeCost.get(prices[level] ?? prices.at(-1) ?? '');
  return row && parseItemModels(row.UpgradeCostType, row.UpgradeCostID, row.UpgradeCostNum);
}

/** The attributes that a celebrity brings at a level. */
export function getCelebrityBundle(row: GreatPersonRow, level: number, tables: Tables) {
  const bundles = row.AttributeBundleID ?? [];
  return tables.GreatPersonAttributeBundle.get(bundles[level - 1] ?? bundles.at(-1) ?? '');
}

/** Lit by so many whose types, or qualities, are all different; the other sets want people who are alike. */
const DIFFERENT_TYPES = '5';
const DIFFERENT_QUALITIES = '9';

/** Three sets that a team can light with the celebrities of the book, one of them by two people; none is lit yet. */
export function chooseCelebritySets(tables: Tables, seed: string): Record<string, boolean> {
  const random = seededRandom(`${seed} celebrities`);
  const ids = tables.Collection.get(BOOK)?.CollectionItemIDs ?? [];
  const people = ids.flatMap((id) => tables.GreatPerson.get(id) ?? []);
  const possible = [...tables.GreatPersonSetBuff.values()].filter((row) => {
    const { EffectiveConditionType: kind, EffectiveConditionParameter: needed } = row;
    const fitting = countFitting(people, kind);
    return needed <= TEAM_SIZE && fitting >= (kind === DIFFERENT_TYPES || kind === DIFFERENT_QUALITIES ? needed : 1);
  });
  const chosen = new Set<string>();
  for (let i = 0; i < SETS; i++) {
    const left = possible.filter(
      (row) => !chosen.has(row.GreatPersonSetBuffID) && (i > 0 || row.EffectiveConditionParameter < TEAM_SIZE),
    );
    const row = pickWeighted(left, ({ Weight = 0 }) => Weight, random);
    if (row) chosen.add(row.GreatPersonSetBuffID);
  }
  return Object.fromEntries([...chosen].map((id) => [id, false]));
}

/** Lights or darkens the sets after a member has activated another celebrity. */
export function refreshCelebritySets({ member, celebritySetBuff }: ICampaign, tables: Tables) {
  const active = Object.values(member).flatMap(({ celebrity }) =>
    Object.keys(celebrity?.group ?? {}).flatMap((id) => tables.GreatPerson.get(id) ?? []),
  );
  for (const id of Object.keys(celebritySetBuff ?? {})) {
    const row = tables.GreatPersonSetBuff.get(id);
    if (row && celebritySetBuff) {
      celebritySetBuff[id] = countFitting(active, row.EffectiveConditionType) >= row.EffectiveConditionParameter;
    }
  }
}

function countFitting(people: readonly GreatPersonRow[], kind: string) {
  switch (kind) {
    case DIFFERENT_TYPES:
      return new Set(people.map((one) => one.Type)).size;
    case DIFFERENT_QUALITIES:
      return new Set(people.map((one) => one.Quality)).size;
    case '6':
    case '7':
    case '8':
      return people.filter((one) => Number(one.Quality) === Number(kind) - 3).length;
    case '10':
    case '11':
      return people.filter((one) => Number(one.Sex) === Number(kind) - 9).length;
    default:
      return people.filter((one) => one.Type === kind).length;
  }
}
