/**
 * Plays four weeks through the real requests of a game server in memory and checks what they are to be like, in both
 * editions, for somebody who thinks about his cards and for somebody who doesn't. Exits with 1 when an aim is missed:
 *   npm run balance
 * One of them alone, told day by day, with what became of all goods:
 *   npx tsx content/balance/weeks.ts [game|focus] [thoughtful|careless] [days] [seed]
 */
import { getQuantityValue, middleOf } from '../../rules/amount';
import type { Edition } from '../tables/read';
import { check } from './aims';
import { Ledger } from './ledger';
import { live, type TASTES } from './life';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;
const WEEKS = 4;
type Taste = keyof typeof TASTES;

const [edition, taste = 'thoughtful', days = '28', seed] = process.argv.slice(2);
async function tellOne(edition: Edition, taste: Taste, days: number, seed?: string) {
  let ledger: Ledger | undefined;
  const { diary, resident } = await live({
    ...{ edition, taste, days, seed },
    tell({ player, gems, rate }, { visits, stays }) {
      ledger ??= new Ledger(player);
      ledger.look();
      const { own, member, campaign } = player;
      const built = Object.values(member.building).filter(({ cellId }) => cellId);
      const level = built.reduce((sum, card) => sum + card.level, 0) / built.length;
      const goals = Object.values(campaign.quest).flatMap(({ quests }) => Object.values(quests));
      const words = {
        day: time(visits.at(-1)?.at ?? 0),
        land: stays.length + 1,
        plots: own.landProgress,
        gained: short(own.development.gained),
        purse: short(getQuantityValue(own.development)),
        'a second': short(rate),
        level: level.toFixed(1),
        people: Math.floor(getQuantityValue(own.population)),
        hall: own.camp.level,
        cards: Object.keys(member.building).length,
        gems,
        task: member.tutorialQuest.questId,
        goals: goals.map(({ progress, goal }) => Math.floor((9 * progress) / goal)).join(''),
        news: visits.slice(-5).map(({ news }) => news),
      };
      console.log(
        Object.entries(words)
          .map(([name, value]) => `${name} ${value}`)
          .join(', '),
      );
    },
  });
  console.log(ledger?.report());
  console.log(
    'lands left after',
    diary.stays.map((stay) => `${stay.days.toFixed(1)} days (${stay.plots} plots, ${short(stay.gained)})`).join(', '),
  );
  for (const [refusal, times] of resident.refusals) console.log(`refused: ${refusal}, ${times} times`);
}

async function checkAll() {
  const lives: Record<string, Awaited<ReturnType<typeof live>>> = {};
  for (const edition of ['game', 'focus'] as const) {
    for (const taste of ['thoughtful', 'careless'] as const) {
      lives[`${edition}, ${taste}`] = await live({ edition, taste, days: 7 * WEEKS });
    }
  }
  const met = [...new Set(Object.values(lives).flatMap(({ diary }) => [...diary.firsts.keys()]))];
  console.log('Met for the first time after');
  console.table(
    Object.fromEntries(
      met.map((what) => [
        what,
        Object.fromEntries(Object.entries(lives).map(([name, { diary }]) => [name, time(diary.firsts.get(what))])),
      ]),
    ),
  );
  for (const [name, { diary, quiet }] of Object.entries(lives)) {
    const { visits, stays } = diary;
    console.log(`\n${name}: ${stays.map((stay) => stay.days.toFixed(1)).join(', ')} days in a land`);
    const later = visits.slice(1);
    const posthouse = diary.firsts.get('a greater posthouse');
    const week = (n: number) => visits.filter(({ at }) => Math.floor(at / DAY / 7) === n).map(({ news }) => news);
    const [first = 0, ...others] = stays.map((stay) => stay.days);
    check('hardly three minutes without something new in the first session', quiet <= 2, `${quiet} times`);
    const dull = later.filter(({ news }) => !news).map(({ at }) => time(at));
    check('something new at every visit, but for two', dull.length <= 2, dull.join(', ') || 'none');
    check('the first land within a day', stays.length > 0 && first <= 1, `${first.toFixed(2)} days`);
    check(
      'a new land every week',
      others.every((length) => length <= 7),
      Math.max(...others).toFixed(1),
    );
    check('a greater posthouse within two weeks', posthouse !== undefined && posthouse <= 14 * DAY, time(posthouse));
    check(
      'the fourth week as lively as the second',
      middleOf(week(3)) >= 0.7 * middleOf(week(1)),
      `${middleOf(week(3))} to ${middleOf(week(1))} a visit`,
    );
    check(
      'no plot waits for a card',
      count(later, ({ emptyPlots }) => emptyPlots > 0) <= later.length / 20,
      count(later, ({ emptyPlots }) => emptyPlots > 0),
    );
    check(
      'no full purse without a purpose',
      count(later, ({ isPurseIdle }) => isPurseIdle) <= later.length / 20,
      count(later, ({ isPurseIdle }) => isPurseIdle),
    );
  }
  for (const edition of ['game', 'focus']) {
    const landsOf = (taste: Taste) => lives[`${edition}, ${taste}`]?.diary.stays.length ?? 0;
    const [more, fewer] = [landsOf('thoughtful'), landsOf('careless')];
    check(
      `${edition}: who thinks gets further, and who doesn’t gets on`,
      more > fewer && 2 * fewer >= more,
      `${more} lands to ${fewer}`,
    );
  }
}

const count = <One>(list: readonly One[], test: (one: One) => boolean) => list.filter(test).length;
function time(at?: number) {
  if (at === undefined) return '';
  return at < 60 * MINUTE
    ? `${Math.round(at / MINUTE)} min`
    : at < DAY
      ? `${Math.round(at / MINUTE / 60)} h`
      : `${(at / DAY).toFixed(1)} days`;
}
const short = (value: number) => (value < 1000 ? value.toPrecision(3) : value.toExponential(1));

if (edition) await tellOne(edition as Edition, taste as Taste, Number(days), seed);
else await checkAll();
