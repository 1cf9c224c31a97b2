import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { open } from 'lmdb';
import { afterAll, describe, expect, it, vi } from 'vitest';
import type { Fields } from './differences';
import { readRows } from './releases/rows';
import { emptyWorld } from './state';
import { FileStore, type View } from './store';
import { openStore, play } from './testing/play';
import { UPGRADES, type Upgrade } from './upgrades';

const folder = mkdtempSync(join(tmpdir(), 'quillmoor-'));
afterAll(() => rmSync(folder, { recursive: true }));

it('brings rows back as they were, without what was taken out of them', async () => {
  const game = play({ folder: join(folder, 'game') });
  const anna = await game.veteran('phone');
  await anna.change(({ member }) => {
    for (const id of Object.keys(member.building)) delete member.building[id];
    delete member.stageCoopId;
  });
  const { member, campaign } = anna;
  await game.restart();
  const again = await game.join('phone');
  expect({ member: again.member, campaign: again.campaign }).toEqual({ member, campaign });
  await game.stop();
});

it('forgets what is gone at once and for good, and lists the rest', async () => {
  const place = join(folder, 'rows');
  const store = openStore('game', place);
  const links = { 'token-1': 'anna1', 'token-2': 'ben2', 'token-3': 'cara3' };
  await store.run((rows) => rows.save(emptyWorld(), { ...emptyWorld(), links }));
  await store.run((rows) => rows.save(emptyWorld(), { ...emptyWorld(), links: { 'token-1': null } }));
  const look = (rows: View) => [
    rows.get('links', 'token-1'),
    rows.follow('token', 'u', 9),
    rows.follow('token', 'u', 1),
  ];
  const rest = [undefined, ['ben2', 'cara3'], ['ben2']];
  expect(await store.run(look)).toEqual(rest);
  await store.close();
  const later = openStore('game', place);
  expect(await later.run(look)).toEqual(rest);
  await later.close();
});

it('lets go of rows that nobody uses, and finds them again', async () => {
  const store = openStore('game', join(folder, 'idle'));
  const history = { '1A-2027-01': { '04': { date: '2027-01-04', activity: [], tagDuration: { 1: 60 } } } };
  await store.run((rows) => rows.save(emptyWorld(), { ...emptyWorld(), history }));
  const look = () => store.run((rows) => rows.get('history', '1A-2027-01'));
  const used = await look();
  expect(await look()).toBe(used);
  const clock = vi.spyOn(performance, 'now');
  const start = performance.now();
  for (const minutes of [2, 4]) {
    clock.mockReturnValue(start + minutes * 60_000);
    await store.run((rows) => rows.save(emptyWorld(), { ...emptyWorld(), links: { [`token-${minutes}`]: 'anna1' } }));
    await store.run((rows) => rows.get('links', `token-${minutes}`));
  }
  clock.mockRestore();
  const found = await look();
  expect(found).not.toBe(used);
  expect(found).toEqual(used);
  await store.close();
});

it.skipIf(process.env.QUILLMOOR_DATABASE)('stores on while somebody reads, as for a copy', async () => {
  const path = join(folder, 'read');
  const text = 'x'.repeat(1200);
  const db = open({ path, encoding: 'json' });
  const fill = (step: number) => {
    for (let n = 0; n < 9000; n += step) db.put(`x${n}`.padEnd(7), text);
  };
  for (let n = 0; n < 30; n++) await db.put('y', n);
  await db.batch(() => {
    db.put('z', text.repeat(50));
    fill(1);
  });
  // This leaves many free pages, few of them side by side: the library has to look for more, further back, again and again.
  await db.batch(() => {
    db.remove('z');
    fill(6);
  });
  await db.put('y', 0);
  await db.close();

  const told = vi.spyOn(console, 'error');
  const store = new FileStore('game', path);
  const reader = open({ path, encoding: 'json' });
  const transaction = reader.useReadTransaction();
  reader.getKeysCount({ transaction });
  for (let n = 0; n < 20; n++) {
    const links = { [`token-${n}`]: text.repeat(n % 5 ? 1 : 6) };
    await store.run((rows) => rows.save(emptyWorld(), { ...emptyWorld(), links }));
  }
  transaction.done();
  await store.close();
  expect(told).not.toHaveBeenCalled();
  told.mockRestore();
});

it.skipIf(process.env.QUILLMOOR_DATABASE)(
  'tries once more when the disk refuses, then ends without an answer',
  async () => {
    const path = join(folder, 'refused');
    const store = new FileStore('game', path);
    const write = vi.spyOn(Reflect.get(store, 'db'), 'batch');
    const told = vi.spyOn(console, 'error').mockImplementation(() => {});
    const exit = vi.spyOn(process, 'exit').mockImplementation(() => {
      throw new Error('The server has ended.');
    });
    const save = (name: string) =>
      store.run((rows) => rows.save(emptyWorld(), { ...emptyWorld(), links: { [name]: 'anna1' } }));
    write.mockRejectedValueOnce(new Error('full'));
    await save('token-1');
    expect(await readRows(path)).toEqual(new Map([['links/token-1', 'anna1']]));
    write.mockRejectedValue(new Error('full'));
    await expect(save('token-2')).rejects.toThrow('The server has ended.');
    expect(told).toHaveBeenCalledWith(expect.stringContaining('make room'));
    expect(exit).toHaveBeenCalledOnce();
    vi.restoreAllMocks();
  },
);

describe('a row of an earlier release', () => {
  const memberOf = (row: Fields) => row.member as Record<string, unknown>;
  const rename: Upgrade = {
    table: 'accounts',
    change: 'The language is called tongue, and places in the bag count double.',
    run(row) {
      const { language, buildingBagLimit, ...member } = memberOf(row);
      row.member = { ...member, tongue: language, buildingBagLimit: Number(buildingBagLimit) * 2 };
    },
  };
  const broken: Upgrade = {
    table: 'accounts',
    change: 'Nobody has a name.',
    run(row) {
      delete memberOf(row).userName;
      throw new Error('on the way');
    },
  };

  it('is upgraded on either store, and then refused by older servers', async () => {
    const place = join(folder, 'both');
    const game = play({ folder: place });
    const { shortId: id } = (await game.join('phone')).member;
    await game.stop();
    const upgraded = openStore('game', place, [...UPGRADES, rename]);
    const look = (rows: View) => rows.get('accounts', id)?.member;
    const member = await upgraded.run(look);
    expect(member).toMatchObject({ buildingBagLimit: 100 });
    await upgraded.run((rows) => {
      const account = rows.get('accounts', id);
      if (account) rows.save(emptyWorld(), { ...emptyWorld(), accounts: { [id]: { ...account, day: 5 } } });
    });
    await upgraded.close();
    const later = openStore('game', place, [...UPGRADES, rename]);
    expect(await later.run(look)).toEqual(member);
    await later.close();
    await expect(async () => openStore('game', place).run(look)).rejects.toThrow('A newer release has written');
  });

  async function leave(name: string) {
    const place = join(folder, name);
    const game = play({ folder: place });
    const player = await game.join('phone');
    await player.post('/member/update', { language: 'de' });
    const { member } = player;
    await game.stop();
    return { place, member, rows: await readRows(place) };
  }

  it.skipIf(process.env.QUILLMOOR_DATABASE)(
    'is upgraded once, and stored as a whole with its next change',
    async () => {
      const { place, member, rows } = await leave('upgraded');
      const id = member.shortId;
      const store = new FileStore('game', place, [...UPGRADES, rename]);
      const account = store.get('accounts', id);
      if (!account) throw new Error('The account is lost.');
      expect(account.member).toMatchObject({ buildingBagLimit: 100, tongue: 'de' });
      expect(await readRows(place)).toEqual(rows);

      const changed = { ...account, day: 5 };
      store.save({ ...emptyWorld(), accounts: { [id]: account } }, { ...emptyWorld(), accounts: { [id]: changed } });
      await store.run(() => {});
      await store.close();
      const now = await readRows(place);
      expect(now.has(`accounts/${id}/member.language`)).toBe(false);
      expect(now.size).toBe(rows.size);
      const later = new FileStore('game', place, [...UPGRADES, rename]);
      expect(later.get('accounts', id)).toEqual(changed);
      await later.close();
      expect(() => new FileStore('game', place)).toThrow('A newer release has written this data');
    },
  );

  it('has what wonders give now, where they were claimed before', () => {
    const member = {
      avatar: {},
      npcSkin: { suit: {} },
      book: { '1': { 1: { claimed: true }, 12: { claimed: false } } },
    };
    for (let n = 0; n < 2; n++) UPGRADES[0]?.run({ member });
    expect(Object.keys(member.avatar)).toEqual(['1126', '1127', '3103']);
    expect(member.npcSkin.suit).toEqual({ 1006: { enable: false } });
  });

  it('is worth what it was, now that buildings earn twelve times as much', () => {
    const tinder = (value: number) => ({ type: '6', id: '1', value });
    const wood = { type: '4', id: '1002', value: 7 };
    const [reached, near, far] = [
      { progress: 900, goal: 900 },
      { progress: 190_000, goal: 200_000 },
      { progress: 5, goal: 50 },
    ];
    const campaign = {
      member: {
        ben2: {
          development: { gained: 190_000.5, lost: 4 },
          developmentEarnRate: [{ cellId: '2-2', valuePerTick: 5.1, interval: 60, checkTime: 9 }],
          offlineEarning: { duration: 60, rewards: [tinder(3), wood] },
          trade: { scout: { 101: { dispatchPrice: 50 } } },
        },
      },
      map: { '2-2': { id: '2-2', cacheDevelopment: 2.5 } },
      wonder: { exchange: { 0: { type: '6', id: '1', base: 200, value: 3 } } },
      quest: {
        101: { quests: { 101011: reached } },
        102: { quests: { 102011: near } },
        103: { quests: { 103011: far } },
      },
    };
    const enlarge = UPGRADES.filter(({ change }) => change.includes('twelve times'));
    for (const { run } of enlarge) run(campaign);
    expect(campaign.member.ben2).toEqual({
      development: { gained: 2_280_006, lost: 48 },
      developmentEarnRate: [{ cellId: '2-2', valuePerTick: 61.2, interval: 60, checkTime: 9 }],
      offlineEarning: { duration: 60, rewards: [tinder(36), wood] },
      trade: { scout: { 101: { dispatchPrice: 600 } } },
    });
    expect([campaign.map['2-2'].cacheDevelopment, campaign.wonder.exchange[0].base]).toEqual([30, 2400]);
    expect(reached).toEqual({ progress: 10_800, goal: 10_800 });
    // A goal that is lower today waits for the next request, which reaches it with all that it brings.
    expect(near.goal).toBeLessThan(2_400_000);
    expect(near.progress).toBe(near.goal - 1);
    expect(far).toEqual({ progress: 60, goal: 600 });

    const account = { leftWith: [tinder(10), wood], answered: [{ name: 'a', reply: { rewards: [tinder(1)] } }] };
    for (const { run } of enlarge) run(account);
    expect(account).toEqual({
      leftWith: [tinder(120), wood],
      answered: [{ name: 'a', reply: { rewards: [tinder(12)] } }],
    });
  });

  it.skipIf(process.env.QUILLMOOR_DATABASE)('stays as it was when an upgrade fails', async () => {
    const { place, member, rows } = await leave('broken');
    const store = new FileStore('game', place, [...UPGRADES, rename, broken]);
    for (let n = 0; n < 2; n++) expect(() => store.get('accounts', member.shortId)).toThrow(broken.change);
    await store.close();
    expect(await readRows(place)).toEqual(rows);
    const old = new FileStore('game', place);
    expect(old.get('accounts', member.shortId)?.member).toEqual(member);
    await old.close();
  });
});
