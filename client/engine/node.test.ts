/*
 * Checks nodes, schedules, layouts and tweens without a renderer loop: each test builds its own
 * small tree or record and moves time by hand with `advance`, or has layouts computed with
 * `settleLayouts`, before it looks at the outcome. The steps within a test build on each other, so
 * their order matters.
 */
import { expect, test } from 'vitest';
import { column, row } from './box';
import { advance } from './clock';
import { settleLayouts } from './flex';
import { label } from './label';
import { Node, nodeAt, Root } from './node';
import { tween } from './tween';

class Watcher extends Node {
  readonly log: string[] = [];
  protected override onLoad() {
    this.log.push('load');
  }
  protected override onEnable() {
    this.log.push('enable');
  }
  protected override onDisable() {
    this.log.push('disable');
  }
  protected override onDestroy() {
    this.log.push('destroy');
  }
}

test('a node lives while it and all above it are active', () => {
  const root = new Root();
  const parent = root.addChild(new Node('parent'));
  parent.active = false;
  const child = parent.addChild(new Watcher('child'));
  expect(child.log).toEqual([]);
  parent.active = true;
  expect(child.log).toEqual(['load', 'enable']);
  // Leaving the tree disables the child through its parent; coming back enables it without a
  // second load, as `isLoaded` stays set.
  parent.removeFromParent();
  root.addChild(parent);
  expect(child.log).toEqual(['load', 'enable', 'disable', 'enable']);
  parent.destroy();
  expect(child.log.slice(4)).toEqual(['disable', 'destroy']);
  expect(nodeAt(root, 'parent/child')).toBeNull();
});

test('schedules stand still while the node is hidden and never catch up', () => {
  const root = new Root();
  const node = root.addChild(new Node());
  let ticks = 0;
  node.schedule(() => ticks++, 1);
  advance(2.5);
  // A schedule runs at most once a frame, so two ticks need the 2.5 seconds to pass in several
  // frames. About 0.5 is then left until the third.
  expect(ticks).toBe(2);
  node.active = false;
  advance(10);
  node.active = true;
  // The hidden 10 seconds took nothing from that 0.5, so 0.6 is enough for just one more tick.
  advance(0.6);
  expect(ticks).toBe(3);
});

test('a layout places boxes around their middles, y up, and follows new words', () => {
  const words = label('one');
  const first = row({ width: 100, height: 50 });
  const page = column({ width: 400, height: 300, alignItems: 'flex-start' }, first, words);
  settleLayouts();
  // From the middle of a 400 by 300 page: -200 + 50 across and 150 - 25 up.
  expect([first.posX, first.posY]).toEqual([-150, 125]);
  const before = words.flex?.width ?? 0;
  words.string = 'one more';
  settleLayouts();
  expect(words.flex?.width).toBeGreaterThan(before);
  first.active = false;
  settleLayouts();
  // A hidden box gives up its room, so the words move to the upper edge, at 150.
  expect(words.posY).toBe(150 - (words.flex?.height ?? 0) / 2);
  page.destroy();
});

test('tweens run in order, keep the time left over and end with their target', () => {
  const record = { x: 0, y: 0 };
  const order: string[] = [];
  tween(record)
    .to(0.1, { x: 10 })
    .call(() => order.push('first'))
    .by(0.1, { x: 5 })
    .call(() => order.push('second'))
    .start();
  advance(0.15, 0.05);
  // The first 0.1 seconds reach 10; the other 0.05 are half of the second step, 10 + 2.5.
  expect(record.x).toBeCloseTo(12.5);
  advance(0.1, 0.05);
  expect(order).toEqual(['first', 'second']);

  let laps = 0;
  const circle = tween(record)
    .to(0.1, { y: 1 })
    .to(0.1, { y: 0 })
    .call(() => laps++);
  tween(record).repeat(circle, 3).start();
  // Three laps of 0.2 seconds take 0.6; the rest would hold two more if the repeat did not end.
  advance(1);
  expect(laps).toBe(3);
});
