import { expect, test } from 'vitest';
import { CellType } from './cell';
import { createCampaign, joinCampaign, leaveCampaign } from './create';
import { getBook, getPlayer, getTown, START } from './fixtures';
import { getSurroundCell } from './hex';
import { claimLand } from './site';

const book = getBook();
const create = (setting: Record<string, string> | undefined, clears: number, id = 'k1') =>
  createCampaign(
    { id, shortId: id, stageId: '10101', setting, now: START },
    getPlayer('a1', { campaignClearTimes: clears }),
    book,
  );
const typeOf = (cell: string) => book.tables.Cell.get(cell)?.Type;

test.each([
  ['first', undefined, 0, 3, [16, 0, 0]],
  ['second', { '1': '101', '2': '201', '5': '504', '51': '4' }, 1, 4, [31, 2, 0]],
  ['small', { '1': '101', '2': '201', '3': '301', '5': '501' }, 3, 6, [70, 6, 7]],
  ['medium', { '1': '101', '2': '201', '3': '302', '5': '505' }, 6, 7, [100, 8, 7]],
  ['team, extra large', { '1': '102', '2': '201', '4': '403', '5': '501', '6': '601' }, 6, 10, [222, 14, 7]],
])('%s map: plots, ruins and wonder, and every land comes out of the fog', (_, setting, clears, radius, counts) => {
  for (const id of ['k1', 'k2', 'k3']) {
    const campaign = create(setting, clears, id);
    const cells = Object.values(campaign.map);
    const count = (...types: string[]) => cells.filter(({ cell }) => types.includes(typeOf(cell) ?? '')).length;
    const { Plant, Mineral, Animal, Remains, Wonder } = CellType;
    expect(campaign.mapRadius).toBe(radius);
    expect([count(Plant, Mineral, Animal), count(Remains), count(Wonder)]).toEqual(counts);
    expect(campaign.wonder === undefined).toBe(counts[2] === 0);

    const realm = { campaign, players: { a1: getPlayer('a1') }, book, now: START, deeds: [] };
    const isLand = ({ fog, ownerId, cell }: (typeof cells)[number]) =>
      !fog && !ownerId && [Plant, Mineral, Animal].some((type) => type === typeOf(cell));
    for (let land = cells.find(isLand); land; land = Object.values(campaign.map).find(isLand)) {
      claimLand(realm, 'a1', land.id);
      const { claimQueue } = campaign.member.a1 ?? expect.fail();
      if (claimQueue.length) realm.now += 1;
      for (const next of getSurroundCell(land.id, radius)) {
        const cell = campaign.map[next ?? ''];
        if (cell) cell.fog = false;
      }
    }
    const hidden = Object.values(campaign.map).filter(({ fog, cell }) => fog && typeOf(cell) !== Wonder);
    expect(hidden).toEqual([]);
  }
});

test('the first campaign is the same for everybody and begins on a cleared land beside the camp', () => {
  const campaign = create(undefined, 0);
  expect(create(undefined, 0, 'other').map).toEqual(campaign.map);
  expect(campaign).toMatchObject({ manualCollect: true, mapRadius: 3 });
  expect(campaign).not.toHaveProperty('setting');
  expect(campaign.member.a1).toMatchObject({ landProgress: 1, color: 1, camp: { cellId: '3-3', level: 1 } });
  expect(campaign.map['2-2']).toMatchObject({ ownerId: 'a1', fog: false });
  expect(getSurroundCell('3-3', 3).every((id) => id && campaign.map[id]?.fog === false)).toBe(true);
});

test('members get colours and camps of their own; who leaves gives his land back', () => {
  const town = getTown(3, 4);
  const { campaign } = town;
  const members = () => Object.values(campaign.member);
  expect(new Set(members().map(({ color }) => color))).toEqual(new Set([1, 2, 3]));
  expect(new Set(members().map(({ camp }) => camp.cellId)).size).toBe(3);
  const { opening } = campaign;

  leaveCampaign(town, 'p1');
  expect(Object.keys(campaign.member)).toEqual(['p0', 'p2']);
  expect(Object.values(campaign.map).filter(({ ownerId }) => ownerId === 'p1')).toEqual([]);
  expect(campaign.opening).toBe(opening + 1);

  town.players.p9 = getPlayer('p9');
  joinCampaign(town, 'p9', 0.5);
  expect(campaign.member.p9).toMatchObject({ color: 2, stageEarningRate: 0.5 });
});
