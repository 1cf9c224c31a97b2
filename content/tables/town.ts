/** What moves a whole town: its age, its hall, how its people fare, runes and time jumps. */
import { amounts, development, material } from './amounts';
import {
  ages,
  attribute,
  clearedAtOnce,
  type Effect,
  earnsPeople,
  eventTime,
  givesHappiness,
  housesPeople,
  landPrice,
  levelPrice,
  moreDevelopment,
  moreMaterial,
  morePeople,
  needsPeople,
  productivityLimit,
  quickerBuilding,
  quickerClaims,
  types,
} from './attribute';
import { table } from './table';

/** Cards of an age give more once the campaign has reached it, and still do in the next. */
const bronzeAge = attribute('4020201', moreDevelopment(0.25, ages('2')));
const ironAge = attribute('4020301', moreDevelopment(0.25, ages('3')));
const reached = [
  { name: 'Stone', bonus: [] },
  { name: 'Bronze', bonus: [bronzeAge] },
  { name: 'Iron', bonus: [bronzeAge, ironAge] },
];
const ageRows = Array.from({ length: 16 }, (_, i) => {
  const id = String(i + 1);
  const age = reached[i];
  const last = i === 2 || i === 6;
  return {
    AgeID: id,
    RearAgeID: last || i > 6 ? '0' : String(i + 2),
    IconName: age && `Icon_${age.name}Age_01-2x`,
    ImageName: age && `${age.name}Age`,
    AttributeID: age?.bonus.map((one) => one.AttributeID),
    BuffIconName: age && `Buff_Age_0${id}-2x`,
    Name: id,
    Desc: id,
  };
});

const LEVELS = [
  { people: 5, cost: [development(2500)], housed: 10 },
  { people: 30, cost: [development(25000)], housed: 25 },
  { people: 80, cost: [development(50000), material('1002', 10), material('1003', 10)], housed: 45 },
  { people: 200, cost: [development(100000), material('1002', 30), material('1003', 30)], housed: 70 },
  ...[
    { people: 350, each: 50, housed: 100 },
    { people: 500, each: 80, housed: 135 },
    { people: 600, each: 100, housed: 175 },
    { people: 700, each: 150, housed: 220 },
    { people: 850, each: 200, housed: 270 },
    { people: 1000, each: 200, housed: 330 },
  ].map(({ each, ...level }) => ({ ...level, cost: ['1001', '1002', '1003'].map((id) => material(id, each)) })),
];
const halls = LEVELS.map(({ people, cost, housed }, i) => {
  const level = i + 1;
  const id = (place: number) => `401${String(level).padStart(2, '0')}0${place}`;
  const gives: Effect[] = [
    housesPeople(housed),
    earnsPeople(1, 300),
    moreDevelopment(0.04 * level),
    levelPrice(-0.05 * level),
    productivityLimit(50 * level),
  ];
  const attributes = gives.map((one, place) => attribute(id(place + 1), one));
  const needs = attribute(id(0), needsPeople(3 * level));
  const row = {
    TownHallLevel: String(level),
    UpgradeCondition: people,
    ...amounts('UpgradeCost', ...cost),
    ResourceName: `Camp_0${level < 3 ? 1 : level < 5 ? 2 : level < 8 ? 3 : 4}-2x`,
    BoardPosition: level < 3 ? 0 : 200,
    BaseAttributeID: attributes.map((one) => one.AttributeID),
    PopulationDemand: needs.AttributeID,
    NPCQuestLimit: Math.min(7, level + 2),
    NPCQuestCD: 86400,
  };
  return { row, attributes: [needs, ...attributes] };
});

/** Stands for no upper end. */
const ENDLESS = 999999999;
/** From this value on, a share of development; bad first, neutral ones give nothing. */
function tiers(family: string, steps: readonly (readonly [from: number, share: number])[]) {
  return steps.map(([from, share], i) => {
    const tier = String(101 + i);
    return {
      tier,
      condition: [from, steps[i + 1]?.[0] ?? ENDLESS],
      attributes: share ? [attribute(`${family}0${tier}`, moreDevelopment(share))] : [],
    };
  });
}
const crowding = tiers('406', [
  [0, -0.1],
  [0.6, 0],
  [1, 0.08],
  [1.4, 0.18],
  [1.8, 0.3],
]);
const joy = tiers('407', [
  [0, -0.05],
  [0.3, 0],
  [0.6, 0.25],
]);
const work = tiers('408', [
  [0, 0],
  [100, 0.1],
  [300, 0.2],
]);
const shown = (icon: string, { tier, attributes }: (typeof joy)[number]) => ({
  IconName: `Buff_${icon}_0${Number(tier) - 100}-2x`,
  AttributeID: attributes.map((one) => one.AttributeID),
});

/** Ten runes of five levels; all levels reached add up. */
const RUNES: readonly Effect[] = [
  moreDevelopment(0.04),
  morePeople(0.1),
  moreMaterial(0.1),
  quickerClaims(0.1),
  quickerBuilding(0.1),
  eventTime(-0.1),
  landPrice(-0.03),
  levelPrice(-0.03),
  housesPeople(10),
  givesHappiness(20),
];
/** Land costs nothing in the focus edition: the seventh rune makes the gatherers' fields richer there. */
const FOCUS_RUNES: Readonly<Record<number, Effect>> = { 6: moreDevelopment(0.1, types('2')) };
const runes = RUNES.map((effect, i) => {
  const id = String(1001 + i);
  const levelsOf = (family: number, one: Effect) =>
    [1, 2, 3, 4, 5].map((level) => attribute(`409${String(i + 1).padStart(2, '0')}${family}${level}`, one));
  const own = levelsOf(0, effect);
  const ofFocus = FOCUS_RUNES[i] && levelsOf(1, FOCUS_RUNES[i]);
  const ids = (rows: typeof own) => rows.map((one) => one.AttributeID);
  const row = {
    RuneID: id,
    IconName: `Icon_Rune_${String(i + 1).padStart(2, '0')}-2x`,
    CivilizationLevel: 0,
    Weight: 100,
    MaxLevel: 5,
    AttributeID: ids(own),
    AttributeID_F: ids(ofFocus ?? own),
    Name: id,
    Desc: id,
  };
  return { row, attributes: [...own, ...(ofFocus ?? [])] };
});

const jump = [moreDevelopment(0.2), morePeople(0.2), moreMaterial(0.2), clearedAtOnce()].map((one, i) =>
  attribute(`504010${i + 1}`, one),
);
const jumps = [10, 20, 40, 80].map((price, times) => ({
  TimeJumpTimes: String(times),
  Price: [price, price, price],
  AttributeID: jump.map((one) => one.AttributeID),
}));

export const townAttributes = [
  bronzeAge,
  ironAge,
  ...[...halls, ...crowding, ...joy, ...work, ...runes].flatMap(({ attributes }) => attributes),
  ...jump,
];
export const tables = [
  table('Age', 'AgeID', ageRows),
  table(
    'TownHall',
    'TownHallLevel',
    halls.map(({ row }) => row),
  ),
  table(
    'PopulationBuff',
    'PopulationBuffID',
    crowding.map((one) => ({
      PopulationBuffID: one.tier,
      PopulationBuffCondition: one.condition,
      ...shown('Population', one),
    })),
  ),
  table(
    'HappinessBuff',
    'HappinessBuffID',
    joy.map((one) => ({
      HappinessBuffID: one.tier,
      HappinessBuffCondition: one.condition,
      ...shown('Happiness', one),
    })),
  ),
  table(
    'ProductivityBuff',
    'ProductivityBuffID',
    work.map((one) => ({
      ProductivityBuffID: one.tier,
      ProductivityBuffCondition: one.condition,
      ...shown('Productivity', one),
    })),
  ),
  table(
    'Rune',
    'RuneID',
    runes.map(({ row }) => row),
  ),
  table('TimeJump', 'TimeJumpTimes', jumps),
];
