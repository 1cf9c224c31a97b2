import { afterAll, beforeAll, expect, it } from 'vitest';
import { getHistoryDuration, type IHistoryDay, type IHistoryLifetime } from '../../rules/history';
import { GameContext } from '../core/GameContext';
import { StorageItemKey } from '../core/StorageItemKey';
import { vlt } from '../framework/vlt';
import { Phone } from '../testing/phone';
import { FocusController } from './FocusController';
import { FocusTimingController } from './FocusTimingController';
import { FocusTomatoController } from './FocusTomatoController';
import { TagController } from './TagController';

const HOUR = 3_600_000;
const [WORK, STUDY] = ['1', '2'];

let phone: Phone;
beforeAll(async () => {
  process.env.TZ = 'Europe/Berlin';
  phone = await Phone.start();
}, 60_000);
afterAll(() => phone.stop());

/** By the clock of the place, and off the full minute: seconds don't decide which one is told. */
const at = (time: string) => new Date(`${time}:15`);
const until = (time: string) => phone.waitUntil(at(time).getTime());
async function claim(tagId: string) {
  TagController.setSelectTag(tagId);
  await FocusController.claimReward();
  expect(phone.activity).toBeNull();
}

it('ends with records that are right to the minute', async () => {
  await phone.travelTo(at('2027-03-10T08:30'));
  vlt.storage.set(StorageItemKey.FOCUS_HARD_MODE, false);
  FocusController.handleFocusSoloStart(3000);
  await until('2027-03-10T09:00');
  phone.setNetwork('down'); // for hours, and the battery is empty, too
  await until('2027-03-10T09:30');
  phone.freeze();
  await until('2027-03-10T12:00');
  phone.setNetwork('up');
  await phone.open();
  await phone.settle();
  await claim(WORK);

  await until('2027-03-10T13:00');
  FocusTomatoController.setConfigTomatoTimes(2);
  FocusTomatoController.handleFocusTomatoStart(1500);
  await until('2027-03-10T13:35');
  await FocusTomatoController.focusPomodoroStartNext();
  await until('2027-03-10T14:01');
  await claim(STUDY);

  await until('2027-03-10T15:00');
  FocusTimingController.handleFocusTimingStart();
  await phone.settle();
  phone.leave();
  process.env.TZ = 'America/New_York';
  await until('2027-03-10T18:10'); // nine hours after the take-off
  phone.comeBack();
  await phone.settle();
  expect(FocusController.getCoolDownTime()).toBe((8 * HOUR) / 1000);
  await FocusController.trainSuccess();
  await claim(STUDY);

  await until('2027-03-10T22:45');
  FocusController.handleFocusSoloStart(7200);
  await until('2027-03-10T23:00');
  FocusController.pause();
  await until('2027-03-10T23:30');
  FocusController.resume();
  await until('2027-03-11T01:16');
  await claim(WORK);

  const days = await Promise.all(['2027-03-10', '2027-03-11'].map((date) => phone.getDay(date)));
  expect(days.map((day) => day?.activity.map(inMinutes))).toEqual([
    [
      ['08:30', '09:20', 50, WORK],
      ['13:00', '14:00', 50, STUDY],
      ['15:00', '17:00', 480, STUDY],
      ['22:45', '24:00', 45, WORK],
    ],
    [['00:00', '01:15', 75, WORK]],
  ]);
  expect(days.map((day) => Object.values(day?.tagDuration ?? {}).map(toMinutes))).toEqual([[95, 530], [75]]);
  const { data } = await phone.tablet.post('/historyLifetime/get');
  const lifetime = data?.historyLifetime as IHistoryLifetime;
  expect(lifetime).toMatchObject({ totalActivityDays: 2, focusStreakDaysMax: 2, focusSoloEasySuccessTimes: 2 });
  expect(toMinutes(getHistoryDuration(lifetime))).toBe(700);
  const { focusStreakDays, trainingPlan } = GameContext.getMember() ?? {};
  expect([focusStreakDays, trainingPlan?.rewards, toMinutes(trainingPlan?.todayFocused ?? 0)]).toEqual([
    2,
    { 1: 0, 2: 0 },
    75,
  ]);
});

const toMinutes = (seconds: number) => Math.round(seconds / 60);
const inMinutes = ({ startTime, endTime, duration, tagId }: IHistoryDay['activity'][number]) => [
  startTime,
  endTime,
  toMinutes(duration),
  tagId,
];
