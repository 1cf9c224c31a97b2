import { afterEach, expect, it, vi } from 'vitest';
import { names } from '../../content/art/pictures';
import type { IActivity } from '../../rules/member';
import { EventName } from '../core/EventName';
import { PageID } from '../core/PageID';
import { StorageItemKey } from '../core/StorageItemKey';
import { vlt } from '../framework/vlt';
import { TestClient } from '../testing/client';
import { useTestPages } from '../testing/pages';
import { ResPath } from '../toolkit/ResPath';
import { records } from './features';
import type { PeriodHistory } from './figures';
import { getPageLimit, getPeriodLabel, getPeriodStart, RecordTabType, turnPeriod } from './periods';
import { PASS_FLAG } from './plan/rewardRow';
import { getMonthGrid } from './RecordDateSelectPage';

const { RECORD_DAY, RECORD_WEEK, RECORD_MONTH, RECORD_YEAR } = RecordTabType;
const { RecordController, TrainingPlanController } = records;
afterEach(() => vi.useRealTimers());

it.each([
  [RECORD_DAY, '2024/03/03', 8, 1],
  [RECORD_WEEK, '2024/02/26-2024/03/03', 2, 7],
  [RECORD_MONTH, '2024/03/01-2024/03/31', 1, 29],
  [RECORD_YEAR, '2024', 0, 365],
])('tab %i turns whole periods', (tab, words, limit, length) => {
  const today = new Date(2024, 2, 3, 15);
  const start = getPeriodStart(tab, today);
  expect(getPeriodLabel(tab, start)).toBe(words);
  expect(getPageLimit(tab, new Date(2024, 1, 24, 23), today)).toBe(limit);
  const before = turnPeriod(tab, start, -1);
  expect(Math.round((start.getTime() - before.getTime()) / 86_400_000)).toBe(length);
  expect(turnPeriod(tab, before, 1)).toEqual(start);
});

it.each([
  [new Date(2024, 2, 15), 35, 26],
  [new Date(2024, 8, 1), 42, 26],
  [new Date(2021, 1, 28), 28, 1],
])('the calendar of %s has whole weeks', (date, cells, first) => {
  const grid = getMonthGrid(date);
  expect(grid).toHaveLength(cells);
  expect(grid[0]?.getDate()).toBe(first);
});

it('pages through the history that the server keeps, up to the first day', async () => {
  const client = await TestClient.start({ edition: 'focus', features: records });
  client.skip(2 * 86_400);
  await RecordController.getHistoryLifetime();
  RecordController.currentRecordTabType = RECORD_DAY;
  RecordController.initParams();
  const shown: PeriodHistory[] = [];
  vlt.event.on(EventName.RECORD_DATA_REFRESH, (_, history) => shown.push(history), shown);
  for (const periods of [-1, 1, 1, 1]) await RecordController.turnBack(periods);
  expect([shown.length, RecordController.pageIndex, RecordController.pageLimit]).toEqual([2, 2, 2]);
  await RecordController.showDay(new Date(client.game.time));
  expect(RecordController.pageIndex).toBe(0);
  client.skip(86_400); // the page stays open over midnight
  expect(RecordController.pageIndex).toBe(1);
  await RecordController.showDay(new Date(client.game.time));
  expect([shown.length, RecordController.pageIndex]).toEqual([4, 0]);
  await Promise.all([RecordController.turnBack(1), RecordController.turnBack(1)]);
  expect(shown.length).toBe(5); // the first of them was passed by
  vlt.event.offs(shown);
  await client.game.stop();
});

it('tells once of a streak that has changed, and on a return only of a lost one', async () => {
  const client = await TestClient.start({
    edition: 'focus',
    features: records,
    pages: [PageID.TrainingPlanStreakView],
  });
  const sunday: IActivity = { type: 'focusSolo', status: 'SUCCESS', start: '', duration: 1800, easyMode: true };
  const reach = async (streakWeek: number, onlyLost = false, currentActivity: IActivity | null = null) => {
    await client.change(({ member }) => {
      if (member.trainingPlan) member.trainingPlan.streakWeek = streakWeek;
      member.currentActivity = currentActivity;
    });
    await client.login();
    TrainingPlanController.checkStreakWeekChange(onlyLost);
    return vlt.ui.isPageOpen(PageID.TrainingPlanStreakView);
  };
  const read = () => vlt.ui.close(PageID.TrainingPlanStreakView);
  expect([await reach(2), await reach(3, true), await reach(3)]).toEqual([false, false, true]);
  await useTestPages(PageID.TrainingPlanStreakView); // the app was closed over it
  expect(await reach(3)).toBe(true);
  read();
  expect(await reach(3)).toBe(false);
  expect(await reach(0, true, sunday)).toBe(false); // what waits to be claimed may save the week
  expect(await reach(0, true)).toBe(true);
  read();
  expect(vlt.storage.getNumber(StorageItemKey.TRAINING_PLAN_STREAK_CACHE)).toBe(0);
  await client.game.stop();
});

it('marks what the pass adds with a picture that is there', () => {
  expect(Object.keys(names)).toContain(ResPath.AtlasCommon + PASS_FLAG);
});
