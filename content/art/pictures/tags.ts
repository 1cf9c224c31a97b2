// Signs of the focus tags, one for each colour that a tag can have.
import { tone } from '../kit/colour';
import { disc, piece, poly } from '../kit/shapes';
import { oval } from '../kit/svg';
import { centred, family, series } from '../picture';

/** In the order in which players see them. */
const COLOURS =
  '#FACD8C #F9C94C #F7A25A #ED6676 #B0E973 #6CA47D #51ACAC #39818C #50C6E3 #5592D0 #8585D9 #5C6BD0 #C8C6E7 #7B6A79 #CF67BE'.split(
    ' ',
  );

const label = (colour: string) =>
  piece(poly(8, [-27, -20], [8, -20], [29, 0], [8, 20], [-27, 20]), colour, 5) + oval(9, 0, 5, 5, tone(colour, 0.7));
const inEach = (draw: (colour: string) => string, size: number) =>
  COLOURS.map((colour) => centred(size, () => draw(colour)));
const dots = series(
  'TipsColor',
  inEach((colour) => piece(disc(0, 0, 15), colour, 3), 36),
);

export const tagPictures = [
  ...family('atlas/focus', { ...series('Tag_Focus', inEach(label, 64)), ...dots }),
  ...family('atlas/record', dots),
];
