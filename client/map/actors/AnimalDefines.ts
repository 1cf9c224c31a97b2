enum AnimalType {
  Deer = 'Deer',
  Pheasant = 'Pheasant',
  Cow = 'Cow',
  Pig = 'Pig',
  Sheep = 'Sheep',
  Bear = 'Bear',
  Horse = 'Horse',
  Wolf = 'Wolf',
}

/** Names of animations; the side from which the animal is seen is added to them. */
export enum AnimalActionType {
  Walk = 'walk',
  Run = 'run',
  Glance = 'glance',
  Rest = 'rest',
  LieDown = 'liedown',
  Frightened = 'frightened',
}

const RUN_SPEED = 60;
const walkSpeeds: Readonly<Record<string, number>> = {
  [AnimalType.Bear]: 20,
  [AnimalType.Cow]: 20,
  [AnimalType.Horse]: 30,
  [AnimalType.Sheep]: 30,
  [AnimalType.Pig]: 30,
};
const NIMBLE = 40;
/** Units a second. */
export const getMoveSpeed = (kind: string, run: boolean) => (run ? RUN_SPEED : (walkSpeeds[kind] ?? NIMBLE));
