// What shines on the path of culture and in the training plan: the two new ages behind their windows, and the flag of
// those who come back week after week.
import type { Animation, BoneKeys, Key, SkeletonFile, SlotKeys } from '../../../client/engine/skeletonFormat';
import { CLOTH, LAP, STRIP } from '../kit/trophies';
import { flights } from './motes';
import { cycle, lift, round, turn } from './rig';

/** Looked at closely on pages, so they move as smoothly as the screen can. */
const RATE = 60;
/**
 * A single key at 0 holds for the whole animation. What is in `more` is laid over it, so a region
 * given there would win.
 */
const shown = (region: string, more: SlotKeys = {}): SlotKeys => ({ region: [[0, region]], ...more });
/**
 * An empty region is how a slot is switched off.
 */
const hidden = shown('');

// ---- the windows ----
const MOTES = [
  [-44, -30, 0],
  [40, -8, 0.9],
  [-8, 26, 1.8],
] as const;
/**
 * The round must outlast the latest mote, which sets out at 1.8 and flies for 1.1, so it is gone
 * at 2.9.
 */
const LOCKED = 3;
/**
 * Slots are drawn in this order, so the land covers the lower ends of whatever the rays reach
 * over. The rays have a bone of their own because they alone turn.
 */
const window = [
  { name: 'sky', bone: 'root', region: 'sky' },
  { name: 'rays', bone: 'rays', region: 'rays' },
  { name: 'land', bone: 'root', region: 'land' },
];
/**
 * These come after everything else in a window, so the frame lies over the motes and the things
 * inside. The mote slots name no region and stay empty until an animation gives them one.
 */
const front = [
  ...MOTES.map((_, i) => ({ name: `mote${i}`, bone: `mote${i}` })),
  { name: 'frame', bone: 'root', region: 'frame' },
];
/**
 * Names are the prefix and the index, as in the slots; the keys from `flights` must find them
 * under the same names.
 */
const windowBones = [
  { name: 'root' },
  { name: 'rays', parent: 'root' },
  ...MOTES.map(([x, y], i) => ({ name: `mote${i}`, parent: 'root', x, y })),
];

/** Grey and asleep, but for some violet motes: there is something great behind. */
function locked(things: Readonly<Record<string, string>>): Animation {
  // Only the start time is taken from MOTES here. The places are already in the bones, and `way`
  // is the flight from there.
  const motes = flights(
    'mote',
    MOTES.map(([, , from]) => ({ region: 'mote', from, seconds: 1.1, total: LOCKED, way: [0, 34] })),
  );
  // The given things come after the grey scenery and could replace it, and the motes come last. An
  // empty region, as for the fire, hides that slot.
  return {
    seconds: LOCKED,
    rate: RATE,
    bones: motes.bones,
    slots: {
      sky: shown('sky_grey'),
      land: shown('land_grey'),
      frame: shown('frame_grey'),
      ...Object.fromEntries(Object.entries(things).map(([slot, region]) => [slot, shown(region)])),
      ...motes.slots,
    },
  };
}
/** Twelve of them: a twelfth of a turn looks like none. */
const turningRays = (seconds: number): BoneKeys => ({
  rotate: [
    [0, 0],
    [seconds, 30],
  ],
});

const FIRE_FRAMES = 12;
/**
 * The twelve pictures of the fire run through twice in this time, so there are 24 keys, one every
 * 0.1 seconds. The last puff of steam starts at 1.5 and is over at 2.35, just before the round
 * ends.
 */
const BOIL = 2.4;
const BUBBLES = [
  [-20, 0],
  [18, 0.8],
  [0, 1.5],
] as const;
const steams = flights(
  'steam',
  BUBBLES.map(([, from]) => ({ region: 'steam', from, seconds: 0.85, total: BOIL, way: [0, 38], size: 1.1 })),
);
/**
 * The steam hangs on the cauldron's bone and rocks with it, but its slots come before the
 * cauldron's, so it rises from behind the rim.
 */
const bronze: SkeletonFile = {
  pictures: 'anim/milestone_bronze',
  bones: [
    ...windowBones,
    { name: 'fire', parent: 'root', y: -60 },
    { name: 'cauldron', parent: 'root', y: -56 },
    ...BUBBLES.map(([x], i) => ({ name: `steam${i}`, parent: 'cauldron', x, y: 74 })),
  ],
  slots: [
    ...window,
    { name: 'fire', bone: 'fire' },
    ...BUBBLES.map((_, i) => ({ name: `steam${i}`, bone: `steam${i}` })),
    { name: 'cauldron', bone: 'cauldron', region: 'cauldron' },
    ...front,
  ],
  animations: {
    Locked: locked({ cauldron: 'cauldron_grey', fire: '' }),
    Unlocked: {
      seconds: BOIL,
      rate: RATE,
      bones: {
        rays: turningRays(BOIL),
        fire: { scale: cycle(BOIL, [1.5, 1.2], [1.56, 1.36], [1.48, 1.24], [1.54, 1.4]) },
        cauldron: {
          ...turn(BOIL, 0, 1.2, 0, -1.2, 0, 1.4, 0, -1),
          scale: cycle(BOIL, [1, 1], [1.025, 0.975], [0.99, 1.015], [1.03, 0.97]),
        },
        ...steams.bones,
      },
      slots: {
        fire: {
          region: Array.from({ length: FIRE_FRAMES * 2 }, (_, i) => [
            round((i * BOIL) / (FIRE_FRAMES * 2)),
            `fire_${i % FIRE_FRAMES}`,
          ]),
        },
        ...steams.slots,
      },
    },
  },
};

/** Up slowly, a moment's rest, down hard; it jumps back from the iron. */
const BLOW = 1.3;
/**
 * The one moment that hammer, anvil, blade and sparks all hang on. It has to stay between the
 * hammer's keys at 0.66 and 0.94, or those would be out of order, and the anvil needs another 0.28
 * after it to settle before the round ends.
 */
const HIT = 0.82;
const SPARKS = [
  [-62, 22],
  [-40, 52],
  [-10, 62],
  [24, 56],
  [48, 30],
] as const;
/**
 * Flights of 0.26, 0.30 and 0.34 seconds take turns, so the sparks do not go out together. The
 * longest is over at 1.16, before the next round begins at 1.3.
 */
const sparks = flights(
  'spark',
  SPARKS.map((way, i) => ({ region: 'spark', from: HIT, seconds: 0.26 + 0.04 * (i % 3), total: BLOW, way })),
);
/**
 * Blade and sparks hang from the anvil and give way with it under the blow. Hammer and blade end
 * on the values they started with, -12 degrees and the same tint, so the round closes without a
 * jump.
 */
const iron: SkeletonFile = {
  pictures: 'anim/milestone_iron',
  bones: [
    ...windowBones,
    { name: 'anvil', parent: 'root', x: -6, y: -38 },
    { name: 'blade', parent: 'anvil', y: 62 },
    { name: 'hammer', parent: 'root', x: 60, y: 36, scaleX: -1 },
    ...SPARKS.map((_, i) => ({ name: `spark${i}`, parent: 'blade', y: 4 })),
  ],
  slots: [
    ...window,
    { name: 'anvil', bone: 'anvil', region: 'anvil' },
    { name: 'blade', bone: 'blade', region: 'blade' },
    { name: 'hammer', bone: 'hammer', region: 'hammer' },
    ...SPARKS.map((_, i) => ({ name: `spark${i}`, bone: `spark${i}` })),
    ...front,
  ],
  animations: {
    Locked: locked({ anvil: 'anvil_grey', hammer: 'hammer_grey', blade: '' }),
    Unlocked: {
      seconds: BLOW,
      rate: RATE,
      bones: {
        rays: turningRays(BLOW),
        hammer: {
          rotate: [
            [0, -12, 'smooth'],
            [0.5, -46, 'smooth'],
            [0.66, -50, 'in'],
            [HIT, 0, 'out'],
            [0.94, -17, 'smooth'],
            [1.08, -9, 'smooth'],
            [BLOW, -12],
          ],
        },
        anvil: {
          scale: [
            [0, 1, 1],
            [HIT, 1, 1],
            [HIT + 0.05, 1.05, 0.93, 'smooth'],
            [HIT + 0.16, 0.98, 1.03, 'smooth'],
            [HIT + 0.28, 1, 1],
          ],
        },
        ...sparks.bones,
      },
      slots: {
        blade: {
          tint: [
            [0, '#ffc9a8', 'smooth'],
            [HIT, '#ff9f7a'],
            [HIT + 0.04, '#ffffff', 'smooth'],
            [BLOW, '#ffc9a8'],
          ],
        },
        ...sparks.slots,
      },
    },
  },
};

// ---- the flag ----
const strips = Array.from({ length: CLOTH.strips }, (_, i) => i);
/**
 * One full wave. The animations that go on and on last exactly this long, so the cloth ends as it
 * began.
 */
const WAVE = 1.6;
const RISE = 1.4;
const FALL = 1.8;
/** The corner by which the cloth hangs, above the foot of the pole. */
const CORNER = { x: 7, y: 236 };

/** How far a strip is turned against the one before: a wave that runs from the pole to the tips. */
const bend = (i: number, time: number) => (i ? 3.4 : 1.5) * Math.sin((time / WAVE) * 2 * Math.PI - i * 0.6);
/** The same wave as light: what faces us is bright. */
function light(i: number, time: number, dim = 0): string {
  // The share swings between 0.86 and 1, and the dimming takes up to 0.24 off it.
  const share = 0.93 + 0.07 * Math.sin((time / WAVE) * 2 * Math.PI - i * 0.6 + 1) - dim;
  // `least` is what a channel keeps when the share is 0. Green keeps nothing and so falls fastest,
  // which makes the shade reddish, not grey. A share of 0.93 gives f3, ed and f1, that is #f3edf1.
  const part = (least: number) =>
    Math.round(255 * (least + (1 - least) * share))
      .toString(16)
      .padStart(2, '0');
  return `#${part(0.3)}${part(0)}${part(0.2)}`;
}
/**
 * Fifteen keys a second and one more for the end: 1.6 seconds make 25. The value comes as a list
 * because a key is the time followed by its values.
 */
const sampled = <Value extends readonly unknown[]>(seconds: number, at: (time: number) => Value): Key<Value>[] =>
  Array.from({ length: Math.round(seconds * 15) + 1 }, (_, k) => {
    // No key may lie beyond the end, even where the length is no whole number of fifteenths.
    const time = round(Math.min(seconds, k / 15));
    return [time, ...at(time)] as unknown as Key<Value>;
  });

/** The wind in the cloth over `seconds`, which end where the wave begins anew. `force` tells how strong it is. */
function wind(seconds: number, force: (time: number) => number, drop: (time: number) => number = () => 0) {
  // Time is counted back from the end, so any length finishes at phase 0. A steady wave starts one
  // whole wave before 0, which looks the same. That is why animations of 1.4 and 1.8 seconds can
  // lead into one of 1.6.
  const clock = (time: number) => time - seconds;
  return {
    bones: Object.fromEntries(
      strips.map((i): [string, BoneKeys] => [
        `strip${i}`,
        {
          rotate: sampled(seconds, (time) => [round(bend(i, clock(time)) * force(time) - (i ? 1.5 : 0) * drop(time))]),
        },
      ]),
    ),
    slots: Object.fromEntries(
      strips.map((i): [string, SlotKeys] => [
        `strip${i}`,
        { tint: sampled(seconds, (time) => [light(i, clock(time), 0.24 * drop(time))]) },
      ]),
    ),
  };
}
const steady = wind(WAVE, () => 1);
/**
 * A quarter of the wave is left, and the full drop turns each strip but the first 1.5 degrees
 * further down and takes 0.24 off the light.
 */
const still = wind(
  WAVE,
  () => 0.25,
  () => 1,
);
/**
 * Climbs from 0 to 1 between the two times and is held outside them: from 0.5 to 1.1 it is 0.5 at
 * 0.8.
 */
const ramp = (time: number, from: number, to: number) => Math.max(0, Math.min(1, (time - from) / (to - from)));
/**
 * Blows at 1.9 until 0.45, then eases to 1 at the end, the strength with which `steady` goes on.
 */
const gust = wind(RISE, (time) => 1 + 0.9 * (1 - ramp(time, 0.45, RISE)));
/**
 * Starts at full strength and ends at 0.25 with the drop complete, just as `still` goes on. Change
 * one and the other has to follow.
 */
const lull = wind(
  FALL,
  (time) => 1 - 0.75 * ramp(time, 0.2, FALL),
  (time) => ramp(time, 0.5, 1.1),
);

const STARS = [
  [-70, 60],
  [-20, 96],
  [60, 104],
  [150, 80],
  [190, 10],
  [120, -110],
] as const;
/**
 * The last star leaves at 0.7 and flies for 0.7, so it is over exactly at the end of the rise. A
 * later start or a longer flight would run past it.
 */
const stars = flights(
  'star',
  STARS.map((way, i) => ({ region: 'star', from: round(0.5 + 0.04 * i), seconds: 0.7, total: RISE, way, size: 1.5 })),
);
const DROPS = [-34, 2, 36];
/**
 * Only the number of drops matters here; their places under the cloud are in the flag's bones. The
 * third one starts 0.6 after `begin` and needs 0.55 more, so it is down at 1.75 of 1.8 in the
 * first rain and at 1.25 of 1.6 in the lasting one.
 */
const rain = (total: number, begin: number) =>
  flights(
    'drop',
    DROPS.map((_, i) => ({
      region: 'drop',
      from: round(begin + 0.3 * i),
      seconds: 0.55,
      total,
      way: [0, -92],
      spin: 0,
    })),
  );
const firstDrops = rain(FALL, 0.6);
const drops = rain(WAVE, 0.1);
/**
 * Where pole and cloth come to rest in degrees. The first failing animation swings past these and
 * settles on them: the pole goes to -10.5, back to -4.9, then to -7. The second starts from the
 * same values, so nothing jumps between the two.
 */
const fallen = { rotate: -57, lean: -7 };

/**
 * Each strip is a child of the one before, so the small bends add up towards the tips. The slots
 * run the other way round, which lays each strip over the next where they overlap. The cloth's
 * bone sits at its corner on the pole: scaling it unrolls the cloth from there, and turning it
 * lets the cloth hang by that corner. The cloud hangs from the root and does not lean with the
 * pole. It has no region of its own, so each animation says whether it is seen.
 */
const flag: SkeletonFile = {
  pictures: 'anim/streak',
  bones: [
    { name: 'root', y: -126 },
    { name: 'cairn', parent: 'root' },
    { name: 'pole', parent: 'root' },
    { name: 'cloth', parent: 'pole', ...CORNER },
    ...strips.map((i) =>
      i
        ? { name: `strip${i}`, parent: `strip${i - 1}`, x: STRIP }
        : { name: 'strip0', parent: 'cloth', y: -CLOTH.h / 2 },
    ),
    { name: 'cloud', parent: 'root', x: 12, y: 300 },
    ...DROPS.map((x, i) => ({ name: `drop${i}`, parent: 'cloud', x, y: -34 })),
    ...STARS.map((_, i) => ({ name: `star${i}`, parent: 'root', x: 80, y: 176 })),
  ],
  slots: [
    { name: 'pole', bone: 'pole', region: 'pole', y: 130 },
    ...strips.toReversed().map((i) => ({
      name: `strip${i}`,
      bone: `strip${i}`,
      region: `strip_${i}`,
      x: (STRIP + LAP) / 2,
    })),
    { name: 'cairn', bone: 'cairn', region: 'cairn' },
    ...DROPS.map((_, i) => ({ name: `drop${i}`, bone: `drop${i}` })),
    { name: 'cloud', bone: 'cloud' },
    ...STARS.map((_, i) => ({ name: `star${i}`, bone: `star${i}` })),
  ],
  animations: {
    /** The pole comes down, shakes, and the cloth unrolls. */
    Success_01: {
      seconds: RISE,
      rate: RATE,
      bones: {
        ...gust.bones,
        pole: {
          move: [
            [0, 0, 230, 'in'],
            [0.26, 0, 0],
          ],
          scale: [
            [0, 0.94, 1.06],
            [0.26, 0.94, 1.06],
            [0.33, 1.12, 0.88, 'smooth'],
            [0.45, 0.96, 1.04, 'smooth'],
            [0.58, 1, 1],
          ],
          rotate: [
            [0.26, 0, 'smooth'],
            [0.36, 4, 'smooth'],
            [0.5, -3, 'smooth'],
            [0.66, 1.5, 'smooth'],
            [0.8, 0],
          ],
        },
        cairn: {
          scale: [
            [0, 0.7, 0.7],
            [0.26, 1, 1],
            [0.33, 1.16, 0.8, 'smooth'],
            [0.46, 0.96, 1.08, 'smooth'],
            [0.6, 1, 1],
          ],
        },
        cloth: {
          scale: [
            [0, 0.04, 1],
            [0.4, 0.04, 1, 'out'],
            [0.68, 1.1, 0.96, 'smooth'],
            [0.86, 0.97, 1.02, 'smooth'],
            [1.04, 1, 1],
          ],
        },
        ...stars.bones,
      },
      slots: {
        ...gust.slots,
        cloud: hidden,
        ...stars.slots,
      },
    },
    Success_02: {
      seconds: WAVE,
      rate: RATE,
      bones: { ...steady.bones, pole: turn(WAVE, 0, 0.7, 0, -0.7) },
      slots: { ...steady.slots, cloud: hidden },
    },
    /** The wind dies, the lower tie breaks, and it begins to rain. */
    Fail_01: {
      seconds: FALL,
      rate: RATE,
      bones: {
        ...lull.bones,
        pole: {
          rotate: [
            [0.5, 0, 'smooth'],
            [0.8, fallen.lean * 1.5, 'smooth'],
            [1.05, fallen.lean * 0.7, 'smooth'],
            [1.3, fallen.lean],
          ],
        },
        cloth: {
          rotate: [
            [0.5, 0, 'in'],
            [0.9, fallen.rotate * 1.3, 'smooth'],
            [1.2, fallen.rotate * 0.8, 'smooth'],
            [1.45, fallen.rotate * 1.07, 'smooth'],
            [FALL, fallen.rotate],
          ],
        },
        cloud: {
          move: [
            [0, 150, 10, 'out'],
            [0.9, 0, 0],
          ],
        },
        ...firstDrops.bones,
      },
      slots: {
        ...lull.slots,
        cloud: shown('cloud', {
          alpha: [
            [0, 0],
            [0.5, 1],
          ],
        }),
        ...firstDrops.slots,
      },
    },
    Fail_02: {
      seconds: WAVE,
      rate: RATE,
      bones: {
        ...still.bones,
        pole: { rotate: [[0, fallen.lean]] },
        cloth: turn(WAVE, fallen.rotate, fallen.rotate + 2.5, fallen.rotate, fallen.rotate - 2.5),
        cloud: lift(WAVE, 0, 4, 0, -4),
        ...drops.bones,
      },
      slots: {
        ...still.slots,
        cloud: shown('cloud'),
        ...drops.slots,
      },
    },
  },
};

/**
 * The key is the picture folder followed by a name of its own. Skeletons are looked up by the
 * whole key, while pictures are found through `pictures`.
 */
export const trophySkeletons: Record<string, SkeletonFile> = {
  'anim/milestone_bronze/Qingtong': bronze,
  'anim/milestone_iron/Tieqi': iron,
  'anim/streak/Flag': flag,
};
