// Card packs: sealed packets of building cards. pack(record) draws one around (0, 0), 200 wide and 264 high.
import { paint, tone } from './colour';
import { type IconName, icons } from './icons';
import { blend, fill, inside, move, type Point, plump, slab, soft, times } from './svg';

const piece = (d: string, colour: string, rim = 7) => plump(d, colour, { rim, light: 0.3, dark: 0.24, reach: 420 });

// ---- the packet: both ends are pressed together and cut in small teeth ----
const TEETH = 12;
const teeth = (y: number, depth: number) =>
  Array.from({ length: TEETH + 1 }, (_, i): Point => [-96 + i * 16, y + (i % 2 ? depth : 0)]);
const right: Point[] = [
  [98, -96],
  [102, 0],
  [98, 96],
];
const left = right.map(([x, y]): Point => [-x, -y]);
const outline = soft([...teeth(-124, -8), ...right, ...teeth(124, 8).reverse(), ...left], 5);
function seam(y: number, colour: string) {
  const press = (i: number) => slab(-90 + i * 16, y + 4, 4, 16, 2, tone(colour, 0.2), 'opacity="0.7"');
  return slab(-110, y, 220, 24, 0, tone(colour, -0.16)) + times(TEETH, press);
}
const roundness = blend(-100, 0, 100, 0, [
  [0, '#FFFFFF', 0.12],
  [0.5, '#FFFFFF', 0],
  [1, '#3A2560', 0.16],
]);
const gloss =
  fill('M-110 -60L40 -140H96L-110 -20Z', '#FFFFFF', 'opacity="0.22"') + slab(-110, -140, 220, 280, 0, roundness);

/** The window has the shape of a cell and shows what the cards are about. */
function hexagon(size: number) {
  const [x, y] = [size * 0.9, size / 2];
  return soft(
    [
      [0, -size],
      [x, -y],
      [x, y],
      [0, size],
      [-x, y],
      [-x, -y],
    ],
    size * 0.2,
  );
}

/** Colour of the paper, of the band across it, and the icon in its window. */
export interface Pack {
  colour: string;
  band?: string;
  sign: IconName;
}
export function pack({ colour, band = paint.gold, sign }: Pack): string {
  const stripe =
    slab(-110, -34, 220, 68, 0, band) +
    slab(-110, -34, 220, 5, 0, tone(band, 0.4)) +
    slab(-110, 29, 220, 5, 0, tone(band, -0.25));
  const window =
    piece(hexagon(68), band, 5) + piece(hexagon(54), paint.cream, 4) + move(0, 0, icons[sign](), 'scale(.82)');
  return piece(outline, colour) + inside(outline, seam(-126, colour) + seam(102, colour) + stripe + gloss) + window;
}

export const packs = {
  town: { colour: '#5B7FD6', sign: 'house' },
  forest: { colour: '#4FA667', band: '#F4E7B8', sign: 'sprout' },
  craft: { colour: '#D9574E', band: '#F6B64A', sign: 'hammer' },
  temple: { colour: '#8A5AB8', sign: 'temple' },
  market: { colour: '#F0963E', band: '#FFE08A', sign: 'stall' },
  starter: { colour: '#43B9AE', band: '#FFE08A', sign: 'gift' },
} satisfies Record<string, Pack>;
