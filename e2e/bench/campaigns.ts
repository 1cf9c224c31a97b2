import { middleOf } from '../../rules/amount';
import { type Play, type Player, play } from '../../server/testing/play';

const REFRESHES = 300;
const STORED = 10_000;
const ACTIVE = 500;

const setting = { 1: '102', 2: '202', 4: '402', 5: '501', 6: '602', 7: 2 };

/** Milliseconds of server time that the refresh of a full team campaign takes, in the median. */
export async function refresh() {
  const game = play();
  const [first, ...mates] = [await game.veteran(), await game.veteran(), await game.veteran()];
  await first.post('/campaign/create', { setting });
  for (const mate of mates) {
    await mate.finishCampaign();
    await mate.post('/campaign/join', { campaignId: first.campaign.shortId });
  }
  const times: number[] = [];
  for (let i = 0; i < REFRESHES; i++) {
    game.time += 8000;
    times.push(await timeOf(() => first.post('/campaign/refresh')));
  }
  await game.stop();
  return middleOf(times);
}

/** The slowest answer, in milliseconds, when all active players of a full server refresh at once. */
export async function manyCampaigns() {
  const game = play();
  const players = await joinAll(game, STORED);
  const active = players.slice(0, ACTIVE);
  game.time += 8000;
  const times = await Promise.all(active.map((player) => timeOf(() => player.post('/campaign/refresh'))));
  await game.stop();
  return Math.max(...times);
}

async function joinAll(game: Play, count: number) {
  const players: Player[] = [];
  for (let i = 0; i < count; i++) players.push(await game.join());
  return players;
}

async function timeOf(run: () => Promise<unknown>) {
  const start = performance.now();
  await run();
  return performance.now() - start;
}
