// Scouts on their way out.
import { paint, tone } from './colour';
import { band, brims, dome, feathers, type Outfit } from './outfits';
import { piece, type Side } from './people';
import { pill } from './shapes';
import { each, stroke } from './svg';
import type { Figure } from './villagers';

/** A hat with a wide brim. */
const wideHat = (side: Side, colour: string, ribbon: string) =>
  dome(side, colour) +
  stroke(brims[side], tone(colour, -0.18), 22) +
  stroke(brims[side], colour, 17) +
  stroke(side === 'side' ? 'M-43 -64Q-6 -58 36 -76' : 'M-42 -70Q0 -60 42 -70', ribbon, 7);
/**
 * From behind, a second shape covers the nape from y -54 down to 2 and there is no brim; the other
 * sides get a lighter edge along the brim instead.
 */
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
    // The bag is scaled around its own origin and only then moved, so size leaves its place on the
    // back alone. Seen from the side it is narrower: with size 1.3 the width factor is 0.66 * 1.3
    // = 0.858, while the height factor stays 1.3.
    return `<g transform="translate(${x} -22) scale(${side === 'side' ? 0.66 * size : 1.05 * size} ${size})">${art}</g>`;
  };

const clothes = {
  cut: 'tunic',
  trim: paint.cream,
  belt: paint.darkwood,
  legs: '#B98A62',
  boots: '#6B4438',
  isCap: true,
} as const;
/**
 * Merges in two steps. The outfit is laid over the shared clothes, so a scout may replace trim or
 * isCap; cloth, hat and pack have no default and the type demands them. look is spread last, so an
 * outfit given there would replace the merged one whole.
 */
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
      // A band instead of a hat, so isCap from the shared clothes must be switched off as well;
      // this is the only scout that does so.
      hat: (side) => band(side, '#FFF1D0', 13),
      pack: bundle('#D9B483', paint.violet, 1.3),
      isCap: false,
    },
    { skin: '#DDA073', hair: '#4B3440' },
  ),
};
