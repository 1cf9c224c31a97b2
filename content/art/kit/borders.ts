// What grows at the sides of a cell, where no building reaches: three looks for each kind of ground.
// People are drawn over all this. Their feet go round the cell from (0, -149) by (190, -54) and (190, 76) to (0, 171):
// what is taller than a flower stays within that with its top, too.
import { paint } from './colour';
import { bush, grass, palm, pine, snag, tree } from './plants';
import { rock } from './rocks';
import { blob, type Chance, each, fill, oval, points } from './svg';
import { goldenGrass } from './woods';

type Border = (r: Chance) => string;

/** A few of one colour close together. */
const bed = (r: Chance, x: number, y: number, colour: string) =>
  each(points(-16, -2, -4, -7, 9, -3, 20, 2, -8, 6, 5, 5), ([dx, dy]) => {
    const [a, b] = [x + dx + r(-3, 3), y + dy + r(-2, 2)];
    return grass(a, b + 3, '#8CC44F', 0.8) + oval(a, b - 7, 4.2, 3.8, colour) + oval(a, b - 7, 1.6, 1.5, paint.gold);
  });
/** Flat stones: people step on them. */
const heap = (r: Chance, x: number, y: number, colour: string, cap = '') =>
  rock(x, y, r, 0.7, colour, 0.5, cap) + rock(x + 24, y + 9, r, 0.4, colour, 0.6, cap);
const drift = (r: Chance, x: number, y: number, w: number) =>
  fill(blob(x, y + 4, w, w * 0.4, r), '#D3DEEE') + fill(blob(x, y, w * 0.96, w * 0.36, r), '#FFFFFF');

export const borders: Readonly<Record<'Meadow' | 'Sand' | 'Snow', readonly Border[]>> = {
  Meadow: [
    (r) =>
      bush(-58, -76, r, 0.9) +
      tree(-126, -22, r, 0.5) +
      bush(132, -40, r, 0.95, paint.red) +
      bed(r, -184, 30, '#FFE07A') +
      heap(r, 172, 48, '#BDB4B6', '#A3CF5E') +
      bed(r, -96, 110, '#FFFFFF'),
    (r) =>
      bed(r, 70, -128, paint.pink) +
      bed(r, -172, -46, '#FFFFFF') +
      bush(-134, -40, r, 0.95, '#FFFFFF') +
      bush(126, -42, r, 0.9) +
      bed(r, 176, 26, '#FFE07A') +
      grass(-90, 118, '#7FB048', 1.6),
    (r) =>
      bush(-134, -40, r, 0.95) +
      pine(106, -34, r, 0.46) +
      tree(132, -16, r, 0.46) +
      heap(r, -176, 46, '#BDB4B6') +
      bed(r, 184, 6, '#FFFFFF') +
      bed(r, 112, 104, '#C9A0F0'),
  ],
  Sand: [
    (r) =>
      palm(-134, -14, r, 0.46) +
      heap(r, 168, -40, '#DDA574') +
      goldenGrass(152, 44, r, 0.6) +
      grass(-80, 118, '#C9A85C', 1.6),
    (r) =>
      heap(r, -180, -24, '#E3B98A') +
      goldenGrass(-150, 70, r, 0.65) +
      grass(176, -36, '#C9A85C', 1.7) +
      heap(r, 150, 70, '#DDA574'),
    (r) =>
      bush(-136, -42, r, 0.8) +
      palm(124, -20, r, 0.44) +
      goldenGrass(-152, 44, r, 0.55) +
      grass(92, 112, '#C9A85C', 1.6),
  ],
  Snow: [
    (r) => pine(-130, -16, r, 0.48, true) + heap(r, 172, 42, '#B9BED2', '#FFFFFF') + drift(r, -166, 56, 26),
    (r) => pine(114, -28, r, 0.46, true) + pine(138, -14, r, 0.38, true) + drift(r, -172, -36, 34),
    (r) => heap(r, -178, -30, '#B9BED2', '#FFFFFF') + drift(r, 150, 74, 30) + snag(134, -24, r, 0.66),
  ],
};
