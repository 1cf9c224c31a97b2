// Every skeleton in all that it can do, straight from its sources: what is changed there moves here at once.
import { skeletons } from '../../../content/art/skeletons/all';
import { pictureNames } from '../../engine/assets';
import { box, column, type Piece, row } from '../../engine/box';
import { label } from '../../engine/label';
import { Skeleton } from '../../engine/skeleton';
import { SkeletonData } from '../../engine/skeletonData';
import { button } from '../../framework/look/buttons';
import { middle } from '../../framework/look/shapes';

const CELL = 214;
const GRASS = '#A5D65C';
/**
 * Gives what follows the last slash. Without a slash lastIndexOf is -1, so the slice starts at 0
 * and keeps the whole path.
 */
const nameOf = (path: string) => path.slice(path.lastIndexOf('/') + 1);
/** Figures of the map are small, lights and signs of the pages are not. */
const scaleOf = (path: string) => {
  // The tests run in order and the first match decides, so a path that fits both patterns gets
  // 0.3.
  if (/unveiling/.test(path)) return 0.3;
  if (/milestone|streak|card_build/.test(path)) return 0.6;
  return 2;
};

/** Any clothes that fit together. */
function dress(villager: Skeleton, folder: string, i: number) {
  // Side heads are left out because their names carry an extra part, which would shift the pieces
  // split off below.
  const heads = pictureNames().filter((path) => path.startsWith(`${folder}/head_`) && !path.includes('_side_'));
  // Steps of 29 spread neighbouring actions over the list: with 100 heads, actions 0, 1 and 2 take
  // heads 0, 29 and 58. The name head_a_b_c then gives a, b and c. Without heads the index is NaN,
  // and the empty text keeps split from failing.
  const [, person, skin, suit] = nameOf(heads[(i * 29) % heads.length] ?? '').split('_');
  const look = `${person}_${skin}_${suit}`;
  // A body may be named with the skin or without it. The fuller name is tried first, and the slot
  // gets an empty name if neither picture exists.
  const bodies = [`body_${look}`, `body_${person}_${suit}`];
  // Keys are slots and values are picture names without the folder. Both hands share the left
  // picture, and so do both feet, while the two side heads share one as well.
  const clothes = {
    head: `head_${look}`,
    head_side_left: `head_${person}_side_${skin}_${suit}`,
    head_side_right: `head_${person}_side_${skin}_${suit}`,
    body: bodies.find((one) => pictureNames().includes(`${folder}/${one}`)) ?? '',
    hand_left: `hand_left_${look}`,
    hand_right: `hand_left_${look}`,
    foot_left: `foot_left_${suit}`,
    foot_right: `foot_left_${suit}`,
  };
  for (const [slot, region] of Object.entries(clothes)) villager.changeSlotSkin(slot, region);
}

function moving(path: string, data: SkeletonData, action: string, i: number) {
  const figure = new Skeleton(data);
  // Only paths with /NPC_ are dressed. The index of the action picks the clothes, so one skeleton
  // can show several outfits across its motions.
  if (path.includes('/NPC_')) dress(figure, data.pictures, i);
  figure.uniformScale = scaleOf(path);
  figure.play(action, true);
  const frame = box({ width: CELL, height: CELL, clip: true, back: 'ui/flat-16', backTint: GRASS });
  frame.addChild(figure);
  return column({ width: CELL, gap: 4, ...middle }, frame, label(action, { size: 'note' }));
}

export function figures(): Piece[] {
  // One row that lives as long as the group. Choosing a skeleton swaps its contents and leaves the
  // row in place.
  const stage = row({ flexWrap: 'wrap', gap: 10 });
  const show = (path: string) => {
    const file = skeletons[path];
    // An unknown path, such as the empty one when there are no skeletons, leaves the row as it
    // was.
    if (!file) return;
    for (const old of stage.removeChildren()) old.destroy();
    const data = new SkeletonData(file);
    // One figure for each motion, all reading the same data, so the file is parsed once for each
    // choice.
    stage.add([...data.motions.keys()].map((action, i) => moving(path, data, action, i)));
  };
  const paths = Object.keys(skeletons);
  // Shows the first skeleton straight away, so the row isn't empty until a button is clicked.
  show(paths[0] ?? '');
  const choices = paths.map((path) => button(nameOf(path), 'sand', { small: true }).addClickListener(() => show(path)));
  return [stage, row({ flexWrap: 'wrap', gap: 8 }, ...choices)];
}
