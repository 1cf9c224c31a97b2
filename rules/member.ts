/**
 * The member record: what a player owns and has chosen, in whatever campaign. The client keeps it as the server sends
 * it. Ids are texts; times in milliseconds unless a field says otherwise.
 */
import type { IAutoStrategy, IBuilding, IConsumable, IQuantity } from './campaign';

export type ABTestResult = 'A' | 'B' | 'C' | 'D';

/** Item id to stock. */
export type IStocks = Record<string, IQuantity>;

/** Counted since his midnight: each morning they begin anew. */
export interface IToday {
  timeJumpTimes: number;
  focusWhitelistUsed: number;
}

export interface IMember extends IToday {
  /** Names the member everywhere: shown to players, key in the campaign's member map. */
  shortId: string;
  /** ISO date-time. */
  createDate: string;
  userName: string;
  /** Absent until chosen. */
  language?: string;
  /** Service name to the id of the bound account. */
  account: Record<string, string>;
  current: ICurrent;
  /** Owned Avatar and Sound ids. */
  avatar: Record<string, number>;
  mainBgm: Record<string, number>;
  whiteNoise: Record<string, number>;
  /** Kind of notice to switch; absent is on. */
  notification: Record<string, boolean>;

  currency: IStocks;
  cardChest: IStocks;
  wonderPiece: IStocks;
  buildingCore: IStocks;
  celebrityEmblem: IStocks;

  /** All cards, those on the map too. */
  building: Record<string, IBuilding>;
  buildingBagLimit: number;
  buildingBagLevel: number;
  /** Gacha id to pack. */
  cardPack: Record<string, ICardPack>;
  gachaSetting: IGachaSetting;

  tutorialQuest: ITutorialQuest;
  book: IBook;
  /** Counter ("1" to "8") to CollectionProgress id. */
  collectionProgress: Record<string, string>;
  faction: Record<string, IFaction>;
  npcSkin: INPCSkin;
  /** Milestone id, once claimed. */
  milestone: Record<string, boolean>;

  stageSingleId: string;
  /** Absent before the first team campaign. */
  stageCoopId?: string;
  resetSingleRewardId: string;
  resetCoopRewardId: string;
  campaignClearTimes: number;
  campaignCoopClearTimes: number;
  campaignResetTimes: number;
  timeJumpUsed: boolean;
  tradeActive: boolean;
  autoStrategy: IAutoStrategy;

  shopDiamond: IShopBaseGroup;
  shopGift?: IShopBaseGroup;
  stageGift?: IShopBaseGroup;
  /** PurchaseConfig id to times bought. */
  purchase: Record<string, number>;
  chargeRewardClaimed: boolean;
  likeRewardClaimed: boolean;
  rateRewardClaimed: boolean;
  pass: IPass;

  abTest: ABTestResult;
  abTest2: ABTestResult;
  abTest3: ABTestResult;

  currentActivity: IActivity | null;
  /** So many saved days at most. */
  fastForwardCoinLimit?: number;
  focusSoloTimes: number;
  focusStreakDays: number;
  tag: Record<string, ITag>;
  /** Focus edition only. */
  trainingPlan?: ITrainingPlan;
}

export interface ICurrent {
  /** Part of the picture ("1" totem, "2" flag, "3" frame, "4" colour) to Avatar id. */
  avatar: Record<string, string>;
  /** Sound ids. */
  mainBgm: string;
  whiteNoise: string;
}

export interface ICardPack {
  drawCount: number;
  seriesDrawCount?: number;
  expiredAt?: number;
  leftDrawCount?: number;
}

export interface IGachaSetting {
  autoDismantle: boolean;
  /** Highest quality that is dismantled; the name is the client's. */
  quailtyLimit: string;
  advancedDismantle: boolean;
}

export enum TutorialQuestState {
  UNAVAILABLE = 0,
  PROCESSING = 1,
  ACHIEVED = 2,
  CLAIMED = 3,
}

export interface ITutorialQuest {
  questId: string;
  state: TutorialQuestState;
  /** Entry n - 1 counts condition n. */
  statistics: number[];
}

/** The collection book; presence is collected. */
export interface IBook {
  /** Wonders. */
  '1': Record<string, { claimed: boolean }>;
  /** Celebrities. */
  '2': Record<string, { level: number }>;
  /** House ids. */
  '3': Record<string, object>;
}

export interface IFaction {
  id: string;
  /** Within the level. */
  favor: number;
  favorLevel: number;
  shopItems?: Record<string, { purchased: number }>;
  /** Settlement ids found. */
  settlements?: Record<string, number>;
}

/** Villager looks: skins "A" to "C" and NPCOutfit ids. */
export interface INPCSkin {
  skin: Record<string, boolean>;
  suit: Record<string, { enable: boolean }>;
}

export interface IShopBaseGroup {
  items: Record<string, IShopItem>;
}

export interface IShopItem {
  purchased: number;
  /** ISO date-time, stage gifts only. */
  end?: string;
}

export interface IPass {
  /** ISO date-times, or milliseconds; the pass runs strictly between them. */
  startTime: string | number;
  endTime: string | number;
  point: number;
  activated: boolean;
  /** PassReward ids claimed on the free and on the paid track. */
  baseRewards: Record<string, boolean>;
  extraRewards: Record<string, boolean>;
  quests: Record<string, IPassQuest>;
  /** Used today. */
  refreshTimes: number;
}

export interface IPassQuest {
  /** A `PassQuestCondition`. */
  condition: string;
  goal: number;
  progress: number;
  claimed: boolean;
  rewards: IConsumable[];
}

export interface ITrainingPlan {
  /** Weeks in a row with the goal met. */
  streakWeek: number;
  /** "1", "2", ... for each day completed this week: 0, or when its reward was claimed. */
  rewards: Record<string, number>;
  /** Last purchase of the plan's pass, 0 for none. */
  activatedTime: number;
  /** Seconds. */
  todayFocused: number;
}

export type ActivityType = 'focusSolo' | 'focusPomodoro' | 'focusStopwatch' | 'focusSyncVeltari';
export type ActivityStatus = 'PROGRESS' | 'PROGRESS_REVIVE' | 'FAIL_CAN_REVIVE' | 'FAIL_CANNOT_REVIVE' | 'SUCCESS';

/** The running or just finished focus session. */
export interface IActivity {
  type: ActivityType;
  status: ActivityStatus;
  /** ISO date-time; of the current phase in a Pomodoro session. */
  start: string;
  /** When the whole session began, in milliseconds: names it through all its phases. Those of earlier releases have none. */
  since?: number;
  /** ISO date-time from which time runs on, with the seconds credited until then. */
  checkTime?: string;
  checkDuration?: number;
  /** Planned seconds of the session or phase, 0 for a stopwatch. */
  duration: number;
  easyMode: boolean;
  /** The device that began the stretch, or was the last to pause or go on: only there does leaving the app count. */
  keeper?: string;
  /** Since then, in milliseconds; one that has no end goes on. */
  pauses?: IPause[];
  /** Once it has succeeded: seconds of all its phases, and what they bring. */
  focused?: number;
  rewards?: IConsumable[];
  pomodoroStatus?: 'focus' | 'rest';
  /** Focus phases reached, from 1. */
  pomodoroCurrent?: number;
  pomodoroSettings?: IActivityPomodoroSettings;
}

export type IPause = [from: number, to?: number];

export interface IActivityPomodoroSettings {
  pomodoroCount: number;
  focusDuration: number;
  restDuration: number;
}

export interface ITag {
  name: string;
  color: string;
}
