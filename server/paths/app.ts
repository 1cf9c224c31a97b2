import Type from 'typebox';
import { refreshMember } from '../../rules/strength';
import { noteAbsence } from '../absence';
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
      const newUser = account.requestedAt === 0;
      account.timeOffset = timeOffset;
      if (deviceId) world.links[hash('device', deviceId)] = id;
      if (!newUser) inCampaign(state, (realm) => refreshMember(realm, id)); // a new release may bring other figures
      return {
        config,
        token: state.find('links', hash('token', token)) === id ? token : newToken(state),
        newUser,
        resetCache: false,
        showAnnouncement: announcements.some(({ madeAt }) => madeAt > account.announcedAt),
        showOfflineEarning: noteAbsence(state),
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
