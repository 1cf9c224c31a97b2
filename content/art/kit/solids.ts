// The solid shapes every building is made of: blocks, and everything round.
import { tone } from './colour';
import { area, blend, type Chance, fill, glow, line, oval, type Point, slab, soft, stroke } from './svg';
import { type Block, type Detail, face, onLeft, onRight, type Place, RISE, SQUASH, type View } from './view';
import { type WallArt, wallArt } from './wall-art';

interface BoxStyle {
  art?: WallArt;
  r?: Chance;
  top?: boolean;
  /** How deep the roof's shadow falls on the walls. */
  eaves?: number;
}

/** A block with walls of some material. */
export function box(v: View, b: Block, colour: string, { art = 'plaster', r, top = true, eaves = 0 }: BoxStyle = {}) {
  const { x, y, z = 0, w, d, h } = b;
  const [X, Y, Z] = [x + w, y + d, z + h];
  const from: Place = [x + w / 2, y + d / 2, z + h / 2];
  const dress =
    (length: number, put: typeof onLeft): Detail =>
    (shade) => {
      const foot = slab(-3, -9, length + 6, 12, 0, tone(shade, -0.3), 'opacity="0.35"');
      const underRoof = slab(-3, -h - 3, length + 6, eaves + 3, 0, tone(shade, -0.42), 'opacity="0.5"');
      return put(v, b, (r ? wallArt[art](length, h, shade, r) : '') + foot + (eaves ? underRoof : ''));
    };
  const right: Place[] = [
    [X, y, z],
    [X, Y, z],
    [X, Y, Z],
    [X, y, Z],
  ];
  const left: Place[] = [
    [x, Y, z],
    [X, Y, z],
    [X, Y, Z],
    [x, Y, Z],
  ];
  const lid: Place[] = [
    [x, y, Z],
    [X, y, Z],
    [X, Y, Z],
    [x, Y, Z],
  ];
  const litCorner = stroke(line([v.at(X, Y, z + 4), v.at(X, Y, Z - 3)]), tone(colour, 0.3), 3.5, 'opacity="0.7"');
  return (
    face(v, right, colour, { from, detail: dress(d, onRight) }) +
    face(v, left, colour, { from, detail: dress(w, onLeft) }) +
    (h > 36 ? litCorner : '') +
    (top ? face(v, lid, colour, { from }) : '')
  );
}

/** The smallest outline round some picture points. */
export function hull(points: readonly Point[]): Point[] {
  const sorted = [...points].sort((a, b) => a[0] - b[0] || a[1] - b[1]);
  const bend = (a: Point, b: Point, c: Point) => (b[0] - a[0]) * (c[1] - a[1]) - (b[1] - a[1]) * (c[0] - a[0]);
  const half = (list: Point[]) => {
    const chain: Point[] = [];
    for (const point of list) {
      for (;;) {
        const [before, last] = chain.slice(-2);
        if (!before || !last || bend(before, last, point) > 0) break;
        chain.pop();
      }
      chain.push(point);
    }
    return chain.slice(0, -1);
  };
  return [...half(sorted), ...half(sorted.reverse())];
}

const ring = (cx: number, cy: number, radius: number) =>
  Array.from(
    { length: 28 },
    (_, i): Point => [cx + radius * Math.cos(i * 0.2244), cy + radius * SQUASH * Math.sin(i * 0.2244)],
  );

/** [radius, height] pairs from the floor up. */
export type Profile = readonly (readonly [radius: number, height: number])[];

/** Anything round: towers, huts, domes, pots. */
export function turned(
  v: View,
  x: number,
  y: number,
  z: number,
  profile: Profile,
  colour: string,
  { cap = true } = {},
) {
  const [cx, cy] = v.at(x, y, z);
  const belt = ([r1, h1]: Profile[number], i: number) => {
    const [r0, h0] = profile[i] ?? [r1, h1];
    const reach = Math.max(r0, r1);
    const lean = (r0 - r1) / (Math.hypot(r0 - r1, h1 - h0) || 1);
    const base = tone(colour, lean * 0.16);
    const outline = area(hull([...ring(cx, cy - h0 * RISE, r0), ...ring(cx, cy - h1 * RISE, r1)]));
    const light = blend(cx - reach, 0, cx + reach, 0, [
      [0, tone(base, 0.04)],
      [0.26, tone(base, 0.2)],
      [0.55, base],
      [1, tone(base, -0.32)],
    ]);
    return `<path d="${outline}" fill="${light}"/>`;
  };
  const [r, h] = profile.at(-1) ?? [0, 0];
  const lid = cap && r > 3 ? oval(cx, cy - h * RISE, r, r * SQUASH, tone(colour, 0.22)) : '';
  return profile.slice(1).map(belt).join('') + lid;
}

/** Round and bulging: one smooth skin over the whole profile, with a soft shine. */
export function bulge(v: View, x: number, y: number, z: number, profile: Profile, colour: string): string {
  const [cx, cy] = v.at(x, y, z);
  const reach = Math.max(...profile.map(([radius]) => radius));
  const top = cy - (profile.at(-1)?.[1] ?? 0) * RISE - reach * 0.3;
  const tall = cy + reach * SQUASH - top;
  const outline = area(hull(profile.flatMap(([radius, h]) => ring(cx, cy - h * RISE, radius))));
  const light = glow(cx - reach * 0.35, top + tall * 0.3, Math.max(reach * 1.5, tall * 0.85), [
    [0, tone(colour, 0.42)],
    [0.28, tone(colour, 0.16)],
    [0.6, colour],
    [1, tone(colour, -0.36)],
  ]);
  return fill(outline, light);
}

/** Soft shadow on the ground, cast to the lower right by something h high. */
export function cast(v: View, { x, y, z = 0, w, d, h }: Block, spread = 0): string {
  const [x0, x1, y0, y1] = [x - spread, x + w + spread, y - spread, y + d + spread];
  const foot = [v.at(x0, y0, z), v.at(x1, y0, z), v.at(x1, y1, z), v.at(x0, y1, z)];
  const far = foot.map(([a, b]): Point => [a + h * 0.42, b + h * 0.08]);
  return soft(hull([...foot, ...far]), 14);
}
