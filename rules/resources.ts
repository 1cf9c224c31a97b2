import { getQuantityValue, strip } from './amount';
import type { ICampaignMember, IConsumable } from './campaign';
import { development, material, population, production } from './items';

/** What a member holds in his campaign: development, population, production, then his materials. */
export function getResources(member: ICampaignMember): IConsumable[] {
  return [
    development(Math.floor(getQuantityValue(member.development))),
    population(Math.floor(strip(getQuantityValue(member.population)))),
    production(Math.floor(strip(getQuantityValue(member.production)))),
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
