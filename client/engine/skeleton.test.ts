import { beforeEach, expect, test } from 'vitest';
import { usePictures } from './assets';
import { advance, tick } from './clock';
import { FrameAnimation } from './frames';
import { Root } from './node';
import { Skeleton } from './skeleton';
import { SkeletonData } from './skeletonData';

const place = [0, 0, 0, 10, 10, 10, 10, 0, 0] as const;
const showing = (...paths: string[]) =>
  usePictures({ pages: [['a.webp', 1]], pictures: Object.fromEntries(paths.map((path) => [path, place])) });
beforeEach(() => showing('npc/arm', 'npc/sleeve'));

const data = new SkeletonData({
  pictures: 'npc',
  bones: [
    { name: 'body', y: 100 },
    { name: 'arm', parent: 'body', x: 10 },
  ],
  slots: [
    { name: 'coat', bone: 'body' },
    { name: 'hand', bone: 'arm', region: 'arm', x: 50 },
  ],
  animations: {
    wave: {
      seconds: 1,
      bones: {
        arm: {
          rotate: [
            [0, 0],
            [1, 90],
          ],
        },
        body: {
          move: [
            [0, 0, 0, 'step'],
            [0.5, 0, 20],
          ],
        },
      },
      order: [[0.5, ['hand', 'coat']]],
      events: [
        [0.25, 'step'],
        [0.3, 'step'],
      ],
    },
  },
});

function figure() {
  const one = new Root().addChild(new Skeleton(data));
  return { one, hand: one.children[1] };
}

test('limbs follow their bones, y up and against the clock', () => {
  const { one, hand } = figure();
  expect([hand?.posX, hand?.posY]).toEqual([60, 100]);
  one.play('wave');
  advance(1);
  expect(hand?.posX).toBeCloseTo(10);
  expect(hand?.posY).toBeCloseTo(170);
  expect(hand?.angle).toBeCloseTo(-90);
  expect(one.children[0]).toBe(hand);
});

test('notices come on the next frame, several as one; another listener cancels them', () => {
  const { one } = figure();
  const log: string[] = [];
  one.onEvent = () => log.push('event');
  one.onEnd = () => log.push('end');
  one.play('wave', true);
  tick(0.4);
  expect(log).toEqual([]);
  tick(0.4);
  expect(log).toEqual(['event']);
  tick(0.4);
  one.onEnd = () => log.push('other');
  tick(0.1);
  expect(log).toEqual(['event']);
  advance(2);
  expect(log.filter((word) => word === 'other').length).toBe(2);
  one.play('unknown');
  advance(0.1);
  expect(log.at(-1)).toBe('other');
});

test('a frame clip takes one step a frame, in the order of its numbers', () => {
  showing(...Array.from({ length: 120 }, (_, i) => `fire/Burn_${120 - i}`), 'fire/Smoke_1');
  const fire = new Root().addChild(new FrameAnimation('fire'));
  const signals: string[] = [];
  fire.onSignal = (signal) => signals.push(signal);
  fire.play('Burn');
  expect(fire.picture.path).toBe('fire/Burn_1');
  tick(0.5);
  expect(fire.picture.path).toBe('fire/Burn_2');
  advance(12);
  expect([fire.picture.path, ...signals]).toEqual(['fire/Burn_120', 'finished']);
  fire.play('Smoke', true);
  advance(0.35);
  expect(signals.slice(1)).toEqual(['lastframe', 'lastframe', 'lastframe']);
});
