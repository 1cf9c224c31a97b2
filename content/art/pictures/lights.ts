// What shines at night: the windows and fires of houses and camps, each by the name of the picture that it lies on.
import { lightsAlone } from '../kit/looks';
import { move } from '../kit/svg';
import type { Picture } from '../picture';
import { buildingPictures } from './buildings';
import { mapPictures } from './map';

/** They glow softly, so few dots will do. */
const DENSITY = 0.6;

const lit = ({ w, h, bleed, draw, ...picture }: Picture): Picture => ({
  ...picture,
  w,
  h,
  bleed,
  folder: 'texture/light',
  density: DENSITY,
  // The filter's frame begins at the drawing's corner, not at the picture's.
  draw: () => move(-bleed, -bleed, lightsAlone(move(bleed, bleed, draw()), { w: w + bleed * 2, h: h + bleed * 2 })),
});

export const lightPictures = [...buildingPictures, ...mapPictures.filter(({ name }) => name.startsWith('Camp_'))].map(
  lit,
);
