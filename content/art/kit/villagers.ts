// Villagers as loose parts in the clothes of the wardrobe. Each part is drawn around its joint and faces right.
import { tone } from './colour';
import { type Outfit, outfits } from './outfits';
import { eye, type Part, piece, type Side } from './people';
import { disc, pill } from './shapes';
import { around, each, fill, inside, oval, stroke, times } from './svg';

/**
 * The predicates further down read these names by their spelling: a name starting with "old" gets
 * grey hair and one ending in "woman" gets the long trunk. A new person must be named to suit both
 * tests.
 */
export const persons = ['man', 'woman', 'oldman', 'oldwoman'] as const;
export type Person = (typeof persons)[number];
export const skins = { A: '#F3BC8C', B: '#8A5A41', C: '#FFE0C4' } as const;
export type Skin = keyof typeof skins;

const hairs: Readonly<Record<Skin, readonly string[]>> = {
  A: ['#4B3440', '#7A4A3B', '#5E3A38'],
  B: ['#33252F', '#4B3440', '#3A2A35'],
  C: ['#C9763B', '#8A5A3C', '#F0BE62'],
};
const GREY = '#E4DDD8';

/** Somebody to be drawn. */
export interface Figure {
  person: Person;
  /**
   * A colour, already looked up from the skin letter, so the drawing functions can pass it
   * straight to fills.
   */
  skin: string;
  hair: string;
  outfit: Outfit;
}
const isOld = (person: Person) => person.startsWith('old');
/**
 * True for both "woman" and "oldwoman". A test for men by the ending "man" would match all four
 * names, so the code asks for women instead.
 */
const isWoman = (person: Person) => person.endsWith('woman');

/** A villager in the outfit with that picture number. */
export function villagerIn(suit: string, person: Person, skin: Skin): Figure {
  const outfit = outfits[suit];
  if (!outfit) throw new Error(`no outfit ${suit}`);
  // Age wins over skin. For the young, the outfit number picks from the three colours of the skin,
  // so hair differs between outfits without a random draw.
  const hair = isOld(person) ? GREY : around(hairs[skin], Number(suit));
  return { person, skin: skins[skin], hair, outfit };
}

// ---- heads ----
const FACE = 'M-43 -38Q-44 -82 0 -83Q44 -82 43 -38Q41 -1 0 0Q-41 -1 -43 -38Z';
const cheek = (x: number, y: number) => oval(x, y, 8, 5, '#F0705F', 'opacity="0.45"');
const caps: Readonly<Record<Side, string>> = {
  front: 'M-46 -34Q-52 -92 0 -93Q52 -92 46 -34Q40 -44 37 -56Q20 -54 8 -66Q-8 -50 -35 -52Q-40 -44 -46 -34Z',
  side: 'M30 -74Q16 -62 8 -62Q10 -46 2 -42Q-2 -26 -10 -12Q-22 2 -34 -8Q-50 -20 -47 -48Q-42 -92 2 -93Q30 -92 38 -66Q34 -64 30 -74Z',
  back: 'M-46 -36Q-50 -92 0 -93Q50 -92 46 -36Q42 -4 22 -3Q10 4 0 -2Q-10 4 -22 -3Q-42 -4 -46 -36Z',
};
/** Long hair falls behind the shoulders. */
const manes: Readonly<Record<Side, string>> = {
  front: 'M-48 -44Q-54 -95 0 -96Q54 -95 48 -44Q58 -8 46 10Q32 16 26 4H-26Q-32 16 -46 10Q-58 -8 -48 -44Z',
  side: 'M8 -62Q4 -30 -2 4Q-22 20 -42 10Q-56 -14 -48 -50Q-42 -95 2 -95Q10 -80 8 -62Z',
  back: 'M-47 -40Q-52 -95 0 -96Q52 -95 47 -40Q54 -6 40 12Q20 22 0 16Q-20 22 -40 12Q-54 -6 -47 -40Z',
};
/** Old men have hair around the ears only. */
const wreaths: Readonly<Record<Side, string>> = {
  front: 'M-47 -30Q-52 -62 -38 -68Q-34 -48 -36 -34ZM47 -30Q52 -62 38 -68Q34 -48 36 -34Z',
  side: 'M8 -54Q6 -30 -6 -14Q-24 0 -36 -10Q-52 -26 -44 -60Q-24 -46 8 -54Z',
  back: 'M-46 -36Q-50 -62 -42 -66Q0 -48 42 -66Q50 -62 46 -36Q42 -4 22 -3Q10 4 0 -2Q-10 4 -22 -3Q-42 -4 -46 -36Z',
};
const beards: Readonly<Record<Side, string>> = {
  front: 'M-39 -26Q-24 -16 -12 -19Q0 -25 12 -19Q24 -16 39 -26Q38 8 16 18Q0 26 -16 18Q-38 8 -39 -26Z',
  side: 'M4 -24Q18 -14 30 -22Q42 -18 40 -8Q38 14 22 19Q4 16 -2 -4Z',
  back: '',
};

/**
 * Later art covers earlier art, so the order matters here. The nose is centred at x = 42 and drawn
 * before the head, which hides its inner part and leaves the tip. The front ears, centred 43 to
 * each side, are tucked under in the same way.
 */
function face(side: Side, skin: string): string {
  if (side === 'back') return piece(FACE, skin, 6);
  const mouth = '#A2524A';
  if (side === 'side') {
    const nose = oval(42, -26, 6.5, 5.5, tone(skin, -0.07));
    return nose + piece(FACE, skin, 6) + cheek(20, -20) + eye(24, -34) + stroke('M25 -12Q30 -12 33 -16', mouth, 3.5);
  }
  const ears = piece(disc(-43, -32, 8, 9), skin, 3) + piece(disc(43, -32, 8, 9), tone(skin, -0.08), 3);
  const eyes = eye(-17, -31) + eye(17, -31);
  return (
    ears + piece(FACE, skin, 6) + cheek(-26, -18) + cheek(26, -18) + eyes + stroke('M-6 -14Q0 -8 6 -14', mouth, 3.8)
  );
}

/** For other people on the same joints. */
export const heads = { face, short: caps, long: manes, rim: wreaths, beard: beards.side };

function hair(side: Side, person: Person, colour: string, hasCap: boolean): string {
  // The bun spans y = -114 to -80 while the hair ends near -93, so drawing it first leaves only
  // its top in sight. From the side it moves to x = -22, the back of a head that faces right.
  const bun =
    isWoman(person) && isOld(person) && !hasCap ? piece(disc(side === 'side' ? -22 : 0, -97, 17), colour, 4) : '';
  // The rim of hair replaces the full shape only while the outfit has no cap. Otherwise an old man
  // gets the same hair shape as everybody else.
  if (person === 'oldman' && !hasCap) return piece(wreaths[side], colour, 4);
  return bun + piece(caps[side], colour, 5);
}

/** The joint is the neck. */
export function headArt(side: Side, { person, skin, hair: colour, outfit }: Figure): string {
  // Only the young woman has long hair; the old one gets her bun in `hair`. The slightly darker
  // tone sets it off from the hair on top.
  const mane = person === 'woman' ? piece(manes[side], tone(colour, -0.05), 5) : '';
  // Only the side view needs this ear, since `face` draws the front pair. It is added after the
  // hair so that it is not buried.
  const ear = side === 'side' ? piece(disc(-5, -30, 8, 9), tone(skin, -0.03), 3) : '';
  const beard = (person === 'oldman' || outfit.isBearded) && side !== 'back' ? piece(beards[side], colour, 4) : '';
  const locks = hair(side, person, colour, Boolean(outfit.isCap));
  const isBack = side === 'back';
  // From the front and side the mane hangs behind the face. Seen from behind it is nearest to us,
  // so the return below adds it after the hair instead. The hat closes the stack in each view.
  const behind = (outfit.back?.(side) ?? '') + (isBack ? '' : mane);
  return behind + face(side, skin) + beard + locks + ear + (isBack ? mane : '') + outfit.hat(side);
}

// ---- bodies: the joint is the hip, the neck lies 48 above it ----
const trunks: Readonly<Record<'tunic' | 'robe', Readonly<Record<Side, string>>>> = {
  tunic: {
    front: 'M-22 -50Q0 -57 22 -50Q28 -20 33 12Q0 21 -33 12Q-28 -20 -22 -50Z',
    side: 'M-15 -50Q0 -56 15 -50Q20 -20 24 12Q0 20 -24 12Q-20 -20 -15 -50Z',
    back: 'M-22 -50Q0 -57 22 -50Q28 -20 33 12Q0 21 -33 12Q-28 -20 -22 -50Z',
  },
  robe: {
    front: 'M-22 -50Q0 -57 22 -50Q28 -16 36 26Q0 35 -36 26Q-28 -16 -22 -50Z',
    side: 'M-15 -50Q0 -56 15 -50Q20 -16 27 26Q0 34 -27 26Q-20 -16 -15 -50Z',
    back: 'M-22 -50Q0 -57 22 -50Q28 -16 36 26Q0 35 -36 26Q-28 -16 -22 -50Z',
  },
};
const PONCHO = 'M-20 -51Q0 -57 20 -51Q40 -30 46 -2L0 20L-46 -2Q-40 -30 -20 -51Z';
const PONCHO_SIDE = 'M-14 -51Q0 -56 14 -51Q28 -28 32 0L0 14L-32 0Q-28 -28 -14 -51Z';

/** The joint is the hip. */
export function bodyArt(side: Side, figure: Figure): string {
  const pack = figure.outfit.pack?.(side) ?? '';
  const dress = dressArt(side, figure);
  // What is carried on the back is hidden by the body from the front and side, and covers the body
  // from behind.
  return side === 'back' ? dress + pack : pack + dress;
}

function dressArt(side: Side, { person, skin, outfit }: Figure): string {
  const { cut, cloth, trim, belt, marks } = outfit;
  // Women get the long trunk whatever the cut. `low` below must follow this choice: the long trunk
  // ends at y = 26 and its hem starts at 25, the short one ends at 12 and its hem starts at 11.
  const isLong = cut === 'robe' || isWoman(person);
  const trunk = trunks[isLong ? 'robe' : 'tunic'][side];
  const half = side === 'side' ? 24 : 32;
  const low = isLong ? 25 : 11;
  const hem = stroke(`M${-half} ${low}Q0 ${low + 10} ${half} ${low}`, trim, 7);
  const sash = stroke(`M${3 - half} -13Q0 -7 ${half - 3} -13`, belt, 8);
  const dots = marks
    ? each(
        [
          [-16, -28],
          [14, -30],
          [-20, 2],
          [2, 4],
          [20, 0],
        ],
        ([x, y]) => oval(x, y, 4, 4, marks),
      )
    : '';
  const neck = side === 'front' ? fill('M-12 -54L0 -36L12 -54Z', skin) + stroke('M-12 -54L0 -36L12 -54', trim, 4) : '';
  // Dots and hem run over the outline, so they are cut to the trunk. The sash is added outside the
  // cut and lies over both.
  const dress = piece(trunk, cloth, 6) + inside(trunk, dots + hem) + sash;
  if (cut === 'wrap') {
    const shoulder = side === 'side' ? '' : fill('M6 -60H34L26 -24Z', skin);
    const collar = stroke(side === 'side' ? 'M-14 -47Q0 -38 14 -47' : 'M-21 -47Q0 -32 21 -47', trim, 9);
    return piece(trunk, cloth, 6) + inside(trunk, shoulder + dots + hem) + sash + collar;
  }
  if (cut === 'cloak') {
    const cape =
      side === 'back' ? piece('M-24 -52Q0 -58 24 -52Q36 -10 42 22Q0 32 -42 22Q-36 -10 -24 -52Z', cloth, 6) : '';
    const fur = stroke(side === 'side' ? 'M-15 -46Q0 -38 15 -46' : 'M-23 -47Q0 -36 23 -47', trim, 13);
    // The open cloak is faked on the shirt: two strokes 22 wide run down the edges and are cut to
    // the trunk. In front they are centred at x = -32 and 32 at the top, so the shirt shows from
    // about -21 to 21. From behind the cape stands in for the whole trunk.
    const shirt =
      side === 'back'
        ? cape
        : piece(trunk, '#D9B483', 6) +
          inside(trunk, hem + stroke(`M${-half} -44L${-half + 4} 20M${half} -44L${half - 4} 20`, cloth, 22)) +
          sash;
    return shirt + fur;
  }
  if (cut === 'poncho') {
    const shape = side === 'side' ? PONCHO_SIDE : PONCHO;
    // Three V-shaped bands, 16 apart, with their points at y = -18, -2 and 14. The middle one
    // takes the trim; the outer two take the marks colour, or the trim where the outfit has no
    // marks. They reach x = 50, past the poncho, and need the cut below.
    const stripes = times(3, (i) =>
      stroke(`M-50 ${-38 + i * 16}L0 ${-18 + i * 16}L50 ${-38 + i * 16}`, i === 1 ? trim : (marks ?? trim), 5),
    );
    return piece(trunk, tone(cloth, -0.25), 5) + piece(shape, cloth, 5) + inside(shape, stripes);
  }
  return dress + (cut === 'robe' && side === 'front' ? stroke('M-14 -52L10 -14', trim, 6) : neck);
}

/** An arm from the shoulder down, with its hand. */
export function handArt({ skin, outfit }: Figure): string {
  const { cloth, isBare, cut, trim } = outfit;
  const hand = piece(disc(0, 41, 9.5), skin, 3);
  const arm = 'M-10 -4Q0 -13 10 -4L12 30Q0 37 -12 30Z';
  // Bare arms are settled before the cut is looked at, so a robe or cloak with `isBare` also gets
  // the short sleeve, which ends near y = 8.
  if (isBare)
    return (
      hand +
      piece(arm, skin, 4) +
      stroke('M-10 24Q0 29 10 24', trim, 6) +
      piece('M-11 -4Q0 -14 11 -4L11 8Q0 13 -11 8Z', cloth, 3)
    );
  // The same colour as the shirt under the cloak in `dressArt`; change the two together.
  const sleeve = cut === 'cloak' ? '#D9B483' : cloth;
  const wide = cut === 'robe' ? 'M-10 -4Q0 -13 10 -4L16 30Q0 38 -16 30Z' : arm;
  return hand + piece(wide, tone(sleeve, 0.06), 4) + stroke('M-12 28Q0 34 12 28', trim, 4.5);
}

/** A leg from the hip down, with its boot. */
export function footArt(side: Side, { outfit }: Pick<Figure, 'outfit'>): string {
  const { legs, boots } = outfit;
  const boot = side === 'side' ? 'M-11 20H9Q23 24 23 38Q6 42 -12 38Z' : 'M-12 20H12Q16 30 14 38Q0 42 -14 38Z';
  // The leg runs from y = -8, above the joint, to 28, and the boot starts at 20. These overlaps
  // keep hip and ankle closed when the leg swings.
  return piece(pill(-10, -8, 20, 36, 8), legs, 4) + piece(boot, boots, 4) + stroke('M-10 21H10', tone(boots, 0.25), 4);
}

/** Limbs as parts on the joints that all people share, from the back to the front. One arm and one leg do for both sides. */
export function jointed(side: Side, { body, head, arm, leg }: Record<'body' | 'head' | 'arm' | 'leg', string>): Part[] {
  // Pivots are places in the whole figure, not offsets from the parent: the head sits at -92,
  // which is the hip at -44 less the 48 up to the neck.
  const part = (name: string, x: number, y: number, parent: string, art: string): Part => ({
    name,
    pivot: [x, y],
    parent,
    art,
  });
  // Mirrors about x = 0, which is the joint itself, so the limb stays on its pivot.
  const other = (art: string) => `<g transform="scale(-1 1)">${art}</g>`;
  if (side === 'side') {
    // List order is paint order: the far arm goes behind the torso and the near arm over
    // everything. The names are the keys by which a pose turns the joints, as in `stride` of the
    // wayfarers.
    return [
      part('farArm', 3, -84, 'torso', arm),
      part('farLeg', 6, -40, '', leg),
      part('nearLeg', -6, -40, '', leg),
      part('torso', 0, -44, '', body),
      part('head', 0, -92, 'torso', head),
      part('nearArm', 0, -84, 'torso', arm),
    ];
  }
  // Facing us or away, both arms lie over the torso. A boot reaches 40 below its joint, so with
  // the hips at y = -40 the soles meet the ground at 0.
  return [
    part('farLeg', 14, -40, '', other(leg)),
    part('nearLeg', -14, -40, '', leg),
    part('torso', 0, -44, '', body),
    part('nearArm', -25, -84, 'torso', arm),
    part('farArm', 25, -84, 'torso', other(arm)),
    part('head', 0, -92, 'torso', head),
  ];
}
export const villagerParts = (side: Side, figure: Figure): Part[] =>
  jointed(side, {
    body: bodyArt(side, figure),
    head: headArt(side, figure),
    arm: handArt(figure),
    leg: footArt(side, figure),
  });
