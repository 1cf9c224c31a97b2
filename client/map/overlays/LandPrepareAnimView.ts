import { CellType } from '../../../rules/cell';
import type { CampaignCellModel } from '../../campaign/CampaignCellModel';
import { CampaignReclaimController } from '../../campaign/CampaignReclaimController';
import { AppContext } from '../../core/AppContext';
import { GameContext } from '../../core/GameContext';
import { Node } from '../../engine/node';
import { FreePicture } from '../../engine/picture';
import { stopTweens, tween } from '../../engine/tween';
import { ResPath } from '../../toolkit/ResPath';
import { BuildSite } from './BuildSite';
import { ClaimCrew } from './claimCrew';
import { GROUNDWORK } from './groundwork';

export enum LandPrepareMode {
  PRE_CLAIM = 0,
  PRE_BUILD = 1,
  IN_CLAIM = 2,
  IN_BUILD = 3,
  PREVIEW_BUILD = 4,
}

/** Pictures of a land from untouched to nearly cleared. */
const LAST_STAGE = 3;
/** The middle of the cell's top, seen from its place on the map. */
const TOP = 35;

/** Stands on a cell from the moment something is queued there until the work is done. */
export class LandPrepareAnimView extends Node {
  private readonly fencesBack = new FreePicture(GROUNDWORK.fenceBehind);
  private readonly fencesFront = new FreePicture(GROUNDWORK.fenceBefore);
  private readonly content = new FreePicture();
  private readonly actorRoot = new Node('actors');
  private readonly outActorRoot = new Node('hunters');
  private readonly crew = new ClaimCrew();
  private site?: BuildSite;
  private mode?: LandPrepareMode;
  private stage?: number;
  private cell?: CampaignCellModel;

  constructor() {
    super('prepare');
    for (const one of [this.fencesBack, this.content, this.fencesFront]) one.posY = TOP;
    this.addChild(this.fencesBack, this.content, this.actorRoot, this.fencesFront, this.outActorRoot);
  }

  /** Animals belong before the far fence and behind all else. */
  addAnimals(animals: Node) {
    this.addChildAt(animals, 1);
  }

  /** A claim waits for its turn. */
  playPreClaimEffect(cell: CampaignCellModel) {
    if (!this.enter(LandPrepareMode.PRE_CLAIM)) return;
    this.showPicture(cell.isAnimalCell ? '' : pictureOf(cell), cell.buildingFlip);
    this.blink();
    this.endWork();
  }

  /** So does a building, grey as long as it does. */
  playPreBuildEffect(cell: CampaignCellModel) {
    if (!this.enter(LandPrepareMode.PRE_BUILD)) return;
    this.showPicture(pictureOf(cell), cell.buildingFlip);
    this.content.isGrey = true;
    this.blink();
    this.endWork();
  }

  playClaimEffect(cell: CampaignCellModel) {
    if (!this.enter(LandPrepareMode.IN_CLAIM)) return;
    const row = cell.cellConfig;
    this.unschedule(this.showStage);
    this.showPicture('');
    this.dropSite();
    this.cell = cell;
    this.stage = undefined;
    if (!row) return;
    this.crew.call(row, this.actorRoot, this.outActorRoot, -1);
    if (row.Type === CellType.Animal) return;
    this.showStage();
    if (!AppContext.IS_FOCUS_EDITION && cell.belongSelf()) this.schedule(this.showStage, 1);
  }

  playBuildEffect(cell: CampaignCellModel) {
    if (!this.enter(LandPrepareMode.IN_BUILD)) return;
    this.unschedule(this.showStage);
    this.showPicture('');
    this.crew.dismiss();
    this.showFences(false);
    this.cell = cell;
    this.site ??= this.addSite(cell);
    this.site.active = true;
    this.showSite();
    this.schedule(this.showSite, 0.5);
  }

  /** What it will be, while its board is open. */
  previewBuilding(cell: CampaignCellModel) {
    if (!this.enter(LandPrepareMode.PREVIEW_BUILD)) return;
    this.showPicture(pictureOf(cell), cell.buildingFlip);
    this.showFences(true);
    if (this.site) this.site.active = false;
  }

  /** The claim is done: what is left of the land falls step by step. */
  playProcessClaimAction({ cellConfig }: CampaignCellModel) {
    if (cellConfig?.Type === CellType.Animal) return;
    this.endMotion();
    this.content.opacity = 255;
    const steps = tween(this.content);
    for (let stage = this.stage ?? 0; stage <= LAST_STAGE; stage++) {
      steps.delay(0.4).call(() => this.setStage(stage + 1));
    }
    steps.call(() => this.fadeFences()).start();
  }

  /** The building is done: the rest rises in the time left. */
  playProcessBuildAction(_cell: CampaignCellModel, seconds: number) {
    if (!this.site) return;
    this.endMotion();
    this.site.finish(Math.max(seconds, 1));
  }

  resetState() {
    this.endMotion();
    this.crew.dismiss();
  }

  protected override onDestroy() {
    this.resetState();
  }

  /** False when it is so already: a refresh neither sends new workers nor starts anew. */
  private enter(mode: LandPrepareMode) {
    if (this.mode === mode) return false;
    this.mode = mode;
    this.unschedule(this.showSite);
    stopTweens(this.content);
    this.content.isGrey = false;
    this.content.opacity = 255;
    return true;
  }

  private endMotion() {
    this.unscheduleAll();
    stopTweens(this.content);
  }

  private endWork() {
    this.dropSite();
    this.crew.dismiss();
  }

  private blink() {
    const once = tween(this.content)
      .to(0.5, { opacity: 0 }, { easing: 'fade' })
      .to(0.5, { opacity: 255 }, { easing: 'fade' });
    tween(this.content).repeatForever(once).start();
  }

  private showPicture(path: string, flip = false) {
    this.content.path = path;
    this.content.scaleX = flip ? -1 : 1;
  }

  private readonly showStage = () => {
    const stage = this.cell ? stageOf(this.cell) : 0;
    if (stage !== this.stage) this.setStage(stage);
  };

  private setStage(stage: number) {
    this.stage = stage;
    const name = CampaignReclaimController.getReclaimTextureName(this.cell?.cellConfig?.CellResourceName ?? '', stage);
    this.showPicture(stage <= LAST_STAGE && name ? ResPath.TexReclaim + name : '');
    if (stage > LAST_STAGE) this.crew.dismiss();
  }

  private addSite(cell: CampaignCellModel) {
    const site = new BuildSite(pictureOf(cell), cell.buildingFlip);
    site.posY = TOP;
    this.actorRoot.addChild(site);
    return site;
  }

  private dropSite() {
    this.site?.destroy();
    this.site = undefined;
    this.showFences(true);
  }

  /** Once the record knows no end any more, the house stays as it stands until its last part is played. */
  private readonly showSite = () => {
    const { buildCheckTime, buildEndTime } = this.cell ?? {};
    if (this.site && this.cell && buildEndTime) this.site.progress = shareOf(this.cell, buildCheckTime, buildEndTime);
  };

  private showFences(on: boolean) {
    this.fencesBack.visible = on;
    this.fencesFront.visible = on;
  }

  private fadeFences() {
    for (const fence of [this.fencesBack, this.fencesFront]) {
      tween(fence).to(0.2, { opacity: 0 }, { easing: 'fade' }).start();
    }
  }
}

const pictureOf = ({ content, contentResPath }: CampaignCellModel) => (content ? contentResPath + content : '');

/** How much of the time from `start` to `end` is over, on the clock of the land. */
function shareOf({ ownerId }: CampaignCellModel, start = 0, end = 0) {
  const campaign = GameContext.getCampaign();
  if (!campaign || !end) return 0;
  const now = AppContext.IS_FOCUS_EDITION
    ? campaign.getMemberNowTime(false, ownerId ?? undefined)
    : campaign.getNowTime();
  return end > start ? (now - start) / (end - start) : 1;
}

function stageOf(cell: CampaignCellModel) {
  const share = shareOf(cell, cell.claimCheckTime, cell.claimEndTime);
  return Math.min(LAST_STAGE, Math.max(0, Math.ceil(share * 4) - 1));
}
