import { expect, test } from 'vitest';
import { readTables } from '../content/tables/read';
import { DEEDS, type Deed } from './deeds';
import { MIRRORS } from './tutorial';

const sources = import.meta.glob<string>(['./**/*.ts', '!./**/*.test.ts'], {
  eager: true,
  query: '?raw',
  import: 'default',
});
const isDeed = (name: string): name is keyof typeof DEEDS => name in DEEDS;
const reported = Object.values(sources)
  .flatMap((source) => [...source.matchAll(/\breport\(\w+, '(\w+)'/g)].map(([, name = '']) => name))
  .filter(isDeed)
  .map((name): Deed => DEEDS[name]);

test('whatever a quest counts is reported where it is done', () => {
  const { PassQuest, TutorialQuest } = readTables('game');
  const asked = (rows: Iterable<{ ObjectiveType: string }>) => new Set([...rows].map((row) => row.ObjectiveType));
  const season = reported.map(({ pass }) => pass);
  expect(season).toEqual(expect.arrayContaining([...asked(PassQuest.values())]));

  const buildings = reported.flatMap(({ buildings }) =>
    buildings ? [buildings.all, ...Object.values(buildings.types)] : [],
  );
  const guide = [...Object.keys(MIRRORS), ...reported.map(({ tutorial }) => tutorial), ...buildings];
  const quests = [...TutorialQuest.values(), ...readTables('focus').TutorialQuest.values()];
  expect(guide).toEqual(expect.arrayContaining([...asked(quests)]));
});
