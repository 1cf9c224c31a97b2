/** What the quests for new players count. */
import { BuildingType } from './card';

/** The member's statistics hold a counter for each, in this order. Land, levels and goals stand for the value reached. */
export enum TutorialQuestCondition {
  LAND_PROGRESS = '1',
  BUILDING_COUNT = '2',
  DRAW_TIMES = '3',
  BUILDING_LEVEL = '4',
  STAGE_QUEST_GROUP_CLEAR_COUNT = '5',
  CAMPAIGN_RESET_TIMES = '6',
  BUILDING_LEVEL_UPS = '7',
  TIME_JUMPS = '8',
  EVENTS = '9',
  VILLAGER_REQUESTS = '11',
  FOCUS_SUCCESS_TIMES = '12',
  BUILDING_RESIDENTIAL_BUILT = '14',
  BUILDING_GATHERING_BUILT = '15',
  BUILDING_PRODUCTION_BUILT = '16',
  STARTER_PACK_DRAWS = '17',
  SERIES_DRAW_TIMES = '18',
  COLLECTIONS = '20',
  LAND_MARKS = '21',
  START_BUILD_TIMES = '22',
  BUILDING_RESIDENTIAL_START_BUILD = '23',
  BUILDING_GATHERING_START_BUILD = '24',
  BUILDING_PRODUCTION_START_BUILD = '25',
  BUILDING_DESTROY = '26',
  MILESTONES = '27',
  SCOUT_REPORTS = '28',
}
const Counts = TutorialQuestCondition;

export const getCount = (statistics: readonly number[], condition: TutorialQuestCondition) =>
  statistics[Number(condition) - 1] ?? 0;

/** Buildings are counted all together, and some types also by themselves. */
export interface BuildingCounts {
  all: TutorialQuestCondition;
  types: Readonly<Record<string, TutorialQuestCondition>>;
}
export const BUILDINGS_BEGUN: BuildingCounts = {
  all: Counts.START_BUILD_TIMES,
  types: {
    [BuildingType.Residential]: Counts.BUILDING_RESIDENTIAL_START_BUILD,
    [BuildingType.Gathering]: Counts.BUILDING_GATHERING_START_BUILD,
    [BuildingType.Production]: Counts.BUILDING_PRODUCTION_START_BUILD,
  },
};
export const BUILDINGS_BUILT: BuildingCounts = {
  all: Counts.BUILDING_COUNT,
  types: {
    [BuildingType.Residential]: Counts.BUILDING_RESIDENTIAL_BUILT,
    [BuildingType.Gathering]: Counts.BUILDING_GATHERING_BUILT,
    [BuildingType.Production]: Counts.BUILDING_PRODUCTION_BUILT,
  },
};

/** The counters of buildings that this is one of. */
export const getBuildingCounts = (condition: TutorialQuestCondition) =>
  [BUILDINGS_BEGUN, BUILDINGS_BUILT].find(
    ({ all, types }) => all === condition || Object.values(types).includes(condition),
  );

/** The type of building that a quest asks for. */
export const getTypeAsked = (condition: TutorialQuestCondition) =>
  Object.values(BuildingType).find((type) => getBuildingCounts(condition)?.types[type] === condition);

/** Quests that the code treats in a way of their own. */
export const QUESTS = { buildFirstHome: '101', buildDrawnCard: '107', focusWhileBuilding: '205' } as const;
