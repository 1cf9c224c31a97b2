const YEAR_DAYS = 365;
const MONTH_DAY_LIST = [31, 28, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31];

/** `rate`: minutes that make a campaign day (`timeConversionRate`). */
export function getCampaignProcessDays(processTime: number, rate: number) {
  return Math.floor(processTime / 60_000 / rate);
}

/** Month and day of month, both from 1; every year has 365 days. */
export function getCampaignDate(days: number): [month: number, day: number] {
  let day = (Math.max(0, days) % YEAR_DAYS) + 1;
  let month = 1;
  for (const length of MONTH_DAY_LIST) {
    if (day <= length) break;
    day -= length;
    month += 1;
  }
  return [month, day];
}
