/** How a new map looks: its kinds of ground, its hills, and the look of every cell. */
import { CellType } from './cell';
import { getCellDistance, getMapBorderCell, getSurroundCell } from './hex';
import type { Layout, MapPlan } from './map';
import { between, pick, pickWeighted, type Random, shuffle } from './random';
import type { CellRow, Tables } from './tables';

/** Ids of a Ground and a Cell row. */
interface Scene {
  ground: string;
  cell: string;
}

const CELLS_A_HILL = 30;

export function createScenery(layout: Layout, plan: MapPlan, tables: Tables, random: Random): Map<string, Scene> {
  const kinds = createGrounds(layout, plan, tables, random);
  const heightOf = createHills(layout, plan.radius, random);
  const cells = [...tables.Cell.values()].filter(({ MapRadiusMin = 0 }) => plan.radius >= MapRadiusMin);
  const times = new Map<string, number>();
  const timesOf = (row: CellRow) => times.get(row.CellResourceName) ?? 0;
  const scenes = new Map<string, Scene>();
  for (const [id, type] of layout) {
    const kind = kinds.get(id) ?? '';
    const around = getSurroundCell(id, plan.radius).map((next) => tables.Cell.get(scenes.get(next ?? '')?.cell ?? ''));
    /** What is seen often already is chosen less, and hardly ever next to its like. */
    const worth = (row: CellRow) => {
      const isRepeated = around.some((other) => other?.CellResourceName === row.CellResourceName);
      return (row.Probability / (1 + timesOf(row))) * (isRepeated ? 0.02 : 1);
    };
    const fitting = cells.filter(
      (row) =>
        row.Type === type &&
        row.GroundType.includes(kind) &&
        timesOf(row) < (row.LoopTimesLimit ?? Number.POSITIVE_INFINITY),
    );
    const row = pickWeighted(atHeight(fitting, heightOf(id)), worth, random);
    if (row) times.set(row.CellResourceName, timesOf(row) + 1);
    const grounds = [...tables.Ground.values()].filter((ground) => ground.GroundType === kind);
    scenes.set(id, { ground: pick(grounds, random)?.GroundID ?? '', cell: row?.CellID ?? '' });
  }
  return scenes;
}

/** Water lies low and mountains high, whatever is around them. */
function atHeight(rows: readonly CellRow[], height: number) {
  const heights = rows.map((row) => row.Height);
  const level = Math.max(Math.min(...heights), Math.min(height, Math.max(...heights)));
  return rows.filter((row) => row.Height === level);
}

/** Grounds lie in patches, one after the other from shore to shore. */
function createGrounds(layout: Layout, { radius, grounds }: MapPlan, tables: Tables, random: Random) {
  const zones = [...tables.Zone.values()]
    .filter((zone) => grounds.includes(zone.GroundType))
    .map((zone) => ({ ...zone, lack: between(zone.GroundDistributionMin, zone.GroundDistributionMax, random) }));
  const wanted = zones.reduce((sum, zone) => sum + zone.lack, 0);
  for (const zone of zones) zone.lack *= layout.size / wanted;

  const nearestTo = (place: string, ids: readonly string[]) =>
    [...ids].sort((a, b) => getCellDistance(a, place, radius) - getCellDistance(b, place, radius));
  const kinds = new Map<string, string>();
  let left = nearestTo(pick(getMapBorderCell(radius), random) ?? '', [...layout.keys()]);
  while (left.length) {
    const zone = zones.reduce((a, b) => (b.lack > a.lack ? b : a));
    const size = Math.min(between(zone.GroundContinuityMin, zone.GroundContinuityMax, random), Math.ceil(zone.lack));
    const patch = new Set(nearestTo(left[0] ?? '', left).slice(0, size));
    for (const id of patch) kinds.set(id, zone.GroundType);
    left = left.filter((id) => !patch.has(id));
    zone.lack -= patch.size;
  }
  return kinds;
}

/** Hills rise round the mountains and here and there; camps, shores and wonders lie on level land. */
function createHills(layout: Layout, radius: number, random: Random) {
  const ids = [...layout.keys()];
  const placesOf = (type: string) => ids.filter((id) => layout.get(id) === type);
  const tops = [
    ...placesOf(CellType.Terrain_Mountain),
    ...shuffle(ids, random).slice(0, Math.round(ids.length / CELLS_A_HILL)),
  ].map((id) => ({ id, height: between(2, 3, random) }));
  const [camps, shores] = [placesOf(CellType.Birthplace), placesOf(CellType.Terrain_Water)];
  const [site] = placesOf(CellType.Wonder);
  const stepsTo = (places: readonly string[], id: string) =>
    Math.min(...places.map((place) => getCellDistance(id, place, radius)));
  const heightOf = (id: string) => {
    const hill = Math.max(0, ...tops.map((top) => top.height - getCellDistance(id, top.id, radius)));
    return Math.min(hill, stepsTo(camps, id) - 1, stepsTo(shores, id));
  };
  return (id: string) => heightOf(site && layout.get(id) === CellType.Wonder ? site : id);
}
