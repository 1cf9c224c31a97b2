import { Node } from '../../engine/node';
import { Skeleton } from '../../engine/skeleton';
import type { SkeletonData } from '../../engine/skeletonData';
import { onTap, touchArea } from '../../engine/touch';

/** Where a finger meets a figure. */
const BODY = { width: 56, height: 76 };

/** A figure that moves its limbs. It stands on the map or on a page; what lies on it is not mirrored with it. */
export class SpineAnimView extends Node {
  private readonly spine = this.addChild(new Skeleton());
  private endClicks?: () => void;

  getViewNode() {
    return this.spine;
  }

  clear() {
    this.setClickListener(null);
    this.spine.clear();
  }

  setAtlas(data: SkeletonData | undefined) {
    this.spine.data = data;
  }

  /** Dresses the figure: a picture for each slot. */
  setAppearance(appearance: Readonly<Record<string, string>>) {
    for (const [slot, region] of Object.entries(appearance)) this.spine.changeSlotSkin(slot, region);
  }

  setColor(tint: number, opacity = 255) {
    this.spine.tint = tint;
    this.spine.opacity = opacity;
  }

  /** A negative x turns the figure to the right: all are drawn facing left. */
  setScale(x: number, y = x) {
    this.spine.scale.set(x, y);
  }

  setTimeScale(scale: number) {
    this.spine.speed = scale;
  }

  get CurrentAction() {
    return this.spine.action;
  }

  play(name: string, loop = false) {
    this.spine.play(name, loop);
  }

  stop() {
    this.spine.stop();
  }

  /** Heard in the frame after an animation's end; another listener cancels what is under way. */
  setCompleteListener(callback: (() => void) | null) {
    this.spine.onEnd = callback ?? undefined;
  }

  /** A figure without one lets taps through to what lies under it. */
  setClickListener(callback: (() => void) | null) {
    this.endClicks?.();
    this.endClicks = callback ? onTap(this, callback) : undefined;
    if (callback) touchArea(this, BODY.width, BODY.height);
    else this.eventMode = 'none';
  }
}
