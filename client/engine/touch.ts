import { type Container, Rectangle } from 'pixi.js';
import type { Place } from './space';

export interface Touch {
  id: number;
  /** Design pixels from the middle of the screen, y up. */
  x: number;
  y: number;
  /** Since the last event of this finger. */
  dx: number;
  dy: number;
  /** The farthest that the finger has been from where it came down. */
  travel: number;
  /** Keeps this event from all that would hear it later; with the event that ends the touch goes the tap. */
  stop(): void;
  /** Follows this finger alone from now on: all others hear that their touch is cancelled, and no tap follows. */
  claim(): void;
  /** Whether the finger is over this node now, with nothing in between. */
  isOver(node: Container): boolean;
}

export interface TouchHandlers {
  start?(touch: Touch): void;
  move?(touch: Touch): void;
  end?(touch: Touch): void;
  /** Something else took the finger. Who has no word for it hears `end`. */
  cancel?(touch: Touch): void;
  /** The mouse wheel, in design pixels, and where the mouse is. True ends its way. */
  wheel?(dx: number, dy: number, at: Place): boolean;
}

export interface TouchListener {
  node: Container;
  handlers: TouchHandlers;
  capture: boolean;
}

/** Farther than this a touch is a drag and no tap any more. */
export const DRAG = 20;
/** Seconds: nobody has seen by then what has changed, be it by his last tap or by an answer that he has long waited for. */
export const REACTION = 0.3;
/** What is on the screen has changed under the finger: a button may mean something else. */
export const scene = {
  turns: 0,
  /** By the page's clock. */
  turnedAt: Number.NEGATIVE_INFINITY,
  turn() {
    scene.turns++;
    scene.turnedAt = performance.now();
  },
};

/** The stage tells how large it is; its middle is 0/0. */
export const screen = { width: 750, height: 1334 };

export const touchListeners = new WeakMap<Container, Set<TouchListener>>();

export interface ListenOptions {
  /** Hears the touch before everything that lies inside. */
  capture?: boolean;
}

/**
 * Raw touches of a node and of all that lies inside: a finger that came down on it is followed wherever it goes.
 * The innermost node hears them first. Returns how to end it.
 */
export function onTouch(node: Container, handlers: TouchHandlers, { capture = false }: ListenOptions = {}) {
  const listener = { node, handlers, capture };
  const own = touchListeners.get(node) ?? new Set();
  touchListeners.set(node, own.add(listener));
  node.eventMode = 'static';
  return () => {
    own.delete(listener);
  };
}

/** A tap, unless the finger travelled. Only the innermost of those who listen is tapped. */
export const onTap = (node: Container, tapped: (touch: Touch) => void, isListening = () => true) =>
  onTouch(node, {
    end: (touch) => {
      if (!isListening() || touch.travel > DRAG || !touch.isOver(node)) return;
      touch.stop();
      tapped(touch);
    },
    cancel: () => {},
  });

/**
 * Lets a node take touches in a rectangle around its middle, whatever it draws, and so far `above` it. One that was made
 * deaf stays so.
 */
export function touchArea(node: Container, width: number, height: number, above = 0) {
  if (node.eventMode !== 'none') node.eventMode = 'static';
  node.hitArea = new Rectangle(-width / 2, -height / 2 - above, width, height + above);
}
