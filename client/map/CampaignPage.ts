import { Sprite, Texture } from 'pixi.js';
import { CampaignCacheController } from '../campaign/CampaignCacheController';
import { CampaignManager } from '../campaign/CampaignManager';
import type { CampaignModel } from '../campaign/CampaignModel';
import { EventName } from '../core/EventName';
import { features } from '../core/Features';
import { GameContext } from '../core/GameContext';
import { PageID } from '../core/PageID';
import { Node } from '../engine/node';
import { localPos, type Place } from '../engine/space';
import { DRAG, onTap, onTouch, screen, touchArea } from '../engine/touch';
import { AwaitTo } from '../framework/AwaitTo';
import { BaseButton } from '../framework/BaseButton';
import { BasePage } from '../framework/BasePage';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { TimeUtil } from '../toolkit/TimeUtil';
import { CampaignActorController } from './actors/CampaignActorController';
import { CampaignCamera } from './CampaignCamera';
import { CampaignMapLayer } from './CampaignMapLayer';
import { CampaignGridCell } from './cells/CampaignGridCell';
import { MapEvents } from './MapEvents';
import { MapTouch } from './MapTouch';
import { CampaignInfoView } from './overlays/CampaignInfoView';
import { Sea } from './Sea';
import { CampaignCloudView } from './weather/CampaignCloudView';
import { CampaignEffectView } from './weather/CampaignEffectView';
import { CampaignLightRender } from './weather/CampaignLightRender';

export { CampaignMapLayer };

interface CampaignPageArgs {
  /** The menu stays as it is. */
  menuUpdateDisable?: boolean;
  /** Whoever opens the map covers the screen while it is built. */
  waitingAlertDisable?: boolean;
}

const MAIN_MENU = 0;
const LOCKED_ZOOM = 0.95;
/** Lands claimed from which on the first campaign lets fingers zoom. */
const ZOOM_LANDS = 2;
/** Cells that are made in one go, and the milliseconds they may take. */
const BATCH = 20;
const BATCH_TIME = 8;
/** Beyond the edge of the screen by so much nothing of a cell is seen, also after the next stride of the camera. */
const STRIDE = 300;
const CELL_REACH = 330 + STRIDE;
/** What stands there rises above it. */
const CELL_MIDDLE = 75;
/** The lattice of cells as if its hexagons were regular: then the nearest middle is that of the cell itself. */
const SQUASH = 388 / 270;
const CELL_WIDTH = 448;
const CELL_HEIGHT = 300;
const TOP = 35;

/** The world: the campaign's map under a camera that fingers move. */
export class CampaignPage extends BasePage {
  readonly pageId = PageID.CampaignPage;
  readonly camera: CampaignCamera;
  readonly sceneRender = new CampaignLightRender();
  actorController?: CampaignActorController;
  private campaign?: CampaignModel;
  private gridCellMap?: Map<string, CampaignGridCell>;
  private mapInitialized = false;
  private isReleased = false;
  private touches?: MapTouch;
  /** The cell under the finger. */
  private pressed?: CampaignGridCell;

  private readonly water = new Sprite({ texture: Texture.WHITE, tint: '#46B3DD', anchor: 0.5 });
  /** Whatever the night darkens. */
  private readonly mapTrans = new Node('map');
  private readonly layerList = ['Base', 'Scenery', 'Border', 'Content', 'UI'].map((name) => new Node(name));
  private readonly surface = new Node('surface');
  /** In front of everybody who stands on the land that the guide points at, and would take its tap. */
  private readonly pointed = new Node('pointed');
  private sea?: Sea;
  private info?: CampaignInfoView;
  private hasZoom = false;
  /** Where the camera was when it was last asked which cells it sees. */
  private seenFrom = { x: 0, y: 0, zoom: 0 };

  constructor() {
    super();
    const overlay = this.getLayerNode(CampaignMapLayer.UI);
    this.mapTrans.addChild(...this.layerList.filter((layer) => layer !== overlay), this.pointed);
    for (const layer of this.layerList)
      if (layer !== this.getLayerNode(CampaignMapLayer.Content)) layer.eventMode = 'none';
    for (const group of [this.mapTrans, this.getLayerNode(CampaignMapLayer.Content), overlay])
      group.isRenderGroup = true;
    this.camera = new CampaignCamera([this.mapTrans, overlay]);
    this.surface.addChild(this.water);
    this.add(this.surface, this.mapTrans, this.sceneRender, overlay, this.camera);
    for (const ground of [this.surface, this.pointed]) {
      onTouch(ground, {
        start: (touch) => this.press(this.cellUnder(touch)),
        move: ({ travel }) => travel > DRAG && this.press(),
        end: () => this.press(),
      });
      onTap(ground, (touch) => this.tap(this.cellUnder(touch)));
    }
    touchArea(this.pointed, CELL_WIDTH, CELL_HEIGHT);
    this.pointed.active = false;
  }

  /** The page may have been made ahead. */
  get hasLand(): boolean {
    return this.gridCellMap !== undefined;
  }
  get cells(): Iterable<CampaignGridCell> {
    return this.gridCellMap?.values() ?? [];
  }
  /** Nothing outside the map, and while the map is still being built. */
  getCampaignCell(cellId: string): CampaignGridCell | undefined {
    return this.gridCellMap?.get(cellId);
  }
  getLayerNode(layer: CampaignMapLayer): Node {
    return this.layerList[layer] ?? this.mapTrans;
  }
  addToLayer(node: Node, layer: CampaignMapLayer, index?: number) {
    const parent = this.getLayerNode(layer);
    parent.addChildAt(node, index ?? parent.children.length);
  }
  addToCampBoard(node: Node, index?: number) {
    const board = this.info?.getSelfCampBoard();
    board?.addChildAt(node, index ?? board.children.length);
  }

  /** The guide's hand is there, or nowhere on the land. */
  pointAt(cell?: CampaignGridCell) {
    this.pointed.active = cell !== undefined;
    if (!cell) return;
    this.pointed.posX = cell.GroundPosition.x;
    this.pointed.posY = cell.GroundPosition.y + TOP;
  }

  protected override onEnable() {
    super.onEnable();
    this.touches = new MapTouch(this, this.camera);
    this.touches.zoomAvailable = this.hasZoom;
    vlt.event.emit(EventName.CAMPAIGN_TOGGLE_EFFECT_DISPLAY, true);
  }
  protected override addListeners() {
    vlt.event.on(EventName.CAMPAIGN_CAMERA_DISPLAY_UPDATE, this.onCameraMoved, this);
  }
  protected override onDisable() {
    super.onDisable();
    this.touches?.release();
    this.touches = undefined;
    for (const cell of this.cells) cell.dispose();
    vlt.event.emit(EventName.CAMPAIGN_TOGGLE_EFFECT_DISPLAY, false);
  }

  override onEnter({ menuUpdateDisable, waitingAlertDisable }: CampaignPageArgs = {}) {
    CampaignManager.setCampaignPage(this);
    if (!menuUpdateDisable) features.BottomMenuController.showMenu(MAIN_MENU);
    this.initMap(waitingAlertDisable);
    features.CampaignEventController.refreshEventTimer();
  }
  override onExit(_args?: unknown, done?: () => void) {
    this.pointAt();
    CampaignManager.setCampaignPage();
    done?.();
  }

  private initMap(isQuiet?: boolean) {
    if (this.gridCellMap) {
      this.refreshMap();
      if (this.actorController?.isNpcActive()) this.actorController.activeNpc();
      vlt.event.emit(EventName.CAMPAIGN_REFRESH_COMPLETE);
      const guide = features.TutorialController;
      if (guide.needCheckStartBuildCameraAdjust) guide.adjustStartBuildQuestCamera();
      return;
    }
    const campaign = GameContext.getCampaign();
    if (!campaign) return;
    this.campaign = campaign;
    this.sea = this.getLayerNode(CampaignMapLayer.Base).addChild(new Sea(campaign));
    this.add(new MapEvents(this, campaign));
    for (const sky of [new CampaignCloudView(), new CampaignEffectView()])
      this.addChildAt(sky, this.getChildIndex(this.sceneRender)); // the night darkens it too
    this.info = this.addChild(new CampaignInfoView());
    this.camera.init(campaign.mapRadius);
    this.checkZoomAvailable();
    const camp = campaign.getGridPosition(campaign.camp.cellId);
    this.camera.display(this.zoomAvailable ? undefined : LOCKED_ZOOM, camp, 1);
    this.sceneRender.initRender(this.camera);
    this.sceneRender.resetTime();
    this.sceneRender.resetCampLight();
    this.actorController = new CampaignActorController(this);
    if (this.actorController.isNpcActive()) this.actorController.activeNpc();
    AwaitTo.wait(this.generateMap(campaign, isQuiet), true, 'the building of the map');
  }

  private async generateMap(campaign: CampaignModel, isQuiet?: boolean) {
    if (!isQuiet) GameContext.showWaitingAlert();
    try {
      await this.makeCells(campaign);
    } finally {
      if (!isQuiet) GameContext.closeWaitingAlert();
    }
    if (this.isReleased) return;
    this.mapInitialized = true;
    vlt.event.emit(EventName.CAMPAIGN_ENTER_COMPLETE);
  }

  private async makeCells(campaign: CampaignModel) {
    const cells = new Map<string, CampaignGridCell>();
    this.gridCellMap = cells;
    await TimeUtil.delay(0); // what lies around them has taken its time already
    let begun = performance.now();
    for (const [id, live] of Object.entries(campaign.map)) {
      if (this.isReleased) return;
      const cell = new CampaignGridCell(campaign, CampaignCacheController.getCacheCellModel(id) ?? live, this);
      cells.set(id, cell);
      cell.refreshView();
      cell.see(this.isInView(cell));
      if (cells.size % BATCH && performance.now() - begun < BATCH_TIME) continue;
      await TimeUtil.delay(0);
      begun = performance.now();
    }
  }

  refreshMap() {
    for (const cell of this.cells) cell.refreshView();
    this.actorController?.leaveClaimedLand();
    this.sceneRender.resetCampLight();
  }

  get zoomAvailable() {
    return this.hasZoom;
  }
  /** Once fingers may zoom, they always may. */
  checkZoomAvailable() {
    this.hasZoom ||= GameContext.hasResetCampaignOnce() || (this.campaign?.oneself.landProgress ?? 0) >= ZOOM_LANDS;
    if (this.touches) this.touches.zoomAvailable = this.hasZoom;
  }

  override update(dt: number) {
    if (this.mapInitialized) this.actorController?.update(dt);
  }

  /** Tears the map down. The next opening makes a new page for the campaign of that time. */
  exitCampaign() {
    if (this.isReleased) return;
    this.isReleased = true;
    this.actorController?.dispose();
    this.actorController = undefined;
    for (const cell of this.cells) cell.releaseResources();
    this.sceneRender.release();
    vlt.event.emit(EventName.CAMPAIGN_RELEASE_RESOURCES);
    vlt.event.offs(this);
    vlt.ui.destroy(PageID.CampaignPage);
  }

  protected override onDestroy() {
    this.isReleased = true;
  }

  protected override onResize(width: number, height: number) {
    this.water.setSize(width, height);
    touchArea(this.surface, width, height);
    this.hideUnseen();
  }

  private onCameraMoved() {
    const { x, y } = this.camera.getCameraPosition();
    const { seenFrom } = this;
    const isNear = Math.hypot(x - seenFrom.x, y - seenFrom.y) < STRIDE;
    if (!isNear || this.camera.zoomRatio !== seenFrom.zoom) this.hideUnseen();
  }
  private hideUnseen() {
    this.seenFrom = { ...this.camera.getCameraPosition(), zoom: this.camera.zoomRatio };
    for (const cell of this.cells) cell.see(this.isInView(cell));
    if (this.sea) this.sea.active = !this.isInland(this.sea);
  }
  private isInland(sea: Sea) {
    const [x, y] = [screen.width / 2 + STRIDE, screen.height / 2 + STRIDE];
    return [-1, 1].every((side) => [-1, 1].every((end) => sea.isLand(this.camera.toMap({ x: x * side, y: y * end }))));
  }
  private isInView(cell: CampaignGridCell) {
    const { x, y } = cell.GridPosition;
    return this.camera.isInView({ x, y: y + CELL_MIDDLE }, CELL_REACH);
  }

  /** A bubble counts for the house below it. */
  cellUnder({ x, y }: Place) {
    const place = this.camera.toMap(localPos(this, { x, y }));
    for (const cell of this.cells) if (cell.cacheRes?.isBubbleAt(place)) return cell;
    return this.cellAt(place);
  }
  private press(cell?: CampaignGridCell) {
    if (cell === this.pressed) return;
    this.pressed?.press(false);
    cell?.press(true);
    this.pressed = cell;
  }
  private tap(cell?: CampaignGridCell) {
    BaseButton.playClick();
    if (cell) cell.onCellClick();
    else if (this.mapInitialized) GameContext.showTips(i18n.t('CampaignLand.tip.edge'));
  }

  /** The cell whose middle is nearest; none beyond the map. */
  private cellAt({ x, y }: Place): CampaignGridCell | undefined {
    let nearest: CampaignGridCell | undefined;
    let least = CELL_WIDTH * 0.6;
    for (const cell of this.cells) {
      const { x: cellX, y: cellY } = cell.GroundPosition;
      const distance = Math.hypot(x - cellX, (y - cellY - TOP) * SQUASH);
      if (distance >= least) continue;
      least = distance;
      nearest = cell;
    }
    return nearest;
  }
}
