// Steep mountains: single peaks, and a range that fills a cell with trees at its foot.
import { mix, paint, SHADE, tone } from './colour';
import { bush, pine } from './plants';
import { rock } from './rocks';
import { area, blend, blob, type Chance, each, fill, inside, type Point, points, soft } from './svg';

interface PeakStyle {
  snow?: boolean;
  colour?: string;
  /** The ground that the slopes fade into. */
  foot?: string;
}

/** One peak, lit on the left, with snow where it is high. */
export function peak(
  x: number,
  y: number,
  w: number,
  h: number,
  { snow = true, colour = '#B8A6A8', foot = paint.forest }: PeakStyle,
) {
  // Turns fractions into picture units: across in widths from the middle, up in heights from the
  // base. With x = 0, y = 0, w = 100 and h = 200, [-0.6, 0.42] becomes [-60, -84].
  const at = (points: Point[]) => points.map(([across, up]): Point => [x + w * across, y - h * up]);
  // The foot bulges below y and scales with the width alone, so a taller peak does not sink
  // deeper. It runs from right to left to close the outline.
  const skirt: Point[] = [
    [x + w * 1.05, y + 4],
    [x + w * 0.55, y + w * 0.22],
    [x, y + w * 0.28],
    [x - w * 0.6, y + w * 0.22],
  ];
  const left = at(points(-0.6, 0.42, -0.22, 0.86, 0, 1, 0.26, 0.8, 0.6, 0.38));
  const body = soft([[x - w * 1.05, y + 4], ...left, ...skirt], 22);
  // The upper corners overshoot the summit at 1.1; `inside` trims them, and only the zigzag lower
  // edge is seen.
  const cap = soft(
    at(
      points(
        ...[
          -1, 1.1, -1, 0.62, -0.42, 0.57, -0.26, 0.69, -0.1, 0.52, 0.06, 0.66, 0.2, 0.54, 0.32, 0.68, 1, 0.62, 1, 1.1,
        ],
      ),
    ),
    7,
  );
  const fold = at(points(0, 1, 0.14, 0.7, -0.03, 0.45, 0.2, 0.18));
  // The shade starts at the fold below the summit and spreads well past the right slope, relying
  // on the same clipping.
  const lee = area([...fold, [x + w * 0.08, y + w * 0.3], [x + w * 1.3, y + w * 0.5], [x + w * 1.3, y - h]]);
  const light = soft(
    [
      [x - w * 0.82, y + 8],
      ...at([
        [-0.46, 0.42],
        [-0.22, 0.12],
      ]),
      [x - w * 0.36, y + 16],
    ],
    12,
  );
  const slopes = blend(0, y - h, 0, y + 24, [
    [0, tone(colour, 0.25)],
    [0.62, colour],
    [1, mix(colour, foot, 0.75)],
  ]);
  // Order matters: the shade comes last so that it also darkens the snow on the right.
  return inside(
    body,
    fill(body, slopes) +
      fill(light, tone(colour, 0.4), 'opacity="0.55"') +
      (snow ? fill(cap, '#FFFFFF') : '') +
      fill(lee, '#5A3F86', 'opacity="0.32"'),
  );
}
export const shadow = (r: Chance) => fill(blob(64, 30, 150, 62, r, { wobble: 0.03 }), SHADE, 'opacity="0.16"');
const firs = (r: Chance, snowy = false) =>
  each(
    [
      [-92, 74, 0.72],
      [-116, 66, 0.56],
      [84, 82, 0.68],
      [110, 74, 0.52],
    ],
    ([x, y, size]) => pine(x, y, r, size, snowy),
  );

/**
 * `mountain` calls its growth with r alone, so the snowy flag has to be bound here.
 */
export const snowyFirs = (r: Chance) => firs(r, true);
export const scrub = (r: Chance) => each(points(-104, 72, 96, 80, 62, 86), ([x, y]) => bush(x, y, r, 0.8));

/**
 * Painted from back to front: the two lower peaks, then the large middle one over them, then rocks
 * and growth at the foot. The middle peak is 227 to 273 high. Reordering the terms also reorders
 * the draws from r, and with them the shapes.
 */
export const mountain = (r: Chance, style: PeakStyle = {}, growth = firs) =>
  shadow(r) +
  peak(r(84, 100), -22, 92, 138 * r(0.75, 1.25), style) +
  peak(r(-98, -78), -6, 98, 160 * r(0.7, 1.2), style) +
  peak(r(0, 24), 22, 138, 258 * r(0.88, 1.06), style) +
  rock(-136, 56, r, 0.9, style.colour) +
  rock(132, 48, r, 0.8, style.colour) +
  growth(r);
