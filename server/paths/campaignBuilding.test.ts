import { beforeEach, describe, expect, it } from 'vitest';
import { getQuantityValue } from '../../rules/amount';
import { development } from '../../rules/items';
import { addCard, grant } from '../grant';
import { type Play, type Player, play, refused } from '../testing/play';

const GEM = { type: '1', id: '1' };
const DUST = { type: '1', id: '4' };

let game: Play;
let anna: Player;
beforeEach(async () => {
  game = play();
  anna = await game.veteran();
});

const amount = ({ id }: { id: string }) => getQuantityValue(anna.member.currency[id]);

/** Cards of one quality, all of the same House. */
async function cards(count: number, quality = '1') {
  const before = new Set(Object.keys(anna.member.building));
  await anna.change((state) => {
    const house = [...state.tables.House.values()].find((row) => row.Quality === quality && row.MaxStarLevel === 5);
    for (let i = 0; i < count; i++) addCard(state, house?.HouseID ?? '');
  });
  return Object.keys(anna.member.building).filter((id) => !before.has(id));
}
const give = (amounts: { type: string; id: string; value: number }[]) => anna.change((state) => grant(state, amounts));
const card = (id = '') => anna.member.building[id];

/** Some land of the player's own, free to build on. */
async function land() {
  const cell = Object.values(anna.campaign.map).find((one) => !one.ownerId && !one.fog && /^[567]/.test(one.cell));
  await give([development(1e6)]);
  await anna.post('/campaignLand/claim', { cellId: cell?.id });
  game.time += 60_000;
  await anna.post('/campaign/refresh');
  return cell?.id ?? '';
}

describe('a building on the map', () => {
  it('can be called off, hurried for gems, turned and taken down', async () => {
    const cellId = await land();
    const [buildingId = ''] = await cards(1);
    const build = () => anna.post('/campaignBuilding/construct', { cellId, buildingId, flip: false });
    await anna.change(({ own }) => {
      own.landProgress = 12; // the first lands are built on at once
    });
    await build();
    expect(await anna.post('/campaignBuilding/level', { buildingId, upLevel: 1 })).toMatchObject(refused('notBuilt'));
    expect(await anna.post('/campaignBuilding/destroy', { cellId })).toMatchObject(refused('notBuilt'));
    await anna.post('/campaignBuilding/cancelConstruct', { buildingId });
    expect(card(buildingId)).not.toHaveProperty('cellId');
    expect(anna.campaign.map[cellId]).toMatchObject({ building: null, ownerId: anna.member.shortId });

    await build();
    await anna.change(({ member }) => {
      member.currency['1'] = { gained: 0, lost: 0 };
    });
    expect(await anna.post('/campaignBuilding/completeBuild', { cellId })).toMatchObject(refused('notEnoughCurrency'));
    await give([{ ...GEM, value: 100 }]);
    await anna.post('/campaignBuilding/completeBuild', { cellId });
    expect(amount(GEM)).toBeLessThan(100);
    expect(anna.own.developmentEarnRate.concat(anna.own.populationEarnRate).some((one) => one.cellId === cellId)).toBe(
      true,
    );
    expect(await anna.post('/campaignBuilding/cancelConstruct', { buildingId })).toMatchObject(
      refused('notUnderConstruction'),
    );

    await anna.post('/campaignBuilding/flip', { cellId });
    expect([card(buildingId)?.flip, anna.campaign.map[cellId]?.building?.flip]).toEqual([true, true]);
    expect(await anna.post('/campaignBuilding/dismantle', { uuids: [buildingId], advanced: false })).toMatchObject(
      refused('cardInUse'),
    );
    await anna.post('/campaignBuilding/destroy', { cellId });
    expect(card(buildingId)).not.toHaveProperty('cellId');
    expect(anna.own.developmentEarnRate.some((one) => one.cellId === cellId)).toBe(false);
  });

  it('of nobody may be removed by everybody', async () => {
    const cellId = await land();
    const [buildingId = ''] = await cards(1);
    expect(await anna.post('/campaignBuilding/destroySystem', { cellId })).toMatchObject(refused('invalidLand'));
    await anna.change(({ campaign, member }) => {
      const cell = campaign.map[cellId];
      if (cell)
        Object.assign(cell, { ownerId: null, building: { ...member.building[buildingId], id: 'old1', cellId } });
    });
    await anna.post('/campaignBuilding/destroySystem', { cellId });
    expect(anna.campaign.map[cellId]?.building).toBeNull();
  });
});

it('cards rise for development up to the limit of their stars', async () => {
  const [buildingId = ''] = await cards(1);
  const level = (upLevel: number) => anna.post('/campaignBuilding/level', { buildingId, upLevel });
  expect(await level(1)).toMatchObject(refused('notEnoughDevelopment'));
  await give([development(1e7)]);
  const before = getQuantityValue(anna.own.development);
  await level(1);
  expect(before - getQuantityValue(anna.own.development)).toBe(10);
  for (const wrong of [0, -1, 1.5]) expect(await level(wrong)).toMatchObject(refused('invalidRequest'));
  expect(await level(15)).toMatchObject(refused('tooManyLevels'));
  expect(card(buildingId)?.level).toBe(2);
});

it('stars cost dust, the last one of a purple card costs copies of it', async () => {
  const [buildingId = '', ...others] = await cards(5, '4');
  const star = (uuids: string[] = []) => anna.post('/campaignBuilding/star', { buildingId, uuids });
  await anna.change(({ member }) => {
    member.currency['3'] = { gained: 1e6, lost: 0 };
  });
  expect(await star()).toMatchObject(refused('notEnoughCurrency'));
  await give([{ ...DUST, value: 250 }]);
  await star();
  expect([card(buildingId)?.star, amount(DUST)]).toEqual([1, 0]);

  await anna.change(({ member }) => {
    const [one, locked] = [member.building[buildingId], member.building[others[3] ?? '']];
    if (one) one.star = 4;
    if (locked) locked.locked = true;
  });
  const [white = ''] = await cards(1);
  expect(await star(others.slice(0, 2))).toMatchObject(refused('wrongCardsForStar'));
  expect(await star([...others.slice(0, 2), white])).toMatchObject(refused('wrongCardsForStar'));
  expect(await star([...others.slice(0, 2), buildingId])).toMatchObject(refused('wrongCardsForStar'));
  expect(await star(others.slice(1))).toMatchObject(refused('cardLocked'));
  expect(others.every(card)).toBe(true);
  expect(await star(others.slice(0, 3))).toMatchObject({ isSuccess: true });
  expect([card(buildingId)?.star, others.filter(card)]).toEqual([5, others.slice(3)]);
  expect(await star()).toMatchObject(refused('cardAtMaxStar'));
});

it('all chosen cards are dismantled or none', async () => {
  const [white = '', locked = ''] = await cards(2);
  const [blue = ''] = await cards(1, '3');
  const dismantle = (uuids: string[], advanced = false) =>
    anna.post('/campaignBuilding/dismantle', { uuids, advanced });
  await anna.post('/campaignBuilding/setLock', { buildingId: locked, locked: true });
  expect(await dismantle([white, locked])).toMatchObject(refused('cardLocked'));
  expect(await dismantle([white, white])).toMatchObject(refused('invalidRequest'));
  expect(card(white)).toBeDefined();
  await give([{ ...GEM, value: 49 - amount(GEM) }]);
  expect(await dismantle([white, blue], true)).toMatchObject(refused('notEnoughCurrency'));
  await give([{ ...GEM, value: 1 }]);
  const { data } = await dismantle([white, blue], true);
  expect(data?.rewards).toContainEqual({ ...DUST, value: 50 });
  expect([amount(DUST), amount(GEM)]).toEqual([50, 0]);
  expect([card(white), card(blue)]).toEqual([undefined, undefined]);
});

it('the bag grows for gems until there is no more to buy', async () => {
  const limit = anna.member.buildingBagLimit;
  await give([{ ...GEM, value: 1e4 }]);
  for (let i = 0; i < 20; i++) await anna.post('/campaignBuilding/upgradeBag');
  expect(anna.member.buildingBagLimit).toBe(limit + 100);
  expect(await anna.post('/campaignBuilding/upgradeBag')).toMatchObject(refused('noLargerBag'));
});
