import { STEPS } from '../../../../rules/guide';
import { CurrencyType } from '../../../../rules/items';
import { isFocusTutorialComplete } from '../../../../rules/session';
import { TutorialQuestCondition as Counts, getBuildingCounts, getCount } from '../../../../rules/tutorial';
import { BuildingController } from '../../../buildings/BuildingController';
import { CampaignCacheController } from '../../../campaign/CampaignCacheController';
import { CampaignMemberController } from '../../../campaign/CampaignMemberController';
import { CardPackController, SERIES } from '../../../collections/packs/CardPackController';
import { AppContext } from '../../../core/AppContext';
import { ConfigName } from '../../../core/ConfigName';
import { GameContext } from '../../../core/GameContext';
import { vlt } from '../../../framework/vlt';
import { CampaignQuestController } from '../../../lifecycle/quests/CampaignQuestController';
import { CurrencyController } from '../../../toolkit/CurrencyController';
import { hasEnough } from '../../../toolkit/items/needs';
import type { TutorialQuestModel } from '../TutorialQuestModel';
import { canAnyRise, hasFreePlot, hasRoom, isAllRising, isGoalInReach, isLandNear } from './cells';

/** A card that could be built now, and that the quest asks for. */
export function hasCard(quest: TutorialQuestModel): boolean {
  const cards = Object.values(GameContext.getMember()?.building ?? {}).filter(({ cellId }) => !cellId);
  const wanted = quest.getQuestNeedBuildingType();
  return cards.some(({ configId }) => !wanted || vlt.config.get(ConfigName.House, configId)?.Type === wanted);
}

/** The packs from which so many cards can be drawn now. There are gems for all that it takes, also for room. */
export const findPacks = (count: number) =>
  Object.keys(GameContext.getMember()?.cardPack ?? {}).filter((id) => canDrawFrom(id, count));

function canDrawFrom(id: string, count: number): boolean {
  if (!CardPackController.isCardPackUnlock(id) || !CardPackController.canDraw(id, count)) return false;
  if (count === SERIES && !CardPackController.isSeriesOpen(id)) return false;
  const price = CardPackController.getPrice(id, count);
  const isInGems = price?.id === CurrencyType.Gem;
  if (price && !isInGems && !CurrencyController.affordCurrency(price.id, price.value)) return false;
  const isFull = BuildingController.isBuildingBagFull(count);
  const places = isFull ? (BuildingController.getNextPlaces()?.Price ?? Number.POSITIVE_INFINITY) : 0;
  const gems = (isInGems ? price.value : 0) + CardPackController.getDismantleCost(count) + places;
  return CurrencyController.affordCurrency(CurrencyType.Gem, gems);
}

const getFirstScout = () => Object.values(GameContext.getCampaign()?.trade?.scout ?? {})[0];
export function canSendScout(): boolean {
  const scout = getFirstScout();
  const development = GameContext.getCampaign()?.developmentValue ?? 0;
  return scout !== undefined && !scout.completeAt && development >= scout.dispatchPrice;
}
export function isScoutBack(): boolean {
  const { completeAt } = getFirstScout() ?? {};
  return Boolean(completeAt) && (completeAt ?? 0) <= (GameContext.getCampaign()?.getNowTime() ?? 0);
}

/** Whoever has outgrown the land gets none for its goals. */
export const isGoalUnpaid = () =>
  !CampaignQuestController.isAllRewardsClaimed() && !GameContext.getCampaign()?.isLowStageEarning();

/** There is a wish that can be fulfilled, or nobody has heard the new ones yet. */
export function isVillagerWaiting(): boolean {
  const campaign = GameContext.getCampaign();
  const { quest = {}, refresh = '' } = campaign?.oneself.npcQuest ?? {};
  if (!campaign || !GameContext.isFunctionOpen_NpcQuest()) return false;
  const canDeliver = Object.values(quest).some(({ claimed, materials }) => !claimed && hasEnough(materials));
  return canDeliver || !(Date.parse(refresh) > campaign.getNowTime());
}

/** Its people and goods suffice for another level. */
export const canRaiseHall = () => GameContext.getCampaign()?.canCampUpgrade() ?? false;

/** Another one can be had today. */
function canJump(): boolean {
  const { getTimeJumpLimit, getTimeJumpPrice } = CampaignMemberController;
  const isLeft = (GameContext.getMember()?.timeJumpTimes ?? 0) < getTimeJumpLimit();
  return isLeft && CurrencyController.affordCurrency(CurrencyType.Gem, getTimeJumpPrice());
}

/** These wait for land, in each campaign anew. */
const opening: Partial<Record<string, () => boolean>> = {
  [Counts.SCOUT_REPORTS]: () => (GameContext.getCampaign()?.developmentValue ?? 0) > 0, // a journey costs some
  [Counts.VILLAGER_REQUESTS]: GameContext.isFunctionOpen_NpcQuest,
  [Counts.TIME_JUMPS]: GameContext.isFunctionOpen_TimeJump,
};
/** Goals, visitors, scouts and what villagers want come in their own time. */
const distant: readonly string[] = [
  Counts.STAGE_QUEST_GROUP_CLEAR_COUNT,
  Counts.CAMPAIGN_RESET_TIMES,
  Counts.EVENTS,
  Counts.SCOUT_REPORTS,
  Counts.VILLAGER_REQUESTS,
];
const levels: readonly string[] = [Counts.BUILDING_LEVEL, Counts.BUILDING_LEVEL_UPS];
const paid: readonly string[] = [Counts.LAND_PROGRESS, ...levels];
const draws: readonly string[] = [Counts.DRAW_TIMES, Counts.STARTER_PACK_DRAWS, Counts.SERIES_DRAW_TIMES];

const BUILD = [STEPS.tapPlot, STEPS.chooseCard, STEPS.build];
const DRAW = [STEPS.openPacks, STEPS.drawCard];
const DRAW_TEN = [STEPS.openPacksForTen, STEPS.drawTenCards];
const RAISE_HALL = [STEPS.visitTownHall, STEPS.raiseTownHall];
const HELP_VILLAGERS = [STEPS.tapTownHall, STEPS.openRequests];
const CLEAR_LAND = [STEPS.tapLand, STEPS.clearLand];
const LEVEL_UP = [STEPS.tapBuilding, STEPS.openDetails, STEPS.levelUp];
/** A land is left when the rewards of its goals are taken and the next one is chosen. */
const MOVE = [STEPS.claimGoal, STEPS.beginOnNewLand];
/** Each milestone pays for ten cards. */
const GEMS = [STEPS.openMilestones, STEPS.claimMilestone];

const REWARDS = [STEPS.openGoals, STEPS.claimGoalUntold, STEPS.closeGoals, ...GEMS];

/** Where development comes from: a free plot is built on, for which a card may have to be drawn, and all is collected. */
function earn(quest: TutorialQuestModel): readonly string[] {
  const isCardMissing = hasFreePlot() && !hasCard(quest) && findPacks(1).length > 0;
  const build = isCardMissing ? DRAW : [STEPS.closeDrawnCards, STEPS.closePacks, ...BUILD];
  return [...build, STEPS.closeDetails, STEPS.waitForDevelopment];
}

/** What moves a town on, the best of it first: what can't be done now is passed over. */
function grow(quest: TutorialQuestModel): readonly string[] {
  // Also while the plot is still being celebrated: whoever is sent elsewhere would be sent back at once.
  if (hasCard(quest) && hasFreePlot())
    return [...REWARDS, STEPS.closeDrawnCards, STEPS.closePacks, ...BUILD, STEPS.closeDetails];
  return [
    ...REWARDS,
    ...CLEAR_LAND,
    ...(canJump() ? [STEPS.openTimeJump] : []),
    STEPS.closeDrawnCards,
    ...(findPacks(SERIES).length && !BuildingController.isBuildingBagFull(SERIES) ? DRAW_TEN : []), // one needs less room
    ...(findPacks(1).length ? DRAW : [STEPS.closePacks]), // there may also be a pack that gives only one
    ...(isNewcomer() ? [] : [...RAISE_HALL, ...HELP_VILLAGERS]), // the hall opens in the second land
    ...(isLandNear() ? [] : LEVEL_UP),
    ...[STEPS.closeDetails, STEPS.waitForDevelopment],
  ];
}

/** For those who tap the task to hear how it is reached. */
const growIfAsked = (quest: TutorialQuestModel) => (quest.forceDisplay ? grow(quest) : []);

/** Who has left a land knows his way. */
export const isNewcomer = () => !GameContext.hasResetCampaignOnce();

const isFocusQuest = ({ ConditionType }: TutorialQuestModel) => ConditionType === Counts.FOCUS_SUCCESS_TIMES;

/** Sessions beyond those asked for. Whoever has stayed for more has work to do, and knows the way. */
const MOST_EXTRA = 2;

/** While a session may be started, the next one is as good as the way back. */
function getWayFromFocus(quest: TutorialQuestModel): readonly string[] {
  if (!isFocusQuest(quest)) return [STEPS.returnToTown];
  if (!GameContext.isFocusTutorialComplete()) return [STEPS.returnOrStay];
  if (isFirstOwnSession()) return [STEPS.chooseOwnTime];
  const extra = getCount(quest.statistics, Counts.FOCUS_SUCCESS_TIMES) - quest.goal;
  return extra > MOST_EXTRA ? [] : [STEPS.returnToTown];
}
/** The short sessions are just over. */
function isFirstOwnSession(): boolean {
  const { focusSoloTimes = 0, abTest3 = 'B' } = GameContext.getMember() ?? {};
  const isFree = (times: number) => isFocusTutorialComplete({ focusSoloTimes: times, abTest3 });
  return isFree(focusSoloTimes) && !isFree(focusSoloTimes - 1);
}

/** The reward waits over the map: the way back there from where the task was done. */
export function getHomeWard(quest: TutorialQuestModel, isShownOut: boolean): readonly string[] {
  const condition = quest.ConditionType ?? '';
  if (!isNewcomer()) return [];
  return [
    ...(AppContext.IS_FOCUS_EDITION ? getWayFromFocus(quest) : []),
    ...(draws.includes(condition) ? [STEPS.closeDrawnCards, STEPS.closePacks] : []),
    ...(levels.includes(condition) && !isShownOut ? [STEPS.closeDetails] : []),
    ...(condition === Counts.STAGE_QUEST_GROUP_CLEAR_COUNT ? [STEPS.closeGoals] : []),
  ];
}

/**
 * For a quest whose own steps do not fit: development is collected, a card drawn, a session started. Who is no newcomer
 * has other plans, unless he asks or is on his way into the next land.
 */
export function getHelp(quest: TutorialQuestModel): readonly string[] {
  if (isNewcomer() || quest.forceDisplay) return [...getOwnHelp(quest), ...getFocusHelp(quest)];
  return quest.ConditionType === Counts.CAMPAIGN_RESET_TIMES ? MOVE : [];
}

/**
 * A session is ended, and then there is something to see in town. Once one may focus when one likes, the next session
 * moves everything on; whoever has far to go hears first what to do in town.
 */
function getFocusHelp(quest: TutorialQuestModel): readonly string[] {
  if (!AppContext.IS_FOCUS_EDITION) return [];
  // No session can be started unless a quest asks for it.
  if (!GameContext.hasResetCampaignOnce()) return [STEPS.returnToTown];
  const { processTime = 0 } = GameContext.getCampaign()?.oneself ?? {};
  const hasNews = processTime > (CampaignCacheController.getCacheProcessTime() ?? processTime);
  const isFar = distant.includes(quest.ConditionType ?? '');
  return [
    STEPS.endSession,
    ...(hasNews ? [STEPS.returnToTown] : []),
    ...(isFar && !quest.forceDisplay ? [] : [STEPS.openFocusToMoveOn, STEPS.startSession]),
  ];
}

function getOwnHelp(quest: TutorialQuestModel): readonly string[] {
  const condition = quest.ConditionType;
  if (!condition) return [];
  if (condition === Counts.BUILDING_LEVEL_UPS && !canAnyRise()) return grow(quest);
  if (paid.includes(condition)) return earn(quest);
  if (opening[condition]?.() === false) return [...CLEAR_LAND, ...earn(quest)];
  if (distant.includes(condition)) return [...MOVE, ...(isGoalInReach() ? [STEPS.collect] : []), ...growIfAsked(quest)];
  if (draws.includes(condition)) return [...GEMS, ...growIfAsked(quest)];
  if (isFocusQuest(quest)) return [isFirstOwnSession() ? STEPS.chooseOwnTime : STEPS.startSession, STEPS.endSession];
  if (!getBuildingCounts(condition)) return [];
  if (isAllRising(quest)) return [STEPS.waitForBuilding];
  if (!hasCard(quest)) return findPacks(1).length ? DRAW : grow(quest);
  return [STEPS.closeDrawnCards, STEPS.closePacks, ...(hasRoom() ? [] : [...CLEAR_LAND, ...earn(quest)])];
}
