/** The server's time when it last told it, and the device's at that moment. */
let base: { server: number; device: number } | undefined;

export function updateServerUtcTime(time: string | undefined) {
  const server = Date.parse(time ?? '');
  if (!Number.isNaN(server)) base = { server, device: Date.now() };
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
