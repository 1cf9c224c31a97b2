import type { ICampaignMember, IConsumable } from '../rules/campaign';
import { getRoom } from '../rules/earning';
import { CampaignResource, ItemType } from '../rules/items';
import { getResources, getResourcesIncrement } from '../rules/resources';
import type { State } from './state';

const LEAST = 60_000;

/** Tells the player what came in while he was away, if that was long enough. */
export function noteAbsence(state: State) {
  const { account, own, campaign, game, now, edition, id } = state;
  const away = now - account.requestedAt;
  if (edition === 'focus' || !account.requestedAt || away < LEAST) return false;
  const before = game.store.get('campaigns', campaign._id)?.member[id]; // as the last request left it
  const rewards = before ? getResourcesIncrement(getResources(before), getResources(own)) : [];
  if (!rewards.length) return false;
  own.offlineEarning = { duration: Math.floor(away / 1000), rewards };
  return true;
}

/** What the player can keep of it: people without a home would leave a moment after they were counted. */
export function withHomes(own: ICampaignMember, rewards: readonly IConsumable[]) {
  const room = Math.floor(getRoom(own));
  const isPeople = ({ type, id }: IConsumable) => type === ItemType.CampaignRes && id === CampaignResource.Population;
  return rewards
    .map((reward) => (isPeople(reward) ? { ...reward, value: Math.min(room, reward.value) } : reward))
    .filter(({ value }) => value > 0);
}
