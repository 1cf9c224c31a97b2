// Outlines as paths, and the way every small thing is modelled.
import { around, type Point, plump, soft, times } from './svg';

/** An ellipse, or a circle when one radius is given. */
export const disc = (x: number, y: number, rx: number, ry = rx) =>
  `M${x - rx} ${y}a${rx} ${ry} 0 1 1 ${2 * rx} 0a${rx} ${ry} 0 1 1 ${-2 * rx} 0Z`;

/** A box with round corners. */
export const pill = (x: number, y: number, w: number, h: number, r: number) =>
  `M${x + r} ${y}h${w - 2 * r}q${r} 0 ${r} ${r}v${h - 2 * r}q0 ${r} ${-r} ${r}h${2 * r - w}q${-r} 0 ${-r} ${-r}` +
  `v${2 * r - h}q0 ${-r} ${r} ${-r}Z`;

/** A star with soft tips. */
export function spikes(count: number, outer: number, inner: number, softness: number, first = -Math.PI / 2): string {
  const tip = (_: unknown, i: number): Point => {
    const angle = first + (i * Math.PI) / count;
    const reach = i % 2 ? inner : outer;
    return [Math.cos(angle) * reach, Math.sin(angle) * reach];
  };
  return soft(Array.from({ length: count * 2 }, tip), softness);
}

export const poly = (softness: number, ...points: Point[]) => soft(points, softness);

export const gear = soft(
  Array.from({ length: 32 }, (_, i): Point => {
    const angle = ((Math.floor(i / 4) + around([-0.27, -0.17, 0.17, 0.27], i)) * Math.PI) / 4;
    const reach = i % 4 === 1 || i % 4 === 2 ? 42 : 31;
    return [Math.cos(angle) * reach, Math.sin(angle) * reach];
  }),
  5,
);

/** A ring: an outer circle with a hole, both around the origin. */
export const ring = (outer: number, inner: number) =>
  `${disc(0, 0, outer)}M${-inner} 0a${inner} ${inner} 0 1 0 ${inner * 2} 0a${inner} ${inner} 0 1 0 ${-inner * 2} 0Z`;

export const turned = (degrees: number, art: string) => `<g transform="rotate(${degrees})">${art}</g>`;
/** The same art several times around the origin. */
export const wreath = (count: number, art: string, first = 0) =>
  times(count, (i) => turned(first + (i * 360) / count, art));

export const shine = (x: number, y: number, rx = 8, ry = 5, degrees = -30) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="#FFFFFF" opacity="0.75" transform="rotate(${degrees} ${x} ${y})"/>`;

/** A plump piece of an icon. */
export const piece = (d: string, colour: string, rim = 5) => plump(d, colour, { rim });
