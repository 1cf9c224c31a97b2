// The scaffold around a house that is being built. People hammer on it, and bricks go up on a rope.
import type { BoneKeys, Key, SkeletonFile } from '../../../client/engine/skeletonFormat';
import { type Builder, FLOORS, onPlanks } from '../kit/builders';
import { flights } from './motes';
import { PERSON_SCALE } from './person';
import { cycle, round } from './rig';

/** Three times as fast it lasts as long as a house that rises at once. */
const SECONDS = 2.88;
const BLOWS = 4;
const EACH = SECONDS / BLOWS;
const [low = 0, high = 0] = FLOORS;
const SHOULDER = { x: -25 * PERSON_SCALE, y: 86 * PERSON_SCALE };

/** The one is up while the other is down. */
const crew: readonly { who: Builder; place: readonly [number, number]; late: number }[] = [
  { who: 'mason', place: onPlanks(0.19, low), late: 0 },
  { who: 'carpenter', place: onPlanks(0.72, high), late: 0.5 },
];
/** The keys of one blow for all of them; those before and after the round lead into it and out of it. */
const eachBlow = <Keyed>(late: number, keys: (start: number) => Keyed[]) =>
  Array.from({ length: BLOWS + 2 }, (_, i) => keys((i - 1 + late) * EACH)).flat();

/** Raised slowly, brought down at once. */
const hammering = (late: number): BoneKeys => ({
  rotate: eachBlow<Key<[number]>>(late, (start) => [
    [start, -62, 'smooth'],
    [start + EACH * 0.1, -74, 'smooth'],
    [start + EACH * 0.62, -152, 'smooth'],
    [start + EACH * 0.8, -156, 'in'],
  ]),
});
const bending = (late: number): BoneKeys => ({
  scale: eachBlow<Key<[number, number]>>(late, (start) => [
    [start, 1.05, 0.94, 'smooth'],
    [start + EACH * 0.2, 1, 1, 'smooth'],
    [start + EACH * 0.75, 0.98, 1.035, 'smooth'],
  ]),
});
const knocks = flights(
  'knock',
  crew.flatMap(({ late }) =>
    Array.from({ length: BLOWS }, (_, i) => ({
      region: 'knock',
      from: round(((i + late) % BLOWS) * EACH),
      seconds: 0.2,
      total: SECONDS,
      way: [0, 3] as const,
      spin: 30,
    })),
  ),
);

const [ropeX, ropeY] = onPlanks(0.5, high + 50);
/** Where the basket hangs below the end of the pole. */
const HANGS = { low: 112, high: 26 };
const hoist = [
  [0, HANGS.low],
  [1.2, HANGS.high],
  [1.7, HANGS.high],
  [2.6, HANGS.low],
] as const;
const cardBuild: SkeletonFile = {
  pictures: 'anim/card_build',
  bones: [
    { name: 'scaffold' },
    ...crew.flatMap(({ who, place: [x, y] }) => [
      { name: who, x: round(x), y: round(-y) },
      { name: `${who}Arm`, parent: who, ...SHOULDER },
    ]),
    { name: 'rope', x: round(ropeX), y: round(-ropeY) },
    { name: 'basket', x: round(ropeX), y: round(-ropeY) },
    ...knocks.names.map((name, i) => {
      const [x, y] = crew[Math.floor(i / BLOWS)]?.place ?? [0, 0];
      return { name, x: round(x - 16), y: round(30 - y) };
    }),
  ],
  slots: [
    { name: 'scaffold', bone: 'scaffold', region: 'scaffold' },
    ...crew.flatMap(({ who }) => [
      { name: who, bone: who, region: who },
      { name: `${who}Arm`, bone: `${who}Arm`, region: `${who}_arm` },
    ]),
    { name: 'rope', bone: 'rope', region: 'rope' },
    { name: 'basket', bone: 'basket', region: 'basket' },
    ...knocks.names.map((name) => ({ name, bone: name })),
  ],
  animations: {
    card_build: {
      seconds: SECONDS,
      bones: {
        ...Object.fromEntries(
          crew.flatMap(({ who, late }) => [
            [who, bending(late)],
            [`${who}Arm`, hammering(late)],
          ]),
        ),
        rope: { scale: hoist.map(([time, down]) => [time, 1, down / 100, 'smooth']) },
        basket: {
          move: hoist.map(([time, down]) => [time, 0, -down, 'smooth']),
          rotate: cycle(SECONDS, [5], [-4], [3], [-4]),
        },
        ...knocks.bones,
      },
      slots: knocks.slots,
    },
  },
};

export const worksiteSkeletons: Record<string, SkeletonFile> = { 'anim/card_build/CardBuild': cardBuild };
