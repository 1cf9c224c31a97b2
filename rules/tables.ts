import type { IConfigCampaign } from './config';

/**
 * What the rules read of the design tables, and all that is the same for everybody: the rulebook.
 * `get` takes a row's id; rows come in ascending order of their ids.
 */
export type Tables = { readonly [Name in keyof Rows]: Table<Rows[Name]> };
export interface Table<Row> {
  get(id: string): Row | undefined;
  values(): Iterable<Row>;
}

export type Edition = 'game' | 'focus';

/**
 * Where the focus edition has something of its own, `X_F` beside `X`, it finds that as `X`: the columns of a row, and
 * whole tables by their names.
 */
export function forFocus<Fields extends object>(fields: Fields): Fields {
  const own = Object.entries(fields).filter(([name, value]) => name.endsWith('_F') && value !== undefined);
  if (own.length === 0) return fields;
  return { ...fields, ...Object.fromEntries(own.map(([name, value]) => [name.slice(0, -2), value])) };
}

export interface Rulebook {
  tables: Tables;
  edition: Edition;
  config: IConfigCampaign;
}

type Texts = readonly string[];
type Numbers = readonly number[];

interface Rows {
  Age: { AgeID: string; RearAgeID?: string; AttributeID?: Texts };
  Attribute: AttributeRow;
  Cell: CellRow;
  CellBuff: { CellBuffID: string; CellType: string; EffectiveRadius: number; AttributeID?: Texts };
  CellType: {
    CellType: string;
    /** Its part of the land that can be claimed. */
    Share?: number;
    RewardProbability?: Numbers;
    RewardType?: Texts;
    RewardID?: Texts;
    RewardNumMIN?: Numbers;
    RewardNumMAX?: Numbers;
  };
  CollectionProgress: { CollectionProgressID: string; RearCollectionProgressID: string; AttributeID?: Texts };
  Collection: { CollectionID: string; CollectionItemIDs: Texts; CollectionProgressID: Texts };
  Faction: { FactionID: string; SettlementID: Texts; AttributeID?: Texts; DiplomaticFavor: Numbers };
  GreatPerson: GreatPersonRow;
  GreatPersonAttributeBundle: {
    GreatPersonAttributeBundleID: string;
    BaseAttributeID: Texts;
    AdditionalAttributeID?: Texts;
  };
  GreatPersonSetBuff: {
    GreatPersonSetBuffID: string;
    Weight?: number;
    EffectiveConditionType: string;
    EffectiveConditionParameter: number;
    AttributeID?: Texts;
  };
  GreatPersonUpgradeCost: {
    GreatPersonUpgradeCostID: string;
    UpgradeCostType: Texts;
    UpgradeCostID: Texts;
    UpgradeCostNum: Numbers;
  };
  Ground: { GroundID: string; GroundType: string };
  HappinessBuff: { HappinessBuffID: string; HappinessBuffCondition: Numbers; AttributeID?: Texts };
  House: HouseRow;
  PassReward: {
    PassRewardID: string;
    RewardCondition: number;
    BaseRewardType: string;
    BaseRewardID: string;
    BaseRewardNum: number;
    SeniorRewardType: Texts;
    SeniorRewardID: Texts;
    SeniorRewardNum: Numbers;
  };
  HouseLevel: { HouseLevel: string; UpgradePrice: number };
  HouseQuality: {
    HouseQuality: string;
    HouseStarUpRequirementID: Texts;
    DeconstructBaseRewardType: Texts;
    DeconstructBaseRewardID: Texts;
    DeconstructBaseRewardNum: Numbers;
    /** In ten-thousandths. */
    DeconstructExtraRewardProbability: Numbers;
    DeconstructExtraRewardType: Texts;
    DeconstructExtraRewardID: Texts;
    DeconstructExtraRewardNumMIN: Numbers;
    DeconstructExtraRewardNumMAX: Numbers;
  };
  HouseSet: { HouseSetID: string; HouseID: Texts; EffectiveCondition: Numbers; AttributeID: Texts };
  HouseStarLevel: { HouseStarLevel: string; MaxLevel: number };
  HouseStarUpRequirement: {
    HouseStarUpRequirementID: string;
    StarUpConditionType: string;
    StarUpConditionParameter?: number;
    StarUpCostType?: Texts;
    StarUpCostID?: Texts;
    StarUpCostNum?: Numbers;
  };
  LandBuff: { LandBuffID: string; AttributeID?: Texts };
  LandProgress: LandProgressRow;
  Milestone: {
    MilestoneID: string;
    RearMilestoneID: string;
    UnlockCondition: number;
    AttributeType?: Texts;
  };
  PopulationBuff: { PopulationBuffID: string; PopulationBuffCondition: Numbers; AttributeID?: Texts };
  ProductivityBuff: { ProductivityBuffID: string; ProductivityBuffCondition: Numbers; AttributeID?: Texts };
  Rune: RuneRow;
  Stage: {
    StageID: string;
    RearStageID: string;
    CivilizationLevel: number;
    StageQuestGroupID?: Texts;
    StageQuestID?: Texts;
  };
  StageQuest: {
    StageQuestID: string;
    ObjectiveType: string;
    ObjectiveParameterA?: Numbers;
    ObjectiveParameterB?: Numbers;
    AgeEvolve?: string;
    AgeEvolveCivilizationLevel?: number;
  };
  StageSetting: {
    StageSettingID: string;
    Type: string;
    ParameterA?: Texts;
    /** Map sizes: plots and ruins. */
    ParameterB?: Numbers;
    ParameterC?: Numbers;
  };
  TimeJump: { TimeJumpTimes: string; Price: Numbers; AttributeID?: Texts };
  TownHall: { TownHallLevel: string; BaseAttributeID: Texts; PopulationDemand?: string; UpgradeCostID?: Texts };
  Wonder: { WonderID: string; UnlockItemID: Texts; UnlockItemNum: Numbers };
  WonderStage: WonderStageRow;
  Zone: {
    ZoneID: string;
    GroundType: string;
    /** Percent of a mixed map. */
    GroundDistributionMin: number;
    GroundDistributionMax: number;
    /** Cells of a patch. */
    GroundContinuityMin: number;
    GroundContinuityMax: number;
  };
}

export interface AttributeRow {
  AttributeID: string;
  /** `AttributeType` */
  Type: string;
  BaseValue: number;
  BaseValueLevelCoefficient?: number;
  /** Seconds. */
  IntervalTime?: number;
  IntervalTimeLevelCoefficient?: number;
  ParameterA?: Texts;
  ParameterB?: Texts;
  ParameterC?: Numbers;
  EffectiveConditionType?: string;
  EffectiveConditionParameter?: Texts;
}

export interface CellRow {
  CellID: string;
  Type: string;
  /** Kinds of ground on which it lies. */
  GroundType: Texts;
  CellResourceName: string;
  Height: number;
  /** Weight among all that may lie in the same place. */
  Probability: number;
  /** How often its look may lie on one map, and the smallest map that has room for it. */
  LoopTimesLimit?: number;
  MapRadiusMin?: number;
}

export interface GreatPersonRow {
  GreatPersonID: string;
  Type: string;
  Quality: string;
  Sex?: string;
  MaxLevel?: number;
  /** Prices: of the invitation, then of each step up. */
  UpgradeCostID?: Texts;
  AttributeBundleID?: Texts;
}

export interface HouseRow {
  HouseID: string;
  BaseID: string;
  Type: string;
  Age: string;
  Quality: string;
  MaxStarLevel: number;
  UpgradePriceCoefficient?: number;
  PopulationDemand?: string;
  BaseAttributeID: Texts;
  StarAttributeID?: Texts;
  StarAttributeNeedStar?: Numbers;
  StarAttributeNeedLevel?: Numbers;
  HouseSetID?: Texts;
}

export interface LandProgressRow {
  LandProgressID: string;
  HouseUpgradePriceCoefficient: Numbers;
  ReclaimPrice: Numbers;
  ReclaimTime: Numbers;
  HouseBuildingTime: Numbers;
}

export interface WonderStageRow {
  WonderStageID: string;
  RearStageID: string;
  WonderID?: Texts;
  /** Points, and seconds since the stage began. */
  EvolveCondition: Numbers;
  DPExchangeRate: number;
  DonationNum: number;
  MaterialID: Texts;
  MaterialExchangeRate: Numbers;
  MaterialLimit: Numbers;
  RewardType: Texts;
  RewardID: Texts;
  RewardNumMIN: Numbers;
  RewardNumMAX: Numbers;
  AltarSpinNum: number;
  /** How many materials an offering asks for. */
  SpinMaterialLimit: number;
  SpinMaterialID: Texts;
  SpinMaterialNumMIN: Numbers;
  SpinMaterialNumMAX: Numbers;
}

export interface RuneRow {
  RuneID: string;
  MaxLevel: number;
  CivilizationLevel?: number;
  Weight?: number;
  MutexRuneID?: Texts;
  AttributeID?: Texts;
}
