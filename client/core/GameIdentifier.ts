/*
 * Collects the constants that the app shares and picks the links and land thresholds that fit the
 * edition. The plain entries are fixed when the module loads, and several are taken from the rules
 * so that the app and the rules cannot drift apart. The functions read AppContext on each call
 * instead, because edition and region come with its init. The table at the end maps edition and
 * platform to a pair of bundle identifiers, worldwide first and China second.
 */
import { getConfig } from '../../rules/config';
import { LANDS } from '../../rules/openings';
import { MIN_RECORD_DURATION, TOLERATED_ABSENCE } from '../../rules/session';
import { DEFAULT_TAG_COUNT, MAX_ADD_TAG_COUNT, TAG_COLORS } from '../../rules/tag';
import { AppContext, GameEdition } from './AppContext';
import { GamePlatform } from './Device';
import { links } from './settings';

/**
 * Read once while the module loads, so the two durations taken from it below stay the same for the
 * whole run.
 */
const { focusSolo, focusPomodoro } = getConfig('focus');

/** Numbers that the whole app shares, and the links of this edition and region. */
export const GameIdentifier = {
  BGM_VOLUME: 1,
  SOUND_VOLUME: 1,

  // Own land progress that opens a feature
  BOTTOM_MENU_CARD_PACK_OPEN_LAND_PROGRESS: LANDS.game.cardPacks,
  BOTTOM_MENU_BAG_OPEN_LAND_PROGRESS: LANDS.game.bag,
  SETTING_OPEN_LAND_PROGRESS: LANDS.game.settings,
  CAMPAIGN_EVENT_OPEN_LAND_PROGRESS: LANDS.game.events,
  CAMPAIGN_EVENT_OPEN_LAND_PROGRESS_FOCUS: LANDS.focus.events,
  TIME_JUMP_OPEN_LAND_PROGRESS: LANDS.game.timeJumps,
  TIME_JUMP_OPEN_LAND_PROGRESS_FOCUS: LANDS.focus.timeJumps,
  NPC_QUEST_OPEN_LAND_PROGRESS: LANDS.game.requests,
  NPC_QUEST_OPEN_LAND_PROGRESS_FOCUS: LANDS.focus.requests,
  CAMPAIGN_CELEBRITY_OPEN_LAND_PROGRESS: LANDS.game.celebrities,
  NOTIFICATION_PERMISSION_OPEN_LAND_PROGRESS: 4,
  /** Cleared campaigns. */
  ANNOUNCEMENT_OPEN_CLEAR_TIMES: 3,

  // Focus sessions, in seconds
  MIN_UNIT_FOCUS_SOLO_SECONDS: 300,
  MIN_UNIT_TOMATO_SECONDS: 300,
  MIN_UNIT_TOMATO_REST_SECONDS: 60,
  MIN_RECORD_DURATION,
  MAX_RECORD_DURATION: focusSolo.maxDuration,
  REST_EXPIRE_DURATION: focusPomodoro.restExpireDuration,
  /** How long a strict session may be left. */
  HIDE_GAME_TRAINING_FAILED_SECONDS: TOLERATED_ABSENCE,
  USE_OTHER_APP_FAILED_SECONDS: TOLERATED_ABSENCE,

  FOCUS_NOTIFY_DEFAULT_SELECT_ID: 2,
  WHITELIST_APP_LIMIT: 18,
  WHITELIST_APP_SHOW_COUNT_LIMIT: 6,
  /** Tags with ids up to this one are built in. */
  DEFAULT_TAG_COUNT,
  MAX_ADD_TAG_COUNT,
  /** Sessions that a day of the records shows before it offers to show all. */
  RECORD_TIMELINE_EXTEND_ACTIVITY_CONDITION: 3,
  ALL_TAG_COLORS_ARRAY: TAG_COLORS,

  // Android API levels
  ANDROID_LOLLIPOP_VERSION_INT: 21,
  ANDROID_P_VERSION_INT: 28,
  ANDROID_TIRAMISU_VERSION_INT: 33,
  ANDROID_UPSIDE_DOWN_CAKE_VERSION_INT: 34,

  ...links,

  // These functions stand after the spread of the links, so a link that had the same name could
  // not replace them. The region plays no part for this store.
  getGoogleStoreUrl: () => (AppContext.IS_FOCUS_EDITION ? links.STORE_URL_GOOGLE_FOCUS : links.STORE_URL_GOOGLE),
  // Edition and region together give four cases. The focus edition on the China server, for
  // example, gets STORE_URL_APPLE_FOCUS_CN, and the pure edition elsewhere gets STORE_URL_APPLE.
  getAppleStoreUrl() {
    const { isChinaServer, IS_FOCUS_EDITION } = AppContext;
    if (IS_FOCUS_EDITION) return isChinaServer ? links.STORE_URL_APPLE_FOCUS_CN : links.STORE_URL_APPLE_FOCUS;
    return isChinaServer ? links.STORE_URL_APPLE_CN : links.STORE_URL_APPLE;
  },
  // The community links differ by edition only, not by region.
  getTapUrl: () => (AppContext.IS_FOCUS_EDITION ? links.COMMUNITY_URL_TAP_TAP_FOCUS : links.COMMUNITY_URL_TAP_TAP),
  getQQUrl: () => (AppContext.IS_FOCUS_EDITION ? links.COMMUNITY_URL_QQ_FOCUS : links.COMMUNITY_URL_QQ),
  getDiscordUrl: () => (AppContext.IS_FOCUS_EDITION ? links.COMMUNITY_URL_DISCORD_FOCUS : links.COMMUNITY_URL_DISCORD),

  // Naming GameIdentifier inside its own literal works because the body runs only when called,
  // after the constant has been assigned. As a plain entry, the same expression would fail while
  // the module loads.
  getCampaignEventOpenLandProgress: () =>
    AppContext.IS_FOCUS_EDITION
      ? GameIdentifier.CAMPAIGN_EVENT_OPEN_LAND_PROGRESS_FOCUS
      : GameIdentifier.CAMPAIGN_EVENT_OPEN_LAND_PROGRESS,
  // Callers that show or compare the threshold should ask here and not read one of the two
  // constants, which each hold for a single edition.
  getTimeJumpOpenLandProgress: () =>
    AppContext.IS_FOCUS_EDITION
      ? GameIdentifier.TIME_JUMP_OPEN_LAND_PROGRESS_FOCUS
      : GameIdentifier.TIME_JUMP_OPEN_LAND_PROGRESS,
  // Same choice for the requests: LANDS.focus in the focus edition, LANDS.game in the other.
  getNpcQuestOpenLandProgress: () =>
    AppContext.IS_FOCUS_EDITION
      ? GameIdentifier.NPC_QUEST_OPEN_LAND_PROGRESS_FOCUS
      : GameIdentifier.NPC_QUEST_OPEN_LAND_PROGRESS,
};

/** Platforms by edition: the app's identifier worldwide and in China. */
export const BundleIdentifiers: Partial<Record<GameEdition, Partial<Record<GamePlatform, [string, string]>>>> = {
  [GameEdition.PURE]: {
    [GamePlatform.ANDROID]: ['app.quillmoor.game', 'app.quillmoor.game.cn'],
    [GamePlatform.IOS]: ['app.quillmoor.game', 'app.quillmoor.game.cn'],
  },
  [GameEdition.FOCUS]: {
    [GamePlatform.ANDROID]: ['app.quillmoor.focus', 'app.quillmoor.focus.cn'],
    [GamePlatform.IOS]: ['app.quillmoor.focus', 'app.quillmoor.focus.cn'],
  },
};
