/*
 * Holds the drawn skeletons against what the tables, the pictures and the engine ask of them. The
 * first two tests gather the wanted animations from the Cell and GreatPerson tables and look them
 * up by skeleton path. The third compares the regions that skeletons name with the pictures that
 * exist, and the last poses each motion at its start and its end. The tests share only data that
 * they read, so their order does not matter.
 */
import '../../../client/engine/headless';
import { expect, it } from 'vitest';
import { poseAt, type SlotPose } from '../../../client/engine/poses';
import { SkeletonData } from '../../../client/engine/skeletonData';
import type { SkeletonFile } from '../../../client/engine/skeletonFormat';
import { NPCConst } from '../../../client/map/actors/NPCDefines';
import { readTables } from '../../tables/read';
import { allPictures } from '../pictures';
import { skeletons } from './all';

/**
 * A missing skeleton fails with its path, not with a vague error about a property of undefined.
 */
const skeleton = (path: string): SkeletonFile => {
  const found = skeletons[path];
  if (!found) throw new Error(`no skeleton ${path}`);
  return found;
};
const { Cell, GreatPerson } = readTables();
const VIEWS = ['front', 'side', 'back'];

it('villagers can do from each side what the game asks of them there', () => {
  const own = ['standby', 'walk', 'run', 'confuse', 'glance', 'angry', 'sit_down', 'drive_away', 'chop_wood', 'mining'];
  const deeds = new Set([...own, 'collection', ...[...Cell.values()].flatMap(({ NPCAction }) => NPCAction ?? [])]);
  // A deed is looked for only in the views that the game names for it, so one with no side view is
  // not reported as missing there.
  const missing = [...deeds].flatMap((deed) =>
    NPCConst.getNPCActionDir(deed).filter((view) => !skeleton(`anim/npc/${view}/${view}`).animations[deed]),
  );
  expect(missing).toEqual([]);
  for (const { CellID, NPCAction, NPCSpine = [] } of Cell.values()) {
    if (NPCAction)
      expect(NPCConst.getNPCActionDir(NPCAction), `cell ${CellID}`).toEqual(expect.arrayContaining([...NPCSpine]));
  }
});

it('every herd, scout and celebrity has a figure that turns', () => {
  const has = (path: string, ...actions: string[]) =>
    expect(Object.keys(skeleton(path).animations)).toEqual(expect.arrayContaining(actions));
  const from = (actions: string[], views = VIEWS) =>
    actions.flatMap((action) => views.map((view) => `${action}_${view}`));
  const herds = new Set(
    [...Cell.values()].flatMap(({ Type, CellResourceName }) => (Type === '7' ? CellResourceName : [])),
  );
  // Without a fixed count, a filter that matched nothing would leave the loop below empty and the
  // test would pass unseen.
  expect(herds.size).toBe(8);
  for (const kind of herds) {
    const some = [...from(['glance'], ['front', 'back']), ...from(['frightened'], ['front', 'side'])];
    has(`anim/animal/${kind}/Animal_${kind}`, ...from(['walk', 'run', 'rest', 'liedown']), ...some);
  }
  for (const style of 'ABCD') has(`anim/npc/Expedition_${style}/Expedition_${style}`, ...from(['walk']));
  for (const { SpineName, VisualEffectsName = [] } of GreatPerson.values()) {
    if (SpineName) has(`anim/celebrity/${SpineName}/${SpineName}`, ...from(['walk', 'idle', 'bless']));
    for (const effect of VisualEffectsName)
      has(`anim/celebrity_effect/${effect}`, effect.startsWith('gold') ? 'gold_01' : '01');
  }
});

it('each part that a skeleton shows is drawn', () => {
  const drawn = new Set(allPictures().map(({ folder, name }) => `${folder}/${name}`));
  const shown = Object.values(skeletons).flatMap(({ pictures, slots, animations }) => {
    const keys = Object.values(animations).flatMap((one) => Object.values(one.slots ?? {}));
    const regions = [
      ...slots.map(({ region }) => region),
      ...keys.flatMap(({ region }) => region?.map(([, name]) => name) ?? []),
    ];
    // Slots without a region and keys with an empty one show nothing, so they need no picture.
    return regions.flatMap((region) => (region ? `${pictures}/${region}` : []));
  });
  expect([...new Set(shown)].filter((path) => !drawn.has(path))).toEqual([]);
});

it('what goes on and on does not jump where it begins anew', () => {
  const once = /^(Success|Fail)_01$/;
  const jumps = Object.entries(skeletons).flatMap(([path, file]) => {
    const data = new SkeletonData(file);
    return [...data.motions].flatMap(([action, motion]) => {
      const [first, last] = [0, motion.seconds].map((time) => poseAt(data, motion, time).slots);
      // Faint or flattened parts may jump: alpha 0.5 at scaleY 0.4 gives 0.2, which counts as
      // unseen.
      const isSeen = (slot?: SlotPose) => slot && slot.region !== '' && slot.alpha * slot.scaleY > 0.25;
      // Slots are paired by index, and one counts only if it is seen at both ends. A mote that has
      // faded out by then may therefore start again elsewhere.
      const hasJumped = first?.some((slot, i) => {
        const end = last?.[i];
        return end && isSeen(slot) && isSeen(end) && Math.hypot(end.x - slot.x, end.y - slot.y) > 1.5;
      });
      return hasJumped && !once.test(action) ? `${path} ${action}` : [];
    });
  });
  expect(jumps).toEqual([]);
});
