/*
 * Plays focus sessions in a browser tab and compares what the server has counted with the minutes
 * that were lived. The tests share `game` and `player`, which the helpers read, so they must run
 * one after the other, and each starts its game before it opens the tab. Time is moved by hand on
 * both sides, while the taps themselves take real time. The first test follows a newcomer through
 * one session, the second a practised player through three kinds of them.
 */
import { beforeAll, expect, it } from 'vitest';
import { readTexts } from '../content/texts/read';
import type { IHistoryDay } from '../rules/history';
import type { IActivity } from '../rules/member';
import type { Player } from '../server/testing/play';
import { Hands } from './hands';
import type { Game } from './running';
import { openStand } from './stand';
import { Tab } from './tab';

const LONG = 600_000;
const MINUTE = 60_000;
/** Seconds that the phone and the server may disagree. */
const TOLERANCE = 5;

const stand = openStand();
let game: Game;
let player: Hands<Tab>;
let texts: Record<string, string>;

beforeAll(async () => {
  texts = (await readTexts('en')) ?? {};
}, LONG);

async function open(deviceId: string) {
  // The id is the name under which the test has joined the server, so the tab and the test act for
  // the same player.
  player = stand.seat(new Hands(await Tab.open(stand.browser, game.address, deviceId), deviceId));
}

// These run in the app
const isOpen = (page: 'FocusPage' | 'FocusHardModePage' | 'FocusQuitAlertPage') =>
  globalThis.quillmoor.vlt.ui.isPageOpen(globalThis.quillmoor.PageID[page]);
/**
 * Storage holds strings only, so a switch is compared with 'true' and not with true.
 */
const isStored = ([key, value]: readonly [key: string, value: string]) => localStorage.getItem(key) === value;
/** How the session stands. */
function isNow(state: IActivity['status'] | 'REST' | 'OVER') {
  const { status, pomodoroStatus } = globalThis.quillmoor.GameContext.getMember()?.currentActivity ?? {};
  // A rest counts before the status, which may say something else meanwhile; without any activity
  // the state is OVER.
  return state === (pomodoroStatus === 'rest' ? 'REST' : (status ?? 'OVER'));
}

/**
 * What is no key of a text is taken as a name itself, as 'startBtn' is.
 */
const wordsOf = (key: string) => texts[key] ?? key;
/** Something by its name, or by the key of its words. */
const tap = <Given>(what: string, isSo: (given: Given) => unknown, given?: Given) =>
  player.tapUntil(wordsOf(what), isSo, given);

/** How long a finger has to rest on the way out. */
const HOLD = 0.05;

/** On both sides. */
async function pass(minutes: number) {
  // Both clocks get the same amount, or the session would differ between them by more than
  // TOLERANCE. HOLD makes 0.05 * 60,000 = 3,000 ms.
  game.skip(minutes * MINUTE);
  await player.evaluate((time) => globalThis.leap(time), minutes * MINUTE);
}
async function leaveFor(minutes: number) {
  await player.window.hide();
  await pass(minutes);
  await player.window.show();
}
async function askToLeave() {
  await player.hold(wordsOf('FocusOnGoingView.desc.longPress'), async () => {
    await pass(HOLD);
    await player.until(isOpen, 'FocusQuitAlertPage');
  });
}
async function claim() {
  // The session must have succeeded before its button is looked for. OVER then shows that the
  // reward is taken and the next session can start.
  await player.until(isNow, 'SUCCESS');
  await tap('Btn.ok', isNow, 'OVER');
}

it(
  'a newcomer puts the phone away for the first time, and finds his land cleared',
  async () => {
    game = await stand.start('focus');
    const newcomer = await game.server.join('newcomer');
    // The first steps of the guide are done by requests, so that the tab begins right where the
    // guide leads to focusing.
    const [card] = Object.keys(newcomer.member.building);
    await newcomer.post('/campaignBuilding/construct', { cellId: '2-2', buildingId: card, flip: false });
    await newcomer.post('/tutorialQuest/claim');
    await newcomer.post('/campaignLand/preClaim', { cellId: '2-3' });
    await newcomer.post('/tutorialQuest/claim');
    expect(newcomer.own.landProgress).toBe(1);

    await open('newcomer');
    await tap('BottomMenu.name.focus', isOpen, 'FocusPage'); // the guide speaks first
    await tap('startBtn', isNow, 'PROGRESS');
    await player.window.freeze();
    // Only the server's clock moves here, unlike in pass(): the page is frozen and has to find out
    // after thawing.
    game.skip(MINUTE);
    await player.window.thaw();
    await claim();
    await newcomer.post('/campaign/refresh');
    expect(newcomer.own.landProgress).toBe(2);
    expect(player.window.faults).toEqual([]);
  },
  LONG,
);

/** Sessions of all kinds, and how many minutes of each must count. */
const day: [minutes: number, live: () => Promise<void>][] = [
  [
    5, // a strict countdown: left after two minutes, saved by a film
    async () => {
      await player.tap('startBtn');
      await tap('train.requestNotify.sure', isNow, 'PROGRESS'); // asked once, at the first session of his own
      await pass(2);
      await leaveFor(3);
      await player.until(isNow, 'FAIL_CAN_REVIVE');
      await tap('FocusOnGoingView.btn.continue', isNow, 'PROGRESS_REVIVE');
      await pass(3);
    },
  ],
  [
    35, // a Pomodoro: its second round is broken off after ten minutes
    async () => {
      await tap('TrainingPage.tomatoMode_title', isStored, ['FocusModeSelectId', 'focusPomodoro']);
      await tap('startBtn', isNow, 'PROGRESS');
      await pass(25);
      await player.until(isNow, 'REST');
      await pass(4);
      await tap('FocusOnGoingView.btn.startNext', isNow, 'PROGRESS');
      await pass(10);
      await leaveFor(5);
      await player.until(isNow, 'FAIL_CAN_REVIVE');
      await tap('FocusQuitAlert.btn.finish', isNow, 'SUCCESS');
    },
  ],
  [
    12 + 2 * HOLD, // a stopwatch, with a pause of seven minutes
    async () => {
      await tap('TrainingPage.timingMode.title', isStored, ['FocusModeSelectId', 'focusStopwatch']);
      await tap('startBtn', isNow, 'PROGRESS');
      await pass(8);
      await askToLeave();
      await tap('FocusQuitAlert.btn.pause', isStored, ['FocusInPause', 'true']);
      await leaveFor(7);
      await tap('FocusOnGoingView.btn.continue', isStored, ['FocusInPause', 'false']);
      await pass(4);
      await askToLeave();
      await tap('FocusQuitAlert.btn.finish', isNow, 'SUCCESS');
    },
  ],
];

it(
  'every minute of a working day counts, and the village grows by it',
  async () => {
    game = await stand.start('focus');
    const worker = await game.server.veteran('worker');
    await worker.change(({ member, account, now }) => {
      member.focusSoloTimes = 9;
      account.announcedAt = now; // neither notices nor offers come between
      Object.assign(member, { chargeRewardClaimed: true, shopGift: { items: {} }, stageGift: { items: {} } });
    });
    // Land that is out of the fog, has no owner, and whose cell begins with 5, 6 or 7. The first
    // of them is claimed, so that the sessions have something to work on.
    const wild = Object.values(worker.campaign.map).filter(
      ({ fog, ownerId, cell }) => !fog && !ownerId && /^[567]/.test(cell),
    );
    await worker.post('/campaignLand/preClaim', { cellId: wild[0]?.id });

    await open('worker');
    await tap('BottomMenu.name.focus', isOpen, 'FocusPage');
    await tap('FocusHardMode.mainTitle', isOpen, 'FocusHardModePage');
    await tap('hardModeBtn', isStored, ['FocusHardMode', 'true']);
    const bounds: [least: number, most: number][] = [];
    for (const [minutes, live] of day) {
      const start = Date.now();
      await live();
      const taps = (Date.now() - start) / 1000;
      // The clocks also run while the test taps, so the real seconds spent are added to the upper
      // bound. Five minutes with 20 seconds of tapping may count as 295 to 325 seconds.
      bounds.push([minutes * 60 - TOLERANCE, minutes * 60 + taps + TOLERANCE]);
      await claim();
    }
    expect(player.window.faults).toEqual([]);

    const counted = await getDurations(worker);
    expect(counted).toHaveLength(day.length);
    for (const [i, [least, most]] of bounds.entries()) {
      // Compared by position: the sessions must come back in the order in which they were lived.
      expect(counted[i]).toBeGreaterThanOrEqual(least);
      expect(counted[i]).toBeLessThanOrEqual(most);
    }
    await worker.post('/campaign/refresh');
    // The campaign counts in milliseconds, the history in seconds. No tolerance is given here, as
    // both numbers come from the server.
    expect(worker.own.processTime / 1000).toBe(counted.reduce((sum, seconds) => sum + seconds, 0));
    expect(worker.own.landProgress).toBeGreaterThan(0);
  },
  LONG,
);

/** Of the last sessions, in seconds. Midnight may have come, and one of them stands in both days then. */
async function getDurations(player: Player) {
  // Yesterday first, so that the sessions stay in order; the days are those of the server's clock,
  // in UTC.
  const dates = [1, 0].map((day) => new Date(game.server.time - day * 24 * 60 * MINUTE).toISOString().slice(0, 10));
  const { data } = await player.post('/historyDay/getMultiple', { dates });
  const days = data?.historyDays as IHistoryDay[];
  const durations: number[] = [];
  for (const { startTime, duration } of days.flatMap(({ activity }) => activity)) {
    // What starts at midnight is joined to the session before it: after 600 seconds, a part of 300
    // from 00:00 makes one of 900. With nothing before it, it stands for itself.
    if (startTime === '00:00' && durations.length) durations.push(duration + (durations.pop() ?? 0));
    else durations.push(duration);
  }
  return durations;
}
