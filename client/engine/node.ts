import { Container, type DestroyOptions, extensions } from 'pixi.js';
import { everyFrame, guarded, guardedAll } from './clock';
import type { Flex } from './flex';
import { isHalted } from './halt';
import { screen } from './touch';
import { stopTweens } from './tween';

interface ShortHands {
  /** Design pixels from the middle of the parent; y points up. */
  posX: number;
  posY: number;
  uniformScale: number;
  scaleX: number;
  scaleY: number;
  /** 0 to 255. */
  opacity: number;
  /** Shown and, for nodes, alive. `visible` alone only hides the picture. */
  active: boolean;
  readonly isValid: boolean;
  flex?: Flex;
  /** Told by the layout. */
  resize?(width: number, height: number): void;
}
declare global {
  namespace PixiMixins {
    interface Container extends ShortHands {}
  }
}

const shortHands: Omit<ShortHands, 'flex' | 'resize'> & { zIndex: number } & ThisType<Container> = {
  get posX() {
    return this.x;
  },
  set posX(value) {
    this.x = value;
  },
  get posY() {
    return -this.y;
  },
  set posY(value) {
    this.y = -value;
  },
  get uniformScale() {
    return this.scale.y;
  },
  set uniformScale(value) {
    this.scale.set(value);
  },
  get scaleX() {
    return this.scale.x;
  },
  set scaleX(value) {
    this.scale.x = value;
  },
  get scaleY() {
    return this.scale.y;
  },
  set scaleY(value) {
    this.scale.y = value;
  },
  get opacity() {
    return this.alpha * 255;
  },
  set opacity(value) {
    this.alpha = value / 255;
  },
  get active() {
    return this instanceof Node ? this.isOn : this.visible;
  },
  set active(value) {
    if (this.active === value) return;
    this.visible = value;
    if (this instanceof Node) this.switch(value);
    this.flex?.changed();
  },
  get isValid() {
    return !this.destroyed;
  },
  /** The renderer's own makes each parent sort its children; ours is a plain number. */
  zIndex: 0,
};
extensions.mixin(Container, shortHands);

/** Follows names from parent to child: "board/title". */
export const nodeAt = (from: Container, path: string) =>
  path.split('/').reduce<Container | null>((at, name) => at?.getChildByLabel(name) ?? null, from);

interface Schedule {
  every: number;
  left: number;
  times: number;
}

export type Told = Parameters<Container['emit']>[0];

/**
 * A thing on the stage that has a life: it is enabled while it and everything above it is active,
 * and only then gets its updates and schedules.
 */
export class Node extends Container {
  /** @internal */
  isOn = true;
  private isLive = false;
  private isLoaded = false;
  private schedules?: Map<() => void, Schedule>;

  constructor(name = '') {
    super();
    this.label = name;
  }

  /**
   * Hears by itself that it was added or removed: listeners of its own would make each node heavier. Whatever this and
   * `wake` leave behind in memory parts the nodes there, and a crowd is then drawn a sixth slower.
   */
  override emit(name: Told, ...about: unknown[]) {
    if (name === 'added' && lives(this.parent)) wake(this);
    if (name === 'removed') sleep(this);
    return super.emit(name, ...(about as []));
  }

  /** Once, before it is enabled for the first time. */
  protected onLoad() {}
  protected onEnable() {}
  protected onDisable() {}
  protected onDestroy() {}
  /** Every frame while enabled, with the seconds since the last. Define it only where it is needed. */
  update?(dt: number): void;
  /** After all updates of the frame. */
  lateUpdate?(dt: number): void;

  /** Whether it and everything above it is active. */
  get isEnabled() {
    return this.isLive;
  }

  /** Runs again and again while the node is enabled. The same function again replaces its schedule. */
  schedule(run: () => void, seconds = 0, times = Number.POSITIVE_INFINITY, delay = seconds) {
    this.schedules ??= new Map();
    this.schedules.set(run, { every: seconds, left: delay, times });
    if (this.isLive) scheduled.add(this);
  }

  scheduleOnce(run: () => void, seconds = 0) {
    this.schedule(run, seconds, 1);
  }

  unschedule(run: () => void) {
    this.schedules?.delete(run);
  }

  unscheduleAll() {
    this.schedules?.clear();
  }

  /** Destroys its children too. */
  override destroy(options?: DestroyOptions) {
    if (this.destroyed) return;
    sleep(this);
    stopTweens(this);
    guarded(() => this.onDestroy());
    this.flex?.free();
    super.destroy(options ?? { children: true });
  }

  /** @internal */
  switch(on: boolean) {
    this.isOn = on;
    if (!on) sleep(this);
    else if (this.parent && lives(this.parent)) wake(this);
  }

  /** @internal */
  enable() {
    if (this.isLive) return;
    this.isLive = true;
    if (this.update) updating.add(this);
    if (this.lateUpdate) lateUpdating.add(this);
    if (this.schedules?.size) scheduled.add(this);
    if (!this.isLoaded) {
      this.isLoaded = true;
      guarded(() => this.onLoad());
    }
    guarded(() => this.onEnable());
  }

  /** @internal */
  disable() {
    if (!this.isLive) return;
    this.isLive = false;
    updating.delete(this);
    lateUpdating.delete(this);
    scheduled.delete(this);
    guarded(() => this.onDisable());
  }

  /** @internal */
  runSchedules(dt: number) {
    for (const [run, plan] of this.schedules ?? []) {
      plan.left -= dt;
      if (plan.left > 0) continue;
      plan.left = plan.left + plan.every > 0 ? plan.left + plan.every : plan.every; // late: once, not several times
      if (--plan.times <= 0) this.schedules?.delete(run);
      guarded(run);
    }
    if (!this.schedules?.size) scheduled.delete(this);
  }
}

const updating = new Set<Node>();
const lateUpdating = new Set<Node>();
const scheduled = new Set<Node>();
everyFrame('timers', (dt) => {
  for (const node of scheduled) if (!isHalted(node)) node.runSchedules(dt);
});
everyFrame('update', (dt) => {
  guardedAll(updating, (node) => isHalted(node) || node.update?.(dt));
});
everyFrame('lateUpdate', (dt) => {
  guardedAll(lateUpdating, (node) => node.lateUpdate?.(dt));
});

/** The top of everything that lives, in the middle of the screen. */
export class Root extends Node {
  constructor(name = 'root') {
    super(name);
    this.position.set(screen.width / 2, screen.height / 2);
    this.enable();
  }
}

function lives(one: Container | null): boolean {
  if (!one) return false;
  return one instanceof Node ? one.isEnabled : one.visible && lives(one.parent);
}

/** One that leaves meanwhile makes room for the next. */
function eachChild({ children }: Container, run: (child: Container) => void) {
  for (let i = 0; i < children.length; ) {
    const child = children[i];
    if (child) run(child);
    if (children[i] === child) i++;
  }
}

function wake(one: Container) {
  if (one instanceof Node) {
    if (!one.isOn) return;
    one.enable();
  }
  eachChild(one, wake);
}

function sleep(one: Container) {
  if (one.destroyed) return;
  eachChild(one, sleep);
  if (one instanceof Node) one.disable();
}
