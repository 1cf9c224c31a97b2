// The skeletons that all villagers share, one for each view. What they wear comes from the client.
import type { SkeletonFile } from '../../../client/engine/skeletonFormat';
import { PERSON_SCALE, personMotions, personRig } from './person';
import { type Joint, type Motions, type Rig, skeletonOf, type View } from './rig';

/** Shown until the villager is dressed. */
const clothes = {
  head: 'head_man_A_01',
  body: 'body_man_A_01',
  hand_left: 'hand_left_man_A_01',
  hand_right: 'hand_left_man_A_01',
  foot_left: 'foot_left_01',
  foot_right: 'foot_left_01',
};
/**
 * One picture serves both sides; the right one is mirrored by its joint.
 */
const TURNED = 'head_man_side_A_01';
const turnedHeads = ['head_side_left', 'head_side_right'] as const;

/** Heads that look to the side lie over the one that looks ahead, and are seen one at a time. */
function withTurnedHeads({ joints, slots }: Rig): Rig {
  const mirrored: Joint = { at: joints.head?.at ?? [0, 0], parent: 'head', scaleX: -1 };
  // The order of the slots is the order of drawing, so the turned heads go in straight after the
  // head and whatever follows it still lies on top.
  const ordered = Object.entries(slots).flatMap(([name, place]) =>
    name === 'head'
      ? [[name, place] as const, ...turnedHeads.map((side) => [side, { on: side, region: TURNED }] as const)]
      : [[name, place] as const],
  );
  return {
    joints: { ...joints, head_side_left: { ...mirrored, scaleX: 1 }, head_side_right: mirrored },
    slots: Object.fromEntries(ordered),
  };
}

const GLANCE = 3.6;
/**
 * The three regions stand for head, left and right, in the order that `headSlots` uses. Exactly
 * one is filled in each look.
 */
const ahead = [clothes.head, '', ''] as const;
const glance = {
  seconds: GLANCE,
  looks: [
    [0, ahead],
    [0.7, ['', TURNED, '']],
    [1.7, ahead],
    [2.1, ['', '', TURNED]],
    [3.1, ahead],
  ],
} as const;
/**
 * Turns looks into one track for each slot. In the glance, the left head gets an empty region at
 * 0, the turned one at 0.7 and an empty one again at 1.7.
 */
function headSlots(looks: readonly (readonly [time: number, regions: readonly [string, string, string]])[]) {
  return Object.fromEntries(
    ['head', ...turnedHeads].map((slot, i) => [
      slot,
      { region: looks.map(([time, regions]): [number, string] => [time, regions[i] ?? '']) },
    ]),
  );
}

const frontMotions: Motions = Object.fromEntries([
  ...Object.entries(personMotions.front).map(([name, motion]) => {
    // The plain head gets no key, so these motions leave its region as it is. The turned heads do
    // need one that hides them, or they would lie over it.
    const { head, ...sides } = headSlots([[0, ahead]]);
    return [name, { ...motion, slots: { ...sides, ...motion.slots } }] as const;
  }),
  ['glance', { ...personMotions.front.standby, seconds: GLANCE, slots: headSlots(glance.looks) }],
]);

/**
 * Only the front view has heads that turn, and so only it needs the motions that hide or show
 * them.
 */
const skeleton = (view: View): SkeletonFile => {
  const rig = personRig(view, clothes);
  const pictures = `anim/npc/NPC_${view}`;
  return view === 'front'
    ? skeletonOf(pictures, PERSON_SCALE, withTurnedHeads(rig), frontMotions)
    : skeletonOf(pictures, PERSON_SCALE, rig, personMotions[view]);
};

/**
 * The folder and the last name are both the view's name, as the test that looks up deeds by view
 * expects.
 */
export const villagerSkeletons: Record<string, SkeletonFile> = {
  'anim/npc/NPC_front/NPC_front': skeleton('front'),
  'anim/npc/NPC_side/NPC_side': skeleton('side'),
  'anim/npc/NPC_back/NPC_back': skeleton('back'),
};
