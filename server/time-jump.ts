/** Time that is credited at once, to the caller and, to a lesser degree, to his team. */
import type { IConsumable } from '../rules/campaign';
import { getTimeJumpLimit } from '../rules/land';
import { MilestoneAttribute } from '../rules/milestone';
import { getResources, getResourcesIncrement } from '../rules/resources';
import { advanceMember } from '../rules/settle';
import { refreshAll } from '../rules/site';
import { getTimeJumpPrice } from '../rules/time-jump';
import { owe } from './absence';
import { report } from './deeds';
import { hasLands, isFeatureActive } from './features';
import { merge, spendGems } from './grant';
import { inCampaign } from './in-campaign';
import { fail } from './refusal';
import type { State } from './state';

const MINUTE = 60_000;

/** Gives what it brings to the caller. */
export function timeJump(state: State): IConsumable[] {
  const { member, own, campaign, config, book, id, edition, now } = state;
  const { timeJumpEarningTime, timeJumpTeammateEarningTime, timeJumpBuffDuration } = config.campaign;
  const open = isFeatureActive(state, MilestoneAttribute.TimeJump) && hasLands(state, 'timeJumps');
  if (!open || member.timeJumpTimes >= getTimeJumpLimit(own, book)) fail('noTimeJumpLeft');
  spendGems(state, getTimeJumpPrice(member, book));
  member.timeJumpTimes += 1;
  member.timeJumpUsed = true;
  const before = getResources(own);

  for (const shortId of Object.keys(campaign.member)) {
    if (shortId === id) inCampaign(state, (realm) => advanceMember(realm, id, timeJumpEarningTime * MINUTE));
    else helpMate(state.of(shortId), id, timeJumpTeammateEarningTime * MINUTE);
  }
  if (edition !== 'focus') {
    const start = Math.max(Math.floor(now / 1000), campaign.timeJumpExpiredAt);
    campaign.timeJumpExpiredAt = start + timeJumpBuffDuration * 60;
    inCampaign(state, refreshAll);
  }
  report(state, 'timeJumped');
  return getResourcesIncrement(before, getResources(own));
}

/** The earnings are credited at once, so that leaving the campaign loses none; the record tells of them. */
function helpMate(mate: State, helper: string, duration: number) {
  const before = getResources(mate.own);
  inCampaign(mate, (realm) => advanceMember(realm, mate.id, duration));
  const { own, account } = mate;
  const earned = getResourcesIncrement(before, getResources(own));
  account.leftWith &&= merge([...account.leftWith, ...earned]); // told apart from what an absence brings
  owe(mate, 'timeJumpEarning', duration, earned);
  own.helpedBy = [...new Set([...(own.helpedBy ?? []), helper])];
}
