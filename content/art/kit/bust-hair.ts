// Hair and beards for busts. Each function gets the hair's colour.

import { folds, type Headdress, piece } from './bust-shapes';
import { paint, tone } from './colour';
import { disc } from './shapes';
import { each, inside, mirrored, slab, stroke, times } from './svg';

const curl = (x: number, y: number, size: number, colour: string) => piece(disc(x, y, size), colour, 4);
const curls = (colour: string, list: readonly (readonly [x: number, y: number, size: number])[]) =>
  each(list, ([x, y, size], i) => curl(x, y, size, i % 2 ? colour : tone(colour, 0.05)));
/** A braid that hangs down beside the neck, with its ribbon. */
const braid = (c: string, length: number) =>
  piece(`M52 ${16 + length * 20}Q62 ${52 + length * 20} 72 ${16 + length * 20}Z`, c, 3) +
  times(length, (i) => piece(disc(62 + (i % 2 ? 2 : -2), 14 + i * 20, 14, 13), i % 2 ? c : tone(c, 0.06), 4)) +
  slab(51, 12 + length * 20, 22, 9, 4, paint.red);
const parted = (c: string) =>
  piece('M-59 20Q-66 -79 0 -80Q66 -79 59 20Q54 -28 0 -62Q-54 -28 -59 20Z', c) +
  mirrored(folds(c, 'M8 -66Q42 -50 52 -12', 0.2, 4));

export const hairs = {
  none: () => ({}),
  sides: (c: string) => ({ front: mirrored(piece('M44 -34Q62 -30 60 -4Q58 16 50 18Q46 -2 47 -16Z', c, 4)) }),
  /** Bald above, with locks that stand off: the result of much thinking. */
  tufts: (c: string) => ({
    front: mirrored(
      curls(c, [
        [52, -36, 10],
        [60, 18, 10],
        [64, -26, 14],
        [70, 2, 15],
        [60, -10, 15],
        [78, -14, 12],
      ]),
    ),
  }),
  short: (c: string) => ({
    front: piece('M-54 -6Q-60 -76 0 -77Q60 -76 54 -6Q48 -18 46 -32Q30 -36 16 -46Q-12 -28 -46 -32Q-48 -18 -54 -6Z', c),
  }),
  combed: (c: string) => ({
    front: piece(
      'M-53 -8Q-58 -75 0 -76Q58 -75 53 -8Q49 -20 46 -34Q38 -40 31 -33Q22 -42 12 -34' +
        'Q0 -44 -12 -34Q-22 -42 -31 -33Q-38 -40 -46 -34Q-49 -20 -53 -8Z',
      c,
    ),
  }),
  /** High at the temples. */
  receding: (c: string) => ({
    front:
      piece(
        'M-55 0Q-62 -78 0 -79Q62 -78 55 0Q49 -14 48 -28Q42 -56 22 -58Q0 -42 -22 -58Q-42 -56 -48 -28Q-49 -14 -55 0Z',
        c,
      ) + folds(c, 'M-8 -70Q-2 -62 0 -54M12 -71Q12 -64 8 -58', -0.14, 4),
  }),
  curly: (c: string) => ({
    back: piece(disc(0, -30, 58, 50), tone(c, -0.08)),
    front: curls(c, [
      ...([
        [-56, -4, 11],
        [56, -4, 11],
        [-58, -24, 14],
        [58, -24, 14],
        [-52, -46, 16],
        [52, -46, 16],
      ] as const),
      ...([
        [-36, -66, 18],
        [36, -66, 18],
        [-13, -77, 18],
        [14, -77, 18],
      ] as const),
      ...([
        [-38, -42, 12],
        [38, -42, 12],
        [-20, -51, 14],
        [20, -51, 14],
        [0, -55, 14],
      ] as const),
    ]),
  }),
  long: (c: string) => ({
    fall: piece(
      'M-58 -20Q-64 -82 0 -82Q64 -82 58 -20Q70 40 66 104Q30 124 0 118Q-30 124 -66 104Q-70 40 -58 -20Z',
      tone(c, -0.08),
    ),
    front:
      piece('M-61 26Q-66 -79 0 -80Q66 -79 61 26Q54 -30 0 -60Q-54 -30 -61 26Z', c) +
      mirrored(folds(c, 'M10 -66Q44 -50 52 -16', 0.2, 4)),
  }),
  wild: (c: string) => ({
    fall:
      piece(
        'M-50 -50Q-92 -38 -78 -4Q-104 14 -86 42Q-110 66 -88 92Q-100 122 -66 124Q-40 132 0 118' +
          'Q40 132 66 124Q100 122 88 92Q110 66 86 42Q104 14 78 -4Q92 -38 50 -50Z',
        tone(c, -0.08),
      ) + mirrored(folds(c, 'M64 -20Q84 10 68 40Q88 66 70 104', 0.2, 4)),
    front:
      piece('M-62 20Q-78 -78 -8 -84Q70 -88 62 20Q54 -24 18 -54Q-40 -44 -62 20Z', c) +
      folds(c, 'M20 -68Q48 -52 54 -20M-14 -70Q-48 -58 -56 -20', 0.22, 4),
  }),
  /** Parted, in loose waves to the shoulders, with a knot behind. */
  waves: (c: string) => ({
    back: curl(8, -88, 24, tone(c, -0.04)),
    fall: piece(
      'M-58 -40Q-82 -20 -68 6Q-88 30 -70 54Q-84 82 -56 96L-30 60H30L56 96Q84 82 70 54Q88 30 68 6Q82 -20 58 -40Z',
      tone(c, -0.08),
    ),
    front:
      piece(
        'M-60 30Q-78 0 -64 -30Q-58 -84 8 -84Q62 -84 64 -30Q78 0 60 30Q62 0 48 -20Q22 -30 12 -62Q-8 -30 -44 -24Q-62 0 -60 30Z',
        c,
      ) + folds(c, 'M-2 -72Q-20 -46 -50 -34M24 -70Q32 -44 56 -32', 0.2, 4),
  }),
  /** Cut straight, with a fringe and gold at the ends. */
  bob(c: string) {
    const side = 'M60 -40Q74 0 74 66Q60 72 46 66Q54 0 46 -22Z';
    return {
      fall: piece('M-66 -30Q-70 -86 0 -86Q70 -86 66 -30L74 62Q0 74 -74 62Z', tone(c, -0.08)),
      front:
        piece('M-62 -10Q-68 -86 0 -87Q68 -86 62 -10L46 -22Q0 -34 -46 -22Z', c) +
        folds(c, 'M-30 -74V-34M-10 -78V-36M10 -78V-36M30 -74V-34', 0.16, 4) +
        mirrored(
          piece(side, c) + inside(side, slab(40, 44, 40, 7, 0, paint.gold) + slab(40, 56, 40, 7, 0, paint.gold)),
        ),
    };
  },
  updo: (c: string) => ({
    back:
      curl(0, -86, 30, tone(c, -0.04)) +
      mirrored(curl(26, -74, 22, tone(c, -0.04))) +
      mirrored(stroke('M50 6Q62 26 54 48', c, 11)),
    front: piece('M-55 0Q-62 -78 0 -78Q62 -78 55 0Q48 -34 0 -54Q-48 -34 -55 0Z', c),
  }),
  /** Fine and full, pinned up in a hurry. */
  cloud: (c: string) => ({
    back: curls(tone(c, -0.05), [
      [0, -104, 20],
      [-58, -30, 19],
      [58, -30, 19],
      [-50, -58, 25],
      [50, -58, 25],
    ]),
    front:
      piece(
        'M-56 4Q-84 -36 -58 -66Q-46 -96 -14 -92Q4 -104 24 -92Q52 -92 60 -64Q82 -34 56 4Q54 -26 40 -36Q18 -30 2 -48Q-20 -26 -42 -34Q-54 -24 -56 4Z',
        c,
      ) + folds(c, 'M-4 -60Q-30 -44 -50 -46M8 -62Q24 -46 50 -48M-30 -82Q-14 -90 0 -76M16 -82Q32 -86 42 -74', 0.18, 4),
  }),
  /** Parted in the middle, with ringlets over the ears and a plaited crown. */
  ringlets: (c: string) => ({
    back: curls(c, [
      [0, -92, 21],
      [-20, -84, 17],
      [20, -84, 17],
    ]),
    front:
      piece('M-57 6Q-66 -80 0 -81Q66 -80 57 6Q56 -22 40 -32Q16 -40 0 -66Q-16 -40 -40 -32Q-56 -22 -57 6Z', c) +
      mirrored(
        folds(c, 'M8 -72Q40 -62 50 -26', 0.2, 4) +
          each(
            [
              [60, 8],
              [64, 26],
              [62, 44],
              [64, 61],
            ],
            ([x, y], i) => piece(disc(x, y, 13 - i, 11), i % 2 ? c : tone(c, 0.06), 4),
          ),
      ),
  }),
  /** Smooth over the ears, a tall loop above. */
  loop: (c: string) => ({
    back:
      stroke('M-16 -76Q-34 -128 0 -130Q34 -128 16 -76', tone(c, -0.1), 21) +
      stroke('M-16 -76Q-32 -126 0 -128Q32 -126 16 -76', tone(c, 0.06), 13) +
      piece('M-58 -10Q-64 60 -30 66H30Q64 60 58 -10Z', tone(c, -0.08)),
    front:
      piece('M-58 34Q-68 -79 0 -80Q68 -79 58 34Q46 20 48 -8Q36 -42 0 -60Q-36 -42 -48 -8Q-46 20 -58 34Z', c) +
      mirrored(folds(c, 'M8 -68Q42 -54 52 -10', 0.2, 4)),
  }),
  braids: (c: string) => ({ body: mirrored(braid(c, 6)), front: parted(c) }),
  /** One thick braid over the shoulder. */
  plait: (c: string) => ({
    body: `<g transform="translate(6 0) scale(-1.12 1.06)">${braid(c, 6)}</g>`,
    front: parted(c),
  }),
  /** Tied back with a ribbon; the tail lies over one shoulder. */
  ponytail: (c: string) => ({
    back: piece('M-44 30Q-78 46 -74 96Q-68 120 -56 110Q-56 76 -30 56Z', c, 4),
    front: piece('M-55 4Q-62 -77 0 -78Q62 -77 55 4Q50 -20 44 -34Q20 -50 -6 -52Q-34 -46 -46 -30Q-50 -16 -55 4Z', c),
  }),
  /** Curls that look out from under a cloth. */
  fringe: (c: string) => ({
    front:
      curls(c, [
        [-47, -30, 13],
        [47, -30, 13],
        [-31, -43, 14],
        [31, -43, 14],
        [-11, -49, 14],
        [11, -49, 14],
      ]) + mirrored(stroke('M52 -10Q64 16 56 40', c, 10)),
  }),
} satisfies Record<string, (colour: string) => Headdress>;

/** Where a beard begins, from ear to ear below the cheeks; the chin's outline follows. */
const CHEEKS = 'M-51 0Q-44 30 -28 22Q-12 14 0 20Q12 14 28 22Q44 30 51 0';
const moustache = (c: string) => piece('M0 21Q-12 14 -29 27Q-14 36 0 28Q14 36 29 27Q12 14 0 21Z', tone(c, 0.06), 3);
const bearded = (c: string, chin: string) => piece(CHEEKS + chin, c) + moustache(c);
export const beards = {
  none: () => '',
  moustache,
  short: (c: string) => bearded(c, 'Q54 44 34 60Q16 74 0 74Q-16 74 -34 60Q-54 44 -51 0Z'),
  pointed: (c: string) =>
    bearded(c, 'Q54 46 30 68Q12 100 0 102Q-12 100 -30 68Q-54 46 -51 0Z') + folds(c, 'M-8 62Q-6 76 0 88', -0.16, 4),
  full: (c: string): string =>
    bearded(c, 'Q60 50 42 78Q22 104 0 106Q-22 104 -42 78Q-60 50 -51 0Z') +
    folds(c, 'M-18 62Q-14 80 -6 90M18 62Q16 78 10 88', -0.16, 4),
  forked: (c: string) =>
    bearded(c, 'Q60 46 44 76Q34 108 18 112Q6 104 0 84Q-6 104 -18 112Q-34 108 -44 76Q-60 46 -51 0Z') +
    folds(c, 'M-22 60Q-22 82 -17 96M22 60Q22 82 17 96', -0.16, 4),
  curly: (c: string) =>
    curls(c, [
      [-46, 30, 13],
      [46, 30, 13],
      [-37, 51, 14],
      [37, 51, 14],
      [-20, 67, 15],
      [20, 67, 15],
      [0, 73, 15],
    ]) + bearded(c, 'Q52 40 34 54Q16 64 0 64Q-16 64 -34 54Q-52 40 -51 0Z'),
  /** In rows of curls, cut straight: the pride of a king. */
  rows: (c: string) =>
    bearded(c, 'Q58 50 48 112Q0 128 -48 112Q-58 50 -51 0Z') +
    each([56, 76, 96], (y) => folds(c, `M-40 ${y}q7 9 14 0t14 0t14 0t14 0t14 0t10 0`, 0.24, 4.5)),
  long: (c: string) =>
    piece('M-40 30Q-24 18 0 22Q24 18 40 30Q40 66 26 100Q14 138 0 150Q-14 138 -26 100Q-40 66 -40 30Z', c) +
    folds(c, 'M-12 60Q-10 96 -2 126M12 60Q12 90 6 112', -0.14, 4) +
    piece('M0 21Q-16 14 -34 32Q-42 56 -36 72Q-26 44 0 29Q26 44 36 72Q42 56 34 32Q16 14 0 21Z', tone(c, 0.08), 3),
  /** A thin one on lip and chin. */
  wisps: (c: string) =>
    mirrored(stroke('M3 24Q22 22 30 44Q32 54 30 62', c, 5.5)) +
    piece('M-9 46Q0 42 9 46Q10 74 0 98Q-10 74 -9 46Z', c, 3),
  braided: (c: string): string =>
    beards.full(c) +
    mirrored(piece('M12 84Q26 92 20 128Q12 134 6 126Q4 100 12 84Z', c, 3) + slab(6, 116, 16, 8, 3, paint.gold)),
};
