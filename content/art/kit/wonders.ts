// World wonders: landmarks that fill a whole cell and rise from a walled terrace. wonder(name, stage) draws one.
// Stages 1 to 3 are building sites that grow; stage 4 is finished.
import { CELL, hexagon } from './cell';
import { paint, SHADE, tone } from './colour';
import { stairs } from './openings';
import { type Prop, props } from './props';
import { cast } from './solids';
import { area, around, blur, type Chance, chance, fill, inside, move, type Point, slab, soft } from './svg';
import { type Block, RISE, type View, view } from './view';
import { plans, type WonderName } from './wonder-plans';

export type Stage = 1 | 2 | 3 | 4;

/** What a plan builds on. Places are model points: x runs to the lower right, y to the lower left. */
export interface WonderSite {
  readonly r: Chance;
  readonly v: View;
  readonly stage: Stage;
  readonly done: boolean;
  put(x: number, y: number, art: string): void;
  prop(name: keyof typeof props, x: number, y: number): void;
  shade(block: Block): void;
}

// ---- the terrace: a hexagon one step above its cell, with a stone wall and a flight of stairs ----
const WALL = '#D9CBBB';
const PAVING = '#EFE3D2';
const lawns: Partial<Record<WonderName, string>> = {
  PyramidOfKhufu: paint.sand,
  TajMahal: '#B5DB78',
  Colosseum: '#E6D2A6',
  HangingGardens: '#EBCB92',
};

function terrace(r: Chance, lawn: string): string {
  const top = hexagon(0.9, -CELL.step);
  const foot = hexagon(0.9);
  const fallen = foot.map(([x, y]): Point => [x * 1.04 + 12, y * 1.03 + 8]);
  const wall = (corner: number, light: number) => {
    const edge = [around(top, corner), around(top, corner + 1), around(foot, corner + 1), around(foot, corner)];
    return fill(area(edge), tone(WALL, light));
  };
  const field =
    fill(soft(top, 14), PAVING) +
    fill(soft(hexagon(0.855, -CELL.step), 24), lawn) +
    fill(soft(hexagon(0.774, -CELL.step - 1), 34), tone(lawn, 0.08));
  const steps = stairs(view(-15), { x: -36, y: 192, w: 72, d: 44, h: CELL.step / RISE }, 4, PAVING);
  const shadow = fill(soft(fallen, 30), SHADE, 'opacity="0.2"');
  return shadow + wall(3, 0.02) + wall(2, -0.24) + wallStones(r, top, foot) + field + steps;
}
/** A few lighter stones, cut to the two walls we see. */
function wallStones(r: Chance, top: Point[], foot: Point[]): string {
  const walls = area([...top.slice(2, 5), ...foot.slice(2, 5).reverse()]);
  const places = Array.from({ length: 9 }, () => r(-190, 150));
  const stone = (x: number) =>
    slab(x, 144 - Math.abs(x) * 0.4 + r(-14, 4), 26, 10, 4, tone(WALL, 0.2), 'opacity="0.5"');
  return inside(walls, places.map(stone).join(''));
}

/** A wonder standing on the middle of its cell. */
export function wonder(name: WonderName, stage: Stage = 4): string {
  const r = chance(`wonder/${name}`);
  const v = view(0);
  const parts: { depth: number; art: string }[] = [];
  let shadows = '';
  const put = (x: number, y: number, art: string) => {
    parts.push({ depth: x + y, art });
  };
  const site: WonderSite = {
    r,
    v,
    stage,
    done: stage === 4,
    put,
    prop: (kind, x, y) => put(x, y, (props[kind] as Prop)(v, x, y, r)),
    shade: (block) => {
      shadows += fill(cast(v, block, 4), SHADE);
    },
  };
  plans[name](site);
  parts.sort((a, b) => a.depth - b.depth);
  const shade = `<g opacity="0.28" filter="${blur(4)}">${shadows}</g>`;
  const body = move(0, -CELL.step, shade + parts.map((part) => part.art).join(''));
  return terrace(r, lawns[name] ?? paint.meadow) + body;
}
