import { afterAll, beforeEach, describe, expect, it } from 'vitest';
import { developTime } from '../rules/items';
import { REFUSALS } from '../rules/refusals';
import { type Play, type Player, play, refused } from './testing/play';

const MINUTE = 60_000;
const games: Play[] = [];
afterAll(async () => {
  for (const game of games) await game.stop();
});

let game: Play;
let anna: Player;
beforeEach(async () => {
  game = play({ edition: 'focus' }); // a Monday at noon
  games.push(game);
  anna = await game.veteran('phone');
  await anna.change(({ member }) => {
    member.focusSoloTimes = 9;
  });
});

const pass = (minutes: number) => {
  game.time += minutes * MINUTE;
};
async function focus(minutes: number, body: object = {}) {
  await anna.post('/focusSolo/start', { duration: minutes * 60, ...body });
  pass(minutes);
  return anna.post('/focusSolo/success');
}
const claim = (tagId = '1') => anna.post('/focusSolo/claimRewards', { tagId });
const owned = (id: string) => (anna.member.currency[id]?.gained ?? 0) - (anna.member.currency[id]?.lost ?? 0);

describe('a session', () => {
  it('moves the village by the time that was focused, when it is claimed', async () => {
    const before = anna.own.processTime;
    await focus(25);
    expect(anna.own.processTime).toBe(before);
    expect(anna.member.currentActivity?.rewards).toContainEqual(developTime(1500));
    await claim();
    expect(anna.own.processTime).toBe(before + 25 * MINUTE);
    expect(anna.member).toMatchObject({ currentActivity: null, focusSoloTimes: 10, focusStreakDays: 1 });
  });

  it('pays once, however often it is claimed; who asks again is told everything', async () => {
    await focus(120);
    await claim();
    const { currency } = structuredClone(anna.member);
    const clock = anna.own.processTime;
    expect(await claim()).toMatchObject({ isSuccess: true, data: { member: { currency } } });
    expect(anna.own.processTime).toBe(clock);
    pass(90);
    expect(await claim()).toMatchObject(refused('focusRewardsClaimed'));
  });

  it.each([
    ['half an hour after ten minutes', '/focusSolo/success', { duration: 1800 }, 605],
    ['more than was planned', '/focusSolo/success', { duration: 9000 }, 605],
    ['time that was paused', '/focusSolo/success', { duration: 600, pausedDuration: 240 }, 365],
  ])('credits no more than the server saw pass: %s', async (_, url, body, credited) => {
    await anna.post('/focusSolo/start', { duration: 1800 });
    pass(10);
    expect(await anna.post(url, {})).toMatchObject(refused('focusNotFinished'));
    await anna.post(url, body);
    expect(anna.member.currentActivity?.rewards?.[0]).toMatchObject({ id: '5', value: credited });
  });

  it('stands still on all devices while it is paused on one', async () => {
    await anna.post('/focusSolo/start', { duration: 1800 });
    const laptop = await game.join('phone');
    pass(10);
    const pausedAt = game.time;
    await anna.post('/member/refresh', { pauses: [[pausedAt]] });
    pass(40);
    expect(await laptop.post('/focusSolo/success')).toMatchObject(refused('focusNotFinished'));
    expect(laptop.member.currentActivity?.pauses).toEqual([[pausedAt]]);
    await laptop.post('/member/refresh', { pauses: [[pausedAt, game.time]] });
    await anna.post('/member/refresh', { pauses: [[pausedAt]] }); // it had waited for a network
    pass(5);
    await laptop.post('/focusSolo/success', { duration: 1800 }); // of a release that knows nothing of it
    expect(anna.member.currentActivity?.pauses).toEqual([[pausedAt, pausedAt + 40 * MINUTE]]);
    expect(laptop.member.currentActivity?.rewards?.[0]).toEqual(developTime(905));
  });

  it('credits nothing of the time after a failure, and can be revived once', async () => {
    await anna.post('/focusSolo/start', { duration: 1800 });
    const leftAt = game.time + 6 * MINUTE;
    pass(8);
    await anna.post('/focusSolo/fail');
    pass(60);
    await anna.post('/focusSolo/revive', { lastCheckedTime: leftAt, duration: 1700 });
    expect(anna.member.currentActivity).toMatchObject({ status: 'PROGRESS_REVIVE', checkDuration: 360 });
    pass(2);
    await anna.post('/focusSolo/fail');
    expect(await anna.post('/focusSolo/revive', { lastCheckedTime: null })).toMatchObject(refused('focusNotResumable'));
    pass(60);
    await anna.post('/focusSolo/success', { duration: 1700, failThenQuit: true });
    expect(anna.member.currentActivity?.rewards).toEqual([developTime(485)]);
  });

  it('of several rounds that ends in a break is claimed like any other, under its tag', async () => {
    await anna.post('/focusPomodoro/start', {
      focusDuration: 1500,
      restDuration: 300,
      pomodoroCount: 4,
      easyMode: true,
    });
    pass(25);
    await anna.post('/focusPomodoro/success');
    pass(2);
    await anna.post('/focusPomodoro/giveUp');
    expect(anna.member.currentActivity).toMatchObject({ status: 'SUCCESS', rewards: [developTime(1500)] });
    await anna.post('/focusPomodoro/claimRewards', { tagId: '2' });
    const { data } = await anna.post('/historyDay/getMultiple', { dates: ['2027-01-04'] });
    expect(data).toMatchObject({ historyDays: [{ tagDuration: { 2: 1500 } }] });
  });

  it('counts a round from when it was begun, though the request waited for a network until the break was long over', async () => {
    await anna.post('/focusPomodoro/start', { focusDuration: 1500, restDuration: 300, pomodoroCount: 2 });
    pass(25);
    await anna.post('/focusPomodoro/success');
    pass(4);
    const tappedAt = game.time;
    pass(25);
    expect(await anna.post('/focusPomodoro/startNext', { tappedAt })).toMatchObject({ isSuccess: true });
    await anna.post('/focusPomodoro/success');
    expect(anna.member.currentActivity?.rewards?.[0]).toEqual(developTime(3000));
  });

  it.each([
    ['before the round was over', 10, 25],
    ['while the request waited for a network', 30, 30],
    ['by a clock that is ahead', 90, 60],
  ])('counts a break that the player saw begin %s', async (_, seen, counted) => {
    const start = game.time;
    await anna.post('/focusPomodoro/start', { focusDuration: 1500, restDuration: 300, pomodoroCount: 2 });
    pass(60);
    await anna.post('/focusPomodoro/success', { restsSince: start + seen * 60_000 });
    const { pomodoroStatus, start: beganAt = '' } = anna.member.currentActivity ?? {};
    expect([pomodoroStatus, Math.round((Date.parse(beganAt) - start) / 60_000)]).toEqual(['rest', counted]);
  });

  it('is the only one; a client that is out of step learns how it stands', async () => {
    await anna.post('/focusStopwatch/start', { easyMode: true });
    const known = anna.member.currentActivity;
    anna.member.currentActivity = null;
    expect(await anna.post('/focusSolo/start', { duration: 1800 })).toMatchObject(refused('otherFocusInProgress'));
    expect(anna.member.currentActivity).toEqual(known);
  });

  it('brings finds to those who are strict', async () => {
    for (let n = 0; n < 8; n++) {
      await focus(120, { easyMode: true });
      await claim();
    }
    expect(owned('6')).toBe(0);
    for (let n = 0; n < 8; n++) {
      await focus(120);
      await claim();
    }
    expect(owned('6')).toBeGreaterThan(20); // about one in four of 192
  });

  it('may use the allowed apps four times a day', async () => {
    for (let n = 0; n < 5; n++) {
      const answer = await anna.post('/focusSolo/start', { duration: 300, useWhitelist: true });
      expect(answer.errorCode).toBe(n < 4 ? undefined : REFUSALS.whitelistUsedUp);
      pass(5);
      await anna.post('/focusSolo/success', { useWhitelist: true });
      await claim();
    }
    pass(24 * 60);
    expect(await anna.post('/focusSolo/start', { duration: 300, useWhitelist: true })).toMatchObject({
      isSuccess: true,
    });
  });
});

describe('what stays', () => {
  it('is told by days, months, years and a lifetime', async () => {
    await focus(30);
    await claim('2');
    await focus(25, { easyMode: true });
    await claim('77'); // a tag that nobody knows any more
    pass(24 * 60);
    await anna.post('/focusStopwatch/start', {});
    pass(40);
    await anna.post('/focusStopwatch/success', { duration: 2400 });
    await anna.post('/focusStopwatch/claimRewards', { tagId: '2' });

    const solo = { focusSoloSuccessTimes: 1, focusSoloSuccessDuration: 1800 };
    const easy = { focusSoloEasySuccessTimes: 1, focusSoloEasySuccessDuration: 1500 };
    const watch = { focusStopwatchSuccessTimes: 1, focusStopwatchSuccessDuration: 2400 };
    const days = await anna.post('/historyDay/getMultiple', { dates: ['2027-01-05', '2027-01-06', '2027-01-04'] });
    expect(days.data).toMatchObject({
      historyDays: [
        { date: '2027-01-05', ...watch, tagDuration: { 2: 2400 } },
        { date: '2027-01-04', ...solo, ...easy, tagDuration: { 0: 1500, 2: 1800 } },
      ],
    });
    const month = await anna.post('/historyMonth/get', { date: '2027-01' });
    const january = { ...solo, ...easy, ...watch, tagDuration: { 0: 1500, 2: 4200 } };
    expect(month.data).toMatchObject({
      historyMonth: { activity: { '04': { ...solo, ...easy }, '05': watch }, ...january },
    });
    const year = await anna.post('/historyMonth/getMultipleByYear', { date: '2027' });
    expect(year.data).toMatchObject({ historyMonths: [january] });
    const all = { totalActivityDays: 2, focusStreakDaysMax: 2, ...solo, ...easy, ...watch };
    expect((await anna.post('/historyLifetime/get')).data).toMatchObject({ historyLifetime: all });
    expect((await anna.post('/historyMonth/get', { date: '2026-12' })).data).toEqual({});
    expect(await anna.post('/historyDay/getMultiple', { dates: ['2027-02-30'] })).toMatchObject(
      refused('invalidRequest'),
    );
  });

  it('completes a day of the plan with half an hour, and the week with the third', async () => {
    for (const day of [1, 2, 3]) {
      await focus(20);
      await claim();
      expect(Object.keys(anna.member.trainingPlan?.rewards ?? {})).toHaveLength(day - 1);
      await focus(20);
      await claim();
      expect(anna.member.trainingPlan).toMatchObject({ todayFocused: 2400, streakWeek: day === 3 ? 1 : 0 });
      pass(24 * 60 - 40);
    }
    expect(anna.member.focusStreakDays).toBe(3);
  });

  /** Minutes, UTC minus the local time. */
  const places = { Berlin: -60, 'Berlin in summer': -120, London: 0, Tokyo: -540, 'New York': 300, 'Los Angeles': 480 };
  type Place = keyof typeof places;
  type Filed = [date: string, minutes: number, startTime: string, endTime: string];
  it.each<[at: string, begins: Place, hoursLater: number, claims: Place, filed: Filed[], pause?: [number, number]]>([
    ['2027-01-13T22:00Z', 'Berlin', 0, 'Berlin', [['2027-01-13', 60, '23:00', '24:00']]],
    [
      ...(['2027-01-13T22:40Z', 'Berlin', 0, 'Berlin'] as const),
      [
        ['2027-01-13', 20, '23:40', '24:00'],
        ['2027-01-14', 40, '00:00', '00:40'],
      ],
    ],
    [
      ...(['2027-01-13T20:00Z', 'Berlin', 0, 'Berlin'] as const),
      [
        ['2027-01-13', 15, '21:00', '21:15'],
        ['2027-01-14', 45, '07:15', '08:00'],
      ],
      [15, 615],
    ],
    ['2027-03-27T21:30Z', 'Berlin', 9, 'Berlin in summer', [['2027-03-27', 60, '22:30', '23:30']]],
    ['2027-10-30T22:10Z', 'Berlin in summer', 9, 'Berlin', [['2027-10-31', 60, '00:10', '01:10']]],
    ['2027-01-14T00:30Z', 'New York', 9, 'London', [['2027-01-13', 60, '19:30', '20:30']]],
    ['2027-01-13T23:00Z', 'Tokyo', 12, 'Los Angeles', [['2027-01-14', 60, '08:00', '09:00']]],
    ['2027-01-13T15:30Z', 'London', 0, 'Tokyo', [['2027-01-14', 60, '15:30', '01:30']]],
  ])('belongs to the days that the player saw: at %s in %s, claimed %d h later in %s', async (...story) => {
    const [at, begins, hoursLater, claims, filed, pause] = story;
    const travel = (place: Place) =>
      anna.change(({ account }) => {
        account.timeOffset = places[place];
      });
    const start = Date.parse(at);
    game.time = start;
    await travel(begins);
    await anna.post('/focusSolo/start', { duration: 3600 });
    const [pausedAt, resumedAt] = pause ?? [0, 0];
    pass(60 + resumedAt - pausedAt + hoursLater * 60);
    await travel(claims);
    const pauses = pause && [pause.map((minute) => start + minute * MINUTE)];
    await anna.post('/focusSolo/success', pause && { pausedDuration: 60 * (resumedAt - pausedAt), pauses });
    await claim('2');

    const month = await anna.post('/historyDay/getMultiple', {
      dates: Array.from({ length: 3 }, (_, i) =>
        new Date(start + (i - 1) * 24 * 60 * MINUTE).toISOString().slice(0, 10),
      ),
    });
    expect(month.data?.historyDays).toEqual(
      filed.map(([date, minutes, startTime, endTime], i) => ({
        date,
        activity: [{ startTime, endTime, duration: minutes * 60, tagId: '2' }],
        tagDuration: { 2: minutes * 60 },
        focusSoloSuccessDuration: minutes * 60,
        ...(i === filed.length - 1 && { focusSoloSuccessTimes: 1 }),
      })),
    );
    expect(anna.member.focusStreakDays).toBe(filed.length);
  });

  it('keeps both streaks when the last session of a week is claimed after midnight', async () => {
    const gems = owned('1');
    game.time = Date.UTC(2027, 0, 8, 12);
    for (let day = 0; day < 2; day++) {
      await focus(30);
      await claim();
      pass(24 * 60 - 30);
    }
    game.time = Date.UTC(2027, 0, 10, 23, 20);
    await focus(30);
    game.time = Date.UTC(2027, 0, 11, 7);
    await anna.post('/member/refresh');
    await claim();
    expect(anna.member.trainingPlan).toMatchObject({ streakWeek: 1, rewards: {}, todayFocused: 0 });
    expect(anna.member.focusStreakDays).toBe(3);
    expect(owned('1')).toBe(gems + 3 * 10 + 5); // nothing is left to claim of that week, and nothing lost
  });
});

it('lets players add tags, whose ids never come again', async () => {
  const look = { tagName: '  Piano  ', tagColor: '#ED6676' };
  await anna.post('/tag/add', look);
  expect(anna.member.tag['9']).toEqual({ name: 'Piano', color: '#ED6676' });
  expect(await anna.post('/tag/add', { ...look, tagColor: '#ed6676' })).toMatchObject(refused('invalidTag'));
  expect(await anna.post('/tag/delete', { tagId: '9' })).toMatchObject({ data: { removeFields: ['member.tag.9'] } });
  const answer = await anna.post('/tag/delete', { tagId: '8' });
  expect([answer.errorCode, answer.data]).toEqual([REFUSALS.defaultTagStays, undefined]);
  await anna.post('/tag/add', look);
  expect(Object.keys(anna.member.tag)).toEqual(['1', '2', '3', '4', '5', '6', '7', '8', '10']);
});

it('takes over what was focused in the companion app, once', async () => {
  expect(await anna.post('/focusSyncVeltari/success')).toMatchObject(refused('companionNotConnected'));
  await anna.change(({ member, account }) => {
    member.account.veltari = 'anna';
    account.companionFocus = 1200;
  });
  const before = anna.own.processTime;
  await anna.post('/focusSyncVeltari/success');
  await anna.post('/focusSyncVeltari/claimRewards');
  expect(anna.own.processTime).toBe(before + 20 * MINUTE);
  expect(await anna.post('/focusSyncVeltari/success')).toMatchObject(refused('noNewFocusTime'));
});
