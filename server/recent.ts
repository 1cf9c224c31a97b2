/** Whoever plays is heard of every few seconds. */
const KEPT_FOR = 60_000;
const MOST = 10_000;

/**
 * Remembers what was used lately. What nobody has asked for leaves after one to two minutes, or earlier where there is
 * more than the memory should hold.
 */
export class Recent<Value> {
  private used = new Map<string, Value>();
  private idle = new Map<string, Value>();
  private since = performance.now();

  get(key: string): Value | undefined {
    const used = this.used.get(key);
    if (used !== undefined) return used;
    const idle = this.idle.get(key);
    if (idle !== undefined) this.set(key, idle);
    return idle;
  }

  set(key: string, value: Value) {
    if (this.used.size >= MOST || performance.now() - this.since > KEPT_FOR) {
      this.idle = this.used;
      this.used = new Map();
      this.since = performance.now();
    }
    this.used.set(key, value);
  }

  delete(key: string) {
    this.used.delete(key);
    this.idle.delete(key);
  }
}
