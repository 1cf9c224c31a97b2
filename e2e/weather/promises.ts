/** What holds when the weather has cleared: add a line. Each tells what is wrong. */
import { sum } from '../../rules/amount';
import { isQuestGroupClear } from '../../rules/quest';
import { getPlots } from './deeds';
import { MINUTE, type Owner, SECOND } from './owner';

/** Seconds by which somebody who looks now and then errs about a session. */
const CLOCK_ERROR = 15;
/** A quiet app asks every 8 s; each deed asks once or twice, and the app again. */
const MOST_A_MINUTE = 40;

/** Minutes. Who was away for longer isn't told the minutes. */
const DAY = 1440;

type Days = ReadonlyMap<string, number>;

export const promises: Record<string, (owner: Owner) => Promise<string | undefined>> = {
  'client and server agree': async (owner) => {
    let differences: string[] = [];
    for (let refresh = 0; refresh < 3; refresh++) {
      await untilRefreshed(owner);
      const { account, campaign } = await owner.getRecords();
      differences = owner.device.inside.strings.findDifferences(JSON.stringify({ member: account.member, campaign }));
      if (!differences.length) return;
    }
    return differences.slice(0, 9).join('\n');
  },
  'the app knows what time it is': async ({ device, game }) => {
    const error = device.inside.quillmoor.GameContext.getUtcNowTime() - game.time;
    return Math.abs(error) > 1.5 * SECOND ? `${error / SECOND} s off` : undefined;
  },
  'he is told of everything once': async (owner) => {
    const told = (of: string) => owner.news.filter((news) => news.of === of).map(({ what }) => what);
    const minutesOf = (of: string) => sum(told(of).map(Number));
    const away = owner.absences.map(({ from, to }) => (to - from) / MINUTE).filter((minutes) => minutes > 1);
    const rounding = 2 * away.length + 60 * told('absence').filter((minutes) => Number(minutes) >= DAY).length;
    const isAbsenceTold = owner.edition === 'focus' || Math.abs(sum(away) - minutesOf('absence')) <= rounding;
    const { campaign } = await owner.getRecords();
    const goals = Object.values(campaign.quest).filter(isQuestGroupClear).length - owner.goalsAtFirst;
    const faults = [
      isAbsenceTold || `away: ${away}, told: ${told('absence')}`,
      minutesOf('present') === owner.presents || `given: ${owner.presents} min, told: ${told('present')}`,
      told('goal').length === goals || `${goals} goals, told: ${told('goal')}`,
      told('age').length === Number(campaign.age) - 1 || `age ${campaign.age}, told: ${told('age')}`,
    ];
    if (owner.other) {
      // two devices may both tell it; none may keep silent
      const isTold = minutesOf('present') >= owner.presents && told('goal').length >= goals;
      const isTwice = minutesOf('present') > owner.presents || told('goal').length > goals;
      if (isTwice) owner.twice++;
      return isTold ? undefined : faults.filter((fault) => fault !== true).join('\n');
    }
    return faults.filter((fault) => fault !== true).join('\n');
  },
  'each focused minute stands in the records once': async (owner) => {
    const { spans, hasTravelled } = owner.focused;
    const inAll = (days: Days): Days => new Map([['all days', sum([...days.values()])]]);
    const both: Days[] = [owner.focused.getDays(), await owner.getFocusDays()];
    const [focused, recorded] = (hasTravelled ? both.map(inAll) : both) as [Days, Days];
    const days = new Set([...focused.keys(), ...recorded.keys()]);
    const errorOf = (day: string) => Math.abs((focused.get(day) ?? 0) - (recorded.get(day) ?? 0));
    const wrong = [...days].filter((day) => errorOf(day) > (owner.other ? 3 : 1) * CLOCK_ERROR * spans.length);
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
  'the map shows the land as it is': async (owner) => {
    const { vlt, PageID } = owner.device.inside.quillmoor;
    const map = vlt.ui.getPage(PageID.CampaignPage);
    const shownAs = (id: string) => Reflect.get(map?.getCampaignCell(id) ?? {}, 'curState');
    const old = getPlots(owner).filter(({ id, state, fog }) => !fog && shownAs(id) !== state);
    return old.map(({ id, state }) => `${id} is ${state}, shown as ${shownAs(id)}`).join('\n');
  },
  'the app complains of nothing': async ({ device }) => device.errors.splice(0).join('\n'),
};

/** What the client earns by itself from then on is as much as the server will say, but sooner. */
async function untilRefreshed(owner: Owner) {
  const { device, game } = owner;
  for (let tries = 0; tries < 5; tries++) {
    await owner.comeHome(1); // offers hold the questions up
    const asked = device.posts.length;
    for (const end = game.time + 12 * SECOND; game.time < end; ) {
      const post = device.posts[asked];
      if (post?.isAnswered) return;
      await device.pass(post ? 10 : 100); // to the moment
    }
  }
  throw new Error('the app asks for nothing');
}
