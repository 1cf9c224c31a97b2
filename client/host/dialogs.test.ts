import { afterEach, expect, it } from 'vitest';
import { advance } from '../engine/clock';
import { press } from '../engine/press';
import { stage } from '../engine/stage';
import { onTop, testDialogs } from './dialogs';

/** Where the answers stand: above the foot of the board, side by side. */
const ROW = -534;

afterEach(() => expect(stage.root.children).toHaveLength(0));

it('asks whether to buy, and gives the answer that was tapped', async () => {
  for (const [x, answer] of [
    [-210, 'cancel'],
    [0, 'fail'],
    [210, 'buy'],
  ] as const) {
    const asked = testDialogs.buy('gems60', '$1');
    press(stage.root, x, ROW);
    expect(await asked).toBe(answer);
  }
});

it('knows a clip that was watched to its end from one that was closed', async () => {
  const watched = testDialogs.playClip(3);
  advance(3.1);
  expect(await watched).toBe(true);

  const closed = testDialogs.playClip(3);
  advance(1);
  press(stage.root, 0, ROW);
  expect(await closed).toBe(false);

  const left = testDialogs.playClip(3);
  onTop.close?.();
  expect(await left).toBe(false);
  expect(onTop.close).toBeUndefined();
});
