/** Every while somebody comes by with an offer that stays for some hours. */

import { AttributeType, getSpecialAttributeValue } from '../rules/attribute';
import { CampaignEventType, type ICampaignEvent, type ICampaignMember } from '../rules/campaign';
import { EVENT_HOURS, EVENT_PAUSE } from '../rules/event';
import { getRewardsOf, ItemType } from '../rules/items';
import { getCulture, getCultureLevel, MilestoneAttribute } from '../rules/milestone';
import { between, pickWeighted, shuffle } from '../rules/random';
import { getCount, TutorialQuestCondition } from '../rules/tutorial';
import { hasLands, isFeatureActive } from './features';
import type { State } from './state';

const MINUTE = 60;
/** Of these there can be some more; a chest stays one. */
const COUNTED: readonly string[] = [ItemType.Currency, ItemType.Material];
const [SHORTEST, LONGEST] = EVENT_PAUSE;
const seconds = ({ now }: State) => Math.floor(now / 1000);

/** Makes the record of the caller's events when their time has come. The very first one waits at once. */
export function openEvents(state: State) {
  const { own, campaign, member, account } = state;
  if ('event' in own || !campaign.setting || !isFeatureActive(state, MilestoneAttribute.Event)) return;
  // In his second campaign a player has something to do before the first visitor comes.
  const isSecond = getCount(member.tutorialQuest.statistics, TutorialQuestCondition.CAMPAIGN_RESET_TIMES) === 1;
  if (isSecond && !hasLands(state, 'events')) return;
  own.event = { events: [], nextTriggerAt: Math.max(seconds(state), account.eventAt ?? 0) };
}

/** Lets go of what is over, and brings the event that is due. */
export function renewEvents(state: State, record: NonNullable<ICampaignMember['event']>) {
  const now = seconds(state);
  record.events = record.events.filter(({ expiredAt }) => expiredAt > now);
  if (record.nextTriggerAt > now) return;
  const event = drawEvent(state, record.events);
  if (event) record.events.push(event);
  const haste = getSpecialAttributeValue(state.own, AttributeType.EVENT_OBTAIN_TIME_PERCENTAGE, state.tables);
  const pause = between(SHORTEST * MINUTE, LONGEST * MINUTE, state.random) * Math.max(0, 1 + haste);
  record.nextTriggerAt = now + Math.max(MINUTE, Math.round(pause));
}

/** Never one that is still open: claims name an event by its row. */
function drawEvent(state: State, open: readonly ICampaignEvent[]): ICampaignEvent | undefined {
  const { tables, member, account, random } = state;
  const level = getCultureLevel(getCulture(member), tables);
  account.eventTimes ??= {};
  const times = account.eventTimes;
  const rows = [...tables.Event.values()].filter(
    (row) =>
      row.CivilizationLevel <= level &&
      (times[row.EventID] ?? 0) < row.LoopTimesLimit &&
      open.every(({ id }) => id !== row.EventID),
  );
  const row = pickWeighted(rows, (one) => one.Weight, random);
  if (!row) return undefined;
  times[row.EventID] = (times[row.EventID] ?? 0) + 1;
  const change = (type: AttributeType) => 1 + getSpecialAttributeValue(state.own, type, tables);
  const more = change(AttributeType.EVENT_REWARD_PERCENTAGE);
  const rewards = getRewardsOf(row).map((one) => ({
    ...one,
    value: COUNTED.includes(one.type) ? Math.round(one.value * more) : one.value,
  }));
  const stay = EVENT_HOURS * 60 * MINUTE * change(AttributeType.EVENT_DURATION_TIME_PERCENTAGE);
  return {
    id: row.EventID,
    expiredAt: seconds(state) + Math.round(stay),
    infoIndex: between(0, Math.max(0, row.Name.length - 1), random),
    rewards: row.Type === CampaignEventType.DRAW ? shuffle(rewards, random) : rewards, // whatever is picked gives the first
  };
}
