import { resolve } from 'node:path';
import type { Edition } from '../content/tables/read';
import { getGridPosition, parseMapCellId } from '../rules/hex';
import { development, dust, focusCoins, gems, material, piece, reputation, tradeCoins } from '../rules/items';
import { claimLand, finishBuild, finishClaim, liftFog, startBuild } from '../rules/site';
import { addToDays, type FocusDay } from '../server/focus-days';
import { addCard, grant } from '../server/grant';
import { fileSession } from '../server/history';
import { inCampaign } from '../server/in-campaign';
import { conclude } from '../server/settle';
import type { State } from '../server/state';
import { play } from '../server/testing/play';
import { drawGoods, settleIn } from '../server/trade';
import { drawRequests } from '../server/villagers';

const PLOTS = 24;
const FREE_PLOTS = 3;

/** A server in memory with a player who has something to show: a village, many cards, a full purse. */
export async function town(edition: Edition, language = 'en', app = resolve('build')) {
  const deviceId = 'photographer-1';
  const game = play({ edition, app });
  game.time = Date.now();
  const player = await game.veteran(deviceId);
  await player.change((state) => {
    const { member, campaign, own, tables, id } = state;
    member.language = language;
    member.userName = 'Robin';
    state.account.announcedAt = state.now; // no notice lies over the pages
    grant(state, [
      gems(1250),
      dust(480),
      focusCoins(5200),
      ...['1001', '1002', '1003', '1004', '1005'].map((id) => material(id, 120)),
    ]);
    own.development.gained += 5e7;
    own.population.gained += 900;
    const houses = [...tables.House.keys()].filter((_, i) => i % 6 === 0).slice(0, 48);
    const cards = houses.map((house) => addCard(state, house));
    const camp = placeOf(own.camp.cellId, campaign.mapRadius);
    const wild = Object.values(campaign.map)
      .filter(({ cell, ownerId }) => !ownerId && /^[567]/.test(cell))
      .map(({ id: cellId }) => ({ cellId, place: placeOf(cellId, campaign.mapRadius) }))
      .sort((a, b) => distance(a.place, camp) - distance(b.place, camp))
      .slice(0, PLOTS);
    inCampaign(state, (realm) => {
      wild.forEach(({ cellId }, i) => {
        liftFog(realm, cellId);
        claimLand(realm, id, cellId);
        finishClaim(realm, cellId);
        const card = cards[(i * 7) % cards.length];
        if (i >= PLOTS - FREE_PLOTS || !card) return;
        startBuild(realm, id, card, cellId);
        finishBuild(realm, cellId);
      });
    });
    own.development.gained += 2e7;
    own.rune = { 1001: { level: 2 }, 1005: { level: 5 }, 1009: { level: 1 } };
    own.npcQuest = {
      quest: drawRequests(state),
      refresh: new Date(state.now + 18_750_000).toISOString(),
      refreshTimes: 0,
    };
    const visits = ['101', '203', '301', '401'].map((event, i) => ({
      id: event,
      expiredAt: Math.floor(state.now / 1000) + 500 + 7000 * i,
      infoIndex: 0,
      rewards: [gems(3), dust(30), material('1001', 15)],
    }));
    own.event = { events: visits, nextTriggerAt: Math.floor(state.now / 1000) + 3000 };
    openPosthouse(state);
    openShop(state);
    rememberFocus(state);
    const earned = ['1001', '1002', '1003'].map((id, i) => material(id, 34 - 11 * i));
    member.tradeActive = true;
    member.book['1'] = { 3: { claimed: false }, 6: { claimed: true } };
    member.book['2'] = { 1001: { level: 3 }, 1002: { level: 2 } };
    member.faction['101'] = { id: '101', favor: 3500, favorLevel: 1, settlements: { 10101: 1, 10104: 1 } };
    grant(state, [tradeCoins(12_480), reputation(320), ...['70001', '70002', '70003'].map((id) => piece(id, 30))]);
    const { wonder } = campaign;
    if (wonder) {
      const rewards = [gems(26), piece('70001', 8)];
      const altar = { [id]: { spinTimes: 2, materials: [{ id: '1002', value: 34 }] } };
      const rank = { 101: { member: { [id]: { rewards } } }, 102: { member: {} } };
      Object.assign(wonder, { stageId: '102', point: 4320, rank, altar });
    }
    own.offlineEarning = { at: 1, duration: 7700, rewards: [development(12_400), ...earned] };
  });
  return { game, player, deviceId, address: await game.listen() };
}

/** Three cities are known, one scout is back and one on the way. */
function openPosthouse(state: State) {
  conclude(state);
  const trade = state.own.trade;
  if (!trade) return;
  trade.caravansaryId = '102';
  settleIn(state, trade);
  for (const [i, id] of ['10101', '10205', '10302', '10610'].entries()) {
    trade.settlement[id] = { exploredAt: i, ...drawGoods(state, id) };
  }
  const { 101: back, 102: away } = trade.scout;
  if (back) back.completeAt = state.now - 1000;
  if (away) away.completeAt = state.now + 18_764_000;
}

/** Some weeks with a few sessions on most days. */
function rememberFocus(state: State) {
  const { account, now, member } = state;
  const { timeOffset } = account;
  member.createDate = new Date(now - 80 * 86_400_000).toISOString();
  member.focusSoloTimes = 40; // a newcomer may choose nothing yet
  for (let day = 45; day >= 0; day--) {
    if (day % 6 === 4) continue;
    for (let session = 0; session < 1 + ((day * 5 + 3) % 4); session++) {
      const focused = 900 + ((day * 7 + session * 5) % 6) * 600;
      const endedAt = now - day * 86_400_000 - (4 - session) * 5_400_000;
      const kind = (['focusSolo', 'focusPomodoro', 'focusStopwatch'] as const)[(day + session) % 3] ?? 'focusSolo';
      const days: FocusDay[] = [];
      addToDays(days, { span: [endedAt - focused * 1000, endedAt], focused, timeOffsets: [timeOffset, timeOffset] });
      fileSession(state, kind, session === 2, days, String(1 + ((day + session * session) % 5)));
    }
  }
}

function openShop({ member, now }: State) {
  member.shopGift = { items: { 3001: { purchased: 0 } } };
  member.stageGift = { items: { 4001: { purchased: 0, end: new Date(now + 80_000_000).toISOString() } } };
  member.shopDiamond.items['1002'] = { purchased: 1 };
  member.pass.point = 27;
  for (const id of ['1001', '1002', '1003']) member.pass.baseRewards[id] = true;
  for (const [i, quest] of Object.values(member.pass.quests).entries()) {
    quest.progress = i < 2 ? quest.goal : Math.floor(quest.goal / 2);
    quest.claimed = i === 1;
  }
}

function placeOf(cellId: string, radius: number) {
  const [row, column] = parseMapCellId(cellId);
  return getGridPosition(row, column, radius);
}

const distance = (a: { x: number; y: number }, b: { x: number; y: number }) => Math.hypot(a.x - b.x, a.y - b.y);
