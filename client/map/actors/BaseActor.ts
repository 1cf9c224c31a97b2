import type { Place } from '../../engine/space';
import { tween } from '../../engine/tween';
import type { ActorAIController } from './ActorAIController';
import { getAnimDirection, getHeading, getMoveDirectionVector, MoveDirection } from './AnimDefines';
import { SpineAnimView } from './SpineAnimView';

/** A figure that somebody steers. Its owner drives the controller every frame and disposes of it. */
export abstract class BaseActor {
  readonly figure = new SpineAnimView();
  protected aiController?: ActorAIController;
  protected moveDir = MoveDirection.NONE;
  protected figureScale = 1;
  private inMoving = false;
  private targetPos: Place = { x: 0, y: 0 };
  /** Seconds until it arrives. */
  private moveTimer = 0;
  private moveSpeed: Place = { x: 0, y: 0 };
  /** How much higher than its place it stands, on raised ground; and by how much that grows in a second. */
  private lift = 0;
  private liftSpeed = 0;
  protected targetLift = 0;
  private discard = false;

  constructor(private readonly type: string) {
    this.figure.label = `Actor_${type}`;
  }

  /** Path of its skeleton. */
  get resPath() {
    return '';
  }
  get Type() {
    return this.type;
  }
  get node() {
    return this.figure;
  }
  get AIController() {
    return this.aiController;
  }
  get InMoving() {
    return this.inMoving;
  }
  get MoveDir() {
    return this.moveDir;
  }
  get Position(): Place {
    return { x: this.figure.posX, y: this.figure.zIndex };
  }
  get TargetPos(): Place {
    return { ...this.targetPos };
  }
  get Discard() {
    return this.discard;
  }

  /** Its owner removes it in the next frame. */
  setDiscard() {
    this.discard = true;
  }

  dispose() {
    this.aiController?.clear();
    this.aiController = undefined;
    this.figure.destroy();
  }

  /** Fades away, then is disposed of. */
  disappear() {
    tween(this.figure)
      .to(0.5, { opacity: 0 }, { easing: 'fade' })
      .call(() => this.dispose())
      .start();
  }

  /** On the plane of the map. What stands farther up there is drawn behind. */
  setPosition({ x, y }: Place, lift = this.lift) {
    this.lift = lift;
    this.figure.posX = x;
    this.figure.posY = y + lift;
    this.figure.zIndex = y;
  }

  playAction(action: string, loop = false) {
    this.figure.play(action, loop);
  }
  getCurrentAction() {
    return this.figure.CurrentAction;
  }
  setActionCompleteListener(callback: () => void) {
    this.figure.setCompleteListener(callback);
  }
  removeActionCompleteListener() {
    this.figure.setCompleteListener(null);
  }
  setClickListener(callback: () => void) {
    this.figure.setClickListener(callback);
  }

  /** Goes there in a straight line at `speed` units a second, and faces the way. */
  protected walkTo(target: Place, speed: number, action: string) {
    const { x, y } = this.Position;
    const [dx, dy] = [target.x - x, target.y - y];
    const way = Math.hypot(dx, dy);
    this.targetPos = { x: target.x, y: target.y };
    this.inMoving = true;
    this.moveDir = getHeading(dx, dy);
    this.moveTimer = way / speed;
    this.moveSpeed = way > 0 ? { x: (dx / way) * speed, y: (dy / way) * speed } : { x: 0, y: 0 };
    this.liftSpeed = this.moveTimer > 0 ? (this.targetLift - this.lift) / this.moveTimer : 0;
    this.face(dx > 0);
    this.playAction(action, true);
  }

  updateMove(dt: number) {
    if (!this.inMoving) return;
    this.moveTimer -= dt;
    if (this.moveTimer > 0) return this.advance(dt);
    this.inMoving = false;
    this.setPosition(this.targetPos, this.targetLift);
  }

  /** Goes on in one direction until told otherwise; `NONE` stops. */
  protected walkOn(direction: MoveDirection, speed: number, action: string) {
    this.moveDir = direction;
    this.inMoving = direction !== MoveDirection.NONE;
    if (!this.inMoving) return;
    const { x, y } = getMoveDirectionVector(direction);
    this.moveSpeed = { x: x * speed, y: y * speed };
    this.face(x > 0);
    this.playAction(action, true);
  }

  updateMoveTowards(dt: number) {
    if (this.inMoving && this.moveDir !== MoveDirection.NONE) this.advance(dt);
  }

  /** The side from which it is seen now. */
  protected get view() {
    return getAnimDirection(this.moveDir);
  }

  /** All figures are drawn facing left. */
  protected face(right: boolean) {
    this.figure.setScale(right ? -this.figureScale : this.figureScale, this.figureScale);
  }

  private advance(dt: number) {
    const { x, y } = this.Position;
    this.setPosition({ x: x + this.moveSpeed.x * dt, y: y + this.moveSpeed.y * dt }, this.lift + this.liftSpeed * dt);
  }
}
