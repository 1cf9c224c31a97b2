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
