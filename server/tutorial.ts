/** The quests that lead a new player through the first campaigns. */

import { current } from 'immer';
import { CellCategory, getCellCategory, isFreePlot } from '../rules/cell';
import { ItemType, parseItemModels } from '../rules/items';
import { type ITutorialQuest, TutorialQuestState } from '../rules/member';
import { counterOf, setCounter } from './deeds';
import { grant } from './grant';
import { fail } from './refusal';
import type { State } from './state';

/** Counters that only mirror what is true. */
const MIRRORS: Partial<Record<number, (state: State) => number>> = {
  1: ({ own }) => own.landProgress,
  4: ({ member }) => Math.max(...Object.values(current(member.building)).map((card) => card.level)),
  5: ({ own }) => Object.keys(own.questReward).length,
};
/** These are never counted anew: campaigns left, draws from the starter pack, milestones claimed. */
const LIFELONG = new Set([6, 17, 27]);
/** What such a counter says is never taken off it. */
const isLasting = (counter: number) => MIRRORS[counter] !== undefined || LIFELONG.has(counter);
const REPORTS = '28';
const BUILT = 2;
const DRAWS = 3;
const REMOVED = 26;
/** Buildings of any type, with the counters of homes, gathering and production: one building serves one quest. */
const BUILDINGS = [
  [2, 14, 15, 16],
  [22, 23, 24, 25],
];

/** The quest is achieved as soon as its counter says so, whatever moved it. */
export function checkTutorial(state: State) {
  const { questId, state: progress, statistics } = state.member.tutorialQuest;
  const row = state.tables.TutorialQuest.get(questId);
  if (!row || progress !== TutorialQuestState.PROCESSING) return;
  const counter = Number(row.ObjectiveType);
  const value = MIRRORS[counter]?.(state) ?? counterOf(statistics, counter);
  if (value !== counterOf(statistics, counter)) setCounter(state.member.tutorialQuest, counter, value);
  const isReached = value >= (row.ObjectiveParameterA[0] ?? 0);
  if (isReached || isImpossible(counter, state)) state.member.tutorialQuest.state = TutorialQuestState.ACHIEVED;
}

/** On a full map nothing more can be built, and a newcomer cannot take anything down: he would never get away. */
function isImpossible(counter: number, { campaign, own, member, tables, id, edition }: State) {
  if (!BUILDINGS.flat().includes(counter)) return false;
  const lands = Object.values(campaign.map);
  if (lands.some((land) => isFreePlot(land, id, tables))) return false;
  if (edition === 'focus' && !member.campaignClearTimes) return true; // he focuses only when asked: no land will come
  if (own.buildQueue.length || own.claimQueue.length) return false;
  return !lands.some((land) => !land.ownerId && getCellCategory(land, tables) === CellCategory.Resource);
}

/** The guide stays with the player until this scout is back. */
export function isScoutAwaited({ member, tables }: State): boolean {
  const { questId, state } = member.tutorialQuest;
  const row = tables.TutorialQuest.get(questId);
  const isGuided = row?.ObjectiveType === REPORTS && row.DisplayTutorial === 1;
  return isGuided && state === TutorialQuestState.PROCESSING;
}

/** Pays for the quest and begins the next. What was done before it was asked for counts there. */
export function claimTutorial(state: State) {
  const quest = state.member.tutorialQuest;
  if (quest.state === TutorialQuestState.CLAIMED) fail('tutorialQuestClaimed');
  if (quest.state !== TutorialQuestState.ACHIEVED) fail('tutorialQuestNotAchieved');
  const row = state.tables.TutorialQuest.get(quest.questId) ?? fail('tutorialQuestNotAchieved');
  grant(state, parseItemModels(row.RewardType, row.RewardID, row.RewardNum));
  use(quest, Number(row.ObjectiveType), row.ObjectiveParameterA[0] ?? 0);
  const next = state.tables.TutorialQuest.get(row.RearQuestIDA);
  quest.state = next ? TutorialQuestState.PROCESSING : TutorialQuestState.CLAIMED;
  if (!next) return;
  quest.questId = next.TutorialQuestID;
  const counter = Number(next.ObjectiveType);
  const from = next.ObjectiveParameterB?.[0] ?? 0;
  if (isLasting(counter)) return;
  // The pack that was just given is to be opened, and the plot that was just cleared is to be built on.
  const isAnswer =
    (counter === DRAWS && row.RewardType?.includes(ItemType.CardPack)) ||
    (counter === BUILT && Number(row.ObjectiveType) === REMOVED);
  setCounter(quest, counter, from + (isAnswer ? 0 : counterOf(quest.statistics, counter)));
}

/** Everything begins anew in a new land. Only the quest that runs keeps its progress. */
export function forgetDeeds({ member, tables }: State) {
  const quest = member.tutorialQuest;
  const asked = Number(tables.TutorialQuest.get(quest.questId)?.ObjectiveType);
  for (let counter = 1; counter <= quest.statistics.length; counter++) {
    if (counter !== asked && !isLasting(counter)) setCounter(quest, counter, 0);
  }
}

/** Takes the deeds that the quest asked for off its counter. */
function use(quest: ITutorialQuest, counter: number, goal: number) {
  if (isLasting(counter)) return;
  const take = (one: number) => setCounter(quest, one, Math.max(0, counterOf(quest.statistics, one) - goal));
  take(counter);
  const family = BUILDINGS.find((counters) => counters.includes(counter));
  const [all, ...types] = family ?? [];
  if (all === undefined) return;
  if (all !== counter) take(all);
  const left = counterOf(quest.statistics, all);
  for (const type of types) setCounter(quest, type, Math.min(left, counterOf(quest.statistics, type)));
}
