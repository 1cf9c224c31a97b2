/*
 * Tests a single villager at a time: its answers to taps, its work, its walking, its looks and its
 * mood bubble. The villagers are made by hand and placed on cells of one shared map, and most
 * tests drive the AI controller directly through `live` instead of running the page. As the map
 * outlives each test, a test disposes of the villager it has placed.
 */
import { beforeAll, beforeEach, describe, expect, it } from 'vitest';
import { CellType } from '../../../rules/cell';
import { CellVertex } from '../../campaign/cellShape';
import { UserContext } from '../../core/UserContext';
import { tick } from '../../engine/clock';
import { press } from '../../engine/press';
import { findCell, openLivelyMap } from '../../testing/livelyMap';
import type { TestMap } from '../../testing/map';
import { ActorState } from './ActorState';
import { MoveDirection } from './AnimDefines';
import type { MoodBubble } from './MoodBubble';
import { NPCActor } from './NPCActor';
import { NPCController } from './NPCController';
import { NPCGender, NPCSort } from './NPCDefines';

let map: TestMap;
beforeAll(async () => {
  map = await openLivelyMap();
});
// The looks that `generateNPC` draws depend on static state of the controller, which the test of
// looks changes.
beforeEach(() => NPCController.init());

const villager = (sort: NPCSort) => new NPCActor(NPCController.generateNPC('1'), sort);
/** The behaviour goes on, frame by frame; what waits for the end of an animation needs the whole `scene` too. */
function live(npc: NPCActor, seconds: number, seen?: () => void, scene?: typeof tick) {
  // Steps of 0.05 are fine enough for `seen` to catch short states. The brain moves first, then
  // the scene if one is given, and only then is the result looked at.
  for (let left = seconds; left > 0; left -= 0.05) {
    npc.AIController?.update(0.05);
    scene?.(0.05);
    seen?.();
  }
}

describe('a tap', () => {
  it('confuses; the fourth in a row makes angry, and then nobody listens for a while', () => {
    const npc = villager(NPCSort.Walker);
    npc.placeInCell(
      findCell(map, ({ cellType }) => cellType === CellType.Plant),
      CellVertex.DOWN,
    );
    const brain = npc.AIController;
    brain?.changeState(ActorState.Move);
    // Kept to show later that neither confusion nor anger makes the villager forget where it was
    // going.
    const goal = npc.TargetPos;
    const shown = new Set<string>();
    // After each of the three taps the scene runs too, because the step from confusion to the
    // glance waits for the end of an animation. Four seconds aren't enough to walk on, or the walk
    // would be among the actions shown.
    for (let tap = 0; tap < 3; tap++) {
      brain?.onActorClick();
      live(npc, 4, () => shown.add(npc.getCurrentAction()), tick);
    }
    expect([...shown].sort()).toEqual(['confuse', 'glance']);
    brain?.onActorClick();
    // Still angry after 3.5 seconds, so the next tap changes nothing. By 4.2 seconds the villager
    // walks again, and a tap then confuses it as the first one did.
    live(npc, 3.5);
    brain?.onActorClick();
    expect(npc.getCurrentAction()).toBe('angry');
    live(npc, 0.7);
    expect([brain?.CurrentState, npc.TargetPos]).toEqual([ActorState.Move, goal]);
    brain?.onActorClick();
    expect(brain?.CurrentState).toBe(ActorState.Confuse);
    // The scene stands still here, so no animation ends; the brain's own time alone brings the
    // villager back to moving.
    live(npc, 5.2);
    expect(brain?.CurrentState).toBe(ActorState.Move);
    npc.dispose();
  });
});

it('a finger on a villager means the villager, not the land', async () => {
  const npc = villager(NPCSort.Walker);
  const land = findCell(map, ({ cellType }) => cellType === CellType.Plant);
  npc.placeInCell(land, CellVertex.CENTER);
  // Puts the villager in the middle of the view, where the press close to the origin will land.
  map.page.camera.display(1, { x: npc.figure.posX, y: npc.figure.posY }, 1);
  tick(0.05);
  // Emptied first, so that a name found afterwards could only come from the press.
  map.stage.names.length = 0;
  press(map.root, 4, -6);
  expect([npc.getCurrentAction(), map.stage.names]).toEqual(['confuse', []]);
  npc.dispose();
});

describe('at work', () => {
  it('a miner never faces the player, one who only stands does', () => {
    const npc = villager(NPCSort.Miner);
    const mine = findCell(map, ({ cellType }) => cellType === CellType.Mineral);
    // Places the villager on a made-up cell that borrows the mine's position but has its own
    // skeletons and action. Returned are the different pictures seen, sorted.
    const views = (spines: string[], action: string) => {
      const cellConfig = mine.model.cellConfig && { ...mine.model.cellConfig, NPCSpine: spines, NPCAction: action };
      const { GridPosition, GroundPosition } = mine;
      npc.placeInCell({ GridPosition, GroundPosition, model: { id: 'x', ownerId: null, cellConfig } });
      // Each entry into the state may pick another view. Forty entries make it very unlikely that
      // a possible one is missed or a forbidden one stays unseen.
      const seen = Array.from({ length: 40 }, () => {
        npc.AIController?.changeState(ActorState.Interact);
        return npc.figure.getViewNode().data?.pictures;
      });
      return [...new Set(seen)].sort();
    };
    expect(views(['NPC_side', 'NPC_back'], 'mining')).toEqual(['anim/npc/NPC_back', 'anim/npc/NPC_side']);
    expect(views(['NPC_front', 'NPC_back'], 'standby')).toEqual(['anim/npc/NPC_back', 'anim/npc/NPC_front']);
    npc.dispose();
  });

  it('a hunter drives the game from the lower corner and both sides in turn', () => {
    const npc = villager(NPCSort.Hunter);
    npc.placeInCell(
      findCell(map, ({ cellType }) => cellType === CellType.Animal),
      CellVertex.DOWN,
    );
    const stops: number[] = [];
    npc.AIController?.changeState(ActorState.Drive);
    // Starts as another state than Drive, so that the stay which has already begun is counted as
    // the first stop.
    let last = ActorState.Move;
    live(npc, 70, () => {
      const state = npc.AIController?.CurrentState ?? ActorState.None;
      // Counts the moment of entering Drive, not each step spent in it, which gives one corner for
      // each stay.
      if (state === ActorState.Drive && last !== state) stops.push(npc.VertexIndex);
      last = state;
    });
    const { DOWN, LEFT_DOWN, RIGHT_DOWN } = CellVertex;
    const [, side] = stops;
    // Which side comes first is left open. The expected order is built from the one observed: if
    // it was the left, the fourth stop must be the right.
    const other = side === LEFT_DOWN ? RIGHT_DOWN : LEFT_DOWN;
    expect([LEFT_DOWN, RIGHT_DOWN]).toContain(side);
    expect(stops.slice(0, 5)).toEqual([DOWN, side, DOWN, other, DOWN]);
    npc.dispose();
  });
});

describe('on the way', () => {
  it('walkers go from corner to corner, never straight back, and stand on the ground where it is raised', () => {
    const npc = villager(NPCSort.Walker);
    npc.placeInCell(
      findCell(map, ({ cellType }) => cellType === CellType.Plant),
      CellVertex.LEFT_TOP,
    );
    npc.AIController?.changeState(ActorState.Move);
    const way: string[] = [];
    const lifts = new Set<number>();
    live(npc, 600, () => {
      const { x, y } = npc.TargetPos;
      // The goal is looked at in each step but noted only when it changes, so the list holds the
      // corners in the order of the walk.
      if (way.at(-1) !== `${x} ${y}`) way.push(`${x} ${y}`);
      const cell = map.cell(npc.CellId);
      // On raised land the figure is drawn higher than its logical position, by the distance
      // between the ground and the grid position of the cell. This is checked only at rest, since
      // on the way the height may lie between two cells.
      if (!npc.InMoving)
        expect(npc.figure.posY - npc.Position.y).toBeCloseTo(cell.GroundPosition.y - cell.GridPosition.y);
      lifts.add(cell.GroundPosition.y - cell.GridPosition.y);
    });
    expect(way.length).toBeGreaterThan(30);
    // Going straight back would show as A, B, A, a goal equal to the last but one. The first two
    // entries have none to compare with and can't match.
    expect(way.filter((place, i) => place === way[i - 2])).toEqual([]);
    // Without land of different heights on the way, the check of the figure's height would prove
    // little.
    expect(lifts.size).toBeGreaterThan(1);
    npc.dispose();
  });

  it('who starts to run keeps the goal; an open-ended walk ends with no direction', () => {
    const npc = villager(NPCSort.Walker);
    npc.placeAt(map.root, { x: 0, y: 0 });
    npc.moveToTarget({ x: 120, y: 0 });
    npc.updateMove(1);
    npc.setMoveStyle(true);
    // One second of walking covers 60 of the 120. Changing the style in mid-way keeps both the
    // position and the goal.
    expect([npc.Position.x, npc.getCurrentAction()]).toEqual([60, 'run']);
    npc.updateMove(0.6);
    // Running covers the other 60 within 0.6 seconds and ends exactly on the goal, not beyond it.
    expect([npc.Position, npc.InMoving]).toEqual([{ x: 120, y: 0 }, false]);
    npc.moveTowards(MoveDirection.LEFT, 50);
    npc.updateMoveTowards(2);
    npc.moveTowards(MoveDirection.NONE);
    npc.updateMoveTowards(2);
    // Two seconds at 50 to the left lead from 120 to 20; the two seconds after the direction was
    // taken away add nothing.
    expect(npc.Position).toEqual({ x: 20, y: 0 });
    npc.dispose();
  });
});

describe('looks', () => {
  it('come from what the player allows, and name a picture for each slot', () => {
    const skins = { A: true, B: false, C: true };
    const suits = { 1001: { enable: false }, 1005: { enable: true } };
    Object.assign(UserContext.current?.member ?? {}, { npcSkin: { skin: skins, suit: suits } });
    NPCController.refreshNpcSkinAndSuit();
    const drawn = Array.from({ length: 300 }, () => NPCController.generateNPC('2'));
    // Only what is enabled may turn up: skins A and C, and suit 1005, which a look holds as `05`.
    expect([...new Set(drawn.map(({ skin, suitId }) => skin + suitId))].sort()).toEqual(['A05', 'C05']);
    const old = drawn.filter((look) => look.old).length;
    // The bounds lie evenly around 100 of 300, a third, with room left for chance.
    expect(old).toBeGreaterThan(75);
    expect(old).toBeLessThan(125);
    // The second argument keeps old people out of the draw.
    expect(Array.from({ length: 40 }, () => NPCController.generateNPC('2', true)).some((look) => look.old)).toBe(false);

    const look = { skin: 'C', gender: NPCGender.Woman, old: false, suitId: '05', bodyNameType: '2' };
    // Both sides of the body use the pictures named for the left one, and both side views of the
    // head share one name. With body type 2 the body's name leaves out the skin.
    expect(NPCController.getNPCAppearance(look)).toEqual({
      head: 'head_woman_C_05',
      head_side_left: 'head_woman_side_C_05',
      head_side_right: 'head_woman_side_C_05',
      body: 'body_woman_05',
      hand_left: 'hand_left_woman_C_05',
      hand_right: 'hand_left_woman_C_05',
      foot_left: 'foot_left_05',
      foot_right: 'foot_left_05',
    });
    // With body type 1 the skin is part of the body's name, and age changes the woman's part to
    // `oldwoman`.
    expect(NPCController.getNPCAppearance({ ...look, old: true, bodyNameType: '1' }).body).toBe('body_oldwoman_C_05');
  });
});

it('a thinking villager gets one, two, three dots; a mood for good stays until the next', () => {
  const npc = villager(NPCSort.Explorer);
  npc.placeAt(map.root, { x: 0, y: 0 });
  npc.showMoodLog(13, -1);
  const bubble = npc.figure.getChildByLabel('log') as MoodBubble;
  // The positions of the visible dots tell both how many there are and whether they are centred.
  const dots = () => bubble.getChildByLabel('point')?.children.flatMap((dot) => (dot.visible ? [dot.posX] : []));
  const seen = [0, 1, 2, 3, 4].map((i) => {
    if (i) tick(0.5);
    return dots();
  });
  // The first look comes before any time has passed, the others half a second apart. Dots stand 14
  // apart around the middle, so two are at -7 and 7, and after three the row starts again with
  // one.
  expect(seen).toEqual([[], [0], [-7, 7], [-14, 0, 14], [0]]);
  expect(bubble.uniformScale).toBe(1);
  npc.showMoodLog(2, 3);
  // Eighty steps of 0.05 make four seconds, more than the three this mood was given, so the bubble
  // must be gone.
  for (let k = 0; k < 80; k++) tick(0.05);
  expect([bubble.active, dots()]).toEqual([false, []]);
  npc.dispose();
});
