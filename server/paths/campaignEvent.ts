import Type from 'typebox';
import { CampaignEventType, type ICampaignEvent } from '../../rules/campaign';
import { report } from '../deeds';
import { renewEvents } from '../events';
import { grant, merge } from '../grant';
import { ask, Flag, Id, post } from '../path';
import { fail } from '../refusal';

/** Seconds that a video may take which began in time. */
const VIDEO = 120;

export const campaignEvent = {
  '/campaignEvent/get': ask({}, (state) => {
    renewEvents(state, state.own.event ?? fail('invalidEvent'));
    return undefined;
  }),

  /** `option`: the place of the reward that was chosen; -1 for none. `ad`: a video was watched. */
  '/campaignEvent/claim': post(
    { eventId: Id, ad: Type.Optional(Flag), option: Type.Optional(Type.Integer({ minimum: -1, maximum: 20 })) },
    (state, { eventId, ad = false, option = -1 }) => {
      const record = state.own.event;
      const event = record?.events.find(({ id }) => id === eventId);
      if (!record || !event) return fail('noSuchEvent');
      if ((event.expiredAt + (ad ? VIDEO : 0)) * 1000 <= state.now) fail('eventExpired');
      const rewards = merge(rewardsOf(event, state.tables.Event.get(eventId)?.Type, ad, option));
      if (!rewards.length) fail('invalidEvent');
      const given = grant(state, rewards);
      record.events = record.events.filter((one) => one !== event);
      report(state, 'eventClaimed');
      return { rewards: given };
    },
  ),
};

function rewardsOf({ rewards }: ICampaignEvent, kind: string | undefined, ad: boolean, option: number) {
  switch (kind) {
    case CampaignEventType.ALTERNATIVE:
      return rewards.slice(option, option + 1).map((one) => ({ ...one, value: one.value * (ad ? 2 : 1) }));
    case CampaignEventType.WHOLE:
      return ad ? rewards : [];
    case CampaignEventType.DRAW:
      return ad ? rewards : rewards.slice(0, 1);
    default:
      return rewards;
  }
}
