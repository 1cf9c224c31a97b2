/** The pass of the training plan: more rewards for a number of days. */
import type { IConfigTrainingPlan } from './config';
import type { ITrainingPlan } from './member';

const DAY = 86_400_000;
/** Days that a week of the plan asks for. */
export const WEEK_GOAL = 3;

/** Milliseconds; 0 for those who never bought it. */
export const getPlanPassEnd = ({ activatedTime }: ITrainingPlan, { activationDuration }: IConfigTrainingPlan) =>
  activatedTime ? activatedTime + activationDuration * DAY : 0;

export const isPlanPassActive = (plan: ITrainingPlan, config: IConfigTrainingPlan, now: number) =>
  now < getPlanPassEnd(plan, config);
