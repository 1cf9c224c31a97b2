// The player's sign, put together from four choices: a flag in a colour, a frame around it, and an animal's face as totem.
// Everything is drawn around (0, 0); an avatar is 150 wide and 170 high.
import { mix, paint, SHADE, tone } from './colour';
import { disc, pill } from './shapes';
import { each, fill, inside, mirrored, move, oval, plump, slab, stroke, times } from './svg';

/**
 * Builds the parts of an avatar as SVG text from tables of small drawings that are looked up by
 * name. The totem lays its chosen parts over one another from back to front; the flag and the
 * frames are made on their own, around the same centre, and nothing here joins the three. Parts
 * that come in pairs are drawn for the right side and mirrored for the left. The keys of the
 * tables are also the types of the choices, so a removed entry becomes a type error wherever it is
 * still chosen.
 */
const piece = (d: string, colour: string, rim = 4) => plump(d, colour, { rim, light: 0.28, dark: 0.2, reach: 320 });
/**
 * Noses and mouths use it, and so does a mark that is chosen without a colour.
 */
const dark = '#4A3544';

// ---- totems: head, ears, what grows on top, muzzle, marks, and what stands behind the head ----
const heads = {
  round: 'M-42 0Q-44 -38 0 -40Q44 -38 42 0Q40 36 0 38Q-40 36 -42 0Z',
  wedge: 'M-44 -14Q-36 -40 0 -38Q36 -40 44 -14Q34 16 12 38Q0 46 -12 38Q-34 16 -44 -14Z',
  long: 'M-34 -16Q-32 -40 0 -40Q32 -40 34 -16Q30 14 20 38Q0 52 -20 38Q-30 14 -34 -16Z',
  wide: 'M-48 4Q-50 -30 0 -32Q50 -30 48 4Q46 34 0 36Q-46 34 -48 4Z',
  drop: 'M-38 6Q-38 -32 0 -44Q38 -32 38 6Q36 38 0 40Q-36 38 -38 6Z',
  square: 'M-40 -20Q-38 -40 0 -40Q38 -40 40 -20L46 14Q46 40 0 42Q-46 40 -46 14Z',
};
/**
 * Draws the right ear only; totem mirrors it. The second colour is for the inside of the ear, and
 * kinds that show none leave it out.
 */
type Paired = (coat: string, inner: string) => string;
/**
 * Stands apart from the table because the brushes build on it too.
 */
const pointed: Paired = (c, inner) =>
  piece('M14 -32L40 -62Q48 -36 40 -12Z', c) + fill('M24 -33L38 -50Q42 -34 37 -22Z', inner);
/**
 * Ears are drawn before the face, so a root that begins inside the head's outline is hidden by it.
 * Inner shapes have to come after the outer one in each entry.
 */
const ears = {
  round: (c, inner) => piece(disc(32, -34, 16), c) + fill(disc(32, -33, 8), inner),
  sharp: pointed,
  leaf: (c, inner) =>
    piece('M28 -24Q48 -44 66 -32Q60 -10 34 -10Z', c) + fill('M38 -22Q50 -32 58 -28Q52 -16 40 -16Z', inner),
  tufts: (c) => piece('M10 -34Q26 -40 44 -58Q48 -32 38 -16Z', c),
  none: () => '',
  hare: (c, inner) =>
    piece('M8 -32Q6 -78 22 -82Q40 -76 30 -28Z', c) + fill('M15 -36Q14 -70 22 -73Q31 -68 25 -34Z', inner),
  sail: (c, inner) =>
    piece('M30 -30Q70 -50 74 -12Q72 26 40 20Q30 0 30 -30Z', c) +
    fill('M40 -24Q64 -36 65 -10Q62 14 44 12Q38 -4 40 -24Z', inner),
  // Its root lies behind the head, while the end hangs beside the cheek down to about y 28.
  flop: (c) => piece('M20 -36Q50 -44 56 -10Q58 22 46 28Q34 18 34 -8Z', tone(c, -0.12)),
  knobs: (c) => piece(disc(20, -38, 13), c),
  fins: (c) => piece('M36 -18Q62 -22 66 -4Q60 0 66 10Q58 20 36 14Z', c),
  /** As large as the face. */
  saucers: (c, inner) => piece(disc(42, -36, 27), c) + fill(disc(42, -35, 18), inner),
  furry: (c, inner) =>
    piece('M22 -36Q30 -58 46 -52Q60 -56 60 -42Q72 -36 64 -24Q68 -12 54 -10Q42 -2 30 -16Z', c) +
    fill(disc(46, -31, 11), inner),
  sides: (c, inner) => piece(disc(46, -4, 15), c) + fill(disc(47, -3, 9), inner),
  tall: (c, inner) => piece('M12 -30L52 -80Q66 -40 42 -8Z', c) + fill('M26 -34L50 -64Q56 -38 42 -22Z', inner),
  // The tuft comes second so that it sits over the tip of the ear.
  brushes: (c, inner) => pointed(c, inner) + piece('M32 -52L46 -78Q50 -62 44 -52Z', dark, 2),
  /** Skin between long fingers. */
  wings: (c, inner) =>
    piece('M24 -26Q52 -74 88 -56Q74 -42 84 -28Q68 -28 70 -10Q54 -16 40 -2Z', tone(c, -0.1)) +
    stroke('M34 -24L80 -52M36 -16L78 -28M38 -10L64 -14', inner, 3),
  feelers: (c) => stroke('M10 -34Q14 -58 30 -62', c, 5) + piece(disc(32, -63, 7.5), c, 2),
} satisfies Record<string, Paired>;

/**
 * x and y mark the foot of the horn, not its middle. At size 1 it rises 40 and its tip leans 2 to
 * the right.
 */
const cone = (x: number, y: number, size: number, colour: string) =>
  piece(
    `M${x - 8 * size} ${y}Q${x - 6 * size} ${y - 26 * size} ${x + 2 * size} ${y - 40 * size}Q${x + 10 * size} ${y - 24 * size} ${x + 9 * size} ${y}Z`,
    colour,
    4,
  );
/**
 * The art is drawn upright above the centre and turned around (0, 0): 9 copies stand 40 degrees
 * apart, beginning at the angle first.
 */
const around = (count: number, art: string, first = 0) =>
  times(count, (i) => `<g transform="rotate(${first + (i * 360) / count})">${art}</g>`);
/** On top of the head; some take the colour of the mark. */
const tops = {
  // Entries without a parameter have fixed colours: a colour chosen along with them changes
  // nothing.
  none: () => '',
  antlers: () => mirrored(stroke('M14 -34Q18 -60 34 -74M20 -52Q34 -54 46 -62M16 -44Q10 -60 14 -74', '#A9744E', 8)),
  // The second, thinner stroke is a light line along the upper curve of the horn.
  ram: () =>
    mirrored(
      stroke('M24 -30Q62 -54 66 -14Q64 14 44 10Q34 2 44 -8', '#CDA877', 14) +
        stroke('M28 -34Q60 -50 64 -16', '#EED6AC', 4),
    ),
  bull: () => mirrored(piece('M18 -32Q34 -34 42 -44Q46 -56 40 -66Q64 -54 54 -34Q42 -18 22 -18Z', '#F0E2CC', 4)),
  goat: () => mirrored(piece('M10 -34Q12 -62 30 -76Q26 -52 26 -32Z', '#CDB79A', 4)),
  stumps: (c) => mirrored(stroke('M14 -36V-56', '#E9BE6A', 8) + piece(disc(14, -60, 8), c, 3)),
  // The feathers turn around the middle of the head, not around their own feet. That spreads them
  // along its upper edge.
  crest: () =>
    each(
      [-24, 0, 24],
      (angle) => `<g transform="rotate(${angle})">${piece('M-8 -36Q-12 -62 0 -72Q12 -62 8 -36Z', '#F0644E', 3)}</g>`,
    ),
  // Six spikes 24 degrees apart, even on both sides of the middle.
  spikes: () =>
    each(
      [-60, -36, -12, 12, 36, 60],
      (angle) => `<g transform="rotate(${angle})">${piece('M-9 -34L0 -58L9 -34Z', '#8A6A5C', 3)}</g>`,
    ),
  horn: () => cone(0, -28, 1, '#FFE08A'),
  crown: () => piece('M-24 -34L-28 -58L-12 -46L0 -64L12 -46L28 -58L24 -34Z', paint.gold, 4),
  /** A mop of hair. */
  mop: (c) => piece('M-34 -26Q-30 -52 0 -50Q30 -52 34 -26Q18 -36 6 -28Q-8 -38 -34 -26Z', c, 4),
  /** Hair that stands upright from the brow to the neck. */
  brush: (c) => piece('M-9 -26Q-16 -62 0 -64Q16 -62 9 -26Q0 -20 -9 -26Z', c, 3),
  // The middle puff stands last and covers the inner edges of the others.
  wool: (c) =>
    each(
      [
        [-30, -28, 13],
        [30, -28, 13],
        [-16, -42, 15],
        [16, -42, 15],
        [0, -34, 15],
      ],
      ([x, y, r]) => piece(disc(x, y, r), c, 3),
    ),
  fin: (c) => piece('M-16 -34Q-6 -66 22 -70Q12 -52 20 -32Z', c, 4),
  spout: () =>
    stroke('M0 -34V-54M0 -54Q-4 -70 -20 -66M0 -54Q4 -70 20 -66', '#BFE8FA', 7) +
    each([-24, 24], (x) => oval(x, -56, 4, 5, '#BFE8FA')),
  /** A few hairs that will not lie flat. */
  fluff: (c) => stroke('M0 -40Q-2 -58 -14 -60M0 -40Q2 -62 8 -64M0 -40Q8 -52 20 -54', c, 6),
  plume: (c) => stroke('M-2 -38Q-14 -58 -4 -68M4 -38Q2 -60 16 -66', c, 5) + mirrored(oval(10, -68, 5, 5, c)),
} satisfies Record<string, (mark: string) => string>;

/**
 * x is the distance of each nostril from the middle.
 */
const nostrils = (x: number, y: number) => mirrored(oval(x, y, 3.4, 4, dark));
/**
 * Finished art rather than a function: its colour is the same for each muzzle that uses it.
 */
const whiskers = mirrored(stroke('M24 12L44 7M24 18L44 20', '#FFF8EA', 2.6));
const smiling = stroke('M-18 17Q0 32 18 17', dark, 3.6);
/**
 * Muzzles lie over the face and are not clipped, so they may hang below the chin: the round head
 * ends at y 38, the walrus teeth at 66. The colour handed in is the animal's pale one.
 */
const muzzles = {
  snout: (c) =>
    piece(disc(0, 17, 20, 15), c, 3) +
    piece('M-9 8Q0 4 9 8Q6 18 0 18Q-6 18 -9 8Z', dark, 2) +
    stroke('M0 18V23M-7 26Q0 30 7 26', dark, 3),
  // Each half reaches the middle line, so that the mirrored pair closes into one pale area.
  cheeks: (c) =>
    mirrored(fill('M2 10Q20 -4 40 0Q32 20 8 37Q0 40 0 40Z', c)) +
    piece('M-8 24Q0 20 8 24Q6 34 0 34Q-6 34 -8 24Z', dark, 2),
  beak: (c) => piece('M-9 6Q0 0 9 6Q8 24 0 30Q-8 24 -9 6Z', c, 3),
  hook: (c) => piece('M-11 2Q0 -4 11 2Q12 18 2 34Q-2 26 -9 20Q-13 10 -11 2Z', c, 3),
  /** Strong, with feathers at its root. */
  wedge: (c) => piece('M-15 4Q0 -8 15 4Q12 24 0 42Q-12 24 -15 4Z', c, 4) + stroke('M0 8V32', tone(c, -0.3), 3),
  bill: (c) =>
    piece('M-22 12Q0 2 22 12Q26 26 0 30Q-26 26 -22 12Z', c, 4) + stroke('M-16 20Q0 26 16 20', tone(c, -0.3), 3),
  /** Bent down, with a dark tip. */
  bent: (c) =>
    piece('M-13 2Q0 -6 13 2Q16 26 2 46Q-8 36 -12 22Z', c, 4) +
    piece('M-10 26Q4 24 11 26Q8 38 2 46Q-6 38 -10 26Z', dark, 2),
  nose: (c) => piece(disc(0, 30, 17, 12), c, 3) + nostrils(7, 29) + stroke('M-6 37Q0 40 6 37', dark, 3),
  // The tusks are drawn after the trunk and lie over its edges.
  trunk: (c) =>
    piece('M-12 4Q0 -2 12 4Q16 30 10 48Q0 58 -8 50Q-2 28 -12 4Z', c, 4) +
    stroke('M-8 18H9M-6 28H10M-4 38H9', tone(c, -0.2), 3) +
    mirrored(piece('M16 18Q26 24 24 42Q14 36 12 22Z', '#FFF8EA', 2)),
  cat: (c) =>
    mirrored(piece(disc(9, 17, 11, 9), c, 2)) + piece('M-6 8Q0 5 6 8Q4 14 0 14Q-4 14 -6 8Z', '#E9786F', 2) + whiskers,
  /** Round pads, dark nose. */
  pads: (c) => mirrored(piece(disc(12, 18, 15, 12), c, 3)) + piece(disc(0, 9, 9, 7), dark, 2) + whiskers,
  tusks: (c) =>
    piece(disc(0, 16, 22, 15), c, 3) + nostrils(7, 13) + mirrored(piece('M12 24Q16 36 10 46Q4 36 6 25Z', '#FFF8EA', 2)),
  // The teeth come first, so the pads cover their roots; the dots lie on the pads and the nose on
  // top of all.
  walrus: (c) =>
    mirrored(
      piece('M8 24Q20 40 14 66Q4 52 4 26Z', '#FFF8EA', 3) +
        piece(disc(13, 17, 17, 13), c, 3) +
        each(
          [
            [9, 14],
            [18, 16],
            [12, 22],
          ],
          ([x, y]) => oval(x, y, 1.8, 1.8, dark),
        ),
    ) + piece(disc(0, 8, 8, 6), dark, 2),
  /** Two teeth that never stop growing. */
  rodent: (c) =>
    piece(pill(-8, 24, 16, 17, 3), '#FFF8EA', 2) +
    stroke('M0 27V39', '#D9CBB8', 2.4) +
    mirrored(piece(disc(10, 17, 12, 10), c, 2)) +
    piece(disc(0, 8, 8, 6), dark, 2),
  /** Broad and heavy, nostrils on top, two teeth below. */
  hippo: (c) =>
    mirrored(piece(pill(10, 30, 9, 13, 3), '#FFF8EA', 2)) +
    piece(disc(0, 20, 37, 18), c, 4) +
    nostrils(15, 12) +
    stroke('M-16 27Q0 32 16 27', dark, 3),
  // The lower horn is 46 high and reaches from y 22 to -24. The small one is drawn later, from y
  // -10 up to -30, and so stands in front of its tip.
  rhino: (c) =>
    piece(disc(0, 26, 24, 14), c, 3) + nostrils(14, 28) + cone(-1, 22, 1.15, '#F4EEE2') + cone(0, -10, 0.5, '#F4EEE2'),
  koala: (c) => piece('M-11 -2Q0 -10 11 -2Q14 18 0 22Q-14 18 -11 -2Z', c, 4) + stroke('M-7 29Q0 33 7 29', dark, 3),
  smile: (c) => fill(disc(0, 16, 24, 14), c, 'opacity="0.7"') + mirrored(oval(4, 9, 2, 2.6, dark)) + smiling,
  ape: (c) =>
    piece('M-30 14Q-26 0 0 2Q26 0 30 14Q28 36 0 36Q-28 36 -30 14Z', c, 3) +
    nostrils(4, 12) +
    stroke('M-14 22Q0 31 14 22', dark, 3.4),
  /** All teeth. */
  teeth: (c) =>
    piece('M-32 8Q0 18 32 8Q28 34 0 36Q-28 34 -32 8Z', c, 3) +
    each([-21, -7, 7, 21], (x) => fill(`M${x - 7} 12.5L${x} 24L${x + 7} 12.5Z`, '#FFFFFF')),
  /** A long snout full of teeth, nostrils at its end. */
  jaws: (c) =>
    mirrored(each([14, 26, 38], (y) => fill(`M16 ${y - 4}L26 ${y + 1}L15 ${y + 6}Z`, '#FFFFFF'))) +
    piece('M-17 2Q0 -6 17 2L21 42Q0 58 -21 42Z', c, 4) +
    nostrils(8, 40),
} satisfies Record<string, (pale: string) => string>;

/**
 * totem clips marks to the outline of the head, so they may be drawn too large: the bands are 120
 * wide, while the widest head measures 96.
 */
const marks = {
  none: () => '',
  // Centred on the eyes, which totem draws later and so on top.
  goggles: (c) => mirrored(piece(disc(17, -3, 19), c, 3)),
  blaze: (c) => fill('M-7 -40H7Q8 -10 0 8Q-8 -10 -7 -40Z', c),
  stripes: (c) =>
    fill('M-5 -40H5L0 -20Z', c) + mirrored(fill('M20 -39L10 -37L14 -22ZM43 -6L28 0L42 5ZM41 12L28 13L37 22Z', c)),
  /** Across the whole face. */
  bands: (c) => each([-30, 14, 34], (y) => slab(-60, y, 120, 11, 0, c)),
  // Only the right half is listed; mirroring makes eight spots of these four.
  spots: (c) =>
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
  rosettes: (c) =>
    mirrored(
      each(
        [
          [30, -20, 7],
          [11, -30, 6],
          [35, 8, 6],
        ],
        ([x, y, r]) => stroke(disc(x, y, r, r * 0.8), c, 4),
      ),
    ),
  mask: (c) => mirrored(fill('M2 -12Q20 -24 42 -8Q40 12 18 12Q4 10 2 -12Z', c)),
  // Not mirrored: the patch covers one side of the face only.
  patch: (c) => fill('M0 -44H50V12Q22 14 6 -4Q-2 -20 0 -44Z', c),
  // Its upper edge lies well outside the head and is cut off; only the curved lower edge shapes
  // the face.
  hood: (c) => fill('M-50 -50H50V0Q34 -18 0 -18Q-34 -18 -50 0Z', c),
  cheeks: (c) => mirrored(oval(30, 12, 11, 8, c)),
  heart: (c) => fill('M0 -14Q10 -32 26 -24Q40 -12 34 14Q24 40 0 40Q-24 40 -34 14Q-40 -12 -26 -24Q-10 -32 0 -14Z', c),
  /** Around the neck. */
  ring: (c) => slab(-60, 29, 120, 7, 0, c),
} satisfies Record<string, (mark: string) => string>;

/** Behind the head, in the colour of the mark. */
const backs = {
  // The face covers the middle of each of these, so only what reaches past the head can be seen.
  none: () => '',
  mane: (c) => around(14, piece('M-12 -34Q-14 -58 0 -64Q14 -58 12 -34Z', c)),
  /** Fur that stands off at the cheeks. */
  ruff: (c) => mirrored(piece('M30 -14L64 -4L52 8L62 22L46 24L48 40L20 36Z', c, 4)),
  // Not mirrored: it curls up on the right side alone.
  tail: (c) => piece('M20 36Q86 40 78 -14Q74 -62 38 -58Q20 -50 34 -36Q50 -32 46 -10Q40 10 16 14Z', c, 6),
  // Seven feathers 25 degrees apart. The spots belong to the turned group, so each stays at the
  // end of its feather.
  wheel: (c) =>
    each(
      [-75, -50, -25, 0, 25, 50, 75],
      (angle) =>
        `<g transform="rotate(${angle})">${piece('M-11 -20Q-19 -62 0 -78Q19 -62 11 -20Z', c, 3)}${oval(0, -62, 7, 8, '#3F6FD0')}${oval(0, -61, 3.4, 4, paint.gold)}</g>`,
    ),
  // With a radius of 61 the disc stands out around every head. The nine lines run from 44 to 56
  // from the middle, inside its edge.
  shell: (c) => piece(disc(0, 0, 61), c, 6) + around(9, stroke('M0 -44V-56', tone(c, 0.25), 6)),
  /** Glassy and quick. */
  wings: () => mirrored(piece('M14 -10Q50 -66 78 -38Q84 -10 34 6Z', '#DDF0F8', 4)),
  halves: (c) =>
    mirrored(piece('M2 -34Q64 -48 66 6Q58 44 8 44Z', c, 5) + oval(46, -14, 7, 7, dark) + oval(48, 14, 6, 6, dark)),
  beard: (c) => piece('M-44 0Q-56 46 -18 54Q0 66 18 54Q56 46 44 0Z', c, 6),
} satisfies Record<string, (mark: string) => string>;
/**
 * The glints are placed one by one instead of mirrored: both lie 1.8 to the left of their eye's
 * middle, as if lit from the same side.
 */
const eyes = mirrored(oval(17, -3, 5.4, 7, '#3E2A3A')) + each([-17, 17], (x) => oval(x - 1.8, -6, 2, 2.5, '#FFFFFF'));

/** An animal's face: its coat, and what tells it from others. */
export interface Animal {
  /**
   * Also the colour of the ears, the base for their inside, and the colour of a back that names
   * none.
   */
  coat: string;
  head?: keyof typeof heads;
  ears?: keyof typeof ears;
  muzzle: keyof typeof muzzles;
  /** Colour of muzzle or beak. */
  pale: string;
  /** Each of these may have a colour of its own. */
  top?: Part<keyof typeof tops>;
  marks?: Part<keyof typeof marks>;
  back?: Part<keyof typeof backs>;
}
/**
 * Without a colour totem chooses one: the coat for the back, the dark colour for marks, and a
 * fixed brown for what stands on top.
 */
type Part<Kind> = readonly [kind: Kind, colour?: string];
/**
 * Parts left out become none, whose drawing is empty, so the lookups need no tests. Ears and marks
 * get other names here because their own would hide the tables.
 */
export function totem({
  coat,
  head = 'round',
  ears: ear = 'none',
  top = ['none'],
  marks: sign = ['none'],
  back = ['none'],
  ...animal
}: Animal): string {
  const [outline, inner] = [heads[head], mix(coat, '#F7A9A0', 0.55)];
  // The cast is needed because each entry keeps its own parameter list, and some take one colour
  // or none. An entry ignores the colours it does not ask for.
  const behind = backs[back[0]](back[1] ?? coat) + mirrored((ears[ear] as Paired)(coat, inner));
  const face = piece(outline, coat, 5) + inside(outline, marks[sign[0]](sign[1] ?? dark));
  // The muzzle may cover marks, the eyes lie over both, and what grows on top comes last so that
  // it can hang into the brow.
  return behind + face + muzzles[animal.muzzle](animal.pale) + eyes + tops[top[0]](top[1] ?? '#7A4A3B');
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
/**
 * The colour sets the whole flag: hem and field are tones of it, while shadow, sheen and seam are
 * laid on half transparent.
 */
export function flag(cut: FlagCut, colour: string): string {
  const outline = flags[cut];
  const shadow = fill(outline, SHADE, 'opacity="0.2" transform="translate(3 5)"');
  // The stroke is centred on the outline and clipped to it, so about 6.5 of its 13 remain as a
  // hem.
  const hem = stroke(outline, tone(colour, 0.5), 13, 'opacity="0.55"');
  const field = fill(disc(0, 0, 58), tone(colour, 0.3)) + fill('M-60 -60H20L-60 44Z', '#FFFFFF', 'opacity="0.14"');
  // The seam is the outline again, made smaller and then moved down by 4: the top edge goes from y
  // -56 to -40.8. The scale applies to the stroke as well, so 5 becomes 4 wide. It comes after the
  // field, which would cover it.
  const seam = stroke(
    outline,
    SHADE,
    5,
    'stroke-dasharray="11 10" opacity="0.45" transform="translate(0 4) scale(.8)"',
  );
  return shadow + piece(outline, colour, 5) + inside(outline, hem + field + seam);
}

// ---- frames: rings around the field ----
function ring(colour: string, width = 13) {
  // The outer radius is fixed at 64, so a greater width only narrows the hole: 13 leaves a radius
  // of 51.
  const hole = 64 - width;
  // The hole is made of two half circles, because an SVG arc that ends where it starts draws
  // nothing.
  return piece(
    `${disc(0, 0, 64)}M${-hole} 0a${hole} ${hole} 0 1 0 ${hole * 2} 0a${hole} ${hole} 0 1 0 ${-hole * 2} 0Z`,
    colour,
  );
}
/**
 * 57.5 is the middle of a ring of width 13, between 51 and 64. A ring of another width would need
 * another distance.
 */
const studs = (count: number, size: number, colour: string, first = 0) =>
  times(count, (i) => `<g transform="rotate(${first + (i * 360) / count})">${oval(0, -57.5, size, size, colour)}</g>`);
/**
 * Begins 50 degrees from the top and goes 15 further with each step, in two greens by turns. The
 * mirrored copy fills the other side, and the top stays open.
 */
const leaf = (i: number) =>
  `<g transform="rotate(${50 + i * 15})">${piece('M-2 -58Q14 -60 24 -76Q2 -80 -2 -58Z', i % 2 ? '#7CB94A' : '#93CC58', 3)}</g>`;
export const frames = {
  wood: () => ring('#C98553') + studs(4, 4, '#F6D9A8', 45),
  silver: () => ring('#A9B9D4') + studs(8, 3.6, '#EEF3FB'),
  // Six studs from 30 degrees on stand at 30, 90, 150, 210, 270 and 330. That keeps the bottom at
  // 180 free for the red stone.
  gold: () =>
    ring(paint.gold) + studs(6, 4, '#FFEFB8', 30) + move(0, 58, piece('M0 -15L13 0L0 15L-13 0Z', paint.red, 3)),
  // The ring is narrower than the others, with a hole of radius 55, and the leaves are drawn over
  // it.
  laurel: () => ring('#F2B845', 9) + mirrored(times(8, leaf)),
};
