import Type from 'typebox';
import { gems } from '../../rules/items';
import type { IPause } from '../../rules/member';
import { countLetters } from '../../rules/name';
import { LANGUAGES, NotificationSettingType, USER_NAME_LENGTH } from '../../rules/profile';
import { notePauses } from '../focus';
import { grant } from '../grant';
import { isNameRefused } from '../names';
import { ask, Flag, Id, post } from '../path';
import { fail } from '../refusal';
import type { State } from '../state';

const Notices = Object.fromEntries(
  Object.values(NotificationSettingType).map((notice) => [notice, Type.Optional(Flag)]),
);

/** Milliseconds: from, to. */
const Pause = Type.Unsafe<IPause>(
  Type.Union([Type.Tuple([Type.Number()]), Type.Tuple([Type.Number(), Type.Number()])]),
);

export const member = {
  /** The new day has begun already, as before any request. Of the running session's pauses other devices learn by it. */
  '/member/refresh': ask({ pauses: Type.Optional(Type.Array(Pause, { maxItems: 1000 })) }, (state, { pauses }) => {
    if (pauses) notePauses(state, pauses);
    return undefined;
  }),

  '/member/update': post(
    {
      userName: Type.Optional(Type.String({ maxLength: 200 })),
      language: Type.Optional(Type.String({ maxLength: 10 })),
      avatar: Type.Optional(Type.Object({ '1': Id, '2': Id, '3': Id, '4': Id }, { additionalProperties: false })),
    },
    (state, { userName, language, avatar }) => {
      if ([userName, language, avatar].filter((one) => one !== undefined).length !== 1) fail('invalidRequest');
      if (userName !== undefined) rename(state, userName.trim());
      if (language !== undefined)
        state.member.language = LANGUAGES.find((one) => one === language) ?? fail('invalidRequest');
      if (avatar) wear(state, avatar);
    },
  ),

  '/member/setCurrent': post({ mainBgm: Type.Optional(Id), whiteNoise: Type.Optional(Id) }, ({ member }, chosen) => {
    const { mainBgm, whiteNoise } = chosen;
    if ((mainBgm === undefined) === (whiteNoise === undefined)) fail('invalidRequest');
    if (mainBgm) member.current.mainBgm = member.mainBgm[mainBgm] ? mainBgm : fail('musicLocked');
    if (whiteNoise) member.current.whiteNoise = member.whiteNoise[whiteNoise] ? whiteNoise : fail('whiteNoiseLocked');
  }),

  '/member/setNotification': post(Notices, ({ member }, switches) => {
    Object.assign(member.notification, switches);
  }),

  '/member/claimOneTimeReward': post({ rewardAction: Type.String({ maxLength: 20 }) }, (state, { rewardAction }) => {
    const { member, config } = state;
    if (rewardAction !== 'like' && rewardAction !== 'rate') fail('noSuchReward');
    const flag = rewardAction === 'like' ? 'likeRewardClaimed' : 'rateRewardClaimed';
    if (member[flag]) fail(rewardAction === 'like' ? 'rewardClaimed' : 'ratingRewardClaimed');
    member[flag] = true;
    const value = rewardAction === 'like' ? config.member.likeReward : config.member.rateReward;
    const rewards = [gems(value)];
    grant(state, rewards);
    return { rewards };
  }),

  '/member/submitDeviceToken': post(
    { token: Type.String({ minLength: 1, maxLength: 4096 }), pushProvider: Type.Enum(['apn', 'fcm']) },
    ({ account }, push) => {
      account.push = push;
    },
  ),
};

function rename({ member, own }: State, name: string) {
  if (!name || countLetters(name) > USER_NAME_LENGTH) fail('invalidValue');
  if (isNameRefused(name)) fail('nameRefused');
  member.userName = name;
  own.name = name;
}

/** Each part must be owned and stand in its own place; an Avatar id begins with the number of its part. */
function wear({ member, own }: State, avatar: Record<string, string>) {
  for (const [part, id] of Object.entries(avatar)) if (!id.startsWith(part) || !member.avatar[id]) fail('avatarLocked');
  member.current.avatar = avatar;
  own.avatar = { ...avatar };
}
