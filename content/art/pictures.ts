// Every picture of the game.
import type { Picture } from './picture';
import { animalPictures } from './pictures/animals';
import { buildingPictures } from './pictures/buildings';
import { packPictures } from './pictures/card-packs';
import { celebrityPictures } from './pictures/celebrities';
import { goalPictures } from './pictures/goals';
import { guidePictures } from './pictures/guide';
import { interfacePictures } from './pictures/interface';
import { lightPictures } from './pictures/lights';
import { mapPictures } from './pictures/map';
import { milestonePictures } from './pictures/milestones';
import { motionPictures } from './pictures/motion';
import { peoplePictures } from './pictures/people';
import { scenePictures } from './pictures/scenes';
import { servicePictures } from './pictures/services';
import { tagPictures } from './pictures/tags';
import { travellerPictures } from './pictures/travellers';
import { villagerPictures } from './pictures/villagers';
import { visitorPictures } from './pictures/visitors';
import { weatherPictures } from './pictures/weather';
import { wonderPictures } from './pictures/wonders';

/**
 * Joins the families into one flat list; a new family is drawn only once it is spread here. Each
 * call makes a new array around the same Picture records, and nothing is drawn yet, since a record
 * holds a draw function that sheetOf calls later. Two records with the same folder and name are
 * not caught here but by the tests.
 */
export const allPictures = (): Picture[] => [
  ...interfacePictures,
  ...buildingPictures,
  ...mapPictures,
  ...scenePictures,
  ...wonderPictures,
  ...peoplePictures,
  ...milestonePictures,
  ...goalPictures,
  ...packPictures,
  ...servicePictures,
  ...tagPictures,
  ...villagerPictures,
  ...travellerPictures,
  ...celebrityPictures,
  ...animalPictures,
  ...weatherPictures,
  ...lightPictures,
  ...guidePictures,
  ...visitorPictures,
  ...motionPictures,
];

export { names } from './pictures/names';
