import { afterAll, beforeAll, expect, it } from 'vitest';
import { developTime } from '../../rules/items';
import { StorageItemKey } from '../core/StorageItemKey';
import { vlt } from '../framework/vlt';
import { Phone } from '../testing/phone';
import { TimeUtil } from '../toolkit/TimeUtil';
import { FocusController } from './FocusController';
import { FocusTimingController } from './FocusTimingController';
import { FocusTomatoController } from './FocusTomatoController';

process.env.TZ = 'Europe/Berlin';
const MINUTE = 60_000;

let phone: Phone;
beforeAll(async () => {
  phone = await Phone.start();
}, 60_000);
afterAll(() => phone.stop());

const kinds = {
  countdown: () => FocusController.handleFocusSoloStart(1500),
  stopwatch: () => FocusTimingController.handleFocusTimingStart(),
  /** Two phases of 25 minutes, 5 minutes of rest. */
  pomodoro() {
    FocusTomatoController.setConfigTomatoTimes(2);
    FocusTomatoController.handleFocusTomatoStart(1500);
  },
  elsewhere: () => phone.tablet.post('/focusSolo/start', { duration: 1500 }),
  /** The app is closed before the answer is there. */
  async unanswered() {
    phone.setNetwork('losing answers');
    FocusController.handleFocusSoloStart(1500);
    await phone.settle();
    phone.setNetwork('up');
    await phone.open();
  },
};

const deeds: Record<string, () => unknown> = {
  leave: () => phone.leave(),
  return: () => phone.comeBack(),
  lock: () => phone.lock(),
  freeze: () => phone.freeze(),
  thaw: () => phone.thaw(),
  die: () => phone.freeze(),
  open: () => phone.open(),
  'clock +60': () => phone.setClock(60),
  'clock -60': () => phone.setClock(-60),
  'clock 0': () => phone.setClock(0),
  offline: () => phone.setNetwork('down'),
  'answers lost': () => phone.setNetwork('losing answers'),
  online: () => phone.setNetwork('up'),
  'new release': () => phone.setNetwork('to a new release'),
  pause: () => FocusController.pause(),
  resume: () => FocusController.resume(),
  'return and resume': () => {
    phone.comeBack();
    FocusController.resume(); // before the server has said what time it is
  },
  'return to a slow server': () => {
    phone.comeBack();
    return phone.waitUntil(phone.now + 1000);
  },
  'return and doze off': () => {
    phone.doze(10); // the answer lies there until it wakes up
    phone.comeBack();
  },
  quit: () => void FocusController.trainSuccess(),
  revive: () => FocusController.trainRevive(),
  next: () => void FocusTomatoController.focusPomodoroStartNext(),
  'quit rest': () => FocusController.trainGiveUp(),
  'tablet quits': () => phone.tablet.post('/focusSolo/success', { duration: 600 }),
  'tablet ends the round': () => phone.tablet.post('/focusPomodoro/success'),
};

interface More {
  /** Of the start, on the member's clock. */
  at?: string;
  /** As the history tells them. */
  times?: Times;
  /** Where it is not only that of the start. */
  days?: Record<string, [minutes: number, ...Times]>;
}
type Times = [start: string, end: string];
type Story = [
  name: string,
  kind: keyof typeof kinds,
  mode: 'strict' | 'easy',
  /** What happens in the minutes after the start. */
  events: string,
  /** How the session then stands at that minute. */
  end: string,
  /** Minutes that the history has once everything is ended and claimed. */
  credit: number,
  more?: More,
];

/** All of the 20 seconds that are allowed, and one more until the answer is there. */
const LATE = `10 leave, ${10 + 20 / 60} return to a slow server`;

const stories: Story[] = [
  ['runs its course', 'countdown', 'strict', '', '25.1 SUCCESS', 25],
  ['quits', 'countdown', 'easy', '10 quit', '11 SUCCESS', 10],
  ['quits too early to count', 'countdown', 'easy', '4 quit', '5 over', 0],
  ['the app dies', 'countdown', 'easy', '10 die, 20 open', '25.1 SUCCESS', 25],
  ['the app dies, and what was reached stays', 'countdown', 'strict', '10 die, 20 open', '20.1 FAIL_CAN_REVIVE', 10],
  ['the app dies for a moment', 'countdown', 'strict', '10 die, 10.2 open', '25.1 SUCCESS', 25],
  ['is left for a moment', 'countdown', 'strict', '10 leave, 10.3 return', '25.1 SUCCESS', 25],
  ['is left for a moment, and the server takes its time', 'countdown', 'strict', LATE, '25.1 SUCCESS', 25],
  ['is left for long', 'countdown', 'strict', '10 leave, 20 return', '21 FAIL_CAN_REVIVE', 10],
  ['is left and revived', 'countdown', 'strict', '10 leave, 20 return, 21 revive', '36.1 SUCCESS', 25],
  ['sleeps over its end', 'countdown', 'easy', '20 leave, 300 return', '300.2 SUCCESS', 25],
  ['sleeps while the server answers', 'countdown', 'easy', '5 leave, 6 return and doze off', '25.1 SUCCESS', 25],
  ['lies locked over its end', 'countdown', 'strict', '20 lock, 300 return', '300.2 SUCCESS', 25],
  ['freezes without a word', 'countdown', 'strict', '20 freeze, 300 thaw', '300.2 SUCCESS', 25],
  ['clock ahead', 'countdown', 'strict', '5 clock +60, 10 quit, 11 clock 0', '12 SUCCESS', 10],
  ['clock ahead to the end', 'countdown', 'easy', '5 clock +60, 25.2 clock 0', '26 SUCCESS', 25],
  ['clock behind', 'countdown', 'easy', '5 clock -60, 25.2 clock 0', '26 SUCCESS', 25],
  ['clock behind, nobody to ask', 'stopwatch', 'easy', '5 offline, 6 clock -60, 47 online, 47 quit', '48 SUCCESS', 47],
  ['clock set while away', 'countdown', 'strict', '9 leave, 9.1 clock +60, 9.2 return, 26 clock 0', '26.1 SUCCESS', 25],
  [
    'no network at the end',
    'countdown',
    'easy',
    '20 offline, 50 online',
    '52 SUCCESS',
    25,
    { times: ['10:00', '10:25'] },
  ],
  [
    'quits in a tunnel and dies there',
    'countdown',
    'easy',
    '9 offline, 10 quit, 11 die, 60 online, 60 open',
    '61 SUCCESS',
    10,
  ],
  [
    'quits in a tunnel, and a new release waits at its end',
    'stopwatch',
    'easy',
    '9 offline, 10 quit, 20 new release, 30 online, 30 open',
    '31 SUCCESS',
    10,
  ],
  ['hears of its end at once', 'countdown', 'easy', '20 answers lost, 25.01 online', '25.05 SUCCESS', 25],
  ['its answer gets lost', 'countdown', 'easy', '20 answers lost, 30 online', '32 SUCCESS', 25],
  ['pauses and dies in the pause', 'countdown', 'strict', '10 pause, 12 die, 30 open, 40 resume', '55.1 SUCCESS', 25],
  ['is left in a pause', 'countdown', 'strict', '10 pause, 11 leave, 20 return and resume', '35.1 SUCCESS', 25],
  ['stops', 'stopwatch', 'strict', '47 quit', '48 SUCCESS', 47],
  [
    'runs for as long as it may, and is paused then',
    ...([
      'stopwatch',
      'easy',
      '1 leave, 499 return, 500 pause, 501 leave, 550 return and resume',
      '551 PROGRESS',
      480,
    ] as const),
    { times: ['10:00', '18:00'] },
  ],
  ['is left running', 'stopwatch', 'strict', '30 leave, 90 return', '91 FAIL_CAN_REVIVE', 30],
  [
    'is paused too late',
    'countdown',
    'strict',
    '10 leave, 11 offline, 12 return, 13 pause, 20 online',
    '25 FAIL_CAN_REVIVE',
    10,
  ],
  ['goes on without a network', 'pomodoro', 'strict', '26 offline, 30 next, 40 online', '55.1 SUCCESS', 50],
  [
    'goes on, is quit and dies without a network',
    'pomodoro',
    'easy',
    '26 offline, 30 next, 42 quit, 43 die, 60 online, 60 open',
    '61 SUCCESS',
    37,
  ],
  [
    'goes on without a network and is left',
    'pomodoro',
    'strict',
    '26 offline, 30 next, 40 leave, 45 return, 50 online',
    '52 FAIL_CAN_REVIVE',
    35,
  ],
  [
    'goes on without a network and is paused',
    'pomodoro',
    'strict',
    '26 offline, 30 next, 40 pause, 50 resume, 60 online',
    '65.1 SUCCESS',
    50,
  ],
  ['has two phases without a network', 'pomodoro', 'strict', '20 offline, 30 next, 70 online', '72 SUCCESS', 50],
  [
    'has two phases and dies without a network',
    ...(['pomodoro', 'easy', '20 offline, 30 next, 40 die, 50 online, 50 open', '55.1 SUCCESS', 50] as const),
  ],
  [
    'has two phases without a network, while the tablet hears of the first alone',
    ...(['pomodoro', 'strict', '20 offline, 26 tablet ends the round, 30 next, 70 online', '72 SUCCESS', 50] as const),
  ],
  ['overstays its break without a network', 'pomodoro', 'strict', '20 offline, 40 online', '42 FAIL_CANNOT_REVIVE', 25],
  ['has two phases', 'pomodoro', 'strict', '30 next', '55.1 SUCCESS', 50],
  ['waits for the player', 'pomodoro', 'easy', '90 next', '115.1 SUCCESS', 50],
  ['waits only so long', 'pomodoro', 'strict', '', '33 FAIL_CANNOT_REVIVE', 25],
  ['ends with the rest, and is praised', 'pomodoro', 'strict', '27 quit rest', '27.1 SUCCESS', 25],
  ['the tablet ends it', 'countdown', 'strict', '10 tablet quits', '26 SUCCESS', 10],
  ['is kept here, though nobody here has heard of its start', 'unanswered', 'strict', '', '25.1 SUCCESS', 25],
  ['is left, though nobody has heard', 'unanswered', 'strict', '5 leave, 15 return', '16 FAIL_CAN_REVIVE', 5],
  ['is kept by the tablet', 'elsewhere', 'strict', '1 open, 5 leave, 15 return', '16 PROGRESS', 16],
  [
    'past midnight',
    'countdown',
    'easy',
    '',
    '25.1 SUCCESS',
    25,
    {
      at: '2027-03-14T23:50',
      days: { '2027-03-14': [10, '23:50', '24:00'], '2027-03-15': [15, '00:00', '00:15'] },
    },
  ],
  [
    'over before midnight, heard of in the morning',
    ...(['countdown', 'easy', '20 leave, 500 open', '500.2 SUCCESS', 25] as const),
    { at: '2027-03-15T23:30', times: ['23:30', '23:55'] },
  ],
  [
    'clocks go forward',
    ...(['countdown', 'strict', '', '25.1 SUCCESS', 25] as const),
    { at: '2027-03-28T01:50', times: ['01:50', '03:15'] },
  ],
  [
    'clocks go back',
    ...(['countdown', 'strict', '', '25.1 SUCCESS', 25] as const),
    { at: '2027-10-31T00:50:00Z', times: ['02:50', '02:15'] },
  ],
  [
    'is paused for three weeks',
    ...(['countdown', 'easy', '10 pause, 12 die, 30250 open, 30255 resume', '30270.1 SUCCESS', 25] as const),
    {
      at: '2027-11-02T09:00:30',
      days: { '2027-11-02': [10, '09:00', '09:10'], '2027-11-12': [0, '', ''], '2027-11-23': [15, '09:15', '09:30'] },
    },
  ],
];

async function live(events: string, start: number) {
  for (const event of events.split(', ').filter(Boolean)) {
    const [minute = '', ...deed] = event.split(' ');
    await phone.waitUntil(start + Number(minute) * MINUTE);
    const act = deeds[deed.join(' ')];
    if (!act) throw new Error(`nobody knows how to ${deed.join(' ')}`);
    await act();
    await phone.settle();
  }
}

/** As the player would do it. */
async function conclude() {
  const { activity } = phone;
  if (activity?.pomodoroStatus === 'rest') await FocusController.trainGiveUp();
  else if (activity && activity.status !== 'SUCCESS') {
    await FocusController.trainSuccess(activity.status.startsWith('FAIL'));
  }
  if (phone.activity) await FocusController.claimReward();
  expect(phone.activity).toBeNull();
}

let day = 4;
it.each(stories)('%s: a %s (%s) with %j', async (_name, kind, mode, events, end, credit, more = {}) => {
  day += 1;
  await phone.travelTo(new Date(more.at ?? Date.UTC(2027, 0, day, 9)));
  vlt.storage.set(StorageItemKey.FOCUS_HARD_MODE, mode === 'strict');
  await kinds[kind]();
  await phone.settle();
  const start = phone.now;
  await live(events, start);
  const [minute, state] = end.split(' ');
  await phone.waitUntil(start + Number(minute) * MINUTE);
  expect(phone.activity?.status ?? 'over').toBe(state);
  await conclude();

  const { times, days = { [TimeUtil.toDayString(new Date(start))]: [credit, ...(times ?? [])] } } = more;
  for (const [date, [minutes, ...clock]] of Object.entries(days)) {
    const session = (await phone.getDay(date))?.activity.at(-1);
    expect(Math.abs((session?.duration ?? 0) - minutes * 60)).toBeLessThanOrEqual(2);
    if (clock.length) expect([session?.startTime ?? '', session?.endTime ?? '']).toEqual(clock);
  }
});

it('counts a countdown to its last second, wherever between two ticks it began', async () => {
  await phone.travelTo(new Date(Date.UTC(2027, 11, 1, 9)));
  vlt.storage.set(StorageItemKey.FOCUS_HARD_MODE, false);
  kinds.countdown();
  await phone.settle();
  const start = phone.now;
  await phone.waitUntil(start + 400);
  await phone.waitUntil(start + 26 * MINUTE);
  expect(phone.activity?.rewards).toContainEqual(developTime(1500));
  await conclude();
});

it('counts the rounds of which an app of an earlier release could not tell the server', async () => {
  const start = Date.UTC(2027, 11, 2, 9);
  const at = (minutes: number) => start + minutes * MINUTE;
  await phone.travelTo(new Date(start));
  phone.tablet.tells = { version: '1.7.0' };
  const plan = { focusDuration: 1500, restDuration: 300, pomodoroCount: 4, easyMode: true };
  await phone.tablet.post('/focusPomodoro/start', plan);
  const letters = [
    { path: '/focusPomodoro/success', body: { restsSince: at(25) }, about: at(0), at: at(25) },
    { path: '/focusPomodoro/startNext', body: { tappedAt: at(30) }, about: at(25), at: at(30) },
    { path: '/focusPomodoro/success', body: { duration: 600 }, about: at(30), at: at(40) },
  ].map((letter) => ({ ...letter, about: `focusPomodoro ${letter.about} PROGRESS` }));
  vlt.storage.set(StorageItemKey.FOCUS_UNDELIVERED, letters);
  await phone.travelTo(new Date(at(90)));
  await phone.waitUntil(at(91));
  expect(phone.activity?.rewards).toEqual([developTime(2100)]);
  await conclude();
});

it('keeps what waits for a network in words that an earlier release knows, should the host go back to one', async () => {
  await phone.travelTo(new Date(Date.UTC(2027, 11, 3, 9)));
  kinds.countdown();
  await phone.settle();
  phone.setNetwork('down');
  await phone.waitUntil(phone.now + 10 * MINUTE);
  void FocusController.trainSuccess();
  const about = `focusSolo ${Date.parse(phone.activity?.start ?? '')} PROGRESS`;
  expect(vlt.storage.getJson(StorageItemKey.FOCUS_UNDELIVERED, [])).toMatchObject([{ about }]);
  phone.setNetwork('up');
  await phone.waitUntil(phone.now + 2 * MINUTE);
  await conclude();
});
