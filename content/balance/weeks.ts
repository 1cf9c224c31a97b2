/**
 * Weeks of one player through the real requests of a game server in memory, told as a diary:
 *   npx tsx content/balance/weeks.ts [days] [seed] [team]
 * At the end it tells what became of all goods and what he has met, and lists requests that were refused. With `team`
 * there are two more, and after three campaigns each they settle a land together.
 */
import { play } from '../../server/play';
import { Ledger } from './ledger';
import { Resident } from './resident';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
/** Hours after the first session at which the player looks in each day. */
const VISITS = [0, 5, 13];
const FIRST_SESSION = HOUR * 0.4;
const TEAM_CLEARS = 3;
const TEAM_LAND = { 1: '102', 2: '201', 4: '401', 5: '502', 6: '602', 7: 2 };

const [days = '14', seed = 'one1', company] = process.argv.slice(2);
const game = play({ seed });
const resident = new Resident(game, await game.join(), console.log);
const friends = company ? [new Resident(game, await game.join()), new Resident(game, await game.join())] : [];
const ledger = new Ledger(resident.player);
const begun = game.time;
for (const one of [resident, ...friends]) await one.visit(game.time + FIRST_SESSION);
resident.note(`first session: ${resident.summary()}`);
for (let day = 0; day < Number(days); day++) {
  for (const hour of VISITS) {
    game.time = Math.max(game.time, begun + day * DAY + hour * HOUR);
    for (const one of [resident, ...friends]) await one.visit();
    ledger.look();
  }
  resident.note(resident.summary());
  if ([resident, ...friends].every(({ player }) => player.member.campaignClearTimes === TEAM_CLEARS)) await meet();
}
console.log(ledger.report());
for (const [refusal, times] of resident.refusals) console.log(`refused: ${refusal}, ${times} times`);
await game.stop();

async function meet() {
  const { campaign, member } = resident.player;
  const isNew = !campaign.type && !member.campaignCoopClearTimes;
  if (!friends.length || !isNew || !(await resident.moveTo(TEAM_LAND))) return;
  for (const friend of friends) await friend.join(resident.player.campaign);
}
