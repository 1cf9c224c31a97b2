import type { Container } from 'pixi.js';
import { CellVertex } from '../../campaign/cellShape';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import type { Place } from '../../engine/space';
import { ArrayUtil } from '../../framework/ArrayUtil';
import { ObjectUtil } from '../../toolkit/ObjectUtil';
import { CampaignMapLayer, sortByDepth } from '../CampaignMapLayer';
import { ActorState } from './ActorState';
import { CelebrityActor } from './CelebrityActor';
import type { CellActor } from './CellActor';
import { getCelebrityIdentifier } from './celebrityFigures';
import type { MapCell } from './MapCell';
import { NPCActor } from './NPCActor';
import { NPCController, type NPCLook } from './NPCController';
import { NPCBehavior, NPCConst, NPCGender, NPCSort } from './NPCDefines';
import { NPCWalkAIController } from './NPCWalkAIController';
import { getFreePlaces, getJobWeights, getNpcTarget, parseCellSlotId, stringifyCellSlotId } from './population';
import { ScoutActor } from './ScoutActor';
import { getScoutIdentifier, type IExploreScout } from './scouts';

const SORT_FRAMES = 10;
const CELEBRITY_SECONDS = 2;
/** Between the figures of one scout, and between two scouts. */
const SCOUT_SECONDS = { next: 1, other: 3 };
/** With so many villagers at most everybody is born at the camp. */
const FIRST = 2;
/** The first two stand so far left and right of each other's middle. */
const BORN_OFFSET = 25;
/** Beyond the edge of the screen by so much no figure is seen until it is looked for again. */
const MARGIN = 300;
/** To find a look that nobody has yet. */
const REDRAWS = 4;

/** What this keeper needs of the map page. */
interface MapPage {
  getCampaignCell(cellId: string): MapCell | undefined;
  getLayerNode(layer: CampaignMapLayer): Container;
  readonly camera: { isInView(point: Place, margin?: number): boolean };
}

/** Keeps everything that walks on the map: how many there are, where they begin, what they do, who stands before whom. */
export class CampaignActorController {
  private readonly campaign = GameContext.getCampaign();
  private npcCount = 0;
  private readonly npcList: NPCActor[] = [];
  private readonly npcSortCountList: number[] = Array(NPCConst.SORT_COUNT).fill(0);
  /** Work places that somebody holds. */
  private readonly npcStayCellIds: string[] = [];
  private emptyStayCellList: string[][] = [];
  private readonly scoutList: ScoutActor[] = [];
  private scoutTimer = 0;
  private celebrityList: CelebrityActor[] = [];
  private celebrityTimer = CELEBRITY_SECONDS;
  private available = false;
  private needRefresh = false;
  private sortTimer = 0;
  private sortDirty = false;

  constructor(private readonly page: MapPage) {
    this.refreshCellState();
  }

  /** Villagers are switched on. */
  get Available() {
    return this.available;
  }

  isNpcActive(): boolean {
    return Boolean(this.campaign && (this.campaign.hasBuilding() || this.campaign.getTotalPopulation() > 2));
  }

  activeNpc() {
    if (this.available) return;
    this.refreshNPCCount();
    this.available = true;
  }

  refreshNPCCount() {
    this.npcCount = getNpcTarget(this.campaign?.getTotalPopulation() ?? 0);
    this.needRefresh = this.npcList.length !== this.npcCount;
  }

  refreshCellState() {
    this.emptyStayCellList = this.campaign ? getFreePlaces(this.campaign, this.npcStayCellIds) : [];
  }

  /** Land may have been claimed while nobody looked: who worked there, as the map shows it, goes. */
  leaveClaimedLand() {
    const places = new Set(this.npcStayCellIds.map((id) => parseCellSlotId(id)[0]));
    for (const id of places) if (this.page.getCampaignCell(id)?.model.ownerId) this.clearCell(id);
    this.refreshCellState();
  }

  /** Its workers go. It stays open to those who walk, and to explorers. */
  clearCell(cellId: string) {
    const leaving = this.npcList.filter((npc) => npc.Behavior === NPCBehavior.STAY && npc.CellId === cellId);
    for (const npc of leaving) this.removeNpc(npc);
    if (leaving.length) this.needRefresh = true;
    for (const sort of [NPCSort.Logger, NPCSort.Hunter, NPCSort.Miner]) {
      const places = this.emptyStayCellList[sort] ?? [];
      this.emptyStayCellList[sort] = places.filter((id) => parseCellSlotId(id)[0] !== cellId);
    }
  }

  update(dt: number) {
    this.sortTimer = (this.sortTimer + 1) % SORT_FRAMES;
    for (const actor of this.npcList) this.updateActor(actor, dt);
    for (const actor of this.scoutList) this.updateActor(actor, dt);
    for (const actor of this.celebrityList) this.updateActor(actor, dt);
    if (this.sortDirty && this.sortTimer === 0) {
      sortByDepth(this.page.getLayerNode(CampaignMapLayer.Content));
      this.sortDirty = false;
    }
    if (this.needRefresh) this.checkNpc();
    this.checkScouts(dt);
    this.checkCelebrities(dt);
  }

  dispose() {
    for (const actor of [...this.npcList, ...this.scoutList, ...this.celebrityList]) actor.dispose();
    this.npcList.length = 0;
    this.scoutList.length = 0;
    this.celebrityList = [];
  }

  /** Out of sight nobody is drawn or moves a limb. */
  private updateActor(actor: CellActor, dt: number) {
    actor.AIController?.update(dt);
    if (actor.InMoving) this.sortDirty = true;
    // Together with the sorting: each change of what is drawn costs the renderer a new plan.
    if (this.sortTimer === 0) actor.figure.visible = this.page.camera.isInView(actor.Position, MARGIN);
  }

  // ---- villagers: one comes or goes in a frame ----

  private checkNpc() {
    if (!this.available || !NPCController.npcResLoaded) return;
    if (this.npcList.length === this.npcCount) this.needRefresh = false;
    else if (this.npcList.length > this.npcCount) this.removeRandomNpc();
    else if (this.npcCount <= FIRST) this.generateBornNpc();
    else this.generateRandomNpc();
  }

  private generateBornNpc() {
    const born = this.campaign?.isTutorial() ? this.campaign.getTutorialBornCell() : this.campaign?.getBaseCamp();
    const cell = born && this.page.getCampaignCell(born.id);
    if (!cell) return;
    const isFirst = !this.npcList.length;
    const npc = this.newNpc(NPCSort.Walker, true, isFirst ? NPCGender.Man : NPCGender.Woman);
    const offset = { x: isFirst ? -BORN_OFFSET : BORN_OFFSET, y: 0 };
    npc.placeInCell(cell, CellVertex.CENTER, 0, offset);
    if (npc.AIController instanceof NPCWalkAIController) npc.AIController.setBornOffset(offset);
    this.addNpc(npc, ActorState.Born);
  }

  private generateRandomNpc() {
    const sort: NPCSort = ArrayUtil.randomByWeight(
      getJobWeights(this.npcSortCountList, this.emptyStayCellList, this.npcCount),
    );
    const place = ArrayUtil.randomElement(this.emptyStayCellList[sort] ?? []);
    const [cellId, slot] = parseCellSlotId(place ?? '');
    const cell = this.page.getCampaignCell(cellId);
    if (!cell) return;
    const npc = this.newNpc(sort);
    if (sort === NPCSort.Walker) {
      npc.placeInCell(cell, CellVertex.getRandomVertex());
      return this.addNpc(npc, ActorState.Move);
    }
    npc.placeInCell(cell, sort === NPCSort.Hunter ? CellVertex.DOWN : CellVertex.CENTER, slot);
    const slotId = stringifyCellSlotId(cellId, slot);
    this.npcStayCellIds.push(slotId);
    ArrayUtil.removeElement(this.emptyStayCellList[sort] ?? [], slotId);
    this.addNpc(npc, sort === NPCSort.Hunter ? ActorState.Drive : ActorState.Interact);
  }

  private newNpc(sort: NPCSort, starter = false, gender?: NPCGender) {
    const draw = () => NPCController.generateNPC(this.campaign?.age.age ?? '1', starter, gender);
    const hasTwin = (look: NPCLook) => this.npcList.some(({ Look }) => ObjectUtil.isObjectEqual(Look, look));
    let look = draw();
    for (let i = 0; i < REDRAWS && hasTwin(look); i++) look = draw();
    return new NPCActor(look, sort);
  }

  private addNpc(npc: NPCActor, state: ActorState) {
    this.npcList.push(npc);
    this.npcSortCountList[npc.Sort] = (this.npcSortCountList[npc.Sort] ?? 0) + 1;
    npc.AIController?.changeState(state);
  }

  private removeRandomNpc() {
    const npc = ArrayUtil.randomElement(this.npcList);
    if (npc) this.removeNpc(npc);
  }

  /** The place stays closed until the free places are counted anew. */
  private removeNpc(npc: NPCActor) {
    ArrayUtil.removeElement(this.npcList, npc);
    this.npcSortCountList[npc.Sort] = (this.npcSortCountList[npc.Sort] ?? 0) - 1;
    if (npc.Behavior === NPCBehavior.STAY) {
      ArrayUtil.removeElement(this.npcStayCellIds, stringifyCellSlotId(npc.CellId, npc.CellSlotIndex));
    }
    npc.dispose();
  }

  // ---- scouts ----

  private checkScouts(dt: number) {
    if (this.scoutTimer > 0) {
      this.scoutTimer -= dt;
      return;
    }
    const entry = features.CampaignTradeController.getExploreScout();
    if (!entry) return;
    this.createScout(entry);
    this.scoutTimer = (entry.order ?? FIRST) < FIRST ? SCOUT_SECONDS.next : SCOUT_SECONDS.other;
  }

  /** While a figure of that name still walks, no second one comes. */
  private createScout(entry: IExploreScout) {
    if (this.scoutList.some(({ Type }) => Type === getScoutIdentifier(entry))) return;
    const scout = new ScoutActor(entry);
    this.sendOut(scout, this.campaign?.camp.cellId);
    this.scoutList.push(scout);
  }

  removeScout(identifier: string) {
    const scout = this.scoutList.find(({ Type }) => Type === identifier);
    if (!scout) return;
    ArrayUtil.removeElement(this.scoutList, scout);
    scout.disappear();
  }

  // ---- celebrities ----

  private checkCelebrities(dt: number) {
    this.celebrityTimer -= dt;
    if (this.celebrityTimer > 0) return;
    this.celebrityTimer = CELEBRITY_SECONDS;
    const wanted = Object.values(this.campaign?.member ?? {}).flatMap(({ shortId, celebrity }) =>
      Object.keys(celebrity?.group ?? {}).map((id) => ({ id, shortId, name: getCelebrityIdentifier(id, shortId) })),
    );
    for (const { id, shortId, name } of wanted) {
      if (this.celebrityList.some(({ Type }) => Type === name)) continue;
      const celebrity = new CelebrityActor(id, shortId);
      this.sendOut(celebrity, this.campaign?.getCamp(shortId)?.cellId);
      this.celebrityList.push(celebrity);
    }
    const isWanted = ({ Type }: CelebrityActor) => wanted.some(({ name }) => name === Type);
    for (const celebrity of this.celebrityList) if (!isWanted(celebrity)) celebrity.dispose();
    this.celebrityList = this.celebrityList.filter(isWanted);
  }

  /** From the middle of a camp, as soon as there is a figure to see. */
  private sendOut(actor: ScoutActor | CelebrityActor, cellId = '') {
    const cell = this.page.getCampaignCell(cellId);
    if (cell) actor.placeInCell(cell);
    actor.loadRes().then(
      () => actor.AIController?.changeState(ActorState.Born),
      () => {}, // it stays unseen
    );
  }
}
