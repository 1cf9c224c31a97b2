import { CampaignEventController } from './events/CampaignEventController';

/** For `provide`. */
export const lifecycle = { CampaignEventController };
