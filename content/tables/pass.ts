/** The season pass: small quests every day, and a path of presents. */
import { amounts, gems, pack, passPoints } from './amounts';
import { table } from './table';

/** Quests ask only for what is open already: `from` is the culture level at which it is, in both editions. */
const QUESTS = [
  { kind: '1', about: 'clear land', goal: 3, from: 0 },
  { kind: '2', about: 'draw cards', goal: 1, from: 0 },
  { kind: '3', about: 'claim events', goal: 2, from: 3 },
  { kind: '4', about: 'jump in time', goal: 1, from: 2 },
  { kind: '5', about: 'send out scouts', goal: 1, from: 3 },
  { kind: '6', about: 'find runes', goal: 1, from: 1 },
  { kind: '7', about: 'help villagers', goal: 2, from: 2 },
  { kind: '8', about: 'level up buildings', goal: 10, from: 0 },
  { kind: '9', about: 'raise stars', goal: 1, from: 4 },
  { kind: '10', about: 'trade', goal: 3, from: 3 },
  { kind: '11', about: 'donate to the wonder', goal: 1, from: 3 },
  { kind: '12', about: 'make friends abroad', goal: 1, from: 3 },
  { kind: '13', about: 'focus', goal: 2, from: 0 },
];
const quests = QUESTS.map(({ kind, goal, from }) => ({
  PassQuestID: String(100 + Number(kind)),
  Type: '1',
  Quality: '1',
  Weight: 100,
  CivilizationLevel: from,
  LoopTimesLimit: 0,
  ObjectiveType: kind,
  ObjectiveParameterA: [goal],
  ...amounts('Reward', passPoints(2)),
}));

/** Points of each step: close together at first. */
const STEPS = Array.from({ length: 30 }, (_, i) => (i < 10 ? 5 * (i + 1) : 50 + 10 * (i - 9)));
const FREE_GEMS = [5, 10, 15, 15, 15];
const premiumGems = (step: number) => (step < 5 ? 150 : step < 25 ? 120 : 100);

const rewards = STEPS.map((points, i) => ({
  PassRewardID: String(1001 + i),
  RewardCondition: points,
  BaseRewardType: '1',
  BaseRewardID: '1',
  BaseRewardNum: FREE_GEMS[i % 5] ?? 5,
  ...amounts('SeniorReward', gems(premiumGems(i)), ...(i % 5 === 4 ? [pack('30005')] : [])),
}));

export const tables = [table('PassQuest', 'PassQuestID', quests), table('PassReward', 'PassRewardID', rewards)];
