// Clothes and headdresses for busts. Each function gets its main colour and its trimming (clothes also the skin).
// A headdress returns { back, body, front }: behind the head, over the clothes, over the hair.
import { paint, tone } from './colour';
import { disc } from './shapes';
import { each, fill, inside, mirrored, move, oval, plump, slab, stroke, times } from './svg';

const piece = (d: string, colour: string, rim = 6) => plump(d, colour, { rim, light: 0.24, dark: 0.2, reach: 420 });
const gem = (x: number, y: number, size: number, colour: string) => piece(disc(x, y, size), colour, 3);

// ---- clothes ----
const SHOULDERS = 'M-122 190Q-122 112 -66 94Q-32 84 -22 70H22Q32 84 66 94Q122 112 122 190Z';
const torso = (colour: string) => piece(SHOULDERS, colour, 8);
const worn = (...art: string[]) => inside(SHOULDERS, art.join(''));
const folds = (colour: string, d: string) => stroke(d, tone(colour, -0.16), 5);
const neckline = (colour: string, width: number) => stroke('M-44 82Q0 122 44 82', colour, width);
/** The two edges of a wrapped robe; the left one lies on top. */
const UNDER_EDGE = 'M44 72Q32 94 16 110';
const UPPER_EDGE = 'M-44 72Q-19 114 64 198';

export type Garment = (colour: string, trim: string, skin: string) => string;
export const clothes = {
  tunic: (c: string, trim: string) => torso(c) + neckline(trim, 10),
  toga: (c: string, trim: string) =>
    torso(c) +
    worn(
      piece('M-130 70L-40 78Q0 120 96 190L-130 200Z', tone(c, 0.2)),
      stroke('M-40 78Q0 122 96 192', trim, 10),
      folds(c, 'M-66 92Q-40 140 10 190M-96 104Q-80 150 -50 190'),
    ),
  crossed: (c: string, trim: string) =>
    torso(c) +
    worn(
      stroke(UNDER_EDGE, trim, 21),
      stroke(UPPER_EDGE, trim, 21),
      stroke('M-30 80Q-4 120 68 196', tone(trim, 0.25), 4),
      folds(c, 'M-92 118Q-84 150 -88 190M92 118Q84 150 88 190'),
    ),
  layers(c: string, trim: string) {
    // several robes, each a little inside the other
    const hems = [
      [48, c],
      [32, trim],
      [18, '#FFF6E6'],
      [5, tone(c, -0.25)],
    ] as const;
    const edge = (d: string) => hems.map(([width, colour]) => stroke(d, colour, width)).join('');
    return (
      torso(c) + worn(edge(UNDER_EDGE), edge(UPPER_EDGE), folds(c, 'M-92 118Q-84 150 -88 190M-60 112Q-40 150 -36 190'))
    );
  },
  collar(c: string, trim: string, skin: string) {
    // broad collar of beads on bare shoulders
    const rings = (
      [
        [96, c],
        [78, trim],
        [66, paint.red],
        [56, c],
        [40, trim],
      ] as const
    ).map(([size, colour]) => fill(disc(0, 72, size, size * 0.92), colour));
    const bead = (angle: number) => oval(Math.cos(angle) * 87, 72 + Math.sin(angle) * 80, 5, 5, '#FFF0B8');
    return (
      torso(skin) +
      worn(
        ...rings,
        times(13, (i) => bead(0.2 + i * 0.23)),
        fill(disc(0, 66, 27, 25), tone(skin, -0.06)),
      )
    );
  },
  armour: (c: string, trim: string) =>
    torso('#C9A05C') +
    worn(
      stroke('M-40 96Q0 132 40 96M-34 150Q0 160 34 150', tone('#C9A05C', -0.28), 5),
      mirrored(piece('M40 80Q130 92 130 200H92Q92 130 40 80Z', c)),
      neckline(trim, 9),
    ) +
    mirrored(gem(56, 100, 11, paint.gold)),
  cloak: (c: string, trim: string) =>
    torso(tone(trim, -0.1)) +
    worn(
      mirrored(piece('M20 74Q130 84 130 200H58Q58 130 20 96Z', c)),
      folds(c, 'M88 112Q98 150 94 190M-88 112Q-98 150 -94 190'),
    ) +
    gem(0, 102, 13, paint.gold),
  fur: (c: string, trim: string) =>
    torso(c) +
    mirrored(gem(84, 110, 22, trim) + gem(58, 98, 23, trim) + gem(34, 92, 20, trim)) +
    stroke('M-30 104Q0 128 30 104', paint.gold, 6),
  coat: (c: string, trim: string) =>
    torso(c) +
    worn(
      fill('M-24 72H24L18 200H-18Z', trim),
      each([112, 136, 160], (y) => oval(0, y, 5.5, 5.5, paint.gold)),
      stroke('M-30 76L-18 200M30 76L18 200', tone(c, -0.2), 5),
    ),
} satisfies Record<string, Garment>;

// ---- headdresses ----
const BROW = 'M-52 -32Q0 -52 52 -32';
/** What lies behind the head, over the clothes, over the hair. */
export interface Headdress {
  back?: string;
  body?: string;
  front?: string;
}
export const hats = {
  none: () => ({}),
  band: (c: string, trim: string) => ({ front: stroke(BROW, c, 10) + gem(0, -44, 8, trim) }),
  nemes(c: string, trim: string) {
    // striped cloth: a dome, two wings behind and two ends over the chest
    const stripes = times(24, (i) => slab(-100, -96 + i * 17, 200, 7, 0, trim, 'opacity="0.85"'));
    const striped = (d: string) => piece(d, c, 5) + inside(d, stripes);
    const snake = piece('M-7 -44Q-12 -66 0 -72Q12 -66 7 -44Z', paint.gold, 3) + oval(0, -62, 3, 3, paint.red);
    return {
      back: mirrored(striped('M46 -44Q78 -20 92 60Q70 74 52 66Q54 10 46 -44Z')),
      body: mirrored(striped('M50 40Q62 60 58 132Q44 138 30 132Q34 80 30 62Z')),
      front:
        striped('M-58 -18Q-66 -92 0 -92Q66 -92 58 -18Q50 -38 0 -44Q-50 -38 -58 -18Z') +
        stroke('M-57 -22Q-50 -40 0 -46Q50 -40 57 -22', paint.gold, 9) +
        snake,
    };
  },
  laurel(c: string) {
    const leaf = (i: number) =>
      move(
        54 - i * 11,
        -18 - i * 10 + i * i * 0.6,
        piece('M0 0Q14 -4 22 -22Q4 -22 0 0Z', i % 2 ? c : tone(c, 0.16), 3),
        `rotate(${-38 - i * 9})`,
      );
    return { front: mirrored(times(5, leaf)) };
  },
  crown: (c: string, trim: string) => ({
    front:
      piece('M-52 -34L-60 -84L-32 -64L0 -98L32 -64L60 -84L52 -34Q0 -52 -52 -34Z', c) +
      gem(0, -60, 8, trim) +
      mirrored(oval(30, -54, 5, 5, paint.teal)),
  }),
  turban: (c: string, trim: string) => ({
    front:
      piece('M-62 -20Q-76 -96 0 -100Q76 -96 62 -20Q40 -44 0 -46Q-40 -44 -62 -20Z', c, 8) +
      folds(c, 'M-60 -34Q-10 -58 40 -88M-62 -54Q-30 -76 6 -96M60 -34Q30 -54 6 -56') +
      gem(0, -58, 8, trim),
  }),
  cap: (c: string, trim: string) => ({
    // a scholar's cap with two stiff wings
    front:
      piece('M-50 -30Q-54 -96 0 -98Q54 -96 50 -30Q0 -48 -50 -30Z', c) +
      stroke('M-50 -34Q0 -52 50 -34', trim, 9) +
      mirrored(piece('M48 -54Q84 -62 100 -50Q90 -40 50 -42Z', c, 3)),
  }),
  plumes(c: string, trim: string) {
    // a fan of long feathers, the middle ones in front
    const plume = (i: number) =>
      piece('M-10 0Q-20 -66 0 -98Q20 -66 10 0Z', i % 2 ? c : tone(c, 0.22), 4) +
      oval(0, -72, 6, 12, i % 2 ? paint.gold : trim);
    const fan = each([-5, 5, -4, 4, -3, 3, -2, 2, -1, 1, 0], (i) => move(i * 6, -40, plume(i), `rotate(${i * 13})`));
    const brow =
      piece('M-58 -24Q-60 -72 0 -74Q60 -72 58 -24Q0 -46 -58 -24Z', paint.gold) +
      gem(0, -54, 9, paint.teal) +
      mirrored(gem(34, -46.5, 9, paint.teal));
    return { back: fan, front: brow };
  },
  beret: (c: string) => ({
    front:
      piece('M-58 -30Q-92 -66 -40 -92Q30 -112 72 -72Q84 -46 56 -34Q0 -56 -58 -30Z', c, 8) +
      stroke('M-54 -32Q0 -54 54 -34', tone(c, -0.22), 8),
  }),
  helmet: (c: string, trim: string) => ({
    front:
      piece('M-56 -22Q-62 -96 0 -100Q62 -96 56 -22Q0 -44 -56 -22Z', c, 8) +
      stroke('M0 -98V-40', trim, 11) +
      stroke('M-56 -26Q0 -48 56 -26', trim, 12) +
      mirrored(oval(30, -37, 3.4, 3.4, '#FFF0B8')),
  }),
  veil: (c: string, trim: string) => ({
    back: piece('M-66 -10Q-74 -94 0 -96Q74 -94 66 -10Q84 60 92 120H-92Q-84 60 -66 -10Z', tone(c, -0.06), 8),
    front:
      piece('M-60 30Q-74 -92 0 -94Q74 -92 60 30Q56 -36 0 -52Q-56 -36 -60 30Z', c) +
      stroke('M-47 -32Q0 -62 47 -32', trim, 7),
  }),
} satisfies Record<string, (colour: string, trim: string) => Headdress>;
