// Scouts, who always wear the same.
import type { SkeletonFile } from '../../../client/engine/skeletonFormat';
import { scouts } from '../kit/travellers';
import { ownRegions, PERSON_SCALE, personRig, scoutMotions } from './person';
import { turningSkeleton, type View } from './rig';

const rig = (view: View) => personRig(view, ownRegions(view));
/**
 * Built once and shared by all scouts. Only the picture folder differs from one to the next, so a
 * change to a rig or to the motions reaches every one of them.
 */
const rigs = { front: rig('front'), side: rig('side'), back: rig('back') };

export const travellerSkeletons: Record<string, SkeletonFile> = Object.fromEntries(
  Object.keys(scouts).map((name) => [
    `anim/npc/${name}/${name}`,
    turningSkeleton(`anim/npc/${name}`, PERSON_SCALE, rigs, scoutMotions),
  ]),
);
