/** What stays of focus sessions: records of days, months and a lifetime. Lengths in seconds; an absent figure is 0. */

export const FOCUS_KINDS = ['focusSolo', 'focusPomodoro', 'focusStopwatch'] as const;
export type FocusKind = (typeof FOCUS_KINDS)[number];

/** Sessions and their time by kind; those without strict mode are counted apart. */
export type IHistory = Partial<Record<`${FocusKind}${'' | 'Easy'}Success${'Times' | 'Duration'}`, number>>;

interface IHistoryPeriod extends IHistory {
  /** Tag id to seconds; "0" for no known tag. */
  tagDuration: Record<string, number>;
}

export interface IHistoryDay extends IHistoryPeriod {
  /** "YYYY-MM-DD", a day of the member's own calendar. */
  date: string;
  activity: IHistoryDayActivity[];
}

export interface IHistoryDayActivity {
  /** "HH:MM" on the member's clock. */
  startTime: string;
  endTime: string;
  duration: number;
  tagId: string;
}

export interface IHistoryMonth extends IHistoryPeriod {
  /** "YYYY-MM". */
  date: string;
  /** By the day's two digits. */
  activity: Record<string, IHistory>;
}

export interface IHistoryLifetime extends IHistory {
  totalActivityDays: number;
  focusStreakDaysMax: number;
}

export const HISTORY_FIGURES = FOCUS_KINDS.flatMap(
  (kind) =>
    [`${kind}SuccessTimes`, `${kind}SuccessDuration`, `${kind}EasySuccessTimes`, `${kind}EasySuccessDuration`] as const,
);

export const getHistoryDuration = (history: IHistory) =>
  FOCUS_KINDS.reduce(
    (sum, kind) => sum + (history[`${kind}SuccessDuration`] ?? 0) + (history[`${kind}EasySuccessDuration`] ?? 0),
    0,
  );
