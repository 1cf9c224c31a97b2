// Every skeleton of the game by the path under which the client loads it.
import type { SkeletonFile } from '../../../client/engine/skeletonFormat';
import { animalSkeletons } from './animals';
import { celebritySkeletons } from './celebrities';
import { travellerSkeletons } from './travellers';
import { trophySkeletons } from './trophies';
import { unveilingSkeletons } from './unveiling';
import { villagerSkeletons } from './villagers';
import { worksiteSkeletons } from './worksite';

export const skeletons: Readonly<Record<string, SkeletonFile>> = {
  ...villagerSkeletons,
  ...travellerSkeletons,
  ...celebritySkeletons,
  ...animalSkeletons,
  ...trophySkeletons,
  ...unveilingSkeletons,
  ...worksiteSkeletons,
};
