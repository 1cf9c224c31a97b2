// The animals' joints and how they graze, run and rest. Seen from the front or the back the body hides half of them.
import type { SkeletonFile } from '../../../client/engine/skeletonFormat';
import { type Animal, animals, sideJoints } from '../kit/animals';
import {
  cycle,
  type Joint,
  lift,
  type Motion,
  type Motions,
  type Place,
  type Rig,
  turn,
  turningSkeleton,
  type View,
  type ViewMotions,
} from './rig';

/**
 * Only joint positions and moves are multiplied by this; angles and stretching stay as written.
 * The jump of 26 in `fright` becomes 11.96 map units.
 */
export const ANIMAL_SCALE = 0.46;
const FAR = '#d6c6d6';

/** Legs in the order in which they step. */
const LEGS = ['leg_a', 'leg_b', 'leg_c', 'leg_d'] as const;

/**
 * Head and tail hang on the body and follow when it squashes or tilts; the legs hang on the figure
 * and don't. The names must cover the joints of `ahead`, because the front view is the base of the
 * skeleton and `seenFrom` throws when another view lacks one of its joints.
 */
function side(animal: Animal): Readonly<Record<string, Joint>> {
  const parts = Object.entries(sideJoints(animal)).map(([name, at]): [string, Joint] => [
    name,
    { at, parent: name === 'tail' || name === 'head' ? 'body' : 'figure' },
  ]);
  return { root: { at: [0, 0] }, figure: { at: [0, 0], parent: 'root' }, ...Object.fromEntries(parts) };
}
/** From the front or the back: legs to both sides, the head above or behind the body. */
function ahead({ high, legs, head, skull }: Animal, isBack: boolean): Readonly<Record<string, Joint>> {
  // The art counts y downwards from the ground, so higher is more negative: legs of 30 put the hip
  // at -30.
  const hip = -legs;
  const apart = high * 0.55;
  const neck = hip - high * 0.75 + head[1] * 0.6 - skull * 0.3;
  return {
    root: { at: [0, 0] },
    figure: { at: [0, 0], parent: 'root' },
    leg_a: { at: [-apart, hip], parent: 'figure' },
    leg_b: { at: [apart, hip], parent: 'figure' },
    leg_c: { at: [-apart * 0.8, hip - 6], parent: 'figure' },
    leg_d: { at: [apart * 0.8, hip - 6], parent: 'figure' },
    body: { at: [0, hip - high * 0.7], parent: 'figure' },
    tail: { at: [0, hip - high * (isBack ? 0.9 : 1.2)], parent: 'body' },
    head: { at: [0, neck], parent: 'body' },
  };
}

/**
 * From the back to the front. `rig` builds the slots in this order, and `turningSkeleton` takes
 * the drawing order from their keys. From the back the head goes behind the body and the tail on
 * top of it.
 */
const orders: Readonly<Record<View, readonly string[]>> = {
  side: ['shadow', 'leg_c', 'leg_d', 'tail', 'leg_a', 'leg_b', 'body', 'head'],
  front: ['shadow', 'tail', 'leg_c', 'leg_d', 'leg_a', 'leg_b', 'body', 'head'],
  back: ['shadow', 'leg_c', 'leg_d', 'head', 'leg_a', 'leg_b', 'body', 'tail'],
};
const isFar = (slot: string) => slot === 'leg_c' || slot === 'leg_d';

export function animalRigs(name: string): Readonly<Record<View, Rig>> {
  const animal = animals[name];
  if (!animal) throw new Error(`no animal ${name}`);
  // The shadow hangs on the root, so it stays on the ground while the figure hops. An empty region
  // hides a slot without removing it, which keeps the slot names the same in each view.
  const place = (view: View, slot: string): Place => {
    if (slot === 'shadow') return { on: 'root', region: `shadow_${view}` };
    if (slot.startsWith('leg')) {
      // A bird has two legs, and from the front the hind legs are hardly seen.
      return {
        on: slot,
        region: animal.isBird && (slot === 'leg_b' || slot === 'leg_d') ? '' : 'leg',
        tint: isFar(slot) ? FAR : undefined,
      };
    }
    const isHidden = slot === 'tail' && view === 'front' && animal.isBird;
    return { on: slot, region: isHidden ? '' : `${slot}_${view}` };
  };
  const rig = (view: View, joints: Rig['joints']): Rig => ({
    joints,
    slots: Object.fromEntries(orders[view].map((slot) => [slot, place(view, slot)])),
  });
  return {
    side: rig('side', side(animal)),
    front: rig('front', ahead(animal, false)),
    back: rig('back', ahead(animal, true)),
  };
}

/** The body gives when a leg comes down; head and tail follow a little later. */
const gait = (seconds: number, swing: number, height: number, view: View): Motion => ({
  seconds,
  bones: {
    figure: lift(seconds, 0, height, 0, height),
    body: { scale: cycle(seconds, ...[0, 1, 0, 1].map((up): [number, number] => squash(height / 90, up))) },
    head: { ...turn(seconds, 3, -3, 4, -2), ...lift(seconds, -height * 0.35, 0, height * 0.35, 0) },
    tail: turn(seconds, -swing / 3, swing / 4, -swing / 5, swing / 3),
    ...Object.fromEntries(
      LEGS.map((leg, i) => {
        // Legs move in diagonal pairs: `leg_a` with `leg_d`, `leg_b` with `leg_c`.
        const isFirst = i === 0 || i === 3;
        if (view === 'side') return [leg, turn(seconds, isFirst ? swing : -swing, isFirst ? -swing : swing)];
        // Here legs are lifted instead of swung, one pair at a quarter of the time and the other
        // at three quarters, just when the figure is highest. A swing of 24 gives a lift of 8.
        return [leg, lift(seconds, ...(isFirst ? [0, swing / 3, 0, 0] : [0, 0, 0, swing / 3]))];
      }),
    ),
  },
});

/** Down to the grass and up again. Seen from the side the neck turns where it leaves the body. */
function grazing({ head, legs, high, skull, isBird }: Animal, view: View): Motion {
  const isSide = view === 'side';
  const reach = legs + high * 0.8 - head[1];
  const neck = { x: skull * 0.7, y: -skull * 1.9 };
  // Long legs need a deeper bend: up to 28 it is 58 degrees, at 40 it is 58 + 2.4 * 12 = 86.8.
  const bend = isBird ? 74 : 58 + 2.4 * Math.max(0, legs - 28);
  const chest = isSide ? high * 0.7 : Number.POSITIVE_INFINITY; // no lower does the neck leave the body
  const bite = (deep: number): { place: [number, number]; angle: [number] } => {
    const angle = isSide ? bend * deep : 0;
    const [c, s] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
    // A bone turns about its own joint, but the neck should stay fixed to the body. So the head is
    // also moved by the neck point minus the turned neck point. With a skull of 10 the neck is at
    // (7, -19); a turn of 90 degrees takes it to (19, 7), and the move (-12, -26) brings it back.
    const [x, y] = [neck.x - neck.x * c + neck.y * s, neck.y - neck.x * s - neck.y * c];
    // The way still left to the grass after the turn. Without the lower bound of 0 a head that is
    // already low enough would be pushed up.
    const rest = Math.max(0, reach + (isSide ? y : 0) - skull * (isSide ? 1 : 0.7)) * (isSide ? 0.8 : 0.85);
    return {
      place: [isSide ? x + skull * 0.45 * deep : 0, (isSide ? y : 0) - Math.min(rest, chest) * deep],
      angle: [angle],
    };
  };
  // Twelve keys in 6 seconds, one each half second: down at 1, nibbling until 4, up again at 4.5.
  const bites = [0, 0, 0.97, 1, 0.9, 1, 0.88, 1, 0.92, 0, 0, 0].map(bite);
  return {
    seconds: 6,
    bones: {
      head: {
        move: cycle(6, ...bites.map(({ place }) => place)),
        rotate: cycle(6, ...bites.map(({ angle }) => angle)),
      },
      body: { scale: cycle(6, [1, 1], [1.015, 1.03], [1, 1], [1.015, 1.03]) },
      tail: turn(6, 0, 14, -10, 0, 0, 16, -8, 0),
    },
  };
}
/**
 * The figure sinks just as the legs shorten, with the same times, so the feet stay close to the
 * ground: legs of 50 sink by 36, which leaves the hip at 14, and shrink to 15. Change both
 * together. The head goes down only after that and is up again before the animal rises.
 */
const lying = ({ legs, high }: Animal): Motion => ({
  seconds: 7,
  bones: {
    figure: {
      move: [
        [0, 0, 0, 'smooth'],
        [0.8, 0, -legs * 0.72],
        [6.3, 0, -legs * 0.72, 'smooth'],
        [7, 0, 0],
      ],
    },
    body: { scale: cycle(7, [1, 1], [1.02, 1.04], [1, 1], [1.02, 1.04], [1, 1]) },
    head: {
      move: [
        [0, 0, 0],
        [1, 0, 0, 'smooth'],
        [2, 0, -high * 0.3],
        [5.6, 0, -high * 0.3, 'smooth'],
        [6.3, 0, 0],
      ],
    },
    ...Object.fromEntries(
      LEGS.map((leg) => [
        leg,
        {
          scale: [
            [0, 1, 1, 'smooth'],
            [0.8, 1, 0.3],
            [6.3, 1, 0.3, 'smooth'],
            [7, 1, 1],
          ],
        },
      ]),
    ),
  },
});
const looking: Motion = {
  seconds: 4,
  bones: {
    head: { ...turn(4, 0, -12, -12, 0, 12, 12, 0), ...lift(4, 0, 4, 4, 2, 4, 4, 0) },
    tail: turn(4, 0, 16, -12, 16, 0),
  },
};
/**
 * The body crouches at 0.07, stretches during the jump and is flattest again at 0.34, just after
 * the landing at 0.32. Then the figure trembles by 3 to both sides and ends where it began.
 */
const fright: Motion = {
  seconds: 0.9,
  bones: {
    body: {
      scale: [
        [0, 1, 1, 'smooth'],
        [0.07, 1.08, 0.86, 'smooth'],
        [0.17, 0.93, 1.12, 'smooth'],
        [0.34, 1.1, 0.86, 'smooth'],
        [0.48, 1, 1],
      ],
    },
    figure: {
      move: [
        [0, 0, 0, 'smooth'],
        [0.07, 0, 0, 'out'],
        [0.19, 0, 26, 'in'],
        [0.32, 0, 0],
        [0.42, -3, 0],
        [0.52, 3, 0],
        [0.62, -3, 0],
        [0.72, 3, 0],
        [0.9, 0, 0],
      ],
    },
    head: turn(0.9, 0, 16, 10, 14, 0),
    tail: turn(0.9, 0, 40, 30, 40, 0),
  },
};

/**
 * Wider when low, narrower when tall. A run of height 12 gives 12 / 90 = 0.133: about 1.11 by 0.87
 * on landing and 0.92 by 1.13 in the air. `gait` uses this from further up, which works because it
 * is first called when `animalSkeletons` is built at the end.
 */
const squash = (by: number, up: number): [number, number] => (up ? [1 - by * 0.6, 1 + by] : [1 + by * 0.8, 1 - by]);
const hops = (seconds: number, view: View): Motion => {
  const run = gait(seconds, 46, 12, view);
  // The gait gives the body only a scale and this adds only a rotation, so neither overwrites the
  // other.
  const body = { ...run.bones?.body, ...turn(seconds, -5, 5) };
  return view === 'side' ? { ...run, bones: { ...run.bones, body } } : run;
};
function motionsOf(animal: Animal, view: View): Motions {
  return {
    walk: gait(0.9, 24, 3, view),
    run: hops(0.44, view),
    rest: grazing(animal, view),
    liedown: lying(animal),
    ...(view !== 'side' && { glance: looking }),
    ...(view !== 'back' && { frightened: fright }),
  };
}

const skeletonOfAnimal = (name: string, animal: Animal): SkeletonFile => {
  const motions: ViewMotions = {
    front: motionsOf(animal, 'front'),
    side: motionsOf(animal, 'side'),
    back: motionsOf(animal, 'back'),
  };
  return turningSkeleton(`anim/animal/${name}`, ANIMAL_SCALE, animalRigs(name), motions);
};
export const animalSkeletons: Record<string, SkeletonFile> = Object.fromEntries(
  Object.entries(animals).map(([name, animal]) => [
    `anim/animal/${name}/Animal_${name}`,
    skeletonOfAnimal(name, animal),
  ]),
);
