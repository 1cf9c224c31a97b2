// Who comes by with an offer, and the cart on which a town moves on.
import { paint, tone } from '../kit/colour';
import { figure, showing } from '../kit/figures';
import { tent } from '../kit/homes';
import { pose } from '../kit/people';
import { disc, piece } from '../kit/shapes';
import { built, type ThingName } from '../kit/site';
import { move, type Point } from '../kit/svg';
import { trades, visitors } from '../kit/townsfolk';
import { caravan, cartBody, wheel } from '../kit/wayfarers';
import { stall } from '../kit/works';
import { type Art, family, series } from '../picture';

/**
 * The optional colour is last, so that most entries can stop after their place; `goods` hands the
 * tuples on to `site.props` as they are.
 */
type Placing = [name: ThingName, x: number, y: number, colour?: string];

/** Things on a little ground of their own. */
const goods = (x: number, y: number, scale: number, ...list: Placing[]) =>
  move(
    x,
    y,
    built({ age: 'stone', seed: 2 }, (site) => site.props(...list)),
    `scale(${scale})`,
  );
/** With raised arms, when that is told. */
const person = (who: keyof typeof visitors, [x, y]: Point, arms?: number) =>
  move(x, y, arms ? pose(figure(visitors[who]), { nearArm: arms, farArm: -arms }) : showing(visitors[who]));
/** Flies up from a juggler's hands. */
const ball = (x: number, y: number, colour: string) => piece(disc(x, y, 11), colour, 3);

const traders = () => move(30, 0, caravan('traders'), 'scale(.78)');
/**
 * Later parts are painted over earlier ones, so the huntress stands before the goods and the goods
 * before the hunter.
 */
const hunters = () =>
  move(-104, -6, showing(trades.hunter)) +
  goods(10, -26, 0.95, ['hides', 0, 0], ['rack', 6, -50]) +
  person('huntress', [104, 0]);
/**
 * The stall comes first so that the couple stands in front of it. The 150 lifts both arms alike:
 * `person` turns it into 150 for the near arm and -150 for the far one.
 */
const feast = () =>
  move(
    0,
    -62,
    built({ age: 'bronze', seed: 2 }, (site) => stall(site, { open: true })),
    'scale(.86)',
  ) +
  person('bride', [-96, 4], 150) +
  person('groom', [100, 4], 150);
const wreck = () =>
  goods(-40, -44, 0.95, ['boat', 0, 0], ['crates', 78, 30], ['barrel', 50, 66]) + person('fisher', [122, -4], 150);
/**
 * The balls belong to the juggler at x 104: two hang 60 and 80 units to the left and one 60 to the
 * right. Whoever moves the juggler must move them too, as they are placed on their own.
 */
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
  person('juggler', [104, 2], 118) +
  ball(44, -150, paint.gold) +
  ball(24, -196, paint.red) +
  ball(164, -158, paint.teal);
/**
 * Without a third argument `person` takes the `showing` path, so only the baker gets arms set by
 * angle.
 */
const neighbours = () =>
  person('neighbour', [-70, 0]) + goods(30, -14, 1, ['fruit', 0, 0]) + person('baker', [100, 0], 40);

/** Their feet stand near the lower edge. */
const visitor = (draw: () => string): Art => ({
  w: 340,
  h: 260,
  bleed: 12,
  // A scene's own zero point lands in the middle of the width and 26 units above the lower edge.
  // Scenes therefore place feet near y 0 and build upwards with negative y.
  draw: () => move(170, 234, draw(), 'scale(.92)'),
});

/**
 * The scenes carry no names of their own: `series` gets just a prefix and this list, so their
 * order decides which event shows which scene.
 */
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
