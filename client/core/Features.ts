import type { IResponse } from '../../rules/answer';
import type { ICampaign, IWonder } from '../../rules/campaign';
import type { IMember } from '../../rules/member';
import type { CampaignCellModel } from '../campaign/CampaignCellModel';
import type { CampaignModel } from '../campaign/CampaignModel';
import type { CampaignWonderModel } from '../collections/wonder/CampaignWonderModel';
import type { Node } from '../engine/node';
import type { Place } from '../engine/space';
import type { NPCActor } from '../map/actors/NPCActor';
import type { NPCController } from '../map/actors/NPCController';
import type { ExploreDirection, IExploreScout } from '../map/actors/scouts';
import type { VideoAdType } from './VideoAdType';

/**
 * What the core asks of the features above it. The app hands in those that it has (`provide`); an absent one is
 * skipped. Their own folders hold them: here stands only what is called from below.
 */
export interface Features {
  CampaignModel: new (campaign: ICampaign, shortId: string) => CampaignModel;
  CampaignManager: Starts & {
    showOfflineEarning: boolean;
    startResourcesEarnTimer(): void;
    startCampaignRefreshTimer(): void;
    stopResourcesEarnTimer(): void;
    stopCampaignRefreshTimer(): void;
    setDisableRefresh(disabled: boolean): void;
    checkEnterPopup(): unknown;
  };
  CampaignProgressController: Starts;
  CampaignMemberController: Starts;
  CampaignEventController: Starts & {
    refreshEventTimer(): void;
    /** After a leap of the campaign clock. */
    resetEventTimer(): void;
    existEvents(): boolean;
    /** Asks for the latest and opens their page. */
    showEvents(): Promise<unknown>;
  };
  CampaignQuestController: Starts & {
    checkQuestGroupClear(): void;
    initQuestCheckList(force?: boolean): void;
    questClearNotification(): void;
  };
  CampaignCampController: Starts;
  CampaignWonderModel: new (wonder: IWonder) => CampaignWonderModel;
  CampaignWonderController: Starts & { isAllRewardsClaimed(): boolean };
  CampaignTradeController: Starts & {
    refresh(): Promise<IResponse>;
    scoutExploreCompleteNotification(): void;
    /** After a leap in time. */
    resetTradeTimer(): void;
    canCheckExploreResult(): boolean;
    /** The next figure that waits to walk over the map; it leaves the queue. */
    getExploreScout(): IExploreScout | undefined;
    /** A cell at the edge of the map on that side. */
    getExploreEndCell(dir: ExploreDirection): string | undefined;
  };
  CampaignCacheController: Starts & { preloadCampaignCellTextures(): Promise<unknown> };
  AttributeController: { formatInterval(seconds: number): string };
  MilestoneController: Starts & {
    getCultureLevel(): number;
    isAttributeActive(attribute: string): boolean;
    canClaimRewards(): boolean;
  };
  CardPackController: Starts & { getCacheNewList(): readonly string[] };
  BuildingController: Starts & { hasAvailableBuildingCard(): boolean };
  CelebrityController: { refreshCelebrityBadgeState(): void };
  CampaignRemainsController: { handleRemainsClick(cellId: string): unknown };
  CampaignHomeController: {
    /** What is to be said about a figure of the town, and what it lacks to the next step. */
    getStatisticDesc(type: string): string;
    getStatisticTargetDesc(type: string): string | undefined;
  };
  BottomMenuController: { showMenu(type: number): void };
  BookController: Starts & { canBookWonderShowBadge(): boolean };
  NPCController: typeof NPCController;
  NPCActor: typeof NPCActor;
  EffectController: Starts & { preload(): Promise<unknown> };
  PoolManager: { preload(): Promise<unknown> };
  CurrencyController: Starts;
  MemberController: Starts;

  TutorialController: Starts & {
    readonly playingTutorial: boolean;
    readonly isTutorialQuestComplete: boolean;
    startGuide(): void;
    /** While set, the guide shows no step. */
    setIgnore(ignored: boolean): void;
    checkTutorialRefresh(closeFirst?: boolean): void;
    readonly needCheckWaitingClaimAnim: boolean;
    readonly needCheckWaitingBuildAnim: boolean;
    readonly needCheckBuildingClick: boolean;
    needCheckBuildingDevBar(cellId: string): boolean;
    readonly needCheckSeriesDrawTimes: boolean;
    readonly needCheckResourcesCollect: boolean;
    readonly needCheckStartBuildCameraAdjust: boolean;
    adjustStartBuildQuestCamera(): void;
    readonly needCheckQuestGroupClear: boolean;
  };
  FocusController: Starts & {
    continueDoActivity(): unknown;
    syncFocusData(): unknown;
    getUseWhiteList(): boolean;
    getInHardMode(): boolean;
    getLocalWhiteListStr(): string | undefined;
  };
  RecordController: { initParams(): void; historyDay?: unknown; historyDays?: unknown; historyLifetime?: unknown };
  TagController: {
    getTagColorStr(tagId?: string): string;
    getTagIconNameByColor(colour: string, style?: string): string;
  };
  TrainingPlanController: Starts & {
    refresh(): Promise<IResponse>;
    canClaimRewards(): boolean;
    checkStreakWeekChange(onlyLost?: boolean): unknown;
  };
  PassController: Starts & {
    refresh(): Promise<IResponse>;
    isPassAvailable(): boolean;
    canClaimRewards(): boolean;
    canClaimQuests(): boolean;
  };
  ShopController: Starts & {
    /** Purchases are offered here. */
    checkAllowIap(): boolean;
    isShopGiftAvailable(): boolean;
    isChargeGiftAvailable(): boolean;
    isStageGiftAvailable(): boolean;
    canClaimChargeRewards(): boolean;
    checkChargeGiftEnterPopup(): unknown;
  };

  AdsManager: Starts & {
    /** Calls back once, when the video was watched to its end. Without a video it says so and never calls back. */
    showVideoAd(type: VideoAdType, rewarded: () => void): void;
    hasRewardVideoLoaded(): boolean;
  };
  /** Links the account of the companion app. */
  VltAccountController: Starts & {
    authAccount?(): void;
    /** Where the companion app is not installed. */
    finalAuthAccount?(): void;
  };
  AccountManager: Starts & {
    checkEnv(): boolean;
    /** A switch of the account during loading: shows its alert and tells so. */
    checkReLogin(): boolean;
    silentLogin(): void;
    /** Waits for the answer to a sign-in or a sign-out. */
    onAccountLogin?(accountId: string, service: string): void;
    unbindAccount?(service: string): Promise<unknown>;
  };
  NotificationController: Starts & {
    getNotificationIdList(): readonly number[];
    getSwitchStatusByType(type: string): boolean;
    /** For the end of the running phase. */
    handleSuccessNotification?(): void;
    trainingStartNotification?(seconds: number): void;
  };
  SettingController: Starts & {
    /** The options chosen, each by its number. */
    getDisplaySetting?(): { resources: number; weather: number; light: number; npc: number };
    showAnnouncement: boolean;
    checkAnnouncement(): unknown;
    needCheckReviewPopup(): boolean;
    checkReview(): unknown;
    isResourcesEffectLow(): boolean;
  };
  RemotePushController: { registerRemoteMessage(): void };
  AudioController: { playBGM(type: string): void; stopBGM(): void; loadAudioRes(): Promise<unknown> };
  TrackingManager: Starts & {
    memberLogin(): void;
    uiZoom(ratio: number): void;
    abTest(member: IMember): void;
    abTest2(member: IMember): void;
    abTest3(member: IMember): void;
    /** Times are in seconds. */
    stageReset(wasTeam: boolean, seconds: number, wasClear: boolean, stageId?: string): void;
    tutorialFinished(questId: string): void;
    FTUE_StageReset(isTeam: boolean): void;
    stageResetTimes(times: number): void;
    stageTeamJoined(times: number): void;
    wonderBuilt(isTeam: boolean, seconds: number): void;
    stageTeamCompleted(stageId: string, seconds: number): void;
    stageRewardCollected(questId: string, seconds: number): void;
    landCleared(): void;
    gemSpentNpcQuestRefresh(): void;
    /** The how many-th jump of the day. */
    timeJump(times: number): void;
    gemSpentTimeJump(times: number): void;
    gemSpentSkipWaitingClearLand(): void;
    gemSpentSkipWaitingConstructBuilding(): void;
    cardDraw(packId: string, id: string): void;
    gemSpentDrawOnce(packId: string): void;
    gemSpentDrawTen(packId: string): void;
    voucherSpentDrawOnce(packId: string): void;
    voucherSpentDrawTen(packId: string): void;
    gemSpentBuyPassPoint(cost: number): void;
    gemSpentPassQuestRefresh(): void;
    gemSpentCaravansaryUpgrade(): void;
    gemSpentScout(): void;
    introEnter?(): void;
    focusStart?(): void;
    focusStartHardMode?(): void;
    focusSuccess?(isWhitelistOn: boolean): void;
    focusFail?(): void;
    focusPaused?(): void;
    focusWhiteNoise?(isOn: boolean): void;
    focusWhiteNoiseClick?(): void;
  };
  // What other features put on the map
  PlayerAvatarView: new () => Node & { initItemView(vm: PortraitModel): void };
  CampaignInfoView: new () => Node & { getSelfCampBoard(): Node | undefined };
  CampaignCacheResView: new () => Node & {
    initView(cell: CampaignCellModel, gridPosition: Place): void;
    refreshCache(): void;
    collectResources(): void;
  };
  EnvBuffView: new () => Node & { updateContent(entries: readonly EnvBuffEntry[]): void };
  CampaignWonderProgressBar: new () => Node & {
    setBasePosition(position: Place): void;
    initProgress(wonder: CampaignWonderModel): void;
  };

  PrivacyController: { handlePrivacy(): void };
  /** What a player's name must not hold. */
  DenyWords: { china: readonly string[]; worldwide: readonly string[] };
  GoogleTaichiAdContext: { onAdPaidEvent(revenue: string): void };
}

interface Starts {
  init(): void;
}

export type { CampaignModel, CampaignWonderModel };

/** Pictures of a member's portrait, and its colour. */
export interface PortraitModel {
  flag: string;
  totem: string;
  frame: string;
  color: string;
  shortId?: string;
  cultureLevel?: number;
  onClick?(shortId: string): void;
}

/** One line of the badge of a land that its surroundings help. */
export interface EnvBuffEntry {
  icon: string;
  iconPath: string;
  offset: Place;
  value: string;
}

export type { NPCActor };

export const features: Partial<Features> = {};

export function provide(those: Partial<Features>) {
  Object.assign(features, those);
}
