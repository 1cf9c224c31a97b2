/** What a campaign's map is made of: grounds, the cells that lie on them, and the settings of a new campaign. */
import { cells } from './cells';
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
/** How much of a mixed map a ground covers, in percent, and how many cells a patch of it has. */
const zones = GROUNDS.map((_, i) => ({
  ZoneID: String(i + 1),
  GroundType: String(i + 1),
  GroundDistributionMin: 20,
  GroundDistributionMax: 50,
  GroundContinuityMin: 8,
  GroundContinuityMax: 20,
}));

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
  // Three share them.
  size('401', 0, 8, 135, 10),
  size('402', 5, 9, 175, 12),
  size('403', 8, 10, 222, 14),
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
