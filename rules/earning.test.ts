import { describe, expect, test } from 'vitest';
import type { ICampaignMember, IMaterialEarnRate } from './campaign';
import { earn, earnAhead, pauseMaterialOutput, resumeMaterialOutput } from './earning';
import { getTown } from './fixtures';
import type { AttributeRow, Tables } from './tables';

const town = getTown(1, 0);
const { campaign } = town;

/** Wood from nothing, planks from two of wood each. */
const rows: AttributeRow[] = [
  { AttributeID: '1', Type: '401', BaseValue: 1, ParameterA: ['wood'] },
  { AttributeID: '2', Type: '401', BaseValue: 1, ParameterA: ['plank'], ParameterB: ['wood'], ParameterC: [2] },
];
const tables: Tables = { ...town.book.tables, Attribute: new Map(rows.map((row) => [row.AttributeID, row])) };

function member(more: Partial<ICampaignMember>): ICampaignMember {
  const own = campaign.member.p0 ?? expect.fail();
  const none = { developmentEarnRate: [], populationEarnRate: [], materialEarnRate: [], productionEarnRate: undefined };
  const stocks = { development: { gained: 0, lost: 0 }, population: { gained: 0, lost: 0 }, material: {} };
  return { ...own, ...none, ...stocks, ...more };
}
const rate = (valuePerTick: number, interval: number, checkTime = 0) => ({
  cellId: '1-1',
  valuePerTick,
  interval,
  checkTime,
});
const maker = (attributeId: string, valuePerTick: number, interval: number, checkTime = 0): IMaterialEarnRate => ({
  ...rate(valuePerTick, interval, checkTime),
  attributeId,
});

test('only whole ticks count, and the started one goes on', () => {
  const one = member({ developmentEarnRate: [rate(0.1, 4)] });
  earn(campaign, one, 10, tables);
  expect(one.development.gained).toBe(0.2);
  expect(one.developmentEarnRate[0]?.checkTime).toBe(8);
  earn(campaign, one, 12, tables);
  expect(one.development.gained).toBe(0.3);
});

test.each([
  ['stops at the limit', { gained: 20, lost: 5 }, 18, 60, 23],
  ['falls to a lowered limit at the next tick', { gained: 30, lost: 5 }, 18, 60, 23],
  ['stays as it is until then', { gained: 30, lost: 5 }, 18, 9, 30],
])('population %s', (_, population, populationLimit, time, gained) => {
  const one = member({ population, populationLimit, populationEarnRate: [rate(1, 10)] });
  earn(campaign, one, time, tables);
  expect(one.population.gained).toBe(gained);
});

test.each([
  [6, 3, 18],
  [6, 30, 50],
  [-2, 30, 0],
])('production of %i an hour comes to %i hours later', (valuePerTick, hours, value) => {
  const one = member({ productionLimit: 50, productionEarnRate: rate(valuePerTick, 3600) });
  earn(campaign, one, hours * 3600, tables);
  expect(one.production).toEqual({ gained: value, lost: 0 });
});

describe('workshops', () => {
  test('use what gatherers have made by then, and miss a tick without it', () => {
    const one = member({ materialEarnRate: [maker('1', 1, 10), maker('2', 3, 15)] });
    earn(campaign, one, 60, tables);
    // 15 s: one piece of wood is too little; 30 s and 45 s make planks, so does 60 s with what came since.
    expect(one.material).toEqual({ wood: { gained: 6, lost: 6 }, plank: { gained: 9, lost: 0 } });
  });

  test('the first in the list takes the last pieces', () => {
    const list = [maker('2', 1, 10), maker('2', 100, 10)];
    const one = member({ material: { wood: { gained: 3, lost: 0 } }, materialEarnRate: list });
    earn(campaign, one, 10, tables);
    expect(one.material.plank).toEqual({ gained: 1, lost: 0 });
  });
});

test('a pause earns nothing and keeps the started tick', () => {
  const one = member({ materialEarnRate: [maker('1', 1, 10)] });
  earn(campaign, one, 14, tables);
  pauseMaterialOutput(one, 14, tables, 'wood');
  earn(campaign, one, 100, tables);
  earnAhead(campaign, one, 100, 50, tables);
  expect(one.material.wood?.gained).toBe(1);
  resumeMaterialOutput(one, 100, tables, 'wood', '1-1');
  earn(campaign, one, 105, tables);
  expect(one.material.wood?.gained).toBe(1);
  earn(campaign, one, 106, tables);
  expect(one.material.wood?.gained).toBe(2);
  expect(one.materialEarnRate[0]).not.toHaveProperty('pauseTime');
});
