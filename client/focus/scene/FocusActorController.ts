import { GameContext } from '../../core/GameContext';
import type { Node } from '../../engine/node';
import { screen } from '../../engine/touch';
import { ActorState } from '../../map/actors/ActorState';
import { MoveDirection } from '../../map/actors/AnimDefines';
import { NPCActor } from '../../map/actors/NPCActor';
import { NPCController, type NPCLook } from '../../map/actors/NPCController';
import { NPCSort } from '../../map/actors/NPCDefines';
import { MathUtil } from '../../toolkit/MathUtil';
import { FocusNPCWorkAIController } from './FocusNPCWorkAIController';

/** People are drawn for the map, where all is small. */
const SCALE = 2;
/** From the middle of a figure down to its feet. */
const FEET = 28;
const EDGE = 50;
/** The most that are ever on their way. */
const CROWD = 5;
const TRIES = 10;

/** Those who follow each other differ in more than their skin: from afar they would be twins. */
const isAlike = (one: NPCLook, other: NPCLook) => one.gender === other.gender && one.old === other.old;
const isSame = (one: NPCLook, other: NPCLook) => isAlike(one, other) && one.skin === other.skin;

/** Lets villagers pass by: a few at once, one after the other. */
export class FocusActorController {
  private passers: NPCActor[] = [];
  /** How many may be on their way. */
  private most = 0;
  /** How the last ones looked, the latest first. */
  private seen: NPCLook[] = [];
  /** Seconds to the next. */
  private pause = 0;

  constructor(private readonly road: Node) {}

  playPrepareAction() {
    this.invite(false);
  }
  playOnGoingAction() {
    this.invite(true);
  }
  private invite(duringFocus: boolean) {
    FocusNPCWorkAIController.duringFocus = duringFocus;
    this.most = MathUtil.randomInt(2, CROWD);
    this.pause = 0;
  }

  /** All hurry away. */
  playExitAction() {
    this.most = 0;
    for (const { AIController, Discard } of this.passers) if (!Discard) AIController?.changeState(ActorState.Exit);
  }

  update(dt: number) {
    for (const { AIController } of this.passers) AIController?.update(dt);
    if (this.passers.some(({ Discard }) => Discard)) this.removeGone();
    if (this.passers.length >= this.most || !NPCController.npcResLoaded) return;
    this.pause -= dt;
    if (this.pause >= 0) return;
    this.addPasser();
    this.pause = MathUtil.randomInt(5, 10);
  }

  dispose() {
    for (const passer of this.passers) passer.dispose();
    this.passers = [];
    this.most = 0;
  }

  private removeGone() {
    for (const passer of this.passers) if (passer.Discard) passer.dispose();
    this.passers = this.passers.filter(({ Discard }) => !Discard);
  }

  /** Nobody meets himself on the road. */
  private findStranger(): NPCLook {
    const age = GameContext.getCampaign()?.age.age ?? '1';
    const isKnown = (look: NPCLook) => this.seen.some((one, i) => (i ? isSame : isAlike)(one, look));
    let look = NPCController.generateNPC(age);
    for (let tries = 0; tries < TRIES && isKnown(look); tries++) look = NPCController.generateNPC(age);
    this.seen = [look, ...this.seen.slice(0, CROWD - 1)];
    return look;
  }

  private addPasser() {
    const passer = new NPCActor(this.findStranger(), NPCSort.Walker, null);
    const reach = (screen.width / 2 + EDGE) / SCALE;
    const isFromRight = MathUtil.probability(0.5);
    const direction = isFromRight ? MoveDirection.LEFT : MoveDirection.RIGHT;
    this.road.uniformScale = SCALE;
    passer.placeInUI(this.road, { x: isFromRight ? reach : -reach, y: FEET });
    const walk = new FocusNPCWorkAIController(passer, direction, reach);
    passer.setAIController(walk);
    walk.changeState(ActorState.Move);
    this.passers.push(passer);
  }
}
