// The tilted view of the map, and flat faces in it.
// Model axes: x runs to the lower right, y to the lower left, z up. Units are map units.
import { tone } from './colour';
import { area, inside, type Point } from './svg';

/** A place in the model. */
export type Place = readonly [x: number, y: number, z: number];

/** A block standing at x, y (its far corner), w by d on the ground and h high. */
export interface Block {
  x: number;
  y: number;
  z?: number;
  w: number;
  d: number;
  h: number;
}

export interface View {
  world(x: number, y: number, z?: number): Place;
  /** Where a place of the model lies in the picture. */
  at(x: number, y: number, z?: number): Point;
  /** The same view with x and y exchanged: what runs along x then runs along y. */
  swap(): View;
}

/** Ground depth and height as the camera sees them. */
export const SQUASH = 270 / 388;
export const RISE = 0.74;
const LIGHT: Place = [-0.62, 0.22, 0.75];
const EYE: Place = [0, 0.72, 0.69];

const dot = (a: Place, b: Place) => a[0] * b[0] + a[1] * b[1] + a[2] * b[2];
export const less = (a: Place, b: Place): Place => [a[0] - b[0], a[1] - b[1], a[2] - b[2]];
export const scaled = (a: Place, by: number): Place => [a[0] * by, a[1] * by, a[2] * by];
const cross = (a: Place, b: Place): Place => [
  a[1] * b[2] - a[2] * b[1],
  a[2] * b[0] - a[0] * b[2],
  a[0] * b[1] - a[1] * b[0],
];
const middle = (places: readonly Place[]): Place => {
  const sum = (axis: 0 | 1 | 2) => places.reduce((all, place) => all + place[axis], 0) / places.length;
  return [sum(0), sum(1), sum(2)];
};

/** A view of the model, turned a few degrees so that a street of houses does not look stamped. */
export function view(degrees = 0, swapped = false): View {
  const angle = ((45 + degrees) * Math.PI) / 180;
  const [c, s] = [Math.cos(angle), Math.sin(angle)];
  const world = (x: number, y: number, z = 0): Place =>
    swapped ? [y * c - x * s, y * s + x * c, z] : [x * c - y * s, x * s + y * c, z];
  const at = (x: number, y: number, z = 0): Point => {
    const [right, near] = world(x, y);
    return [right, near * SQUASH - z * RISE];
  };
  return { world, at, swap: () => view(degrees, !swapped) };
}

/** Art that depends on the shade of the face it lies on. */
export type Detail = string | ((shade: string) => string);

interface FaceStyle {
  /** A place inside the body, which tells what is outward. */
  from: Place;
  detail?: Detail;
  edge?: number;
  dim?: number;
}

/** Flat face through model points, shaded by the light and hidden when it looks away. `detail` is cut to it. */
export function face(v: View, places: readonly Place[], colour: string, style: FaceStyle) {
  const { from, detail = '', edge = 4, dim = 0 } = style;
  const [a, b, c, ...more] = places.map((place) => v.world(...place));
  if (!a || !b || !c) return '';
  const across = cross(less(b, a), less(c, a));
  const unit = scaled(across, 1 / (Math.hypot(...across) || 1));
  const outward = dot(unit, less(middle([a, b, c, ...more]), v.world(...from))) < 0 ? scaled(unit, -1) : unit;
  if (dot(outward, EYE) < 0.03) return '';
  const shade = tone(colour, Math.max(-0.34, (dot(outward, LIGHT) - 0.56) * 0.42) - dim);
  const outline = area(places.map((place) => v.at(...place)));
  const skin = `<path d="${outline}" fill="${shade}" stroke="${shade}" stroke-width="${edge}" stroke-linejoin="round"/>`;
  const art = typeof detail === 'function' ? detail(shade) : detail;
  return skin + (art && inside(outline, art));
}

/** Draws flat art onto a plane: origin, then where one unit right and one unit down lead. */
export function onPlane(v: View, origin: Place, right: Place, below: Place, art: string): string {
  const towards = (way: Place) => v.at(origin[0] + way[0], origin[1] + way[1], origin[2] + way[2]);
  const [o, r, b] = [v.at(...origin), towards(right), towards(below)];
  const matrix = [r[0] - o[0], r[1] - o[1], b[0] - o[0], b[1] - o[1], o[0], o[1]];
  return `<g transform="matrix(${matrix.map((k) => Math.round(k * 1000) / 1000).join(' ')})">${art}</g>`;
}

type Wall = Omit<Block, 'h'>;
/** Art on the two walls we see, floor line at y = 0: `onLeft` is the lit wall, `onRight` the shaded one. */
export const onLeft = (v: View, b: Wall, art: string) =>
  onPlane(v, [b.x, b.y + b.d, b.z ?? 0], [1, 0, 0], [0, 0, -1], art);
export const onRight = (v: View, b: Wall, art: string) =>
  onPlane(v, [b.x + b.w, b.y + b.d, b.z ?? 0], [0, -1, 0], [0, 0, -1], art);
