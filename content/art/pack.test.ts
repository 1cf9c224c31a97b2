/*
 * Packs 400 seeded boxes, the same on every run, and checks the spots for overlap and waste; a
 * second case covers a box that cannot fit.
 */
import { expect, test } from 'vitest';
import { chance } from './kit/svg';
import { pack } from './pack';

test('boxes lie within their pages and never on each other', () => {
  const r = chance('boxes');
  const boxes = Array.from({ length: 400 }, () => ({ w: Math.ceil(r(1, 120)), h: Math.ceil(r(1, 160)) }));
  const laid = pack(boxes, 512).map((spot, i) => ({ ...spot, ...(boxes[i] ?? { w: 0, h: 0 }) }));
  expect(laid.filter(({ x, y, w, h }) => x < 0 || y < 0 || x + w > 512 || y + h > 512)).toEqual([]);
  const clash = laid.filter((a, i) =>
    laid
      .slice(i + 1)
      .some((b) => a.page === b.page && a.x < b.x + b.w && b.x < a.x + a.w && a.y < b.y + b.h && b.y < a.y + a.h),
  );
  // Boxes that merely touch do not clash. The packer may use at most one page more than the boxes'
  // total area calls for.
  expect(clash).toEqual([]);
  const area = boxes.reduce((sum, { w, h }) => sum + w * h, 0);
  expect(Math.max(...laid.map(({ page }) => page)) + 1).toBeLessThanOrEqual(Math.ceil(area / 512 ** 2) + 1);
});

test('a box larger than a page is refused', () => {
  expect(() => pack([{ w: 600, h: 10 }], 512)).toThrow('does not fit');
});
