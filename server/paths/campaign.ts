import Type from 'typebox';
import { noteAbsence } from '../absence';
import { countCollection } from '../collection';
import { grant } from '../grant';
import { create, join } from '../move';
import { Flag, Id, Index, type Path, post } from '../path';
import { fail } from '../refusal';
import { timeJump } from '../time-jump';

export const campaign: Record<string, Path> = {
  /** All has been brought up to now; what the client asks for arrives when it has changed. */
  '/campaign/refresh': post(
    {
      refreshPass: Type.Optional(Flag),
      refreshBuildingCollection: Type.Optional(Flag),
      refreshTrainingPlan: Type.Optional(Flag),
      refreshDevelop: Type.Optional(Flag),
      tutorialQuestId: Type.Optional(Id),
      tutorialQuestState: Type.Optional(Index),
    },
    (state, { refreshBuildingCollection, tutorialQuestId, tutorialQuestState }) => {
      if (refreshBuildingCollection) countCollection(state);
      const told = state.told?.tutorialQuest;
      const missed = told && tutorialQuestId && (told.questId !== tutorialQuestId || told.state !== tutorialQuestState);
      return { ...(missed && { resend: true }), ...(noteAbsence(state) && { showOfflineEarning: true }) };
    },
  ),

  '/campaign/create': post(
    { setting: Type.Record(Type.String({ maxLength: 3 }), Type.Union([Id, Index]), { maxProperties: 10 }) },
    (state, { setting }) => {
      create(state, setting);
    },
  ),

  '/campaign/join': post({ campaignId: Id }, (state, { campaignId }) => {
    join(state, campaignId);
  }),

  '/campaign/timeJump': post({}, (state) => {
    timeJump(state);
  }),

  '/campaign/confirmTimeJumpRewards': post({}, ({ own }) => {
    delete own.timeJumpEarning;
  }),

  /** A video doubles what came in while the player was away. */
  '/campaign/claimOfflineEarning': post({}, (state) => {
    const { rewards } = state.own.offlineEarning ?? fail(4109);
    grant(state, rewards);
    delete state.own.offlineEarning;
    return { rewards };
  }),
};
