// Lights behind whatever is unveiled: all white, as each show colours them.
import { disc, pill, poly, spikes, turned, wreath } from './shapes';
import { fill, glow, oval, type Point, type Stop, stroke, times } from './svg';

/**
 * Builds white lights and a magic circle as SVG markup around (0, 0). Glows and beams get their
 * softness from radial gradients whose last stop has no opacity, so they end without a hard edge.
 * The circle comes in two separate parts, an outer band of signs and an inner field of hexagons,
 * both laid out in steps of 60 degrees.
 */
const WHITE = '#FFFFFF';

/** A wreath of beams that fade outwards. */
const beams = (count: number, length: number, width: number, alpha: number, first = 0) =>
  wreath(
    count,
    fill(
      `M0 0L${-width} ${-length}Q0 ${-length - 8} ${width} ${-length}Z`,
      glow(0, 0, length, [
        [0, WHITE, alpha],
        [0.55, WHITE, alpha * 0.6],
        [1, WHITE, 0],
      ]),
    ),
    first,
  );
export const broadBeams = () => beams(12, 250, 34, 0.85);
export const fineBeams = () => beams(12, 250, 9, 1) + beams(12, 170, 6, 0.8, 15);

const shine = (radius: number, stops: readonly Stop[]) => oval(0, 0, radius, radius, glow(0, 0, radius, stops));
export const softGlow = (radius: number) =>
  shine(radius, [
    [0, WHITE, 0.95],
    [0.35, WHITE, 0.5],
    [1, WHITE, 0],
  ]);
/** Runs outwards when something appears. */
export const softRing = (radius: number) =>
  shine(radius, [
    [0.62, WHITE, 0],
    [0.84, WHITE, 0.95],
    [0.9, WHITE, 0.8],
    [1, WHITE, 0],
  ]);

// ---- the magic circle: the land's hexagons, and signs for what cards can bring ----
const corner = (radius: number, i: number, first = 0): Point => {
  // first counts in sixths of a turn, not degrees: 0 puts a corner at (radius, 0), while 0.5 turns
  // the hexagon by 30 degrees and puts a corner at the top.
  const angle = ((i + first) * Math.PI) / 3;
  return [Math.cos(angle) * radius, Math.sin(angle) * radius];
};
const hexagon = (radius: number, first = 0, softness = 10) =>
  poly(softness, ...Array.from({ length: 6 }, (_, i) => corner(radius, i, first)));
const line = (d: string, width = 6) => stroke(d, WHITE, width);

/** Filled signs, about 28 wide. */
const signs = [
  fill('M-15 0L0 -15L15 0H10V14H3V5H-3V14H-10V0Z', WHITE), // a house
  fill('M0 15Q-15 4 -9 -9Q-4 -4 -2 -15Q12 -7 10 5Q8 15 0 15Z', WHITE), // fire
  fill(spikes(5, 16, 7.5, 2), WHITE),
  fill('M-2 15V2Q-15 2 -15 -10Q-3 -11 0 -1Q3 -14 15 -14Q16 0 2 2V15Z', WHITE), // a plant
  fill(poly(3, [-10, -13], [10, -13], [16, -3], [0, 15], [-16, -3]), WHITE), // a gem
  fill(disc(0, 0, 7), WHITE) + wreath(8, fill(pill(-1.8, -16, 3.6, 6, 1.8), WHITE)),
];
const RADIUS = 352;
/**
 * The middle of the ring that holds the signs. A token of radius 29 reaches from 291 to 349, which
 * fits between the circles of 286 and 352; change these numbers together.
 */
const BAND = 320;

export function outerCircle(): string {
  const token = (i: number) =>
    turned(i * 60, `<g transform="translate(0 ${-BAND})">${line(hexagon(29, 0.5, 6), 5)}${signs[i] ?? ''}</g>`);
  const between = (i: number) =>
    turned(
      i * 60 + 30,
      `<g transform="translate(0 ${-BAND})">${fill(spikes(4, 15, 5, 1), WHITE)}${fill(disc(-34, 2, 4), WHITE)}${fill(disc(34, 2, 4), WHITE)}</g>`,
    );
  return line(disc(0, 0, RADIUS), 7) + line(disc(0, 0, 286), 4) + times(6, token) + times(6, between);
}
export function innerCircle(): string {
  const cell = (i: number) => {
    // Centres are 126 apart, and neighbouring cells of radius 62 point corners at each other,
    // which leaves 126 - 124 = 2 units before rounding and line width.
    const [x, y] = corner(126, i, 0.5);
    return `<g transform="translate(${x} ${y})">${line(hexagon(62, 0.5, 8), 4)}</g>`;
  };
  return (
    line(hexagon(276, 0, 12), 6) +
    line(hexagon(276, 0.5, 12), 6) +
    times(6, cell) +
    times(6, (i) => turned(i * 60, fill(disc(0, -238, 7), WHITE)))
  );
}
