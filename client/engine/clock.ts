/** Time, chance and the order of a frame. All of it can be set, so that every scene runs without a screen too. */

type Step = (dt: number) => void;

/** What happens in a frame, in this order. Layouts settle last, just before drawing. */
export type Phase = 'timers' | 'tweens' | 'update' | 'lateUpdate' | 'layout';

const order: readonly Phase[] = ['timers', 'tweens', 'update', 'lateUpdate', 'layout'];
const steps: Record<Phase, Set<Step>> = {
  timers: new Set(),
  tweens: new Set(),
  update: new Set(),
  lateUpdate: new Set(),
  layout: new Set(),
};

export const clock = {
  /** Milliseconds of the device's clock. */
  now: () => Date.now(),
  random: () => Math.random(),
  /** Frames so far. */
  frame: 0,
};

/** Runs `step` in every frame until the function that is returned is called. */
export function everyFrame(phase: Phase, step: Step): () => void {
  steps[phase].add(step);
  return () => steps[phase].delete(step);
}

/** One frame of `dt` seconds. An error in one step stops no other. */
export function tick(dt: number) {
  clock.frame++;
  for (const phase of order) {
    for (const step of steps[phase]) guarded(() => step(dt));
  }
}

/** Runs many frames at once, as a test or a page that was asleep needs it. */
export function advance(seconds: number, frame = 1 / 60) {
  for (let left = seconds; left > 1e-9; left -= frame) tick(Math.min(left, frame));
}

/** Waits for the next frame; then `run` is called once. */
export function nextFrame(run: () => void): () => void {
  const born = clock.frame;
  const stop = everyFrame('timers', () => {
    if (clock.frame === born) return;
    stop();
    run();
  });
  return stop;
}

/** Runs what may fail; a failure is told and goes no further. */
export function guarded(run: () => void) {
  try {
    run();
  } catch (error) {
    console.error(error);
  }
}

/** The same for many that are called every frame. */
export function guardedAll<One>(all: Iterable<One>, run: (one: One) => void) {
  for (const one of all) {
    try {
      run(one);
    } catch (error) {
      console.error(error);
    }
  }
}
