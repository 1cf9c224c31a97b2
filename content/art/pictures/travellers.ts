// Scouts as parts for their skeletons.
import { scouts } from '../kit/travellers';
import { bodyArt, type Figure, footArt, handArt, headArt } from '../kit/villagers';
import { type Art, family } from '../picture';
import { part, props } from './villagers';

const SIDES = ['front', 'side', 'back'] as const;

/**
 * Only the side view is flipped; front and back stay as drawn.
 */
function parts(figure: Figure): Record<string, Art> {
  const seen = SIDES.flatMap((side): [string, Art][] => {
    const look = { mirror: side === 'side' };
    return [
      [`head_${side}`, part(150, () => headArt(side, figure), look)],
      [`body_${side}`, part(110, () => bodyArt(side, figure), look)],
      [`foot_${side}`, part(80, () => footArt(side, figure), look)],
    ];
  });
  // One hand serves all three views, since `handArt` takes no side.
  return { ...Object.fromEntries(seen), hand: part(80, () => handArt(figure)) };
}
const { shadow } = props;

/**
 * The shadow is borrowed from the villagers' props. It is spread in only when there is one, so a
 * missing shadow adds no key.
 */
export const travellerPictures = Object.entries(scouts).flatMap(([name, figure]) =>
  family(`anim/npc/${name}`, { ...parts(figure), ...(shadow && { shadow }) }, 2.5),
);
