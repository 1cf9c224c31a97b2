/** A sample town whose figures have their real skeletons, and whose chance is the same each time. */
import { skeletons } from '../../content/art/skeletons/all';
import { seededRandom } from '../../rules/random';
import { SkeletonData } from '../engine/skeletonData';
import { ArrayUtil } from '../framework/ArrayUtil';
import { vlt } from '../framework/vlt';
import { NPCController } from '../map/actors/NPCController';
import { TestMap } from './map';

export async function openLivelyMap(plan: Parameters<typeof TestMap.open>[0] = {}) {
  ArrayUtil.random = seededRandom('figures');
  const map = await TestMap.open(plan);
  vlt.res.loadSpine = async (path) => skeletons[path] && new SkeletonData(skeletons[path]);
  await NPCController.loadNpcRes();
  return map;
}

/** The first land of the map that fits, for figures that are placed by hand. */
export function findCell(map: TestMap, fits: (cell: ReturnType<TestMap['cell']>['model']) => boolean) {
  const cell = [...map.page.cells].find(({ model }) => !model.fog && !model.ownerId && fits(model));
  if (!cell) throw new Error('no such land');
  return cell;
}
