/** Whatever a building, an age, a buff, a rune or a celebrity does is an attribute. */
import type { IBuilding, ICampaignAttribute, ICampaignMember } from './campaign';
import type { AttributeRow, Tables } from './tables';

export enum AttributeType {
  DEVELOPMENT_RATE = '101',
  DEVELOPMENT_BONUS = '102',
  DEVELOPMENT_PERCENTAGE = '103',
  DEVELOPMENT_INTERVAL_BONUS = '104',
  DEVELOPMENT_INTERVAL_PERCENTAGE = '105',
  POPULATION_RATE = '201',
  POPULATION_BONUS = '202',
  POPULATION_PERCENTAGE = '203',
  POPULATION_INTERVAL_BONUS = '204',
  POPULATION_INTERVAL_PERCENTAGE = '205',
  POPULATION_LIMIT = '206',
  POPULATION_EXTRA_EARN = '207',
  HAPPINESS = '301',
  MATERIAL_RATE = '401',
  MATERIAL_BONUS = '402',
  MATERIAL_PERCENTAGE = '403',
  MATERIAL_INTERVAL_BONUS = '404',
  MATERIAL_INTERVAL_PERCENTAGE = '405',
  MATERIAL_EXTRA_EARN = '406',
  DEVELOP_TIME_EXCHANGE_BONUS = '502',
  DEVELOP_TIME_EXCHANGE_PERCENTAGE = '503',
  POPULATION_OCCUPY = '601',
  POPULATION_OCCUPY_BONUS = '602',
  POPULATION_OCCUPY_PERCENTAGE = '603',
  PRODUCTION_INCREASE_RATE = '701',
  PRODUCTION_INCREASE_BONUS = '702',
  PRODUCTION_INCREASE_PERCENTAGE = '703',
  PRODUCTION_INCREASE_INTERVAL_BONUS = '704',
  PRODUCTION_INCREASE_INTERVAL_PERCENTAGE = '705',
  PRODUCTION_LIMIT = '706',
  PRODUCTION_DECREASE_RATE = '801',
  PRODUCTION_DECREASE_BONUS = '802',
  PRODUCTION_DECREASE_PERCENTAGE = '803',
  PRODUCTION_DECREASE_INTERVAL_BONUS = '804',
  PRODUCTION_DECREASE_INTERVAL_PERCENTAGE = '805',
  CLAIM_TIME_PERCENTAGE = '10001',
  CLAIM_TIME_CLEAR = '10002',
  BUILD_TIME_PERCENTAGE = '10003',
  BUILD_TIME_CLEAR = '10004',
  CLAIM_QUEUE_COUNT = '10005',
  CLAIM_PRICE_PERCENTAGE = '10006',
  BUILD_QUEUE_COUNT = '10007',
  BUILD_PRICE_PERCENTAGE = '10008',
  BUILDING_LEVEL_LIMIT = '10009',
  POPULATION_BUFF_CONDITION = '10010',
  POPULATION_BUFF_VALUE = '10011',
  HAPPINESS_BUFF_CONDITION = '10012',
  HAPPINESS_BUFF_VALUE = '10013',
  PRODUCTION_BUFF_CONDITION = '10014',
  PRODUCTION_BUFF_VALUE = '10015',
  NPC_QUEST_COUNT = '10016',
  NPC_QUEST_REFRESH_TIME_PERCENTAGE = '10017',
  NPC_QUEST_REWARD_PERCENTAGE = '10018',
  TIME_JUMP_LIMIT = '10019',
  EVENT_OBTAIN_TIME_PERCENTAGE = '10020',
  EVENT_DURATION_TIME_PERCENTAGE = '10021',
  EVENT_REWARD_PERCENTAGE = '10022',
  REMAINS_REFRESH_LIMIT = '10023',
  SCOUT_DISPATCH_PRICE_PERCENTAGE = '10024',
  SCOUT_DISPATCH_TIME_PERCENTAGE = '10025',
  SCOUT_DISCOVER_SETTLEMENT_PERCENTAGE = '10026',
  SCOUT_REWARD_PERCENTAGE = '10027',
  SETTLEMENT_REFRESH_TIME_PERCENTAGE = '10028',
  SETTLEMENT_SELL_PRICE_PERCENTAGE = '10029',
  SETTLEMENT_RECYCLE_PRICE_PERCENTAGE = '10030',
  SETTLEMENT_EXTREME_PRICE_PERCENTAGE = '10031',
  WONDER_SPIN_REWARD_PERCENTAGE = '10032',
  CELEBRITY_ENV_BUFF = '10033',
}

export enum AttributeCategory {
  EARN = 'earn',
  BONUS = 'bonus',
  PERCENTAGE = 'percentage',
  INTERVAL_BONUS = 'intervalBonus',
  INTERVAL_PERCENTAGE = 'intervalPercentage',
  VALUE = 'value',
  EXTRA_EARN = 'extraEarn',
}

export enum AttributeResource {
  DEVELOPMENT = '1',
  POPULATION = '2',
  POPULATION_LIMIT = '3',
  HAPPINESS = '4',
  MATERIAL = '5',
  DEVELOP_TIME_EXCHANGE = '6',
  POPULATION_OCCUPY = '7',
  CLAIM_TIME = '8',
  BUILD_TIME = '9',
  PRODUCTION_INCREASE = '10',
  PRODUCTION_DECREASE = '11',
  PRODUCTION_LIMIT = '12',
  SPECIAL = '13',
}

/** To which buildings an attribute applies. */
export enum AttributeEffectTarget {
  SINGLE_BUILDING = '0',
  ALL_BUILDING = '1',
  SPECIFIC_BUILDING_ID = '2',
  SPECIFIC_BUILDING_TYPE = '3',
  SPECIFIC_AGE = '4',
  SPECIFIC_BUILDING_BASE_ID = '5',
  SPECIFIC_BUILDING_AGE = '6',
  SPECIFIC_BUILDING_AGE_AND_TYPE = '7',
  /** Buildings of the listed types on the six cells around the source; "0" stands for all types. */
  NEIGHBOURS = '8',
}

const CATEGORIES: Partial<Record<string, AttributeCategory>> = {
  [AttributeType.POPULATION_OCCUPY_BONUS]: AttributeCategory.BONUS,
  [AttributeType.POPULATION_OCCUPY_PERCENTAGE]: AttributeCategory.PERCENTAGE,
  [AttributeType.CLAIM_TIME_PERCENTAGE]: AttributeCategory.PERCENTAGE,
  [AttributeType.BUILD_TIME_PERCENTAGE]: AttributeCategory.PERCENTAGE,
  [AttributeType.POPULATION_EXTRA_EARN]: AttributeCategory.EXTRA_EARN,
  [AttributeType.MATERIAL_EXTRA_EARN]: AttributeCategory.EXTRA_EARN,
};
for (const family of ['1', '2', '4', '7', '8']) {
  CATEGORIES[`${family}01`] = AttributeCategory.EARN;
  CATEGORIES[`${family}02`] = AttributeCategory.BONUS;
  CATEGORIES[`${family}03`] = AttributeCategory.PERCENTAGE;
  CATEGORIES[`${family}04`] = AttributeCategory.INTERVAL_BONUS;
  CATEGORIES[`${family}05`] = AttributeCategory.INTERVAL_PERCENTAGE;
}

export const getAttributeCategory = (type: string) => CATEGORIES[type] ?? AttributeCategory.VALUE;

/** The last code of each resource, in ascending order. */
const RESOURCES: [last: number, AttributeResource][] = [
  [100, AttributeResource.SPECIAL],
  [105, AttributeResource.DEVELOPMENT],
  [200, AttributeResource.SPECIAL],
  [205, AttributeResource.POPULATION],
  [206, AttributeResource.POPULATION_LIMIT],
  [207, AttributeResource.POPULATION],
  [300, AttributeResource.SPECIAL],
  [301, AttributeResource.HAPPINESS],
  [400, AttributeResource.SPECIAL],
  [406, AttributeResource.MATERIAL],
  [501, AttributeResource.SPECIAL],
  [503, AttributeResource.DEVELOP_TIME_EXCHANGE],
  [600, AttributeResource.SPECIAL],
  [603, AttributeResource.POPULATION_OCCUPY],
  [700, AttributeResource.SPECIAL],
  [705, AttributeResource.PRODUCTION_INCREASE],
  [706, AttributeResource.PRODUCTION_LIMIT],
  [800, AttributeResource.SPECIAL],
  [805, AttributeResource.PRODUCTION_DECREASE],
  [10000, AttributeResource.SPECIAL],
  [10002, AttributeResource.CLAIM_TIME],
  [10004, AttributeResource.BUILD_TIME],
];

export function getAttributeResource(type: string) {
  return RESOURCES.find(([last]) => Number(type) <= last)?.[1] ?? AttributeResource.SPECIAL;
}

/** Value and interval of an attribute at a level; the interval is missing where nothing is earned. */
export function getLevelAttribute(row: AttributeRow, level = 1) {
  const value = row.BaseValue + (row.BaseValueLevelCoefficient ?? 0) * (level - 1);
  if (!row.IntervalTime) return { value };
  return { value, interval: row.IntervalTime + (row.IntervalTimeLevelCoefficient ?? 0) * (level - 1) };
}

/** What an attribute may apply to; empty for prices, limits and times that belong to no building. */
export interface MatchTarget {
  cellId?: string;
  buildingId?: string;
  buildingType?: string;
  buildingBaseId?: string;
  buildingAge?: string;
}

export function getMatchTarget(
  { configId }: Pick<IBuilding, 'configId'>,
  tables: Tables,
  cellId?: string,
): MatchTarget {
  const house = tables.House.get(configId);
  return {
    cellId,
    buildingId: configId,
    buildingType: house?.Type,
    buildingBaseId: house?.BaseID,
    buildingAge: house?.Age,
  };
}

const has = (list: readonly string[] | undefined, id: string | undefined) =>
  id !== undefined && (list?.includes(id) ?? false);

export function isAttributeMatch(row: AttributeRow, target: MatchTarget, sourceId?: string) {
  const list = row.EffectiveConditionParameter;
  switch (row.EffectiveConditionType) {
    case AttributeEffectTarget.SINGLE_BUILDING:
      return sourceId === target.cellId;
    case AttributeEffectTarget.ALL_BUILDING:
      return true;
    case AttributeEffectTarget.SPECIFIC_BUILDING_ID:
      return has(list, target.buildingId);
    case AttributeEffectTarget.SPECIFIC_BUILDING_TYPE:
      return has(list, target.buildingType);
    case AttributeEffectTarget.SPECIFIC_BUILDING_BASE_ID:
      return has(list, target.buildingBaseId);
    case AttributeEffectTarget.SPECIFIC_BUILDING_AGE:
      return has(list, target.buildingAge);
    case AttributeEffectTarget.SPECIFIC_BUILDING_AGE_AND_TYPE:
      return (list?.length ?? 0) > 1 && list?.[0] === target.buildingAge && list?.[1] === target.buildingType;
    case AttributeEffectTarget.NEIGHBOURS: // reaches cell by cell: the source is then the neighbour itself
      return sourceId !== undefined && sourceId === target.cellId && (has(list, '0') || has(list, target.buildingType));
    default:
      return false;
  }
}

/** Whether an attribute of the land, the surroundings or a buff reaches a card; its own ones are not asked for here. */
export function isAttributeTakeEffect(card: Pick<IBuilding, 'configId'>, attributeId: string, tables: Tables) {
  const row = tables.Attribute.get(attributeId);
  if (!row || row.EffectiveConditionType === AttributeEffectTarget.SINGLE_BUILDING) return false;
  return isAttributeMatch(row, getMatchTarget(card, tables));
}

export function getMatchAttributeValue(
  entries: readonly ICampaignAttribute[],
  category: AttributeCategory,
  target: MatchTarget,
  tables: Tables,
) {
  return entries.reduce((sum, { type, attributeId, value, sourceId }) => {
    const row = getAttributeCategory(type) === category && tables.Attribute.get(attributeId);
    return row && isAttributeMatch(row, target, sourceId) ? sum + value : sum;
  }, 0);
}

/** The sum of a member's special attributes of one type: a change of a limit, a price or a time. */
export function getSpecialAttributeValue(
  { specialAttributes }: Pick<ICampaignMember, 'specialAttributes'>,
  type: AttributeType,
  tables: Tables,
) {
  const entries = specialAttributes.filter((entry) => entry.type === type);
  return getMatchAttributeValue(entries, AttributeCategory.VALUE, {}, tables);
}
