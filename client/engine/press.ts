import { Container, updateRenderGroupTransforms } from 'pixi.js';
import { tick } from './clock';
import { Fingers } from './fingers';
import { settleLayouts } from './flex';
import type { Place } from './space';

// Fingers for tests: they touch a scene without a screen.

export function fingersOn(root: Container) {
  settleLayouts();
  const stage = root.parent ?? new Container({ children: [root] });
  stage.enableRenderGroup();
  updateRenderGroupTransforms(stage.renderGroup, true); // places are else as old as the last drawing
  return new Fingers(root);
}

/** A tap at a place of the screen: design pixels from its middle, y up. */
export function press(root: Container, x: number, y: number) {
  const fingers = fingersOn(root);
  fingers.down(1, x, y);
  fingers.up(1, x, y);
}

/** The second tap comes sooner than anybody sees what the first one has changed. */
export function doubleTap(root: Container, x: number, y: number) {
  const fingers = fingersOn(root);
  for (let tap = 0; tap < 2; tap++) {
    fingers.down(1, x, y);
    fingers.up(1, x, y);
  }
}

/** A finger that goes from one place to another in some frames. */
export function drag(root: Container, from: Place, to: Place, frames = 10) {
  const fingers = fingersOn(root);
  fingers.down(1, from.x, from.y);
  for (let i = 1; i <= frames; i++) {
    fingers.move(1, from.x + ((to.x - from.x) * i) / frames, from.y + ((to.y - from.y) * i) / frames);
    tick(1 / 60);
  }
  fingers.up(1, to.x, to.y);
}

/** Two fingers left and right of a place: how far apart they are, from frame to frame. */
export function pinch(root: Container, { x, y }: Place, distances: readonly number[]) {
  const fingers = fingersOn(root);
  const each = (deed: 'down' | 'move' | 'up', distance = 0) => {
    fingers[deed](1, x - distance / 2, y);
    fingers[deed](2, x + distance / 2, y);
  };
  each('down', distances[0]);
  for (const distance of distances) {
    each('move', distance);
    tick(1 / 60);
  }
  each('up', distances.at(-1));
}
