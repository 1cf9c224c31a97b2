import { vlt } from '../framework/vlt';
import { EventName } from './EventName';

/** Milliseconds that two clocks may run apart. */
const TOLERANCE = 2000;

/** The device's time: by the clock that people set, and by one that only counts. */
export const readClocks = () => ({ device: Date.now(), counted: vlt.timer.now() });
type Clocks = ReturnType<typeof readClocks>;

/** By how much the first was set since then, or went on while all else slept. */
const getShift = ({ device, counted }: Clocks) => Date.now() - device - (vlt.timer.now() - counted);

/** The server's time when it last told it, and the device's then. `doubt`: its clock was set while the answer was on its way. */
let base: (Clocks & { server: number; doubt: number }) | undefined;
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
  base = { server, ...readClocks(), doubt: getShift(askedAt) };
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
const getPassed = ({ device, counted }: Clocks) => Math.max(Date.now() - device, vlt.timer.now() - counted);

export const getUtcNow = () => new Date(getUtcNowTime());

const getError = () => (base ? getShift(base) + base.doubt : 0);

/** The server's time is worked out from the device's clock, which is no longer to be trusted: the server has to tell it. */
export const isClockMoved = () => Math.abs(getError() - accepted) > TOLERANCE;
/** It can't be asked: the device's clock has to do. */
export function acceptClock() {
  accepted = getError();
}
