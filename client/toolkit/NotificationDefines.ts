/** Ids of the notifications; on Android each is a channel of its own. */
export enum NotificationIdentifies {
  FOCUS_HIDE_TIPS_ID = 1,
  FOCUS_START_TIPS_ID = 2,
  FOCUS_START_TIMING_TIPS_ID = 3,
  FOCUS_SUCCESS_TIPS_ID = 4,
  /** The Android host shows this one by itself. */
  FOCUS_HEADSUP_TIPS_ID = 110,
  CAMPAIGN_NPC_TASK_REFRESH_TIPS_ID = 1001,
  CAMPAIGN_EVENT_OBTAIN_TIPS_ID = 1002,
  CAMPAIGN_SCOUT_EXPLORE_COMPLETE_TIPS_ID = 1003,
  CAMPAIGN_TRADE_TIMES_FULL_TIPS_ID = 1004,
  CAMPAIGN_QUEST_CLEAR_TIPS_ID = 1005,
}

/** From 1001 on they tell of the land where the player lives. */
export const LAND_NOTICES = Object.values(NotificationIdentifies).filter((id) => Number(id) > 1000) as number[];
