// A building site collects the parts of one picture, sorts them back to front and lays yard and shadows under them.
import { paint, SHADE, tone } from './colour';
import { type Prop, props } from './props';
import { cast, hull } from './solids';
import { sources } from './sources';
import { blur, type Chance, chance, each, fill, inside, move, oval, type Point, soft, times } from './svg';
import { type Block, type View, view } from './view';
import type { RoofArt, WallArt } from './wall-art';

interface AgeStyle {
  walls: [art: WallArt, colour: string][];
  roofs: RoofKind[];
  roofArt: RoofArt;
  colours: string[];
  yard: string;
  cloth: string[];
  /** Height of a storey. */
  storey: number;
}
export type RoofKind = 'gable' | 'hip' | 'flat' | 'round' | 'cone' | 'dome';

export const ages = {
  stone: {
    walls: [
      ['mud', '#EDC08A'],
      ['logs', '#C58752'],
      ['stone', paint.stone],
    ],
    roofs: ['gable'],
    roofArt: 'thatch',
    colours: [paint.thatch, '#E4B75A', '#EBCB78'],
    yard: '#D6B27C',
    cloth: ['#E0AE7C', '#D98F62'],
    storey: 54,
  },
  bronze: {
    walls: [
      ['mud', '#F6CD8E'],
      ['mud', '#F2BC7E'],
      ['plaster', '#FFEBC6'],
    ],
    roofs: ['flat'],
    roofArt: 'tile',
    colours: ['#E58A5C', '#3FB0A6', '#E9A23F'],
    yard: '#EBCB92',
    cloth: [paint.teal, paint.orange],
    storey: 66,
  },
  iron: {
    walls: [
      ['timber', paint.plaster],
      ['planks', '#CF935C'],
      ['stone', '#D8CABB'],
    ],
    roofs: ['gable'],
    roofArt: 'tile',
    colours: ['#EE6A4F', '#F08A45', '#D9574E'],
    yard: '#DCC6A0',
    cloth: [paint.red, paint.violet],
    storey: 74,
  },
  castle: {
    walls: [
      ['stone', '#DDD3CC'],
      ['timber', '#FFF0D6'],
      ['brick', '#E6A37F'],
    ],
    roofs: ['hip', 'gable'],
    roofArt: 'slate',
    colours: ['#4F93DC', '#5B7FD6', '#3FA9B8'],
    yard: '#D5CDC3',
    cloth: [paint.blue, paint.red],
    storey: 82,
  },
} satisfies Record<string, AgeStyle>;
export type Age = keyof typeof ages;

export const things = { ...props, ...sources };
export type ThingName = keyof typeof things;
/** A thing that stands somewhere on the site: its name, place, and a colour in place of the usual one. */
export type Placed = [name: ThingName, x: number, y: number, colour?: string];

/** What makes one site differ from others of its age. */
export interface Style {
  age: Age;
  seed?: string | number;
  size?: number;
  roof?: RoofKind;
  walls?: WallArt;
  wallColour?: string;
  /** Colour of the roof. */
  colour?: string;
  cloth?: string;
  turn?: number;
  flip?: boolean;
  yard?: string;
}

/** How wide the yard is drawn, by size. */
const WIDTH = [264, 272, 286, 296];

export class Site {
  readonly r: Chance;
  readonly v: View;
  readonly age: AgeStyle;
  readonly ageName: Age;
  readonly size: number;
  readonly art: WallArt;
  readonly wall: string;
  readonly roof: RoofKind;
  readonly colour: string;
  readonly cloth: string;
  /** Flowers below the windows, or '' for none. */
  bloom = '';
  private readonly yard: string;
  private readonly parts: { depth: number; art: string }[] = [];
  private readonly foot: Point[] = [];
  private shadows = '';

  constructor(style: Style) {
    const r = chance(`${style.age}/${style.seed ?? 1}`);
    const age: AgeStyle = ages[style.age];
    const usual = r.pick(age.walls);
    const [art, wall] = age.walls.find(([name]) => name === style.walls) ?? [style.walls ?? usual[0], usual[1]];
    this.r = r;
    this.age = age;
    this.ageName = style.age;
    this.art = art;
    this.wall = style.wallColour ?? wall;
    this.v = view(style.turn ?? r(-8, 6), style.flip ?? r.chance(0.4));
    this.size = style.size ?? 1;
    this.roof = style.roof ?? r.pick(age.roofs);
    this.colour = style.colour ?? r.pick(age.colours);
    this.cloth = style.cloth ?? r.pick(age.cloth);
    this.yard = style.yard ?? age.yard;
  }

  /** Something built on this block. `front` moves it forward among its neighbours. */
  add(block: Block & { front?: number }, art: string, { shade = true } = {}): void {
    const { x, y, w, d, front = 0 } = block;
    this.over(x + w / 2, y + d / 2, art, front);
    for (const [cx, cy] of [
      [x, y],
      [x + w, y],
      [x, y + d],
      [x + w, y + d],
    ] as const)
      this.foot.push(this.v.at(cx, cy));
    if (shade) this.shadows += fill(cast(this.v, block, 4), SHADE);
  }

  /** Art without ground of its own, sorted in at this place. */
  over(x: number, y: number, art: string, front = 0): void {
    this.parts.push({ depth: this.v.world(x, y)[1] + front, art });
  }

  /** A thing alone, to stand inside something else. */
  thing(name: ThingName, x: number, y: number, colour?: string): string {
    const draw: Prop = things[name];
    return draw(this.v, x, y, this.r, colour);
  }

  /** A thing on a roof, `z` high. */
  onRoof(x: number, y: number, z: number, name: ThingName): string {
    const [left, top] = this.v.at(0, 0, z);
    return move(left, top, this.thing(name, x, y));
  }

  /** A small thing; `reach` is the ground that it takes. */
  prop(name: ThingName, x: number, y: number, colour?: string): void {
    const reach = name in sources ? 50 : 24;
    this.over(x, y, this.thing(name, x, y, colour));
    const [a, b] = this.v.at(x, y);
    this.foot.push([a - reach, b], [a + reach, b], [a, b - reach / 2], [a, b + reach / 2]);
  }

  props(...list: Placed[]): void {
    for (const placed of list) this.prop(...placed);
  }

  /** The finished art, scaled so that neighbours match; (0, 0) is the centre of the cell. */
  draw(): string {
    const [xs, ys] = [this.foot.map(([x]) => x), this.foot.map(([, y]) => y)];
    const middle = (list: number[]) => (Math.min(...list) + Math.max(...list)) / 2;
    const [cx, cy] = [middle(xs), middle(ys)];
    const outward = (value: number, centre: number, by: number) => {
      const away = value - centre;
      return value + Math.sign(away) * by * Math.min(1, Math.abs(away) / 40);
    };
    const edge = soft(
      hull(this.foot).map(([x, y]): Point => [outward(x, cx, 20), outward(y, cy, 13)]),
      46,
    );
    const width = WIDTH[this.size] ?? 296;
    const scale = Math.min(width / (Math.max(...xs) - Math.min(...xs) + 40), 1.25);
    const { r, yard } = this;
    const paving = times(9, () => oval(r(-95, 95), r(20, 80), r(8, 13), 5.5, tone(yard, r.pick([0.3, -0.08]))));
    const parts = [...this.parts].sort((a, b) => a.depth - b.depth);
    return (
      `<g transform="translate(0 2) scale(${scale.toFixed(3)}) translate(${(-cx).toFixed(1)} ${(-cy).toFixed(1)})">` +
      fill(edge, tone(yard, -0.2), 'opacity="0.4" transform="translate(0 3)"') +
      inside(edge, fill(edge, yard) + paving) +
      `<g opacity="0.3" filter="${blur(3.5)}">${this.shadows}</g>` +
      each(parts, ({ art }) => art) +
      '</g>'
    );
  }
}

/** One building at a stroke; (0, 0) is the centre of its cell. */
export function built(style: Style, plan: (site: Site) => void): string {
  const site = new Site(style);
  plan(site);
  return site.draw();
}
