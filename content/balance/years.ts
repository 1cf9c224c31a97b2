/**
 * Plays a year or more and checks that it stays worth it: lands, rewards and the book. Takes some minutes, and ends with
 * 1 when an aim is missed:
 *   npx tsx content/balance/years.ts [years]
 */
import type { IMember } from '../../rules/member';
import { clone } from '../../rules/merge';
import type { Edition } from '../tables/read';
import { check } from './aims';
import { getYearsToLastCard } from './book';
import type { Diary } from './diary';
import { live } from './life';

const QUARTER = 91;
const years = Number(process.argv[2] ?? 1);

/**
 * What is owned for its own sake, or is spent where the simulated player doesn't go. Card dust is left over from taking
 * cards apart: whoever has all the cards that he wants has no use for more of it, and gives nothing for it either. So are
 * golden cores where people focus, as no celebrity asks for them there.
 */
const LASTING = ['currency 3', 'currency 4', 'currency 6'];
const LASTING_IN_FOCUS = [...LASTING, 'buildingCore 13002'];

async function play(edition: Edition) {
  const quarters: IMember[] = [];
  let day = 0;
  const { diary } = await live({
    ...{ edition, taste: 'thoughtful', days: 4 * QUARTER * years },
    tell({ player }) {
      if (day++ % QUARTER === 0) quarters.push(clone(player.member));
    },
  });
  const [before, now] = quarters.slice(-2);
  if (!before || !now) throw new Error('a year has four quarters');
  console.log(`\n${edition}: ${diary.stays.length} lands`);

  const { visits } = diary;
  const dull = visits.filter(({ news }) => !news).length;
  check('something new at every visit, but for one in a hundred', dull <= visits.length / 100, dull);
  const [early, late] = [getStay(diary, 1), getStay(diary, 4 * years - 1)];
  const days = `${early.toFixed(1)} and ${late.toFixed(1)} days`;
  check('a late land takes no longer than one of the second quarter, but for some hours', late <= early + 0.5, days);
  const useless = getUseless(before, now, edition === 'focus' ? LASTING_IN_FOCUS : LASTING);
  check('at least half of what is earned is spent', !useless.length, useless.join(', ') || 'of everything');
  const left = getYearsToLastCard(before, now, edition);
  check('the last card within five years', years + left <= 5, `${(years + left).toFixed(1)} years`);
}

/** Mean days of the lands that were left in a quarter. */
function getStay({ stays }: Diary, quarter: number) {
  let end = 0;
  const lengths = stays.flatMap(({ days }) => {
    end += days;
    return Math.floor(end / QUARTER) === quarter ? days : [];
  });
  return lengths.reduce((sum, length) => sum + length, 0) / lengths.length;
}

function getUseless(before: IMember, now: IMember, lasting: readonly string[]) {
  const kinds = ['currency', 'buildingCore', 'wonderPiece', 'celebrityEmblem'] as const;
  return kinds.flatMap((kind) =>
    Object.entries(now[kind]).flatMap(([id, { gained, lost }]) => {
      const old = before[kind][id] ?? { gained: 0, lost: 0 };
      const isSpent = 2 * (lost - old.lost) >= gained - old.gained;
      return isSpent || lasting.includes(`${kind} ${id}`) ? [] : `${kind} ${id}`;
    }),
  );
}

for (const edition of ['game', 'focus'] as const) await play(edition);
