// Measures that all wonders share.

import { move } from './svg';
import { RISE } from './view';
/** A square block around the middle of the site: half its width, its floor and its height. */
export const square = (half: number, z: number, h: number) => ({ x: -half, y: -half, z, w: half * 2, d: half * 2, h });
/** Lifts art by a height of the model. */
export const raised = (z: number, art: string) => move(0, -z * RISE, art);
