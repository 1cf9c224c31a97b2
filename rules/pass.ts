/** The season pass: points open the steps of a road with presents on both sides, one of them for those who paid. */
import type { IPass, IPassQuest } from './member';
import type { Tables } from './tables';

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
  Date.parse(startTime) < now && now < Date.parse(endTime);
