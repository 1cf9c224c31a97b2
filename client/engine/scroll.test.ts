import { expect, test } from 'vitest';
import { box, column } from './box';
import { advance, tick } from './clock';
import { Root } from './node';
import { drag, press } from './press';
import { ScrollView } from './scroll';
import { onTap } from './touch';

function page(isHorizontal = false) {
  const taps: number[] = [];
  const cells = Array.from({ length: 20 }, () => box({ width: 100, height: 100, flexShrink: 0 }));
  for (const [i, cell] of cells.entries()) onTap(cell, () => taps.push(i));
  const view = new ScrollView({ isHorizontal, fade: '#FFFFFF' }, cells);
  const root = new Root();
  root.addChild(column({ width: 400, height: 400, flexDirection: isHorizontal ? 'row' : 'column' }, view));
  tick(0);
  return { root, view, taps };
}

test.each([false, true])(
  'a finger pulls the content, it glides on and comes back from beyond its end',
  (isHorizontal) => {
    const { root, view, taps } = page(isHorizontal);
    expect(view.reach).toBe(1600);
    const away = isHorizontal ? { x: -150, y: 0 } : { x: 0, y: 150 };
    const home = { x: -away.x, y: -away.y };
    drag(root, home, away);
    const atRelease = view.offset;
    expect(atRelease).toBeGreaterThan(200);
    advance(3);
    expect(view.offset).toBeGreaterThan(atRelease);
    view.scrollToTop();
    drag(root, away, home);
    expect(view.offset).toBeLessThan(0);
    advance(3);
    expect(view.offset).toBe(0);
    expect(taps).toEqual([]);
  },
);

test('taps reach what is shown, not what is clipped; a tap that stops the content taps nothing', () => {
  const { root, view, taps } = page();
  press(root, -150, 150);
  view.scrollTo(500);
  press(root, -150, 150);
  press(root, -150, 250);
  press(root, -150, -190); // below the fade that says that it goes on
  expect(taps).toEqual([0, 5, 8]);
  drag(root, { x: 0, y: -150 }, { x: 0, y: 150 });
  press(root, -150, 150);
  expect(taps).toEqual([0, 5, 8]);
});

test('it moves in time, tells so, and keeps still when it is off', () => {
  const { root, view } = page();
  let moves = 0;
  const end = view.onMove(() => moves++);
  view.scrollToBottom(0.1);
  advance(0.2);
  expect(view.offset).toBe(1600);
  expect(moves).toBeGreaterThan(3);
  end();
  view.enabled = false;
  drag(root, { x: 0, y: 150 }, { x: 0, y: -150 });
  expect(view.offset).toBe(1600);
});

test('with a greatest height it is as high as its content', () => {
  const line = box({ height: 100, flexShrink: 0 });
  const view = new ScrollView({ maxHeight: 550, fade: '#ffffff' }, line);
  new Root().addChild(column({ width: 400 }, view));
  tick(0);
  expect([view.boxWidth, view.boxHeight]).toEqual([400, 100]);
  const more = box({ height: 500, flexShrink: 0 });
  view.add(more);
  tick(0);
  expect([view.boxHeight, view.reach]).toEqual([550, 50]);
  more.destroy();
  tick(0);
  expect(view.boxHeight).toBe(100);
});

test('without a size it is as high as its content, if there is room', () => {
  const lines = [1, 2, 3].map(() => box({ height: 100, flexShrink: 0 }));
  const [short, long] = [new ScrollView({}, lines[0]), new ScrollView({}, lines.slice(1))];
  for (const view of [short, long])
    new Root().addChild(column({ width: 400, maxHeight: 150 }, column({ flexShrink: 1 }, view)));
  tick(0);
  expect([short, long].map((view) => [view.boxHeight, view.reach])).toEqual([
    [100, 0],
    [150, 50],
  ]);
});
