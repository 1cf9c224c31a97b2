import Type from 'typebox';
import { refreshMember } from '../../rules/strength';
import { announcements } from '../announcements';
import { inCampaign } from '../in-campaign';
import { hash, newToken } from '../keys';
import { TIME_OFFSETS } from '../local-day';
import { type Path, post } from '../path';

const Text = Type.String({ minLength: 1, maxLength: 200 });

export const app: Record<string, Path> = {
  /** The server has found the member, or made one, by the token or the device. */
  '/app/login': post(
    { deviceId: Type.Optional(Text), timeOffset: Type.Number(TIME_OFFSETS) },
    (state, { deviceId, timeOffset }) => {
      const { account, world, config, id } = state;
      const token = String(state.headers.token ?? '');
      const name = hash('token', token);
      const isDeleted = account.formerTokens?.includes(name) ?? false;
      const isKnown = state.find('links', name) === id && !isDeleted;
      const newUser = !isKnown && account.visit !== undefined; // also when the first answer got lost
      account.timeOffset = timeOffset;
      if (deviceId) world.links[hash('device', deviceId)] = id;
      if (!newUser) inCampaign(state, (realm) => refreshMember(realm, id)); // a new release may bring other figures
      return {
        config,
        token: isKnown ? token : newToken(state),
        newUser,
        resetCache: isDeleted,
        showAnnouncement: announcements.some(({ madeAt }) => madeAt > account.announcedAt),
        showOfflineEarning: state.own.offlineEarning !== undefined,
      };
    },
  ),

  '/announcement/get': post({}, ({ account, headers }) => {
    account.announcedAt = announcements[0]?.madeAt ?? 0;
    const language = String(headers.language);
    return {
      announcement: announcements.map(({ texts }) => (Object.hasOwn(texts, language) && texts[language]) || texts.en),
    };
  }),
};
