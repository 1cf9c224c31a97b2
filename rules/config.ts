/** Limits and prices that the server decides and tells the client at every login. */
import type { IConsumable } from './campaign';
import { dust, focusCoins, gems } from './items';
import type { Edition } from './tables';

export interface IConfig {
  server: Record<string, never>;
  campaign: IConfigCampaign;
  member: IConfigMember;
  focus: IConfigFocus;
  focusSolo: IConfigFocusSolo;
  focusPomodoro: IConfigFocusPomodoro;
  focusStopwatch: IConfigFocusStopwatch;
  fastForward: IConfigFastForward;
  trainingPlan: IConfigTrainingPlan;
}

/** Prices in gems, times in minutes. */
export interface IConfigCampaign {
  /** Minutes of a campaign day. */
  timeConversionRate: number;
  claimQueueLimit: number;
  buildQueueLimit: number;
  timeJumpLimit: number;
  remainsRefreshLimit: number;
  completeClaimCost: number;
  completeBuildCost: number;
  celebrityReplaceCost: number;
  npcQuestRefreshCost: number;
  npcQuestRefreshLimit: number;
  scoutExploreFinishCost: number;
  /** For a ruin that has no rune left to offer. */
  remainsGuaranteeReward: IConsumable;
  timeJumpEarningTime: number;
  timeJumpTeammateEarningTime: number;
  timeJumpBuffDuration: number;
}

export interface IConfigMember {
  /** For each card. */
  advancedDismantleCost: number;
  /** A fraction, not a percentage. */
  dismantleBackDustPercent: number;
  passQuestRefreshCost: number;
  passQuestRefreshLimit: number;
  passPointCost: number;
  rateReward: number;
  likeReward: number;
}

export interface IConfigFocus {
  whitelistCost: number[];
}

/** Seconds, here and in the next two. */
export interface IConfigFocusSolo {
  minDuration: number;
  maxDuration: number;
}

export interface IConfigFocusPomodoro {
  minDuration: number;
  maxDuration: number;
  minRestDuration: number;
  maxRestDuration: number;
  minPomodoroCount: number;
  maxPomodoroCount: number;
  restExpireDuration: number;
}

export interface IConfigFocusStopwatch {
  maxRecordDuration: number;
  maxRewardDuration: number;
}

export interface IConfigFastForward {
  /** Hourglasses to minutes. */
  conversion: Record<string, number>;
}

export interface IConfigTrainingPlan {
  /** Days. */
  activationDuration: number;
  /** Seconds a day. */
  focusTarget: number;
  advancedBaseRewards: IConsumable[];
  /** One of them is drawn for each day. */
  advancedRandomRewards: IConsumable[];
}

/** The figures that this server plays by. */
export function getConfig(edition: Edition): IConfig {
  const focus = edition === 'focus';
  return {
    server: {},
    campaign: {
      timeConversionRate: 2,
      claimQueueLimit: 2,
      buildQueueLimit: 2,
      timeJumpLimit: 4,
      remainsRefreshLimit: 1,
      completeClaimCost: 10,
      completeBuildCost: 10,
      celebrityReplaceCost: 50,
      npcQuestRefreshCost: 10,
      npcQuestRefreshLimit: 3,
      scoutExploreFinishCost: 20,
      remainsGuaranteeReward: gems(20),
      timeJumpEarningTime: focus ? 30 : 120,
      timeJumpTeammateEarningTime: focus ? 15 : 60,
      timeJumpBuffDuration: 60,
    },
    member: {
      advancedDismantleCost: 50,
      dismantleBackDustPercent: 0.5,
      passQuestRefreshCost: 10,
      passQuestRefreshLimit: 3,
      passPointCost: 5,
      rateReward: 50,
      likeReward: 50,
    },
    focus: { whitelistCost: [2, 4, 8, 16] },
    focusSolo: { minDuration: 300, maxDuration: 7200 },
    focusPomodoro: {
      minDuration: 900,
      maxDuration: 7200,
      minRestDuration: 60,
      maxRestDuration: 2700,
      minPomodoroCount: 1,
      maxPomodoroCount: 8,
      restExpireDuration: 120,
    },
    focusStopwatch: { maxRecordDuration: 28800, maxRewardDuration: 10800 },
    fastForward: { conversion: { '1': 2 } },
    trainingPlan: {
      activationDuration: 30,
      focusTarget: 1800,
      advancedBaseRewards: [gems(10), focusCoins(250)],
      advancedRandomRewards: [gems(5), dust(20), focusCoins(100)],
    },
  };
}
