// What lies on a cell before anybody builds there: woods, low plants, ores. Clearing takes it away in four steps.
import type { Cover, Thing } from './growth';
import { ores } from './ores';
import { bush, snag } from './plants';
import { shrubs } from './shrubs';
import { type Chance, chance, each, points } from './svg';
import { woods } from './woods';

/** By the name that the map gives to the cell's content, without its ending. */
export const covers: Readonly<Record<string, Cover>> = { ...woods, ...shrubs, ...ores };
/** Each forest has a number, everything else one picture. */
export const pictureOf = (name: string) => `${name}${name.startsWith('Forest') ? '' : '_01'}-2x`;

/** `cleared` counts the steps already done, from 0 (untouched) to 3 (nearly gone). */
export function cover(name: string, cleared = 0): string {
  const { things, floor } = covers[name] ?? { things: [] };
  const r = chance(`order/${name}`);
  const order = things.map((_, i) => i).sort(() => r(-1, 1));
  const gone = new Set(order.slice(0, Math.round((things.length * cleared) / 4)));
  const draw = ({ at: [x, y], draw: whole, rest }: Thing, i: number) => {
    const own = chance(`${name}/${i}`);
    return gone.has(i) ? (rest?.(x, y, own) ?? '') : whole(x + own(-8, 8), y + own(-5, 5), own);
  };
  return (floor?.(chance(name)) ?? '') + things.map(draw).join('');
}

/** Low bushes and bare trees on land that nobody wants. */
export const wilderness = (r: Chance) =>
  each(points(-110, -30, 30, -60, 120, 10, -30, 24, 60, 64, -90, 70), ([x, y], i) =>
    i % 2 ? snag(x, y, r) : bush(x, y, r, 1.2),
  );
