import Type from 'typebox';
import { developTime, parseItemModels } from '../../rules/items';
import { isQuestGroupClear } from '../../rules/quest';
import { advanceMember } from '../../rules/settle';
import { withHomes } from '../absence';
import { countCollection } from '../collection';
import { offerGifts } from '../gifts';
import { grant, merge, spend } from '../grant';
import { inCampaign } from '../in-campaign';
import { findAnswer } from '../lost-answers';
import { create, join } from '../move';
import { ask, Count, Flag, Id, Index, post } from '../path';
import { fail } from '../refusal';
import { timeJump } from '../time-jump';

export const campaign = {
  /** All has been brought up to now; what the client asks for arrives when it has changed. */
  '/campaign/refresh': ask(
    {
      refreshPass: Type.Optional(Flag),
      refreshBuildingCollection: Type.Optional(Flag),
      refreshTrainingPlan: Type.Optional(Flag),
      refreshDevelop: Type.Optional(Flag),
      tutorialQuestId: Type.Optional(Id),
      tutorialQuestState: Type.Optional(Index),
      /** The name of a request whose answer got lost. */
      lost: Type.Optional(Id),
    },
    (state, { refreshBuildingCollection, tutorialQuestId, tutorialQuestState, lost }) => {
      if (refreshBuildingCollection) countCollection(state);
      offerGifts(state);
      const told = state.told?.member.tutorialQuest;
      const missed = told && tutorialQuestId && (told.questId !== tutorialQuestId || told.state !== tutorialQuestState);
      const done = findAnswer(state.account, lost);
      return {
        ...(missed && { resend: true }),
        ...(state.own.offlineEarning && { showOfflineEarning: true }),
        ...(done && { ...done, isDone: true }),
      };
    },
  ),

  /** `from`: the campaign that is to be left. Sent twice, the request must not leave the next one too. */
  '/campaign/create': post(
    {
      setting: Type.Record(Type.String({ maxLength: 3 }), Type.Union([Id, Index]), { maxProperties: 10 }),
      from: Type.Optional(Id),
    },
    (state, { setting, from }) => {
      if (from && from !== state.campaign._id) fail('cannotLeave');
      create(state, setting);
    },
  ),

  '/campaign/join': post({ campaignId: Id, from: Type.Optional(Id) }, (state, { campaignId, from }) => {
    if (from && from !== state.campaign._id) fail('cannotLeave');
    join(state, campaignId);
  }),

  '/campaign/timeJump': post({}, (state) => ({ rewards: timeJump(state) })),

  /** Days are paid for with saved focus time. */
  '/campaign/fastForward': post({ cost: Count }, (state, { cost }) => {
    spend(state, [developTime(cost)]);
    const minutes = cost * state.config.campaign.timeConversionRate;
    inCampaign(state, (realm) => advanceMember(realm, state.id, minutes * 60_000));
  }),

  /** Tells at once what has been read, as all requests do. */
  '/campaign/confirmTimeJumpRewards': ask({}, () => {}),

  /** Takes the rewards of all goals that are reached, each of them once. */
  '/campaign/claimAllQuestRewards': post({}, (state) => {
    const { campaign, own, tables } = state;
    if (own.stageEarningRate !== undefined) fail('goalsOutgrown'); // whoever has outgrown the land gets none
    const reached = Object.entries(campaign.quest).filter(([, group]) => isQuestGroupClear(group));
    if (!reached.length) fail('noGoalReached');
    const due = reached.filter(([id]) => !own.questReward[id]);
    if (!due.length) fail('goalRewardsClaimed');
    const rewards = merge(
      due.flatMap(([id, group]) => {
        own.questReward[id] = true;
        const row = tables.StageQuest.get(Object.keys(group.quests)[0] ?? '');
        return group.rewards ?? parseItemModels(row?.RewardType, row?.RewardID, row?.RewardNum);
      }),
    );
    return { rewards: grant(state, rewards) };
  }),

  /** A video doubles what came in while the player was away; a long one was an absence, too. */
  '/campaign/claimOfflineEarning': post({}, (state) => {
    const { own, account } = state;
    const { rewards: earned } = own.offlineEarning ?? fail('rewardClaimed');
    delete own.offlineEarning;
    const rewards = withHomes(own, earned);
    grant(state, rewards);
    account.doubledTimes = (account.doubledTimes ?? 0) + 1;
    return { rewards };
  }),
};
