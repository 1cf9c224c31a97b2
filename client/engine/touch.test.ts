import { afterEach, expect, test, vi } from 'vitest';
import { Slider } from './bar';
import { box } from './box';
import { TapBox } from './button';
import { Node, Root } from './node';
import { NodePool } from './pool';
import { doubleTap, drag, fingersOn, press } from './press';
import { onTap, onTouch, scene } from './touch';
import { changeVisibility, onVisibility } from './visibility';

afterEach(() => vi.restoreAllMocks());

const size = { width: 200, height: 200 };

test('the innermost button is tapped, the others rise again', () => {
  const taps: string[] = [];
  const inner = box({ width: 100, height: 100 });
  const outer = box(size, inner);
  const root = new Root();
  root.addChild(outer);
  onTap(outer, () => taps.push('outer'));
  onTap(inner, () => taps.push('inner'));
  onTouch(outer, { end: () => taps.push('end'), cancel: () => taps.push('cancel') });
  press(root, -50, 50);
  press(root, 50, -50);
  expect(taps).toEqual(['inner', 'cancel', 'outer', 'end']);
});

test('what lies on a button and does not react leaves the tap to it', () => {
  const picture = new TapBox({ width: 100, height: 100 });
  const button = box(size, picture);
  const root = new Root();
  root.addChild(button);
  const tapped = vi.fn();
  onTap(button, tapped);
  press(root, -50, 50);
  expect(tapped).not.toHaveBeenCalled();
  picture.interactable = false;
  press(root, -50, 50);
  expect(tapped).toHaveBeenCalledOnce();

  picture.interactable = true;
  picture.eventMode = 'none';
  picture.resize(100, 100); // as each layout does
  press(root, -50, 50);
  expect(tapped).toHaveBeenCalledTimes(2);
});

test('who hears first may keep a touch from all others, or take the finger', () => {
  const log: string[] = [];
  const button = box(size);
  const root = new Root();
  root.addChild(button);
  onTap(button, () => log.push('tap'));
  let isHeld = true;
  const end = onTouch(
    root,
    { start: (touch) => isHeld && touch.stop(), end: () => log.push('heard') },
    { capture: true },
  );
  press(root, 0, 0);
  isHeld = false;
  press(root, 0, 0);
  end();
  expect(log).toEqual(['heard', 'heard', 'tap']);
  onTouch(button, { start: (touch) => touch.claim() });
  press(root, 0, 0);
  expect(log.length).toBe(3);
});

test('a listener that throws stops nobody', () => {
  const told = vi.spyOn(console, 'error').mockImplementation(() => {});
  const taps: number[] = [];
  const button = box(size);
  const root = new Root();
  root.addChild(button);
  onTouch(button, {
    start: () => {
      throw new Error('broken');
    },
  });
  onTap(button, () => taps.push(1));
  press(root, 0, 0);
  expect(taps).toEqual([1]);
  expect(told).toHaveBeenCalledOnce();
});

test('a button that was taken away under the finger is not tapped, and an inert one does nothing', () => {
  let taps = 0;
  class Button extends TapBox {
    protected override tapped() {
      taps++;
    }
  }
  const button = new Button(size);
  const root = new Root();
  root.addChild(button);
  press(root, 0, 0);
  button.interactable = false;
  press(root, 0, 0);
  button.interactable = true;
  onTouch(button, {
    start: () => {
      button.active = false;
    },
  });
  press(root, 0, 0);
  expect(taps).toBe(1);
});

test('a double tap that takes something away leaves alone what lay behind it', () => {
  const taps: string[] = [];
  const menu = box(size);
  const page = box({ ...size, left: 0, top: 0 });
  const root = new Root();
  root.addChild(menu, page);
  onTap(menu, () => taps.push('menu'));
  onTap(page, () => {
    taps.push('page');
    page.visible = false;
  });
  doubleTap(root, 0, 0);
  expect(taps).toEqual(['page']);
  doubleTap(root, 0, 0);
  expect(taps).toEqual(['page', 'menu', 'menu']);
});

test('a second tap is as quick as the fingers were, however late a busy device hears of it', () => {
  const clock = vi.spyOn(performance, 'now');
  const root = new Root();
  const page = box(size);
  root.addChild(page);
  const tapped = vi.fn(() => scene.turn());
  onTap(page, tapped);
  const fingers = fingersOn(root);
  const tap = (madeAt: number, heardAt: number) => {
    clock.mockReturnValue(heardAt);
    fingers.down(1, 0, 0, madeAt);
    fingers.up(1, 0, 0);
    return tapped.mock.calls.length;
  };
  expect([tap(100, 100), tap(250, 900), tap(500, 900)]).toEqual([1, 1, 2]);
});

test('whoever taps again just when a late answer has come has not seen it yet', () => {
  const clock = vi.spyOn(performance, 'now');
  const root = new Root();
  const page = box(size);
  root.addChild(page);
  const tapped = vi.fn();
  onTap(page, tapped);
  const fingers = fingersOn(root);
  const tap = (at: number) => {
    clock.mockReturnValue(at);
    fingers.down(1, 0, 0);
    fingers.up(1, 0, 0);
    return tapped.mock.calls.length;
  };
  tap(5000);
  clock.mockReturnValue(5900);
  scene.turn();
  expect([tap(6000), tap(6300)]).toEqual([1, 2]);
});

test('a slider follows the finger as far as it may', () => {
  const slider = new Slider({ width: 400 });
  const told: number[] = [];
  slider.onSlide = (progress) => told.push(progress);
  const root = new Root();
  root.addChild(slider);
  slider.setLimit(0.2, 0.7);
  expect(slider.progress).toBe(0.2);
  drag(root, { x: -100, y: 0 }, { x: 0, y: 0 });
  expect(slider.progress).toBeCloseTo(0.5);
  drag(root, { x: 0, y: 0 }, { x: 190, y: 0 });
  expect([slider.progress, told.at(-1)]).toEqual([0.7, 0.7]);
  slider.enabled = false;
  press(root, -100, 0);
  expect(slider.progress).toBe(0.7);
});

test('a pool keeps no more than it may, and nobody twice', () => {
  const pool = new NodePool(() => new Node(), 2);
  const nodes = [pool.get(), pool.get(), pool.get()];
  for (const node of [...nodes, nodes[0]]) if (node) pool.put(node);
  expect([pool.size, nodes[2]?.isValid]).toEqual([2, false]);
  nodes[0]?.destroy();
  expect(pool.get()).toBe(nodes[1]);
});

test('leaving the app is told once, however the browser tells it', () => {
  const log: string[] = [];
  const end = onVisibility({ hidden: () => log.push('hidden'), shown: () => log.push('shown') });
  changeVisibility(true);
  changeVisibility(true);
  changeVisibility(false);
  end();
  changeVisibility(true);
  changeVisibility(false);
  expect(log).toEqual(['hidden', 'shown']);
});
