/** Culture opens the features of the game, step by step. */
import { getQuantityValue } from './amount';
import { CurrencyType } from './items';
import type { IMember } from './member';
import type { Tables } from './tables';

export enum MilestoneAttribute {
  CoopStage = '1',
  TradeDiplomacy = '2',
  BuildingStarUpgrade = '3',
  BuildingFastUpgrade = '4',
  AutoCollectResources = '5',
  Event = '6',
  TimeJump = '7',
  PopulationBuff = '10',
  AutoLand = '12',
  CardPackExtend = '13',
  NpcQuest = '14',
  Calendar = '15',
  RicherPacks = '17',
  Celebrity = '19',
}

export const getCulture = ({ currency }: Pick<IMember, 'currency'>) => getQuantityValue(currency[CurrencyType.Culture]);

/** The number of milestones that so much culture reaches. */
export function getCultureLevel(culture: number, tables: Tables) {
  let level = 0;
  for (const row of tables.Milestone.values()) {
    if (culture < row.UnlockCondition) break;
    level += 1;
    if (row.RearMilestoneID === '0') break;
  }
  return level;
}

export function isMilestoneAttributeActive(code: string, culture: number, tables: Tables) {
  const rows = [...tables.Milestone.values()];
  const row = rows.findLast((one) => one.AttributeType?.includes(code));
  return row !== undefined && culture >= row.UnlockCondition;
}
