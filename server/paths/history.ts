import Type from 'typebox';
import { getDay, getMonth } from '../history';
import { ask } from '../path';
import { fail } from '../refusal';

const Day = Type.String({ pattern: '^\\d{4}-\\d{2}-\\d{2}$' });
const Month = Type.String({ pattern: '^\\d{4}-(0[1-9]|1[0-2])$' });
const Year = Type.String({ pattern: '^\\d{4}$' });

const isDay = (date: string) => {
  const time = Date.parse(date);
  return !Number.isNaN(time) && new Date(time).toISOString().startsWith(date);
};
const MONTHS = Array.from({ length: 12 }, (_, i) => String(i + 1).padStart(2, '0'));

/** Days and months without focus are left out. */
export const history = {
  '/historyDay/getMultiple': ask({ dates: Type.Array(Day, { maxItems: 31 }) }, (state, { dates }) => {
    if (!dates.every(isDay)) fail('invalidRequest');
    return { historyDays: dates.flatMap((date) => getDay(state, date) ?? []) };
  }),

  '/historyMonth/get': ask({ date: Month }, (state, { date }) => {
    const historyMonth = getMonth(state, date);
    return historyMonth && { historyMonth };
  }),

  '/historyMonth/getMultipleByYear': ask({ date: Year }, (state, { date }) => ({
    historyMonths: MONTHS.flatMap((month) => getMonth(state, `${date}-${month}`) ?? []),
  })),

  '/historyLifetime/get': ask({}, ({ account }) => ({
    historyLifetime: account.lifetime ?? { totalActivityDays: 0, focusStreakDaysMax: 0 },
  })),
};
