// Film strips, to judge a motion by: npx tsx content/art/skeletons/strip.ts <part of a path> [part of an animation] [frames] [background]
import '../../../client/engine/headless';
import { mkdirSync } from 'node:fs';
import sharp from 'sharp';
import { poseAt, type SlotPose } from '../../../client/engine/poses';
import { type Motion, SkeletonData } from '../../../client/engine/skeletonData';
import { move, n, page, times, tint } from '../kit/svg';
import type { Picture } from '../picture';
import { allPictures } from '../pictures';
import { skeletons } from './all';

/**
 * An empty part is contained in any name, so with no arguments all animations of all skeletons are
 * drawn.
 */
const [path = '', action = '', frames = '10', background = '#A5D65C'] = process.argv.slice(2);
const drawn = new Map(allPictures().map((picture) => [`${picture.folder}/${picture.name}`, picture]));

/** Wide enough for whatever a skeleton shows in any pose. */
function reachOf(data: SkeletonData, motions: readonly Motion[]): number {
  const poses = motions.flatMap((motion) => times10(motion.seconds).map((time) => poseAt(data, motion, time)));
  const ends = poses.flatMap(({ slots }) =>
    slots.map((slot, i) => {
      // Only a missing region falls back to the slot's own. An empty one stays empty, since the
      // slot is hidden on purpose.
      const picture = drawn.get(`${data.pictures}/${slot.region ?? data.slots[i]?.region}`);
      if (!picture || slot.alpha < 0.02) return 0;
      // Mirrored slots have a negative scale, hence the absolute values. Unscaled, a picture of 20
      // by 10 at x 40 gives a size of 10 and a reach of 40 + 9 = 49.
      const size = Math.max(picture.w * Math.abs(slot.scaleX), picture.h * Math.abs(slot.scaleY)) / 2;
      return Math.max(Math.abs(slot.x), Math.abs(slot.y)) + size * 0.9;
    }),
  );
  // The floor of 30 also gives a usable size when there is nothing to measure.
  return Math.max(30, ...ends);
}
/**
 * Eleven times make ten equal steps with both ends included: 3 seconds are looked at every 0.3.
 */
const times10 = (seconds: number) => Array.from({ length: 11 }, (_, i) => (i * seconds) / 10);

function shown(slot: SlotPose, picture: Picture): string {
  // The middle of the picture is put on the origin first, so that it turns and scales about its
  // centre.
  const art = move(-picture.w / 2, -picture.h / 2, picture.draw());
  // Padding keeps small numbers valid: 0xff becomes #0000ff.
  const colour = `#${slot.tint.toString(16).padStart(6, '0')}`;
  const degrees = n((slot.rotation * 180) / Math.PI);
  return move(
    slot.x,
    slot.y,
    `<g opacity="${slot.alpha}">${colour === '#ffffff' ? art : tint(colour, art)}</g>`,
    `rotate(${degrees}) scale(${slot.scaleX.toFixed(3)} ${slot.scaleY.toFixed(3)})`,
  );
}

function frame(data: SkeletonData, motion: Motion, time: number): string {
  const { slots, order } = poseAt(data, motion, time);
  // Without an order of its own, a pose is drawn in slot order, the first slot at the back.
  return (order ?? slots.map((_, i) => i))
    .map((i) => {
      const slot = slots[i];
      const picture = slot && drawn.get(`${data.pictures}/${slot.region ?? data.slots[i]?.region}`);
      return slot && picture && slot.alpha > 0 ? shown(slot, picture) : '';
    })
    .join('');
}

mkdirSync('shots', { recursive: true });
const count = Number(frames);
for (const [name, file] of Object.entries(skeletons)) {
  if (!name.includes(path)) continue;
  const data = new SkeletonData(file);
  const motions = [...data.motions].filter(([one]) => one.includes(action));
  // The reach is measured from the root, so twice as much makes a square cell with the root in its
  // middle. All rows share it, and motions can be compared by eye.
  const size =
    2 *
    reachOf(
      data,
      motions.map(([, motion]) => motion),
    );
  const strip = ([title, motion]: (typeof motions)[number], row: number) => {
    const words = `<text x="4" y="${n(row * size + 11)}" font-size="11" font-family="sans-serif">${title}</text>`;
    const place = (i: number, art: string) => move((i + 0.5) * size, (row + 0.5) * size, art);
    // Dividing by one less than the count puts the last frame on the very end: 10 frames of 1.8
    // seconds are 0.2 apart.
    return words + times(count, (i) => place(i, frame(data, motion, (i * motion.seconds) / (count - 1))));
  };
  const art = page(count * size, motions.length * size, motions.map(strip).join(''), background);
  const to = `shots/strip-${name.slice(name.lastIndexOf('/') + 1)}.png`;
  // Drawn at double size but never wider than 2000 pixels: 10 cells of 60 come out 1200 wide.
  await sharp(Buffer.from(art))
    .resize(Math.min(2000, Math.round(count * size * 2)))
    .png()
    .toFile(to);
  console.log(to);
}
