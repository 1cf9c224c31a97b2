/*
 * Lists the pictures under icon/ and ui/ with their names, drawing icons as plain pictures and the
 * others as panels. The names come from the picture index, which has to be loaded before the group
 * is built.
 */
import { pictureNames, pictureSize } from '../../engine/assets';
import { column, type Piece, row } from '../../engine/box';
import { label } from '../../engine/label';
import { Panel, picture } from '../../engine/picture';
import { middle } from '../../framework/look/shapes';
import { named } from '../named';

const CELL = 150;

function shown(path: string) {
  // A picture without a known size counts as 0 by 0 instead of failing.
  const { width = 0, height = 0 } = pictureSize(path) ?? {};
  // Width and height are capped separately and never enlarged: 300 by 60 becomes 130 by 60.
  const size = { width: Math.min(CELL - 20, width), height: Math.min(100, height) };
  const piece = path.startsWith('icon/') ? picture(path, size) : new Panel(path, size);
  return column(
    { width: CELL, height: 150, ...middle, gap: 6 },
    piece,
    label(path.slice(path.indexOf('/') + 1), { size: 18, align: 'center' }),
  );
}

/**
 * The slash in the test keeps a folder whose name merely begins the same way from matching.
 */
const folder = (name: string) => pictureNames().filter((path) => path.startsWith(`${name}/`));

export const pictures = (): Piece[] => [
  named("picture('icon/flame', { width: 56, height: 56 })"),
  row({ flexWrap: 'wrap' }, folder('icon').map(shown)),
  named("new Panel('ui/board'), or box({ back: 'ui/board' })"),
  row({ flexWrap: 'wrap' }, folder('ui').map(shown)),
];
