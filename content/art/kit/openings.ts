// Doors, windows and small built parts. Doors and windows are flat art for onLeft and onRight, floor line at y = 0.
import { paint, tone } from './colour';
import { box, turned } from './solids';
import { each, fill, inside, n, oval, slab, times } from './svg';
import { type Block, face, type View } from './view';

/**
 * Up is negative here. The sides end 11 below `h` and the curve between them peaks 2 below it: for
 * h = 52 the shoulders are at 41 and the crown at 50.
 */
const arched = (x: number, w: number, h: number, colour: string) =>
  fill(`M${x} 0V${-h + 11}Q${x + w / 2} ${-h - 7} ${x + w} ${-h + 11}V0Z`, colour);

/**
 * Stone frame, dark arch and leaf lie over each other. The leaf starts 3.5 further right than the
 * arch, which leaves a dark strip on the left as the depth of the wall.
 */
export const door = (x: number, w = 30, h = 52, colour: string = paint.wood) =>
  fill(`M${x - 4} 0V${-h + 9}Q${x + w / 2} ${-h - 13} ${x + w + 4} ${-h + 9}V0Z`, tone(paint.stone, 0.3)) +
  arched(x, w, h, tone(colour, -0.2)) +
  fill(`M${x + 3.5} 0V${-h + 13}Q${x + w / 2 + 2} ${-h - 2} ${x + w} ${-h + 13}V0Z`, colour) +
  oval(x + w - 6, -h * 0.42, 2.8, 2.8, paint.gold);
export const opening = (x: number, w = 32, h = 52) => arched(x, w, h, '#5A3B47');

/** A window; `bloom` hangs flowers of that colour below it. */
export function pane(x: number, y: number, w = 24, h = 26, lit = true, bloom = ''): string {
  // `x` is the left edge and `y` the height of the sill above the floor: y = 20 and h = 26 put the
  // glass between -46 and -20. An empty `bloom` leaves out the box of leaves as well.
  const frame = tone(paint.wood, -0.12);
  const flowers =
    slab(x - 5, -y - 3, w + 10, 6, 3, paint.leaf) + each([0, 0.5, 1], (k) => oval(x + w * k, -y - 3, 4.6, 4.6, bloom));
  return (
    slab(x - 4, -y - h - 4, w + 8, h + 8, 5, frame) +
    slab(x, -y - h, w, h, 3, lit ? paint.lit : paint.window) +
    slab(x, -y - h, w, h * 0.4, 3, lit ? '#FFF3C0' : tone(paint.window, 0.2)) +
    slab(x + w / 2 - 1.5, -y - h, 3, h, 0, frame) +
    slab(x - 6, -y + 2, w + 12, 5, 2, tone(paint.wood, 0.25)) +
    (bloom && flowers)
  );
}

/**
 * The whole is 8 higher than `h`, for the cap that juts out 4 on each side; the dark mouth lies on
 * its top.
 */
export function chimney(v: View, x: number, y: number, z: number, h = 46, colour: string = paint.stone): string {
  const top = z + h + 8;
  return (
    box(v, { x, y, z, w: 20, d: 20, h }, colour) +
    box(v, { x: x - 4, y: y - 4, z: z + h, w: 28, d: 28, h: 8 }, tone(colour, 0.1)) +
    face(
      v,
      [
        [x + 3, y + 3, top],
        [x + 17, y + 3, top],
        [x + 17, y + 17, top],
        [x + 3, y + 17, top],
      ],
      '#4A3544',
      { from: [x, y, z], edge: 3 },
    )
  );
}

/**
 * Each step is a full box from the ground up, and later ones are higher and less deep. Four steps
 * in a block 40 deep and 20 high have depths 40, 30, 20, 10 and heights 5, 10, 15, 20.
 */
export const stairs = (v: View, b: Block, steps: number, colour: string) =>
  times(steps, (i) =>
    box(v, { x: b.x, y: b.y, z: 0, w: b.w, d: b.d * (1 - i / steps), h: (b.h * (i + 1)) / steps }, colour),
  );

/**
 * The top 9 of `h` belong to the capital, so the column ends exactly at z + h. Pairs are radius
 * and height; `h` must be over 17 for the shaft to rise.
 */
export const column = (v: View, x: number, y: number, z: number, h: number, colour: string = paint.marble, r = 8) =>
  turned(
    v,
    x,
    y,
    z,
    [
      [r * 1.4, 0],
      [r * 1.4, 6],
      [r, 8],
      [r * 0.9, h - 9],
    ],
    colour,
  ) +
  turned(
    v,
    x,
    y,
    z + h - 9,
    [
      [r, 0],
      [r * 1.5, 4],
      [r * 1.5, 9],
    ],
    tone(colour, 0.08),
  );

export const post = (v: View, x: number, y: number, z: number, h: number, colour: string = paint.wood, r = 4.5) =>
  turned(
    v,
    x,
    y,
    z,
    [
      [r, 0],
      [r, h],
    ],
    colour,
  );

/** A cloth flag on a pole. */
export function flagpole(v: View, x: number, y: number, z: number, h: number, colour: string): string {
  // The cloth hangs from the point on the picture where the pole ends, so it keeps one size
  // however tall the pole is.
  const [px, py] = v.at(x, y, z + h);
  const cloth = `M${n(px + 2)} ${n(py + 5)}q16 -7 26 1t20 0l-9 14 7 15q-12 5 -22 0t-22 1Z`;
  const fold = (at: number, shade: number) => fill(`M${n(px + at)} ${n(py)}h9v50h-9Z`, tone(colour, shade));
  return (
    post(v, x, y, z, h, paint.wood, 3.5) +
    fill(cloth, colour) +
    inside(cloth, fold(24, -0.22) + fold(0, 0.25)) +
    oval(px, py - 1, 5.5, 5.5, paint.gold)
  );
}
