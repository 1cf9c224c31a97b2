/** What players choose for themselves: a name, a language, and what their phone tells them. */

export const USER_NAME_LENGTH = 20;

export const LANGUAGES = ['en', 'zh', 'zh-tw', 'ja', 'ko', 'fr', 'de', 'it', 'pt', 'ru', 'es', 'tr', 'vn'] as const;
export type Language = (typeof LANGUAGES)[number];

/** The one that a code of a phone or a browser means, such as "de-AT" or "zh_Hant_HK". */
export function findLanguage(code: string): Language | undefined {
  const language = code.toLowerCase().split(/[-_]/)[0] ?? '';
  if (language === 'vi') return 'vn';
  if (language !== 'zh' && isLanguage(language)) return language; // English is English also in Hong Kong
  if (/tw|hk|hant/i.test(code)) return 'zh-tw';
  return language === 'zh' ? 'zh' : undefined;
}
export const isLanguage = (code?: string): code is Language => LANGUAGES.some((one) => one === code);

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
