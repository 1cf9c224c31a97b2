/** The civilizations beyond the hills: their cities, what these trade in, and what friendship brings. */
import { type Amount, avatar, gems, outfit, pack } from './amounts';
import { table } from './table';

interface Civilization {
  id: string;
  /** For people who read this table; players read the text tables. */
  name: string;
  icon: string;
  /** Where it lies on the trade map: east, north. */
  at: readonly [east: number, north: number];
  /** Size of each city in the order of the ids: 1 small, 2 middle, 3 great. */
  cities: string;
  /** Materials that its cities have plenty of, and those that they look for. */
  sells: string;
  buys: string;
}

const CIVILIZATIONS: Civilization[] = [
  {
    id: '101',
    name: 'Egypt',
    icon: '02',
    at: [-4, -9],
    cities: '33211221113', // Memphis, Thebes, Giza … Alexandria
    sells: '1003 1004 2006 2008 2011 2016 2017',
    buys: '1002 1005 1001 2001 2003 2009 2012',
  },
  {
    id: '102',
    name: 'Greece',
    icon: '01',
    at: [-16, 9],
    cities: '33322112112211112132222312', // Athens, Sparta, Corinth … Massalia
    sells: '1003 1001 2001 2004 2013 2025 2026',
    buys: '1002 1004 1005 2002 2007 2010 2014',
  },
  {
    id: '103',
    name: 'Mesopotamia',
    icon: '03',
    at: [9, 2],
    cities: '32123321', // Uruk, Ur … Babylon, Nineveh
    sells: '1004 1001 2006 2011 2012 2015 2019',
    buys: '1002 1003 1005 2001 2002 2005 2008',
  },
  {
    id: '104',
    name: 'Indus Valley',
    icon: '04',
    at: [27, -6],
    cities: '332121111', // Mohenjo-daro, Harappa …
    sells: '1004 1005 2008 2010 2011 2014 2017',
    buys: '1001 1002 1003 2003 2004 2005 2007',
  },
  {
    id: '105',
    name: 'Maya',
    icon: '08',
    at: [-45, -5],
    cities: '312212', // Tikal …
    sells: '1002 1003 2002 2004 2008 2014 2016',
    buys: '1001 1004 1005 2001 2006 2010 2015',
  },
  {
    id: '106',
    name: 'China',
    icon: '05',
    at: [45, 6],
    cities: '1121123223', // Liangzhu … Luoyang … Chang’an
    sells: '1002 1005 2009 2012 2015 2018 2024',
    buys: '1001 1003 1004 2003 2004 2006 2007',
  },
  {
    id: '107',
    name: 'Phoenicia',
    icon: '09',
    at: [-2, 1],
    cities: '12231', // … Tyre, Carthage …
    sells: '1002 1001 2001 2004 2014 2022 2026',
    buys: '1003 1004 1005 2002 2006 2008 2012',
  },
  {
    id: '108',
    name: 'Persia',
    icon: '06',
    at: [17, 1],
    cities: '21321311', // Susa … Persepolis … Ctesiphon …
    sells: '1001 1005 2003 2007 2020 2023 2024',
    buys: '1002 1003 1004 2001 2005 2008 2011',
  },
  {
    id: '109',
    name: 'Andes',
    icon: '07',
    at: [-44, -30],
    cities: '1123', // Caral … Cusco
    sells: '1003 1004 1005 2004 2010 2016 2017',
    buys: '1001 1002 2001 2002 2005 2006 2007',
  },
];

const twoDigits = (value: number) => String(value).padStart(2, '0');
const cityIds = ({ id, cities }: Civilization) => [...cities].map((_, i) => id + twoDigits(i + 1));

/** Favour that lifts a friendship from dialogue to partnership. */
const FRIENDSHIP = [10000, 20000, 40000];

/** What a friend may buy, by level of friendship; `place` picks the portraits and the dress of this civilization. */
function goods(civilization: Civilization, place: number) {
  const fine = pack('30003');
  const portrait = (first: number) => avatar(String(first + place));
  const tiers: (readonly [limit: number, price: number, reward: Amount])[][] = [
    [
      [4, 20, fine],
      [4, 20, fine],
    ],
    [
      [4, 20, fine],
      [4, 20, fine],
      [4, 20, fine],
      [1, 200, portrait(1108)],
    ],
    [
      [4, 10, fine],
      [4, 10, fine],
      [1, 600, outfit(String(1004 + place))],
      [1, 200, portrait(1117)],
    ],
  ];
  return tiers.flatMap((tier, level) =>
    tier.map(([limit, price, { type, id, value }], i) => {
      const payment = gems(price);
      return {
        CommodityID: civilization.id + twoDigits(level + 1) + twoDigits(i + 1),
        FactionFavor: level + 1,
        PurchaseLimit: limit,
        PaymentType: payment.type,
        PaymentCurrencyID: payment.id,
        PaymentAmount: payment.value,
        RewardType: type,
        RewardID: id,
        RewardNum: value,
      };
    }),
  );
}

const factions = CIVILIZATIONS.map((civilization, place) => ({
  FactionID: civilization.id,
  Age: '1',
  IconName: `Icon_Culture_${civilization.icon}-2x`,
  /** A trade coin is worth one point of favour. */
  TributeType: ['1'],
  TributeID: ['2'],
  TributeFavor: [1],
  SettlementID: cityIds(civilization),
  AttributeID: [`507010${place + 1}`],
  DiplomaticFavor: FRIENDSHIP,
  FactionShopCommodityID: goods(civilization, place).map(({ CommodityID }) => CommodityID),
  Name: civilization.id,
  Desc: civilization.id,
}));

/** Cities spread round the middle of their country like the seeds of a sunflower. */
function position([east, north]: Civilization['at'], place: number): number[] {
  const angle = place * 2.4;
  const distance = 1.8 * Math.sqrt(place);
  return [Math.round(east + distance * Math.cos(angle)), Math.round(north + distance * Math.sin(angle))];
}

/** Offers and wishes on each side, by size. */
const SLOTS: Readonly<Record<string, number>> = { '1': 1, '2': 3, '3': 6 };
const isRaw = (material: string) => material < '2';

const cities = CIVILIZATIONS.flatMap((civilization) => {
  const sells = civilization.sells.split(' ');
  const buys = civilization.buys.split(' ');
  return cityIds(civilization).map((id, place) => {
    const size = civilization.cities[place] ?? '1';
    return {
      SettlementID: id,
      Age: '1',
      FactionID: civilization.id,
      Type: size,
      IconName: `Icon_City_0${size}-2x`,
      SettlementPosition: position(civilization.at, place),
      Weight: 100,
      SellItemSlot: SLOTS[size] ?? 1,
      SellItemType: sells.map(() => '4'),
      SellItemID: sells,
      SellItemNumMIN: sells.map((material) => (isRaw(material) ? 10 : 3)),
      SellItemNumMAX: sells.map((material) => (isRaw(material) ? 30 : 8)),
      RecycleItemSlot: SLOTS[size] ?? 1,
      RecycleItemType: buys.map(() => '4'),
      RecycleItemID: buys,
      /** Crafted goods sell by the load: a day has few trades, and these are worth the most. */
      RecycleItemNumMIN: buys.map((material) => (isRaw(material) ? 8 : 15)),
      RecycleItemNumMAX: buys.map((material) => (isRaw(material) ? 16 : 35)),
      Name: id,
      Desc: id,
    };
  });
});
export const CITIES: readonly string[] = cities.map(({ SettlementID }) => SettlementID);

export const tables = [
  table('Faction', 'FactionID', factions),
  table('FactionShopCommodity', 'CommodityID', CIVILIZATIONS.flatMap(goods)),
  table('Settlement', 'SettlementID', cities),
];
