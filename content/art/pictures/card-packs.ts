// Packs and chests that hold cards and clothes.
import { paint, tone } from '../kit/colour';
import { icons } from '../kit/icons';
import { type Pack, pack } from '../kit/packs';
import { disc, piece, pill } from '../kit/shapes';
import { move, oval, slab } from '../kit/svg';
import { type Art, centred, family } from '../picture';

const packed = (record: Pack): Art => ({ w: 210, h: 274, draw: () => move(105, 137, pack(record)) });

/** A chest in the colours of its worth. */
function chest(body: string, metal: string): string {
  const lid = piece('M-84 -10Q-84 -74 -32 -74H32Q84 -74 84 -10Z', body, 9);
  const box = piece(pill(-84, -10, 168, 82, 14), tone(body, -0.1), 9);
  const bands =
    slab(-62, -72, 18, 142, 4, metal) + slab(44, -72, 18, 142, 4, metal) + slab(-84, -16, 168, 16, 3, metal);
  const lock = piece(pill(-21, -28, 42, 48, 12), tone(metal, 0.25), 5) + oval(0, -6, 7, 8, '#79381E');
  return oval(6, 72, 84, 14, '#3A2560', 'opacity="0.18"') + lid + box + bands + lock;
}
const chestArt = (body: string, metal: string) => centred(200, () => chest(body, metal), { h: 180 });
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
  '17': chestArt('#C9834E', '#D9DDE8'),
  '18': chestArt('#B5573F', paint.gold),
  '19': chestArt('#5D86C8', '#E6ECF4'),
  '20': chestArt('#8A5AB8', paint.gold),
};
export const packPictures = family(
  'atlas/cardPack',
  Object.fromEntries(Object.entries(arts).map(([number, art]) => [`Shop_Package_${number}-2x`, art])),
  1,
);
