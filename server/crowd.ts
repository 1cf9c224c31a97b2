/**
 * How much a server bears: a crowd with grown towns, in teams of three and both editions, plays for some minutes.
 *   npx tsx server/crowd.ts [players] [minutes] [servers]
 * One server keeps everything in files. Several share a database some milliseconds away, and one of them is killed in the
 * middle. Ends with 1 if an answer got lost, something was paid twice or an answer took longer than a second.
 */
import { type ChildProcess, fork } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { fileURLToPath } from 'node:url';
import type { Edition } from '../content/tables/read';
import { material } from '../rules/items';
import { TEAM_SIZE } from '../rules/setting';
import { grant } from './grant';
import { hash, newId } from './keys';
import { post } from './post';
import { emptyWorld } from './state';
import { address, default as startDatabase } from './testing/database';
import { grow, LARGE } from './testing/grown';
import { type Play, Player, play } from './testing/play';
import { startServer } from './testing/process';

const EDITIONS = ['game', 'focus'] as const;
const FIRST_PORT = 24_000;
/** Milliseconds between two requests of a player. */
const PAUSE = 5000;
const MINUTE = 60_000;
const SLOW = 1000;
const BUILDINGS = 24;
/** Any of these may be what the wonder asks for. */
const STOCK = ['1001', '1002', '1003', '1004', '1005'].map((id) => material(id, 9000));
const DEEDS = ['/campaign/refresh', '/campaignBuilding/setLock', '/campaign/refresh', '/campaignWonder/donate'];

interface Task {
  edition: Edition;
  players: number;
  minutes: number;
  folder: string;
}
/** Of each answer, in milliseconds; and what is not as it should be. */
interface Outcome {
  times: number[];
  faults: string[];
}

if (process.send) process.once('message', (task: Task) => playOn(task));
else await watch(...process.argv.slice(2).map(Number));

async function watch(players = 999, minutes = 10, count = 2) {
  const data = mkdtempSync(join(tmpdir(), 'quillmoor-crowd-'));
  const isShared = count > 1;
  if (isShared) process.env.QUILLMOOR_DATABASE = address;
  const stopDatabase = isShared ? await startDatabase() : undefined;
  const running: ChildProcess[] = [];
  process.once('SIGINT', () => process.exit(1));
  process.once('exit', () => {
    for (const one of running) one.kill('SIGKILL');
    void stopDatabase?.();
    rmSync(data, { recursive: true });
  });

  const crowds = EDITIONS.map((edition) => {
    const crowd = fork(fileURLToPath(import.meta.url), { execArgv: ['--import', 'tsx'] });
    running.push(crowd);
    const folder = isShared ? edition : join(data, edition);
    crowd.send({ edition, players: players / EDITIONS.length, minutes, folder });
    return crowd;
  });
  await Promise.all(crowds.map(hear)); // their towns stand

  async function start(port: number) {
    const server = await startServer({ QUILLMOOR_PORT: String(port), QUILLMOOR_DATA: data });
    running.push(server);
    return server;
  }
  const ports = Array.from({ length: count }, (_, n) => FIRST_PORT + EDITIONS.length * n);
  const [first] = await Promise.all(ports.map(start));
  const outcomes = crowds.map((crowd, edition): Promise<Outcome> => {
    crowd.send(ports.map((port) => `http://127.0.0.1:${port + edition}`));
    return hear(crowd);
  });
  if (isShared) {
    await wait((minutes / 2) * MINUTE);
    console.log('One server is killed, and started again.');
    first?.kill('SIGKILL');
    await start(FIRST_PORT);
  }
  const all = await Promise.all(outcomes);

  const times = all.flatMap((one) => one.times).sort((a, b) => a - b);
  const share = (part: number) => `${Math.round(times[Math.ceil(times.length * part) - 1] ?? 0)} ms`;
  console.log(
    `${times.length} answers. Half took up to ${share(0.5)}, 99 % up to ${share(0.99)}, all up to ${share(1)}.`,
  );
  const faults = all.flatMap((one) => one.faults);
  console.log(faults.length ? faults.join('\n') : 'Nothing got lost, and nothing was paid twice.');
  process.exit(faults.length || (times.at(-1) ?? 0) > SLOW ? 1 : 0);
}

async function hear(crowd: ChildProcess) {
  const gone = once(crowd, 'exit').then(() => Promise.reject(new Error('The crowd has gone.')));
  const [message] = await Promise.race([once(crowd, 'message'), gone]);
  return message;
}

/** In a process of its own for each edition, so that the crowd does not wait for itself. */
async function playOn({ edition, players, minutes, folder }: Task) {
  const game = play({ edition, folder });
  game.time = Date.now();
  const town = await settleTeam(game);
  const teams = Array.from({ length: Math.ceil(players / TEAM_SIZE) }, (_, n) => town.map((_, i) => `phone-${n}-${i}`));
  for (const devices of teams) await copyTeam(game, town, devices);
  await game.stop();
  process.send?.('settled');

  const [addresses] = await once(process, 'message');
  const outcome: Outcome = { times: [], faults: [] };
  game.inject = async (url, payload, headers) => {
    const asked = performance.now();
    const home = Number(headers.campaign?.[0] ?? 0); // a team on one server costs least
    for (let n = home; ; n++, await wait(10)) {
      const text = await post(addresses[n % addresses.length] + url, payload, headers).catch(() => undefined);
      if (!text) continue; // the next server is asked, as by a balancer
      const answer = JSON.parse(text);
      outcome.times.push(performance.now() - asked);
      if (!answer.isSuccess) outcome.faults.push(`${url}: ${answer.errorMessage}`);
      return answer;
    }
  };
  const until = Date.now() + minutes * MINUTE;
  await Promise.all(
    teams.map(async (devices) => {
      const team = devices.map(() => new Player(game));
      const gifts = await Promise.all(team.map((player, n) => live(player, devices[n] ?? '', until)));
      const given = gifts.reduce((sum, one) => sum + one, 0);
      await team[0]?.post('/campaign/refresh');
      const { point } = team[0]?.campaign.wonder ?? {};
      if (point !== given) outcome.faults.push(`A team has given ${given} times, and ${point} have arrived.`);
    }),
  );
  process.send?.(outcome, () => process.disconnect());
}

async function settleTeam(game: Play) {
  const team = [await game.veteran(), await game.veteran(), await game.veteran()] as const;
  for (const player of team) await player.finishCampaign();
  await team[0].post('/campaign/create', { setting: LARGE });
  const { shortId: campaignId } = team[0].campaign;
  for (const mate of team.slice(1)) await mate.post('/campaign/join', { campaignId });
  for (const player of team) {
    await player.change((state) => {
      grow(state, BUILDINGS);
      grant(state, STOCK);
    });
  }
  return team;
}

/** To build each town would take minutes. */
async function copyTeam(game: Play, team: readonly Player[], devices: string[]) {
  const ids = team.map(({ member }) => member.shortId);
  const campaignId = team[0]?.campaign._id ?? '';
  await game.store.run((rows) => {
    const world = {
      accounts: Object.fromEntries(ids.map((id) => [id, rows.get('accounts', id)])),
      campaigns: { [campaignId]: rows.get('campaigns', campaignId) },
      links: Object.fromEntries(ids.map((id, n) => [hash('device', devices[n] ?? ''), id])),
    };
    const copy = [campaignId, ...ids].reduce((text, id) => text.replaceAll(id, newId()), JSON.stringify(world));
    rows.save(emptyWorld(), { ...emptyWorld(), ...JSON.parse(copy) });
  });
}

/** Gives the number of gifts to the wonder. */
async function live(player: Player, device: string, until: number) {
  let gifts = 0;
  await wait((Math.random() * (until - Date.now())) / 10); // nobody comes at the same time as all others
  await player.login(device);
  const [buildingId] = Object.keys(player.member.building);
  for (let n = 0; Date.now() < until; n++) {
    const url = DEEDS[n % DEEDS.length] ?? '';
    if (url.endsWith('setLock')) await player.post(url, { buildingId, locked: n % 8 === 1 });
    else if (url.endsWith('donate')) {
      const { isSuccess } = await player.post(url, { index: 1, count: 1 });
      if (isSuccess) gifts++;
    } else await player.post(url);
    await wait(PAUSE);
  }
  return gifts;
}
