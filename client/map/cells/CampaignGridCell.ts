import { CampaignCellState, CellType } from '../../../rules/cell';
import { CampaignResource, ItemType } from '../../../rules/items';
import { CampaignManager } from '../../campaign/CampaignManager';
import { AppContext } from '../../core/AppContext';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { halt } from '../../engine/halt';
import { stopTweens, tween, wait } from '../../engine/tween';
import { vlt } from '../../framework/vlt';
import { ItemController } from '../../toolkit/ItemController';
import { MathUtil } from '../../toolkit/MathUtil';
import { CampaignBuildingUpgradeEffect } from '../bars/buildingEffects';
import { CampaignLandProgressBar } from '../bars/CampaignLandProgressBar';
import { ResBubbleView } from '../bars/ResBubbleView';
import { BuildSite } from '../overlays/BuildSite';
import { puff, sparkle } from '../overlays/dust';
import { LandReclaimAnimView } from '../overlays/LandReclaimAnimView';
import { CellShow } from './CellShow';
import { CellView } from './CellView';
import { fogOver } from './fog';
import { tapCell } from './tapCell';

const { TYPE_RECLAIM, TYPE_BUILDING } = CampaignLandProgressBar;
const { IN_CLAIM, CLAIMED, IN_BUILD, BUILT } = CampaignCellState;
const { TUTORIAL_LAND_CLAIM_ANIM_UPDATE, TUTORIAL_BUILDING_ANIM_UPDATE } = EventName;

const FADE_SECONDS = 0.5;
const BUILD_SECONDS = 0.96;
/** In a replay the bars need so long for their whole way. */
const REPLAY_SECONDS = 2;
/** The middle of the land's top, seen from the cell's place. */
const TOP = 35;
/** Its size under a finger. */
const SUNK = 0.93;
const PRESSED = '#E6EADD';

/** One cell of the map: draws its record, and plays what changes on it. */
export class CampaignGridCell extends CellView {
  private readonly show = new CellShow();
  /** The state drawn last. */
  private curState?: CampaignCellState;
  private isReleased = false;
  /** The board over this cell shows what is being done there. */
  private isBoardOpen = false;
  /** Something changed meanwhile. */
  private isOutdated = false;

  /** Taps wait until it is over. */
  get AnimPlaying(): boolean {
    return this.show.kind !== undefined && this.show.kind !== 'replay';
  }
  get isReplaying(): boolean {
    return this.show.kind === 'replay';
  }
  /** Shows at once what the replay would come to. */
  stopReplay() {
    if (this.isReplaying) this.show.end();
  }
  /** It stands still, to go on later. */
  holdReplay(isStill: boolean) {
    for (const part of [this.root, this.landBar.here]) if (part) halt(part, isStill);
  }

  /** What stands there gives under the finger, and the land darkens: it could not shrink without a gap. */
  press(isDown: boolean) {
    const { scale } = this.root;
    const size = isDown ? SUNK : 1;
    stopTweens(scale);
    tween(scale).to(0.06, { x: size, y: size }, { easing: 'sineOut' }).start();
    this.ground.tint = isDown ? PRESSED : '#FFFFFF';
  }

  onCellClick() {
    tapCell(this, this.campaign);
  }

  /** Ends what is played and draws everything anew. */
  refreshView() {
    this.show.end();
    if (this.isFogOutdated) {
      for (const node of this.fogNodes) node.destroy();
      this.addFog();
    }
    this.drawGround();
    this.refreshContent();
    this.refreshBorder();
  }
  refreshGround() {
    this.drawGround();
  }
  refreshContent() {
    if (this.isReleased || this.fog === 'clouds') return;
    this.curState = this.model.state;
    this.isOutdated = this.isBoardOpen && this.curState < BUILT;
    if (this.isOutdated) return;
    this.drawContent();
    this.cacheRes?.refreshCache();
  }
  refreshBorder() {
    this.updateBorder(...this.campaign.getCellBorderInfo(this.model.id));
  }

  /** What stood there fades, then the land is drawn as it is. */
  clearContent() {
    const target = this.remainsAnim.here ?? this.content;
    this.show.begin('fade', () => {
      stopTweens(target);
      this.refreshContent();
    });
    this.clearBuilding();
    target.opacity = 255;
    tween(target)
      .to(FADE_SECONDS, { opacity: 0 }, { easing: 'fade' })
      .call(() => this.show.end(true))
      .start();
  }

  /** It lifts from this land, or from land beside it: then only mist is left here. */
  clearFog() {
    if (!this.isFogOutdated) return;
    const old = this.fogNodes;
    this.addFog();
    this.drawGround();
    this.refreshContent();
    this.refreshBorder();
    this.show.begin('fade', (isDone) => {
      for (const node of old) node.destroy();
      if (isDone) this.refreshContent(); // what has changed meanwhile
    });
    for (const node of old) {
      tween(node)
        .to(FADE_SECONDS, { opacity: 0 }, { easing: 'fade' })
        .call(() => this.show.end(true))
        .start();
    }
  }
  /** The first building has driven the guide's fog away. */
  checkClearTutorialFog() {
    if (this.fog) this.clearFog();
  }
  private get isFogOutdated() {
    return this.fog !== fogOver(this.model, this.campaign);
  }

  /** Land that was just claimed, with no time between. */
  playClaimAnim() {
    const row = this.model.cellConfig;
    if (this.show.kind === 'claim') return;
    if (!row) return this.refreshContent();
    this.curState = this.model.state;
    const effect = new LandReclaimAnimView();
    const tellEnd = this.tellGuide(TUTORIAL_LAND_CLAIM_ANIM_UPDATE);
    this.show.begin('claim', (isDone) => {
      this.animals.remove();
      effect.destroy();
      this.landBar.remove();
      this.refreshContent();
      tellEnd();
      if (isDone) this.burstMaterials();
    });
    this.clearStands();
    this.stand(effect);
    this.moveAnimalsInto(effect);
    this.animals.here?.playExitAction();
    this.landBar.get().initProgress(TYPE_RECLAIM, 1);
    effect.setCompleteCallback(() => this.show.end(true));
    effect.playEffect(row);
  }

  /** A building that stands at once. `done` is called when it does, however that came about. */
  playBuildAnim(done?: () => void) {
    if (this.show.kind === 'build') return;
    this.curState = this.model.state;
    const { content, contentResPath, buildingFlip } = this.model;
    const site = new BuildSite(content ? contentResPath + content : '', buildingFlip);
    const tellEnd = this.tellGuide(TUTORIAL_BUILDING_ANIM_UPDATE);
    this.show.begin('build', (isDone) => {
      stopTweens(this.root);
      site.destroy();
      this.landBar.remove();
      this.refreshContent();
      if (isDone) this.celebrate();
      tellEnd();
      done?.();
    });
    this.clearStands();
    this.stand(site, TOP);
    this.landBar.get().initProgress(TYPE_BUILDING, BUILD_SECONDS);
    site.finish(BUILD_SECONDS);
    tween(this.root)
      .delay(BUILD_SECONDS)
      .call(() => this.show.end(true))
      .start();
  }

  /** Shows how the land came from the state drawn last to what it is now. A second call ends the first. */
  async processStateChange() {
    if (this.isReplaying) return this.show.end();
    const from = this.curState;
    const to = this.model.state;
    if (from === undefined || this.isFogged || to < from || (from < IN_CLAIM && to < IN_CLAIM))
      return this.refreshContent();

    const guide = features.TutorialController;
    const tellClaim = owed(
      from < CLAIMED && to > IN_CLAIM && guide.needCheckWaitingClaimAnim,
      TUTORIAL_LAND_CLAIM_ANIM_UPDATE,
    );
    const tellBuild = owed(
      from < BUILT && to === BUILT && guide.needCheckWaitingBuildAnim,
      TUTORIAL_BUILDING_ANIM_UPDATE,
    );
    const goesOn = this.show.begin('replay', () => {
      this.holdReplay(false);
      this.refreshContent();
      tellClaim();
      tellBuild();
    });
    if (from < CLAIMED) await this.replayClaim(to > IN_CLAIM, goesOn, tellClaim);
    if (!goesOn()) return;
    await wait(0.2, this.root);
    if (goesOn() && from < BUILT && to >= IN_BUILD) await this.replayBuild(to > IN_BUILD, goesOn);
    if (goesOn()) this.show.end(true);
  }

  private async replayClaim(isDone: boolean, goesOn: () => boolean, tellEnd: () => void) {
    this.content.path = '';
    const overlay = this.prepare.get();
    const row = this.model.cellConfig;
    if (row?.Type === CellType.Animal) {
      this.animals.get().updateClaimContent(row); // whoever grazes there is hunted now
      this.moveAnimalsInto(overlay);
    }
    overlay.playClaimEffect(this.model);
    const bar = this.landBar.get();
    const rest = REPLAY_SECONDS * (1 - bar.Progress);
    if (!isDone) {
      this.showLandProgress(TYPE_RECLAIM, REPLAY_SECONDS);
      await wait(rest, this.root);
      return;
    }
    overlay.playProcessClaimAction(this.model);
    this.animals.here?.playExitAction();
    bar.initProgress(TYPE_RECLAIM, REPLAY_SECONDS, REPLAY_SECONDS * bar.Progress);
    await wait(rest, this.root);
    tellEnd();
    if (!goesOn()) return;
    this.animals.remove();
    this.removePrepare();
    this.burstMaterials();
  }

  private async replayBuild(isDone: boolean, goesOn: () => boolean) {
    this.hideEnvBuffInfo();
    const overlay = this.prepare.get();
    overlay.playBuildEffect(this.model);
    const bar = this.landBar.get();
    const rest = REPLAY_SECONDS * (1 - bar.Progress);
    if (!isDone) {
      this.showLandProgress(TYPE_BUILDING, REPLAY_SECONDS);
      await wait(rest, this.root);
      return;
    }
    overlay.playProcessBuildAction(this.model, rest);
    bar.initProgress(TYPE_BUILDING, REPLAY_SECONDS, REPLAY_SECONDS * bar.Progress);
    await wait(Math.max(rest + 0.5, 1), this.root); // the last of the house needs a second
    if (!goesOn()) return;
    this.refreshContent();
    this.celebrate();
    if (AppContext.IS_FOCUS_EDITION) this.processEarnResources();
  }

  /** Icons of what a building makes. */
  processEarnResources() {
    const { building } = this.model;
    if (!building) return;
    const value = ItemController.getQualityIconCount(building.quality ?? '');
    this.collect(ItemType.CampaignRes, CampaignResource.Development, value, true);
    for (const id of building.getProductMaterials()) this.collect(ItemType.Material, id, MathUtil.randomInt(1, 3));
  }
  private burstMaterials() {
    for (const id of this.model.claimMaterial) this.collect(ItemType.Material, id, MathUtil.randomInt(1, 3));
  }
  private collect(type: string, id: string, value: number, flyAway = false) {
    const cellId = this.model.id;
    vlt.event.emit(EventName.CAMPAIGN_RESOURCES_COLLECT, { cellId, item: { type, id, value }, flyAway });
  }

  /** The "+12" over what has just paid. */
  playDevCollectAction(text: string) {
    const bubble = new ResBubbleView();
    if (this.model.cellType === CellType.Birthplace) {
      const zoom = CampaignManager.getCameraZoomRatio();
      Object.assign(bubble, { uniformScale: zoom, posY: 80 * zoom });
      CampaignManager.addToCampBoard(bubble);
    } else this.layers.float(bubble, 0, 240);
    if (bubble.parent) bubble.playCollectAction(text, true);
    else bubble.destroy();
  }
  playBuildingUpgradeEffect() {
    if (this.model.hasBuilding) this.shine(true);
  }
  private shine(hasArrows: boolean) {
    if (!this.content.path) return;
    const effect = this.stand(new CampaignBuildingUpgradeEffect(), this.content.posY - this.model.height * TOP);
    effect.scaleX = this.content.scaleX;
    effect.playEffect(this.content.path, hasArrows);
  }
  /** Time flies: the bar fills again and again. */
  showBuildingProgressBarEffect() {
    const { building, id } = this.model;
    if (!building) return;
    this.buildingBar.get().playFastForwardEffect(id, building.quality, () => this.buildingBar.remove());
  }

  setOperationViewVisible(isOpen: boolean) {
    this.isBoardOpen = isOpen;
    if (this.landBar.here) this.landBar.here.active = !isOpen;
    const { state } = this.model;
    if (isOpen && state === IN_BUILD) this.prepare.here?.previewBuilding(this.model);
    if (isOpen || this.show.kind) return;
    // Work that was done under the board is still to be played.
    if (this.isOutdated || state === IN_CLAIM || state === IN_BUILD) this.refreshContent();
  }
  setBuildingProgressbarVisible(isVisible: boolean) {
    this.buildingBar.here?.setVisible(isVisible);
    this.pauseBar.here?.setVisible(isVisible);
  }

  /** The page is hidden. */
  dispose() {
    this.show.end();
  }
  /** The map is torn down; the page destroys the nodes. */
  releaseResources() {
    this.isReleased = true;
    this.show.end();
    this.prepare.here?.resetState();
  }

  /** The house lands on its ground. */
  private celebrate() {
    const { posY } = this.content;
    puff(this.root, { x: 0, y: posY - 40 }, { count: 10, reach: 150 });
    sparkle(this.root, { x: 0, y: posY + 60 });
    this.shine(false);
    this.content.scaleY = 0.86;
    tween(this.content).to(0.35, { scaleY: 1 }, { easing: 'backOut' }).start();
  }

  /** The guide waits as long as something is played; the function that is returned tells it the end, once. */
  private tellGuide(event: typeof TUTORIAL_LAND_CLAIM_ANIM_UPDATE) {
    if (features.TutorialController.isTutorialQuestComplete) return () => {};
    vlt.event.emit(event, true);
    return owed(true, event);
  }
}

function owed(isOwed: boolean | undefined, event: typeof TUTORIAL_LAND_CLAIM_ANIM_UPDATE) {
  let isOpen = isOwed;
  return () => {
    if (isOpen) vlt.event.emit(event, false);
    isOpen = false;
  };
}
