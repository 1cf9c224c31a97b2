import { CellCategory, CellType } from '../../../rules/cell';
import type { CampaignModel } from '../../campaign/CampaignModel';
import { features } from '../../core/Features';
import { MOST_VILLAGERS } from '../../toolkit/displayOptions';
import { NPCConst, NPCSort } from './NPCDefines';

/** Of how many villagers each sort gets its part at most, and how eagerly it is filled. */
const jobs: Readonly<Record<NPCSort, { weight: number; share: number }>> = {
  [NPCSort.Walker]: { weight: 2000, share: 1 },
  [NPCSort.Logger]: { weight: 1200, share: 0.2 },
  [NPCSort.Hunter]: { weight: 1200, share: 0.2 },
  [NPCSort.Miner]: { weight: 1200, share: 0.2 },
  [NPCSort.Explorer]: { weight: 1000, share: 0.2 },
  [NPCSort.Resident]: { weight: 1500, share: 1 },
};

/** Who works on which land. */
const workers: Readonly<Record<string, NPCSort>> = {
  [CellType.Plant]: NPCSort.Logger,
  [CellType.Mineral]: NPCSort.Miner,
  [CellType.Animal]: NPCSort.Hunter,
  [CellType.Remains]: NPCSort.Explorer,
};

const FEW = 5;

/** How many villagers a population shows. */
export function getNpcTarget(population: number): number {
  if (population <= FEW) return population;
  const cap = MOST_VILLAGERS[features.SettingController.getDisplaySetting().npc] ?? MOST_VILLAGERS[0];
  return Math.min(FEW + Math.floor((population - FEW) / FEW), cap);
}

/** For each sort how much it needs another villager; 0 when it has no place or enough people. */
export const getJobWeights = (counts: readonly number[], places: readonly (readonly string[])[], target: number) =>
  Object.values(jobs).map(({ weight, share }, sort) =>
    places[sort]?.length && (counts[sort] ?? 0) < Math.floor(target * share) ? weight : 0,
  );

/** A work place: the cell and the number of the place in it. */
export const stringifyCellSlotId = (cellId: string, slot: number) => `${cellId}_${slot}`;
export function parseCellSlotId(id: string): [cellId: string, slot: number] {
  const [cellId = '', slot = '0'] = id.split('_');
  return [cellId, Number.parseInt(slot, 10)];
}

/** The free places of each sort: cells for those who walk, work places for the others. */
export function getFreePlaces({ map }: Pick<CampaignModel, 'map'>, occupied: readonly string[]): string[][] {
  const places: string[][] = Array.from({ length: NPCConst.SORT_COUNT }, () => []);
  for (const cell of Object.values(map)) {
    if (cell.fog || cell.cellCategory === CellCategory.Terrain) continue;
    if (cell.cellType !== CellType.Wonder) places[NPCSort.Walker]?.push(cell.id);
    const sort = workers[cell.cellType];
    if (cell.hasBuilding || sort === undefined) continue;
    const slots = Array.from({ length: cell.getNpcSlotCount() }, (_, slot) => stringifyCellSlotId(cell.id, slot));
    places[sort]?.push(...slots.filter((id) => !occupied.includes(id)));
  }
  return places;
}
