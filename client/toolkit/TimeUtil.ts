import { i18n } from '../framework/LanguageData';
import { GameUtil } from './GameUtil';

const DAY = 86_400_000;

/** Dates are those of the device's time zone. */
export const TimeUtil = {
  delay: (milliseconds: number) => new Promise<void>((done) => setTimeout(done, milliseconds)),

  /** A countdown: HH:MM:SS, or days and hours from one day on when `dayFormat` is set. */
  stringCoolDownTime(seconds: number, showSeconds = true, dayFormat = false, abbr = false): string {
    if (dayFormat && seconds >= 86_400) {
      const days = Math.floor(seconds / 86_400);
      return GameUtil.getDayAndHourStr(days, Math.floor((seconds % 86_400) / 3600), abbr, false);
    }
    return fields(seconds)
      .slice(0, showSeconds ? 3 : 2)
      .join(':');
  },
  /** "9 hrs 52 mins", "3 days 4 hrs", "2 hrs". */
  stringDuration(seconds: number): string {
    const minutes = Math.floor(seconds / 60);
    const [days, hours] = [Math.floor(minutes / 1440), Math.floor(minutes / 60) % 24];
    const minute = GameUtil.getMinuteUnitStr(minutes % 60, false, false);
    const hour = GameUtil.getHourUnitStr(hours, false, false);
    const day = GameUtil.getDayUnitStr(days, false, false);
    const parts = days ? [day, hours && hour] : hours ? [hour, minutes % 60 && minute] : [minute];
    return parts.filter(Boolean).join(GameUtil.getLanguageUnitSpace());
  },
  stringCoolDownTime_autoHideHour: (seconds: number) =>
    fields(seconds)
      .slice(seconds < 3600 ? 1 : 0)
      .join(':'),

  startOfDay: (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate()),
  /** Of a text such as "2027-01-31". */
  startOfDayByString: (text: string) => new Date(text.replaceAll('-', '/')),
  /** The next midnight: twice a year that is not 24 hours after the last one. */
  endOfDay: (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate() + 1),
  addDay: (date: Date, days: number) => new Date(date.getTime() + days * DAY),
  /** Monday, or Sunday when `firstDay` is 0. */
  getWeekFirstDay(date: Date, firstDay: 0 | 1 = 1): Date {
    const passed = (date.getDay() + 7 - firstDay) % 7;
    return new Date(date.getFullYear(), date.getMonth(), date.getDate() - passed);
  },
  getMonthFirstDay: (date: Date) => new Date(date.getFullYear(), date.getMonth(), 1),
  getMonthLastDay: (date: Date) => new Date(date.getFullYear(), date.getMonth() + 1, 0),
  getYearFirstDay: (date: Date) => new Date(date.getFullYear(), 0, 1),

  checkIsSameDay: (a: Date, b: Date) => TimeUtil.startOfDay(a).getTime() === TimeUtil.startOfDay(b).getTime(),
  /** Calendar days; one with a change of the clock counts like any other. */
  getPassedDays: (from: Date, to: Date) =>
    Math.round((TimeUtil.startOfDay(to).getTime() - TimeUtil.startOfDay(from).getTime()) / DAY),
  getSecondsDiff: (a: number | Date, b: number | Date) => Math.floor((Number(b) - Number(a)) / 1000),

  toDayString: (date: Date, separator = '-') =>
    TimeUtil.dateFormat('YYYY-mm-dd', date).replaceAll('-', () => separator),
  getTimeUTCString: () => new Date().toISOString(),
  getNowDate: () => new Date(),

  /** Fills the first run of each letter: Y, m, d, H, M, S, with zeros up to the length of the run. */
  dateFormat(pattern: string, date: Date): string {
    const values: [RegExp, number][] = [
      [/Y+/, date.getFullYear()],
      [/m+/, date.getMonth() + 1],
      [/d+/, date.getDate()],
      [/H+/, date.getHours()],
      [/M+/, date.getMinutes()],
      [/S+/, date.getSeconds()],
    ];
    return values.reduce(
      (text, [run, value]) => text.replace(run, ({ length }) => String(value).padStart(length, '0')),
      pattern,
    );
  },

  getDayUnit: () => i18n.t('Unit.day'),
  getHourUnit: (abbr = false) => i18n.t(abbr ? 'Unit.hour.abbr' : 'Unit.hour'),
  getMinuteUnit: (abbr = false) => i18n.t(abbr ? 'Unit.min.abbr' : 'Unit.min'),
  getSecondUnit: (abbr = false) => i18n.t(abbr ? 'Unit.sec.abbr' : 'Unit.second'),
  getHourUnitLower: () => i18n.t('Unit.hour.lower.abbr'),
  getMinuteUnitLower: () => i18n.t('Unit.min.lower.abbr'),
  getSecondUnitLower: () => i18n.t('Unit.sec.lower.abbr'),
};

/** Hours, minutes and seconds, two digits each; hours have no end. */
function fields(seconds: number): string[] {
  const parts = [Math.floor(seconds / 3600), Math.floor((seconds % 3600) / 60), Math.floor(seconds % 60)];
  return parts.map((part) => String(part).padStart(2, '0'));
}
