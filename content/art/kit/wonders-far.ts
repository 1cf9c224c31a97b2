// Wonders of far countries.

import { paint, SHADE, tone } from './colour';
import { opening } from './openings';
import { bush, palm, pine, tree } from './plants';
import { cap, gabled } from './roofs';
import { box, bulge, turned } from './solids';
import {
  around,
  type Chance,
  each,
  fill,
  line,
  move,
  oval,
  type Point,
  plump,
  points,
  slab,
  stroke,
  times,
} from './svg';
import { onLeft, onRight, type View } from './view';
import { raised, square } from './wonder-parts';
import type { Stage, WonderSite } from './wonders';
import { busy, crane, scaffold } from './worksite';

// ---- Mayan pyramid: tiers with stairs on both sides, a red temple on top ----
const LIME = '#EBDDC0';
/**
 * Stages one to three raise two, four and six tiers and leave a crane on the highest; only the
 * finished pyramid has seven tiers, and it carries the temple in the crane's place. Both get the
 * same top, tiers times rise, so 7 * 23 = 161 when done.
 */
export function MayanPyramids(site: WonderSite) {
  const { v, r, stage, done } = site;
  const half = 114;
  const rise = 23;
  const tiers = done ? 7 : stage * 2;
  const top = tiers * rise;
  // A tier is a block 23 high, 12 narrower on a side than the one below. Its lip is 5 high and 2
  // wider, and lies within the top of the tier, not above it: for tier 0 it runs from 18 to 23.
  const tier = (i: number) =>
    box(v, square(half - i * 12, i * rise, rise), tone(LIME, i % 2 ? 0.08 : 0), { art: 'stone', r }) +
    box(v, square(half - i * 12 + 2, i * rise + rise - 5, 5), tone(LIME, 0.25));
  // Three steps climb one tier: together they go back 12, as far as the tiers draw in, and up 23.
  // Step 2 thus ends level with tier 0, and step 20 with the seventh tier at 161. A step is a full
  // column from the ground, so no gap shows beneath it. Change the 12 or the rise in the tiers,
  // and the 4 and the 3 here must follow.
  const tread = (w: View, i: number) =>
    box(
      w,
      { x: -24, y: half + 11 - i * 4, w: 48, d: 4, h: (i + 1) * (rise / 3) },
      tone('#F7EBD2', i % 3 ? 0.1 : -0.08),
    );
  const flight = (w: View) => times(tiers * 3, (i) => tread(w, tiers * 3 - 1 - i)); // the highest step lies farthest back
  site.shade(square(half, 0, 110));
  // One string holds the whole building, and what comes later in it is painted over what came
  // before: tiers, then the flight of the swapped view, then the flight of the plain one, and last
  // what stands on top.
  site.put(
    0,
    0,
    times(tiers, tier) + flight(v.swap()) + flight(v) + (done ? redTemple(v, top, r) : raised(top, crane(v, -12, -12))),
  );
  // The place given to put and the place inside the drawing are separate numbers. To move a plant,
  // change both.
  site.put(-124, 30, tree(...v.at(-126, 40), r, 0.95));
  site.put(40, -126, tree(...v.at(40, -132), r, 0.9));
  site.put(124, 20, bush(...v.at(126, 10), r, 1.1, paint.red));
  busy(site, LIME, 92, 102);
}
/**
 * z is the height of the pyramid's top. The room takes 40, the slab 16 and the comb stands on that
 * at z + 56, so from 161 the temple reaches 245. The doors are measured along a face 66 wide: the
 * single one runs from 23 to 43 and is centred.
 */
function redTemple(v: View, z: number, r: Chance) {
  const room = square(33, z, 40);
  const doors = onLeft(v, room, opening(9, 18, 28) + opening(38, 18, 28)) + onRight(v, room, opening(23, 20, 28));
  const comb = box(v, { x: -26, y: -8, z: z + 56, w: 52, d: 16, h: 28 }, '#43B9AE', { art: 'stone', r });
  return box(v, room, '#E2705A') + doors + box(v, square(38, z + 40, 16), LIME) + comb;
}

// ---- Taj Mahal: a pale house with pointed niches under an onion dome, four towers around ----
const IVORY = '#FAEBE0';
/**
 * The top of the two plinths, 12 and 16 high; the house and the towers stand on it. ROOF adds the
 * full 96 of the house, so it holds only from stage two on.
 */
const FLOOR = 28;
const ROOF = FLOOR + 96;
export function TajMahal(site: WonderSite) {
  const { v, r, stage, done } = site;
  // In stage one the walls are 40 high, too low for the niches, which are drawn for the full 96.
  // That is why the faces wait for stage two and everything that stands on ROOF for stage three.
  const house = square(70, FLOOR, stage > 1 ? 96 : 40);
  // Pairs of radius and height make the drum: 43 wide, 24 high. The onion starts at 22 with radius
  // 42, so it sits 2 deep in the drum and leaves no seam.
  const dome =
    turned(
      v,
      0,
      0,
      ROOF,
      [
        [43, 0],
        [43, 24],
      ],
      IVORY,
    ) + (done ? onion(v) : '');
  // The order matters: three kiosks go behind the dome, while the one at 48, 48 stands nearest to
  // us and has to be painted after it, or the dome would cover it.
  const roofParts =
    each(
      [
        [-48, -48],
        [48, -48],
        [-48, 48],
      ],
      (p) => kiosk(v, p, done),
    ) +
    dome +
    kiosk(v, [48, 48], done);
  const facade = niches();
  // Both faces share one drawing; a thin shade over the full 140 by 96 of the right face sets it
  // apart from the left.
  const walls =
    onLeft(v, house, facade) + onRight(v, house, facade + slab(0, -96, 140, 96, 0, SHADE, 'opacity="0.13"'));
  site.shade({ ...square(112, 12, 16), h: 70 });
  site.put(-260, 0, box(v, square(122, 0, 12), '#E39A7A') + box(v, square(112, 12, 16), IVORY));
  for (const [x, y] of [
    [-98, -98],
    [98, -98],
    [-98, 98],
    [98, 98],
  ] as const)
    site.put(x, y, minaret(v, x, y, stage));
  site.put(0, 0, box(v, house, IVORY) + (stage > 1 ? walls : '') + (stage > 2 ? roofParts : ''));
  if (!done)
    site.put(70, 70, scaffold(v, house, stage > 1 ? 112 : 50) + (stage < 3 ? move(0, -90, crane(v, -10, -20)) : ''));
  site.put(-150, 30, pine(...v.at(-146, 36), r, 0.7));
  site.put(40, -150, pine(...v.at(40, -148), r, 0.7));
  busy(site, IVORY, 70, 140);
}
const spire = (v: View, x: number, y: number, z: number, size = 1) =>
  move(
    ...v.at(x, y, z),
    stroke(`M0 3v${-15 * size}`, '#E9A93A', 2.6 * size) + oval(0, 0, 3.6 * size, 3.6 * size, paint.gold),
  );
const gallery = (v: View, x: number, y: number, z: number, radius: number) =>
  turned(
    v,
    x,
    y,
    z,
    [
      [radius, 0],
      [radius, 6],
    ],
    tone(IVORY, 0.1),
  );
/**
 * The shaft starts at FLOOR, but the heights in the crown count from the ground. A full shaft ends
 * at 28 + 160 = 188, with the upper gallery at 180, so a new shaft length means new numbers for
 * galleries, cap and spire too.
 */
function minaret(v: View, x: number, y: number, stage: Stage) {
  const shaft = turned(
    v,
    x,
    y,
    FLOOR,
    [
      [12, 0],
      [8, around([40, 110, 160, 160], stage - 1)],
    ],
    IVORY,
  );
  const crown =
    gallery(v, x, y, 118, 13) +
    gallery(v, x, y, 180, 12) +
    cap(v, x, y, 192, 9, 18, IVORY, 'dome') +
    spire(v, x, y, 208);
  return shaft + (stage === 4 ? crown : '');
}
/**
 * The cap rests on a drum 15 high and rises 26, which ends 41 above the roof; the spire starts at
 * 40 and so hides the tip.
 */
const kiosk = (v: View, [x, y]: Point, done: boolean) =>
  turned(
    v,
    x,
    y,
    ROOF,
    [
      [15, 0],
      [15, 15],
    ],
    IVORY,
  ) + (done ? cap(v, x, y, ROOF + 15, 16, 26, IVORY, 'dome') + spire(v, x, y, ROOF + 40, 0.8) : '');
/**
 * The outline swells from 42 at the foot to 56 at height 50, then closes to 2 at 124. That is 146
 * above ROOF, and the spire is planted 2 lower.
 */
const onion = (v: View) =>
  bulge(
    v,
    0,
    0,
    ROOF + 22,
    [
      [42, 0],
      [45, 12],
      [55, 32],
      [56, 50],
      [46, 74],
      [26, 94],
      [8, 110],
      [2, 124],
    ],
    '#F3DFD8',
  ) + spire(v, 0, 0, ROOF + 144, 1.7);
/** The front of the house: one high niche in its frame, two small ones above each other on either side. */
function niches() {
  // The inset draws in the sides and lowers the point, but leaves the foot at 0. For x 47, width
  // 46, height 86 and inset 5 the sides stand at 52 and 88 and the point sinks from 86 to 78.
  const pointed = (x: number, w: number, h: number, inset: number, colour: string) =>
    fill(
      `M${x + inset} 0V${-h * 0.62}Q${x + inset + w * 0.06} ${-h * 0.84 + inset} ${x + w / 2} ${-h + inset * 1.6}` +
        `Q${x + w * 0.94 - inset} ${-h * 0.84 + inset} ${x + w - inset} ${-h * 0.62}V0Z`,
      colour,
    );
  const niche = (x: number, w: number, h: number) => pointed(x, w, h, 0, '#D9BFCB') + pointed(x, w, h, 5, '#A88BB0');
  const pair = (x: number) => niche(x, 24, 38) + move(0, -47, niche(x, 24, 38));
  // Measured along a face 140 wide, so all is mirrored about 70: the frame runs from 39 to 101,
  // the pairs from 7 to 31 and from 109 to 133. The frame is 104 high and tops the wall by 8.
  return slab(39, -104, 62, 104, 4, tone(IVORY, 0.3)) + niche(47, 46, 86) + pair(7) + pair(109);
}

// ---- Angkor: five towers like buds on stepped galleries, in the middle of a moat ----
const SANDSTONE = '#DDBE92';
export function AngkorWat(site: WonderSite): void {
  const { v, r, stage, done } = site;
  // A gallery adds 12 to its own height, 8 for the red roof and 4 for the pale course. The first
  // ends at 30 + 12 = 42, just where the second begins.
  const gallery = (half: number, z: number, h: number) => {
    const block = square(half, z, h);
    // The count follows the width: half 94 gives seven windows, the last ending at 173 of 188;
    // half 32 gives two, ending at 48 of 64.
    const windows = times(Math.floor(half / 13), (i) => slab(10 + i * 25, -h * 0.8, 13, h * 0.58, 5, '#7E5A58'));
    return (
      box(v, block, SANDSTONE, { art: 'stone', r }) +
      (stage > 1 ? onLeft(v, block, windows) + onRight(v, block, windows) : '') +
      box(v, square(half + 4, z + h, 8), '#C8775A') +
      box(v, square(half - 2, z + h + 8, 4), tone(SANDSTONE, 0.24))
    );
  };
  // All measures are multiplied by size, so one drawing serves the great tower at 1.5 and the
  // small ones at 0.94. The body starts 14 up, within a foot 16 high, and the bands count from
  // there and narrow from about 22 to 10.
  const bud = (x: number, y: number, z: number, size: number) => {
    const ring = (h: number) => (25 - h * 0.26) * size;
    return (
      turned(v, x, y, z, points(20 * size, 0, 20 * size, 16 * size), tone(SANDSTONE, 0.06)) +
      bulge(
        v,
        x,
        y,
        z + 14 * size,
        points(21, 0, 25, 12, 23, 30, 17, 50, 9, 68, 2, 82).map(([a, b]) => [a * size, b * size] as const),
        '#CFA273',
      ) +
      each([12, 28, 44, 58], (h) =>
        turned(v, x, y, z + (14 + h) * size, points(ring(h), 0, ring(h), 3 * size), '#F0D5A8', { cap: false }),
      ) +
      move(...v.at(x, y, z + 98 * size), oval(0, 0, 4.5 * size, 4.5 * size, paint.gold))
    );
  };
  const water = (half: number, colour: string) =>
    fill(`${line(points(-half, -half, half, -half, half, half, -half, half).map(([x, y]) => v.at(x, y)))}Z`, colour);
  const causeway = box(v, { x: -16, y: 96, w: 32, d: 36, h: 6 }, tone(SANDSTONE, 0.14));
  // Filled squares laid one on another, the largest first: what stays visible of each is a ring,
  // and the green one is the island. The causeway comes last and bridges the water from 96 to 132.
  const moat = water(128, '#C9A878') + water(122, '#5FBFE0') + water(108, '#8AD6EA') + water(102, '#A9D577') + causeway;
  // The middle tower is painted after three of the corners and before the nearest, which has to
  // stand in front of it.
  const towers =
    each(points(-50, -50, 50, -50, -50, 50), ([x, y]) => bud(x, y, 58, 0.94)) +
    bud(0, 0, 92, 1.5) +
    bud(50, 50, 58, 0.94);
  site.shade(square(96, 0, 70));
  site.put(-400, 0, moat);
  site.put(
    0,
    0,
    gallery(94, 0, 30) +
      (stage > 1 ? gallery(66, 42, 24) : '') +
      (stage > 2 ? gallery(32, 76, 18) : '') +
      (done ? towers : raised(stage * 34, crane(v, -10, -10))),
  );
  site.put(-160, 20, palm(...v.at(-140, 36), r, 0.95));
  site.put(30, -160, palm(...v.at(36, -140), r, 0.9));
  busy(site, SANDSTONE, 106, 118);
}

// ---- an army of clay under an open hall ----
export function TerracottaWarriors(site: WonderSite): void {
  const { v, r, stage, done } = site;
  const clay = '#C98F6A';
  const pit = { x: -118, y: -96, w: 226, d: 196, h: 10 };
  // These four rows are the same as those in which the warriors stand; change both lists together.
  // The floor of a trench is drawn at 11, one above the top of the pit, as are the warriors' feet.
  const trench = each([-78, -30, 18, 66], (y) =>
    fill(
      `${line([v.at(-104, y - 15, 11), v.at(96, y - 15, 11), v.at(96, y + 15, 11), v.at(-104, y + 15, 11)])}Z`,
      '#A9744E',
    ),
  );
  // Drawn with the feet at 0, 0 and moved into place afterwards. The coat takes one of three tones
  // in turn, and since the caller adds the row to i, neighbours from row to row differ as well.
  const warrior = (i: number) => {
    const coat = tone(clay, (i % 3) * 0.07 - 0.05);
    return (
      oval(3, 1, 13, 5, SHADE, 'opacity="0.25"') +
      plump('M-11 2Q-14 -20 -9 -32H9Q14 -20 11 2Q0 6 -11 2Z', coat, { rim: 4 }) +
      plump('M-8 -34Q-9 -48 0 -49Q9 -48 8 -34Q0 -28 -8 -34Z', tone(coat, 0.16), { rim: 3 }) +
      plump('M-6 -46Q-4 -56 4 -55Q8 -50 6 -45Z', '#7A5348', { rim: 2 }) +
      oval(-3, -40, 1.5, 2, '#4A3035') +
      oval(3.5, -40, 1.5, 2, '#4A3035') +
      stroke('M-8 -18H8M-8 -10H8', tone(coat, -0.2), 2.4)
    );
  };
  site.shade({ ...pit, h: 30 });
  site.put(-300, 0, box(v, pit, '#E0BE8A', { art: 'mud', r }) + trench);
  // One more row for each stage, from the back to the front. Six warriors stand 34 apart, from -90
  // to 80, inside the trench that runs from -104 to 96.
  [-78, -30, 18, 66].slice(0, stage).forEach((y, row) => {
    for (let i = 0; i < 6; i++) {
      const x = -90 + i * 34;
      site.put(x, y, move(...v.at(x, y, 11), warrior(i + row), 'scale(1.12)'));
    }
  });
  const posts = each(points(-118, -96, -2, -96, 106, -96), ([x, y]) =>
    turned(v, x, y, 0, points(6, 0, 6, 104), '#B5473F'),
  );
  // The hall stands along the back edge only, so that the army stays in view. The roof is painted
  // after the posts and covers their upper ends, between 96 and 104.
  if (done)
    site.put(
      -240,
      0,
      posts +
        gabled(v, { x: -122, y: -118, z: 96, w: 232, d: 44, h: 8 }, '#6F8FA8', {
          art: 'slate',
          r,
          rise: 30,
          over: 12,
          wall: '#F0DDBA',
        }),
    );
  else site.put(90, 90, crane(v, 84, 60));
  busy(site, clay, 96, 126);
}
