import type { ICampaign, ICampaignMember, IConsumable } from '../rules/campaign';
import { getRoom } from '../rules/earning';
import { CampaignResource, ItemType } from '../rules/items';
import { getResources, getResourcesIncrement } from '../rules/resources';
import type { State } from './state';

const LEAST = 60_000;
/** Whoever looks in this often a day has doubled all that he missed; more would only serve programs. */
const DOUBLED_A_DAY = 10;

/**
 * Time is about to change the stocks of all members, whoever asks for it: of those who are not here, what they had when
 * they were heard last is kept.
 */
export function keepStocks({ world, edition }: State, { member }: ICampaign) {
  if (edition === 'focus') return;
  for (const [id, one] of Object.entries(member)) {
    const account = world.accounts[id];
    if (account) account.leftWith ??= getResources(one);
  }
}

/** Tells the player what came in while he was away, if that was long enough, and offers no more than he can have twice. */
export function noteAbsence({ account, own, now, edition }: State) {
  const away = now - account.requestedAt;
  if (edition === 'focus' || !account.requestedAt || away < LEAST) return false;
  if ((account.doubledTimes ?? 0) >= DOUBLED_A_DAY) return false;
  const rewards = account.leftWith ? withHomes(own, getResourcesIncrement(account.leftWith, getResources(own))) : [];
  if (!rewards.some(({ value }) => value >= 1)) return false; // nobody sees less
  if (own.offlineEarning) account.lastOffer = own.offlineEarning;
  own.offlineEarning = { duration: Math.floor(away / 1000), rewards };
  return true;
}

/** Takes the offer that the player has seen, by its duration; without one the newest. */
export function takeOffer({ account, own }: State, duration?: number) {
  const { offlineEarning: newest } = own;
  const { lastOffer } = account;
  if (lastOffer && duration === lastOffer.duration && duration !== newest?.duration) {
    delete account.lastOffer;
    return lastOffer;
  }
  delete own.offlineEarning;
  return newest;
}

/** What the player can keep of it: people without a home would leave a moment after they were counted. */
export function withHomes(own: ICampaignMember, rewards: readonly IConsumable[]) {
  const room = Math.floor(getRoom(own));
  const isPeople = ({ type, id }: IConsumable) => type === ItemType.CampaignRes && id === CampaignResource.Population;
  return rewards
    .map((reward) => (isPeople(reward) ? { ...reward, value: Math.min(room, reward.value) } : reward))
    .filter(({ value }) => value > 0);
}
