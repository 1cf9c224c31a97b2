import { expect, test } from 'vitest';
import { createCampaign } from './create';
import { getBook, getCard, getPlayer, START } from './fixtures';
import type { Realm } from './realm';
import { refreshMember } from './strength';
import type { AttributeRow, HouseRow, Rulebook, Tables } from './tables';

const row = (AttributeID: string, Type: string, BaseValue: number, more: Partial<AttributeRow> = {}) => ({
  AttributeID,
  Type,
  BaseValue,
  EffectiveConditionType: '0',
  ...more,
});
const rows: AttributeRow[] = [
  row('earn', '101', 10, { BaseValueLevelCoefficient: 2, IntervalTime: 60, IntervalTimeLevelCoefficient: -5 }),
  row('own half more', '103', 0.5),
  row('land half more', '103', 0.5, { EffectiveConditionType: '1' }),
  row('homes a quarter more', '103', 0.25, { EffectiveConditionType: '3', EffectiveConditionParameter: ['1'] }),
  row('homes next door twice as much', '103', 1, {
    EffectiveConditionType: '8',
    EffectiveConditionParameter: ['1'],
  }),
  row('houses', '206', 5),
  row('needs', '601', 3),
  row('camp needs', '601', 2),
  row('crowded', '103', -0.1, { EffectiveConditionType: '1' }),
];
const house = (HouseID: string, Type: string, more: Partial<HouseRow> = {}): HouseRow => ({
  HouseID,
  BaseID: HouseID,
  Type,
  Age: '1',
  Quality: '1',
  MaxStarLevel: 5,
  BaseAttributeID: ['earn', 'houses'],
  PopulationDemand: 'needs',
  HouseSetID: ['s'],
  ...more,
});
const star = { StarAttributeID: ['own half more'], StarAttributeNeedStar: [1], StarAttributeNeedLevel: [3] };
const inn = house('inn', '4', { BaseAttributeID: ['earn', 'homes next door twice as much'], HouseSetID: undefined });
const houses = [house('home', '1', star), house('shop', '4'), inn];

const base = getBook();
const tables: Tables = {
  ...base.tables,
  Attribute: new Map(rows.map((one) => [one.AttributeID, one])),
  House: new Map(houses.map((one) => [one.HouseID, one])),
  HouseSet: new Map([
    [
      's',
      { HouseSetID: 's', HouseID: ['home', 'shop'], EffectiveCondition: [2], AttributeID: ['homes a quarter more'] },
    ],
  ]),
  LandBuff: new Map([['rich', { LandBuffID: 'rich', AttributeID: ['land half more'] }]]),
  TownHall: new Map([['1', { TownHallLevel: '1', BaseAttributeID: [], PopulationDemand: 'camp needs' }]]),
  PopulationBuff: new Map([
    ['101', { PopulationBuffID: '101', PopulationBuffCondition: [0, 1], AttributeID: ['crowded'] }],
    ['102', { PopulationBuffID: '102', PopulationBuffCondition: [1, 9] }],
  ]),
};
const book: Rulebook = { ...base, tables };

/** Two buildings on land of their own, in a campaign with the population buff alone. */
function build() {
  const player = getPlayer('a1');
  const setting = { '1': '101', '51': '4', '5': '502' };
  const campaign = createCampaign({ id: 'k1', shortId: 'k1', stageId: '10102', setting, now: START }, player, book);
  const member = campaign.member.a1 ?? expect.fail();
  campaign.setting = { '104': '1' };
  campaign.cellBuffList = [];
  const sites = { '3-3': getCard('c1', 'home', { level: 3, star: 1 }), '3-4': getCard('c2', 'shop') };
  for (const [id, building] of Object.entries(sites)) {
    Object.assign(campaign.map[id] ?? expect.fail(), { ownerId: 'a1', building });
  }
  const realm: Realm = { campaign, players: { a1: player }, book, now: START, deeds: [] };
  refreshMember(realm, 'a1');
  return { campaign, member, realm, refresh: () => refreshMember(realm, 'a1') };
}

test('levels count, percentages that reach a building are added up and applied once', () => {
  const { member } = build();
  const start = START / 1000;
  expect(member.developmentEarnRate).toEqual([
    { cellId: '3-3', valuePerTick: 23.1, interval: 50, checkTime: start }, // 14 x (1 + 0.5 + 0.25 - 0.1)
    { cellId: '3-4', valuePerTick: 9, interval: 60, checkTime: start },
  ]);
  expect(member).toMatchObject({ populationLimit: 10, populationOccupy: 8, populationBuffId: '101' });
  expect(member.buildingSet?.s?.building).toEqual({ home: true, shop: true });
});

test('a buff of the land helps only what stands on it; started ticks go on', () => {
  const { campaign, member, realm, refresh } = build();
  campaign.map['3-4']?.landBuff.push('rich');
  member.population.gained = 8;
  realm.now += 30_000;
  refresh();
  expect(member.populationBuffId).toBe('102');
  expect(member.developmentEarnRate.map(({ valuePerTick }) => valuePerTick)).toEqual([24.5, 15]);
  expect(member.developmentEarnRate.map(({ checkTime }) => checkTime)).toEqual([START / 1000, START / 1000]);
});

test('a good neighbour helps the six plots around, and there only whom it is meant for', () => {
  const { campaign, member, refresh } = build();
  const sites = { '3-4': 'inn', '3-5': 'shop', '4-4': 'home', '6-2': 'home' };
  for (const [id, house] of Object.entries(sites)) {
    Object.assign(campaign.map[id] ?? expect.fail(), { ownerId: 'a1', building: getCard(id, house) });
  }
  Object.assign(campaign.map['3-3'] ?? expect.fail(), { building: null });
  refresh();
  const yieldOf = (id: string) => member.developmentEarnRate.find((rate) => rate.cellId === id)?.valuePerTick ?? 0;
  expect(yieldOf('4-4')).toBe(yieldOf('6-2') + 10); // a home beside the inn, and one far off
  expect(yieldOf('3-5')).toBe(yieldOf('3-4')); // the shop has nothing of it
});

test('a site that is not finished gives and needs nothing', () => {
  const { campaign, member, refresh } = build();
  Object.assign(campaign.map['3-4'] ?? expect.fail(), { buildEndTime: START + 1000 });
  refresh();
  expect(member.developmentEarnRate.map(({ cellId }) => cellId)).toEqual(['3-3']);
  expect(member).toMatchObject({ populationLimit: 5, populationOccupy: 5 });
});
