import { expect, test } from 'vitest';
import { AttributeType, getSpecialAttributeValue } from './attribute';
import type { ICampaignAttribute, ICampaignMember } from './campaign';
import { getBook, getTown } from './fixtures';
import { getBuffConditionRange, getHouseBuildTime, getLandClaimTime, getReclaimPrice } from './land';
import type { AttributeRow, Rulebook } from './tables';

const rows: AttributeRow[] = [
  { AttributeID: 'all', Type: '10001', BaseValue: 0, EffectiveConditionType: '1' },
  { AttributeID: 'own', Type: '10006', BaseValue: 0, EffectiveConditionType: '0' },
  {
    AttributeID: 'homes',
    Type: '10003',
    BaseValue: 0,
    EffectiveConditionType: '3',
    EffectiveConditionParameter: ['1'],
  },
  { AttributeID: 'shift', Type: '10010', BaseValue: 0, ParameterA: ['102', '103'], ParameterC: [-0.2] },
];
const withRows = (book: Rulebook): Rulebook => ({
  ...book,
  tables: { ...book.tables, Attribute: new Map(rows.map((row) => [row.AttributeID, row])) },
});
const game = withRows(getBook());
const focus = withRows(getBook('focus'));
const own = getTown(1, 0).campaign.member.p0 ?? expect.fail();
const entry = (type: string, value: number, attributeId = 'all', sourceId?: string): ICampaignAttribute => ({
  type,
  attributeId,
  value,
  sourceId,
});
const member = (landProgress: number, more: Partial<ICampaignMember> = {}) => ({ ...own, landProgress, ...more });

test.each([
  ['the third campaign', 7, 2, [], 8],
  ['a quarter less', 7, 2, [entry('10001', -0.25), entry('10001', 0.5)], 6],
  ['cleared', 7, 2, [entry('10001', 0.25), entry('10002', 1)], 0],
  ['many campaigns', 15, 9, [], 120],
  ['more land than the table knows', 5000, 9, [], 0],
])('claim time: %s', (_, lands, clears, claimTimeAttributes, seconds) => {
  expect(getLandClaimTime(member(lands, { claimTimeAttributes }), 0, clears, game.tables)).toBe(seconds);
});

test('marked lands count as claimed for the time, not for the price', () => {
  expect(getLandClaimTime(member(5), 2, 1, focus.tables)).toBe(focus.tables.LandProgress.get('7')?.ReclaimTime[1]);
  expect(getReclaimPrice(member(2), 2, game.tables)).toBe(10);
});

test.each([
  [[], 1000],
  [[entry('10006', -1.5)], 10],
  [[entry('10006', 0.1)], 1100],
  [[entry('10006', -0.5, 'own', '3-3')], 1000],
  [[entry('10006', -0.5, 'own')], 500],
])('price of the eleventh land with %j is %i', (specialAttributes, price) => {
  expect(getReclaimPrice(member(10, { specialAttributes }), 0, game.tables)).toBe(price);
  expect(getSpecialAttributeValue({ specialAttributes }, AttributeType.CLAIM_QUEUE_COUNT, game.tables)).toBe(0);
});

test('building time changes for the buildings that an attribute names', () => {
  const builder = member(10, { buildTimeAttributes: [entry('10003', 0.5, 'homes')] });
  expect(getHouseBuildTime(builder, { buildingType: '1' }, 2, game.tables)).toBe(5);
  expect(getHouseBuildTime(builder, { buildingType: '2' }, 2, game.tables)).toBe(10);
});

test.each([
  ['102', [0.6, 0.8]],
  ['103', [0.8, 1.4]],
  ['104', [1.4, 1.8]],
])('a shifted border moves both neighbours: %s', (id, range) => {
  const specialAttributes = [entry('10010', 1, 'shift')];
  const bounds = game.tables.PopulationBuff.get(id)?.PopulationBuffCondition ?? [];
  const moved = getBuffConditionRange(
    { specialAttributes },
    AttributeType.POPULATION_BUFF_CONDITION,
    id,
    bounds,
    game.tables,
  );
  expect(moved.map((bound) => Math.round(bound * 10) / 10)).toEqual(range);
});
