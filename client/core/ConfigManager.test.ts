import { expect, it } from 'vitest';
import { compile } from '../../content/tables/compile';
import { ConfigManager } from './ConfigManager';
import { ConfigName } from './ConfigName';

const shipped = (name: string, ...values: Record<string, unknown>[]) => ({
  [name]: { meta: { LandProgressID: 1, ReclaimPrice: 2, Last: 3 }, values },
});

it('turns numbered columns into rows by id, in ascending order', () => {
  const tables = new ConfigManager();
  tables.add(
    shipped(
      'LandProgress',
      { 0: 'a note', 1: '10', 2: [5], 3: '', 4: 'beyond the last' },
      { 1: '9', 2: 'replaced below' },
      { 2: 'no id' },
      { 1: '0', 2: [1] },
      { 1: '9', 2: [3] },
    ),
  );
  expect([...tables.getAll(ConfigName.LandProgress)]).toEqual([
    ['0', { LandProgressID: '0', ReclaimPrice: [1], Last: undefined }],
    ['9', { LandProgressID: '9', ReclaimPrice: [3], Last: undefined }],
    ['10', { LandProgressID: '10', ReclaimPrice: [5], Last: '' }],
  ]);
  expect(tables.getFirst(ConfigName.LandProgress)).toBe(tables.get(ConfigName.LandProgress, 0));
  expect(tables.get(ConfigName.LandProgress, 'none')).toBeUndefined();
});

it('reads another table under an alias, and fails for one that is not there', () => {
  const tables = new ConfigManager();
  tables.add(shipped('TutorialQuest', { 1: '1' }));
  tables.add(shipped('TutorialQuest_F', { 1: '1' }, { 1: '2' }));
  expect(tables.getCount(ConfigName.TutorialQuest)).toBe(1);
  tables.setConfigName(ConfigName.TutorialQuest, ConfigName.TutorialQuest_F);
  expect(tables.getCount(ConfigName.TutorialQuest)).toBe(2);
  expect(() => tables.getAll(ConfigName.House)).toThrow('House');
});

it('reads what the content build writes', () => {
  const rows = [
    { StageID: '7', RearStageID: '8' },
    { StageID: '8', CivilizationLevel: 3 },
  ];
  const tables = new ConfigManager();
  tables.add(compile({ name: 'Stage', id: 'StageID', rows }));
  expect([...tables.getAll(ConfigName.Stage).values()]).toMatchObject(rows);
});
