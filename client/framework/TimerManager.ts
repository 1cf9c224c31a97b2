import { Logger } from './Logger';
import type { Timer } from './Timer';

/** Runs the named timers. A timer that comes late (the app was asleep) fires once, however long it was due. */
export class TimerManager {
  private readonly timers = new Map<string, Timer>();
  private readonly startedAt = new Map<Timer, number>();

  /** `now` gives milliseconds that only ever rise. */
  constructor(readonly now: () => number = () => performance.now()) {}

  /** Registers the timer under its id and starts it. */
  addTimer(timer: Timer) {
    this.removeTimer(timer.id);
    this.timers.set(timer.id, timer);
    this.restartTimer(timer.id);
  }

  /** The registered timer; a fired one too. */
  getTimer(id: string) {
    return this.timers.get(id);
  }

  isRunning(id: string) {
    const timer = this.timers.get(id);
    return timer !== undefined && this.startedAt.has(timer);
  }

  restartTimer(id: string) {
    const timer = this.timers.get(id);
    if (timer) this.startedAt.set(timer, this.now());
  }

  /** The timer stays registered. */
  stopTimer(id: string) {
    const timer = this.timers.get(id);
    if (timer) this.startedAt.delete(timer);
  }

  removeTimer(id: string) {
    this.stopTimer(id);
    this.timers.delete(id);
  }

  /** Called in every frame. */
  update() {
    const now = this.now();
    for (const [timer, startedAt] of [...this.startedAt]) {
      const elapsed = now - startedAt;
      const stillRuns = this.startedAt.get(timer) === startedAt;
      if (stillRuns && elapsed >= timer.durationMilliseconds) this.complete(timer, now, elapsed);
    }
  }

  private complete(timer: Timer, now: number, elapsed: number) {
    if (timer.loop) this.startedAt.set(timer, now - (elapsed % timer.durationMilliseconds || 0));
    else this.startedAt.delete(timer);
    try {
      timer.onComplete?.();
    } catch (error) {
      Logger.e(`timer ${timer.id} failed`, error);
    }
  }
}
