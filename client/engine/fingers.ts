import { Container, EventBoundary, extensions, FederatedContainer } from 'pixi.js';
import { guarded } from './clock';
import { DRAG, REACTION, scene, screen, type TouchListener, touchListeners } from './touch';

/** In design pixels, between the two taps of a double tap. */
const TREMBLE = 60;

extensions.mixin(Container, FederatedContainer); // it comes with the renderer only, and scenes run without one too

interface Finger {
  id: number;
  x: number;
  y: number;
  dx: number;
  dy: number;
  travel: number;
  from: { x: number; y: number };
  /** In the order in which they hear it. */
  followers: Set<TouchListener>;
  /** The node that keeps the present event from all others. */
  stopper?: Container;
  isClaimed?: boolean;
  /** Comes for something that has gone: as a tap it means nothing to what stands there now. */
  isLate: boolean;
}

interface Tap {
  x: number;
  y: number;
  endedAt: number;
  /** The innermost node that could hear it. Who taps while he has to wait meets none. */
  met?: Container;
  /** Of the scene, before anybody had heard it. */
  turns: number;
}

/** Brings fingers to the nodes below a root. Finding what lies under a finger is left to the renderer's library. */
export class Fingers {
  private readonly boundary: EventBoundary;
  private readonly fingers = new Map<number, Finger>();
  private lastTap?: Tap;

  constructor(private readonly root: Container) {
    this.boundary = new EventBoundary(root);
  }

  /** `at`: when it really came down, by the page's clock. A busy device hears of it later. */
  down(id: number, x: number, y: number, at = performance.now()) {
    this.cancel(id);
    const isLate = this.hasGone(this.lastTap, x, y, at);
    const finger: Finger = { id, x, y, dx: 0, dy: 0, travel: 0, from: { x, y }, followers: new Set(), isLate };
    this.fingers.set(id, finger);
    for (const listener of listenersAlong(this.pathAt(x, y))) {
      if (finger.isClaimed || isKeptFrom(listener, finger)) continue;
      finger.followers.add(listener);
      this.tell(listener, 'start', finger);
    }
  }

  move(id: number, x: number, y: number) {
    const finger = this.fingers.get(id);
    if (!finger) return;
    follow(finger, x, y);
    for (const listener of finger.followers) if (!isKeptFrom(listener, finger)) this.tell(listener, 'move', finger);
  }

  up(id: number, x: number, y: number) {
    const finger = this.fingers.get(id);
    if (!finger) return;
    this.fingers.delete(id);
    follow(finger, x, y);
    const isTap = finger.travel <= DRAG;
    const isVoid = isTap && finger.isLate;
    const met = this.pathAt(x, y).findLast((node) => touchListeners.has(node));
    const { turns } = scene;
    for (const listener of finger.followers) {
      this.tell(listener, isVoid || isKeptFrom(listener, finger) ? 'cancel' : 'end', finger);
    }
    if (!isVoid) this.lastTap = isTap ? { x, y, met, turns, endedAt: performance.now() } : undefined;
  }

  /** Whoever taps again means what he saw there, not what a page had covered, nor the next level at another price. */
  private hasGone(tap: Tap | undefined, x: number, y: number, at: number) {
    if (!tap || Math.hypot(x - tap.x, y - tap.y) >= TREMBLE) return false;
    const isSeen = at - Math.max(tap.endedAt, scene.turnedAt) > REACTION * 1000;
    const isThere = !tap.met || this.pathAt(tap.x, tap.y).includes(tap.met);
    return !isSeen && (scene.turns !== tap.turns || !isThere);
  }

  /** The system took the finger away. */
  cancel(id: number) {
    const finger = this.fingers.get(id);
    if (!finger) return;
    this.fingers.delete(id);
    for (const listener of finger.followers) this.tell(listener, 'cancel', finger);
  }

  wheel(x: number, y: number, dx: number, dy: number) {
    for (const { handlers } of listenersAlong(this.pathAt(x, y))) if (handlers.wheel?.(dx, dy, { x, y })) return;
  }

  private tell(listener: TouchListener, type: 'start' | 'move' | 'end' | 'cancel', finger: Finger) {
    const { node, handlers } = listener;
    const hear = type === 'cancel' ? (handlers.cancel ?? handlers.end) : handlers[type];
    if (!hear || node.destroyed) return;
    const { id, x, y, dx, dy, travel } = finger;
    guarded(() =>
      hear.call(handlers, {
        id,
        x,
        y,
        dx,
        dy,
        travel,
        stop: () => {
          finger.stopper = node;
        },
        claim: () => this.claim(listener, finger),
        isOver: (other) => this.pathAt(finger.x, finger.y).includes(other),
      }),
    );
  }

  private claim(by: TouchListener, finger: Finger) {
    finger.isClaimed = true;
    for (const listener of finger.followers) {
      if (listener === by) continue;
      finger.followers.delete(listener);
      this.tell(listener, 'cancel', finger);
    }
  }

  /** What lies under a place, from the root to the innermost. */
  pathAt(x: number, y: number) {
    const path: Container[] = [];
    let at: Container | null = this.boundary.hitTest(x + screen.width / 2, screen.height / 2 - y) ?? this.root;
    for (; at; at = at.parent) path.unshift(at);
    return path;
  }
}

function follow(finger: Finger, x: number, y: number) {
  const travel = Math.max(finger.travel, Math.hypot(x - finger.from.x, y - finger.from.y));
  Object.assign(finger, { x, y, dx: x - finger.x, dy: y - finger.y, travel, stopper: undefined });
}

/** What was stopped is still heard by all listeners of the same node. */
const isKeptFrom = ({ node }: TouchListener, { stopper }: Finger) => stopper !== undefined && node !== stopper;

/** Those who capture from the outside in, then the others from the inside out. */
function listenersAlong(path: readonly Container[]) {
  const all = path.map((node) => [...(touchListeners.get(node) ?? [])]);
  return [
    ...all.flat().filter(({ capture }) => capture),
    ...all
      .reverse()
      .flat()
      .filter(({ capture }) => !capture),
  ];
}
