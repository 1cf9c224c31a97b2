import { expect, it, vi } from 'vitest';
import { MemoryStore, StorageManager } from './StorageManager';

it('reads back what was stored, also after a copy as text', () => {
  const storage = new StorageManager(new MemoryStore());
  const values = { text: 'a "b"', number: 1.5, yes: true, no: false, list: [1, 'x'], record: { a: { b: null } } };
  for (const [key, value] of Object.entries(values)) storage.set(key, value);
  for (const key of Object.keys(values)) storage.set(key, storage.get(key, ''));
  expect({
    text: storage.get('text'),
    number: storage.getNumber('number'),
    yes: storage.getBoolean('yes'),
    no: storage.getBoolean('no', true),
    list: storage.getJson('list'),
    record: storage.getJson('record'),
  }).toEqual(values);
});

it('gives the default for what is absent or of another kind', () => {
  const storage = new StorageManager(new MemoryStore());
  storage.set('word', 'word');
  expect(storage.get('none')).toBeUndefined();
  expect(storage.getBoolean('none')).toBe(false);
  expect(storage.getNumber('word', 3)).toBe(3);
  expect(storage.getJson('none', [])).toEqual([]);
  expect(storage.getJson('word', [1])).toEqual([1]);
});

it('knows until the end of the run what a full store did not take', () => {
  vi.spyOn(console, 'error').mockImplementationOnce(() => {});
  const full = new MemoryStore();
  full.setItem('token', 'old');
  full.setItem = () => {
    throw new Error('full');
  };
  const storage = new StorageManager(full);
  storage.set('token', 'new');
  expect([storage.get('token'), storage.has('token')]).toEqual(['new', true]);
  storage.remove('token');
  expect(storage.has('token')).toBe(false);
});

it('keeps to what it holds, whatever others do to the store, until it is told to forget', () => {
  const shared = new MemoryStore();
  const storage = new StorageManager(shared);
  storage.hold('token', 'mine');
  shared.setItem('token', 'theirs');
  expect(storage.get('token')).toBe('mine');
  shared.clear();
  expect(storage.get('token')).toBe('mine');
  storage.clear();
  expect(storage.get('token')).toBeUndefined();
});
