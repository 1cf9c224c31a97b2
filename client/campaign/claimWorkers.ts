/** The villagers who clear a land while it is being claimed. */
import type { Row } from '../../content/tables/read';
import { CellType } from '../../rules/cell';
import { features, type NPCActor } from '../core/Features';
import { GameContext } from '../core/GameContext';
import type { Node } from '../engine/node';
import { ArrayUtil } from '../framework/ArrayUtil';
import { MathUtil } from '../toolkit/MathUtil';
import { NPCGender, NPCSort } from './villagers';

interface Place {
  x: number;
  y: number;
}

/** They stand a little above their slot. */
const LIFT = 44;
const SPEED = 2;
const FEW_HUNTERS: readonly Place[] = [
  { x: -206, y: 50 },
  { x: 206, y: 50 },
];
const HUNTERS: readonly Place[] = [
  { x: -206, y: 50 },
  { x: -124, y: -56 },
  { x: 0, y: -110 },
  { x: 124, y: -56 },
  { x: 206, y: 50 },
];

/** On wood and stone: some of the places that the land has. */
export function createResourceClaimNpc(actors: NPCActor[], parent: Node, cell: Row<'Cell'>) {
  const slots = pairs(cell.NPCPosition ?? [0, 0]);
  const count = Math.min(slots.length, isFirstCampaign() ? 2 : MathUtil.randomInt(2, 5));
  const places = Array.from({ length: count }, () => ArrayUtil.popRandomElement(slots) ?? { x: 0, y: 0 });
  const sort = cell.Type === CellType.Plant ? NPCSort.Logger : NPCSort.Miner;
  const lifted = places.map(({ x, y }) => ({ x, y: y + LIFT }));
  placeWorkers(
    actors,
    parent,
    sort,
    lifted.sort((a, b) => b.y - a.y),
  );
}

/** Around the animals. */
export function createAnimalClaimNpc(actors: NPCActor[], parent: Node) {
  placeWorkers(actors, parent, NPCSort.Hunter, isFirstCampaign() ? FEW_HUNTERS : HUNTERS);
}

const isFirstCampaign = () => !GameContext.hasResetCampaignOnce();

const pairs = (numbers: readonly number[]): Place[] =>
  Array.from({ length: Math.floor(numbers.length / 2) }, (_, i) => ({
    x: numbers[2 * i] ?? 0,
    y: numbers[2 * i + 1] ?? 0,
  }));

/** A man and women in the first campaign, anybody later. */
function placeWorkers(actors: NPCActor[], parent: Node, sort: NPCSort, places: readonly Place[]) {
  const { NPCController, NPCActor } = features;
  const isFirst = isFirstCampaign();
  const age = GameContext.getCampaign()?.ageId ?? '1';
  for (const [i, place] of places.entries()) {
    const gender = isFirst ? (i === 0 ? NPCGender.Man : NPCGender.Woman) : undefined;
    const actor = new NPCActor(NPCController.generateNPC(age, isFirst, gender), sort, null); // they just work
    actor.placeAt(parent, place);
    actor.setAnimationTimeScale(SPEED);
    actors.push(actor);
  }
}
