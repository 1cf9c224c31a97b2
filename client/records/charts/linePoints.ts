/** Focus time as points: one for each day of a week, each week of a month, each month of a year. */
import { TimeUtil } from '../../toolkit/TimeUtil';
import { getFocusMinutes, getFormatDurationStr, getMonthNameAbbr, type PeriodHistory } from '../figures';
import { addDays, daysBetween, RecordTabType, toDayKey, toMonthKey, turnPeriod } from '../periods';

export interface LinePoint {
  /** Its days, or its month, as the history names them. */
  dates: readonly string[];
  subText: string;
  /** Minutes. */
  duration: number;
  dataValue: string;
  /** Its height: 0 to 1. */
  ratio: number;
}

/** Each step of minutes takes a fifth of the height; what lies beyond the last is all the way up. */
const scales: Readonly<Record<RecordTabType, readonly number[]>> = {
  [RecordTabType.RECORD_DAY]: [0, 6, 24, 48, 72],
  [RecordTabType.RECORD_WEEK]: [0, 30, 120, 240, 360],
  [RecordTabType.RECORD_MONTH]: [0, 300, 600, 1200, 1800],
  [RecordTabType.RECORD_YEAR]: [0, 1500, 3000, 6000, 9000],
};
const MONTHS = Array.from({ length: 12 }, (_, month) => month);

export function getLineChartRatio(tab: RecordTabType, minutes: number): number {
  const steps = scales[tab];
  const next = steps.findIndex((step) => minutes <= step);
  if (next === 0) return 0;
  const [from, to] = [steps[next - 1], steps[next]];
  if (from === undefined || to === undefined) return 1;
  return (next - 1 + (minutes - from) / (to - from)) / steps.length;
}

/** None for a period without focus. */
export function getLinePoints(tab: RecordTabType, start: Date, history: PeriodHistory): LinePoint[] {
  if (!history.length) return [];
  const minutes = getMinutesByDate(history);
  return getColumns(tab, start).map(({ dates, subText }) => {
    const duration = dates.reduce((sum, date) => sum + (minutes.get(date) ?? 0), 0);
    const dataValue = getFormatDurationStr(duration, true, tab === RecordTabType.RECORD_YEAR);
    return { dates, subText, duration, dataValue, ratio: getLineChartRatio(tab, duration) };
  });
}

/** By day and by month. */
function getMinutesByDate(history: PeriodHistory) {
  const minutes = new Map<string, number>();
  for (const record of history) {
    minutes.set(record.date, getFocusMinutes(record));
    if (Array.isArray(record.activity)) continue;
    for (const [day, figures] of Object.entries(record.activity ?? {})) {
      minutes.set(`${record.date}-${day}`, getFocusMinutes(figures));
    }
  }
  return minutes;
}

const toShortDate = (date: Date) => TimeUtil.dateFormat('mm/dd', date);

function getColumns(tab: RecordTabType, start: Date): Pick<LinePoint, 'dates' | 'subText'>[] {
  if (tab === RecordTabType.RECORD_YEAR) {
    return MONTHS.map((month) => ({
      dates: [toMonthKey(new Date(start.getFullYear(), month, 1))],
      subText: getMonthNameAbbr(month),
    }));
  }
  const days = daysBetween(start, addDays(turnPeriod(tab, start, 1), -1));
  if (tab === RecordTabType.RECORD_MONTH) return getWeeks(days);
  return days.map((day) => ({ dates: [toDayKey(day)], subText: toShortDate(day) }));
}

/** The first and the last may be cut by the month's ends. */
function getWeeks(days: readonly Date[]) {
  const weeks: Date[][] = [];
  for (const day of days) {
    if (!weeks.length || day.getDay() === 1) weeks.push([]);
    weeks.at(-1)?.push(day);
  }
  return weeks.map((week) => ({
    dates: week.map(toDayKey),
    subText: [week[0], week.at(-1)].map((day) => day && toShortDate(day)).join('-'),
  }));
}
