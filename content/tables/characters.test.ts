/*
 * Holds the finished tables of both editions against the list of effect types, and the house cards
 * against the rules for their stars. Attribute ids are gathered from the rows that grant them and
 * turned into types through `tables.Attribute`. The tables are read once at load and shared; no
 * test changes them, so the tests can run in any order.
 */
import { expect, test } from 'vitest';
import { AttributeType } from '../../rules/attribute';
import { readTables } from './read';

const tables = readTables();
const ofFocus = readTables('focus');
const houses = [...tables.House.values()];

test('players meet every kind of effect that the rules know', () => {
  const { HouseSet, TownHall, TimeJump, Rune, Faction, GreatPersonSetBuff, CellBuff, LandBuff } = tables;
  const met = [
    ...houses.flatMap((row) => [row.PopulationDemand, ...row.BaseAttributeID, ...row.StarAttributeID]),
    ...[...TownHall.values()].flatMap((row) => row.BaseAttributeID),
    ...[Rune, GreatPersonSetBuff, ofFocus.Rune, ofFocus.GreatPersonSetBuff].flatMap((table) =>
      [...table.values()].flatMap((row) => row.AttributeID),
    ),
    ...[HouseSet, TimeJump, Faction, CellBuff, LandBuff].flatMap((table) =>
      [...table.values()].flatMap((row) => row.AttributeID),
    ),
  ];
  const kinds = new Set<string | undefined>(met.map((id) => tables.Attribute.get(id)?.Type));
  const missing = Object.entries(AttributeType).filter(([, type]) => !kinds.has(type));
  // The exact list fails both ways: when another type loses its last source, and when this one
  // gains its first.
  expect(missing.map(([name]) => name)).toEqual(['CELEBRITY_ENV_BUFF']); // no land waits for a celebrity
});

test('no edition is promised what only the other one knows', () => {
  const { CLAIM_QUEUE_COUNT, CLAIM_PRICE_PERCENTAGE } = AttributeType;
  const { DEVELOP_TIME_EXCHANGE_BONUS, DEVELOP_TIME_EXCHANGE_PERCENTAGE } = AttributeType;
  // Land is cleared side by side here, and costs nothing there.
  const idle: Record<string, readonly string[]> = {
    game: [CLAIM_QUEUE_COUNT, DEVELOP_TIME_EXCHANGE_BONUS, DEVELOP_TIME_EXCHANGE_PERCENTAGE],
    focus: [CLAIM_PRICE_PERCENTAGE],
  };
  const { HouseSet, TownHall, Faction } = tables;
  // These two tables are taken from each edition's own set; the sources in `shared` come from the
  // default set and count for both editions.
  const ownOf = ({ Rune, GreatPersonSetBuff }: typeof tables) =>
    [...Rune.values(), ...GreatPersonSetBuff.values()].flatMap((row) => row.AttributeID);
  const shared = [
    ...houses.flatMap((row) => [...row.BaseAttributeID, ...row.StarAttributeID]),
    ...[...TownHall.values()].flatMap((row) => row.BaseAttributeID),
    ...[...HouseSet.values(), ...Faction.values()].flatMap((row) => row.AttributeID),
  ];
  const promised = {
    game: [...shared, ...ownOf(tables)],
    focus: [...shared, ...ownOf(ofFocus)],
  };
  for (const [edition, ids] of Object.entries(promised)) {
    // Both editions take the type from the default Attribute table. The ids themselves are kept,
    // so a failure names what to change.
    const useless = ids.filter((id) => idle[edition]?.includes(tables.Attribute.get(id)?.Type ?? ''));
    expect(useless, edition).toEqual([]);
  }
});

test('cards of one type are a choice', () => {
  // Gives the distinct values in rising order: 3, 1, 3 becomes [1, 3]. Compared with `toEqual`,
  // each listed value must occur on some card and no other may.
  const differences = (values: readonly number[]) => [...new Set(values)].sort((a, b) => a - b);
  expect(differences(houses.map((row) => row.MaxStarLevel))).toEqual([1, 2, 3, 4, 5]);
  expect(differences(houses.map((row) => row.UpgradePriceCoefficient))).toEqual([0, 1]);
  expect(differences(houses.map((row) => row.StarAttributeID.length))).toEqual([0, 1, 2, 3, 4, 5, 6]);
  for (const type of tables.HouseType.keys()) {
    // A card without star effects gives undefined here, and all such cards of a type together
    // count as one value.
    const known = houses.filter((row) => row.Type === type).map((row) => row.StarAttributeID[0]);
    expect(new Set(known).size, `type ${type}`).toBeGreaterThan(15);
  }
});

test('a star brings an effect as long as there are some', () => {
  for (const { HouseID, MaxStarLevel, StarAttributeNeedStar } of houses) {
    // As the first effect is free, six effects need five stars, hence the - 1. An empty list asks
    // for -1 and passes at any level.
    expect(MaxStarLevel, HouseID).toBeGreaterThanOrEqual(StarAttributeNeedStar.length - 1);
  }
});
