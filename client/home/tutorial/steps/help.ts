import { features } from '../../../core/Features';
import { TutorialQuestCondition as Counts } from '../TutorialDefines';

/** A card that could be built. */
export const hasCard = () => features.BuildingController?.hasAvailableBuildingCard() ?? true;

const paid: readonly string[] = [Counts.LAND_PROGRESS, Counts.BUILDING_LEVEL, Counts.BUILDING_LEVEL_UPS];
const built: readonly string[] = [
  Counts.BUILDING_COUNT,
  Counts.BUILDING_RESIDENTIAL_BUILT,
  Counts.BUILDING_GATHERING_BUILT,
  Counts.BUILDING_PRODUCTION_BUILT,
  Counts.START_BUILD_TIMES,
  Counts.BUILDING_RESIDENTIAL_START_BUILD,
  Counts.BUILDING_GATHERING_START_BUILD,
  Counts.BUILDING_PRODUCTION_START_BUILD,
];

/** Steps for a quest that cannot go on: development is collected, a card is drawn and brought home. */
export function getHelp(condition = ''): readonly string[] {
  if (paid.includes(condition)) return ['59'];
  if (!built.includes(condition)) return [];
  return hasCard() ? ['21', '22'] : ['19', '20'];
}
