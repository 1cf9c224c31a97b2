import { parseItemModels } from '../../rules/items';
import { getCulture } from '../../rules/milestone';
import { report } from '../deeds';
import { grant } from '../grant';
import { Id, post } from '../path';
import { fail } from '../refusal';
import type { State } from '../state';

export const milestone = {
  '/milestone/claim': post({ milestoneId: Id }, (state, { milestoneId }) => {
    const { member } = state;
    const row = chain(state).find((one) => one.MilestoneID === milestoneId) ?? fail('noSuchMilestone');
    if (getCulture(member) < row.UnlockCondition) fail('notEnoughCulture');
    if (member.milestone[milestoneId]) fail('milestoneClaimed');
    member.milestone[milestoneId] = true;
    grant(state, parseItemModels(row.RewardType, row.RewardID, row.RewardNum));
    report(state, 'milestoneClaimed');
  }),
};

/** Rows behind the last milestone are kept for later. */
function chain({ tables }: State) {
  const rows = [...tables.Milestone.values()];
  return rows.slice(0, rows.findIndex((row) => row.RearMilestoneID === '0') + 1);
}
