// Who comes by with an offer, and the cart on which a town moves on.
import { paint, tone } from '../kit/colour';
import { tent } from '../kit/homes';
import { pose, villager } from '../kit/people';
import { disc, piece } from '../kit/shapes';
import { built, type ThingName } from '../kit/site';
import { move, type Point } from '../kit/svg';
import { caravan, cartBody, wanderer, wheel } from '../kit/wayfarers';
import { stall } from '../kit/works';
import { type Art, family, series } from '../picture';

type Placing = [name: ThingName, x: number, y: number, colour?: string];

/** Things on a little ground of their own. */
const goods = (x: number, y: number, scale: number, ...list: Placing[]) =>
  move(
    x,
    y,
    built({ age: 'stone', seed: 2 }, (site) => site.props(...list)),
    `scale(${scale})`,
  );
const person = (seed: string, [x, y]: Point, arms = 13, own = {}) =>
  move(x, y, pose(villager(seed, 'front', own), { nearArm: arms, farArm: -arms }));
const passing = (seed: string, x: number, y: number, own = {}) => move(x, y, wanderer(seed, own));
/** Flies up from a juggler's hands. */
const ball = (x: number, y: number, colour: string) => piece(disc(x, y, 11), colour, 3);

const traders = () => move(30, 0, caravan('traders'), 'scale(.78)');
const hunters = () =>
  passing('hunter', -96, -6, { cloth: paint.leaf }) +
  goods(14, -26, 0.95, ['hides', 0, 0], ['rack', 6, -50]) +
  person('huntress', [112, 0], 16, { cloth: paint.orange, tool: 'axe' });
const feast = () =>
  move(
    0,
    -62,
    built({ age: 'bronze', seed: 2 }, (site) => stall(site, { open: true })),
    'scale(.86)',
  ) +
  person('bride', [-96, 4], 150, { cloth: paint.cream }) +
  person('groom', [100, 4], 150, { cloth: paint.red });
const wreck = () =>
  goods(-40, -44, 0.95, ['boat', 0, 0], ['crates', 78, 30], ['barrel', 50, 66]) +
  person('fisher', [122, -4], 150, { cloth: paint.teal });
const players = () =>
  move(
    -34,
    -58,
    built({ age: 'bronze', seed: 5 }, (site) => {
      tent(site, 0, 0, 1, tone(paint.red, 0.1));
      site.props(['banner', -70, 60], ['banner', 78, 8]);
    }),
    'scale(.86)',
  ) +
  person('juggler', [104, 2], 128, { cloth: paint.violet }) +
  ball(64, -176, paint.gold) +
  ball(104, -206, paint.red) +
  ball(144, -176, paint.teal);
const neighbours = () =>
  person('neighbour', [-74, 0], 26, { cloth: paint.pink }) +
  goods(8, -14, 1, ['fruit', 0, 0]) +
  person('other neighbour', [84, 0], 26, { cloth: paint.teal });

/** Their feet stand near the lower edge. */
const visitor = (draw: () => string): Art => ({
  w: 340,
  h: 260,
  bleed: 12,
  draw: () => move(170, 234, draw(), 'scale(.92)'),
});

export const visitorPictures = [
  ...family(
    'atlas/campaignEvent',
    series('Icon_EventType', [traders, hunters, feast, wreck, players, neighbours].map(visitor)),
  ),
  ...family('atlas/journey', {
    cart: { w: 260, h: 170, draw: () => move(100, 164, cartBody()) },
    wheel: { w: 76, h: 76, draw: () => move(38, 38, wheel(0)) },
  }),
];
