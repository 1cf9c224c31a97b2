/** Celebrities: what their levels cost and bring. Those who are active in one campaign may help the whole team. */
import type { ICampaign, IConsumable } from './campaign';
import { parseItemModels } from './items';
import { seededRandom, shuffle } from './random';
import type { GreatPersonRow, Tables } from './tables';

const SETS = 3;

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
export function getCelebrityBundle(row: GreatPersonRow, level: number, isFocus: boolean, tables: Tables) {
  const bundles = (isFocus ? row.AttributeBundleID_F : row.AttributeBundleID) ?? [];
  return tables.GreatPersonAttributeBundle.get(bundles[level - 1] ?? bundles.at(-1) ?? '');
}

/** The sets that a team can light in this campaign; none is lit yet. */
export function chooseCelebritySets(tables: Tables, seed: string): Record<string, boolean> {
  const ids = [...tables.GreatPersonSetBuff.values()].map((row) => row.GreatPersonSetBuffID);
  const chosen = shuffle(ids, seededRandom(`${seed} celebrities`)).slice(0, SETS);
  return Object.fromEntries(chosen.map((id) => [id, false]));
}

/** Lights or darkens the sets after a member has activated another celebrity. */
export function refreshCelebritySets({ member, celebritySetBuff }: ICampaign, tables: Tables) {
  const active = Object.values(member).flatMap(({ celebrity }) =>
    Object.keys(celebrity?.group ?? {}).flatMap((id) => tables.GreatPerson.get(id) ?? []),
  );
  const different = (values: (string | undefined)[]) => new Set(values).size;
  const count = (condition: string) => {
    switch (condition) {
      case '5':
        return different(active.map((one) => one.Type));
      case '9':
        return different(active.map((one) => one.Quality));
      case '6':
      case '7':
      case '8':
        return active.filter((one) => Number(one.Quality) === Number(condition) - 3).length;
      case '10':
      case '11':
        return active.filter((one) => Number(one.Sex) === Number(condition) - 9).length;
      default:
        return active.filter((one) => one.Type === condition).length;
    }
  };
  for (const id of Object.keys(celebritySetBuff ?? {})) {
    const row = tables.GreatPersonSetBuff.get(id);
    if (row && celebritySetBuff) {
      celebritySetBuff[id] = count(row.EffectiveConditionType) >= row.EffectiveConditionParameter;
    }
  }
}
