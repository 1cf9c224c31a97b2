/*
 * Shows skeletons that walk, two kinds of particles, and one star for each easing that runs along
 * a bar. Skeletons are loaded in the background: figure returns its frame at once, and the data is
 * put into the skeleton when it arrives. Particles and tweens need no such wait.
 */
import { box, type Piece } from '../../engine/box';
import { Particles } from '../../engine/particles';
import { Skeleton } from '../../engine/skeleton';
import { loadSkeleton } from '../../engine/skeletonData';
import { type EasingName, easings, tween } from '../../engine/tween';
import { sign } from '../../framework/look/signs';
import { named } from '../named';

function figure(path: string, action: string, scale = 1) {
  const one = new Skeleton();
  one.posY = -30;
  one.uniformScale = scale;
  // Asked for before there is any data, so this relies on the skeleton remembering the action
  // until its data is set.
  one.play(action, true);
  void loadSkeleton(path).then((data) => {
    // The group may be gone by the time loading ends. The check keeps data from being set on a
    // node that is no longer valid.
    if (one.isValid) one.data = data;
  });
  const frame = box({ width: 154, height: 200, back: 'ui/inset' });
  frame.addChild(one);
  return frame;
}

function sparks() {
  const frame = box({ width: 640, height: 240, back: 'ui/inset', backTint: '#5C6787', clip: true });
  // Drops start at 140, just above the top edge at 120. Even the slowest and shortest-lived covers
  // 600 × 0.5 = 300, enough for the 260 down to the bottom edge. The area is wider than the frame
  // because the drops fall at a slant.
  const rain = new Particles({
    ...{ pictures: ['ui/pixel'], rate: 120, capacity: 200, life: [0.5, 0.6], speed: [600, 700], direction: -100 },
    ...{ area: { width: 700, height: 10 }, size: [0.3, 0.5], stretch: 1.2, opacity: 160 },
  });
  rain.posY = 140;
  const stars = new Particles({
    ...{ pictures: ['ui/star'], rate: 12, life: [0.8, 1.4], speed: [120, 260], spread: 60, pull: -260 },
    ...{ size: [0.4, 0.9], spin: [-200, 200] },
  });
  stars.posY = -80;
  frame.addChild(rain, stars);
  return frame;
}

/**
 * Handed straight to map, which also passes an index. A second parameter added here would silently
 * receive it.
 */
function runner(easing: EasingName) {
  const star = sign('ui/star', 40);
  const way = box({ width: 300, height: 44, back: 'ui/bar' });
  way.addChild(star);
  // From -120 the star runs 240 to 120, which leaves 30 to each end of the bar of 300.
  star.posX = -120;
  // One round is a second of eased movement, a rest of 0.4 and a jump back that takes no time.
  // Both moves are relative and must cancel out, or the star would drift further with each round.
  tween(star)
    .repeatForever(tween(star).by(1, { posX: 240 }, { easing }).delay(0.4).by(0, { posX: -240 }))
    .start();
  return named(easing, way);
}

export const motion = (): Piece[] => [
  named(
    'new Skeleton(await loadSkeleton(path)), .play(name, loop)',
    figure('anim/npc/NPC_front/NPC_front', 'walk', 2),
    figure('anim/npc/NPC_side/NPC_side', 'walk', 2),
    figure('anim/animal/Deer/Animal_Deer', 'walk_side', 1.5),
    figure('anim/animal/Sheep/Animal_Sheep', 'walk_front', 1.5),
  ),
  named('new Particles({ pictures, rate, life, speed, … })', sparks()),
  named('tween(node).by(1, { posX: 240 }, { easing })', ...(Object.keys(easings) as EasingName[]).map(runner)),
];
