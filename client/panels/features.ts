import { CampaignHomeController } from './camp/CampaignHomeController';
import { CampaignCacheResView } from './overlays/CampaignCacheResView';
import { CampaignInfoView } from './overlays/CampaignInfoView';
import { EnvBuffView } from './overlays/EnvBuffView';
import { CampaignRemainsController } from './ruins/CampaignRemainsController';

/** For `provide`. */
export const panels = {
  CampaignCacheResView,
  CampaignHomeController,
  CampaignInfoView,
  CampaignRemainsController,
  EnvBuffView,
};
