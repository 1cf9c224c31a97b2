import { expect, it } from 'vitest';
import { getQuantityValue } from '../../rules/amount';
import { development } from '../../rules/items';
import { grant } from '../grant';
import { play, refused, TEAM } from '../testing/play';

const MATERIALS = ['1001', '1002', '1003', '1004', '1005'];

it('a team builds its wonder stage by stage, is rewarded and makes offerings', async () => {
  const game = play();
  const [anna, ben] = [await game.veteran(), await game.veteran()];
  await anna.post('/campaign/create', { setting: TEAM });
  expect(await ben.post('/campaign/join', { campaignId: anna.campaign.shortId })).toMatchObject({ isSuccess: true });
  const donate = (index: number, count: number) => anna.post('/campaignWonder/donate', { index, count });
  expect(await donate(1, 1)).toMatchObject(refused('notEnoughMaterials'));
  for (const player of [anna, ben]) {
    await player.change((state) =>
      grant(
        state,
        MATERIALS.map((id) => ({ type: '4', id, value: 9000 })),
      ),
    );
  }
  const material = anna.campaign.wonder?.exchange['1'];
  const limit = material?.limit ?? 0;
  expect(await donate(9, 1)).toMatchObject(refused('noSuchDonation'));
  expect(await donate(1, limit + 1)).toMatchObject(refused('donationLimitReached'));
  await donate(1, 100);
  expect(anna.campaign.wonder).toMatchObject({ stageId: '201', point: 100 });
  expect(getQuantityValue(anna.own.material[material?.id ?? ''])).toBe(8900);

  await anna.change(({ campaign }) => {
    if (campaign.wonder) campaign.wonder.point = 4990;
  });
  await donate(1, 50); // only ten are needed
  expect(anna.campaign.wonder).toMatchObject({ stageId: '201', point: 5000 });
  expect(getQuantityValue(anna.own.material[material?.id ?? ''])).toBe(8890);
  expect(await donate(1, 1)).toMatchObject(refused('wonderStageFull'));

  game.time += 43_200_000; // the stage also takes its time
  const late = { index: 1, count: 1 };
  expect(await ben.post('/campaignWonder/donate', late)).toMatchObject(refused('wonderStageFull')); // he sees the old one
  await anna.post('/campaign/refresh');
  expect(anna.campaign.wonder).toMatchObject({ stageId: '202', point: 0 });
  const claim = { stageId: '201' };
  expect(await ben.post('/campaignWonder/claimRankRewards', claim)).toMatchObject(refused('noRankRewards'));
  expect(await ben.post('/campaignWonder/altarSpin')).toMatchObject(refused('noOfferingLeft'));
  expect(await anna.post('/campaignWonder/claimRankRewards', claim)).toMatchObject({ isSuccess: true });
  expect(getQuantityValue(anna.member.wonderPiece['70001'])).toBeGreaterThan(0);
  expect(await anna.post('/campaignWonder/claimRankRewards', claim)).toMatchObject(refused('rankRewardsClaimed'));

  for (let left = 2; left >= 0; left--) {
    const offering = await anna.post('/campaignWonder/altarSpin');
    expect(offering.data?.rewards).toHaveLength(1);
    expect(anna.campaign.wonder?.altar[anna.member.shortId]?.spinTimes).toBe(left);
  }
  expect(await anna.post('/campaignWonder/altarSpin')).toMatchObject(refused('noOfferingLeft'));
});

it('a wonder of one’s own advances with the donation that completes a stage, up to the end', async () => {
  const anna = await play().veteran();
  await anna.change((state) =>
    grant(
      state,
      MATERIALS.map((id) => ({ type: '4', id, value: 9000 })),
    ),
  );
  for (const [stage, next] of [
    ['101', '102'],
    ['102', '103'],
    ['103', '104'],
    ['104', '0'],
  ]) {
    expect(anna.campaign.wonder?.stageId).toBe(stage);
    await anna.change(({ campaign, tables }) => {
      const { wonder } = campaign;
      if (wonder) wonder.point = (tables.WonderStage.get(wonder.stageId)?.EvolveCondition[0] ?? 0) - 1;
    });
    await anna.post('/campaignWonder/donate', { index: 1, count: 1 });
    expect(anna.campaign.wonder?.stageId).toBe(next);
  }
  expect(Object.keys(anna.campaign.wonder?.rank ?? {})).toEqual(['101', '102', '103', '104']);
  expect(await anna.post('/campaignWonder/donate', { index: 1, count: 1 })).toMatchObject(refused('wonderStageFull'));
  expect(await anna.post('/campaignWonder/altarSpin')).toMatchObject({ isSuccess: true });
});

it('whoever focuses can pay a stage with what his land earns: materials are rare there', async () => {
  const anna = await play({ edition: 'focus' }).veteran();
  const wonder = () => anna.campaign.wonder;
  await anna.change((state) => grant(state, [development(900_000)]));
  const [index = ''] = Object.entries(wonder()?.exchange ?? {}).find(([, { type }]) => type === '6') ?? [];
  await anna.post('/campaignWonder/donate', { index: Number(index), count: 2500 });
  expect(wonder()?.stageId).toBe('102');
  const asked = wonder()?.altar[anna.member.shortId]?.materials ?? [];
  expect(asked.map(({ value }) => value <= 10)).toEqual([true]);
});
