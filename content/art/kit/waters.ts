// The waters of the map: whole cells, with what swims and grows in them.
import { hexagon } from './cell';
import { paint, SHADE, tone } from './colour';
import { water } from './ground';
import { palm, pine, tree } from './plants';
import { rock } from './rocks';
import {
  area,
  blob,
  type Chance,
  each,
  fill,
  inside,
  move,
  n,
  oval,
  type Point,
  plump,
  points,
  soft,
  stroke,
} from './svg';

/**
 * Draws what lies on one cell, around the cell's centre.
 */
type Dress = (r: Chance) => string;

/**
 * Two half arcs make the ellipse, because a single arc cannot end where it starts.
 */
const rings = (x: number, y: number, w: number) =>
  stroke(
    `M${n(x - w)} ${n(y)}a${n(w)} ${n(w * 0.36)} 0 1 0 ${n(2 * w)} 0a${n(w)} ${n(w * 0.36)} 0 1 0 ${n(-2 * w)} 0`,
    '#E9FDFF',
    4,
    'opacity="0.75"',
  );
/**
 * `bloom` is the petal colour; without one only the leaf is drawn. The four petals share one
 * shape, turned about the heart of the flower.
 */
export const lily = (x: number, y: number, size: number, bloom = '') =>
  move(
    x,
    y,
    oval(2, 4, 24, 12, '#1C5E8C', 'opacity="0.3"') +
      fill('M0 0L22 -5A24 12 0 1 0 20 8Z', '#6DB855') +
      fill('M0 0L18 -6A21 9.5 0 1 0 -12 6Z', '#8FD05E') +
      (bloom &&
        each(
          [-58, -24, 10, 44],
          (angle) =>
            `<g transform="translate(-4 -2) rotate(${angle})">${fill('M-4 0Q-7 -10 0 -17Q7 -10 4 0Z', bloom)}</g>`,
        ) + oval(-4, -4, 4, 3, paint.gold)),
    `scale(${size})`,
  );
/**
 * Drawn facing right. A `way` of -1 flips it across, while the height keeps its sign so that the
 * duck stays upright.
 */
const duck = (x: number, y: number, way: number, size = 1) =>
  move(
    x,
    y,
    oval(0, 5, 20, 5, '#E9FDFF', 'opacity="0.7"') +
      plump('M-18 -2Q-20 -12 -6 -11Q4 -10 6 -14Q5 -26 13 -26Q21 -25 20 -16Q20 2 6 6Q-12 8 -18 -2Z', '#FFF8EA', {
        rim: 3,
      }) +
      fill('M19 -20l9 3l-9 4Z', '#F79A45') +
      oval(14, -19, 1.8, 1.8, '#3E2A3A'),
    `scale(${way * size} ${size})`,
  );
/** Stands in the water, with surf round its foot. */
const wet = (x: number, y: number, w: number, art: string) =>
  oval(x, y + 4, w * 1.2, w * 0.46, '#E9FDFF', 'opacity="0.75"') +
  oval(x, y + 4, w * 1.04, w * 0.36, '#1C5E8C', 'opacity="0.25"') +
  art;
/**
 * `grown` is built by the caller before this body runs, so its plants take their random numbers
 * ahead of the shore. Swapping that order would change the picture.
 */
const islet = (r: Chance, x: number, y: number, colour: string, grown: string) => {
  // Kept in a variable because each blob draws new random bumps. The dark copy 9 lower must have
  // the very same outline to read as the bank under the grass.
  const shore = blob(x, y, 78, 36, r, { wobble: 0.05 });
  return (
    fill(blob(x, y + 5, 96, 48, r, { wobble: 0.05 }), '#BDF3F5', 'opacity="0.55"') +
    fill(shore, tone(colour, -0.2), 'transform="translate(0 9)"') +
    fill(shore, colour) +
    fill(blob(x - 10, y - 5, 54, 20, r), tone(colour, 0.16)) +
    grown
  );
};
const reef: Dress = (r) => {
  const bed =
    fill(blob(0, 6, 156, 92, r, { wobble: 0.09 }), '#8FEDE2', 'opacity="0.6"') +
    fill(blob(-20, 12, 96, 54, r), '#C9F7E4', 'opacity="0.6"');
  const coral = ([x, y]: Point, i: number) => {
    const colour = ['#FF8FA3', '#FFB25E', '#C58BEB', '#FF7E6B'][i % 4] ?? paint.pink;
    // The curve leaves the foot steeply and leans out near the tip: a lean of -15 and a height of
    // 18 bend it through a control point at -4.5, -10.8.
    const arm = (lean: number, h: number) => `M0 0Q${lean * 0.3} ${-h * 0.6} ${lean} ${-h}`;
    // The wide dark stroke leaves a rim of 3 on each side of the light one. The fourth arm is
    // drawn in the dark tone only, so it seems to stand behind.
    return move(
      x,
      y,
      stroke(arm(-15, 18) + arm(0, 27) + arm(16, 19) + arm(8, 14), tone(colour, -0.12), 11) +
        stroke(arm(-15, 18) + arm(0, 27) + arm(16, 19), tone(colour, 0.18), 5),
      'scale(1.1)',
    );
  };
  // The shape has its tail on the right and so swims left. Odd ones keep that in yellow; even ones
  // are mirrored and white.
  const fish = ([x, y]: Point, i: number) =>
    move(
      x,
      y,
      fill('M-14 0Q-2 -9 12 0Q-2 9 -14 0ZM10 0l9 -7v14Z', i % 2 ? '#FFD34F' : '#FFFFFF'),
      `scale(${i % 2 ? 1 : -1} 1)`,
    );
  return (
    bed +
    each(points(-104, -8, -44, -38, 34, -26, 104, 0, -70, 44, 14, 40, 78, 58), coral) +
    each(points(-6, 4, 64, 18, -36, 70), fish)
  );
};
const floe = (r: Chance, x: number, y: number, w: number) => {
  // One outline serves twice: shifted 10 down in blue it is the side of the ice, in place it is
  // the top.
  const top = blob(x, y, w, w * 0.46, r, { lumps: 7, wobble: 0.12 });
  return (
    fill(top, '#8FBDE0', 'transform="translate(2 10)"') +
    fill(top, '#F4FAFF') +
    fill(blob(x - w * 0.16, y - 3, w * 0.6, w * 0.2, r), '#FFFFFF')
  );
};
const berg: Dress = (r) => {
  const body = soft(points(...[-86, 34, -70, -28, -30, -56, -8, -104, 34, -84, 52, -34, 92, 4, 84, 38, 10, 54]), 9);
  // The shaded side: a jagged ridge line down the middle, then far out to the right. It is much
  // larger than the berg and relies on being cut to `body`.
  const lee = area(points(-8, -110, 10, -60, -6, -20, 22, 60, 140, 60, 140, -110));
  // `wet` puts the surf beneath the berg, so only the part beyond its foot shows. The floes come
  // last and may cover that surf.
  return (
    wet(
      4,
      38,
      94,
      inside(
        body,
        fill(body, '#DDF2FB') +
          fill('M-100 12Q0 36 110 10V70H-100Z', '#9CD3EE') +
          fill(lee, '#3E7FC4', 'opacity="0.28"'),
      ) + stroke('M-58 -14L-34 -34M-30 8L-14 -12', '#FFFFFF', 5),
    ) +
    floe(r, -132, -22, 34) +
    floe(r, 128, 52, 30) +
    floe(r, -96, 74, 26)
  );
};
const frozen: Dress = (r) => {
  const sheet = soft(hexagon(0.9, 4), 40);
  const crack = stroke(
    'M-150 -40L-84 -18L-52 -54L10 -34L44 -74M-84 -18L-70 36L-14 58L6 98M10 -34L70 6L140 -8M70 6L60 58',
    '#A6CDE8',
    5,
  );
  // Drawn twice from one outline. The pale copy goes first and 5 higher, which leaves a strip of
  // ice edge along the top of the dark water.
  const hole = blob(-6, 14, 40, 19, r);
  return (
    fill(sheet, '#DDEFF9') +
    fill(soft(hexagon(0.8, 0), 50), '#EDF7FD') +
    crack +
    fill(hole, '#BFDCF0', 'transform="translate(0 -5)"') +
    fill(hole, '#5B9CCB') +
    oval(-14, 12, 14, 4, '#FFFFFF', 'opacity="0.5"') +
    each(points(-120, 18, 98, 44, 24, -96), ([x, y]) => fill(blob(x, y, 34, 13, r), '#FFFFFF'))
  );
};
/**
 * Faces right at `way` 1. It brings a shadow but no ice, so a floe has to be drawn before it.
 */
const seal = (x: number, y: number, way: number) =>
  move(
    x,
    y,
    oval(0, 4, 36, 8, SHADE, 'opacity="0.16"') +
      plump('M-40 2Q-44 -8 -30 -8Q-8 -20 14 -16Q20 -30 31 -26Q40 -20 34 -8Q30 4 6 5Q-20 8 -40 2Z', '#8E97B4', {
        rim: 4,
      }) +
      oval(32, -18, 2, 2.2, '#33242E') +
      oval(38, -13, 2.2, 1.8, '#33242E'),
    `scale(${way} 1)`,
  );

/**
 * One sea colour for each kind of ground, in the same order of three as the list below. A new
 * water must go where its index modulo 3 names its ground.
 */
const seas = [paint.sea, '#3FBFCB', '#7FB9DE'] as const;
/** Four waters for each kind of ground: meadow, sand, snow, and over again. */
const waters: readonly Dress[] = [
  () => '',
  () => '',
  (r) => each(points(-90, -30, 60, -50, 20, 40, -70, 60), ([x, y]) => floe(r, x, y, r(36, 50))),
  (r) =>
    each(
      [
        [-104, -24, 1.1],
        [-58, 6, 0.9],
        [-120, 24, 0.8],
        [88, -44, 1],
        [124, -12, 0.8],
        [42, 62, 1.1],
        [0, 88, 0.8],
        [-28, 58, 0.7],
      ],
      ([x, y, size], i) => lily(x, y, size * r(0.92, 1.08), i % 2 ? '' : r.pick([paint.pink, '#FFFFFF', '#FFB9CF'])),
    ) +
    duck(10, -18, 1) +
    duck(48, 2, 1, 0.62) +
    duck(-30, -42, 1, 0.62),
  reef,
  berg,
  (r) =>
    islet(
      r,
      -16,
      4,
      '#A5D65C',
      tree(-44, 0, r, 0.72) + pine(4, -8, r, 0.66) + tree(24, 14, r, 0.5) + rock(-72, 14, r, 0.5, paint.stone),
    ) +
    wet(112, -34, 20, rock(112, -30, r, 0.7, '#B5ABB8', 1, '#A3CF5E')) +
    wet(98, 66, 16, rock(98, 70, r, 0.5, '#B5ABB8')) +
    rings(-108, 70, 24),
  (r) =>
    islet(
      r,
      6,
      10,
      '#F8E3A6',
      palm(-16, 8, r, 0.78) + palm(26, 18, r, 0.62) + oval(52, 18, 5, 4, '#FF9E86') + oval(-52, 14, 5, 4, '#FFFFFF'),
    ) +
    rings(-122, -36, 20) +
    rings(116, 66, 26),
  frozen,
  (r) =>
    each(points(-96, -40, -60, -58, 84, 28, 118, 8, 46, 58), ([x, y], i) =>
      wet(x, y, 18 + (i % 2) * 9, rock(x, y + 4, r, 0.7 + (i % 2) * 0.35, '#AFA8B4', 1, i % 2 ? '#A3CF5E' : '')),
    ) +
    rings(-20, 22, 40) +
    rings(-20, 22, 20) +
    move(
      -20,
      12,
      stroke('M-4 6Q-3 -26 18 -28', '#C9DCE6', 11) +
        fill('M12 -36l18 0l-6 10l4 12Z', '#A9C4D4') +
        oval(-4, 4, 6, 7, '#DDEAF0'),
    ) +
    rings(70, -58, 18),
  (r) =>
    fill(blob(10, 20, 140, 70, r, { wobble: 0.08 }), '#7FE0D8', 'opacity="0.6"') +
    fill(blob(30, 26, 84, 36, r), '#FBE9B8', 'opacity="0.8"') +
    each(points(-6, 22, 62, 34, 34, 12), ([x, y], i) =>
      move(
        x,
        y,
        fill(
          'M0 -11L4 -3L12 -2L6 4L8 12L0 8L-8 12L-6 4L-12 -2L-4 -3Z',
          ['#FF8F6B', '#FFB9CF', '#FFD34F'][i] ?? paint.pink,
        ),
        'scale(1 .62)',
      ),
    ) +
    each(points(-110, -30, -78, 62), ([x, y], i) =>
      move(
        x,
        y,
        oval(0, 9, 26, 9, '#1C5E8C', 'opacity="0.25"') +
          fill(
            'M-30 0L-42 -9L-40 8ZM22 10l9 9l-16 -3ZM22 -12l9 -9l-16 3ZM-12 10l-9 9l14 -3ZM-12 -12l-9 -9l14 3Z',
            '#8FBF6A',
          ) +
          plump('M-24 0Q-20 -17 2 -17Q24 -15 26 0Q24 15 2 17Q-20 17 -24 0Z', '#7FA456', { rim: 4 }) +
          oval(35, 0, 10, 8, '#9CC770') +
          stroke('M-10 -8L0 0L-10 8M0 0H14', '#5E8443', 4),
        `scale(${i ? -0.9 : 0.9} .74)`,
      ),
    ),
  (r) =>
    each(points(-88, -34, -44, -52, 96, -20, 52, 60), ([x, y], i) =>
      wet(x, y, 24, rock(x, y + 4, r, 0.9 + (i % 2) * 0.3, '#A3A5BC', 1, '#FFFFFF')),
    ) +
    floe(r, -34, 34, 64) +
    seal(-40, 28, 1) +
    floe(r, 116, 44, 30) +
    rings(30, -18, 24),
];
/**
 * `look` picks both the colour and the dressing: 5 gives the third sea, as 5 % 3 is 2, and the
 * berg. A look past the end of the list still gets a sea by its remainder, but no dressing.
 */
export const waterCell = (r: Chance, look: number) => {
  const [sea = paint.sea, dress] = [seas[look % 3], waters[look]];
  // The water is drawn first and takes its random numbers first. The dressing is then cut to a
  // hexagon slightly over full size, so surf or ice that reaches out does not spill onto the
  // neighbours.
  return water(r, [], { colour: sea, depth: 0 }) + inside(area(hexagon(1.004)), dress?.(r) ?? '');
};

/**
 * Valid looks run from 0 to one less than this.
 */
export const WATERS = waters.length;
