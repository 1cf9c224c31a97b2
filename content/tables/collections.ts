/** The book and the bonuses that a growing collection brings; items, portraits and music that a member can own. */
import { ages, attribute, moreDevelopment } from './attribute';
import { HOUSES } from './houses';
import { table } from './table';

const WONDERS = [1, 12, 13, 3, 14, 2, 5, 15, 16, 17, 18, 6, 19, 20, 7, 21, 8, 22, 23, 9, 10, 4, 11].map(String);
const CELEBRITIES = ['1001', '1002', '1003'];
/**
 * CollectionProgressID names the heads of chains defined further down, such as 10001 + 1 * 100 =
 * 10101, so a changed head must be changed here too. The chains that start at 20105 and 30102 are
 * not listed.
 */
const collections = [
  {
    CollectionID: '1',
    CollectionItemIDs: HOUSES.map((house) => house.HouseID),
    CollectionProgressID: ['10101', '10201', '10301'],
  },
  { CollectionID: '2', CollectionItemIDs: WONDERS, CollectionProgressID: ['20101'] },
  { CollectionID: '3', CollectionItemIDs: CELEBRITIES, CollectionProgressID: ['30101', '30201', '30301', '30401'] },
];

interface Chain {
  /** Id of the first step; the others count on from it. */
  head: number;
  /** What is counted: cards of an age, wonders, celebrities of a type. */
  counter: number;
  /**
   * Family and number, parted by a colon: `Stage:01` becomes `Icon_StageBuff_Grey_01-2x` and
   * `Icon_StageBuff_01-2x`, the grey picture first.
   */
  icon: string;
  /**
   * The figure that each step needs. Place i also sets the ids `head + i` and `attributes + i`, so
   * a step put in between shifts the ids of all later ones.
   */
  steps: readonly number[];
  /**
   * Attribute id of the first step. Ranges must not overlap: age 1 takes 6010101 to 6010106, the
   * wonders start at 6010401, and the celebrities at 6010501.
   */
  attributes: number;
  effect: ReturnType<typeof moreDevelopment>;
}
/** The last step is to have all cards. */
const ofAge = (age: number, steps: readonly number[]): Chain => ({
  head: 10001 + age * 100,
  counter: age,
  icon: `Stage:0${age}`,
  steps: [...steps, HOUSES.filter((house) => house.Age === String(age)).length],
  attributes: 6010001 + age * 100,
  effect: moreDevelopment(0.03, ages(String(age))),
});
const ofCelebrity = (type: number): readonly Chain[] => {
  // Counters 1 to 3 are the ages and 4 is the wonders, so celebrity type 1 counts as 5 and type 4
  // as 8.
  const chain = { counter: 4 + type, icon: `Celebrity:0${type}`, effect: moreDevelopment(0.02) };
  const head = 30001 + type * 100;
  const attributes = 6010401 + type * 100;
  // The book has three celebrities in all: one of a type must do. Later steps wait for more of them.
  return [
    { ...chain, head, steps: [1], attributes },
    { ...chain, head: head + 1, steps: [5, 8], attributes: attributes + 1 },
  ];
};
/**
 * Where a chain is split, its first part ends in itself: step 20104 names 20104 and not 20105,
 * though the attribute ids run on from 6010404 to 6010405.
 */
const chains: readonly Chain[] = [
  ofAge(1, [15, 30, 45, 60, 75]),
  ofAge(2, [15, 30, 45, 60, 75, 85]),
  ofAge(3, [15, 30, 45, 60, 75, 90, 110]),
  {
    head: 20101,
    counter: 4,
    icon: 'Wonder:01',
    steps: [5, 10, 15, 20],
    attributes: 6010401,
    effect: moreDevelopment(0.02),
  },
  { head: 20105, counter: 4, icon: 'Wonder:01', steps: [25], attributes: 6010405, effect: moreDevelopment(0.02) },
  ...[1, 2, 3, 4].flatMap(ofCelebrity),
];
/**
 * One row for each step. Age 1 has six, 10101 to 10106: the first names 10102 as its follower, and
 * the sixth is held at 10106 by `Math.min`.
 */
const progress = chains.flatMap(({ head, counter, icon, steps, attributes }) =>
  steps.map((needed, i) => {
    const [family, number] = icon.split(':');
    return {
      CollectionProgressID: String(head + i),
      /** The last step names itself. */
      RearCollectionProgressID: String(head + Math.min(i + 1, steps.length - 1)),
      IconName: [`Icon_${family}Buff_Grey_${number}-2x`, `Icon_${family}Buff_${number}-2x`],
      EffectiveConditionType: String(counter),
      EffectiveConditionParameter: needed,
      AttributeID: [String(attributes + i)],
    };
  }),
);
/**
 * Must count ids just as `progress` does, or an AttributeID there finds no row. All steps of a
 * chain have the same effect, each under its own id. These rows are not part of `tables` below.
 */
export const collectionAttributes = chains.flatMap(({ steps, attributes, effect }) =>
  steps.map((_, i) => attribute(String(attributes + i), effect)),
);

/**
 * Type has to be the one under which the item is paid or given: `itemExists` in check.ts compares
 * the two.
 */
const item = (ItemID: string, Type: string, Quality: string, IconName: string) => ({
  ItemID,
  Type,
  Quality,
  IconName,
  Name: ItemID,
  Desc: ItemID,
});
const items = [
  item('13001', '13', '4', 'Icon_BuildingCore_01-2x'),
  item('13002', '13', '5', 'Icon_BuildingCore_02-2x'),
  item('14101', '14', '3', 'Icon_Emblem_01-2x'),
  item('14201', '14', '4', 'Icon_Emblem_02-2x'),
  item('14301', '14', '5', 'Icon_Emblem_03-2x'),
  item('70001', '7', '1', 'Icon_WonderPiece_01-2x'),
  item('70002', '7', '1', 'Icon_WonderPiece_02-2x'),
  item('70003', '7', '1', 'Icon_WonderPiece_03-2x'),
];

const two = (number: number) => String(number).padStart(2, '0');
/**
 * The id comes from the place in the list, not from the picture: part 1 at place 7 is 1108.
 * civilizations.ts offers portraits by such ids, from 1108 on, so new pictures belong at the end
 * of their part.
 */
const portrait = (part: number, place: number, ResourceName: string, Colour?: string) => ({
  AvatarID: `${part}1${two(place + 1)}`,
  Type: String(part),
  Quality: '1',
  ResourceName,
  Outline: '',
  Colour,
});
const FIRST_TOTEMS = [3, 8, 9, 1];
/**
 * The filter keeps the leading four from coming twice. Number 2 is therefore fifth and gets the id
 * 1105.
 */
const totems = [
  ...FIRST_TOTEMS,
  ...Array.from({ length: 74 }, (_, i) => i + 1).filter((n) => !FIRST_TOTEMS.includes(n)),
];
/** Of portraits; their pictures are painted with them. */
export const COLOURS = [
  '#8D829D',
  '#3D9B6C',
  '#AF3664',
  '#7C4CA8',
  '#FFC484',
  '#FF5656',
  '#5B72FF',
  '#6CAD4D',
  '#FFA628',
  '#9A6756',
];
/**
 * Only the colours of part 4 fill `Colour`; elsewhere it stays undefined, and `compile` leaves
 * such cells out.
 */
const portraits = [
  ...totems.map((number, i) => portrait(1, i, `PortraitTotem_${two(number)}-2x`)),
  ...[1, 2, 4, 3, 5, 6, 7, 8, 9].map((number, i) => portrait(2, i, `PortraitBanner_A_${two(number)}-2x`)),
  // The first frame's picture has a blank in its name.
  ...['01 ', '02', '03', '04'].map((number, i) => portrait(3, i, `PortraitFrame_${number}-2x`)),
  ...COLOURS.map((colour, i) => portrait(4, i, `Icon_Color_${two(i + 1)}-2x`, colour)),
];

const sound = (SoundID: string, Type: number, ResourceName: string, Name = SoundID) => ({
  SoundID,
  Type,
  Quality: 1,
  ResourceName,
  Name,
  Desc: Name,
});
/**
 * The four sounds of type 1 share one recording and the texts of 1001; the others use their own id
 * for both texts.
 */
const sounds = [
  ...['1001', '1002', '1003', '1004'].map((id) => sound(id, 1, 'landMusic01', '1001')),
  sound('2001', 2, 'focusMusic01'),
  sound('2002', 2, 'focusMusic02'),
  sound('2003', 2, 'focusMusic05'),
];

export const tables = [
  table('Collection', 'CollectionID', collections),
  table('CollectionProgress', 'CollectionProgressID', progress),
  table('Item', 'ItemID', items),
  table('Avatar', 'AvatarID', portraits),
  table('Sound', 'SoundID', sounds),
];
