// Scouts on their way out, and people of history as small figures.
import { paint, tone } from './colour';
import { band, brims, crown, dome, feathers, type Outfit, turned } from './outfits';
import { piece, type Side } from './people';
import { disc, pill } from './shapes';
import { each, oval, stroke } from './svg';
import type { Figure } from './villagers';

/** A hat with a wide brim. */
const wideHat = (side: Side, colour: string, ribbon: string) =>
  dome(side, colour) +
  stroke(brims[side], tone(colour, -0.18), 22) +
  stroke(brims[side], colour, 17) +
  stroke(side === 'side' ? 'M-43 -64Q-6 -58 36 -76' : 'M-42 -70Q0 -60 42 -70', ribbon, 7);
const hood = (side: Side, colour: string) =>
  side === 'back'
    ? dome(side, colour) + piece('M-46 -54Q0 -38 46 -54Q46 -4 0 2Q-46 -4 -46 -54Z', colour, 5)
    : dome(side, colour) + stroke(brims[side], tone(colour, 0.18), 8);

/** A bag behind the shoulders; from the front it looks over them. */
const bundle =
  (colour: string, blanket: string, size = 1) =>
  (side: Side) => {
    const x = side === 'side' ? -24 : 0;
    const art =
      piece('M-27 -26Q0 -36 27 -26Q31 8 20 20Q0 26 -20 20Q-31 8 -27 -26Z', colour, 5) +
      stroke('M-25 -4Q0 4 25 -4', tone(colour, -0.25), 5) +
      piece(pill(-32, -44, 64, 19, 9), blanket, 4) +
      each([-18, 18], (strap) => stroke(`M${strap} -44V-27`, '#7A4A3B', 5));
    return `<g transform="translate(${x} -22) scale(${side === 'side' ? 0.66 * size : 1.05 * size} ${size})">${art}</g>`;
  };
const shield = (side: Side) =>
  side === 'front'
    ? ''
    : `<g transform="translate(${side === 'side' ? -20 : 0} -20) scale(${side === 'side' ? 0.5 : 1} 1)">${piece(disc(0, 0, 31), '#4F7FA8', 5) + stroke('M0 -24V24M-24 0H24', '#F4D9A0', 7) + piece(disc(0, 0, 8), '#C9D2E0', 3)}</g>`;

const clothes = {
  cut: 'tunic',
  trim: paint.cream,
  belt: paint.darkwood,
  legs: '#B98A62',
  boots: '#6B4438',
  isCap: true,
} as const;
const scout = (
  outfit: Partial<Outfit> & Pick<Outfit, 'cloth' | 'hat' | 'pack'>,
  look: Partial<Figure> = {},
): Figure => ({
  person: 'man',
  skin: '#F3BC8C',
  hair: '#7A4A3B',
  outfit: { ...clothes, ...outfit },
  ...look,
});

/** By the names of their skeletons. The last two go together: a leader and porters. */
export const scouts: Readonly<Record<string, Figure>> = {
  Expedition_A: scout({ cloth: '#6FAE4E', hat: (side) => hood(side, '#5E9A48'), pack: bundle('#C98F5C', paint.teal) }),
  Expedition_B: scout(
    { cloth: '#4F9FE0', hat: (side) => wideHat(side, '#D9B26A', paint.red), pack: bundle('#B9794A', '#F4D9A0') },
    { person: 'woman', skin: '#8A5A41', hair: '#33252F' },
  ),
  Expedition_C: scout(
    {
      cloth: '#C8504E',
      trim: paint.gold,
      hat: (side) => wideHat(side, '#8A5640', paint.gold),
      back: (side) => feathers(side, ['#FFF6E6', '#F79A45'], 26, 46),
      pack: bundle('#8A5640', paint.red),
    },
    { skin: '#FFE0C4', hair: '#C9763B' },
  ),
  Expedition_D: scout(
    {
      cloth: '#F0A24A',
      hat: (side) => band(side, '#FFF1D0', 13),
      pack: bundle('#D9B483', paint.violet, 1.3),
      isCap: false,
    },
    { skin: '#DDA073', hair: '#4B3440' },
  ),
};

const hornless = (side: Side) =>
  dome(side, '#A9B4C8') +
  band(side, '#D9A04E', 9) +
  stroke(side === 'side' ? 'M-6 -96V-56' : 'M0 -98V-52', '#D9A04E', 8);
const turban = (side: Side) =>
  dome(side, '#F79A45') +
  stroke('M-38 -64Q-8 -92 38 -74M-40 -78Q0 -98 36 -86', tone('#F79A45', 0.3), 6) +
  band(side, '#F9B262', 12) +
  (side === 'back' ? '' : turned(side === 'side' ? 28 : 0, -66, 0, piece('M-8 0Q0 -28 8 0Q0 9 -8 0Z', '#43B9AE', 2)));
const updo = (side: Side) =>
  piece(disc(crown(side) - (side === 'side' ? 24 : 0), -94, 18), '#5A3A38', 4) + band(side, paint.cream, 6);

/** By `SpineName` of the design table. */
export const celebrityFigures: Readonly<Record<string, Figure>> = {
  Ashoka: {
    person: 'man',
    skin: '#DDA073',
    hair: '#3A2C36',
    outfit: {
      ...clothes,
      cut: 'robe',
      cloth: '#FFCF70',
      trim: '#D9574E',
      belt: '#D9574E',
      legs: '#FFF1D0',
      boots: paint.gold,
      marks: '#FFF1D0',
      hat: turban,
    },
  },
  Hypatia: {
    person: 'woman',
    skin: '#DDA073',
    hair: '#5A3A38',
    outfit: {
      ...clothes,
      cut: 'robe',
      cloth: '#FBE9D0',
      trim: paint.teal,
      belt: paint.gold,
      legs: '#F0DFC0',
      boots: '#B9794A',
      isCap: false,
      hat: updo,
    },
  },
  LeifErikson: {
    person: 'man',
    skin: '#FFD2AE',
    hair: '#E8B45A',
    outfit: {
      ...clothes,
      cut: 'cloak',
      cloth: '#4F7FA8',
      trim: '#A9826A',
      belt: '#D9A04E',
      isBearded: true,
      hat: hornless,
      pack: shield,
    },
  },
};

/** Lights around the greatest of them. */
const ring = (colour: string, width: number, squeeze: number) =>
  `<g transform="scale(1 ${squeeze})"><ellipse rx="52" ry="52" fill="none" stroke="${colour}" stroke-width="${width}" opacity="0.55"/><ellipse rx="52" ry="52" fill="none" stroke="#FFFFFF" stroke-width="${width * 0.4}" opacity="0.8"/></g>`;
export const lights = {
  ring_purple: ring('#B583EE', 14, 0.36),
  ring_gold: ring('#FFC83D', 16, 0.36),
  spark: piece('M0 -13Q2 -2 13 0Q2 2 0 13Q-2 2 -13 0Q-2 -2 0 -13Z', '#FFF1B8', 1),
  glow_gold: oval(0, 0, 50, 70, '#FFE08A', 'opacity="0.28"') + oval(0, 6, 34, 50, '#FFF1B8', 'opacity="0.3"'),
};
