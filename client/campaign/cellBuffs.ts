/** What the land around a cell does to it, and what land is called. */
import type { Row } from '../../content/tables/read';
import { AttributeType } from '../../rules/attribute';
import type { IMaterialEarnRate } from '../../rules/campaign';
import { ConfigName } from '../core/ConfigName';
import { GameContext } from '../core/GameContext';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { GameUtil } from '../toolkit/GameUtil';
import type { CampaignCellModel } from './CampaignCellModel';

/** CellBuff id to its attributes. */
type Buffs = Readonly<Record<string, readonly string[]>>;
type Land = { map: Readonly<Record<string, CampaignCellModel>> } | undefined;

export const getCellName = (name: string) => i18n.t(`Cell.name.${name}`);
export const getCellDesc = (desc: string) => i18n.t(`Cell.desc.${desc}`);
export const getCellBuffRangeDesc = ({ CellType, EffectiveRadius }: Row<'CellBuff'>) =>
  GameUtil.stringFormat(i18n.t(`CellType.desc.range.${CellType}`), EffectiveRadius - 1);

/** Whether one of these cells still spreads the buff of its land. */
export const isCellBuffTakeEffect = (
  influencedBy: readonly string[] | undefined,
  campaign: Land = GameContext.getCampaign(),
) => influencedBy?.some((id) => campaign?.map[id]?.isEnvBuffActive) ?? false;

/** The buffs that reach a cell now, with their attributes. */
export function getInfluencedCellBuff(cell: CampaignCellModel, campaign: Land = GameContext.getCampaign()) {
  const buffs: Record<string, string[]> = {};
  for (const id of cell.getActiveCellBuffIds()) {
    const attributes = vlt.config.get(ConfigName.CellBuff, id)?.AttributeID;
    const reaches = isCellBuffTakeEffect(cell.cellBuff?.[id]?.influencedBy, campaign);
    if (attributes && reaches) buffs[id] = [...attributes];
  }
  return buffs;
}

/** Attribute ids, each once, in ascending order. */
export function getInfluencedEnvAttributes(cell: CampaignCellModel, campaign?: Land): string[] {
  const ids = new Set(Object.values(getInfluencedCellBuff(cell, campaign)).flat());
  return [...ids].sort((a, b) => Number(a) - Number(b));
}

/** A text for each buff: how far it reaches, then a line for each attribute. */
export function describeBuffs(buffs: Buffs, describe: (row: Row<'Attribute'>) => string): string[] {
  return Object.entries(buffs).flatMap(([id, attributes]) => {
    const buff = vlt.config.get(ConfigName.CellBuff, id);
    if (!buff || attributes.length === 0) return [];
    const rows = attributes.flatMap((attribute) => vlt.config.get(ConfigName.Attribute, attribute) ?? []);
    return [getCellBuffRangeDesc(buff), ...rows.map(describe)].join('\n');
  });
}

export type LiveRate = Pick<IMaterialEarnRate, 'valuePerTick' | 'interval' | 'pauseTime'>;

/** What the player's building on the cell earns now by this attribute. */
export function getMapBuildingEarnRate(cellId: string | undefined, row: Row<'Attribute'>): LiveRate | null {
  const own = GameContext.getCampaign()?.oneself;
  const here = (rate: { cellId: string }) => rate.cellId === cellId;
  const find = (): LiveRate | undefined => {
    if (row.Type === AttributeType.DEVELOPMENT_RATE) return own?.developmentEarnRate.find(here);
    if (row.Type === AttributeType.POPULATION_RATE) return own?.populationEarnRate.find(here);
    if (row.Type !== AttributeType.MATERIAL_RATE) return undefined;
    return own?.materialEarnRate.find((rate) => here(rate) && rate.attributeId === row.AttributeID);
  };
  const rate = find();
  return rate ? { valuePerTick: rate.valuePerTick, interval: rate.interval, pauseTime: rate.pauseTime } : null;
}
