// People on two legs: where their joints are, seen from each side and facing left, and how they move.
import type { BoneKeys, Key } from '../../../client/engine/skeletonFormat';
import { cycle, type Joint, lift, type Motions, type Place, type Rig, turn, type View, type ViewMotions } from './rig';

/** Art units to map units: a villager is 190 high in the art and 53 on the map. */
export const PERSON_SCALE = 0.28;

/**
 * Places are measured from the ground, not from the parent; `bonesOf` takes the difference. The
 * head lies 92 - 44 = 48 above the body, which is 13.44 map units. The sign hangs on the figure,
 * so it hops along but doesn't tilt with body or head.
 */
const trunk: Record<string, Joint> = {
  root: { at: [0, 0] },
  figure: { at: [0, 0], parent: 'root' },
  body: { at: [0, -44], parent: 'figure' },
  head: { at: [0, -92], parent: 'body' },
  sign: { at: [0, -206], parent: 'figure' },
};
/**
 * Arms hang on the body and lean with it, feet hang on the figure and don't. From the front and
 * the back `scaleX: -1` mirrors the right limbs, so one picture serves both sides. The side view
 * has no mirroring, and `seenFrom` undoes that of the front there. Each view needs the same joint
 * names, or `seenFrom` throws.
 */
const joints: Readonly<Record<View, Readonly<Record<string, Joint>>>> = {
  front: {
    ...trunk,
    foot_left: { at: [-14, -40], parent: 'figure' },
    foot_right: { at: [14, -40], parent: 'figure', scaleX: -1 },
    hand_left: { at: [-25, -84], parent: 'body', angle: -13 },
    hand_right: { at: [25, -84], parent: 'body', angle: 13, scaleX: -1 },
    tool: { at: [-25, -43], parent: 'hand_left' },
  },
  side: {
    ...trunk,
    foot_left: { at: [6, -40], parent: 'figure' },
    foot_right: { at: [-6, -40], parent: 'figure' },
    hand_left: { at: [0, -84], parent: 'body' },
    hand_right: { at: [-3, -84], parent: 'body' },
    tool: { at: [0, -43], parent: 'hand_left' },
  },
  back: {
    ...trunk,
    foot_left: { at: [-14, -40], parent: 'figure' },
    foot_right: { at: [14, -40], parent: 'figure', scaleX: -1 },
    hand_left: { at: [-25, -86], parent: 'body', angle: -13 },
    hand_right: { at: [25, -86], parent: 'body', angle: 13, scaleX: -1 },
    tool: { at: [-25, -45], parent: 'hand_left' },
  },
};
/** The limbs behind the body. */
const FAR = '#d9c6d6';
/**
 * From the back to the front. From the side the right limbs lie behind the body. The tool comes
 * before `hand_left`, so the hand that holds it covers the grip.
 */
const orders: Readonly<Record<View, readonly string[]>> = {
  front: ['shadow', 'foot_right', 'foot_left', 'body', 'hand_right', 'head', 'tool', 'hand_left', 'sign'],
  side: ['shadow', 'hand_right', 'foot_right', 'foot_left', 'body', 'head', 'tool', 'hand_left', 'sign'],
  back: ['shadow', 'foot_right', 'foot_left', 'body', 'tool', 'hand_right', 'hand_left', 'head', 'sign'],
};
const isFar = (view: View, slot: string) => view === 'side' && slot.endsWith('_right');

/** `regions`: what each slot shows at first; the shadow is always there. */
export function personRig(view: View, regions: Readonly<Record<string, string>>): Rig {
  // A slot that `regions` doesn't name, such as `tool` or `sign`, starts empty and appears only in
  // motions that give it a region. The shadow hangs on the root and so stays down when the figure
  // hops.
  const place = (slot: string): [string, Place] => [
    slot,
    {
      on: slot === 'shadow' ? 'root' : slot,
      region: slot === 'shadow' ? 'shadow' : regions[slot],
      tint: isFar(view, slot) ? FAR : undefined,
    },
  ];
  return { joints: joints[view], slots: Object.fromEntries(orders[view].map(place)) };
}

/** For people who always wear the same. */
export const ownRegions = (view: View) => ({
  head: `head_${view}`,
  body: `body_${view}`,
  hand_left: 'hand',
  hand_right: 'hand',
  foot_left: `foot_${view}`,
  foot_right: `foot_${view}`,
});

// ---- motions ----
type Beat = readonly [time: number, value: number];
/** Keys at times of their own: a strike is faster than the swing before it. */
const beats = (...list: Beat[]): BoneKeys => ({ rotate: list.map(([time, angle]) => [time, angle, 'smooth']) });
/**
 * One picture for the whole motion, with its visibility keyed separately.
 */
const shown = (region: string, ...alphas: (readonly [time: number, alpha: number])[]) => ({
  region: [[0, region]] as const,
  alpha: alphas.map(([time, alpha]): Key<[number]> => [time, alpha, 'linear']),
});

/** Every step is felt: the body gives when a foot comes down and stretches between. */
const springy = (seconds: number, height: number): BoneKeys => {
  // Higher steps give more: a walk of height 9 has 0.015 + 9 / 600 = 0.03, so the body is 1.03 by
  // 0.97 when low and 0.985 by 1.015 when tall. The low keys fall at the start and the middle,
  // where `steps` and `strides` have the figure at its lowest.
  const give = 0.015 + height / 600;
  const low = [1 + give, 1 - give] as [number, number];
  const tall = [1 - give / 2, 1 + give / 2] as [number, number];
  return { scale: cycle(seconds, low, tall, low, tall) };
};

/** Seen from the front or the back feet are lifted, from the side they swing. */
export const steps = (seconds: number, height: number, swing: number): Motions[string] => ({
  seconds,
  bones: {
    figure: lift(seconds, 0, height / 2, 0, height / 2),
    body: { ...turn(seconds, -swing / 5, swing / 5), ...springy(seconds, height) },
    head: { ...turn(seconds, swing / 7, -swing / 7), ...lift(seconds, -height / 8, 0, height / 8, 0) },
    foot_left: lift(seconds, 0, height, 0, 0),
    foot_right: lift(seconds, 0, 0, 0, height),
    hand_left: turn(seconds, -swing, swing / 2),
    hand_right: turn(seconds, -swing / 2, swing),
  },
});
/**
 * Each arm swings against the foot of its own side. The figure is lowest when the legs are
 * furthest apart and highest as they pass. Positive angles lean forward, as people face left. The
 * head hangs on the body and inherits its lean, so it turns back by about half: with a lean of 12
 * the body starts at 12 and the head at -8, which leaves it 4 forward.
 */
export const strides = (seconds: number, height: number, swing: number, lean: number): Motions[string] => ({
  seconds,
  bones: {
    figure: lift(seconds, 0, height, 0, height),
    body: { ...turn(seconds, lean, lean + 2, lean, lean + 2), ...springy(seconds, height * 2) },
    head: {
      ...turn(seconds, -lean / 2 - 2, -lean / 2, -lean / 2 - 4, -lean / 2),
      ...lift(seconds, -height / 4, 0, height / 4, 0),
    },
    foot_left: turn(seconds, swing, -swing),
    foot_right: turn(seconds, -swing, swing),
    hand_left: turn(seconds, -swing * 0.9, swing * 0.9),
    hand_right: turn(seconds, swing * 0.9, -swing * 0.9),
  },
});

/**
 * Two breaths in one cycle, while the head looks once to each side. The head rises at the same
 * keys at which the body widens and grows. It serves all three views, and celebrities use it as
 * their `idle`.
 */
export const breath: Motions[string] = {
  seconds: 3.2,
  bones: {
    body: { scale: cycle(3.2, [1, 1], [1.015, 1.03], [1, 1], [1.015, 1.03]) },
    head: { ...turn(3.2, 0, 0, 5, 4, 0, 0, -4, 0), ...lift(3.2, 0, 1.5, 0, 1.5) },
    hand_left: turn(3.2, 0, -4, 0, -4),
    hand_right: turn(3.2, 0, 4, 0, 4),
  },
};
/**
 * The heights are evenly spaced and may be negative, as in `strikeFromBehind`, where the figure
 * dips by 3.
 */
const bounce = (seconds: number, ...heights: number[]) => lift(seconds, ...heights);
/**
 * Grows past its full size, settles, and shrinks in the last 0.2 seconds. `seconds` must be more
 * than 0.55, or the shrinking would begin before the settling ends. For 1.8 the keys are at 0,
 * 0.2, 0.35, 1.6 and 1.8.
 */
const pop = (seconds: number): BoneKeys => ({
  scale: [
    [0, 0.2, 0.2, 'smooth'],
    [0.2, 1.15, 1.15, 'smooth'],
    [0.35, 1, 1],
    [seconds - 0.2, 1, 1, 'smooth'],
    [seconds, 0.2, 0.2],
  ],
});
/**
 * The right hand goes up beside the head and scratches between 128 and 140 degrees while the head
 * stays tilted. Front and back share it, as that hand is on the same side of the picture in both.
 */
const puzzled: Motions[string] = {
  seconds: 1.8,
  bones: {
    head: beats([0, 0], [0.3, 9], [1.5, 9], [1.8, 0]),
    hand_right: beats([0, 0], [0.3, 140], [0.5, 128], [0.7, 140], [0.9, 128], [1.1, 140], [1.5, 130], [1.8, 0]),
    sign: pop(1.8),
  },
  slots: { sign: shown('sign_question', [0, 1]) },
};

/** A swing of both arms with a tool: up, a moment's rest, down hard. `low` is where it strikes. */
const strike = (tool: string, bits: string, seconds: number, low: number): Motions[string] => {
  // The rise takes most of the time and the blow little: with 1.15 seconds the arms are up at
  // 0.63, highest at 0.76 and strike at 0.92. The 0.12 is a fixed time, not a share, so it must
  // stay before `seconds * 0.55`. First and last angle are equal, which lets the motion repeat
  // without a jump.
  const arms = [
    [0, low],
    [0.12, low + 6],
    [seconds * 0.55, -168],
    [seconds * 0.66, -172],
    [seconds * 0.8, low],
    [seconds, low],
  ] as const;
  // The tool hangs on `hand_left` and follows it; the other hand keeps 8 degrees apart all the
  // way. The sign is borrowed for the flying bits: its joint is 206 above the ground, so the move
  // puts it 74 ahead and 56 high. It is invisible until the blow at `seconds * 0.8`, then grows
  // and fades. Change that share in arms, body, scale and alpha together.
  return {
    seconds,
    bones: {
      body: beats([0, 10], [seconds * 0.55, -7], [seconds * 0.66, -8], [seconds * 0.8, 13], [seconds, 10]),
      head: beats([0, -4], [seconds * 0.6, 8], [seconds * 0.8, -6], [seconds, -4]),
      hand_left: beats(...arms),
      hand_right: beats(...arms.map(([time, angle]): Beat => [time, angle + 8])),
      foot_left: { rotate: [[0, 14]] },
      foot_right: { rotate: [[0, -14]] },
      sign: {
        move: [[0, -74, -150]],
        scale: [
          [0, 0.6, 0.6],
          [seconds * 0.8, 0.6, 0.6, 'smooth'],
          [seconds, 1.3, 1.3],
        ],
      },
    },
    slots: {
      tool: { region: [[0, tool]] },
      sign: shown(bits, [0, 0], [seconds * 0.79, 0], [seconds * 0.8, 1], [seconds, 0]),
    },
  };
};
/** The same from behind: the arms go up beside the head. */
const strikeFromBehind = (tool: string, seconds: number): Motions[string] => ({
  seconds,
  bones: {
    figure: bounce(seconds, 0, 4, 2, -3),
    body: beats([0, 0], [seconds * 0.6, 3], [seconds * 0.8, -3], [seconds, 0]),
    hand_left: beats([0, -50], [seconds * 0.55, -142], [seconds * 0.66, -146], [seconds * 0.8, -44], [seconds, -50]),
    hand_right: beats([0, 50], [seconds * 0.55, 138], [seconds * 0.66, 142], [seconds * 0.8, 44], [seconds, 50]),
  },
  slots: { tool: { region: [[0, tool]] } },
});

/**
 * `turningSkeleton` adds the view to these names, as in `walk_front`. A name that is missing here
 * simply has no animation from this side, such as `chop_wood`. When sitting, all parts go down by
 * 0.5 and get up from 5.5, so those times belong together. The sleep sign rises twice; it jumps
 * back to its start at 3.31, just after its alpha has reached 0 at 3.3, so the jump isn't seen.
 */
const front: Motions = {
  standby: breath,
  walk: steps(0.62, 9, 14),
  run: steps(0.4, 15, 26),
  confuse: puzzled,
  angry: {
    seconds: 0.8,
    bones: {
      figure: bounce(0.8, 0, 9, 0, 0, 9, 0),
      head: turn(0.8, -6, 6),
      hand_left: turn(0.8, -60, -100),
      hand_right: turn(0.8, 100, 60),
      sign: { scale: cycle(0.8, [0.9, 0.9], [1.15, 1.15]) },
    },
    slots: { head: { tint: [[0, '#ffb9a8']] }, sign: { region: [[0, 'sign_anger']] } },
  },
  sit_down: {
    seconds: 6,
    bones: {
      figure: {
        move: [
          [0, 0, 0, 'smooth'],
          [0.5, 0, -24],
          [5.5, 0, -24, 'smooth'],
          [6, 0, 0],
        ],
      },
      foot_left: {
        ...beats([0, 0], [0.5, -62], [5.5, -62], [6, 0]),
        move: [
          [0, 0, 0],
          [0.5, 0, 8],
          [5.5, 0, 8],
          [6, 0, 0],
        ],
      },
      foot_right: {
        ...beats([0, 0], [0.5, 62], [5.5, 62], [6, 0]),
        move: [
          [0, 0, 0],
          [0.5, 0, 8],
          [5.5, 0, 8],
          [6, 0, 0],
        ],
      },
      hand_left: beats([0, 0], [0.5, 20], [5.5, 20], [6, 0]),
      hand_right: beats([0, 0], [0.5, -20], [5.5, -20], [6, 0]),
      head: beats([0, 0], [1.2, 4], [2, 12], [2.9, 9], [3.8, 13], [4.8, 10], [5.2, 0], [6, 0]),
      sign: {
        move: [
          [0, 26, -30],
          [1.8, 26, -30],
          [3.3, 40, 6],
          [3.31, 26, -30],
          [4.8, 40, 6],
        ],
      },
    },
    slots: { sign: shown('sign_sleep', [0, 0], [1.7, 0], [2.1, 1], [3, 1], [3.3, 0], [3.6, 1], [4.4, 1], [4.8, 0]) },
  },
};
/**
 * Both strikes differ only in tool, bits, length and the angle at which they land. In `drive_away`
 * the figure hops once in the first half and stands in the second. In `collection` the hands take
 * turns: at 0.5 the left reaches further, at 0.8 the right, at 1.1 the left again. There the sign
 * becomes a basket, 66 ahead and 206 - 188 = 18 above the ground.
 */
const side: Motions = {
  standby: breath,
  walk: strides(0.62, 4, 27, 3),
  run: strides(0.42, 9, 44, 12),
  chop_wood: strike('tool_axe', 'bits_wood', 1.15, -62),
  mining: strike('tool_pick', 'bits_stone', 1.25, -40),
  drive_away: {
    seconds: 0.9,
    bones: {
      figure: bounce(0.9, 0, 10, 0, 0),
      body: turn(0.9, 8, 3),
      hand_left: turn(0.9, -95, -150, -95, -150),
      hand_right: turn(0.9, -70, -40),
      foot_left: turn(0.9, 16, 6),
      foot_right: turn(0.9, -18, -6),
      sign: { move: [[0, -58, -62]], scale: cycle(0.9, [0.7, 0.7], [1, 1]) },
    },
    slots: { tool: { region: [[0, 'tool_stick']] }, sign: { region: [[0, 'sign_shout']] } },
  },
  collection: {
    seconds: 2.4,
    bones: {
      body: beats([0, 4], [0.5, 26], [1, 20], [1.4, 26], [1.9, 6], [2.4, 4]),
      head: beats([0, 0], [0.5, -8], [1.9, 4], [2.4, 0]),
      hand_left: beats([0, -12], [0.5, -72], [0.8, -50], [1.1, -78], [1.5, -60], [1.9, -30], [2.4, -12]),
      hand_right: beats([0, -8], [0.5, -50], [0.8, -74], [1.1, -54], [1.5, -70], [1.9, -26], [2.4, -8]),
      foot_left: { rotate: [[0, 12]] },
      foot_right: { rotate: [[0, -12]] },
      sign: { move: [[0, -66, -188]] },
    },
    slots: { sign: { region: [[0, 'basket']] } },
  },
};
/**
 * Lengths match those of the side view for chopping, mining and driving away, and the blow lands
 * at the same share of the time, so a figure that turns stays in step. Keep them equal when
 * changing one. The left arm rises with negative angles and the right with positive ones, each on
 * its own side of the body.
 */
const back: Motions = {
  standby: breath,
  walk: steps(0.62, 9, 14),
  run: steps(0.4, 15, 26),
  confuse: puzzled,
  chop_wood: strikeFromBehind('tool_axe', 1.15),
  mining: strikeFromBehind('tool_pick', 1.25),
  drive_away: {
    seconds: 0.9,
    bones: {
      figure: bounce(0.9, 0, 10, 0, 0),
      hand_left: turn(0.9, -100, -140, -100, -140),
      hand_right: turn(0.9, 140, 100, 140, 100),
      sign: { scale: cycle(0.9, [0.7, 0.7], [1, 1]) },
    },
    slots: { tool: { region: [[0, 'tool_stick']] }, sign: { region: [[0, 'sign_shout']] } },
  },
};
/**
 * `satisfies` checks the shape but keeps all three views as present; typed as `ViewMotions` each
 * could be undefined.
 */
export const personMotions = { front, side, back } satisfies ViewMotions;

/**
 * Walking is the only motion here, so a skeleton made from these gets no others. The steps are as
 * high and wide as those of `personMotions` but quicker, 0.56 seconds instead of 0.62, with a
 * degree more lean from the side.
 */
export const scoutMotions: ViewMotions = {
  front: { walk: steps(0.56, 9, 14) },
  side: { walk: strides(0.56, 4, 27, 4) },
  back: { walk: steps(0.56, 9, 14) },
};
