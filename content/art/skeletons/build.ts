// Writes the skeletons beside the pictures that they move: npx tsx content/art/skeletons/build.ts
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { skeletons } from './all';

const OUT = 'build/assets';

for (const [path, skeleton] of Object.entries(skeletons)) {
  const file = `${OUT}/${path}.json`;
  mkdirSync(dirname(file), { recursive: true });
  writeFileSync(file, JSON.stringify(skeleton));
}
console.log(`${Object.keys(skeletons).length} skeletons`);
