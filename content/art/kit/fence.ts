// Wooden fences along a line of model points.

import { SHADE, tone } from './colour';
import { post } from './openings';
import { line, move, oval, type Point, plump, stroke, times } from './svg';
import type { View } from './view';
/**
 * Both functions turn a chain of corners into SVG markup. This one sends every point through the
 * view and draws each stretch by itself: shadow, two rails, then posts at most about 20 apart,
 * never fewer than two. The other takes points already in the picture, gathers the posts of all
 * stretches first and then hangs rails between neighbours. In both, `slice(1)` shifts the index,
 * so `corners[i]` is the corner before the current one.
 */
export function fence(v: View, corners: readonly Point[], colour = '#D39A63'): string {
  return corners
    .slice(1)
    .map(([x1, y1], i) => {
      const [x0, y0] = corners[i] ?? [x1, y1];
      const count = Math.max(1, Math.round(Math.hypot(x1 - x0, y1 - y0) / 20));
      const rail = (z: number, light: number) =>
        stroke(line([v.at(x0, y0, z), v.at(x1, y1, z)]), tone(colour, light), 4.5);
      const posts = times(count + 1, (k) =>
        post(v, x0 + ((x1 - x0) * k) / count, y0 + ((y1 - y0) * k) / count, 0, 27, colour, 4),
      );
      return (
        stroke(line([v.at(x0, y0), v.at(x1, y1)]), SHADE, 7, 'opacity="0.16"') + rail(9, -0.15) + rail(19, 0.05) + posts
      );
    })
    .join('');
}

const WOOD = '#D9A06B';
const POST = { high: 32, gap: 46 };

/** Posts with pointed tops and two rails, along a line of picture points. */
export function landFence(corners: readonly Point[]): string {
  const posts = corners.slice(1).flatMap(([x1, y1], i) => {
    const [x0, y0] = corners[i] ?? [x1, y1];
    const count = Math.round(Math.hypot(x1 - x0, y1 - y0) / POST.gap);
    // Later stretches leave out their first post, because the stretch before has already set one
    // on that corner. With 138 units the first stretch gets posts at 0, 46, 92 and 138, a later
    // one only the last three.
    const first = i === 0 ? 0 : 1;
    return Array.from({ length: count + 1 - first }, (_, k): Point => {
      const part = (k + first) / count;
      return [x0 + (x1 - x0) * part, y0 + (y1 - y0) * part];
    });
  });
  const rail = (up: number, light: number) =>
    posts.slice(1).map(([x, y], i) => {
      const [fromX, fromY] = posts[i] ?? [x, y];
      const along = (lift: number): Point[] => [
        [fromX, fromY - up - lift],
        [x, y - up - lift],
      ];
      // The wide dark stroke must come first; the narrow one, raised by 1.6, leaves it showing
      // mostly below.
      return stroke(line(along(0)), tone(WOOD, light - 0.2), 8) + stroke(line(along(1.6)), tone(WOOD, light), 4.5);
    });
  const post = ([x, y]: Point) =>
    move(
      x,
      y,
      oval(7, 1, 13, 4.5, SHADE, 'opacity="0.2"') +
        plump(`M-6 2V${8 - POST.high}L0 ${-POST.high}L6 ${8 - POST.high}V2Q0 6 -6 2Z`, WOOD, { rim: 4 }),
    );
  return [...rail(10, -0.06), ...rail(21, 0.08), ...posts.map(post)].join('');
}
