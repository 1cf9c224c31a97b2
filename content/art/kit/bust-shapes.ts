// How everything on a bust is modelled: hair, cloth, metal and what the hand holds.
import { tone } from './colour';
import { disc } from './shapes';
import { plump, stroke } from './svg';

export const piece = (d: string, colour: string, rim = 6) =>
  plump(d, colour, { rim, light: 0.24, dark: 0.2, reach: 420 });
export const gem = (x: number, y: number, size: number, colour: string) => piece(disc(x, y, size), colour, 3);
/** Folds of cloth, strands of hair, seams: deeper than what they lie on, or lighter. */
export const folds = (colour: string, d: string, depth = -0.16, width = 5) => stroke(d, tone(colour, depth), width);

/** Hair or a hat, from the back to the front. */
export interface Headdress {
  /** Carried on the back. */
  load?: string;
  /** Behind the head. */
  back?: string;
  /** The same, but it hangs down over the shoulders. */
  fall?: string;
  /** Over the clothes. */
  body?: string;
  /** Around the head. */
  front?: string;
  /** On the forehead only, so that nobody sees it from behind. */
  brow?: string;
}
