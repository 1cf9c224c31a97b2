import { Container, Graphics, GraphicsContext, type PointData } from 'pixi.js';
import { CellType } from '../../rules/cell';
import { COL_GAP, getMapBorderCell, ROW_GAP } from '../../rules/hex';
import { seededRandom } from '../../rules/random';
import type { CampaignModel } from '../campaign/CampaignModel';
import { Node } from '../engine/node';
import { FreePicture } from '../engine/picture';
import type { Place } from '../engine/space';

/** Bands of water round the island, from the open sea to the surf. */
const SHORE = [
  { reach: 92, colour: '#6CD1EA' },
  { reach: 52, colour: '#9BE7EE' },
  { reach: 16, colour: '#EFFDFF' },
] as const;
/** Fine screens are drawn without smoothing: the bands end in two pale steps. Half of each line is seen. */
const SOFT = [
  { width: 4.8, alpha: 0.35 },
  { width: 2.4, alpha: 0.5 },
] as const;
/** The light reaches so much farther than the land; its picture is so large. */
const ISLAND_SHARE = 0.4;
const GLOW_SIZE = 256;
const CORNERS = [
  [0, 180],
  [224, 90],
  [224, -90],
  [0, -180],
  [-224, -90],
  [-224, 90],
] as const;
/** In each quarter of the sea. */
const WAVES = 50;
/** Share of a side that is cut off at a corner. */
const BLUNT = 0.14;

type Point = readonly [x: number, y: number];

/** The water round the island. Drawn once; the waves sway. */
export class Sea extends Node {
  private readonly waves: Container[];
  private time = 0;
  /** From the middle to the border. */
  private readonly steps: number;

  constructor(campaign: CampaignModel) {
    super('sea');
    this.steps = campaign.mapRadius - 1;
    const coast = getMapBorderCell(campaign.mapRadius).filter(
      (id) => campaign.getCellModel(id)?.cellType !== CellType.Terrain_Water,
    );
    this.waves = [0, 1].map((i) => drawWaves(campaign.mapRadius, `waves ${i}`));
    this.addChild(
      newGridLight(campaign.mapRadius),
      ...this.waves,
      drawShore(coast.map((id) => campaign.getGridPosition(id))),
    );
  }

  /** Whether there is land at such a place of the map. */
  isLand({ x, y }: Place) {
    const rows = Math.abs(y) / ROW_GAP;
    return rows <= this.steps && Math.abs(x) / COL_GAP <= this.steps - rows / 2;
  }

  override update(dt: number) {
    this.time += dt;
    for (const [i, waves] of this.waves.entries()) {
      waves.posX = 14 * Math.sin(this.time * 0.7 + i * 2);
      waves.alpha = 0.55 + 0.4 * Math.sin(this.time * 0.9 + i * Math.PI);
    }
  }
}

/** The water is shallow and bright round the island, and deep far out. */
function newGridLight(radius: number) {
  const light = new FreePicture('ui/glow', 'gridLight');
  const width = 2 * COL_GAP * (radius - 1) + (radius < 5 ? COL_GAP : -COL_GAP) / 2;
  const height = ROW_GAP * (2 * radius - 1);
  light.scale.set(width / ISLAND_SHARE / GLOW_SIZE, height / ISLAND_SHARE / GLOW_SIZE);
  light.posY = -10 * radius;
  light.tint = '#8FF3EC';
  light.opacity = 130;
  return light;
}

function drawShore(cells: readonly PointData[]) {
  const shore = new Graphics();
  for (const { reach, colour } of SHORE) {
    const outline = wider(reach);
    const draw = () => {
      for (const { x, y } of cells) shore.poly(outline.flatMap(([dx, dy]) => [x + dx, -(y + dy)]));
      return shore;
    };
    for (const soft of SOFT) draw().stroke({ color: colour, ...soft });
    draw().fill(colour);
  }
  return shore;
}

/** The cell's rim, so much farther out, with blunt corners. */
function wider(reach: number): Point[] {
  const corners = CORNERS.map(([x, y]): Point => [x * (1 + reach / 200), y * (1 + reach / 165)]);
  return corners.flatMap((corner, i) => {
    const before = corners.at(i - 1) ?? corner;
    const after = corners[(i + 1) % corners.length] ?? corner;
    return [towards(corner, before), towards(corner, after)];
  });
}
const towards = ([x, y]: Point, [toX, toY]: Point): Point => [x + (toX - x) * BLUNT, y + (toY - y) * BLUNT];

/** The quarters mirror each other: a start has no time to work out all of them. */
function drawWaves(radius: number, seed: string) {
  const random = seededRandom(seed);
  const waves = new GraphicsContext();
  const [width, height] = [((radius + 2) * COL_GAP) / 2, ((radius + 4) * ROW_GAP) / 2];
  for (let i = 0; i < WAVES; i++) {
    const [x, y] = [(random() * 2 - 1) * width, (random() * 2 - 1) * height];
    waves.poly(ripple(x, y, 1 + (i % 3)));
  }
  waves.fill('#E9FDFF');
  const sea = new Container();
  for (const [right, down] of [
    [-1, -1],
    [1, -1],
    [-1, 1],
    [1, 1],
  ] as const) {
    const quarter = sea.addChild(new Graphics(waves));
    quarter.position.set(right * width, down * height);
    quarter.scale.x = right * down;
  }
  return sea;
}

/** Some humps in a row, thin at both ends. There are hundreds, so they have few corners. */
function ripple(left: number, top: number, humps: number): number[] {
  const steps = humps * 6;
  const side = (way: number) =>
    Array.from({ length: steps + 1 }, (_, i) => {
      const thick = 3.2 * Math.min(1, i / 2, (steps - i) / 2);
      return [left + i * 7.5, top - 5 * Math.sin((i / 6) * 2 * Math.PI) + way * thick];
    });
  return [...side(-1), ...side(1).reverse()].flat();
}
