import type { Row } from '../../content/tables/read';
import { AttributeType, getLevelAttribute } from '../../rules/attribute';
import type { IBuilding, ICampaignAttribute } from '../../rules/campaign';
import { getMaxLevel, getStarUpRequirement } from '../../rules/card';
import { ItemQuality } from '../../rules/items';
import { ConfigName } from '../core/ConfigName';
import { GameContext } from '../core/GameContext';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { ObjectUtil } from '../toolkit/ObjectUtil';
import { tables } from './rulebook';

/** What a card is made of: the server's record, or a House id alone for the preview of a card not owned. */
export type BuildingRecord = Partial<IBuilding> & Pick<IBuilding, 'configId'>;

export interface BaseAttribute {
  id: string;
  value: number;
  /** Seconds; only of what is earned tick by tick. */
  interval?: number;
}

const NOBODY = { landProgress: 0, specialAttributes: [] };

/** A building card: in the bag, on the map, or only shown. */
export class BuildingModel {
  readonly id?: string;
  readonly configId: string;
  readonly star: number;
  readonly locked: boolean;
  /** None in the bag. */
  readonly cellId?: string;
  readonly level: number;
  readonly flip: boolean;
  readonly attributes: readonly ICampaignAttribute[];
  config?: Row<'House'>;

  static build(record: BuildingRecord | null | undefined): BuildingModel | null {
    return record ? new BuildingModel(record) : null;
  }

  constructor({ id, configId, star = 0, locked = false, cellId, level, flip = false, attributes }: BuildingRecord) {
    this.id = id;
    this.configId = configId;
    this.star = star;
    this.locked = locked;
    this.cellId = cellId;
    this.level = level || 1;
    this.flip = flip;
    this.attributes = attributes ?? [];
    this.readRow();
  }

  /** What the patch does not name stays. */
  updateModel(patch: Partial<IBuilding> | null | undefined) {
    if (!patch) return;
    ObjectUtil.extend(this, { ...patch, level: (patch.level ?? this.level) || 1 });
    this.readRow();
  }
  private readRow() {
    this.config = vlt.config.get(ConfigName.House, this.configId);
  }

  get isValid() {
    return this.config !== undefined;
  }
  /** Owned, no preview. */
  get isInstance() {
    return this.id !== undefined;
  }
  get inUse() {
    return Boolean(this.cellId);
  }
  get baseId() {
    return this.config?.BaseID;
  }
  get type() {
    return this.config?.Type;
  }
  get age() {
    return this.config?.Age;
  }
  get quality() {
    return this.config?.Quality;
  }
  get icon() {
    return this.config?.ResourceName;
  }
  get maxStarLevel() {
    return this.config?.MaxStarLevel;
  }
  get name() {
    return this.config ? i18n.t(`Building.name.${this.config.Name}`) : '';
  }
  get desc() {
    return this.config ? i18n.t(`Building.desc.${this.config.Desc}`) : '';
  }

  /** The card's own attributes at its level, all or those of one type. */
  getBaseAttribute(type?: string): BaseAttribute[] {
    return this.getAttributeRows(type).map((row) => ({ id: row.AttributeID, ...getLevelAttribute(row, this.level) }));
  }
  private getAttributeRows(type?: string) {
    const rows = this.config?.BaseAttributeID.flatMap((id) => vlt.config.get(ConfigName.Attribute, id) ?? []) ?? [];
    return type === undefined ? rows : rows.filter((row) => row.Type === type);
  }

  /** With its stars, for this player. */
  getMaxLevel(): number {
    return getMaxLevel(this.star, GameContext.getCampaign()?.oneself ?? NOBODY, tables);
  }
  reachMaxLevel() {
    return this.level >= this.getMaxLevel();
  }
  reachMaxStarLevel() {
    return this.star >= (this.maxStarLevel ?? 0);
  }
  reachFullMax() {
    return this.reachMaxLevel() && this.reachMaxStarLevel();
  }
  /** Levels left without another star. */
  getCurStarUpgradeLevel() {
    return this.getMaxLevel() - this.level;
  }
  /** Of the next star. */
  getStarUpRequirementConfig() {
    return getStarUpRequirement(this, tables);
  }

  getTypeIcon() {
    return vlt.config.get(ConfigName.HouseType, this.type)?.IconName;
  }
  getAgeConfig() {
    return vlt.config.get(ConfigName.Age, this.age);
  }
  getAgeIcon() {
    return this.getAgeConfig()?.IconName;
  }

  getPopulationDemandValue(): number {
    return vlt.config.get(ConfigName.Attribute, this.config?.PopulationDemand)?.BaseValue ?? 0;
  }
  /** Material ids. */
  getProductMaterials(): string[] {
    return this.getAttributeRows(AttributeType.MATERIAL_RATE).flatMap((row) => row.ParameterA?.[0] ?? []);
  }
  /** A second. */
  getDevelopmentRate() {
    return this.getRate(AttributeType.DEVELOPMENT_RATE);
  }
  getPopulationRate() {
    return this.getRate(AttributeType.POPULATION_RATE);
  }
  getPopulationLimitValue() {
    return this.getBaseAttribute(AttributeType.POPULATION_LIMIT)[0]?.value ?? 0;
  }
  getHappinessValue() {
    return this.getBaseAttribute(AttributeType.HAPPINESS)[0]?.value ?? 0;
  }
  private getRate(type: string) {
    const [first] = this.getBaseAttribute(type);
    return first?.interval ? first.value / first.interval : 0;
  }

  showHighlight() {
    return this.quality === ItemQuality.Gold;
  }
  showSceneEffect() {
    return this.quality === ItemQuality.Purple || this.quality === ItemQuality.Gold;
  }

  isPreBuild() {
    return Boolean(this.getCell()?.preBuildTimestamp);
  }
  isInBuild() {
    return Boolean(this.getCell()?.buildEndTime);
  }
  isBuilt() {
    return this.getCell() !== undefined && !this.isPreBuild() && !this.isInBuild();
  }
  private getCell() {
    return this.cellId ? GameContext.getCampaign()?.getCellModel(this.cellId) : undefined;
  }
}
