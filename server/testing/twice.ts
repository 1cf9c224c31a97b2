import { isDeepStrictEqual } from 'node:util';
import type { World } from '../state';
import type { Store, View } from '../store';

/**
 * For tests: runs each turn twice, as it may happen where several servers share a database. A turn that leaves a trace
 * comes to something else the second time.
 */
export class Twice implements Store {
  constructor(private readonly store: Store) {}

  run<Result>(turn: (rows: View) => Result) {
    return this.store.run((rows) => {
      const [first, second] = [attempt(turn, rows), attempt(turn, rows)];
      if (!isDeepStrictEqual(first, second)) throw new Error('A turn has left a trace: it came to something else.');
      if ('error' in second) throw second.error;
      for (const [before, after] of second.saved) rows.save(before, after);
      return second.result;
    });
  }

  now() {
    return this.store.now();
  }

  close() {
    return this.store.close();
  }
}

function attempt<Result>(turn: (rows: View) => Result, rows: View) {
  const saved: [before: World, after: World][] = [];
  const view: View = {
    get: (table, id) => rows.get(table, id),
    follow: (from, to, most) => rows.follow(from, to, most),
    save: (before, after) => void saved.push([before, after]),
  };
  try {
    return { saved, result: turn(view) };
  } catch (error) {
    return { saved, error };
  }
}
