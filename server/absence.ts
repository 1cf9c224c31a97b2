import type { ICampaign, ICampaignEarning, ICampaignMember, IConsumable } from '../rules/campaign';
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
export function noteAbsence({ account, own, now, edition, headers }: State) {
  const here = Number(headers.here) || 0; // some pages ask for nothing while he looks at them
  const away = now - here - account.requestedAt;
  if (edition === 'focus' || !account.requestedAt || away < LEAST) return;
  if ((account.doubledTimes ?? 0) >= DOUBLED_A_DAY) return;
  const earned = account.leftWith ? withHomes(own, getResourcesIncrement(account.leftWith, getResources(own))) : [];
  if (!earned.some(({ value }) => value >= 1)) return; // nobody sees less
  own.offlineEarning = addTo(own.offlineEarning, { at: now, duration: Math.floor(away / 1000), rewards: earned });
}

/** What the player has yet to read of becomes one with what is new. */
export const addTo = (owed: ICampaignEarning | undefined, news: ICampaignEarning): ICampaignEarning => ({
  at: news.at,
  duration: (owed?.duration ?? 0) + news.duration,
  rewards: merge([...(owed?.rewards ?? []), ...news.rewards]),
});

/** What was told is told with each answer until the client names it as read. */
export function forgetWhatWasRead({ own, headers }: State) {
  const read = String(headers.read ?? '').split(',');
  for (const news of ['offlineEarning', 'timeJumpEarning'] as const) {
    if (read.includes(String(own[news]?.at))) delete own[news];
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
