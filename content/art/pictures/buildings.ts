// Every building of the cards: a plan for each, drawn in the manner of its age.
import { type Age, Site, type Style } from '../kit/site';
import { move } from '../kit/svg';
import { type Art, alone, family } from '../picture';
import { bronzeTown } from './bronze-town';
import { bronzeWork } from './bronze-work';
import { ironAge } from './iron-age';
import { stoneAge } from './stone-age';

/** By base id: what sets the site apart, and who builds on it. */
export type Plans = Record<number, [style: Partial<Style>, build: (site: Site) => void]>;

/** Pictures stand with the middle of their box on the centre of a cell; roofs may rise above the box. */
const SIZE = 320;

function art(age: Age, [style, build]: Plans[number]): Art {
  const draw = () => {
    const site = new Site({ age, ...style });
    build(site);
    return move(SIZE / 2, SIZE / 2, site.draw());
  };
  return { w: SIZE, h: SIZE, draw, bleed: 120 };
}
const pictures = (age: Age, plans: Plans) =>
  Object.entries(plans).map(([base, plan]): [string, Art] => [`House_${base}-2x`, art(age, plan)]);

export const buildingPictures = family(
  'texture/building',
  alone(
    Object.fromEntries([
      ...pictures('stone', stoneAge),
      ...pictures('bronze', { ...bronzeTown, ...bronzeWork }),
      ...pictures('iron', ironAge),
    ]),
  ),
  1,
);
