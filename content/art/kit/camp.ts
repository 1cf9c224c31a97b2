// The camp grows with its people: tents, a village, a town hall, a palace. And ruins, before and after they are searched.
import { paint, tone } from './colour';
import { house, huts, tent } from './homes';
import { keep, rotunda } from './landmarks';
import { column, opening } from './openings';
import { bush, grounded } from './plants';
import { rock } from './rocks';
import { type Age, Site } from './site';
import { box, turned } from './solids';
import { type Chance, each, fill, move, oval, points, stroke } from './svg';
import { view } from './view';

const camps: [age: Age, build: (site: Site) => void][] = [
  [
    'stone',
    (s) => {
      tent(s, -40, -56, 0.88);
      tent(s, 62, -34, 0.62);
      s.props(['fire', 14, 52], ['logs', -54, 52], ['banner', 84, 40, paint.red]);
    },
  ],
  [
    'stone',
    (s) => {
      huts(s, 3);
      s.props(
        ['totem', 78, 30, paint.red],
        ['fire', 10, 84],
        ['banner', -96, 84, paint.red],
        ['banner', 100, -40, paint.red],
      );
    },
  ],
  [
    'bronze',
    (s) => {
      rotunda(s, { colour: paint.red });
      s.props(['torch', -92, 66], ['torch', 80, 78], ['banner', 96, -20, paint.red], ['fountain', -6, 116]);
    },
  ],
  [
    'iron',
    (s) => {
      keep(s);
      s.props(
        ['bush', -10, 96, paint.red],
        ['banner', -96, 100, paint.red],
        ['banner', 96, 84, paint.red],
        ['fountain', 20, 112],
      );
    },
  ],
];
export function camp(level: 1 | 2 | 3 | 4): string {
  const [age, build] = camps[level - 1] ?? (['stone', (s: Site) => house(s)] as const);
  const site = new Site({
    age,
    size: 3,
    seed: `camp ${level}`,
    flip: false,
    turn: 0,
    walls: age === 'iron' ? 'stone' : undefined,
    colour: level > 2 ? paint.red : undefined,
  });
  build(site);
  return site.draw();
}

const MARBLE = '#EADFCF';
/** Ruins of three kinds; a fire and a flag tell that somebody has been there. */
export function ruins(r: Chance, kind: 1 | 2 | 3, searched = false): string {
  const v = view(-4);
  const broken = (x: number, y: number, h: number) => turned(v, x, y, 0, points(13, 0, 13, 6, 9.5, 8, 9, h), MARBLE);
  const lying = move(
    ...v.at(44, 60),
    stroke('M-34 6L26 -16', tone(MARBLE, -0.2), 20) + stroke('M-35 2L25 -20', tone(MARBLE, 0.2), 11),
  );
  const floor =
    grounded(-4, 4, 104, 56) +
    box(v, { x: -96, y: -90, w: 176, d: 160, h: 8 }, tone(MARBLE, -0.06), { art: 'stone', r });
  const plans = {
    1: () =>
      each(points(-70, -70, 0, -74, 62, -70, -72, 0, 60, 0, -66, 56), ([x, y], i) =>
        broken(x, y, [92, 40, 110, 64, 34, 78][i] ?? 50),
      ) +
      column(v, 6, 20, 0, 96, MARBLE, 9) +
      lying,
    2: () =>
      box(v, { x: -70, y: -70, w: 130, d: 26, h: 84 }, '#D9C2A0', { art: 'stone', r }) +
      box(v, { x: -70, y: -44, w: 26, d: 86, h: 50 }, '#D9C2A0', { art: 'stone', r }) +
      move(...v.at(10, -42), opening(-18, 36, 52)) +
      box(v, { x: 30, y: 30, w: 34, d: 30, h: 26 }, '#E6D2B2', { art: 'stone', r }),
    3: () =>
      rock(-70, -20, r, 0.9, tone(paint.granite, 0.16), 3) +
      rock(-20, -60, r, 1, tone(paint.granite, 0.16), 3.4) +
      rock(58, -34, r, 0.9, tone(paint.granite, 0.16), 2.6) +
      move(
        0,
        30,
        oval(0, 0, 54, 26, tone(MARBLE, -0.1)) +
          oval(0, -5, 54, 26, tone(MARBLE, 0.15)) +
          stroke('M-26 -5H26M0 -18V8M-18 -14L18 4M18 -14L-18 4', '#8D84A8', 4),
      ),
  };
  const moss = each(points(-112, 30, 104, 18, -30, 72), ([x, y]) => bush(x, y, r, 1));
  const flag = move(
    84,
    34,
    stroke('M0 0V-92', paint.wood, 6) +
      fill('M3 -90Q22 -98 38 -88T66 -86L54 -70L66 -56Q44 -50 34 -58T3 -56Z', paint.teal),
  );
  const treasure = searched
    ? flag
    : move(20, 62, fill('M-10 0L0 -16L10 0L0 5Z', '#FFE58A') + oval(0, -6, 26, 18, '#FFE58A', 'opacity="0.35"'));
  return floor + plans[kind]() + moss + treasure;
}
