import { clock, everyFrame, guarded } from './clock';
import { isHalted } from './halt';

export type Easing = (t: number) => number;

const bounceOut: Easing = (t) => {
  if (t < 1 / 2.75) return 7.5625 * t * t;
  if (t < 2 / 2.75) return 7.5625 * (t - 1.5 / 2.75) ** 2 + 0.75;
  if (t < 2.5 / 2.75) return 7.5625 * (t - 2.25 / 2.75) ** 2 + 0.9375;
  return 7.5625 * (t - 2.625 / 2.75) ** 2 + 0.984375;
};
const OVERSHOOT = 1.70158;

export const easings = {
  linear: (t) => t,
  fade: (t) => t * t * t * (t * (t * 6 - 15) + 10),
  sineIn: (t) => 1 - Math.cos((t * Math.PI) / 2),
  sineOut: (t) => Math.sin((t * Math.PI) / 2),
  sineInOut: (t) => (1 - Math.cos(Math.PI * t)) / 2,
  cubicIn: (t) => t ** 3,
  cubicOut: (t) => 1 - (1 - t) ** 3,
  backIn: (t) => t * t * ((OVERSHOOT + 1) * t - OVERSHOOT),
  backOut: (t) => (t - 1) ** 2 * ((OVERSHOOT + 1) * (t - 1) + OVERSHOOT) + 1,
  bounceOut,
} satisfies Record<string, Easing>;

export type EasingName = keyof typeof easings;

export interface TweenOptions {
  easing?: EasingName | Easing;
  /** Called after each change, with the share of the step that is done. */
  onUpdate?: (share: number) => void;
}

/** The numbers of a thing, by name. */
export type Numbers<Target> = { [Field in keyof Target as Target[Field] extends number ? Field : never]?: number };

/** One part of a tween: takes seconds, gives back what it did not need, or nothing while it still runs. */
interface Part {
  begin(): void;
  step(dt: number): number | undefined;
}

const running = new Set<Tween<object>>();

/**
 * A chain of steps over a node or a plain record:
 * `tween(card).to(0.2, { uniformScale: 1 }, { easing: 'backOut' }).call(done).start()`.
 */
export class Tween<Target extends object> {
  private readonly parts: Part[] = [];
  private at = 0;
  private begun = false;
  private paused = false;

  constructor(readonly target: Target) {}

  to(seconds: number, goal: Numbers<Target>, options: TweenOptions = {}): this {
    return this.change(seconds, options, (name) => Number(goal[name as keyof typeof goal]), Object.keys(goal));
  }

  /** Adds to what is there when the step begins. */
  by(seconds: number, change: Numbers<Target>, options: TweenOptions = {}): this {
    return this.change(
      seconds,
      options,
      (name, from) => from + Number(change[name as keyof typeof change]),
      Object.keys(change),
    );
  }

  set(values: Partial<Target>): this {
    return this.call(() => Object.assign(this.target, values));
  }

  delay(seconds: number): this {
    let left = 0;
    return this.add({
      begin: () => {
        left = seconds;
      },
      step: (dt) => {
        left -= dt;
        return left <= 0 ? -left : undefined;
      },
    });
  }

  call(run: () => void): this {
    return this.add({
      begin: () => {},
      step: (dt) => {
        guarded(run);
        return dt;
      },
    });
  }

  /** Runs whole tweens as one step; the next begins when all are over. */
  parallel(...tweens: Tween<object>[]): this {
    let open: Tween<object>[] = [];
    return this.add({
      begin: () => {
        open = tweens;
        for (const one of tweens) one.rewind();
      },
      step: (dt) => {
        let spare = dt;
        open = open.filter((one) => {
          const left = one.advance(dt);
          if (left !== undefined) spare = Math.min(spare, left);
          return left === undefined;
        });
        return open.length ? undefined : spare;
      },
    });
  }

  /** The steps of another tween, `times` over; without a number for ever. */
  repeat(tween: Tween<object>, times = Number.POSITIVE_INFINITY): this {
    let left = times;
    return this.add({
      begin: () => {
        left = times;
        tween.rewind();
      },
      step: (dt) => {
        let spare: number | undefined = dt;
        while (left > 0) {
          const before: number = spare;
          spare = tween.advance(spare);
          if (spare === undefined) return undefined;
          left--;
          tween.rewind();
          if (spare === before) return left > 0 ? undefined : spare; // a lap without length waits for the next frame
        }
        return spare;
      },
    });
  }

  repeatForever(tween: Tween<object>): this {
    return this.repeat(tween);
  }

  start(): this {
    this.rewind();
    running.add(this);
    return this;
  }

  stop(): this {
    running.delete(this);
    return this;
  }

  pause() {
    this.paused = true;
  }

  resume() {
    this.paused = false;
  }

  get isRunning(): boolean {
    return running.has(this);
  }

  private add(part: Part): this {
    this.parts.push(part);
    return this;
  }

  private change(
    seconds: number,
    { easing = 'linear', onUpdate }: TweenOptions,
    goal: (name: string, from: number) => number,
    names: string[],
  ): this {
    const ease = typeof easing === 'string' ? easings[easing] : easing;
    const record = this.target as Record<string, number>;
    let spans: { name: string; from: number; way: number }[] = [];
    let passed = 0;
    return this.add({
      begin: () => {
        passed = 0;
        spans = names.map((name) => {
          const from = Number(record[name]);
          return { name, from, way: goal(name, from) - from };
        });
      },
      step: (dt) => {
        passed += dt;
        const share = seconds > 0 ? Math.min(1, passed / seconds) : 1;
        const eased = share === 1 ? 1 : ease(share);
        for (const { name, from, way } of spans) record[name] = from + way * eased;
        onUpdate?.(share);
        return share === 1 ? passed - seconds : undefined;
      },
    });
  }

  /** @internal */
  rewind() {
    this.at = 0;
    this.begun = false;
  }

  /** Goes on by `dt` seconds; gives the time left over when the tween has ended. @internal */
  advance(dt: number): number | undefined {
    if (this.paused) return undefined;
    let spare: number | undefined = dt;
    while (this.at < this.parts.length) {
      const part = this.parts[this.at] as Part;
      if (!this.begun) part.begin();
      this.begun = true;
      spare = part.step(spare);
      if (spare === undefined) return undefined;
      this.at++;
      this.begun = false;
    }
    return spare;
  }
}

export const tween = <Target extends object>(target: Target) => new Tween(target);

/** Ends all tweens of a thing, wherever they stand. */
export function stopTweens(target: object) {
  for (const one of running) if (one.target === target) running.delete(one);
}

everyFrame('tweens', (dt) => {
  for (const one of running) {
    const target = one.target as { destroyed?: boolean; parent?: object };
    if (isHalted(target)) continue;
    const over = target.destroyed || one.advance(dt) !== undefined;
    if (over) running.delete(one);
  }
});

/** A promise that the clock of the frames keeps; while `parent` stands still, it waits too. */
export const wait = (seconds: number, parent?: object) =>
  new Promise<void>((resolve) => {
    tween({ born: clock.frame, parent }).delay(seconds).call(resolve).start();
  });
