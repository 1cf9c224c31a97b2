/** The season pass: small quests every day, and a path of presents. */
import { PassQuestCondition as Counts } from '../../rules/pass';
import { amounts, gems, pack, passPoints } from './amounts';
import { table } from './table';

/** Quests ask only for what is open already: `from` is the culture level at which it is, in both editions. */
const QUESTS = [
  { counts: Counts.LAND_CLAIMS, goal: 3, from: 0 },
  { counts: Counts.CARD_DRAWS, goal: 1, from: 0 },
  { counts: Counts.EVENTS, goal: 2, from: 3 },
  { counts: Counts.TIME_JUMPS, goal: 1, from: 2 },
  { counts: Counts.SCOUTS_SENT, goal: 1, from: 3 },
  { counts: Counts.RUNES, goal: 1, from: 1 },
  { counts: Counts.VILLAGER_REQUESTS, goal: 2, from: 2 },
  { counts: Counts.BUILDING_LEVEL_UPS, goal: 10, from: 0 },
  { counts: Counts.BUILDING_STAR_UPS, goal: 1, from: 4 },
  { counts: Counts.TRADES, goal: 3, from: 3 },
  { counts: Counts.WONDER_DONATIONS, goal: 1, from: 3 },
  { counts: Counts.FACTION_DONATIONS, goal: 1, from: 3 },
  { counts: Counts.FOCUS_SUCCESS_TIMES, goal: 2, from: 0 },
];
const quests = QUESTS.map(({ counts, goal, from }) => ({
  PassQuestID: String(100 + Number(counts)),
  Type: '1',
  Quality: '1',
  Weight: 100,
  CivilizationLevel: from,
  LoopTimesLimit: 0,
  ObjectiveType: counts,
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
