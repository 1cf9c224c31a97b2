import { box, type Piece } from '../../engine/box';
import { Particles } from '../../engine/particles';
import { Skeleton } from '../../engine/skeleton';
import { SkeletonData } from '../../engine/skeletonData';
import { type EasingName, easings, tween } from '../../engine/tween';
import { sign } from '../../framework/look/signs';
import { named } from '../named';

const walker = new SkeletonData({
  pictures: 'ui',
  bones: [
    { name: 'hip', y: 70 },
    { name: 'head', parent: 'hip', y: 74 },
    { name: 'left', parent: 'hip', x: -10, y: -6 },
    { name: 'right', parent: 'hip', x: 10, y: -6 },
  ],
  slots: [
    { name: 'far', bone: 'left', region: 'flat-16', y: -24, tint: '#7d3822' },
    { name: 'coat', bone: 'hip', region: 'round-blue', y: 14 },
    { name: 'near', bone: 'right', region: 'flat-16', y: -24, tint: '#a0522d' },
    { name: 'face', bone: 'head', region: 'star' },
  ],
  animations: {
    walk: {
      seconds: 0.8,
      bones: {
        hip: {
          move: [
            [0, 0, 0, 'smooth'],
            [0.2, 0, 8, 'smooth'],
            [0.4, 0, 0, 'smooth'],
            [0.6, 0, 8, 'smooth'],
            [0.8, 0, 0],
          ],
        },
        left: {
          rotate: [
            [0, -30, 'smooth'],
            [0.4, 30, 'smooth'],
            [0.8, -30],
          ],
        },
        right: {
          rotate: [
            [0, 30, 'smooth'],
            [0.4, -30, 'smooth'],
            [0.8, 30],
          ],
        },
        head: {
          rotate: [
            [0, -6, 'smooth'],
            [0.4, 6, 'smooth'],
            [0.8, -6],
          ],
        },
      },
    },
  },
});

function figure(region?: string) {
  const one = new Skeleton(walker);
  one.play('walk', true);
  if (region) one.changeSlotSkin('coat', region);
  one.posY = -80;
  const frame = box({ width: 200, height: 220, back: 'ui/inset' });
  frame.addChild(one);
  return frame;
}

function sparks() {
  const frame = box({ width: 640, height: 240, back: 'ui/inset', backTint: '#5C6787', clip: true });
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

function runner(easing: EasingName) {
  const star = sign('ui/star', 40);
  const way = box({ width: 300, height: 44, back: 'ui/bar' });
  way.addChild(star);
  star.posX = -120;
  tween(star)
    .repeatForever(tween(star).by(1, { posX: 240 }, { easing }).delay(0.4).by(0, { posX: -240 }))
    .start();
  return named(easing, way);
}

export const motion = (): Piece[] => [
  named(
    'new Skeleton(data), .play(name, loop), .changeSlotSkin(slot, region)',
    figure(),
    figure('round-red'),
    figure('round-gold'),
  ),
  named('new Particles({ pictures, rate, life, speed, … })', sparks()),
  named('tween(node).by(1, { posX: 240 }, { easing })', ...(Object.keys(easings) as EasingName[]).map(runner)),
];
