/** What focusing brings: a chance for each five minutes, a present a day, and one for each week in a row. */
import { amounts, focusCoins, gems } from './amounts';
import { table } from './table';

const FIVE_MINUTES = 300;
const session = {
  FocusID: '1',
  BaseRewardParameter: [],
  ...amounts('BaseReward'),
  ...amounts('ExtraReward', gems(1), focusCoins(1)),
  ExtraRewardParameter: [FIVE_MINUTES, FIVE_MINUTES],
  /** Out of 10,000. */
  ExtraRewardProbability: [555, 2500],
};

const days = ['101', '102', '103', '104', '105'].map((id) => ({
  FocusDailyRewardID: id,
  ...amounts('Reward', gems(10), focusCoins(250)),
}));

/** The fourth week's present is also that of every later week. */
const weeks = [1, 2, 3, 4].map((week) => ({
  FocusWeeklyRewardID: String(100 + week),
  ...amounts('Reward', gems(5 * week), focusCoins(250 * week)),
}));

export const tables = [
  table('FocusReward', 'FocusID', [session]),
  table('FocusDailyReward', 'FocusDailyRewardID', days),
  table('FocusWeeklyReward', 'FocusWeeklyRewardID', weeks),
];
