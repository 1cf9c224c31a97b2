import { type BoxStyle, row } from '../../engine/box';
import { wordsOf } from '../../framework/look/buttons';
import { colours, middle } from '../../framework/look/shapes';

/** Tells on a small dark plate what a picture is. */
export const nameTag = (key: string, style: BoxStyle) =>
  row(
    { height: 40, paddingHorizontal: 14, ...middle, back: 'ui/flat-16', backTint: colours.glass, ...style },
    wordsOf(key, { size: 'note', look: 'title' }),
  );
