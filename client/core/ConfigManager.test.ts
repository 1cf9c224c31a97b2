import { expect, it, vi } from 'vitest';
import { tables } from '../../content/tables/all';
import { compile } from '../../content/tables/compile';
import { readTables, type TableName } from '../../content/tables/read';
import { AppContext } from './AppContext';
import { ConfigManager } from './ConfigManager';
import { ConfigName } from './ConfigName';

const shipped = (name: string, ...values: Record<string, unknown>[]) => ({
  [name]: { meta: { LandProgressID: 1, ReclaimPrice: 2, Last: 3 }, values },
});

it('turns numbered columns into rows by id, in ascending order', () => {
  const config = new ConfigManager();
  config.add(
    shipped(
      'LandProgress',
      { 0: 'a note', 1: '10', 2: [5], 3: '', 4: 'beyond the last' },
      { 1: '9', 2: 'replaced below' },
      { 2: 'no id' },
      { 1: '0', 2: [1] },
      { 1: '9', 2: [3] },
    ),
  );
  expect([...config.getAll(ConfigName.LandProgress)]).toEqual([
    ['0', { LandProgressID: '0', ReclaimPrice: [1], Last: undefined }],
    ['9', { LandProgressID: '9', ReclaimPrice: [3], Last: undefined }],
    ['10', { LandProgressID: '10', ReclaimPrice: [5], Last: '' }],
  ]);
  expect(config.getFirst(ConfigName.LandProgress)).toBe(config.get(ConfigName.LandProgress, 0));
  expect(config.get(ConfigName.LandProgress, 'none')).toBeUndefined();
});

it('fails for a table that is not there', () => {
  expect(() => new ConfigManager().getAll(ConfigName.House)).toThrow('House');
});

it.each(['game', 'focus'] as const)('reads of what the content build writes the same as the server: %s', (edition) => {
  vi.spyOn(AppContext, 'IS_FOCUS_EDITION', 'get').mockReturnValue(edition === 'focus');
  const config = new ConfigManager();
  for (const table of tables) config.add(compile(table));
  for (const [name, rows] of Object.entries(readTables(edition))) {
    expect(config.getAll(name as TableName), name).toEqual(rows);
  }
  vi.restoreAllMocks();
});
