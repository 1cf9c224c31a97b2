import type { Row } from '../../content/tables/read';
import { AttributeType } from '../../rules/attribute';
import * as rules from '../../rules/card';
import { UpgradeCondition } from '../../rules/card';
import { CampaignResource } from '../../rules/items';
import { MilestoneAttribute } from '../../rules/milestone';
import { BuildingModel, type BuildingRecord } from '../campaign/BuildingModel';
import { CampaignCacheController } from '../campaign/CampaignCacheController';
import { CampaignManager } from '../campaign/CampaignManager';
import { MilestoneController } from '../campaign/milestones/MilestoneController';
import { tables } from '../campaign/rulebook';
import { ApiMethods } from '../core/ApiMethods';
import { ConfigName } from '../core/ConfigName';
import { EventName, type Refreshed } from '../core/EventName';
import { features } from '../core/Features';
import { GameContext } from '../core/GameContext';
import { BookCategory } from '../core/MemberModel';
import { NetManager } from '../core/NetManager';
import { AwaitTo } from '../framework/AwaitTo';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { CurrencyController } from '../toolkit/CurrencyController';
import { ItemController } from '../toolkit/ItemController';
import { hasEnough } from '../toolkit/items/needs';
import type { BuildingItemViewModel } from './BuildingItemView';
import { getBuildingEnvAttributes, getBuildingEnvInfo, getBuildingLandBuffs } from './cardBuffs';

export enum BuildingUpgradeOption {
  ONE = '1',
  /** Five levels. */
  MULTIPLE = '2',
  /** To the limit that the card's stars set. */
  MAX = '3',
}
const MULTIPLE_LEVELS = 5;

const { CAMPAIGN_CELL_CONSTRUCT, CAMPAIGN_CELL_UPDATE, CAMPAIGN_CELL_DESTROY } = EventName;
const show = CampaignCacheController.syncUpdateCacheCellModel;
const cards = () => Object.values(GameContext.getMember()?.building ?? {});

/** Building cards: what can be done with them, and the requests that do it. Prices and limits stand in the rules. */
export class BuildingController {
  /** A level or a star was gained while the card's page is open: the map celebrates when it closes. */
  static buildingUpgraded = false;

  static init() {
    vlt.event.offs(BuildingController);
    vlt.event.on(EventName.ResDataRefreshBook, BuildingController.onBuildingCollectionUpdate, BuildingController);
  }
  /** A new kind of card may complete a step of the collection. */
  static onBuildingCollectionUpdate(_name: string, { data }: Refreshed) {
    const hasNewCard = typeof data === 'object' && data !== null && BookCategory.BUILDING in data;
    if (!hasNewCard || CampaignManager.DisableRefresh) return;
    const body = { refreshBuildingCollection: true };
    AwaitTo.wait(NetManager.request(ApiMethods.CampaignRefresh, body, undefined, false), true, 'the collection');
  }

  // Requests. The focus edition's map shows at once what the player himself has done.
  static async constructBuilding(cellId: string, buildingId: string, flip: boolean) {
    const answer = await NetManager.request(ApiMethods.CampaignBuildingConstruct, { cellId, buildingId, flip });
    show(cellId, answer.isSuccess ? CAMPAIGN_CELL_CONSTRUCT : CAMPAIGN_CELL_UPDATE);
    return answer;
  }
  static async completeBuild(cellId: string) {
    const answer = await NetManager.request(ApiMethods.CampaignBuildingCompleteBuild, { cellId });
    if (answer.isSuccess) features.TrackingManager.gemSpentSkipWaitingConstructBuilding();
    return answer;
  }
  static async cancelConstructBuilding(buildingId: string, cellId: string) {
    const answer = await NetManager.request(ApiMethods.CampaignBuildingCancelConstruct, { buildingId });
    show(cellId, CAMPAIGN_CELL_UPDATE);
    return answer;
  }
  static async upgradeBuilding(buildingId: string, cellId: string | undefined, upLevel = 1) {
    const body = { buildingId, cellId, upLevel };
    const answer = await NetManager.requestInPassing(ApiMethods.CampaignBuildingLevel, body);
    show(cellId, CAMPAIGN_CELL_UPDATE);
    return answer;
  }
  /** `uuids`: the cards that are used up. */
  static async starUpBuilding(buildingId: string, uuids: readonly string[], cellId?: string) {
    const answer = await NetManager.request(ApiMethods.CampaignBuildingStar, { buildingId, uuids });
    show(cellId, CAMPAIGN_CELL_UPDATE);
    return answer;
  }
  static setLockBuilding(buildingId: string, locked: boolean) {
    return NetManager.request(ApiMethods.CampaignBuildingSetLock, { buildingId, locked });
  }
  static async flipBuilding(cellId: string) {
    const answer = await NetManager.request(ApiMethods.CampaignBuildingFlip, { cellId });
    show(cellId, CAMPAIGN_CELL_UPDATE);
    return answer;
  }
  static async destroyBuilding(cellId: string) {
    const answer = await NetManager.request(ApiMethods.CampaignBuildingDestroy, { cellId });
    show(cellId, answer.isSuccess ? CAMPAIGN_CELL_DESTROY : CAMPAIGN_CELL_UPDATE);
    return answer;
  }
  /** One that nobody owns. */
  static destroySystemBuilding(cellId: string) {
    return NetManager.request(ApiMethods.CampaignBuildingDestroySystem, { cellId });
  }
  static upgradeBag() {
    return NetManager.request(ApiMethods.CampaignBuildingUpgradeBag);
  }
  static dismantle(uuids: readonly string[], advanced: boolean) {
    return NetManager.request(ApiMethods.CampaignBuildingDismantle, { uuids, advanced });
  }

  // Levels
  static getUpgradePrice(configId: string, level: number, count = 1): number {
    const own = GameContext.getCampaign()?.oneself;
    return own ? rules.getUpgradePrice(configId, level, count, own, tables) : 0;
  }
  /** How many of the next levels the player can pay now. */
  static getAvailableUpgradeLevel(building: BuildingModel, count: number): number {
    const campaign = GameContext.getCampaign();
    if (!campaign) return 0;
    return rules.getAvailableUpgradeLevel(building, count, campaign.developmentValue, campaign.oneself, tables);
  }
  static getMaxLevel(star: number): number {
    const own = GameContext.getCampaign()?.oneself;
    return own ? rules.getMaxLevel(star, own, tables) : 1;
  }
  static getUpgradeOptionList(building: BuildingModel): BuildingUpgradeOption[] {
    const { ONE, MULTIPLE, MAX } = BuildingUpgradeOption;
    return building.getCurStarUpgradeLevel() >= MULTIPLE_LEVELS ? [ONE, MULTIPLE, MAX] : [ONE, MAX];
  }
  static getUpgradeOptionValue(option: BuildingUpgradeOption, building: BuildingModel): number {
    if (option === BuildingUpgradeOption.MAX) return Math.max(1, building.getCurStarUpgradeLevel());
    return option === BuildingUpgradeOption.MULTIPLE ? MULTIPLE_LEVELS : 1;
  }
  static canBuildingLevelUp(building: BuildingModel): boolean {
    if (building.reachMaxLevel()) return false;
    const price = BuildingController.getUpgradePrice(building.configId, building.level);
    return CurrencyController.affordCampaignRes(CampaignResource.Development, price);
  }

  // Stars
  static canBuildingStarUp(building: BuildingModel): boolean {
    if (!MilestoneController.isAttributeActive(MilestoneAttribute.BuildingStarUpgrade)) return false;
    const row = building.getStarUpRequirementConfig();
    if (!row || building.reachMaxStarLevel()) return false;
    const { StarUpConditionType: condition, StarUpConditionParameter: needed = 0 } = row;
    if (condition === UpgradeCondition.RESOURCES) {
      const costs = ItemController.parseItemModels(row.StarUpCostType, row.StarUpCostID, row.StarUpCostNum);
      return hasEnough(costs);
    }
    const fitting = cards().filter(
      (card) =>
        card.id !== building.id &&
        !card.locked &&
        !card.cellId &&
        rules.isStarUpMaterial(condition, building, card, tables),
    );
    return fitting.length >= Math.max(1, needed);
  }

  // Cards
  /** No room for so many more. Those on the map count. */
  static isBuildingBagFull(count = 1): boolean {
    const member = GameContext.getMember();
    return member !== undefined && member.getBuildingCount() + count > member.buildingBagLimit;
  }
  static refuseForRoom() {
    GameContext.showTips(i18n.t('Building.tip.bagFull'));
  }
  /** The next places to be bought; nothing when the bag is as large as it gets. */
  static getNextPlaces(): Row<'BagSlot'> | undefined {
    const next = 1 + (GameContext.getMember()?.buildingBagLevel ?? 0);
    return vlt.config.get(ConfigName.BagSlot, String(next));
  }
  static canEnlargeBag(): boolean {
    return BuildingController.getNextPlaces() !== undefined;
  }
  static hasAvailableBuildingCard(): boolean {
    return cards().some(({ cellId }) => !cellId);
  }
  /** Takes over what an answer has changed. */
  static refreshBuildingModel(building: BuildingModel) {
    const record = GameContext.getMember()?.building[building.id ?? ''];
    if (record) building.updateModel({ ...record, cellId: record.cellId });
  }
  static generateBuildingItemVM(record: BuildingRecord | null | undefined): BuildingItemViewModel | null {
    const building = BuildingModel.build(record);
    return building?.isValid ? { building } : null;
  }
  /** What the cards that are not on the map would produce. */
  static getOwnBuildingProductMaterials(): Row<'Material'>[] {
    const made = new Set(
      cards()
        .filter(({ cellId }) => !cellId)
        .flatMap(({ configId }) => vlt.config.get(ConfigName.House, configId)?.BaseAttributeID ?? [])
        .map((id) => vlt.config.get(ConfigName.Attribute, id))
        .flatMap((row) => (row?.Type === AttributeType.MATERIAL_RATE && row.ParameterA?.[0]) || []),
    );
    const rows = [...made].flatMap((id) => vlt.config.get(ConfigName.Material, id) ?? []);
    return rows.sort((a, b) => a.Priority - b.Priority);
  }

  static getBuildingLandBuffs = getBuildingLandBuffs;
  static getBuildingEnvAttributes = getBuildingEnvAttributes;
  static getBuildingEnvInfo = getBuildingEnvInfo;
}
