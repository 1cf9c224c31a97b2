// Icons of what is gathered one by one: parts of wonders, cores of cards, signs of great people.
import { paint, tone } from './colour';
import { disc, piece, pill, poly, shine, spikes, wreath } from './shapes';
import { each, fill, inside, mirrored, move, oval, slab, stroke, times } from './svg';

/**
 * Draws collectable icons as SVG markup around (0, 0), each built anew when its function is
 * called. Markup joined later lies on top, so the order of the terms is the order of the layers:
 * body first, then carving, gems and highlights. The three crests come from one function that
 * takes a rank, and the other icons are put together directly from shared shapes.
 */
const { gold, red, leaf, cream } = paint;
const STONE = '#E9DCCB';

/**
 * The leaf sits above the origin, from y -46 to about -20, so turning it about (0, 0) carries it
 * along a circle. That is how the laurel sets its leaves by angle alone.
 */
const leafOn = (colour: string) => piece('M0 -46Q-11 -38 -6 -26Q0 -20 5 -27Q9 -38 0 -46Z', colour, 2);
/** Two branches that meet at the foot. */
const laurel = (colour: string) =>
  mirrored(
    stroke('M4 40Q38 28 34 -14', tone(colour, -0.2), 4) +
      each([24, 52, 80, 108, 136], (degrees) => `<g transform="rotate(${degrees})">${leafOn(colour)}</g>`),
  );

/** The head of somebody great, on a badge that grows with their rank. */
function crest(rank: 1 | 2 | 3): string {
  const [colour, ribbon] = (
    { 1: ['#5DB0F0', '#3C7FC4'], 2: ['#B583EE', '#7C4CB8'], 3: ['#FFC83D', '#E2574C'] } as const
  )[rank];
  // One path serves twice, as the filled disc and as the bounds for the head. The bust runs down
  // to y 30, but the disc ends at -4 + 31 = 27, so the shoulders have to be trimmed to the round.
  const badge = disc(0, -4, 31);
  const head = fill(
    'M-18 30Q-16 12 -5 11V4Q-15 -2 -13 -16Q-10 -28 3 -27Q15 -25 14 -12L18 -5L13 -3Q13 6 6 6V11Q18 13 20 30Z',
    cream,
  );
  const tails =
    piece('M-24 18L-30 46L-17 38L-8 46L-6 22Z', ribbon, 3) + piece('M24 18L30 46L17 38L8 46L6 22Z', ribbon, 3);
  // Rank 1 has no points, rank 2 has 12 with tips at -42, rank 3 has 18 with tips at -46. They are
  // painted before the disc of radius 38, which hides their bases at -34.
  const points =
    rank > 1 ? wreath(rank * 6, fill(`M-6 -34L0 ${rank === 3 ? -46 : -42}L6 -34Z`, tone(colour, -0.08))) : '';
  // The stars stay centred whatever the rank: offsets are 0 for one, -10 and 10 for two, and -20,
  // 0 and 20 for three.
  return (
    tails +
    `<g transform="translate(0 -4)">${points}</g>` +
    piece(disc(0, -4, 38), tone(colour, -0.06), 5) +
    fill(badge, tone(colour, -0.3)) +
    inside(badge, head) +
    times(
      rank,
      (i) => `<g transform="translate(${(i - (rank - 1) / 2) * 20} 33)">${piece(spikes(5, 10, 5, 2), gold, 2)}</g>`,
    )
  );
}

export const treasureIcons = {
  /** A column's head, a carved slab and a golden tip: wonders are built of them. */
  capital: () =>
    piece(pill(-24, -12, 48, 50, 5), STONE, 5) +
    each([-13, 0, 13], (x) => slab(x - 3, -8, 6, 44, 3, tone(STONE, -0.16))) +
    piece('M-40 -34H40V-22Q28 -8 22 -12H-22Q-28 -8 -40 -22Z', tone(STONE, 0.1), 5) +
    mirrored(stroke('M32 -22a6 6 0 1 1 -6 -5', tone(STONE, -0.3), 4)) +
    piece(pill(-42, -44, 84, 12, 5), tone(STONE, 0.2), 4),
  relief: () =>
    piece(poly(7, [-38, -38], [38, -38], [42, 38], [-42, 38]), '#D9B68C', 6) +
    fill(poly(5, [-28, -28], [28, -28], [31, 28], [-31, 28]), '#B98C62') +
    fill(disc(0, 0, 13), '#F2D3A0') +
    wreath(8, slab(-3, -26, 6, 9, 3, '#F2D3A0')) +
    oval(-4, -4, 5, 4, '#FFF1D0'),
  finial: () =>
    piece(pill(-26, 28, 52, 14, 6), tone(gold, -0.2), 4) +
    piece('M-17 30Q-26 8 -10 -2Q-12 -12 0 -46Q12 -12 10 -2Q26 8 17 30Z', gold, 6) +
    slab(-15, -1, 30, 7, 3.5, tone(gold, -0.24)) +
    piece(disc(0, 15, 6), red, 2) +
    shine(-9, 12, 4, 7, 10),
  goldcore: () =>
    piece(poly(8, [0, -45], [39, -23], [39, 23], [0, 45], [-39, 23], [-39, -23]), gold, 6) +
    fill(poly(6, [0, -30], [26, -15], [26, 15], [0, 30], [-26, 15], [-26, -15]), tone(gold, -0.34)) +
    piece(spikes(6, 25, 12, 3), '#FFF1B4', 4) +
    shine(-22, -24, 7, 4),
  crest: () => crest(1),
  greatcrest: () => crest(2),
  royalcrest: () => crest(3),
  /** What others think of us. */
  laurel: () => laurel(leaf) + piece(spikes(5, 25, 12.5, 4), gold, 5),
  passcard: () =>
    `<g transform="rotate(-8)">${piece(pill(-43, -29, 86, 60, 10), '#7F6BD6', 6)}${slab(-10, -22, 20, 7, 3.5, '#5A47AC')}${move(22, 6, piece(spikes(5, 17, 8.5, 3), gold, 3))}${slab(-32, -4, 34, 7, 3.5, '#CFC4FF')}${slab(-32, 10, 24, 6, 3, '#A99AF0')}</g>`,
  peaks: () =>
    piece(poly(7, [-46, 36], [-16, -16], [14, 36]), '#9AA6C4', 5) +
    piece(poly(8, [-18, 38], [14, -42], [47, 38]), '#7F8CB0', 6) +
    fill('M14 -38L1 -8L9 -14L15 -5L22 -13L29 -4Z', '#F7FBFF') +
    fill('M-16 -12L-24 3L-17 0L-10 4L-8 1Z', '#F7FBFF'),
};
