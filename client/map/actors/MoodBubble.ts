/*
 * Shows a mood as a picture that grows, stays for a while and shrinks again, with one mood that
 * also counts dots. Each call of show first clears what the last one left running, so a bubble can
 * be reused at any moment.
 */
import { Node } from '../../engine/node';
import { FreePicture } from '../../engine/picture';
import { stopTweens, tween } from '../../engine/tween';
import { MathUtil } from '../../toolkit/MathUtil';
import { ResPath } from '../../toolkit/ResPath';

const THINKING = 13;
const DOTS = 3;
const DOT_SECONDS = 0.5;
/** Between two dots. */
const DOT_GAP = 14;
const pictureOf = (name: string) => `${ResPath.AtlasHome}Icon_MoodLog_${name}-2x`;

/** What a villager has in mind, over the head. */
export class MoodBubble extends Node {
  private readonly picture = this.addChild(new FreePicture());
  private readonly points = this.addChild(new Node('point'));
  private dots = 0;

  constructor() {
    super('log');
    this.posY = 18;
    this.picture.anchor.set(0.5, 1);
    this.points.posY = 25;
  }

  /** Below 0 seconds it stays until another one comes. */
  show(mood: number, seconds: number) {
    // A tween or dot timer of the previous mood would otherwise go on and hide or change the new
    // one.
    this.rest();
    // Mood 5 becomes "05", since the picture names have two digits.
    this.picture.path = pictureOf(String(mood).padStart(2, '0'));
    if (mood === THINKING) this.schedule(this.think, DOT_SECONDS);
    this.active = true;
    // A mood that stays has no tween to grow it, so it starts at full size.
    this.uniformScale = seconds < 0 ? 1 : 0;
    if (seconds < 0) return;
    tween<Node>(this)
      .to(0.2, { uniformScale: 1 }, { easing: 'sineIn' })
      .delay(seconds)
      .to(0.2, { uniformScale: 0 }, { easing: 'sineOut' })
      .call(() => this.hide())
      .start();
  }

  private hide() {
    this.rest();
    this.active = false;
  }

  private rest() {
    stopTweens(this);
    this.unschedule(this.think);
    this.showDots(0);
  }

  /**
   * Counts 1, 2, 3 and then 1 again. It is a field because unschedule needs the same function that
   * was scheduled.
   */
  private readonly think = () => this.showDots((this.dots % DOTS) + 1);

  private showDots(count: number) {
    this.dots = count;
    while (this.points.children.length < count) this.points.addChild(new FreePicture(pictureOf('13_01')));
    this.points.children.forEach((dot, i) => {
      dot.visible = i < count;
      // Centres the row: three dots stand at -14, 0 and 14, two at -7 and 7.
      dot.posX = (i - (count - 1) / 2) * DOT_GAP;
    });
  }
}

/** Whole seconds that a mood lasts. */
export const moodSeconds = () => MathUtil.randomInt(10, 20);
