// Contact sheets of the drawn pictures, to be looked at: npx tsx content/art/sheet.ts [part of their names] [background]
import { mkdirSync } from 'node:fs';
import sharp, { type OverlayOptions } from 'sharp';
import { type Picture, sheetOf } from './picture';
import { allPictures, names } from './pictures';

const WIDTH = 1600;
const GAP = 14;
const LABEL = 16;

/**
 * The ampersand must go first, or the one in a fresh `&lt;` would be escaped again.
 */
const escaped = (text: string) => text.replaceAll('&', '&amp;').replaceAll('<', '&lt;');

async function tile(picture: Picture, largest: number) {
  const svg = Buffer.from(sheetOf(picture));
  const whole = sharp(svg).trim({ background: '#00000000', threshold: 0 });
  // The size must be that of the trimmed picture, so it is rendered once here and scaled in a
  // second pass.
  const { data, info } = await whole.png().toBuffer({ resolveWithObject: true });
  // Small pictures are never enlarged. One of 440 by 110 is halved to 220 by 55; rounding up keeps
  // thin ones at least one dot wide.
  const scale = Math.min(1, largest / Math.max(info.width, info.height));
  const [width, height] = [Math.ceil(info.width * scale), Math.ceil(info.height * scale)];
  return { image: await sharp(data).resize(width, height).png().toBuffer(), width, height, name: picture.name };
}

async function sheet(pictures: readonly Picture[], file: string, background: string): Promise<void> {
  // The tiles are made side by side but come back in the order of `pictures`; one that fails ends
  // the run.
  const tiles = await Promise.all(pictures.map((picture) => tile(picture, 220)));
  const layers: OverlayOptions[] = [];
  const words: string[] = [];
  let [x, y, row] = [GAP, GAP, 0];
  for (const { image, width, height, name } of tiles) {
    // A long name may be wider than its picture: 30 letters reserve 180 dots.
    const room = Math.max(width, name.length * 6);
    // The right side is worked out first, so the new `y` still uses the height of the finished row
    // before `row` falls back to 0.
    if (x + room > WIDTH) [x, y, row] = [GAP, y + row + LABEL + GAP, 0];
    layers.push({ input: image, left: x, top: y });
    words.push(
      `<text x="${x}" y="${y + height + 12}" font-size="11" font-family="sans-serif" fill="#302C3E">${escaped(name)}</text>`,
    );
    x += room + GAP;
    row = Math.max(row, height);
  }
  const height = y + row + LABEL + GAP;
  const labels = `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${height}">${words.join('')}</svg>`;
  await sharp({ create: { width: WIDTH, height, channels: 4, background } })
    .composite([...layers, { input: Buffer.from(labels), left: 0, top: 0 }])
    .png()
    .toFile(file);
  console.log(`${file}: ${pictures.length} pictures`);
}

const [filter = '', background = '#E9CFA6'] = process.argv.slice(2);
/** Many pictures have more names than the one they are drawn under. */
const secondNames = Object.entries(names).filter(([name]) => filter && name.includes(filter));
/**
 * These values are compared with `folder/name` paths, so a picture is also found by its other
 * names.
 */
const meant = new Set(secondNames.map(([, picture]) => picture));
const chosen = allPictures().filter(({ folder, name }) => {
  const path = `${folder}/${name}`;
  return path.includes(filter) || meant.has(path);
});
for (const [name, picture] of secondNames) console.log(`${name} is ${picture}`);
if (!chosen.length) console.log(`No picture has "${filter}" in its name.`);
mkdirSync('shots', { recursive: true });
const perSheet = 120;
// Sheets are made one after another, which limits the pictures in work to 120. With 250 chosen,
// the files end in 0, 1 and 2.
for (let i = 0; i < chosen.length; i += perSheet) {
  // A slash from the filter would be read as a folder in the file's path.
  const name = filter.replaceAll('/', '-') || 'all';
  await sheet(chosen.slice(i, i + perSheet), `shots/art-${name}-${i / perSheet}.png`, background);
}
