import { type BoxStyle, box, column, type Piece, row } from '../../engine/box';
import { wordsOf } from './buttons';
import { GAP, MARGIN, middle, rest } from './shapes';
import { sign } from './signs';

type Pieces = (Piece | Piece[])[];

/** Lists lie on a sunk field. */
export const section = (style: BoxStyle = {}, ...pieces: Pieces) =>
  column({ flexShrink: 1, padding: GAP, gap: GAP, back: 'ui/inset', ...style }, ...pieces);
/** Single things stand on a raised one. */
export const raisedField = (style: BoxStyle = {}, ...pieces: Pieces) =>
  column({ padding: GAP, gap: GAP, back: 'ui/inset-raised', ...style }, ...pieces);

/** One of a list: picture, name and a line about it; what can be done stands at its right end. */
export const cell = (picture: Piece, title: Piece, note: Piece, ...end: Pieces) =>
  row(
    { minHeight: 120, padding: 12, paddingRight: GAP, gap: GAP, back: 'ui/inset-raised' },
    picture,
    column({ ...rest, gap: 2 }, title, note),
    ...end,
  );

/** A picture, a sentence and, if there is one, the way to fill the place. */
export const empty = (icon: string, words: string, then?: Piece) =>
  column(
    { flexGrow: 1, gap: GAP, padding: MARGIN, ...middle },
    sign(icon, 150),
    wordsOf(words, { lines: 3, align: 'center' }),
    then,
  );

export const grid = (...things: Pieces) => row({ flexWrap: 'wrap', gap: 14, alignItems: 'flex-start' }, ...things);
/** A dark strip over the map and over pictures. */
export const strip = (style: BoxStyle = {}, ...pieces: Pieces) =>
  box({ alignItems: 'center', gap: 8, padding: 10, back: 'ui/glass', ...style }, ...pieces);
