// Signs of other services: the first letter of each, in white. They lie on a field of colour.
import { disc } from '../kit/shapes';
import { fill, stroke } from '../kit/svg';
import { centred, family, series } from '../picture';

const WHITE = '#FFFFFF';
/**
 * Lines to be stroked, not filled, drawn about the middle at 0, 0. The widest is W, which reaches
 * 25 to each side; with half the stroke of 11 that makes 30.5, just within the 32 that a square of
 * 64 allows.
 */
const letters = {
  A: 'M-18 24L0 -24L18 24M-11 9H11',
  D: 'M-15 -24H-3Q20 -22 20 0Q20 22 -3 24H-15Z',
  F: 'M-11 24V-24H15M-11 0H9',
  G: 'M18 -15Q10 -24 -1 -24Q-22 -22 -22 0Q-22 24 0 24Q19 23 19 3H4',
  P: 'M-13 24V-24H2Q17 -23 17 -9Q17 5 2 6H-13',
  Q: `${disc(0, -2, 22)}M7 9L21 25`,
  T: 'M-19 -24H19M0 -24V24',
  W: 'M-25 -22L-13 22L0 -12L13 22L25 -22',
};
const letter = (name: keyof typeof letters) => stroke(letters[name], WHITE, 11);
const speech = () => {
  const bubble = 'M-20 -20H20V8H2L-10 22V8H-20Z';
  return fill(bubble, WHITE) + stroke(bubble, WHITE, 11);
};

/**
 * The order of the list is the order of the logos, so the second D must stay in its own place.
 */
export const servicePictures = family(
  'atlas/setting',
  series(
    'Bg_SetConnectLogo',
    [
      () => letter('F'),
      () => letter('A'),
      () => letter('W'),
      () => letter('G'),
      () => letter('P'),
      () => letter('Q'),
      () => letter('D'),
      speech,
      () => letter('D'),
      () => letter('T'),
    ].map((draw) => centred(64, draw)),
  ),
);
