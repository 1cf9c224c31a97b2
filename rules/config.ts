/** Limits and prices that the server decides and tells the client at every login. */
import type { IConsumable } from './campaign';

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
  hardModeBonusFactor: number;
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
