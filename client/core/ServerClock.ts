import { vlt } from '../framework/vlt';
import { EventName } from './EventName';

/** Milliseconds that two clocks may run apart. */
const TOLERANCE = 2000;

/** The server's time when it last told it, and the device's then: by the clock that people set, and by one that only counts. */
let base: { server: number; device: number; counted: number } | undefined;
/** What the player has to live with while there is no network. */
let accepted = 0;

/** Each answer tells the time. */
export function updateServerUtcTime(time: string | undefined) {
  const server = Date.parse(time ?? '');
  if (Number.isNaN(server)) return;
  const error = base ? server - getUtcNowTime() : 0;
  base = { server, device: Date.now(), counted: vlt.timer.now() };
  accepted = 0;
  if (Math.abs(error) > TOLERANCE) vlt.event.emit(EventName.SERVER_TIME_CORRECTED);
}

/**
 * An answer tells the time at which the server wrote it. The device may have slept before it could read it: what was
 * known before is better then, as long as the answer doesn't contradict it. `askedAt` is the device's time.
 */
export function atArrival(time: string | undefined, askedAt: number): string | undefined {
  const written = Date.parse(time ?? '');
  if (!base || Number.isNaN(written)) return time;
  const latest = written + Math.max(0, Date.now() - askedAt);
  return new Date(Math.min(latest, Math.max(written, getUtcNowTime()))).toISOString();
}

/** Now by the server's clock: milliseconds, or whole seconds. */
export function getUtcNowTime(inSeconds = false): number {
  const now = Date.now() + (base ? base.server - base.device : 0);
  return inSeconds ? Math.floor(now / 1000) : now;
}

export const getUtcNow = () => new Date(getUtcNowTime());

/** By how much the device's clock was set since then, or went on while everything else slept. */
const getShift = () => (base ? Date.now() - base.device - (vlt.timer.now() - base.counted) : 0);

/** The server's time is worked out from the device's clock, which is no longer to be trusted: the server has to tell it. */
export const isClockMoved = () => Math.abs(getShift() - accepted) > TOLERANCE;
/** It can't be asked: the device's clock has to do. */
export function acceptClock() {
  accepted = getShift();
}
