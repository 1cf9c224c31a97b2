/*
 * Checks how a herd of animals lives on a cell view that hangs on a bare root, without a map page.
 * Time passes only through `live`, and the private animal list is read by reflection to see what
 * each one does. One test covers quiet grazing, the other a claimed cell and the flight from it.
 */
import { beforeAll, expect, it } from 'vitest';
import { readTables } from '../../../content/tables/read';
import { tick } from '../../engine/clock';
import { Root } from '../../engine/node';
import { openLivelyMap } from '../../testing/livelyMap';
import type { AnimalActor } from './AnimalActor';
import { AnimalCellView } from './AnimalCellView';

beforeAll(async () => {
  (await openLivelyMap({ lands: 0, villagers: 0 })).root.destroy();
});

const row = (kind: string) => {
  const found = [...readTables().Cell.values()].find(({ CellResourceName }) => CellResourceName === kind);
  if (!found) throw new Error(`no ${kind}`);
  return found;
};
const herdOf = (view: AnimalCellView): AnimalActor[] => Reflect.get(view, 'animalList');
async function live(seconds: number, seen?: () => void) {
  // Rounding can add a step: from 1, ten subtractions of 0.1 leave a tiny rest above zero, so an
  // eleventh tick follows.
  for (let left = seconds; left > 0; left -= 0.1) {
    tick(0.1);
    // Lets promise callbacks that are due run between two frames.
    await Promise.resolve();
    seen?.();
  }
}

it('a herd grazes at the points of its cell', async () => {
  const view = new Root().addChild(new AnimalCellView());
  view.updateContent(row('Deer'));
  tick(0.05);
  expect(herdOf(view).length).toBe(1); // one a frame
  await live(1);
  const herd = herdOf(view);
  expect(herd.length).toBeGreaterThanOrEqual(2);
  expect(herd.length).toBeLessThanOrEqual(4);
  const deeds = new Set<string>();
  await live(120, () => {
    // Only the part before the first underscore counts as the deed; what follows it varies.
    for (const one of herd) deeds.add(one.getCurrentAction().split('_')[0] ?? '');
  });
  expect([...deeds].sort()).toEqual(['glance', 'liedown', 'rest', 'walk']);
  view.clear();
  expect(view.children.length).toBe(0);
});

it('while its land is claimed one runs about, then flees over the upper edge', async () => {
  const view = new Root().addChild(new AnimalCellView());
  view.updateClaimContent(row('Bear'));
  const deeds = new Set<string>();
  await live(12, () => deeds.add(herdOf(view)[0]?.getCurrentAction().split('_')[0] ?? ''));
  expect(deeds.has('run') && deeds.has('frightened') && !deeds.has('rest')).toBe(true);
  const [bear] = herdOf(view);
  view.playExitAction();
  await live(0.5);
  // The numbers are taken out now, since the bear moves on while they wait for comparison.
  const { x = 0, y = 0 } = bear?.Position ?? {};
  expect(bear?.getCurrentAction()).toMatch(/^frightened/);
  await live(1);
  expect(bear?.Position.x).toBe(x);
  expect(bear?.Position.y).toBeGreaterThan(y);
  await live(6);
  expect([herdOf(view).length, view.children.length]).toEqual([0, 0]);
});
