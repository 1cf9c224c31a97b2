/** The posthouse and its scouts. */
import { ItemType } from '../../rules/items';
import { amounts, gems, material } from './amounts';
import { CITIES } from './civilizations';
import { table } from './table';

const HOUR = 3600;
const MINUTE = 60;
/** Whoever focuses gathers hardly any materials. */
const FOCUS_SHARE = 0.1;
const timber = (value: number) => [material('1002', value), material('1003', value)];

/** Three sizes. `upgrade` is the price of the next one, `brings` the texts that praise it. */
const posthouses = [
  {
    id: '101',
    next: '102',
    scouts: ['101'],
    upgrade: timber(200),
    brings: ['1', '2', '7', '3'],
    journey: [16 * HOUR, 16 * HOUR],
    price: 1800,
    focusPrice: 3600,
    cities: 3,
    newGoods: 30 * MINUTE,
    trades: 30,
  },
  {
    id: '102',
    next: '103',
    scouts: ['101', '102'],
    upgrade: [gems(50), ...timber(500)],
    brings: ['4', '5', '8', '6'],
    journey: [12 * HOUR, 12 * HOUR],
    price: 1800,
    focusPrice: 7200,
    cities: 6,
    newGoods: 20 * MINUTE,
    trades: 40,
  },
  {
    id: '103',
    next: '103',
    scouts: ['101', '102', '103'],
    upgrade: [gems(50), ...timber(150)],
    brings: ['4', '5', '8', '6'],
    journey: [8 * HOUR, 10 * HOUR],
    price: 1800,
    focusPrice: 7200,
    cities: 9,
    newGoods: 10 * MINUTE,
    trades: 50,
  },
].map((house) => ({
  CaravansaryID: house.id,
  RearCaravansaryID: house.next,
  Age: '1',
  ScoutID: house.scouts,
  ...amounts('UpgradeCost', ...house.upgrade),
  UpgradeCostNum_F: house.upgrade.map(({ type, value }) =>
    type === ItemType.Material ? Math.ceil(value * FOCUS_SHARE) : value,
  ),
  UpgradeDesc: house.brings,
  DispatchCD: house.journey,
  /** A journey costs what the village earns in so many seconds. */
  DispatchPriceCoefficient: house.price,
  DispatchPriceCoefficient_F: house.focusPrice,
  SettlementNum: house.cities,
  TradeRefreshPeriod: house.newGoods,
  IncreaseTradeTimes: house.trades,
}));

/** Out of 10,000: the chance of a city, then which size it has; else something found on the way. */
const scouts = [
  { id: '101', icons: ['02', '01'], city: 500, sizes: [7000, 3000, 0], coins: [50, 150] },
  { id: '102', icons: ['04', '03'], city: 1500, sizes: [3000, 6000, 1000], coins: [150, 250], gems: [2500, 2, 8] },
  { id: '103', icons: ['06', '05'], city: 2000, sizes: [3000, 3000, 4000], coins: [250, 550], gems: [4000, 2, 12] },
].map(({ id, icons, city, sizes, coins: [least = 0, most = 0], gems: found }, i) => {
  const [chance = 0, few = 0, many = 0] = found ?? [];
  return {
    ScoutID: id,
    Age: '1',
    Quality: String(i + 1),
    /** Locked, unlocked. */
    IconName: icons.map((number) => `Bg_Diplomatic_${number}-2x`),
    SettlementProbability: city,
    SettlementTypeWeight: sizes,
    SettlementID: CITIES,
    RewardProbability: found ? [10000, chance] : [10000],
    RewardType: found ? ['1', '1'] : ['1'],
    RewardID: found ? ['2', '1'] : ['2'],
    RewardNumMIN: found ? [least, few] : [least],
    RewardNumMAX: found ? [most, many] : [most],
    Name: id,
    Desc: id,
  };
});

/** Kept for a later age; nobody can win them yet. */
const laterScouts: typeof scouts = ['201', '202', '203'].map((id) => ({
  ScoutID: id,
  Age: '4',
  Quality: '1',
  IconName: [],
  SettlementProbability: 0,
  SettlementTypeWeight: [],
  SettlementID: [],
  RewardProbability: [],
  RewardType: [],
  RewardID: [],
  RewardNumMIN: [],
  RewardNumMAX: [],
  Name: '',
  Desc: '',
}));

export const tables = [
  table('Caravansary', 'CaravansaryID', posthouses),
  table('Scout', 'ScoutID', [...scouts, ...laterScouts]),
];
