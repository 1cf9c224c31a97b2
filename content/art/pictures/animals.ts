// The animals' parts for their skeletons.
import { animals, legArt, skullArt, tailArt, trunkArt } from '../kit/animals';
import { groundShadow } from '../kit/signs';
import { type Art, family } from '../picture';
import { ANIMAL_SCALE } from '../skeletons/animals';
import { part } from './villagers';

const SIDES = ['front', 'side', 'back'] as const;

/**
 * Every animal gets a folder of its own with thirteen pictures: head, body, tail and shadow for
 * each of three sides, and one leg shared by all sides.
 */
export const animalPictures = Object.entries(animals).flatMap(([name, animal]) => {
  const drawn = (reach: number, draw: () => string, mirror = false) =>
    part(reach, draw, { scale: ANIMAL_SCALE, mirror });
  const parts = SIDES.flatMap((side): [string, Art][] => {
    const mirror = side === 'side';
    // Seen from the side the shadow follows the animal's length, otherwise its height. An animal
    // 100 long and 50 high gets 115 from the side and 60 from the front.
    const width = mirror ? animal.long * 1.15 : animal.high * 1.2;
    return [
      [`head_${side}`, drawn(90, () => skullArt(side, animal), mirror)],
      [`body_${side}`, drawn(90, () => trunkArt(side, name, animal), mirror)],
      [`tail_${side}`, drawn(80, () => tailArt(side, animal), mirror)],
      [`shadow_${side}`, drawn(100, () => groundShadow(width))],
    ];
  });
  return family(`anim/animal/${name}`, { ...Object.fromEntries(parts), leg: drawn(60, () => legArt(animal), true) }, 2);
});
