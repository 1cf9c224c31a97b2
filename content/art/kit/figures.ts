// People with a portrait as small figures, on the joints of the villagers. They take hair, hat and dress from the portrait,
// so that everybody knows them again.
import { beards, hairs } from './bust-hair';
import { hats } from './bust-hats';
import { folds, type Headdress } from './bust-shapes';
import { held } from './bust-things';
import { clothes, type Garment } from './bust-wardrobe';
import { type Person, whole } from './busts';
import { paint, tone } from './colour';
import { type Part, piece, pose, type Side } from './people';
import { disc, pill } from './shapes';
import { inside, mirrored, oval, type Point, stroke } from './svg';
import { heads, jointed } from './villagers';

const placed = (how: string, ...art: (string | undefined)[]) => {
  const all = art.filter(Boolean).join('');
  return all && `<g transform="${how}">${all}</g>`;
};

// ---- heads: the joint is the neck ----
/** From the head of a portrait to that of a figure, whose face is shorter. */
const UPPER = 'translate(0 -24) scale(.82)';
const LOWER = 'translate(0 -30) scale(.82 .56)';
/** What hangs down is shorter on a small body. */
const HANGING = 'translate(0 -42) scale(.82 .6)';
/** Seen from the side a hat sits a little towards the back, and a load lies behind. */
const ASIDE = 'translate(-6 -25) rotate(-8) scale(.8)';
const BEHIND = 'translate(-44 -24) scale(.4 .82)';

/** How much hair the other views show; usually it is short. */
const lengths: Partial<Record<keyof typeof hairs, 'rim' | 'long'>> = {
  sides: 'rim',
  tufts: 'rim',
  long: 'long',
  wild: 'long',
  waves: 'long',
  bob: 'long',
  braids: 'long',
  plait: 'long',
};

function lengthOf({ hair: [style], beard }: Person) {
  if (style !== 'none') return lengths[style] ?? 'short';
  return beard === 'none' ? undefined : 'rim'; // under a hat, where a portrait shows no hair
}

function headOf(person: Partial<Person>) {
  const who = whole(person);
  const [style, colour] = who.hair;
  const [kind, hatColour, trim = paint.red] = who.hat;
  const hair: Headdress = hairs[style](colour);
  const hat: Headdress = hats[kind](hatColour, trim);
  return { who, hair, hat, colour, length: lengthOf(who) };
}

/** What lies behind the body when the face is seen. */
export function behindHead(person: Partial<Person>): string {
  const { hair, hat } = headOf(person);
  return placed(UPPER, hat.load, hat.back) + placed(HANGING, hat.fall, hair.fall) + placed(UPPER, hair.back);
}

const smile = (colour: string) => stroke('M-6 -14Q0 -8 6 -14', colour, 4);
const LASHES = mirrored(stroke('M10 -37Q17 -43 24 -38L28 -41', '#3E2A3A', 3.4));
const closedEyes = (skin: string) =>
  mirrored(oval(17, -31, 6.5, 9, skin) + stroke('M10 -32Q17 -25 24 -32', '#3E2A3A', 4));
function frontHead(person: Partial<Person>): string {
  const { who, hair, hat, colour } = headOf(person);
  const brow = who.stern ? 'M10 -47Q18 -52 27 -49' : 'M10 -49Q18 -54 27 -48';
  const brows = mirrored(stroke(brow, tone(colour, -0.05), who.lips ? 2.8 : 4));
  const eyes = who.eyes === 'closed' ? closedEyes(who.skin) : who.lips ? LASHES : '';
  const face = heads.face('front', who.skin) + eyes + brows + placed(LOWER, beards[who.beard](colour));
  return (
    placed(HANGING, hair.body, hat.body) +
    face +
    smile(who.lips ?? '#A2524A') +
    placed(UPPER, hair.front, hat.front, hat.brow)
  );
}

export function headArt(side: Side, person: Partial<Person>): string {
  if (side === 'front') return frontHead(person);
  const { who, hair, hat, colour, length } = headOf(person);
  const cut = length ? piece(heads[length === 'rim' ? 'rim' : 'short'][side], colour, 5) : '';
  const face = heads.face(side, who.skin);
  if (side === 'back')
    return (
      face +
      cut +
      placed(UPPER, hat.front, hair.back) +
      placed(HANGING, hair.fall, hat.fall) +
      placed(UPPER, hat.back, hat.load)
    );
  const mane = length === 'long' ? piece(heads.long.side, tone(colour, -0.05), 5) : '';
  const beard = who.beard === 'none' ? '' : piece(heads.beard, colour, 4);
  const ear = piece(disc(-5, -30, 8, 9), tone(who.skin, -0.03), 3);
  return (
    placed(BEHIND, hat.load) +
    placed(ASIDE, hat.back, hair.back) +
    mane +
    face +
    beard +
    cut +
    ear +
    placed(ASIDE, hat.front)
  );
}

// ---- bodies: the joint is the hip ----
/** Half as wide as the hem, and how low it hangs. */
const trunk = (half: number, low: number, shoulder: number) =>
  `M${-shoulder} -50Q0 -57 ${shoulder} -50Q${shoulder + 6} -16 ${half} ${low}Q0 ${low + 9} ${-half} ${low}Q${-shoulder - 6} -16 ${-shoulder} -50Z`;

export function bodyArt(side: Side, person: Partial<Person>): string {
  const who = whole(person);
  const [kind, cloth, trim = paint.gold] = who.dress;
  const { body, over, isShort }: Garment = clothes[kind](cloth, trim, who.skin);
  const low = isShort ? 16 : 34;
  const half = (side === 'side' ? 24 : 33) + low / 8;
  const outline = trunk(half, low, side === 'side' ? 16 : 23);
  const chest =
    side === 'front' ? inside('M-60 -60H60V-8H-60Z', placed('translate(0 -84) scale(.45)', body, over)) : '';
  const hem = stroke(`M${-half} ${low - 3}Q0 ${low + 6} ${half} ${low - 3}`, trim, 6);
  const belt = stroke(`M${6 - half} -10Q0 -4 ${half - 6} -10`, trim, 6);
  const pleats = folds(cloth, `M-12 4L-15 ${low - 8}M11 4L14 ${low - 8}`, -0.14, 4);
  return piece(outline, cloth, 6) + inside(outline, chest + pleats + hem + belt);
}

export function armArt(person: Partial<Person>): string {
  const { skin, dress } = whole(person);
  const [kind, cloth, trim = paint.gold] = dress;
  const { arms = cloth }: Garment = clothes[kind](cloth, trim, skin);
  return piece(disc(0, 41, 9.5), skin, 3) + piece('M-10 -4Q0 -13 10 -4L13 30Q0 37 -13 30Z', tone(arms, 0.06), 4);
}
export const legArt = (side: Side, person: Partial<Person>) =>
  piece(pill(-10, -8, 20, 36, 8), whole(person).skin, 4) +
  piece(
    side === 'side' ? 'M-11 20H9Q23 24 23 38Q6 42 -12 38Z' : 'M-12 20H12Q16 30 14 38Q0 42 -14 38Z',
    paint.darkwood,
    4,
  );
export function thingArt(person: Partial<Person>): string {
  const { thing, skin } = whole(person);
  return thing ? held(thing, skin) : '';
}

/** Who holds something raises that arm by so many degrees; the thing lies in the hand there, smaller than on portraits. */
export const HOLDING = 62;
export const heldAt: Readonly<Record<Side, Point>> = { front: [65, -77], side: [-38, -74], back: [-65, -77] };
export const HELD_SIZE = 0.62;

/** Seen from the front, for `pose`. */
export function figure(person: Partial<Person>): Part[] {
  const body = bodyArt('front', person);
  const limbs = { body, head: headArt('front', person), arm: armArt(person), leg: legArt('front', person) };
  const hair: Part = { name: 'hair', pivot: [0, -92], parent: 'torso', art: behindHead(person) };
  const art = `<g transform="scale(${HELD_SIZE})">${thingArt(person)}</g>`;
  const thing: Part = { name: 'thing', pivot: heldAt.front, parent: 'torso', art };
  return [hair, ...jointed('front', limbs).flatMap((part) => (part.name === 'farArm' ? [thing, part] : part))];
}
/** Standing, with what the person holds. */
export const showing = (person: Partial<Person>) =>
  pose(figure(person), { nearArm: 13, farArm: person.thing ? -HOLDING : -13 });

// ---- lights around the greatest of them ----
const ring = (colour: string, width: number) =>
  `<g transform="scale(1 .36)">${stroke(disc(0, 0, 52), colour, width, 'opacity="0.8"')}${stroke(disc(0, 0, 52), '#FFFFFF', width * 0.22, 'opacity="0.7"')}</g>`;
export const lights = {
  ring_purple: ring('#B07AF0', 14),
  ring_gold: ring('#FFC83D', 16),
  spark: piece('M0 -13Q2 -2 13 0Q2 2 0 13Q-2 2 -13 0Q-2 -2 0 -13Z', '#FFF1B8', 1),
  glow_gold: oval(0, 0, 50, 70, '#FFE08A', 'opacity="0.28"') + oval(0, 6, 34, 50, '#FFF1B8', 'opacity="0.3"'),
};
