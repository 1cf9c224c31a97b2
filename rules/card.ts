/** Prices and limits of building cards. */
import { strip } from './amount';
import { AttributeType, getSpecialAttributeValue } from './attribute';
import type { IBuilding, ICampaignMember } from './campaign';
import { CurrencyType, ItemType } from './items';
import type { Tables } from './tables';

export enum BuildingType {
  Residential = '1',
  Gathering = '2',
  Production = '3',
  Business = '4',
  Public = '5',
}

/** What a star-up asks for. */
export enum UpgradeCondition {
  /** Cards of the same House. */
  CONFIG_ID = '1',
  QUALITY_STRICT = '2',
  /** Cards of the same or a lower quality. */
  QUALITY = '3',
  RESOURCES = '4',
}

type Kind = Pick<IBuilding, 'configId'>;
type Owner = Pick<ICampaignMember, 'landProgress' | 'specialAttributes'>;

/** Development for so many levels more. */
export function getUpgradePrice(configId: string, level: number, count: number, owner: Owner, tables: Tables) {
  const steps = Array.from({ length: count }, (_, step) => getUpgradeStep(configId, level + step, owner, tables));
  return Math.ceil(strip(steps.reduce((sum, step) => sum + step, 0) * getUpgradeFactor(owner, tables)));
}

/** How many of the next levels that much development pays, each rounded up for itself. */
export function getAvailableUpgradeLevel(
  { configId, level }: Pick<IBuilding, 'configId' | 'level'>,
  count: number,
  development: number,
  owner: Owner,
  tables: Tables,
) {
  const factor = getUpgradeFactor(owner, tables);
  let left = development;
  for (let step = 0; step < count; step += 1) {
    left -= Math.ceil(strip(getUpgradeStep(configId, level + step, owner, tables) * factor));
    if (left < 0) return step;
  }
  return count;
}

function getUpgradeStep(configId: string, level: number, owner: Owner, tables: Tables) {
  const land = tables.LandProgress.get(String(owner.landProgress));
  const [multiplier = 1, exponent = 1] = land?.HouseUpgradePriceCoefficient ?? [];
  const base = tables.HouseLevel.get(String(level))?.UpgradePrice ?? Number.POSITIVE_INFINITY;
  return Math.floor((base + (tables.House.get(configId)?.UpgradePriceCoefficient ?? 0)) ** exponent * multiplier);
}

const getUpgradeFactor = (owner: Owner, tables: Tables) =>
  Math.max(0.01, 1 + getSpecialAttributeValue(owner, AttributeType.BUILD_PRICE_PERCENTAGE, tables));

/** Highest level of a card with so many stars. */
export function getMaxLevel(star: number, owner: Owner, tables: Tables) {
  const base = tables.HouseStarLevel.get(String(star))?.MaxLevel ?? 1;
  return base + getSpecialAttributeValue(owner, AttributeType.BUILDING_LEVEL_LIMIT, tables);
}

/** What the card's next star costs; nothing when there is none. */
export function getStarUpRequirement({ configId, star }: Pick<IBuilding, 'configId' | 'star'>, tables: Tables) {
  const quality = tables.HouseQuality.get(tables.House.get(configId)?.Quality ?? '');
  return tables.HouseStarUpRequirement.get(quality?.HouseStarUpRequirementID[star] ?? '');
}

/** Whether one card may be used up for the next star of another, as far as their kinds go. */
export function isStarUpMaterial(condition: string, { configId }: Kind, other: Kind, tables: Tables) {
  const qualityOf = (id: string) => Number(tables.House.get(id)?.Quality ?? 0);
  const [quality, otherQuality] = [qualityOf(configId), qualityOf(other.configId)] as const;
  if (!quality || !otherQuality) return false;
  if (condition === UpgradeCondition.CONFIG_ID) return other.configId === configId;
  if (condition === UpgradeCondition.QUALITY_STRICT) return otherQuality === quality;
  return condition === UpgradeCondition.QUALITY && otherQuality <= quality;
}

/** Card dust that went into the stars of a card; stars bought with cards add none. */
export function getStarDust(quality: string, star: number, tables: Tables) {
  const steps = tables.HouseQuality.get(quality)?.HouseStarUpRequirementID.slice(0, star) ?? [];
  return steps.reduce((sum, id) => {
    const row = tables.HouseStarUpRequirement.get(id);
    const place =
      row?.StarUpCostType?.findIndex(
        (type, i) => type === ItemType.Currency && row.StarUpCostID?.[i] === CurrencyType.CardDust,
      ) ?? -1;
    return sum + (row?.StarUpCostNum?.[place] ?? 0);
  }, 0);
}

/** Card dust that dismantling gives back for the stars. `share`: `dismantleBackDustPercent`, a fraction. */
export const getBackDust = (quality: string, star: number, share: number, tables: Tables) =>
  Math.floor(strip(getStarDust(quality, star, tables) * share));
