// What gathering places live on: woods, fields, pits, ponds and pens. Each fills a patch about 100 wide.
import { standing } from './animals';
import { paint, SHADE, tone } from './colour';
import { fence } from './fence';
import { opening } from './openings';
import { pose, sheep } from './people';
import { grounded, type Leaves, palm, pine, tree } from './plants';
import { log, type Prop } from './props';
import { rock } from './rocks';
import { blob, type Chance, each, fill, inside, move, n, oval, points, slab, soft, stroke, times } from './svg';
import type { View } from './view';

const stump = (x: number, y: number) =>
  grounded(x, y, 13) +
  slab(x - 9, y - 10, 18, 13, 5, paint.darkwood) +
  oval(x, y - 10, 9.5, 6, '#F0C690') +
  oval(x, y - 10, 5, 3, paint.wood);
const wood =
  (kind: Leaves): Prop =>
  (v, x, y, r) => {
    const [a, b] = v.at(x, y);
    return (
      tree(a - 16, b - 22, r, 0.9, kind) +
      tree(a + 44, b - 6, r, 0.85, kind) +
      stump(a - 10, b + 8) +
      stump(a + 16, b + 22)
    );
  };

/** Turned earth with rows of one plant. */
function rows(v: View, x: number, y: number, plant: (x: number, y: number) => string, earth = paint.earth): string {
  const half = 44;
  const at = (a: number, b: number) => v.at(x + a, y + b);
  const bed = soft([at(-half, -half), at(half, -half), at(half, half), at(-half, half)], 12);
  const row = (b: number) => times(6, (i) => plant(...at(-34 + i * 14, b)));
  return (
    fill(bed, tone(earth, -0.1)) + fill(bed, earth, 'transform="translate(-1 -3)"') + each([-32, -10, 12, 34], row)
  );
}
const stalk = (x: number, y: number, h: number, colour = '#9DB553') =>
  stroke(`M${n(x)} ${n(y)}V${n(y - h)}`, colour, 3.5);

/** A pond with a pale rim; `inner` floats on it. */
function pond(v: View, x: number, y: number, r: Chance, inner: (x: number, y: number) => string): string {
  const [a, b] = v.at(x, y);
  const shore = blob(a, b, 58, 34, r, { wobble: 0.06 });
  const light = stroke(
    `M${n(a - 26)} ${n(b - 6)}q9 -5 18 0t18 0M${n(a - 6)} ${n(b + 14)}q9 -5 18 0t18 0`,
    '#E9FDFF',
    3.5,
    'opacity="0.8"',
  );
  return (
    fill(shore, '#D9C08C') +
    inside(
      shore,
      fill(shore, paint.sea, 'transform="translate(0 4)"') +
        fill(blob(a + 6, b + 12, 42, 20, r), tone(paint.sea, -0.14)),
    ) +
    light +
    inner(a, b)
  );
}
const reeds = (x: number, y: number, colour = '#8FB54F') =>
  each([-9, -3, 4, 10], (dx, i) =>
    stroke(`M${n(x + dx)} ${n(y)}q${i - 1} -16 ${(i - 1.5) * 4} ${-34 + (i % 2) * 8}`, tone(colour, i * 0.06), 4),
  );

/** A rocky wall with a timbered tunnel; ore shines in it. */
const mine =
  (ore: string): Prop =>
  (v, x, y, r, colour = paint.stone) => {
    const [a, b] = v.at(x, y);
    const mouth = move(a - 8, b + 4, opening(-17, 34, 40) + stroke('M-20 2V-44M20 2V-44M-26 -44H26', paint.wood, 7));
    const veins = each(
      points(-46, -22, 34, -34, 44, -8, -34, -44),
      ([p, q]) => oval(a + p, b + q, 7, 5, ore) + oval(a + p - 2, b + q - 2, 2.6, 2, tone(ore, 0.6)),
    );
    return (
      rock(a - 4, b - 10, r, 2.6, colour, 1.1) +
      rock(a - 44, b + 6, r, 1.2, colour) +
      rock(a + 46, b + 8, r, 1, colour) +
      veins +
      mouth
    );
  };
const pit =
  (colour: string, ore = ''): Prop =>
  (v, x, y, r) => {
    const [a, b] = v.at(x, y);
    const glints =
      ore &&
      each(
        points(-52, 0, -34, -10, 4, -44, 16, -30, 32, 4),
        ([p, q]) => oval(a + p, b + q, 5.5, 4.4, ore) + oval(a + p - 1.5, b + q - 1.5, 2, 1.6, tone(ore, 0.6)),
      );
    return (
      rock(a + 6, b - 16, r, 2.1, colour) +
      rock(a - 36, b + 8, r, 1.1, colour) +
      rock(a + 34, b + 14, r, 0.8, colour) +
      glints
    );
  };
const earthPit =
  (colour: string): Prop =>
  (v, x, y, r) => {
    const [a, b] = v.at(x, y);
    return (
      fill(blob(a, b, 52, 30, r), tone(colour, -0.3)) +
      fill(blob(a + 3, b + 5, 42, 21, r), colour) +
      fill(blob(a + 6, b + 9, 22, 9, r), tone(colour, 0.35)) +
      rock(a - 40, b - 4, r, 0.6, tone(colour, 0.05))
    );
  };
/** Steps cut into pale stone, with blocks ready to be carried off. */
const cutting =
  (colour: string): Prop =>
  (v, x, y) => {
    const [a, b] = v.at(x, y);
    const step = (i: number) => {
      const [w, top] = [58 - i * 13, b - i * 20];
      const outline = soft(
        [
          [a - w, top],
          [a, top - w * 0.42],
          [a + w, top],
          [a + w, top + 18],
          [a, top + w * 0.42 + 18],
          [a - w, top + 18],
        ],
        6,
      );
      const lid = soft(
        [
          [a - w, top],
          [a, top - w * 0.42],
          [a + w, top],
          [a, top + w * 0.42],
        ],
        6,
      );
      const shade = fill(
        soft(
          [
            [a, top + w * 0.42],
            [a + w, top],
            [a + w, top + 18],
            [a, top + w * 0.42 + 18],
          ],
          5,
        ),
        tone(colour, -0.26),
      );
      return fill(outline, tone(colour, -0.04)) + shade + fill(lid, tone(colour, 0.3));
    };
    return grounded(a, b + 20, 62, 30) + times(3, step);
  };
/** A fenced meadow; the animal may be any art with its feet at (0, 0). */
const pen =
  (animals: (r: Chance) => string[]): Prop =>
  (v, x, y, r) => {
    const [a, b] = v.at(x, y);
    const green = fill(blob(a, b, 62, 38, r, { wobble: 0.05 }), paint.meadow);
    const spots = points(-22, -8, 20, -14, -4, 16);
    const back = fence(v, points(x - 46, y + 44, x - 46, y - 46, x + 46, y - 46));
    const front = fence(v, points(x - 46, y + 44, x + 46, y + 44, x + 46, y - 46));
    return (
      green +
      back +
      animals(r)
        .map((art, i) => move(a + (spots[i]?.[0] ?? 0), b + (spots[i]?.[1] ?? 0) + 6, art))
        .join('') +
      front
    );
  };
const flock = (r: Chance) =>
  [1, 2, 3].map(
    (i) =>
      `<g transform="scale(${i % 2 ? 0.34 : -0.34} .34)">${pose(sheep(i), { head: r.chance(0.5) ? 40 : 0 }, { shadow: 52 })}</g>`,
  );
const herd = (name: string, size: number) => () =>
  [1, 2, 3].map(
    (i) =>
      oval(0, 0, 20, 7, SHADE, 'opacity="0.16"') + move(0, 0, standing(name), `scale(${i % 2 ? size : -size} ${size})`),
  );

export const sources = {
  grove: (v, x, y, r) => {
    const [a, b] = v.at(x, y);
    return pine(a + 10, b - 26, r, 1) + tree(a + 44, b - 2, r, 0.85) + stump(a - 10, b + 8) + stump(a + 16, b + 22);
  },
  birches: wood('birch'),
  olives: wood('olive'),
  cedars: (v, x, y, r) => {
    const [a, b] = v.at(x, y);
    return (
      pine(a - 14, b - 22, r, 1.1) +
      pine(a + 22, b - 30, r, 1.2) +
      pine(a + 48, b, r, 0.95) +
      stump(a - 8, b + 10) +
      stump(a + 18, b + 22)
    );
  },
  orchard: (v, x, y, r) =>
    each(
      [
        [-30, -34],
        [34, -30],
        [0, 30],
      ],
      ([dx, dy], i) => {
        const [p, q] = v.at(x + dx, y + dy);
        const apples = each(
          points(-17, -42, 6, -56, 22, -34, -4, -30),
          ([a, b]) => oval(p + a, q + b, 5, 5, '#EE5A4A') + oval(p + a - 1.5, q + b - 1.5, 2, 1.6, '#FFC9B8'),
        );
        return tree(p, q, r, i === 2 ? 0.85 : 0.75) + apples;
      },
    ),
  palms: (v, x, y, r) => {
    const [a, b] = v.at(x, y);
    return palm(a - 14, b - 14, r, 0.95) + palm(a + 34, b - 6, r, 0.85) + palm(a + 8, b + 18, r, 0.8);
  },
  corn: (v, x, y, r) =>
    rows(v, x, y, (a, b) => {
      const h = r(18, 25);
      return stalk(a, b, h, '#B9B84C') + oval(a, b - h - 3, 5, 8, tone('#F5C445', r.pick([0.2, 0, -0.1])));
    }),
  flax: (v, x, y, r) =>
    rows(v, x, y, (a, b) => {
      const h = r(18, 25);
      return (
        stalk(a, b, h) +
        oval(a, b - h, 5.5, 5, r.pick(['#6F9BEA', '#8FB4F4', '#5C86DA'])) +
        oval(a, b - h, 2, 2, '#FFF3C0')
      );
    }),
  cotton: (v, x, y, r) =>
    rows(v, x, y, (a, b) => {
      const h = r(12, 18);
      return stalk(a, b, h, '#7FA64C') + oval(a - 3, b - h, 5, 5, '#F3EDE4') + oval(a + 3, b - h - 3, 6, 6, '#FFFFFF');
    }),
  hemp: (v, x, y, r) =>
    rows(v, x, y, (a, b) => {
      const h = r(24, 34);
      return (
        stalk(a, b, h, '#5E9E3A') +
        stroke(
          `M${n(a)} ${n(b - h)}l-7 6M${n(a)} ${n(b - h)}l7 6M${n(a)} ${n(b - h + 9)}l-8 7M${n(a)} ${n(b - h + 9)}l8 7`,
          '#7CC24B',
          4,
        )
      );
    }),
  nettles: (v, x, y, r) =>
    rows(
      v,
      x,
      y,
      (a, b) => {
        const h = r(12, 18);
        return (
          stalk(a, b, h, '#4C8F43') + oval(a - 4, b - h + 3, 6, 4, '#5FAE4E') + oval(a + 4, b - h, 6, 4, '#86CB5C')
        );
      },
      '#9C8257',
    ),
  vines: (v, x, y, r) =>
    rows(
      v,
      x,
      y,
      (a, b) =>
        stalk(a, b, 22, paint.wood) +
        oval(a, b - 18, 9, 7, '#6DB855') +
        oval(a + 2, b - 12, 4.5, 5.5, r.pick(['#8E5BD8', '#7A49C4'])),
    ),
  quarry: pit(paint.stone),
  flint: pit('#6F6C84'),
  copper: pit('#B98A6E', '#4FBFA0'),
  marble: cutting('#F6EEE6'),
  limestone: cutting('#EBDDC0'),
  sandstone: cutting('#EDB77C'),
  claypit: earthPit('#DE8A5A'),
  ochrepit: earthPit('#E2A23C'),
  coppermine: mine('#4FBFA0'),
  tinmine: mine('#C9D6EA'),
  silvermine: mine('#F4F8FF'),
  ironmine: mine('#D9714A'),
  deepmine: mine('#FFCB45'),
  pond: (v, x, y, r) =>
    pond(
      v,
      x,
      y,
      r,
      (a, b) =>
        log(v, x - 40, y + 6, 6, 52, 4, '#D9A468') +
        log(v, x - 40, y + 16, 6, 52, 4, '#C98F5C') +
        reeds(a - 44, b - 4) +
        reeds(a + 40, b - 12),
    ),
  ducks: (v, x, y, r) =>
    pond(
      v,
      x,
      y,
      r,
      (a, b) =>
        reeds(a - 44, b - 6) +
        reeds(a + 46, b - 8) +
        each(
          [
            [-14, -4, 1],
            [16, -10, -1],
            [6, 12, 1],
          ],
          ([dx, dy, way]) => `<g transform="translate(${n(a + dx)} ${n(b + dy)}) scale(${way} 1)">${duck}</g>`,
        ),
    ),
  papyrus: (v, x, y, r) =>
    pond(v, x, y, r, (a, b) =>
      each(
        points(-44, -4, -18, -14, 14, -16, 44, -6, -26, 12, 24, 14),
        ([dx, dy]) =>
          stalk(a + dx, b + dy, 38, '#6FA84C') +
          stroke(
            `M${n(a + dx)} ${n(b + dy - 38)}l-9 -6M${n(a + dx)} ${n(b + dy - 38)}l9 -6M${n(a + dx)} ${n(b + dy - 38)}v-11M${n(a + dx)} ${n(b + dy - 38)}l-5 -10M${n(a + dx)} ${n(b + dy - 38)}l5 -10`,
            '#A9CF5C',
            3.5,
          ),
      ),
    ),
  sheep: pen(flock),
  cattle: pen(herd('Cow', 0.36)),
  deer: pen(herd('Deer', 0.38)),
} satisfies Record<string, Prop>;
const duck =
  fill('M-12 0Q-14 -7 -4 -7Q2 -6 4 -10Q3 -18 9 -18Q15 -17 14 -11Q14 0 4 4Q-8 6 -12 0Z', '#FFF8EA') +
  fill('M13 -14l7 2l-7 3Z', '#F79A45') +
  oval(10, -14, 1.4, 1.4, '#3E2A3A');
