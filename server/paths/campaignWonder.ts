import type { Row } from '../../content/tables/read';
import { AttributeType, getSpecialAttributeValue } from '../../rules/attribute';
import type { IConsumable } from '../../rules/campaign';
import { material } from '../../rules/items';
import { between, pickWeighted } from '../../rules/random';
import { advanceWonder, getAltarStageId, getOfferingMaterials } from '../../rules/wonder';
import { report } from '../deeds';
import { grant, merge, owned, spend } from '../grant';
import { inCampaign } from '../in-campaign';
import { Count, Id, Index, post } from '../path';
import { fail } from '../refusal';
import type { State } from '../state';

export const campaignWonder = {
  /** One unit of anything brings the wonder one point further. What is not needed any more stays with the giver. */
  '/campaignWonder/donate': post({ index: Index, count: Count }, (state, { index, count }) => {
    const wonder = state.campaign.wonder ?? fail('noWonderHere');
    const seen = state.told?.campaign.wonder ?? wonder;
    if (seen.stageId !== wonder.stageId) fail('wonderStageFull'); // the next one asks for other things in the same places
    const [points = 0] = state.tables.WonderStage.get(wonder.stageId)?.EvolveCondition ?? [];
    const missing = points - wonder.point;
    if (missing <= 0) fail('wonderStageFull');
    const entry = wonder.exchange[index] ?? fail('noSuchDonation');
    if (entry.limit && entry.value + count > entry.limit) fail('donationLimitReached');
    const units = Math.min(count, missing);
    const gift = { type: entry.type, id: entry.id, value: entry.base * units };
    if (owned(state, gift.type, gift.id) < gift.value) fail('notEnoughMaterials');
    spend(state, [gift]);
    entry.value += units;
    wonder.point += units;
    const givers = wonder.rank[wonder.stageId]?.member ?? fail('noWonderHere');
    givers[state.id] ??= {};
    report(state, 'wonderDonated');
    inCampaign(state, advanceWonder);
  }),

  '/campaignWonder/claimRankRewards': post({ stageId: Id }, (state, { stageId }) => {
    const wonder = state.campaign.wonder ?? fail('noWonderHere');
    const entry = wonder.rank[stageId]?.member[state.id];
    if (!entry?.rewards) fail('noRankRewards');
    if (entry.claimed) fail('rankRewardsClaimed');
    grant(state, entry.rewards);
    entry.claimed = true;
  }),

  '/campaignWonder/altarSpin': post({}, (state) => {
    const { id, random, tables, edition } = state;
    const wonder = state.campaign.wonder ?? fail('noWonderHere');
    const stage = tables.WonderStage.get(getAltarStageId(wonder));
    const altar = wonder.altar[id];
    if (!stage || !altar || altar.spinTimes < 1) fail('noOfferingLeft');
    const offering = altar.materials.map((one) => material(one.id, one.value));
    if (offering.some((one) => owned(state, one.type, one.id) < one.value)) fail('notEnoughForOffering');
    spend(state, offering);
    altar.spinTimes -= 1;
    altar.materials = getOfferingMaterials(stage, edition, random);
    const rewards = merge(Array.from({ length: stage.SpinRewardTimes }, () => drawReward(state, stage)));
    return { rewards: grant(state, rewards) };
  }),
};

function drawReward({ own, random, tables }: State, row: Row<'WonderStage'>): IConsumable {
  const index = pickWeighted([...row.SpinRewardID.keys()], (i) => row.SpinRewardProbability[i] ?? 0, random) ?? 0;
  const value = between(row.SpinRewardNumMIN[index] ?? 1, row.SpinRewardNumMAX[index] ?? 1, random);
  const more = getSpecialAttributeValue(own, AttributeType.WONDER_SPIN_REWARD_PERCENTAGE, tables);
  return {
    type: row.SpinRewardType[index] ?? '',
    id: row.SpinRewardID[index] ?? '',
    value: Math.round(value * (1 + more)),
  };
}
