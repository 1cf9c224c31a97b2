/*
 * Lays out small trees under a fresh Root, calling settleLayouts by hand where the frame clock
 * would, and checks widths and positions.
 */
import { expect, it } from 'vitest';
import { box, column, row } from './box';
import { settleLayouts } from './flex';
import { Root } from './node';

it('gives equal shares also when the room is known later than what lies in it', () => {
  const equal = { flexGrow: 1, flexBasis: 0, height: 20 } as const;
  const halves = [box(equal, box({ width: 90 })), box(equal, box({ width: 10 }))];
  const outer = column({}, row({}, ...halves));
  new Root().addChild(outer);
  // No width is known in this pass; without it the shares would never be worked out twice.
  settleLayouts();
  outer.setStyle({ width: 300 });
  settleLayouts();
  expect(halves.map(({ boxWidth }) => boxWidth)).toEqual([150, 150]);
});

it('places what was made after the things around it', () => {
  const outer = column();
  const inner = box({ width: 60, height: 60 });
  const middle = column({ alignItems: 'center', justifyContent: 'center' });
  outer.add(middle.add(inner));
  middle.setStyle({ width: 100, height: 100 });
  new Root().addChild(outer);
  settleLayouts();
  // Yoga's left is 20; from middle to middle that is 20 + (60 - 100) / 2 = 0.
  expect([inner.x, inner.y]).toEqual([0, 0]);
});
