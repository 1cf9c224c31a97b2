import { expect, it } from 'vitest';
import { getQuantityValue } from '../../rules/amount';
import { PassQuestCondition } from '../../rules/pass';
import { type Player, play, refused } from '../testing/play';

const APP = 'app.quillmoor.game';
const receipt = (product: string, orderId: string) => JSON.stringify({ productId: `${APP}.${product}`, orderId });
const gemsOf = ({ member }: Player) => getQuantityValue(member.currency['1']);

it('gives each order once, and twice as many gems the first time', async () => {
  const game = play();
  const [anna, ben] = [await game.join(), await game.join()];
  const buy = (who: Player, orderId: string, type = '1') =>
    who.post('/shop/buyWithCash', { receipt: receipt('gems300', orderId), type });
  const start = gemsOf(anna);
  expect(await anna.post('/shop/claimChargeRewards')).toMatchObject(refused('nothingBoughtYet'));
  expect(await buy(anna, 'a', '3')).toMatchObject(refused('invalidOrder'));
  expect(await buy(anna, 'a')).toMatchObject({ isSuccess: true });
  expect(await buy(anna, 'a')).toMatchObject({ isSuccess: true });
  expect(gemsOf(anna) - start).toBe(600);
  expect(await buy(ben, 'a')).toMatchObject(refused('invalidOrder'));
  await anna.post('/shop/buyWithCash', { receipt: JSON.parse(receipt('gems300', 'b')), type: '1' });
  expect(gemsOf(anna) - start).toBe(900);
  expect(anna.member).toMatchObject({ purchase: { 1002: 2 }, shopDiamond: { items: { 1002: { purchased: 2 } } } });

  expect(await anna.post('/shop/claimChargeRewards')).toMatchObject(refused('notAvailable')); // not open yet
  await anna.change(({ member }) => {
    member.campaignClearTimes = 4;
  });
  expect(await anna.post('/shop/claimChargeRewards')).toMatchObject({ isSuccess: true });
  expect(await anna.post('/shop/claimChargeRewards')).toMatchObject(refused('giftClaimed'));
});

it('takes no receipt unless it may', async () => {
  const anna = await play({ testStore: false }).join();
  const answer = await anna.post('/shop/buyWithCash', { receipt: receipt('gems300', 'a'), type: '1' });
  expect(answer).toMatchObject(refused('invalidOrder'));
  const ids = { itemId: '1002', type: '1' };
  expect(await anna.post('/shop/buyWithCashPreValidate', ids)).toMatchObject(refused('notInStore'));
  expect(await anna.post('/pass/preValidate')).toMatchObject(refused('notInStore'));
  const ben = await play().join();
  for (const forged of ['', 'null', '{"productId":"x"}', {}]) {
    expect(await ben.post('/shop/buyWithCash', { receipt: forged, type: '1' })).toMatchObject(refused('invalidOrder'));
  }
});

it('offers gifts when the client knows that it has come far enough, and each once', async () => {
  const game = play();
  const anna = await game.veteran();
  const check = (itemId: string, type: string) => anna.post('/shop/buyWithCashPreValidate', { itemId, type });
  expect(await check('3001', '3')).toMatchObject(refused('productNotOffered'));
  await anna.change(({ own }) => {
    own.landProgress = 3;
  });
  expect(anna.member.stageGift).toBeUndefined();
  await anna.post('/campaign/refresh');
  expect(anna.member).toMatchObject({ shopGift: { items: { 3001: { purchased: 0 } } } });
  expect(await check('4002', '4')).toMatchObject(refused('notInStore'));
  expect(await check('4001', '4')).toMatchObject({ isSuccess: true });

  game.time += 25 * 3_600_000;
  expect(await check('4001', '4')).toMatchObject(refused('offerEnded'));
  const late = await anna.post('/shop/buyWithCash', { receipt: receipt('stage', 'late'), type: '4' });
  expect(late).toMatchObject({ isSuccess: true }); // it was paid in time
  expect(await check('4001', '4')).toMatchObject(refused('alreadyBought'));
});

it('gives a paid gift also where it was never on offer', async () => {
  const anna = await play().join();
  await anna.post('/shop/buyWithCash', { receipt: receipt('starter', 'a'), type: '3' });
  expect(anna.member).toMatchObject({ purchase: { 3001: 1 }, shopGift: { items: { 3001: { purchased: 1 } } } });
});

it('leads along the season pass', async () => {
  const game = play();
  const anna = await game.veteran();
  const claim = () => anna.post('/pass/claimAllRewards');
  expect(await claim()).toMatchObject(refused('notEnoughPassPoints'));
  expect(await anna.post('/pass/claimAllQuest')).toMatchObject(refused('noPassQuestFinished'));
  await anna.change(({ member }) => {
    for (const quest of Object.values(member.pass.quests).slice(0, 2)) quest.progress = quest.goal;
    member.currency['1'] = { gained: 1000, lost: 0 };
  });
  expect(await anna.post('/pass/refreshQuest')).toMatchObject(refused('unclaimedPassQuests'));
  await anna.post('/pass/claimAllQuest');
  expect(anna.member.pass.point).toBe(4);
  expect(await anna.post('/pass/buyPoint', { point: 247 })).toMatchObject(refused('noMorePassPoints'));
  expect(await anna.post('/pass/buyPoint', { point: -5 })).toMatchObject(refused('invalidRequest'));
  await anna.post('/pass/buyPoint', { point: 6 });
  expect(gemsOf(anna)).toBe(970);
  await claim();
  expect(gemsOf(anna)).toBe(985);

  expect(await anna.post('/pass/buy', { receipt: receipt('gems300', 'x') })).toMatchObject(refused('invalidOrder'));
  await anna.post('/pass/buy', { receipt: receipt('pass', 'y') });
  expect(await anna.post('/pass/preValidate')).toMatchObject(refused('passAlreadyUnlocked'));
  await claim();
  expect(gemsOf(anna)).toBe(1285);
  expect(await claim()).toMatchObject(refused('notEnoughPassPoints'));

  for (let i = 0; i < 3; i++) expect(await anna.post('/pass/refreshQuest')).toMatchObject({ isSuccess: true });
  expect(await anna.post('/pass/refreshQuest')).toMatchObject(refused('noPassQuestRefreshLeft'));
  game.time += 31 * 86_400_000;
  await anna.post('/pass/get');
  expect(anna.member.pass).toMatchObject({ point: 0, activated: false, baseRewards: {}, refreshTimes: 0 });
});

it('asks for nothing that cannot be done any more, or not yet', async () => {
  const game = play();
  const anna = await game.veteran();
  const conditions = async () => {
    const met = new Set<string>();
    for (let day = 0; day < 20; day++) {
      game.time += 86_400_000;
      await anna.post('/pass/get');
      for (const { condition } of Object.values(anna.member.pass.quests)) met.add(condition);
    }
    return met;
  };
  const { WONDER_DONATIONS, FACTION_DONATIONS, TRADES, RUNES } = PassQuestCondition;
  const asked = async () => {
    const met = await conditions();
    return [WONDER_DONATIONS, FACTION_DONATIONS, TRADES, RUNES].filter((one) => met.has(one));
  };
  expect(await asked()).toEqual([WONDER_DONATIONS, FACTION_DONATIONS, RUNES]);
  await anna.change(({ campaign, own, member, tables, now }) => {
    if (campaign.wonder) campaign.wonder.stageId = '0';
    for (const id of tables.Faction.keys()) member.faction[id] = { id, favor: 40_000, favorLevel: 3 };
    if (own.trade) own.trade.settlement['10101'] = { exploredAt: now, sellList: [], recycleList: [] };
    const found = { options: [], refresh: 0, claimed: true };
    own.remains = Object.fromEntries(Object.keys(campaign.map).map((id) => [id, found]));
  });
  expect(await asked()).toEqual([TRADES]);
});

it('renews the quests of the season pass only while their points lead somewhere', async () => {
  const anna = await play().join();
  await anna.change(({ member }) => {
    member.currency['1'] = { gained: 100, lost: 0 };
    member.pass.point = 250;
  });
  expect(await anna.post('/pass/refreshQuest')).toMatchObject(refused('noMorePassPoints'));
  expect(gemsOf(anna)).toBe(100);
});
