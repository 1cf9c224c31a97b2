// Weather over the map: shapes for the particles, clouds with their shadows, and snow that settles.

import { SHADE } from './colour';
import { blob, blur, type Chance, chance, fill, n, oval, stroke } from './svg';

// ---- shapes for the particles ----
export const drop = (length: number) => stroke(`M0 0L${n(-length * 0.26)} ${n(length)}`, '#E8F6FF', 5);
export const ripple = () =>
  `<ellipse rx="17" ry="8" fill="none" stroke="#F2FBFF" stroke-width="4"/>${oval(0, 0, 5, 2.5, '#F2FBFF')}`;
export const flake = (size: number) => oval(0, 0, size, size, '#FFFFFF');

// ---- clouds, seen from above ----
/** Heaps of one cloud: middle and radius, small ones at the ends. */
const heaps = (x: number, y: number, size: number, r: Chance) =>
  Array.from({ length: 7 }, (_, i) => i - 3).map((place) => ({
    x: x + place * size * 0.36,
    y: y + r(-0.12, 0.12) * size,
    radius: size * r(0.4, 0.62) * (1 - Math.abs(place) * 0.14),
  }));
export function cloudShadow(x: number, y: number, size: number, r: Chance) {
  const patches = heaps(x, y, size, r).map((heap: { x: number; y: number; radius: number }) =>
    oval(heap.x, heap.y, heap.radius * 1.15, heap.radius * 0.7, SHADE),
  );
  return `<g opacity="0.3" filter="${blur(14)}">${patches.join('')}</g>`;
}
/** One soft body, lit from above. */
export function cloudTop(x: number, y: number, size: number, r: Chance) {
  const puffs = heaps(x, y, size, r);
  const layer = (lower: number, share: number, colour: string) =>
    puffs.map((heap) => oval(heap.x, heap.y + lower, heap.radius * share, heap.radius * share * 0.72, colour)).join('');
  return `<g filter="${blur(4)}">${layer(7, 1, '#C3D3EE')}${layer(0, 0.97, '#F1F6FE')}${layer(-9, 0.8, '#FFFFFF')}</g>`;
}

/** Snow that settles on a flat cell, between the ground and what stands on it. Origin: the cell's centre. */
export function snowPatch(r: Chance) {
  const spots = Array.from({ length: 10 }, (_, i) => {
    const angle = i * 0.7 + r(0, 0.4);
    const far = i ? r(0.55, 0.85) : 0;
    return { x: Math.cos(angle) * 170 * far, y: Math.sin(angle) * 122 * far, size: r(48, 84) };
  });
  const layer = (lower: number, colour: string) =>
    spots.map(({ x, y, size }) => fill(blob(x, y + lower, size, size * 0.52, chance(x)), colour)).join('');
  return layer(5, '#C9DAEE') + layer(0, '#F7FBFF');
}
