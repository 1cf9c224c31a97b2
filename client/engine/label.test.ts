/*
 * Puts one label at a time into a column of known width, settles the layout and reads back its
 * lines, size or left edge. Where line breaks matter the room comes from widthOf at 30, the
 * default size, so it follows the measure in use.
 */
import { expect, it } from 'vitest';
import { column } from './box';
import { settleLayouts } from './flex';
import { label } from './label';
import { widthOf } from './measure';
import { Root } from './node';

/**
 * The pivot shifts the drawing the other way: words 100 wide in 600 give -50 - 250 = -300.
 */
const leftOf = (text: ReturnType<typeof label>) => text.getLocalBounds().minX - text.pivot.x;

it.each(['Blue', 'Off', 'fifty-five fine flutes'])(
  'writes "%s" from the left edge of a box that has room for more',
  (words) => {
    const text = label(words);
    new Root().addChild(column({ width: 600 }, text));
    settleLayouts();
    expect(Math.abs(leftOf(text) + 300)).toBeLessThan(4); // a letter takes 16
  },
);

it.each([
  ['Draw building cards: 1', ['Draw building', 'cards: 1']],
  ['Höhlen\u00adwohnung am See', ['Höhlenwohnung', 'am See']],
  ['Höhlen\u00adwohnung', ['Höhlen-', 'wohnung']],
  ['All 20 hours', ['All', '20 hours']],
  ['紫のチュニック', ['紫の', 'チュニック']],
  ['カード', ['カード']],
  ['土地を開拓する：3', ['土地を', '開拓する：3']],
  ['開拓する：3 (3/3)', ['開拓する：', '3 (3/3)']],
  ['レベル上がります', ['レベル', '上がります']],
  ['一時停止中です', ['一時停止中', 'です']],
  ['次の素材とお宝', ['次の素材と', 'お宝']],
])('breaks "%s" into lines of about one length', (words, lines) => {
  const text = label(words, { lines: 2 });
  // A little too narrow for one line at full size, so whatever has a place to break must take its
  // second line.
  new Root().addChild(column({ width: 0.93 * widthOf(words, 30) }, text));
  settleLayouts();
  expect(text.text.split('\n')).toEqual(lines);
});

it('fills the lines of prose, keeps its size and leaves no mark and no last word alone', () => {
  const words = '山の上に、古い「町」があります。\n\n門。';
  const text = label(words, { lines: 9 });
  new Root().addChild(column({ width: 8 * widthOf('山', 30) }, text));
  settleLayouts();
  // Nine lines are allowed and five are used, so nothing has to shrink.
  expect(text.style.fontSize).toBe(30);
  expect(text.text.split('\n')).toEqual(['山の上に、古い', '「町」があり', 'ます。', '', '門。']);
});

it.each([
  ['left', ['no no no no', 'no no']],
  ['center', ['no no no', 'no no no']],
] as const)('paragraphs on the %s', (align, lines) => {
  const text = label('no no no no no no\n\nno', { lines: 9, align });
  // Room for four of the six words: from the left they fill up as 4 and 2, centred they even out
  // as 3 and 3.
  new Root().addChild(column({ width: widthOf('no no no no ', 30) }, text));
  settleLayouts();
  expect(text.text.split('\n')).toEqual([...lines, '', 'no']);
});

it('leaves no scrap of a line at the end of a paragraph', () => {
  const text = label('1. noon noon noon i i', { lines: 9 });
  new Root().addChild(column({ width: widthOf('1. noon noon noon ', 30) }, text));
  settleLayouts();
  // Filling up would leave "i i" alone, so one "noon" goes down with it.
  expect(text.text.split('\n')).toEqual(['1. noon noon', 'noon i i']);
});

it('shows its words though it had none while the page was laid out', () => {
  const text = label();
  new Root().addChild(column({ width: 600, alignItems: 'stretch' }, text));
  settleLayouts();
  // Stretched, the empty label is already 600 wide, so refresh writes the words at once against
  // that width.
  text.string = 'Running [2/3]';
  settleLayouts();
  expect(Math.abs(leftOf(text) + 300)).toBeLessThan(4);
});
