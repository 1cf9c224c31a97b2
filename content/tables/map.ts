/** What a campaign's map is made of: grounds, the cells that lie on them, and the settings of a new campaign. */
import { table } from './table';

/** Kinds of ground: 1 meadow, 2 sand, 3 snow; three looks each. */
const GROUNDS = ['Meadow', 'Sand', 'Snow'];
const grounds = GROUNDS.flatMap((name, i) =>
  [1, 2, 3].map((look) => ({
    GroundID: `${i + 1}0${look}`,
    GroundType: String(i + 1),
    GroundResourceName: `${name}_0${look}-2x`,
  })),
);
/** How much of a mixed map a ground covers, in percent, and how many cells of it lie together. */
const zones = GROUNDS.map((_, i) => ({
  ZoneID: String(i + 1),
  GroundType: String(i + 1),
  GroundDistributionMin: 20,
  GroundDistributionMax: 50,
  GroundContinuityMin: 4,
  GroundContinuityMax: 12,
}));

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
  /** Weight among the cells of its type on the same ground. */
  Probability: number;
}
type Look = Omit<CellRow, 'CellID' | 'Type' | 'GroundType' | 'Height' | 'Probability'> & { on: readonly number[] };

/** Hills: a resource lies on the plain, one or two steps up. */
const HILLS = [6, 3, 1];
const resource = (type: string, looks: readonly Look[]): CellRow[] =>
  looks.flatMap(({ on, ...look }, i) =>
    HILLS.map((Probability, Height) => ({
      CellID: `${type}${String(i + 1).padStart(2, '0')}${Height}`,
      Type: type,
      GroundType: on.map(String),
      Height,
      Probability,
      ...look,
    })),
  );

const AROUND = [-120, -40, -70, -85, 0, -100, 75, -85, 125, -40, 40, -55];
const plant = (CellResourceName: string, on: readonly number[]): Look => ({
  CellResourceName,
  on,
  NPCPosition: AROUND,
  ...(CellResourceName.startsWith('Forest')
    ? { NPCAction: 'chop_wood', NPCSpine: ['NPC_side', 'NPC_back'] }
    : { NPCAction: 'collection', NPCSpine: ['NPC_side'] }),
  Name: '5',
  Desc: '5',
});
const plants = [
  plant('Forest_01-2x', [1]),
  plant('Forest_02-2x', [1]),
  plant('Reeds_01-2x', [1]),
  plant('Forest_03-2x', [2]),
  plant('Agave_01-2x', [2]),
  plant('Forest_04-2x', [3]),
  plant('Heather_01-2x', [3]),
];

const mineral = (name: string, i: number, on: readonly number[]): Look => ({
  CellResourceName: `${name}_01-2x`,
  on,
  NPCPosition: AROUND.slice(0, 10),
  NPCAction: 'mining',
  NPCSpine: ['NPC_side', 'NPC_back'],
  Name: String(601 + i),
  Desc: '6',
});
const MINERALS: readonly (readonly [string, readonly number[]])[] = [
  ['StoneOre', [1, 2, 3]],
  ['Flint', [1, 3]],
  ['Clay', [1, 2]],
  ['Salt', [2]],
  ['CopperOre', [1, 2]],
  ['TinOre', [1, 3]],
  ['GoldOre', [2]],
  ['IronOre', [3]],
];
const minerals = MINERALS.map(([name, on], i) => mineral(name, i, on));

const NEAR = [0, 0, 0, 55, 55, -30, -55, -30];
const FAR = [0, 100, 90, 55, 90, -55, 0, -100, -90, -55, -90, 55];
const HERDS: readonly (readonly [string, readonly [number, number], readonly number[]])[] = [
  ['Deer', [2, 4], [1, 3]],
  ['Pheasant', [3, 5], [1]],
  ['Cow', [2, 3], [1, 2]],
  ['Pig', [3, 4], [1]],
  ['Sheep', [4, 6], [1, 2]],
  ['Bear', [1, 1], [3]],
  ['Horse', [3, 3], [1, 2]],
  ['Wolf', [3, 4], [3]],
];
const animals = HERDS.map(
  ([CellResourceName, CellParameterB, on], i): Look => ({
    CellResourceName,
    on,
    CellParameterB,
    AnimalPosition: CellResourceName === 'Bear' ? NEAR : [...NEAR, ...FAR],
    Name: String(701 + i),
    Desc: '7',
  }),
);

/** One look for each ground. */
const everyGround = (type: string, look: (ground: number) => Partial<CellRow> & { CellResourceName: string }) =>
  [1, 2, 3].map(
    (ground): CellRow => ({
      CellID: `${type}0${ground}`,
      Type: type,
      GroundType: [String(ground)],
      Height: 0,
      Probability: 1,
      Name: type,
      Desc: type,
      ...look(ground),
    }),
  );
const cells: readonly CellRow[] = [
  // A free birthplace looks and reads like a marsh.
  ...everyGround('1', (ground) => ({
    CellResourceName: '',
    CellParameterA: [`Birthplace_0${ground}-2x`],
    Name: '4',
    Desc: '4',
  })),
  ...everyGround('2', (ground) => ({ CellResourceName: `Water_0${ground}-2x`, Height: -1 })),
  ...everyGround('3', (ground) => ({ CellResourceName: `Mountain_0${ground}-2x`, Height: 1 })),
  ...everyGround('4', (ground) => ({ CellResourceName: `Marsh_0${ground}-2x` })),
  ...resource('5', plants),
  ...resource('6', minerals),
  ...resource('7', animals),
  ...everyGround('8', (ground) => ({
    CellResourceName: `Remains_0${ground}-2x`,
    CellParameterA: [`Remains_0${ground}-2x`, `Remains_0${ground}_Claimed-2x`],
    NPCPosition: [6, -100],
    NPCAction: 'standby',
    NPCSpine: ['NPC_back'],
  })),
  {
    CellID: '901',
    Type: '9',
    GroundType: ['1', '2', '3'],
    CellResourceName: '',
    Height: 0,
    Probability: 1,
    Name: '0',
    Desc: '0',
  },
];

/** What a claim yields; how often such a cell lies where land can be claimed, in percent. */
const yields = (type: string, share: number, ...materials: string[]) => ({
  CellType: type,
  Share: share,
  RewardProbability: materials.map(() => 10000 / materials.length),
  RewardType: materials.map(() => '4'),
  RewardID: materials,
  RewardNumMIN: materials.map(() => 6),
  RewardNumMAX: materials.map(() => 6),
});
const cellTypes = [
  ...['1', '2', '3', '4'].map((type) => yields(type, 0)),
  yields('5', 45, '1002', '1004'),
  yields('6', 35, '1003', '1005'),
  yields('7', 20, '1001'),
  yields('8', 0),
  yields('9', 0),
];

/** An option of a new campaign: its id, the setting it belongs to, and the culture level that opens it. */
const option = (
  id: string,
  icon: string,
  level: number,
  ParameterA: readonly string[],
  plots?: number,
  ruins?: number,
) => ({
  StageSettingID: id,
  Type: id.charAt(0),
  IconName: icon ? `${icon}-2x` : undefined,
  Condition: 0,
  CivilizationLevel: level,
  ParameterA,
  ParameterB: plots === undefined ? undefined : [plots],
  ParameterC: ruins === undefined ? undefined : [ruins],
});
/** A map of this radius holds so many plots and ruins in all. */
const size = (id: string, level: number, radius: number, plots: number, ruins: number) =>
  option(id, '', level, [String(radius)], plots, ruins);
const settings = [
  option('101', '', 0, ['2', '3', '5']),
  option('102', '', 0, ['2', '4', '5', '6']),
  option('201', 'Icon_StoneAge_01', 0, ['1']),
  size('301', 0, 6, 70, 6),
  size('302', 3, 7, 100, 8),
  size('401', 0, 7, 100, 8),
  size('402', 5, 8, 135, 10),
  size('403', 8, 9, 175, 12),
  // Kinds of ground.
  option('501', 'Icon_Terrain_00', 0, ['1', '2', '3']),
  option('502', 'Icon_Terrain_02', 0, ['1']),
  option('503', 'Icon_Terrain_04', 0, ['1', '2']),
  option('504', 'Icon_Terrain_03', 0, ['2']),
  option('505', 'Icon_Terrain_05', 3, ['2', '3']),
  option('506', 'Icon_Terrain_01', 3, ['3']),
  option('507', 'Icon_Terrain_06', 3, ['3', '1']),
  option('601', 'Icon_TeamOpen_01', 0, ['2', '5']),
  option('602', 'Icon_TeamKey_02', 0, []),
];

const seasons = ['Spring', 'Summer', 'Autumn', 'Winter'].map((name, i) => ({
  SeasonID: String(i + 1),
  IconName: `Season_${name}-2x`,
}));

export const tables = [
  table('Ground', 'GroundID', grounds),
  table('Zone', 'ZoneID', zones),
  table('Cell', 'CellID', cells),
  table('CellType', 'CellType', cellTypes),
  table('StageSetting', 'StageSettingID', settings),
  table('Season', 'SeasonID', seasons),
  table('Weather', 'WeatherID', [{ WeatherID: '1' }, { WeatherID: '2' }, { WeatherID: '3' }]),
];
