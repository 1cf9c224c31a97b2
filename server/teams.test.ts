import { expect, it } from 'vitest';
import { emptyWorld } from './state';
import { type Player, play, TEAM } from './testing/play';

it('shows open teams that an earlier release has not listed, and those beside a broken one', async () => {
  const game = play();
  const hosts: Player[] = [];
  for (let n = 0; n < 3; n++) {
    const host = await game.veteran();
    await host.post('/campaign/create', { setting: TEAM });
    hosts.push(host);
    game.time += 1000;
  }
  const anna = await game.veteran();
  const list = async (count = 9) => {
    const { data } = await anna.post('/campaignCoop/list', { age: '0', stageId: '0', count, page: 1 });
    const teams = Reflect.get(data ?? {}, 'campaignCoops') as { shortId: string }[];
    return teams.map(({ shortId }) => shortId);
  };
  const [first = '', second = '', third = ''] = hosts.map(({ campaign }) => campaign.shortId);
  expect(await list()).toEqual([third, second, first]);

  await anna.change(({ world, game: { store } }) => {
    for (const id of [first, second, third]) {
      const { stageId, createdAt = 0 } = store.get('campaigns', id) ?? {};
      for (const stage of ['0', stageId]) world.links[`team-${stage}-${1e13 - createdAt}-${id}`] = null;
    }
  });
  for (const host of hosts) await host.post('/campaign/refresh');
  expect(await list()).toEqual([third, second, first]);

  await game.store.run((rows) => {
    const broken = { ...rows.get('campaigns', second), member: null };
    rows.save(emptyWorld(), { ...emptyWorld(), campaigns: Object.fromEntries([[second, broken as never]]) });
  });
  expect(await list()).toEqual([third, first]);

  await anna.change((state) => {
    const [host] = Object.values(state.take('campaigns', third)?.member ?? {});
    host?.developmentEarnRate.push({ cellId: '1-1', valuePerTick: 1e9, interval: 1, checkTime: state.now / 1000 });
  });
  game.time += 3_600_000;
  expect(await list(1), 'in place of one that its town has all but finished').toEqual([first]);
});
