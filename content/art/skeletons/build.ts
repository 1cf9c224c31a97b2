// Writes the skeletons beside the pictures that they move: npx tsx content/art/skeletons/build.ts
import { writeJson } from '../../write';
import { skeletons } from './all';

const OUT = 'build/assets';

await Promise.all(Object.entries(skeletons).map(([path, skeleton]) => writeJson(`${OUT}/${path}.json`, skeleton)));
console.log(`${Object.keys(skeletons).length} skeletons`);
