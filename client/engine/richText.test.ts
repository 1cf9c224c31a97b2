import { beforeAll, expect, test } from 'vitest';
import { usePictures } from './assets';
import { column } from './box';
import { tick } from './clock';
import { linesOf } from './lines';
import { parseMarkup } from './markup';
import { Root } from './node';
import { press } from './press';
import { RichText } from './richText';

beforeAll(() =>
  usePictures({ pages: [['a.webp', 1]], pictures: { 'atlas/common/Gem': [0, 0, 0, 50, 50, 50, 50, 0, 0] } }),
);

const textOf = (words: string) => parseMarkup(words).map(({ text, ...ink }) => [text, ink]);

test.each<[string, ReturnType<typeof textOf>]>([
  ['plain', [['plain', {}]]],
  [
    'a <color=#bbf778>b</color> c',
    [
      ['a ', {}],
      ['b', { colour: '#bbf778' }],
      [' c', {}],
    ],
  ],
  [
    '<color=#fff><outline color=#000 width=2>+5</outline>%</color>',
    [
      ['+5', { colour: '#fff', edge: '#000', edgeWidth: 2 }],
      ['%', { colour: '#fff' }],
    ],
  ],
  ['<on click="privacy"><u>here</u></on>', [['here', { click: 'privacy', param: '', isUnderlined: true }]]],
  [
    "<color=#123456 click='openUrl' param='https://a.b/c?d=1'>x",
    [['x', { colour: '#123456', click: 'openUrl', param: 'https://a.b/c?d=1' }]],
  ],
  ['<=Gold >_< <b>x</b> </color>', [['<=Gold >_< <b>x</b> </color>', {}]]],
  [
    'a<br/>b',
    [
      ['a', {}],
      ['\n', {}],
      ['b', {}],
    ],
  ],
])('%s', (words, runs) => {
  expect(textOf(words)).toEqual(runs);
});

const broken = (words: string, room: number) =>
  linesOf(parseMarkup(words), 30, room).map(({ segments }) => segments.map(({ text }) => text).join('|'));

test('lines end between words and eastern letters, whatever colour they have', () => {
  expect(broken('one <color=#f00>two three</color>, four', 150)).toEqual(['one |two', 'three|,', 'four']);
  expect(broken('<color=#f00>木を集</color>める。', 100)).toEqual(['木を集', 'める。']);
  expect(broken('すてきですね。', 100)).toEqual(['すてき', 'です', 'ね。']);
  expect(broken('extraordinarily', 100)).toEqual(['extra', 'ordin', 'arily']);
  expect(broken('a\n\nb', 100)).toEqual(['a', '', 'b']);
  expect(broken('aaa<img src="None" /> bbb', 60)).toEqual(['aaa|\ufffc', 'bbb']);
  expect(broken('one two <img src="None" />  three', 120)).toEqual(['one two', '\ufffc|  three']);
});

test('it takes its room in a layout, shows known pictures and tells taps on links', () => {
  const words = new RichText(
    'one <img src="Gem" height=40 offset=7,4 /><img src="None" /> <on click="openUrl" param="x">two</on>',
  );
  const taps: string[] = [];
  words.onLink = (click, param) => taps.push(click + param);
  const root = new Root();
  root.addChild(column({ width: 400, alignItems: 'flex-start' }, words));
  tick(0);
  const { width = 0, height = 0 } = words.flex ?? {};
  expect(height).toBe(40);
  press(root, words.posX + width / 2 - 20, 0);
  press(root, words.posX - width / 2 + 5, 0);
  expect(taps).toEqual(['openUrlx']);
  words.string = 'one two three four five six seven eight nine';
  tick(0);
  expect(words.flex?.height).toBe(72);
});
