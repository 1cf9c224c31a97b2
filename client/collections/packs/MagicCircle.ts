import { Graphics } from 'pixi.js';
import { Node } from '../../engine/node';
import { type Rank, ranks } from '../../framework/look/shapes';
import { MapPicture } from '../../map/MapPicture';

const RADIUS = 352;
const HOURS = 12;

/** What lights up for the best card of a draw. */
const lights: Record<Rank, { line: string; sky: string; glow: string; spin: number }> = {
  white: { line: '#D9CCFF', sky: '#4A3A86', glow: '#7E68C8', spin: 8 },
  green: { line: '#D8F5BE', sky: '#3F4A86', glow: '#5F9FB0', spin: 10 },
  blue: { line: '#BFE6FF', sky: '#35498F', glow: '#5AA0DC', spin: 12 },
  purple: { line: '#F0CFFF', sky: '#4B2F8C', glow: '#A768D6', spin: 18 },
  gold: { line: '#FFE9A8', sky: '#54307F', glow: '#E58CA8', spin: 26 },
};

/** Two hexagons in a ring, like the land itself, with a small sign at every hour. They turn in a dusk of their own. */
export class MagicCircle extends Node {
  private readonly sky = new MapPicture('ui/pixel');
  private readonly glow = new MapPicture('ui/glow');
  private readonly rays = new MapPicture('ui/rays');
  private readonly outer = drawOuter();
  private readonly inner = drawInner();
  private spin = 0;

  constructor() {
    super('circle');
    this.sky.uniformScale = 400;
    this.glow.uniformScale = 7;
    this.rays.uniformScale = 3.4;
    this.rays.opacity = 26;
    this.addChild(this.sky, this.glow, this.rays, this.outer, this.inner);
  }

  shine(rank: Rank) {
    const { line, sky, glow, spin } = lights[rank];
    this.sky.tint = sky;
    this.glow.tint = glow;
    this.glow.opacity = 130 + 25 * ranks.indexOf(rank);
    for (const drawing of [this.outer, this.inner]) {
      drawing.tint = line;
      drawing.opacity = 110 + 15 * ranks.indexOf(rank);
    }
    this.spin = spin;
  }

  override update(dt: number) {
    this.outer.angle += this.spin * dt;
    this.inner.angle -= this.spin * dt * 0.7;
    this.rays.angle += dt * 2;
  }
}

const line = { width: 6, color: '#ffffff' };
const hexagon = (drawing: Graphics, radius: number, turn = 0, x = 0, y = 0) =>
  drawing.regularPoly(x, y, radius, 6, turn).stroke(line);

function drawOuter() {
  const drawing = new Graphics().circle(0, 0, RADIUS).stroke(line).circle(0, 0, 294).stroke(line);
  for (let hour = 0; hour < HOURS; hour++) {
    const angle = (hour / HOURS) * 2 * Math.PI;
    const [x, y] = [Math.cos(angle) * 323, Math.sin(angle) * 323];
    if (hour % 2) drawing.circle(x, y, 8).fill('#ffffff');
    else hexagon(drawing, 17, 0, x, y);
  }
  return drawing;
}

function drawInner() {
  return hexagon(hexagon(new Graphics(), 284), 284, Math.PI / 6);
}
