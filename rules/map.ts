/** Makes the map of a new campaign. */
import type { ICampaignMapCell } from './campaign';
import { CellType, getEmptyLand } from './cell';
import { getCellDistance, getMapCells, getSurroundCell, stringifyMapCellId } from './hex';
import { pick, type Random, shuffle } from './random';
import { createScenery } from './scenery';
import type { Tables } from './tables';

export interface MapPlan {
  radius: number;
  /** Kinds of ground. */
  grounds: readonly string[];
  /** Lands to claim, and ruins. */
  plots: number;
  ruins: number;
  /** Birthplaces: one in the middle, or three around it. */
  camps: 1 | 3;
  wonder: boolean;
}

/** Cell id to CellType. */
export type Layout = ReadonlyMap<string, string>;

const TERRAIN = [CellType.Terrain_Water, CellType.Terrain_Mountain, CellType.Terrain_Marsh] as const;
const TRIES = 200;

export function createMap(plan: MapPlan, tables: Tables, random: Random): Record<string, ICampaignMapCell> {
  const layout = createLayout(plan, tables, random);
  const wonder = getWonderCentre(layout, plan.radius);
  const map: Record<string, ICampaignMapCell> = {};
  for (const [id, { ground, cell }] of createScenery(layout, plan, tables, random)) {
    map[id] = createCell(id, ground, cell);
    if (layout.get(id) === CellType.Wonder && id !== wonder) map[id].group = wonder;
  }
  spreadBuffs(map, plan.radius, tables);
  return map;
}

const createCell = (id: string, ground: string, cell: string): ICampaignMapCell => ({
  id,
  ground,
  cell,
  building: null,
  fog: true,
  ...getEmptyLand(),
});

/** Tries until every land can be reached: only land next to claimed land comes out of the fog. */
function createLayout(plan: MapPlan, tables: Tables, random: Random): Layout {
  for (let left = TRIES; left > 0; left -= 1) {
    const layout = drawLayout(plan, tables, random);
    if (isReachable(layout, plan.radius)) return layout;
  }
  throw new Error(`no map of radius ${plan.radius} fits`);
}

function drawLayout({ radius, plots, ruins, camps, wonder }: MapPlan, tables: Tables, random: Random): Layout {
  const cells = getMapCells(radius);
  const layout = new Map<string, string>(cells.map((id) => [id, CellType.None]));
  const births = getBirthplaces(radius, camps);
  for (const id of births) layout.set(id, CellType.Birthplace);
  const distance = (id: string) => Math.min(...births.map((birth) => getCellDistance(id, birth, radius)));

  if (wonder) {
    const centre = stringifyMapCellId(radius, radius);
    const inner = cells.filter((id) => getCellDistance(id, centre, radius) <= radius - 2 && distance(id) > 2);
    const site = camps > 1 ? centre : (pick(inner, random) ?? centre);
    for (const id of [site, ...getSurroundCell(site, radius)]) if (id) layout.set(id, CellType.Wonder);
  }

  // The camp's neighbours stay free, so that there is always a first land.
  const free = shuffle(cells, random).filter((id) => layout.get(id) === CellType.None);
  const far = free.filter((id) => distance(id) > 1);
  const terrain = free.length - plots - ruins;
  for (const id of far.splice(0, ruins)) layout.set(id, CellType.Remains);
  for (const [i, id] of far.splice(0, Math.max(0, terrain)).entries()) layout.set(id, TERRAIN[i % 3] ?? TERRAIN[0]);

  const lands = free.filter((id) => layout.get(id) === CellType.None);
  const kinds = [...tables.CellType.values()].filter((row) => row.Share);
  const share = kinds.reduce((sum, row) => sum + (row.Share ?? 0), 0);
  let passed = 0;
  for (const row of kinds) {
    const from = Math.round((passed / share) * lands.length);
    passed += row.Share ?? 0;
    for (const id of lands.slice(from, Math.round((passed / share) * lands.length))) layout.set(id, row.CellType);
  }
  return layout;
}

function getBirthplaces(radius: number, camps: number) {
  if (camps === 1) return [stringifyMapCellId(radius, radius)];
  const step = Math.ceil(radius / 2);
  // A third of a turn apart: up left, right, and down left.
  return [
    stringifyMapCellId(radius - step, radius - step),
    stringifyMapCellId(radius, radius + step),
    stringifyMapCellId(radius + step, radius - step),
  ];
}

/** Lands whose claim brings their neighbours to light. */
const LANDS: string[] = [CellType.Plant, CellType.Mineral, CellType.Animal];

function isReachable(layout: Layout, radius: number) {
  const births = [...layout].filter(([, type]) => type === CellType.Birthplace);
  return births.every(([birth]) => {
    const seen = new Set([birth]);
    for (const id of seen) {
      const type = layout.get(id) ?? '';
      const leadsTo = (next: string) => id === birth || LANDS.includes(type) || isWonder(id, next);
      for (const next of getSurroundCell(id, radius)) if (next && leadsTo(next)) seen.add(next);
    }
    return seen.size === layout.size;
  });

  /** A wonder comes to light as a whole. */
  function isWonder(...ids: string[]) {
    return ids.every((id) => layout.get(id) === CellType.Wonder);
  }
}

function getWonderCentre(layout: Layout, radius: number) {
  const isWonder = (id: string | null) => id !== null && layout.get(id) === CellType.Wonder;
  return [...layout.keys()].find((id) => isWonder(id) && getSurroundCell(id, radius).every(isWonder));
}

/** Some land helps what is built around it, as long as it is untouched. */
function spreadBuffs(map: Record<string, ICampaignMapCell>, radius: number, tables: Tables) {
  const buffs = [...tables.CellBuff.values()].filter((row) => row.AttributeID?.length);
  for (const source of Object.values(map)) {
    const type = tables.Cell.get(source.cell)?.Type;
    for (const { CellBuffID, EffectiveRadius } of buffs.filter((row) => row.CellType === type)) {
      const reached = Object.values(map).filter(
        ({ id }) => id !== source.id && getCellDistance(id, source.id, radius) < EffectiveRadius,
      );
      buffOf(source, CellBuffID).influenceOn = reached.map(({ id }) => id);
      for (const cell of reached) buffOf(cell, CellBuffID).influencedBy.push(source.id);
    }
  }
}

function buffOf(cell: ICampaignMapCell, id: string) {
  cell.cellBuff[id] ??= { influenceOn: [], influencedBy: [] };
  return cell.cellBuff[id];
}
