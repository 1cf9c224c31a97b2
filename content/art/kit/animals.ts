// The animals of the map as loose parts, from the side (facing right), the front and the back. All are built alike: a
// body on four legs, a head, a tail; what tells them apart stands in their records. Origin: the ground below them.
import { tone } from './colour';
import { piece, type Side } from './people';
import { disc, pill } from './shapes';
import { blob, type Chance, chance, each, fill, inside, oval, type Point, stroke } from './svg';

/**
 * Turns records of colours and measures into SVG parts: legs, tail, trunk and head, each drawn
 * around its own joint at (0, 0). The record says how large and of which kind the parts are, and
 * its two hooks add what only that animal has, such as spots or antlers. Joints are worked out
 * from the same measures, but for an animal that faces left, so each part has to be flipped at its
 * joint when it is put in place. The last function does this for a whole animal and decides which
 * part covers which.
 */
export interface Animal {
  coat: string;
  /** Muzzle, belly, tail tip. */
  light: string;
  /** Feet, horns, mane. */
  dark: string;
  /** Half the length and height of the body, and the length of the legs. */
  long: number;
  high: number;
  legs: number;
  /**
   * Width of a leg; the foot is 2.5 wider. Birds have legs of a fixed width and ignore it.
   */
  thick: number;
  /** The middle of the head, from the shoulder. */
  head: Point;
  /**
   * Radius of the head. Ears, neck, eyes and beak are all sized from it.
   */
  skull: number;
  /**
   * Sizes the snout and its nostrils. Birds have a beak instead, which follows the skull.
   */
  muzzle: number;
  /**
   * Without a kind no ears are drawn.
   */
  ears?: 'round' | 'long' | 'tip' | 'flap';
  tail: 'thin' | 'bushy' | 'stub' | 'curl' | 'hair' | 'plume';
  /** Drawn over the body and over the head, seen from the side. */
  body?: (r: Chance, animal: Animal) => string;
  /**
   * Called for all three sides with the middle of the head as origin. The skull is drawn after it
   * and hides its root. It returns an empty string where there is nothing to show.
   */
  crown?: (side: Side, animal: Animal) => string;
  /**
   * Builds the trunk from puffs, without belly or body hook, leaves out the neck, and gives face,
   * ears and legs the dark colour.
   */
  isWoolly?: boolean;
  /**
   * Brings thin legs set close together, a beak in place of the snout, and head, neck and breast
   * in the dark colour.
   */
  isBird?: boolean;
}

/**
 * Places count from the middle of the trunk. trunkArt clips the result to the outline, so a spot
 * may hang over the edge.
 */
const spots =
  (colour: string, ...places: (readonly [x: number, y: number, rx: number, ry: number])[]) =>
  (r: Chance) =>
    each(places, ([x, y, rx, ry]) => fill(blob(x, y, rx, ry, r), colour));
/**
 * Strokes the path twice, the first time 2 wider, which leaves a rim of 1 along both edges. Front
 * and back views get nothing.
 */
const horns =
  (d: string, colour: string, width = 7) =>
  (side: Side) =>
    side === 'side' ? stroke(d, tone(colour, -0.2), width + 2) + stroke(d, colour, width) : '';

const antlers = (side: Side): string => {
  const horn = 'M0 0Q-4 -18 -16 -28M-4 -12Q4 -24 2 -36';
  const one = stroke(horn, '#8A5A44', 7) + stroke(horn, '#B98A62', 4.5);
  // The horn leans left, with a tip at x -16. The copy at 9 is therefore mirrored and the one at
  // -9 is not, which puts the tips at 25 and -25.
  const both = (x: number, y: number) =>
    `<g transform="translate(${x} ${y}) scale(-1 1)">${one}</g><g transform="translate(${-x} ${y})">${one}</g>`;
  return side === 'side' ? `<g transform="translate(-8 -22)">${one}</g>` : both(9, -20);
};
/**
 * As the skull covers the middle, what shows from the side is the part that stands out behind and
 * above it.
 */
const mane = (side: Side, { dark, skull }: Animal) =>
  side === 'side'
    ? piece(
        `M${-skull * 1.1} ${skull * 1.3}Q${-skull * 1.3} ${-skull * 0.7} ${skull * 0.2} ${-skull * 1.25}Q${-skull * 0.3} 0 ${-skull * 0.6} ${skull * 1.3}Z`,
        dark,
        3,
      )
    : piece(
        `M-9 ${-skull * 1.1}Q0 ${-skull * 1.5} 9 ${-skull * 1.1}L6 ${side === 'back' ? skull : -skull * 0.3}H-6Z`,
        dark,
        2,
      );
/**
 * From the front and back one path serves both horns: only its x values take the sign, so the tips
 * lie at -27 and 27.
 */
const bullHorns = (side: Side) =>
  side === 'side'
    ? horns('M-4 -20Q-2 -34 10 -36', '#F4E6CC')(side)
    : each([-1, 1], (s) => stroke(`M${14 * s} -18Q${30 * s} -22 ${27 * s} -36`, '#F4E6CC', 8));

/**
 * The key is the name that standing looks up. It also goes into the chance behind the trunk's
 * uneven shapes, so a renamed animal may get other edges.
 */
export const animals: Readonly<Record<string, Animal>> = {
  Deer: {
    coat: '#C98A55',
    light: '#FBEBD2',
    dark: '#7A4A3B',
    long: 40,
    high: 20,
    legs: 40,
    thick: 9,
    head: [22, -34],
    skull: 18,
    muzzle: 11,
    ears: 'long',
    tail: 'stub',
    body: spots('#FBEBD2', [-20, -8, 4.5, 4], [-4, -12, 4.5, 4], [10, -8, 4, 3.5], [-12, 2, 4, 3.5], [-28, 2, 4, 3.5]),
    crown: antlers,
  },
  Cow: {
    coat: '#FFF6E6',
    light: '#F7B7A8',
    dark: '#6B5060',
    long: 52,
    high: 29,
    legs: 30,
    thick: 13,
    head: [24, -12],
    skull: 23,
    muzzle: 17,
    ears: 'flap',
    tail: 'hair',
    body: spots('#8A5A50', [-28, -10, 19, 15], [16, -16, 15, 11], [6, 15, 12, 8]),
    crown: bullHorns,
  },
  Pig: {
    coat: '#F9AFA8',
    light: '#FFCDC2',
    dark: '#D9807F',
    long: 44,
    high: 28,
    legs: 18,
    thick: 12,
    head: [24, -8],
    skull: 23,
    muzzle: 14,
    ears: 'tip',
    tail: 'curl',
    body: spots('#F08F8C', [-20, -12, 10, 7], [10, 8, 8, 6]),
  },
  Sheep: {
    coat: '#FFF6E6',
    light: '#FFF6E6',
    dark: '#6B5060',
    long: 42,
    high: 29,
    legs: 26,
    thick: 10,
    head: [26, -16],
    skull: 19,
    muzzle: 11,
    ears: 'flap',
    tail: 'stub',
    isWoolly: true,
  },
  Bear: {
    coat: '#8A5F4C',
    light: '#D9AE86',
    dark: '#5E3F3A',
    long: 58,
    high: 37,
    legs: 28,
    thick: 19,
    head: [34, -12],
    skull: 29,
    muzzle: 18,
    ears: 'round',
    tail: 'stub',
  },
  Horse: {
    coat: '#B9744A',
    light: '#F4D9B8',
    dark: '#5A3A3A',
    long: 48,
    high: 25,
    legs: 44,
    thick: 11,
    head: [28, -42],
    skull: 20,
    muzzle: 15,
    ears: 'tip',
    tail: 'hair',
    crown: mane,
  },
  Wolf: {
    coat: '#8E93AB',
    light: '#E9EBF4',
    dark: '#5A5F7A',
    long: 42,
    high: 21,
    legs: 31,
    thick: 9,
    head: [24, -20],
    skull: 20,
    muzzle: 13,
    ears: 'tip',
    tail: 'bushy',
  },
  Pheasant: {
    coat: '#B5623F',
    light: '#FBEBD2',
    dark: '#3F8A78',
    long: 25,
    high: 17,
    legs: 16,
    thick: 4,
    head: [14, -24],
    skull: 12,
    muzzle: 6,
    tail: 'plume',
    isBird: true,
    body: spots('#E9A356', [-8, -4, 8, 5], [4, 4, 6, 4]),
  },
};

/** Where its parts are joined, seen from the side and facing left, above the ground between its feet. */
export function sideJoints({ long, high, legs, head, isBird }: Animal) {
  // Up is negative, so legs of 40 put the hip at -40 and the feet at 0.
  const hip = -legs;
  const reach = isBird ? 3 : long * 0.66;
  // Legs c and d are the far pair, 10 further right and 2 higher than a and b: for the deer reach
  // is 26.4, so a stands at -30.4 and c at -20.4. The body's middle is only 0.7 of its half height
  // above the hip, so it overlaps the tops of the legs. The head's x is subtracted because records
  // measure it facing right: -28.8 - 22 gives -50.8.
  return {
    leg_a: [-reach - 4, hip],
    leg_b: [reach - 4, hip],
    leg_c: [-reach + 6, hip - 2],
    leg_d: [reach + 6, hip - 2],
    body: [0, hip - high * 0.7],
    tail: [long * 0.92, hip - high * 0.95],
    head: [-long * 0.72 - head[0], hip - high * 0.8 + head[1]],
  } satisfies Record<string, Point>;
}

const INK = '#33242E';
const eye = (x: number, y: number, size: number) =>
  oval(x, y, size, size * 1.35, INK) + oval(x - size * 0.3, y - size * 0.5, size * 0.38, size * 0.45, '#FFFFFF');

/** On a dark face eyes need their white. */
const eyeOf = ({ isWoolly }: Animal, x: number, y: number, size: number) =>
  (isWoolly ? oval(x, y, size * 1.9, size * 2.1, '#FFFFFF') : '') + eye(x, y, size);

/**
 * The hip is at y 0 and the foot ends at y legs. The leg begins 6 above the joint, where the trunk
 * covers its top.
 */
export const legArt = ({ coat, dark, thick, legs, isBird, isWoolly }: Animal) =>
  isBird
    ? stroke(`M0 -2V${legs - 3}L8 ${legs}`, '#E9A356', 4.5)
    : piece(pill(-thick / 2, -6, thick, legs + 6, thick * 0.45), isWoolly ? dark : coat, 3) +
      piece(pill(-thick / 2 - 1, legs - 9, thick + 2.5, 9, 3.5), dark, 2);

/**
 * Each is rooted near (0, 0) and reaches left, which is behind an animal that faces right.
 */
const tails: Readonly<Record<Animal['tail'], (animal: Animal) => string>> = {
  thin: ({ coat }) => stroke('M0 0Q-12 8 -12 26', coat, 6),
  bushy: ({ coat, light }) =>
    piece('M4 -8Q-26 -10 -42 10Q-40 24 -24 20Q-6 18 6 8Z', coat, 3) +
    piece('M-30 -1Q-40 6 -43 14Q-38 22 -28 20Q-34 10 -30 -1Z', light, 2),
  stub: ({ light }) => piece(disc(-5, -2, 9, 8), light, 3),
  curl: ({ coat }) => stroke('M0 0Q-12 -2 -10 -10Q-4 -14 -4 -6Q-8 2 -17 -4', coat, 5),
  hair: ({ dark }) => piece('M2 -6Q-16 -6 -18 18Q-18 34 -8 40Q-6 22 4 6Z', dark, 3),
  plume: ({ coat, dark }) =>
    piece('M6 -8Q-30 -18 -62 -6Q-34 2 6 8Z', coat, 3) + stroke('M-6 -3Q-30 -8 -50 -6', dark, 4),
};
/**
 * From the front or back the same tail is turned by a negative angle, which lowers its end. At -70
 * a point at (-50, 0) of the plume comes to about (-17, 47).
 */
export const tailArt = (side: Side, animal: Animal) =>
  side === 'side'
    ? tails[animal.tail](animal)
    : `<g transform="rotate(${animal.tail === 'plume' ? -70 : -28})">${tails[animal.tail](animal)}</g>`;

/** The joint is the middle of the body. */
export function trunkArt(side: Side, name: string, animal: Animal): string {
  const { coat, light, long, high, isWoolly, body, dark, isBird } = animal;
  const r = chance(`${name} ${side}`);
  // Seen head-on the trunk is about as wide as it is high: for the deer half the width is 21
  // instead of 40.
  const wide = side === 'side' ? long : high * 1.05;
  if (isWoolly) {
    // Each entry holds x as a share of wide, y as a share of high, and a radius as a share of
    // high. Later puffs cover earlier ones, so the large middle one stands last. The sheep's first
    // lies at (-31.5, 2.9) with a radius of about 18.
    const puffs: readonly (readonly [number, number, number])[] =
      side === 'side'
        ? [
            [-0.75, 0.1, 0.62],
            [0.75, 0.1, 0.62],
            [-0.42, -0.5, 0.7],
            [0.42, -0.52, 0.72],
            [0, 0.35, 0.8],
            [0, -0.15, 0.95],
          ]
        : [
            [-0.5, 0.1, 0.62],
            [0.5, 0.1, 0.62],
            [0, -0.5, 0.72],
            [0, 0.3, 0.85],
            [0, -0.1, 0.92],
          ];
    return each(puffs, ([x, y, k]) =>
      piece(blob(x * wide, y * high, k * high, k * high * 0.94, r, { wobble: 0.04 }), coat, 5),
    );
  }
  const shape =
    `M${-wide} ${-high * 0.1}Q${-wide} ${-high} ${-wide * 0.3} ${-high * 0.92}Q${wide * 0.4} ${-high * 1.08} ${wide * 0.9} ${-high * 0.7}` +
    `Q${wide * 1.12} ${high * 0.2} ${wide * 0.7} ${high * 0.8}Q0 ${high * 1.12} ${-wide * 0.8} ${high * 0.8}Q${-wide * 1.04} ${high * 0.5} ${-wide} ${-high * 0.1}Z`;
  // The light oval is centred near the lower edge, so clipping leaves roughly its upper half as
  // the belly.
  const belly = isBird
    ? fill(blob(wide * 0.6, 0, wide * 0.5, high * 0.8, r), dark)
    : oval(0, high, wide * 0.66, high * 0.36, light, 'opacity="0.75"');
  // The body hook is left out from the front and back: its places are measured along the length,
  // and the deer's spot at x -28 would lie outside a trunk of half width 21.
  return piece(shape, coat, 6) + inside(shape, belly + (side === 'side' ? (body?.(r, animal) ?? '') : ''));
}

/**
 * The root is at (0, 0). The flap grows to the left, the other kinds around or above the root;
 * callers turn or flip them into place.
 */
const ear = (kind: Animal['ears'], size: number, colour: string): string => {
  if (!kind) return '';
  const shapes = {
    round: disc(0, -size * 0.12, size * 0.36),
    long: `M${-size * 0.22} 0Q${-size * 0.5} ${-size * 0.7} 0 ${-size}Q${size * 0.42} ${-size * 0.6} ${size * 0.2} 0Z`,
    tip: `M${-size * 0.3} 0Q${-size * 0.3} ${-size * 0.6} 0 ${-size * 0.8}Q${size * 0.4} ${-size * 0.4} ${size * 0.3} 0Z`,
    flap: `M0 ${-size * 0.24}Q${-size * 0.9} ${-size * 0.4} ${-size * 0.95} ${size * 0.05}Q${-size * 0.5} ${size * 0.3} 0 ${size * 0.16}Z`,
  };
  return piece(shapes[kind], colour, 2.5);
};
/**
 * SVG applies the last transform first, so a flip or turn in more happens around the art's own
 * joint, before it is moved.
 */
const at = (x: number, y: number, art: string, more = '') => `<g transform="translate(${x} ${y}) ${more}">${art}</g>`;

/** The joint is the middle of the head. */
export function skullArt(side: Side, animal: Animal): string {
  const { coat, light, dark, skull: s, muzzle: m, ears, crown, isWoolly, isBird } = animal;
  const colour = isWoolly ? dark : isBird ? dark : coat;
  const snout = isWoolly ? tone(dark, 0.08) : light;
  const wool = isWoolly ? piece(blob(0, -s * 0.86, s * 0.8, s * 0.55, chance('tuft')), coat, 4) : '';
  const horns = crown?.(side, animal) ?? '';
  const flaps = ears === 'flap';
  if (side === 'side') {
    // The neck belongs to the head part and moves with it. Its lower end reaches about 1.9 skulls
    // down, to lie over the trunk.
    const neck = isBird
      ? piece(`M${-s} ${s * 1.9}Q${-s * 0.9} ${s * 0.4} 0 0Q${s * 0.8} ${s * 0.7} ${s * 0.5} ${s * 2}Z`, dark, 3) +
        oval(-s * 0.2, s * 1.25, s * 0.8, 3.5, '#FFFFFF')
      : isWoolly
        ? ''
        : piece(
            `M${-s * 1.5} ${s * 1.9}Q${-s * 1.1} ${-s * 0.2} 0 ${-s * 0.5}Q${s * 0.7} ${s * 0.4} ${s * 0.1} ${s * 1.9}Z`,
            coat,
            5,
          );
    const beak = isBird
      ? piece(`M${s * 0.7} -4L${s * 1.7} 2L${s * 0.7} 6Z`, '#F7C35A', 2) +
        oval(s * 0.3, 0, s * 0.55, s * 0.42, '#E2574C')
      : '';
    // The snout has to stand out from the skull: for the deer it ends at x 22.6, past the skull's
    // edge at 18.
    const nose = isBird
      ? ''
      : piece(pill(s * 0.2, -m * 0.45, s * 0.75 + m * 0.5, m * 1.25, m * 0.6), snout, 3) +
        oval(s * 0.88 + m * 0.42, -m * 0.1, m * 0.2, m * 0.24, INK);
    // Later parts cover earlier ones. The far ear and the crown go behind the skull, the near ear
    // over everything, even the wool.
    return (
      neck +
      at(-s * 0.5, -s * 0.5, ear(ears, s * 1.05, tone(colour, -0.12))) +
      horns +
      piece(disc(0, 0, s), colour, 5) +
      nose +
      beak +
      eyeOf(animal, s * 0.34, -s * 0.26, s * 0.17) +
      wool +
      at(-s * 0.3, -s * 0.55, ear(ears, s * 1.05, colour), 'rotate(-12)')
    );
  }
  // Calls with -1 for the left and 1 for the right; the callers multiply their x by it.
  const pair = (draw: (sign: number) => string) => draw(-1) + draw(1);
  const bothEars = pair((sign) =>
    at(
      sign * s * (flaps ? 0.82 : 0.62),
      -s * (flaps ? 0.3 : 0.68),
      ear(ears, s * 1.05, colour),
      flaps ? `scale(${-sign} 1)` : `rotate(${sign * 18})`,
    ),
  );
  const base = horns + bothEars + piece(disc(0, 0, s), colour, 5);
  // The back view has no face, and the wool covers the skull.
  if (side === 'back') return base + wool;
  const eyes = pair((sign) => eyeOf(animal, sign * s * 0.45, -s * 0.14, s * 0.17));
  if (isBird)
    return (
      base +
      pair((sign) => oval(sign * s * 0.5, 0, s * 0.4, s * 0.45, '#E2574C')) +
      eyes +
      piece('M-4 2H4L0 12Z', '#F7C35A', 1.5)
    );
  const nose =
    piece(disc(0, s * 0.48, m * 0.92, m * 0.66), snout, 3) +
    pair((sign) => oval(sign * m * 0.3, s * 0.4, m * 0.13, m * 0.17, INK));
  return base + nose + eyes + wool;
}

/** One that just stands there, facing left. */
export function standing(name: string): string {
  const animal = animals[name];
  // An unknown name stops the build instead of leaving a gap in a picture.
  if (!animal) throw new Error(`no animal ${name}`);
  const joints = sideJoints(animal);
  const part = ([x, y]: Point, art: string) => at(x, y, art, 'scale(-1 1)'); // they are drawn facing right
  // A copy, because the records are shared. Only the coat differs, so the far legs of a woolly
  // animal or a bird look like the near ones.
  const far = { ...animal, coat: tone(animal.coat, -0.12) };
  // From far to near: the trunk must follow the legs and tail to hide their roots, and the head
  // with its neck must follow the trunk.
  return (
    part(joints.leg_c, legArt(far)) +
    part(joints.leg_d, legArt(far)) +
    part(joints.tail, tailArt('side', animal)) +
    part(joints.leg_a, legArt(animal)) +
    part(joints.leg_b, legArt(animal)) +
    part(joints.body, trunkArt('side', name, animal)) +
    part(joints.head, skullArt('side', animal))
  );
}
