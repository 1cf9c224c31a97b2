/** Every event of the app, with what it carries. Most are raised in one place and heard in many. */
import type { IResponse } from '../../rules/answer';
import type { IConsumable } from '../../rules/campaign';
import type { IHistoryDay, IHistoryMonth } from '../../rules/history';
import { event } from '../framework/EventManager';
import type { FlyAway } from '../toolkit/effects/ResIcon';
import type { FilterSelection } from '../toolkit/filter/options';
import type { BadgeType } from './BadgeType';
import type { HotUpdateState } from './HotUpdateManager';

export interface LoadingUpdate {
  /** From 0 to 1. */
  progress?: number;
  progressTipsString?: string;
  /** Stands in place of the percentage while an update loads. */
  hotUpdateProgress?: string;
}

/** The part of the answer that changed a member area. `isSuccess` and `errorCode` come with member data only. */
export interface Refreshed {
  data: unknown;
  isSuccess?: boolean;
  errorCode?: number;
}

export interface CollectedResource {
  cellId: string;
  item: IConsumable;
  flyAway: boolean;
  /** What was earned; the item only tells how many icons to show. */
  value?: number;
}

export const EventName = {
  // App life, loading and login
  GAME_ON_SHOW: event('GameOnShow'),
  /** The device's clock had gone wrong, and an answer has put the time right. */
  SERVER_TIME_CORRECTED: event('ServerTimeCorrected'),
  GAME_ON_HIDE: event('GameOnHide'),
  Language_Changed: event('LanguageChanged'),
  DAY_CHANGE: event('DayChange'),
  UPDATE_LOADING: event<LoadingUpdate>('UpdateLoading'),
  RELOCATE_LOADING_UPDATE: event<number>('RelocateLoadingUpdate'),
  HOT_UPDATE_STATE_CHANGE: event<HotUpdateState>('HotUpdateStateChange'),
  MEMBER_LOGIN_SUCCESS: event<boolean | undefined>('MemberLoginSuccess'),
  MEMBER_LOGIN_FAILED: event<IResponse>('MemberLoginFailed'),
  MEMBER_CUSTOM_LOGIN_COMPLETE: event('MemberCustomLoginComplete'),
  MEMBER_PRIVACY_CONFIRMED: event('MemberPrivacyConfirmed'),
  VELTARI_ACCOUNT_CONNECT_REFRESH: event('VeltariAccountConnectRefresh'),
  ADS_REWARD_VIDEO_STATUS_CHANGED: event('AdsRewardVideoLoaded'),

  // Currencies, bars and menus
  CURRENCY_CHANGE: event('CurrencyChange'),
  CURRENCY_BAR_UPDATE: event<readonly string[]>('CurrencyBarUpdate'),
  CAMPAIGN_RES_BAR_UPDATE: event<readonly Pick<IConsumable, 'type' | 'id'>[]>('CampaignResBarUpdate'),
  CURRENCY_BAR_CENTER_UPDATE: event<boolean>('CurrencyBarCenterUpdate'),
  CAMPAIGN_RES_CHANGE: event<readonly string[] | undefined>('CampaignResChange'),
  CURRENCY_GEM_CHANGE: event('CurrencyGemChange'),
  BOTTOM_MENU_UPDATE: event<unknown>('BottomMenuUpdate'),
  BOTTOM_MENU_REFRESH: event('BottomMenuRefresh'),
  BOTTOM_MENU_FADE_OUT: event('BottomMenuFadeOut'),
  BOTTOM_MENU_FADE_IN: event('BottomMenuFadeIn'),

  // Home screen
  MAIN_UI_FADE_OUT: event('MainUIFadeOut'),
  MAIN_UI_FADE_IN: event('MainUIFadeIn'),
  MAIN_UI_CALENDAR_UPDATE_STOP: event('MainUICalendarUpdateStop'),
  MAIN_UI_CALENDAR_UPDATE_RESUME: event('MainUICalendarUpdateResume'),
  MAIN_UI_BUFF_UPDATE: event('MainUIBuffUpdate'),
  MAIN_UI_SUB_BAR_UPDATE: event('MainUISubBarUpdate'),
  TIME_FAST_FORWARD_EFFECT: event<unknown>('TimeFastForwardEffect'),

  // Focus sessions
  ADJUST_FOCUS_SCHEDULE: event<{ isFromContinue?: boolean; needStop?: boolean } | undefined>('AdjustFocusSchedule'),
  START_FOCUS: event('StartFocus'),
  FOCUS_FINISH: event('FocusFinish'),
  FOCUS_TIPS_FAIL: event('FocusTipsFail'),
  TOMATO_START_REST: event('TomatoStartRest'),
  FOCUS_FAIL_WITH_POPUP: event('FocusFailWithPopup'),
  FOCUS_SUCCESS: event('FocusSuccess'),
  FOCUS_START_COUNTDOWN_FAIL: event('FocusStartCountdownFail'),
  FOCUS_CONFIG_CHANGED: event('FocusConfigChanged'),
  TAG_SELECT_CHANGED: event<unknown>('TagSelectChanged'),
  TAG_CHANGED: event<unknown>('TagChanged'),
  WHITELIST_STATE_CHANGED: event('WhiteListStateChanged'),
  FOCUS_PAUSE_CHANGED: event('FocusPauseChanged'),
  FOCUS_HARD_MODE_CHANGED: event('FocusHardModeChanged'),
  FOCUS_ACTION_WOOD_LOGGED: event('FocusActionWoodLogged'),
  MUSIC_BGM_TEMP_PLAYED: event<string>('MusicBgmTempPlayed'),
  MUSIC_BGM_CHANGED: event<string>('MusicBgmChanged'),
  TOMATO_REST_FINISH: event('TomatoRestFinish'),
  ADJUST_TOMATO_REST_SCHEDULE: event('StopTomatoRestSchedule'),

  // Settings and display
  MEMBER_AVATAR_CHANGED: event('MemberAvatarChanged'),
  SETTING_REWARD_CHANGED: event('SettingRewardChanged'),
  DISPLAY_WEATHER_CHANGED: event('DisplayWeatherChanged'),
  DISPLAY_LIGHT_CHANGED: event('DisplayLightChanged'),
  DISPLAY_NPC_CHANGED: event('DisplayNpcChanged'),

  // Tutorial
  TUTORIAL_QUEST_WIDGET_UPDATE: event('TutorialQuestWidgetUpdate'),
  TUTORIAL_QUEST_PROGRESS_UPDATE: event('TutorialQuestProgressUpdate'),
  TUTORIAL_LAND_CLAIM_ANIM_UPDATE: event<boolean>('TutorialLandClaimAnimUpdate'),
  TUTORIAL_BUILDING_ANIM_UPDATE: event<boolean>('TutorialBuildingAnimUpdate'),
  TUTORIAL_START_CHECK: event('TutorialStartCheck'),
  TUTORIAL_STEP_REFRESH: event('TutorialStepRefresh'),

  // Campaign life and members
  CAMPAIGN_EXIT: event('CampaignExit'),
  CAMPAIGN_ENTER_COMPLETE: event('CampaignEnterComplete'),
  CAMPAIGN_REFRESH_COMPLETE: event('CampaignRefreshComplete'),
  CAMPAIGN_RELEASE_RESOURCES: event('CampaignReleaseResources'),
  CAMPAIGN_DATA_REFRESH: event('CampaignDataRefresh'),
  CAMPAIGN_MEMBER_CHANGED: event<number>('CampaignMemberChanged'),
  CAMPAIGN_MEMBER_PROCESS_TIME_UPDATE: event('CampaignMemberProcessTimeUpdate'),
  CAMPAIGN_MEMBER_TIME_JUMP_UPDATE: event('CampaignMemberTimeJumpUpdate'),
  CAMPAIGN_MEMBER_LAND_PROGRESS_UPDATE: event('CampaignMemberLandProgressUpdate'),
  CAMPAIGN_MEMBER_EXIT: event('CampaignMemberExit'),

  // Map cells and buildings: most carry the id of the cell
  CAMPAIGN_CELL_RECLAIM: event<string>('CampaignCellReclaim'),
  CAMPAIGN_CELL_FOG_CLEAR: event<string>('CampaignCellFogClear'),
  CAMPAIGN_CELL_UPDATE: event<string>('CampaignCellUpdate'),
  CAMPAIGN_CELL_CONSTRUCT: event<string>('CampaignCellConstruct'),
  CAMPAIGN_CELL_DESTROY: event<string>('CampaignCellDestroy'),
  CAMPAIGN_CELL_CLAIM_START: event<string>('CampaignCellClaimStart'),
  CAMPAIGN_CELL_CLAIM_COMPLETE: event<string>('CampaignCellClaimComplete'),
  CAMPAIGN_CELL_BUILD_COMPLETE: event<string>('CampaignCellBuildComplete'),
  CAMPAIGN_CELL_TUTORIAL_FOG_CLEAR: event('CampaignCellTutorialFogClear'),
  CAMPAIGN_CELL_REFRESH_ALL: event('CampaignCellRefreshAll'),
  CAMPAIGN_CELL_PROCESS_CHANGED: event<string>('CampaignCellProcessChanged'),
  CAMPAIGN_CELL_RESOURCES_CHANGED: event<string>('CampaignCellResourcesChanged'),
  CAMPAIGN_CELL_OPERATION_CLOSE: event<string | undefined>('CampaignCellOperationClose'),
  CAMPAIGN_CELL_PREVIEW_FOCUS: event<string>('CampaignCellPreviewFocus'),
  CAMPAIGN_CELL_PREVIEW_EXIT: event<string | undefined>('CampaignCellPreviewExit'),
  CAMPAIGN_CELL_FOCUS: event<string | { id: string; showOperation?: boolean }>('CampaignCellFocus'),
  CAMPAIGN_CELL_BORDER_UPDATE: event<string>('CampaignCellBorderUpdate'),
  CAMPAIGN_REMAINS_UPDATE: event<string>('CampaignRemainsUpdate'),
  CAMPAIGN_BUILDING_PROGRESS_BAR_OPACITY_UPDATE: event<boolean>('CampaignBuildingProgressBarOpacityUpdate'),
  CAMPAIGN_BUILDING_UPGRADE: event<string>('CampaignBuildingUpgrade'),
  CAMPAIGN_BUILDING_BUILD_COMPLETE: event<string>('CampaignBuildingBuildComplete'),
  CAMPAIGN_RESOURCES_COLLECT: event<CollectedResource>('CampaignResourcesCollect'),
  CAMPAIGN_RESOURCES_FLY_AWAY: event<FlyAway>('CampaignResourcesFlyAway'),
  CAMPAIGN_TOGGLE_EFFECT_DISPLAY: event<boolean>('CampaignToggleEffectDisplay'),
  CAMPAIGN_CAMERA_DISPLAY_UPDATE: event('CampaignCameraDisplayUpdate'),
  CAMPAIGN_CELL_FLIP: event<string>('CampaignCellFlip'),
  CAMPAIGN_CAMERA_RESTRICT: event('CampaignCameraRestrict'),

  // Quests, age, wonder, time jump, events and camp
  CAMPAIGN_QUEST_UPDATE: event('CampaignQuestUpdate'),
  CAMPAIGN_QUEST_GROUP_CLEAR: event<string>('CampaignQuestGroupClear'),
  CAMPAIGN_ALL_QUEST_CLEAR: event('CampaignAllQuestClear'),
  CAMPAIGN_SELF_LAND_CLAIMED: event<unknown>('CampaignSelfLandClaimed'),
  CAMPAIGN_AGE_CHANGED: event('CampaignAgeChanged'),
  CAMPAIGN_WONDER_STAGE_CHANGE: event('CampaignWonderStageChanged'),
  TIME_JUMP_BUFF_UPDATE: event('TimeJumpBuffUpdate'),
  CAMPAIGN_EVENT_EXPIRED: event<string>('CampaignEventExpired'),
  CAMPAIGN_EVENT_CLAIMED: event<unknown>('CampaignEventClaimed'),
  CAMPAIGN_EVENT_REFRESH: event('CampaignEventRefresh'),
  CAMPAIGN_TASK_REFRESH: event('CampaignTaskRefresh'),
  CAMPAIGN_INDUSTRIAL_UPDATE: event('CampaignIndustrialUpdate'),
  CAMPAIGN_AGE_BUFF_CHANGED: event('CampaignAgeBuffChanged'),
  TIME_JUMP_BUFF_EXPIRED: event('TimeJumpBuffExpired'),

  // Trade
  CAMPAIGN_TRADE_CARAVANSARY_UPGRADE: event('CampaignTradeCaravansaryUpgrade'),
  CAMPAIGN_SETTLEMENT_ITEM_EXPIRED: event<unknown>('CampaignSettlementItemExpired'),
  CAMPAIGN_SETTLEMENT_ITEM_REFRESHED: event<unknown>('CampaignSettlementItemRefreshed'),
  CAMPAIGN_SETTLEMENT_ITEM_EXCHANGED: event<unknown>('CampaignSettlementItemExchanged'),
  CAMPAIGN_TRADE_SCOUT_REFRESH: event<string>('CampaignTradeScoutRefresh'),
  CAMPAIGN_SCOUT_DISAPPEAR: event<string>('CampaignScoutDisappear'),

  // Collections, bag and building cards
  FACTION_FAVOR_CHANGED: event<string>('FactionFavorChanged'),
  CELEBRITY_BOOK_UPDATE: event<string>('CelebrityBookUpdate'),
  CARD_PACK_PAGE_REFRESH: event('CardPackPageRefresh'),
  GACHA_SETTING_UPDATED: event('GachaSettingUpdated'),
  MILESTONE_REWARD_CLAIMED: event<string>('MilestoneRewardClaimed'),
  FILTER_SELECT_CHANGED: event<FilterSelection>('FilterSelectChanged'),
  BAG_BUILDING_UPDATE: event<unknown>('BagBuildingUpdate'),
  BAG_BUILDING_CHANGED: event<unknown>('BagBuildingChanged'),
  BAG_BUILDING_DISMANTLED: event<unknown>('BagBuildingDismantled'),
  BUILDING_DETAIL_PAGE_BACK: event('BuildingDetailPageBack'),

  // Shop and passes
  SHOP_ITEM_PURCHASE_SUCCESS: event<unknown>('ShopItemPurchaseSuccess'),
  SHOP_ITEM_PURCHASE_FAILED: event<unknown>('ShopItemPurchaseFailed'),
  SHOP_ITEM_PRICE_UPDATE: event('ShopItemPriceUpdate'),
  PASS_PRICE_UPDATE: event('PassPriceUpdate'),
  PASS_REFRESH: event('PassRefresh'),
  TRAINING_PLAN_PRICE_UPDATE: event('TrainingPlanPriceUpdate'),
  TRAINING_PLAN_REFRESH: event('TrainingPlanRefresh'),
  CHARGE_GIFT_ACTIVATED: event('ChargeGiftActivated'),
  ATT_REQUEST_FINISH: event('ATTRequestFinish'),
  ADS_REWARD_VIDEO_COMPLETE: event('AdsRewardVideoComplete'),

  // An answer touched this part of the member; raised by the answer application alone
  ResDateRefreshCurrency: event<Refreshed>('ResDateRefreshCurrency'),
  ResDateRefreshBuilding: event<Refreshed>('ResDateRefreshBuilding'),
  ResDateRefreshBuildingBagLimit: event<Refreshed>('ResDateRefreshBuildingBagLimit'),
  ResDataRefreshCurrentActivity: event<Refreshed>('ResDataRefreshCurrentActivity'),
  ResDataRefreshCurrentTag: event<Refreshed>('ResDataRefreshCurrentTag'),
  ResDataRefreshTutorialQuest: event<Refreshed>('ResDataRefreshTutorialQuest'),
  ResDataRefreshBook: event<Refreshed>('ResDataRefreshBook'),
  ResDataRefreshCardPack: event<Refreshed>('ResDataRefreshCardPack'),
  ResDataRefreshCardChest: event<Refreshed>('ResDataRefreshCardChest'),
  ResDataRefreshWonderPiece: event<Refreshed>('ResDataRefreshWonderPiece'),
  ResDataRefreshAvatar: event<Refreshed>('ResDataRefreshAvatar'),
  ResDataRefreshTradeActive: event<Refreshed>('ResDataRefreshTradeActive'),
  ResDataRefreshPass: event<Refreshed>('ResDataRefreshPass'),
  ResDataRefreshTrainingPlan: event<Refreshed>('ResDataRefreshTrainingPlan'),
  ResDataRefreshChargeRewardClaimed: event<Refreshed>('ResDataRefreshChargeRewardClaimed'),
  ResDataRefreshStageGift: event<Refreshed>('ResDataRefreshStageGift'),
  ResDataRefreshShopGift: event<Refreshed>('ResDataRefreshShopGift'),
  ResDataRefreshPurchase: event<Refreshed>('ResDataRefreshPurchase'),
  ResDataRefreshHistoryDay: event<Refreshed>('ResDataRefreshHistoryDay'),
  ResDataRefreshHistoryLifetime: event<Refreshed>('ResDataRefreshHistoryLifetime'),
  ResDataRefreshNpcQuest: event<Refreshed>('ResDataRefreshNpcQuest'),

  // Records
  RECORD_DATA_REFRESH: event<readonly (IHistoryDay | IHistoryMonth)[]>('RecordDataRefresh'),
  RECORD_DATE_STR_REFRESH: event<unknown>('RecordDateStrRefresh'),
  RECORD_LINE_CHART_POINT_UPDATE: event<unknown>('RecordLineChartPointUpdate'),
  DATE_SELECT_VIEW_DATE_SELECT: event<Date>('DateSelectViewDateSelect'),

  // Badges
  BADGE_UPDATE: event<BadgeType>('BadgeUpdate'),
};
