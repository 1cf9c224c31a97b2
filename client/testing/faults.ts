/**
 * A listener that fails keeps no other from hearing, and a node that fails none from living: the app tells of it and
 * goes on. A test ends there.
 */
import { afterEach } from 'vitest';

const faults: unknown[] = [];
const tell = console.error;
console.error = (...words: unknown[]) => {
  faults.push(...words.filter((word) => word instanceof Error));
  tell(...words);
};

afterEach(() => {
  const [cause] = faults.splice(0);
  if (cause) throw new Error('Something has failed unheard. If it should: mock console.error for it.', { cause });
});
