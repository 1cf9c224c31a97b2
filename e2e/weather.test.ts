import { resolve } from 'node:path';
import type { Script } from 'node:vm';
import { beforeAll, expect, it, vi } from 'vitest';
import type { Edition } from '../content/tables/read';
import { development } from '../rules/items';
import { owe } from '../server/absence';
import { NEWS } from '../server/state';
import { ALONE, play } from '../server/testing/play';
import { beginSession, changeStrictness, deeds, getPresent, reachGoal, tryInVain, wishes } from './weather/deeds';
import { compileApp, Device } from './weather/device';
import { clearUp, live } from './weather/life';
import { HOUR, MINUTE, Owner, SECOND, type Step } from './weather/owner';

vi.setConfig({ testTimeout: 300_000, hookTimeout: 300_000 }); // the machine may be busy
let app: Script;
beforeAll(async () => {
  app = await compileApp();
});

/** Somebody lives through it, then all promises are held against what has become of him. */
async function tell(edition: Edition, story: Step, start?: string) {
  const owner = await Owner.settle(app, { edition, start });
  await owner.tell(async () => {
    await story(owner);
    await clearUp(owner);
  });
}

/** More of them: `npx tsx e2e/weather.ts`. One that went wrong may join these. */
it.each<[Edition, number]>([
  ['game', 1],
  ['game', 2],
  ['focus', 1],
  ['focus', 2],
])('the %s edition stays sound in all weathers: life %i', (edition, life) => live(app, edition, life));

/** The app is closed and opened again, or the phone sleeps. */
const WAYS_BACK: Step[] = [
  async (owner) => {
    owner.close();
    await owner.sleep(3 * HOUR, true);
    await owner.open();
  },
  (owner) => owner.sleep(2 * MINUTE, true),
  (owner) => owner.sleep(24 * HOUR, true),
];
const newsSince = (owner: Owner, known: number) => owner.news.slice(known).map(({ of }) => of);

it.each<[string, before: (owner: Owner) => unknown, after: Step]>([
  ['all is well', () => {}, async () => {}],
  ['the first answers get lost', ({ device }) => device.luck.push('no answer', 'no answer'), async () => {}],
  [
    'the app is closed over the first popup',
    () => {},
    async (owner) => {
      while (owner.isHeld || owner.page === 'CampaignPage') await owner.device.pass(SECOND / 5);
      owner.close();
      await owner.open();
    },
  ],
])('who comes back is told once of absence, present, goal and age when %s', (_, before, after) =>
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
      expect(newsSince(owner, known)).toEqual(expect.arrayContaining(['absence', 'present', 'goal']));
    }
    expect(owner.news).toContainEqual(expect.objectContaining({ of: 'age', what: 'Bronze Age' }));
  }),
);

/** An hour: his people get on with what he has marked. */
async function focus(owner: Owner) {
  await beginSession(owner, 'Countdown');
  await owner.pass(61 * MINUTE, 10 * SECOND);
}

it.each<[string, leave: Step]>([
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
  [
    'a break between two rounds',
    async (owner) => {
      await beginSession(owner, 'Pomodoro');
      await owner.pass(26 * MINUTE, 10 * SECOND);
    },
  ],
  ['a result to be claimed', focus],
  [
    'a result that was claimed',
    async (owner) => {
      await focus(owner);
      await owner.comeHome();
    },
  ],
  ['the town open', (owner) => owner.tap('Town')],
])('who left the app with %s finds his town as it is, and is told once of goal and age', (_, leave) =>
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
      expect(newsSince(owner, known)).toContain('goal');
    }
    expect(owner.news).toContainEqual(expect.objectContaining({ of: 'age', what: 'Bronze Age' }));
  }),
);

it.each(NEWS)('what %s tells is shown, and owed no longer once it was read', async (news) => {
  const owner = await Owner.settle(app, { edition: 'game' });
  await owner.tell(async () => {
    await owner.mate.change((state) => owe(state.of(owner.id), news, 600, [development(50)]));
    await owner.comeHome(10);
    const { campaign } = await owner.getRecords();
    expect(campaign.member[owner.id]).not.toHaveProperty(news);
  });
});

it.each(NEWS)('what %s tells is put away when it was read on another device', (news) =>
  tell('game', async (owner) => {
    await owner.mate.change((state) => owe(state.of(owner.id), news, 600, [development(50)]));
    while (owner.page === 'CampaignPage') await owner.device.pass(SECOND);
    const tablet = await owner.game.join('owner');
    tablet.tells = { read: String(tablet.own[news]?.at) };
    await tablet.post('/campaign/refresh');
    await owner.sleep(MINUTE / 2, true);
    await owner.device.pass(10 * SECOND);
    expect(owner.page).toBe('CampaignPage');
  }),
);

it('news that have only just come are not put away by a tap that was meant for the menu below', () =>
  tell('game', async (owner) => {
    await getPresent(owner);
    while (owner.page !== 'TimeJumpResultView') await owner.device.pass(SECOND / 20);
    await owner.device.tap({ x: 187, y: 603 }, 20); // its "OK" lies over the menu
    expect(owner.page).toBe('TimeJumpResultView');
  }));

it('who focuses while his mate jumps through time is told of his share afterwards', () =>
  tell('focus', async (owner) => {
    await owner.tap('Focus');
    await owner.comeHome();
    await beginSession(owner, 'Countdown');
    await getPresent(owner);
    await owner.pass(61 * MINUTE, 10 * SECOND);
  }));

it('who has left the team while the app was closed is named at the next start', () =>
  tell('game', async (owner) => {
    const { mate } = owner;
    await reachGoal(owner);
    await owner.comeHome(9);
    owner.close();
    await mate.post('/campaign/claimAllQuestRewards');
    expect(await mate.post('/campaign/create', { setting: ALONE })).toMatchObject({ isSuccess: true });
    await owner.open();
    let read = 0;
    for (let passed = 0; passed < 20 * SECOND; passed += SECOND / 5) {
      await owner.device.pass(SECOND / 5);
      const words = owner.page && owner.page !== 'LoadingPage' ? owner.device.inside.eyes.read() : [];
      if (words.includes(`No longer in your team: ${mate.member.userName}`)) read += SECOND / 5;
    }
    expect(read).toBeGreaterThan(1.5 * SECOND);
  }));

it.each(['Town', 'Focus'])('a session begun and ended elsewhere leaves a way on, also while he goes to "%s"', (way) =>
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
  }),
);

it('a strict session that was left in one tab is broken off, though another tab slept and knew nothing of it', () =>
  tell('focus', async (owner) => {
    owner.other = new Device(owner.game, app, 'tab', owner.device.store);
    for (let tab = 0; tab < 2; tab++) {
      await owner.takeOther('in the pocket');
      await owner.comeHome();
    }
    await owner.tap('Focus');
    await owner.comeHome();
    await changeStrictness(owner);
    await owner.comeHome();
    await beginSession(owner, 'Countdown');
    await owner.pass(5 * MINUTE, SECOND);
    owner.close();
    await owner.sleep(3 * HOUR, true);
    await owner.takeOther('closed');
    await owner.device.pass(10 * SECOND);
    expect((await owner.getRecords()).account.member.currentActivity?.status).toBe('FAIL_CAN_REVIVE');
  }));

it('a session that ends in two windows at once is refused in none', () =>
  tell('focus', async (owner) => {
    owner.other = new Device(owner.game, app, 'tab', owner.device.store);
    await owner.tap('Focus');
    await owner.comeHome();
    await beginSession(owner, 'Countdown');
    await owner.takeOther('on the table');
    await owner.pass(61 * MINUTE, SECOND);
    expect(owner.devices.flatMap(({ posts }) => posts.filter(({ refusal }) => refusal))).toEqual([]);
  }));

it('a session that is paused on another device waits here, too, and goes on with it', () =>
  tell('focus', async (owner) => {
    const phone = await owner.game.join('owner');
    await owner.tap('Focus');
    await owner.comeHome();
    await beginSession(owner, 'Countdown');
    await owner.pass(10 * MINUTE, SECOND);
    const pausedAt = owner.game.time;
    await phone.post('/member/refresh', { pauses: [[pausedAt]] });
    await owner.pass(70 * MINUTE, SECOND);
    expect(owner.device.inside.eyes.find('Resume')).toBeDefined();
    await phone.post('/member/refresh', { pauses: [[pausedAt, owner.game.time]] });
    await owner.pass(40 * MINUTE, SECOND);
    expect(owner.page).toBe('FocusPage');
    await owner.pass(11 * MINUTE, SECOND);
  }));

it.each(['game', 'focus'] as const)(
  'whoever only looks at the %s edition is taken for an onlooker',
  async (edition) => {
    const game = play({ edition, app: resolve('build') });
    game.time = Date.parse('2027-01-04T23:50Z');
    const device = new Device(game, app, 'stranger');
    await device.open();
    await device.pass(20 * MINUTE, SECOND);
    const { shortId = '' } = device.inside.quillmoor.GameContext.getMember() ?? {};
    const asked = new Set(device.posts.map(({ path }) => path));
    device.close();
    const account = await game.store.run((rows) => rows.get('accounts', shortId));
    expect(account?.visit, `what the app sends by itself stands in LOOKS: ${[...asked]}`).toBeDefined();
    await game.stop();
  },
);

async function readPass(owner: Owner) {
  const { vlt, PageID } = owner.device.inside.quillmoor;
  vlt.ui.open(PageID.PassPage);
  await owner.pass(3 * MINUTE, SECOND);
}

/** More than the app asks after. */
const loseAnswers = ({ device }: Owner) => device.luck.push(...Array(6).fill('no answer'));

it.each<[string, Step, 'TimeJumpResultView' | 'ClaimRewardViewLite']>([
  ['tries again, as he was told,', (owner) => owner.tap('TimeJumpPage/jumpBtn'), 'TimeJumpResultView'],
  ['leaves it at that', (owner) => owner.pass(10 * SECOND), 'ClaimRewardViewLite'],
  [
    'closes the app, also over what it tells him then,',
    async (owner) => {
      for (let times = 0; times < 2; times++) {
        owner.close();
        await owner.open();
        await owner.pass(10 * SECOND);
      }
    },
    'ClaimRewardViewLite',
  ],
])('who %s after lost answers pays once and sees what it has brought', (_, goOn, page) =>
  tell('game', async (owner) => {
    await owner.tap('timeJump');
    owner.device.luck.push(...Array(99).fill('no answer'));
    await owner.tap('TimeJumpPage/jumpBtn');
    await owner.pass(10 * SECOND);
    await owner.tap('OK');
    owner.device.clearLine(); // before the app has asked again
    await goOn(owner);
    await owner.pass(2 * SECOND);
    expect(owner.page).toBe(page);
    const { vlt, PageID } = owner.device.inside.quillmoor;
    expect(vlt.ui.getParam(PageID[page])?.args).toHaveProperty('rewards.0');
    const { member } = (await owner.getRecords()).account;
    expect([member.timeJumpTimes, member.currency[1]?.lost]).toEqual([1, 0]);
  }),
);

it('whoever closes the app after lost answers is told of each thing that he has wished for', () =>
  tell('game', async (owner) => {
    for (const wish of Object.keys(wishes)) expect(await tryInVain(owner, wish), wish).toBe(true);
  }));

it('who has bought a larger bag while answers got lost is told so, and sees the price of the next one', () =>
  tell('game', async (owner) => {
    const { eyes, quillmoor } = owner.device.inside;
    quillmoor.vlt.ui.open(quillmoor.PageID.BuildingCapacityView);
    await owner.pass(SECOND);
    const places = quillmoor.GameContext.getMember()?.buildingBagLimit ?? 0;
    loseAnswers(owner);
    await owner.tap('BuildingCapacityView/enlargeBtn');
    await owner.pass(20 * SECOND);
    await owner.tap('OK'); // he was told to try again later
    expect(eyes.read()).toContain('The connection is back, and your last step has worked after all.');
    await owner.tap('OK');
    expect(eyes.read()).toEqual(expect.arrayContaining([String(places + 5), String(places + 10)]));
  }));

it('who taps again just as a late answer comes does not pay twice', () =>
  tell('game', async ({ device }) => {
    const { eyes, quillmoor } = device.inside;
    quillmoor.vlt.ui.open(quillmoor.PageID.CampaignTaskView);
    await device.pass(SECOND);
    const button = eyes.find('CampaignTaskView/refreshBtn');
    if (!button) throw new Error('no button');
    device.delay = 800;
    for (const pause of [600, 300, 900]) {
      await device.tap(button, 20); // the second one while he has to wait
      await device.pass(pause, 20);
    }
    const renewals = device.posts.filter(({ path }) => path === '/campaignCamp/refreshNpcQuest');
    expect(renewals).toHaveLength(1);
  }));

it('a session that began while answers got lost shows itself once the line is back', () =>
  tell('focus', async (owner) => {
    await owner.tap('Focus');
    await owner.comeHome();
    loseAnswers(owner);
    await beginSession(owner, 'Countdown');
    await owner.comeHome(12);
    expect(owner.place).toBe('session');
  }));

it.each<[string, Step, start?: string]>([
  ['reads the season pass for minutes, where the app asks for nothing', readPass],
  ['reads it on the evening of a day with 25 hours', readPass, '2027-10-31T22:20Z'],
  [
    'sets his clock after minutes with the season pass',
    async (owner) => {
      await readPass(owner);
      owner.device.clockError = HOUR;
    },
  ],
  [
    'sets his clock while an answer is on its way',
    async ({ device }) => {
      while (device.posts.at(-1)?.isAnswered) await device.pass(SECOND / 10);
      device.clockError = HOUR;
    },
  ],
  [
    'plays on without a network by a wrong clock',
    async (owner) => {
      owner.device.luck.push(...Array(9).fill('no request'));
      owner.device.clockError = HOUR;
      await owner.pass(10 * SECOND); // within a minute, the time in which houses earn
    },
  ],
  [
    'has a mate who jumps again before the first present is read',
    async (owner) => {
      for (let jump = 0; jump < 3; jump++) {
        await getPresent(owner);
        await owner.device.pass(10 * SECOND);
      }
    },
  ],
  [
    'has a mate who jumps again while he reads of the first present',
    async (owner) => {
      await getPresent(owner);
      while (owner.page !== 'TimeJumpResultView') await owner.device.pass(SECOND);
      await getPresent(owner);
      await owner.device.pass(10 * SECOND);
    },
  ],
  [
    'hears of a present by an answer that was on its way while he read of his absence',
    async (owner) => {
      await owner.sleep(HOUR, true);
      while (owner.page !== 'OfflineEarningView') await owner.device.pass(SECOND);
      await getPresent(owner);
      owner.device.delay = 3 * SECOND;
      while (owner.device.posts.at(-1)?.isAnswered) await owner.device.pass(SECOND);
      await owner.comeHome();
    },
  ],
  [
    'jumps through time right after his mate',
    async (owner) => {
      await getPresent(owner);
      await deeds.town['jumps through time']?.(owner);
    },
  ],
])('nothing goes wrong for one who %s', (_, story, start) => tell('game', story, start));

it.each([
  ['2027-03-27T22:15Z', 'Europe/Berlin', 'Europe/Berlin'],
  ['2027-10-30T22:10Z', 'Europe/Berlin', 'Europe/Berlin'],
  ['2027-09-25T11:15Z', 'Pacific/Auckland', 'Pacific/Auckland'],
  ['2027-01-05T01:00Z', 'America/New_York', 'Europe/London'],
  ['2027-01-04T23:00Z', 'Asia/Tokyo', 'America/Los_Angeles'],
])('what was focused from %s on in %s, and claimed in %s in the morning, stands under its day', (start, from, to) =>
  tell(
    'focus',
    async (owner) => {
      process.env.TZ = from;
      await owner.tap('Focus');
      await owner.comeHome();
      await focus(owner);
      await owner.sleep(9 * HOUR, true);
      process.env.TZ = to;
    },
    start,
  ),
);
