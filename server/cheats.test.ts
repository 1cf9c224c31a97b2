import { describe, expect, it } from 'vitest';
import { getQuantityValue } from '../rules/amount';
import { claimLand, finishBuild, finishClaim, startBuild } from '../rules/site';
import { addCard } from './grant';
import { inCampaign } from './in-campaign';
import { ALONE, type Player, play, TEAM } from './testing/play';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
const gemsOf = ({ member }: Player) => getQuantityValue(member.currency[1]);

describe('nobody gains without playing', () => {
  it('by stopwatches that are stopped at once, also before his first countdowns', async () => {
    const anna = await play({ edition: 'focus' }).join();
    for (let i = 0; i < 3; i++) {
      await anna.post('/focusStopwatch/start');
      await anna.post('/focusStopwatch/success', { duration: 5 });
      await anna.post('/focusStopwatch/claimRewards', { tagId: '1' });
    }
    expect(anna.own.processTime).toBe(0);
  });

  it('by a stopwatch that is left on over night, beyond the first hours', async () => {
    const game = play({ edition: 'focus' });
    const anna = await game.veteran();
    const limits = { recorded: 8 * 3600, rewarded: 3 * 3600 };
    await anna.change(({ member }) => {
      member.focusSoloTimes = 9;
    });
    await anna.post('/focusStopwatch/start');
    game.time += 10 * HOUR;
    await anna.post('/focusStopwatch/success', { duration: limits.recorded });
    await anna.post('/focusStopwatch/claimRewards', { tagId: '1' });
    expect(anna.own.processTime).toBe(limits.rewarded * 1000);
    const month = await anna.post('/historyMonth/get', { date: '2027-01' });
    expect(JSON.stringify(month.data)).toContain(String(limits.recorded));
  });

  it('by visitors, who come no earlier to a new land', async () => {
    const game = play();
    const anna = await game.veteran();
    const meet = async () => {
      await anna.post('/campaignEvent/get');
      return anna.own.event?.events.length;
    };
    await anna.post('/campaign/create', { setting: ALONE }); // in the one before, lands come first
    expect(await meet()).toBe(1);
    const { nextTriggerAt = 0 } = anna.own.event ?? {};
    for (let i = 0; i < 2; i++) {
      await anna.post('/campaign/create', { setting: ALONE });
      expect(await meet()).toBe(0);
    }
    game.time = nextTriggerAt * 1000;
    expect(await meet()).toBe(1);
  });

  it('by joining a team that has reached its goals, however often', async () => {
    const game = play();
    const [host, anna] = [await game.veteran(), await game.veteran()];
    for (const player of [host, anna])
      await player.change(({ member }) => {
        member.stageCoopId = '20102';
      });
    await host.post('/campaign/create', { setting: TEAM });
    const reach = (count: number) =>
      host.change(({ campaign }) => {
        const groups = Object.values(campaign.quest).slice(0, count);
        for (const { quests } of groups) for (const quest of Object.values(quests)) quest.progress = quest.goal;
      });
    await reach(5);
    const before = gemsOf(anna);
    for (let i = 0; i < 2; i++) {
      await anna.post('/campaign/join', { campaignId: host.campaign._id });
      expect((await anna.post('/campaign/claimAllQuestRewards')).isSuccess).toBe(false);
      await anna.post('/campaign/create', { setting: ALONE });
    }
    expect(gemsOf(anna)).toBe(before);
    await anna.post('/campaign/join', { campaignId: host.campaign._id });
    await reach(6); // with her
    expect((await anna.post('/campaign/claimAllQuestRewards')).data?.rewards).not.toHaveLength(0);
  });

  it('by asking for the earnings of an absence each minute', async () => {
    const earn = async (every: number) => {
      const game = play({ seed: 'same' });
      const anna = await townOf(await game.veteran('same'));
      const before = anna.own.development.gained;
      for (const end = game.time + 2 * HOUR; game.time < end; game.time += every) {
        await anna.post('/campaign/refresh');
        await anna.post('/campaign/claimOfflineEarning');
      }
      return anna.own.development.gained - before;
    };
    const [steady, hasty] = [await earn(8000), await earn(61_000)];
    expect(hasty).toBeLessThan(1.5 * steady);
  });
});

it('an account stays small though its program never says what it has read, and all of that is told', async () => {
  const game = play();
  const anna = await townOf(await game.veteran());
  const sizes: number[] = [];
  for (let minutes = 0; minutes < 60; minutes += 2) {
    game.time += 120_000;
    await anna.post('/member/refresh');
    await anna.change(({ account }) => sizes.push(account.owed?.offlineEarning?.length ?? 0));
  }
  expect(Math.max(...sizes)).toBe(20);
  expect(anna.own.offlineEarning?.duration).toBe(3600);
});

describe('when the clock was ahead for a while and is right again', () => {
  const mishap = async (ahead: number) => {
    const game = play({ seed: 'same' });
    const anna = await townOf(await game.veteran('same'));
    const { time } = game;
    game.time += ahead;
    await anna.post('/campaign/refresh');
    await anna.post('/campaignEvent/get');
    game.time = time + 60_000;
    await anna.post('/campaign/refresh');
    return { game, anna, before: anna.own.development.gained };
  };

  it('the town earns on, visitors come, days and passes go by', async () => {
    const month = async ({ game, anna, before }: Awaited<ReturnType<typeof mishap>>) => {
      game.time += 30 * DAY;
      await anna.post('/campaign/refresh');
      return anna.own.development.gained - before;
    };
    const normal = await month(await mishap(0));
    const struck = await mishap(365 * DAY);
    expect(struck.anna.own.event?.nextTriggerAt).toBeLessThan((struck.game.time + 3 * HOUR) / 1000);
    await struck.anna.change(({ member }) => {
      member.timeJumpTimes = 3;
    });
    expect(await month(struck)).toBeGreaterThan(0.9 * normal);
    expect(struck.anna.member.timeJumpTimes).toBe(0);
    expect(new Date(struck.anna.member.pass.startTime).getTime()).toBeLessThanOrEqual(struck.game.time);
  });

  it('no time of then is left, whatever it is called', async () => {
    const { game, anna } = await mishap(400 * DAY);
    const then = game.time + 400 * DAY;
    const isOfThen = (time: number) => [1, 1000, DAY].some((unit) => Math.abs(time * unit - then) < 100 * DAY);
    const findIn = (record: object): string[] =>
      Object.entries(record).flatMap(([name, value]) => {
        if (value && typeof value === 'object') return findIn(value).map((below) => `${name}.${below}`);
        return isOfThen(typeof value === 'string' ? Date.parse(value) : value) ? name : [];
      });
    const left = await game.store.run((rows) => {
      const { member: _, ...account } = rows.get('accounts', anna.member.shortId) ?? {}; // what was bought may lie ahead
      return findIn({ account, campaign: rows.get('campaigns', anna.campaign._id) });
    });
    expect(left).toEqual([]);
  });

  it('a clock that wakes up long ago leaves the stamps alone: all that time would be paid', async () => {
    const game = play();
    const anna = await townOf(await game.veteran());
    const { time } = game;
    const before = anna.own.development.gained;
    game.time = 0;
    await anna.post('/campaign/refresh');
    game.time = time;
    await anna.post('/campaign/refresh');
    expect(anna.own.development.gained).toBe(before);
  });
});

/** A small town that earns. */
async function townOf(player: Player) {
  await player.change((state) => {
    const { campaign, own, tables, id } = state;
    own.development.gained += 1e6;
    const homes = [...tables.House.values()].filter((row) => row.Age === '1' && row.Type === '1');
    const lands = Object.values(campaign.map).filter(({ ownerId, cell }) => !ownerId && /^[567]/.test(cell));
    for (const [i, { id: cellId }] of lands.slice(0, 6).entries()) {
      const card = addCard(state, homes[i]?.HouseID ?? '');
      inCampaign(state, (realm) => {
        claimLand(realm, id, cellId);
        finishClaim(realm, cellId);
        startBuild(realm, id, card, cellId);
        finishBuild(realm, cellId);
      });
    }
  });
  return player;
}
