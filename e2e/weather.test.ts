import type { Script } from 'node:vm';
import { beforeAll, expect, it } from 'vitest';
import type { Edition } from '../content/tables/read';
import { beginSession, changeStrictness, deeds, getPresent, reachGoal } from './weather/deeds';
import { compileApp } from './weather/device';
import { clearUp, live } from './weather/life';
import { HOUR, MINUTE, Owner, SECOND } from './weather/owner';

const LONG = 300_000;
let app: Script;
beforeAll(async () => {
  app = await compileApp();
}, LONG);

/** A story of his own for each test. */
async function tell(edition: Edition, story: (owner: Owner) => Promise<void>, start?: string) {
  const owner = await Owner.settle(app, { edition, start });
  await owner.tell(() => story(owner));
}

/** More of them: `npx tsx e2e/weather.ts`. One that went wrong may join these. */
it.each<[Edition, number]>([
  ['game', 1],
  ['game', 2],
  ['focus', 1],
  ['focus', 2],
])('the %s edition stays sound in all weathers: life %i', (edition, life) => live(app, edition, life), LONG);

/** The app is closed and opened again, or the phone sleeps. */
const WAYS_BACK = [
  async (owner: Owner) => {
    owner.close();
    await owner.device.pass(3 * HOUR, HOUR);
    await owner.open();
  },
  (owner: Owner) => owner.sleep(2 * MINUTE, true),
  (owner: Owner) => owner.sleep(24 * HOUR, true),
];
const whatIsNew = (owner: Owner, known: number) => new Set(owner.news.slice(known).map(({ of }) => of));

it.each<[string, (owner: Owner) => unknown, (owner: Owner) => Promise<unknown>]>([
  ['all is well', () => {}, async () => {}],
  ['the first answers get lost', ({ device }) => device.luck.push('no answer', 'no answer'), async () => {}],
  ['the app is closed over the first popup', () => {}, closeOverPopup],
])(
  'who comes back is told once of absence, present, goal and age when %s',
  (_, before, after) =>
    tell('game', async (owner) => {
      for (const comeBack of WAYS_BACK) {
        const known = owner.news.length;
        await getPresent(owner);
        await reachGoal(owner);
        await reachGoal(owner);
        before(owner);
        await comeBack(owner);
        await after(owner);
        await clearUp(owner);
        expect([...whatIsNew(owner, known)]).toEqual(expect.arrayContaining(['absence', 'present', 'goal']));
      }
      expect(owner.news).toContainEqual({ of: 'age', what: 'Bronze Age' });
    }),
  LONG,
);

async function closeOverPopup(owner: Owner) {
  while (owner.isHeld || owner.page === 'CampaignPage') await owner.device.pass(SECOND / 5);
  owner.close();
  await owner.open();
}

async function focus(owner: Owner, kind: 'Countdown' | 'Pomodoro') {
  await beginSession(owner, kind);
  await owner.pass(26 * MINUTE, 5 * SECOND);
}

it.each<[string, (owner: Owner) => Promise<unknown>]>([
  ['nothing begun', async () => {}],
  ['a countdown', (owner) => beginSession(owner, 'Countdown')],
  [
    'a strict countdown',
    async (owner) => {
      await changeStrictness(owner);
      await owner.comeHome();
      await beginSession(owner, 'Countdown');
    },
  ],
  ['a break between two rounds', (owner) => focus(owner, 'Pomodoro')],
  ['a result to be claimed', (owner) => focus(owner, 'Countdown')],
  ['a result that was claimed', (owner) => focus(owner, 'Countdown').then(() => owner.comeHome())],
  ['the town open', (owner) => owner.tap('Town')],
])(
  'who left the app with %s finds his town as it is, and is told once of goal and age',
  (_, leave) =>
    tell('focus', async (owner) => {
      for (const comeBack of WAYS_BACK) {
        const known = owner.news.length;
        await deeds.town['clears a plot']?.(owner);
        await owner.tap('Focus');
        await owner.comeHome();
        await leave(owner);
        await reachGoal(owner);
        await reachGoal(owner);
        await comeBack(owner);
        await clearUp(owner);
        expect(whatIsNew(owner, known)).toContain('goal');
      }
      expect(owner.news).toContainEqual({ of: 'age', what: 'Bronze Age' });
    }),
  LONG,
);

it.each(['Town', 'Focus'])(
  'from where "%s" leads away, a session begun and ended elsewhere leaves a way on',
  (way) =>
    tell('focus', async (owner) => {
      const tablet = await owner.game.join('owner');
      if (way === 'Town') await owner.tap('Focus');
      await owner.comeHome();
      await tablet.post('/focusSolo/start', { duration: 300, easyMode: true });
      await owner.tap(way);
      await clearUp(owner);
      await tablet.post('/focusSolo/start', { duration: 300, easyMode: true });
      await owner.pass(10 * MINUTE, SECOND);
      await tablet.post('/focusSolo/success');
      await owner.sleep(HOUR, true);
      await clearUp(owner);
    }),
  LONG,
);

it(
  'the season pass can be left on the evening of a day with 25 hours',
  () =>
    tell(
      'game',
      async (owner) => {
        const { vlt, PageID } = owner.device.inside.quillmoor;
        vlt.ui.open(PageID.PassPage);
        await owner.pass(10 * SECOND);
        await clearUp(owner);
      },
      '2027-10-31T22:20Z',
    ),
  LONG,
);

it.each([
  ['2027-03-27T22:05Z', 'Europe/Berlin', 'Europe/Berlin'],
  ['2027-10-30T22:10Z', 'Europe/Berlin', 'Europe/Berlin'],
  ['2027-09-25T11:05Z', 'Pacific/Auckland', 'Pacific/Auckland'],
  ['2027-01-05T01:00Z', 'America/New_York', 'Europe/London'],
  ['2027-01-04T23:00Z', 'Asia/Tokyo', 'America/Los_Angeles'],
])(
  'what was focused from %s on in %s, and claimed in %s in the morning, stands under its day',
  (start, from, to) =>
    tell(
      'focus',
      async (owner) => {
        owner.travel(from);
        await owner.tap('Focus');
        await owner.comeHome();
        await focus(owner, 'Countdown');
        await owner.sleep(9 * HOUR, true);
        owner.travel(to);
        await clearUp(owner);
      },
      start,
    ),
  LONG,
);
