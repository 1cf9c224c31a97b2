import { parseItemModels } from '../../rules/items';
import { getPlanPassEnd, isPlanPassActive } from '../../rules/plan';
import { isPassProduct } from '../../rules/products';
import { pick } from '../../rules/random';
import { grant, merge } from '../grant';
import { countPurchase, Receipt, redeem, requireStore } from '../orders';
import { type Path, post } from '../path';
import { fail } from '../refusal';
import type { State } from '../state';

export const trainingPlan: Record<string, Path> = {
  /** A new day and a new week begin before any request. */
  '/trainingPlan/get': post({}, (state) => {
    planOf(state);
    return undefined;
  }),

  /** For every day that is due. */
  '/trainingPlan/claimRewards': post({}, (state) => {
    const { config, now, random, tables } = state;
    const plan = planOf(state);
    const due = Object.keys(plan.rewards).filter((day) => plan.rewards[day] === 0);
    if (!due.length) fail('planRewardsClaimed');
    const rows = [...tables.FocusDailyReward.values()];
    const rewards = merge(
      due.flatMap((day) => {
        plan.rewards[day] = now;
        const row = rows[Number(day) - 1];
        return parseItemModels(row?.RewardType, row?.RewardID, row?.RewardNum);
      }),
    );
    grant(state, rewards);
    if (!isPlanPassActive(plan, config.trainingPlan, now)) return { rewards };
    const { advancedBaseRewards, advancedRandomRewards } = config.trainingPlan;
    const extraRewards = merge(
      due.flatMap(() => [...advancedBaseRewards, pick(advancedRandomRewards, random) ?? []].flat()),
    );
    grant(state, extraRewards);
    return { rewards, extraRewards };
  }),

  '/trainingPlan/preValidate': post({}, (state) => {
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
