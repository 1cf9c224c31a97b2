import { CampaignEventController } from './events/CampaignEventController';

export const lifecycle = { CampaignEventController };

type Lifecycle = typeof lifecycle;

declare module '../core/Features' {
  interface Features extends Lifecycle {}
}
