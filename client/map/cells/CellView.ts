import { type Container, Graphics } from 'pixi.js';
import { CELL_DIRS, CellDir } from '../../../rules/hex';
import type { CampaignCellModel } from '../../campaign/CampaignCellModel';
import { CampaignConst } from '../../campaign/CampaignConst';
import type { CampaignModel } from '../../campaign/CampaignModel';
import { CellDirFlag } from '../../campaign/cellShape';
import { AppContext } from '../../core/AppContext';
import { Node } from '../../engine/node';
import { FreePicture, Panel } from '../../engine/picture';
import type { Place } from '../../engine/space';
import { ResPath } from '../../toolkit/ResPath';
import { AnimalCellView } from '../actors/AnimalCellView';
import { CampaignBuildingHalo, CampaignBuildingParticle } from '../bars/buildingEffects';
import { CampaignBuildingProgressBar } from '../bars/CampaignBuildingProgressBar';
import { CampaignLandProgressBar } from '../bars/CampaignLandProgressBar';
import { CampaignPauseBar } from '../bars/CampaignPauseBar';
import { CampaignWonderProgressBar } from '../bars/CampaignWonderProgressBar';
import { CampaignMapLayer, getInsertSiblingIndex } from '../CampaignMapLayer';
import { CampaignCacheResView } from '../overlays/CampaignCacheResView';
import { SharedDrawing } from '../overlays/drawings';
import { EnvBuffView } from '../overlays/EnvBuffView';
import { LandPrepareAnimView } from '../overlays/LandPrepareAnimView';
import { RuinGlow } from '../overlays/RuinGlow';
import { borderOf } from './border';
import { type CellPicture, getCellPicture, throughMist, type Work } from './cellPicture';
import { type Fog, fogOver, isFogged } from './fog';
import { Overlay } from './Overlay';

/** Where a cell puts its nodes. */
export interface MapLayers {
  getLayerNode(layer: CampaignMapLayer): Container;
}

const GAP = CampaignConst.LAYER_GAP;
/** Depth of raised ground: before everybody who walks on it, after what stands on the row behind. */
const GROUND_DEPTH = 250;
/** How far down in its picture the light meets the ground. */
const WONDER_LIGHT_FOOT = 0.91;
const { TYPE_RECLAIM, TYPE_BUILDING } = CampaignLandProgressBar;
const workTypes: Record<Work, string> = {
  claimQueued: TYPE_RECLAIM,
  claim: TYPE_RECLAIM,
  buildQueued: TYPE_BUILDING,
  build: TYPE_BUILDING,
};

/** The nodes of one cell, and how they come to show its record. */
export class CellView {
  private readonly gridPosition: Place;
  private readonly groundPosition: Place;
  /** All that lies directly on a layer, to be skipped while it is out of view. */
  private readonly parts = new Set<Container>();
  private isSeen = true;

  protected readonly ground: FreePicture;
  protected readonly root = new Node();
  protected readonly content = new FreePicture('', 'content');
  private readonly border?: SharedDrawing;
  private readonly raisedBorders: Container[] = [];
  /** What lies over the land, as it was drawn. */
  protected fog: Fog;
  protected fogNodes: FreePicture[] = [];
  private readonly wonderLight?: FreePicture;
  /** Output that waits to be collected by hand. */
  readonly cacheRes?: CampaignCacheResView;
  private drawn?: CellPicture;

  protected readonly prepare = new Overlay(() => this.stand(new LandPrepareAnimView()));
  protected readonly animals = new Overlay(() => this.stand(new AnimalCellView(), GAP));
  protected readonly landBar = new Overlay(() => this.float(new CampaignLandProgressBar(), 10, 162));
  protected readonly buildingBar = new Overlay(() => this.float(new CampaignBuildingProgressBar(), 0, 162));
  protected readonly pauseBar = new Overlay(() => this.float(new CampaignPauseBar(), 0, 120));
  protected readonly remainsAnim = new Overlay(() => this.stand(new RuinGlow(), 150));
  private readonly halo = new Overlay(() => this.lay(new CampaignBuildingHalo(), GAP));
  private readonly sparks = new Overlay(() => this.stand(new CampaignBuildingParticle(), GAP));
  private readonly light = new Overlay(() =>
    this.lay(new FreePicture('ui/cell-chosen', `light_${this.model.id}`), GAP),
  );
  private readonly guideFrame = new Overlay(() => this.addGuideFrame());
  private readonly envBadge = new Overlay(() => this.float(new EnvBuffView(), 0, 30));
  private readonly wonderBar = new Overlay(() => this.addWonderBar());

  constructor(
    protected readonly campaign: CampaignModel,
    readonly model: CampaignCellModel,
    private readonly layers: MapLayers,
  ) {
    const { id, height } = model;
    this.gridPosition = campaign.getGridPosition(id);
    this.groundPosition = { x: this.gridPosition.x, y: this.gridPosition.y + height * GAP };
    this.ground = new FreePicture('', `ground_${id}`);
    this.addGround(height);
    if (campaign.isCoop) {
      this.border = this.lay(new SharedDrawing(borderOf(0, 0)), GAP);
      this.border.label = `border_${id}`;
    }
    this.addContent(height);
    this.addFog();
    if (model.isWonderCenter) this.wonderLight = this.addWonderLight();
    if (campaign.manualCollect) {
      this.cacheRes = this.stand(new CampaignCacheResView());
      this.cacheRes.initView(model, this.gridPosition);
    }
  }

  get GridPosition(): Place {
    return { ...this.gridPosition };
  }
  /** Raised with the land. */
  get GroundPosition(): Place {
    return { ...this.groundPosition };
  }
  get Ground() {
    return this.ground;
  }
  get Content() {
    return this.content;
  }

  get isFogged(): boolean {
    return isFogged(this.model, this.campaign);
  }

  /** Off the screen nothing is drawn, and nothing stirs but for the bars, which also count. */
  see(isSeen: boolean) {
    if (isSeen === this.isSeen) return;
    this.isSeen = isSeen;
    for (const part of this.parts) this.showPart(part);
  }
  private showPart(part: Container) {
    if (part instanceof Node && part.parent !== this.layers.getLayerNode(CampaignMapLayer.UI))
      part.active = this.isSeen;
    else part.renderable = this.isSeen;
  }

  protected drawGround() {
    const { ground } = this.model;
    this.ground.path = ground && this.fog !== 'clouds' ? ResPath.TexTerrain + ground : '';
  }

  protected drawContent() {
    const picture = this.fog ? throughMist(this.model) : getCellPicture(this.model, this.campaign);
    this.content.path = picture.content;
    this.content.scaleX = picture.isFlipped ? -1 : 1;
    this.content.opacity = 255;
    this.drawWork(picture);
    this.drawAnimals(picture);
    this.drawBuilding(picture);
    if (picture.hasRemainsAnim) this.remainsAnim.get();
    else this.remainsAnim.remove();
    this.drawHelps(picture.helps);
    this.drawWonder(picture);
    this.drawn = picture;
  }

  /** An empty land, on which something is played. */
  protected clearStands() {
    this.removePrepare();
    this.content.path = '';
    this.clearBuilding();
    this.envBadge.remove();
  }

  protected clearBuilding() {
    for (const one of [this.buildingBar, this.pauseBar, this.halo, this.sparks]) one.remove();
  }

  updateBorder(flags: number, color?: number) {
    if (!this.border) return;
    this.border.visible = flags > 0 && color !== undefined && !this.isFogged;
    if (this.border.visible) this.border.context = borderOf(flags, color ?? 0);
    for (const one of this.raisedBorders.splice(0)) one.destroy();
    if (this.border.visible) this.raiseBorder(flags, color ?? 0);
  }
  /** Higher land before this one covers the sides between them. There the border runs along its edge. */
  private raiseBorder(flags: number, color: number) {
    const around = this.campaign.getSurroundCell(this.model.id);
    for (const dir of [CellDir.LEFT_DOWN, CellDir.DOWN]) {
      const side = flags & CellDirFlag.getFlag(dir);
      const other = this.campaign.getCellModel(around[CELL_DIRS.indexOf(dir)] ?? '');
      const rise = (other?.height ?? 0) - this.model.height;
      if (!side || rise <= 0) continue;
      this.raisedBorders.push(this.layBefore(new SharedDrawing(borderOf(side, color)), GAP * (rise + 1)));
    }
  }

  updateEnvBuffInfo() {
    if (!this.isFogged) this.drawHelps(getCellPicture(this.model, this.campaign).helps);
  }
  hideEnvBuffInfo() {
    if (this.envBadge.here) this.envBadge.here.visible = false;
  }

  showLight() {
    this.light.get();
  }
  clearLight() {
    this.light.remove();
  }
  showGuideFrame() {
    this.guideFrame.get();
  }
  clearGuideFrame() {
    this.guideFrame.remove();
  }
  showBuildingProgressBarGuide() {
    const bar = this.buildingBar.here;
    if (!bar || bar.getChildByLabel('guide')) return;
    const frame = new Panel('ui/guide', { name: 'guide' });
    frame.resize(240, 110);
    frame.uniformScale = 0.5;
    bar.addChild(frame);
  }
  clearBuildingProgressBarGuide() {
    this.buildingBar.here?.getChildByLabel('guide')?.destroy();
  }
  hasPrepareAnim() {
    return this.prepare.here !== undefined;
  }

  /** How far a claim or a build is. With `animSeconds` the bar moves there. */
  protected showLandProgress(type: string, animSeconds?: number) {
    const { claimCheckTime, claimEndTime, buildCheckTime, buildEndTime } = this.model;
    const isClaim = type === TYPE_RECLAIM;
    const start = (isClaim ? claimCheckTime : buildCheckTime) ?? 0;
    const end = (isClaim ? claimEndTime : buildEndTime) ?? 0;
    const bar = this.landBar.get();
    if (AppContext.IS_FOCUS_EDITION || animSeconds !== undefined) {
      bar.initTime(type, start, end, this.clock, animSeconds);
    } else bar.initProgress(type, (end - start) / 1000, (this.clock - start) / 1000, true);
  }

  /** Of the player's own land, in milliseconds. */
  private get clock() {
    return AppContext.IS_FOCUS_EDITION ? this.campaign.getMemberNowTime() : this.campaign.getNowTime();
  }

  /** The bar goes with it, the animals stay with the cell. */
  protected removePrepare() {
    const animals = this.animals.here;
    if (animals && animals.parent === this.prepare.here) {
      this.root.addChild(animals);
      animals.posY = this.lift + GAP;
    }
    this.prepare.remove();
    this.landBar.remove();
  }

  /** Animals that are driven away belong into the overlay that does it. */
  protected moveAnimalsInto(overlay: Node & { addAnimals(animals: Node): void }) {
    const animals = this.animals.here;
    if (!animals || animals.parent === overlay) return;
    animals.posY = GAP;
    overlay.addAnimals(animals);
  }

  private drawWork({ work, hasLandBar }: CellPicture) {
    if (!work) return this.removePrepare();
    const overlay = this.prepare.get();
    if (work === 'claimQueued') overlay.playPreClaimEffect(this.model);
    else if (work === 'buildQueued') overlay.playPreBuildEffect(this.model);
    else if (work === 'claim') overlay.playClaimEffect(this.model);
    else overlay.playBuildEffect(this.model);
    if (!hasLandBar) return this.landBar.remove();
    const type = workTypes[work];
    if (work === 'claimQueued' || work === 'buildQueued') this.landBar.get().initIcon(type);
    else this.showLandProgress(type);
  }

  private drawAnimals({ animals }: CellPicture) {
    const row = this.model.cellConfig;
    if (animals !== this.drawn?.animals) this.animals.remove(); // those that grazed are gone when the hunt begins
    if (!animals || !row) return;
    if (animals === 'herd') this.animals.get().updateContent(row);
    else this.animals.get().updateClaimContent(row);
    if (this.prepare.here) this.moveAnimalsInto(this.prepare.here);
  }

  private drawBuilding({ output, pausedOutput, hasHalo, hasSparks }: CellPicture) {
    const { building } = this.model;
    if (output) {
      const isNew = !this.buildingBar.here;
      const bar = this.buildingBar.get();
      if (isNew) bar.reset();
      bar.initProgress(output, building?.quality);
    } else this.buildingBar.remove();
    if (pausedOutput) this.pauseBar.get().initBar(pausedOutput);
    else this.pauseBar.remove();
    if (hasHalo && building) this.halo.get().updateContent(building.quality, building.reachFullMax());
    else this.halo.remove();
    if (hasSparks) this.sparks.get();
    else this.sparks.remove();
  }

  private drawHelps(helps: number) {
    if (!helps) return this.envBadge.remove();
    const badge = this.envBadge.get();
    badge.visible = true;
    const icon = { icon: 'Icon_EnvironmentBuff_02-2x', iconPath: ResPath.AtlasHome, offset: { x: 0, y: 10 } };
    badge.updateContent([{ ...icon, value: `+${helps}` }]);
  }

  private drawWonder({ wonder }: CellPicture) {
    if (wonder) this.wonderBar.get().initProgress(wonder);
    else this.wonderBar.remove();
    const isAbove = this.wonderLight?.parent === this.layers.getLayerNode(CampaignMapLayer.UI);
    if (this.wonderLight && isAbove && !this.isFogged) this.lay(this.wonderLight, GAP);
  }

  private get lift() {
    return this.model.height * GAP;
  }

  private addGround(height: number) {
    if (height > 0) {
      const base = new FreePicture(`${ResPath.TexTerrain}Soil_01-2x`, `base_${this.model.id}`);
      this.put(CampaignMapLayer.Base, base, this.gridPosition);
    }
    this.ground.zIndex = this.gridPosition.y + GROUND_DEPTH;
    this.put(height > 0 ? CampaignMapLayer.Content : CampaignMapLayer.Base, this.ground, this.groundPosition);
  }

  private addContent(height: number) {
    const foot = GAP * (this.model.isWonderCenter ? 2 : 1);
    this.content.posY = height * GAP + foot;
    this.root.label = `content_${this.model.id}`;
    this.root.zIndex = this.gridPosition.y + foot; // whoever walks there is sorted without the height of the land, too
    this.root.addChild(this.content);
    this.put(CampaignMapLayer.Content, this.root, this.gridPosition);
  }

  protected addFog() {
    this.fog = fogOver(this.model, this.campaign);
    this.fogNodes = [];
    if (!this.fog) return;
    const isMist = this.fog === 'mist';
    const picture = `${ResPath.TexTerrain}${isMist ? 'Mist' : 'BlackSoil'}_01-2x`;
    const overlay = new FreePicture(picture, `fog_overlay_${this.model.id}`);
    overlay.posY = GAP + (isMist ? this.lift : 0);
    overlay.scaleX = (this.gridPosition.y / CampaignConst.ROW_GAP) % 2 ? -1 : 1; // no two rows of clouds alike
    this.root.addChild(overlay);
    this.fogNodes.push(overlay);
    if (isMist || !this.campaign.isBottomBorder(this.model.id)) return;
    const base = new FreePicture(picture, `fog_base_${this.model.id}`);
    this.fogNodes.push(this.put(CampaignMapLayer.Base, base, this.gridPosition));
  }

  private addWonderLight() {
    const light = new FreePicture(`${ResPath.TexWonder}WonderLight_01-2x`, 'wonder_light');
    light.anchor.set(0.5, WONDER_LIGHT_FOOT);
    return this.float(light, 0, GAP);
  }

  /** The far half lies behind what stands there, the near half also over higher land before it. */
  private addGuideFrame() {
    const line = () => new FreePicture('ui/cell-line');
    const frame = this.lay(line(), GAP);
    frame.label = `guideFrame_${this.model.id}`;
    const near = new Node('near');
    near.mask = new Graphics().rect(-300, 0, 600, 300).fill('#ffffff');
    near.addChild(line(), near.mask);
    this.layBefore(near, GAP);
    frame.once('destroyed', () => near.destroy({ children: true }));
    return frame;
  }

  private addWonderBar() {
    const bar = this.float(new CampaignWonderProgressBar(), 0, 0);
    bar.setBasePosition(this.GroundPosition);
    return bar;
  }

  /** On the cell, among what stands there. */
  protected stand<View extends Container>(view: View, above = 0): View {
    view.posY = this.lift + above;
    this.root.addChild(view);
    return view;
  }

  /** Over the map, above its ground. */
  protected float<View extends Container>(view: View, x: number, above: number): View {
    const { x: groundX, y } = this.groundPosition;
    return this.put(CampaignMapLayer.UI, view, { x: groundX + x, y: y + above });
  }

  /** Flat on the ground. That of raised land is drawn among the contents and would hide the layer of the borders. */
  protected lay<View extends Container>(view: View, above: number): View {
    const { x, y } = this.groundPosition;
    const layer = this.model.height > 0 ? CampaignMapLayer.Content : CampaignMapLayer.Border;
    view.zIndex = this.gridPosition.y + GROUND_DEPTH - 0.5;
    return this.put(layer, view, { x, y: y + above });
  }

  /** Also over the ground of the row before it. */
  private layBefore<View extends Container>(view: View, above: number): View {
    const { x, y } = this.groundPosition;
    view.zIndex = this.gridPosition.y - CampaignConst.ROW_GAP + GROUND_DEPTH - 1;
    return this.put(CampaignMapLayer.Content, view, { x, y: y + above });
  }

  protected put<View extends Container>(layer: CampaignMapLayer, view: View, { x, y }: Place): View {
    const parent = this.layers.getLayerNode(layer);
    view.posX = x;
    view.posY = y;
    view.eventMode = 'none'; // the page knows which cell is tapped
    if (layer === CampaignMapLayer.Content) parent.addChildAt(view, getInsertSiblingIndex(parent, view.zIndex));
    else parent.addChild(view);
    this.showPart(view);
    this.parts.add(view);
    view.once('destroyed', () => this.parts.delete(view));
    return view;
  }
}
