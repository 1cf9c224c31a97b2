import type { LoadingController } from './LoadingController';
import type { MemberController } from './MemberController';

/**
 * What the rooms give to those that may not import them. Each room declares its own in its `features.ts`; the app
 * provides them all before anything starts.
 */
export interface Features {
  LoadingController: typeof LoadingController;
  MemberController: typeof MemberController;
}

export type CampaignModel = InstanceType<Features['CampaignModel']>;
export type CampaignWonderModel = InstanceType<Features['CampaignWonderModel']>;
export type NPCActor = InstanceType<Features['NPCActor']>;

/** Empty until the app provides them. */
export const features = {} as Features;

export function provide(those: Partial<Features>) {
  Object.assign(features, those);
}
