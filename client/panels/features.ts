/*
 * Gathers two panel controllers in one object and merges their types into the `Features`
 * interface.
 */
import { CampaignHomeController } from './camp/CampaignHomeController';
import { CampaignRemainsController } from './ruins/CampaignRemainsController';

export const panels = {
  CampaignHomeController,
  CampaignRemainsController,
};

type Panels = typeof panels;

declare module '../core/Features' {
  interface Features extends Panels {}
}
