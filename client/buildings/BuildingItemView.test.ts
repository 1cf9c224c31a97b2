import { beforeEach, expect, it, vi } from 'vitest';
import { BuildingModel } from '../campaign/BuildingModel';
import { advance } from '../engine/clock';
import { Fingers } from '../engine/fingers';
import { Root } from '../engine/node';
import { press } from '../engine/press';
import { loadTables } from '../testing/tables';
import { BuildingItemView } from './BuildingItemView';

const onClick = vi.fn();
const onPress = vi.fn();
const root = new Root();
const cell = new BuildingItemView();
root.addChild(cell);

beforeEach(() => {
  loadTables();
  cell.initItemView({ building: new BuildingModel({ configId: '100001' }), onClick });
  press(root, 0, 0);
  vi.clearAllMocks();
});

/** Keeps the finger on the card for so long, and moves it meanwhile. */
function hold(seconds: number, way = 0) {
  const fingers = new Fingers(root);
  fingers.down(1, 0, 0);
  advance(seconds / 2);
  fingers.move(1, way, 0);
  advance(seconds / 2);
  fingers.up(1, way, 0);
  advance(1);
  return [onClick.mock.calls.length, onPress.mock.calls.length];
}

it('hears a long press only when somebody waits for it', () => {
  expect(hold(0.8)).toEqual([1, 0]);
});

it('a long press is no tap', () => {
  const { vm } = cell;
  if (vm) cell.initItemView({ ...vm, onPress });
  expect(hold(0.8)).toEqual([0, 1]);
  expect(hold(0.3)).toEqual([1, 1]);
});

it('a cell that scrolls out of sight forgets the finger', () => {
  const { vm } = cell;
  if (vm) cell.initItemView({ ...vm, onPress });
  new Fingers(root).down(1, 0, 0);
  cell.active = false;
  cell.active = true;
  advance(1);
  expect(onPress).not.toHaveBeenCalled();
});
