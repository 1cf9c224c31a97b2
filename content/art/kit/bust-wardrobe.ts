// Clothes for busts. Each function gets its main colour, its trimming and the skin.
import { folds, gem, piece } from './bust-shapes';
import { paint, tone } from './colour';
import { disc } from './shapes';
import { each, fill, inside, mirrored, oval, slab, stroke, times } from './svg';

const SHOULDERS = 'M-122 190Q-122 112 -66 94Q-32 84 -22 70H22Q32 84 66 94Q122 112 122 190Z';
const torso = (colour: string) => piece(SHOULDERS, colour, 8);
const worn = (...art: string[]) => inside(SHOULDERS, art.join(''));
const neckline = (colour: string, width: number) => stroke('M-44 82Q0 122 44 82', colour, width);
/** The two edges of a wrapped robe; the left one lies on top. */
const UNDER_EDGE = 'M44 72Q30 102 0 124';
const UPPER_EDGE = 'M-44 72Q-19 114 64 198';
const SLEEVES = 'M-92 118Q-84 150 -88 190M92 118Q84 150 88 190';
/** A string of beads on the chest. */
const beads = (colour: string, width: number, drop: number, count = 9) =>
  times(count, (i) => {
    const across = (i / (count - 1)) * 2 - 1;
    return gem(across * width, 84 + drop * (1 - across * across), 6, colour);
  });
const NECK = 'M-23 44Q0 58 23 44V80Q0 98 -23 80Z';

export interface Garment {
  body: string;
  /** Lies on the neck, under the chin. */
  over?: string;
  /** The colour of the arms, where it is not that of the cloth. */
  arms?: string;
  /** Ends above the knees. */
  isShort?: boolean;
}
type Tailor = (colour: string, trim: string, skin: string) => Garment;

export const clothes = {
  tunic: (c, trim) => ({
    isShort: true,
    body: torso(c) + neckline(trim, 10),
  }),

  // ---- wrapped ----
  toga: (c, trim) => ({
    body:
      torso(c) +
      worn(
        piece('M-130 70L-40 78Q0 120 96 190L-130 200Z', tone(c, 0.2)),
        stroke('M-40 78Q0 122 96 192', trim, 10),
        folds(c, 'M-66 92Q-40 140 10 190M-96 104Q-80 150 -50 190'),
      ),
  }),
  /** One shoulder stays free for work. */
  smock: (c, trim, skin) => ({
    isShort: true,
    arms: skin,
    body:
      torso(skin) +
      worn(
        piece('M-130 60L-36 76Q10 112 130 136V210H-130Z', c),
        stroke('M-36 76Q10 112 130 136', trim, 9),
        folds(c, 'M-60 96Q-50 140 -56 190M-24 104Q-8 140 -10 190'),
      ) +
      gem(-46, 86, 10, paint.bronze),
  }),
  /** Fine pleats, pinned on both shoulders. */
  chiton: (c, trim, skin) => ({
    arms: skin,
    body:
      torso(skin) +
      worn(
        piece('M-84 88Q-40 104 0 128Q40 104 84 88L132 130V210H-132V130Z', c),
        stroke('M-84 88Q-40 104 0 128Q40 104 84 88', trim, 8),
        folds(c, 'M-60 110Q-56 150 -60 190M-30 126V190M0 140V190M30 126V190M60 110Q56 150 60 190', -0.13, 4),
      ) +
      mirrored(gem(72, 94, 9, paint.gold)),
  }),
  crossed: (c, trim) => ({
    body:
      torso(c) +
      worn(
        stroke(UNDER_EDGE, trim, 21),
        stroke(UPPER_EDGE, trim, 21),
        stroke('M-30 80Q-4 120 68 196', tone(trim, 0.25), 4),
        folds(c, SLEEVES),
      ),
  }),
  layers(c, trim) {
    // several robes, each a little inside the other
    const hems = [
      [48, c],
      [32, trim],
      [18, '#FFF6E6'],
      [5, tone(c, -0.25)],
    ] as const;
    const edge = (d: string) => hems.map(([width, colour]) => stroke(d, colour, width)).join('');
    return {
      body: torso(c) + worn(edge(UNDER_EDGE), edge(UPPER_EDGE), folds(c, `${SLEEVES}M-60 112Q-40 150 -36 190`)),
    };
  },
  /** Many pieces sewn together, one shoulder free. */
  patched: (c, trim) => ({
    body:
      torso(trim) +
      worn(
        folds(trim, 'M60 96Q80 130 84 190M-30 84Q-20 110 0 128'),
        piece('M-130 60L-46 80Q10 118 100 200H-130Z', c),
        folds(
          c,
          'M-76 86Q-30 140 40 200M-106 96Q-70 150 -20 200M-80 140L-50 112M-40 168L-8 138M-100 176L-72 150',
          -0.22,
          4,
        ),
      ),
  }),

  // ---- Egypt and the south ----
  collar(c, trim, skin) {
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
    return {
      arms: skin,
      body:
        torso(skin) +
        worn(
          ...rings,
          times(13, (i) => bead(0.2 + i * 0.23)),
          fill(disc(0, 66, 27, 25), tone(skin, -0.06)),
        ),
    };
  },
  /** A spotted skin over linen. */
  pelt: (c, trim) => ({
    body:
      torso(c) +
      worn(
        piece('M-130 60L-40 76Q-10 130 70 200H-130Z', trim),
        each(
          [
            [-62, 108],
            [-92, 130],
            [-40, 132],
            [-68, 152],
            [-104, 166],
            [-14, 160],
            [-42, 180],
            [-78, 186],
            [16, 186],
          ],
          ([x, y]) => stroke(disc(x, y, 6, 5), tone(trim, -0.45), 4.5),
        ),
      ) +
      gem(-44, 84, 10, paint.gold),
  }),
  /** Deerskin with beads over the shoulders and fringes. */
  hide: (c, trim) => ({
    isShort: true,
    body:
      torso(c) +
      worn(
        stroke('M-112 126Q-60 110 -36 82M112 126Q60 110 36 82', trim, 16),
        stroke('M-112 126Q-60 110 -36 82M112 126Q60 110 36 82', paint.cream, 5, 'stroke-dasharray="1 10"'),
        folds(c, 'M-98 140V168M-84 136V166M-70 130V162M98 140V168M84 136V166M70 130V162', -0.22, 4),
      ) +
      beads('#4FB3C8', 34, 34) +
      beads(paint.cream, 24, 18, 7),
  }),

  // ---- armour and the north ----
  armour: (c, trim) => ({
    isShort: true,
    body:
      torso('#C9A05C') +
      worn(
        stroke('M-40 96Q0 132 40 96M-34 150Q0 160 34 150', tone('#C9A05C', -0.28), 5),
        mirrored(piece('M40 80Q130 92 130 200H92Q92 130 40 80Z', c)),
        neckline(trim, 9),
      ) +
      mirrored(gem(56, 100, 11, paint.gold)),
  }),
  /** Bands of linen glued hard, with straps over the shoulders. */
  cuirass: (c, trim, skin) => ({
    isShort: true,
    arms: skin,
    body:
      torso(skin) +
      worn(
        piece('M-76 96Q-30 120 0 120Q30 120 76 96L90 210H-90Z', c),
        mirrored(
          piece('M30 74L72 88L62 140L34 134Z', tone(c, 0.14), 4) + piece('M84 98Q126 104 128 168L92 160Z', trim, 5),
        ),
        stroke('M-84 164H84', trim, 10),
      ) +
      mirrored(gem(49, 124, 7, paint.gold)) +
      gem(0, 144, 11, paint.gold),
  }),
  cloak: (c, trim) => ({
    body:
      torso(tone(trim, -0.1)) +
      worn(
        mirrored(piece('M20 74Q130 84 130 200H58Q58 130 20 96Z', c)),
        folds(c, 'M88 112Q98 150 94 190M-88 112Q-98 150 -94 190'),
      ) +
      gem(0, 102, 13, paint.gold),
  }),
  /** A neck ring of twisted gold over a checked cloak. */
  torc: (c, trim) => ({
    body:
      torso(c) +
      worn(
        times(
          7,
          (i) =>
            slab(-130 + i * 42, 60, 9, 150, 0, trim, 'opacity="0.5"') +
            slab(-130, 84 + i * 34, 260, 8, 0, trim, 'opacity="0.5"'),
        ),
        piece('M-34 70H34Q22 120 0 130Q-22 120 -34 70Z', '#F3D9A8', 4),
      ),
    over: stroke('M-30 76Q-34 104 -10 106M30 76Q34 104 10 106', paint.gold, 12) + mirrored(gem(9, 106, 9, paint.gold)),
  }),
  furs: (c, trim) => ({
    isShort: true,
    body:
      torso(c) +
      mirrored(gem(84, 110, 22, trim) + gem(58, 98, 23, trim) + gem(34, 92, 20, trim)) +
      stroke('M-30 104Q0 128 30 104', paint.gold, 6),
  }),
  /** Straps with two round brooches and beads between them. */
  brooches: (c, trim) => ({
    arms: trim,
    body:
      torso(trim) +
      worn(
        piece('M-62 126Q0 138 62 126L96 210H-96Z', c),
        mirrored(stroke('M62 90L54 132', c, 14)),
        folds(trim, SLEEVES),
      ) +
      beads('#E8704E', 46, 56) +
      mirrored(gem(52, 130, 14, paint.bronze) + gem(52, 130, 6, paint.gold)),
  }),

  // ---- coats ----
  coat: (c, trim) => ({
    body:
      torso(c) +
      worn(
        fill('M-24 72H24L18 200H-18Z', trim),
        each([112, 136, 160], (y) => oval(0, y, 5.5, 5.5, paint.gold)),
        stroke('M-30 76L-18 200M30 76L18 200', tone(c, -0.2), 5),
      ),
  }),
  /** A long coat over a shirt that is crossed at the neck, with woven bands on the arms. */
  caftan: (c, trim) => ({
    body:
      torso(tone(trim, 0.3)) +
      worn(
        stroke('M30 72Q16 96 -2 112M-30 72Q-8 106 20 132', tone(trim, -0.05), 7),
        mirrored(piece('M34 66L130 60V210H14Q32 130 34 66Z', c)),
        mirrored(stroke('M36 78Q32 140 16 204', trim, 9)),
        fill('M-140 134L-88 146L-92 166L-140 154Z', trim),
        folds(c, 'M-90 114Q-84 150 -90 196'),
      ),
  }),
  /** Small gold plates on felt. */
  plates: (c, trim) => ({
    isShort: true,
    body:
      torso(c) +
      worn(
        stroke(UPPER_EDGE, trim, 15),
        each(
          [
            [-66, 116],
            [-92, 140],
            [-56, 150],
            [-86, 176],
            [62, 112],
            [88, 136],
            [52, 140],
            [92, 168],
            [-24, 172],
          ],
          ([x, y]) => gem(x, y, 7, paint.gold),
        ),
      ),
  }),
  /** With the sign of an office on the chest. */
  official: (c, trim) => ({
    body:
      torso(c) +
      worn(
        piece('M-34 120H34V200H-34Z', trim, 5),
        stroke('M-26 128H26V200M-26 128V200', paint.gold, 4),
        gem(0, 156, 13, paint.red),
        folds(c, SLEEVES),
      ),
    over: stroke('M-30 78Q0 104 30 78', '#FFF6E6', 12),
  }),
  /** Rows of chains and beads. */
  jewels: (c, trim) => ({
    body:
      torso(c) +
      worn(folds(c, SLEEVES), neckline(trim, 9)) +
      beads(trim, 60, 42, 13) +
      beads(paint.teal, 44, 22, 9) +
      gem(0, 140, 13, paint.red),
  }),

  // ---- Europe ----
  habit: (c, trim) => ({
    body: torso(c) + worn(piece('M-40 70H40L34 210H-34Z', tone(c, -0.14), 5), folds(c, SLEEVES)),
    over: piece('M-56 70Q0 40 56 70Q62 106 0 122Q-62 106 -56 70Z', trim, 5),
  }),
  /** Quilted, with a ruffle of white linen at the neck. */
  doublet: (c, trim) => ({
    isShort: true,
    body:
      torso(c) +
      worn(
        folds(
          c,
          'M-20 110L-70 200M-60 96L-110 180M20 110L70 200M60 96L110 180M-70 100L-20 190M70 100L20 190M-110 120L-66 200M110 120L66 200',
          0.16,
          4,
        ),
        stroke('M0 104V200', trim, 12),
        each([122, 144, 166], (y) => oval(0, y, 5, 5, paint.gold)),
      ),
    over: times(7, (i) => gem(-33 + i * 11, 84 + (i % 6 ? 7 : 0) + (i === 3 ? 3 : 0), 9, '#FFF8EA')),
  }),
  /** Wide at the neck, with a border of fine linen. */
  gown: (c, trim, skin) => ({
    body:
      torso(skin) +
      worn(
        piece('M-84 92Q-56 138 0 138Q56 138 84 92L140 110V210H-140V110Z', c),
        stroke('M-84 92Q-56 138 0 138Q56 138 84 92', trim, 13),
        folds(c, 'M-30 150Q-24 170 -26 200M30 150Q24 170 26 200M-96 126Q-88 150 -92 190M96 126Q88 150 92 190'),
      ),
  }),
  /** Buttoned up to the chin. */
  buttoned: (c, trim) => ({
    body: torso(c) + worn(folds(c, `${SLEEVES}M-28 110Q-16 150 -18 190M28 110Q16 150 18 190`, 0.2, 4)),
    over:
      piece(NECK, c, 4) +
      stroke('M-21 49Q0 62 21 49', trim, 6) +
      each([82, 104, 126, 148], (y) => oval(0, y, 4.5, 4.5, trim)),
  }),
  /** A sailor's jacket over a striped shirt, a scarf at the neck. */
  jacket: (c, trim) => ({
    isShort: true,
    body:
      torso(paint.cream) +
      worn(
        each([112, 130, 148, 166, 184], (y) => stroke(`M-40 ${y}H40`, paint.blue, 7)),
        mirrored(
          piece('M28 72L130 66V210H34Q42 140 28 72Z', c) + piece('M30 74L66 96L44 142Q38 104 30 74Z', tone(c, 0.14), 4),
        ),
        mirrored(gem(62, 164, 6, paint.gold)),
      ),
    over: piece('M-32 72Q0 94 32 72Q36 92 8 102L16 130Q2 126 0 110Q-4 126 -18 128L-8 102Q-36 92 -32 72Z', trim, 4),
  }),
} satisfies Record<string, Tailor>;
