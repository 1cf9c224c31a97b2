/*
 * Holds the simulation against the real rules and against the pace it should have. The first test
 * strips a fixture town of what the simulation only estimates, lets the real rules refresh it,
 * puts the same buildings into a village and compares the rates. The second plays ten days and
 * looks at when the first two campaigns ended.
 */
import { expect, test } from 'vitest';
import { getTown } from '../../rules/fixtures';
import { refreshMember } from '../../rules/strength';
import { readTables } from '../tables/read';
import { PLAYERS, play } from './players';
import { Village } from './village';

test('a simulated village yields and houses as much as a real one', () => {
  const town = getTown(1, 14);
  const { campaign } = town;
  const tables = readTables();
  // Land bonuses and buffs are estimates in the simulation, and so is what neighbours do for each other.
  campaign.setting = undefined;
  const helpsNeighbours = (houseId = '') =>
    tables.House.get(houseId)?.StarAttributeID.some((id) => tables.Attribute.get(id)?.EffectiveConditionType === '8');
  for (const cell of Object.values(campaign.map)) {
    Object.assign(cell, { landBuff: [], cellBuff: {} });
    if (cell.building && helpsNeighbours(cell.building.configId)) cell.building.level = 1; // too young to help
  }
  refreshMember(town, 'p0');

  const village = new Village();
  // Drops the card that the constructor gives, which the real town does not have.
  village.cards = [];
  const built = Object.values(campaign.map).flatMap(({ building }) => building ?? []);
  for (const { configId, level, star } of built) {
    village.gain(configId);
    Object.assign(village.cards.at(-1) ?? {}, { level, star, ready: 1 });
  }
  // A card counts as built only if its ready time is not 0, and as working only once the clock has
  // reached it, hence 1 for both.
  village.now = 1;

  const member = campaign.member.p0;
  const real = member?.developmentEarnRate.reduce((sum, rate) => sum + rate.valuePerTick / rate.interval, 0) ?? 0;
  const { dev, housed, demand } = village.rates();
  expect(built.length).toBe(14);
  expect(dev).toBeCloseTo(real, 2);
  expect(housed).toBeCloseTo(member?.populationLimit ?? 0, 1);
  expect(demand).toBeCloseTo(member?.populationOccupy ?? 0, 1);
});

test('a casual player ends the first two campaigns within a week', () => {
  const [first, second] = play(PLAYERS.casual, { days: 10 }).history;
  expect(first?.day).toBeLessThanOrEqual(4);
  expect(second?.day).toBeLessThanOrEqual(10);
});
