/*
 * Gives a celebrity its body on the map: the skeleton, the size, the visual effects around it and
 * the walking speed. The constructor attaches the controller that decides where to go; its targets
 * come back through the inherited setNextTarget to moveToTarget. Loading is separate, and effects
 * arrive on their own after the figure.
 */
import { ItemQuality } from '../../../rules/items';
import { ConfigName } from '../../core/ConfigName';
import { SkeletonData } from '../../engine/skeletonData';
import type { Place } from '../../engine/space';
import { vlt } from '../../framework/vlt';
import { getViewAction } from './AnimDefines';
import { CelebrityAIController } from './CelebrityAIController';
import { CellActor } from './CellActor';
import {
  getCelebrityIdentifier,
  getCelebritySpinePath,
  getSpineEffectActionName,
  getSpineEffectPath,
  isSpineEffectInFront,
} from './celebrityFigures';
import { NPCActionType } from './NPCDefines';
import { SpineAnimView } from './SpineAnimView';

const SPEED = 35;
const GOLD_SCALE = 1.2;

/** A person of history who walks on the map while a member has that celebrity with him. */
export class CelebrityActor extends CellActor {
  constructor(
    private readonly celebrityId: string,
    readonly OwnerId: string,
  ) {
    super(getCelebrityIdentifier(celebrityId, OwnerId));
    this.aiController = new CelebrityAIController(this);
  }

  /** Fails when there is no figure to show. */
  async loadRes() {
    const person = vlt.config.get(ConfigName.GreatPerson, this.celebrityId);
    // An id without a config entry ends quietly with no figure, while a skeleton that can't be had
    // throws.
    if (!person) return;
    const data = await vlt.res.loadSpine(getCelebritySpinePath(person.SpineName));
    // The figure may have been destroyed during the wait, so it is checked again before use.
    if (!(data instanceof SkeletonData) || !this.figure.isValid) throw new Error(`no figure of ${this.celebrityId}`);
    this.figureScale = person.Quality === ItemQuality.Gold ? GOLD_SCALE : 1;
    this.figure.setAtlas(data);
    this.face(false);
    // Not awaited: a slow or missing effect doesn't hold up the figure.
    for (const name of person.VisualEffectsName ?? []) void this.addEffect(name);
  }

  /** It does not turn with the figure. */
  private async addEffect(name: string) {
    const data = await vlt.res.loadSpine(getSpineEffectPath(name));
    if (!(data instanceof SkeletonData) || !this.figure.isValid) return;
    const effect = new SpineAnimView();
    effect.setAtlas(data);
    effect.setScale(this.figureScale);
    effect.play(getSpineEffectActionName(name), true);
    // Children are drawn in order, so the last index puts the effect over the others and index 0
    // behind them.
    this.figure.addChildAt(effect, isSpineEffectInFront(name) ? this.figure.children.length : 0);
  }

  moveToTarget(target: Place) {
    this.walkTo(target, SPEED, NPCActionType.Walk);
  }

  override playAction(action: string, loop = false) {
    // Callers pass the plain action name; the one for the current view is looked up here.
    super.playAction(getViewAction(action, this.view), loop);
  }
}
