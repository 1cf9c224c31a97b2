import { constants, PerformanceObserver } from 'node:perf_hooks';
import { getHeapStatistics } from 'node:v8';
import { fieldsOf } from './differences';

/** Whoever plays is heard of every few seconds. */
const KEPT_FOR = 60_000;
/** So much of the memory that the process may take can be in use after the collector's work. */
const ROOM = getHeapStatistics().heap_size_limit / 2;

/** How often there was less room than that. */
let shortages = 0;
const collector = new PerformanceObserver((list) => {
  if (list.getEntries().some(isThorough) && process.memoryUsage().heapUsed > ROOM) shortages += 1;
});
collector.observe({ entryTypes: ['gc'] });

/** Remembers what was used lately. What nobody has asked for leaves after one to two minutes, or when room is short. */
export class Recent<Value> {
  private used = new Map<string, Value>();
  private idle = new Map<string, Value>();
  private since = performance.now();
  private shortages = shortages;

  get(key: string): Value | undefined {
    const used = this.used.get(key);
    if (used !== undefined) return used;
    const idle = this.idle.get(key);
    if (idle !== undefined) this.set(key, idle);
    return idle;
  }

  set(key: string, value: Value) {
    if (this.shortages !== shortages || performance.now() - this.since > KEPT_FOR) {
      this.idle = this.used;
      this.used = new Map();
      this.since = performance.now();
      this.shortages = shortages;
    }
    this.used.set(key, value);
  }

  delete(key: string) {
    this.used.delete(key);
    this.idle.delete(key);
  }
}

const isThorough = (collection: object) =>
  fieldsOf(Reflect.get(collection, 'detail')).kind === constants.NODE_PERFORMANCE_GC_MAJOR;
