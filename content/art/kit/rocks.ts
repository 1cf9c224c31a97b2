// Stones, lit on the left.
import { paint, tone } from './colour';
import { grounded } from './plants';
import { area, type Chance, fill, inside, move, type Point, soft } from './svg';

/** `cap`: the colour of what lies on top, such as moss or snow. */
export function rock(x: number, y: number, r: Chance, size = 1, colour = paint.granite, tall = 1, cap = ''): string {
  const w = 26 * size * r(0.85, 1.2);
  const h = 30 * size * tall * r(0.8, 1.15);
  // The whole crest and the fold shift by the same amount, so the stone leans while its foot stays
  // put.
  const t = r(-0.2, 0.2) * w;
  const c = tone(colour, r(-0.06, 0.1));
  // The width limits the lit top. With w 26 and h 90 it gets 20.8 rather than 45, so tall stones
  // keep a small cap.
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
  // This area reaches well past the stone on purpose; inside() trims it to the body's outline.
  const shaded = fill(area([fold, [w * 2, -h], [w * 2, h], [w * 0.1, h]]), tone(c, -0.24));
  const top = soft([...crest, fold, [-w * 0.32 + t, lid * 1.16 - h]], 5 * size);
  return (
    grounded(x, y + low * 0.08, w * 1.1, low * 0.4) +
    move(x, y, fill(body, tone(c, 0.04)) + inside(body, shaded) + fill(top, cap || tone(c, 0.42)))
  );
}
