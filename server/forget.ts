import { monthKey } from './history';
import { linkOf } from './keys';
import { depart } from './move';
import { addMember } from './new-member';
import { endVisit, welcome } from './onlookers';
import type { State } from './state';

const DAY = 86_400_000;

/** Deletes what is known of a player. His devices lead to an account that was never played. */
export function forget(state: State) {
  const { member, world, id, now } = state;
  for (const [service, accountId] of Object.entries(member.account)) {
    if (accountId) world.links[linkOf(service, accountId)] = null;
  }
  const first = new Date(Date.parse(member.createDate) - DAY); // records lie under the member's own days
  const month = new Date(Date.UTC(first.getUTCFullYear(), first.getUTCMonth()));
  for (; month.getTime() <= now + DAY; month.setUTCMonth(month.getUTCMonth() + 1)) {
    const key = monthKey(id, month.toISOString().slice(0, 7));
    if (state.find('history', key)) world.history[key] = undefined;
  }
  depart(state);
  endVisit(state);
  const { tokens, devices } = state.account;
  addMember(state);
  Object.assign(state.account, { tokens, devices, formerTokens: tokens });
  welcome(state);
}
