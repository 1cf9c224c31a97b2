/** Stages: each campaign of a kind is a little greater than the one before. */
import { CampaignType } from './campaign';
import type { IMember } from './member';
import type { Table } from './tables';

export const FIRST_STAGE: Record<CampaignType, string> = {
  [CampaignType.SINGLE]: '10101',
  [CampaignType.COOP]: '20101',
};

/** The stage of the member's next campaign: one step at most, once his culture allows it. */
export function getNextStageId(
  type: CampaignType,
  { stageSingleId, stageCoopId }: Pick<IMember, 'stageSingleId' | 'stageCoopId'>,
  cultureLevel: number,
  tables: { Stage: Pick<Table<{ CivilizationLevel: number; RearStageID: string }>, 'get'> },
) {
  const reached = type === CampaignType.COOP ? stageCoopId : stageSingleId;
  if (!reached) return FIRST_STAGE[type];
  const stage = tables.Stage.get(reached);
  return stage && cultureLevel >= stage.CivilizationLevel ? stage.RearStageID : reached;
}
