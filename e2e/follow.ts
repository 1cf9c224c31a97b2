/**
 * Plays a new account by doing only what the guide shows, and tells how far it leads. `strays` mostly taps something else
 * (other things with another `--seed`), `restarts` closes the app after each tap:
 *   npx tsx e2e/follow.ts [game|focus] [strays|restarts] [--from 147] [--until 181/3] [--steps 3000] [--delay 1500] [--window 1440x900]
 * With `--from`, somebody who knows the game edition has played up to this quest, without the app.
 * Time passes as it does for a person, and costs none here. The content must have been built (`npm run content`).
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { Resident } from '../content/balance/resident';
import { TutorialQuestState } from '../rules/member';
import { play } from '../server/testing/play';
import { buildApp } from './app';
import { openBrowser } from './browser';
import { DEVICE, Newcomer } from './newcomer';

const text = { type: 'string' } as const;
const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { from: text, until: text, steps: text, delay: text, window: text, seed: text },
});
const [width, height] = (values.window ?? '375x667').split('x').map(Number);
const known = values.from ? await playUpTo(values.from) : undefined;
const app = await buildApp();
const browser = await openBrowser();
const edition = positionals.includes('focus') ? 'focus' : 'game';
const newcomer = await Newcomer.join(browser, {
  edition,
  app: app.folder,
  delay: Number(values.delay ?? 0),
  width,
  height,
  habit: (['strays', 'restarts'] as const).find((habit) => positionals.includes(habit)),
  seed: values.seed,
  ...known,
});

const born = newcomer.time;
let told = '';
for (let step = 0; step < Number(values.steps ?? 3000); step++) {
  const sight = await newcomer.look();
  const { quest, lands, buildings, tap, page, words = '' } = sight;
  const now = `quest ${quest}, ${lands} lands, ${buildings} buildings, ${tap?.why ?? 'waits'} (${page}) ${words}`;
  if (now !== told) console.log(`${((newcomer.time - born) / 60_000).toFixed(1).padStart(6)} min  ${now}`);
  told = now;
  for (const fault of newcomer.faults.splice(0)) console.log('FAULT', fault);
  if (quest === values.until) break;
  await newcomer.act(sight);
}
await newcomer.leave();
await browser.close();
app.remove();
if (known) rmSync(known.folder, { recursive: true });

async function playUpTo(quest: string) {
  const HOUR = 3_600_000;
  const folder = mkdtempSync(join(tmpdir(), 'newcomer-'));
  const game = play({ folder });
  const player = await game.join(DEVICE);
  const resident = new Resident(game, player);
  const isThere = ({ questId, state } = player.member.tutorialQuest) =>
    questId === quest || state === TutorialQuestState.CLAIMED;
  while (!isThere()) {
    const isBusy = await resident.visit(game.time + 1); // a single deed
    if (!isBusy) game.time += HOUR;
  }
  await game.stop();
  return { folder, time: game.time };
}
