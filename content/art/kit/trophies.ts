// What a people is proud of: the cauldron and the anvil of the new ages, and the flag of those who hold out.
import { mix, paint, SHADE, tone } from './colour';
import { disc, piece, pill, poly } from './shapes';
import { each, fill, inside, move, oval, plump, slab, stroke, times } from './svg';

const BRONZE = '#DE9445';
const METAL = '#FFC45C';

/** Stands on three legs; its brim is at (0, -74). The metal in it glows. */
export function cauldron(): string {
  const leg = (x: number) => piece(`M${x - 8} -26H${x + 8}L${x + 5} 4Q${x} 8 ${x - 5} 4Z`, tone(BRONZE, -0.12), 3);
  const ear = (way: number) =>
    `<g transform="scale(${way} 1)">${stroke('M30 -74V-96Q30 -104 38 -104H44Q52 -104 52 -96V-74', tone(BRONZE, -0.1), 9)}` +
    `${stroke('M28 -76V-96Q29 -104 36 -106', tone(BRONZE, 0.3), 3)}</g>`;
  const belly = 'M-54 -72H54Q56 -22 0 -16Q-56 -22 -54 -72Z';
  const bands =
    slab(-60, -58, 120, 5, 0, tone(BRONZE, -0.2)) +
    slab(-60, -38, 120, 5, 0, tone(BRONZE, -0.2)) +
    times(7, (i) => stroke(`M${-45 + i * 15} -44V-50H${-38 + i * 15}V-46`, tone(BRONZE, 0.34), 3));
  return (
    ear(1) +
    ear(-1) +
    leg(-34) +
    leg(34) +
    piece(belly, BRONZE, 7) +
    inside(belly, bands) +
    leg(0) +
    piece(disc(0, -73, 60, 13), tone(BRONZE, 0.16), 3) +
    oval(0, -73, 50, 8.5, '#8C4A2E') +
    oval(0, -71, 46, 6.5, METAL) +
    oval(-12, -72.5, 20, 2.4, '#FFF1B8')
  );
}

/** On its block of wood; its face is at (0, -64). */
export function anvil(): string {
  const iron = '#7C879E';
  const block = 'M-34 -16H34L38 30Q0 40 -38 30Z';
  const rings =
    stroke('M-37 2Q0 12 37 2', tone(paint.wood, -0.24), 4) + slab(-20, -12, 5, 46, 2, tone(paint.wood, -0.16));
  return (
    piece(block, paint.wood, 6) +
    inside(block, rings) +
    piece('M-26 -14L-17 -34H17L26 -14Q0 -8 -26 -14Z', tone(iron, -0.12), 4) +
    piece(
      'M-34 -64H44Q50 -64 50 -57V-46Q50 -38 40 -37Q20 -36 18 -26H-18Q-22 -38 -40 -42Q-62 -48 -70 -60Q-52 -58 -34 -64Z',
      iron,
      6,
    ) +
    slab(-32, -65, 80, 6, 3, tone(iron, 0.42))
  );
}

/** Lies to the right of the hand that holds it at (0, 0); its head is 70 away. */
export const sledge = () =>
  piece(pill(-8, -5, 84, 10, 5), paint.wood, 3) +
  piece(poly(6, [56, -24], [84, -24], [86, 24], [54, 24]), '#A9B4C8', 5) +
  slab(55, 17, 30, 6, 3, '#E6ECF4');

/** A blade on the anvil, hot from the fire. */
export const blade = () =>
  piece('M-40 -4H22Q36 -2 44 2Q30 7 22 6H-40Z', '#FF9B4A', 3) + slab(-34, -2, 52, 3, 1.5, '#FFE9A8');

// ---- the flag: a pole, and cloth that is cut into strips so that the wind can run through it ----
export const CLOTH = { w: 168, h: 118, strips: 12 };
export const STRIP = CLOTH.w / CLOTH.strips;
/** So much of the next strip lies under it. */
export const LAP = 5;

const outline = `M0 0H${CLOTH.w}L${CLOTH.w - 34} ${CLOTH.h / 2}L${CLOTH.w} ${CLOTH.h}H0Z`;
function cloth(): string {
  const red = paint.red;
  return (
    fill(outline, red) +
    inside(
      outline,
      slab(0, 0, CLOTH.w, 13, 0, tone(red, 0.26)) +
        slab(0, CLOTH.h - 15, CLOTH.w, 15, 0, tone(red, -0.16)) +
        oval(72, CLOTH.h / 2, 42, 42, paint.cream) +
        `<circle cx="72" cy="${CLOTH.h / 2}" r="42" fill="none" stroke="${paint.gold}" stroke-width="7"/>`,
    )
  );
}

/** One strip of the cloth, and a little of what follows; the page cuts the rest off. */
export const strip = (i: number) => move(-i * STRIP, 0, cloth());

/** From its foot at (0, 0) to the golden ball, 250 above. */
export const pole = () =>
  slab(-7, -240, 14, 244, 6, tone(paint.wood, -0.2)) +
  slab(-7, -240, 10, 242, 5, paint.wood) +
  slab(-4.5, -232, 3, 226, 1.5, tone(paint.wood, 0.3)) +
  piece(disc(0, -246, 13), paint.gold, 4);

/** Stones that hold the pole, on a little grass. */
export function cairn(): string {
  const stone = (x: number, y: number, size: number, light: number) =>
    piece(
      `M${x - size} ${y + size * 0.6}Q${x - size * 1.1} ${y - size * 0.7} ${x} ${y - size * 0.75}Q${x + size * 1.1} ${y - size * 0.7} ${x + size} ${y + size * 0.6}Q${x} ${y + size} ${x - size} ${y + size * 0.6}Z`,
      tone(paint.granite, light),
      4,
    );
  return (
    oval(8, 14, 74, 15, SHADE, 'opacity="0.18"') +
    each([-46, 44], (x) =>
      fill(
        `M${x - 16} 14Q${x - 14} -6 ${x - 18} -14Q${x - 2} -8 ${x} -20Q${x + 4} -8 ${x + 18} -12Q${x + 12} 0 ${x + 16} 14Z`,
        paint.leaf,
      ),
    ) +
    stone(-26, 0, 20, 0.16) +
    stone(26, 1, 18, 0.06) +
    stone(0, 6, 22, 0.26)
  );
}

/** A grey cloud that comes when a row of weeks is broken. */
export const rainCloud = () =>
  plump(
    'M-50 22Q-70 18 -66 0Q-62 -16 -44 -14Q-38 -36 -12 -34Q6 -46 24 -32Q48 -34 50 -12Q68 -8 64 10Q60 24 44 22Z',
    mix('#A9B4C8', '#8E8299', 0.3),
    { rim: 6, reach: 160 },
  );
export const raindrop = () => piece('M0 -11Q9 2 7 7Q0 14 -7 7Q-9 2 0 -11Z', '#8FC7EE', 2);

/** A four-pointed spark. */
export const spark = (colour = '#FFF1B8') => piece('M0 -15Q2 -2 15 0Q2 2 0 15Q-2 2 -15 0Q-2 -2 0 -15Z', colour, 1);
export const steam = () => oval(0, 0, 15, 13, '#FFFFFF', 'opacity="0.75"') + oval(-4, -3, 8, 6, '#FFFFFF');
