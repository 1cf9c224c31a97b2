import { PageID } from './PageID';
import { PageLayer } from './PageLayer';

type PageName = keyof typeof PageID;

export interface PageConfig {
  zIndex: PageLayer;
  /** Names the page's module. */
  prefab: string;
  /** Never evicted from the cache. */
  persist?: true;
}

const folders: Record<string, readonly PageName[]> = {
  main: ['LoadingPage', 'OpeningPage', 'MainUIPage', 'InfoBar', 'CurrencyBar', 'BottomMenuBar', 'EffectPage'],
  common: [
    'WaitingAlert',
    'BlockView',
    'CommonAlert',
    'TinyTipsPage',
    'StickerTipPage',
    'ClaimRewardView',
    'ClaimRewardViewLite',
    'PressTipsPage',
  ],
  setting: [
    'SettingPage',
    'AnnouncementPage',
    'AccountConnectPage',
    'MusicSettingPage',
    'MusicSelectView',
    'LanguageSelectPage',
    'NotificationSettingPage',
    'CommunityPage',
    'ReviewPage',
    'AvatarSettingPage',
    'DisplaySettingPage',
    'SettingOptionSelectView',
  ],
  focus: [
    'OptimizeSettingPage',
    'FocusPage',
    'FocusWhiteListPage',
    'FocusWhiteListChoosePage',
    'FocusHardModePage',
    'FocusNoticeSettingPage',
    'FocusQuitAlertPage',
    'FocusSuccessPage',
    'FocusFailPage',
    'TagManagerPage',
    'EditTagPage',
    'FocusFastForwardPage',
    'FocusFastForwardResultView',
    'FocusSyncPage',
    'DownloadAppPage',
  ],
  campaign: [
    'CampaignPage',
    'CampaignHomePage',
    'CampaignHomeUpgradeView',
    'CampaignRuneView',
    'CampaignTaskView',
    'CampaignNpcView',
    'CampaignStrategyView',
    'CampaignReclaimView',
    'CampaignConstructView',
    'CampaignQuestPage',
    'CampaignEventView',
    'CampaignRemainsView',
    'CampaignCelebrityView',
    'CampaignIndustrialView',
    'CampaignIndustrialDetailView',
    'CampaignResetPage',
    'CampaignCreateSinglePage',
    'CampaignCreateCoopPage',
    'CampaignCreateView',
    'CampaignCoopView',
    'CampaignCoopDetailView',
    'CampaignCoopSearchView',
    'CampaignResetConfirmView',
    'CampaignResetInfoView',
    'CampaignSettingOptionView',
    'CampaignProgressPage',
    'CampaignNewStageRewardView',
    'CampaignResetStageRewardPage',
    'CampaignLoadingPage',
    'CampaignRelocatePage',
    'CampaignRelocateProcessPage',
    'TimeJumpPage',
    'TimeJumpResultView',
    'OfflineEarningView',
  ],
  wonder: ['WonderPage', 'WonderDonateView', 'WonderRankView', 'WonderRewardView'],
  trade: [
    'TradePage',
    'ScoutExploreView',
    'ScoutSkipExploreView',
    'ScoutUnlockView',
    'ScoutResultView',
    'SettlementTradeView',
    'SettlementItemDetailView',
    'SettlementInfoView',
    'CaravansaryUpgradeView',
  ],
  campaignEvent: ['CampaignEventPage', 'CampaignEventDetailPage'],
  building: ['BuildingDetailPage', 'BuildingOperationView', 'BuildingDismantleView', 'BatchDismantlePage'],
  bag: ['BagPage', 'BuildingCapacityView', 'FilterOptionView', 'ItemDetailPage', 'ItemCardPackPreviewPage'],
  cardPack: ['CardPackPage', 'CardPackResultView', 'CardPackPreviewPage', 'CardChestDetailView', 'GachaSettingView'],
  book: [
    'BookPage',
    'BookWonderDetailView',
    'BookFactionDetailView',
    'BookFactionInfoView',
    'BookFactionOptionView',
    'BookCelebrityDetailView',
    'BookCelebrityUnlockView',
    'BookCelebrityResultView',
  ],
  milestone: ['MilestonePage', 'MilestoneDetailView', 'MilestoneUpgradeView', 'MilestoneLevelUpView'],
  shop: ['ShopPage', 'ShopDiamondPage', 'ChargeGiftPage', 'StageGiftPage', 'ShopGiftPage', 'ShopGiftDetailView'],
  pass: ['PassPage', 'PassUnlockView', 'PassUpgradeView'],
  trainingPlan: ['TrainingPlanPage', 'TrainingPlanWeekView', 'TrainingPlanUnlockView', 'TrainingPlanStreakView'],
  tutorial: ['TutorialPage', 'DialogPage'],
  record: ['RecordPage', 'RecordSharePage', 'RecordDateSelectPage', 'RecordSummaryPage'],
};

/** All other pages are popups. */
const layers: Partial<Record<keyof typeof PageLayer, readonly PageName[]>> = {
  BASE: [
    'CampaignPage',
    'CampaignQuestPage',
    'WonderPage',
    'TradePage',
    'BuildingOperationView',
    'BagPage',
    'CardPackPage',
    'BookPage',
    'MilestonePage',
    'ShopPage',
    'PassPage',
  ],
  FOCUS: ['FocusPage'],
  NORMAL: ['MainUIPage', 'BottomMenuBar'],
  EFFECT: ['EffectPage'],
  CURRENCY: ['InfoBar', 'CurrencyBar', 'BookFactionOptionView'],
  PANEL: [
    'CampaignResetPage',
    'CampaignCreateSinglePage',
    'CampaignCreateCoopPage',
    'CampaignCoopView',
    'CampaignCoopDetailView',
    'CampaignCoopSearchView',
    'CampaignResetConfirmView',
    'CampaignSettingOptionView',
    'CampaignResetStageRewardPage',
  ],
  LOADING: ['LoadingPage', 'OpeningPage', 'CampaignLoadingPage', 'CampaignRelocatePage', 'CampaignRelocateProcessPage'],
  ALERT: [
    'CommonAlert',
    'StickerTipPage',
    'ClaimRewardView',
    'ClaimRewardViewLite',
    'FocusFastForwardResultView',
    'CampaignEventView',
    'CampaignRemainsView',
    'CampaignIndustrialDetailView',
    'TimeJumpResultView',
    'OfflineEarningView',
    'BuildingCapacityView',
    'FilterOptionView',
    'ItemDetailPage',
    'ItemCardPackPreviewPage',
    'CardChestDetailView',
    'GachaSettingView',
    'BookCelebrityResultView',
    'MilestoneLevelUpView',
    'ShopDiamondPage',
    'ChargeGiftPage',
    'StageGiftPage',
    'ShopGiftDetailView',
    'TrainingPlanStreakView',
  ],
  GUIDE: ['TutorialPage', 'DialogPage'],
  WAITING_ALERT: ['WaitingAlert', 'BlockView'],
  TINY_TIP: ['TinyTipsPage', 'PressTipsPage'],
};

const persistent: ReadonlySet<PageName> = new Set<PageName>([
  'WaitingAlert',
  'BlockView',
  'CommonAlert',
  'TinyTipsPage',
  'PressTipsPage',
  'MainUIPage',
  'InfoBar',
  'CurrencyBar',
  'BottomMenuBar',
  'EffectPage',
  'CampaignPage',
]);

const layerOf = new Map(
  Object.entries(layers).flatMap(([layer, names]) =>
    names.map((name): [PageName, PageLayer] => [name, PageLayer[layer as keyof typeof PageLayer]]),
  ),
);

export type PageTable = ReadonlyMap<PageID, PageConfig>;

export const PageConfigData: PageTable = new Map(
  Object.entries(folders).flatMap(([folder, names]) =>
    names.map((name): [PageID, PageConfig] => [
      PageID[name],
      {
        zIndex: layerOf.get(name) ?? PageLayer.POPUP,
        prefab: `prefab/page/${folder}/${name}`,
        ...(persistent.has(name) && { persist: true }),
      },
    ]),
  ),
);

/** Shown before anything else is there. */
export const PAGE_PRELOAD = [PageID.LoadingPage, PageID.CommonAlert, PageID.WaitingAlert, PageID.BlockView];

/** Do not count as covering another page. */
export const COMMON_IGNORE_CHECK_PAGE: ReadonlySet<PageID> = new Set([
  PageID.LoadingPage,
  PageID.WaitingAlert,
  PageID.BlockView,
  PageID.TinyTipsPage,
  PageID.StickerTipPage,
  PageID.MainUIPage,
  PageID.BottomMenuBar,
  PageID.CurrencyBar,
  PageID.EffectPage,
  PageID.TutorialPage,
  PageID.PressTipsPage,
]);

/** The back key passes over them. */
export const UN_CLOSEABLE_PAGE: ReadonlySet<PageID> = new Set([
  PageID.LoadingPage,
  PageID.OpeningPage,
  PageID.CampaignLoadingPage,
  PageID.CampaignRelocatePage,
  PageID.CampaignRelocateProcessPage,
  PageID.WaitingAlert,
  PageID.BlockView,
  PageID.TinyTipsPage,
  PageID.MainUIPage,
  PageID.BottomMenuBar,
  PageID.CurrencyBar,
  PageID.EffectPage,
  PageID.TutorialPage,
  PageID.PressTipsPage,
]);

/** They lie beside or over others, and take only what meets them. Every other page keeps all touches from what it covers. */
export const LETS_THROUGH: ReadonlySet<PageID> = new Set([
  PageID.MainUIPage,
  PageID.InfoBar,
  PageID.CurrencyBar,
  PageID.BottomMenuBar,
  PageID.EffectPage,
  PageID.BuildingOperationView,
  PageID.TutorialPage,
  PageID.TinyTipsPage,
  PageID.PressTipsPage,
]);
