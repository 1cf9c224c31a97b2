/*
 * Pins down how numbers, percentages, units, pictures in a line and versions are written and
 * compared. The texts come from a small table loaded before each test, so no real language file
 * matters. Some tests switch the language by hand, and it is set back to English after each one,
 * or the next would inherit it.
 */
import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { AppContext } from '../core/AppContext';
import { i18n } from '../framework/LanguageData';
import { GameUtil } from './GameUtil';

beforeEach(async () => {
  i18n.load = async () => ({
    'Unit.min': 'min',
    'Unit.mins': 'mins',
    'Unit.times': 'раз|раза',
    'Unit.day.abbr': 'D',
    'Unit.hour.abbr': 'H',
  });
  await i18n.init('en');
});
afterEach(() => {
  AppContext.language = 'en';
});

// Shortening starts above a limit, not at it: 1000 stays whole and 1001 becomes 1K. Rounding down
// cuts 1.55K to 1.5K, otherwise it becomes 1.6K. Negative numbers stay unshortened.
it.each([
  [999, true, '999'],
  [1000, true, '1000'],
  [1001, true, '1K'],
  [1550, true, '1.5K'],
  [1550, false, '1.6K'],
  [999_999, true, '999.9K'],
  [999_999, false, '1000K'],
  [1_000_000, true, '1000K'],
  [1_000_001, true, '1M'],
  [1e15, true, '1000T'],
  [2e15, true, 'infinite'],
  [12.34, true, '12.3'],
  [-5000, true, '-5000'],
])('writes %d, rounding down %j, as %s', (value, roundDown, text) => {
  expect(GameUtil.toUnitString(value, roundDown)).toBe(text);
});

// With null the number is rounded to a whole one, with NaN it is cut. 1.005 gives 1 because its
// binary value lies slightly below, and a tiny negative must not leave a lone minus sign.
it.each([
  [2.5, null, '3'],
  [0.004, 2, '0'],
  [1.5, 2, '1.5'],
  [1.005, 2, '1'],
  [-0.001, 2, '0'],
  [12.9, Number.NaN, '12'],
  [1000.5, 2, '1K'],
])('writes %d with %j decimals as %s', (value, decimals, text) => {
  expect(GameUtil.toUnitFixString(value, true, decimals)).toBe(text);
});

it('writes percentages', () => {
  expect(GameUtil.toPercent(1234)).toBe('12.34%');
  expect(GameUtil.toPercent(0, 10000, true)).toBe('+0%');
  expect(GameUtil.toPercent(-50, 10000, true)).toBe('-0.5%');
  // The sum is 0.30000000000000004 in floating point, and that tail must not show.
  expect(GameUtil.toPercent(0.1 + 0.2, 1)).toBe('30%');
});

it('fills placeholders in one pass and leaves those without a value', () => {
  // The inserted `{0}` must survive, which a second pass would fill; the value 0 counts as given.
  expect(GameUtil.stringFormat('{1}: {0} of {2}, {x}', 0, '{0}')).toBe('{0}: 0 of {2}, {x}');
});

it('colours a text once', () => {
  const red = GameUtil.formatWithColor('a', '#F00', '#000');
  expect(red).toBe('<color=#F00><outline color=#000 width=2>a</outline></color>');
  expect(GameUtil.formatWithColor(red, '#0F0')).toBe(red);
  // Angle brackets become look-alikes, so a text can't bring tags of its own.
  expect(GameUtil.formatWithColor(GameUtil.plainText('<b>Ann'), '#0F0')).toBe('<color=#0F0>‹b›Ann</color>');
});

describe('pictures in a line', () => {
  const text = "pay  <img src='x' height=26 offset=7,4 />  now";
  // Spaces around the picture are replaced: none before it, and after it two in English, one in
  // Japanese, none when an offset is given.
  it.each([
    ['en', undefined, undefined, "pay<img src='x' height=26 offset=7,6 />  now"],
    ['ja', undefined, undefined, "pay<img src='x' height=26 offset=3,6 /> now"],
    ['en', '0', 36, "pay<img src='x' height=36 offset=0 />now"],
  ] as const)('in %s with offset %s and height %s', (language, offset, height, expected) => {
    AppContext.language = language;
    expect(GameUtil.handleIconString(text, offset, height)).toBe(expected);
  });

  it('keep an offset that goes up', () => {
    expect(GameUtil.handleIconString('<img offset=-4 />')).toBe('<img offset=-4 />  ');
  });
});

it('chooses the word for the number and the space for the language', () => {
  expect([0, 1, 2].map((n) => GameUtil.getMinuteUnitStr(n))).toEqual(['0 Min', '1 Min', '2 Mins']);
  expect(GameUtil.getDayAndHourStr(2, 3, true)).toBe('2 D 3 H');
  AppContext.language = 'ru';
  expect(GameUtil.getMinuteUnitStr(2)).toBe('2 mins'); // only English has capitals there
  // 12 takes the first form although it ends in 2, while 24 takes the second.
  expect([2, 5, 12, 24, 31].map(GameUtil.getTimesUnitStr)).toEqual(['2 раза', '5 раз', '12 раз', '24 раза', '31 раз']);
  AppContext.language = 'zh';
  expect(GameUtil.getMinuteUnitStr(2, false, false)).toBe('2mins');
});

// Parts compare as numbers: as text, 1.3.10 would come before 1.3.8.
it.each([
  ['1.3.10', '1.3.8', 1],
  ['1.2.0', '1.2', 0],
  ['1.2', '1.2.0', -1],
  ['1.3', '1.3.5', -1],
  ['0.9', '1.0', -1],
])('compares version %s with %s', (a, b, sign) => {
  expect(Math.sign(GameUtil.versionCompareHandle(a, b))).toBe(sign);
});
