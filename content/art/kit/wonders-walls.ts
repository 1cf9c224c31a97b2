// Two walls that run over the hills until one loses sight of them. They are laid out in the picture itself.
import { paint, SHADE, tone } from './colour';
import { opening } from './openings';
import { pine, tree } from './plants';
import { rock } from './rocks';
import { gabled, hipped, terrace } from './roofs';
import { box } from './solids';
import {
  area,
  type Chance,
  each,
  fill,
  inside,
  move,
  oval,
  type Point,
  points,
  slab,
  soft,
  stroke,
  times,
} from './svg';
import { onLeft, onRight, RISE, SQUASH } from './view';
import type { WonderSite } from './wonders';
import { busy, crane } from './worksite';

/** A smooth way through some points. */
function curve(through: readonly Point[], steps = 7): Point[] {
  // Holds the index within the list, so that an end point serves as its own neighbour and the
  // curve can start and stop there. An empty list gives 0, 0.
  const at = (i: number): Point => through[Math.max(0, Math.min(through.length - 1, i))] ?? [0, 0];
  // A Catmull-Rom curve for one coordinate. It runs from b at t = 0 to c at t = 1, and a and d
  // only set the slope, so the line passes through all the points given.
  const bend = (a: number, b: number, c: number, d: number, t: number) =>
    0.5 * (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t * t * t);
  // Leaves out t = 1, because that point is the first of the next part. The very last point is
  // added once at the end, so five points with seven steps give 4 * 7 + 1 = 29.
  const part = (i: number) => {
    const [a, b, c, d] = [at(i - 1), at(i), at(i + 1), at(i + 2)];
    return Array.from(
      { length: steps },
      (_, k): Point => [bend(a[0], b[0], c[0], d[0], k / steps), bend(a[1], b[1], c[1], d[1], k / steps)],
    );
  };
  return [...through.slice(1).flatMap((_, i) => part(i)), at(through.length - 1)];
}

/**
 * The measures are those of the picture, not of the ground.
 */
interface Course {
  stone: string;
  /** From the middle of the walk to its edge, and from there down to the ground. */
  half: number;
  high: number;
}
/** A wall with a walk between two rows of merlons; the way leads along the middle of the walk. */
function wall(way: readonly Point[], { stone, half, high }: Course): string {
  // The direction at a point is taken from its two neighbours, and the edges lie square to it, a
  // little flattened for the slanting view. If the neighbours fall together, the length counts as
  // 1 and nothing is divided by zero. The pair is turned round when needed so that near is the
  // lower one in the picture, whichever way the wall runs: a way to the left and one to the right
  // both get their face on our side.
  const edges = way.map(([x, y], i) => {
    const [a, b] = [way[Math.max(0, i - 1)] ?? [x, y], way[Math.min(way.length - 1, i + 1)] ?? [x, y]];
    const length = Math.hypot(b[0] - a[0], b[1] - a[1]) || 1;
    const across: Point = [(-(b[1] - a[1]) / length) * half, ((b[0] - a[0]) / length) * half * 0.8];
    const [nx, ny]: Point = across[1] < 0 ? [-across[0], -across[1]] : across;
    return { near: [x + nx, y + ny] as Point, far: [x - nx, y - ny] as Point };
  });
  // Stands 9 above the edge and reaches 1 below it, so it doesn't float. The upper 3 are lighter.
  const merlon = ([x, y]: Point, light: number) =>
    slab(x - 4, y - 9, 8, 10, 2, tone(stone, light)) + slab(x - 4, y - 9, 8, 3, 1.5, tone(stone, light + 0.2));
  // Only the odd points carry a merlon; the gaps between come from the even ones. Closer points
  // make a closer row.
  const row = (side: 'near' | 'far', light: number) =>
    edges.map((edge, i) => (i % 2 ? merlon(edge[side], light) : '')).join('');
  const stretch = (i: number) => {
    const [from, to] = [edges[i], edges[i + 1]];
    if (!from || !to) return '';
    // True when x and y grow or shrink together, that is, where the wall falls to the right: from
    // 0, 0 to 10, 5 the face is dark, to 10, -5 it is light. Walking the same stretch backwards
    // gives the same answer.
    const rises = to.near[0] > from.near[0] === to.near[1] > from.near[1];
    const side: Point[] = [from.near, to.near, [to.near[0], to.near[1] + high], [from.near[0], from.near[1] + high]];
    const shade = tone(stone, rises ? -0.2 : 0.02);
    // One stone on every third stretch. It is cut to the face, since on a short or steep stretch
    // it could stick out.
    const joint = (i * 7) % 3 ? '' : slab(from.near[0] + 2, from.near[1] + high * 0.5, 9, 5, 2, tone(stone, 0.16));
    // The outlines have the colour of their fill and make each piece slightly larger, so that no
    // thin lines show between neighbours. The walk is painted after the face.
    return (
      `<path d="${area(side)}" fill="${shade}" stroke="${shade}" stroke-width="1.5"/>` +
      inside(area(side), joint) +
      `<path d="${area([from.near, to.near, to.far, from.far])}" fill="${tone(stone, 0.26)}" stroke="${tone(stone, 0.26)}" stroke-width="1.5"/>`
    );
  };
  // From back to front: the far merlons stand behind the walk, the near ones before it.
  return row('far', -0.08) + times(edges.length - 1, stretch) + row('near', 0.1);
}

/** Where a place of the picture lies on the model's ground. */
const HALF = Math.SQRT1_2;
/**
 * Undoes the view's turn of an eighth and its flattening, for places at ground level. Across the
 * picture counts x - y, down counts x + y: about 70.7, 0 in the picture is 50, -50 on the ground.
 */
const ground = ([x, y]: Point): Point => [(x / HALF + y / (HALF * SQUASH)) / 2, (y / (HALF * SQUASH) - x / HALF) / 2];

/**
 * at is the middle of the foot in the picture, while size and high are measures of the model.
 */
interface Tower {
  at: Point;
  size: number;
  high: number;
}
/**
 * The place is turned into ground first, because box, roofs and windows work there; the block is
 * then centred on it. Without a roof colour the tower ends in a flat terrace, which is how it
 * looks while the work goes on.
 */
function watchtower(site: WonderSite, { at, size, high }: Tower, stone: string, roof?: string): string {
  const { v, r } = site;
  const [x, y] = ground(at);
  const block = { x: x - size / 2, y: y - size / 2, w: size, d: size, h: high };
  // Widths and places are parts of the tower's size, so the two windows fit any tower: from 0.22
  // to 0.42 and from 0.6 to 0.8 of a face.
  const windows = each([0.22, 0.6], (part) => move(0, -high * 0.46, opening(size * part, size * 0.2, high * 0.26)));
  // The little red house and its roof share one block, 18 high, and must be changed together. The
  // golden ball is placed in the picture, so its height has to be worked out here and multiplied
  // by RISE: for size 54 and height 82 that is 82 + 18 + 27 = 127.
  const crown = roof
    ? terrace(v, block, tone(stone, 0.12), { rim: 8 }) +
      box(v, { x: x - size * 0.3, y: y - size * 0.3, z: high, w: size * 0.6, d: size * 0.6, h: 18 }, '#C9584A') +
      hipped(v, { x: x - size * 0.3, y: y - size * 0.3, z: high, w: size * 0.6, d: size * 0.6, h: 18 }, roof, {
        art: 'slate',
        r,
        rise: size * 0.5,
        ridge: 0.4,
        over: size * 0.22,
      }) +
      move(at[0], at[1] - (high + 18 + size * 0.5) * RISE, oval(0, -3, 5, 5, paint.gold))
    : terrace(v, block, tone(stone, 0.12), { rim: 8 });
  return box(v, block, stone, { art: 'stone', r }) + onLeft(v, block, windows) + onRight(v, block, windows) + crown;
}

/**
 * The shaded part may be drawn roughly and far too large; it is cut to the outline of the hill.
 * Without one, only the plain hill is returned.
 */
const hill = (d: string, colour: string, shaded = '') =>
  fill(d, colour) + (shaded && inside(d, fill(shaded, tone(colour, -0.16))));

// ---- the Great Wall: up and down the mountains in one long bow ----
export function TheGreatWall(site: WonderSite): void {
  const { r, stage, done } = site;
  const course = { stone: '#E3CBA2', half: 13, high: 26 };
  const green = '#6BB36A';
  const roof = '#5E8F86';
  // Ends at 60, -178, where the front part begins. The two are painted apart so that the foothill
  // can come between them, and the shared point must stay the same in both.
  const back = curve([
    [-176, -22],
    [-122, -74],
    [-74, -124],
    [-10, -98],
    [60, -178],
  ]);
  const front = curve([
    [60, -178],
    [104, -112],
    [70, -62],
    [-8, -48],
    [-66, -14],
    [-28, 30],
    [60, 34],
    [142, 62],
  ]);
  const mountains =
    hill(
      'M-190 20Q-140 -50 -74 -106Q-44 -96 -10 -78Q26 -132 62 -158Q128 -96 186 10Q120 60 0 60Q-120 60 -190 20Z',
      green,
      'M62 -170Q44 -60 120 80H220V-170Z',
    ) + fill('M62 -158Q40 -130 34 -96Q54 -112 62 -100Q78 -112 84 -138Z', tone(green, 0.16));
  const foothill = hill(
    'M-150 60Q-120 -16 -60 -26Q10 -66 92 -50Q160 -20 176 52Q120 112 10 112Q-100 112 -150 60Z',
    tone(green, 0.1),
    'M96 -60Q70 20 130 120H220V-60Z',
  );
  // Keeps at least two points, for a wall needs two to have a stretch at all.
  const built = (way: readonly Point[], share: number) => way.slice(0, Math.max(2, Math.round(way.length * share)));
  // The work starts at the near end, so the list is turned round, cut, and turned back. In stage
  // one 28 of the 50 points are built, counted from 142, 62. toReversed makes a new list and
  // leaves front as it was.
  const nearFirst = front.toReversed();
  // The first number is the depth, and the layers depend on it: mountains, back wall, foothill
  // over the foot of both, then the front wall over the foothill. The towers fit in between with
  // depths of their own.
  site.put(-300, 0, mountains);
  if (stage > 2) site.put(-290, 0, wall(back, course));
  site.put(-280, 0, foothill);
  site.put(-270, 0, wall(done || stage > 1 ? front : built(nearFirst, 0.55).toReversed(), course));
  // since is the stage in which a tower appears. Before the end it is called without a roof colour
  // and so stays flat.
  const tower = (depth: number, one: Tower, since: number) => {
    if (stage >= since) site.put(depth, 0, watchtower(site, one, course.stone, done ? roof : undefined));
  };
  tower(-289, { at: [-76, -102], size: 42, high: 62 }, 3);
  tower(-275, { at: [62, -148], size: 54, high: 82 }, 2);
  tower(-260, { at: [-68, 10], size: 50, high: 66 }, 1);
  tower(60, { at: [146, 84], size: 48, high: 62 }, 1);
  for (const [x, y] of points(-138, 30, -112, 58, 22, 4, 128, -16, 12, 84)) site.put(-250, y, pine(x, y, r, 0.62));
  if (!done) site.put(80, 0, move(0, stage > 1 ? -70 : 0, crane(site.v, 30, 30)));
  busy(site, course.stone, 66, 108);
}

// ---- Hadrian's Wall: along the edge of the crags, down into the gap with its tree, and up again ----
export function HadriansWall(site: WonderSite): void {
  const { v, r, stage, done } = site;
  const course = { stone: '#D6CFCB', half: 10, high: 34 };
  // The ridge dips to -26 at x = 8, and the tree stands at that same x. Move one and the other
  // must follow.
  const ridge: Point[] = [
    [-176, -46],
    [-126, -96],
    [-72, -104],
    [-30, -50],
    [8, -26],
    [42, -66],
    [92, -118],
    [134, -104],
    [172, -54],
  ];
  const way = curve(ridge);
  // The line where the wall meets the rock. The near face ends about 8 + 34 = 42 below the middle
  // of the walk, so 46 lies just under it, and the wall, painted later, covers the upper part of
  // the turf.
  const top = way.map(([x, y]): Point => [x, y + 46]);
  // Blocks 52 wide at steps of 43 overlap by 9. Each takes its height from the point of the line
  // nearest to x + 20, about its middle, and starts 8 higher so that the turf hides the joint. The
  // feet all lie near 46, so a crag is taller where the ridge is higher.
  const crags = times(8, (i) => {
    const x = -180 + i * 43;
    const [, high] = top.reduce((best, one) => (Math.abs(one[0] - x - 20) < Math.abs(best[0] - x - 20) ? one : best));
    return crag(x, high - 8, 52, 46 + r(-6, 12), r);
  });
  const turf = stroke(`M${top.map((p) => p.join(' ')).join('L')}`, '#8FCB55', 15);
  const moor =
    fill('M-192 34Q-100 14 0 44Q100 20 192 30Q150 110 0 118Q-150 110 -192 34Z', '#A3D463') +
    each(
      points(-130, 60, -86, 78, 60, 62, 104, 74, 132, 50),
      ([x, y]) => oval(x, y, 16, 7, '#B995D6') + oval(x - 4, y - 3, 9, 4, '#D3B5E8'),
    );
  // The wall grows from the left end: of its 57 points 19, 35, 49 and then all are built.
  const share = [0.34, 0.62, 0.86, 1][stage - 1] ?? 1;
  // The depths rise from rock to wall to moor. The moor is painted later to cover the feet of the
  // crags, and the tree and the loose stones stand on top of it.
  site.put(-300, 0, crags + turf);
  site.put(-290, 0, wall(way.slice(0, Math.round(way.length * share)), course));
  site.put(-280, 0, moor);
  site.put(-270, 0, move(8, 34, tree(0, 0, r, 0.95)));
  for (const [x, y, size] of [
    [-150, 46, 0.5],
    [-20, 56, 0.4],
    [150, 44, 0.55],
  ] as const)
    site.put(-265, y, rock(x, y, r, size, '#B3AAB8'));

  // the small fort on the higher crag
  const [x, y] = ground([-132, 0]);
  const fort = { x: x - 30, y: y - 24, w: 60, d: 48, h: 50 };
  // Depth -288 puts the fort before the wall and behind the moor. It has an open terrace until the
  // whole is done, then a gabled roof on the same block.
  if (stage > 1) {
    const gate = opening(18, 24, 34);
    site.put(
      -288,
      0,
      box(v, fort, course.stone, { art: 'stone', r }) +
        onLeft(v, fort, gate) +
        (done
          ? gabled(v, fort, '#DF7350', { r, rise: 36, over: 7, wall: course.stone })
          : terrace(v, fort, course.stone, { rim: 8 })),
    );
  }
  // The lookout never gets a roof colour, so its top stays flat and leaves room for the standard.
  // That is placed in the picture at the same x, 112, and one depth further forward.
  if (stage > 2) {
    const lookout = { at: [112, -40] as Point, size: 42, high: 84 };
    site.put(-287, 0, watchtower(site, lookout, course.stone));
    if (done) site.put(-286, 0, move(112, -128, standard()));
  }
  if (!done) site.put(60, 0, crane(v, 36, 16));
  busy(site, course.stone, 60, 104);
}
/** One block of the rock face: its lit side, its dark side, and a crack. */
function crag(x: number, top: number, w: number, foot: number, r: Chance): string {
  const stone = tone('#A89CA8', r(-0.06, 0.1));
  // Where the light side meets the dark one, somewhere between 0.5 and 0.68 of the width; with a
  // width of 52 that is 26 to about 35 from the left. Outline and shadow both use it, so the
  // shadow starts at the highest corner.
  const edge = x + w * r(0.5, 0.68);
  const outline = soft(
    [
      [x, top + r(4, 16)],
      [edge, top],
      [x + w, top + r(8, 20)],
      [x + w, foot - 8],
      [edge, foot + 4],
      [x, foot - 4],
    ],
    7,
  );
  // Drawn larger than the block on the right and below, then cut to the rounded outline, so no
  // light rim is left along the edge.
  const dark = area([
    [edge, top],
    [x + w + 4, top],
    [x + w + 4, foot + 8],
    [edge - 5, foot + 8],
  ]);
  // y counts down the picture, so the second ledge lies 16 to 34 below the first. Both are cut to
  // the outline, which matters where a crag is low.
  const ledge = (y: number) => slab(x + r(2, 12), y, r(12, 20), 5, 2.5, tone(stone, 0.26));
  return (
    fill(outline, tone(stone, 0.08)) +
    inside(outline, fill(dark, tone(stone, -0.22)) + ledge(top + 26) + ledge(top + 26 + r(16, 34)))
  );
}

/** A legion's sign: red cloth under a golden wreath. */
const standard = () =>
  stroke('M0 20V-44', paint.darkwood, 5) +
  fill('M-15 -34H15V-4L8 -9L0 -4L-8 -9L-15 -4Z', paint.red) +
  fill('M4 -34H15V-4L8 -9L4 -7Z', tone(paint.red, -0.2)) +
  stroke('M-18 -35H18', paint.gold, 5) +
  oval(0, -50, 10, 10, paint.gold) +
  oval(0, -50, 4.5, 4.5, tone(paint.red, 0.1)) +
  oval(4, 22, 9, 3, SHADE, 'opacity="0.2"');
