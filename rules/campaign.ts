/**
 * The records of a campaign, as the server keeps and sends them.
 *
 * A field that the client keeps is emptied (null, 0, {}), never deleted: only cell timing, entries of maps and fields of
 * a campaign member may be optional. Ids are texts, numeric ones decimal.
 */

/** An amount of anything that can be owned, earned or paid. */
export interface IConsumable {
  type: string;
  id: string;
  value: number;
}

/** A stock: earning raises the one, spending the other. */
export interface IQuantity {
  gained: number;
  lost: number;
}
export type ICampaignMemberValue = IQuantity;

export enum CampaignType {
  SINGLE = 0,
  COOP = 1,
}

export interface ICampaign {
  _id: string;
  /** Shown to players and used to join. */
  shortId: string;
  stageId?: string;
  type: CampaignType;
  cultureLevel?: number;
  /** `CampaignSettingType` to option; the culture level is a number. Absent in the first campaign of a member. */
  setting?: Record<string, string | number>;
  /** Milliseconds. */
  createdAt: number;
  startDays: number;
  /** Age id. */
  age: string;
  ageQuest: (IQuest | null)[];
  /** Changes with every change of the roster. */
  opening: number;
  clear: boolean;
  /** Milliseconds, 0 until then. */
  clearedAt: number;
  map: Record<string, ICampaignMapCell>;
  mapRadius: number;
  /** Short id to member. */
  member: Record<string, ICampaignMember>;
  /** Earns like a member without being one: what those who have left had earned for the team. */
  systemMember?: ISystemMember;
  /** StageQuestGroup id to group. */
  quest: Record<string, IQuestBaseGroup>;
  wonder?: IWonder;
  /** Seconds, campaign clock; 0 for none. */
  timeJumpExpiredAt: number;
  /** CellBuff ids; present when environment buffs are switched on. */
  cellBuffList?: string[];
  /** GreatPersonSetBuff id to whether it is in force; present in team campaigns that have such buffs. */
  celebritySetBuff?: Record<string, boolean>;
  /** Quest group id to UTC milliseconds, 0 for none. */
  questClearForecast: Record<string, number>;
  /** Output waits on the cells until it is collected by hand. */
  manualCollect: boolean;
  /** Focus edition: the time that has counted for the campaign, when it was last advanced, and how fast it runs. */
  processTime?: number;
  checkTime?: number;
  timeLapseRate?: number;
}

export interface ICampaignMapCell extends ICellTimes {
  /** "row-column" */
  id: string;
  /** Ground id. */
  ground: string;
  /** Cell row id. */
  cell: string;
  ownerId: string | null;
  building: IBuilding | null;
  /** The wonder's centre cell, on its other cells only. */
  group?: string;
  fog: boolean;
  influenceOn: string[];
  influencedBy: string[];
  /** CellBuff id to the cells that the buff reaches and comes from. */
  cellBuff: Record<string, ICellBuff>;
  /** LandBuff ids. */
  landBuff: string[];
  /** What the claim yielded: Material ids. */
  claimMaterial: string[];
  cacheDevelopment: number;
  cachePopulation: number;
  cacheMaterial: Record<string, number>;
}

/** In milliseconds on the owner's clock. Absent while they do not apply. */
export interface ICellTimes {
  claimIndex?: number;
  claimCheckTime?: number;
  claimEndTime?: number;
  buildCheckTime?: number;
  buildEndTime?: number;
  /** Short id to the time at which that member marked the land. */
  preClaimTimestamp?: Record<string, number>;
  preBuildTimestamp?: number;
}

export interface ICellBuff {
  influenceOn: string[];
  influencedBy: string[];
}

/** A building card, in the bag or on a cell (both copies are kept alike). */
export interface IBuilding {
  id: string;
  /** House id. */
  configId: string;
  /** From 0. */
  star: number;
  /** From 1. */
  level: number;
  locked: boolean;
  flip: boolean;
  attributes: ICampaignAttribute[];
  /** Absent in the bag. */
  cellId?: string;
}

export interface ICampaignMember {
  shortId: string;
  name: string;
  /** Avatar type to part. */
  avatar: Record<string, string>;
  cultureLevel: number;
  /** Milliseconds. */
  joinedAt: number;
  /** Milliseconds; focus edition: `joinedAt` + `processTime` is the member's clock. */
  processTime: number;
  /** 1 to 6, unique in the campaign. */
  color: number;
  /** Lands claimed. */
  landProgress: number;
  camp: ICampaignCamp;
  trade?: ICampaignTrade;

  development: ICampaignMemberValue;
  population: ICampaignMemberValue;
  production?: ICampaignMemberValue;
  /** Material id to stock. */
  material: Record<string, ICampaignMemberValue>;
  happiness: number;
  happinessFloat: number;
  populationLimit: number;
  populationOccupy?: number;
  productionLimit?: number;
  productionEnable: boolean;
  populationBuffId?: string;
  happinessBuffId?: string;
  productivityBuffId?: string;
  cellBuffList?: Record<string, string[]>;

  developmentEarnRate: ICampaignMemberCellEarnRate[];
  populationEarnRate: ICampaignMemberCellEarnRate[];
  materialEarnRate: IMaterialEarnRate[];
  /** What the whole town makes and uses up; present while production is on. */
  productionEarnRate?: ICampaignMemberCellEarnRate;
  /** Cell ids. */
  claimQueue: string[];
  buildQueue: string[];
  claimTimeAttributes: ICampaignAttribute[];
  buildTimeAttributes: ICampaignAttribute[];
  specialAttributes: ICampaignAttribute[];

  celebrity?: ICampaignCelebrity;
  npcQuest?: INPCQuestGroup;
  event?: ICampaignMemberEvents;
  /** Rune id to rune. */
  rune?: Record<string, ICampaignRune>;
  /** Cell id to ruin. */
  remains?: Record<string, ICampaignRemains>;
  /** Quest group id, once its reward is claimed. */
  questReward: Record<string, boolean>;
  /** HouseSet id to the set as far as it is built. */
  buildingSet?: Record<string, ICampaignBuildingSet>;
  /** Present while a low stage earns less: the factor. */
  stageEarningRate?: number;
  /** `duration` in seconds: what came in while the player was away, until he has read of it. */
  offlineEarning?: ICampaignEarning;
  /** `duration` in milliseconds: time jumps of team mates, likewise. */
  timeJumpEarning?: ICampaignEarning;
  /** Whose they are. */
  helpedBy?: string[];
}

export type ISystemMember = Pick<
  ICampaignMember,
  'development' | 'population' | 'populationLimit' | 'developmentEarnRate' | 'populationEarnRate'
>;

export interface ICampaignCamp {
  /** From 1. */
  level: number;
  cellId: string;
  attributes: ICampaignAttribute[];
  popAttributes: ICampaignAttribute[];
}

/** `valuePerTick` every `interval` seconds; `checkTime` (seconds) is the end of the last tick that was counted. */
export interface ICampaignMemberCellEarnRate {
  cellId: string;
  valuePerTick: number;
  interval: number;
  checkTime: number;
}

export interface IMaterialEarnRate extends ICampaignMemberCellEarnRate {
  /** The Attribute row that names what is made, and of what. */
  attributeId: string;
  /** Seconds; set while the output is paused. */
  pauseTime?: number;
}

export interface ICampaignAttribute {
  /** `AttributeType` */
  type: string;
  attributeId: string;
  value: number;
  /** The cell that it comes from. */
  sourceId?: string;
}

export interface ICampaignEarning {
  /** When it was noted, in milliseconds: its name. */
  at: number;
  duration: number;
  rewards: IConsumable[];
}

export interface ICampaignCelebrity {
  /** The activated celebrity's id. */
  group: Record<string, boolean>;
  /** Milliseconds, campaign clock. */
  replaceCoolDownTime: number;
}

export interface INPCQuestGroup {
  /** Slot ("0", "1", ...) to request. */
  quest: Record<string, INPCQuest>;
  /** ISO date-time on the campaign clock; absent until the requests open. */
  refresh?: string;
  refreshTimes: number;
}

export interface INPCQuest {
  id: string;
  resIndex: number;
  rewards: IConsumable[];
  materials: IConsumable[];
  claimed: boolean;
}

export interface ICampaignMemberEvents {
  events: ICampaignEvent[];
  /** Seconds, campaign clock. */
  nextTriggerAt: number;
}

/** What a visitor offers. */
export enum CampaignEventType {
  /** One of several things. */
  ALTERNATIVE = '1',
  /** All of them, for a video. */
  WHOLE = '2',
  /** Whatever the picked chest holds. */
  DRAW = '3',
  FREE = '4',
}

export interface ICampaignEvent {
  id: string;
  /** Seconds, campaign clock. */
  expiredAt: number;
  infoIndex: number;
  rewards: IConsumable[];
}

export interface ICampaignRune {
  level: number;
}

export interface ICampaignRemains {
  /** Rune ids on offer. */
  options: string[];
  /** Re-rolls used. */
  refresh: number;
  claimed: boolean;
}

export interface ICampaignBuildingSet {
  attributes: ICampaignAttribute[];
  /** House ids of the set that are built. */
  building: Record<string, boolean>;
}

export interface IQuest {
  progress: number;
  goal: number;
}

export interface IQuestBaseGroup {
  /** StageQuest id to quest. */
  quests: Record<string, IQuest>;
  rewards?: IConsumable[];
}

export interface IWonder {
  wonderId: string;
  /** The centre cell. */
  cellId: string;
  /** WonderStage id, "0" once complete. */
  stageId: string;
  point: number;
  /** Milliseconds. */
  stageStartTime: number;
  /** Donation index ("0", "1", ...) to donation. */
  exchange: Record<string, IWonderExchange>;
  /** WonderStage id to what its contributors get. */
  rank: Record<string, IWonderRank>;
  /** Short id to altar. */
  altar: Record<string, IWonderAltar>;
}

export interface IWonderExchange {
  type: string;
  id: string;
  /** Amount that one donation takes. */
  base: number;
  /** Most donations, 0 for no limit. */
  limit: number;
  /** Donations so far, by all members. */
  value: number;
}

export interface IWonderRank {
  member: Record<string, { rewards?: IConsumable[]; claimed?: boolean }>;
}

export interface IWonderAltar {
  spinTimes: number;
  materials: { id: string; value: number }[];
}

export interface ICampaignTrade {
  caravansaryId: string;
  scout: Record<string, ICampaignScout>;
  settlement: Record<string, ICampaignSettlement>;
  /** Seconds, campaign clock. */
  refreshAt: number;
  leftTimes: number;
  coordinate: [number, number];
}

export interface ICampaignScout {
  unlocked: boolean;
  /** Milliseconds, campaign clock; 0 at home. */
  completeAt: number;
  dispatchPrice: number;
}

export interface ICampaignSettlement {
  exploredAt: number;
  sellList: ICampaignSettlementItem[];
  recycleList: ICampaignSettlementItem[];
}

export interface ICampaignSettlementItem extends IConsumable {
  price: number;
  historyPrice: number[];
  exchanged: boolean;
}

/** What a scout brought home: a city, or some goods. */
export interface ITradeExploreResult {
  settlementId?: string;
  rewards?: IConsumable[];
}

/** What the server does for a member whose focus time comes in. */
export interface IAutoStrategy {
  claim: { type: string };
  /** `data`: of the buildings to build first. */
  build: { type: string; data: [type: string, quality: string] };
}
