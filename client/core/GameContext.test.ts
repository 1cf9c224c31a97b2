/*
 * Checks the hub from the outside: which first screen a player gets, what the back key does, which
 * page counts as being in front, the clock, and the gates inherited from FeatureGates. The setup
 * renews the storage, the config, the test pages and the pure edition before each test. A test
 * then may switch the edition, puts a player into UserContext.current with play, calls GameContext
 * and looks at the names of the open pages or at the returned value.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { type TestStage, useTestPages } from '../testing/pages';
import { AppContext, GameEdition } from './AppContext';
import { ConfigManager } from './ConfigManager';
import { headless } from './Device';
import type { CampaignModel } from './Features';
import { GameContext } from './GameContext';
import { MemberModel } from './MemberModel';
import { PageID } from './PageID';
import { PageLayer } from './PageLayer';
import { forgetFeatures, pretend } from './quietFeatures';
import { StorageItemKey } from './StorageItemKey';
import { UserContext } from './UserContext';

let stage: TestStage;

/**
 * Runs the app's init again, so a test can change the edition after the common setup has chosen
 * the pure one.
 */
async function edition(which: GameEdition) {
  await AppContext.init(
    { version: '1', isDev: false, isChinaServer: false, edition: which, testDeviceId: '' },
    headless,
  );
}

/** A member with so many lands in the campaign. */
function play(member: object, landProgress = 0) {
  // Only the land progress is filled in, since that is all the gates read from a campaign.
  const campaign = { oneself: { landProgress } } as CampaignModel;
  // The spread comes last, so a tutorialQuest passed by a test replaces the default one as a
  // whole; nothing is merged into it.
  const record = new MemberModel({ tutorialQuest: { questId: '101', statistics: [] }, ...member });
  // Object.create gives a real UserContext without running its constructor, which would want a
  // whole login.
  UserContext.current = Object.assign(Object.create(UserContext.prototype), { member: record, campaign });
}

beforeEach(async () => {
  // Just these two are faked, and promises go on as usual. No test here advances the timers, so
  // the popups and the guide that follow the first screen stay out of the way.
  vi.useFakeTimers({ toFake: ['setTimeout', 'Date'] });
  i18n.load = async () => ({});
  vlt.storage.clear();
  vlt.config = new ConfigManager();
  const rows = [
    { 1: '101', 2: '1' },
    { 1: '120', 2: '6' },
  ];
  // The meta maps each field to its column, so quest 101 has objective type 1 and quest 120 has
  // type 6, the type that the gate for the campaign reset looks for.
  vlt.config.add({ TutorialQuest: { meta: { TutorialQuestID: 1, ObjectiveType: 2 }, values: rows } });
  const { CurrencyBar, BottomMenuBar, CampaignPage, MainUIPage, EffectPage, OpeningPage, FocusPage } = PageID;
  const home = [CurrencyBar, BottomMenuBar, CampaignPage, MainUIPage, EffectPage];
  // Holds the pages that these tests open, directly or through GameContext.
  stage = await useTestPages(...home, OpeningPage, FocusPage, PageID.WaitingAlert, PageID.BagPage, PageID.CommonAlert);
  await edition(GameEdition.PURE);
});
afterEach(() => {
  vi.useRealTimers();
  forgetFeatures();
});

describe('the first screen', () => {
  it.each([
    ['a player of the pure edition', GameEdition.PURE, {}, false, 'CampaignPage'],
    ['a new player there', GameEdition.PURE, {}, true, 'CampaignPage'],
    ['a new player of the focus edition', GameEdition.FOCUS, {}, true, 'OpeningPage'],
    ['a player who left from the focus page', GameEdition.FOCUS, { inside: true }, false, 'FocusPage'],
  ])('of %s', async (_, which, { inside = false }: { inside?: boolean }, isNew, page) => {
    await edition(which);
    // The player has no running activity, so only the stored flag can lead to the focus page.
    play({});
    if (inside) vlt.storage.set(StorageItemKey.INSIDE_FOCUS_PAGE, true);
    GameContext.checkEnter(isNew);
    expect(stage.names).toContain(page);
  });

  it('resumes a running session', () => {
    const continueDoActivity = vi.fn();
    pretend({ FocusController: { continueDoActivity } });
    // A running activity is handed to the FocusController, which is a mock here; that is why the
    // test looks for the call and not for a page.
    play({ currentActivity: { status: 'PROGRESS' } });
    GameContext.checkEnter(false);
    expect(continueDoActivity).toHaveBeenCalledOnce();
    expect(stage.names).not.toContain('CampaignPage');
  });
});

it('the back key closes what can be closed, asks on the map, and rests while something is under way', () => {
  GameContext.enterHome();
  vlt.ui.open(PageID.BagPage);
  GameContext.showWaitingAlert();
  // The waiting alert is open, so this press is dropped before any page is looked up.
  GameContext.handleBackEvent();
  expect(stage.names).toContain('BagPage');
  GameContext.closeWaitingAlert();
  // Now the bag is the top page. Closing it uses up the press, so the question about leaving must
  // not come yet.
  GameContext.handleBackEvent();
  expect(stage.names).not.toContain('BagPage');
  expect(stage.names).not.toContain('CommonAlert');
  // Nothing closeable lies over the map any more, so the same key now leads to the exit alert,
  // though other pages of the home screen were opened after the map.
  GameContext.handleBackEvent();
  expect(stage.names).toContain('CommonAlert');
});

it('knows which page lies in front', () => {
  GameContext.enterHome();
  expect(GameContext.isCampaignPageInFront()).toBe(true);
  // A page that is not open is never in front, whatever else is showing.
  expect(GameContext.isTargetPageInFront(PageID.BagPage)).toBe(false);
  vlt.ui.open(PageID.BagPage);
  expect(GameContext.isCampaignPageInFront()).toBe(false);
  expect(GameContext.isTargetPageInFront(PageID.BagPage)).toBe(false); // the map shares its layer
  // Opened again on the alert layer, the bag has the map below it, and no other page reaches that
  // height.
  vlt.ui.open(PageID.BagPage, undefined, PageLayer.ALERT);
  expect(GameContext.isTargetPageInFront(PageID.BagPage)).toBe(true);
});

it('finds the same account at the next start when somebody has cleared the browser’s data meanwhile', async () => {
  const id = AppContext.getDeviceId();
  vlt.storage.clear();
  // Hiding the game has to write the device id back into the emptied storage, or the next init
  // could not find it.
  GameContext.onGameHide();
  await edition(GameEdition.PURE);
  expect(AppContext.getDeviceId()).toBe(id);
});

it('runs on the clock of the server', () => {
  vi.setSystemTime('2027-01-01T10:00:00.700Z');
  GameContext.updateServerUtcTime('');
  GameContext.updateServerUtcTime('2027-01-01T12:00:00.000Z');
  // The device clock read 10:00:00.700 when the server said 12:00:00.000. It has moved on by 1.3
  // seconds since, so the server's time is now 12:00:01.300.
  vi.setSystemTime('2027-01-01T10:00:02.000Z');
  expect(GameContext.getUtcNow().toISOString()).toBe('2027-01-01T12:00:01.300Z');
  // With true the result is in whole seconds, and the 300 milliseconds are cut off.
  expect(GameContext.getUtcNowTime(true)).toBe(Date.parse('2027-01-01T12:00:01Z') / 1000);
});

describe('a feature opens', () => {
  // The number of resets is read from the sixth entry of the statistics, so the five before it are
  // only filler.
  const resets = (count: number) => ({ tutorialQuest: { questId: '101', statistics: [0, 0, 0, 0, 0, count] } });
  it.each([
    ['isFunctionOpen_Bag', {}, 2, 3],
    ['isFunctionOpen_ChargeGift', { campaignClearTimes: 3 }, 4, 5],
    ['isFunctionUnlock_Event', resets(1), 4, 5],
    ['isFunctionUnlock_TimeJump', resets(2), 4, 5],
  ] as const)('%s with enough land', (gate, member, below, enough) => {
    // The same player is tried one land below the threshold and exactly on it, which pins down
    // both the number and that reaching it is enough.
    play(member, below);
    expect(GameContext[gate]()).toBe(false);
    play(member, enough);
    expect(GameContext[gate]()).toBe(true);
  });

  it.each([
    ['isFunctionOpen_Bag', { campaignClearTimes: 1 }],
    ['isFunctionOpen_ChargeGift', { campaignClearTimes: 4 }],
    ['isFunctionUnlock_Event', resets(2)],
    ['isFunctionOpen_CampaignReset', { campaignClearTimes: 2 }],
    ['isFunctionOpen_CampaignReset', { tutorialQuest: { questId: '120', statistics: [] } }],
    ['isFunctionOpen_CampaignReset', { tutorialQuest: { questId: 'past the last', statistics: [] } }],
    ['isFunctionOpen_CampaignReset', { tutorialQuest: { questId: '101', state: 3, statistics: [] } }],
    ['isFocusTutorialComplete', { focusSoloTimes: 2, abTest3: 'B' }],
  ] as const)('%s without land, for %j', (gate, member) => {
    // Land progress stays 0 here, so only the clears, the resets or the tutorial can open the
    // gate.
    play(member);
    expect(GameContext[gate]()).toBe(true);
    // The counter-check: the default player, on quest 101 and with no clears, finds the same gate
    // closed.
    play({});
    expect(GameContext[gate]()).toBe(false);
  });

  it('earlier in the focus edition', async () => {
    await edition(GameEdition.FOCUS);
    // Three lands would be too few for both gates in the pure edition, where the cases above need
    // five.
    play(resets(1), 3);
    expect(GameContext.isFunctionUnlock_Event()).toBe(true);
    expect(GameContext.isFunctionOpen_TimeJump()).toBe(true);
  });
});
