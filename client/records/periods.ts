/** Days, weeks, months and years of the player's own calendar, as the records page turns them over. */
import { TimeUtil } from '../toolkit/TimeUtil';

export enum RecordTabType {
  RECORD_DAY = 1,
  RECORD_WEEK,
  RECORD_MONTH,
  RECORD_YEAR,
}

export const toDayKey = (date: Date) => TimeUtil.toDayString(date);
export const toMonthKey = (date: Date) => TimeUtil.dateFormat('YYYY-mm', date);

/** Calendar days: one with a change of the clock counts like any other. */
export const addDays = (date: Date, days: number) =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + days);

/** From the first to the last. */
export const daysBetween = (first: Date, last: Date) =>
  Array.from({ length: TimeUtil.getPassedDays(first, last) + 1 }, (_, i) => addDays(first, i));

export function getPeriodStart(tab: RecordTabType, date: Date): Date {
  switch (tab) {
    case RecordTabType.RECORD_DAY:
      return TimeUtil.startOfDay(date);
    case RecordTabType.RECORD_WEEK:
      return TimeUtil.getWeekFirstDay(date);
    case RecordTabType.RECORD_MONTH:
      return TimeUtil.getMonthFirstDay(date);
    case RecordTabType.RECORD_YEAR:
      return TimeUtil.getYearFirstDay(date);
  }
}

/** The start of another period, so many later. */
export function turnPeriod(tab: RecordTabType, start: Date, later: number): Date {
  switch (tab) {
    case RecordTabType.RECORD_DAY:
      return addDays(start, later);
    case RecordTabType.RECORD_WEEK:
      return addDays(start, 7 * later);
    case RecordTabType.RECORD_MONTH:
      return new Date(start.getFullYear(), start.getMonth() + later, 1);
    case RecordTabType.RECORD_YEAR:
      return new Date(start.getFullYear() + later, 0, 1);
  }
}

/** How far one can turn back from today to the day of `first`. */
export function getPageLimit(tab: RecordTabType, first: Date, today: Date): number {
  const days = TimeUtil.getPassedDays(first, today);
  const years = today.getFullYear() - first.getFullYear();
  const limits = {
    [RecordTabType.RECORD_DAY]: days,
    [RecordTabType.RECORD_WEEK]: Math.ceil(days / 7),
    [RecordTabType.RECORD_MONTH]: years * 12 + today.getMonth() - first.getMonth(),
    [RecordTabType.RECORD_YEAR]: years,
  };
  return Math.max(0, limits[tab]);
}

export function getPeriodLabel(tab: RecordTabType, start: Date): string {
  if (tab === RecordTabType.RECORD_YEAR) return String(start.getFullYear());
  const first = TimeUtil.toDayString(start, '/');
  if (tab === RecordTabType.RECORD_DAY) return first;
  return `${first}-${TimeUtil.toDayString(addDays(turnPeriod(tab, start, 1), -1), '/')}`;
}
