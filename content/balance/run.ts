/**
 * Plays the players against the tables, day by day, and checks the aims: `npx tsx content/balance/run.ts`.
 * Exits with 1 when one is missed.
 */
import { TYPES } from '../tables/buildings';
import { WAYS, type Way } from './choices';
import { DAY } from './figures';
import { firstSession } from './first-session';
import { PLAYERS, play } from './players';
import { average, Village } from './village';

/**
 * Six runs of the casual player, so that an aim about campaigns has to hold for each draw of cards
 * and not for one lucky village. The printed day list and campaign table show the first seed
 * alone, and the ways of building use the first three.
 */
const SEEDS = [1, 2, 3, 4, 5, 6];
/**
 * Keeps about three digits: 1234567 gives 1.23M, 12345 gives 12k and 1234 gives 1230. The inner
 * Number() turns the exponent form that toPrecision yields, such as 1.23e+3, back into plain
 * digits.
 */
function short(value: number) {
  if (value >= 1e6) return `${Number((value / 1e6).toPrecision(3))}M`;
  return value >= 1e4 ? `${Math.round(value / 1e3)}k` : String(Number(value.toPrecision(3)));
}
/** Longest stretch without a new card, level, land or discovery, in days. */
const longestWait = ({ log }: Village) =>
  Math.max(...log.slice(1).map((entry, i) => entry.at - (log[i]?.at ?? 0))) / DAY;

console.log('\nFirst session, by minute');
const first = new Village();
firstSession(first, 20);
/**
 * Log times are in seconds, so an entry at 119 belongs to minute 1. The card gained in the
 * constructor is logged at 0 and thus fills minute 0. Minutes without entries stay as empty lists,
 * which the aim further down relies on.
 */
const minutes = Array.from({ length: 20 }, (_, minute) => first.log.filter(({ at }) => Math.floor(at / 60) === minute));
minutes.forEach((entries, minute) => {
  console.log(String(minute).padStart(2), entries.map(({ kind, what }) => `${kind} ${what}`).join(', '));
});

const casual = SEEDS.map((seed) => play(PLAYERS.casual, { days: 230, seed }));
console.log('\nCasual player, day by day');
for (let day = 0; day < 30; day += 1) {
  const entries = casual[0]?.log.filter(({ at }) => Math.floor(at / DAY) === day) ?? [];
  const count = (kind: string) => entries.filter((entry) => entry.kind === kind).length;
  const counts = ['quest', 'card', 'land', 'build', 'upgrade', 'star'].map((kind) => `${kind} ${count(kind)}`);
  const found = entries.filter(({ kind }) => kind === 'discovery').map(({ what }) => what);
  console.log(String(day).padStart(3), [...counts, ...found].join(', '));
}

console.log('\nCasual player, by campaign');
console.table(
  casual[0]?.history.map((one) => ({
    days: Number(one.days.toFixed(1)),
    'ends on day': Math.round(one.day),
    lands: one.lands,
    cards: one.cards,
    kinds: one.kinds,
    level: Math.round(one.level),
    stars: Number(one.star.toFixed(1)),
    people: Math.round(one.people),
    fill: Number(one.fill.toFixed(2)),
    hall: one.hall,
    development: short(one.total),
    'a day': short(one.perDay),
    wonder: one.wonder,
    'gems a day': Math.round(one.gemsPerDay),
  })),
);

console.log('Days a campaign takes');
const lengths = (village: Village) => village.history.map((one) => one.days.toFixed(1)).join(' ');
for (const [name, habit] of Object.entries(PLAYERS)) console.log(name.padEnd(14), lengths(play(habit)));
console.log('away 20 to 27 ', lengths(play(PLAYERS.casual, { days: 60, away: [20, 27] })));

console.log('\nWays of building, campaigns 4 to 11 of a casual player: days, gems a day, wonder stages');
/**
 * Takes one type out of the mixed way by setting its weight to zero; the other weights stay as
 * they are.
 */
const without = (type: keyof Way): [string, Way] => [`no ${type}`, { ...WAYS.mixed, [type]: 0 }];
/**
 * The last way has the same weights as the mixed one. It differs only by its name, which switches
 * on trainFirst in the loop.
 */
const ways: [string, Way][] = [...Object.entries(WAYS), ...TYPES.map(without), ['trains first', WAYS.mixed]];
for (const [name, way] of ways) {
  // Indexes 3 to 10 of the history are campaigns 4 to 11. The campaigns of three seeds go into one
  // list, so each of them weighs the same in the means.
  const played = SEEDS.slice(0, 3).flatMap((seed) =>
    play(PLAYERS.casual, { days: 105, seed, way, trainFirst: name === 'trains first' }).history.slice(3, 11),
  );
  const means = [played.map((one) => one.days), played.map((one) => one.gemsPerDay), played.map((one) => one.wonder)];
  console.log(name.padEnd(14), ...means.map((list) => average(list).toFixed(1).padStart(5)));
}

console.log('\nAims');
/**
 * Sets the exit code instead of exiting, so that the aims after a missed one are still checked and
 * printed.
 */
function check(aim: string, met: boolean, value = '') {
  if (!met) process.exitCode = 1;
  console.log(met ? 'met   ' : 'MISSED', aim, value);
}
/**
 * `from` and `to` are indexes into the history, `to` being left out: 1, 2 means the second
 * campaign alone, and no `to` means all the rest. The shortest and the longest campaign of all
 * seeds must both lie within the limits.
 */
function campaignsTake(aim: string, least: number, most: number, from: number, to?: number) {
  const taken = casual.flatMap(({ history }) => history.slice(from, to).map((one) => one.days));
  const [low, high] = [Math.min(...taken), Math.max(...taken)];
  check(aim, low >= least && high <= most, `${low.toFixed(1)} to ${high.toFixed(1)}`);
}
// A session without any building counts as a whole day and so misses the aim.
check('first building within 2 minutes', (first.log.find(({ kind }) => kind === 'build')?.at ?? DAY) < 120);
check(
  'something new in each of the first 20 minutes',
  minutes.every((entries) => entries.length > 0),
);
campaignsTake('first campaign in 2 to 4 days', 2, 4, 0, 1);
campaignsTake('second campaign in 4 to 6 days', 4, 6, 1, 2);
campaignsTake('later campaigns in 7 to 12 days', 7, 12, 2);
const waits = casual.map(longestWait);
check('never more than a day without something new', Math.max(...waits) <= 1, Math.max(...waits).toFixed(2));
// The first campaign is left out. Each seed must pass by itself, and a campaign with few requests
// weighs as much as one with many.
check(
  'materials for nine villager requests in ten',
  casual.every(({ history }) => average(history.slice(1).map((one) => one.served)) > 0.9),
);
/**
 * The total of the last campaign that was finished; the one still running is not in the history.
 */
const total = play(PLAYERS.casual, { days: 1000 }).history.at(-1)?.total ?? 0;
check('development below 10^15 after a thousand days', total < 1e15, short(total));
