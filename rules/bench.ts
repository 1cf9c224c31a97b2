import { DAY, getTown } from './fixtures';
import { settle } from './settle';

const MEMBERS = 3;
const LANDS = 55;

/** Milliseconds that a campaign of three takes to catch up after thirty days. The best of some runs. */
export function settleBench(runs = 5) {
  const times = Array.from({ length: runs }, () => {
    const town = getTown(MEMBERS, LANDS);
    town.now += 30 * DAY;
    const start = performance.now();
    settle(town);
    return performance.now() - start;
  });
  return Math.min(...times);
}
