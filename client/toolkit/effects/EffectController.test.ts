import { beforeEach, expect, it, vi } from 'vitest';
import type { IConsumable } from '../../../rules/campaign';
import { development, gems } from '../../../rules/items';
import { ConfigManager } from '../../core/ConfigManager';
import { advance } from '../../engine/clock';
import { Root } from '../../engine/node';
import { vlt } from '../../framework/vlt';
import { EffectController } from './EffectController';
import { ResIcon } from './ResIcon';

const startPos = { x: 0, y: 0 };

beforeEach(() => {
  vlt.config = new ConfigManager();
  EffectController.clearDevCoinCache();
});

it('lets a cell show its development once at a time, and not among too many others', async () => {
  const ask = (cellId: string, item: IConsumable = development(1)) =>
    EffectController.checkSetDevCoinCache({ item, cellId });
  const root = new Root();
  expect([ask('a'), ask('a'), ask('b')]).toEqual([true, false, true]);
  EffectController.unsetDevCoinCache('a');
  expect(ask('a')).toBe(true);

  EffectController.outputResources({ root, item: development(150), startPos }, false);
  expect(ask('c')).toBe(true); // as many as may be
  EffectController.outputResources({ root, item: development(0), startPos }, false);
  expect(root.children).toHaveLength(151);
  expect(ask('d')).toBe(false);
  expect(ask('d', gems(1))).toBe(true);

  EffectController.clearDevCoinCache(); // the map is left while they still rest
  expect(ask('d')).toBe(true);
  advance(1);
  await vi.waitFor(() => expect(root.children.length).toBeLessThanOrEqual(151));
  EffectController.outputResources({ root, item: development(151), startPos }, false);
  expect(ask('e')).toBe(false);
});

it('shows nothing for what has no picture', async () => {
  const root = new Root();
  await EffectController.outputResources({ root, item: { type: 'none', id: '1', value: 3 }, startPos }, false);
  expect(root.children).toHaveLength(0);
});

it('fades icons from where each of them is', () => {
  const root = new Root();
  const [first, gone, last] = [new ResIcon(), new ResIcon(), new ResIcon()];
  root.addChild(first, gone, last);
  last.posY = 100;
  gone.destroy();
  EffectController.fadeOut([first, gone, last]);
  advance(0.15);
  expect([first.posY, last.posY].map(Math.round)).toEqual([25, 125]);
  advance(0.2);
  expect(root.children).toHaveLength(0);
});
