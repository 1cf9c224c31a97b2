import { expect, test } from 'vitest';
import { AttributeCategory, AttributeResource, getAttributeCategory, getAttributeResource } from './attribute';
import { CampaignCellState, CellCategory, getCellCategory, getCellState, getCellType } from './cell';
import { getBook } from './fixtures';

const { tables } = getBook();
const cellOf = (type: string) => [...tables.Cell.values()].find((row) => row.Type === type)?.CellID ?? '';

test.each([
  ['1', null, '1', CellCategory.Terrain],
  ['1', 'a1', '1', CellCategory.Birthplace],
  ['3', null, '3', CellCategory.Terrain],
  ['5', null, '5', CellCategory.Resource],
  ['5', 'a1', '0', CellCategory.None],
  ['8', null, '8', CellCategory.Remains],
  ['9', null, '9', CellCategory.Wonder],
])('a cell of type %s that belongs to %s has type %s', (row, ownerId, type, category) => {
  const land = { cell: cellOf(row), ownerId };
  expect(getCellType(land, tables)).toBe(type);
  expect(getCellCategory(land, tables)).toBe(category);
});

const building = { id: 'c1', configId: '1', star: 0, level: 1, locked: false, flip: false, attributes: [] };
test.each([
  [{ building, buildEndTime: 9, claimEndTime: 9 }, CampaignCellState.IN_BUILD],
  [{ claimEndTime: 9 }, CampaignCellState.IN_CLAIM],
  [{ building, preBuildTimestamp: 9 }, CampaignCellState.PRE_BUILD],
  [{ preClaimTimestamp: { a1: 9 } }, CampaignCellState.PRE_CLAIM],
  [{ preClaimTimestamp: { b2: 9 } }, CampaignCellState.RAW],
  [{ building, ownerId: 'a1' }, CampaignCellState.BUILT],
  [{ ownerId: 'a1' }, CampaignCellState.CLAIMED],
])('%j is in state %i', (site, state) => {
  expect(getCellState({ ownerId: null, building: null, ...site }, 'a1')).toBe(state);
});

test.each([
  ['101', AttributeCategory.EARN, AttributeResource.DEVELOPMENT],
  ['206', AttributeCategory.VALUE, AttributeResource.POPULATION_LIMIT],
  ['207', AttributeCategory.EXTRA_EARN, AttributeResource.POPULATION],
  ['405', AttributeCategory.INTERVAL_PERCENTAGE, AttributeResource.MATERIAL],
  ['503', AttributeCategory.VALUE, AttributeResource.DEVELOP_TIME_EXCHANGE],
  ['602', AttributeCategory.BONUS, AttributeResource.POPULATION_OCCUPY],
  ['706', AttributeCategory.VALUE, AttributeResource.PRODUCTION_LIMIT],
  ['10002', AttributeCategory.VALUE, AttributeResource.CLAIM_TIME],
  ['10003', AttributeCategory.PERCENTAGE, AttributeResource.BUILD_TIME],
  ['10033', AttributeCategory.VALUE, AttributeResource.SPECIAL],
  ['77', AttributeCategory.VALUE, AttributeResource.SPECIAL],
])('attribute %s is of category %s and resource %s', (type, category, resource) => {
  expect(getAttributeCategory(type)).toBe(category);
  expect(getAttributeResource(type)).toBe(resource);
});
