import { Sprite, Texture } from 'pixi.js';
import { hasPicture } from './assets';
import { guarded } from './clock';
import { Node } from './node';
import { Showing } from './picture';
import { type Pose, poseAt, type SlotPose } from './poses';
import type { Motion, SkeletonData } from './skeletonData';

interface Part {
  sprite: Sprite;
  showing: Showing;
  /** What the figure wears here instead of the region that the skeleton names. */
  skin?: string;
  /** What it shows now. */
  region?: string;
  pose?: SlotPose;
}

/** A notice that comes one frame late; several before that are one. */
class Notice {
  isDue = false;
  private hear?: () => void;

  /** Another listener cancels what is still under way. */
  set listener(hear: (() => void) | undefined) {
    this.isDue = false;
    this.hear = hear;
  }

  deliver() {
    if (!this.isDue) return;
    this.isDue = false;
    guarded(() => this.hear?.());
  }
}

/** A figure of bones and pictures. Its `tint` and `opacity` colour the whole of it. */
export class Skeleton extends Node {
  speed = 1;
  private shared?: SkeletonData;
  private parts: Part[] = [];
  private shownPose?: Pose;
  private playing?: { name: string; motion?: Motion; isLoop: boolean };
  private time = 0;
  private isOver = false;
  private shownOrder?: readonly number[];
  private readonly ended = new Notice();
  private readonly evented = new Notice();

  constructor(data?: SkeletonData) {
    super('skeleton');
    this.data = data;
  }

  get data() {
    return this.shared;
  }

  /** What it is drawn from. Others take off what this figure wore. */
  set data(data: SkeletonData | undefined) {
    if (data === this.shared) return;
    this.arrange(undefined);
    this.shared = data;
    this.undress(data?.slots.length ?? 0);
    while (this.parts.length < (data?.slots.length ?? 0)) this.parts.push(this.newPart());
    if (this.playing) this.play(this.playing.name, this.playing.isLoop);
    else this.pose();
  }

  /** The animation that was played last. */
  get action() {
    return this.playing?.name ?? '';
  }

  /** Hears that an animation has come to its end, each time around. */
  set onEnd(hear: (() => void) | undefined) {
    this.ended.listener = hear;
  }

  /** Hears the events of the animations. */
  set onEvent(hear: (() => void) | undefined) {
    this.evented.listener = hear;
  }

  /** Without such an animation the figure stands still, and its end comes at once. */
  play(name: string, isLoop = false) {
    this.playing = { name, isLoop, motion: this.shared?.motions.get(name) };
    this.time = 0;
    this.isOver = false;
    this.pose();
  }

  /** Freezes as it stands. */
  stop() {
    this.isOver = true;
  }

  /** Shows another picture of the skeleton's folder in a slot. Unknown slots and pictures change nothing. */
  changeSlotSkin(slot: string, region: string) {
    const part = this.parts[this.shared?.slots.findIndex(({ name }) => name === slot) ?? -1];
    if (!part || !hasPicture(this.pathOf(region))) return;
    part.skin = region;
    part.pose = undefined;
    this.shownPose = undefined;
    this.pose();
  }

  /** Ready for another user: no data, no listeners, no colour. */
  clear() {
    this.playing = undefined;
    this.onEnd = undefined;
    this.onEvent = undefined;
    this.data = undefined;
    Object.assign(this, { speed: 1, tint: 0xffffff, opacity: 255 });
  }

  override update(dt: number) {
    this.ended.deliver();
    this.evented.deliver();
    if (!this.playing || this.isOver) return;
    this.advance(dt * this.speed);
    if (this.visible && this.parent?.visible) this.pose(); // out of sight nobody moves a limb
  }

  protected override onDestroy() {
    this.undress();
  }

  private advance(dt: number) {
    const { motion, isLoop } = this.playing ?? {};
    const seconds = motion?.seconds ?? 0;
    const before = this.time;
    this.time += dt;
    const isAround = this.time >= seconds;
    for (const [at] of motion?.events ?? []) {
      if ((at >= before && at < this.time) || (isAround && isLoop && at < this.time - seconds))
        this.evented.isDue = true;
    }
    if (!isAround) return;
    this.ended.isDue = true;
    if (isLoop && seconds > 0) this.time %= seconds;
    else {
      this.time = seconds;
      this.isOver = true;
    }
  }

  private pathOf(region: string) {
    return `${this.shared?.pictures}/${region}`;
  }

  private newPart(): Part {
    const sprite = this.addChild(new Sprite({ texture: Texture.EMPTY, anchor: 0.5 }));
    const showing = new Showing((picture) => {
      sprite.texture = picture?.texture ?? Texture.EMPTY;
    });
    return { sprite, showing };
  }

  /** Figures turn all the time: the first sprites stay for the next data. */
  private undress(kept = 0) {
    for (const { sprite, showing } of this.parts.splice(kept)) {
      showing.end();
      sprite.destroy();
    }
    for (const part of this.parts) Object.assign(part, { skin: undefined, region: undefined, pose: undefined });
    this.shownPose = undefined;
  }

  private pose() {
    if (!this.shared) return;
    const pose = poseAt(this.shared, this.playing?.motion ?? this.shared.still, this.time);
    if (pose === this.shownPose) return;
    this.shownPose = pose;
    for (let i = 0; i < this.parts.length; i++) this.posePart(i, pose.slots[i]);
    this.arrange(pose.order);
  }

  private posePart(i: number, pose: SlotPose | undefined) {
    const part = this.parts[i];
    if (!part || !pose || part.pose === pose) return;
    part.pose = pose;
    const { sprite, skin } = part;
    const region = pose.region === '' ? '' : (skin ?? pose.region ?? this.shared?.slots[i]?.region ?? '');
    if (region !== part.region) {
      part.region = region;
      part.showing.show(region && this.pathOf(region));
    }
    sprite.position.set(pose.x, pose.y);
    sprite.scale.set(pose.scaleX, pose.scaleY);
    sprite.rotation = pose.rotation;
    if (sprite.alpha !== pose.alpha) sprite.alpha = pose.alpha;
    if (sprite.tint !== pose.tint) sprite.tint = pose.tint;
  }

  private arrange(wanted: readonly number[] | undefined) {
    if (wanted === this.shownOrder) return;
    this.shownOrder = wanted;
    const sorted = wanted?.map((i) => this.parts[i]) ?? this.parts;
    for (const [i, part] of sorted.entries()) if (part) this.setChildIndex(part.sprite, i);
  }
}
