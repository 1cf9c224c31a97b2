import { getQuantityValue, getWholeValue, strip } from './amount';
import type { ICampaignMember, IConsumable, IQuantity } from './campaign';
import { development, ItemType, material, population, production } from './items';
import type { IMember } from './member';

/** Where things of a kind are counted by their ids; nowhere for cards, packs and the like. */
export function getStocks(type: string, member?: IMember, own?: ICampaignMember) {
  const stocks: Partial<Record<string, Record<string, IQuantity>>> = {
    [ItemType.Currency]: member?.currency,
    [ItemType.Material]: own?.material,
    [ItemType.WonderPiece]: member?.wonderPiece,
    [ItemType.CardChest]: member?.cardChest,
    [ItemType.BuildingCore]: member?.buildingCore,
    [ItemType.CelebrityEmblem]: member?.celebrityEmblem,
  };
  return stocks[type];
}

/** What a member holds in his campaign: development, population, production, then his materials. */
export function getResources(member: ICampaignMember): IConsumable[] {
  return [
    development(Math.floor(getQuantityValue(member.development))),
    population(getWholeValue(member.population)),
    production(getWholeValue(member.production)),
    ...Object.entries(member.material).map(([id, stock]) => material(id, getQuantityValue(stock))),
  ];
}

/** What has grown, in the order of the later list. */
export function getResourcesIncrement(before: readonly IConsumable[], after: readonly IConsumable[]): IConsumable[] {
  return after.flatMap(({ type, id, value }) => {
    const old = before.find((item) => item.type === type && item.id === id)?.value ?? 0;
    return value > old ? { type, id, value: strip(value - old) } : [];
  });
}
