// Portraits of historic people as busts. A person is a small record of features (see celebrities); bust(record) draws it.
// Origin: the middle of the face. The head is about 110 wide, the shoulders 244; the picture ends 190 below the origin.

import { beards, hairs } from './bust-hair';
import { clothes, type Garment, type Headdress, hats } from './bust-wardrobe';
import { mix, paint, quality, type Rank, tone } from './colour';
import { type IconName, icons } from './icons';
import { disc, pill } from './shapes';
import { each, fill, inside, mirrored, move, oval, plump, slab, stroke, times } from './svg';
import { card } from './ui';

/** A person by features; what is left out is usual. */
export interface Person {
  skin: string;
  face: keyof typeof faces;
  eyes: keyof typeof lids;
  old?: boolean;
  stern?: boolean;
  lips?: string;
  style: keyof typeof hairs;
  hair: string;
  beard: keyof typeof beards;
  hat: keyof typeof hats;
  hatColour: string;
  hatTrim: string;
  clothes: keyof typeof clothes;
  cloth: string;
  trim: string;
  earrings?: string;
  /** What the hand holds. */
  prop?: keyof typeof things | IconName;
}

const shape = (d: string, colour: string, rim = 6) => plump(d, colour, { rim, light: 0.24, dark: 0.2, reach: 420 });

// ---- face ----
const faces = {
  // half the width at the cheeks, half the width of the jaw, how far down the chin
  oval: [50, 33, 62],
  soft: [52, 36, 58],
  long: [48, 32, 68],
  broad: [54, 42, 62],
  lean: [47, 28, 66],
} satisfies Record<string, [cheek: number, jaw: number, chin: number]>;
function head({ skin, face: kind }: Person) {
  const [cheek, jaw, chin] = faces[kind];
  const crown = `M${-cheek} -4Q${-cheek - 2} -66 0 -66Q${cheek + 2} -66 ${cheek} -4`;
  const beneath = `Q${cheek} 26 ${jaw} 44Q${jaw * 0.6} ${chin} 0 ${chin}Q${-jaw * 0.6} ${chin} ${-jaw} 44Q${-cheek} 26 ${-cheek} -4Z`;
  const ears = mirrored(shape(disc(-cheek, 2, 9, 12), tone(skin, -0.05), 3));
  return ears + shape(crown + beneath, skin);
}
const lids = {
  open: '',
  calm: stroke('M13 -6Q20 -13 29 -5', '#5A3B47', 4),
  lashes: stroke('M12 -7Q20 -14 29 -7L34 -11', '#3E2A3A', 4),
  kohl: stroke('M11 -4Q20 -13 30 -4H41', '#2E2A48', 5),
};
const glints = each([-20, 20], (x) => oval(x - 1.8, -3, 2, 2.5, '#FFFFFF'));
const eyes = (kind: keyof typeof lids) => mirrored(oval(20, 0, 5.6, 7.6, '#3E2A3A') + lids[kind]) + glints;
const brows = ({ hair, stern, lips }: Person) =>
  mirrored(stroke(stern ? 'M10 -17Q20 -25 32 -21' : 'M10 -20Q21 -27 32 -18', tone(hair, -0.1), lips ? 4 : 5.5));
const nose = (skin: string) => stroke('M-3 4Q-9 17 3 17', tone(skin, -0.24), 4);
const mouth = (lips = '') =>
  lips ? fill('M-9 31Q-4 28 0 30Q4 28 9 31Q0 40 -9 31Z', lips) : stroke('M-8 32Q0 38 8 32', '#A2524A', 4);
const blush = mirrored(oval(31, 16, 9, 5.5, '#F2796E', 'opacity="0.32"'));
const wrinkles = (skin: string) =>
  stroke('M-20 -38Q0 -43 20 -38M-13 -47Q0 -50 13 -47', tone(skin, -0.16), 3) +
  mirrored(stroke('M37 -2L43 -6M38 4L44 5M24 22Q29 27 28 33', tone(skin, -0.16), 3));
const face = (who: Person) =>
  head(who) + blush + (who.old ? wrinkles(who.skin) : '') + nose(who.skin) + brows(who) + eyes(who.eyes);

// ---- neck, jewellery, and a hand with what it holds ----
const neck = (skin: string) =>
  shape('M-21 40H21V82Q0 102 -21 82Z', tone(skin, -0.14), 3) +
  fill('M-21 50H21V72Q0 90 -21 72Z', '#5A2A50', 'opacity="0.16"');
const earrings = (colour: string) => mirrored(oval(52, 18, 3, 3, colour) + shape(disc(53, 27, 7), colour, 2));
const land = 'M-34 -18Q-18 -34 -6 -20Q4 -6 -12 2Q-30 8 -34 -18ZM8 6Q26 -6 34 8Q26 30 10 24Z';
const things = {
  // held things that are no icon; as large as the icons
  finger: (skin: string) => shape(pill(-18, -26, 14, 42, 7), skin, 3), // the hand of somebody who explains
  brush: () => stroke('M0 40L0 -14', '#8A5640', 9) + shape('M-9 -14Q-10 -30 0 -46Q10 -30 9 -14Z', '#3E3448', 3),
  globe: () =>
    stroke('M-30 30Q0 44 30 30M0 28V42', paint.bronze, 6) +
    shape(disc(0, -4, 34), paint.blue) +
    inside(disc(0, -4, 34), fill(land, paint.leaf)) +
    stroke('M-38 -20Q0 -10 38 10', paint.gold, 5),
  compass: () =>
    stroke('M0 -34L-20 38', paint.iron, 8) +
    stroke('M0 -34L20 38', tone(paint.iron, -0.2), 8) +
    shape(disc(0, -36, 9), paint.gold, 3) +
    stroke('M-11 6Q0 12 11 6', paint.gold, 5),
  crook: () =>
    stroke('M0 60V-18Q0 -44 20 -44Q36 -42 34 -26', paint.gold, 10) +
    each([0, 22, 44], (y) => slab(-5, y, 10, 8, 0, paint.blue)),
  spear: () => stroke('M0 80V-40', '#8A5640', 8) + shape('M-13 -36L0 -78L13 -36Q0 -28 -13 -36Z', '#C5CFDD', 3),
};
function hand(prop: NonNullable<Person['prop']>, { skin, cloth, clothes: kind }: Person): string {
  const sleeve = shape('M58 190Q50 140 60 122H98Q112 150 114 190Z', tone(kind === 'collar' ? skin : cloth, 0.06), 5);
  const thing =
    prop in things
      ? (things[prop as keyof typeof things] as (skin: string) => string)(skin)
      : icons[prop as IconName]();
  const fist = shape(pill(61, 100, 36, 29, 12), skin, 4) + stroke('M73 107V119M82 107V120', tone(skin, -0.2), 3);
  return sleeve + move(79, 95, thing, 'scale(.82)') + fist;
}

const usual: Person = {
  skin: '#F3BC8C',
  face: 'oval',
  eyes: 'open',
  style: 'short',
  hair: '#6B4438',
  beard: 'none',
  hat: 'none',
  hatColour: paint.gold,
  hatTrim: paint.red,
  clothes: 'tunic',
  cloth: paint.red,
  trim: paint.gold,
};
/** The bust of a person, drawn from back to front. */
export function bust(record: Partial<Person>): string {
  const who = { ...usual, ...record };
  const hair: Headdress = hairs[who.style](who.hair);
  const hat: Headdress = hats[who.hat](who.hatColour, who.hatTrim);
  const garment: Garment = clothes[who.clothes];
  const behind = [hat.back, hair.back];
  const body = [garment(who.cloth, who.trim, who.skin), neck(who.skin), hat.body];
  const features = [face(who), who.earrings && earrings(who.earrings), beards[who.beard](who.hair), mouth(who.lips)];
  const before = [hair.front, hat.front, who.prop && hand(who.prop, who)];
  return [...behind, ...body, ...features, ...before].filter(Boolean).join('');
}

const rays = (colour: string) =>
  times(9, (i) => `<g transform="rotate(${i * 40})">${fill('M-13 0L-42 -330H42L13 0Z', colour, 'opacity="0.34"')}</g>`);
/** Portrait in its frame: cut at the sides and below, but hats may rise above the rim. Its lower end is free for the name. */
export function portrait(who: Partial<Person>, rank: Rank, w = 236, h = 312): string {
  const field = pill(9, 9, w - 18, h - 22, 17);
  const openAbove = `M9 -80H${w - 9}V${h - 30}q0 17 -17 17H26q-17 0 -17 -17Z`;
  const background = inside(field, move(w / 2, 120, rays(mix(quality[rank], '#FFFFFF', 0.45))));
  return card(w, h, rank) + background + inside(openAbove, move(w / 2, 132, bust(who)));
}
