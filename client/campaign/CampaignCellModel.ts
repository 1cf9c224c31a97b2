import type { Row } from '../../content/tables/read';
import type { ICampaignMapCell } from '../../rules/campaign';
import {
  CellCategory,
  CellType,
  getCellCategory,
  getCellState,
  getCellTimes,
  getCellType,
  getEmptyCaches,
  getEmptyLand,
  isBuilt,
  isEnvBuffActive,
  isOperateCell,
} from '../../rules/cell';
import { AppContext } from '../core/AppContext';
import { ConfigName } from '../core/ConfigName';
import { EventName } from '../core/EventName';
import { GameContext } from '../core/GameContext';
import type { EventKey } from '../framework/EventManager';
import { vlt } from '../framework/vlt';
import { ObjectUtil } from '../toolkit/ObjectUtil';
import { ResPath } from '../toolkit/ResPath';
import { AttributeController } from './AttributeController';
import { BuildingModel } from './BuildingModel';
import { describeBuffs } from './cellBuffs';
import { checkCacheCellModelUpdate } from './heldBackCells';
import { tables } from './rulebook';

/** What a change of a cell is called; none when nobody needs to hear of it. */
type News = EventKey<string> | undefined;

/** A record may lack what is empty anyway. */
export type CellRecord = Partial<ICampaignMapCell> & Pick<ICampaignMapCell, 'id' | 'ground' | 'cell'>;

/** The rest of the record has another name here, or a model of its own. */
type Fields = Omit<ICampaignMapCell, 'ground' | 'cell' | 'building'>;
const CellFields = class {} as new () => Fields;

/** A cell of the map: its land, whose it is, what stands and waits on it. */
export class CampaignCellModel extends CellFields {
  groundId: string;
  /** Cell row id. */
  cellId: string;
  building: BuildingModel | null;

  groundConfig?: Row<'Ground'>;
  cellConfig?: Row<'Cell'>;
  cellTypeConfig?: Row<'CellType'>;

  constructor({ ground, cell, building, ...fields }: CellRecord) {
    super();
    Object.assign(this, getEmptyLand(), { fog: false }, fields);
    this.groundId = ground;
    this.cellId = cell;
    this.building = BuildingModel.build(building);
    this.readRows();
  }

  private readRows() {
    this.groundConfig = vlt.config.get(ConfigName.Ground, this.groundId);
    this.cellConfig = vlt.config.get(ConfigName.Cell, this.cellId);
    this.cellTypeConfig = vlt.config.get(ConfigName.CellType, this.cellConfig?.Type);
  }

  private get land() {
    return { cell: this.cellId, ownerId: this.ownerId };
  }
  /** Cleared land has none any more. */
  get cellType(): string {
    return getCellType(this.land, tables);
  }
  get cellCategory(): CellCategory {
    return getCellCategory(this.land, tables);
  }
  /** As the signed-in player sees it. */
  get state() {
    return getCellState(this, GameContext.getMember()?.shortId ?? '');
  }
  get height() {
    return this.cellConfig?.Height ?? 0;
  }
  /** A finished one. */
  get hasBuilding() {
    return isBuilt(this);
  }
  get isWonderCenter() {
    return this.cellType === CellType.Wonder && !this.group;
  }
  /** Its land still helps its surroundings. */
  get isEnvBuffActive() {
    return isEnvBuffActive(this);
  }
  get isAnimalCell() {
    return !this.building && this.cellType === CellType.Animal;
  }
  get buildingFlip() {
    return this.building?.flip ?? false;
  }

  /** In the terrain folder. */
  get ground(): string | undefined {
    if (this.isFreeBirthplace) return this.cellConfig?.CellParameterA?.[0];
    if (this.isLowTerrain) return this.cellConfig?.CellResourceName;
    return this.groundConfig?.GroundResourceName;
  }
  /** In the folder of `contentResPath`; none where nothing stands. */
  get content(): string | undefined {
    if (this.cellConfig?.Type === CellType.Birthplace) return this.getBirthplaceIcon();
    if (this.isLowTerrain) return undefined;
    if (this.cellCategory === CellCategory.Remains) return this.getRemainsIcon();
    if (this.building) return this.building.icon;
    if (this.ownerId || this.cellType === CellType.Animal) return undefined;
    return this.cellConfig?.CellResourceName;
  }
  get contentResPath() {
    return this.building ? ResPath.TexBuilding : ResPath.TexEnv;
  }
  private get isFreeBirthplace() {
    return this.cellType === CellType.Birthplace && !this.ownerId;
  }
  private get isLowTerrain() {
    return this.cellCategory === CellCategory.Terrain && this.height < 1;
  }

  belongSelf() {
    return Boolean(this.ownerId) && this.ownerId === GameContext.getMember()?.shortId;
  }
  /** Land that villagers clear, whoever holds it now. */
  isOperateCell() {
    return isOperateCell(this.land, tables);
  }

  getActiveCellBuffIds(): string[] {
    const active = GameContext.getCampaign()?.getActiveCellBuffList() ?? [];
    return Object.keys(this.cellBuff ?? {}).filter((id) => active.includes(id));
  }
  /** Not those that reach it from elsewhere. */
  private get ownBuffIds() {
    return this.getActiveCellBuffIds().filter((id) => this.cellBuff?.[id]?.influenceOn.length);
  }
  canShowEnvInfo() {
    return this.ownBuffIds.length > 0;
  }
  getEnvDesc(): string {
    const buffs = this.ownBuffIds.map((id) => [id, vlt.config.get(ConfigName.CellBuff, id)?.AttributeID ?? []]);
    return describeBuffs(Object.fromEntries(buffs), AttributeController.getAttributeDesc).join('\n');
  }

  /** The ruin on it still offers something. */
  isRemainsActive() {
    const remains = this.getRemains();
    return this.cellType === CellType.Remains && remains !== undefined && !remains.claimed;
  }
  private getRemains() {
    return GameContext.getCampaign()?.getRemains(this.id);
  }
  getNpcSlotCount() {
    return this.cellType === CellType.Animal ? 1 : Math.floor((this.cellConfig?.NPCPosition?.length ?? 0) / 2);
  }
  /** Output waits to be collected by hand. */
  hasCacheResources() {
    const amounts = [this.cacheDevelopment, this.cachePopulation, ...Object.values(this.cacheMaterial)];
    return amounts.some((amount) => amount > 0);
  }
  getRemainsIcon() {
    const remains = this.getRemains();
    return remains ? this.cellConfig?.CellParameterA?.[remains.claimed ? 1 : 0] : this.cellConfig?.CellResourceName;
  }
  /** The camp of whoever lives there. */
  getBirthplaceIcon() {
    const level = this.ownerId && GameContext.getCampaign()?.getCamp(this.ownerId)?.level;
    return level ? vlt.config.get(ConfigName.TownHall, level)?.ResourceName : undefined;
  }

  /** Takes in what an answer says of this cell. The last of several changes gives the event. */
  updateModel(patch: Partial<ICampaignMapCell>): News {
    const news = [this.takeOwner(patch), this.takeBuilding(patch), ...this.takeTiming(patch), this.takeLand(patch)];
    return checkCacheCellModelUpdate(this, news.findLast(Boolean));
  }

  private takeOwner({ ownerId }: Partial<ICampaignMapCell>): News {
    if (ownerId === undefined || ownerId === this.ownerId) return undefined;
    this.ownerId = ownerId;
    return ownerId ? EventName.CAMPAIGN_CELL_RECLAIM : EventName.CAMPAIGN_CELL_UPDATE;
  }

  private takeBuilding({ building }: Partial<ICampaignMapCell>): News {
    if (building === undefined || (!building && !this.building)) return undefined;
    if (building && this.building) {
      this.building.updateModel(building);
      return EventName.CAMPAIGN_CELL_UPDATE;
    }
    this.building = BuildingModel.build(building);
    if (!building) Object.assign(this, getEmptyCaches()); // an output of the last seconds was never told of
    return building ? EventName.CAMPAIGN_CELL_CONSTRUCT : EventName.CAMPAIGN_CELL_DESTROY;
  }

  /** A changed cell comes with its whole timing: what is not there is over. */
  private takeTiming(patch: Partial<ICampaignMapCell>): News[] {
    const { claimEndTime, buildEndTime, preBuildTimestamp, preClaimTimestamp } = patch;
    const isChanged = {
      claim: claimEndTime !== this.claimEndTime,
      build: buildEndTime !== this.buildEndTime,
      mark:
        preBuildTimestamp !== this.preBuildTimestamp ||
        !ObjectUtil.isObjectEqual(preClaimTimestamp, this.preClaimTimestamp),
    };
    Object.assign(this, getCellTimes(patch));

    const { CAMPAIGN_CELL_UPDATE, CAMPAIGN_CELL_CLAIM_START, CAMPAIGN_CELL_CLAIM_COMPLETE } = EventName;
    const claim = claimEndTime ? CAMPAIGN_CELL_CLAIM_START : CAMPAIGN_CELL_CLAIM_COMPLETE;
    const build = buildEndTime ? CAMPAIGN_CELL_UPDATE : EventName.CAMPAIGN_CELL_BUILD_COMPLETE;
    const plain = AppContext.IS_FOCUS_EDITION && CAMPAIGN_CELL_UPDATE; // there, the replay tells more
    return [
      isChanged.claim ? plain || claim : undefined,
      isChanged.build ? plain || build : undefined,
      isChanged.mark ? CAMPAIGN_CELL_UPDATE : undefined,
    ];
  }

  /** All else changes without a word. */
  private takeLand(patch: Partial<ICampaignMapCell>): News {
    const { ground = this.groundId, cell = this.cellId, building: _, ...fields } = patch;
    const isFogChanged = (fields.fog ?? this.fog) !== this.fog;
    const isLandChanged = ground !== this.groundId || cell !== this.cellId;
    Object.assign(this, fields);
    this.groundId = ground;
    this.cellId = cell;
    if (isLandChanged) this.readRows();
    return isFogChanged ? EventName.CAMPAIGN_CELL_FOG_CLEAR : undefined;
  }
}
