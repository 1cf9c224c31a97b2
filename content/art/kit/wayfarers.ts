// Travellers on the road of the focus scene, seen from the side and going right. Origin: the road between feet or wheels.
import { paint, SHADE, tone } from './colour';
import { type Look, type Part, pose, villager } from './people';
import { disc, pill } from './shapes';
import { each, move, oval, plump, slab, stroke, times } from './svg';

const piece = (d: string, colour: string, rim = 5) => plump(d, colour, { rim, light: 0.25, dark: 0.2, reach: 200 });
/** Arms and legs in the middle of a step; `angle` runs from -28 to 28 and back. */
const stride = (angle: number) => ({ nearArm: angle, farArm: -angle, nearLeg: -angle, farLeg: angle });

/** Somebody with a bundle on the back and a staff in the hand. */
export function wanderer(seed: string, { step = 20, ...look }: Partial<Look> & { step?: number } = {}): string {
  const blanket = piece(pill(-22, -40, 42, 17, 8), paint.teal, 3);
  const bundle =
    piece('M-20 -26Q8 -34 20 -20Q26 10 16 26Q-8 34 -22 22Q-30 -4 -20 -26Z', '#C98F5C') +
    stroke('M-22 0Q0 8 22 2', '#8A5640', 5) +
    blanket;
  const staff = stroke('M0 0L8 -132', '#8A5640', 7) + oval(8, -134, 6, 6, '#B9794A');
  return (
    move(-30, -78, bundle) + pose(villager(seed, 'side', look), { ...stride(step), nearArm: -46 }) + move(40, 0, staff)
  );
}

// ---- a donkey, in loose parts on joints like the sheep in people.mjs ----
const COAT = '#B7A39A';
const HOOF = '#5F4A55';
const leg = (far = false) =>
  piece(pill(-6, -4, 13, 44, 5), far ? tone(COAT, -0.2) : COAT, 3) + piece(pill(-7, 31, 15, 11, 4), HOOF, 2);
const ear = (light: number) => piece('M-6 4Q-14 -24 -4 -38Q8 -24 7 4Z', tone(COAT, light), 3);
const tail = stroke('M0 0Q-12 10 -10 32', COAT, 6) + piece(disc(-10, 36, 6, 9), HOOF, 2);
const saddle =
  piece('M-20 -30Q4 -36 22 -30Q28 -6 20 14Q0 20 -18 14Q-26 -8 -20 -30Z', paint.red, 4) +
  stroke('M-18 10Q0 16 20 10', paint.gold, 5);
const body = piece('M-52 -2Q-52 -30 -16 -27Q26 -32 48 -22Q60 4 40 20Q0 32 -40 20Q-52 14 -52 -2Z', COAT, 7) + saddle;

const mane = piece('M-26 4Q-22 -30 0 -46Q-4 -24 -14 6Z', HOOF, 3);
const skull = piece('M-30 22Q-24 -22 -4 -40Q12 -50 34 -30Q50 -18 46 -8Q40 4 22 -2Q12 -6 8 -6Q4 22 -8 36Z', COAT);
const muzzle =
  piece('M28 -30Q52 -20 47 -7Q41 4 27 -1Q20 -14 28 -30Z', '#F1E4D8', 3) + stroke('M36 -4Q41 -4 43 -9', '#9C7F76', 3);
const eye = oval(17, -24, 4.6, 6.2, '#3E2A3A') + oval(15.6, -26.4, 1.7, 2, '#FFFFFF');
const halter = stroke('M24 -36L24 0', paint.red, 5);
const head =
  mane + move(2, -40, ear(-0.12), 'rotate(-24)') + skull + muzzle + move(-2, -38, ear(0), 'rotate(4)') + eye + halter;

export const donkey = (): Part[] => [
  { name: 'farBack', pivot: [-26, -42], art: leg(true) },
  { name: 'farFront', pivot: [36, -42], art: leg(true) },
  { name: 'tail', pivot: [-50, -72], parent: 'body', art: tail },
  { name: 'nearBack', pivot: [-38, -40], art: leg() },
  { name: 'nearFront', pivot: [26, -40], art: leg() },
  { name: 'body', pivot: [0, -64], art: body },
  { name: 'head', pivot: [44, -76], parent: 'body', art: head },
];

// ---- a covered cart; its lantern shines at night ----
const rim = `${disc(0, 0, 34)}M-24 0a24 24 0 1 0 48 0a24 24 0 1 0 -48 0Z`;
const spokes = times(4, (i) => `<g transform="rotate(${i * 45})">${slab(-25, -3, 50, 6, 2, '#A9694A')}</g>`);
export const wheel = (turn: number) =>
  `<g transform="rotate(${turn})">${spokes}</g>${piece(rim, paint.wood, 4)}${piece(disc(0, 0, 8), paint.darkwood, 2)}`;
/** Without its wheel, which turns by itself where the cart moves. */
export function cartBody(cover = '#FFF0D6') {
  const shaft = stroke('M40 -52L132 -62', paint.darkwood, 7);
  const hoops = each([-34, 0, 34], (x) => stroke(`M${x} -78Q${x * 1.24} -122 ${x * 0.9} -150`, tone(cover, -0.14), 4));
  const box = piece(pill(-72, -80, 142, 34, 7), paint.wood) + stroke('M-62 -64H60', tone(paint.wood, -0.22), 4);
  const lantern =
    stroke('M-72 -96V-78', paint.darkwood, 4) +
    slab(-82, -104, 19, 24, 6, paint.lit) +
    slab(-84, -108, 23, 7, 3, paint.darkwood);
  const shadow = oval(10, 0, 92, 12, SHADE, 'opacity="0.2"');
  return shadow + shaft + piece('M-66 -76Q-76 -152 0 -154Q76 -152 62 -76Z', cover, 7) + hoops + box + lantern;
}
export const cart = ({ cover = '#FFF0D6', turn = 12 } = {}) => cartBody(cover) + move(0, -34, wheel(turn));

/** Cart, donkey, and the carter who walks ahead. */
export function caravan(seed: string, { step = 18, ...look }: Partial<Look> & { step?: number } = {}): string {
  const trot = { nearFront: step, farFront: -step, nearBack: -step, farBack: step };
  const animal = move(0, 0, pose(donkey(), trot, { shadow: 52 }), 'scale(1.16)');
  const rope = stroke('M92 -98Q108 -70 124 -74', paint.darkwood, 4);
  const carter = move(136, 0, pose(villager(seed, 'side', look), { ...stride(step), nearArm: 24 }), 'scale(.94)');
  return move(-164, 0, cart()) + animal + rope + carter;
}
