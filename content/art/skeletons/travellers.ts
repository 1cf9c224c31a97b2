// Figures that always wear the same: scouts, and people of history with the lights around them.
import type { Bone, SkeletonFile, Slot } from '../../../client/engine/skeletonFormat';
import { celebrityFigures, scouts } from '../kit/travellers';
import { celebrityMotions, PERSON_SCALE, personRig, scoutMotions } from './person';
import { cycle, turningSkeleton, type View, type ViewMotions } from './rig';

/** Larger than villagers. */
export const CELEBRITY_SCALE = 0.32;

const regions = (view: View) => ({
  head: `head_${view}`,
  body: `body_${view}`,
  hand_left: 'hand',
  hand_right: 'hand',
  foot_left: `foot_${view}`,
  foot_right: `foot_${view}`,
});
const rigs = {
  front: personRig('front', regions('front')),
  side: personRig('side', regions('side')),
  back: personRig('back', regions('back')),
};
const all = (names: object, path: (name: string) => string, pictures: string, scale: number, motions: ViewMotions) =>
  Object.fromEntries(
    Object.keys(names).map((name): [string, SkeletonFile] => [
      path(name),
      turningSkeleton(`${pictures}/${name}`, scale, rigs, motions),
    ]),
  );

// ---- lights: a ring on the ground and sparks that rise ----
const SECONDS = 2.4;
const FOOT = -28;
const sparks = [-34, -12, 14, 36];
const isBehind = (i: number) => i % 2 === 0;

function light(action: string, ring: string, glow: string, shown: (i: number) => boolean): SkeletonFile {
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

export const travellerSkeletons: Record<string, SkeletonFile> = {
  ...all(scouts, (name) => `anim/npc/${name}/${name}`, 'anim/npc', PERSON_SCALE, scoutMotions),
  ...all(
    celebrityFigures,
    (name) => `anim/celebrity/${name}/${name}`,
    'anim/celebrity',
    CELEBRITY_SCALE,
    celebrityMotions,
  ),
  'anim/celebrity_effect/Purple': light('01', 'ring_purple', '', () => true),
  'anim/celebrity_effect/gold_back': light('gold_01', 'ring_gold', 'glow_gold', isBehind),
  'anim/celebrity_effect/gold_front': light('gold_01', '', '', (i) => !isBehind(i)),
};
