/** What the land on and around a card's cell does for it. */
import { isAttributeTakeEffect } from '../../rules/attribute';
import type { BuildingModel } from '../campaign/BuildingModel';
import { CampaignManager } from '../campaign/CampaignManager';
import { tables } from '../campaign/rulebook';
import { ConfigName } from '../core/ConfigName';
import { GameContext } from '../core/GameContext';
import { vlt } from '../framework/vlt';

const cellOf = ({ cellId }: BuildingModel) => (cellId ? GameContext.getCampaign()?.getCellModel(cellId) : undefined);
const helps = (building: BuildingModel) => (attributeId: string) =>
  isAttributeTakeEffect(building, attributeId, tables);

/** Ids of the land's buffs. */
export function getBuildingLandBuffs(building: BuildingModel): string[] {
  const buffs = new Set(cellOf(building)?.landBuff);
  return [...buffs].filter((id) => vlt.config.get(ConfigName.LandBuff, id)?.AttributeID?.some(helps(building)));
}

/** Ids of the attributes that come from the surroundings. */
export function getBuildingEnvAttributes(building: BuildingModel): string[] {
  const cell = cellOf(building);
  return cell ? CampaignManager.getInfluencedEnvAttributes(cell).filter(helps(building)) : [];
}

/** The same by the buff that they belong to. */
export function getBuildingEnvInfo(building: BuildingModel): Record<string, string[]> {
  const cell = cellOf(building);
  const buffs = Object.entries(cell ? CampaignManager.getInfluencedCellBuff(cell) : {});
  return Object.fromEntries(buffs.map(([id, attributes]) => [id, attributes.filter(helps(building))]));
}
