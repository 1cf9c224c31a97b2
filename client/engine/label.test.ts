import { expect, it } from 'vitest';
import { column } from './box';
import { settleLayouts } from './flex';
import { label } from './label';
import { Root } from './node';

it.each(['Blue', 'Off', 'fifty-five fine flutes'])(
  'writes "%s" from the left edge of a box that has room for more',
  (words) => {
    const text = label(words);
    new Root().addChild(column({ width: 600 }, text));
    settleLayouts();
    expect(Math.abs(text.getLocalBounds().minX + 300)).toBeLessThan(4); // a letter takes 16
  },
);

it('shows its words though it had none while the page was laid out', () => {
  const text = label();
  new Root().addChild(column({ width: 600, alignItems: 'stretch' }, text));
  settleLayouts();
  text.string = 'Running [2/3]';
  settleLayouts();
  expect(Math.abs(text.getLocalBounds().minX + 300)).toBeLessThan(4);
});
