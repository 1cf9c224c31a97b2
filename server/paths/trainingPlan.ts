import { getPlanPassEnd, isPlanPassActive } from '../../rules/plan';
import { isPassProduct } from '../../rules/products';
import { countPurchase, Receipt, redeem, requireStore } from '../orders';
import { ask, post } from '../path';
import { getDueDays, payPlanDays } from '../plan';
import { fail } from '../refusal';
import type { State } from '../state';

export const trainingPlan = {
  /** A new day and a new week begin before any request. */
  '/trainingPlan/get': ask({}, (state) => {
    planOf(state);
    return undefined;
  }),

  /** For every day that is due. */
  '/trainingPlan/claimRewards': post({}, (state) => {
    const plan = planOf(state);
    const due = getDueDays(plan);
    if (!due.length) fail('planRewardsClaimed');
    for (const day of due) plan.rewards[day] = state.now;
    return payPlanDays(state, plan, due);
  }),

  '/trainingPlan/preValidate': ask({}, (state) => {
    requireStore(state);
    if (isPlanPassActive(planOf(state), state.config.trainingPlan, state.now)) fail('planPassActive');
    return undefined;
  }),

  /** Whoever has paid twice has it twice as long. */
  '/trainingPlan/buy': post({ receipt: Receipt }, (state, { receipt }) => {
    const plan = planOf(state);
    redeem(state, receipt, (productId) => {
      if (!isPassProduct(productId, 'plan', state.edition)) fail('invalidOrder');
      plan.activatedTime = Math.max(state.now, getPlanPassEnd(plan, state.config.trainingPlan));
      countPurchase(state, 'plan');
    });
    return undefined;
  }),
};

const planOf = ({ member }: State) => member.trainingPlan ?? fail('noTrainingPlan');
