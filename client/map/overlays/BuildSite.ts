import { Graphics } from 'pixi.js';
import { MovingPicture } from '../../engine/movingPicture';
import { Node } from '../../engine/node';
import { FreePicture } from '../../engine/picture';
import { stopTweens, tween } from '../../engine/tween';
import { MathUtil } from '../../toolkit/MathUtil';
import { puff } from './dust';
import { GROUNDWORK } from './groundwork';

/** A building's picture reaches so far from its middle. */
const LOW = -190;
const HIGH = 250;
const HAMMER_SECONDS = 0.45;
const HURRY = 3;

/** A house that rises behind its scaffold, over a pale picture of what it will be. Its middle is that of the cell's top. */
export class BuildSite extends Node {
  private readonly plan = new FreePicture();
  private readonly walls = new FreePicture();
  private readonly raised = new Graphics().rect(-300, -1, 600, 1).fill('#ffffff');
  private readonly scaffold = new MovingPicture('anim/card_build/CardBuild');
  private share = 0;
  private untilHammer = HAMMER_SECONDS;

  constructor(picture: string, flip: boolean) {
    super('site');
    for (const one of [this.plan, this.walls]) {
      one.path = picture;
      one.scaleX = flip ? -1 : 1;
    }
    Object.assign(this.plan, { tint: '#9AD0FF', opacity: 90 });
    this.walls.mask = this.raised;
    this.raised.posY = LOW;
    this.scaffold.play('card_build', true);
    this.addChild(new FreePicture(GROUNDWORK.yard), this.plan, this.raised, this.walls, this.scaffold);
    this.progress = 0;
  }

  /** How much of the house stands. */
  get progress() {
    return this.share;
  }

  set progress(share: number) {
    this.share = MathUtil.clamp(share, 0, 1);
    this.raised.scaleY = Math.max(1, (HIGH - LOW) * this.share);
  }

  /** The rest rises in so many seconds, with everybody in a hurry; then the scaffold falls. */
  finish(seconds: number) {
    stopTweens(this);
    this.scaffold.speed = HURRY;
    tween<BuildSite>(this).to(seconds, { progress: 1 }, { easing: 'sineInOut' }).start();
    tween(this.scaffold)
      .delay(seconds * 0.75)
      .to(seconds * 0.25, { opacity: 0, posY: -26 }, { easing: 'sineIn' })
      .start();
  }

  /** Dust where they hammer. */
  override update(dt: number) {
    this.untilHammer -= dt;
    if (this.untilHammer > 0 || this.share >= 1) return;
    this.untilHammer = HAMMER_SECONDS * (0.7 + MathUtil.randomInt(0, 100) / 100);
    const place = { x: MathUtil.randomInt(-110, 110), y: MathUtil.randomInt(-50, 90) };
    puff(this, place, { count: 3, reach: 34, size: 0.26 });
  }
}
