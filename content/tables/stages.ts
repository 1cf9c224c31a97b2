/** The ladder of campaigns: each stage asks for more than the last and pays as it goes. */
import type { Edition } from '../../rules/tables';
import { type Amount, amounts, chest, culture, focusAmounts, gems, pack, tradeCoins } from './amounts';
import { table } from './table';

const MILLION = 1e6;

interface StageEntry {
  id: string;
  name: string;
  level: number;
  millions: number;
  /** The same in the focus edition, where time goes on only while one focuses. */
  focus: number;
  goals: number;
  chests?: readonly string[];
}

/**
 * What a single campaign must gain in all, in millions of development, and in how many goals.
 * Tune these first when campaigns take too long: the rest follows.
 * Its last goals also bring card chests, the last of them with the last goal: purple cards of an age before golden ones.
 */
const SINGLE: readonly StageEntry[] = [
  { id: '10101', name: '1', level: 0, millions: 0.035, focus: 0.005, goals: 3 },
  { id: '10102', name: '2', level: 1, millions: 3, focus: 0.2, goals: 3, chests: ['122005'] },
  { id: '10103', name: '1001', level: 2, millions: 65, focus: 0.5, goals: 3, chests: ['122007'] },
  { id: '10104', name: '1002', level: 3, millions: 300, focus: 0.9, goals: 5, chests: ['122009', '122006'] },
  { id: '10105', name: '1003', level: 4, millions: 520, focus: 2.8, goals: 7, chests: ['122011', '122008'] },
  { id: '10106', name: '1004', level: 5, millions: 690, focus: 5, goals: 7, chests: ['122003', '122010'] },
  { id: '10107', name: '1005', level: 6, millions: 820, focus: 7, goals: 7, chests: ['122015', '122012'] },
  { id: '10108', name: '1006', level: 7, millions: 940, focus: 9, goals: 7, chests: ['122017', '122004'] },
  { id: '10109', name: '1007', level: 8, millions: 1050, focus: 11, goals: 7, chests: ['122019', '122016'] },
  { id: '10110', name: '1008', level: 9, millions: 1160, focus: 13, goals: 7, chests: ['122021', '122013', '122018'] },
  {
    id: '10111',
    name: '1009',
    level: 10,
    millions: 1270,
    focus: 15,
    goals: 7,
    chests: ['122027', '122023', '122025', '122020', '122014'],
  },
  {
    id: '10112',
    name: '1010',
    level: 11,
    millions: 1380,
    focus: 17,
    goals: 7,
    chests: ['122029', '122031', '122024', '122026', '122028'],
  },
  { id: '10113', name: '1010', level: 12, millions: 1490, focus: 19, goals: 7 }, // kept in reserve: no stage leads here
];
const LAST_SINGLE = '10112';
/** The last stage asks that much more for each campaign cleared after the thirteenth, until so many have made it grow. */
const GROWTH: Record<Edition, number> = { game: 70 * MILLION, focus: MILLION };
const GROWING = 37;

/** Three people gain three times as much as one of them would alone. The hardest stage ends with the finished wonder. */
const TEAM: readonly StageEntry[] = [
  { id: '20101', name: '2001', level: 5, millions: 3 * 400, focus: 3 * 3, goals: 7, chests: ['122001', '122002'] },
  {
    id: '20102',
    name: '2002',
    level: 8,
    millions: 3 * 1200,
    focus: 3 * 9,
    goals: 7,
    chests: ['122030', '122022', '121001'],
  },
  {
    id: '20103',
    name: '2003',
    level: 9999999999,
    millions: 3 * 1700,
    focus: 3 * 13,
    goals: 7,
    chests: ['122032', '121002'],
  },
];
const WONDER_STAGE = '20103';

/** Goals on the way out of the first campaigns: one within the first session, one for the next visits. */
const FIRST_GOALS: Readonly<Record<string, Partial<Record<Edition, readonly number[]>>>> = {
  10101: { game: [2000, 15_000], focus: [500, 2000] },
  10102: { game: [400_000, 1.2 * MILLION] },
};
/** Three digits are enough for a goal that people read. */
const round = (value: number) => Number(value.toPrecision(3));
/** Where there are few of them, the first ones come early. */
const slope = (goal: number, goals: number) => (goal / goals) ** (goals < 5 ? 3 : 1.6);

function goalOf({ id, millions, focus, goals }: StageEntry, goal: number, edition: Edition): number {
  const first = FIRST_GOALS[id]?.[edition]?.[goal - 1];
  return first ?? round((edition === 'focus' ? focus : millions) * MILLION * slope(goal, goals));
}

const groupId = (stage: StageEntry, goal: number) => `${stage.id[0]}0${goal}`;
const questId = (stage: StageEntry, goal: number, edition: Edition) =>
  `${groupId(stage, goal)}${stage.id.slice(-2)}${edition === 'game' ? 1 : 2}`;
const goalsOf = ({ goals }: StageEntry) => Array.from({ length: goals }, (_, i) => i + 1);

/** The third goal leads into the Bronze Age and the fifth into the Iron Age, if something is left to do there. */
const AGE_AT: Readonly<Record<number, number>> = { 3: 5, 5: 10 };

/** The first goals are celebrated: for a few days there are better cards to draw. */
const FESTIVAL_AT: Readonly<Record<number, string>> = { 1: '20001', 2: '20002' };
/** Settlers in their first two lands have enough to learn. */
const FIRST_FESTIVAL_LEVEL = 2;

function presents({ level, goals, chests = [] }: StageEntry, goal: number) {
  const festival = level < FIRST_FESTIVAL_LEVEL ? undefined : FESTIVAL_AT[goal];
  const found = chests[goal - 1 - goals + chests.length];
  return [gems(20), pack(`3020${goal}`), ...(festival ? [pack(festival)] : []), ...(found ? [chest(found)] : [])];
}

function quest(stage: StageEntry, goal: number, edition: Edition) {
  const team = stage.id.startsWith('2');
  const wonder = stage.id === WONDER_STAGE && goal === stage.goals;
  const level = goal < stage.goals ? AGE_AT[goal] : undefined;
  const more = stage.id === LAST_SINGLE ? GROWTH[edition] * slope(goal, stage.goals) : 0;
  return {
    StageQuestID: questId(stage, goal, edition),
    ObjectiveType: wonder ? '6' : '1',
    ObjectiveParameterA: [wonder ? 1 : goalOf(stage, goal, edition)],
    ObjectiveParameterB: [round(more), GROWING],
    IconName: wonder ? 'Icon_TeamWonder_01-2x' : team ? 'Currency_TeamTinder_S_01-2x' : 'Currency_Tinder_S_01-2x',
    AgeEvolve: level ? '1' : '0',
    AgeEvolveCivilizationLevel: level ?? 0,
    ...amounts('Reward', ...presents(stage, goal)),
    Name: team ? '101' : String(Math.min(3, Number(stage.id.slice(-2)))),
  };
}

const stages = [...SINGLE, ...TEAM];
const quests = stages.flatMap((stage) =>
  goalsOf(stage).flatMap((goal) => [quest(stage, goal, 'game'), quest(stage, goal, 'focus')]),
);

const chains: readonly (readonly StageEntry[])[] = [SINGLE.slice(0, -1), SINGLE.slice(-1), TEAM];
const stageRows = chains.flatMap((chain) =>
  chain.map((stage, i) => ({
    StageID: stage.id,
    RearStageID: chain[i + 1]?.id ?? stage.id,
    Type: stage.id.slice(0, 1),
    CivilizationLevel: stage.level,
    /** Goal i has the main quest i. */
    StageQuestGroupID: goalsOf(stage).map((goal) => groupId(stage, goal)),
    StageQuestID: goalsOf(stage).map((goal) => questId(stage, goal, 'game')),
    StageQuestID_F: goalsOf(stage).map((goal) => questId(stage, goal, 'focus')),
    Name: stage.name,
  })),
);

const groups = ['1', '2'].flatMap((type) =>
  [1, 2, 3, 4, 5, 6, 7].map((goal) => {
    const id = `${type}0${goal}`;
    return {
      StageQuestGroupID: id,
      Type: type,
      /** Pop-up and banner. */
      ResourceName: [`Pic_Quest_${id}-2x`, `Bg_Quest_${id}-2x`],
      Name: id,
      Desc: id,
    };
  }),
);

/** What leaving a finished campaign brings: the first two moves lead to new functions, the later ones pay well. */
function reset(id: string, next: string, game: Amount[], focus: Amount[]) {
  return {
    ResetStageRewardID: id,
    RearResetStageRewardID: next,
    Type: id.slice(0, 1),
    ...amounts('Reward', culture(10), ...game),
    ...focusAmounts(culture(10), ...focus),
  };
}
const resets = [
  reset('101', '102', [gems(50), pack('30000')], [gems(20), pack('30000')]),
  reset('102', '103', [gems(100), pack('30001')], [gems(30), pack('30001')]),
  reset('103', '104', [gems(150), tradeCoins(100), pack('30002')], [gems(40), tradeCoins(100), pack('30002')]),
  reset('104', '105', [gems(150), tradeCoins(100), pack('30002')], [gems(50), tradeCoins(100), pack('30004')]),
  reset('105', '105', [gems(150), tradeCoins(100), pack('30003')], [gems(60), tradeCoins(100), pack('30003')]),
  reset('201', '202', [gems(150), tradeCoins(100), pack('30002')], [gems(60), tradeCoins(100), pack('30001')]),
  reset('202', '203', [gems(150), tradeCoins(100), pack('30002')], [gems(60), tradeCoins(100), pack('30002')]),
  reset('203', '204', [gems(150), tradeCoins(100), pack('30003')], [gems(60), tradeCoins(100), pack('30003')]),
  reset('204', '205', [gems(150), tradeCoins(100), pack('30003')], [gems(60), tradeCoins(100), pack('30003')]),
  reset('205', '205', [gems(150), tradeCoins(100), pack('30003')], [gems(60), tradeCoins(100), pack('30003')]),
];

export const tables = [
  table('Stage', 'StageID', stageRows),
  table('StageQuest', 'StageQuestID', quests),
  table('StageQuestGroup', 'StageQuestGroupID', groups),
  table('ResetStageReward', 'ResetStageRewardID', resets),
];
