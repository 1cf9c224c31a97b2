/** What holds when the weather has cleared: add a line. Each tells what is wrong. */
import { sum } from '../../rules/amount';
import { getPlots } from './deeds';
import { MINUTE, type News, type Owner, SECOND } from './owner';

/** Seconds by which somebody who looks now and then errs about a session. */
const CLOCK_ERROR = 15;
/** A quiet app asks every 8 s; each deed asks once or twice, and the app again. */
const MOST_A_MINUTE = 40;

/** Minutes. Who was away for longer isn't told the minutes. */
const DAY = 1440;

/** Nobody is told of a land that he has left. */
const OF_ONE_LAND: ReadonlySet<News['of']> = new Set(['goal', 'age']);

type Days = ReadonlyMap<string, number>;

export const promises: Record<string, (owner: Owner) => Promise<string | undefined>> = {
  // First, as another promise opens the app anew, and its map with it.
  'the map shows the land as it is': (owner) =>
    lasting(owner, async () => {
      const { vlt, PageID } = owner.device.inside.quillmoor;
      const map = vlt.ui.getPage(PageID.CampaignPage);
      const shownAs = (id: string) => Reflect.get(map?.getCampaignCell(id) ?? {}, 'curState');
      const old = getPlots(owner).filter(({ id, state, fog }) => !fog && shownAs(id) !== state);
      return old.map(({ id, state }) => `${id} is ${state}, shown as ${shownAs(id)}`).join('\n');
    }),
  'client and server agree': (owner) =>
    lasting(owner, async () => {
      const { account, campaign } = await owner.getRecords();
      const records = JSON.stringify({ member: account.member, campaign });
      return owner.device.inside.strings.findDifferences(records).slice(0, 9).join('\n');
    }),
  'the app knows what time it is': async ({ device, game }) => {
    const error = device.inside.quillmoor.GameContext.getUtcNowTime() - game.time;
    return Math.abs(error) > 1.5 * SECOND ? `${error / SECOND} s off` : undefined;
  },
  'what was put away does not come back, and what is owed is told': async (owner) => {
    const known = owner.pages.length;
    owner.close();
    await owner.open();
    await owner.comeHome();
    const pages = owner.pages.slice(known).filter((page) => page !== 'TrainingPlanStreakView'); // waits for a start
    const again = pages.map((page) => `${page} comes back`);
    return [...again, ...(await findUntold(owner)), ...owner.owed.lost].join('\n');
  },
  'each focused minute stands in the records once': async (owner) => {
    const { spans, hasTravelled } = owner.focused;
    const inAll = (days: Days): Days => new Map([['all days', sum([...days.values()])]]);
    const both: Days[] = [owner.focused.getDays(), await owner.getFocusDays()];
    const [focused, recorded] = (hasTravelled ? both.map(inAll) : both) as [Days, Days];
    const days = new Set([...focused.keys(), ...recorded.keys()]);
    const errorOf = (day: string) => Math.abs((focused.get(day) ?? 0) - (recorded.get(day) ?? 0));
    const wrong = [...days].filter((day) => errorOf(day) > CLOCK_ERROR * spans.length);
    return wrong.map((day) => `${day}: ${recorded.get(day)} s in place of ${focused.get(day)}`).join('\n');
  },
  'the app asks no more than it should': async (owner) => {
    await owner.pass(MINUTE / 2, SECOND);
    const { posts } = owner.device;
    const flood = posts.findIndex(
      ({ at }, i) => (posts[i + MOST_A_MINUTE]?.at ?? Number.POSITIVE_INFINITY) - at < MINUTE,
    );
    const asked = posts.slice(flood, flood + MOST_A_MINUTE).map(({ path }) => path);
    return flood < 0 ? undefined : `more than ${MOST_A_MINUTE} requests in a minute: ${asked}`;
  },
  'the app complains of nothing': async ({ device }) => device.errors.splice(0).join('\n'),
};

/** Something may just be changing: only what is wrong after each of three answers is a fault. */
async function lasting(owner: Owner, look: () => Promise<string>) {
  let fault = '';
  for (let refresh = 0; refresh < 3; refresh++) {
    await untilRefreshed(owner);
    fault = await look();
    if (!fault) break;
  }
  return fault;
}

/** What he is owed is told by each device once at most, and by one at least. */
async function findUntold(owner: Owner): Promise<string[]> {
  const { account, campaign } = await owner.getRecords();
  const toldBy = (of: News['of']) =>
    owner.devices.map(({ name }) => {
      const news = owner.news.filter((one) => one.of === of && one.by === name);
      return news.filter(({ land }) => land === campaign._id || !OF_ONE_LAND.has(of)).map(({ what }) => what);
    });
  const away = owner.absences.map(({ from, to }) => (to - from) / MINUTE).filter((minutes) => minutes > 1);
  const days = toldBy('absence')
    .flat()
    .filter((minutes) => Number(minutes) >= DAY);
  const rounding = 2 * away.length + 60 * days.length + owner.unheard / MINUTE;
  const { goal, age, present } = owner.owed.getNews(campaign);
  const faults = [
    compare('absence', owner.edition === 'game' ? sum(away) : 0, rounding),
    compare('present', present),
    compare('goal', goal),
    compare('age', age),
  ];
  const weeks = account.member.trainingPlan?.streakWeek ?? 0;
  const streaks = toldBy('streak');
  if (!streaks.some((told) => (told.at(-1) ?? 0) === weeks)) faults.push([`nobody tells of ${weeks} weeks in a row`]);
  const isTwiceTold = streaks.some((told) => told.some((one, i) => one === told[i - 1]));
  if (isTwiceTold) faults.push([`a device tells twice of weeks in a row: ${streaks.join(' and ')}`]);
  const { purchases } = owner.owed;
  const delivered = sum(Object.values(account.member.purchase));
  if (delivered !== purchases) faults.push([`he has paid ${purchases} times, ${delivered} came`]);
  return faults.flat();

  function compare(of: News['of'], value: number, slack = 0) {
    const told = toldBy(of).map((all) => sum(all.map((what) => (typeof what === 'number' ? what : 1))));
    const isRight = Math.max(...told) <= value + slack && sum(told) >= value - slack;
    return isRight ? [] : [`${of}: ${value} owed, told ${told.join(' and ')}`];
  }
}

/** What the client earns by itself from then on is as much as the server will say, but sooner. */
async function untilRefreshed(owner: Owner) {
  const { device } = owner;
  for (let tries = 0; tries < 5; tries++) {
    await owner.comeHome(1); // offers hold the questions up
    const asked = device.posts.length;
    for (let second = 0; second < 12 && !device.posts[asked]; second++) await device.pass(SECOND, SECOND);
    await device.pass(device.delay); // to the moment
    if (device.posts[asked]?.isAnswered) return;
  }
  throw new Error('the app asks for nothing');
}
