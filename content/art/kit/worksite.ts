// What stands around while something great is being built: scaffolds, cranes, cut stones and workers.
// Places are model points ; v is the tilted view.

import { paint, SHADE, tone } from './colour';
import { pose, rest, type Side, villager } from './people';
import { box } from './solids';
import { each, line, move, oval, type Point, plump, stroke } from './svg';
import type { Block, View } from './view';
import type { WonderSite } from './wonders';

const POLE = '#C98F5C';
const BEAM = '#A9744E';

/** Wooden poles and planks, h high, in front of the two walls we see of a block. */
export function scaffold(v: View, block: Omit<Block, 'h'>, h: number) {
  const { x, y, z = 0, w, d } = block;
  const right = x + w + 9;
  const front = y + d + 9;
  const onFront = (along: number, up: number) => v.at(x + (right - x) * along, front, z + up);
  const onSide = (along: number, up: number) => v.at(right, y + (front - y) * along, z + up);
  const pole = (from: Point, to: Point, width: number, light: number) =>
    stroke(line([from, to]), tone(POLE, light), width);

  const floors = Math.round(h / 34);
  const heights = Array.from({ length: floors }, (_, i) => ((i + 1) * h) / floors);
  const decks = heights.map(
    (up) => pole(onFront(0, up), onFront(1, up), 8, 0.2) + pole(onSide(0, up), onSide(1, up), 8, -0.05),
  );
  const posts = [0, 1 / 3, 2 / 3, 1].map(
    (t) => pole(onFront(t, 0), onFront(t, h + 12), 5, 0) + pole(onSide(t, 0), onSide(t, h + 12), 5, -0.2),
  );
  const brace = pole(onFront(0, 4), onFront(1 / 3, h / 2), 4, -0.1);
  return decks.join('') + posts.join('') + brace;
}

/** A wooden crane with a stone on its rope; `reach` -1 points its arm to the left, 1 to the right. */
export function crane(v: View, x: number, y: number, reach = -1) {
  const shadow = oval(4, 0, 30, 13, SHADE, 'opacity="0.2"');
  const legs = stroke('M-20 4L0 -128L20 4M-11 -56H11', BEAM, 7);
  const arm = stroke(`M${reach * -26} -104L${reach * 74} -164`, BEAM, 9);
  const rope = stroke(`M${reach * 70} -160V-98`, '#7A5A4A', 3);
  const stone = plump(`M${reach * 70 - 17} -98h34v24h-34Z`, '#E4D6C4', { rim: 4 });
  const hinge = oval(0, -128, 7, 7, '#7A5A4A');
  return move(...v.at(x, y), shadow + legs + arm + rope + stone + hinge);
}

/** A small heap of cut stones. */
export const cutStones = (v: View, x: number, y: number, colour: string) =>
  each(
    [
      [0, 0, 0],
      [26, 4, 0],
      [4, 26, 0],
      [8, 8, 20],
    ],
    ([dx, dy, z]) => box(v, { x: x + dx, y: y + dy, z, w: 22, d: 22, h: 18 }, colour),
  );

export const worker = (
  v: View,
  x: number,
  y: number,
  { seed, side, cloth }: { seed: number; side: Side; cloth: string },
) => move(...v.at(x, y), pose(villager(seed, side, { tool: 'hammer', cloth }), rest.front), 'scale(.25)');

/** Stones and two workers: what every unfinished wonder shows around (x, y). */
export function busy(site: WonderSite, colour: string, x: number, y: number) {
  if (site.done) return;
  site.put(x, y, cutStones(site.v, x - 16, y - 16, colour));
  site.put(x - 76, y + 26, worker(site.v, x - 76, y + 26, { seed: 3, side: 'front', cloth: paint.blue }));
  site.put(x + 34, y - 60, worker(site.v, x + 34, y - 60, { seed: 4, side: 'side', cloth: paint.red }));
}
