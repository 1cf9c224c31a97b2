import { monthKey } from './history';
import { linkOf } from './keys';
import { depart } from './move';
import { addMember } from './new-member';
import type { State } from './state';
import { welcome } from './visitors';

/** Deletes what is known of a player. His devices lead to an account that was never played. */
export function forget(state: State) {
  const { member, world, id, now } = state;
  for (const [service, accountId] of Object.entries(member.account)) {
    if (accountId) world.links[linkOf(service, accountId)] = null;
  }
  const month = new Date(member.createDate);
  for (month.setUTCDate(1); month.getTime() <= now; month.setUTCMonth(month.getUTCMonth() + 1)) {
    const key = monthKey(id, month.toISOString().slice(0, 7));
    if (state.find('history', key)) world.history[key] = undefined;
  }
  depart(state);
  const { tokens } = state.account;
  addMember(state);
  state.account.tokens = tokens;
  welcome(state);
}
