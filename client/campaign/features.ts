import { CampaignQuestController } from '../lifecycle/quests/CampaignQuestController';
import { AttributeController } from './AttributeController';
import { CampaignCacheController } from './CampaignCacheController';
import { CampaignCampController } from './CampaignCampController';
import { CampaignManager } from './CampaignManager';
import { CampaignMemberController } from './CampaignMemberController';
import { CampaignModel } from './CampaignModel';
import { CampaignProgressController } from './CampaignProgressController';
import { MilestoneController } from './milestones/MilestoneController';

export const campaign = {
  CampaignModel,
  CampaignManager,
  CampaignProgressController,
  CampaignMemberController,
  CampaignCampController,
  CampaignCacheController,
  CampaignQuestController,
  AttributeController,
  MilestoneController,
};

type Campaign = typeof campaign;

declare module '../core/Features' {
  interface Features extends Campaign {}
}
