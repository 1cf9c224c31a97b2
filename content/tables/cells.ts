/** What lies on the cells of a map: every look on its kind of ground, at every height at which it is found. */

const [MEADOW, SAND, SNOW] = ['1', '2', '3'] as const;
const GROUNDS = [MEADOW, SAND, SNOW];

interface CellRow {
  CellID: string;
  Type: string;
  /** Kinds of ground on which it lies. */
  GroundType: readonly string[];
  CellResourceName: string;
  /** Steps above the ground; below 1 a terrain is flat, below 0 it is sunken. */
  Height: number;
  CellParameterA?: readonly string[];
  CellParameterB?: readonly number[];
  AnimalPosition?: readonly number[];
  NPCPosition?: readonly number[];
  NPCAction?: string;
  NPCSpine?: readonly string[];
  Name: string;
  Desc: string;
  /** Weight among all that may lie in the same place. */
  Probability: number;
  /** How often it may lie on one map, and the smallest map that has room for it. */
  LoopTimesLimit?: number;
  MapRadiusMin?: number;
}
type Look = Omit<CellRow, 'CellID' | 'Type' | 'Height'>;

const twoDigits = (value: number) => String(value).padStart(2, '0');

/** One row for each height. The id tells type, look and height. */
const atHeights = (type: string, heights: readonly number[], looks: readonly Look[]): CellRow[] =>
  looks.flatMap((look, i) =>
    heights.map((Height) => ({ CellID: `${type}${twoDigits(i + 1)}${Height}`, Type: type, Height, ...look })),
  );
/** As above, but the id leaves out the usual height, which comes first. */
const usuallyAt = (type: string, heights: readonly number[], looks: readonly Look[]): CellRow[] =>
  atHeights(type, heights, looks).map((row) =>
    row.Height === heights[0] ? { ...row, CellID: row.CellID.slice(0, 3) } : row,
  );

// ---- work places: pairs of x and y from the middle of the cell, where nothing stands in front of a villager ----
const ALONG_THE_EDGE = [2, -105, -66, -92, 74, -88, -120, -49, 124, -46, 176, -10, -176, -10];
const IN_THE_CLEARING = [-40, -20, 24, -28, 70, -46, -58, -62, 4, -74, 56, -92];
const AT_THE_FOOT = [-44, -58, 62, -44, 20, -98, -124, -52, 118, -56, -62, -100];

const chopping = { NPCAction: 'chop_wood', NPCSpine: ['NPC_side', 'NPC_back'] };
const picking = { NPCAction: 'collection', NPCSpine: ['NPC_side'] };
const mining = { NPCAction: 'mining', NPCSpine: ['NPC_side', 'NPC_back'] };
const admiring = { NPCAction: 'standby', NPCSpine: ['NPC_front', 'NPC_back'] };

/** Forests have a picture for each look, all else one for each kind. */
const plant = (name: string, ground: string, NPCPosition: readonly number[], Probability = 2): Look => ({
  CellResourceName: name.startsWith('Forest') ? `${name}-2x` : `${name}_01-2x`,
  GroundType: [ground],
  NPCPosition,
  ...(name.startsWith('Forest') ? chopping : picking),
  Name: '5',
  Desc: '5',
  Probability,
});
const plants = [
  plant('Forest_01', MEADOW, ALONG_THE_EDGE, 3),
  plant('Forest_02', MEADOW, ALONG_THE_EDGE),
  plant('Reeds', MEADOW, ALONG_THE_EDGE),
  plant('Forest_03', SAND, ALONG_THE_EDGE, 3),
  plant('Agave', SAND, ALONG_THE_EDGE),
  plant('Forest_04', SNOW, ALONG_THE_EDGE, 3),
  plant('Heather', SNOW, ALONG_THE_EDGE),
  plant('Forest_05', MEADOW, IN_THE_CLEARING),
  plant('Forest_06', MEADOW, IN_THE_CLEARING),
  plant('Forest_07', MEADOW, ALONG_THE_EDGE, 1),
  plant('Forest_08', SAND, ALONG_THE_EDGE),
  plant('Forest_09', SAND, ALONG_THE_EDGE),
  plant('Forest_10', SNOW, IN_THE_CLEARING),
  plant('Forest_11', SNOW, ALONG_THE_EDGE),
  plant('Orchard', MEADOW, ALONG_THE_EDGE, 1),
  plant('Berries', MEADOW, ALONG_THE_EDGE),
  plant('Grain', MEADOW, ALONG_THE_EDGE),
  plant('Cactus', SAND, ALONG_THE_EDGE),
  plant('Papyrus', SAND, ALONG_THE_EDGE),
  plant('Aloe', SAND, ALONG_THE_EDGE),
  plant('Holly', SNOW, ALONG_THE_EDGE),
  plant('Juniper', SNOW, IN_THE_CLEARING),
  plant('CottonGrass', SNOW, ALONG_THE_EDGE),
];

/** Its name, its pictures' name, and how common it is. */
const KINDS_OF_STONE = {
  601: ['StoneOre', 4],
  602: ['Flint', 4],
  603: ['Clay', 4],
  604: ['CopperOre', 3],
  605: ['TinOre', 3],
  606: ['IronOre', 3],
  607: ['Marble', 1],
  608: ['Crystal', 1],
} as const;
const mineral = (kind: keyof typeof KINDS_OF_STONE, ground: string, NPCPosition: readonly number[]): Look => {
  const [name, Probability] = KINDS_OF_STONE[kind];
  return {
    CellResourceName: `${name}${['Meadow', 'Sand', 'Snow'][Number(ground) - 1]}_01-2x`,
    GroundType: [ground],
    NPCPosition,
    ...(kind === 608 ? admiring : mining),
    Name: String(kind),
    Desc: '6',
    Probability,
  };
};
const SCATTERED = ALONG_THE_EDGE.slice(0, 12);
const minerals = [
  mineral(601, MEADOW, SCATTERED),
  mineral(602, MEADOW, AT_THE_FOOT),
  mineral(603, MEADOW, SCATTERED),
  mineral(608, SAND, IN_THE_CLEARING),
  mineral(604, MEADOW, IN_THE_CLEARING),
  mineral(605, MEADOW, SCATTERED),
  mineral(607, SAND, SCATTERED),
  mineral(606, SNOW, SCATTERED),
  mineral(601, SAND, AT_THE_FOOT),
  mineral(601, SNOW, IN_THE_CLEARING),
  mineral(602, SAND, IN_THE_CLEARING),
  mineral(602, SNOW, SCATTERED),
  mineral(603, SAND, AT_THE_FOOT),
  mineral(603, SNOW, IN_THE_CLEARING),
  mineral(604, SAND, SCATTERED),
  mineral(604, SNOW, AT_THE_FOOT),
  mineral(605, SAND, AT_THE_FOOT),
  mineral(605, SNOW, IN_THE_CLEARING),
  mineral(606, MEADOW, AT_THE_FOOT),
  mineral(606, SAND, IN_THE_CLEARING),
  mineral(607, MEADOW, IN_THE_CLEARING),
  mineral(607, SNOW, AT_THE_FOOT),
  mineral(608, MEADOW, AT_THE_FOOT),
  mineral(608, SNOW, SCATTERED),
];

const NEAR = [0, 0, 0, 55, 55, -30, -55, -30];
const FAR = [0, 100, 90, 55, 90, -55, 0, -100, -90, -55, -90, 55];
type Herd = readonly [least: number, most: number];
const herd = (name: number, CellResourceName: string, ground: string, size: Herd, Probability = 2): Look => ({
  CellResourceName,
  GroundType: [ground],
  CellParameterB: size,
  AnimalPosition: CellResourceName === 'Bear' ? NEAR : [...NEAR, ...FAR],
  Name: String(name),
  Desc: '7',
  Probability,
});
/** The best pasture has the largest herds. */
const animals = [
  herd(701, 'Deer', MEADOW, [2, 4]),
  herd(702, 'Pheasant', MEADOW, [3, 5]),
  herd(703, 'Cow', MEADOW, [3, 4]),
  herd(704, 'Pig', MEADOW, [3, 4]),
  herd(705, 'Sheep', MEADOW, [4, 6]),
  herd(706, 'Bear', SNOW, [1, 1]),
  herd(707, 'Horse', MEADOW, [3, 5]),
  herd(708, 'Wolf', SNOW, [3, 4]),
  herd(701, 'Deer', SAND, [2, 3], 1),
  herd(701, 'Deer', SNOW, [3, 5], 3),
  herd(702, 'Pheasant', SAND, [2, 4], 1),
  herd(702, 'Pheasant', SNOW, [2, 3], 1),
  herd(703, 'Cow', SAND, [2, 3]),
  herd(703, 'Cow', SNOW, [2, 3], 1),
  herd(704, 'Pig', SAND, [2, 3], 1),
  herd(704, 'Pig', SNOW, [2, 4], 1),
  herd(705, 'Sheep', SAND, [3, 5]),
  herd(705, 'Sheep', SNOW, [3, 3]),
  herd(706, 'Bear', MEADOW, [1, 1], 1),
  herd(707, 'Horse', SAND, [3, 3], 3),
  herd(707, 'Horse', SNOW, [2, 3], 1),
  herd(708, 'Wolf', SAND, [2, 3], 1),
  herd(708, 'Wolf', MEADOW, [2, 3], 1),
];

/** So many looks for each kind of ground; pictures take turns from meadow to sand to snow. */
const inTurn = (
  type: string,
  name: string,
  count: number,
  more = (_picture: string, _i: number): Partial<Look> => ({}),
) =>
  Array.from({ length: count * GROUNDS.length }, (_, i): Look => {
    const picture = `${name}_${twoDigits(i + 1)}`;
    const GroundType = [GROUNDS[i % GROUNDS.length] ?? MEADOW];
    return {
      CellResourceName: `${picture}-2x`,
      GroundType,
      Name: type,
      Desc: type,
      Probability: i < 3 ? 2 : 1,
      ...more(picture, i),
    };
  });
/** A free birthplace looks and reads like a marsh. */
const births = inTurn('1', 'Birthplace', 1, (picture) => ({
  CellResourceName: '',
  CellParameterA: [`${picture}-2x`],
  Name: '4',
  Desc: '4',
}));
/** The last three are sights that a land has once, if it is large enough. */
const mountains = inTurn('3', 'Mountain', 4, (_, i) => (i < 9 ? {} : { LoopTimesLimit: 1, MapRadiusMin: 6 }));
const ruins = inTurn('8', 'Remains', 3, (picture) => ({
  CellParameterA: [`${picture}-2x`, `${picture}_Claimed-2x`],
  NPCPosition: [6, -100],
  NPCAction: 'standby',
  NPCSpine: ['NPC_back'],
}));
/** Seven cells of one height; the wonder has pictures of its own. */
const site: Look = { CellResourceName: '', GroundType: GROUNDS, Name: '0', Desc: '0', Probability: 1 };

export const cells: readonly CellRow[] = [
  ...usuallyAt('1', [0], births),
  ...usuallyAt('2', [-1], inTurn('2', 'Water', 4)),
  ...usuallyAt('3', [1, 2, 3], mountains),
  ...usuallyAt('4', [0], inTurn('4', 'Marsh', 4)),
  ...atHeights('5', [0, 1, 2], plants),
  ...atHeights('6', [0, 1, 2], minerals),
  ...atHeights('7', [0, 1, 2], animals),
  ...usuallyAt('8', [0, 1, 2], ruins),
  ...usuallyAt('9', [0, 1, 2], [site]),
];
