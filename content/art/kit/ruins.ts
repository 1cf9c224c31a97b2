// What earlier people left: nine ruins, before and after they are searched.
import { paint, SHADE, tone } from './colour';
import { column, opening } from './openings';
import { bush, grass, grounded } from './plants';
import { rock } from './rocks';
import { box, turned } from './solids';
import { blend, blob, type Chance, each, fill, inside, move, oval, plump, points, stroke, times } from './svg';
import { onLeft, onRight, view } from './view';

/**
 * All plans share this one view, so blocks and round pieces fit together. Places that do not go
 * through v.at, such as those given to rock and bush, are picture units.
 */
const v = view(-4);
const MARBLE = '#EADFCF';
const OLD = '#D9C2A0';

const floor = (r: Chance) =>
  grounded(-4, 4, 104, 56) + box(v, { x: -96, y: -90, w: 176, d: 160, h: 8 }, tone(MARBLE, -0.06), { art: 'stone', r });
/** Bare earth, where there never was a floor. */
const clearing = (r: Chance, colour: string) =>
  fill(blob(0, 10, 142, 82, r, { wobble: 0.06 }), colour, 'opacity="0.85"');

function columns(r: Chance): string {
  // The foot is 13 wide up to height 6, then steps in to a shaft that thins to 9 and stops flat at
  // h. h has to stay above 8 or the profile would turn back; the lowest stump is 34.
  const broken = (x: number, y: number, h: number) =>
    turned(
      v,
      x,
      y,
      0,
      [
        [13, 0],
        [13, 6],
        [9.5, 8],
        [9, h],
      ],
      MARBLE,
    );
  // Heights are matched to places by index, so the two lists must stay equally long and in the
  // same order; a place without one gets 50. The fallen shaft at the end is a broad dark stroke
  // with a narrower light one along its upper side.
  return (
    floor(r) +
    each(points(-70, -70, 0, -74, 62, -70, -72, 0, 60, 0, -66, 56), ([x, y], i) =>
      broken(x, y, [92, 40, 110, 64, 34, 78][i] ?? 50),
    ) +
    column(v, 6, 20, 0, 96, MARBLE, 9) +
    move(
      ...v.at(44, 60),
      stroke('M-34 6L26 -16', tone(MARBLE, -0.2), 20) + stroke('M-35 2L25 -20', tone(MARBLE, 0.2), 11),
    )
  );
}
/**
 * The side wall starts at y -44, exactly where the back wall ends, so they meet in a corner
 * without overlapping. The doorway sits at -42, just in front of the back wall's face.
 */
const hall = (r: Chance) =>
  floor(r) +
  box(v, { x: -70, y: -70, w: 130, d: 26, h: 84 }, OLD, { art: 'stone', r }) +
  box(v, { x: -70, y: -44, w: 26, d: 86, h: 50 }, OLD, { art: 'stone', r }) +
  move(...v.at(10, -42), opening(-18, 36, 52)) +
  box(v, { x: 30, y: 30, w: 34, d: 30, h: 26 }, '#E6D2B2', { art: 'stone', r });
/**
 * The sixth argument of rock, well above 1 here, stretches the stones into pillars. The slab is
 * two equal ovals 5 apart, and the darker lower one shows as its edge.
 */
const standingStones = (r: Chance) =>
  floor(r) +
  rock(-70, -20, r, 0.9, tone(paint.granite, 0.16), 3) +
  rock(-20, -60, r, 1, tone(paint.granite, 0.16), 3.4) +
  rock(58, -34, r, 0.9, tone(paint.granite, 0.16), 2.6) +
  move(
    0,
    30,
    oval(0, 0, 54, 26, tone(MARBLE, -0.1)) +
      oval(0, -5, 54, 26, tone(MARBLE, 0.15)) +
      stroke('M-26 -5H26M0 -18V8M-18 -14L18 4M18 -14L-18 4', '#8D84A8', 4),
  );

/** A grave under a green hill, its door of three great stones. */
function barrow(r: Chance): string {
  const hill = 'M-132 30Q-128 -60 -60 -92Q0 -116 62 -88Q126 -56 132 30Q70 66 0 66Q-72 66 -132 30Z';
  const slope = plump(hill, '#8CC454', { rim: 18, light: 0.2, dark: 0.18, reach: 400 });
  const stone = (x: number, y: number, w: number, h: number) =>
    box(v, { x, y, w, d: 20, h }, '#BDB4B6', { art: 'stone', r });
  // The dark doorway is painted on the hill first, then the side stones over its edges, then the
  // lintel across both. In the last list the first two places become mossy rocks and the others
  // bushes, so the order of those pairs matters.
  return (
    grounded(0, 28, 140, 56) +
    slope +
    move(-4, 60, opening(-40, 80, 62)) +
    stone(-6, 58, 26, 66) +
    stone(52, 0, 26, 66) +
    move(-4, 0, plump('M-58 -6L-46 -26Q0 -38 50 -26L58 -8Q0 6 -58 -6Z', '#CFC6C6', { rim: 5 })) +
    each(points(-104, 46, 104, 48, -66, -70, 70, -66), ([x, y], i) =>
      i < 2 ? rock(x, y, r, 0.7, '#B9B0B4', 1, '#A3CF5E') : bush(x, y, r, 0.8),
    )
  );
}
/** The sand has taken all but the face. */
function colossus(r: Chance): string {
  const stone = '#E8B982';
  const face = 'M-52 40Q-66 -20 -56 -62Q-44 -104 4 -106Q52 -102 60 -58Q66 -14 50 44Q0 62 -52 40Z';
  // The outline runs round the outside and back along the inside, which leaves an opening for the
  // face. The bands are longer than the cloth is wide and are trimmed to it by inside().
  const cloth =
    'M-70 50Q-92 -30 -66 -84Q-40 -124 6 -126Q58 -122 78 -80Q98 -26 80 50Q60 62 52 44Q64 -14 58 -58Q50 -98 4 -102Q-42 -100 -54 -62Q-64 -16 -50 42Q-58 60 -70 50Z';
  const bands = stroke(
    'M-78 -20L-56 -24M-80 6L-58 4M-74 -48L-52 -52M62 -52L84 -46M66 -24L90 -18M64 4L88 8',
    '#5E9AC4',
    9,
  );
  const look =
    stroke('M-40 -48Q-26 -58 -10 -50M18 -50Q32 -58 46 -46', tone(stone, -0.3), 6) +
    stroke('M-38 -32Q-25 -22 -12 -32M20 -32Q32 -22 44 -30', tone(stone, -0.4), 6) +
    stroke('M4 -40Q-4 -14 -4 -4Q4 4 13 -3', tone(stone, -0.24), 6) +
    stroke('M-20 15Q4 28 29 15', tone(stone, -0.34), 6);
  // This sand is painted after the head and covers the chin and the lower cloth, so the head seems
  // sunk into it.
  const drift = fill(blob(-4, 52, 124, 34, r, { wobble: 0.05 }), '#F6DD9C') + fill(blob(-26, 46, 66, 14, r), '#FFEFC0');
  // Only the head is tilted. Sand and rocks stay outside the rotated group so that the ground
  // remains level.
  return (
    grounded(10, 40, 120, 44) +
    `<g transform="rotate(-7)">${
      plump(cloth, '#D9A468', { rim: 7, reach: 400 }) +
      inside(cloth, bands) +
      plump(face, stone, { rim: 10, light: 0.25, dark: 0.2, reach: 400 }) +
      look +
      stroke('M52 -84L38 -62L50 -46L40 -34', tone(stone, -0.3), 4)
    }</g>` +
    drift +
    rock(110, 40, r, 0.9, stone) +
    rock(84, 74, r, 0.6, '#D9A468')
  );
}
/** Caught by the ice on its way home. */
function frozenShip(r: Chance): string {
  const hull =
    'M-142 -40Q-134 -4 -108 20Q-60 48 20 46Q92 42 118 4Q132 -20 138 -60Q116 -30 88 -22Q0 -4 -88 -18Q-118 -22 -142 -40Z';
  const planks = stroke('M-128 -14Q0 22 124 -18M-112 8Q0 42 112 4', tone(paint.wood, -0.26), 4);
  // The heights follow the sagging edge of the hull, lowest in the middle. Odd shields are red and
  // even ones gold.
  const shields = each(
    points(-84, -10, -44, -3, -4, 0, 36, -1, 76, -10),
    ([x, y], i) =>
      oval(x, y, 13, 14, tone(i % 2 ? paint.red : '#E9B96A', -0.1)) +
      oval(x - 1, y - 1, 10, 11, i % 2 ? paint.red : '#E9B96A') +
      oval(x - 1, y - 1, 3.5, 4, '#FFF3DF'),
  );
  const head =
    stroke('M136 -56Q150 -92 130 -104', paint.wood, 13) +
    fill('M140 -114Q124 -120 110 -106L126 -100Q140 -96 140 -114Z', paint.wood) +
    oval(127, -109, 2.4, 2.4, '#FFE08A');
  // The ice reaches up to about 4 and the hull down to about 46, so painting the ice later buries
  // the bottom of the ship.
  const ice =
    fill(blob(0, 44, 160, 40, r, { wobble: 0.06 }), '#BFDDF0') +
    fill(blob(-6, 40, 148, 30, r, { wobble: 0.05 }), '#EDF7FD');
  // Mast, yard and torn sail come before the hull, which hides the mast's foot region; shields and
  // the carved head are laid over the planks.
  return (
    grounded(4, 40, 152, 40) +
    stroke('M0 -10L-10 -128', paint.darkwood, 10) +
    stroke('M-66 -104L52 -114', paint.darkwood, 7) +
    fill('M-60 -100L-30 -104L-26 -66L-38 -74L-46 -58L-54 -70ZM14 -108L46 -112L40 -82L30 -92Z', '#E6D9C2') +
    stroke('M-132 -50Q-150 -74 -138 -86', paint.wood, 12) +
    plump(hull, paint.wood, { rim: 8, reach: 500 }) +
    inside(hull, planks) +
    shields +
    head +
    ice +
    stroke('M-84 40l28 10l20 -8l34 12l30 -10', '#9CC6E2', 4) +
    each(points(-130, 34, 134, 30), ([x, y]) => rock(x, y, r, 0.8, '#BFE0F2', 1, '#FFFFFF'))
  );
}
/** A watchtower that ivy holds together. */
function watchtower(r: Chance): string {
  const stone = '#CFC4BC';
  // The lighter patch is smaller and moved up and left by a fifth of the width, 4.4 for a width of
  // 22, so the leaves look lit from that side.
  const ivy = (x: number, y: number, w: number) =>
    fill(blob(x, y, w, w * 0.8, r, { lumps: 11, wobble: 0.14 }), '#6DB855') +
    fill(blob(x - w * 0.2, y - w * 0.2, w * 0.6, w * 0.4, r), '#93D062');
  // Each block starts 12 lower than the one before, and odd ones are 8 taller. Their tops lie at
  // 132, 128, 108 and 104, an uneven edge that falls away to the right.
  const teeth = times(4, (i) =>
    box(v, { x: -44 + i * 20, y: -46 + (i % 2) * 12, z: 116 - i * 12, w: 15, d: 15, h: 16 + (i % 2) * 8 }, stone),
  );
  // The dark oval at 118, the height of the tower, makes its top look hollow. It has to come after
  // the wall and before the teeth that stand in front of it.
  return (
    clearing(r, '#C9BE92') +
    grounded(6, 2, 92, 46) +
    box(v, { x: -96, y: 20, w: 40, d: 22, h: 34 }, stone, { art: 'stone', r }) +
    turned(v, -10, -16, 0, points(60, 0, 54, 20, 50, 118), stone) +
    oval(...v.at(-10, -16, 118), 43, 29, '#6B5560') +
    teeth +
    move(...v.at(34, 34), opening(-28, 32, 48)) +
    stroke('M-42 -34h17M-34 -62h18M20 -44h16M6 -76h18M-30 -8h15', tone(stone, -0.2), 5) +
    ivy(-48, -40, 22) +
    ivy(-40, -66, 15) +
    ivy(42, -20, 17) +
    ivy(-56, -8, 19) +
    each(points(70, 40, 96, 22, -96, 62), ([x, y]) => rock(x, y, r, 0.6, stone)) +
    bush(-50, 76, r, 1)
  );
}
/** Steps that lead up to nothing, and a pillar with writing. */
const temple = (r: Chance) => {
  const stone = '#E9C08C';
  const tier = (i: number) => {
    // Half widths are 82, 62 and 42, and each tier starts where the last one ends, at 0, 24 and
    // 48. The top is therefore at 72, the height used for the small block on it.
    const half = 82 - i * 20;
    return box(v, { x: -half - 10, y: -half - 10, z: i * 24, w: half * 2, d: half * 2, h: 24 }, tone(stone, i * 0.06), {
      art: 'stone',
      r,
    });
  };
  // Every step is a full block from the ground up. Heights grow from 8 to 60 while y goes from 66
  // back to 14.
  const stair = times(5, (i) =>
    box(v, { x: -24, y: 72 - i * 13 - 6, z: 0, w: 30, d: 13, h: 8 + i * 13 }, tone(stone, 0.2)),
  );
  // The places at 123, 7 below are the middle of this block, and 128 is its height. Moving or
  // resizing the pillar means changing its shadow and its pointed cap as well.
  const pillar = { x: 112, y: -4, w: 22, d: 22, h: 128 };
  // Drawn upwards from the foot of a face, and used for both visible sides.
  const signs = stroke('M6 -20h10M6 -34l5 6l5 -6M8 -52a4 4 0 1 0 7 0M6 -70h10M7 -84l8 8M6 -100h10', '#A8714A', 3.5);
  return (
    clearing(r, '#EBD096') +
    grounded(0, 8, 120, 62) +
    times(3, tier) +
    stair +
    box(v, { x: -30, y: -34, z: 72, w: 20, d: 20, h: 22 }, tone(stone, -0.06), { art: 'stone', r }) +
    grounded(...v.at(123, 7), 24, 11) +
    box(v, pillar, '#E3A878') +
    onLeft(v, pillar, signs) +
    onRight(v, pillar, signs) +
    move(
      ...v.at(123, 7, 128),
      fill('M-17 1L0 -24L17 1L0 11Z', '#F0C690') + fill('M0 -24L17 1L0 11Z', SHADE, 'opacity="0.2"'),
    ) +
    fill(blob(-100, 44, 54, 20, r), '#F6DD9C') +
    grass(118, 44, '#C9A85C', 1.4)
  );
};
/** A gate of blue ice and stone, older than the snow. */
function iceGate(r: Chance): string {
  const stone = '#B4BAD4';
  const leg = (x: number, y: number, h: number) => box(v, { x, y, w: 32, d: 32, h }, stone, { art: 'stone', r });
  // The lengths repeat as 18, 27 and 36, so neighbouring icicles differ.
  const icicles = each([-44, -26, -8, 12, 32], (x, i) => fill(`M${x - 6} -64h12l-6 ${18 + (i % 3) * 9}Z`, '#C9ECF8'));
  // The glow thins out from 0.85 at the top to 0.25 near the ground.
  const light = fill(
    'M-40 30V-52Q0 -74 42 -50V34Q0 50 -40 30Z',
    blend(0, -60, 0, 40, [
      [0, '#9FE4F4', 0.85],
      [1, '#E9FBFF', 0.25],
    ]),
  );
  // The light is painted after the left leg and before the right one, so it seems to fill the
  // space between them. The lintel comes later and covers the tops of both.
  return (
    clearing(r, '#D5DFEE') +
    grounded(6, 14, 110, 50) +
    leg(-84, 12, 110) +
    light +
    leg(20, -84, 110) +
    move(
      -6,
      0,
      plump('M-92 -62L-80 -98Q0 -128 84 -100L94 -64Q0 -86 -92 -62Z', stone, { rim: 7, reach: 400 }) +
        fill('M-80 -98Q0 -128 84 -100L80 -112Q0 -138 -78 -110Z', '#FFFFFF') +
        stroke('M-30 -92l8 -10l8 10M0 -108v18M18 -94a7 6 0 1 0 13 0', '#6FB4DC', 5) +
        icicles,
    ) +
    each(points(-104, 44, 112, 30, 78, 62), ([x, y]) => rock(x, y, r, 0.9, stone, 1, '#FFFFFF'))
  );
}

/** Three for each kind of ground: meadow, sand, snow, and over again. */
const plans = [columns, hall, standingStones, barrow, colossus, frozenShip, watchtower, temple, iceGate] as const;
/**
 * Valid values of `look` run from 0 to one less than this.
 */
export const RUINS = plans.length;

/** A shine calls for a search; a flag tells that somebody has been there. */
export function ruins(r: Chance, look: number, searched = false): string {
  // Bushes belong to the first group of three, so the order of the plans matters here and for the
  // flag. They also draw from r before the plan does; building them later would change the shapes
  // of these ruins.
  const moss = look < 3 ? each(points(-112, 30, 104, 18, -30, 72), ([x, y]) => bush(x, y, r, 1)) : '';
  // The first three plans have the flag closer in, at 84, 34; the others have it at 128, 20.
  const flag = move(
    look < 3 ? 84 : 128,
    look < 3 ? 34 : 20,
    stroke('M0 0V-92', paint.wood, 6) +
      fill('M3 -90Q22 -98 38 -88T66 -86L54 -70L66 -56Q44 -50 34 -58T3 -56Z', paint.teal),
  );
  const treasure = move(
    20,
    70,
    fill('M-10 0L0 -16L10 0L0 5Z', '#FFE58A') + oval(0, -6, 26, 18, '#FFE58A', 'opacity="0.35"'),
  );
  // A `look` outside the list draws no ruin but still returns the flag or the shine. Exactly one
  // of those two is shown, and it comes last so that nothing covers it.
  return (plans[look]?.(r) ?? '') + moss + (searched ? flag : treasure);
}
