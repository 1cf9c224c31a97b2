import type { ICampaign, ICampaignMember, IConsumable } from '../rules/campaign';
import { getRoom } from '../rules/earning';
import { CampaignResource, ItemType } from '../rules/items';
import { getResources, getResourcesIncrement } from '../rules/resources';
import { merge } from './grant';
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

/**
 * Whichever request comes first after an absence: what came in is owed to the player until he has read of it, and adds
 * up with what he has not read yet.
 */
export function noteAbsence(state: State) {
  const { account, own, now, edition, headers } = state;
  const here = Number(headers.here) || 0; // some pages ask for nothing while he looks at them
  const away = now - here - account.requestedAt;
  if (edition === 'focus' || !account.requestedAt || away < LEAST) return;
  if ((account.doubledTimes ?? 0) >= DOUBLED_A_DAY) return;
  const earned = account.leftWith ? withHomes(own, getResourcesIncrement(account.leftWith, getResources(own))) : [];
  if (!earned.some(({ value }) => value >= 1)) return; // nobody sees less
  owe(state, 'offlineEarning', Math.floor(away / 1000), earned);
}

type News = 'offlineEarning' | 'timeJumpEarning';

/** Adds it to what the player has not read yet. */
export function owe({ account, own, now }: State, news: News, duration: number, rewards: readonly IConsumable[]) {
  const known = own[news];
  account.toldBefore = { ...account.toldBefore, [news]: known };
  own[news] = {
    at: now,
    duration: (known?.duration ?? 0) + duration,
    rewards: merge([...(known?.rewards ?? []), ...rewards]),
  };
}

/** What was told is told with each answer until the client names it as read; more may have come since. */
export function forgetWhatWasRead({ account, own, headers }: State) {
  const read = String(headers.read ?? '').split(',');
  for (const news of ['offlineEarning', 'timeJumpEarning'] as const) {
    const [owed, before] = [own[news], account.toldBefore?.[news]];
    if (read.includes(String(owed?.at))) delete own[news];
    else if (owed && before && read.includes(String(before.at))) {
      owed.duration -= before.duration;
      owed.rewards = getResourcesIncrement(before.rewards, owed.rewards);
      delete account.toldBefore?.[news];
    }
  }
  if (!own.timeJumpEarning) delete own.helpedBy;
}

/** What the player can keep of it: people without a home would leave a moment after they were counted. */
export function withHomes(own: ICampaignMember, rewards: readonly IConsumable[]) {
  const room = Math.floor(getRoom(own));
  const isPeople = ({ type, id }: IConsumable) => type === ItemType.CampaignRes && id === CampaignResource.Population;
  return rewards
    .map((reward) => (isPeople(reward) ? { ...reward, value: Math.min(room, reward.value) } : reward))
    .filter(({ value }) => value > 0);
}
