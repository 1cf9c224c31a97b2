import type { ICampaignMapCell, ICellTimes } from './campaign';
import type { Tables } from './tables';

export enum CellType {
  None = '0',
  Birthplace = '1',
  Terrain_Water = '2',
  Terrain_Mountain = '3',
  Terrain_Marsh = '4',
  Plant = '5',
  Mineral = '6',
  Animal = '7',
  Remains = '8',
  Wonder = '9',
}

export enum CellCategory {
  None = 0,
  Birthplace = 1,
  Terrain = 2,
  Resource = 3,
  Remains = 4,
  Wonder = 5,
  Other = 6,
}

/** In the order in which a land passes them. */
export enum CampaignCellState {
  RAW = 0,
  PRE_CLAIM = 1,
  IN_CLAIM = 2,
  CLAIMED = 3,
  PRE_BUILD = 4,
  IN_BUILD = 5,
  BUILT = 6,
}

/** What waits to be collected by hand: nothing. */
export const getEmptyCaches = () => ({ cacheDevelopment: 0, cachePopulation: 0, cacheMaterial: {} });

/** Nobody's, with nothing on it. */
export const getEmptyLand = (): Omit<ICampaignMapCell, 'id' | 'ground' | 'cell' | 'building' | 'fog'> => ({
  ownerId: null,
  influenceOn: [],
  influencedBy: [],
  cellBuff: {},
  landBuff: [],
  claimMaterial: [],
  ...getEmptyCaches(),
});

const TIMES: Record<keyof ICellTimes, true> = {
  claimIndex: true,
  claimCheckTime: true,
  claimEndTime: true,
  buildCheckTime: true,
  buildEndTime: true,
  preBuildTimestamp: true,
  preClaimTimestamp: true,
};
/** Also names those that are over: whoever takes them in forgets them. */
export const getCellTimes = (cell: ICellTimes): ICellTimes =>
  Object.fromEntries(Object.keys(TIMES).map((name) => [name, Reflect.get(cell, name)]));

const RESOURCE_TYPES: string[] = [CellType.Plant, CellType.Mineral, CellType.Animal];

type Land = Pick<ICampaignMapCell, 'cell' | 'ownerId'>;

/** Cleared land has no type any more, a birthplace keeps it. */
export function getCellType({ cell, ownerId }: Land, tables: Tables): string {
  const type = tables.Cell.get(cell)?.Type ?? CellType.None;
  return type === CellType.Birthplace || !ownerId ? type : CellType.None;
}

export function getCellCategory(land: Land, tables: Tables): CellCategory {
  switch (getCellType(land, tables)) {
    case CellType.None:
      return CellCategory.None;
    case CellType.Birthplace:
      return land.ownerId ? CellCategory.Birthplace : CellCategory.Terrain;
    case CellType.Terrain_Water:
    case CellType.Terrain_Mountain:
    case CellType.Terrain_Marsh:
      return CellCategory.Terrain;
    case CellType.Plant:
    case CellType.Mineral:
    case CellType.Animal:
      return CellCategory.Resource;
    case CellType.Remains:
      return CellCategory.Remains;
    case CellType.Wonder:
      return CellCategory.Wonder;
    default:
      return CellCategory.Other;
  }
}

/** Land that villagers clear, whoever holds it. */
export const isOperateCell = ({ cell }: Pick<Land, 'cell'>, tables: Tables) =>
  RESOURCE_TYPES.includes(tables.Cell.get(cell)?.Type ?? '');

type Site = Pick<
  ICampaignMapCell,
  'ownerId' | 'buildEndTime' | 'claimEndTime' | 'preBuildTimestamp' | 'preClaimTimestamp'
> & { building: object | null };

/** As the member `shortId` sees it: the marks of others do not count. */
export function getCellState(site: Site, shortId: string): CampaignCellState {
  if (site.buildEndTime) return CampaignCellState.IN_BUILD;
  if (site.claimEndTime) return CampaignCellState.IN_CLAIM;
  if (site.preBuildTimestamp) return CampaignCellState.PRE_BUILD;
  if (site.preClaimTimestamp?.[shortId]) return CampaignCellState.PRE_CLAIM;
  if (site.building) return CampaignCellState.BUILT;
  return site.ownerId ? CampaignCellState.CLAIMED : CampaignCellState.RAW;
}

export const isBuilt = (site: Pick<Site, 'building' | 'buildEndTime' | 'preBuildTimestamp'>) =>
  Boolean(site.building && !site.buildEndTime && !site.preBuildTimestamp);

/** Land of the member's own on which something can be built. */
export const isFreePlot = (land: Land & Pick<Site, 'building' | 'claimEndTime'>, shortId: string, tables: Tables) =>
  land.ownerId === shortId &&
  !land.building &&
  !land.claimEndTime &&
  getCellCategory(land, tables) === CellCategory.None;

/** The buff of the land itself still spreads to its surroundings. */
export const isEnvBuffActive = ({
  fog,
  ownerId,
  building,
}: Pick<ICampaignMapCell, 'fog'> & Pick<Site, 'ownerId' | 'building'>) => !fog && !ownerId && !building;

/** What the land has made lies about. New people wait, too, but nobody sees them. */
export const hasOutput = ({
  cacheDevelopment,
  cacheMaterial,
}: Pick<ICampaignMapCell, 'cacheDevelopment' | 'cacheMaterial'>) =>
  cacheDevelopment > 0 || Object.values(cacheMaterial).some((amount) => amount > 0);
