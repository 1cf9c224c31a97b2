// Stones and mountains, lit on the left, with snow where it is high.
import { mix, paint, SHADE, tone } from './colour';
import { grounded, pine } from './plants';
import { area, blend, blob, type Chance, fill, inside, move, type Point, soft } from './svg';

export function rock(x: number, y: number, r: Chance, size = 1, colour = paint.granite, tall = 1): string {
  const w = 26 * size * r(0.85, 1.2);
  const h = 30 * size * tall * r(0.8, 1.15);
  const t = r(-0.2, 0.2) * w;
  const c = tone(colour, r(-0.06, 0.1));
  const lid = Math.min(h * 0.5, w * 0.8);
  const low = Math.min(h, w);
  const crest: Point[] = [
    [-w * 0.82, lid * 0.76 - h],
    [-w * 0.3 + t, -h],
    [w * 0.45 + t, -h + lid * 0.28],
  ];
  const foot: Point[] = [
    [w, tall > 1 ? lid - h : -h * 0.3],
    [w * 0.86, low * 0.12],
    [0, low * 0.26],
    [-w * 0.8, low * 0.2],
  ];
  const fold: Point = [w * 0.34 + t, lid * 1.04 - h];
  const body = soft([[-w, 0], ...crest, ...foot], 8 * size);
  const shaded = fill(area([fold, [w * 2, -h], [w * 2, h], [w * 0.1, h]]), tone(c, -0.24));
  const top = soft([...crest, fold, [-w * 0.32 + t, lid * 1.16 - h]], 5 * size);
  return (
    grounded(x, y + low * 0.08, w * 1.1, low * 0.4) +
    move(x, y, fill(body, tone(c, 0.04)) + inside(body, shaded) + fill(top, tone(c, 0.42)))
  );
}

interface MountainStyle {
  snow?: boolean;
  colour?: string;
  /** The ground that the slopes fade into. */
  foot?: string;
}

/** Mountain filling a cell: one main peak with lower shoulders, and trees at its foot. */
export function mountain(r: Chance, { snow = true, colour = '#B8A6A8', foot = paint.forest }: MountainStyle = {}) {
  const peak = (x: number, y: number, w: number, h: number) => {
    const at = (points: Point[]) => points.map(([across, up]): Point => [x + w * across, y - h * up]);
    const skirt: Point[] = [
      [x + w * 1.05, y + 4],
      [x + w * 0.55, y + w * 0.22],
      [x, y + w * 0.28],
      [x - w * 0.6, y + w * 0.22],
    ];
    const left = at([
      [-0.6, 0.42],
      [-0.22, 0.86],
      [0, 1],
      [0.26, 0.8],
      [0.6, 0.38],
    ]);
    const body = soft([[x - w * 1.05, y + 4], ...left, ...skirt], 22);
    const cap = soft(
      at([
        [-1, 1.1],
        [-1, 0.62],
        [-0.42, 0.57],
        [-0.26, 0.69],
        [-0.1, 0.52],
        [0.06, 0.66],
        [0.2, 0.54],
        [0.32, 0.68],
        [1, 0.62],
        [1, 1.1],
      ]),
      7,
    );
    const fold = at([
      [0, 1],
      [0.14, 0.7],
      [-0.03, 0.45],
      [0.2, 0.18],
    ]);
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
    return inside(
      body,
      fill(body, slopes) +
        fill(light, tone(colour, 0.4), 'opacity="0.55"') +
        (snow ? fill(cap, '#FFFFFF') : '') +
        fill(lee, '#5A3F86', 'opacity="0.32"'),
    );
  };
  return (
    fill(blob(64, 30, 150, 62, r, { wobble: 0.03 }), SHADE, 'opacity="0.16"') +
    peak(r(84, 100), -22, 92, 138 * r(0.75, 1.25)) +
    peak(r(-98, -78), -6, 98, 160 * r(0.7, 1.2)) +
    peak(r(0, 24), 22, 138, 258 * r(0.88, 1.06)) +
    rock(-136, 56, r, 0.9, colour) +
    rock(132, 48, r, 0.8, colour) +
    pine(-92, 74, r, 0.72) +
    pine(-116, 66, r, 0.56) +
    pine(84, 82, r, 0.68) +
    pine(110, 74, r, 0.52)
  );
}
