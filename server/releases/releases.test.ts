import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeEach, describe, expect, it, test, vi } from 'vitest';
import { Resident } from '../../content/balance/resident';
import { readTables } from '../../content/tables/read';
import type { IBuilding, ICampaign, ICampaignMapCell } from '../../rules/campaign';
import { getStarAttributes } from '../../rules/effects';
import { getCard } from '../../rules/fixtures';
import type { IHistoryDay } from '../../rules/history';
import { isQuestGroupClear } from '../../rules/quest';
import { refreshMember } from '../../rules/strength';
import { carryOver } from '../carry-over';
import { inCampaign } from '../in-campaign';
import { VERSION } from '../store';
import { type Play, type Player, play } from '../testing/play';
import { kindOf, UPGRADES, upgrade } from '../upgrades';
import { type Release, readReleases, writeRows } from './rows';
import { readStars } from './stars';

type Rows = Release['rows'];

const MINUTE = 60_000;
const folder = mkdtempSync(join(tmpdir(), 'quillmoor-'));
afterAll(() => rmSync(folder, { recursive: true }));

let stores = 0;
async function open({ edition, time }: Release, rows: Rows) {
  const place = join(folder, `${++stores}`);
  await writeRows(place, rows);
  const game = play({ edition, folder: place });
  if (process.env.QUILLMOOR_DATABASE) await carryOver(edition, place, game.store);
  game.time = time;
  return game;
}

/** The entries whose keys start so, by the rest of their keys, without what the store notes of its own. */
function below<Value>(rows: Rows, start: string) {
  const entries = [...rows].filter(([key]) => key.startsWith(start) && !key.endsWith(VERSION));
  return Object.fromEntries(entries.map(([key, value]) => [key.slice(start.length), value as Value]));
}

/** A card as it was, but for effects of its stars that it may have kept from an earlier release. */
const withMore = (card: IBuilding) => ({ ...card, attributes: expect.arrayContaining(card.attributes) });

/** Nothing that the player had is missing or different. */
async function expectAll(player: Player, rows: Rows) {
  const { member, campaign } = player;
  const id = member.shortId;
  const fields = Object.entries(below(rows, `accounts/${id}/member.`)).filter(([path]) => !path.includes('.'));
  expect(member).toMatchObject(Object.fromEntries(fields));
  const cards = Object.entries(below<IBuilding>(rows, `accounts/${id}/member.building.`));
  expect(member.building).toMatchObject(Object.fromEntries(cards.map(([key, card]) => [key, withMore(card)])));
  const lands = below<ICampaignMapCell>(rows, `campaigns/${rows.get(`accounts/${id}/campaignId`)}/map.`);
  for (const { id: cellId, ownerId, building } of Object.values(lands)) {
    expect(campaign.map[cellId]).toMatchObject({ ownerId, building: building && withMore(building) });
  }
  const quest = rows.get(`campaigns/${rows.get(`accounts/${id}/campaignId`)}/quest`) as ICampaign['quest'];
  for (const [groupId, group] of Object.entries(quest)) {
    if (isQuestGroupClear(group)) expect(campaign.quest[groupId]).toSatisfy(isQuestGroupClear);
  }
  const days = Object.values(below<IHistoryDay>(rows, `history/${id}-`));
  for (let n = 0; n < days.length; n += 20) {
    const some = days.slice(n, n + 20);
    const { data } = await player.post('/historyDay/getMultiple', { dates: some.map(({ date }) => date) });
    expect(data?.historyDays).toEqual(some);
  }
}

/** Nobody has to change his town before it earns what its buildings promise now. */
async function expectPromised(player: Player) {
  const earned = structuredClone(player.own.developmentEarnRate);
  await player.change((state) => inCampaign(state, (realm) => refreshMember(realm, state.id)));
  expect(player.own.developmentEarnRate).toEqual(earned);
}

/** Brings the sessions that are under way to their end, and a new one of everybody else. */
async function focus(game: Play, players: Player[]) {
  for (const player of players) {
    const { type, status, pomodoroStatus } = player.member.currentActivity ?? {};
    if (!type) await player.post('/focusSolo/start', { duration: 1800 });
    else if (pomodoroStatus === 'rest') await player.post('/focusPomodoro/startNext');
    else if (status === 'FAIL_CAN_REVIVE') await player.post(`/${type}/revive`, { lastCheckedTime: null });
  }
  game.time += 20 * MINUTE;
  for (const player of players) {
    const type = player.member.currentActivity?.type;
    const before = player.own.processTime;
    await player.post(`/${type}/success`, { duration: 900 });
    await player.post(`/${type}/claimRewards`, { tagId: '1' });
    expect(player.own.processTime - before).toBeGreaterThanOrEqual(15 * MINUTE);
  }
}

/** Builds, draws, trades and collects as people do, the next day too. */
async function playOn(game: Play, players: Player[], { edition }: Release) {
  for (const day of [1, 2]) {
    if (edition === 'focus') await focus(game, players);
    for (const player of players) {
      const resident = new Resident(game, player);
      await resident.visit(game.time + 5 * MINUTE);
      expect([...resident.refusals], `day ${day}`).toEqual([]);
    }
    game.time += 24 * 60 * MINUTE;
  }
}

const faults = vi.spyOn(console, 'error');
beforeEach(() => faults.mockClear());

describe.each(readReleases())('what release $version has left of the $edition edition', (release) => {
  const { devices, rows } = release;

  it('is all still there and can be played on', async () => {
    const game = await open(release, rows);
    const players: Player[] = [];
    for (const device of devices) players.push(await game.join(device));
    for (const player of players) {
      await expectAll(player, rows);
      await expectPromised(player);
    }
    await playOn(game, players, release);
    expect(faults).not.toHaveBeenCalled();
    await game.stop();
  });

  it('can be played on where an earlier one has left less', async () => {
    const LATER =
      /\/member\.(gachaSetting|pass|npcSkin|autoStrategy|celebrityEmblem|trainingPlan)$|\/questClearForecast$/;
    const fewer = new Map(
      [...rows].filter(([key]) => !LATER.test(key)).map(([key, value]) => [key, withLess(key, value)]),
    );
    const game = await open(release, fewer);
    const players: Player[] = [];
    for (const device of devices) players.push(await game.join(device));
    for (const player of players) {
      expect(player.member.tag).toEqual(fewer.get(`accounts/${player.member.shortId}/member.tag`)); // removed is removed
      await expectAll(player, fewer);
      await player.post('/cardPack/drawOnce', { id: '10000' });
    }
    await playOn(game, players, release);
    expect(faults).not.toHaveBeenCalled();
    await game.stop();
  });
});

test.each(readStars())('what the stars of a card brought in release $version, they still do', (release) => {
  const { House, Attribute } = readTables();
  const lost = new Map<string, string>();
  for (const [id, effects] of release.rows) {
    const house = House.get(id);
    if (!house) throw new Error(`Card ${id} is gone`);
    for (const { star, level } of effects.flatMap(([star]) => effects.map(([, level]) => ({ star, level })))) {
      const card: IBuilding = getCard('1', id, { star, level });
      const copy = structuredClone(card); // stands on a map
      upgrade('accounts', { member: { building: { 1: card } } }, release.upgrades, UPGRADES);
      upgrade('campaigns', { map: { '0_0': { building: copy } } }, release.upgrades, UPGRADES);
      expect(copy).toEqual(card);
      const ids = [...getStarAttributes(house, card), ...card.attributes.map((one) => one.attributeId)];
      const now = sumUp(ids.flatMap((one) => Attribute.get(one) ?? []).map((row) => [kindOf(row), row.BaseValue]));
      const then = sumUp(effects.flatMap(([s, l, kind, value]) => (star >= s && level >= l ? [[kind, value]] : [])));
      for (const [kind, value] of Object.entries(then)) {
        const share = (now[kind] ?? 0) / value; // what makes things quicker is below zero
        if (share < 1 - 1e-9) {
          lost.set(id, `${star} stars at level ${level} bring ${now[kind] ?? 0} in place of ${value} of "${kind}"`);
        }
      }
    }
  }
  expect(
    Object.fromEntries(lost),
    'Players have paid for it. "A building" in docs/inside.md tells how their cards keep it.',
  ).toEqual({});
});

function withLess(key: string, value: unknown) {
  const [, , path = ''] = key.split('/');
  if (path === 'member.tag') return without(value, '3');
  if (path.startsWith('member.building.')) return without(value, 'flip');
  if (key.startsWith('campaigns/') && path.startsWith('member.')) return without(value, 'claimTimeAttributes');
  return path.startsWith('map.') ? without(value, 'landBuff') : value;
}
const without = (value: unknown, ...fields: string[]) =>
  Object.fromEntries(Object.entries(value ?? {}).filter(([field]) => !fields.includes(field)));

function sumUp(effects: [kind: string, value: number][]) {
  const sums: Record<string, number> = {};
  for (const [kind, value] of effects) sums[kind] = (sums[kind] ?? 0) + value;
  return sums;
}
