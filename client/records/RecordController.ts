import type { IHistoryDay, IHistoryLifetime } from '../../rules/history';
import { ApiMethods } from '../core/ApiMethods';
import { EventName } from '../core/EventName';
import { GameContext } from '../core/GameContext';
import { NetManager } from '../core/NetManager';
import { vlt } from '../framework/vlt';
import { TimeUtil } from '../toolkit/TimeUtil';
import { addFigures, getHistoryFocusData, type KindFigures, type PeriodHistory } from './figures';
import {
  addDays,
  daysBetween,
  getPageLimit,
  getPeriodLabel,
  getPeriodStart,
  RecordTabType,
  toDayKey,
  toMonthKey,
  turnPeriod,
} from './periods';

/** The period that the records page shows, and its history, which only the server keeps. */
export class RecordController {
  /** Lasts as long as the app runs. */
  static currentRecordTabType = RecordTabType.RECORD_DAY;
  /** First day of the shown period. */
  static curFirstDate = new Date();
  /** The day (for a year the month) whose point in the line chart is lit. */
  static selectDate = '';

  /** Of the last answer. */
  static historyDay?: IHistoryDay;
  static historyLifetime?: IHistoryLifetime;
  /** As the records page last showed it. */
  static today = { date: '', times: 0, duration: 0 };

  /** Back to the current period. */
  static initParams() {
    const { currentRecordTabType: tab } = RecordController;
    const now = GameContext.getUtcNow();
    RecordController.curFirstDate = getPeriodStart(tab, now);
    RecordController.selectDate = tab === RecordTabType.RECORD_YEAR ? toMonthKey(now) : toDayKey(now);
  }

  /** How many periods the shown one lies before the current one. After midnight today is another day. */
  static get pageIndex() {
    const { currentRecordTabType: tab, curFirstDate } = RecordController;
    return getPageLimit(tab, curFirstDate, getPeriodStart(tab, GameContext.getUtcNow()));
  }
  /** How many it may. */
  static get pageLimit() {
    const now = GameContext.getUtcNow();
    const created = new Date(GameContext.getMember()?.createDate ?? now);
    return getPageLimit(RecordController.currentRecordTabType, created, now);
  }

  static get curDateStr() {
    return getPeriodLabel(RecordController.currentRecordTabType, RecordController.curFirstDate);
  }

  /** Shows the period that lies so many earlier, unless it would be before the player's first or after today. */
  static async turnBack(periods: number) {
    const { pageIndex, pageLimit, currentRecordTabType, curFirstDate } = RecordController;
    const next = pageIndex + periods;
    if (!periods || next < 0 || next > pageLimit) return;
    const turnedTo = turnPeriod(currentRecordTabType, curFirstDate, -periods);
    RecordController.curFirstDate = turnedTo;
    vlt.event.emit(EventName.RECORD_DATE_STR_REFRESH); // the tap is answered, however slow the line is
    const history = await RecordController.getHistoryData();
    const isShown = RecordController.curFirstDate === turnedTo; // or he has paged on
    if (isShown) vlt.event.emit(EventName.RECORD_DATA_REFRESH, history);
  }
  static showDay = (date: Date) =>
    RecordController.turnBack(TimeUtil.getPassedDays(date, RecordController.curFirstDate));

  /** Of the shown period. Empty also when the server could not be asked, which the player knows by then. */
  static async getHistoryData(): Promise<PeriodHistory> {
    const { currentRecordTabType, curFirstDate: start } = RecordController;
    switch (currentRecordTabType) {
      case RecordTabType.RECORD_DAY:
        return (await getHistoryDays([start])).slice(0, 1);
      case RecordTabType.RECORD_WEEK:
        return getHistoryDays(daysBetween(start, addDays(start, 6)));
      case RecordTabType.RECORD_MONTH:
        return getHistoryMonth(toMonthKey(start));
      case RecordTabType.RECORD_YEAR:
        return getHistoryYear(String(start.getFullYear()));
    }
  }
  /** `historyLifetime` is there when `ResDataRefreshHistoryLifetime` tells of it. */
  static getHistoryLifetime = () => NetManager.request(ApiMethods.HistoryGetLifetime);

  /** The summary shows today's figures, too. */
  static noteToday(history: PeriodHistory) {
    const date = toDayKey(GameContext.getUtcNow());
    const { currentRecordTabType, curFirstDate } = RecordController;
    if (currentRecordTabType !== RecordTabType.RECORD_DAY || toDayKey(curFirstDate) !== date) return;
    RecordController.today = { date, ...addFigures(getHistoryFocusData(history)) };
  }
  static getToday(): KindFigures {
    const { today } = RecordController;
    return today.date === toDayKey(GameContext.getUtcNow()) ? today : { times: 0, duration: 0 };
  }
}

/** In passing: nobody who pages on waits for each page. */
async function getHistoryDays(days: readonly Date[]) {
  const dates = days.map(toDayKey);
  const { data } = await NetManager.requestInPassing(ApiMethods.HistoryGetDays, { dates });
  return data?.historyDays ?? [];
}
async function getHistoryMonth(date: string) {
  const { data } = await NetManager.requestInPassing(ApiMethods.HistoryGetMonth, { date });
  return data?.historyMonth ? [data.historyMonth] : [];
}
async function getHistoryYear(date: string) {
  const { data } = await NetManager.requestInPassing(ApiMethods.HistoryGetYear, { date });
  return data?.historyMonths ?? [];
}
