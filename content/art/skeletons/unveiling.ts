// What happens around cards that turn over and people of history who arrive. All of it is white: whoever plays it
// gives the colour.
import type { Animation, Bone, BoneKeys, SkeletonFile, Slot } from '../../../client/engine/skeletonFormat';
import { flights } from './motes';
import { cycle } from './rig';

/**
 * All three skeletons draw from this one folder, so the same spark serves the light behind people
 * and the gleams on a card.
 */
const PICTURES = 'anim/unveiling';
const RATE = 60;

/** Wreaths of twelve beams look the same after a twelfth of a turn. */
const spin = (seconds: number, degrees: number): BoneKeys => ({
  rotate: [
    [0, 0],
    [seconds, degrees],
  ],
});
/**
 * Makes a bone and a slot of the same name for each place, numbered from 0 to match the keys of
 * `flights`. The slots have no region and stay empty until an animation fills them.
 */
const numbered = (name: string, places: readonly (readonly [x: number, y: number])[]) => ({
  bones: places.map(([x, y], i): Bone => ({ name: `${name}${i}`, x, y })),
  slots: places.map((_, i): Slot => ({ name: `${name}${i}`, bone: `${name}${i}` })),
});

// ---- behind somebody who has joined the people: a flash, then light that stays. The greater they are, the more of it ----
const FLASH = 0.9;
/**
 * Long enough for the last twinkle, which starts at 2.94 and is gone at 3.84.
 */
const SHINE = 4;
/**
 * Looked up by rank, the least first.
 */
const colours = [
  { glow: '#9bdcff', beams: '#dff3ff' },
  { glow: '#c592ff', beams: '#f1deff' },
  { glow: '#ffc83d', beams: '#fff1b4' },
] as const;
/**
 * Eight places an eighth of a turn apart on a circle of radius 120. The added 0.4 radians keep
 * them off the axes: the first is at 111, 47.
 */
const around = Array.from({ length: 8 }, (_, i): readonly [number, number] => {
  const angle = (i * Math.PI) / 4 + 0.4;
  return [Math.round(Math.cos(angle) * 120), Math.round(Math.sin(angle) * 120)];
});
const aura = numbered('spark', around);

/**
 * Gives one rank its two animations, the flash and the light that stays. The lowest has glow,
 * broad beams and ring; the next adds the fine beams and the bursting sparks; the highest also
 * twinkles for as long as the light lasts.
 */
function lightOf(rank: 0 | 1 | 2): Record<string, Animation> {
  const { glow, beams } = colours[rank];
  const hasFine = rank > 0;
  // Used by both animations, so colour and beams stay the same when the one follows the other. The
  // fine slot names no region itself and gets it here, or an empty one for the lowest rank.
  const tints = {
    glow: { tint: [[0, glow]] },
    broad: { tint: [[0, beams]] },
    fine: { tint: [[0, beams]], region: [[0, hasFine ? 'fine' : '']] },
  } as const;
  // The bones already stand on the circle, so taking the same place as the way sends each spark
  // further out along its own ray.
  const bursting = flights(
    'spark',
    around.map(([x, y]) => ({
      region: rank ? 'spark' : '',
      from: 0.2,
      seconds: 0.6,
      total: FLASH,
      way: [x, y],
      size: 1.4,
    })),
  );
  // Steps of three around the circle keep neighbours from lighting up one after the other: the
  // eight start in the order 0, 3, 6, 1, 4, 7, 2, 5.
  const twinkling = flights(
    'spark',
    around.map((_, i) => ({
      region: rank === 2 ? 'spark' : '',
      from: ((i * 3) % 8) * 0.42,
      seconds: 0.9,
      total: SHINE,
      way: [0, 46],
      size: 1.1,
    })),
  );
  // Nothing until `begin`, then past full size within 0.34 seconds, and back to 1 at the end, the
  // size at which the lasting light begins. `begin` + 0.34 has to stay below 0.9 to keep the keys
  // in order.
  const grow = (most: number, begin: number): BoneKeys['scale'] => [
    [0, 0, 0],
    [begin, 0, 0, 'out'],
    [begin + 0.34, most, most, 'smooth'],
    [FLASH, 1, 1],
  ];
  return {
    [`Apper_0${rank + 1}`]: {
      seconds: FLASH,
      rate: RATE,
      bones: {
        glow: { scale: grow(1.5, 0) },
        broad: {
          scale: grow(1.2, 0.08),
          rotate: [
            [0, -60, 'out'],
            [FLASH, 0],
          ],
        },
        fine: {
          scale: grow(1.3, 0.14),
          rotate: [
            [0, 60, 'out'],
            [FLASH, 0],
          ],
        },
        ring: {
          scale: [
            [0, 0.2, 0.2, 'out'],
            [0.6, 2.6, 2.6],
          ],
        },
        ...bursting.bones,
      },
      slots: {
        ...tints,
        ring: {
          region: [[0, 'ring']],
          tint: [[0, beams]],
          alpha: [
            [0, 1],
            [0.2, 1],
            [0.6, 0],
          ],
        },
        ...bursting.slots,
      },
    },
    [`Loop_0${rank + 1}`]: {
      seconds: SHINE,
      rate: RATE,
      bones: {
        glow: { scale: cycle(SHINE, [1, 1], [1.1, 1.1], [1, 1], [1.1, 1.1]) },
        broad: spin(SHINE, 30),
        fine: spin(SHINE, -30),
        ...twinkling.bones,
      },
      slots: { ...tints, ...twinkling.slots },
    },
  };
}
/**
 * The ring has no region here and is given one only in the flash, so it is absent while the light
 * stays.
 */
const light: SkeletonFile = {
  pictures: PICTURES,
  bones: [{ name: 'glow' }, { name: 'broad' }, { name: 'fine' }, { name: 'ring' }, ...aura.bones],
  slots: [
    { name: 'glow', bone: 'glow', region: 'glow' },
    { name: 'broad', bone: 'broad', region: 'broad', alpha: 0.75 },
    { name: 'fine', bone: 'fine' },
    { name: 'ring', bone: 'ring' },
    ...aura.slots,
  ],
  animations: { ...lightOf(0), ...lightOf(1), ...lightOf(2) },
};

// ---- behind and before a card that is something special ----
const GLEAM = 3;
const rim = numbered('gleam', [
  [-66, 84],
  [70, 52],
  [-74, -20],
  [58, -88],
  [12, 94],
  [74, -34],
]);
/**
 * The sixth gleam starts at 2.1 and is over at 2.9, within the round of 3.
 */
const gleams = flights(
  'gleam',
  rim.bones.map((_, i) => ({ region: 'spark', from: i * 0.42, seconds: 0.8, total: GLEAM, way: [0, 6], size: 1.5 })),
);
/**
 * One skeleton for both layers: glow and beams get their regions only in the back animation, the
 * gleams only in the front one. A card can thus lie between two figures of it.
 */
const cardShine: SkeletonFile = {
  pictures: PICTURES,
  bones: [{ name: 'glow' }, { name: 'broad' }, { name: 'fine' }, ...rim.bones],
  slots: [
    { name: 'glow', bone: 'glow' },
    { name: 'broad', bone: 'broad' },
    { name: 'fine', bone: 'fine' },
    ...rim.slots,
  ],
  animations: {
    card_shine_back: {
      seconds: GLEAM,
      rate: RATE,
      bones: {
        glow: { scale: cycle(GLEAM, [1.25, 1.45], [1.4, 1.6]) },
        broad: spin(GLEAM, 30),
        fine: spin(GLEAM, -30),
      },
      slots: { glow: { region: [[0, 'glow']] }, broad: { region: [[0, 'broad']] }, fine: { region: [[0, 'fine']] } },
    },
    card_shine_front: { seconds: GLEAM, rate: RATE, bones: gleams.bones, slots: gleams.slots },
  },
};

// ---- the circle out of which cards are dealt ----
const turning = (seconds: number, pulse: number): Animation => ({
  seconds,
  rate: RATE,
  bones: {
    outer: spin(seconds, 360),
    inner: { ...spin(seconds, -120), scale: cycle(seconds, ...beats(pulse)) },
  },
});
/**
 * Three swells in one round, between full size and `pulse` more: 0.06 goes from 1 to 1.06.
 * `turning` calls this only when it is itself called, so it has to be defined before the circle
 * below.
 */
const beats = (pulse: number) => [0, 1, 0, 1, 0, 1].map((up): [number, number] => [1 + up * pulse, 1 + up * pulse]);
const magicCircle: SkeletonFile = {
  pictures: PICTURES,
  bones: [{ name: 'outer' }, { name: 'inner' }],
  slots: [
    { name: 'outer', bone: 'outer', region: 'circle_outer' },
    { name: 'inner', bone: 'inner', region: 'circle_inner' },
  ],
  animations: { magic_circle: turning(30, 0.02), magic_circle_special: turning(12, 0.06) },
};

export const unveilingSkeletons: Record<string, SkeletonFile> = {
  'anim/unveiling/Light': light,
  'anim/unveiling/CardShine': cardShine,
  'anim/unveiling/MagicCircle': magicCircle,
};
