/** People of history who join a campaign and bring a bonus. The book has the first three; the others wait. */
import { type Amount, amounts, core, dust, emblem, reputation } from './amounts';
import { table } from './table';

type Gift = 'leader' | 'sage' | 'pioneer' | 'craftsman';
/**
 * The place in this list, counted from 1, becomes the type of a person and a digit in the bundle
 * ids. Reordering it would change both.
 */
const GIFTS: readonly Gift[] = ['leader', 'sage', 'pioneer', 'craftsman'];
/**
 * The id also serves as the key for the person's name and description; the name written here only
 * leads to the figure, through `figureOf`.
 */
type Person = readonly [id: string, name: string, gift: Gift, sex: 'man' | 'woman'];

/**
 * Order matters in all three lists, as portraits are numbered straight through them: blue has 01
 * to 14, purple 15 to 33, gold 34 to 48. A person inserted in the middle shifts the portraits of
 * all who follow, in the later lists too.
 */
const blue: Person[] = [
  ['1001', 'Ashoka', 'leader', 'man'],
  ['1002', 'Hypatia', 'sage', 'woman'],
  ['1003', 'Leif Erikson', 'pioneer', 'man'],
  ['1004', 'Socrates', 'sage', 'man'],
  ['1005', 'Sappho', 'craftsman', 'woman'],
  ['1006', 'Hannibal', 'leader', 'man'],
  ['1007', 'Pytheas', 'pioneer', 'man'],
  ['1008', 'Aesop', 'craftsman', 'man'],
  ['1009', 'Trota of Salerno', 'sage', 'woman'],
  ['1010', 'Ibn Battuta', 'pioneer', 'man'],
  ['1011', 'Tomyris', 'leader', 'woman'],
  ['1012', 'Vitruvius', 'craftsman', 'man'],
  ['1013', 'Gudrid the Traveller', 'pioneer', 'woman'],
  ['1014', 'Omar Khayyam', 'sage', 'man'],
];
const purple: Person[] = [
  ['2001', 'Julius Caesar', 'leader', 'man'],
  ['2002', 'Boudica', 'leader', 'woman'],
  ['2003', 'Murasaki Shikibu', 'craftsman', 'woman'],
  ['2004', 'Pakal', 'leader', 'man'],
  ['2005', 'Archimedes', 'sage', 'man'],
  ['2006', 'Zheng He', 'pioneer', 'man'],
  ['2007', 'Hildegard of Bingen', 'sage', 'woman'],
  ['2008', 'Phidias', 'craftsman', 'man'],
  ['2009', 'Zenobia', 'leader', 'woman'],
  ['2010', 'Marco Polo', 'pioneer', 'man'],
  ['2011', 'Al-Khwarizmi', 'sage', 'man'],
  ['2012', 'Cai Lun', 'craftsman', 'man'],
  ['2013', 'Wu Zetian', 'leader', 'woman'],
  ['2014', 'Xuanzang', 'pioneer', 'man'],
  ['2015', 'Ibn Sina', 'sage', 'man'],
  ['2016', 'Sinan', 'craftsman', 'man'],
  ['2017', 'Jeanne Baret', 'pioneer', 'woman'],
  ['2018', 'Ban Zhao', 'sage', 'woman'],
  ['2019', 'Artemisia Gentileschi', 'craftsman', 'woman'],
];
/**
 * Here the place also picks one of three invitation prices, in turn: Hatshepsut has 13001,
 * Confucius 13002, Mansa Musa 13003, and Leonardo da Vinci 13001 again.
 */
const gold: Person[] = [
  ['3001', 'Hatshepsut', 'leader', 'woman'],
  ['3002', 'Confucius', 'sage', 'man'],
  ['3003', 'Mansa Musa', 'leader', 'man'],
  ['3004', 'Leonardo da Vinci', 'craftsman', 'man'],
  ['3005', 'Cleopatra', 'leader', 'woman'],
  ['3006', 'Aristotle', 'sage', 'man'],
  ['3007', 'Imhotep', 'craftsman', 'man'],
  ['3008', 'Ferdinand Magellan', 'pioneer', 'man'],
  ['3009', 'Alexander the Great', 'leader', 'man'],
  ['3010', 'Marie Curie', 'sage', 'woman'],
  ['3011', 'Michelangelo', 'craftsman', 'man'],
  ['3012', 'Sacagawea', 'pioneer', 'woman'],
  ['3013', 'Ada Lovelace', 'pioneer', 'woman'],
  ['30301', 'Homer', 'craftsman', 'man'],
  ['30401', 'Cyrus the Great', 'leader', 'man'],
];

interface Rank {
  /** First digit of the ids of prices and bonuses. */
  digit: number;
  /**
   * Not the same as `digit`: ranks 1, 2 and 3 have qualities 3, 4 and 5.
   */
  quality: string;
  /**
   * Limits only the person. Bundles and price ids are still written for ten levels in every rank,
   * and one person of the gold rank stops earlier, at 4.
   */
  maxLevel: number;
  effects?: readonly string[];
  /** Price of the invitation, and of each further level. */
  invite: readonly Amount[];
  level: readonly Amount[];
  /**
   * How many separate price rows the invitations of this rank have. It must be at least 1, because
   * `inviteId` takes a remainder by it.
   */
  invitations: number;
  /** What a person of this rank brings besides the main bonus. */
  extras: Readonly<Record<Gift, readonly string[]>> | undefined;
}
const [DEVELOPMENT, EVENTS, SCOUTS, LAND] = ['4030101', '4030102', '4030103', '4030104'] as const;
const everything = [DEVELOPMENT, EVENTS, SCOUTS, LAND];
/**
 * Used for both the invitation and the further levels of the purple rank, so a change here alters
 * both.
 */
const masterPrice = [reputation(50), dust(500), core('13001', 100), emblem('14201', 10)];
const legendPrice = [reputation(50), dust(500), core('13002', 4), emblem('14301', 10)];

/**
 * `everybody` follows this order, so moving a rank would renumber the portraits.
 */
const RANKS: readonly (Rank & { people: readonly Person[] })[] = [
  {
    people: blue,
    digit: 1,
    quality: '3',
    maxLevel: 3,
    invite: [reputation(300), dust(200), core('13001', 5)],
    level: [reputation(150), dust(100)],
    invitations: 1,
    extras: undefined,
  },
  {
    people: purple,
    digit: 2,
    quality: '4',
    maxLevel: 7,
    effects: ['Purple'],
    invite: masterPrice,
    level: masterPrice,
    invitations: 1,
    extras: {
      leader: [DEVELOPMENT, EVENTS, LAND],
      sage: [DEVELOPMENT, EVENTS, SCOUTS],
      pioneer: [EVENTS, SCOUTS, LAND],
      craftsman: [DEVELOPMENT, SCOUTS, LAND],
    },
  },
  {
    people: gold,
    digit: 3,
    quality: '5',
    maxLevel: 10,
    effects: ['gold_back', 'gold_front'],
    invite: legendPrice,
    level: legendPrice,
    invitations: 3,
    extras: { leader: everything, sage: everything, pioneer: everything, craftsman: everything },
  },
];

/**
 * Shared by the bundles and the prices. The ids leave two digits for the level, enough for 10.
 */
const LEVELS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

/** First attribute of each bonus: leaders and craftsmen bring development, sages people, pioneers materials. */
const BONUS: Readonly<Record<Gift, number>> = { leader: 4030001, sage: 4030011, pioneer: 4030021, craftsman: 4030001 };
/**
 * A purple sage at level 7 gets 200000 + 200 + 7, so '200207'. `people` and `bundles` both call
 * this, which keeps reference and row equal.
 */
const bundleId = ({ digit }: Rank, gift: Gift, level: number) =>
  String(digit * 100_000 + (GIFTS.indexOf(gift) + 1) * 100 + level);
/**
 * Blue has only 11001 and purple only 12001, since any place modulo 1 is 0; gold goes round 13001
 * to 13003.
 */
const inviteId = ({ digit, invitations }: Rank, place: number) => String(10_001 + digit * 1000 + (place % invitations));
/**
 * Nine ids, such as 21001 to 21009 for blue: the last level is dropped because the invitation
 * already pays for the first.
 */
const levelIds = ({ digit }: Rank) => LEVELS.slice(0, -1).map((level) => String(20_000 + digit * 1000 + level));

/** "Leonardo da Vinci" is drawn as "LeonardoDaVinci". */
const figureOf = (name: string) =>
  name
    .split(/[^A-Za-z]+/)
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join('');
const everybody = RANKS.flatMap((rank) => rank.people.map(([id]) => id));
/**
 * The search gives -1 for an unknown id, which would come out as portrait '00'.
 */
const portraitOf = (id: string) => String(everybody.indexOf(id) + 1).padStart(2, '0');

/**
 * `place` starts again at 0 in each rank, unlike the portrait number, which counts through all of
 * them.
 */
const people = RANKS.flatMap((rank) =>
  rank.people.map(([id, name, gift, sex], place) => {
    // Holds ids only and hides the table rows of the same name below, which do not exist yet when
    // this runs.
    const bundles = LEVELS.map((level) => bundleId(rank, gift, level));
    return {
      GreatPersonID: id,
      Age: '1',
      Type: String(GIFTS.indexOf(gift) + 1),
      Quality: rank.quality,
      Sex: sex === 'man' ? '1' : '2',
      /** Grey until they join. */
      IconName: [`Pic_CelebrityAvatars_Grey_${portraitOf(id)}`, `Pic_CelebrityAvatars_${portraitOf(id)}`],
      SpineName: figureOf(name),
      VisualEffectsName: rank.effects,
      MaxLevel: id === '30401' ? 4 : rank.maxLevel,
      UpgradeCostID: [inviteId(rank, place), ...levelIds(rank)],
      AttributeBundleID: bundles,
      Name: id,
      Desc: id,
    };
  }),
);

/**
 * Makes 3 × 4 × 10 = 120 rows. The main bonus depends on gift and level, not on rank: a leader at
 * level 3 has 4030003 everywhere. Rank shows in the extras, which stay the same at each level and
 * are undefined for blue. Ten attributes for each gift just fit, as sages end at 4030020 and
 * pioneers begin at 4030021.
 */
const bundles = RANKS.flatMap((rank) =>
  GIFTS.flatMap((gift) =>
    LEVELS.map((level) => ({
      GreatPersonAttributeBundleID: bundleId(rank, gift, level),
      Quality: rank.quality,
      Level: level,
      BaseAttributeID: [String(BONUS[gift] + level - 1)],
      AdditionalAttributeID: rank.extras?.[gift],
    })),
  ),
);

const price = (id: string, cost: readonly Amount[]) => ({
  GreatPersonUpgradeCostID: id,
  ...amounts('UpgradeCost', ...cost),
});
/**
 * Each `place` below `invitations` gives a different id, so every invitation id used in `people`
 * has exactly one row. All nine further levels of a rank cost the same. Blue and purple have 10
 * rows each, gold 12.
 */
const prices = RANKS.flatMap((rank) => [
  ...Array.from({ length: rank.invitations }, (_, place) => price(inviteId(rank, place), rank.invite)),
  ...levelIds(rank).map((id) => price(id, rank.level)),
]);

/** People of different types, three and two of them, and three craftsmen help otherwise in the focus edition. */
const OF_FOCUS: Readonly<Record<number, number>> = { 5090105: 5090301, 5090205: 5090302, 5090104: 5090303 };
/**
 * Bonuses for a team whose celebrities match: 1 to 4 of one type, 5 of different types, 6 to 8 of one quality, 9 of
 * different qualities, 10 men, 11 women. Three of them first, then the smaller ones for two.
 */
const circles = [
  ...Array.from({ length: 11 }, (_, i) => ({ kind: i + 1, people: 3, attribute: 5090101 + i })),
  ...Array.from({ length: 9 }, (_, i) => ({ kind: i + 1, people: 2, attribute: 5090201 + i })),
].map(({ kind, people: needed, attribute }, i) => {
  // The index runs on through both lists: 101 to 111 need three people, 112 to 120 need two. So
  // 112 is kind 1 again, with attribute 5090201.
  const id = String(101 + i);
  return {
    GreatPersonSetBuffID: id,
    IconName: ['Icon_CelebrityBuff_Grey_05-2x', 'Icon_CelebrityBuff_05-2x'],
    Weight: 100,
    EffectiveConditionType: String(kind),
    EffectiveConditionParameter: needed,
    AttributeID: [String(attribute)],
    AttributeID_F: [String(OF_FOCUS[attribute] ?? attribute)],
    Name: id,
    Desc: id,
  };
});

export const tables = [
  table('GreatPerson', 'GreatPersonID', people),
  table('GreatPersonAttributeBundle', 'GreatPersonAttributeBundleID', bundles),
  table('GreatPersonSetBuff', 'GreatPersonSetBuffID', circles),
  table('GreatPersonUpgradeCost', 'GreatPersonUpgradeCostID', prices),
];
