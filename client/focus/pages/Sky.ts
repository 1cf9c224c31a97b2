import { Box, type BoxStyle, column, type Piece } from '../../engine/box';
import { wordsOf } from '../../framework/look/buttons';
import { Ribbon } from '../../framework/look/frames';
import { MARGIN, notch, PHONE, type Rank } from '../../framework/look/shapes';
import { onScreen } from '../scene/Landscape';

type Pieces = (Piece | Piece[])[];
const whole = { left: 0, right: 0, top: 0, bottom: 0 } satisfies BoxStyle;

/** Under the moon and above the peaks of the scene: here hangs the time, on every screen and every phone. */
export class Sky extends Box {
  constructor(...pieces: Pieces) {
    super({ ...whole, paddingHorizontal: 50, alignItems: 'center', gap: 8 }, ...pieces);
  }

  protected override onResize() {
    this.setStyle({ paddingTop: onScreen(382) });
  }
}

/** The foot of the scene, for what the thumb does. */
export const meadow = (...pieces: Pieces) =>
  column(
    { ...whole, justifyContent: 'flex-end', alignItems: 'center' },
    column({ width: PHONE, paddingHorizontal: MARGIN, paddingBottom: 40 + notch.foot, gap: 16 }, ...pieces),
  );

export const murmur = (words = '') =>
  wordsOf(words, { look: 'title', lines: 3, align: 'center', maxWidth: PHONE - 100 });

/** A ribbon in the sky, to be read from across the room. */
export function headline(words: string, rank: Rank) {
  const ribbon = new Ribbon(words, rank);
  return column({ height: 92, alignSelf: 'stretch', marginTop: 38 }, ribbon);
}
