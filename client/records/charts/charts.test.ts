import { expect, it } from 'vitest';
import type { IHistoryDay, IHistoryMonth } from '../../../rules/history';
import { Label } from '../../engine/label';
import { i18n } from '../../framework/LanguageData';
import { RecordTabType } from '../periods';
import { getLineChartRatio, getLinePoints } from './linePoints';
import { RecordPieChartView } from './RecordPieChartView';
import { getSliceAt, getSlices, inOrder } from './slices';

const { RECORD_DAY, RECORD_WEEK, RECORD_MONTH, RECORD_YEAR } = RecordTabType;
const day = (date: string, focusSoloSuccessDuration: number, tagDuration = {}): IHistoryDay => ({
  date,
  activity: [],
  tagDuration,
  focusSoloSuccessDuration,
});
i18n.load = async () => ({});

it.each([
  [RECORD_WEEK, 0, 0],
  [RECORD_WEEK, 15, 0.1],
  [RECORD_WEEK, 120, 0.4],
  [RECORD_WEEK, 360, 0.8],
  [RECORD_WEEK, 361, 1],
  [RECORD_YEAR, 3000, 0.4],
])('on tab %i, %i minutes stand at %d of the height', (tab, minutes, ratio) => {
  expect(getLineChartRatio(tab, minutes)).toBeCloseTo(ratio);
});

it('gives every day of a week its point, with whole minutes of each kind', () => {
  const wednesday = { ...day('2024-03-06', 119), focusPomodoroEasySuccessDuration: 179 };
  const points = getLinePoints(RECORD_WEEK, new Date(2024, 2, 4), [wednesday]);
  expect(points.map(({ subText }) => subText)).toEqual(['03/04', '03/05', '03/06', '03/07', '03/08', '03/09', '03/10']);
  expect(points.map(({ duration }) => duration)).toEqual([0, 0, 3, 0, 0, 0, 0]);
  expect(getLinePoints(RECORD_DAY, new Date(2024, 2, 6), [])).toEqual([]);
});

it.each<[start: Date, groups: string[]]>([
  [new Date(2021, 1, 1), ['02/01-02/07', '02/08-02/14', '02/15-02/21', '02/22-02/28']],
  [new Date(2024, 8, 1), ['09/01-09/01', '09/02-09/08', '09/09-09/15', '09/16-09/22', '09/23-09/29', '09/30-09/30']],
])('cuts a month into the weeks of the calendar', (start, groups) => {
  const date = `${start.getFullYear()}-0${start.getMonth() + 1}`;
  const activity = { '01': { focusSoloSuccessDuration: 600 }, '28': { focusStopwatchSuccessDuration: 1200 } };
  const month: IHistoryMonth = { date, activity, tagDuration: {} };
  const points = getLinePoints(RECORD_MONTH, start, [month]);
  expect(points.map(({ subText }) => subText)).toEqual(groups);
  expect(points[0]?.duration).toBe(10);
  expect(points.reduce((sum, { duration }) => sum + duration, 0)).toBe(30);
});

it.each<[times: number[], percents: number[]]>([
  [
    [50, 50, 50],
    [33, 33, 34],
  ],
  [
    [335, 335, 325, 5],
    [33, 34, 33, 0],
  ],
  [[600], [100]],
  [[0, 0], []],
])('shares of %j make 100', (times, percents) => {
  const tags = Object.fromEntries(times.map((time, i) => [i + 1, time]));
  const slices = getSlices([day('2024-03-04', 0, tags), day('2024-03-05', 0)]);
  expect(slices.map(({ percent }) => percent)).toEqual(percents);
  expect(inOrder(slices).map(({ percent }) => percent)).toEqual([...percents].sort((a, b) => b - a));
});

it('finds the slice under a finger, clockwise from above', () => {
  const slices = getSlices([day('2024-03-04', 0, { 1: 50, 2: 25, 3: 25 })]);
  const at = (x: number, y: number) => getSliceAt(slices, x, y)?.tagId;
  expect([at(5, 90), at(30, -80), at(-30, -5), at(-5, 90), at(0, 0)]).toEqual(['1', '1', '2', '3', undefined]);
});

it('writes no percentage over another', () => {
  const pie = new RecordPieChartView();
  pie.updateView(getSlices([day('2024-03-04', 0, { 1: 47, 2: 24, 3: 20, 4: 3, 5: 2, 6: 2, 7: 1, 8: 1 })]));
  const words = pie.children.flatMap(({ children }) => children).filter((child) => child instanceof Label);
  expect(words.map(({ string }) => string)).toEqual(['47%', '24%', '20%', '3%', '1%']);
});
