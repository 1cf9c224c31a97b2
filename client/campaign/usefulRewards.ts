import type { IConsumable } from '../../rules/campaign';
import { getUseful } from '../../rules/useful';
import { GameContext } from '../core/GameContext';
import { getRulebook } from './rulebook';

/** Rewards as the player will get them. */
export function usefulRewards(rewards: readonly IConsumable[]): IConsumable[] {
  const member = GameContext.getMember();
  return member ? getUseful(rewards, member, getRulebook()) : [...rewards];
}
