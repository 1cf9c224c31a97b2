/**
 * Measures how fast things are and holds each figure against its goal:
 *   npm run bench [-- name …]
 * Ends with 1 when a figure misses its goal. Ratios are taken side by side in one run, so that busy machines can tell.
 */
import type { Bench } from '../client/engine/bench/bench';
import { settleBench } from '../rules/bench';
import { playerMemory, serverWork } from '../server/bench';
import { browserBenches, firstScreen, focusFrame, scriptSize } from './bench/app';
import { manyCampaigns, refresh } from './bench/campaigns';
import { idleVillage, starts, textures } from './bench/light';

const own: Bench[] = [
  { name: 'server-work', goal: { atMost: 12 }, run: serverWork },
  { name: 'player-memory', goal: { atMost: 200 }, run: playerMemory },
  { name: 'settle', goal: { atMost: 50 }, run: async () => settleBench() },
  { name: 'refresh', goal: { atMost: 2 }, run: refresh },
  { name: 'many-campaigns', goal: { atMost: 1000 }, run: manyCampaigns },
  { name: 'focus-frame', goal: { atMost: 2 }, run: focusFrame },
  { name: 'first-screen', goal: { atMost: 2000 }, run: firstScreen },
  { name: 'script-size', goal: { atMost: 500 }, run: scriptSize },
  { name: 'line-question', goal: { atMost: 0.8 }, run: async () => (await starts()).untilQuestion },
  { name: 'line-village', goal: { atMost: 3.5 }, run: async () => (await starts()).untilVillage },
  { name: 'first-start', goal: { atMost: 6000 }, run: async () => (await starts()).first },
  { name: 'second-start', goal: { atMost: 2000 }, run: async () => (await starts()).second },
  { name: 'textures', goal: { atMost: 120 }, run: async () => (await textures()).village },
  { name: 'textures-after', goal: { atMost: 150 }, run: async () => (await textures()).afterWalk },
  { name: 'idle-village', goal: { atMost: 50 }, run: idleVillage },
];

const wanted = process.argv.slice(2);
const isWanted = ({ name }: { name: string }) => !wanted.length || wanted.includes(name);
let missed = 0;

function tell({ name, goal }: Pick<Bench, 'name' | 'goal'>, value: number) {
  const isMet = value <= goal.atMost;
  if (!isMet) missed++;
  console.log(
    `${name.padEnd(16)} ${value.toPrecision(3).padStart(8)}   at most ${goal.atMost}${isMet ? '' : '   MISSED'}`,
  );
}

for (const bench of own.filter(isWanted)) tell(bench, await bench.run());
await browserBenches(isWanted, tell);
process.exit(missed ? 1 : 0);
