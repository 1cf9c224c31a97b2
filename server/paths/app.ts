import Type from 'typebox';
import { refreshMember } from '../../rules/strength';
import { announcements } from '../announcements';
import { readBrowserKey } from '../browser-key';
import { inCampaign } from '../in-campaign';
import { hash, linkDevice, newToken } from '../keys';
import { TIME_OFFSETS } from '../local-day';
import { ask, Flag } from '../path';

const Text = Type.String({ minLength: 1, maxLength: 200 });

export const app = {
  /**
   * The server has found the member, or made one, by whatever leads to him. `code` came with the app on the home screen;
   * a browser that has yet to hand one on `wantsCode`.
   */
  '/app/login': ask(
    {
      deviceId: Type.Optional(Text),
      timeOffset: Type.Number(TIME_OFFSETS),
      code: Type.Optional(Text),
      wantsCode: Type.Optional(Flag),
    },
    (state, { deviceId, timeOffset, code, wantsCode }) => {
      const { account, world, config, id, edition, headers } = state;
      const leadsHere = (name: string) => state.find('links', name) === id;
      const kept = readBrowserKey(headers, edition);
      const token = [String(headers.token ?? ''), kept.token].find((one) => leadsHere(hash('token', one))) ?? '';
      const isDeleted = account.formerTokens?.includes(hash('token', token)) ?? false;
      const isKnown = token !== '' && !isDeleted;
      const newUser = !isKnown && account.visit !== undefined; // also when the first answer got lost
      account.timeOffset = timeOffset;
      if (deviceId) linkDevice(state, deviceId);
      if (code && leadsHere(hash('code', code))) world.links[hash('code', code)] = null;
      if (!newUser) inCampaign(state, (realm) => refreshMember(realm, id)); // a new release may bring other figures
      return {
        config,
        token: isKnown ? token : newToken(state),
        ...(wantsCode && { code: leadsHere(hash('code', kept.code)) ? kept.code : newToken(state, id, 'code') }),
        newUser,
        resetCache: isDeleted,
        showAnnouncement: announcements.some(({ madeAt }) => madeAt > account.announcedAt),
        showOfflineEarning: state.own.offlineEarning !== undefined,
      };
    },
  ),

  '/announcement/get': ask({}, ({ account, headers }) => {
    account.announcedAt = announcements[0]?.madeAt ?? 0;
    const language = String(headers.language);
    return {
      announcement: announcements.map(({ texts }) => (Object.hasOwn(texts, language) && texts[language]) || texts.en),
    };
  }),
};
