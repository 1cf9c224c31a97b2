// Wooden fences along a line of model points.

import { SHADE, tone } from './colour';
import { post } from './openings';
import { line, type Point, stroke, times } from './svg';
import type { View } from './view';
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
