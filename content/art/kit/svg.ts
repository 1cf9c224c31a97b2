// The paper we draw on: seeded chance, SVG text and soft shapes. Art is SVG text, its unit the design pixel.
import { tone } from './colour';

export type Point = readonly [x: number, y: number];

function hash(text: string): number {
  let h = 2166136261;
  for (const c of text) h = Math.imul(h ^ (c.codePointAt(0) ?? 0), 16777619);
  return h >>> 0;
}

/** Seeded chance: r() is 0..1, r(a, b) lies between a and b. */
export interface Chance {
  (from?: number, to?: number): number;
  pick<T>(list: readonly T[]): T;
  chance(share: number): boolean;
}

export function chance(seed: string | number): Chance {
  let state = hash(String(seed));
  const next = () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let t = Math.imul(state ^ (state >>> 15), 1 | state);
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t;
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296;
  };
  const range = (from = 0, to = 1) => from + (to - from) * next();
  const pick = <T>(list: readonly T[]): T => {
    const chosen = list[Math.floor(next() * list.length)];
    if (chosen === undefined) throw new Error('Nothing to pick from');
    return chosen;
  };
  return Object.assign(range, { pick, chance: (share: number) => next() < share });
}

// Gradients, clips and filters are named by their content, so drawing stays free of state.
const defs = new Map<string, string>();
function define(tag: string, attributes: string, body: string): string {
  const id = `${tag[0]}${hash(tag + attributes + body).toString(36)}`;
  defs.set(id, `<${tag} id="${id}" ${attributes}>${body}</${tag}>`);
  return `url(#${id})`;
}

/** One place of a colour run: where (0 to 1), which colour, how opaque. */
export type Stop = readonly [at: number, colour: string, alpha?: number];
const stops = (list: readonly Stop[]) =>
  list
    .map(
      ([at, colour, alpha = 1]) =>
        `<stop offset="${at}" stop-color="${colour}"${alpha < 1 ? ` stop-opacity="${alpha}"` : ''}/>`,
    )
    .join('');

/** Straight blend between two points, in drawing units. */
export const blend = (x1: number, y1: number, x2: number, y2: number, list: readonly Stop[]) =>
  define(
    'linearGradient',
    `gradientUnits="userSpaceOnUse" x1="${n(x1)}" y1="${n(y1)}" x2="${n(x2)}" y2="${n(y2)}"`,
    stops(list),
  );

/** Blend from top to bottom of whatever shape uses it. */
export const down = (...colours: string[]) =>
  define(
    'linearGradient',
    'x1="0" y1="0" x2="0" y2="1"',
    stops(colours.map((colour, i) => [i / (colours.length - 1), colour])),
  );

export const glow = (cx: number, cy: number, radius: number, list: readonly Stop[]) =>
  define('radialGradient', `gradientUnits="userSpaceOnUse" cx="${n(cx)}" cy="${n(cy)}" r="${n(radius)}"`, stops(list));
export const clip = (d: string) => define('clipPath', '', `<path d="${d}"/>`);
export const blur = (size: number) =>
  define('filter', 'x="-40%" y="-40%" width="180%" height="180%"', `<feGaussianBlur stdDeviation="${size}"/>`);

/** Art that reaches beyond the page needs the page's size with its filters, or the renderer gives up. */
export interface Size {
  w: number;
  h: number;
}
const region = (page?: Size) =>
  page
    ? `filterUnits="userSpaceOnUse" x="0" y="0" width="${page.w}" height="${page.h}"`
    : 'x="0" y="0" width="1" height="1"';

/** A wide soft glow around bright art. */
export const halo = (size: number, page?: Size) =>
  define(
    'filter',
    region(page),
    `<feGaussianBlur stdDeviation="${size}"/><feComponentTransfer><feFuncR type="linear" slope="2.2"/>` +
      '<feFuncG type="linear" slope="1.5"/><feFuncB type="linear" slope="0.9"/></feComponentTransfer>',
  );

/** Keeps what is bright of art on black, with a soft halo; all else becomes empty. */
export const shining = (size: number, page: Size) =>
  define(
    'filter',
    `${region(page)} color-interpolation-filters="sRGB"`,
    '<feColorMatrix result="lights" type="matrix" values="1 0 0 0 0 0 1 0 0 0 0 0 1 0 0 3 0 0 3 -4.8"/>' +
      `<feGaussianBlur stdDeviation="${size}"/>` +
      '<feColorMatrix result="halo" type="matrix" values="1 0 0 0 0.1 0 1 0 0 0 0 0 1 0 0 0 0 0 1.7 0"/>' +
      '<feMerge><feMergeNode in="halo"/><feMergeNode in="lights"/></feMerge>',
  );

/** Lays a colour over art as the engine tints a sprite: white leaves it alone, darker colours multiply. */
export function tint(colour: string, art: string, page?: Size): string {
  const share = (from: number) => (Number.parseInt(colour.slice(from, from + 2), 16) / 255).toFixed(3);
  const matrix = `${share(1)} 0 0 0 0 0 ${share(3)} 0 0 0 0 0 ${share(5)} 0 0 0 0 0 1 0`;
  const colours = `color-interpolation-filters="sRGB"`;
  const filter = define('filter', `${region(page)} ${colours}`, `<feColorMatrix type="matrix" values="${matrix}"/>`);
  return `<g filter="${filter}">${art}</g>`;
}

/** The same art in other colours: `change` gets each '#RRGGBB'; `name` tells this change from others. */
export function recolour(art: string, name: string, change: (colour: string) => string): string {
  const rewrite = (text: string): string =>
    text
      .replace(/"(#[0-9a-f]{6})"/gi, (_, colour: string) => `"${change(colour)}"`)
      .replace(/url\(#(\w+)\)/g, (_, id: string) => `url(#${copy(id)})`);
  const copy = (id: string): string => {
    const twin = id + name;
    if (!defs.has(twin)) defs.set(twin, rewrite(defs.get(id) ?? '').replace(`id="${id}"`, `id="${twin}"`));
    return twin;
  };
  return rewrite(art);
}

/** Corners written as plain numbers: points(0, 0, 10, 0, 5, 8). */
export function points(...numbers: number[]): Point[] {
  const pairs: Point[] = [];
  for (let i = 0; i + 1 < numbers.length; i += 2) pairs.push([numbers[i] ?? 0, numbers[i + 1] ?? 0]);
  return pairs;
}

export const n = (value: number) => Math.round(value * 10) / 10;
export const line = (points: readonly Point[]) => `M${points.map(([x, y]) => `${n(x)} ${n(y)}`).join('L')}`;
export const area = (points: readonly Point[]) => `${line(points)}Z`;
export const fill = (d: string, colour: string, extra = '') => `<path d="${d}" fill="${colour}" ${extra}/>`;
export const stroke = (d: string, colour: string, width: number, extra = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${extra}/>`;
export const oval = (cx: number, cy: number, rx: number, ry: number, colour: string, extra = '') =>
  `<ellipse cx="${n(cx)}" cy="${n(cy)}" rx="${n(rx)}" ry="${n(ry)}" fill="${colour}" ${extra}/>`;
export const slab = (x: number, y: number, w: number, h: number, radius: number, colour: string, extra = '') =>
  `<rect x="${n(x)}" y="${n(y)}" width="${n(w)}" height="${n(h)}" rx="${n(radius)}" fill="${colour}" ${extra}/>`;
export const move = (x: number, y: number, body: string, more = '') =>
  `<g transform="translate(${n(x)} ${n(y)}) ${more}">${body}</g>`;
/** Art and its mirror image on the other side of x = 0. */
export const mirrored = (art: string) => `${art}<g transform="scale(-1 1)">${art}</g>`;
/** Art cut to the outline of a path. */
export const inside = (d: string, art: string) => `<g clip-path="${clip(d)}">${art}</g>`;
export const times = (count: number, draw: (i: number) => string) =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');

/** Art for each entry of a list, one after the other. */
export const each = <const T>(list: readonly T[], draw: (entry: T, i: number) => string) => list.map(draw).join('');

/** An entry of a list whose length we know; past either end it starts over. */
export function around<T>(list: readonly T[], i: number): T {
  const entry = list[((i % list.length) + list.length) % list.length];
  if (entry === undefined) throw new Error('An empty list has no entries');
  return entry;
}

/** A polygon with soft corners. */
export function soft(points: readonly Point[], radius: number): string {
  const corner = (p: Point, i: number) => {
    const towards = (q: Point): Point => {
      const t = Math.min(radius / (Math.hypot(q[0] - p[0], q[1] - p[1]) || 1), 0.5);
      return [p[0] + (q[0] - p[0]) * t, p[1] + (q[1] - p[1]) * t];
    };
    const start = towards(around(points, i - 1));
    const end = towards(around(points, i + 1));
    return `${i ? 'L' : 'M'}${n(start[0])} ${n(start[1])}Q${n(p[0])} ${n(p[1])} ${n(end[0])} ${n(end[1])}`;
  };
  return `${points.map(corner).join('')}Z`;
}

/** A smooth uneven pebble shape. */
export function blob(cx: number, cy: number, rx: number, ry: number, r: Chance, { lumps = 9, wobble = 0.1 } = {}) {
  const turn = r(0, 6.28);
  const points = Array.from({ length: lumps }, (_, i): Point => {
    const angle = turn + (i / lumps) * Math.PI * 2;
    const reach = 1 + r(-wobble, wobble);
    return [cx + Math.cos(angle) * rx * reach, cy + Math.sin(angle) * ry * reach];
  });
  const middle = (i: number): Point => {
    const [a, b] = [around(points, i), around(points, i + 1)];
    return [(a[0] + b[0]) / 2, (a[1] + b[1]) / 2];
  };
  const [x, y] = middle(-1);
  const bend = ([px, py]: Point, i: number) => {
    const [mx, my] = middle(i);
    return `Q${n(px)} ${n(py)} ${n(mx)} ${n(my)}`;
  };
  return `M${n(x)} ${n(y)}${points.map(bend).join('')}Z`;
}

/** Any path as a plump, softly lit shape: light rim upper left, shaded rim lower right. */
export function plump(d: string, colour: string, { rim = 4, light = 0.35, dark = 0.28, reach = 110 } = {}): string {
  const [x0 = 0, y0 = 0] = (d.match(/-?[\d.]+/g) ?? []).map(Number); // a frame around the shape: big layers draw slowly
  const outside = `M${n(x0 - reach)} ${n(y0 - reach)}h${2 * reach}v${2 * reach}h${-2 * reach}Z${d}`;
  const crescent = (x: number, y: number, shade: string) =>
    `<path d="${outside}" fill-rule="evenodd" fill="${shade}" transform="translate(${n(x)} ${n(y)})"/>`;
  return inside(
    d,
    fill(d, down(tone(colour, 0.1), tone(colour, -0.06))) +
      crescent(-rim * 0.7, -rim, tone(colour, -dark)) +
      crescent(rim * 0.5, rim * 0.6, tone(colour, light)),
  );
}

/** A finished SVG with the definitions that its art uses; `background` fills the whole page. */
export function page(w: number, h: number, body: string, background = ''): string {
  const used = new Set<string>();
  const collect = (text: string) => {
    for (const [, id = ''] of text.matchAll(/url\(#(\w+)\)/g)) {
      if (used.has(id)) continue;
      used.add(id);
      collect(defs.get(id) ?? '');
    }
  };
  collect(body);
  const definitions = [...used].map((id) => defs.get(id)).join('');
  const back = background && `<rect width="100%" height="100%" fill="${background}"/>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${w}" height="${h}" viewBox="0 0 ${w} ${h}"><defs>${definitions}</defs>${back}${body}</svg>`;
}
