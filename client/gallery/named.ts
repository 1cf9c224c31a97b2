import { column, type Piece, row } from '../engine/box';
import { label } from '../engine/label';
import { colours } from '../framework/look/shapes';

/** A piece with the words that make it. */
export const named = (words: string, ...pieces: Piece[]) =>
  column(
    { gap: 6 },
    label(words, { size: 'note', colour: colours.rate, lines: 2 }),
    row({ gap: 16, flexWrap: 'wrap' }, ...pieces),
  );
