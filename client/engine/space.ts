import type { Container } from 'pixi.js';
import { settleLayouts } from './flex';
import { screen } from './touch';

/** A place on the screen: design pixels from its middle, y up. */
export interface Place {
  x: number;
  y: number;
}

/** Where a node's own point (its middle, if none is given) stands on the screen. */
export function worldPos(node: Container, own: Place = { x: 0, y: 0 }): Place {
  settleLayouts();
  const { x, y } = node.toGlobal({ x: own.x, y: -own.y });
  return { x: x - screen.width / 2, y: screen.height / 2 - y };
}

/** A place of the screen as the node sees it. */
export function localPos(node: Container, place: Place): Place {
  settleLayouts();
  const { x, y } = node.toLocal({ x: place.x + screen.width / 2, y: screen.height / 2 - place.y });
  return { x, y: -y };
}
