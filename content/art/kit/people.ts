// Villagers and animals as loose parts on bones. Origin: the ground between the feet. A villager is about 190 high.
// Every part has a pivot (its joint, in figure units), a parent and art drawn around that joint.
import { paint, SHADE, tone } from './colour';
import { type IconName, icons } from './icons';
import { disc, pill } from './shapes';
import { blob, chance, each, fill, oval, type Point, plump, slab, stroke } from './svg';

/** One bone with its art. Turning it turns all parts that hang on it. */
export interface Part {
  /**
   * The key for `parent` and for `Turns`. Names must be unique within a figure, because `pose`
   * takes the first match.
   */
  name: string;
  /**
   * Measured from the origin of the figure, not from the parent's joint, so moving a parent's
   * pivot does not carry its children along.
   */
  pivot: Point;
  /**
   * A name that matches no part ends the chain. Parents must not form a loop, or `pose` would
   * never finish.
   */
  parent?: string;
  art: string;
}
export type Side = 'front' | 'side' | 'back';
/** Degrees by the names of parts. */
export type Turns = Record<string, number>;

export interface Look {
  skin: string;
  hair: string;
  cloth: string;
  legs: string;
  trim: string;
  band: string;
  bun: boolean;
  tool?: IconName;
  /** Which way a tool points: -1 or 1. */
  reach: number;
}

/**
 * `cloths` serves both the clothes and the headband, so the two can come out alike.
 */
const skins = ['#FFD2A8', '#F3BC8C', '#D99A6C', '#A86E4C'],
  hairs = ['#7A4A3B', '#4B3440', '#C9763B', '#F0BE62'],
  cloths = [paint.red, paint.teal, paint.orange, paint.blue, '#8DBB4E', paint.violet];
/** A plump piece of a figure, softer than those of icons. */
export const piece = (d: string, colour: string, rim = 5) => plump(d, colour, { rim, light: 0.25, dark: 0.2 });
const P = piece;
/**
 * The glint sits up and to the left in both eyes, as if from one light.
 */
export const eye = (x: number, y: number) =>
  oval(x, y, 5, 7.2, '#3E2A3A') + oval(x - 1.6, y - 2.8, 1.9, 2.3, '#FFFFFF');

/**
 * The bun is drawn first, so the head covers its lower half. From the side it moves to x = -26,
 * the back of a head that faces right.
 */
function head(side: Side, { skin, hair, band, bun }: Look) {
  const knot = bun ? P(disc({ front: 0, back: 0, side: -26 }[side], -96, 18), hair, 4) : '';
  return knot + bareHead(side, { skin, hair, band });
}
/**
 * Draws the head without a bun. Layers go from back to front: ears or nose, face, features, hair
 * and the strap last, so the hair covers the edge of the forehead. In the side view the ear lies
 * over the hair instead.
 */
function bareHead(side: Side, { skin, hair, band }: Pick<Look, 'skin' | 'hair' | 'band'>) {
  const face = P('M-43 -38Q-44 -82 0 -83Q44 -82 43 -38Q41 -1 0 0Q-41 -1 -43 -38Z', skin, 6),
    lock = (d: string) => P(d, hair, 5);
  const strap = (d: string) => stroke(d, tone(band, -0.12), 9) + stroke(d, band, 6);
  if (side === 'back')
    return (
      lock('M-46 -36Q-50 -92 0 -93Q50 -92 46 -36Q42 -4 22 -3Q10 4 0 -2Q-10 4 -22 -3Q-42 -4 -46 -36Z') +
      stroke('M-14 -72Q-24 -58 -24 -40M10 -70Q20 -56 21 -38', tone(hair, -0.16), 4) +
      strap('M-45 -50Q0 -34 45 -50')
    );
  if (side === 'side')
    return (
      oval(42, -26, 6.5, 5.5, tone(skin, -0.07)) +
      face +
      oval(20, -20, 8, 5, '#F58A7E', 'opacity="0.5"') +
      eye(24, -34) +
      stroke('M25 -12Q30 -12 33 -16', '#A2524A', 3.5) +
      lock(
        'M30 -74Q16 -62 8 -62Q10 -46 2 -42Q-2 -26 -10 -12Q-22 2 -34 -8Q-50 -20 -47 -48Q-42 -92 2 -93Q30 -92 38 -66Q34 -64 30 -74Z',
      ) +
      P(disc(-5, -30, 8, 9), tone(skin, -0.03), 3) +
      strap('M-46 -52Q-6 -48 34 -66')
    );
  return (
    P(disc(-43, -32, 8, 9), skin, 3) +
    P(disc(43, -32, 8, 9), tone(skin, -0.08), 3) +
    face +
    oval(-26, -18, 8, 5, '#F58A7E', 'opacity="0.5"') +
    oval(26, -18, 8, 5, '#F58A7E', 'opacity="0.5"') +
    eye(-17, -31) +
    eye(17, -31) +
    stroke('M-6 -14Q0 -8 6 -14', '#A2524A', 3.8) +
    lock('M-46 -34Q-52 -92 0 -93Q52 -92 46 -34Q40 -44 37 -56Q20 -54 8 -66Q-8 -50 -35 -52Q-40 -44 -46 -34Z') +
    strap('M-42 -58Q-4 -50 6 -62M8 -62Q22 -54 42 -58')
  );
}
/**
 * Drawn around the hip joint at y = -44, so the shoulders at -50 lie 94 above the ground. Buckle
 * and neckline appear in front only.
 */
const torso = (side: Side, { cloth, trim }: Look) =>
  P(
    side === 'side'
      ? 'M-15 -50Q0 -56 15 -50Q20 -20 23 10Q0 18 -23 10Q-20 -20 -15 -50Z'
      : 'M-22 -50Q0 -57 22 -50Q28 -20 32 10Q0 20 -32 10Q-28 -20 -22 -50Z',
    cloth,
    6,
  ) +
  (side === 'side'
    ? stroke('M-21 9Q0 17 21 9', trim, 6.5) + stroke('M-19 -13Q0 -8 19 -13', paint.darkwood, 7)
    : stroke('M-30 9Q0 19 30 9', trim, 6.5) +
      stroke('M-26 -13Q0 -7 26 -13', paint.darkwood, 7) +
      (side === 'front'
        ? slab(-6, -16, 12, 11, 3, paint.gold) + fill('M-11 -53L0 -38L11 -53Z', tone(cloth, -0.3))
        : ''));
/**
 * The tool is drawn first so that hand and sleeve lie over it. A `reach` of -1 both moves it to
 * the left and mirrors it. The hand comes before the sleeve, which hides the wrist. A far arm
 * never shows the tool and is toned differently.
 */
const arm = ({ cloth, skin, tool, reach }: Look, far = false) =>
  (tool && !far ? `<g transform="translate(${12 * reach} 16) scale(${0.7 * reach} .7)">${icons[tool]()}</g>` : '') +
  P(disc(0, 41, 9.5), far ? tone(skin, -0.1) : skin, 3) +
  P('M-10 -4Q0 -13 10 -4L12 30Q0 37 -12 30Z', far ? tone(cloth, -0.12) : tone(cloth, 0.06), 4);
/**
 * The sole curves down to 40 below the joint, and the hips sit at y = -40, so the boots just touch
 * the ground. Keep the two in step when changing the length.
 */
const leg = ({ legs }: Look, side: Side, far = false) =>
  P(pill(-10, -8, 20, 36, 8), far ? tone(legs, -0.12) : legs, 4) +
  P(
    side === 'side' ? 'M-11 20H9Q23 24 23 38Q6 42 -12 38Z' : 'M-12 20H12Q16 30 14 38Q0 42 -14 38Z',
    far ? tone(paint.darkwood, -0.12) : paint.darkwood,
    4,
  );

/** Parts of a villager, back to front. view: 'front', 'side' (facing right; mirror for left) or 'back'. */
export function villager(seed: string | number, view: Side = 'front', own: Partial<Look> = {}): Part[] {
  // The view is not part of the seed, so front, side and back show the same villager. The number 7
  // and the text '7' give the same one.
  const r = chance(`folk/${seed}`);
  // All picks are made before `own` is laid over them, so overriding one trait leaves the others
  // as they were. A key passed as undefined still replaces its pick.
  const look: Look = {
    skin: r.pick(skins),
    hair: r.pick(hairs),
    cloth: r.pick(cloths),
    legs: r.pick(['#B98A62', '#8E7A9A', '#7F8FA8']),
    trim: paint.cream,
    band: r.pick(cloths),
    bun: r.chance(0.4),
    reach: view === 'side' ? 1 : -1, // tools point forward, or outward from the body
    ...own,
  };
  // Seen from the front or back, both arms are equally near, so the second is not marked as far.
  // It gets a look without the tool instead, or the tool would appear twice.
  const empty = { ...look, tool: undefined };
  const part = (name: string, x: number, y: number, parent: string, art: string): Part => ({
    name,
    pivot: [x, y],
    parent,
    art,
  });
  const body = part('torso', 0, -44, '', torso(view, look));
  const headPart = part('head', 0, -92, 'torso', head(view, look));
  // From the side, the far limbs go behind the body and the near arm over everything.
  if (view === 'side') {
    return [
      part('farArm', 3, -84, 'torso', arm(look, true)),
      part('farLeg', 6, -40, '', leg(look, view, true)),
      part('nearLeg', -6, -40, '', leg(look, view)),
      body,
      headPart,
      part('nearArm', 0, -84, 'torso', arm(look)),
    ];
  }
  // From the back, the near arm goes under the head; from the front, over it.
  const nearArm = part('nearArm', -25, view === 'back' ? -86 : -84, 'torso', arm(look));
  return [
    part('farLeg', 14, -40, '', leg(look, view, true)),
    part('nearLeg', -14, -40, '', leg(look, view)),
    body,
    part('farArm', 25, -86, 'torso', arm(empty)),
    ...(view === 'back' ? [nearArm, headPart] : [headPart, nearArm]),
  ];
}
/**
 * Positive angles turn clockwise, which swings a hanging arm to the left. At 13 degrees the hand,
 * 41 below the shoulder, moves about 9 units outward. Parts not named here stay at 0.
 */
export const rest: Record<Side, Turns> = {
  front: { nearArm: 13, farArm: -13 },
  back: { nearArm: 13, farArm: -13 },
  side: { nearArm: 6, farArm: -8 },
};

/** A sheep seen from the side, facing right. */
export function sheep(seed: number, wool = '#FFF6E6'): Part[] {
  // The same seed gives the same sheep. The puffs take their draws before the tuft on the head
  // does, so changing them alters the tuft as well.
  const r = chance(`sheep/${seed}`),
    dark = '#6B5060',
    foot = (far = false) => P(pill(-6, -4, 12, 34, 5), far ? tone(dark, -0.15) : dark, 3);
  const puffs = each(
    [
      [-34, 8, 24],
      [34, 6, 24],
      [-20, -18, 26],
      [20, -20, 27],
      [0, 12, 30],
      [0, -8, 34],
      [-6, -28, 20],
    ],
    ([x, y, k]) => P(blob(x, y, k, k * 0.94, r, { wobble: 0.04 }), wool, 6),
  );
  // The body follows the legs to hide their tops. The legs have no parent, so they stay planted
  // when the body turns. The far feet end at y = 0 and the near ones at 2, a little closer to the
  // viewer.
  return [
    { name: 'farBack', pivot: [-20, -30], art: foot(true) },
    { name: 'farFront', pivot: [30, -30], art: foot(true) },
    { name: 'tail', pivot: [-54, -66], parent: 'body', art: P(disc(-6, 2, 11, 10), wool, 4) },
    { name: 'nearBack', pivot: [-32, -28], art: foot() },
    { name: 'nearFront', pivot: [20, -28], art: foot() },
    { name: 'body', pivot: [0, -58], art: puffs },
    {
      name: 'head',
      pivot: [48, -78],
      parent: 'body',
      art:
        P('M-22 -16Q-16 -34 6 -32Q30 -24 32 -2Q28 14 10 13Q-16 12 -22 -16Z', dark, 5) +
        P('M-24 -14Q-44 -18 -46 -2Q-32 6 -20 -4Z', dark, 4) +
        oval(12, -10, 5.5, 6.5, '#FFFFFF') +
        oval(13.5, -9.5, 3.2, 4.4, '#2E2230') +
        stroke('M20 5Q25 5 28 1', '#3F2B3A', 3) +
        P(blob(-8, -32, 19, 14, r), wool, 5),
    },
  ];
}

/** Puts parts together; `turns` gives each bone's angle in degrees. */
export function pose(parts: readonly Part[], turns: Turns = {}, { shadow = 34 } = {}): string {
  // Builds the transform from the root down, each turn around its own joint in the resting figure.
  // A near arm gets the torso's rotation around (0, -44) and then its own around (-25, -84). A
  // bone without an entry in `turns` gets 0.
  const bone = (name = ''): string => {
    const p = parts.find((q) => q.name === name);
    return p ? `${bone(p.parent)} rotate(${turns[name] ?? 0} ${p.pivot.join(' ')})` : '';
  };
  // The groups lie side by side rather than nested, so the order of the list alone decides what
  // covers what. That lets a far arm hang on the torso and still be painted behind it.
  return (
    oval(shadow * 0.18, 0, shadow * 1.25, shadow * 0.36, SHADE, 'opacity="0.2"') +
    parts.map((p) => `<g transform="${bone(p.name)} translate(${p.pivot.join(' ')})">${p.art}</g>`).join('')
  );
}
