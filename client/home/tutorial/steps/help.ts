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
import { CurrencyController } from '../../../toolkit/CurrencyController';
import { MaterialController } from '../../../toolkit/MaterialController';
import type { TutorialQuestModel } from '../TutorialQuestModel';
import { canAnyRise, hasFreePlot, hasRoom, isLandNear } from './cells';

/** A card that could be built now, and that the quest asks for. */
export function hasCard(quest: TutorialQuestModel): boolean {
  const cards = Object.values(GameContext.getMember()?.building ?? {}).filter(({ cellId }) => !cellId);
  const wanted = quest.getQuestNeedBuildingType();
  return cards.some(({ configId }) => !wanted || vlt.config.get(ConfigName.House, configId)?.Type === wanted);
}

/** There is a pack to open, or gems for one. */
function canDraw(count = 1): boolean {
  const packs = Object.keys(GameContext.getMember()?.cardPack ?? {});
  return packs.some((id) => {
    if (count === SERIES && !CardPackController.isSeriesOpen(id)) return false;
    const price = CardPackController.getPrice(id, count);
    const isPaid = !price || CurrencyController.affordCurrency(price.id, price.value);
    return isPaid && CardPackController.isCardPackUnlock(id) && CardPackController.canDraw(id, count);
  });
}
/** Nobody is sent to the packs for ten cards who can't pay them. */
export const isDrawWanted = ({ ConditionType }: TutorialQuestModel) =>
  ConditionType !== Counts.SERIES_DRAW_TIMES || canDraw(SERIES);

const LAST_SECONDS = 10;
/** A scout who comes back then has something to tell in a moment. */
export const isAlmostBack = (completeAt: number) =>
  Math.floor((completeAt - (GameContext.getCampaign()?.getNowTime() ?? 0)) / 1000) <= LAST_SECONDS;

/** The first scout can go, or has something to tell in a moment. */
export function isScoutWanted(): boolean {
  const campaign = GameContext.getCampaign();
  const [scout] = Object.values(campaign?.trade?.scout ?? {});
  if (!campaign || !scout) return false;
  if (!scout.completeAt) return campaign.developmentValue >= scout.dispatchPrice;
  return isAlmostBack(scout.completeAt);
}

/** There is a wish that can be fulfilled, or nobody has heard the new ones yet. */
export function isVillagerWaiting(): boolean {
  const campaign = GameContext.getCampaign();
  const { quest = {}, refresh = '' } = campaign?.oneself.npcQuest ?? {};
  if (!campaign || !GameContext.isFunctionOpen_NpcQuest()) return false;
  const canDeliver = Object.values(quest).some(
    ({ claimed, materials }) => !claimed && MaterialController.hasEnoughMaterials(materials),
  );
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
/** Where development comes from: a free plot is built on, what lies about is collected. */
const EARN = [...BUILD, STEPS.closeDetails, STEPS.waitForDevelopment];
/** A land is left when the rewards of its goals are taken and the next one is chosen. */
const MOVE = [STEPS.claimGoal, STEPS.beginOnNewLand];
/** Each milestone pays for ten cards. */
const GEMS = [STEPS.openMilestones, STEPS.claimMilestone];

const REWARDS = [STEPS.openGoals, STEPS.claimGoalUntold, STEPS.closeGoals, ...GEMS];

const isDrawPossible = (count: number) =>
  canDraw(count) && (!BuildingController.isBuildingBagFull(count) || BuildingController.canPayForPlaces());

/** What moves a town on, the best of it first: what can't be done now is passed over. */
const grow = (quest: TutorialQuestModel) => [
  ...REWARDS,
  ...(hasCard(quest) && hasFreePlot() ? [STEPS.closeDrawnCards, STEPS.closePacks, ...BUILD] : []),
  ...CLEAR_LAND,
  ...(canJump() ? [STEPS.openTimeJump] : []),
  STEPS.closeDrawnCards,
  ...(isDrawPossible(SERIES) ? DRAW_TEN : []),
  ...(isDrawPossible(1) ? DRAW : [STEPS.closePacks]), // there may also be a pack that gives only one
  ...(isNewcomer() ? [] : [...RAISE_HALL, ...HELP_VILLAGERS]), // the hall opens in the second land
  ...(isLandNear() ? [] : LEVEL_UP),
  ...[STEPS.closeDetails, STEPS.waitForDevelopment],
];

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
  if (paid.includes(condition)) return EARN;
  if (opening[condition]?.() === false) return [...CLEAR_LAND, ...EARN];
  if (distant.includes(condition)) return [...MOVE, ...growIfAsked(quest)];
  if (condition === Counts.SERIES_DRAW_TIMES) return [...GEMS, ...growIfAsked(quest)];
  if (isFocusQuest(quest)) return [isFirstOwnSession() ? STEPS.chooseOwnTime : STEPS.startSession, STEPS.endSession];
  if (!getBuildingCounts(condition)) return [];
  if (!hasCard(quest)) return DRAW;
  return [STEPS.closeDrawnCards, STEPS.closePacks, ...(hasRoom() ? [] : [...CLEAR_LAND, ...EARN])];
}
