import { AppContext } from '../../../core/AppContext';
import { ConfigName } from '../../../core/ConfigName';
import { GameContext } from '../../../core/GameContext';
import { vlt } from '../../../framework/vlt';
import { TutorialQuestCondition as Counts } from '../TutorialDefines';
import type { TutorialQuestModel } from '../TutorialQuestModel';

/** A card that could be built now, and that the quest asks for. */
export function hasCard(quest: TutorialQuestModel): boolean {
  const cards = Object.values(GameContext.getMember()?.building ?? {}).filter(({ cellId }) => !cellId);
  const wanted = quest.getQuestNeedBuildingType();
  return cards.some(({ configId }) => !wanted || vlt.config.get(ConfigName.House, configId)?.Type === wanted);
}

/** Villagers come with their wishes when there is enough land. */
export const areRequestsOpen = () => GameContext.isFunctionOpen_NpcQuest();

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

/** Where development comes from: a free plot is built on, what lies about is collected. */
const EARN: readonly string[] = ['13', '17', '18', '59'];

/** The reward waits over the map: the ways back there, for those who know none yet. */
export const HOME_WARD: readonly string[] = ['3006', '21', '22', '27', '53'];

/** For a quest whose own steps do not fit: development is collected, a card drawn, a session started. */
export function getHelp(quest: TutorialQuestModel): readonly string[] {
  const isFree = AppContext.IS_FOCUS_EDITION && GameContext.hasResetCampaignOnce(); // to focus when one likes
  return [...getOwnHelp(quest), ...(isFree ? ['3017', '3014', '3016'] : [])];
}

function getOwnHelp(quest: TutorialQuestModel): readonly string[] {
  const condition = quest.ConditionType ?? '';
  if (paid.includes(condition)) return EARN;
  if (condition === Counts.VILLAGER_REQUESTS && !areRequestsOpen()) return ['12', '15', ...EARN];
  if (condition === Counts.FOCUS_SUCCESS_TIMES) return ['3014', '3016'];
  if (!built.includes(condition)) return [];
  return hasCard(quest) ? ['21', '22'] : ['19', '20'];
}
