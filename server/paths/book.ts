import { getRewardsOf, piece } from '../../rules/items';
import { countCollection } from '../collection';
import { grant, owned, spend } from '../grant';
import { Id, post } from '../path';
import { fail } from '../refusal';

export const book = {
  '/book/unlockWonder': post({ wonderId: Id }, (state, { wonderId }) => {
    const { member, tables } = state;
    const row = tables.Wonder.get(wonderId) ?? fail('noSuchWonder');
    if (member.book['1'][wonderId]) fail('wonderAlreadyUnlocked');
    const pieces = row.UnlockItemID.map((id, i) => piece(id, row.UnlockItemNum[i] ?? 0));
    if (pieces.some(({ type, id, value }) => owned(state, type, id) < value)) fail('notEnoughWonderPieces');
    spend(state, pieces);
    member.book['1'][wonderId] = { claimed: false };
    countCollection(state);
  }),

  '/book/claimWonderRewards': post({ wonderId: Id }, (state, { wonderId }) => {
    const wonder = state.member.book['1'][wonderId] ?? fail('wonderNotUnlocked');
    if (wonder.claimed) fail('wonderRewardsClaimed');
    const row = state.tables.Wonder.get(wonderId) ?? fail('noSuchWonder');
    const rewards = grant(state, getRewardsOf(row));
    wonder.claimed = true;
    return { rewards };
  }),
};
