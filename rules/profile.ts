/** What players choose for themselves: a name, a language, and what their phone tells them. */

export const USER_NAME_LENGTH = 20;

export const LANGUAGES = ['en', 'zh', 'zh-tw', 'ja', 'ko', 'fr', 'de', 'it', 'pt', 'ru', 'es', 'tr', 'vn'] as const;
export type Language = (typeof LANGUAGES)[number];

/** Notices that can be switched off. */
export enum NotificationSettingType {
  FOCUS_FINISH = 'focusFinish',
  QUEST_CLEAR = 'questClear',
  NPC_TASK_REFRESH = 'npcTaskRefresh',
  EVENT_OBTAIN = 'eventObtain',
  TIME_JUMPED = 'timeJumped',
  WONDER_STAGE_CHANGE = 'wonderStageChange',
  SCOUT_EXPLORE_COMPLETE = 'scoutExploreComplete',
  TRADE_TIMES_FULL = 'tradeTimesFull',
}
