/** The path of Culture: what opens at which score, and the presents along the way. */
import { MilestoneAttribute } from '../../rules/milestone';
import { type Amount, amounts, avatar, core, dust, gems, outfit, pack, tradeCoins } from './amounts';
import { table } from './table';

/** Functions that a milestone opens; their texts are named after these codes. */
const OPENS = {
  team: MilestoneAttribute.CoopStage,
  trade: MilestoneAttribute.TradeDiplomacy,
  stars: MilestoneAttribute.BuildingStarUpgrade,
  fastLevels: MilestoneAttribute.BuildingFastUpgrade,
  autoCollect: MilestoneAttribute.AutoCollectResources,
  events: MilestoneAttribute.Event,
  timeJump: MilestoneAttribute.TimeJump,
  autoLand: MilestoneAttribute.AutoLand,
  tenDraw: MilestoneAttribute.CardPackExtend,
  villagers: MilestoneAttribute.NpcQuest,
  calendar: MilestoneAttribute.Calendar,
  bronzeAge: '16',
  richerPacks: MilestoneAttribute.RicherPacks,
  ironAge: '18',
  celebrities: MilestoneAttribute.Celebrity,
} as const;
type Function = keyof typeof OPENS;

interface Milestone {
  id: string;
  culture: number;
  picture: string;
  left?: string;
  right?: string;
  opens?: readonly Function[];
  /** In the focus edition many functions wait one campaign longer. */
  opensFocus?: readonly Function[];
  gives: readonly Amount[];
}
const cores = core('13001', 120);
const best = pack('30005');

const milestones: Milestone[] = [
  {
    id: '101',
    culture: 10,
    picture: '01',
    opens: ['autoCollect', 'villagers', 'timeJump', 'tenDraw'],
    opensFocus: ['autoLand'],
    gives: [avatar('1102'), avatar('1103'), avatar('1104')],
  },
  {
    id: '102',
    culture: 20,
    picture: '05',
    left: '01',
    opens: ['team', 'trade', 'events', 'richerPacks'],
    opensFocus: ['villagers', 'timeJump', 'tenDraw'],
    gives: [avatar('2102'), pack('30001')],
  },
  {
    id: '103',
    culture: 30,
    picture: '04',
    right: '04',
    opens: ['stars'],
    opensFocus: ['team', 'trade', 'events', 'richerPacks'],
    gives: [tradeCoins(1000), dust(2000), cores],
  },
  {
    id: '104',
    culture: 40,
    picture: '02',
    opens: ['celebrities', 'fastLevels'],
    opensFocus: ['stars', 'fastLevels'],
    gives: [avatar('1105'), avatar('1106'), avatar('1107'), cores],
  },
  {
    id: '105',
    culture: 50,
    picture: '10',
    left: '02',
    opens: ['bronzeAge', 'calendar'],
    opensFocus: ['bronzeAge', 'calendar'],
    gives: [outfit('1002'), ...['4102', '4103', '4104', '4105'].map(avatar), pack('30002')],
  },
  { id: '106', culture: 65, picture: '06', left: '03', gives: [avatar('2103'), best, dust(2000)] },
  { id: '107', culture: 80, picture: '03', gives: [best, cores] },
  { id: '108', culture: 95, picture: '11', left: '06', gives: [best, dust(2000)] },
  { id: '109', culture: 110, picture: '08', right: '03', gives: [best, cores] },
  {
    id: '110',
    culture: 130,
    picture: '13',
    right: '04',
    opens: ['ironAge'],
    opensFocus: ['ironAge'],
    gives: [outfit('1003'), best, dust(2000)],
  },
  { id: '111', culture: 150, picture: '12', left: '06', gives: [best, cores] },
  { id: '112', culture: 170, picture: '07', right: '02', gives: [best, dust(2000)] },
  { id: '113', culture: 190, picture: '09', gives: [best] },
  { id: '114', culture: 210, picture: '16', left: '05', gives: [best] },
  { id: '115', culture: 230, picture: '14', right: '06', gives: [best] },
  { id: '116', culture: 250, picture: '15', left: '03', gives: [best] },
];

const decoration = (number?: string) => number && `Bg_History_${number}-2x`;

const rows = milestones.map((milestone, i) => ({
  MilestoneID: milestone.id,
  RearMilestoneID: milestones[i + 1]?.id ?? '0',
  /** Before and after it is reached. */
  IconName: ['A', 'B'].map((state) => `Icon_History_Pic_${state}_${milestone.picture}-2x`),
  PatternLResourceName: decoration(milestone.left),
  PatternRResourceName: decoration(milestone.right),
  UnlockCondition: milestone.culture,
  AttributeType: milestone.opens?.map((name) => OPENS[name]),
  AttributeType_F: milestone.opensFocus?.map((name) => OPENS[name]),
  ...amounts('Reward', gems(500), ...milestone.gives),
  Name: milestone.id,
  Desc: milestone.id,
}));

/** Ids kept for later milestones. The path ends before them, and nobody gathers that much Culture. */
const RESERVED = ['117', '118', '119', '120', '121', '122', '123', '124', '125'];
const reserved: typeof rows = RESERVED.map((id, i) => ({
  MilestoneID: id,
  RearMilestoneID: RESERVED[i + 1] ?? '0',
  IconName: [],
  PatternLResourceName: undefined,
  PatternRResourceName: undefined,
  UnlockCondition: 9999999999,
  AttributeType: undefined,
  AttributeType_F: undefined,
  ...amounts('Reward'),
  Name: '116',
  Desc: '116',
}));

export const tables = [table('Milestone', 'MilestoneID', [...rows, ...reserved])];
