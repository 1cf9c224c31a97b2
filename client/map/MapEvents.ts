import { CellType } from '../../rules/cell';
import { CampaignResource, ItemType } from '../../rules/items';
import { CampaignCacheController } from '../campaign/CampaignCacheController';
import { CampaignConst } from '../campaign/CampaignConst';
import { CampaignMemberController } from '../campaign/CampaignMemberController';
import type { CampaignModel } from '../campaign/CampaignModel';
import { AppContext } from '../core/AppContext';
import { type CollectedResource, EventName } from '../core/EventName';
import { features } from '../core/Features';
import { GameContext } from '../core/GameContext';
import { PageID } from '../core/PageID';
import { PageEvent } from '../core/PageManager';
import { Node } from '../engine/node';
import type { Place } from '../engine/space';
import { screen } from '../engine/touch';
import { AwaitTo } from '../framework/AwaitTo';
import { vlt } from '../framework/vlt';
import { EffectController } from '../toolkit/effects/EffectController';
import { GameUtil } from '../toolkit/GameUtil';
import { MathUtil } from '../toolkit/MathUtil';
import { CampaignMapLayer } from './CampaignMapLayer';
import type { CampaignPage } from './CampaignPage';
import type { CampaignGridCell } from './cells/CampaignGridCell';

const LOCKED_ZOOM = 0.95;
/** A cell nearer to the edge of the screen would be cut, or lie under the purse or the task. */
const RIM = { x: 160, y: 440 };

/** Makes the map catch up with what happens to the campaign, as long as the page is shown. */
export class MapEvents extends Node {
  /** Cells whose badge was counted anew since the last answer. */
  private readonly updatedCellList = new Set<string>();
  /** Where the player was looking when a panel came up. */
  private seenFrom?: Place;

  constructor(
    private readonly page: CampaignPage,
    private readonly campaign: CampaignModel,
  ) {
    super('events');
  }

  protected override onEnable() {
    this.updatedCellList.clear();
    const on = <Arg>(name: Parameters<typeof vlt.event.on<Arg>>[0], run: (arg: Arg) => void) =>
      vlt.event.on<Arg>(name, (_name: string, arg: Arg) => run(arg), this);
    const E = EventName;

    on(E.CAMPAIGN_CELL_RECLAIM, (id: string) => this.onReclaim(id));
    on(E.CAMPAIGN_CELL_FOG_CLEAR, (id: string) => this.onFogClear(id));
    on(E.CAMPAIGN_CELL_CONSTRUCT, (id: string) => this.onConstruct(id));
    on(E.CAMPAIGN_CELL_DESTROY, (id: string) => this.onDestroyed(id));
    on(E.CAMPAIGN_CELL_UPDATE, (id: string) => this.updateCell(id));
    on(E.CAMPAIGN_CELL_CLAIM_START, (id: string) => {
      this.updateCell(id);
      this.actors?.clearCell(id);
    });
    on(E.CAMPAIGN_CELL_CLAIM_COMPLETE, (id: string) => this.onWorkDone(id));
    on(E.CAMPAIGN_CELL_BUILD_COMPLETE, (id: string) => this.onWorkDone(id));
    on(E.CAMPAIGN_CELL_PROCESS_CHANGED, (id: string) => this.replay(this.cell(id)));
    on(E.CAMPAIGN_CELL_RESOURCES_CHANGED, (id: string) => this.cell(id)?.processEarnResources());
    on(E.CAMPAIGN_CELL_REFRESH_ALL, () => this.page.refreshMap());
    on(E.CAMPAIGN_MEMBER_CHANGED, () => this.page.refreshMap());
    on(E.CAMPAIGN_DATA_REFRESH, () => {
      this.updatedCellList.clear();
      CampaignMemberController.checkTimeJumpChange(); // an earlier answer may have told it in a moment when it had to wait
    });
    on(E.CAMPAIGN_REMAINS_UPDATE, (id: string) => this.cell(id)?.refreshContent());
    on(E.CAMPAIGN_WONDER_STAGE_CHANGE, () => this.cell(this.campaign.wonder?.cellId)?.refreshContent());

    on(E.CAMPAIGN_CELL_PREVIEW_FOCUS, (id: string) => this.startPreview(id));
    on(E.CAMPAIGN_CELL_PREVIEW_EXIT, (id?: string) => this.endPreview(id));
    on(E.CAMPAIGN_CELL_FOCUS, (target: string | { id: string; showOperation?: boolean }) => this.focus(target));
    on(E.CAMPAIGN_BUILDING_UPGRADE, (id: string) => this.cell(id)?.playBuildingUpgradeEffect());
    on(E.CAMPAIGN_RESOURCES_COLLECT, (collected: CollectedResource) => this.burst(collected));
    on(E.TIME_FAST_FORWARD_EFFECT, () => this.fillAllBars());
    on(E.CAMPAIGN_CELL_TUTORIAL_FOG_CLEAR, () => {
      for (const cell of this.page.cells) cell.checkClearTutorialFog();
    });

    on(E.CAMPAIGN_MEMBER_PROCESS_TIME_UPDATE, () =>
      AwaitTo.wait(CampaignCacheController.checkMapChange(), true, 'the replay of the map'),
    );
    on(E.CAMPAIGN_RES_CHANGE, (resources?: readonly string[]) => {
      if (!resources || resources.includes(CampaignResource.Population)) this.recountVillagers();
    });
    on(E.DISPLAY_NPC_CHANGED, () => this.recountVillagers());
    on(E.CAMPAIGN_SCOUT_DISAPPEAR, (identifier: string) => this.actors?.removeScout(identifier));
    on(E.CAMPAIGN_EXIT, () => this.page.exitCampaign());
    on(PageEvent.PAGE_OPEN, () => this.holdReplays());
    on(PageEvent.PAGE_CLOSE, () => this.holdReplays());
  }

  protected override onDisable() {
    vlt.event.offs(this);
  }

  private get actors() {
    return this.page.actorController;
  }
  private cell(id: string | undefined): CampaignGridCell | undefined {
    return id === undefined ? undefined : this.page.getCampaignCell(id);
  }

  private onReclaim(id: string) {
    this.updatedCellList.add(id);
    const cell = this.cell(id);
    if (AppContext.IS_FOCUS_EDITION) cell?.refreshContent();
    else if (cell?.model.belongSelf()) cell.playClaimAnim();
    else cell?.clearContent();
    this.updateBorders(id);
    this.updateInfluenceCell(id);
    this.actors?.clearCell(id);
    this.page.checkZoomAvailable();
  }

  private onFogClear(id: string) {
    for (const one of [id, ...this.campaign.getSurroundCell(id)]) this.cell(one ?? undefined)?.clearFog();
    this.updateInfluenceCell(id);
    this.actors?.refreshCellState();
  }

  private onConstruct(id: string) {
    const cell = this.cell(id);
    const isOwn = cell?.model.belongSelf();
    if (cell && isOwn && !AppContext.IS_FOCUS_EDITION) cell.playBuildAnim(() => this.actors?.activeNpc());
    else cell?.refreshContent();
    this.updateBorders(id);
    this.actors?.refreshCellState();
  }

  private onDestroyed(id: string) {
    this.cell(id)?.clearContent();
    this.updateBorders(id);
    this.updateInfluenceCell(id);
    this.actors?.clearCell(id);
  }

  private updateCell(id: string) {
    const cell = this.cell(id);
    if (!cell?.AnimPlaying) cell?.refreshContent();
    if (cell?.model.cellConfig?.Type === CellType.Birthplace) cell.refreshGround(); // it depends on who lives there
    this.updateBorders(id);
    if (this.campaign.getCellModel(id)?.ownerId) this.actors?.leaveClaimedLand();
    else this.updateInfluenceCell(id);
  }

  private onWorkDone(id: string) {
    vlt.event.emit(EventName.CAMPAIGN_CELL_OPERATION_CLOSE, id);
    const cell = this.cell(id);
    if (cell?.model.belongSelf()) this.replay(cell);
    else cell?.refreshContent();
  }
  private replay(cell?: CampaignGridCell) {
    if (!cell) return;
    AwaitTo.wait(cell.processStateChange(), true, `the replay of ${cell.model.id}`);
    this.updateBorders(cell.model.id);
    this.actors?.leaveClaimedLand();
    this.holdReplays();
  }
  /** Nobody would see them while something lies over the map. */
  private holdReplays() {
    const isCovered = !GameContext.isCampaignPageInFront();
    for (const cell of this.page.cells) if (cell.isReplaying) cell.holdReplay(isCovered);
  }

  private updateBorders(id: string) {
    if (!this.campaign.isCoop) return;
    for (const one of [id, ...this.campaign.getSurroundCell(id)]) this.cell(one ?? undefined)?.refreshBorder();
  }

  /** Land that this cell helped, or helps now; each is counted once an answer. */
  private updateInfluenceCell(id: string) {
    const source = this.campaign.getCellModel(id);
    const reached = source?.getActiveCellBuffIds().flatMap((buff) => source.cellBuff?.[buff]?.influenceOn ?? []) ?? [];
    for (const other of reached) {
      const cell = this.cell(other);
      if (!cell || this.updatedCellList.has(other)) continue;
      const { building, cellType, claimEndTime } = cell.model;
      if (building || cellType !== CellType.None || claimEndTime) continue;
      cell.updateEnvBuffInfo();
      this.updatedCellList.add(other);
    }
  }

  private startPreview(id: string) {
    const cell = this.cell(id);
    if (!cell) return;
    const { x, y } = cell.GridPosition;
    const { PREVIEW_DELTA } = CampaignConst;
    this.seenFrom ??= this.page.camera.getCameraPosition();
    this.page.camera.display(1, { x: x - PREVIEW_DELTA.x, y: y - PREVIEW_DELTA.y }, 0, 1);
    cell.showLight();
    cell.hideEnvBuffInfo();
  }
  /** Back as far as the cell stays in sight: right over the coast there would be little but sea. */
  private endPreview(id?: string) {
    const cell = this.cell(id);
    const { camera, zoomAvailable } = this.page;
    const zoom = zoomAvailable ? camera.getPreferenceZoomRatio() : LOCKED_ZOOM;
    const { x, y } = this.seenFrom ?? camera.getCameraPosition();
    const place = cell?.GridPosition ?? { x, y };
    const [wide, high] = [(screen.width / 2 - RIM.x) / zoom, (screen.height / 2 - RIM.y) / zoom];
    camera.restrict(zoom, {
      x: MathUtil.clamp(x, place.x - wide, place.x + wide),
      y: MathUtil.clamp(y, place.y - high, place.y + high),
    });
    this.seenFrom = undefined;
    cell?.clearLight();
    if (cell && !cell.model.building) cell.updateEnvBuffInfo();
  }

  private focus(target: string | { id: string; showOperation?: boolean }) {
    const { id, showOperation } = typeof target === 'string' ? { id: target, showOperation: false } : target;
    const cell = this.cell(id);
    if (!cell) return;
    const { camera, zoomAvailable } = this.page;
    const place = cell.GridPosition;
    const zoom = zoomAvailable ? camera.getPreferenceZoomRatio() : undefined;
    const arrived = showOperation ? () => vlt.ui.open(PageID.BuildingOperationView, cell) : undefined;
    camera.display(zoom, place, camera.getTargetPositionRatio(place), 0.5, true, arrived);
  }

  /** Goods bounce out of their cell. */
  private burst(collected: CollectedResource) {
    const { cellId, item, flyAway, value } = collected;
    const cell = this.cell(cellId);
    if (this.campaign.manualCollect || !cell || !EffectController.checkSetDevCoinCache(collected)) return;
    const root = this.page.getLayerNode(CampaignMapLayer.UI);
    const scale = item.type === ItemType.Material ? 1.2 : 1;
    const flight = EffectController.outputResources({ root, item, startPos: cell.GroundPosition, scale }, flyAway);
    AwaitTo.wait(
      flight.finally(() => EffectController.unsetDevCoinCache(cellId)),
      true,
      'flying goods',
    );
    const isDevelopment = item.type === ItemType.CampaignRes && item.id === CampaignResource.Development;
    if (!value || !isDevelopment || features.SettingController.isResourcesEffectLow()) return;
    cell.playDevCollectAction(`+${GameUtil.toUnitString(Math.floor(value))}`);
  }

  private fillAllBars() {
    for (const cell of this.page.cells) if (cell.model.hasBuilding) cell.showBuildingProgressBarEffect();
  }

  private recountVillagers() {
    if (this.actors?.Available) this.actors.refreshNPCCount();
  }
}
