import { sum } from '../rules/amount';
import type { ICampaign, ICampaignEarning, ICampaignMember, IConsumable } from '../rules/campaign';
import { getRoom } from '../rules/earning';
import { CampaignResource, ItemType } from '../rules/items';
import { getResources, getResourcesIncrement } from '../rules/resources';
import { merge } from './grant';
import { NEWS, type News, type State } from './state';

const LEAST = 60_000;
/** Whoever looks in this often a day has doubled all that he missed; more would only serve programs. */
const DOUBLED_A_DAY = 10;
/** More become one: a program may never say what it has read. */
const MOST_PIECES = 20;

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

/** The pieces of what his record tells. A record of an earlier release, or one that was cleared, has none. */
const piecesOf = ({ account, own }: State, news: News): readonly ICampaignEarning[] => {
  const told = own[news];
  return told ? (account.owed?.[news] ?? [told]) : [];
};

function tell({ account, own }: State, news: News, pieces: readonly ICampaignEarning[]) {
  const last = pieces.at(-1);
  account.owed = { ...account.owed, [news]: pieces };
  if (last) own[news] = { at: last.at, ...sumUp(pieces) };
  else delete own[news];
}

const sumUp = (pieces: readonly ICampaignEarning[]) => ({
  duration: sum(pieces.map(({ duration }) => duration)),
  rewards: merge(pieces.flatMap(({ rewards }) => rewards)),
});

/** Adds it to what the player has not read yet. */
export function owe(state: State, news: News, duration: number, rewards: readonly IConsumable[]) {
  const { account, now } = state;
  const pieces = piecesOf(state, news);
  const heard = pieces.length < MOST_PIECES ? pieces.filter(({ at }) => at <= account.requestedAt + LEAST) : [];
  const unheard = pieces.slice(heard.length); // nobody can have read of them, or he would have said so long ago
  tell(state, news, [...heard, { at: now, ...sumUp([...unheard, { at: now, duration, rewards: [...rewards] }]) }]);
}

/** What was told is told with each answer until the client names it as read; more may have come since. */
export function forgetWhatWasRead(state: State) {
  const { own, headers } = state;
  const read = String(headers.read ?? '').split(',');
  for (const news of NEWS) {
    const pieces = piecesOf(state, news);
    const last = pieces.findLastIndex(({ at }) => read.includes(String(at)));
    if (last >= 0) tell(state, news, pieces.slice(last + 1));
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
