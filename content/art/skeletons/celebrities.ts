// People of history: they carry something in one hand wherever they go, and the greatest have lights around them.
import type { Bone, SkeletonFile, Slot } from '../../../client/engine/skeletonFormat';
import { celebrities } from '../kit/celebrities';
import { HOLDING, heldAt } from '../kit/figures';
import { breath, ownRegions, personRig, steps, strides } from './person';
import { cycle, type Joint, lift, type Motions, type Rig, turn, turningSkeleton, type View } from './rig';

/** Larger than villagers. */
export const CELEBRITY_SCALE = 0.32;

/** The arm that holds the thing stays raised; the thing itself hangs on the body and never tilts. */
const holds: Readonly<Record<View, { arm: string; angle: number }>> = {
  front: { arm: 'hand_right', angle: HOLDING },
  side: { arm: 'hand_left', angle: -HOLDING },
  back: { arm: 'hand_left', angle: -HOLDING },
};
/** From the back to the front. "hair" is what hangs down behind the shoulders. */
const orders: Readonly<Record<View, readonly string[]>> = {
  front: ['shadow', 'hair', 'foot_right', 'foot_left', 'body', 'hand_left', 'thing', 'hand_right', 'head', 'sign'],
  side: ['shadow', 'hair', 'hand_right', 'foot_right', 'foot_left', 'body', 'head', 'thing', 'hand_left', 'sign'],
  back: ['shadow', 'hair', 'foot_right', 'foot_left', 'thing', 'hand_left', 'body', 'hand_right', 'head', 'sign'],
};

/** Over hats. */
const SIGN = [0, -232] as const;

/**
 * Starts from the ordinary person and changes the holding arm, adds the thing and raises the sign.
 * The `tool` slot comes along too; it isn't in `orders`, so its index of -1 sorts it to the very
 * back, where it has no region and shows nothing.
 */
function rig(view: View): Rig {
  const { arm, angle } = holds[view];
  const { joints, slots } = personRig(view, ownRegions(view));
  const own = { hair: { on: 'head', region: view === 'front' ? 'hair' : '' }, thing: { on: 'thing', region: 'thing' } };
  const all = { ...slots, ...own };
  // The arm keeps its own place and mirroring; only its angle is replaced. `angle` must come last,
  // or the joint's own angle would win.
  const holding: Joint = { at: [0, 0], ...joints[arm], angle };
  return {
    joints: {
      ...joints,
      [arm]: holding,
      thing: { at: heldAt[view], parent: 'body' },
      sign: { at: SIGN, parent: 'figure' },
    },
    slots: Object.fromEntries(
      Object.entries(all).sort(([a], [b]) => orders[view].indexOf(a) - orders[view].indexOf(b)),
    ),
  };
}
/**
 * Built once and shared by all celebrities, who differ only in their folder of pictures.
 */
const rigs = { front: rig('front'), side: rig('side'), back: rig('back') };

/** The thing is lifted up high, and a light with it; from the side it would hide the face, so it stays lower there. */
const bless = (view: View): Motions[string] => {
  const { arm, angle } = holds[view];
  const other = arm === 'hand_left' ? 'hand_right' : 'hand_left';
  const way = Math.sign(angle);
  // Degrees for the arm and heights for the thing. The thing isn't attached to the hand, so the
  // two pairs must be tuned together or the hand loses it.
  const [turns, heights] =
    view === 'side'
      ? [
          [26, 36],
          [15, 22],
        ]
      : [
          [70, 84],
          [44, 54],
        ];
  // The keys start with the arm already raised and swing between two high positions; nothing leads
  // up to it. `way` turns the arm further in the direction in which it is held, and the free arm
  // goes the opposite way.
  return {
    seconds: 1.5,
    bones: {
      figure: lift(1.5, 0, 5),
      head: turn(1.5, 0, view === 'side' ? -8 : 4),
      [arm]: turn(1.5, ...turns.map((degrees) => way * degrees)),
      thing: lift(1.5, ...heights),
      [other]: turn(1.5, -way * 110, -way * 140),
      sign: { scale: cycle(1.5, [0.85, 0.85], [1.1, 1.1]) },
    },
    slots: { sign: { region: [[0, 'sign_light']] } },
  };
};
function motions(view: View): Motions {
  const walk = view === 'side' ? strides(0.9, 3, 20, 2) : steps(0.9, 7, 10);
  // Empty keys replace the swing of the holding arm, which then stays at the angle of the rig. If
  // it swung, it would leave the thing behind, since that moves only with the body.
  const still = (motion: Motions[string]) => ({ ...motion, bones: { ...motion.bones, [holds[view].arm]: {} } });
  return { walk: still(walk), idle: still(breath), bless: bless(view) };
}
const viewMotions = { front: motions('front'), side: motions('side'), back: motions('back') };

// ---- lights: a ring on the ground and sparks that rise ----
const SECONDS = 2.4;
/**
 * These skeletons don't pass through `turningSkeleton`, so numbers here are map units with y up
 * and no scale is applied. The value matches the ground line of the figures.
 */
const FOOT = -28;
const sparks = [-34, -12, 14, 36];
/**
 * Splits the gold sparks between two skeletons: those at -34 and 14 go to `gold_back`, those at
 * -12 and 36 to `gold_front`.
 */
const isBehind = (i: number) => i % 2 === 0;

function light(action: string, ring: string, glow: string, shown: (i: number) => boolean): SkeletonFile {
  // Filtering comes first, so bones, slots and keys are all numbered by the same new index.
  const rising = sparks.filter((_, i) => shown(i));
  const bones: Bone[] = [
    { name: 'ring', y: FOOT },
    { name: 'glow', y: 4 },
    ...rising.map((x, i) => ({ name: `spark${i}`, x, y: FOOT })),
  ];
  const slots: Slot[] = [
    { name: 'ring', bone: 'ring', region: ring },
    { name: 'glow', bone: 'glow', region: glow },
    ...rising.map((_, i) => ({ name: `spark${i}`, bone: `spark${i}`, region: 'spark' })),
  ];
  // Staggers the starts over the cycle. With two sparks they are 0 and 0.8: the second waits small
  // at the ring, is full size at 1.3 and has shrunk to 0.1 at height 62 by 2.0.
  const phase = (i: number) => (i * SECONDS) / (rising.length + 1);
  const rise = (i: number) => {
    const start = phase(i);
    return {
      move: [
        [0, 0, 0],
        [start, 0, 0],
        [start + 1.2, 0, 62],
        [SECONDS, 0, 62],
      ] as const,
      scale: [
        [0, 0.2, 0.2],
        [start, 0.2, 0.2, 'smooth'],
        [start + 0.5, 1, 1, 'smooth'],
        [start + 1.2, 0.1, 0.1],
      ] as const,
    };
  };
  return {
    pictures: 'anim/celebrity_effect',
    bones,
    slots,
    animations: {
      [action]: {
        seconds: SECONDS,
        bones: {
          ring: { scale: cycle(SECONDS, [0.94, 0.94], [1.06, 1.06]) },
          glow: { scale: cycle(SECONDS, [0.95, 0.95], [1.05, 1.08]) },
          ...Object.fromEntries(rising.map((_, i) => [`spark${i}`, rise(i)])),
        },
      },
    },
  };
}

/**
 * The keys are the paths of the written files. Both gold lights use the same action name, so one
 * name plays either half. An empty region leaves ring or glow in the skeleton but unseen.
 */
export const celebritySkeletons: Record<string, SkeletonFile> = {
  ...Object.fromEntries(
    Object.keys(celebrities).map((name) => [
      `anim/celebrity/${name}/${name}`,
      turningSkeleton(`anim/celebrity/${name}`, CELEBRITY_SCALE, rigs, viewMotions),
    ]),
  ),
  'anim/celebrity_effect/Purple': light('01', 'ring_purple', '', () => true),
  'anim/celebrity_effect/gold_back': light('gold_01', 'ring_gold', 'glow_gold', isBehind),
  'anim/celebrity_effect/gold_front': light('gold_01', '', '', (i) => !isBehind(i)),
};
