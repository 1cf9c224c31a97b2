import { expect, test } from 'vitest';
import { play, refused, TEAM } from '../testing/play';

const google = { accountId: 'anna@sign.in', service: 'googlePlay' };

test('an account leads from another phone to the member that it is bound to', async () => {
  const game = play();
  const anna = await game.join();
  expect(await anna.post('/account/connect', google)).toMatchObject({ isSuccess: true });
  expect(anna.member.account).toEqual({ googlePlay: 'anna@sign.in' });

  const phone = await game.join();
  const before = phone.member.shortId;
  const { data } = await phone.post('/account/connect', google);
  expect(phone.member).toMatchObject({ shortId: before, account: {} });
  phone.token = data?.token ?? '';
  await phone.login('the other phone');
  expect(phone.member.shortId).toBe(anna.member.shortId);

  phone.token = '';
  await phone.login('the other phone'); // its data were wiped: the device leads there, too
  expect(phone.member.shortId).toBe(anna.member.shortId);
});

test('an unbound account is free again', async () => {
  const game = play();
  const [anna, ben] = [await game.join(), await game.join()];
  await anna.post('/account/connect', google);
  expect((await anna.post('/account/connect', { ...google, accountId: 'second' })).isSuccess).toBe(true);
  expect(anna.member.account.googlePlay).toBe('anna@sign.in');
  await anna.post('/account/disconnect', { service: 'googlePlay' });
  expect(anna.member.account).toEqual({});
  expect((await ben.post('/account/connect', google)).data?.token).toBeUndefined();
  expect(ben.member.account).toEqual({ googlePlay: 'anna@sign.in' });
});

test('the companion app signs in by its own token', async () => {
  const ben = await play({ edition: 'focus' }).join();
  expect(await ben.post('/account/connectByToken', { token: 'unknown' })).toMatchObject(refused('invalidAccount'));
  await ben.post('/account/connectByToken', { token: 'companion-token-1' });
  expect(ben.member.account).toEqual({ veltari: 'user-1' });
});

test('nobody gets in by the mere name of an account', async () => {
  const anna = await play({ trustsSignIns: false }).join();
  expect(await anna.post('/account/connect', google)).toMatchObject(refused('invalidAccount'));
  for (const bad of [{ service: 'elsewhere' }, { accountId: '' }]) {
    expect(await anna.post('/account/connect', { ...google, ...bad })).toMatchObject(refused('invalidAccount'));
  }
});

test('whoever wants to be forgotten is, and his team plays on', async () => {
  const game = play({ edition: 'focus' });
  const [host, anna] = [await game.veteran(), await game.veteran('phone')];
  await host.post('/campaign/create', { setting: TEAM });
  await anna.post('/campaign/join', { campaignId: host.campaign._id });
  await anna.post('/member/update', { userName: 'Anna' });
  await anna.post('/account/connect', google);
  await anna.post('/focusSolo/start', { duration: 600 });
  game.time += 600_000;
  await anna.post('/focusSolo/success');
  await anna.post('/focusSolo/claimRewards', { tagId: '1' });
  const month = () => anna.post('/historyMonth/get', { date: '2027-01' });
  expect((await month()).data).toHaveProperty('historyMonth');

  const page = { token: anna.token }; // the one about privacy, beside the game
  expect(await game.inject('/account/delete', {}, page)).toMatchObject({ isSuccess: true });
  expect(await anna.post('/campaign/refresh')).toMatchObject({ ...refused('accountDeleted'), restart: true });
  await anna.login('phone');
  expect((await month()).data).not.toHaveProperty('historyMonth');
  const again = await game.join('phone');
  expect(again.member).toMatchObject({
    userName: `Player ${again.member.shortId}`,
    account: {},
    campaignClearTimes: 0,
  });
  expect((await host.post('/account/connect', google)).data?.token).toBeUndefined(); // it leads to nobody
  await host.post('/campaign/refresh');
  expect(Object.keys(host.campaign.member)).toEqual([host.member.shortId]);
});

test('no record of a deleted account is left, whatever the day of his month was', async () => {
  const game = play({ edition: 'focus' });
  game.time = Date.UTC(2027, 1, 1, 2); // in Los Angeles still January
  const anna = await game.join('phone');
  anna.tells = { timeoffset: '480' };
  const focus = async () => {
    await anna.post('/focusSolo/start', { duration: 600 });
    game.time += 600_000;
    await anna.post('/focusSolo/success');
    expect(await anna.post('/focusSolo/claimRewards', { tagId: '1' })).toMatchObject({ isSuccess: true });
  };
  await focus();
  game.time = Date.UTC(2027, 3, 1, 8, 30); // and now April, but at an earlier hour than he came
  await focus();
  await anna.post('/account/delete');
  await anna.login('phone');
  for (const date of ['2027-01', '2027-04']) {
    expect((await anna.post('/historyMonth/get', { date })).data).not.toHaveProperty('historyMonth');
  }
});

test('what his devices remember of a deleted account is forgotten', async () => {
  const game = play();
  const anna = await game.join('phone');
  await anna.post('/account/delete');
  expect((await anna.login('phone')).data).toMatchObject({ resetCache: true, newUser: true });
  expect((await anna.login('phone')).data).toMatchObject({ resetCache: false, newUser: false });
});

test('what a deleted account was answered is gone with it', async () => {
  const game = play();
  const anna = await game.join('phone');
  await anna.post('/campaign/refresh', {}, 'before');
  await anna.post('/account/delete', {}, 'farewell');
  const account = await game.store.run((rows) => rows.get('accounts', anna.member.shortId));
  expect(account?.answered?.map(({ name }) => name)).toEqual(['farewell']);
});
