import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { Page } from 'playwright';
import { afterAll, afterEach, expect, it } from 'vitest';
import { PageID } from '../client/core/PageID';
import { getQuantityValue } from '../rules/amount';
import { development, gems } from '../rules/items';
import { claimLand, finishBuild, finishClaim, startBuild } from '../rules/site';
import { addCard, grant } from '../server/grant';
import { inCampaign } from '../server/in-campaign';
import type { State } from '../server/state';
import { untilHome, visit } from './browser';
import { open, tap, until } from './hands';
import { startGame } from './running';
import { openStand } from './stand';

const LONG = 900_000;
/** Several windows are drawn at once, and nobody looks at them. */
const SMALL = { width: 188, height: 334, density: 1 };
const stand = openStand();
let game: Awaited<ReturnType<typeof startGame>>;
const folder = mkdtempSync(join(tmpdir(), 'quillmoor-'));
const faults: string[] = [];

afterEach(async () => {
  for (const context of stand.browser.contexts()) await context.close();
  await game.stop();
  expect(faults.splice(0)).toEqual([]);
});
afterAll(() => {
  rmSync(folder, { recursive: true, force: true });
});

async function enter(deviceId: string) {
  const page = await visit(stand.browser, { address: game.address, deviceId, ...SMALL });
  page.on('pageerror', ({ message }) => faults.push(`${deviceId}: ${message}`));
  return page;
}

/** Nothing is announced or offered, and the guide has nothing more to say. */
function atEase({ account, now, member }: State) {
  account.announcedAt = now;
  member.tutorialQuest.questId = 'none';
  member.chargeRewardClaimed = true;
}

/** Clears the nearest land for the player. */
function clearLand(state: State): string {
  const { campaign, id } = state;
  const land = Object.values(campaign.map).find(({ ownerId, fog, cell }) => !ownerId && !fog && /^[567]/.test(cell));
  if (!land) throw new Error('no land is left');
  inCampaign(state, (realm) => {
    claimLand(realm, id, land.id);
    finishClaim(realm, land.id);
  });
  return land.id;
}

/** What a player finds of his own, and where he is. */
const look = (page: Page) =>
  page.evaluate(() => {
    const { GameContext } = globalThis.quillmoor;
    const [member, campaign] = [GameContext.getMember(), GameContext.getCampaign()];
    if (!member || !campaign) throw new Error('nobody is logged in');
    const { building, currency, cardPack, campaignResetTimes } = member;
    const { _id: land, shortId, mapRadius } = campaign;
    const cards = Object.values(building).map(({ id, configId, level, star }) => ({ id, configId, level, star }));
    const packs = Object.fromEntries(Object.entries(cardPack).map(([id, pack]) => [id, pack.leftDrawCount ?? 0]));
    return { land, shortId, mapRadius, cards, currency, packs, campaignResetTimes };
  });

/** Until the player sees that a land is his own, that somebody has built there, or that it is free again. */
const untilLand = (page: Page, id: string, is: 'own' | 'built' | 'free') =>
  page.waitForFunction(
    (wanted) => {
      const land = globalThis.quillmoor.GameContext.getCampaign()?.map[wanted.id];
      if (!land) return false;
      return { own: land.belongSelf(), built: Boolean(land.building), free: !land.ownerId }[wanted.is];
    },
    { id, is },
    { timeout: LONG },
  );

/** The answers to a page's regular questions, and when they were asked. */
function listen(page: Page) {
  const heard: { askedAt: number; answer: string }[] = [];
  page.on('response', async (response) => {
    if (!response.url().endsWith('/campaign/refresh')) return;
    heard.push({ askedAt: response.request().timing().startTime, answer: await response.text() });
  });
  return heard;
}

async function build(page: Page, plot: string) {
  await untilLand(page, plot, 'own');
  await page.evaluate((id) => {
    const { vlt, PageID, GameContext } = globalThis.quillmoor;
    const land = GameContext.getCampaign()?.map[id];
    if (land) vlt.ui.open(PageID.CampaignConstructView, land);
  }, plot);
  await tap(page, 'CampaignConstructView', 'ScrollView', 'face');
  const answer = page.waitForResponse(/campaignBuilding\/construct/, { timeout: LONG });
  await tap(page, 'CampaignConstructView', 'buildBtn');
  await answer;
}

/** From then on a team may be left. */
function reachFirstGoal(state: State) {
  const [group] = Object.values(state.campaign.quest);
  const { goal = 0 } = Object.values(group?.quests ?? {})[0] ?? {};
  inCampaign(state, () => {
    state.own.development.gained += goal;
  });
}

/** From the goals to the choice of the next land. */
async function leaveEarly(page: Page) {
  await open(page, PageID.CampaignQuestPage);
  await tap(page, 'CampaignQuestPage', 'resetWidget', 'btn');
  await tap(page, 'CommonAlert', 'rightBtn');
}
async function beginAlone(page: Page) {
  await tap(page, 'CampaignResetPage', 'singleBtn');
  await tap(page, 'CampaignCreateSinglePage', 'btn');
  await tap(page, 'CampaignResetConfirmView', 'confirmBtn');
}
/** Somebody greets the people on the new land. */
async function arrive(page: Page) {
  await until(page, 'DialogPage');
  await tap(page, 'DialogPage');
  await until(page, 'DialogPage', false);
}
async function goThroughFarewell(page: Page) {
  for (const title of ['culture', 'milestone', 'gifts']) {
    await tap(page, 'CampaignRelocateProcessPage', title, 'btn');
  }
  await until(page, 'CampaignRelocateProcessPage', false);
}

it(
  'three people share a land, see each other build, and one of them leaves without harm to the others',
  async () => {
    game = await startGame('game', stand.app);
    const { server } = game;
    const names = ['anna', 'ben', 'clara'];
    for (const name of names) await (await server.veteran(name)).change(atEase);
    const pages = await Promise.all(names.map(enter));
    const [anna, ben, clara] = pages as [Page, Page, Page];
    await Promise.all(
      pages.map(async (page) => {
        await leaveEarly(page);
        await tap(page, 'CampaignResetPage', 'coopBtn');
      }),
    );

    await tap(anna, 'CampaignCoopView', 'createBtn');
    await tap(anna, 'CampaignCreateCoopPage', 'btn');
    await tap(anna, 'CampaignResetConfirmView', 'confirmBtn');
    await arrive(anna);
    const { land, shortId } = await look(anna);
    await (await server.join('anna')).change(reachFirstGoal);

    await tap(ben, 'CampaignCoopView', 'searchBtn');
    await tap(ben, 'CampaignCoopSearchView', 'code');
    await ben.keyboard.type(shortId.toLowerCase());
    await tap(ben, 'CampaignCoopSearchView', 'searchBtn');
    await tap(clara, 'CampaignCoopView', 'refreshBtn');
    await tap(clara, 'CampaignCoopView', 'team');
    await Promise.all([
      tap(anna, 'CampaignEventView', 'okBtn'),
      ...[ben, clara].map(async (page) => {
        await tap(page, 'CampaignCoopDetailView', 'joinBtn');
        await tap(page, 'CampaignResetConfirmView', 'confirmBtn');
        await arrive(page);
        expect((await look(page)).land).toBe(land);
      }),
    ]);

    const plots: string[] = [];
    for (const name of names) {
      await (await server.join(name)).change((state) => {
        plots.push(clearLand(state));
        addCard(state, '100001');
      });
    }
    const news = pages.map(listen);
    await Promise.all(pages.map((page, i) => build(page, plots[i] ?? '')));
    const builtAt = Date.now();
    for (const [i, page] of pages.entries()) {
      for (const plot of plots) await untilLand(page, plot, 'built');
      const later = news[i]?.filter(({ askedAt }) => askedAt > builtAt) ?? [];
      const last = later.findLastIndex(({ answer }) => plots.some((plot) => answer.includes(`"${plot}":`)));
      expect(last).toBeLessThanOrEqual(0); // the first question brings all that was built before
      expect(await page.evaluate(() => globalThis.quillmoor.vlt.timer.getTimer('2002')?.durationMilliseconds)).toBe(
        8000,
      );
    }

    const [hers = '', his = '', left = ''] = plots;
    await open(clara, PageID.CampaignQuestPage);
    await tap(clara, 'CampaignQuestPage', 'getBtn');
    await tap(clara, 'ClaimRewardViewLite', 'btns');
    await until(clara, 'ClaimRewardViewLite', false);
    await tap(clara, 'CampaignQuestPage', 'resetWidget', 'btn');
    await beginAlone(clara);
    await arrive(clara);
    expect((await look(clara)).land).not.toBe(land);
    for (const page of [anna, ben]) {
      await untilLand(page, left, 'free');
      await untilLand(page, hers, 'built');
      await untilLand(page, his, 'built');
      expect((await look(page)).land).toBe(land);
    }
  },
  LONG,
);

it(
  'whoever has finished his first land finds all that he owns on the next',
  async () => {
    game = await startGame('game', stand.app);
    const robin = await game.server.join('robin');
    await robin.change((state) => {
      atEase(state);
      for (const house of ['100001', '100002', '100003']) {
        const [land, card] = [clearLand(state), addCard(state, house)];
        inCampaign(state, (realm) => {
          startBuild(realm, state.id, card, land);
          finishBuild(realm, land);
        });
        Object.assign(state.member.building[card] ?? {}, { level: 7, star: 1 });
      }
      grant(state, [development(2e6), gems(345), { type: '3', id: '10000', value: 2 }]);
    });
    const page = await enter('robin');
    await open(page, PageID.CampaignQuestPage);
    await tap(page, 'CampaignQuestPage', 'getBtn');
    await tap(page, 'ClaimRewardViewLite', 'btns');
    await until(page, 'ClaimRewardViewLite', false);
    const before = await look(page);
    await tap(page, 'CampaignQuestPage', 'resetWidget', 'btn');
    await goThroughFarewell(page);

    const after = await look(page);
    expect(after.land).not.toBe(before.land);
    expect(after.mapRadius).toBeGreaterThan(before.mapRadius);
    expect(after.cards).toEqual(before.cards);
    expect(after.packs).toEqual({ ...before.packs, 30000: (before.packs['30000'] ?? 0) + 1 });
    expect(getQuantityValue(after.currency[1])).toBe(getQuantityValue(before.currency[1]) + 50);
    expect(getQuantityValue(after.currency[3])).toBe(10);
    expect(after.campaignResetTimes).toBe(1);
  },
  LONG,
);

it(
  'a move that is cut off goes on or is undone, and is celebrated to its end',
  async () => {
    game = await startGame('game', stand.app, folder);
    const robin = await game.server.veteran('robin');
    await robin.change(atEase);
    await robin.finishCampaign();
    const page = await enter('robin');
    const before = await look(page);
    let answer: 'none' | 'lost' | 'given' = 'none';
    await page.route('**/campaign/create', async (route) => {
      if (answer === 'given') return route.continue();
      if (answer === 'lost') {
        await route.fetch();
        await game.restart();
      }
      await route.abort();
    });

    await open(page, PageID.CampaignQuestPage);
    await tap(page, 'CampaignQuestPage', 'resetWidget', 'btn');
    await beginAlone(page);
    await tap(page, 'CommonAlert', 'rightBtn');
    await until(page, 'CommonAlert', false);
    await until(page, 'WaitingAlert', false);
    expect(await look(page)).toEqual(before); // the server never heard of it

    answer = 'lost';
    await tap(page, 'CampaignCreateSinglePage', 'btn');
    await tap(page, 'CampaignResetConfirmView', 'confirmBtn');
    await tap(page, 'CommonAlert', 'rightBtn');
    await until(page, 'CampaignRelocateProcessPage');
    const after = await look(page);
    expect(after.land).not.toBe(before.land);
    expect(after.campaignResetTimes).toBe(before.campaignResetTimes + 1);

    await page.reload(); // in the middle of the farewell
    await untilHome(page);
    await goThroughFarewell(page);
    expect(await look(page)).toEqual(after);

    answer = 'lost';
    await leaveEarly(page);
    await beginAlone(page);
    await until(page, 'CommonAlert');
    await page.reload(); // before anybody has asked again
    await untilHome(page);
    const last = await look(page);
    expect(last.land).not.toBe(after.land);
    expect(last.cards).toEqual(before.cards);
    expect(last.campaignResetTimes).toBe(after.campaignResetTimes + 1);
  },
  LONG,
);
