/** The training plan: half an hour of focus completes a day, three such days a week, and weeks make a streak. */
import { parseItemModels } from '../rules/items';
import type { ITrainingPlan } from '../rules/member';
import { isPlanPassActive, WEEK_GOAL } from '../rules/plan';
import { pick } from '../rules/random';
import { grant, merge } from './grant';
import { weekOf } from './local-day';
import type { Gains } from './path';
import type { State } from './state';

/** `weeks` have gone by since the last one began. What nobody has claimed of it comes by itself. */
export function startPlanWeek(state: State, weeks: number) {
  const { account, member } = state;
  const plan = member.trainingPlan;
  if (!plan) return;
  payPlanDays(state, plan, getDueDays(plan));
  const days = Object.keys(plan.rewards).length;
  account.lastPlan = weeks === 1 ? { days, streakWeek: plan.streakWeek } : undefined;
  if (weeks > 1 || days < WEEK_GOAL) plan.streakWeek = 0;
  plan.rewards = {};
}

/** `focused` seconds stand for that day by now. It may be over already: a session can be claimed after midnight. */
export function countTowardsPlan(state: State, day: number, focused: number) {
  const { account, config, tables } = state;
  const plan = state.member.trainingPlan;
  if (!plan) return;
  if (day === account.day) plan.todayFocused = focused;
  if (focused < config.trainingPlan.focusTarget || day <= (account.planDay ?? 0)) return;
  account.planDay = day;
  if (weekOf(day) === weekOf(account.day)) {
    const done = Object.keys(plan.rewards).length + 1;
    if (done <= tables.FocusDailyReward.size) plan.rewards[done] = 0;
    if (done === WEEK_GOAL) reachWeek(state, plan.streakWeek + 1);
  } else if (account.lastPlan && weekOf(day) === weekOf(account.day) - 1) {
    account.lastPlan.days += 1;
    if (account.lastPlan.days <= tables.FocusDailyReward.size) payPlanDays(state, plan, [account.lastPlan.days]);
    if (account.lastPlan.days === WEEK_GOAL) reachWeek(state, account.lastPlan.streakWeek + 1);
  }
}

export const getDueDays = ({ rewards }: ITrainingPlan) =>
  Object.keys(rewards)
    .map(Number)
    .filter((day) => rewards[day] === 0);

/** Rewards completed days, and more than others those of a player with the pass. */
export function payPlanDays(state: State, plan: ITrainingPlan, days: readonly number[]): Gains {
  const { config, now, random, tables } = state;
  const rows = [...tables.FocusDailyReward.values()];
  const due = days.flatMap((day) => {
    const row = rows[day - 1];
    return parseItemModels(row?.RewardType, row?.RewardID, row?.RewardNum);
  });
  const rewards = grant(state, merge(due));
  if (!isPlanPassActive(plan, config.trainingPlan, now)) return { rewards };
  const { advancedBaseRewards, advancedRandomRewards } = config.trainingPlan;
  const extra = days.flatMap(() => [...advancedBaseRewards, pick(advancedRandomRewards, random) ?? []].flat());
  return { rewards, extraRewards: grant(state, merge(extra)) };
}

/** The last row is that of every later week, too. */
function reachWeek(state: State, streakWeek: number) {
  const plan = state.member.trainingPlan;
  if (plan) plan.streakWeek = streakWeek;
  const rows = [...state.tables.FocusWeeklyReward.values()];
  const row = rows[Math.min(streakWeek, rows.length) - 1];
  grant(state, parseItemModels(row?.RewardType, row?.RewardID, row?.RewardNum));
}
