// Icons of trade and the season pass.
import { paint, tone } from './colour';
import { disc } from './shapes';
import { fill, plump, soft } from './svg';

/**
 * Builds small icons as strings of SVG markup around (0, 0), one function to an icon. Three arrow
 * outlines are made once and shared; the icons move, squeeze or mirror them in a surrounding
 * group. Pieces joined later are painted on top.
 */
const { gold, teal, red } = paint;
const piece = (d: string, colour: string, rim = 5) => plump(d, colour, { rim });
const star = (x: number, y: number, size: number, colour: string) =>
  fill(
    'M0 -15L5 -5L16 -4L8 4L10 15L0 9L-10 15L-8 4L-16 -4L-5 -5Z',
    colour,
    `transform="translate(${x} ${y}) scale(${size})"`,
  );
const arrow = soft(
  [
    [-42, -9],
    [8, -9],
    [8, -25],
    [42, 0],
    [8, 25],
    [8, 9],
    [-42, 9],
  ],
  6,
);
const downwards = soft(
  [
    [0, 43],
    [-40, 2],
    [-17, 2],
    [-17, -40],
    [17, -40],
    [17, 2],
    [40, 2],
  ],
  8,
);
/**
 * Each point of downwards with both signs changed, a half turn: its tip (0, 43) becomes (0, -43).
 * Change the two together to keep the pair in order matched.
 */
const upwards = soft(
  [
    [0, -43],
    [40, -2],
    [17, -2],
    [17, 40],
    [-17, 40],
    [-17, -2],
    [-40, -2],
  ],
  8,
);

export const tradeIcons = {
  trade: () =>
    `<g transform="translate(4 -18)">${piece(arrow, '#7CCB45', 4)}</g><g transform="translate(-4 20) scale(-1 1)">${piece(arrow, gold, 4)}</g>`,
  order: () =>
    `<g transform="translate(-21 -3) scale(.78 .9)">${piece(upwards, '#6FC3EE', 5)}</g>` +
    `<g transform="translate(21 3) scale(.78 .9)">${piece(downwards, gold, 5)}</g>`,
  fall: () => piece(downwards, '#F4735A'),
  medal: () =>
    piece('M-24 0L-30 44L-13 34L0 44V0Z', red, 3) +
    piece('M24 0L30 44L13 34L0 44V0Z', tone(red, -0.08), 3) +
    piece(disc(0, -10, 34), teal, 6) +
    piece(disc(0, -10, 23), gold, 4) +
    star(0, -10, 1.05, '#FFF3C4'),
};
