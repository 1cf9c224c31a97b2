import { getDismantleRewards } from '../rules/dismantle';
import { hasClearsFor } from '../rules/openings';
import { grant, merge } from './grant';
import { fail } from './refusal';
import type { State } from './state';

export const canDismantle = ({ member }: State) => hasClearsFor('dismantling', member.campaignClearTimes);

/** Turns cards of the caller into goods, which it gives him and returns. What it costs is taken before. */
export function dismantle(state: State, cardIds: readonly string[], isAdvanced: boolean) {
  const { member, tables, config } = state;
  const share = config.member.dismantleBackDustPercent;
  const gains = cardIds.flatMap((id) => {
    const card = member.building[id] ?? fail('notYourCard');
    delete member.building[id];
    return getDismantleRewards(card, isAdvanced, share, tables, state.random);
  });
  const rewards = merge(gains);
  grant(state, rewards);
  return rewards;
}
