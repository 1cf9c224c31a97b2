import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, it } from 'vitest';
import { play } from './play';
import type { World } from './state';
import { Store } from './store';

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
  const store = new Store(place);
  store.save(nothing(), { ...nothing(), links: { 'token-1': 'anna1', 'token-2': 'ben2' } });
  await store.durable();
  store.save({ ...nothing(), links: { 'token-1': 'anna1' } }, { ...nothing(), links: { 'token-1': null } });
  expect(store.get('links', 'token-1')).toBeUndefined();
  expect(store.all('links')).toEqual(['ben2']);
  await store.durable();
  await store.close();
  const later = new Store(place);
  expect(later.get('links', 'token-1')).toBeUndefined();
  expect(later.all('links')).toEqual(['ben2']);
  await later.close();
});
