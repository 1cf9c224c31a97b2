// Wonders of the first ages: stones set up, mounds raised.

import { paint, SHADE, tone } from './colour';
import { fire } from './fire';
import { opening } from './openings';
import { bush, palm } from './plants';
import { rock } from './rocks';
import { disc } from './shapes';
import { box, bulge, cast, turned } from './solids';
import { each, fill, inside, line, move, oval, type Point, plump, points, stroke, times } from './svg';
import { onLeft, RISE, SQUASH, view } from './view';
import type { WonderSite } from './wonders';
import { busy, crane } from './worksite';

// ---- Stonehenge: a ring under lying stones, and the great gate in its middle ----
const GRANITE = tone(paint.granite, 0.18);
export function Stonehenge(site: WonderSite) {
  const { v, stage, done } = site;
  const count = 10;
  // Three, five and seven stones stand while building goes on, then all ten.
  const standing = done ? count : stage * 2 + 1;
  // Ten places 36 degrees apart on a circle of 114. An index of ten gives the first place again,
  // because the angle has gone once round; the last lintel relies on this.
  const place = (i: number): Point => {
    const angle = 0.3 + (i / count) * Math.PI * 2;
    return [Math.cos(angle) * 114, Math.sin(angle) * 114];
  };
  // While the ring is open the newest stone has no neighbour yet, so three posts carry two
  // lintels. When done, the tenth lintel closes the ring from place 9 to place 10, which is place
  // 0.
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
/**
 * The point is the middle of the foot, 30 by 30. Shade and stone are made from the same block, so
 * they can't drift apart.
 */
function menhir(site: WonderSite, [x, y]: Point, h: number, colour = GRANITE) {
  const block = { x: x - 15, y: y - 15, w: 30, d: 30, h };
  site.shade(block);
  site.put(x, y, box(site.v, block, colour));
}
/** A lying stone from post to post: dark side, face, lit top. */
function lintel(site: WonderSite, from: Point, to: Point, h: number) {
  // Lets the stone jut out past its posts by 6 parts in 100 of the distance between them. For the
  // gate, -50, 18 becomes about -54, 22.
  const beyond = (a: Point, b: Point): Point => [a[0] + (a[0] - b[0]) * 0.06, a[1] + (a[1] - b[1]) * 0.06];
  const ends = [beyond(from, to), beyond(to, from)].map(([x, y]) => site.v.at(x, y, h + 8));
  // Three strokes along one line, each narrower, lighter and higher than the one before, look like
  // a solid stone. They must be painted in this order, since the widest would hide the others.
  const layer = (up: number, light: number, width: number) =>
    stroke(line(ends.map(([x, y]): Point => [x, y - up])), tone(GRANITE, light), width);
  // Halfway between the posts and 16 forward on both axes, so that the stone counts as lying in
  // front of them and isn't covered by them.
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
  // A head gets its hat one stage after it was set up: in stage two the first wears one and the
  // second is still bare. The feet are placed at 26, the height of the platform.
  const head = (x: number, i: number) => move(...v.at(x, 4, 26), statue(done || i < stage - 1), `scale(${sizes[i]})`);
  site.put(
    -90,
    -90,
    fill(cast(v, platform, 4), SHADE, 'opacity="0.2"') + box(v, platform, '#C9B8AE', { art: 'stone', r }),
  );
  // Adding i gives the heads places of their own, in the order of the row.
  for (const [i, x] of [-104, 0, 104].slice(0, stage).entries()) site.put(-60, -60 + i, head(x, i));
  // The crane stands beyond the newest head, at 8, then at 112. The third step would give 216,
  // past the end of the platform at 158, so it is held at 140 and the crane is turned round.
  if (!done) site.put(-50, -50, move(...v.at(Math.min(stage * 104 - 96, 140), 34), crane(v, 0, 0, stage < 3 ? 1 : -1)));
  // Plants and rocks are given in places of the picture, not of the ground; they don't go through
  // the view that was turned for this row.
  site.put(60, 60, bush(-118, 74, r, 1.2, paint.red) + rock(126, 66, r, 0.9, LAVA) + rock(96, 82, r, 0.5, LAVA));
  site.put(-130, -130, palm(150, -50, r, 1.1));
  busy(site, LAVA, 60, 100);
}
/**
 * Feet at 0, 0, with heights as negative numbers. The pieces overlap, so their order counts: the
 * skull covers the shoulders, the features lie on the skull, and the hat comes last to hide its
 * upper edge.
 */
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

// ---- Göbekli: pillars like giants with folded arms, in a round wall under the open sky ----
const OCHRE = '#EFD2A0';
/** What lives on the pillars: a fox, a crane, a scorpion. */
const carvings = [
  'M-9 4Q-8 -5 1 -5L7 -11V-5L10 -1Q6 4 -2 3M-8 4V10M3 4V10M-9 3Q-14 0 -13 -6',
  'M-7 9Q-9 0 0 -2Q7 -4 5 -12L11 -10M-1 3V13M4 1V13',
  'M0 12V-4M0 -4Q8 -8 4 -14M-8 -6Q-8 2 0 4Q8 2 8 -6M-7 12L0 6L7 12',
];
export function GobekliStonehenge(site: WonderSite): void {
  const { v, stage, done } = site;
  const [outer, inner] = [138, 112];
  // The wall grows with the stage; rim, stones and wall all use this number. The 40 also serves a
  // stage outside the list.
  const high = [14, 26, 36, 40][stage - 1] ?? 40;
  // The opening at the top of the wall: an oval lifted by the wall's height. The floor lies at
  // ground level and is cut to this oval, so the higher the wall, the more of its inner side shows
  // behind the floor.
  const rim = disc(0, -high * RISE, inner, inner * SQUASH);
  const floor = oval(0, 0, inner, inner * SQUASH, '#F6E2B8') + oval(-14, -6, inner * 0.7, inner * 0.44, '#FBEBC8');
  // The angles run from 0.1 to about 3.05, just short of half a turn, so stones are set only on
  // the front that we see. They lie in three courses that spread as the wall rises: at 40 high
  // they are at 5, 16.2 and 27.4.
  const stones = times(26, (i) => {
    const angle = 0.1 + i * 0.118;
    const y = (i % 3) * high * 0.28 + 5;
    return oval(
      outer * Math.cos(angle),
      outer * SQUASH * Math.sin(angle) - y * RISE,
      9,
      4.5,
      i % 2 ? '#DDB985' : '#C99F6C',
    );
  });
  site.shade({ x: -100, y: -100, w: 200, d: 200, h: 40 });
  site.put(
    -400,
    0,
    turned(v, 0, 0, 0, points(outer + 4, 0, outer, high), '#CFA775') +
      stones +
      fill(rim, '#A87F57') +
      inside(rim, floor),
  );
  // A narrow stem with a head about twice as wide gives the T. Size changes widths and the head
  // but not h, which is given apart. The carving is placed at the middle of the stem's left face,
  // a little above half its height, and the three pictures are used in turn.
  const pillar = (x: number, y: number, h: number, size: number, carving: number) => {
    const stem = { x: x - 15 * size, y: y - 8 * size, w: 30 * size, d: 16 * size, h };
    const head = { x: x - 31 * size, y: y - 10 * size, z: h, w: 62 * size, d: 20 * size, h: 24 * size };
    const art = `<g transform="translate(${15 * size} ${-h * 0.52}) scale(${size * 1.15})">${stroke(carvings[carving % 3] ?? '', '#B07F4C', 3.6)}</g>`;
    site.put(x, y, box(v, stem, OCHRE) + onLeft(v, stem, art) + box(v, head, tone(OCHRE, 0.12)));
  };
  // Listed in the order of raising, not round the circle: a stage adds two, so the first entries
  // are the first to stand. The added 0.785 is an eighth of a turn; 3.5 leads to about -41, -91,
  // at the back.
  const ring = [3.5, 4.2, 4.9, 5.6, 2.85, 0.1, 2.2, 0.75];
  for (const [i, angle] of ring.slice(0, done ? 8 : stage * 2).entries())
    pillar(Math.cos(angle + 0.785) * 100, Math.sin(angle + 0.785) * 100, 62, 0.72, i);
  // The two great ones stand 132 high against 62 in the ring, and come one at a time, in stages
  // two and three.
  if (stage > 1) pillar(-34, 20, 132, 1.12, 0);
  if (stage > 2) pillar(44, -24, 132, 1.12, 1);
  // At 196 the sun hangs clear of the great pillars, whose heads end at about 159.
  if (done) site.put(150, 0, move(...v.at(4, -2, 196), sunDisc()));
  else site.put(30, 30, crane(v, 20, 10));
  busy(site, OCHRE, 84, 104);
}
/** Rises between the two great pillars on the longest day. */
const sunDisc = () =>
  oval(0, 0, 30, 30, '#FFE27A', 'opacity="0.35"') + oval(0, 0, 19, 19, paint.gold) + oval(-3, -3, 12, 12, '#FFF1B0');

// ---- Newgrange: a green mound behind a white wall; light falls in at midwinter ----
export function Newgrange(site: WonderSite): void {
  const { v, stage, done } = site;
  // The height of the grass alone; the quartz wall is the same in all stages.
  const height = [20, 44, 66, 78][stage - 1] ?? 78;
  const quartz = turned(v, 0, 0, 0, points(136, 0, 132, 30), '#F4F0F2');
  // As the angle stays below half a turn, the pebbles lie on the front only. Rows change by threes
  // and the grey ones come by fours, so the pattern repeats after twelve and doesn't look ruled.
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
  // Starts at 26, 4 below the top of the wall, so that no gap opens between them. The shoulders
  // are parts of the height, so the mound keeps its form while it grows: at 20 they lie at 8 and
  // 15.6.
  const grass = bulge(v, 0, 0, 26, points(130, 0, 118, height * 0.4, 84, height * 0.78, 40, height), '#9DD157');
  // Door and kerb are placed in the picture itself, in front of the mound, so they must come after
  // the grass in the string. The bright box over the lintel is the opening for the light.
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

// ---- rows of standing stones that lead to a great table, and one that is higher than all ----
export function Megalithic(site: WonderSite): void {
  const { v, r, stage, done } = site;
  const colour = '#B4A8B8';
  // Within this function the name means a rounded stone, not the square block used for the ring
  // above. The height is taken straight up in the picture from the foot, and the width grows
  // slowly with it: half is about 15 at 34 high and 27 at 196.
  const menhir = (x: number, y: number, h: number) => {
    const w = 13 + h * 0.07;
    const [a, b] = v.at(x, y);
    const top = b - h;
    site.put(
      x,
      y,
      oval(a + w * 0.7, b + 2, w * 1.5, w * 0.55, SHADE, 'opacity="0.22"') +
        plump(
          `M${a - w} ${b}Q${a - w * 1.1} ${top + h * 0.3} ${a - w * 0.5} ${top + 4}Q${a} ${top - 5} ${a + w * 0.6} ${top + 8}Q${a + w * 1.1} ${top + h * 0.4} ${a + w} ${b}Q${a} ${b + w * 0.5} ${a - w} ${b}Z`,
          tone(colour, r(-0.05, 0.12)),
          { rim: 6, reach: 260 },
        ),
    );
  };
  // Two rows stand in stage one, and each later stage adds one. The rows in front leave out the
  // stone at 64. Heights fall along a row by 8 a stone, from 66 at -96 to 34 at 64.
  for (const [i, y] of [-104, -64, 72, 110].entries()) {
    if (i >= stage + 1 && !done) continue;
    for (const [k, x] of [-96, -56, -16, 24, 64].entries()) if (y < 0 || x < 40) menhir(x, y, 34 + (4 - k) * 8);
  }
  if (stage > 1) menhir(-104, 6, 196);
  if (stage > 1 && done) site.put(-90, 10, move(...v.at(-104, 6, 140), spiral()));
  // The legs are 64 high, and the table lies at 64; change both together. It reaches past them on
  // all sides.
  const legs = each(points(-18, -30, -18, 26, 74, -30, 74, 26), ([x, y]) =>
    box(v, { x: x - 9, y: y - 9, w: 20, d: 20, h: 64 }, tone(colour, 0.04)),
  );
  const table = { x: -36, y: -46, z: 64, w: 132, d: 92, h: 24 };
  // The legs wait bare through stage three and get their table only at the end.
  if (stage > 2) site.put(20, 0, legs + (done ? box(v, table, tone(colour, 0.16), { art: 'plaster', r }) : ''));
  // The fire is put after the table and its legs with a place further forward, so that it shows
  // before them. Glow and flame are scaled down together.
  if (!done) site.put(60, 20, crane(v, 50, 20));
  else
    site.put(34, 6, move(...v.at(26, 8, 0), oval(0, 6, 22, 9, '#FFE08A', 'opacity="0.5"') + fire(0.2), 'scale(.42)'));
  busy(site, colour, 104, 110);
}
/** Cut into the highest stone, and filled with gold. */
const spiral = () => stroke('M0 0a5 5 0 1 1 -7 5a12 12 0 1 0 12 -14a19 19 0 1 0 6 32', '#FFD45E', 4.5);
