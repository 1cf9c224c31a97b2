import { getQuantityValue, strip } from './amount';
import type { ICampaignMember, IConsumable } from './campaign';

/** What a member holds in his campaign: development, population, production, then his materials. */
export function getResources(member: ICampaignMember): IConsumable[] {
  return [
    { type: '6', id: '1', value: Math.floor(getQuantityValue(member.development)) },
    { type: '6', id: '2', value: Math.floor(strip(getQuantityValue(member.population))) },
    { type: '6', id: '4', value: Math.floor(strip(getQuantityValue(member.production))) },
    ...Object.entries(member.material).map(([id, stock]) => ({ type: '4', id, value: getQuantityValue(stock) })),
  ];
}

/** What has grown, in the order of the later list. */
export function getResourcesIncrement(before: readonly IConsumable[], after: readonly IConsumable[]): IConsumable[] {
  return after.flatMap(({ type, id, value }) => {
    const old = before.find((item) => item.type === type && item.id === id)?.value ?? 0;
    return value > old ? { type, id, value: strip(value - old) } : [];
  });
}
