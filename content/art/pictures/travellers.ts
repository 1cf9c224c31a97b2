// Scouts and people of history as parts for their skeletons.
import { celebrityFigures, lights, scouts } from '../kit/travellers';
import { bodyArt, type Figure, footArt, handArt, headArt } from '../kit/villagers';
import { type Art, family } from '../picture';
import { PERSON_SCALE } from '../skeletons/person';
import { CELEBRITY_SCALE } from '../skeletons/travellers';
import { part, props } from './villagers';

const SIDES = ['front', 'side', 'back'] as const;

function parts(figure: Figure, scale: number): Record<string, Art> {
  const seen = SIDES.flatMap((side): [string, Art][] => {
    const look = { scale, mirror: side === 'side' };
    return [
      [`head_${side}`, part(150, () => headArt(side, figure), look)],
      [`body_${side}`, part(110, () => bodyArt(side, figure), look)],
      [`foot_${side}`, part(80, () => footArt(side, figure), look)],
    ];
  });
  return { ...Object.fromEntries(seen), hand: part(80, () => handArt(figure), { scale }) };
}
const { shadow, sign_light } = props;

export const travellerPictures = [
  ...Object.entries(scouts).flatMap(([name, figure]) =>
    family(`anim/npc/${name}`, { ...parts(figure, PERSON_SCALE), ...(shadow && { shadow }) }, 2.5),
  ),
  // Pages show them at twice their size.
  ...Object.entries(celebrityFigures).flatMap(([name, figure]) =>
    family(
      `anim/celebrity/${name}`,
      { ...parts(figure, CELEBRITY_SCALE), ...(shadow && { shadow }), ...(sign_light && { sign_light }) },
      4,
    ),
  ),
  ...family(
    'anim/celebrity_effect',
    Object.fromEntries(Object.entries(lights).map(([name, art]) => [name, part(90, () => art, { scale: 0.6 })])),
  ),
];
