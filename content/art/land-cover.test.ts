/*
 * Checks each land's work places against the things drawn on it, matching table rows to covers by
 * picture name.
 */
import { expect, test } from 'vitest';
import { readTables } from '../tables/read';
import { covers, pictureOf } from './kit/land-cover';

/** The middle of a cell's picture lies so far above the place from which its work places are counted. */
const TOP = 35;
/**
 * Table places count upwards and pictures downwards, hence TOP - y. For place 0, 0 a thing offends
 * with its foot between 35 and 105 down and less than 34 to either side.
 */
const TALL = 70;
const WIDE = 34;

test('nothing stands in front of the villagers who work on a land', () => {
  const things = new Map(Object.entries(covers).map(([name, cover]) => [pictureOf(name), cover.things]));
  const lands = [...readTables().Cell.values()].filter(({ CellResourceName }) => things.has(CellResourceName));
  expect(lands.length).toBeGreaterThan(100);
  for (const { CellID, CellResourceName, NPCPosition = [] } of lands) {
    for (let i = 0; i < NPCPosition.length; i += 2) {
      const [x = 0, y = 0] = NPCPosition.slice(i);
      const hidden = things
        .get(CellResourceName)
        ?.filter(({ at: [left, low] }) => Math.abs(left - x) < WIDE && low > TOP - y && low < TOP - y + TALL);
      expect(hidden, `cell ${CellID}, place ${x} ${y}`).toEqual([]);
    }
  }
});
