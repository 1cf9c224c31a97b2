import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { describe, expect, it } from 'vitest';
import { gems } from '../rules/items';
import { TutorialQuestState } from '../rules/member';
import type { Reason } from '../rules/refusals';
import { grant } from './grant';
import { ALONE, Player, play, refused } from './testing/play';

describe('a request that cannot be served changes nothing and says why', () => {
  const cases: [string, string, unknown, Record<string, string>, Reason][] = [
    ['an unknown path', '/member/nothing', {}, {}, 'notAvailable'],
    ['a number for a text', '/member/update', { userName: 5 }, {}, 'invalidRequest'],
    ['a field too many', '/member/update', { userName: 'A', isAdmin: true }, {}, 'invalidRequest'],
    ['a list for a record', '/member/refresh', [], {}, 'invalidRequest'],
    ['an id that every object has', '/member/setCurrent', { mainBgm: '__proto__' }, {}, 'invalidRequest'],
    ['a broken body', '/member/update', '{"userName":', { 'content-type': 'application/json' }, 'invalidRequest'],
    ['an oversized body', '/member/update', { userName: 'A'.repeat(200_000) }, {}, 'invalidRequest'],
    ['no token', '/member/update', { userName: 'A' }, { token: '' }, 'notLoggedIn'],
    ['a foreign token', '/member/update', { userName: 'A' }, { token: 'made-up' }, 'invalidToken'],
    ['another origin', '/member/update', { userName: 'A' }, { origin: 'https://elsewhere.example' }, 'generalError'],
    ['music that is not owned', '/member/setCurrent', { mainBgm: '1004' }, {}, 'musicLocked'],
    [
      'a portrait that is not owned',
      '/member/update',
      { avatar: { 1: '1102', 2: '2101', 3: '3101', 4: '4101' } },
      {},
      'avatarLocked',
    ],
    ['an empty name', '/member/update', { userName: '  ' }, {}, 'invalidValue'],
  ];
  it.each(cases)('%s', async (_, url, payload, headers, reason) => {
    const game = play();
    const anna = await game.join();
    const before = JSON.stringify(anna.member);
    const answer = await game.inject(url, payload as object, { token: anna.token, ...headers });
    expect(answer).toMatchObject(refused(reason));
    expect(answer.errorMessage).toBeTruthy();
    expect(answer.restart ?? false).toBe(reason === 'notLoggedIn' || reason === 'invalidToken');
    await anna.post('/member/refresh');
    expect(JSON.stringify(anna.member)).toBe(before);
  });
});

describe('login', () => {
  it('leads a device back to its member, with or without its token', async () => {
    const game = play();
    const anna = await game.join('phone');
    const again = await game.join('phone');
    expect(again.member.shortId).toBe(anna.member.shortId);
    expect(again.token).not.toBe(anna.token);
    const token = anna.token;
    await anna.login('tablet');
    expect(anna.token).toBe(token);
    expect((await game.join('tablet')).member.shortId).toBe(anna.member.shortId);
    expect((await game.join('other')).member.shortId).not.toBe(anna.member.shortId);
  });

  it('tells a deleted member so, and begins anew on his device', async () => {
    const game = play();
    const anna = await game.join('phone');
    const { shortId } = anna.member;
    await (await game.join()).change(({ world }) => void Object.assign(world.accounts, { [shortId]: undefined }));
    expect(await anna.post('/campaign/refresh')).toMatchObject({ ...refused('accountDeleted'), restart: true });
    expect(await game.inject('/app/login', { deviceId: 'phone', timeOffset: 0 }, { token: anna.token })).toMatchObject(
      refused('accountDeleted'),
    );
    expect((await game.join('phone')).member.shortId).not.toBe(shortId);
  });

  it('ends the oldest of many tokens; the device itself gets in again', async () => {
    const game = play();
    const first = await game.join('phone');
    const others = [];
    for (let i = 0; i < 10; i++) others.push(await game.join('phone'));
    expect(await others[0]?.post('/member/refresh')).toMatchObject({ isSuccess: true });
    expect(await first.post('/member/refresh')).toMatchObject({ ...refused('invalidToken'), restart: true });
    const { shortId } = first.member;
    await first.login('phone');
    expect(first.member.shortId).toBe(shortId);
  });

  it('says once that the member is new, and shows an announcement until it was read', async () => {
    const game = play();
    const anna = await game.join('phone');
    const login = () => game.inject('/app/login', { deviceId: 'phone', timeOffset: 0 }, { token: anna.token });
    expect((await login()).data).toMatchObject({ newUser: false, showAnnouncement: true });
    const { data } = await anna.post('/announcement/get');
    expect(data).toMatchObject({ announcement: [{ title: 'Welcome to Quillmoor' }] });
    expect((await login()).data).toMatchObject({ showAnnouncement: false });
  });
});

it('tells everything again to a client that has missed an answer', async () => {
  const game = play();
  const anna = await game.join();
  await anna.change(({ member }) => {
    member.tutorialQuest.statistics[1] = 1;
  });
  const { questId, state } = anna.member.tutorialQuest;
  expect(state).toBe(TutorialQuestState.ACHIEVED);
  const missed = { tutorialQuestId: questId, tutorialQuestState: TutorialQuestState.PROCESSING };
  expect((await anna.post('/campaign/refresh', missed)).data?.member).toHaveProperty('shortId');
  const heard = { tutorialQuestId: questId, tutorialQuestState: state };
  expect((await anna.post('/campaign/refresh', heard)).data).toEqual({});
});

it('tells only what is new to a client that has heard the last answer, and everything to any other', async () => {
  const game = play();
  const { token } = await game.join();
  const refresh = (mark = '') => game.inject('/campaign/refresh', {}, { token, mark });
  const { data, mark } = await refresh();
  expect(data).toMatchObject({ member: { shortId: expect.any(String) }, campaign: { map: expect.any(Object) } });
  const next = await refresh(mark);
  expect(next.data).toEqual({});
  expect((await refresh(mark)).data).toHaveProperty('member'); // the answer in between got lost
  expect((await refresh(next.mark)).data).toEqual({});
});

it('keeps two windows of one browser, which share a token, in step', async () => {
  const game = play();
  const one = await game.join('phone');
  const other = new Player(game);
  other.token = one.token;
  await other.login('phone');
  expect(other.token).toBe(one.token);
  await one.post('/member/update', { userName: 'Anna' });
  await other.post('/campaign/refresh');
  expect(other.member.userName).toBe('Anna');
  await other.post('/member/update', { userName: 'Berta' });
  await one.post('/campaign/refresh');
  expect(one.member.userName).toBe('Berta');
});

it('tells a client whose player has moved on elsewhere to start again', async () => {
  const game = play();
  const phone = await game.veteran('phone');
  const tablet = await game.join('phone');
  await phone.finishCampaign();
  await phone.post('/campaign/create', { setting: ALONE });
  expect(await tablet.post('/campaign/refresh')).toMatchObject({ ...refused('loggedInElsewhere'), restart: true });
  await tablet.login('phone');
  expect(tablet.campaign._id).toBe(phone.campaign._id);
});

it('does what is asked for once more under the same name only once, also after a restart', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'quillmoor-'));
  const game = play({ folder });
  const anna = await game.veteran();
  await anna.change((state) => grant(state, [gems(10_000)]));
  const draw = (name: string) => anna.post('/cardPack/drawOnce', { id: '10001' }, name);
  const first = await draw('draw-1');
  const known = structuredClone(anna.member);
  await game.restart();
  const again = await draw('draw-1');
  expect([again.isSuccess, again.data?.rewards]).toEqual([true, first.data?.rewards]);
  expect(anna.member).toEqual(known);
  const { data } = await anna.post('/campaign/refresh', { lost: 'draw-1' });
  expect(data).toMatchObject({ isDone: true, rewards: first.data?.rewards });
  expect((await anna.post('/campaign/refresh', { lost: 'draw-2' })).data).not.toHaveProperty('isDone');
  await draw('draw-2');
  expect(anna.member.currency[1]?.lost).toBe(2 * (known.currency[1]?.lost ?? 0));
  await game.stop();
  rmSync(folder, { recursive: true });
});

it('tells on demand all that a deed has given, also where its own answer has no word of it', async () => {
  const anna = await play().veteran();
  await anna.change(({ member }) => Object.assign(member.pass, { point: 10 }));
  const getGems = () => anna.member.currency[1]?.gained ?? 0;
  const before = getGems();
  expect((await anna.post('/pass/claimAllRewards', {}, 'claim-1')).data).not.toHaveProperty('rewards');
  const { data } = await anna.post('/campaign/refresh', { lost: 'claim-1' });
  expect(data?.rewards).toEqual([gems(getGems() - before)]);
});

it('pays for a like once', async () => {
  const anna = await play().join();
  expect(await anna.post('/member/claimOneTimeReward', { rewardAction: 'like' })).toMatchObject({ isSuccess: true });
  expect(await anna.post('/member/claimOneTimeReward', { rewardAction: 'like' })).toMatchObject(
    refused('rewardClaimed'),
  );
  expect(anna.member).toMatchObject({ currency: { 1: { gained: 50, lost: 0 } }, likeRewardClaimed: true });
});

it('begins a new day at the member’s own midnight', async () => {
  const game = play({ edition: 'focus' });
  game.time = Date.UTC(2027, 0, 10, 12); // a Sunday
  const anna = await game.join();
  await anna.change(({ account, member }) => {
    account.timeOffset = -480;
    member.timeJumpTimes = 3;
    for (const [i, quest] of Object.values(member.pass.quests).entries()) quest.progress = i ? 0 : quest.goal;
    member.trainingPlan = { streakWeek: 2, rewards: { 1: 0, 2: 0 }, activatedTime: 0, todayFocused: 900 };
  });
  game.time = Date.UTC(2027, 0, 10, 15, 59);
  await anna.post('/member/refresh');
  expect(anna.member.timeJumpTimes).toBe(3);
  const [done] = Object.values(anna.member.pass.quests);
  game.time = Date.UTC(2027, 0, 10, 16, 0);
  const { data } = await anna.post('/member/refresh');
  expect(anna.member.timeJumpTimes).toBe(0);
  expect(anna.member.trainingPlan).toEqual({ streakWeek: 0, rewards: {}, activatedTime: 0, todayFocused: 0 });
  expect(Object.values(anna.member.pass.quests).every(({ progress }) => progress === 0)).toBe(true);
  expect(anna.member.pass.point).toBe(done?.rewards[0]?.value); // nobody had claimed it
  expect(data?.member).not.toHaveProperty('avatar');
});

it('whoever has gone before it is his turn is not served', async () => {
  const game = play();
  const anna = await game.join();
  const address = await game.listen();
  const run = game.store.run.bind(game.store);
  let goOn = () => {};
  const standstill = new Promise<void>((resolve) => {
    goOn = resolve;
  });
  game.store.run = (turn) => standstill.then(() => run(turn));
  async function rename(userName: string, signal?: AbortSignal) {
    const headers = { 'content-type': 'application/json', token: anna.token };
    const asked = { method: 'POST', headers, body: JSON.stringify({ userName }), signal };
    const answer = fetch(`${address}/member/update`, asked).catch(() => undefined);
    const [{ socket }] = await once(game.server.server, 'request');
    return { answer, socket };
  }
  const first = await rename('first');
  const leaving = new AbortController();
  const second = await rename('second', leaving.signal);
  leaving.abort();
  await once(second.socket, 'close');
  goOn();
  await first.answer;
  await anna.post('/member/refresh');
  expect(anna.member.userName).toBe('first');
});
