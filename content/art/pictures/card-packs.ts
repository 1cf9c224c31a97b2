// Packs and chests that hold cards and clothes.
import { paint, SHADE, tone } from '../kit/colour';
import { type IconName, icons } from '../kit/icons';
import { type Pack, pack } from '../kit/packs';
import { disc, pill } from '../kit/shapes';
import { move, oval, plump, slab } from '../kit/svg';
import { type Art, centred, family } from '../picture';

/**
 * All solid parts in these pictures go through here, so they share one reach and differ only in
 * their rim, which runs from 4 for small parts to 9 for the large bodies.
 */
const piece = (d: string, colour: string, rim: number) => plump(d, colour, { rim, reach: 220 });

/**
 * The pack is drawn around 0/0 and moved by half the box, 105 of 210 and 137 of 274, to stand in
 * its middle.
 */
const packed = (record: Pack): Art => ({ w: 210, h: 274, draw: () => move(105, 137, pack(record)) });

/** A chest of cards of one quality. */
interface Chest {
  body: string;
  metal: string;
  /** What its cards are for; without it they are of all kinds. */
  sign?: IconName;
}
/**
 * Signs are added by spreading into a new object, as in { ...PURPLE, sign: 'house' }, so this
 * constant stays without one and goes on showing a lock.
 */
const PURPLE: Chest = { body: '#9A68D6', metal: '#E6ECF4' };
const GOLDEN: Chest = { body: paint.gold, metal: '#D9574E' };

/**
 * Fits the closed chest only: the uprights run from y -70 to 70, over lid and box alike, and the
 * crossbar covers the seam at y -10. The open chest draws shorter ones itself.
 */
const bands = (metal: string) =>
  slab(-62, -70, 18, 140, 4, metal) + slab(44, -70, 18, 140, 4, metal) + slab(-84, -16, 168, 16, 3, metal);
const lock = (metal: string) => piece(pill(-21, -28, 42, 48, 12), tone(metal, 0.25), 5) + oval(0, -6, 7, 8, '#79381E');
/**
 * Takes the place of the lock when a chest has a sign. Discs of 43 and 35 leave a ring of metal 8
 * wide, and the icon, scaled to 56 units, fits into the inner disc.
 */
const plate = (metal: string, sign: IconName) =>
  piece(disc(0, -6, 43), metal, 5) + piece(disc(0, -6, 35), paint.cream, 4) + move(0, -6, icons[sign](), 'scale(.56)');
/**
 * Has to come first in a drawing to lie beneath the chest. Its centre at y 72 is the foot of the
 * box, which starts at -10 and is 82 high.
 */
const shadow = oval(6, 72, 84, 14, SHADE, 'opacity="0.18"');

/** One card to choose. */
const choice = ({ body, metal, sign }: Chest) =>
  centred(
    200,
    () =>
      shadow +
      piece('M-84 -10Q-84 -74 -32 -74H32Q84 -74 84 -10Z', body, 9) +
      piece(pill(-84, -10, 168, 82, 14), tone(body, -0.1), 9) +
      bands(metal) +
      (sign ? plate(metal, sign) : lock(metal)),
    { h: 180 },
  );

/** All cards at once: they don't let it close. */
const treasure = ({ body, metal }: Chest) => {
  // The card is drawn around its own 0/0, so it turns about its middle before it is moved into
  // place.
  const card = (x: number, y: number, turn: number) =>
    `<g transform="translate(${x} ${y}) rotate(${turn})">${piece(pill(-27, -36, 54, 72, 9), paint.cream, 5)}${move(0, -6, icons.star(), 'scale(.36)')}</g>`;
  // The order of the parts makes the depth: lid, dark inside, cards, then the front of the box.
  // The middle card reaches from y -68 to 4 and the front begins at -10, so its lowest 14 units
  // are hidden and it seems to stand in the chest.
  return centred(
    200,
    () =>
      shadow +
      piece('M-80 0L-86 -52Q-84 -86 -44 -86H44Q84 -86 86 -52L80 0Z', tone(body, -0.12), 9) +
      piece('M-66 0L-70 -46Q-68 -70 -38 -70H38Q68 -70 70 -46L66 0Z', tone(body, -0.55), 5) +
      card(-40, -24, -16) +
      card(40, -24, 16) +
      card(0, -32, 0) +
      piece(pill(-84, -10, 168, 82, 14), body, 9) +
      slab(-62, -10, 18, 80, 4, metal) +
      slab(44, -10, 18, 80, 4, metal) +
      slab(-84, -12, 168, 16, 3, metal) +
      lock(metal),
    { h: 180 },
  );
};
/** Clothes on a hanger, wrapped with a bow. */
const clothes = (colour: string) =>
  centred(
    200,
    () =>
      piece(pill(-78, -46, 156, 118, 16), colour, 9) +
      slab(-14, -46, 28, 118, 0, paint.gold) +
      piece(pill(-86, -66, 172, 34, 12), tone(colour, 0.15), 7) +
      slab(-14, -66, 28, 34, 0, tone(paint.gold, 0.2)) +
      piece('M0 -62Q-52 -62 -46 -92Q-30 -110 0 -62Q30 -110 46 -92Q52 -62 0 -62Z', paint.gold, 5) +
      piece(disc(0, 12, 36), '#FFF6E4', 5) +
      move(0, 12, icons.armour(), 'scale(.5)'),
  );

/** By the number in the picture's name. */
const arts: Record<string, Art> = {
  '01': packed({ colour: '#43B9AE', band: '#FFE08A', sign: 'gift' }),
  '02': packed({ colour: '#F0963E', band: '#FFE08A', sign: 'star' }),
  '03': packed({ colour: '#C9A58A', band: '#F4E7B8', sign: 'cards' }),
  '04': packed({ colour: '#5B7FD6', sign: 'house' }),
  '05': clothes('#5DB7F2'),
  '06': clothes('#B583EE'),
  '07': clothes('#F2718C'),
  '09': packed({ colour: '#D9574E', band: '#F6B64A', sign: 'crown' }),
  '10': packed({ colour: '#4FA667', band: '#F4E7B8', sign: 'house' }),
  '11': packed({ colour: '#8A6AC8', band: '#E2CCF6', sign: 'temple' }),
  '12': packed({ colour: '#7CAF45', band: '#FFF0B0', sign: 'axe' }),
  '13': packed({ colour: '#D9703F', band: '#FFE08A', sign: 'hammer' }),
  '14': packed({ colour: '#E9A23F', band: '#FFF3DF', sign: 'stall' }),
  '15': packed({ colour: '#7F8FA8', band: '#E6ECF4', sign: 'stoneaxe' }),
  '16': packed({ colour: '#C9784A', band: '#FFE0B0', sign: 'bronze' }),
  '17': treasure(PURPLE),
  '18': treasure(GOLDEN),
  '19': choice(PURPLE),
  '20': choice(GOLDEN),
  '21': choice({ ...PURPLE, sign: 'house' }),
  '22': choice({ ...GOLDEN, sign: 'house' }),
  '23': choice({ ...PURPLE, sign: 'axe' }),
  '24': choice({ ...GOLDEN, sign: 'axe' }),
  '25': choice({ ...PURPLE, sign: 'stall' }),
  '26': choice({ ...GOLDEN, sign: 'stall' }),
  '27': choice({ ...PURPLE, sign: 'temple' }),
  '28': choice({ ...GOLDEN, sign: 'temple' }),
};
/**
 * The keys are strings so that their leading zero survives in the name: '01' becomes
 * Shop_Package_01-2x.
 */
export const packPictures = family(
  'atlas/cardPack',
  Object.fromEntries(Object.entries(arts).map(([number, art]) => [`Shop_Package_${number}-2x`, art])),
  1,
);
