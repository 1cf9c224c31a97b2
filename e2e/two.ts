/** Lives with two devices, every third with two tabs: `npx tsx e2e/two.ts game|focus [first life] [last life]`. */
import type { Edition } from '../content/tables/read';
import { compileApp } from './weather/device';
import { liveWithTwo } from './weather/two';

const [edition = 'game', first = '1', last = first] = process.argv.slice(2);
const app = await compileApp();
let faults = 0;
for (let life = Number(first); life <= Number(last); life++) {
  try {
    await liveWithTwo(app, edition as Edition, life);
  } catch (error) {
    faults++;
    const story = error instanceof Error ? error.message : String(error);
    console.log(`life ${life}: ${first === last ? story : story.split('\n', 4).join('\n  ')}`);
  }
}
console.log(`${faults} of ${Number(last) - Number(first) + 1} lives went wrong`);
process.exit(faults ? 1 : 0);
