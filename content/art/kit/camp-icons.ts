// Icons of the campaign boards and the settings.
import { paint, tone } from './colour';
import { disc, piece, pill } from './shapes';
import { area, each, fill, inside, type Point, stroke } from './svg';

const { blue, gold, red, leaf, cream } = paint;
/** Part of a ring, by its angles in degrees. */
function arc(from: number, to: number, inner = 22, outer = 37) {
  const edge = (size: number, first: number, last: number) =>
    Array.from({ length: 13 }, (_, i): Point => {
      const angle = ((first + ((last - first) * i) / 12) * Math.PI) / 180;
      return [Math.cos(angle) * size, Math.sin(angle) * size];
    });
  return area([...edge(inner, from, to), ...edge(outer, to, from)]);
}
const half = `${piece(arc(-172, -46), gold, 4)}${piece('M5 -12L36 -43L41 2Z', gold, 4)}`;

export const campIcons = {
  again: () => `${half}<g transform="rotate(180)">${half}</g>`,
  video: () =>
    piece(pill(-44, -34, 88, 68, 15), '#5D6AA8', 6) +
    piece('M-14 -22Q-14 -26 -10 -24L25 -4Q31 0 25 4L-10 24Q-14 26 -14 22Z', cream, 4),
  pause: () => piece(disc(0, 0, 41), '#F08A45', 6) + each([-21, 6], (x) => piece(pill(x, -20, 15, 40, 6), cream, 3)),
  pencil: () =>
    `<g transform="rotate(45)">${piece(pill(-12, -44, 24, 22, 7), red, 3)}${piece('M-12 -26H12V22L0 45L-12 22Z', gold, 4)}${fill(
      'M-12 22H12L0 45Z',
      '#F3D3A6',
    )}${fill('M-5 35H5L0 45Z', paint.ink)}</g>`,
  info: () =>
    piece(disc(0, 0, 40), blue, 6) + piece(disc(0, -19, 7), cream, 2) + piece(pill(-7, -7, 14, 31, 6), cream, 2),
  globe: () =>
    piece(disc(0, 0, 41), blue, 6) +
    inside(
      disc(0, 0, 41),
      fill(
        'M-50 -22Q-22 -42 -8 -24Q4 -8 -12 2Q-34 8 -30 26Q-44 20 -50 -22Z' +
          'M8 4Q28 -8 44 10Q36 36 12 36Q0 20 8 4ZM10 -40Q30 -36 36 -20Q20 -14 10 -40Z',
        tone(leaf, 0.1),
      ),
    ),
};

// ---- runes: pictures scratched into a stone, shining in one colour ----
export const scratched = {
  sun: [
    '#FFB638',
    'M0 -9A9 9 0 1 1 -0.1 -9M0 -26V-20M0 20V26M-26 0H-20M20 0H26M-18 -18L-14 -14M14 14L18 18M-18 18L-14 14M14 -14L18 -18',
  ],
  wave: ['#4FB6F2', 'M-24 -8Q-16 -18 -8 -8T8 -8T24 -8M-24 10Q-16 0 -8 10T8 10T24 10'],
  sprout: ['#7ED04A', 'M0 26V-4M0 8Q-20 8 -22 -12Q-2 -12 0 8M0 -2Q20 -4 20 -24Q0 -22 0 -2'],
  peak: ['#B58BF2', 'M-26 20L-8 -14L4 8L12 -4L26 20Z'],
  hearth: ['#FF8A5C', 'M-20 22H20M-14 22V2L0 -20L14 2V22'],
  moon: ['#8FB4F4', 'M8 -26A26 26 0 1 0 24 12A21 21 0 0 1 8 -26Z'],
  drop: ['#5FE0D2', 'M0 -28Q20 0 18 10Q14 26 0 26Q-14 26 -18 10Q-20 0 0 -28ZM-8 10Q-6 16 0 17'],
  eye: ['#FFD45E', 'M-28 0Q0 -26 28 0Q0 26 -28 0ZM0 -7A7 7 0 1 1 -0.1 -7'],
  knot: ['#C9F07A', 'M-20 -20L20 20M20 -20L-20 20M0 -27L20 -7L0 13L-20 -7Z'],
  star: ['#F7839F', 'M0 -26L7 -7L26 0L7 7L0 26L-7 7L-26 0L-7 -7Z'],
} as const;
export type Rune = keyof typeof scratched;
const stone = 'M-30 36Q-40 10 -33 -18Q-28 -42 -2 -44Q28 -44 34 -16Q40 12 31 36Q0 46 -30 36Z';

export function rune(name: Rune): string {
  const [colour, line] = scratched[name];
  const shining = stroke(line, colour, 15, 'opacity="0.3"') + stroke(line, tone(colour, 0.2), 8);
  return piece(stone, '#8D84A8', 7) + shining + stroke(line, '#FFFFFF', 3, 'opacity="0.8"');
}
