/** What the history adds up to, and how it is written. */
import { sum } from '../../rules/amount';
import { FOCUS_KINDS, type IHistory, type IHistoryDay, type IHistoryMonth } from '../../rules/history';
import { i18n } from '../framework/LanguageData';
import { GameUtil } from '../toolkit/GameUtil';

/** The records of a period: its days, its month, or the months of a year. Those without focus are missing. */
export type PeriodHistory = readonly (IHistoryDay | IHistoryMonth)[];

export interface KindFigures {
  times: number;
  /** Seconds. */
  duration: number;
}

export const toMinutes = (seconds: number) => Math.floor(seconds / 60);

/** Countdowns, Pomodoros and stopwatches, with strict mode and without. */
export const getKindFigures = (history: IHistory): KindFigures[] =>
  FOCUS_KINDS.map((kind) => ({
    times: (history[`${kind}SuccessTimes`] ?? 0) + (history[`${kind}EasySuccessTimes`] ?? 0),
    duration: (history[`${kind}SuccessDuration`] ?? 0) + (history[`${kind}EasySuccessDuration`] ?? 0),
  }));

export const addFigures = (figures: readonly KindFigures[]): KindFigures => ({
  times: sum(figures.map(({ times }) => times)),
  duration: sum(figures.map(({ duration }) => duration)),
});

/** Whole minutes of each kind, added up. */
export const getFocusMinutes = (history: IHistory) =>
  sum(getKindFigures(history).map(({ duration }) => toMinutes(duration)));

/** The three kinds over a whole period. */
export function getHistoryFocusData(history: PeriodHistory): KindFigures[] {
  const records = history.map(getKindFigures);
  return FOCUS_KINDS.map((_, kind) => addFigures(records.flatMap((record) => record[kind] ?? [])));
}

/** An hour is still written in minutes. */
export function getFormatDurationStr(minutes: number, abbreviated = false, hoursOnly = false): string {
  if (minutes <= 60) return GameUtil.getMinuteUnitStr(minutes, abbreviated);
  const hours = GameUtil.getHourUnitStr(Math.floor(minutes / 60), abbreviated);
  if (hoursOnly) return hours;
  return hours + GameUtil.getLanguageUnitSpace() + GameUtil.getMinuteUnitStr(minutes % 60, abbreviated);
}

/** 0 to 11. */
export const getMonthName = (month: number) => i18n.t(`RecordPage.month.name.${month + 1}`);
export const getMonthNameAbbr = (month: number) => i18n.t(`RecordPage.month.name.abbr.${month + 1}`);
/** 0 is Sunday. */
export const getWeekNameAbbr = (weekday: number) => i18n.t(`RecordPage.week.name.abbr.${weekday || 7}`);
