/** How the people fare decides on three buffs: room to work, happiness, and productivity. */
import { getQuantityValue, strip } from './amount';
import { AttributeType } from './attribute';
import type { ICampaign, ICampaignMember } from './campaign';
import { getBuffConditionRange } from './land';
import { CampaignSettingType } from './setting';
import type { Table, Tables } from './tables';

type Level = [id: string, range: readonly number[]];
const levels = <Row>(table: Table<Row>, level: (row: Row) => Level) => [...table.values()].map(level);

export type Buffs = Pick<ICampaignMember, 'populationBuffId' | 'happinessBuffId' | 'productivityBuffId'>;

/** The buffs that the member has with so many people and so much production; those switched off are missing. */
export function getFareBuffs(
  { setting = {} }: Pick<ICampaign, 'setting'>,
  member: ICampaignMember,
  tables: Tables,
  population = getQuantityValue(member.population),
  production = getQuantityValue(member.production),
): Buffs {
  const { populationOccupy = 0, happiness, happinessFloat } = member;
  const buffs: Buffs = {};
  if (CampaignSettingType.POPULATION_BUFF in setting) {
    const rows = levels(tables.PopulationBuff, (row) => [row.PopulationBuffID, row.PopulationBuffCondition]);
    const fill = populationOccupy ? population / populationOccupy : 0;
    buffs.populationBuffId = level(rows, AttributeType.POPULATION_BUFF_CONDITION, fill);
  }
  if (CampaignSettingType.HAPPINESS_BUFF in setting) {
    const rows = levels(tables.HappinessBuff, (row) => [row.HappinessBuffID, row.HappinessBuffCondition]);
    const average = population > 0 ? (happiness + happinessFloat) / population : 0;
    buffs.happinessBuffId = level(rows, AttributeType.HAPPINESS_BUFF_CONDITION, average);
  }
  if (CampaignSettingType.PRODUCTIVITY_BUFF in setting) {
    const rows = levels(tables.ProductivityBuff, (row) => [row.ProductivityBuffID, row.ProductivityBuffCondition]);
    buffs.productivityBuffId = level(rows, AttributeType.PRODUCTION_BUFF_CONDITION, production);
  }
  return buffs;

  /** Rows go from bad to good; the last one whose lower bound is reached counts. */
  function level(rows: Level[], type: AttributeType, value: number) {
    const reached = rows.filter(
      ([id, range]) => strip(value) >= getBuffConditionRange(member, type, id, range, tables)[0],
    );
    return (reached.at(-1) ?? rows[0])?.[0];
  }
}

export function getFareAttributes({ populationBuffId, happinessBuffId, productivityBuffId }: Buffs, tables: Tables) {
  return [
    ...(tables.PopulationBuff.get(populationBuffId ?? '')?.AttributeID ?? []),
    ...(tables.HappinessBuff.get(happinessBuffId ?? '')?.AttributeID ?? []),
    ...(tables.ProductivityBuff.get(productivityBuffId ?? '')?.AttributeID ?? []),
  ];
}
