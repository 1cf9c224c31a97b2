/** What stays of focus sessions: a record for each of the member's days, a lifetime's sums, and runs of days. */
import {
  type FocusKind,
  getHistoryDuration,
  HISTORY_FIGURES,
  type IHistory,
  type IHistoryDay,
  type IHistoryMonth,
} from '../rules/history';
import type { FocusNotes } from './focus';
import { clockTime, dateOf, localDay } from './local-day';
import { countTowardsPlan } from './plan';
import type { State } from './state';

/** A session belongs whole to the day of its end. */
export function fileSession(state: State, kind: FocusKind, isEasy: boolean, notes: FocusNotes, tagId: string) {
  const { member, account } = state;
  const day = localDay(notes.endedAt, account.timeOffset);
  const record = recordOf(state, dateOf(day));
  record.activity.push({
    startTime: clockTime(notes.beganAt, notes.timeOffset),
    endTime: clockTime(notes.endedAt, account.timeOffset),
    duration: notes.focused,
    tagId,
  });
  record.tagDuration[tagId] = (record.tagDuration[tagId] ?? 0) + notes.focused;
  account.lifetime ??= { totalActivityDays: 0, focusStreakDaysMax: 0 };
  if (record.activity.length === 1) account.lifetime.totalActivityDays += 1;
  const session: IHistory = {
    [`${kind}${isEasy ? 'Easy' : ''}SuccessTimes`]: 1,
    [`${kind}${isEasy ? 'Easy' : ''}SuccessDuration`]: notes.focused,
  };
  add(record, session);
  add(account.lifetime, session);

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
