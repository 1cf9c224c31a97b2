/** What a plot and its surroundings do for a card that would stand there. */
import type { Row } from '../../../content/tables/read';
import { isAttributeTakeEffect } from '../../../rules/attribute';
import { AttributeController } from '../../campaign/AttributeController';
import type { BuildingModel } from '../../campaign/BuildingModel';
import type { CampaignCellModel } from '../../campaign/CampaignCellModel';
import { tables } from '../../campaign/rulebook';
import { ConfigName } from '../../core/ConfigName';
import { GameContext } from '../../core/GameContext';
import { vlt } from '../../framework/vlt';
import { ResPath } from '../../toolkit/ResPath';

type Plot = Pick<CampaignCellModel, 'landBuff'>;
type LandBuff = Row<'LandBuff'>;

const ENV_ICON = `${ResPath.AtlasHome}Icon_EnvironmentBuff_01-2x`;
const SET_ICON = `${ResPath.AtlasBag}Icon_Combination_01-2x`;

export const getLandBuffs = ({ landBuff }: Plot): LandBuff[] =>
  landBuff.flatMap((id) => vlt.config.get(ConfigName.LandBuff, id) ?? []);
export const landBuffIcon = ({ IconName }: LandBuff) => IconName[0] ?? '';

/** A line for each thing that they do. */
export const describeLandBuffs = (buffs: readonly LandBuff[]): string[] =>
  buffs
    .flatMap(({ AttributeID }) => AttributeID)
    .flatMap((id) => vlt.config.get(ConfigName.Attribute, id) ?? [])
    .map((row) => AttributeController.getAttributeDesc(row));

const helps = (card: BuildingModel) => (attributeId: string) => isAttributeTakeEffect(card, attributeId, tables);

/** The first of the land's buffs from which the card would gain. */
export const findLandBuff = (card: BuildingModel, plot: Plot) =>
  getLandBuffs(plot).find(({ AttributeID }) => AttributeID.some(helps(card)));
export const countEnvBonuses = (card: BuildingModel, attributes: readonly string[]) =>
  attributes.filter(helps(card)).length;

/** Pictures of all that the card would gain here: from the surroundings, from the land, and from its sets. */
export function getBonusIcons(card: BuildingModel, plot: Plot, envAttributes: readonly string[]): string[] {
  const fromLand = getLandBuffs(plot).filter(({ AttributeID }) => AttributeID.some(helps(card)));
  return [
    ...envAttributes.filter(helps(card)).map(() => ENV_ICON),
    ...fromLand.map((buff) => ResPath.AtlasHome + landBuffIcon(buff)),
    ...Array.from({ length: countSetBonuses(card) }, () => SET_ICON),
  ];
}

/** Steps of the card's sets that are reached once it stands. A set of which nothing is built yet counts nothing. */
function countSetBonuses({ config, configId }: BuildingModel): number {
  const sets = GameContext.getCampaign()?.oneself.buildingSet ?? {};
  const reached = (config?.HouseSetID ?? []).map((id) => {
    const own = sets[id];
    if (!own) return 0;
    const built = new Set([...Object.keys(own.building ?? {}), configId]).size;
    return vlt.config.get(ConfigName.HouseSet, id)?.EffectiveCondition.filter((needed) => built >= needed).length ?? 0;
  });
  return reached.reduce((sum, steps) => sum + steps, 0);
}
