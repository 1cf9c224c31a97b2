// The player's sign, put together from four choices: a flag in a colour, a frame around it, and an animal's face as totem.
// Everything is drawn around (0, 0); an avatar is 150 wide and 170 high.
import { mix, paint, SHADE, tone } from './colour';
import { disc } from './shapes';
import { each, fill, inside, mirrored, move, oval, plump, stroke, times } from './svg';

const piece = (d: string, colour: string, rim = 4) => plump(d, colour, { rim, light: 0.28, dark: 0.2, reach: 320 });
const dark = '#4A3544';

// ---- totems: head, ears, horns, muzzle and marks ----
const heads = {
  round: 'M-42 0Q-44 -38 0 -40Q44 -38 42 0Q40 36 0 38Q-40 36 -42 0Z',
  wedge: 'M-44 -14Q-36 -40 0 -38Q36 -40 44 -14Q34 16 12 38Q0 46 -12 38Q-34 16 -44 -14Z',
  long: 'M-34 -16Q-32 -40 0 -40Q32 -40 34 -16Q30 14 20 38Q0 52 -20 38Q-30 14 -34 -16Z',
  wide: 'M-48 4Q-50 -30 0 -32Q50 -30 48 4Q46 34 0 36Q-46 34 -48 4Z',
  drop: 'M-38 6Q-38 -32 0 -44Q38 -32 38 6Q36 38 0 40Q-36 38 -38 6Z',
};
const ears = {
  // each gets the coat and the inner colour
  round: (c: string, inner: string) => piece(disc(32, -34, 16), c) + fill(disc(32, -33, 8), inner),
  sharp: (c: string, inner: string) =>
    piece('M14 -32L40 -62Q48 -36 40 -12Z', c) + fill('M24 -33L38 -50Q42 -34 37 -22Z', inner),
  leaf: (c: string, inner: string) =>
    piece('M28 -24Q48 -44 66 -32Q60 -10 34 -10Z', c) + fill('M38 -22Q50 -32 58 -28Q52 -16 40 -16Z', inner),
  tufts: (c: string) => piece('M10 -34Q26 -40 44 -58Q48 -32 38 -16Z', c),
  none: () => '',
  hare: (c: string, inner: string) =>
    piece('M8 -32Q6 -78 22 -82Q40 -76 30 -28Z', c) + fill('M15 -36Q14 -70 22 -73Q31 -68 25 -34Z', inner),
  sail: (c: string, inner: string) =>
    piece('M30 -30Q70 -50 74 -12Q72 26 40 20Q30 0 30 -30Z', c) +
    fill('M40 -24Q64 -36 65 -10Q62 14 44 12Q38 -4 40 -24Z', inner),
  flop: (c: string) => piece('M20 -36Q50 -44 56 -10Q58 22 46 28Q34 18 34 -8Z', tone(c, -0.12)),
  knobs: (c: string) => piece(disc(20, -38, 13), c),
  fins: (c: string) => piece('M36 -18Q62 -22 66 -4Q60 0 66 10Q58 20 36 14Z', c),
};
const horns = {
  none: '',
  antlers: mirrored(stroke('M14 -34Q18 -60 34 -74M20 -52Q34 -54 46 -62M16 -44Q10 -60 14 -74', '#A9744E', 8)),
  ram: mirrored(
    stroke('M24 -30Q62 -54 66 -14Q64 14 44 10Q34 2 44 -8', '#CDA877', 14) +
      stroke('M28 -34Q60 -50 64 -16', '#EED6AC', 4),
  ),
};
const more = {
  bull: mirrored(piece('M18 -32Q34 -34 42 -44Q46 -56 40 -66Q64 -54 54 -34Q42 -18 22 -18Z', '#F0E2CC', 4)),
  goat: mirrored(piece('M10 -34Q12 -62 30 -76Q26 -52 26 -32Z', '#CDB79A', 4)),
  crest: each(
    [-24, 0, 24],
    (angle) => `<g transform="rotate(${angle})">${piece('M-8 -36Q-12 -62 0 -72Q12 -62 8 -36Z', '#F0644E', 3)}</g>`,
  ),
  spikes: each(
    [-60, -36, -12, 12, 36, 60],
    (angle) => `<g transform="rotate(${angle})">${piece('M-9 -34L0 -58L9 -34Z', '#8A6A5C', 3)}</g>`,
  ),
  horn: piece('M-8 -26Q-6 -56 2 -70Q10 -54 9 -26Z', '#FFE08A', 4),
  crown: piece('M-24 -34L-28 -58L-12 -46L0 -64L12 -46L28 -58L24 -34Z', paint.gold, 4),
  moss: piece('M-34 -26Q-30 -52 0 -50Q30 -52 34 -26Q18 -36 6 -28Q-8 -38 -34 -26Z', '#7A4A3B', 4),
};
const mane = times(
  14,
  (i) => `<g transform="rotate(${(i * 360) / 14})">${piece('M-12 -34Q-14 -58 0 -64Q14 -58 12 -34Z', '#C9703A')}</g>`,
);
const muzzles = {
  snout: (c: string) =>
    piece(disc(0, 17, 20, 15), c, 3) +
    piece('M-9 8Q0 4 9 8Q6 18 0 18Q-6 18 -9 8Z', dark, 2) +
    stroke('M0 18V23M-7 26Q0 30 7 26', dark, 3),
  cheeks: (c: string) =>
    mirrored(fill('M2 10Q20 -4 40 0Q32 20 8 37Q0 40 0 40Z', c)) +
    piece('M-8 24Q0 20 8 24Q6 34 0 34Q-6 34 -8 24Z', dark, 2),
  beak: (c: string) => piece('M-9 6Q0 0 9 6Q8 24 0 30Q-8 24 -9 6Z', c, 3),
  nose: (c: string) =>
    piece(disc(0, 30, 17, 12), c, 3) + mirrored(oval(7, 29, 3, 3.6, dark)) + stroke('M-6 37Q0 40 6 37', dark, 3),
  bill: (c: string) =>
    piece('M-22 12Q0 2 22 12Q26 26 0 30Q-26 26 -22 12Z', c, 4) + stroke('M-16 20Q0 26 16 20', tone(c, -0.3), 3),
  trunk: (c: string) =>
    piece('M-12 4Q0 -2 12 4Q16 30 10 48Q0 58 -8 50Q-2 28 -12 4Z', c, 4) +
    stroke('M-8 18H9M-6 28H10M-4 38H9', tone(c, -0.2), 3) +
    mirrored(piece('M16 18Q26 24 24 42Q14 36 12 22Z', '#FFF8EA', 2)),
  cat: (c: string) =>
    mirrored(piece(disc(9, 17, 11, 9), c, 2)) +
    piece('M-6 8Q0 5 6 8Q4 14 0 14Q-4 14 -6 8Z', '#E9786F', 2) +
    mirrored(stroke('M24 12L44 7M24 18L44 20', '#FFF8EA', 2.6)),
  tusks: (c: string) =>
    piece(disc(0, 16, 22, 15), c, 3) +
    mirrored(oval(7, 13, 3.4, 4.4, dark) + piece('M12 24Q16 36 10 46Q4 36 6 25Z', '#FFF8EA', 2)),
  smile: (c: string) =>
    fill(disc(0, 16, 24, 14), c, 'opacity="0.7"') +
    mirrored(oval(4, 9, 2, 2.6, dark)) +
    stroke('M-18 17Q0 32 18 17', dark, 3.6),
  hook: (c: string) => piece('M-11 2Q0 -4 11 2Q12 18 2 34Q-2 26 -9 20Q-13 10 -11 2Z', c, 3),
};
const marks = {
  none: () => '',
  goggles: (c: string) => mirrored(piece(disc(17, -3, 19), c, 3)),
  blaze: (c: string) => fill('M-7 -40H7Q8 -10 0 8Q-8 -10 -7 -40Z', c),
  stripes: (c: string) =>
    fill('M-5 -40H5L0 -20Z', c) + mirrored(fill('M20 -39L10 -37L14 -22ZM43 -6L28 0L42 5ZM41 12L28 13L37 22Z', c)),
  spots: (c: string) =>
    mirrored(
      each(
        [
          [30, -24, 7],
          [12, -30, 6],
          [36, 10, 7],
          [26, 24, 5],
        ],
        ([x, y, r]) => oval(x, y, r, r * 0.8, c),
      ),
    ),
  mask: (c: string) => mirrored(fill('M2 -12Q20 -24 42 -8Q40 12 18 12Q4 10 2 -12Z', c)),
  patch: (c: string) => fill('M0 -44H50V12Q22 14 6 -4Q-2 -20 0 -44Z', c),
  hood: (c: string) => fill('M-50 -50H50V0Q34 -18 0 -18Q-34 -18 -50 0Z', c),
  cheeks: (c: string) => mirrored(oval(30, 12, 11, 8, c)),
};
const eyes = mirrored(oval(17, -3, 5.4, 7, '#3E2A3A')) + each([-17, 17], (x) => oval(x - 1.8, -6, 2, 2.5, '#FFFFFF'));

/** An animal's face: its coat, and what tells it from others. */
export interface Animal {
  coat: string;
  head?: keyof typeof heads;
  ears: keyof typeof ears;
  horns?: keyof typeof horns | keyof typeof more;
  muzzle: keyof typeof muzzles;
  /** Colour of muzzle or beak. */
  pale: string;
  marks?: keyof typeof marks;
  mark?: string;
  mane?: boolean;
}
export function totem({
  coat,
  head = 'round',
  horns: horn = 'none',
  marks: sign = 'none',
  mark = dark,
  ...animal
}: Animal): string {
  const behind = (animal.mane ? mane : '') + mirrored(ears[animal.ears](coat, mix(coat, '#F7A9A0', 0.55)));
  const face = piece(heads[head], coat, 5) + inside(heads[head], marks[sign](mark));
  return behind + face + muzzles[animal.muzzle](animal.pale) + eyes + { ...horns, ...more }[horn];
}

// ---- flags: a round field with a hanging end; white pictures in the game, tinted by the player's colour ----
export const flags = {
  tails: 'M-52 0Q-52 -56 0 -56Q52 -56 52 0V96L26 76L0 96L-26 76L-52 96Z',
  point: 'M-52 0Q-52 -56 0 -56Q52 -56 52 0V70L0 104L-52 70Z',
  shield: 'M-52 0Q-52 -56 0 -56Q52 -56 52 0V62Q44 92 0 100Q-44 92 -52 62Z',
  straight: 'M-52 0Q-52 -56 0 -56Q52 -56 52 0V94H-52Z',
  fork: 'M-52 0Q-52 -56 0 -56Q52 -56 52 0V102L34 82L17 100L0 82L-17 100L-34 82L-52 102Z',
  round: 'M-52 0Q-52 -56 0 -56Q52 -56 52 0V48A52 52 0 0 1 -52 48Z',
  waves: 'M-52 0Q-52 -56 0 -56Q52 -56 52 0V86Q39 104 26 86Q13 104 0 86Q-13 104 -26 86Q-39 104 -52 86Z',
  wings: 'M-52 0Q-52 -56 0 -56Q52 -56 52 0L70 96L30 78L0 102L-30 78L-70 96Z',
  leaf: 'M-52 0Q-52 -56 0 -56Q52 -56 52 0Q64 56 0 108Q-64 56 -52 0Z',
};
export type FlagCut = keyof typeof flags;
export function flag(cut: FlagCut, colour: string): string {
  const outline = flags[cut];
  const shadow = fill(outline, SHADE, 'opacity="0.2" transform="translate(3 5)"');
  const hem = stroke(outline, tone(colour, 0.5), 13, 'opacity="0.55"');
  const field = fill(disc(0, 0, 58), tone(colour, 0.3)) + fill('M-60 -60H20L-60 44Z', '#FFFFFF', 'opacity="0.14"');
  return shadow + piece(outline, colour, 5) + inside(outline, hem + field);
}

// ---- frames: rings around the field ----
function ring(colour: string, width = 13) {
  const hole = 64 - width;
  return piece(
    `${disc(0, 0, 64)}M${-hole} 0a${hole} ${hole} 0 1 0 ${hole * 2} 0a${hole} ${hole} 0 1 0 ${-hole * 2} 0Z`,
    colour,
  );
}
const studs = (count: number, size: number, colour: string, first = 0) =>
  times(count, (i) => `<g transform="rotate(${first + (i * 360) / count})">${oval(0, -57.5, size, size, colour)}</g>`);
const leaf = (i: number) =>
  `<g transform="rotate(${50 + i * 15})">${piece('M-2 -58Q14 -60 24 -76Q2 -80 -2 -58Z', i % 2 ? '#7CB94A' : '#93CC58', 3)}</g>`;
export const frames = {
  wood: () => ring('#C98553') + studs(4, 4, '#F6D9A8', 45),
  silver: () => ring('#C3CDDE') + studs(8, 3.4, '#7F8FA8'),
  gold: () =>
    ring(paint.gold) + studs(6, 4, '#FFEFB8', 30) + move(0, 58, piece('M0 -15L13 0L0 15L-13 0Z', paint.red, 3)),
  laurel: () => ring('#F2B845', 9) + mirrored(times(8, leaf)),
};
