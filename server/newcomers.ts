/**
 * An empty login makes an account. So that one stranger can't fill memory and disk, only so many come from one address:
 * a whole school at once, and then one every few minutes.
 */
const AT_ONCE = 300;
const EVERY = 180_000;
/** Programs on this machine, and a proxy that does not tell for whom it asks. */
const OWN = /^(127\.|::1$)/;

export class Newcomers {
  /** When the last one from there would have come, had they come one by one. */
  private readonly due = new Map<string, number>();

  isFull(address: string, now: number) {
    return !OWN.test(address) && (this.due.get(networkOf(address)) ?? 0) > now + (AT_ONCE - 1) * EVERY;
  }

  count(address: string, now: number) {
    const network = networkOf(address);
    const due = Math.max(this.due.get(network) ?? 0, now) + EVERY;
    this.due.set(network, due);
    for (const [one, end] of this.due) if (end <= now) this.due.delete(one);
  }
}

/** Whoever has an address of the new kind has billions of them. */
function networkOf(address: string) {
  const old = address.replace(/^::ffff:/i, '');
  return old.includes(':') ? old.replace(/::.*/, '').split(':', 4).join(':') : old;
}
