import { Graphics, type PointData } from 'pixi.js';
import type { CampaignModel } from '../campaign/CampaignModel';
import { getMapBorderCell } from '../../rules/hex';
import { Node } from '../engine/node';
import { seededRandom } from '../../rules/random';

/** Bands of water round the island, from the open sea to the surf. */
const SHORE = [
  { reach: 92, colour: '#59C5E6' },
  { reach: 52, colour: '#8BE0EC' },
  { reach: 16, colour: '#EFFDFF' },
] as const;
const CORNERS = [
  [0, 180],
  [224, 90],
  [224, -90],
  [0, -180],
  [-224, -90],
  [-224, 90],
] as const;
const WAVES = 240;

/** The water round the island. Drawn once; the waves sway. */
export class Sea extends Node {
  private readonly waves: Graphics[];
  private time = 0;

  constructor(campaign: CampaignModel) {
    super('sea');
    const border = getMapBorderCell(campaign.mapRadius).map((id) => campaign.getGridPosition(id));
    this.waves = [0, 1].map((i) => drawWaves(campaign.mapRadius, `waves ${i}`));
    this.addChild(...this.waves, drawShore(border));
  }

  override update(dt: number) {
    this.time += dt;
    for (const [i, waves] of this.waves.entries()) {
      waves.posX = 14 * Math.sin(this.time * 0.7 + i * 2);
      waves.alpha = 0.55 + 0.4 * Math.sin(this.time * 0.9 + i * Math.PI);
    }
  }
}

function drawShore(cells: readonly PointData[]) {
  const shore = new Graphics();
  for (const { reach, colour } of SHORE) {
    for (const { x, y } of cells) {
      shore
        .poly(CORNERS.flatMap(([dx, dy]) => [x + dx, -(y + dy)]))
        .fill(colour)
        .stroke({ width: reach * 2, color: colour, join: 'round' });
    }
  }
  return shore;
}

function drawWaves(radius: number, seed: string) {
  const random = seededRandom(seed);
  const waves = new Graphics();
  const [width, height] = [(radius + 2) * 448, (radius + 4) * 270];
  for (let i = 0; i < WAVES; i++) {
    const x = (random() * 2 - 1) * width;
    const y = (random() * 2 - 1) * height;
    for (let k = 0; k < 1 + (i % 3); k++) {
      const left = x + k * 46;
      waves.moveTo(left, y).quadraticCurveTo(left + 12, y - 10, left + 24, y);
      waves.quadraticCurveTo(left + 35, y + 8, left + 46, y);
    }
    waves.stroke({ width: 5, color: '#E9FDFF', cap: 'round' });
  }
  return waves;
}
