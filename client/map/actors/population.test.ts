/*
 * Plays the life of all figures on an opened map: villagers, scouts and celebrities. Each test
 * opens its own map, puts fake controllers into the shared `features` where needed, and lets time
 * run with `map.play`. Results are read from the labels of the figures in one map layer and from
 * private lists of the actor controller.
 */
import { afterEach, describe, expect, it } from 'vitest';
import { CellType } from '../../../rules/cell';
import { getMapBorderCell } from '../../../rules/hex';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { tick } from '../../engine/clock';
import { openLivelyMap } from '../../testing/livelyMap';
import type { TestMap } from '../../testing/map';
import type { CampaignActorController } from './CampaignActorController';
import type { NPCActor } from './NPCActor';
import { NPCController } from './NPCController';
import { NPCSort } from './NPCDefines';
import { getNpcTarget } from './population';
import { ExploreDirection, type IExploreScout, ScoutStyleType } from './scouts';

let map: TestMap;
// The flag and the fake features are shared by all tests here, so one left behind would change the
// next. The first test opens no map, hence the optional call.
afterEach(() => {
  map?.root.destroy();
  NPCController.npcResLoaded = false;
  Reflect.deleteProperty(features, 'SettingController');
  Reflect.deleteProperty(features, 'CampaignTradeController');
});

/** Whoever is on the map, by the start of the figure's name. */
const figures = (names = '') => {
  const content = map.page.getLayerNode(3).children.map(({ label }) => String(label));
  return content.filter((label) => label.startsWith(`Actor_${names}`));
};
const keeper = (): CampaignActorController => {
  if (!map.page.actorController) throw new Error('nobody keeps the figures');
  return map.page.actorController;
};
/**
 * A copy, so that a list taken earlier doesn't change while villagers come and go.
 */
const villagers = () => (Reflect.get(keeper(), 'npcList') as NPCActor[]).slice();
/**
 * The index in the result is the `NPCSort`, with walkers at 0.
 */
const countBySort = () => {
  const counts = [0, 0, 0, 0, 0, 0];
  for (const { Sort } of villagers()) counts[Sort] = (counts[Sort] ?? 0) + 1;
  return counts;
};
/**
 * The number picks the upper limit from `MOST_VILLAGERS`.
 */
function showNpc(npc: number) {
  Object.assign(features, { SettingController: { getDisplaySetting: () => ({ npc }) } });
}

describe('villagers', () => {
  it('follow the population up to what the player wants to see', () => {
    // Above five, every further five people add one villager: 7 gives 5 + 0, 12 gives 5 + 1, and
    // 100 would give 24 but is cut to 10.
    expect([0, 2, 5, 7, 12, 100].map(getNpcTarget)).toEqual([0, 2, 5, 5, 6, 10]);
    showNpc(2);
    // With the higher limit 100 people show all 24, while 10,000 would give 2004 and stop at 100.
    expect([100, 10_000].map(getNpcTarget)).toEqual([24, 100]);
  });

  it('take up jobs, leave land that is cleared, and go one by one when fewer are wanted', async () => {
    showNpc(1);
    map = await openLivelyMap({ lands: 5, villagers: 30 });
    expect(villagers()).toEqual([]); // their skeletons are still on the way
    NPCController.npcResLoaded = true;
    await map.play(1.5);
    const [walkers = 0, ...workers] = countBySort();
    expect(walkers + workers.reduce((sum, count) => sum + count, 0)).toBe(30);
    // Loggers, hunters, miners and explorers get a fifth of the target each, and 30 * 0.2 is 6.
    // Residents could take more, but `getFreePlaces` offers them no place.
    expect(Math.max(...workers)).toBeLessThanOrEqual(6);
    const worker = villagers().find(({ Sort }) => Sort === NPCSort.Miner || Sort === NPCSort.Logger);
    // Walkers have sort 0 and may share a cell, so each gets a random key. Thirty different keys
    // then prove that no two workers stand in one work place.
    const places = villagers().map(({ Sort, CellId, CellSlotIndex }) =>
      Sort ? `${CellId}_${CellSlotIndex}` : Math.random(),
    );
    expect(new Set(places).size).toBe(30);

    keeper().clearCell(worker?.CellId ?? '');
    // Only workers have to go; a walker may still be on the cleared cell. The second of play that
    // follows fills the number up again.
    expect(villagers().filter((npc) => npc.Sort && npc.CellId === worker?.CellId)).toEqual([]);
    await map.play(1);
    expect(villagers().length).toBe(30);

    const gatherer = villagers().find(({ Sort }) => Sort === NPCSort.Logger || Sort === NPCSort.Miner);
    map.hide();
    map.town.claim(gatherer?.CellId ?? '', 600); // nobody looks
    map.show();
    // Checked before any time passes: showing the map must itself remove workers from land claimed
    // meanwhile. The check after a second of play makes sure that nobody is sent back there.
    expect(villagers().filter((npc) => npc.Sort && npc.CellId === gatherer?.CellId)).toEqual([]);
    await map.play(1);
    expect(villagers().filter((npc) => npc.Sort && npc.CellId === gatherer?.CellId)).toEqual([]);

    showNpc(0);
    keeper().refreshNPCCount();
    // One frame takes away one villager, from 30 to 29, although the new limit is already 10.
    tick(1 / 30);
    expect(villagers().length).toBe(29);
    await map.play(1);
    expect([villagers().length, figures().length]).toEqual([10, 10]);
  });

  it('the first two are born at the camp, side by side, and come out at its lower corner', async () => {
    map = await openLivelyMap({ lands: 1, villagers: 2 });
    keeper().activeNpc();
    NPCController.npcResLoaded = true;
    await map.play(0.1);
    const camp = map.cell(GameContext.getCampaign()?.camp.cellId ?? '').GridPosition;
    const [man, woman] = villagers();
    expect([man?.Look.gender, woman?.Look.gender]).toEqual(['man', 'woman']);
    expect((woman?.Position.x ?? 0) - (man?.Position.x ?? 0)).toBeCloseTo(50);
    // The man aims 25 left of the camp's middle, half of the 50 between the two, and 110 below it.
    expect(man?.TargetPos).toEqual({ x: camp.x - 25, y: camp.y - 110 });
  });
});

describe('scouts', () => {
  const queue: IExploreScout[] = [];
  function send(endCellId: string | undefined, ...scouts: IExploreScout[]) {
    // Each call of `getExploreScout` takes the next entry from the queue, and an empty queue
    // yields undefined.
    queue.push(...scouts);
    const trade = { getExploreScout: () => queue.shift(), getExploreEndCell: () => endCellId };
    Object.assign(features, { CampaignTradeController: trade });
  }

  it('leave one after the other, walk to the edge of the map and fade away there', async () => {
    map = await openLivelyMap({ lands: 0, villagers: 0 });
    const campaign = GameContext.getCampaign();
    // Lifts the fog from the whole map before a goal is sought, so that it can't bar the path.
    for (const cell of Object.values(campaign?.map ?? {})) cell.fog = false;
    const radius = campaign?.mapRadius ?? 0;
    // Border cells count only if their id begins with the map radius and a path leads there from
    // the camp.
    const goal = getMapBorderCell(radius).find(
      (id) => id.startsWith(`${radius}-`) && campaign?.findPath(campaign.camp.cellId, id) && id !== `${radius}-1`,
    );
    const one = (order: number): IExploreScout => ({
      scoutId: '103',
      type: ScoutStyleType.D,
      dir: ExploreDirection.EAST,
      order,
      endCellId: goal,
    });
    // Two entries share order 1 and thus the identifier `103_1`, so four entries make three
    // figures.
    send(goal, one(0), one(1), one(1), one(2));
    await map.play(0.9);
    expect(figures('103')).toEqual(['Actor_103_0']);
    await map.play(0.3);
    expect(figures('103').sort()).toEqual(['Actor_103_0', 'Actor_103_1']);
    await map.play(3);
    expect(figures('103').length).toBe(3); // the second of the same name never came
    await map.play(90);
    expect(figures('103')).toEqual([]);
  });

  it('without a way they go no farther than the corner of their camp', async () => {
    map = await openLivelyMap({ lands: 0, villagers: 0 });
    // Neither order nor type is given: the order falls back to 0, which makes the label
    // `Actor_7_0`.
    send(undefined, { scoutId: '7', dir: ExploreDirection.NORTH });
    await map.play(1);
    expect(figures('7')).toEqual(['Actor_7_0']);
    await map.play(3);
    expect(figures('7')).toEqual([]);
  });
});

it('celebrities walk as long as their member has them', async () => {
  map = await openLivelyMap({ lands: 1, villagers: 0 });
  const self = GameContext.getCampaign()?.oneself;
  // Replaces the whole group, so bringing 1002 also sends 1001 away.
  const bring = (...ids: string[]) =>
    Object.assign(self ?? {}, { celebrity: { group: Object.fromEntries(ids.map((id) => [id, {}])) } });
  bring('1001');
  await map.play(2.2);
  // The label is made of the owner's id and the celebrity's, here `p0` and `1001`.
  expect(figures('p0')).toEqual(['Actor_p0_1001']);
  bring('1002');
  await map.play(2.2);
  expect(figures('p0')).toEqual(['Actor_p0_1002']);
  const [person] = Reflect.get(keeper(), 'celebrityList');
  const goal = person.TargetPos;
  person.AIController.onActorClick();
  expect(person.getCurrentAction()).toMatch(/^bless_/);
  await map.play(3.2);
  // The blessing only interrupts the walk: once it is over, the person goes on to the goal held
  // before the tap.
  expect([person.getCurrentAction().startsWith('walk_'), person.TargetPos]).toEqual([true, goal]);
});

it('work places belong to free land only', async () => {
  map = await openLivelyMap({ radius: 6, lands: 8, villagers: 0 });
  const places: string[][] = Reflect.get(keeper(), 'emptyStayCellList');
  // A work place id is a cell id and a slot joined by an underscore; the part before it finds the
  // cell. Several places on one type of land shrink to a single entry.
  const types = places.map((list) => [...new Set(list.map((id) => map.cell(id.split('_')[0] ?? '').model.cellType))]);
  // The lists are ordered by sort. The first belongs to walkers and is left out; the empty last
  // one is that of the residents.
  expect(types.slice(1)).toEqual([[CellType.Plant], [CellType.Animal], [CellType.Mineral], [CellType.Remains], []]);
});
