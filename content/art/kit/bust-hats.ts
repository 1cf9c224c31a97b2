// What people of history wear on their heads. Each function gets its main colour and its trimming.
import { folds, gem, type Headdress, piece } from './bust-shapes';
import { paint, tone } from './colour';
import { disc, pill } from './shapes';
import { each, fill, inside, mirrored, move, oval, slab, stroke, times } from './svg';

type Hat = (colour: string, trim: string) => Headdress;

const BROW = 'M-52 -32Q0 -52 52 -32';
const brim = (colour: string, width: number, y = 0) => move(0, y, stroke(BROW, colour, width));
/** A cap that follows the head. */
const CAP = 'M-56 -22Q-62 -96 0 -100Q62 -96 56 -22Q0 -44 -56 -22Z';
/** Hair under a cloth that falls behind the shoulders. */
const VEIL = 'M-66 -10Q-74 -94 0 -96Q74 -94 66 -10Q82 50 84 116Q0 140 -84 116Q-82 50 -66 -10Z';
/** Frames the face; the inner edge runs the other way round and leaves it free. */
const AROUND_FACE =
  'M-64 0Q-66 -84 0 -86Q66 -84 64 0Q64 54 40 68Q0 86 -40 68Q-64 54 -64 0ZM-44 -4Q-46 28 -28 46Q0 62 28 46Q46 28 44 -4Q44 -46 0 -48Q-44 -46 -44 -4Z';
const snake = piece('M-7 -44Q-12 -66 0 -72Q12 -66 7 -44Z', paint.gold, 3) + oval(0, -62, 3, 3, paint.red);
const turned = (x: number, y: number, degrees: number, art: string, more = '') =>
  move(x, y, art, `rotate(${degrees}) ${more}`);

export const hats = {
  none: () => ({}),
  band: (c, trim) => ({ front: stroke(BROW, c, 10), brow: gem(0, -44, 8, trim) }),

  // ---- Egypt ----
  nemes(c, trim) {
    // striped cloth: a dome, wings behind the neck and two ends over the chest
    const stripes = times(24, (i) => slab(-100, -96 + i * 17, 200, 7, 0, trim, 'opacity="0.85"'));
    const striped = (d: string) => piece(d, c, 5) + inside(d, stripes);
    return {
      fall: striped('M-46 -44Q-78 -20 -92 60Q-70 74 -52 66H52Q70 74 92 60Q78 -20 46 -44Z'),
      body: mirrored(striped('M50 40Q62 60 58 132Q44 138 30 132Q34 80 30 62Z')),
      front:
        striped('M-58 -18Q-66 -92 0 -92Q66 -92 58 -18Q50 -38 0 -44Q-50 -38 -58 -18Z') +
        stroke('M-57 -22Q-50 -40 0 -46Q50 -40 57 -22', paint.gold, 9),
      brow: snake,
    };
  },
  /** The wings of a bird lie over the hair. */
  vulture: (c, trim) => ({
    front:
      mirrored(
        piece('M0 -92Q56 -92 68 -34Q74 0 70 20Q56 14 54 -14Q44 -44 0 -50Z', c) +
          folds(c, 'M30 -78Q54 -60 58 -26M14 -74Q40 -56 48 -36', -0.2, 4) +
          oval(62, 2, 5, 8, trim),
      ) + brim(tone(c, 0.2), 8),
    brow: snake,
  }),
  skullcap: (c, trim) => ({
    front:
      piece('M-56 2Q-64 -81 0 -83Q64 -81 56 2Q51 -26 40 -34Q0 -46 -40 -34Q-51 -26 -56 2Z', c, 8) +
      stroke('M-53 -12Q-50 -26 -38 -33Q0 -45 38 -33Q50 -26 53 -12', trim, 7),
  }),

  // ---- Greece and Rome ----
  laurel(c) {
    const leaf = (i: number) =>
      turned(
        54 - i * 11,
        -18 - i * 10 + i * i * 0.6,
        -38 - i * 9,
        piece('M0 0Q14 -4 22 -22Q4 -22 0 0Z', i % 2 ? c : tone(c, 0.16), 3),
      );
    return { front: mirrored(times(5, leaf)) };
  },
  /** A traveller's hat of felt: its brim dips over the brow. */
  sunhat: (c, trim) => ({
    back: piece(disc(0, -48, 94, 15), tone(c, -0.24)),
    front:
      piece('M-44 -58Q-44 -100 0 -102Q44 -100 44 -58Z', tone(c, 0.06), 8) +
      stroke('M-43 -66Q0 -80 43 -66', trim, 7) +
      piece(
        'M-96 -56Q-70 -66 -44 -60Q0 -72 44 -60Q70 -66 96 -56Q76 -38 50 -40Q26 -24 0 -22Q-26 -24 -50 -40Q-76 -38 -96 -56Z',
        c,
        6,
      ),
  }),
  /** A workman's cap, like half an egg. */
  egg: (c, trim) => ({
    front: piece('M-57 -26Q-54 -92 -16 -126Q0 -138 16 -126Q54 -92 57 -26Q0 -48 -57 -26Z', c, 8) + brim(trim, 9, 4),
  }),
  /** The hair in a cloth that is tied up behind. */
  snood: (c, trim) => ({
    front:
      piece('M-58 -36Q-78 -84 -44 -108Q0 -130 44 -108Q78 -84 58 -36Q30 -58 0 -60Q-30 -58 -58 -36Z', c, 8) +
      folds(c, 'M-44 -50Q-44 -84 -20 -112M0 -62V-116M44 -50Q44 -84 20 -112') +
      stroke('M-57 -38Q-30 -60 0 -62Q30 -60 57 -38', trim, 9),
  }),
  /** Bronze with cheek pieces, a fan of horsehair across it. */
  crested: (c, trim) => ({
    back: times(11, (i) =>
      turned(0, -62, -80 + i * 16, piece('M-12 -40L-16 -84Q0 -92 16 -84L12 -40Z', i % 2 ? trim : tone(trim, 0.12), 3)),
    ),
    front:
      piece(CAP, c, 8) +
      mirrored(piece('M47 -34Q64 -20 60 22Q52 46 36 44Q46 16 44 -12Z', c, 4)) +
      brim(tone(c, 0.25), 10, 5) +
      folds(c, 'M-34 -58Q-30 -76 -14 -80M34 -58Q30 -76 14 -80', 0.25, 4),
  }),
  /** The head and mane of a lion. */
  lion: (c, trim) => ({
    back: times(13, (i) => turned(0, -22, -132 + i * 22, piece('M-19 -60Q-22 -88 0 -98Q22 -88 19 -60Z', trim, 4))),
    front:
      mirrored(gem(46, -96, 16, c) + oval(46, -95, 8, 8, tone(c, -0.25))) +
      piece('M-58 -18Q-72 -106 0 -108Q72 -106 58 -18Q48 -42 0 -47Q-48 -42 -58 -18Z', c, 8),
    brow:
      piece('M-25 -46Q-30 -80 0 -82Q30 -80 25 -46Q0 -52 -25 -46Z', tone(c, 0.35), 4) +
      piece('M-11 -80Q0 -86 11 -80Q8 -68 0 -67Q-8 -68 -11 -80Z', '#5A3B47', 2) +
      mirrored(
        stroke('M26 -80Q36 -87 44 -78', '#5A3B47', 4.5) +
          each(
            [
              [13, -44],
              [28, -41],
              [42, -35],
            ],
            ([x, y]) => fill(`M${x - 5} ${y - 3}H${x + 5}L${x} ${y + 9}Z`, '#FFFFFF'),
          ),
      ),
  }),

  // ---- kings and queens ----
  crown: (c, trim) => ({
    front:
      piece('M-52 -34L-60 -84L-32 -64L0 -98L32 -64L60 -84L52 -34Q0 -52 -52 -34Z', c) +
      gem(0, -60, 8, trim) +
      mirrored(oval(30, -54, 5, 5, paint.teal)),
  }),
  /** A fan of long feathers, the middle ones in front. */
  plumes(c, trim) {
    const plume = (i: number) =>
      piece('M-10 0Q-20 -66 0 -98Q20 -66 10 0Z', i % 2 ? c : tone(c, 0.22), 4) +
      oval(0, -72, 6, 12, i % 2 ? paint.gold : trim);
    const fan = each([-5, 5, -4, 4, -3, 3, -2, 2, -1, 1, 0], (i) => turned(i * 6, -40, i * 13, plume(i)));
    const brow =
      piece('M-58 -24Q-60 -72 0 -74Q60 -72 58 -24Q0 -46 -58 -24Z', paint.gold) +
      gem(0, -54, 9, paint.teal) +
      mirrored(gem(34, -46.5, 9, paint.teal));
    return { back: fan, front: brow };
  },
  /** Fluted felt, wider above. */
  fluted: (c, trim) => ({
    front:
      piece('M-54 -28L-66 -116Q0 -134 66 -116L54 -28Q0 -50 -54 -28Z', c, 8) +
      each([-2, -1, 0, 1, 2], (i) =>
        folds(c, `M${i * 17} ${-52 + Math.abs(i) * 4}L${i * 21} ${-116 + Math.abs(i) * 2}`),
      ) +
      brim(trim, 15, -2) +
      each(
        [
          [-38, -39],
          [-13, -45],
          [13, -45],
          [38, -39],
        ],
        ([x, y]) => oval(x, y, 4, 4, paint.cream),
      ),
  }),
  /** A golden bird between loops of hair, with strings of beads beside the face. */
  phoenix: (c, trim) => ({
    back: mirrored(stroke('M18 -74Q30 -128 66 -122Q96 -108 76 -78Q62 -62 44 -60', '#3A2C3A', 21)),
    front:
      piece('M-56 -28Q-60 -60 -40 -72Q0 -88 40 -72Q60 -60 56 -28Q0 -54 -56 -28Z', c) +
      mirrored(piece('M0 -78Q22 -84 30 -116Q44 -92 34 -70Q20 -60 0 -66Z', tone(c, 0.14), 4)) +
      piece('M-10 -70Q-14 -112 0 -130Q14 -112 10 -70Z', c, 4) +
      gem(0, -68, 11, trim) +
      mirrored(
        gem(32, -56, 7, paint.teal) +
          stroke('M62 -40V34', tone(c, -0.1), 3) +
          each([-26, -8, 10, 30], (y, i) => gem(62, y, i === 3 ? 8 : 6, i % 2 ? c : trim)),
      ),
  }),
  /** Oasis jewels: a wound cloth over a wide band, a veil, and chains. */
  diadem: (c, trim) => ({
    fall: piece(VEIL, trim, 8),
    front:
      piece('M-62 -44Q-72 -98 0 -104Q72 -98 62 -44Q0 -78 -62 -44Z', trim, 8) +
      folds(trim, 'M-48 -56Q-44 -84 -22 -98M-16 -66Q-10 -88 12 -102M18 -66Q30 -80 44 -90') +
      piece('M-57 -22Q-60 -50 -50 -54Q0 -78 50 -54Q60 -50 57 -22Q0 -52 -57 -22Z', c) +
      gem(0, -53, 9, paint.red) +
      mirrored(
        gem(25, -48, 6, paint.teal) +
          gem(44, -38, 6, paint.red) +
          stroke('M54 -24Q66 6 54 34', c, 5) +
          gem(55, 36, 6, c),
      ),
  }),

  // ---- the steppe and the north ----
  /** Pointed felt with gold plates and flaps over the ears. */
  pointed: (c, trim) => ({
    front:
      mirrored(piece('M44 -38Q68 -20 66 34Q58 54 46 46Q52 8 44 -14Z', c, 4)) +
      piece(
        'M-58 -22Q-60 -80 -28 -116Q-10 -140 14 -160Q26 -166 26 -152Q20 -122 38 -92Q60 -60 58 -22Q0 -48 -58 -22Z',
        c,
        8,
      ) +
      brim(trim, 10, 6) +
      each(
        [
          [-26, -66],
          [0, -74],
          [26, -66],
          [-12, -98],
          [12, -98],
        ],
        ([x, y]) => piece(`M${x} ${y - 10}L${x + 8} ${y}L${x} ${y + 10}L${x - 8} ${y}Z`, trim, 2),
      ),
  }),
  helmet: (c, trim) => ({
    front:
      piece(CAP, c, 8) +
      stroke('M0 -98V-40', trim, 11) +
      stroke('M-56 -26Q0 -48 56 -26', trim, 12) +
      mirrored(oval(30, -37, 3.4, 3.4, '#FFF0B8')),
  }),
  /** A cloth with a woven hem, tied behind. */
  kerchief: (c, trim) => ({
    front:
      piece('M-61 4Q-70 -88 0 -90Q70 -88 61 4Q54 -26 0 -52Q-54 -26 -61 4Z', c, 8) +
      stroke('M-58 -4Q-46 -32 0 -54Q46 -32 58 -4', trim, 8),
  }),
  /** Silk with a brim of fur. */
  fur: (c, trim) => ({
    front:
      piece('M-50 -52Q-46 -116 0 -124Q46 -116 50 -52Z', c, 8) +
      folds(c, 'M0 -118V-60M-22 -110Q-32 -84 -34 -60M22 -110Q32 -84 34 -60') +
      gem(0, -124, 9, paint.gold) +
      each(
        [
          [-57, -34],
          [57, -34],
          [-42, -49],
          [42, -49],
          [-22, -57],
          [22, -57],
          [0, -60],
        ],
        ([x, y]) => gem(x, y, 19, trim),
      ),
  }),

  // ---- turbans ----
  turban: (c, trim) => ({
    front:
      piece('M-62 -20Q-76 -96 0 -100Q76 -96 62 -20Q40 -44 0 -46Q-40 -44 -62 -20Z', c, 8) +
      folds(c, 'M-60 -34Q-10 -58 40 -88M-62 -54Q-30 -76 6 -96M60 -34Q30 -54 6 -56'),
    brow: gem(0, -58, 8, trim),
  }),
  /** Wound under the chin too, against wind and sand. */
  desert: (c, trim) => ({
    body: piece('M-58 30Q-84 60 -74 98Q0 136 74 98Q84 60 58 30Q0 90 -58 30Z', c, 8) + folds(c, 'M-62 72Q0 112 62 72'),
    front:
      piece(
        'M-60 -14Q-88 -44 -66 -74Q-44 -106 0 -106Q44 -106 66 -74Q88 -44 60 -14Q40 -42 0 -46Q-40 -42 -60 -14Z',
        c,
        8,
      ) +
      folds(c, 'M-68 -40Q-20 -58 40 -94M-58 -74Q-30 -84 -4 -103M68 -44Q44 -62 14 -66') +
      mirrored(stroke('M58 -20Q64 20 58 52', c, 13)),
    brow: gem(0, -62, 8, trim),
  }),
  /** Wound around a tall cap. */
  tall: (c, trim) => ({
    front:
      piece('M-44 -60L-30 -146Q0 -158 30 -146L44 -60Z', trim, 8) +
      piece('M-60 -18Q-84 -48 -60 -72Q0 -98 60 -72Q84 -48 60 -18Q40 -42 0 -46Q-40 -42 -60 -18Z', c, 8) +
      folds(c, 'M-64 -38Q-20 -70 34 -76M-34 -50Q10 -70 62 -58'),
  }),
  /** Wound around a pointed cap, one end over the shoulder. */
  peaked: (c, trim) => ({
    body: piece('M46 -20Q74 30 66 122Q52 130 40 122Q48 40 34 0Z', tone(c, -0.06), 5),
    front:
      piece('M-34 -74Q-24 -118 0 -132Q24 -118 34 -74Z', trim, 6) +
      piece('M-62 -18Q-80 -60 -52 -82Q0 -104 52 -82Q80 -60 62 -18Q40 -44 0 -46Q-40 -44 -62 -18Z', c, 8) +
      folds(c, 'M-62 -36Q-30 -78 20 -92M62 -36Q30 -78 -20 -92'),
  }),
  /** Wide and round, from the cloth of many yards. */
  round: (c, trim) => ({
    front:
      piece('M-56 -22Q-106 -36 -94 -72Q-66 -112 0 -112Q66 -112 94 -72Q106 -36 56 -22Q0 -50 -56 -22Z', c, 8) +
      folds(c, 'M-88 -56Q-30 -60 18 -108M-80 -34Q0 -62 60 -102M-40 -36Q30 -60 90 -72') +
      piece(disc(0, -112, 17, 9), trim, 3),
  }),
  /** As high as a dome, in upright folds. */
  onion: (c, trim) => ({
    front:
      piece('M-21 -142H21L15 -161Q0 -168 -15 -161Z', trim, 4) +
      piece('M-54 -24Q-98 -62 -86 -108Q-62 -150 0 -152Q62 -150 86 -108Q98 -62 54 -24Q0 -48 -54 -24Z', c, 8) +
      folds(
        c,
        'M0 -48V-148M-24 -44Q-48 -86 -28 -145M24 -44Q48 -86 28 -145M-44 -34Q-82 -78 -56 -133M44 -34Q82 -78 56 -133',
        -0.13,
      ),
  }),

  // ---- China ----
  /** An official's cap with two stiff wings. */
  winged: (c, trim) => ({
    back: piece('M-40 -60Q-42 -120 0 -122Q42 -120 40 -60Z', tone(c, -0.1)),
    front:
      piece('M-54 -26Q-58 -92 0 -94Q58 -92 54 -26Q0 -46 -54 -26Z', c, 8) +
      brim(trim, 8, 4) +
      mirrored(piece('M50 -54Q84 -64 102 -52Q94 -38 50 -40Z', c, 3)),
  }),
  /** A cap that rises in a ridge, tied under the chin. */
  ridged: (c, trim) => ({
    front:
      piece('M-54 -28L-48 -70L-26 -124Q0 -132 26 -124L48 -70L54 -28Q0 -50 -54 -28Z', c, 8) +
      each([-1, 0, 1], (i) => stroke(`M${i * 24} -66L${i * 13} -122`, trim, 6)) +
      brim(trim, 8, 4) +
      mirrored(stroke('M54 -26Q60 30 34 58', trim, 4)),
  }),
  /** A cloth over the knot of hair, held by a pin. */
  wrapped: (c, trim) => ({
    front:
      piece('M-22 -78Q-30 -116 0 -118Q30 -116 22 -78Z', c) +
      stroke('M-42 -92L42 -98', trim, 7) +
      piece('M-55 -20Q-60 -80 0 -84Q60 -80 55 -20Q0 -46 -55 -20Z', c, 8) +
      brim(tone(c, -0.2), 9, 4),
  }),
  /** A comb, and small gold leaves that tremble at each step. */
  comb: (c, trim) => ({
    front:
      piece('M-30 -66Q-28 -92 0 -94Q28 -92 30 -66Q0 -80 -30 -66Z', c, 4) +
      gem(0, -79, 7, trim) +
      mirrored(
        gem(19, -75, 5, trim) +
          gem(52, -40, 9, c) +
          stroke('M56 -34V6', c, 3) +
          each([-18, -4, 10], (y) => gem(56, y, 5.5, y > 0 ? trim : c)),
      ),
  }),
  /** What a pilgrim carries: a frame full of scrolls with a roof of straw above his head. */
  bundle: (c, trim) => ({
    load:
      mirrored(stroke('M58 92V-100', tone(c, -0.3), 9)) +
      each([-70, -42, -14, 14, 42], (y, i) => {
        const paper = i % 2 ? trim : paint.cream;
        return piece(pill(-92, y, 184, 25, 9), paper, 5) + mirrored(stroke(`M70 ${y + 3}V${y + 22}`, '#C8704E', 5));
      }) +
      piece('M-104 -92Q-70 -158 0 -160Q70 -158 104 -92Q50 -112 0 -112Q-50 -112 -104 -92Z', c, 8) +
      folds(c, 'M-78 -108Q-50 -140 -24 -150M-28 -114Q-18 -138 -8 -152M28 -114Q18 -138 8 -152M78 -108Q50 -140 24 -150'),
  }),

  // ---- Europe ----
  veil: (c, trim) => ({
    fall: piece(VEIL, tone(c, -0.06), 8),
    front:
      piece('M-60 30Q-74 -92 0 -94Q74 -92 60 30Q56 -36 0 -52Q-56 -36 -60 30Z', c) +
      stroke('M-47 -32Q0 -62 47 -32', trim, 7),
  }),
  /** Linen around the face, a dark veil over it. */
  wimple: (c, trim) => ({
    fall: piece(VEIL, tone(trim, -0.1), 8),
    body: piece('M-54 0Q-58 92 0 100Q58 92 54 0Z', c, 5),
    front:
      piece(AROUND_FACE, c, 5) +
      piece('M-66 44Q-78 -100 0 -102Q78 -100 66 44Q60 30 58 0Q50 -62 0 -66Q-50 -62 -58 0Q-60 30 -66 44Z', trim, 8),
  }),
  /** A small child looks over the shoulder from its carrier. */
  cradle: (c, trim) => ({
    load: turned(
      -80,
      -16,
      -10,
      piece('M-34 110L-38 -20Q-36 -66 0 -68Q36 -66 38 -20L34 110Z', c, 6) +
        stroke('M-30 -22Q-28 -56 0 -58Q28 -56 30 -22', trim, 6) +
        piece(disc(0, -16, 23, 24), '#D99A6C', 4) +
        piece('M-23 -18Q-22 -42 0 -42Q22 -42 23 -18Q10 -34 0 -32Q-10 -34 -23 -18Z', '#3A2C3A', 3) +
        each([-8, 8], (x) => oval(x, -12, 2.8, 3.8, '#3E2A3A')) +
        stroke('M-4 -2Q0 1 4 -2', '#A2524A', 3) +
        stroke('M-32 22L30 44M32 22L-30 44', trim, 6),
      'scale(.8)',
    ),
  }),
  beret: (c) => ({
    front:
      piece('M-58 -30Q-92 -66 -40 -92Q30 -112 72 -72Q84 -46 56 -34Q0 -56 -58 -30Z', c, 8) +
      stroke('M-54 -32Q0 -54 54 -34', tone(c, -0.22), 8),
  }),
  /** Velvet with a turned-up brim and a feather. */
  bonnet: (c, trim) => ({
    back: turned(
      40,
      -70,
      58,
      piece('M-8 6Q-30 -50 4 -92Q34 -56 8 6Z', trim, 4) + stroke('M0 0Q-6 -50 4 -80', tone(trim, -0.2), 3),
    ),
    front:
      piece('M-58 -44Q-84 -92 -20 -104Q40 -110 66 -80Q76 -60 58 -44Z', c, 8) +
      piece('M-57 -22Q-84 -34 -74 -62Q0 -84 74 -62Q84 -34 57 -22Q0 -50 -57 -22Z', tone(c, 0.1)) +
      folds(c, 'M-30 -38L-34 -66M30 -38L34 -66', -0.2, 4) +
      gem(50, -50, 8, paint.gold),
  }),
  /** Of folded paper, with a candle to work by at night. */
  candle: (c, trim) => ({
    front:
      piece('M-70 -36L0 -112L70 -36Q0 -60 -70 -36Z', c, 6) +
      folds(c, 'M0 -108V-50', -0.14) +
      piece('M-62 -20L-72 -46Q0 -72 72 -46L62 -20Q0 -48 -62 -20Z', tone(c, 0.12), 4) +
      oval(0, -138, 25, 28, '#FFE08A', 'opacity="0.45"') +
      piece(pill(-9, -122, 18, 40, 5), trim, 3) +
      piece('M0 -160Q14 -140 9 -126Q0 -118 -9 -126Q-14 -140 0 -160Z', paint.fire, 2) +
      fill('M0 -146Q6 -136 4 -129Q0 -125 -4 -129Q-6 -136 0 -146Z', '#FFE08A'),
  }),
  /** Turned up on three sides. */
  tricorn: (c, trim) => ({
    front:
      piece('M-46 -60Q-44 -106 0 -108Q44 -106 46 -60Z', tone(c, -0.12)) +
      piece('M-62 -26Q-102 -42 -104 -74Q-46 -58 0 -92Q46 -58 104 -74Q102 -42 62 -26Q0 -52 -62 -26Z', c, 8) +
      stroke('M-102 -72Q-46 -57 0 -90Q46 -57 102 -72', trim, 6),
  }),
  /** Fresh flowers on one side. */
  flowers: (c, trim) => ({
    front: each(
      [
        [-52, -48, 13],
        [-38, -64, 15],
        [-20, -76, 12],
      ],
      ([x, y, size]) =>
        times(5, (i) =>
          oval(
            x + Math.cos(i * 1.257) * size * 0.62,
            y + Math.sin(i * 1.257) * size * 0.62,
            size * 0.55,
            size * 0.55,
            c,
          ),
        ) + gem(x, y, size * 0.4, trim),
    ),
  }),
} satisfies Record<string, Hat>;
