/*
 * Runs the finders of check.ts over all tables and expects each to come back empty, so a failure
 * prints the places that are wrong. The later tests cover what those finders leave out: the set of
 * table names, tiers that join, the last collection steps and ids that count levels.
 */
import { expect, test } from 'vitest';
import { ConfigName } from '../../client/core/ConfigName';
import { tables } from './all';
import {
  deadReferences,
  doubledRows,
  fallingThresholds,
  missingTexts,
  unevenLists,
  unknownReferences,
  wrongItems,
} from './check';
import { HOUSES } from './houses';
import { readTables } from './read';

const files = import.meta.glob<Record<string, string>>('../texts/en/*.ts', { eager: true, import: 'default' });
/**
 * `files` maps each path to the default export of that file; here they become one record. A key
 * that stands in two files keeps the text of the later one.
 */
const texts: Record<string, string> = Object.assign({}, ...Object.values(files));

test('every id stands once', () => expect(doubledRows()).toEqual([]));
test('every row that a field names exists', () => expect(deadReferences()).toEqual([]));
test('every field that names rows says whose', () => expect(unknownReferences()).toEqual([]));
test('every item that is paid or given exists', () => expect(wrongItems()).toEqual([]));
test('lists that belong together are equally long', () => expect(unevenLists()).toEqual([]));
test('thresholds rise with the ids', () => expect(fallingThresholds()).toEqual([]));
test('every row that is shown has its texts', () => expect(missingTexts(texts)).toEqual([]));

test('the app finds all tables that it loads', () => {
  // Both sides are sorted, so only membership counts: a table too many fails as well as one too
  // few.
  expect(tables.map(({ name }) => name).sort()).toEqual(Object.values(ConfigName).sort());
});

test('the tiers of population, happiness and productivity join without a gap', () => {
  const { PopulationBuff, HappinessBuff, ProductivityBuff } = readTables();
  for (const tiers of [
    [...PopulationBuff.values()].map((tier) => tier.PopulationBuffCondition),
    [...HappinessBuff.values()].map((tier) => tier.HappinessBuffCondition),
    [...ProductivityBuff.values()].map((tier) => tier.ProductivityBuffCondition),
  ]) {
    // Each tier has to start at the very figure where the one before ends: [0, 10] and [10, 20]
    // compare 10 with 10. The first start and the last end are not compared.
    expect(tiers.slice(1).map(([from]) => from)).toEqual(tiers.slice(0, -1).map(([, to]) => to));
  }
});

test('the collection steps end with the last card of each age', () => {
  const cards = ['1', '2', '3'].map((age) => HOUSES.filter((house) => house.Age === age).length);
  const steps = [...readTables().CollectionProgress.values()];
  const last = ['1', '2', '3'].map((age) => steps.findLast((step) => step.EffectiveConditionType === age));
  // `findLast` goes by row order, so the step that asks for all cards must stay the last of its
  // age.
  expect(last.map((step) => step?.EffectiveConditionParameter)).toEqual(cards);
});

test('tables that count levels have no gaps', () => {
  const { HouseLevel, LandProgress, TownHall, BagSlot, TimeJump } = readTables();
  for (const [first, rows] of [
    [1, HouseLevel],
    [0, LandProgress],
    [1, TownHall],
    [1, BagSlot],
    [0, TimeJump],
  ] as const) {
    // Order counts too: three rows of LandProgress must have the ids 0, 1, 2 in just this
    // sequence.
    expect([...rows.keys()]).toEqual([...rows.keys()].map((_, i) => String(first + i)));
  }
});
