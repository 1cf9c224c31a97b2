/**
 * Plays both editions for some weeks and keeps what is then stored, for the releases to come: each of them must be able
 * to go on with it. Notes what the stars of all cards bring, too: none may ever bring less. Run it with each release:
 *   npx tsx server/releases/write.ts
 */
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Resident } from '../../content/balance/resident';
import { type Edition, readTables } from '../../content/tables/read';
import { getCelebrityPrice } from '../../rules/celebrity';
import { CellCategory, getCellCategory, isBuilt } from '../../rules/cell';
import { CampaignResource, ItemType } from '../../rules/items';
import { getPassProductId } from '../../rules/products';
import { grant } from '../grant';
import { fail } from '../refusal';
import { type Play, type Player, play, TEAM } from '../testing/play';
import { readRows, writeRelease } from './rows';
import { writeStars } from './stars';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const CELEBRITY = '1001';
const MARK = '/campaignLand/preClaim';
const tables = readTables();

/** Everybody leaves something unfinished behind. Gives the names of their devices. */
const stories: Record<Edition, (game: Play) => Promise<string[]>> = {
  async game(game) {
    const veteran = new Resident(game, await game.join('veteran'));
    await visitDaily(game, 21, [veteran]);
    const team = await foundTeam(game, ['founder', 'friend', 'guest']);
    await visitDaily(game, 3, [veteran, ...team]);
    await new Resident(game, await game.join('beginner')).visit(game.time + 20 * MINUTE);
    for (const { player } of [veteran, ...team]) await beginWorks(player, '/campaignLand/claim');
    await game.join('newcomer');
    return ['veteran', 'founder', 'friend', 'guest', 'beginner', 'newcomer'];
  },

  async focus(game) {
    const veteran = await game.veteran('veteran');
    const resident = new Resident(game, veteran);
    await veteran.post('/tag/add', { tagName: 'Piano', tagColor: '#ED6676' });
    await veteran.post('/tag/add', { tagName: 'Garden', tagColor: '#ED6676' });
    await veteran.post('/tag/delete', { tagId: '9' });
    const begun = game.time;
    for (let day = 0; day < 45; day++) {
      game.time = begun + day * DAY;
      if (day % 7 > 4) continue; // at rest
      await claimLand(veteran, MARK);
      await resident.visit();
      await focus(game, veteran, 25 + 10 * (day % 4), ['1', '3', '10'][day % 3]);
    }
    const team = await foundTeam(game, ['founder', 'friend']);
    for (const { player } of team) {
      await claimLand(player, MARK);
      await focus(game, player, 45);
      await new Resident(game, player).visit();
    }
    const [founder, friend] = team.map(({ player }) => player);
    await founder?.post('/focusSolo/start', { duration: 1800 });
    await friend?.post('/focusStopwatch/start', { easyMode: true });
    const beginner = await game.join('beginner');
    await new Resident(game, beginner).visit(game.time + 10 * MINUTE);
    const phases = { focusDuration: 1500, restDuration: 300, pomodoroCount: 4 };
    await beginner.post('/focusPomodoro/start', phases);
    game.time += 25 * MINUTE;
    await beginner.post('/focusPomodoro/success');
    await founder?.post('/focusSolo/fail');
    await beginWorks(veteran, MARK);
    await veteran.post('/focusSolo/start', { duration: 3600 });
    await game.join('newcomer');
    game.time += 2 * MINUTE;
    return ['veteran', 'founder', 'friend', 'beginner', 'newcomer'];
  },
};

async function visitDaily(game: Play, days: number, residents: Resident[]) {
  const begun = game.time;
  for (let day = 0; day < days; day++) {
    for (const hour of [0, 5, 13]) {
      game.time = Math.max(game.time, begun + day * DAY + hour * HOUR);
      for (const one of residents) await one.visit();
    }
  }
}

async function foundTeam(game: Play, devices: string[]) {
  const players: Player[] = [];
  for (const device of devices) players.push(await game.veteran(device));
  const [founder, ...friends] = players;
  await founder?.post('/campaign/create', { setting: TEAM });
  for (const friend of friends) await friend.post('/campaign/join', { campaignId: founder?.campaign.shortId });
  return players.map((player) => new Resident(game, player));
}

/** Lands that are being cleared or marked, a building site, a scout on his way, a guest in town, and things that were paid for. */
async function beginWorks(player: Player, claim: string) {
  await player.change((state) => {
    const price = getCelebrityPrice(tables.GreatPerson.get(CELEBRITY) ?? fail('noSuchCelebrity'), 0, tables) ?? [];
    grant(state, [...price, { type: ItemType.CampaignRes, id: CampaignResource.Development, value: 1e8 }]);
  });
  await player.post('/celebrity/unlock', { celebrityId: CELEBRITY });
  await player.post('/celebrity/activate', { celebrityId: CELEBRITY });
  const card = Object.values(player.member.building).find(({ cellId }) => !cellId);
  const site = Object.values(player.campaign.map).find((cell) => cell.ownerId && cell.building && isBuilt(cell));
  await player.post('/campaignBuilding/destroy', { cellId: site?.id });
  await player.post('/campaignBuilding/construct', { cellId: site?.id, buildingId: card?.id, flip: false });
  await claimLand(player, claim);
  await player.post('/campaignTrade/get');
  await player.post('/campaignTrade/explore', { scoutId: '101', dir: 1 });
  await player.post('/account/connect', { service: 'apple', accountId: `apple ${player.member.shortId}` });
  const productId = getPassProductId('pass', claim === MARK ? 'focus' : 'game', false);
  await player.post('/pass/buy', { receipt: { productId, orderId: `order ${player.member.shortId}` } });
}

async function claimLand(player: Player, claim: string) {
  const lands = Object.values(player.campaign.map).filter(
    (cell) => !cell.fog && !cell.ownerId && getCellCategory(cell, tables) === CellCategory.Resource,
  );
  for (const { id } of lands.slice(0, 3)) await player.post(claim, { cellId: id });
}

async function focus(game: Play, player: Player, minutes: number, tagId = '1') {
  await player.post('/focusSolo/start', { duration: minutes * 60 });
  game.time += minutes * MINUTE;
  await player.post('/focusSolo/success');
  await player.post('/focusSolo/claimRewards', { tagId });
}

const { version } = JSON.parse(readFileSync(new URL('../../package.json', import.meta.url), 'utf8'));
writeStars(version);
for (const edition of ['game', 'focus'] as const) {
  const folder = mkdtempSync(join(tmpdir(), 'quillmoor-'));
  const game = play({ edition, folder });
  const devices = await stories[edition](game);
  await game.stop();
  writeRelease({ version, edition, time: game.time, devices, rows: await readRows(folder) });
  rmSync(folder, { recursive: true });
}
