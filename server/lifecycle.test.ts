import { expect, it } from 'vitest';
import { getQuantityValue } from '../rules/amount';
import type { ICampaignEvent } from '../rules/campaign';
import { dust, gems } from '../rules/items';
import { ALONE, type Player, play, refused, TEAM } from './testing/play';

const HIDDEN = { ...TEAM, 6: '602' };
const HOUR = 3_600_000;

async function found(game: ReturnType<typeof play>, setting: object = TEAM) {
  const host = await game.veteran();
  expect(await host.post('/campaign/create', { setting })).toMatchObject({ isSuccess: true });
  return host;
}
const list = async (player: Player, page = 1, stageId = '0') => {
  const { data } = await player.post('/campaignCoop/list', { age: '0', stageId, count: 2, page });
  return data as unknown as { campaignCoops: { shortId: string }[]; pageCount: number };
};

it('founds one team where there is none, for everybody to find', async () => {
  const game = play();
  const [anna, bert] = [await game.veteran(), await game.veteran()];
  const { campaignCoops } = await list(anna);
  expect(campaignCoops).toHaveLength(1);
  expect((await list(bert)).campaignCoops).toEqual(campaignCoops);
});

it('shows the open teams, newest first, page by page; hidden ones are found by their code', async () => {
  const game = play();
  const hosts: Player[] = [];
  for (let i = 0; i < 3; i++) {
    hosts.push(await found(game));
    game.time += 1000;
  }
  const hidden = await found(game, HIDDEN);
  const ids = hosts.map(({ campaign }) => campaign.shortId).reverse();
  const anna = await game.veteran();
  const pages = [await list(anna, 1), await list(anna, 2), await list(anna, 3)];
  expect(pages.map(({ campaignCoops }) => campaignCoops.map(({ shortId }) => shortId))).toEqual([
    ids.slice(0, 2),
    ids.slice(2),
    ids.slice(0, 2),
  ]);
  expect(pages[0]?.pageCount).toBe(2);
  expect(await list(anna, 1, '20103')).toMatchObject({ campaignCoops: [], pageCount: 0 });

  const find = (campaignId: string) => anna.post('/campaignCoop/detail', { campaignId });
  const code = hidden.campaign.shortId;
  expect(await find(` ${code.toLowerCase()} `)).toMatchObject({ data: { campaignCoop: { shortId: code } } });
  for (const wrong of ['', 'nobody', '../1', `${code}/map`, anna.campaign.shortId]) {
    expect(await find(wrong)).toMatchObject(refused('noSuchCampaign'));
  }
});

it.each(['20101', '20103'])(
  'finds company for whoever is alone: a town that can be joined on land %s',
  async (stage) => {
    const game = play();
    const anna = await game.veteran();
    if (stage !== '20101') {
      await found(game); // one on a land that she has outgrown
      await anna.change(({ member }) => {
        member.stageCoopId = '20102';
        member.currency['3'] = { gained: 200, lost: 0 };
      });
    }
    const { campaignCoops } = await list(anna, 1, stage);
    expect(campaignCoops).toHaveLength(1);
    const campaignId = campaignCoops[0]?.shortId;
    expect(await anna.post('/campaign/join', { campaignId })).toMatchObject({ isSuccess: true });
    const mate = Object.values(anna.campaign.member).find(({ shortId }) => shortId !== anna.member.shortId);
    expect(mate?.landProgress).toBe(9);
    expect(mate?.development.gained).toBeLessThan(1000); // it counts for the goals that she is to reach
    expect(mate?.developmentEarnRate.length).toBeGreaterThan(0);
    expect(anna.own).not.toHaveProperty('stageEarningRate');
  },
);

it('gives the last place in a team to one of two; the other stays where he was', async () => {
  const game = play();
  const host = await found(game);
  const guests = [await game.veteran(), await game.veteran(), await game.veteran()];
  const campaignId = host.campaign.shortId;
  await guests[0]?.post('/campaign/join', { campaignId });
  const rivals = guests.slice(1);
  const before = rivals.map(({ campaign }) => campaign._id);
  const answers = await Promise.all(rivals.map((guest) => guest.post('/campaign/join', { campaignId })));
  const late = answers.findIndex(({ isSuccess }) => !isSuccess); // a database may hear the second one first
  expect(answers[1 - late]).toMatchObject({ isSuccess: true });
  expect(answers[late]).toMatchObject({ ...refused('teamFull'), data: { campaign: { _id: before[late] } } });
  await rivals[late]?.post('/campaign/refresh');
  expect(rivals[late]?.campaign._id).toBe(before[late]);
});

it('moves once, however often that is asked', async () => {
  const anna = await play().veteran();
  const from = anna.campaign._id;
  const move = () => anna.post('/campaign/create', { setting: ALONE, from });
  const [first, second] = [await move(), await move()];
  expect(first.isSuccess).toBe(true);
  expect(second).toMatchObject({ ...refused('cannotLeave'), data: { campaign: { _id: anna.campaign._id } } });
  expect(anna.member.campaignResetTimes).toBe(2);
  const again = await anna.post('/campaign/join', { campaignId: '9GONE', from });
  expect(again).toMatchObject(refused('cannotLeave'));
});

it.each([
  ['nothing chosen', {}],
  ['a choice is missing', { 1: '101', 2: '201', 5: '502' }],
  ['a choice too many', { ...ALONE, 200: '10112' }],
  ['an unknown mode', { ...ALONE, 1: '103' }],
  ['a size that does not exist', { ...ALONE, 3: '399' }],
  ['a size for teams', { ...ALONE, 3: '401' }],
  ['a size that culture has yet to open', { ...TEAM, 4: '403' }],
  ['a team that nobody could join', { ...TEAM, 7: 99 }],
  ['a level that is a text', { ...TEAM, 7: '2' }],
  ['the land that newcomers are given', { 1: '101', 2: '201', 5: '504', 51: '4' }],
])('refuses a new campaign: %s', async (_, setting) => {
  const anna = await play().veteran();
  await anna.post('/campaign/refresh');
  const before = structuredClone({ member: anna.member, campaign: anna.campaign });
  const answer = await anna.post('/campaign/create', { setting });
  expect(answer).toMatchObject({ ...refused('invalidSetting'), data: { campaign: { _id: before.campaign._id } } });
  await anna.post('/campaign/refresh');
  expect({ member: anna.member, campaign: anna.campaign }).toEqual(before);
});

it('lets nobody into a team that is not for him', async () => {
  const game = play();
  const host = await found(game, { ...TEAM, 7: 5 });
  const anna = await game.veteran();
  const old = anna.campaign._id;
  const join = (campaignId: string) => anna.post('/campaign/join', { campaignId });
  const alone = await game.veteran();
  await anna.change(({ member }) => Object.assign(member.currency, { 3: { gained: 20, lost: 0 } }));
  expect(await join(host.campaign.shortId)).toMatchObject({
    ...refused('campaignNotJoinable'),
    data: { campaign: { _id: old } },
  });
  expect(await join(alone.campaign.shortId)).toMatchObject(refused('campaignNotJoinable'));
  expect(await join('9GONE')).toMatchObject({ ...refused('noSuchCampaign'), data: { campaign: { _id: old } } });
});

it('pays nobody for a land that others have all but finished, also while they were away', async () => {
  const game = play();
  const host = await found(game);
  const goals = () =>
    Object.values(host.campaign.quest).map(({ quests }) => Object.values(quests)[0] ?? { progress: 0, goal: 0 });
  const earn = (gained: number) => host.change(({ own }) => Object.assign(own.development, { gained, lost: 0 }));
  const last = goals().at(-2)?.goal ?? 0;
  await earn(0.89 * last);
  const [anna, ben] = [await game.veteran(), await game.veteran()];
  const campaignId = host.campaign.shortId;
  expect((await list(ben)).campaignCoops).toMatchObject([{ shortId: campaignId }]);
  expect(await anna.post('/campaign/join', { campaignId })).toMatchObject({ isSuccess: true });
  await host.change(({ own }) => {
    own.developmentEarnRate = [
      { cellId: own.camp.cellId, valuePerTick: last / 1000, interval: 60, checkTime: game.time / 1000 },
    ];
  });
  game.time += HOUR;
  const { campaignCoops } = await list(ben); // nobody has played there, so a neighbour comes
  expect(campaignCoops).toMatchObject([{ shortId: expect.not.stringMatching(campaignId) }]);
  expect(await ben.post('/campaign/join', { campaignId })).toMatchObject(refused('campaignNotJoinable'));
  await host.post('/campaign/refresh');
  expect(goals().filter(({ progress, goal }) => progress < goal)).toHaveLength(2); // the first of them is near
  expect((await list(ben)).campaignCoops).not.toContainEqual(expect.objectContaining({ shortId: campaignId }));
});

it('ends with its last player, and the neighbours with it', async () => {
  const game = play();
  const [anna, ben] = [await game.veteran(), await game.veteran()];
  const { campaignCoops } = await list(anna);
  const campaignId = campaignCoops[0]?.shortId ?? '';
  for (const player of [anna, ben])
    expect(await player.post('/campaign/join', { campaignId })).toMatchObject({ isSuccess: true });
  const ids = Object.keys(ben.campaign.member);
  const countAccounts = () => game.store.run((rows) => ids.filter((id) => rows.get('accounts', id)).length);
  await anna.finishCampaign();
  await anna.post('/campaign/create', { setting: ALONE });
  expect(await countAccounts()).toBe(3);
  await ben.finishCampaign();
  await ben.post('/campaign/create', { setting: ALONE });
  expect(await countAccounts()).toBe(2);
  expect(await game.store.run((rows) => rows.get('campaigns', campaignId))).toBeUndefined();
});

it('brings one event after another, each for eight hours', async () => {
  const game = play();
  const anna = await game.veteran();
  const get = () => anna.post('/campaignEvent/get');
  const events = () => anna.own.event?.events ?? [];
  expect(await get()).toMatchObject(refused('invalidEvent')); // in his second campaign a player has yet to settle
  await anna.change(({ own }) => {
    own.landProgress = 5;
  });
  await get();
  expect(events()).toHaveLength(1);
  const next = anna.own.event?.nextTriggerAt ?? 0;
  const minutes = (next - game.time / 1000) / 60;
  expect(minutes).toBeGreaterThanOrEqual(20);
  expect(minutes).toBeLessThanOrEqual(130);
  await get();
  expect(events()).toHaveLength(1);
  game.time = next * 1000;
  await get();
  expect(events()).toHaveLength(2);
  game.time += 8 * HOUR;
  await get();
  expect(events()).toHaveLength(1);
});

it.each([
  ['the chosen one', '101', { option: 1 }, [dust(30)]],
  ['the chosen one twice for a video', '101', { option: 0, ad: true }, [gems(6)]],
  ['nothing without a choice', '101', { option: -1 }, undefined],
  ['nothing beyond the choices', '101', { option: 7 }, undefined],
  ['all for a video', '201', { ad: true }, [gems(3), dust(30)]],
  ['nothing without it', '201', {}, undefined],
  ['the first, whichever chest was picked', '301', { option: 1 }, [gems(3)]],
  ['every chest for a video', '301', { option: 1, ad: true }, [gems(3), dust(30)]],
  ['a present', '401', { option: -1, ad: false }, [gems(3), dust(30)]],
])('an event gives %s', async (_, eventId, choice, rewards) => {
  const game = play();
  const anna = await game.veteran();
  const event: ICampaignEvent = {
    id: eventId,
    expiredAt: game.time / 1000 + 60,
    infoIndex: 0,
    rewards: [gems(3), dust(30)],
  };
  await anna.change(({ own }) => {
    own.event = { events: [event], nextTriggerAt: game.time / 1000 + 60 };
  });
  const before = getQuantityValue(anna.member.currency[1]);
  const claim = () => anna.post('/campaignEvent/claim', { eventId, ...choice });
  if (!rewards) {
    expect(await claim()).toMatchObject(refused('invalidEvent'));
    game.time += 60_000;
    expect(await claim()).toMatchObject(refused('eventExpired'));
    return;
  }
  if ('ad' in choice && choice.ad) game.time += 150_000; // the video ran on beyond the end
  expect(await claim()).toMatchObject({ data: { rewards } });
  const won = rewards.find(({ id }) => id === '1')?.value ?? 0;
  expect(getQuantityValue(anna.member.currency[1])).toBe(before + won);
  expect(await claim()).toMatchObject(refused('noSuchEvent'));
});
