import { parseItemModels } from '../../rules/items';
import { getDueRewards, getLastStep, isPassRunning, isQuestDue } from '../../rules/pass';
import { isPassProduct } from '../../rules/products';
import { passQuests, payPassQuests } from '../day';
import { grant, merge, spendGems } from '../grant';
import { countPurchase, Receipt, redeem, requireStore } from '../orders';
import { ask, Count, post } from '../path';
import { fail } from '../refusal';
import type { State } from '../state';

export const pass = {
  /** A new day and a new season begin before any request. */
  '/pass/get': ask({}, () => undefined),

  '/pass/preValidate': ask({}, (state) => {
    requireStore(state);
    if (runningPass(state).activated) fail('passAlreadyUnlocked');
    return undefined;
  }),

  '/pass/buy': post({ receipt: Receipt }, (state, { receipt }) => {
    redeem(state, receipt, (productId) => {
      if (!isPassProduct(productId, 'pass', state.edition)) fail('invalidOrder');
      state.member.pass.activated = true;
      countPurchase(state, 'pass');
    });
    return undefined;
  }),

  '/pass/buyPoint': post({ point: Count }, (state, { point }) => {
    const current = runningPass(state);
    if (current.point + point > getLastStep(state.tables)) fail('noMorePassPoints');
    spendGems(state, Math.round(point * state.config.member.passPointCost));
    current.point += point;
    return undefined;
  }),

  '/pass/claimAllRewards': post({}, (state) => {
    const current = state.member.pass;
    const due = getDueRewards(current, state.tables);
    if (!due.length) fail('notEnoughPassPoints');
    const rewards = due.flatMap(({ row, base, extra }) => {
      if (base) current.baseRewards[row.PassRewardID] = true;
      if (extra) current.extraRewards[row.PassRewardID] = true;
      return [
        ...(base ? parseItemModels([row.BaseRewardType], [row.BaseRewardID], [row.BaseRewardNum]) : []),
        ...(extra ? parseItemModels(row.SeniorRewardType, row.SeniorRewardID, row.SeniorRewardNum) : []),
      ];
    });
    grant(state, merge(rewards));
    return undefined;
  }),

  '/pass/claimAllQuest': post({}, (state) => {
    if (!payPassQuests(state)) fail('noPassQuestFinished');
    return undefined;
  }),

  '/pass/refreshQuest': post({}, (state) => {
    const current = runningPass(state);
    const { passQuestRefreshLimit, passQuestRefreshCost } = state.config.member;
    if (Object.values(current.quests).some(isQuestDue)) fail('unclaimedPassQuests');
    if (current.point >= getLastStep(state.tables)) fail('noMorePassPoints'); // new quests would bring nothing
    if (current.refreshTimes >= passQuestRefreshLimit) fail('noPassQuestRefreshLeft');
    spendGems(state, passQuestRefreshCost);
    current.quests = passQuests(state);
    current.refreshTimes += 1;
    return undefined;
  }),
};

function runningPass({ member, now }: State) {
  if (!isPassRunning(member.pass, now)) fail('passNotOpen');
  return member.pass;
}
