/** In which order cards are listed. */
import type { BuildingModel } from '../campaign/BuildingModel';
import { AppContext } from '../core/AppContext';
import { i18n } from '../framework/LanguageData';
import type { FilterOption } from '../toolkit/filter/options';
import { ResPath } from '../toolkit/ResPath';
import type { BuildingItemViewModel } from './BuildingItemView';

type Order = (a: BuildingItemViewModel, b: BuildingItemViewModel) => number;

/** Quality, stars and level, the best first or last; what is alike keeps one order in both. */
export function sortBaseBuilding(a: BuildingModel, b: BuildingModel, isBestFirst = true): number {
  const better = Number(b.quality) - Number(a.quality) || b.star - a.star || b.level - a.level;
  return (isBestFirst ? better : -better) || Number(a.configId) - Number(b.configId);
}

const usedFirst: Order = (a, b) => Number(b.building.inUse) - Number(a.building.inUse);
const lockedLast: Order = (a, b) => Number(a.building.locked) - Number(b.building.locked);

export const sortBuildingItem: Order = (a, b) => usedFirst(a, b) || sortBaseBuilding(a.building, b.building);
/** What can be given away comes first: here the poorest. */
export const sortEvolveItem: Order = (a, b) =>
  usedFirst(b, a) || lockedLast(a, b) || sortBaseBuilding(a.building, b.building, false);
export const sortDismantleItem: Order = (a, b) =>
  usedFirst(b, a) || lockedLast(a, b) || sortBaseBuilding(a.building, b.building);

export enum BuildingSort {
  DEFAULT = '0',
  DEVELOPMENT = '1',
  POPULATION = '2',
  POPULATION_LIMIT = '3',
  POPULATION_HAPPINESS = '4',
}

const most =
  (value: (building: BuildingModel) => number): Order =>
  (a, b) =>
    value(b.building) - value(a.building);

interface Sorting {
  name: string;
  icon: string;
  /** That of the currencies, if none is given. */
  iconPath?: string;
  /** The usual order needs none. */
  order?: Order;
}
const sortings: Record<BuildingSort, Sorting> = {
  [BuildingSort.DEFAULT]: { name: 'default', icon: 'Icon_Sort_00-2x', iconPath: ResPath.AtlasBag },
  [BuildingSort.DEVELOPMENT]: {
    name: 'development',
    icon: 'Currency_Tinder_M_02-2x',
    order: most((one) => one.getDevelopmentRate()),
  },
  [BuildingSort.POPULATION]: {
    name: 'population',
    icon: 'Currency_Population_M_02-2x',
    order: most((one) => one.getPopulationRate()),
  },
  [BuildingSort.POPULATION_LIMIT]: {
    name: 'populationLimit',
    icon: 'Currency_PopulationBuff_M_02-2x',
    order: most((one) => one.getPopulationLimitValue()),
  },
  [BuildingSort.POPULATION_HAPPINESS]: {
    name: 'happiness',
    icon: 'Currency_Happiness_M_02-2-2x',
    order: most((one) => one.getHappinessValue()),
  },
};

/** For a menu of the type `BuildingSort`. Only Chinese is short enough for words beside the pictures. */
export const buildingSortOptions = (): FilterOption[] =>
  Object.entries(sortings).map(([id, { name, icon, iconPath = ResPath.AtlasCommon }]) => ({
    id,
    icon,
    iconPath,
    name: i18n.t(`Building.Sort.${name}`),
    disableName: AppContext.language !== 'zh',
  }));

/** Best by the chosen measure first; what is alike keeps the usual order. */
export function sortCards(cards: readonly BuildingItemViewModel[], sort: string): BuildingItemViewModel[] {
  const usual = cards.toSorted(sortBuildingItem);
  const { order } = sortings[sort as BuildingSort] ?? {};
  return order ? usual.toSorted(order) : usual;
}
