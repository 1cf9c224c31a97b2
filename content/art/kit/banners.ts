// Hanging banners for the neighbouring civilizations: a cloth with a pattern, a sign sewn on, and its pole.
import { paint, SHADE, tone } from './colour';
import { disc, pill } from './shapes';
import { blend, blur, each, fill, inside, mirrored, move, oval, plump, slab, stroke, times } from './svg';

/**
 * Only the rim varies between parts: 4 by default, 2 for thin ones such as a ray, 5 for the cloth.
 */
const piece = (d: string, colour: string, rim = 4) => plump(d, colour, { rim, light: 0.28, dark: 0.2, reach: 320 });
/**
 * Used for eyes, so these stay dark whatever thread colour a sign is given.
 */
const dark = '#5A3B47';

// ---- signs: shapes of one colour, about 90 wide around (0, 0) ----
const ray = (c: string) => piece('M-7 -24L0 -45L7 -24Z', c, 2);
/**
 * Copies turn about (0, 0), so the art must already sit at its final distance from the centre. A
 * count of 12 gives steps of 360 / 12 = 30 degrees: 0, 30 and so on up to 330, with first added to
 * each.
 */
const round = (count: number, art: string, first = 0) =>
  times(count, (i) => `<g transform="rotate(${first + (i * 360) / count})">${art}</g>`);
/** Lines in a sign. */
const drawn = (c: string, d: string, width = 3.5) => stroke(d, tone(c, -0.24), width);

/**
 * Every sign takes the thread colour and returns markup centred on (0, 0), which banner then moves
 * and scales. The keys are also the values that Cloth.sign accepts, so a renamed sign must be
 * renamed in factions too.
 */
export const signs = {
  sun: (c: string) => round(12, ray(c)) + piece(disc(0, 0, 21), c),
  amphora: (c: string) =>
    mirrored(stroke('M10 -30Q36 -36 34 -14Q32 -4 22 0', c, 7)) +
    piece('M-14 -44H14L10 -26Q34 -12 28 10Q22 34 8 38L12 46H-12L-8 38Q-22 34 -28 10Q-34 -12 -10 -26Z', c) +
    drawn(c, 'M-27 -2H27M-28 10H28M-20 4L-13 8L-6 0L1 8L8 0L15 8L21 2'),
  // The tiers are 92, 66 and 40 wide and 24 high. Their tops lie 22 apart, so each upper tier
  // overlaps the one below by 2 and no gap opens between them.
  ziggurat: (c: string) =>
    piece(pill(-46, 14, 92, 24, 3), c) +
    piece(pill(-33, -8, 66, 24, 3), tone(c, 0.06)) +
    piece(pill(-20, -30, 40, 24, 3), tone(c, 0.12)) +
    piece('M-7 -30V-40Q0 -48 7 -40V-30Z', c, 2) +
    drawn(c, 'M-9 38V-6M9 38V-6M-9 2H9M-9 10H9M-9 18H9M-9 26H9'),
  bull: (c: string) =>
    mirrored(piece('M12 -14Q34 -14 32 -42Q54 -22 40 -4Q30 6 12 2Z', c)) +
    piece('M-20 -14Q0 -24 20 -14Q24 10 13 32Q0 42 -13 32Q-24 10 -20 -14Z', c) +
    mirrored(oval(9, 0, 3.4, 4.4, dark) + oval(5, 27, 2.4, 3, dark)),
  /** A bird of the rain forest with long tail feathers. */
  quetzal: (c: string) =>
    piece('M-8 6Q-18 34 -30 50Q-12 48 -2 22Z', tone(c, -0.08)) +
    piece('M0 8Q2 36 -8 54Q10 46 10 16Z', c) +
    mirrored(
      piece('M2 -14Q22 -42 46 -34Q48 -18 42 -6Q36 8 22 14Q10 16 2 12Z', c) + drawn(c, 'M18 2L38 -17M16 -8L30 -24'),
    ) +
    piece('M-11 -12Q-14 -38 4 -38Q14 -36 20 -27L9 -24Q12 -4 9 14H-9Z', c) +
    piece('M-8 -32Q-10 -48 6 -46Q12 -42 10 -36Z', tone(c, 0.14), 2) +
    oval(4, -29, 2.6, 2.6, dark),
  gate: (c: string) =>
    mirrored(piece(pill(18, -16, 9, 56, 2), c, 2)) +
    piece('M-34 -22H34Q40 -12 52 -14Q44 -2 32 -2H-32Q-44 -2 -52 -14Q-40 -12 -34 -22Z', c) +
    piece('M-18 -42H18Q24 -30 38 -32Q32 -18 20 -18H-20Q-32 -18 -38 -32Q-24 -30 -18 -42Z', tone(c, 0.08)) +
    piece(pill(-38, 36, 76, 9, 3), c, 2) +
    drawn(c, 'M-17 10H17M0 0V10'),
  ship: (c: string) =>
    piece('M-3 -44Q40 -30 30 2H-3Z', c) +
    piece('M-9 -36Q-34 -18 -32 2H-9Z', c) +
    piece('M-44 10H44Q34 36 0 36Q-34 36 -44 10Z', c),
  // The centre disc must come after the petals: they start 14 from the middle, and its radius of
  // 17 covers their inner tips.
  rosette: (c: string) =>
    round(12, piece('M0 -14Q-13 -32 0 -46Q13 -32 0 -14Z', c, 2)) +
    piece(disc(0, 0, 17), tone(c, 0.1), 3) +
    drawn(c, disc(0, 0, 8)),
  mountain: (c: string) =>
    piece('M-46 32L-14 -26Q-8 -34 -2 -26L10 -6L17 -16Q22 -22 27 -16L46 32Z', c) +
    fill('M-20 -14L-8 -33L4 -14L-4 -8L-9 -14L-14 -7Z', '#FFFFFF', 'opacity="0.85"') +
    piece(disc(26, -34, 9), c, 2),
};

// ---- cloth: 156 wide, hanging from a pole at y = 0 ----
const cuts = {
  straight: 'M-78 4H78V200H-78Z',
  swallow: 'M-78 4H78V224L0 176L-78 224Z',
  point: 'M-78 4H78V170L0 232L-78 170Z',
  round: 'M-78 4H78V140Q74 214 0 220Q-74 214 -78 140Z',
  tongues: 'M-78 4H78V190Q52 246 26 190Q0 246 -26 190Q-52 246 -78 190Z',
};
type Pattern = (colour: string, outline: string) => string;
/**
 * The satisfies clause checks the entries against Pattern but keeps their names, which the type of
 * Cloth.pattern is built from.
 */
const patterns = {
  // each gets the second colour and the outline of the cloth
  plain: () => '',
  // A stroke lies half on each side of its path, so once kept inside the cloth only 13 of the 26
  // shows.
  border: (c: string, outline: string) => stroke(outline, c, 26),
  chief: (c: string) => slab(-90, 0, 180, 42, 0, c) + slab(-90, 48, 180, 6, 0, c),
  // The height of 260 runs past the lowest cut, whose point reaches 232, so the band never ends
  // above the edge of the cloth.
  pale: (c: string) => slab(-46, 0, 92, 260, 0, c),
  halves: (c: string) => slab(0, 0, 100, 260, 0, c),
  chevron: (c: string) => each([128, 170, 212], (y) => stroke(`M-90 ${y}L0 ${y + 44}L90 ${y}`, c, 15)),
  // Six teeth of 26 fill the width of 156 exactly: the first starts at -78 and the last ends at
  // 78. They rise from y = 150 to 126, and the slab fills everything below them.
  hem: (c: string) => times(6, (i) => fill(`M${-78 + i * 26} 150l13 -24l13 24Z`, c)) + slab(-90, 150, 180, 100, 0, c),
} satisfies Record<string, Pattern>;
/** Soft folds across the cloth: light and shade by turns. */
const folds = slab(
  -90,
  0,
  180,
  260,
  0,
  blend(-78, 0, 78, 0, [
    [0, '#FFFFFF', 0.2],
    [0.1, '#FFFFFF', 0],
    [0.26, SHADE, 0.16],
    [0.38, '#FFFFFF', 0.02],
    [0.5, '#FFFFFF', 0.16],
    [0.62, '#FFFFFF', 0],
    [0.76, SHADE, 0.16],
    [0.88, '#FFFFFF', 0.08],
    [1, SHADE, 0.16],
  ]),
);
const pole = piece(pill(-98, -8, 196, 15, 7), paint.wood) + mirrored(piece(disc(98, 0, 11), paint.gold, 3));

/** What a people hangs out. */
export interface Cloth {
  cut: keyof typeof cuts;
  pattern?: keyof typeof patterns;
  field: string;
  second?: string;
  sign: keyof typeof signs;
  /** Colour of the sign. */
  thread?: string;
}
export function banner({
  cut,
  pattern = 'plain',
  field,
  second = paint.gold,
  sign,
  thread = '#FFE7A8',
}: Cloth): string {
  const outline = cuts[cut];
  const shadow = fill(outline, SHADE, `opacity="0.22" transform="translate(9 9)" filter="${blur(4)}"`);
  // Reaches down to y = 15 while the pole ends at 7, so a strip of shade shows below the pole.
  const underPole = slab(-90, 0, 180, 15, 0, SHADE, 'opacity="0.22"');
  // The folds follow the pattern so that they shade both cloth colours alike.
  const cloth =
    piece(outline, field, 5) + inside(outline, (patterns[pattern] as Pattern)(second, outline) + folds + underPole);
  // Later parts cover earlier ones. The sign lies above the folds, and the pole comes last to hide
  // the top edge of the cloth at y = 4. A sign 90 wide grows to about 112 of the cloth's 156.
  return shadow + cloth + move(0, 102, signs[sign](thread), 'scale(1.25)') + pole;
}

/** By the numbers of their pictures. */
export const factions: Readonly<Record<string, Cloth>> = {
  // Greece
  '01': { cut: 'round', pattern: 'chief', field: '#3F86CC', second: '#F4F0E2', sign: 'amphora', thread: '#FFF6E2' },
  // Egypt
  '02': { cut: 'swallow', pattern: 'border', field: '#2FA0A8', second: '#F6B64A', sign: 'sun' },
  // Mesopotamia
  '03': {
    cut: 'straight',
    pattern: 'halves',
    field: '#F0963E',
    second: '#E9B93E',
    sign: 'ziggurat',
    thread: '#FFF4DC',
  },
  // Indus Valley
  '04': { cut: 'straight', pattern: 'pale', field: '#F2E2C0', second: '#C9573F', sign: 'bull' },
  // China
  '05': { cut: 'point', pattern: 'hem', field: '#D9483F', second: '#F2A93F', sign: 'gate', thread: '#FFE7A8' },
  // Persia
  '06': { cut: 'swallow', pattern: 'chief', field: '#4E5C94', second: '#8FB6E8', sign: 'rosette' },
  // Andes
  '07': {
    cut: 'tongues',
    pattern: 'chevron',
    field: '#DB5C86',
    second: '#F7C25A',
    sign: 'mountain',
    thread: '#FFF6F0',
  },
  // Maya
  '08': { cut: 'tongues', pattern: 'border', field: '#4FA05A', second: '#2F7C64', sign: 'quetzal' },
  // Phoenicia
  '09': { cut: 'point', pattern: 'border', field: '#8A5AB8', second: '#C98AD6', sign: 'ship', thread: '#FFF1E2' },
};
