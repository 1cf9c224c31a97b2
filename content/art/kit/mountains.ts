// The mountains of the map, each filling a cell: one main shape with lower ones beside it.
import { mix, paint, SHADE, tone } from './colour';
import { mountain, peak, scrub, shadow, snowyFirs } from './peaks';
import { bush, pine } from './plants';
import { rock } from './rocks';
import { area, blend, blob, type Chance, each, fill, glow, inside, n, oval, plump, points, soft, stroke } from './svg';

// ---- meadow ----
/** Old hills, worn round, with woods on their shoulders. */
function downs(r: Chance): string {
  // `y` is the foot line and `h` the height above it; `w` reaches to each side. The outline dips
  // 26 below `y`, which gives the hill a rounded front.
  const hill = (x: number, y: number, w: number, h: number, light: number) => {
    const [low, high] = [y + 26, y - h];
    const body =
      `M${n(x - w)} ${n(y + 6)}Q${n(x - w * 0.86)} ${n(y - h * 0.5)} ${n(x - w * 0.4)} ${n(high + 8)}Q${n(x)} ${n(high - 14)} ${n(x + w * 0.42)} ${n(high + 12)}` +
      `Q${n(x + w * 0.84)} ${n(y - h * 0.44)} ${n(x + w)} ${n(y + 6)}Q${n(x + w * 0.5)} ${n(low)} ${n(x)} ${n(low)}T${n(x - w)} ${n(y + 6)}Z`;
    // Over the shaded body goes a band of meadow colour, clear at y - 8 and full at the lowest
    // point, so the foot melts into the ground. The band is a plain rectangle and relies on
    // `inside` to cut it to the hill.
    const rounded = plump(body, tone('#8CC454', light), { rim: 20, light: 0.22, dark: 0.16, reach: 400 });
    return inside(
      body,
      rounded +
        fill(
          `M${n(x - w)} ${n(y - 8)}H${n(x + w)}V${n(low)}H${n(x - w)}Z`,
          blend(0, y - 8, 0, low, [
            [0, paint.meadow, 0],
            [1, paint.meadow],
          ]),
        ),
    );
  };
  // The index varies the size of the trees in turn: 0.44, 0.49, 0.54.
  const woods = each(points(112, -96, -132, -66, -108, -78, 134, -70, 90, -14, 66, -30, 108, 8), ([x, y], i) =>
    pine(x, y, r, 0.44 + (i % 3) * 0.05),
  );
  // Painted from back to front. The two stones at y -156 and -150 sit on the top of the right
  // hill, whose crest is near -174, and the front hill comes after both far hills to cover their
  // feet. Moving a hill means moving its stones and trees too.
  return (
    shadow(r) +
    hill(82, -26, 104, 148, -0.1) +
    hill(-90, -16, 104, 104, -0.04) +
    rock(66, -156, r, 1.1, '#B9AEB2', 1.4, '#A3CF5E') +
    rock(96, -150, r, 0.8, '#B9AEB2') +
    hill(0, 34, 146, 116, 0.05) +
    woods +
    rock(-24, -66, r, 0.9, '#C4B8B4') +
    rock(4, -58, r, 0.6, '#C4B8B4') +
    each(points(-134, 54, -88, 76, 70, 84, 128, 56), ([x, y]) => bush(x, y, r, 0.9))
  );
}

/** A stream falls from the snow into a pool. */
function falls(r: Chance): string {
  const style = { colour: '#A7AFA0' };
  // Stroked twice, 26 and then 15 wide, so the darker blue stays as a border on both sides of the
  // bright water.
  const water = 'M2 -104Q12 -92 6 -70Q0 -44 10 -22Q16 10 8 40';
  // One outline is used three times: as green bank, as the clip, and as water moved down by 5. The
  // shift leaves a strip of bank at the far side, and the clip keeps the water from running out in
  // front.
  const pool = blob(14, 66, 62, 24, r, { wobble: 0.06 });
  // Only the heights of the peaks vary, by 5 percent either way, so 216 becomes 205.2 to 226.8.
  // Their feet stay fixed, as do the stream between them and the pool at y 66.
  return (
    shadow(r) +
    peak(74, -20, 116, 216 * r(0.95, 1.05), style) +
    peak(-74, -8, 122, 240 * r(0.95, 1.05), style) +
    stroke(water, '#7CC9E6', 26) +
    stroke(water, '#BFEBF7', 15) +
    stroke('M0 -96Q8 -80 1 -56M12 -30Q14 0 6 34', '#FFFFFF', 4) +
    fill(pool, '#CFE6A0') +
    inside(
      pool,
      fill(pool, '#5FBFDD', 'transform="translate(0 5)"') + oval(10, 50, 34, 10, '#FFFFFF', 'opacity="0.75"'),
    ) +
    rock(-66, 62, r, 0.9, '#B9B5AE', 1, '#A3CF5E') +
    rock(92, 60, r, 1, '#B9B5AE', 1, '#A3CF5E') +
    pine(-118, 60, r, 0.72) +
    pine(-92, 84, r, 0.6) +
    pine(130, 62, r, 0.66)
  );
}

/** It sleeps lightly. */
function volcano(r: Chance): string {
  // Rim, crater, slopes and shade all hang on `top`. The lava, the smoke and the glow have their
  // own numbers near -166 and must be moved by hand if the volcano changes height.
  const [stone, top] = ['#9A7F86', -172];
  const body = soft(
    [
      [-172, 34],
      [-96, -60],
      [-46, top],
      [-18, top + 14],
      [16, top + 10],
      [44, top - 2],
      [98, -54],
      [176, 34],
      [90, 68],
      [0, 78],
      [-96, 66],
    ],
    16,
  );
  const slopes = blend(0, top, 0, 70, [
    [0, '#7E6470'],
    [0.55, stone],
    [1, mix(stone, paint.forest, 0.8)],
  ]);
  // Runs far out past the right slope, which ends at x = 176; `inside` cuts it to the mountain, so
  // only its left edge is seen.
  const lee = area([
    [14, top - 30],
    [30, -90],
    [10, -30],
    [44, 90],
    [220, 90],
    [220, top - 30],
  ]);
  const stream = 'M-16 -160Q-34 -116 -22 -84Q-8 -54 -30 -20';
  const short = 'M14 -160Q24 -130 16 -108';
  const puff = (x: number, y: number, size: number, light: number) =>
    oval(x, y, size, size * 0.8, tone('#D9D2DC', light), 'opacity="0.92"');
  // Smoke and crater are painted before the body, so the front of the rim hides their lower parts
  // and the fire seems to lie inside. The lava comes after the body, in three strokes of 13, 7 and
  // 2.5, from dark edge to bright core.
  return (
    shadow(r) +
    puff(34, -252, 30, 0.1) +
    puff(8, -226, 26, 0) +
    puff(40, -216, 18, -0.06) +
    puff(4, -200, 17, 0.16) +
    oval(0, top + 4, 48, 15, '#5D4250') +
    oval(0, top + 8, 36, 10, '#FF9A4A') +
    inside(body, fill(body, slopes) + fill(lee, '#4A2F6E', 'opacity="0.3"')) +
    oval(
      0,
      -166,
      70,
      40,
      glow(0, -166, 70, [
        [0, '#FFB45A', 0.5],
        [1, '#FFB45A', 0],
      ]),
    ) +
    each([stream, short], (d) => stroke(d, '#E2583A', 13) + stroke(d, '#FF9A4A', 7) + stroke(d, '#FFE08A', 2.5)) +
    rock(-134, 50, r, 0.9, '#85707A') +
    rock(128, 52, r, 1, '#85707A') +
    pine(-100, 76, r, 0.6) +
    bush(92, 78, r, 0.9) +
    bush(-58, 84, r, 0.8)
  );
}

// ---- sand ----
/** A block of red stone in many layers; `flare`: how much wider its foot is. */
function tower(r: Chance, x: number, y: number, w: number, h: number, colour: string, flare = 1.25): string {
  // Sizes count from the foot line `y`: `w` to each side, `h` upwards, and a little below for the
  // rounded front. The great block of the mesa, with y = 16, w = 104, h = 164 and flare 1.36, has
  // its top at -148, its foot 141 to each side and its lowest points at 43.
  const body = soft(
    [
      [x - w * flare, y],
      [x - w * 1.04, y - h * 0.3],
      [x - w, y - h],
      [x + w * 0.94, y - h],
      [x + w * 1.02, y - h * 0.34],
      [x + w * flare, y],
      [x + w * 0.5, y + w * 0.26],
      [x - w * 0.5, y + w * 0.26],
    ],
    9,
  );
  // Layers shift by at most 0.03 of the height. The closest two are 0.16 apart, so they can't
  // cross or change order. They run out to 1.4 w, past the rock on both sides, and are cut by the
  // clip.
  const layers = [0.12, 0.3, 0.46, 0.66, 0.82].map((up, i) => {
    const at = y - h * (up + r(-0.03, 0.03));
    return stroke(
      `M${n(x - w * 1.4)} ${n(at)}Q${n(x)} ${n(at + w * 0.3)} ${n(x + w * 1.4)} ${n(at)}`,
      tone(colour, i % 2 ? -0.14 : 0.3),
      i % 2 ? 7 : 5,
      'opacity="0.75"',
    );
  });
  const lee = area([
    [x + w * 0.2, y - h - 20],
    [x + w * 0.28, y - h * 0.6],
    [x + w * 0.16, y - h * 0.3],
    [x + w * 0.36, y + w],
    [x + w * 3, y + w],
    [x + w * 3, y - h - 20],
  ]);
  // Added outside the clip, because its upper half rises above the top edge of the body and would
  // otherwise be cut away.
  const lid = oval(x - w * 0.03, y - h + 1, w * 0.95, w * 0.17 + 3, tone(colour, 0.5));
  return (
    inside(
      body,
      fill(
        body,
        blend(0, y - h, 0, y + 20, [
          [0, colour],
          [0.7, tone(colour, 0.08)],
          [1, '#F0D192'],
        ]),
      ) +
        layers.join('') +
        fill(lee, '#6B2F5E', 'opacity="0.28"'),
    ) + lid
  );
}
const dryFoot = (r: Chance) =>
  rock(-140, 54, r, 0.9, '#DDA574') +
  rock(126, 58, r, 1, '#DDA574') +
  rock(96, 78, r, 0.5, '#DDA574') +
  bush(-104, 76, r, 0.8);

/**
 * Towers further forward come later, so the great one covers part of the block behind it and the
 * small one stands before both.
 */
const mesa = (r: Chance) =>
  shadow(r) +
  tower(r, 92, -20, 50, 110, '#DB9363') +
  tower(r, -28, 16, 104, 164, '#E09A66', 1.36) +
  tower(r, 116, 36, 24, 70, '#D98D5E') +
  dryFoot(r);

/** The wind has left needles and a gate. */
function needles(r: Chance): string {
  // The outline climbs over the arch, then returns along its underside from the right leg to the
  // left one. The gate is thus truly open, and whatever was painted earlier shows through it.
  const arch =
    'M-146 46Q-126 -66 -92 -106Q-44 -140 4 -108Q46 -66 60 42Q34 58 -10 48Q2 -8 -22 -38Q-44 -58 -62 -34Q-78 -4 -74 52Q-110 62 -146 46Z';
  const lee = 'M-14 -140Q34 -70 24 60H80V-140ZM-62 -34Q-44 -62 -22 -38Q-30 -26 -46 -20Q-58 -8 -66 20Z';
  const layers = [-84, -52, -16, 16].map((y, i) =>
    stroke(`M-140 ${y}Q-40 ${y + 22} 60 ${y}`, tone('#E09A66', i % 2 ? -0.14 : 0.3), 6, 'opacity="0.7"'),
  );
  return (
    shadow(r) +
    tower(r, 74, -46, 26, 176, '#DB9363') +
    tower(r, 122, -18, 20, 120, '#D98D5E') +
    inside(arch, fill(arch, '#E09A66') + layers.join('') + fill(lee, '#6B2F5E', 'opacity="0.26"')) +
    tower(r, 92, 40, 19, 72, '#E3A26E') +
    dryFoot(r)
  );
}

/** Sand as high as a house, with one sharp edge between sun and shade. */
function dunes(r: Chance): string {
  const dune = (x: number, y: number, w: number, h: number) => {
    // Starts at the very crest of `body`, at x - 0.16 w and y - h, and winds down to the foot. For
    // the front dune that is -11.28, -154. Change the crest in both paths, or the shade will part
    // from the top.
    const edge = `M${n(x - w * 0.16)} ${n(y - h)}Q${n(x + w * 0.2)} ${n(y - h * 0.66)} ${n(x - w * 0.06)} ${n(y - h * 0.3)}T${n(x + w * 0.14)} ${n(y + 24)}`;
    const body = `M${n(x - w)} ${n(y + 8)}Q${n(x - w * 0.5)} ${n(y - h * 0.3)} ${n(x - w * 0.16)} ${n(y - h)}Q${n(x + w * 0.34)} ${n(y - h * 0.56)} ${n(x + w)} ${n(y + 8)}Q${n(x)} ${n(y + 44)} ${n(x - w)} ${n(y + 8)}Z`;
    // `up` is how far up the slope a ripple lies. Higher ones start further right, following the
    // slope: at 0.1 the start is x - 0.73 w, at 0.62 it is x - 0.47 w.
    const ripple = (up: number) =>
      stroke(
        `M${n(x - w * (0.78 - up * 0.5))} ${n(y - h * up * 0.8)}q${n(w * 0.2)} ${n(-h * 0.1)} ${n(w * 0.42)} ${n(-h * 0.02)}`,
        '#FFF3C4',
        4,
        'opacity="0.7"',
      );
    // The edge is closed far to the right to make the shaded side, which then reaches past the
    // dune; the clip gives it the outline of the sand.
    return inside(
      body,
      fill(
        body,
        blend(0, y - h, 0, y + 30, [
          [0, '#FBE0A0'],
          [1, '#F4D08A'],
        ]),
      ) +
        fill(`${edge}L${n(x + w * 1.2)} ${n(y + 50)}V${n(y - h)}Z`, '#D99A5E', 'opacity="0.72"') +
        ripple(0.1) +
        ripple(0.36) +
        ripple(0.62),
    );
  };
  return (
    fill(blob(50, 40, 156, 50, r, { wobble: 0.03 }), SHADE, 'opacity="0.1"') +
    dune(92, -28, 110, 118) +
    dune(-92, -14, 108, 130) +
    dune(14, 36, 158, 190) +
    bush(-120, 72, r, 0.7) +
    rock(130, 66, r, 0.6, '#DDA574')
  );
}

// ---- snow ----
/** Ice creeps down between two peaks. */
function glacier(r: Chance): string {
  const style = { colour: '#A6A8C4', foot: paint.snow };
  const tongue =
    'M-40 -82Q-8 -62 30 -88Q34 -44 26 -14Q44 20 78 42Q92 70 46 82Q-12 96 -56 74Q-78 50 -48 14Q-28 -24 -40 -82Z';
  // Cracks get longer down the slope, 40, 53, 66 and 79, as the ice spreads out.
  const cracks = each(points(-24, -36, -34, -4, -46, 30, -44, 54), ([x, y], i) =>
    stroke(`M${x} ${y}q${20 + i * 6} 9 ${40 + i * 13} 1`, '#7FBFE2', 4, 'opacity="0.8"'),
  );
  // The tongue is painted after both peaks and fills the gap where they meet; its shade on the
  // right is drawn beyond the ice and cut to it.
  return (
    shadow(r) +
    peak(86, -22, 112, 230 * r(0.95, 1.05), style) +
    peak(-86, -12, 116, 206 * r(0.95, 1.05), style) +
    inside(
      tongue,
      fill(
        tongue,
        blend(0, -80, 0, 84, [
          [0, '#FFFFFF'],
          [0.5, '#D5ECF8'],
          [1, '#A6D4EE'],
        ]),
      ) +
        cracks +
        fill('M14 -100Q20 -40 14 -10Q40 30 30 100H120V-120Z', '#4F7FC0', 'opacity="0.14"'),
    ) +
    rock(-84, 66, r, 0.8, '#A9A9C0', 1, '#FFFFFF') +
    rock(92, 64, r, 1, '#A9A9C0', 1, '#FFFFFF') +
    pine(-124, 60, r, 0.66, true) +
    pine(130, 70, r, 0.6, true)
  );
}

/** One steep tooth above the clouds. */
function horn(r: Chance): string {
  const cloud = (x: number, y: number, w: number) =>
    oval(x, y + 3, w, w * 0.3, '#B9C6E4', 'opacity="0.7"') +
    oval(x - 4, y - 2, w * 0.9, w * 0.26, '#FFFFFF', 'opacity="0.95"');
  const style = { colour: '#9D9DBD', foot: paint.snow };
  const tooth = soft(
    points(...[-104, 40, -52, -70, -34, -150, 8, -246, 30, -216, 44, -140, 66, -70, 112, 36, 50, 62, -50, 62]),
    9,
  );
  // Only the zigzag along the bottom matters. The upper corners lie at -260, above the summit at
  // -246, so the clip gives the snow the true outline of the tooth.
  const snow = area(
    points(...[-60, -260, -46, -96, -28, -128, -16, -84, 2, -136, 12, -100, 30, -150, 60, -110, 60, -260]),
  );
  // Begins at x = 8, right above the summit, so that light and shade part at the highest point.
  const lee = area(points(8, -260, 16, -180, 4, -120, 24, -40, 10, 80, 180, 80, 180, -260));
  // The clouds come after the tooth and lie across it between about -50 and -110, which leaves the
  // tip free above them.
  return (
    shadow(r) +
    peak(100, -12, 84, 112 * r(0.9, 1.1), style) +
    peak(-100, -2, 88, 128 * r(0.9, 1.1), style) +
    inside(
      tooth,
      fill(
        tooth,
        blend(0, -246, 0, 60, [
          [0, tone('#9D9DBD', 0.2)],
          [0.7, '#9D9DBD'],
          [1, '#D9E2F2'],
        ]),
      ) +
        fill(snow, '#FFFFFF') +
        fill(lee, '#5A3F86', 'opacity="0.3"'),
    ) +
    cloud(-62, -72, 46) +
    cloud(56, -98, 40) +
    cloud(-24, -60, 30) +
    snowyFirs(r)
  );
}

/** Cliffs of old ice. */
function iceCliffs(r: Chance): string {
  const wall = (x: number, y: number, w: number, h: number) => {
    const body = soft(
      [
        [x - w, y],
        [x - w * 0.9, y - h * 0.86],
        [x - w * 0.3, y - h],
        [x + w * 0.5, y - h * 0.94],
        [x + w * 0.96, y - h * 0.72],
        [x + w, y],
        [x, y + w * 0.3],
      ],
      8,
    );
    // The snow on top: its back edge rises slightly over the ice, its front edge hangs down to
    // about 0.7 of the height. Its corners follow those of `body`, so the two should be changed
    // together.
    const lid = soft(
      [
        [x - w * 0.92, y - h * 0.8],
        [x - w * 0.3, y - h - 4],
        [x + w * 0.5, y - h],
        [x + w * 0.98, y - h * 0.7],
        [x + w * 0.4, y - h * 0.7],
        [x - w * 0.2, y - h * 0.76],
      ],
      6,
    );
    const lee = area([
      [x + w * 0.34, y - h - 9],
      [x + w * 0.34, y - h * 0.5],
      [x + w * 0.2, y + w],
      [x + w * 2, y + w],
      [x + w * 2, y - h],
    ]);
    const lines = each([-0.6, -0.24, 0.1], (at, i) =>
      stroke(
        `M${n(x + at * w)} ${n(y - h * 0.66)}q${i * 3 - 3} ${n(h * 0.26)} 2 ${n(h * 0.5)}`,
        '#FFFFFF',
        4.5,
        'opacity="0.65"',
      ),
    );
    // The lid stays outside the clip, since its back edge is up to 4 or more above the ice and
    // would be cut off.
    return (
      inside(
        body,
        fill(
          body,
          blend(0, y - h, 0, y + 10, [
            [0, '#D3F0FA'],
            [0.6, '#8CCBEA'],
            [1, '#B9DFF2'],
          ]),
        ) +
          lines +
          fill(lee, '#2F62B4', 'opacity="0.25"'),
      ) + fill(lid, '#FFFFFF')
    );
  };
  // Ordered by foot line, from -34 to 52, so nearer walls cover the feet of those behind. A new
  // wall belongs at the place its `y` gives it.
  return (
    shadow(r) +
    wall(84, -34, 70, 150) +
    wall(-86, -26, 72, 120) +
    wall(4, -4, 78, 196) +
    wall(-118, 30, 34, 62) +
    wall(104, 32, 44, 82) +
    wall(-28, 52, 42, 58) +
    rock(50, 70, r, 0.7, '#A9A9C0', 1, '#FFFFFF')
  );
}

/** By the number that the map gives them. */
export const mountains: readonly ((r: Chance) => string)[] = [
  (r) => mountain(r, { foot: paint.meadow }),
  (r) => mountain(r, { colour: '#D9A97C', foot: paint.sand, snow: false }, scrub),
  (r) => mountain(r, { colour: '#A9A3B8', foot: paint.snow }, snowyFirs),
  downs,
  mesa,
  glacier,
  falls,
  needles,
  horn,
  volcano,
  dunes,
  iceCliffs,
];
