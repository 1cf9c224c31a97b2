/** Land: what it costs and how long it takes to claim and to build on, and the bonuses that lie in it. */
import { attribute, givesHappiness, housesPeople, moreDevelopment, moreMaterial, morePeople, types } from './attribute';
import { table } from './table';

/** The largest map and five marks ahead. */
const PLOTS = 300;
const FIRST_PRICES = [0, 0, 5, 15, 35, 70, 120, 180, 350, 600, 1000, 1250, 1500, 1800, 2100, 2500];
/** Prices that change with the campaigns cleared: one entry for each, the last for all later ones. */
const PRICES_BY_CLEARS: Readonly<Record<number, readonly number[]>> = {
  2: [5, 5, 10, 10, 10],
  7: [180, 200, 200, 200, 300],
  10: [1000, 1000, 1000, 800, 1000],
};
/**
 * Beyond them each visit pays for a plot or two: the last plots of a large map are a far goal. On the second land, which
 * grows with a newcomer who stays, the next one is a few minutes away.
 */
const climb = (steps: number) => 3000 * steps + 15 * steps ** 4;
const gentleClimb = (steps: number) => 3000 * steps + 50 * steps ** 3;
const SECOND_LAND = 1;
function prices(plots: number) {
  const priceAfter = (clears: number) => {
    const more = (clears === SECOND_LAND ? gentleClimb : climb)(plots - 15);
    return FIRST_PRICES[plots] ?? Number((2500 + more).toPrecision(2));
  };
  return PRICES_BY_CLEARS[plots] ?? [0, 1, 2, 3, 4].map(priceAfter);
}

/** Seconds at these numbers of plots, straight lines between; one list for each number of campaigns cleared. */
const AT = [0, 2, 7, 10, 15, 75];
const CLAIM = [
  [0, 0, 0, 0, 0, 0],
  [0, 0, 5, 10, 20, 300],
  [0, 0, 8, 12, 30, 600],
  [0, 5, 10, 20, 60, 1200],
  [0, 5, 20, 30, 120, 1800],
];
const BUILD = [
  [0, 0, 0, 0, 0, 0],
  [0, 0, 0, 8, 10, 150],
  [0, 0, 8, 10, 30, 300],
  [0, 0, 10, 10, 30, 600],
  [0, 0, 30, 120, 120, 900],
];
function seconds(times: readonly number[], plots: number) {
  const i = AT.findLastIndex((plot) => plot <= plots);
  const [from = 0, to] = AT.slice(i);
  const [start = 0, end = 0] = times.slice(i);
  return to === undefined ? start : Math.round(start + ((end - start) * (plots - from)) / (to - from));
}

/** In the focus edition the first campaign is over within the hour; later land takes a session or two. */
const FIRST_FOCUS_CLAIMS = [0, 10, 10, 10, 15, 60, 120];
const focusClaims = (plots: number) => [
  FIRST_FOCUS_CLAIMS[plots] ?? (plots < 11 ? 180 : 300),
  plots < 2 ? 60 : plots < 8 ? 180 : 3600,
];

const progress = Array.from({ length: PLOTS }, (_, plots) => ({
  LandProgressID: String(plots),
  /** Factor and exponent of the price of card levels. */
  HouseUpgradePriceCoefficient: [Math.max(1, plots - 5), 1],
  ReclaimPrice: prices(plots),
  ReclaimTime: CLAIM.map((times) => seconds(times, plots)),
  HouseBuildingTime: BUILD.map((times) => seconds(times, plots)),
  ReclaimTime_F: focusClaims(plots),
  HouseBuildingTime_F: [plots < 5 ? 10 : 600],
}));

/** They lie in one plot and act on whatever stands there. */
const landBuffs = [moreDevelopment(0.1), morePeople(0.2), moreMaterial(0.2), housesPeople(3), givesHappiness(5)].map(
  (effect, i) => ({
    id: String(101 + i),
    icon: `Icon_LandBuff_0${i + 1}-2x`,
    attribute: attribute(`404010${i + 1}`, { ...effect, EffectiveConditionType: '1' }),
  }),
);

/**
 * Free water, mountains and marshes help the buildings around them, and one or two types more than all others: where a
 * card stands best is for the player to find out. The other kinds of land only have a row.
 */
const around: Readonly<Record<string, readonly ReturnType<typeof attribute>[]>> = {
  '20001': [attribute('4052001', moreDevelopment(0.15)), attribute('4052002', moreDevelopment(0.2, types('4')))],
  '30001': [attribute('4053001', moreMaterial(0.2)), attribute('4053002', moreDevelopment(0.25, types('3')))],
  '40001': [attribute('4054001', morePeople(0.2)), attribute('4054002', moreDevelopment(0.25, types('2', '5')))],
};
const cellBuffs = [
  '10001',
  '20001',
  '30001',
  '40001',
  '50001',
  '60001',
  '70001',
  '80001',
  '90001',
  '90002',
  '90003',
  '90004',
].map((id) => ({
  CellBuffID: id,
  IconName: 'Icon_EnvironmentBuff_01-2x',
  CellType: id.charAt(0),
  /** The cell itself counts: 2 reaches its neighbours. */
  EffectiveRadius: 2,
  AttributeID: around[id]?.map((one) => one.AttributeID) ?? [],
}));

export const landAttributes = [...landBuffs.map((one) => one.attribute), ...Object.values(around).flat()];
export const tables = [
  table('LandProgress', 'LandProgressID', progress),
  table(
    'LandBuff',
    'LandBuffID',
    landBuffs.map(({ id, icon, attribute: { AttributeID } }) => ({
      LandBuffID: id,
      IconName: [icon],
      AttributeID: [AttributeID],
    })),
  ),
  table('CellBuff', 'CellBuffID', cellBuffs),
];
