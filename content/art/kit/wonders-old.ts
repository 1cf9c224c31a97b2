// Wonders of the first ages: stones set up, mounds raised.

import { paint, SHADE, tone } from './colour';
import { opening } from './openings';
import { bush, palm } from './plants';
import { rock } from './rocks';
import { box, bulge, cast, turned } from './solids';
import { each, fill, line, move, oval, type Point, plump, points, stroke, times } from './svg';
import { onRight, SQUASH, view } from './view';
import type { WonderSite } from './wonders';
import { busy, crane } from './worksite';

// ---- Stonehenge: a ring under lying stones, and the great gate in its middle ----
const GRANITE = tone(paint.granite, 0.18);
export function Stonehenge(site: WonderSite) {
  const { v, stage, done } = site;
  const count = 10;
  const standing = done ? count : stage * 2 + 1;
  const place = (i: number): Point => {
    const angle = 0.3 + (i / count) * Math.PI * 2;
    return [Math.cos(angle) * 114, Math.sin(angle) * 114];
  };
  for (let i = 0; i < standing; i++) {
    menhir(site, place(i), 66);
    if (done || i < standing - 1) lintel(site, place(i), place(i + 1), 66);
  }
  const gate: [Point, Point] = [
    [-50, 18],
    [18, -50],
  ];
  if (stage > 1) {
    for (const post of gate) menhir(site, post, 150);
    lintel(site, ...gate, 150);
  }
  site.put(0, 0, done ? box(v, { x: 8, y: 8, w: 44, d: 22, h: 14 }, GRANITE) : crane(v, 34, 34, 1));
  busy(site, GRANITE, 70, 104);
}
function menhir(site: WonderSite, [x, y]: Point, h: number, colour = GRANITE) {
  const block = { x: x - 15, y: y - 15, w: 30, d: 30, h };
  site.shade(block);
  site.put(x, y, box(site.v, block, colour));
}
/** A lying stone from post to post: dark side, face, lit top. */
function lintel(site: WonderSite, from: Point, to: Point, h: number) {
  const beyond = (a: Point, b: Point): Point => [a[0] + (a[0] - b[0]) * 0.06, a[1] + (a[1] - b[1]) * 0.06];
  const ends = [beyond(from, to), beyond(to, from)].map(([x, y]) => site.v.at(x, y, h + 8));
  const layer = (up: number, light: number, width: number) =>
    stroke(line(ends.map(([x, y]): Point => [x, y - up])), tone(GRANITE, light), width);
  site.put(
    (from[0] + to[0]) / 2 + 16,
    (from[1] + to[1]) / 2 + 16,
    layer(0, -0.22, 26) + layer(4, 0.06, 20) + layer(10, 0.42, 10),
  );
}

// ---- Moai: three great heads in a row; their red hats come last ----
const LAVA = '#A79A9E';
export function Moai(site: WonderSite) {
  const { r, stage, done } = site;
  const v = view(-45); // the row faces us
  const platform = { x: -158, y: -30, w: 316, d: 78, h: 26 };
  const sizes = [1.16, 1.36, 1.22];
  const head = (x: number, i: number) => move(...v.at(x, 4, 26), statue(done || i < stage - 1), `scale(${sizes[i]})`);
  site.put(
    -90,
    -90,
    fill(cast(v, platform, 4), SHADE, 'opacity="0.2"') + box(v, platform, '#C9B8AE', { art: 'stone', r }),
  );
  for (const [i, x] of [-104, 0, 104].slice(0, stage).entries()) site.put(-60, -60 + i, head(x, i));
  if (!done) site.put(-50, -50, move(...v.at(Math.min(stage * 104 - 96, 140), 34), crane(v, 0, 0, stage < 3 ? 1 : -1)));
  site.put(60, 60, bush(-118, 74, r, 1.2, paint.red) + rock(126, 66, r, 0.9, LAVA) + rock(96, 82, r, 0.5, LAVA));
  site.put(-130, -130, palm(150, -50, r, 1.1));
  busy(site, LAVA, 60, 100);
}
function statue(crowned: boolean) {
  const carved = (d: string, light: number, rim = 6) => plump(d, tone(LAVA, light), { rim, light: 0.26, dark: 0.22 });
  const shadow = oval(12, 2, 44, 14, SHADE, 'opacity="0.24"');
  const body = carved('M-40 4Q-44 -46 -28 -62H28Q44 -46 40 4Q0 16 -40 4Z', -0.06);
  const skull = carved('M-30 -60Q-34 -120 -24 -140Q0 -150 24 -140Q34 -120 30 -60Q26 -44 0 -42Q-26 -44 -30 -60Z', 0);
  const eyes = fill('M-27 -112Q0 -122 27 -112L24 -98Q0 -106 -24 -98Z', tone(LAVA, -0.4));
  const brow = carved('M-30 -118Q0 -132 30 -118L28 -109Q0 -118 -28 -109Z', 0.08, 3);
  const nose = carved('M-6 -112H6L11 -74Q0 -68 -11 -74Z', 0.12, 4);
  const mouth = stroke('M-13 -58Q0 -62 13 -58', tone(LAVA, -0.42), 5);
  const hat = plump('M-27 -138Q-30 -166 0 -168Q30 -166 27 -138Q0 -130 -27 -138Z', '#C8694E', {
    rim: 6,
    light: 0.26,
    dark: 0.22,
  });
  return shadow + body + skull + eyes + brow + nose + mouth + (crowned ? hat : '');
}

// ---- Göbekli: pillars with arms in a round wall ----
const OCHRE = '#E6C79A';
export function GobekliStonehenge(site: WonderSite): void {
  const { v, r, stage, done } = site;
  const pillar = (x: number, y: number, h: number) => {
    const block = { x: x - 9, y: y - 17, w: 18, d: 34, h };
    const head = { x: x - 11, y: y - 28, z: h, w: 22, d: 56, h: 22 };
    const beast = move(10, -h * 0.4, stroke('M-6 8q10 -16 20 -6l6 -6M14 2l4 12M-2 8l-2 8', '#A97B4E', 4.5));
    site.shade(block);
    site.put(x, y, box(v, block, OCHRE) + onRight(v, block, beast) + box(v, head, tone(OCHRE, 0.12)));
  };
  const wall =
    turned(v, 0, 0, 0, points(132, 0, 132, stage * 9), '#D2B48A', { cap: false }) +
    oval(0, -stage * 6, 122, 84, '#C9A878') +
    oval(0, 0, 116, 78, '#EBD3A6');
  site.put(-300, 0, wall);
  const ring = Array.from(
    { length: 8 },
    (_, i) => [Math.cos(i * 0.785 + 0.3) * 98, Math.sin(i * 0.785 + 0.3) * 98] as const,
  );
  for (const [x, y] of ring.slice(0, done ? 8 : stage * 2)) pillar(x, y, 62);
  if (stage > 1) pillar(-26, 26, 118);
  if (stage > 2) pillar(28, -28, 118);
  if (!done) site.put(10, 10, crane(v, 0, 0, 1));
  site.put(70, 70, rock(...v.at(120, 60), r, 0.6, OCHRE));
  busy(site, OCHRE, 76, 104);
}

// ---- Newgrange: a green mound behind a white wall; light falls in at midwinter ----
export function Newgrange(site: WonderSite): void {
  const { v, stage, done } = site;
  const height = [20, 44, 66, 78][stage - 1] ?? 78;
  const quartz = turned(v, 0, 0, 0, points(136, 0, 132, 30), '#F4F0F2');
  const pebbles = times(26, (i) => {
    const angle = 0.1 + i * 0.115;
    return oval(
      134 * Math.cos(angle),
      134 * SQUASH * Math.sin(angle) - 8 - (i % 3) * 6,
      6,
      5,
      i % 4 ? '#FFFFFF' : '#9C93A6',
    );
  });
  const grass = bulge(v, 0, 0, 26, points(130, 0, 118, height * 0.4, 84, height * 0.78, 40, height), '#9DD157');
  const door = move(
    -20,
    92,
    fill('M-36 2V-40H36V2Z', '#C9BDC6') +
      opening(-17, 34, 34) +
      fill('M-40 -38L-36 -54H36L40 -38Z', '#E4DBE2') +
      fill('M-16 -56H16V-68H-16Z', '#FFE58A'),
  );
  const kerb = each(
    points(-120, 74, -84, 98, 44, 106, 88, 94, 124, 70),
    ([x, y]) =>
      plump(
        `M${x - 22} ${y + 8}Q${x - 20} ${y - 16} ${x} ${y - 16}Q${x + 22} ${y - 14} ${x + 22} ${y + 8}Z`,
        '#B3A9B8',
        { rim: 5 },
      ) + stroke(`M${x - 8} ${y}a6 6 0 1 1 8 2M${x + 4} ${y - 2}a5 5 0 1 1 6 4`, '#8D84A0', 3),
  );
  site.shade({ x: -96, y: -96, w: 192, d: 192, h: 50 });
  site.put(0, 0, quartz + pebbles + grass + (stage > 1 ? door : '') + (done ? kerb : ''));
  if (!done) site.put(60, 60, move(0, -60, crane(v, -10, -10)));
  busy(site, '#E4DBE2', 96, 108);
}

// ---- a long row of standing stones with a table of stone at its end ----
export function Megalithic(site: WonderSite): void {
  const { v, r, stage, done } = site;
  const rows = [-84, -28, 28, 84].slice(0, stage);
  for (const y of rows) {
    for (const x of [-104, -62, -20, 22, 64])
      site.put(x, y, rock(...v.at(x, y), r, 0.55, GRANITE, 2.4 + (x + 104) / 110));
  }
  const table = { x: 84, y: -46, w: 40, d: 92, h: 12 };
  const legs = each(points(88, -38, 88, 30, 112, 30), ([x, y]) => box(v, { x, y, w: 13, d: 13, h: 56 }, GRANITE));
  if (done) site.put(150, 20, legs + box(v, { ...table, z: 56 }, tone(GRANITE, 0.1)));
  else site.put(110, 0, crane(v, 100, 0));
  busy(site, GRANITE, 104, 110);
}
