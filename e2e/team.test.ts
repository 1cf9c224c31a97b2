import type { Page } from 'playwright';
import { afterEach, expect, it } from 'vitest';
import { getQuantityValue } from '../rules/amount';
import { claimLand, finishBuild, finishClaim, startBuild } from '../rules/site';
import { addCard, grant } from '../server/grant';
import { inCampaign } from '../server/in-campaign';
import type { State } from '../server/state';
import { isHome, openPage } from './browser';
import { Hands } from './hands';
import type { Game } from './running';
import { openStand } from './stand';

const LONG = 900_000;
const stand = openStand();
const faults: string[] = [];

afterEach(() => {
  expect(faults.splice(0)).toEqual([]);
});

type Player = Hands<Page>;

async function enter(game: Game, deviceId: string): Promise<Player> {
  const player = stand.seat(new Hands(await openPage(stand.browser, { deviceId, isSeen: false }), deviceId));
  player.window.on('console', (message) => {
    const isCutOff = message.text().startsWith('Failed to load resource'); // on purpose
    if (message.type() === 'error' && !isCutOff) faults.push(`${deviceId}: ${message.text()}`);
  });
  await player.window.goto(game.address);
  await player.until(isHome);
  return player;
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
const look = (player: Player) =>
  player.evaluate(() => {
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
const untilLand = (player: Player, id: string, is: 'own' | 'built' | 'free') =>
  player.until(
    function isLand(wanted) {
      const land = globalThis.quillmoor.GameContext.getCampaign()?.map[wanted.id];
      if (!land) return false;
      return { own: land.belongSelf(), built: Boolean(land.building), free: !land.ownerId }[wanted.is];
    },
    { id, is },
  );

/** The answers to a page's regular questions, and when they were asked. */
function listen({ window }: Player) {
  const heard: { askedAt: number; answer: string }[] = [];
  window.on('response', async (response) => {
    if (!response.url().endsWith('/campaign/refresh')) return;
    heard.push({ askedAt: response.request().timing().startTime, answer: await response.text() });
  });
  return heard;
}

async function build(player: Player, plot: string) {
  await untilLand(player, plot, 'own');
  await player.evaluate((id) => {
    const { vlt, PageID, GameContext } = globalThis.quillmoor;
    const cell = GameContext.getCampaign()?.map[id];
    if (cell) vlt.ui.open(PageID.CampaignConstructView, cell);
  }, plot);
  await player.tap('CampaignConstructView/ScrollView/face');
  const answer = player.window.waitForResponse(/campaignBuilding\/construct/, { timeout: LONG });
  await player.tap('CampaignConstructView/buildBtn');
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

/** Past the way to them. */
const openGoals = (player: Player) =>
  player.evaluate(() => globalThis.quillmoor.vlt.ui.open(globalThis.quillmoor.PageID.CampaignQuestPage));

/** From the goals to the choice of the next land. */
async function leaveEarly(player: Player) {
  await openGoals(player);
  await player.tap('CampaignQuestPage/resetWidget/btn');
  await player.tap('CommonAlert/rightBtn');
}
async function beginAlone(player: Player) {
  await player.tap('CampaignResetPage/singleBtn');
  await player.tap('CampaignCreateSinglePage/btn');
  await player.tap('CampaignResetConfirmView/confirmBtn');
}
/** Somebody greets the people on the new land. */
async function arrive(player: Player) {
  await player.untilSeen('DialogPage');
  await player.tapUntil('DialogPage', () => {
    const { vlt, PageID } = globalThis.quillmoor;
    return !vlt.ui.isPageOpen(PageID.DialogPage);
  });
}
/** They come by themselves, and take no tap before they can have been seen. */
async function readNews(player: Player) {
  await player.untilSeen('CampaignEventView');
  await player.tapUntil('CampaignEventView/okBtn', () => {
    const { vlt, PageID } = globalThis.quillmoor;
    return !vlt.ui.isPageOpen(PageID.CampaignEventView);
  });
}
async function goThroughFarewell(player: Player) {
  for (const title of ['culture', 'milestone', 'gifts']) {
    await player.tap(`CampaignRelocateProcessPage/${title}/btn`);
  }
  await player.untilGone('CampaignRelocateProcessPage');
}

it(
  'three people share a land, see each other build, and one of them leaves without harm to the others',
  async () => {
    const game = await stand.start('game');
    const { server } = game;
    const names = ['anna', 'ben', 'clara'];
    for (const name of names) await (await server.veteran(name)).change(atEase);
    const players = await Promise.all(names.map((name) => enter(game, name)));
    const [anna, ben, clara] = players as [Player, Player, Player];
    await Promise.all(
      players.map(async (player) => {
        await leaveEarly(player);
        await player.tap('CampaignResetPage/coopBtn');
      }),
    );

    await anna.tap('CampaignCoopView/createBtn');
    await anna.tap('CampaignCreateCoopPage/btn');
    await anna.tap('CampaignResetConfirmView/confirmBtn');
    await arrive(anna);
    const { land, shortId } = await look(anna);
    await (await server.join('anna')).change(reachFirstGoal);

    await ben.tap('CampaignCoopView/searchBtn');
    await ben.tap('CampaignCoopSearchView/code');
    await ben.type(shortId.toLowerCase());
    await ben.tap('CampaignCoopSearchView/searchBtn');
    await clara.tap('CampaignCoopView/refreshBtn');
    await clara.tap('CampaignCoopView/team');
    await Promise.all([
      readNews(anna),
      ...[ben, clara].map(async (player) => {
        await player.tap('CampaignCoopDetailView/joinBtn');
        await player.tap('CampaignResetConfirmView/confirmBtn');
        await arrive(player);
        expect((await look(player)).land).toBe(land);
      }),
    ]);

    const plots: string[] = [];
    for (const [i, name] of names.entries()) {
      await (await server.join(name)).change((state) => {
        plots[i] = clearLand(state);
        addCard(state, '100001');
      });
    }
    const news = players.map(listen);
    await Promise.all(players.map((player, i) => build(player, plots[i] ?? '')));
    const builtAt = Date.now();
    for (const [i, player] of players.entries()) {
      for (const plot of plots) await untilLand(player, plot, 'built');
      const later = news[i]?.filter(({ askedAt }) => askedAt > builtAt) ?? [];
      const last = later.findLastIndex(({ answer }) => plots.some((plot) => answer.includes(`"${plot}":`)));
      expect(last).toBeLessThanOrEqual(0); // the first question brings all that was built before
      expect(await player.evaluate(() => globalThis.quillmoor.vlt.timer.getTimer('2002')?.durationMilliseconds)).toBe(
        8000,
      );
    }

    const [hers = '', his = '', left = ''] = plots;
    await openGoals(clara); // the first of them was reached before she came, and pays her nothing
    await clara.tap('CampaignQuestPage/resetWidget/btn');
    await beginAlone(clara);
    await arrive(clara);
    expect((await look(clara)).land).not.toBe(land);
    for (const player of [anna, ben]) {
      await untilLand(player, left, 'free');
      await untilLand(player, hers, 'built');
      await untilLand(player, his, 'built');
      expect((await look(player)).land).toBe(land);
    }
  },
  LONG,
);

it(
  'whoever has finished his first land finds all that he owns on the next',
  async () => {
    const game = await stand.start('game');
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
      grant(state, [
        { type: '6', id: '1', value: 2e6 },
        { type: '1', id: '1', value: 345 },
        { type: '3', id: '10000', value: 2 },
      ]);
    });
    const player = await enter(game, 'robin');
    await openGoals(player);
    await player.untilSeen('CampaignQuestPage');
    await player.goBack();
    await player.untilGone('CampaignQuestPage');
    await openGoals(player);
    await player.tap('CampaignQuestPage/getBtn');
    await player.tap('ClaimRewardViewLite/btns');
    await player.untilGone('ClaimRewardViewLite');
    const before = await look(player);
    await player.tap('CampaignQuestPage/resetWidget/btn');
    await goThroughFarewell(player);

    const after = await look(player);
    expect(after.land).not.toBe(before.land);
    expect(after.mapRadius).toBeGreaterThan(before.mapRadius);
    const raised = before.cards.map((card) => (card.star ? { ...card, level: 25 } : card)); // by what he had left
    expect(after.cards).toEqual(raised);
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
    const game = await stand.start('game', { isStored: true });
    const robin = await game.server.veteran('robin');
    await robin.change(atEase);
    await robin.finishCampaign();
    const player = await enter(game, 'robin');
    const before = await look(player);
    let answer: 'none' | 'lost' | 'given' = 'none';
    await player.window.route('**/campaign/create', async (route) => {
      if (answer === 'given') return route.continue();
      if (answer === 'lost') {
        await route.fetch();
        await game.restart();
      }
      await route.abort();
    });

    await openGoals(player);
    await player.tap('CampaignQuestPage/resetWidget/btn');
    await beginAlone(player);
    await player.tap('CommonAlert/rightBtn');
    await player.untilGone('CommonAlert');
    await player.untilGone('WaitingAlert');
    expect(await look(player)).toEqual(before); // the server never heard of it

    answer = 'lost';
    await player.tap('CampaignCreateSinglePage/btn');
    await player.tap('CampaignResetConfirmView/confirmBtn');
    await player.tap('CommonAlert/rightBtn');
    await player.untilSeen('CampaignRelocateProcessPage');
    const after = await look(player);
    expect(after.land).not.toBe(before.land);
    expect(after.campaignResetTimes).toBe(before.campaignResetTimes + 1);

    await player.window.reload(); // in the middle of the farewell
    await player.until(isHome);
    await goThroughFarewell(player);
    expect(await look(player)).toEqual(after);

    answer = 'lost';
    await leaveEarly(player);
    await beginAlone(player);
    await player.untilSeen('CommonAlert');
    await player.window.reload(); // before anybody has asked again
    await player.until(isHome);
    const last = await look(player);
    expect(last.land).not.toBe(after.land);
    expect(last.cards).toEqual(before.cards);
    expect(last.campaignResetTimes).toBe(after.campaignResetTimes + 1);
  },
  LONG,
);
