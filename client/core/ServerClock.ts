/** The server's time when it last told it, and the device's at that moment. */
let base: { server: number; device: number } | undefined;

export function updateServerUtcTime(time: string | undefined) {
  const server = Date.parse(time ?? '');
  if (!Number.isNaN(server)) base = { server, device: Date.now() };
}

/** Now by the server's clock: milliseconds, or whole seconds. */
export function getUtcNowTime(inSeconds = false): number {
  const now = Date.now() + (base ? base.server - base.device : 0);
  return inSeconds ? Math.floor(now / 1000) : now;
}

export const getUtcNow = () => new Date(getUtcNowTime());
