/** What building cards turn into when they are dismantled. */
import type { IBuilding, IConsumable } from './campaign';
import { getBackDust } from './card';
import { dust, ItemQuality, parseItemModels } from './items';
import { between, type Random } from './random';
import type { Tables } from './tables';

const CERTAIN = 10_000;

/** For gems the extra rewards are certain; cards that never bring any cost none. */
export const allowAdvancedDismantle = (quality: string) => Number(quality) >= Number(ItemQuality.Blue);

/** `share`: how much of the dust that went into the stars comes back, `dismantleBackDustPercent`. */
export function getDismantleRewards(
  { configId, star }: Pick<IBuilding, 'configId' | 'star'>,
  isAdvanced: boolean,
  share: number,
  tables: Tables,
  random: Random,
): IConsumable[] {
  const quality = tables.House.get(configId)?.Quality ?? '';
  const row = tables.HouseQuality.get(quality);
  if (!row) return [];
  const sure = parseItemModels(
    row.DeconstructBaseRewardType,
    row.DeconstructBaseRewardID,
    row.DeconstructBaseRewardNum,
  );
  const luck = row.DeconstructExtraRewardProbability.flatMap((probability, i): IConsumable[] => {
    const [type = '', id = ''] = [row.DeconstructExtraRewardType[i], row.DeconstructExtraRewardID[i]];
    const isWon = isAdvanced ? probability > 0 : random() * CERTAIN < probability;
    if (!isWon) return [];
    const value = between(row.DeconstructExtraRewardNumMIN[i] ?? 0, row.DeconstructExtraRewardNumMAX[i] ?? 0, random);
    return [{ type, id, value }];
  });
  return [...sure, dust(getBackDust(quality, star, share, tables)), ...luck].filter(({ value }) => value > 0);
}
