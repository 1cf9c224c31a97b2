// Portraits of historic people as busts. A person is a small record of features (see celebrities); bust(record) draws it.
// Origin: the middle of the face. The head is about 110 wide, the shoulders 244; the picture ends 190 below the origin.

import { beards, hairs } from './bust-hair';
import { hats } from './bust-hats';
import { type Headdress, piece } from './bust-shapes';
import { held, type Thing } from './bust-things';
import { clothes, type Garment } from './bust-wardrobe';
import { mix, paint, quality, type Rank, tone } from './colour';
import { disc, pill } from './shapes';
import { each, fill, inside, mirrored, move, oval, stroke, times } from './svg';
import { card } from './ui';

export const skin = {
  pale: '#FFE0C4',
  fair: '#FFD2AE',
  warm: '#F3BC8C',
  tan: '#DDA073',
  brown: '#B87B54',
  dark: '#8A5A41',
};

type Worn<Kind> = readonly [kind: Kind, colour: string, trim?: string];

/** A person by features; what is left out is usual. */
export interface Person {
  skin: string;
  face: keyof typeof faces;
  eyes: keyof typeof eyes;
  old?: boolean;
  stern?: boolean;
  lips?: string;
  /** Brows and beard have its colour too. */
  hair: readonly [style: keyof typeof hairs, colour: string];
  beard: keyof typeof beards;
  hat: Worn<keyof typeof hats>;
  dress: Worn<keyof typeof clothes>;
  earrings?: string;
  /** What the hand holds. */
  thing?: Thing;
}

// ---- face ----
const faces = {
  // half the width at the cheeks, half the width of the jaw, how far down the chin
  oval: [50, 33, 62],
  soft: [52, 36, 58],
  long: [48, 32, 68],
  broad: [54, 42, 62],
  lean: [47, 28, 66],
} satisfies Record<string, [cheek: number, jaw: number, chin: number]>;
function skull({ skin, face: kind }: Person) {
  const [cheek, jaw, chin] = faces[kind];
  const crown = `M${-cheek} -4Q${-cheek - 2} -66 0 -66Q${cheek + 2} -66 ${cheek} -4`;
  const beneath = `Q${cheek} 26 ${jaw} 44Q${jaw * 0.6} ${chin} 0 ${chin}Q${-jaw * 0.6} ${chin} ${-jaw} 44Q${-cheek} 26 ${-cheek} -4Z`;
  const ears = mirrored(piece(disc(-cheek, 2, 9, 12), tone(skin, -0.05), 3));
  return ears + piece(crown + beneath, skin);
}
const pupils =
  mirrored(oval(20, 0, 5.6, 7.6, '#3E2A3A')) + each([-20, 20], (x) => oval(x - 1.8, -3, 2, 2.5, '#FFFFFF'));
const lids = (d: string, colour: string, width = 4) => pupils + mirrored(stroke(d, colour, width));
const eyes = {
  open: pupils,
  calm: lids('M13 -6Q20 -13 29 -5', '#5A3B47'),
  lashes: lids('M12 -7Q20 -14 29 -7L34 -11', '#3E2A3A'),
  kohl: lids('M11 -4Q20 -13 30 -4H41', '#2E2A48', 5),
  closed: mirrored(stroke('M11 0Q20 8 29 0', '#5A3B47', 4)),
};
const brows = ({ hair: [, colour], stern, lips }: Person) =>
  mirrored(stroke(stern ? 'M10 -17Q20 -25 32 -21' : 'M10 -20Q21 -27 32 -18', tone(colour, -0.1), lips ? 4 : 5.5));
const nose = (skin: string) => stroke('M-3 4Q-9 17 3 17', tone(skin, -0.24), 4);
const mouth = (lips = '') =>
  lips ? fill('M-9 31Q-4 28 0 30Q4 28 9 31Q0 40 -9 31Z', lips) : stroke('M-8 32Q0 38 8 32', '#A2524A', 4);
const blush = mirrored(oval(31, 16, 9, 5.5, '#F2796E', 'opacity="0.32"'));
const wrinkles = (skin: string) =>
  stroke('M-20 -38Q0 -43 20 -38M-13 -47Q0 -50 13 -47', tone(skin, -0.16), 3) +
  mirrored(stroke('M37 -2L43 -6M38 4L44 5M24 22Q29 27 28 33', tone(skin, -0.16), 3));
const earrings = (colour: string) => mirrored(oval(52, 18, 3, 3, colour) + piece(disc(53, 27, 7), colour, 2));
function face(who: Person): string {
  const { skin, old, earrings: jewels, beard, hair, lips } = who;
  const features = skull(who) + blush + (old ? wrinkles(skin) : '') + nose(skin) + brows(who) + eyes[who.eyes];
  return features + (jewels ? earrings(jewels) : '') + beards[beard](hair[1]) + mouth(lips);
}

// ---- neck, and a hand with what it holds ----
const neck = (skin: string) =>
  piece('M-21 40H21V82Q0 102 -21 82Z', tone(skin, -0.14), 3) +
  fill('M-21 50H21V72Q0 90 -21 72Z', '#5A2A50', 'opacity="0.16"');
function hand(thing: Thing, skin: string, sleeves: string): string {
  const sleeve = piece('M58 190Q50 130 60 110H98Q112 140 114 190Z', tone(sleeves, 0.06), 5);
  const fist = piece(pill(61, 88, 36, 29, 12), skin, 4) + stroke('M73 95V107M82 95V108', tone(skin, -0.2), 3);
  return sleeve + move(77, 70, held(thing, skin), 'scale(.9)') + fist;
}

const usual: Person = {
  skin: '#F3BC8C',
  face: 'oval',
  eyes: 'open',
  hair: ['short', '#6B4438'],
  beard: 'none',
  hat: ['none', paint.gold],
  dress: ['tunic', paint.red],
};
export const whole = (person: Partial<Person>): Person => ({ ...usual, ...person });
/** The bust of a person, drawn from back to front. */
export function bust(person: Partial<Person>): string {
  const who = whole(person);
  const [style, colour] = who.hair;
  const [hatKind, hatColour, hatTrim = paint.red] = who.hat;
  const [dressKind, cloth, trim = paint.gold] = who.dress;
  const hair: Headdress = hairs[style](colour);
  const hat: Headdress = hats[hatKind](hatColour, hatTrim);
  const dress: Garment = clothes[dressKind](cloth, trim, who.skin);
  const behind = [hat.load, hat.back, hat.fall, hair.fall, hair.back];
  const body = [dress.body, neck(who.skin), dress.over, hair.body, hat.body];
  const before = [hair.front, hat.front, hat.brow, who.thing && hand(who.thing, who.skin, dress.arms ?? cloth)];
  return [...behind, ...body, face(who), ...before].filter(Boolean).join('');
}

const rays = (colour: string) =>
  times(9, (i) => `<g transform="rotate(${i * 40})">${fill('M-13 0L-42 -330H42L13 0Z', colour, 'opacity="0.34"')}</g>`);
/** Portrait in its frame: cut at the sides and below, but hats may rise above the rim. Its lower end is free for the name. */
export function portrait(who: Partial<Person>, rank: Rank, w = 236, h = 312): string {
  const field = pill(9, 9, w - 18, h - 22, 17);
  const openAbove = `M9 -80H${w - 9}V${h - 30}q0 17 -17 17H26q-17 0 -17 -17Z`;
  const background = inside(field, move(w / 2, 120, rays(mix(quality[rank], '#FFFFFF', 0.45))));
  return card(w, h, rank) + background + inside(openAbove, move(w / 2 - 8, 132, bust(who)));
}
