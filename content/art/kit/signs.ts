// What people on the map hold, and the signs over their heads. Tools lie in the hand of an arm that hangs down.
import { paint, SHADE, tone } from './colour';
import { piece } from './people';
import { disc, pill } from './shapes';
import { blob, chance, each, oval, stroke } from './svg';

/** A handle from the hand forward and down, turned so that it leads the arm when that swings. */
const held = (art: string) => `<g transform="rotate(32)">${art}</g>`;
/**
 * The hand is at the origin, 12 below the upper end, so a length of 66 reaches 54 past the hand.
 * Tool heads are placed by that measure.
 */
const handle = (length: number) => piece(pill(-4, -12, 8, length, 4), paint.wood, 2);

const bits = (colours: readonly string[]) => {
  // Seeded by the colours themselves, so the same list gives the same bits each time.
  const r = chance(colours.join());
  // Colours go round in turn: three colours serve two bits each. With an empty list the index is
  // NaN and each bit falls back to wood.
  return each(
    [
      [-22, -14],
      [-6, -30],
      [16, -22],
      [26, 0],
      [-28, 8],
      [4, -8],
    ],
    ([x, y], i) => piece(blob(x, y, r(5, 8), r(4, 6), r, { lumps: 5 }), colours[i % colours.length] ?? paint.wood, 2),
  );
};
/**
 * The edge is the same line drawn 8 wider underneath, so 4 of it shows on either side.
 */
const glyph = (d: string, colour: string, edge: string, width = 10) =>
  stroke(d, edge, width + 8) + stroke(d, colour, width);
const rays = (colour: string) =>
  each([-60, -20, 20, 60], (degrees) => `<g transform="rotate(${degrees})">${stroke('M0 -16V-34', colour, 8)}</g>`);

/**
 * Heads are painted after the handle and overlap its end; the flame starts at 44 on a stick that
 * ends at 46.
 */
export const handTools = {
  tool_axe: held(handle(66) + piece('M2 34Q26 28 30 44Q28 60 2 52Z', '#A9B4C8', 3)),
  tool_pick: held(handle(64) + piece('M-34 38Q0 52 34 38Q20 56 0 56Q-20 56 -34 38Z', '#8E97AB', 3)),
  tool_stick: held(
    piece(pill(-4, -12, 8, 58, 4), paint.wood, 2) + piece('M-12 44Q-18 66 0 84Q18 66 12 44Z', paint.fire, 3),
  ),
};
/**
 * In the basket the fruits come first, so that the front, which begins at -6, hides their lower
 * parts.
 */
export const signs = {
  sign_question: glyph('M-13 -16Q-12 -32 2 -32Q17 -31 16 -17Q15 -7 2 -2V6M2 21V22', '#FFD75E', '#7A4A3B'),
  sign_anger: glyph('M-22 -8Q-9 -8 -9 -22M9 -22Q9 -8 22 -8M22 9Q9 9 9 22M-9 22Q-9 9 -22 9', '#FF6B4A', '#7A2E2E', 8),
  sign_sleep: glyph('M-26 4H-8L-26 24H-8M2 -26H26L2 2H26', '#E9F3FF', '#5A6A9A', 8),
  sign_shout: `<g transform="rotate(-35)">${rays('#FFF6D2')}</g>`,
  sign_light:
    piece(disc(0, 0, 13), '#FFE08A', 3) +
    each(
      [0, 60, 120, 180, 240, 300],
      (degrees) => `<g transform="rotate(${degrees})">${stroke('M0 -22V-32', '#FFE9A8', 7)}</g>`,
    ),
  bits_wood: bits(['#E5B77C', '#C98F5C', '#8A5640']),
  bits_stone: bits(['#D9D2DC', '#A89DA6', '#FFE08A']),
  basket:
    oval(4, 22, 34, 10, SHADE, 'opacity="0.2"') +
    piece(disc(-12, -8, 11), '#E2574C', 3) +
    piece(disc(10, -9, 12), '#F79A45', 3) +
    piece(disc(0, -15, 10), '#8DBB4E', 3) +
    piece('M-30 -6H30L22 24Q0 30 -22 24Z', '#C98F5C', 4) +
    stroke('M-28 4H28M-25 14H25', tone('#C98F5C', -0.2), 3),
};
/**
 * The width counts from the middle to one side: 50 gives a shadow 100 across, moved 6 to the
 * right.
 */
export const groundShadow = (width: number) => oval(width * 0.12, 0, width, width * 0.29, SHADE, 'opacity="0.2"');
