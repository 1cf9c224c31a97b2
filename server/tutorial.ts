/** The quests that lead a new player through the first campaigns. */

import { current } from 'immer';
import { CellCategory, getCellCategory, isFreePlot } from '../rules/cell';
import { CurrencyType, ItemType, parseItemModels } from '../rules/items';
import { type ITutorialQuest, TutorialQuestState } from '../rules/member';
import { hasClearsFor } from '../rules/openings';
import { readPlainly } from '../rules/plain';
import { BUILDINGS_BEGUN, TutorialQuestCondition as Counts, getBuildingCounts, getCount } from '../rules/tutorial';
import { setCount } from './deeds';
import { grant, owned } from './grant';
import { fail } from './refusal';
import type { State } from './state';

/** Counters that only mirror what is true. */
export const MIRRORS: Partial<Record<Counts, (state: State) => number>> = {
  [Counts.LAND_PROGRESS]: ({ own }) => own.landProgress,
  [Counts.BUILDING_LEVEL]: ({ member }) =>
    Math.max(0, ...Object.values(current(member.building)).map((card) => card.level)),
  [Counts.STAGE_QUEST_GROUP_CLEAR_COUNT]: ({ own }) => Object.keys(own.questReward).length,
};
/** These are never counted anew. */
const LIFELONG = new Set([Counts.CAMPAIGN_RESET_TIMES, Counts.STARTER_PACK_DRAWS, Counts.MILESTONES]);
/** People go on with these while the player focuses. */
const BEGUN = new Set([Counts.LAND_MARKS, BUILDINGS_BEGUN.all, ...Object.values(BUILDINGS_BEGUN.types)]);
/** What such a counter says is never taken off it. */
const isLasting = (counter: Counts) => MIRRORS[counter] !== undefined || LIFELONG.has(counter);

/** The quest is achieved as soon as its counter says so, whatever moved it. */
export function checkTutorial(state: State) {
  const quest = state.member.tutorialQuest;
  const row = state.tables.TutorialQuest.get(quest.questId);
  if (!row || quest.state === TutorialQuestState.CLAIMED) return;
  const isAchieved = quest.state === TutorialQuestState.ACHIEVED;
  const counter = row.ObjectiveType;
  const goal = row.ObjectiveParameterA[0] ?? 0;
  const count = getCount(quest.statistics, counter);
  const mirrored = MIRRORS[counter]?.(state) ?? count;
  const value = isAchieved ? Math.max(Math.min(count, goal), mirrored) : mirrored; // it stays achieved in a new land
  if (value !== count) setCount(quest, counter, value);
  if (!isAchieved && (value >= goal || isImpossible(counter, state))) quest.state = TutorialQuestState.ACHIEVED;
}

/** So many cards are drawn at once for quests that ask for it. */
const DRAWN: Partial<Record<Counts, number>> = {
  [Counts.DRAW_TIMES]: 1,
  [Counts.STARTER_PACK_DRAWS]: 1,
  [Counts.SERIES_DRAW_TIMES]: 10,
};

/** There is no larger one, or no gems for it, and a newcomer cannot take cards apart. */
function isBagFull(state: State, cards: number) {
  const { member, tables } = state;
  if (Object.keys(member.building).length + cards <= member.buildingBagLimit) return false;
  const price = tables.BagSlot.get(String(member.buildingBagLevel + 1))?.Price ?? Number.POSITIVE_INFINITY;
  const canGrow = owned(state, ItemType.Currency, CurrencyType.Gem) >= price;
  return !canGrow && !hasClearsFor('dismantling', member.campaignClearTimes);
}

/**
 * He would never get away: on a full map nothing more can be built, and a newcomer cannot take anything down; into a full
 * bag no card can be drawn.
 */
function isImpossible(counter: Counts, state: State) {
  const { campaign, own, member, tables, id, edition } = state;
  const cards = DRAWN[counter];
  if (cards) return isBagFull(state, cards);
  if (!getBuildingCounts(counter)) return false;
  const lands = Object.values(readPlainly(campaign.map));
  if (lands.some((land) => isFreePlot(land, id, tables))) return false;
  if (edition === 'focus' && !member.campaignClearTimes) return true; // he focuses only when asked: no land will come
  if (own.buildQueue.length || own.claimQueue.length) return false;
  return !lands.some((land) => !land.ownerId && getCellCategory(land, tables) === CellCategory.Resource);
}

/** The guide stays with the player until this scout is back. */
export function isScoutAwaited({ member, tables }: State): boolean {
  const { questId, state } = member.tutorialQuest;
  const row = tables.TutorialQuest.get(questId);
  const isGuided = row?.ObjectiveType === Counts.SCOUT_REPORTS && row.DisplayTutorial === 1;
  return isGuided && state === TutorialQuestState.PROCESSING;
}

/** Pays for the quest and begins the next. What was done before it was asked for counts there. */
export function claimTutorial(state: State) {
  const quest = state.member.tutorialQuest;
  if (quest.state === TutorialQuestState.CLAIMED) fail('tutorialQuestClaimed');
  if (quest.state !== TutorialQuestState.ACHIEVED) fail('tutorialQuestNotAchieved');
  const row = state.tables.TutorialQuest.get(quest.questId) ?? fail('tutorialQuestNotAchieved');
  grant(state, parseItemModels(row.RewardType, row.RewardID, row.RewardNum));
  use(quest, row.ObjectiveType, row.ObjectiveParameterA[0] ?? 0);
  const next = state.tables.TutorialQuest.get(row.RearQuestIDA);
  quest.state = next ? TutorialQuestState.PROCESSING : TutorialQuestState.CLAIMED;
  if (!next) return;
  quest.questId = next.TutorialQuestID;
  const counter = next.ObjectiveType;
  const from = next.ObjectiveParameterB?.[0] ?? 0;
  if (isLasting(counter)) return;
  // The pack that was just given is to be opened, the plot that was just cleared is to be built on, and what was just
  // begun needs a session to be finished.
  const isAnswer =
    (counter === Counts.DRAW_TIMES && row.RewardType?.includes(ItemType.CardPack)) ||
    (counter === Counts.FOCUS_SUCCESS_TIMES && BEGUN.has(row.ObjectiveType)) ||
    (counter === Counts.BUILDING_COUNT && row.ObjectiveType === Counts.BUILDING_DESTROY);
  setCount(quest, counter, from + (isAnswer ? 0 : getCount(quest.statistics, counter)));
}

/** Everything begins anew in a new land, but for the deeds that the running quest asks for. */
export function forgetDeeds({ member, tables }: State) {
  const quest = member.tutorialQuest;
  const asked = tables.TutorialQuest.get(quest.questId)?.ObjectiveType;
  for (const counter of Object.values(Counts)) {
    if (counter !== asked && !isLasting(counter) && getCount(quest.statistics, counter)) setCount(quest, counter, 0);
  }
}

/** Takes the deeds that the quest asked for off its counter. */
function use(quest: ITutorialQuest, counter: Counts, goal: number) {
  if (isLasting(counter)) return;
  const take = (one: Counts) => setCount(quest, one, Math.max(0, getCount(quest.statistics, one) - goal));
  take(counter);
  const buildings = getBuildingCounts(counter); // one building serves one quest, by whichever counter
  if (!buildings) return;
  if (buildings.all !== counter) take(buildings.all);
  const left = getCount(quest.statistics, buildings.all);
  for (const type of Object.values(buildings.types))
    setCount(quest, type, Math.min(left, getCount(quest.statistics, type)));
}
