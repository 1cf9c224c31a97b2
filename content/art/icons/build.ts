// The app's own sign on a phone's home screen, one for each edition: npx tsx content/art/icons/build.ts
import { mkdirSync, writeFileSync } from 'node:fs';
import { Resvg } from '@resvg/resvg-js';
import type { Edition } from '../../tables/read';
import { fire, logs } from '../kit/fire';
import { logo } from '../kit/logo';
import { down, fill, glow, move, oval, page, slab } from '../kit/svg';

const SIZE = 512;
/** What phones ask for. */
const WIDTHS = [180, 192, 512];

const sky = (...colours: string[]) => slab(0, 0, SIZE, SIZE, 0, down(...colours));
const hills = (far: string, near: string) =>
  fill(`M0 352Q150 268 300 330T${SIZE} 316V${SIZE}H0Z`, far) +
  fill(`M0 424Q170 352 330 396T${SIZE} 372V${SIZE}H0Z`, near);
const light = (x: number, y: number, radius: number, colour: string) =>
  oval(
    x,
    y,
    radius,
    radius,
    glow(x, y, radius, [
      [0, colour, 0.9],
      [1, colour, 0],
    ]),
  );
/** The oval closes what the outline leaves open within the letter. */
const mark = move(234, 372, oval(-4, -30, 10, 10, '#5A2F4E') + logo('Q'), 'scale(2.5)');

/** Phones cut them into shapes of their own: what matters stands in the inner four fifths. */
const icons: Record<Edition, () => string> = {
  game: () =>
    sky('#63BDEB', '#A9E0F2', '#FFF3CF') + light(256, 250, 250, '#FFF8DE') + hills('#A7D46A', '#7FBF55') + mark,
  focus: () =>
    sky('#1F2A5E', '#45579C', '#8C7FC0') +
    light(256, 330, 260, '#FFB65C') +
    hills('#3E4C86', '#2C3767') +
    move(256, 392, logs() + fire(0), 'scale(2.3)'),
};

for (const [edition, draw] of Object.entries(icons)) {
  const folder = `build/assets/icons/${edition}`;
  mkdirSync(folder, { recursive: true });
  const svg = page(SIZE, SIZE, draw());
  for (const width of WIDTHS) {
    const image = new Resvg(svg, { fitTo: { mode: 'width', value: width }, font: { loadSystemFonts: false } }).render();
    writeFileSync(`${folder}/${width}.png`, image.asPng());
  }
}
