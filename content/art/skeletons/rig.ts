// From joints as the art kit draws them to skeletons as the client plays them. Joints are in units of the art, y down
// from the ground; motions too, but with y up, and angles against the clock.
import type { Animation, BoneKeys, Key, SkeletonFile, Slot, SlotKeys } from '../../../client/engine/skeletonFormat';

/** A figure's own point is its middle, not its feet: that is where the map puts corners and work places. */
const GROUND = -28;

export interface Joint {
  at: readonly [x: number, y: number];
  parent?: string;
  angle?: number;
  scaleX?: number;
}
export interface Place {
  /** The joint on which it hangs. */
  on: string;
  region?: string;
  tint?: string;
}

/** A figure seen from one side. */
export interface Rig {
  joints: Readonly<Record<string, Joint>>;
  /** From the back to the front. */
  slots: Readonly<Record<string, Place>>;
}

export interface Motion {
  seconds: number;
  bones?: Readonly<Record<string, BoneKeys>>;
  slots?: Readonly<Record<string, SlotKeys>>;
}
export type Motions = Readonly<Record<string, Motion>>;

export const round = (value: number) => Math.round(value * 100) / 100;

/** Evenly spaced keys; the last is the first again, so that the motion can go on and on. */
export function cycle<Value extends readonly number[]>(seconds: number, ...values: Value[]): Key<Value>[] {
  return [...values, values[0]].flatMap((value, i): Key<Value>[] =>
    value ? [[round((i * seconds) / values.length), ...value, 'smooth'] as unknown as Key<Value>] : [],
  );
}
export const turn = (seconds: number, ...degrees: number[]): BoneKeys => ({
  rotate: cycle(seconds, ...degrees.map((angle): [number] => [angle])),
});
export const lift = (seconds: number, ...heights: number[]): BoneKeys => ({
  move: cycle(seconds, ...heights.map((y): [number, number] => [0, y])),
});

const bonesOf = ({ joints }: Rig, scale: number) =>
  Object.entries(joints).map(
    ([
      name,
      {
        at: [x, y],
        parent,
        angle,
        scaleX,
      },
    ]) => {
      const [fromX, fromY] = parent ? (joints[parent]?.at ?? [0, 0]) : [0, 0];
      return {
        name,
        parent,
        x: round((x - fromX) * scale),
        y: round((fromY - y) * scale + (parent ? 0 : GROUND)),
        angle,
        scaleX,
      };
    },
  );

const slotsOf = ({ slots }: Rig): Slot[] =>
  Object.entries(slots).map(([name, { on, region, tint }]) => ({ name, bone: on, region, tint }));

const scaled = (keys: BoneKeys, scale: number): BoneKeys => ({
  ...keys,
  move: keys.move?.map(([time, x, y, ...curve]) => [time, round(x * scale), round(y * scale), ...curve]),
});
const mapped = <From, To>(record: Readonly<Record<string, From>> = {}, change: (value: From, name: string) => To) =>
  Object.fromEntries(Object.entries(record).map(([name, value]) => [name, change(value, name)]));

/** `pictures`: their folder; `scale`: map units for one unit of the art. */
export function skeletonOf(pictures: string, scale: number, rig: Rig, motions: Motions): SkeletonFile {
  const animations = mapped(
    motions,
    ({ bones, ...motion }): Animation => ({
      ...motion,
      bones: mapped(bones, (keys) => scaled(keys, scale)),
    }),
  );
  return { pictures, bones: bonesOf(rig, scale), slots: slotsOf(rig), animations };
}

export type View = 'front' | 'side' | 'back';
/** Whether a figure can do something as seen from a side, and how. */
export type ViewMotions = Partial<Record<View, Motions>>;

/**
 * A figure that turns: all its views in one skeleton, on the same joints. Its motions are called "walk_side"; each
 * brings the pictures of its view and puts the joints where that view has them.
 */
export function turningSkeleton(
  pictures: string,
  scale: number,
  rigs: Readonly<Record<View, Rig>>,
  motions: ViewMotions,
): SkeletonFile {
  const first = rigs.front;
  const animations = (['front', 'side', 'back'] as const).flatMap((view) =>
    Object.entries(motions[view] ?? {}).map(([name, motion]): [string, Animation] => [
      `${name}_${view}`,
      { ...seenFrom(rigs[view], first, motion, scale), order: [[0, Object.keys(rigs[view].slots)]] },
    ]),
  );
  return {
    pictures,
    bones: bonesOf(first, scale),
    slots: slotsOf(first),
    animations: Object.fromEntries(animations),
  };
}

function seenFrom(rig: Rig, first: Rig, { seconds, bones = {}, slots = {} }: Motion, scale: number): Animation {
  const own = bonesOf(rig, scale);
  const shifted = bonesOf(first, scale).map(({ name, x, y, angle = 0, scaleX = 1 }): [string, BoneKeys] => {
    const bone = own.find((one) => one.name === name);
    if (!bone) throw new Error(`a view lacks the joint ${name}`);
    const keys = scaled(bones[name] ?? {}, scale);
    const [dx, dy, da, ratio] = [bone.x - x, bone.y - y, (bone.angle ?? 0) - angle, (bone.scaleX ?? 1) / scaleX];
    const move = keys.move ?? [[0, 0, 0]];
    const rotate = keys.rotate ?? [[0, 0]];
    const size = keys.scale ?? [[0, 1, 1]];
    return [
      name,
      {
        move: move.map(([time, mx, my, ...curve]) => [time, round(mx + dx), round(my + dy), ...curve]),
        rotate: rotate.map(([time, degrees, ...curve]) => [time, degrees + da, ...curve]),
        scale: size.map(([time, sx, sy, ...curve]) => [time, sx * ratio, sy, ...curve]),
      },
    ];
  });
  const dressed = mapped(
    rig.slots,
    ({ region = '', tint = '#ffffff' }, name): SlotKeys => ({
      region: [[0, region]],
      tint: [[0, tint]],
      ...slots[name],
    }),
  );
  return { seconds, bones: Object.fromEntries(shifted.map(([name, keys]) => [name, trimmed(keys)])), slots: dressed };
}

/** Without the keys that change nothing. */
function trimmed({ move, rotate, scale }: BoneKeys): BoneKeys {
  const isIdle = (keys: readonly Key<number[]>[] | undefined, ...still: number[]) =>
    keys?.every((key) => still.every((value, i) => key[i + 1] === value));
  return {
    ...(!isIdle(move, 0, 0) && { move }),
    ...(!isIdle(rotate, 0) && { rotate }),
    ...(!isIdle(scale, 1, 1) && { scale }),
  };
}
