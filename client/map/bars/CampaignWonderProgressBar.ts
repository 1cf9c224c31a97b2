import type { CampaignWonderModel } from '../../collections/wonder/CampaignWonderModel';
import { Node } from '../../engine/node';
import { FreePicture, Panel } from '../../engine/picture';
import { type Place, worldPos } from '../../engine/space';
import { screen } from '../../engine/touch';
import { stopTweens, tween } from '../../engine/tween';
import { FillBar } from './FillBar';

const STAGES = 4;
/** It is seen from farther away than the buildings' bars. */
const LARGE = 1.5;
const WIDE = 384 / LARGE;
const STAGE = WIDE / STAGES;
/** From its middle to the ends. */
const ENDS = [-260, 195] as const;
/** At the sides of the screen hang strips, so wide and down to so far below its middle. */
const STRIP = { width: 112, foot: 200 };
/** So far it reaches under them before it has faded. */
const FADE = 50;
/** Whoever sees less of it takes it for a ghost. */
const LEAST = 1 / 3;

/** Hangs over the place of the wonder: how far it is, or an invitation to begin. */
export class CampaignWonderProgressBar extends Node {
  private readonly board = new Panel('ui/plank');
  private readonly icon = new FreePicture('icon/temple');
  private readonly bar = new FillBar(WIDE, 'green');
  private readonly arrow = new FreePicture('icon/hammer');
  private base: Place = { x: 0, y: 0 };

  constructor() {
    super('CampaignWonderProgressBar');
    for (let stage = 1; stage < STAGES; stage++) {
      const line = new Panel('ui/pixel', { tint: '#3B2B45' });
      line.resize(3, 22);
      line.posX = (stage - STAGES / 2) * STAGE;
      this.bar.addChild(line);
    }
    this.bar.uniformScale = LARGE;
    this.arrow.posX = 54;
    this.board.resize(220, 110);
    this.addChild(this.board, this.bar, this.icon, this.arrow);
  }

  setBasePosition(position: Place) {
    this.base = position;
  }

  initProgress(wonder: CampaignWonderModel) {
    const isUntouched = wonder.getCurrentStageIndex() < 1 && wonder.point <= 0;
    this.bar.visible = !isUntouched;
    this.board.visible = isUntouched;
    this.arrow.visible = isUntouched;
    this.posX = this.base.x;
    this.posY = this.base.y + (isUntouched ? 15 : -250);
    this.icon.posX = isUntouched ? -48 : -212;
    this.icon.uniformScale = isUntouched ? 0.8 : 1;
    this.bar.progress = wonder.getTotalProgress();
    this.beckon(isUntouched);
  }

  /** It would look like one of the strips at the sides, lying under them. */
  override update() {
    const [left, right] = ENDS.map((x) => worldPos(this, { x, y: 0 }));
    if (!left || !right) return;
    const beside = Math.max(-left.x, right.x) - screen.width / 2 + STRIP.width;
    const under = Math.min(beside, left.y + STRIP.foot);
    const alpha = Math.min(1, 1 - under / FADE);
    this.alpha = alpha < LEAST ? 0 : alpha;
  }

  /** The hammer cannot wait. */
  private beckon(on: boolean) {
    stopTweens(this.arrow);
    this.arrow.angle = 0;
    this.arrow.uniformScale = 0.7;
    if (!on) return;
    const blow = tween(this.arrow).to(0.35, { angle: -28 }, { easing: 'sineInOut' }).to(0.15, { angle: 6 });
    tween(this.arrow).repeatForever(blow).start();
  }

  protected override onDestroy() {
    stopTweens(this.arrow);
  }
}
