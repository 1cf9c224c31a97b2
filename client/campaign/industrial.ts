/** Who makes what in the player's town, and of what. */
import type { IConsumable, IMaterialEarnRate } from '../../rules/campaign';
import { ItemType } from '../../rules/items';
import { ConfigName } from '../core/ConfigName';
import { GameContext } from '../core/GameContext';
import { vlt } from '../framework/vlt';
import { MaterialController } from '../toolkit/MaterialController';

export interface IndustrialItem {
  materialId: string;
  /** `MaterialType` */
  type: string;
  priority: number;
  /** Owned. */
  count: number;
  /** Made by the first maker in one tick. */
  value: number;
  /** A second, by all that work. */
  earnRate: number;
  /** Cell id of each maker to whether it is paused. */
  buildingState: Record<string, boolean>;
  hasPause: boolean;
  /** What one tick uses up. */
  rawMaterial?: IConsumable[];
  /** What is made of it. */
  downstream?: { productId: string; value: number; rawMaterial: IConsumable[] }[];
}
export type Industrial = Record<string, IndustrialItem>;

const getRates = () => GameContext.getCampaign()?.oneself.materialEarnRate ?? [];
const rowOf = (rate: IMaterialEarnRate) => vlt.config.get(ConfigName.Attribute, rate.attributeId);

export function generateCampaignIndustrial(): Industrial {
  const industrial: Industrial = {};
  for (const rate of getRates()) {
    const row = rowOf(rate);
    const materialId = row?.ParameterA?.[0];
    const material = vlt.config.get(ConfigName.Material, materialId);
    if (!row || !materialId || !material) continue;
    industrial[materialId] ??= {
      materialId,
      type: material.Type,
      priority: material.Priority,
      count: MaterialController.getMaterialValue(GameContext.getCampaign()?.oneself, materialId),
      value: row.BaseValue,
      ...getOutput(materialId),
    };
    const { ParameterB, ParameterC } = row;
    if (!ParameterB || !ParameterC) continue;
    industrial[materialId].rawMaterial ??= ParameterB.map((id, i) => ({
      type: ItemType.Material,
      id,
      value: Number(ParameterC[i] ?? 0),
    }));
  }
  linkProducts(industrial);
  return industrial;
}

/** After a pause or its end. */
export function refreshItem(item: IndustrialItem) {
  Object.assign(item, getOutput(item.materialId));
}

function getOutput(materialId: string): Pick<IndustrialItem, 'earnRate' | 'buildingState' | 'hasPause'> {
  const makers = getRates().filter((rate) => rowOf(rate)?.ParameterA?.[0] === materialId);
  const isPaused = ({ pauseTime }: IMaterialEarnRate) => pauseTime !== undefined;
  return {
    earnRate: makers.reduce((sum, rate) => (isPaused(rate) ? sum : sum + rate.valuePerTick / rate.interval), 0),
    buildingState: Object.fromEntries(makers.map((rate) => [rate.cellId, isPaused(rate)])),
    hasPause: makers.some(isPaused),
  };
}

function linkProducts(industrial: Industrial) {
  for (const { materialId: productId, value, rawMaterial } of Object.values(industrial)) {
    for (const { id } of rawMaterial ?? []) {
      const raw = industrial[id];
      if (!raw || !rawMaterial || raw.downstream?.some((one) => one.productId === productId)) continue;
      raw.downstream = [...(raw.downstream ?? []), { productId, value, rawMaterial }];
    }
  }
}
