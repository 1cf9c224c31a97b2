// Worker: turns SVG into pixels and cuts off empty borders. Finished pictures wait in the cache as raw colours.
import { writeFileSync } from 'node:fs';
import { parentPort } from 'node:worker_threads';
import { Resvg } from '@resvg/resvg-js';
import { type Pixels, packed } from './pixels';

export interface Order {
  svg: string;
  density: number;
  /** Pictures that stretch keep their borders, or their slices would shift. */
  whole: boolean;
  /** Dots to cut off on all sides. */
  cut: number;
  file: string;
}

function draw({ svg, density, whole, cut, file }: Order): void {
  const image = new Resvg(svg, { fitTo: { mode: 'zoom', value: density }, font: { loadSystemFonts: false } }).render();
  const drawn: Pixels = { left: 0, top: 0, w: image.width, h: image.height, data: straight(image.pixels) };
  const all = cut ? { ...part(drawn, cut, cut, drawn.w - cut, drawn.h - cut), left: 0, top: 0 } : drawn;
  writeFileSync(file, packed(whole ? all : trimmed(all)));
}

/** The renderer multiplies colours by their opacity; image files keep them apart. */
function straight(dots: Uint8Array): Uint8Array {
  for (let i = 0; i < dots.length; i += 4) {
    const alpha = dots[i + 3] ?? 0;
    if (alpha === 0 || alpha === 255) continue;
    for (let c = i; c < i + 3; c++) dots[c] = Math.min(255, Math.round(((dots[c] ?? 0) * 255) / alpha));
  }
  return dots;
}

function trimmed(all: Pixels): Pixels {
  const { w, h, data } = all;
  const empty = (x: number, y: number) => data[(y * w + x) * 4 + 3] === 0;
  const emptyRow = (y: number) => {
    for (let x = 0; x < w; x++) if (!empty(x, y)) return false;
    return true;
  };
  let top = 0;
  let bottom = h;
  while (top < h - 1 && emptyRow(top)) top++;
  while (bottom > top + 1 && emptyRow(bottom - 1)) bottom--;
  const emptyColumn = (x: number) => {
    for (let y = top; y < bottom; y++) if (!empty(x, y)) return false;
    return true;
  };
  let left = 0;
  let right = w;
  while (left < w - 1 && emptyColumn(left)) left++;
  while (right > left + 1 && emptyColumn(right - 1)) right--;

  return part(all, left, top, right, bottom);
}

function part({ w, data }: Pixels, left: number, top: number, right: number, bottom: number): Pixels {
  const dots = Buffer.alloc((right - left) * (bottom - top) * 4);
  for (let y = top; y < bottom; y++) {
    dots.set(data.subarray((y * w + left) * 4, (y * w + right) * 4), (y - top) * (right - left) * 4);
  }
  return { left, top, w: right - left, h: bottom - top, data: dots };
}

parentPort?.on('message', (order: Order) => {
  try {
    draw(order);
    parentPort?.postMessage('');
  } catch (error) {
    parentPort?.postMessage(`${order.file}: ${error}`);
  }
});
