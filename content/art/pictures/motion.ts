// Parts of what moves on pages and over the map, and clips that are drawn frame by frame.
import { basket, builder, hammerArm, knock, rope, scaffolding, troddenEarth } from '../kit/builders';
import { CELL, hexagon } from '../kit/cell';
import { floatingRune, request, upgrade } from '../kit/clips';
import { landFence } from '../kit/fence';
import { fire } from '../kit/fire';
import { move, type Point } from '../kit/svg';
import { CLOTH, cairn, LAP, pole, rainCloud, raindrop, STRIP, spark, strip } from '../kit/trophies';
import { broadBeams, fineBeams, innerCircle, outerCircle, softGlow, softRing } from '../kit/unveiling';
import { type Art, centred, family, twoDigits } from '../picture';
import { part } from './villagers';

/** The flag of weeks in a row; its cloth comes in strips. */
const streak: Record<string, Art> = {
  ...Object.fromEntries(
    Array.from({ length: CLOTH.strips }, (_, i): [string, Art] => [
      `strip_${i}`,
      { w: STRIP + LAP, h: CLOTH.h, draw: () => strip(i) },
    ]),
  ),
  pole: { w: 40, h: 270, draw: () => move(20, 265, pole()) },
  cairn: centred(170, cairn),
  cloud: centred(150, rainCloud),
  drop: centred(30, raindrop),
  star: centred(32, () => spark('#FFE08A')),
};

/** Soft, and seen at any size, so few dots will do. */
const lights: Record<string, Art> = {
  glow: centred(320, () => softGlow(160)),
  ring: centred(256, () => softRing(128)),
  broad: centred(512, broadBeams),
  fine: centred(512, fineBeams),
  circle_outer: centred(712, outerCircle),
  circle_inner: centred(564, innerCircle),
};

const scaffold: Record<string, Art> = {
  scaffold: centred(330, scaffolding),
  mason: part(200, () => builder('mason')),
  mason_arm: part(90, () => hammerArm('mason')),
  carpenter: part(200, () => builder('carpenter')),
  carpenter_arm: part(90, () => hammerArm('carpenter')),
  rope: centred(210, rope),
  basket: centred(100, basket),
  knock: centred(34, knock),
};

/** Frames under one name with running numbers, in their order. */
const clip = (name: string, count: number, size: number, draw: (time: number) => string) =>
  Object.fromEntries(
    Array.from({ length: count }, (_, i) => [`${name}_${twoDigits(i + 1)}`, centred(size, () => draw(i / count))]),
  );

/** Round a land that is being cleared: the far part lies behind what stands there, the near part before it. */
const [far, rightFar, rightNear, near, leftNear, leftFar] = hexagon(0.87).map(
  ([x, y]): Point => [x, y < 0 ? y + 32 : y], // people pass behind the far part
) as [Point, Point, Point, Point, Point, Point];
const fence = (...corners: Point[]): Art => ({
  w: CELL.wide * 2,
  h: CELL.high * 2,
  bleed: 44,
  draw: () => move(CELL.wide, CELL.high, landFence(corners)),
});
const groundwork = {
  'Reclamation_Fences_01-2x': fence(leftNear, leftFar, far, rightFar, rightNear),
  'Reclamation_Fences_02-2x': fence(leftNear, near, rightNear),
  Reclamation_Yard: centred(330, () => troddenEarth()),
};

export const motionPictures = [
  ...family('texture/reclaim', groundwork, 1),
  ...family(
    'anim/loading_fire/LoadingFire',
    clip('Anim_Loading_Fire', 12, 150, (time) => move(0, 55, fire(time))),
    1.5,
  ),
  // The board shows the one at its size, the other at half of it.
  ...family(
    'anim/camp/Camp',
    clip('camp_task', 18, 84, (time) => move(0, 0, request(time), 'scale(.7)')),
  ),
  ...family(
    'anim/camp/Camp',
    clip('camp_arrow', 14, 168, (time) => move(0, 10, upgrade(time), 'scale(1.3)')),
    1,
  ),
  ...family('anim/remains/Remains', clip('Remains', 32, 116, floatingRune), 1.5),
  ...family('anim/streak', streak),
  ...family('anim/unveiling', lights, 1),
  ...family('anim/card_build', scaffold, 1.5),
  ...family('anim/unveiling', { spark: centred(32, () => spark('#FFFFFF')) }),
];
