/** What stays of focus sessions: a record for each of the member's days, a lifetime's sums, and runs of days. */
import {
  type FocusKind,
  getHistoryDuration,
  HISTORY_FIGURES,
  type IHistory,
  type IHistoryDay,
  type IHistoryDayActivity,
  type IHistoryMonth,
} from '../rules/history';
import type { FocusDay } from './focus-days';
import { dateOf } from './local-day';
import { countTowardsPlan } from './plan';
import type { State } from './state';

/** Every day gets what was focused on it; the session itself is counted on the last. */
export function fileSession(state: State, kind: FocusKind, isEasy: boolean, days: readonly FocusDay[], tagId: string) {
  const name = `${kind}${isEasy ? 'Easy' : ''}Success` as const;
  const inOrder = [...days].sort((a, b) => a.day - b.day); // who flies west may come back to yesterday
  for (const [i, { day, ...part }] of inOrder.entries()) {
    const times = i === inOrder.length - 1 ? 1 : 0;
    fileDay(state, day, { ...part, tagId }, { [`${name}Times`]: times, [`${name}Duration`]: part.duration });
  }
}

function fileDay(state: State, day: number, part: IHistoryDayActivity, figures: IHistory) {
  const { member, account } = state;
  const record = recordOf(state, dateOf(day));
  record.activity.push(part);
  record.tagDuration[part.tagId] = (record.tagDuration[part.tagId] ?? 0) + part.duration;
  account.lifetime ??= { totalActivityDays: 0, focusStreakDaysMax: 0 };
  if (record.activity.length === 1) account.lifetime.totalActivityDays += 1;
  add(record, figures);
  add(account.lifetime, figures);

  const last = account.focusDay ?? 0;
  if (day > last) {
    account.focusRun = day === last + 1 ? (account.focusRun ?? 0) + 1 : 1;
    account.focusDay = day;
    account.lifetime.focusStreakDaysMax = Math.max(account.lifetime.focusStreakDaysMax, account.focusRun);
    if (day >= account.day - 1) member.focusStreakDays = account.focusRun;
  }
  countTowardsPlan(state, day, getHistoryDuration(record));
}

function add(sums: IHistory, more: IHistory) {
  for (const figure of HISTORY_FIGURES) if (more[figure]) sums[figure] = (sums[figure] ?? 0) + more[figure];
}

export const monthKey = (id: string, month: string) => `${id}-${month}`;

function recordOf(state: State, date: string): IHistoryDay {
  const key = monthKey(state.id, date.slice(0, 7));
  if (!state.take('history', key)) state.world.history[key] = {};
  const days = state.world.history[key] ?? {};
  days[date.slice(8)] ??= { date, activity: [], tagDuration: {} };
  return days[date.slice(8)] as IHistoryDay; // set in the line above
}

export const getDay = (state: State, date: string) =>
  state.find('history', monthKey(state.id, date.slice(0, 7)))?.[date.slice(8)];

/** Nothing for a month without focus. */
export function getMonth(state: State, date: string): IHistoryMonth | undefined {
  const days = Object.entries(state.find('history', monthKey(state.id, date)) ?? {});
  if (!days.length) return undefined;
  const month: IHistoryMonth = { date, activity: {}, tagDuration: {} };
  for (const [day, record] of days) {
    add(month, record);
    month.activity[day] = figuresOf(record);
    for (const [tag, seconds] of Object.entries(record.tagDuration)) {
      month.tagDuration[tag] = (month.tagDuration[tag] ?? 0) + seconds;
    }
  }
  return month;
}

function figuresOf(record: IHistory): IHistory {
  const figures: IHistory = {};
  add(figures, record);
  return figures;
}
