// Hanging banners for the neighbouring civilizations: a cloth with a pattern, a sign sewn on, and its pole.
import { paint, SHADE, tone } from './colour';
import { disc, pill } from './shapes';
import { blend, blur, each, fill, inside, mirrored, move, oval, plump, slab, stroke, times } from './svg';

const piece = (d: string, colour: string, rim = 4) => plump(d, colour, { rim, light: 0.28, dark: 0.2, reach: 320 });
const dark = '#5A3B47';

// ---- signs: shapes of one colour, about 90 wide around (0, 0) ----
const ray = (c: string) => piece('M-7 -24L0 -45L7 -24Z', c, 2);
const spoke = (c: string) => slab(-3.5, -38, 7, 76, 2, c);
const rim = `${disc(0, 0, 42)}M-31 0a31 31 0 1 0 62 0a31 31 0 1 0 -62 0Z`;
const round = (count: number, art: string, first = 0) =>
  times(count, (i) => `<g transform="rotate(${first + (i * 360) / count})">${art}</g>`);

export const signs = {
  sun: (c: string) => round(12, ray(c)) + piece(disc(0, 0, 21), c),
  ship: (c: string) =>
    piece('M-3 -44Q40 -30 30 2H-3Z', c) +
    piece('M-9 -36Q-34 -18 -32 2H-9Z', c) +
    piece('M-44 10H44Q34 36 0 36Q-34 36 -44 10Z', c),
  bull: (c: string) =>
    mirrored(piece('M12 -14Q34 -14 32 -42Q54 -22 40 -4Q30 6 12 2Z', c)) +
    piece('M-20 -14Q0 -24 20 -14Q24 10 13 32Q0 42 -13 32Q-24 10 -20 -14Z', c) +
    mirrored(oval(9, 0, 3.4, 4.4, dark) + oval(5, 27, 2.4, 3, dark)),
  lotus: (c: string) =>
    mirrored(piece('M4 26Q44 26 46 -4Q16 -4 4 26Z', tone(c, -0.08)) + piece('M2 24Q34 4 28 -26Q4 -12 2 24Z', c)) +
    piece('M0 -42Q20 -10 0 26Q-20 -10 0 -42Z', tone(c, 0.12)) +
    piece(pill(-34, 30, 68, 8, 4), c, 2),
  eagle: (c: string) =>
    mirrored(
      piece('M2 -12Q22 -42 46 -34Q48 -18 42 -6Q36 8 22 16Q10 18 2 14Z', c) +
        stroke('M18 4L38 -16M16 -6L30 -24', tone(c, -0.22), 3.5),
    ) +
    piece('M-9 8H9L15 40Q0 46 -15 40Z', c) +
    piece('M-11 -12Q-14 -38 4 -38Q14 -36 20 -27L9 -24Q12 -4 9 12H-9Z', c) +
    oval(4, -29, 2.6, 2.6, dark),
  mountain: (c: string) =>
    piece('M-46 32L-14 -26Q-8 -34 -2 -26L10 -6L17 -16Q22 -22 27 -16L46 32Z', c) +
    fill('M-20 -14L-8 -33L4 -14L-4 -8L-9 -14L-14 -7Z', '#FFFFFF', 'opacity="0.85"') +
    piece(disc(26, -34, 9), c, 2),
  wheel: (c: string) => round(4, spoke(c), 22.5) + piece(rim, c) + piece(disc(0, 0, 11), c, 3),
  tree: (c: string) =>
    piece('M-7 44Q-2 14 -6 0H6Q2 14 7 44Z', c, 2) +
    mirrored(piece(disc(22, -4, 19), tone(c, -0.06))) +
    piece(disc(0, -20, 24), c),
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
const patterns = {
  // each gets the second colour and the outline of the cloth
  plain: () => '',
  border: (c: string, outline: string) => stroke(outline, c, 26),
  chief: (c: string) => slab(-90, 0, 180, 42, 0, c) + slab(-90, 48, 180, 6, 0, c),
  pale: (c: string) => slab(-46, 0, 92, 260, 0, c),
  halves: (c: string) => slab(0, 0, 100, 260, 0, c),
  chevron: (c: string) => each([128, 170, 212], (y) => stroke(`M-90 ${y}L0 ${y + 44}L90 ${y}`, c, 15)),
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
  const underPole = slab(-90, 0, 180, 15, 0, SHADE, 'opacity="0.22"');
  const cloth =
    piece(outline, field, 5) + inside(outline, (patterns[pattern] as Pattern)(second, outline) + folds + underPole);
  return shadow + cloth + move(0, 102, signs[sign](thread), 'scale(1.25)') + pole;
}

export const factions: Cloth[] = [
  { cut: 'swallow', pattern: 'border', field: '#E0594B', second: '#F6B64A', sign: 'sun' },
  { cut: 'round', pattern: 'chief', field: '#3F86CC', second: '#F4F0E2', sign: 'ship', thread: '#FFF6E2' },
  { cut: 'point', pattern: 'hem', field: '#8A5AB8', second: '#D9709A', sign: 'lotus', thread: '#FFE2EC' },
  { cut: 'tongues', pattern: 'border', field: '#3E9B78', second: '#2F7C74', sign: 'eagle' },
  { cut: 'straight', pattern: 'pale', field: '#F2E2C0', second: '#C9573F', sign: 'bull' },
  { cut: 'point', pattern: 'chevron', field: '#4E5C94', second: '#8FB6E8', sign: 'mountain', thread: '#F2F6FF' },
  { cut: 'swallow', pattern: 'halves', field: '#F0963E', second: '#E9B93E', sign: 'wheel', thread: '#FFF4DC' },
  { cut: 'round', pattern: 'border', field: '#79B34A', second: '#F4E7B8', sign: 'tree', thread: '#FFF4D0' },
];
