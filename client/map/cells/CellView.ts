import type { Container } from 'pixi.js';
import type { CampaignCellModel } from '../../campaign/CampaignCellModel';
import { CampaignConst } from '../../campaign/CampaignConst';
import type { CampaignModel } from '../../campaign/CampaignModel';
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
import { CampaignMapLayer } from '../CampaignMapLayer';
import { CampaignCacheResView } from '../overlays/CampaignCacheResView';
import { EnvBuffView } from '../overlays/EnvBuffView';
import { LandPrepareAnimView } from '../overlays/LandPrepareAnimView';
import { RuinGlow } from '../overlays/RuinGlow';
import { CellBorder } from './border';
import { CellLayers, type MapLayers } from './CellLayers';
import { type CellPicture, getCellPicture, throughMist, type Work } from './cellPicture';
import { type Fog, fogOver, isFogged } from './fog';
import { Overlay } from './Overlay';

const GAP = CampaignConst.LAYER_GAP;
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
  protected readonly layers: CellLayers;
  protected readonly ground: FreePicture;
  protected readonly root = new Node();
  protected readonly content = new FreePicture('', 'content');
  private readonly border?: CellBorder;
  /** What lies over the land, as it was drawn. */
  protected fog: Fog;
  protected fogNodes: FreePicture[] = [];
  private readonly wonderLight?: FreePicture;
  /** Output that waits to be collected by hand. */
  readonly cacheRes?: CampaignCacheResView;
  private drawn?: CellPicture;

  protected readonly prepare = new Overlay(() => this.stand(new LandPrepareAnimView()));
  protected readonly animals = new Overlay(() => this.stand(new AnimalCellView(), GAP));
  protected readonly landBar = new Overlay(() => this.layers.float(new CampaignLandProgressBar(), 10, 162));
  protected readonly buildingBar = new Overlay(() => this.layers.float(new CampaignBuildingProgressBar(), 0, 162));
  protected readonly pauseBar = new Overlay(() => this.layers.float(new CampaignPauseBar(), 0, 120));
  protected readonly remainsAnim = new Overlay(() => this.stand(new RuinGlow(), 150));
  private readonly halo = new Overlay(() => this.layers.lay(new CampaignBuildingHalo(), GAP));
  private readonly sparks = new Overlay(() => this.stand(new CampaignBuildingParticle(), GAP));
  private readonly light = new Overlay(() => this.addFrame('light', 'ui/cell-chosen', 'ui/cell-chosen-near'));
  private readonly guideFrame = new Overlay(() => this.addFrame('guideFrame', 'ui/cell-line', 'ui/cell-line-near'));
  private readonly envBadge = new Overlay(() => this.layers.float(new EnvBuffView(), 0, 30));
  private readonly wonderBar = new Overlay(() => this.addWonderBar());

  constructor(
    protected readonly campaign: CampaignModel,
    readonly model: CampaignCellModel,
    map: MapLayers,
  ) {
    const { id, height } = model;
    this.layers = new CellLayers(map, model, campaign.getGridPosition(id));
    this.ground = new FreePicture('', `ground_${id}`);
    this.addGround(height);
    if (campaign.isCoop) this.border = new CellBorder(campaign, model, this.layers);
    this.addContent(height);
    this.addFog();
    if (model.isWonderCenter) this.wonderLight = this.addWonderLight();
    if (campaign.manualCollect) {
      this.cacheRes = this.stand(new CampaignCacheResView());
      this.cacheRes.initView(model, this.layers.gridPosition);
    }
  }

  get GridPosition(): Place {
    return { ...this.layers.gridPosition };
  }
  /** Raised with the land. */
  get GroundPosition(): Place {
    return { ...this.layers.groundPosition };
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

  see(isSeen: boolean) {
    this.layers.see(isSeen);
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
    this.border?.show(color === undefined || this.isFogged ? 0 : flags, color);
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
    const { wonderLight } = this;
    if (wonderLight && this.layers.isFloating(wonderLight) && !this.isFogged) this.layers.lay(wonderLight, GAP);
  }

  private get lift() {
    return this.model.height * GAP;
  }

  private addGround(height: number) {
    if (height > 0) {
      const base = new FreePicture(`${ResPath.TexTerrain}Soil_01-2x`, `base_${this.model.id}`);
      this.layers.put(CampaignMapLayer.Base, base, this.layers.gridPosition);
    }
    this.layers.addGround(this.ground);
  }

  private addContent(height: number) {
    const { gridPosition } = this.layers;
    const foot = GAP * (this.model.isWonderCenter ? 2 : 1);
    this.content.posY = height * GAP + foot;
    this.root.label = `content_${this.model.id}`;
    this.root.zIndex = gridPosition.y + foot; // whoever walks there is sorted without the height of the land, too
    this.root.addChild(this.content);
    this.layers.put(CampaignMapLayer.Content, this.root, gridPosition);
  }

  protected addFog() {
    this.fog = fogOver(this.model, this.campaign);
    this.fogNodes = [];
    if (!this.fog) return;
    const { gridPosition } = this.layers;
    const isMist = this.fog === 'mist';
    const picture = `${ResPath.TexTerrain}${isMist ? 'Mist' : 'BlackSoil'}_01-2x`;
    const overlay = new FreePicture(picture, `fog_overlay_${this.model.id}`);
    overlay.posY = GAP + (isMist ? this.lift : 0);
    overlay.scaleX = (gridPosition.y / CampaignConst.ROW_GAP) % 2 ? -1 : 1; // no two rows of clouds alike
    this.root.addChild(overlay);
    this.fogNodes.push(overlay);
    if (isMist || !this.campaign.isBottomBorder(this.model.id)) return;
    const base = new FreePicture(picture, `fog_base_${this.model.id}`);
    this.fogNodes.push(this.layers.put(CampaignMapLayer.Base, base, gridPosition));
  }

  private addWonderLight() {
    const light = new FreePicture(`${ResPath.TexWonder}WonderLight_01-2x`, 'wonder_light');
    light.anchor.set(0.5, WONDER_LIGHT_FOOT);
    return this.layers.float(light, 0, GAP);
  }

  /** It lies behind what stands there. Higher land before it would hide its near part: that is drawn again over it. */
  private addFrame(name: string, picture: string, nearPart: string) {
    const frame = this.layers.lay(new FreePicture(picture, `${name}_${this.model.id}`), GAP);
    const near = this.layers.layBefore(new FreePicture(nearPart), GAP);
    frame.once('destroyed', () => near.destroy());
    return frame;
  }

  private addWonderBar() {
    const bar = this.layers.float(new CampaignWonderProgressBar(), 0, 0);
    bar.setBasePosition(this.GroundPosition);
    return bar;
  }

  /** On the cell, among what stands there. */
  protected stand<View extends Container>(view: View, above = 0): View {
    view.posY = this.lift + above;
    this.root.addChild(view);
    return view;
  }
}
