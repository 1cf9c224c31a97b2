/** The season pass: points open the steps of a road with presents on both sides, one of them for those who paid. */
import type { IPass, IPassQuest } from './member';
import type { Tables } from './tables';

/** What the pass's quests count. */
export enum PassQuestCondition {
  LAND_CLAIMS = '1',
  CARD_DRAWS = '2',
  EVENTS = '3',
  TIME_JUMPS = '4',
  SCOUTS_SENT = '5',
  RUNES = '6',
  VILLAGER_REQUESTS = '7',
  BUILDING_LEVEL_UPS = '8',
  BUILDING_STAR_UPS = '9',
  TRADES = '10',
  WONDER_DONATIONS = '11',
  FACTION_DONATIONS = '12',
  FOCUS_SUCCESS_TIMES = '13',
}

type Points = Pick<IPass, 'point' | 'activated' | 'baseRewards' | 'extraRewards'>;

/** The steps with something to take, and on which sides. */
export function getDueRewards({ point, activated, baseRewards, extraRewards }: Points, tables: Tables) {
  return [...tables.PassReward.values()]
    .filter(({ RewardCondition }) => RewardCondition <= point)
    .map((row) => ({
      row,
      base: !baseRewards[row.PassRewardID],
      extra: activated && !extraRewards[row.PassRewardID],
    }))
    .filter(({ base, extra }) => base || extra);
}

/** More points than that lead nowhere. */
export const getLastStep = (tables: Tables) => [...tables.PassReward.values()].at(-1)?.RewardCondition ?? 0;

export const isQuestDue = ({ claimed, progress, goal }: IPassQuest) => !claimed && progress >= goal;

export const isPassRunning = ({ startTime, endTime }: Pick<IPass, 'startTime' | 'endTime'>, now: number) =>
  timeOf(startTime) < now && now < timeOf(endTime);

/** Milliseconds. */
export const timeOf = (date: string | number) => new Date(date).getTime();
