// The camp grows with its people: tents, a village, a town hall, a palace.
// Whoever sets out appears in its middle and walks straight towards us: nothing stands in that way.
import { paint } from './colour';
import { house, huts, tent } from './homes';
import { keep, rotunda } from './landmarks';
import { type Age, Site } from './site';

const camps: [age: Age, build: (site: Site) => void][] = [
  [
    'stone',
    (s) => {
      tent(s, -58, 42, 0.54); // low ones: the board hangs above them
      tent(s, 14, -2, 0.58);
      tent(s, 80, -50, 0.5);
      s.props(['fire', 112, 6], ['logs', -20, 104], ['banner', 124, -44, paint.red]);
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
      s.props(['torch', -92, 66], ['torch', 106, 52], ['banner', 96, -20, paint.red], ['fountain', -6, 116]);
    },
  ],
  [
    'iron',
    (s) => {
      keep(s);
      s.props(
        ['bush', -10, 96, paint.red],
        ['banner', -96, 100, paint.red],
        ['banner', 116, 64, paint.red],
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
