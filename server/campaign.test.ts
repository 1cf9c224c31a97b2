import { describe, expect, it } from 'vitest';
import { getQuantityValue } from '../rules/amount';
import { culture, development, population } from '../rules/items';
import { grant } from './grant';
import { type Player, play, refused, TEAM } from './testing/play';

const SECOND = 1000;
const MINUTE = 60 * SECOND;

const cardIds = (player: Player) => Object.keys(player.member.building);

describe('the first campaign', () => {
  it('leads from a home to its first coins and the next land', async () => {
    const game = play();
    const anna = await game.join();
    const [card = ''] = cardIds(anna);
    expect(anna.member.tutorialQuest).toMatchObject({ questId: '101', state: 1 });
    const built = await anna.post('/campaignBuilding/construct', { cellId: '2-2', buildingId: card, flip: false });
    expect(built.isSuccess).toBe(true);
    expect(anna.member.building[card]).toMatchObject({ cellId: '2-2' });
    expect(anna.campaign.map['2-2']?.building).toEqual(anna.member.building[card]);
    expect(anna.member.tutorialQuest.state).toBe(2);

    game.time += 11 * SECOND;
    await anna.post('/campaign/refresh');
    const waiting = anna.campaign.map['2-2']?.cacheDevelopment ?? 0;
    expect(waiting).toBeGreaterThan(0);
    await anna.post('/campaignLand/collect', { cellId: '2-2' });
    expect(getQuantityValue(anna.own.development)).toBe(waiting);
    expect(anna.campaign.map['2-2']?.cacheDevelopment).toBe(0);

    const land = Object.values(anna.campaign.map).find((cell) => !cell.ownerId && !cell.fog);
    await anna.change((state) => grant(state, [development(100)]));
    expect(await anna.post('/campaignLand/claim', { cellId: land?.id })).toMatchObject({ isSuccess: true });
    expect(anna.own.landProgress).toBe(2);
    expect(await anna.post('/campaignLand/claim', { cellId: land?.id })).toMatchObject(refused('landTaken'));
  });

  it('is left when it is done: the reward is paid, the cards come along', async () => {
    const anna = await play().join();
    const [card = ''] = cardIds(anna);
    await anna.post('/campaignBuilding/construct', { cellId: '2-2', buildingId: card, flip: false });
    const setting = { 1: '101', 2: '201', 5: '504', 51: '4' };
    const old = anna.campaign._id;
    const answer = await anna.post('/campaign/create', { setting });
    expect(answer).toMatchObject({ ...refused('cannotLeave'), data: { campaign: { _id: old } } });
    await anna.finishCampaign();
    await anna.change(({ own }) => {
      own.development = { gained: 50, lost: 0 };
    });
    expect(await anna.post('/campaign/create', { setting })).toMatchObject({ isSuccess: true });
    expect(anna.campaign._id).not.toBe(old);
    expect(anna.campaign.mapRadius).toBe(4);
    expect(anna.member).toMatchObject({ campaignClearTimes: 1, campaignResetTimes: 1, resetSingleRewardId: '102' });
    expect(anna.member.currency).toMatchObject({ 1: { gained: 50 }, 3: { gained: 10 } });
    expect(anna.member.building[card]).not.toHaveProperty('cellId');
    expect(anna.member.building[card]).toHaveProperty('level', 3); // development would have stayed behind
    expect(anna.member.tutorialQuest.statistics[5]).toBe(1);
  });
});

describe('a team', () => {
  it('shares a campaign: each sees what the others do', async () => {
    const game = play();
    const [anna, ben] = [await game.veteran(), await game.veteran()];
    expect(await anna.post('/campaign/create', { setting: TEAM })).toMatchObject({ isSuccess: true });
    expect(await ben.post('/campaign/join', { campaignId: 'nobody1' })).toMatchObject(refused('noSuchCampaign'));
    expect(await ben.post('/campaign/join', { campaignId: anna.campaign.shortId })).toMatchObject({ isSuccess: true });
    await anna.post('/campaign/refresh');
    expect(Object.keys(anna.campaign.member)).toHaveLength(2);
    expect(anna.campaign.opening).toBe(2);

    const free = Object.values(ben.campaign.map).find(
      (cell) => cell.ownerId === null && !cell.fog && isLand(ben, cell.id),
    );
    await ben.change((state) => grant(state, [development(1e6)]));
    expect(await ben.post('/campaignLand/claim', { cellId: free?.id })).toMatchObject({ isSuccess: true });
    await anna.post('/campaign/refresh');
    expect(anna.campaign.map[free?.id ?? '']?.ownerId).toBe(ben.member.shortId);

    await anna.change(({ own }) => {
      own.landProgress = 5;
    });
    await anna.post('/campaign/timeJump');
    await ben.post('/campaign/refresh');
    expect(ben.campaign.timeJumpExpiredAt).toBe(Math.floor(game.time / 1000) + 3600);
    expect(ben.own.timeJumpEarning).toMatchObject({ duration: 60 * MINUTE });
    await ben.post('/campaign/refresh', { refreshDevelop: true }); // the popup stands, and he may close the app now
    expect(ben.own.helpedBy).toEqual([anna.member.shortId]);
    ben.tells = { read: String(ben.own.timeJumpEarning?.at) };
    await ben.post('/campaign/confirmTimeJumpRewards');
    expect(ben.own).not.toHaveProperty('timeJumpEarning');
    expect(ben.own).not.toHaveProperty('helpedBy');
  });
});

it.each([
  ['game', 5],
  ['focus', 2],
] as const)('lets a town of the %s edition jump in time from %i lands on', async (edition, lands) => {
  const anna = await play({ edition }).veteran();
  const jumpWith = async (landProgress: number) => {
    await anna.change(({ own }) => {
      own.landProgress = landProgress;
    });
    return anna.post('/campaign/timeJump');
  };
  expect(await jumpWith(lands - 1)).toMatchObject(refused('noTimeJumpLeft'));
  expect(anna.member).toMatchObject({ timeJumpTimes: 0, timeJumpUsed: false });
  expect(await jumpWith(lands)).toMatchObject({ isSuccess: true });
  expect(anna.member.timeJumpTimes).toBe(1);
});

const isLand = (player: Player, id: string) => ['5', '6', '7'].includes(String(player.campaign.map[id]?.cell[0]));

it('pays out twice what came in during an absence, once', async () => {
  const game = play();
  const anna = await game.veteran();
  await anna.post('/campaign/refresh');
  game.time += 20 * MINUTE;
  expect(await anna.post('/campaign/refresh')).toMatchObject({ data: { showOfflineEarning: true } });
  const before = getQuantityValue(anna.own.population);
  const { data } = await anna.post('/campaign/claimOfflineEarning');
  expect(data?.rewards).toEqual([population(4)]);
  expect(getQuantityValue(anna.own.population)).toBe(before + 4);
  expect(await anna.post('/campaign/claimOfflineEarning')).toMatchObject(refused('rewardClaimed'));
});

it('owes the player what came in until he has read of it, whichever request comes first', async () => {
  const game = play();
  const anna = await game.veteran();
  await anna.change((state) => grant(state, [development(2500), population(5)]));
  expect(await anna.post('/campaignCamp/level')).toMatchObject({ isSuccess: true }); // room for more people
  game.time += 20 * MINUTE;
  await anna.post('/member/refresh');
  game.time += 6 * MINUTE; // a look into another app, or a long video
  for (let i = 0; i < 2; i++) {
    expect(await anna.post('/campaign/refresh')).toMatchObject({ data: { showOfflineEarning: true } });
  }
  const { at, ...owed } = anna.own.offlineEarning ?? {};
  expect(owed).toEqual({ duration: 26 * 60, rewards: [population(5)] });
  game.time += 20 * MINUTE;
  anna.tells = { read: String(at) };
  const { data } = await anna.post('/campaign/refresh');
  expect(data).toMatchObject({ showOfflineEarning: true });
  expect(anna.own.offlineEarning?.duration).toBe(20 * 60);

  const { at: read } = anna.own.offlineEarning ?? {};
  anna.tells = {};
  for (let more = 0; more < 2; more++) {
    game.time += 10 * MINUTE;
    await anna.post('/member/refresh'); // before the server hears of it
  }
  anna.tells = { read: String(read) };
  await anna.post('/campaign/refresh');
  expect(anna.own.offlineEarning?.duration).toBe(20 * 60);
});

it('takes nobody for absent who looks at a page that asks for nothing', async () => {
  const game = play();
  const anna = await game.veteran();
  await anna.post('/campaign/refresh');
  game.time += 20 * MINUTE;
  anna.tells = { here: String(21 * MINUTE) };
  const { data } = await anna.post('/campaign/refresh');
  expect(data).not.toHaveProperty('showOfflineEarning');
});

it('tells of all that came in during an absence, though the team has played on', async () => {
  const game = play();
  const [anna, ben] = [await game.veteran(), await game.veteran()];
  await anna.post('/campaign/create', { setting: TEAM });
  await ben.post('/campaign/join', { campaignId: anna.campaign.shortId });
  await anna.change((state) => grant(state, [development(2500), population(5)]));
  expect(await anna.post('/campaignCamp/level')).toMatchObject({ isSuccess: true }); // room for more people
  await ben.post('/campaign/refresh');
  const before = getQuantityValue(anna.own.population);
  for (let visit = 1; visit <= 4; visit++) {
    game.time += 5 * MINUTE;
    expect(await ben.post('/campaign/refresh')).toMatchObject({ data: { showOfflineEarning: true } });
  }
  await ben.change(({ own }) => {
    own.landProgress = 5;
  });
  expect(await ben.post('/campaign/timeJump')).toMatchObject({ isSuccess: true }); // told apart from an absence
  expect(await anna.post('/campaign/refresh')).toMatchObject({ data: { showOfflineEarning: true } });
  const { offlineEarning, timeJumpEarning } = anna.own;
  expect(offlineEarning).toMatchObject({ duration: 20 * 60, rewards: [population(4)] });
  const [jumped] = timeJumpEarning?.rewards ?? [];
  expect(getQuantityValue(anna.own.population)).toBe(before + 4 + (jumped?.value ?? 0));
  anna.tells = { read: [offlineEarning?.at, timeJumpEarning?.at].join() };
  const { data } = await anna.post('/campaign/refresh');
  expect(data).not.toHaveProperty('showOfflineEarning');
  expect(anna.own).not.toHaveProperty('timeJumpEarning');
});

it('doubles no people for whom there is no room', async () => {
  const game = play();
  const anna = await game.veteran();
  const rewards = [development(50), population(9)];
  await anna.change(({ own }) => {
    own.population = { gained: own.populationLimit - 2, lost: 0 };
    own.offlineEarning = { at: 1, duration: 600, rewards };
  });
  const { data } = await anna.post('/campaign/claimOfflineEarning');
  expect(data?.rewards).toEqual([rewards[0], population(2)]);
  expect(getQuantityValue(anna.own.population)).toBe(anna.own.populationLimit);

  await anna.change(({ own }) => {
    own.population = { gained: own.populationLimit - 2, lost: 0 };
  });
  game.time += 20 * MINUTE;
  const later = await anna.post('/campaign/refresh'); // two have come, and could not come twice
  expect(later.data).not.toHaveProperty('showOfflineEarning');
});

describe('villager requests', () => {
  it('come once a day and take what they ask for', async () => {
    const game = play();
    const anna = await game.veteran();
    await anna.change(({ own }) => {
      own.landProgress = 4;
    });
    await anna.post('/campaignCamp/getNpcQuest');
    const quests = anna.own.npcQuest?.quest ?? {};
    expect(Object.keys(quests)).toEqual(['0', '1', '2']);
    expect(await anna.post('/campaignCamp/completeNpcQuest', { index: 0 })).toMatchObject(
      refused('notEnoughToDeliver'),
    );
    await anna.change((state) => grant(state, quests[0]?.materials ?? []));
    const before = anna.member.currency[1]?.gained ?? 0;
    await anna.post('/campaignCamp/completeNpcQuest', { index: 0 });
    expect(anna.member.currency[1]?.gained).toBe(before + 3);
    expect(await anna.post('/campaignCamp/completeNpcQuest', { index: 0 })).toMatchObject(
      refused('villagerQuestCompleted'),
    );
    expect(await anna.post('/campaignCamp/completeNpcQuest', { index: 9 })).toMatchObject(
      refused('noSuchVillagerQuest'),
    );

    const asked = structuredClone(anna.own.npcQuest?.quest);
    await anna.change((state) => grant(state, [population(5), development(2500)]));
    await anna.post('/campaignCamp/level'); // it promises another one
    expect(anna.own.npcQuest?.quest).toMatchObject({ ...asked, 3: { claimed: false } });
  });
});

it('raises the camp for the stated price when enough people live there', async () => {
  const anna = await play().veteran();
  expect(await anna.post('/campaignCamp/level')).toMatchObject(refused('notEnoughPopulation'));
  await anna.change((state) => grant(state, [population(5)]));
  expect(await anna.post('/campaignCamp/level')).toMatchObject(refused('notEnoughDevelopment'));
  await anna.change((state) => grant(state, [development(2600)]));
  const limit = anna.own.populationLimit;
  await anna.post('/campaignCamp/level');
  expect(anna.own.camp.level).toBe(2);
  expect(getQuantityValue(anna.own.development)).toBe(100);
  expect(anna.own.populationLimit).toBeGreaterThan(limit);
});

it('lets a milestone be claimed once it is reached', async () => {
  const anna = await play().join();
  expect(await anna.post('/milestone/claim', { milestoneId: '101' })).toMatchObject(refused('notEnoughCulture'));
  await anna.change((state) => grant(state, [culture(10)]));
  expect(await anna.post('/milestone/claim', { milestoneId: '120' })).toMatchObject(refused('noSuchMilestone'));
  expect(await anna.post('/milestone/claim', { milestoneId: '101' })).toMatchObject({ isSuccess: true });
  expect(anna.member.avatar).toMatchObject({ 1102: 1, 1103: 1, 1104: 1 });
  expect(await anna.post('/milestone/claim', { milestoneId: '101' })).toMatchObject(refused('milestoneClaimed'));
});

it('pays for each goal once, and only when it is reached', async () => {
  const anna = await play().join();
  const claim = () => anna.post('/campaign/claimAllQuestRewards');
  expect(await claim()).toMatchObject(refused('noGoalReached'));
  await anna.change(({ campaign }) => {
    const [first] = Object.values(campaign.quest);
    for (const quest of Object.values(first?.quests ?? {})) quest.progress = quest.goal;
  });
  const { data } = await claim();
  expect(data?.rewards?.length).toBeGreaterThan(0);
  expect(Object.keys(anna.own.questReward)).toEqual(Object.keys(anna.campaign.quest).slice(0, 1));
  expect(await claim()).toMatchObject(refused('goalRewardsClaimed'));
});
