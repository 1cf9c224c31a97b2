// Hair and beards for busts. Each function gets the hair's colour.
// Hair returns { back, front }: what lies behind the head and what falls over the face. A beard is drawn on the face.

import { paint, tone } from './colour';
import { disc } from './shapes';
import { mirrored, plump, slab, stroke } from './svg';

const lock = (d: string, colour: string, rim = 6) => plump(d, colour, { rim, light: 0.24, dark: 0.2, reach: 420 });
const curl = (x: number, y: number, size: number, colour: string) => lock(disc(x, y, size), colour, 4);
const strand = (d: string, colour: string, light: number) => stroke(d, tone(colour, light), 4);

export const hairs = {
  none: () => ({}),
  sides: (c: string) => ({ front: mirrored(lock('M44 -34Q62 -30 60 -4Q58 16 50 18Q46 -2 47 -16Z', c, 4)) }),
  short: (c: string) => ({
    front: lock('M-54 -6Q-60 -76 0 -77Q60 -76 54 -6Q48 -18 46 -32Q30 -36 16 -46Q-12 -28 -46 -32Q-48 -18 -54 -6Z', c),
  }),
  combed: (c: string) => ({
    front: lock(
      'M-53 -8Q-58 -75 0 -76Q58 -75 53 -8Q49 -20 46 -34Q38 -40 31 -33Q22 -42 12 -34' +
        'Q0 -44 -12 -34Q-22 -42 -31 -33Q-38 -40 -46 -34Q-49 -20 -53 -8Z',
      c,
    ),
  }),
  long: (c: string) => ({
    back: lock(
      'M-58 -20Q-64 -82 0 -82Q64 -82 58 -20Q70 40 66 104Q30 124 0 118Q-30 124 -66 104Q-70 40 -58 -20Z',
      tone(c, -0.08),
    ),
    front:
      lock('M-61 26Q-66 -79 0 -80Q66 -79 61 26Q54 -30 0 -60Q-54 -30 -61 26Z', c) +
      mirrored(strand('M10 -66Q44 -50 52 -16', c, 0.2)),
  }),
  wild: (c: string) => ({
    back:
      lock(
        'M-50 -50Q-92 -38 -78 -4Q-104 14 -86 42Q-110 66 -88 92Q-100 122 -66 124Q-40 132 0 118' +
          'Q40 132 66 124Q100 122 88 92Q110 66 86 42Q104 14 78 -4Q92 -38 50 -50Z',
        tone(c, -0.08),
      ) + mirrored(strand('M64 -20Q84 10 68 40Q88 66 70 104', c, 0.2)),
    front:
      lock('M-62 20Q-78 -78 -8 -84Q70 -88 62 20Q54 -24 18 -54Q-40 -44 -62 20Z', c) +
      strand('M20 -68Q48 -52 54 -20M-14 -70Q-48 -58 -56 -20', c, 0.22),
  }),
  updo: (c: string) => ({
    back:
      curl(0, -86, 30, tone(c, -0.04)) +
      mirrored(curl(26, -74, 22, tone(c, -0.04))) +
      mirrored(stroke('M50 6Q62 26 54 48', c, 11)),
    front: lock('M-55 0Q-62 -78 0 -78Q62 -78 55 0Q48 -34 0 -54Q-48 -34 -55 0Z', c),
  }),
  topknot: (c: string) => ({
    back: curl(0, -88, 17, c),
    front:
      lock('M-53 -8Q-58 -76 0 -78Q58 -76 53 -8Q46 -44 0 -52Q-46 -44 -53 -8Z', c) + slab(-14, -81, 28, 9, 4, paint.red),
  }),
} satisfies Record<string, (colour: string) => { back?: string; front?: string }>;

const moustache = (c: string) => lock('M0 21Q-12 14 -29 27Q-14 36 0 28Q14 36 29 27Q12 14 0 21Z', tone(c, 0.06), 3);
export const beards = {
  none: () => '',
  moustache,
  short: (c: string) =>
    lock(
      'M-51 2Q-44 28 -28 22Q-12 14 0 20Q12 14 28 22Q44 28 51 2Q54 44 34 60Q16 74 0 74Q-16 74 -34 60Q-54 44 -51 2Z',
      c,
    ) + moustache(c),
  full: (c: string): string =>
    lock(
      'M-51 0Q-44 30 -28 22Q-12 14 0 20Q12 14 28 22Q44 30 51 0Q60 50 42 78Q22 104 0 106Q-22 104 -42 78Q-60 50 -51 0Z',
      c,
    ) +
    moustache(c) +
    strand('M-18 62Q-14 80 -6 90M18 62Q16 78 10 88', c, -0.16),
  long: (c: string) =>
    lock('M-40 30Q-24 18 0 22Q24 18 40 30Q40 66 26 100Q14 138 0 150Q-14 138 -26 100Q-40 66 -40 30Z', c) +
    strand('M-12 60Q-10 96 -2 126M12 60Q12 90 6 112', c, -0.14) +
    lock('M0 21Q-16 14 -34 32Q-42 56 -36 72Q-26 44 0 29Q26 44 36 72Q42 56 34 32Q16 14 0 21Z', tone(c, 0.08), 3),
  braided: (c: string): string =>
    beards.full(c) +
    mirrored(lock('M12 84Q26 92 20 128Q12 134 6 126Q4 100 12 84Z', c, 3) + slab(6, 116, 16, 8, 3, paint.gold)),
};
