import { getQuantityValue } from './amount';
import type { IBuilding, ICampaignMapCell, ICampaignMember } from './campaign';
import { getMaxLevel, getUpgradePrice } from './card';
import { isBuilt } from './cell';
import type { IMember } from './member';
import type { Tables } from './tables';

type Site = Pick<ICampaignMapCell, 'ownerId' | 'buildEndTime' | 'preBuildTimestamp' | 'cacheDevelopment'> & {
  building: Partial<Pick<IBuilding, 'id'>> | null;
};
type Own = Pick<ICampaignMember, 'development' | 'landProgress' | 'specialAttributes'>;

/**
 * Development stays behind with a land, levels come along. So all that is left, in the purse and in the houses, pays for
 * levels of what has been built, the cheapest first. Gives how many each card gains.
 */
export function getPartingLevels(
  { shortId, building }: Pick<IMember, 'shortId' | 'building'>,
  own: Own,
  map: Readonly<Record<string, Site>>,
  tables: Tables,
) {
  const sites = Object.values(map).filter(({ ownerId }) => ownerId === shortId);
  const left = sites.reduce((sum, site) => sum + site.cacheDevelopment, getQuantityValue(own.development));
  const cards = sites.filter(isBuilt).flatMap((site) => building[site.building?.id ?? ''] ?? []);
  return { left, levels: spread(left, cards, own, tables) };
}

function spread(development: number, cards: readonly IBuilding[], own: Own, tables: Tables) {
  const gains = new Map<string, number>();
  const priceOf = ({ id, configId, level, star }: IBuilding) => {
    const next = level + (gains.get(id) ?? 0);
    const isHighest = next >= getMaxLevel(star, own, tables);
    return isHighest ? Number.POSITIVE_INFINITY : getUpgradePrice(configId, next, 1, own, tables);
  };
  const prices = new Map(cards.map((card) => [card, priceOf(card)]));
  for (let left = development; ; ) {
    const price = Math.min(...prices.values());
    const card = cards.find((one) => prices.get(one) === price);
    if (!card || price > left) return gains;
    left -= price;
    gains.set(card.id, (gains.get(card.id) ?? 0) + 1);
    prices.set(card, priceOf(card));
  }
}
