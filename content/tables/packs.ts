/** Card packs (cards by chance) and card chests (cards by choice). */
import { HOUSES } from './houses';
import { table } from './table';

const ALL = ['1', '2', '3', '4', '5'];
const [HOME, GATHERING, PRODUCTION, BUSINESS, PUBLIC] = ALL as [string, string, string, string, string];

/** Weights from white to gold; "richer" ones hold from the milestone of that name on. */
interface Odds {
  usual: readonly number[];
  richer: readonly number[];
}
const same = (...weights: number[]): Odds => ({ usual: weights, richer: weights });
const ODDS = {
  plain: { usual: [5000, 3000, 1500, 450, 50], richer: [3000, 3200, 2500, 1000, 300] },
  village: same(5000, 3000, 1500, 450, 50),
  present: same(0, 5500, 3500, 900, 100),
  festive: same(0, 3500, 4000, 2000, 500),
  good: same(0, 0, 6500, 2800, 700),
  best: same(0, 0, 0, 8000, 2000),
};

interface Pack {
  id: string;
  icon: string;
  odds: Odds;
  /** Building types inside. */
  types?: readonly string[];
  /** Text ids, where they are not the pack's own. */
  name?: string;
  desc?: string;
}
const icon = (number: string) => `Shop_Package_${number}-2x`;
/** Packs for one type of building bear its sign. */
const signed: Readonly<Record<string, string>> = {
  [HOME]: icon('10'),
  [GATHERING]: icon('12'),
  [PRODUCTION]: icon('13'),
  [BUSINESS]: icon('14'),
  [PUBLIC]: icon('11'),
};
const ofType = (type: string) => ({ icon: signed[type] ?? icon('04'), types: [type] });

/** Bought card by card, as often as one likes. */
const shops: Pack[] = [
  { id: '10000', icon: icon('15'), odds: ODDS.plain },
  { id: '10001', icon: icon('15'), odds: ODDS.plain },
  { id: '10002', icon: icon('15'), odds: ODDS.plain, name: '10001', desc: '10001' },
  { id: '12001', icon: icon('15'), odds: ODDS.plain },
];
const focusShop: Pack = { id: '11001', icon: icon('16'), odds: ODDS.plain };

/** Open for two and a half days: one for life in the village, one for its work. */
const festivals: Pack[] = [
  { id: '20001', icon: icon('01'), odds: ODDS.festive, types: [HOME, BUSINESS, PUBLIC] },
  { id: '20002', icon: icon('02'), odds: ODDS.festive, types: [GATHERING, PRODUCTION] },
];

/** Presents: one card each. */
const presents: Pack[] = [
  { id: '30000', icon: icon('04'), odds: ODDS.present },
  { id: '30001', icon: icon('04'), odds: ODDS.good },
  { id: '30002', icon: icon('04'), odds: ODDS.good, name: '30001', desc: '30001' },
  { id: '30003', icon: icon('09'), odds: ODDS.good, name: '30002', desc: '30002' },
  { id: '30004', icon: icon('04'), odds: ODDS.good, name: '30001', desc: '30001' },
  { id: '30005', icon: icon('04'), odds: ODDS.best, name: '30003', desc: '30003' },
  { id: '30006', icon: icon('03'), odds: ODDS.village, name: '30000' },
  { id: '30007', icon: icon('03'), odds: ODDS.village, name: '30000' },
  { id: '30008', icon: icon('03'), odds: ODDS.village, name: '30000', types: [HOME] },
  { id: '30009', icon: icon('03'), odds: ODDS.village, name: '30000', desc: '30006', types: [PRODUCTION] },
  ...ALL.map((type) => ({ id: `3010${type}`, odds: ODDS.good, ...ofType(type) })),
  ...ALL.map((type) => ({ id: String(30105 + Number(type)), odds: ODDS.best, ...ofType(type) })),
  { id: '30111', icon: icon('04'), odds: ODDS.good },
  { id: '30112', icon: icon('04'), odds: ODDS.best },
  // Goals of a campaign pay these: first what a young village lacks.
  { id: '30201', odds: ODDS.good, ...ofType(HOME) },
  { id: '30202', odds: ODDS.good, ...ofType(GATHERING) },
  { id: '30203', odds: ODDS.good, ...ofType(PRODUCTION) },
  { id: '30204', odds: ODDS.good, ...ofType(BUSINESS) },
  { id: '30205', odds: ODDS.good, ...ofType(PUBLIC) },
  { id: '30206', icon: icon('09'), odds: ODDS.good },
  { id: '30207', icon: icon('04'), odds: ODDS.good },
];

/**
 * Stone, bronze and iron cards; the later ages join with the richer packs. Before, one card in a thousand is a surprise
 * from the Bronze Age. It also stands in for golden workshops, which the Stone Age does not know.
 */
const AGES = { usual: [999, 1, 0], richer: [60, 30, 10] };

type Terms = { limit: '1' | '2' | '3'; parameter?: string; currency?: number; prices: readonly number[] };

/**
 * A draw takes a quality by `BaseQualityWeight`, then an age by `BaseHouseWeight` among those that have such a card in
 * `ShowHouseID`, then one of these cards, all alike. With the richer packs the Senior columns take their place.
 */
const row =
  ({ limit, parameter = '', currency = 1, prices }: Terms) =>
  ({ id, icon, odds, types = ALL, name = id, desc = id }: Pack) => ({
    CardPackID: id,
    LimitType: limit,
    LimitParameter: parameter,
    IconName: icon,
    DrawCurrencyID: [currency, currency],
    DrawCurrencyNum: prices,
    BaseHouseWeight: AGES.usual,
    BaseQualityWeight: odds.usual,
    SeniorHouseWeight: AGES.richer,
    SeniorQualityWeight: odds.richer,
    Name: name,
    Desc: desc,
    ShowHouseID: HOUSES.filter(({ Type, Quality }) => types.includes(Type) && odds.richer[Number(Quality) - 1]).map(
      ({ HouseID }) => HouseID,
    ),
  });

const packs = [
  ...shops.map(row({ limit: '1', prices: [50, 500] })),
  row({ limit: '1', currency: 6, prices: [500, 5000] })(focusShop),
  ...festivals.map(row({ limit: '2', parameter: '216000', prices: [50, 500] })),
  ...presents.map(row({ limit: '3', parameter: '1', prices: [0, 0] })),
];

const PURPLE = '4';
const GOLD = '5';
const cards = (quality: string, ages: string[], types: string[]) =>
  HOUSES.filter((house) => house.Quality === quality && ages.includes(house.Age) && types.includes(house.Type)).map(
    ({ HouseID }) => HouseID,
  );

/** All cards of the chest at once. */
const treasure = (id: string, quality: string, icon: string) => ({
  CardChestID: id,
  Type: '1',
  Quality: quality,
  IconName: icon,
  CardLimit: 0,
  HouseID: cards(quality, ['1'], ALL),
  Name: id,
  Desc: '121000',
});

/** One card to choose. Chests come in pairs, purple before gold: of all ages, then age by age for one type or all. */
const offers = [
  { ages: ['1', '2', '3'], types: ALL },
  ...['1', '2', '3'].flatMap((age) =>
    [ALL, [HOME], [GATHERING], [BUSINESS], [PUBLIC]].map((types) => ({ ages: [age], types })),
  ),
];
/** The purple one's picture; the golden one's comes next. */
const pictures: Readonly<Record<string, number>> = { [HOME]: 21, [GATHERING]: 23, [BUSINESS]: 25, [PUBLIC]: 27 };
const pictureFor = ([type = '', ...others]: readonly string[]) => (!others.length && pictures[type]) || 19;
const choices = offers.flatMap(({ ages, types }, i) =>
  [PURPLE, GOLD].map((quality, second) => ({
    CardChestID: String(122001 + 2 * i + second),
    Type: '2',
    Quality: quality,
    IconName: icon(String(pictureFor(types) + second)),
    CardLimit: 1,
    HouseID: cards(quality, ages, types),
    Name: second ? '122002' : '122001',
    Desc: '122001',
  })),
);
const chests = [treasure('121001', PURPLE, icon('17')), treasure('121002', GOLD, icon('18')), ...choices];

export const tables = [table('Gacha', 'CardPackID', packs), table('CardChest', 'CardChestID', chests)];
