import type { IQuest } from '../../../rules/campaign';
import { CampaignQuestCondition } from '../../../rules/quest';
import { GameContext } from '../../core/GameContext';

/** What the whole campaign has gained so far, where a quest counts that; else 0. */
export function getProgressValue(type: string): number {
  const campaign = GameContext.getCampaign();
  if (type === CampaignQuestCondition.DEVELOPMENT_TOTAL) return campaign?.getTotalDevelopmentGained() ?? 0;
  if (type === CampaignQuestCondition.POPULATION_TOTAL) return campaign?.getTotalPopulationGained() ?? 0;
  return 0;
}

/** Whether the client can count on by itself between two answers. */
export const canProgressTrackBack = (type: string) =>
  type === CampaignQuestCondition.DEVELOPMENT_TOTAL || type === CampaignQuestCondition.POPULATION_TOTAL;

/** One goal of a campaign. */
export class CampaignQuestModel {
  progress: number;
  goal: number;

  constructor(
    readonly id: string,
    /** `CampaignQuestCondition` */
    readonly type: string,
    { progress, goal }: IQuest,
  ) {
    this.progress = progress;
    this.goal = goal;
  }

  get canTrackBack() {
    return canProgressTrackBack(this.type);
  }
  get clear() {
    return this.progress >= this.goal;
  }

  updateModel({ progress, goal }: IQuest) {
    this.progress = progress;
    this.goal = goal;
  }

  /** Goes on with what has been earned since the last answer. */
  refreshProgress() {
    if (!this.canTrackBack) return;
    this.progress = Math.min(this.goal, Math.max(this.progress, getProgressValue(this.type)));
  }
}
