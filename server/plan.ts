/** The training plan: half an hour of focus completes a day, three such days a week, and weeks make a streak. */
import { parseItemModels } from '../rules/items';
import { WEEK_GOAL } from '../rules/plan';
import { grant } from './grant';
import { weekOf } from './local-day';
import type { State } from './state';

/** `weeks` have gone by since the last one began. Day rewards that nobody has claimed lapse. */
export function startPlanWeek({ account, member: { trainingPlan: plan } }: State, weeks: number) {
  if (!plan) return;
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
    if (account.lastPlan.days === WEEK_GOAL) reachWeek(state, account.lastPlan.streakWeek + 1);
  }
}

/** The last row is that of every later week, too. */
function reachWeek(state: State, streakWeek: number) {
  const plan = state.member.trainingPlan;
  if (plan) plan.streakWeek = streakWeek;
  const rows = [...state.tables.FocusWeeklyReward.values()];
  const row = rows[Math.min(streakWeek, rows.length) - 1];
  grant(state, parseItemModels(row?.RewardType, row?.RewardID, row?.RewardNum));
}
