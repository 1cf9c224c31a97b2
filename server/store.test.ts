import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, describe, expect, it } from 'vitest';
import type { Fields } from './differences';
import { play } from './play';
import { readRows } from './releases/rows';
import type { World } from './state';
import { Store } from './store';
import type { Upgrade } from './upgrades';

const folder = mkdtempSync(join(tmpdir(), 'quillmoor-'));
afterAll(() => rmSync(folder, { recursive: true }));

const nothing = (): World => ({ accounts: {}, campaigns: {}, links: {}, history: {} });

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
  const store = new Store('game', place);
  store.save(nothing(), { ...nothing(), links: { 'token-1': 'anna1', 'token-2': 'ben2' } });
  await store.durable();
  store.save({ ...nothing(), links: { 'token-1': 'anna1' } }, { ...nothing(), links: { 'token-1': null } });
  expect(store.get('links', 'token-1')).toBeUndefined();
  expect(store.all('links')).toEqual(['ben2']);
  await store.durable();
  await store.close();
  const later = new Store('game', place);
  expect(later.get('links', 'token-1')).toBeUndefined();
  expect(later.all('links')).toEqual(['ben2']);
  await later.close();
});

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

  async function leave(name: string) {
    const place = join(folder, name);
    const game = play({ folder: place });
    const player = await game.join('phone');
    await player.post('/member/update', { language: 'de' });
    const { member } = player;
    await game.stop();
    return { place, member, rows: await readRows(place) };
  }

  it('is upgraded once, and stored as a whole with its next change', async () => {
    const { place, member, rows } = await leave('upgraded');
    const id = member.shortId;
    const store = new Store('game', place, [rename]);
    const account = store.get('accounts', id);
    if (!account) throw new Error('The account is lost.');
    expect(account.member).toMatchObject({ buildingBagLimit: 100, tongue: 'de' });
    expect(await readRows(place)).toEqual(rows);

    const changed = { ...account, day: 5 };
    store.save({ ...nothing(), accounts: { [id]: account } }, { ...nothing(), accounts: { [id]: changed } });
    await store.durable();
    await store.close();
    const now = await readRows(place);
    expect(now.has(`accounts/${id}/member.language`)).toBe(false);
    expect(now.size).toBe(rows.size + 2); // the versions of the row and of the store
    const later = new Store('game', place, [rename]);
    expect(later.get('accounts', id)).toEqual(changed);
    await later.close();
    expect(() => new Store('game', place, [])).toThrow('A newer release has written this data');
  });

  it('stays as it was when an upgrade fails', async () => {
    const { place, member, rows } = await leave('broken');
    const store = new Store('game', place, [rename, broken]);
    for (let n = 0; n < 2; n++) expect(() => store.get('accounts', member.shortId)).toThrow(broken.change);
    await store.close();
    expect(await readRows(place)).toEqual(rows);
    const old = new Store('game', place, []);
    expect(old.get('accounts', member.shortId)?.member).toEqual(member);
    await old.close();
  });
});
