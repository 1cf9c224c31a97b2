import { Matrix } from 'pixi.js';
import type { Motion, SkeletonData } from './skeletonData';
import { keyAt, type Track, valueAt } from './tracks';

const RADIANS = Math.PI / 180;

/** One slot at a moment, as the renderer takes it: y down, radians with the clock. */
export interface SlotPose {
  x: number;
  y: number;
  rotation: number;
  scaleX: number;
  scaleY: number;
  alpha: number;
  tint: number;
  /** "" shows nothing; without one the slot keeps what it has at first. */
  region?: string;
}
export interface Pose {
  slots: readonly SlotPose[];
  /** From the back to the front, where it differs from the skeleton's own. */
  order?: readonly number[];
}

/** The pose of a moment. It is worked out once for all figures that ever come by there. */
export function poseAt(data: SkeletonData, motion: Motion, time: number): Pose {
  const { rate } = motion;
  const frame = Math.round(Math.min(time, motion.seconds) * rate);
  const known = motion.poses[frame];
  if (known) return known;
  const pose = poseOf(data, motion, Math.min(frame / rate, motion.seconds));
  pose.slots = pose.slots.map((slot, i) => shared(slot, motion.poses[frame - 1]?.slots[i]));
  motion.poses[frame] = pose;
  return pose;
}

/** What stays as it is stays the same object, so that a figure sees at once what it has to move. */
function shared(slot: SlotPose, before: SlotPose | undefined): SlotPose {
  const names = Object.keys(slot) as (keyof SlotPose)[];
  return before && names.every((name) => slot[name] === before[name]) ? before : slot;
}

function poseOf(data: SkeletonData, motion: Motion, time: number): Pose {
  const bones: Matrix[] = [];
  for (const [i, { x = 0, y = 0, angle = 0, scaleX = 1, scaleY = 1 }] of data.bones.entries()) {
    const { rotate, move, scale } = motion.bones[i] ?? {};
    const value = (track: Track | undefined, part: number, absent: number) =>
      track ? valueAt(track, time, part) : absent;
    const turned = angle + value(rotate, 0, 0);
    const size = [scaleX * value(scale, 0, 1), scaleY * value(scale, 1, 1)] as const;
    const own = placed(x + value(move, 0, 0), y + value(move, 1, 0), turned, ...size);
    const parent = bones[data.parents[i] ?? -1];
    bones.push(parent ? own.prepend(parent) : own);
  }
  const slots = data.slots.map((slot, i): SlotPose => {
    const own = placed(slot.x ?? 0, slot.y ?? 0, slot.angle ?? 0, 1, 1);
    const bone = bones[data.carriers[i] ?? -1];
    const { region, alpha, tint } = motion.slots[i] ?? {};
    return {
      ...unfolded(bone ? own.prepend(bone) : own),
      alpha: alpha ? valueAt(alpha, time, 0) : (slot.alpha ?? 1),
      tint: tint ? colourAt(tint, time) : slot.tint ? Number.parseInt(slot.tint.slice(1), 16) : 0xffffff,
      region: region?.names[keyAt(region.times, time)],
    };
  });
  return { slots, order: motion.order?.slots[keyAt(motion.order.times, time)] };
}

const colourAt = (tint: Track, time: number) =>
  [0, 1, 2].reduce((sum, part) => sum * 256 + Math.round(valueAt(tint, time, part)), 0);

/** The renderer's y points down: turning against the clock is a negative angle to it. */
const placed = (x: number, y: number, angle: number, scaleX: number, scaleY: number) =>
  new Matrix().setTransform(x, -y, 0, 0, scaleX, scaleY, -angle * RADIANS, 0, 0);

/** Mirrored ones have a negative width. The slant of what is stretched and turned at once is left out. */
function unfolded({ a, b, c, d, tx, ty }: Matrix) {
  const scaleY = Math.hypot(c, d);
  return {
    x: tx,
    y: ty,
    rotation: Math.atan2(-c, d),
    scaleX: scaleY ? (a * d - b * c) / scaleY : Math.hypot(a, b),
    scaleY,
  };
}
