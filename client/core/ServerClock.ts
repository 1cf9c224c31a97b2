import { vlt } from '../framework/vlt';
import { EventName } from './EventName';

/** Milliseconds that two clocks may run apart. */
const TOLERANCE = 2000;

/** The device's time: by the clock that people set, and by one that only counts. */
export const readClocks = () => ({ device: Date.now(), counted: vlt.timer.now() });
type Clocks = ReturnType<typeof readClocks>;

const getShift = (from: Clocks, to = readClocks()) => to.device - from.device - (to.counted - from.counted);

/** The server's time when it last told it, and the device's then. */
let base: (Clocks & { server: number }) | undefined;
/** What the player has to live with while there is no network. */
let accepted = 0;

/**
 * Each answer tells the time; if the clock was set while it was on its way (`askedAt`), the next one has to. Gives
 * whether the time had been wrong until now.
 */
export function updateServerUtcTime(time: string | undefined, askedAt = readClocks()): boolean {
  const server = Date.parse(time ?? '');
  if (Number.isNaN(server)) return false;
  const error = base ? server - getUtcNowTime() : 0;
  const { device, counted } = readClocks();
  base = { server, device, counted: counted + getShift(askedAt) };
  accepted = 0;
  const wasWrong = Math.abs(error) > TOLERANCE;
  if (wasWrong) vlt.event.emit(EventName.SERVER_TIME_CORRECTED);
  return wasWrong;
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
  const now = base ? base.server + getPassed(base) : Date.now();
  return inSeconds ? Math.floor(now / 1000) : now;
}

/** The clock that only counts may sleep, but never runs ahead: less than it the device's shows only when it was set back. */
const getPassed = ({ device, counted }: NonNullable<typeof base>) =>
  Math.max(Date.now() - device, vlt.timer.now() - counted);

export const getUtcNow = () => new Date(getUtcNowTime());

/** By how much the device's clock was set since then, or went on while everything else slept. */
const getError = () => (base ? getShift(base) : 0);

/** The server's time is worked out from the device's clock, which is no longer to be trusted: the server has to tell it. */
export const isClockMoved = () => Math.abs(getError() - accepted) > TOLERANCE;
/** It can't be asked: the device's clock has to do. */
export function acceptClock() {
  accepted = getError();
}
