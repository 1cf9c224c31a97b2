/**
 * Lets somebody live with the app in bad weather, many times over, and tells what went wrong in which life. A single one
 * tells all that happened: `npx tsx e2e/weather.ts game|focus [first life] [last life]` (after `npm run content`).
 */
import type { Edition } from '../content/tables/read';
import { compileApp } from './weather/device';
import { live } from './weather/life';

const [edition = 'game', first = '1', last = first] = process.argv.slice(2);
const app = await compileApp();
let faults = 0;
for (let life = Number(first); life <= Number(last); life++) {
  try {
    await live(app, edition as Edition, life);
  } catch (error) {
    faults++;
    const story = error instanceof Error ? error.message : String(error);
    console.log(`life ${life}: ${first === last ? story : story.split('\n', 3).join('\n  ')}`);
  }
}
console.log(`${faults} of ${Number(last) - Number(first) + 1} lives went wrong`);
process.exit(faults ? 1 : 0);
