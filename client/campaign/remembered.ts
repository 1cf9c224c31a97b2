/** What the device remembers of the present campaign, and of a move out of it. */
import { GameContext } from '../core/GameContext';
import { LandItemKey, StorageItemKey } from '../core/StorageItemKey';
import { vlt } from '../framework/vlt';
import { LAND_NOTICES } from '../toolkit/NotificationDefines';
import { VeltariSDK } from '../toolkit/VeltariSDK';
import type { CampaignModel } from './CampaignModel';

/** How a campaign that was brought to its end is celebrated. */
export interface CampaignRelocateProcessModel {
  /** Before the move. */
  cultureLevel: number;
  /** ResetStageReward id */
  resetRewardId: string;
  /** What was achieved there. */
  achieved?: { name: string; lands: number; development: number; population: number };
  /** For a last look back. Gone when the app was started anew. */
  land?: CampaignModel;
}

/** A move that was begun: out of this campaign, and what there is to celebrate. */
interface Departure {
  from: string;
  farewell?: CampaignRelocateProcessModel;
}

export function forgetCampaign() {
  for (const key of Object.values(LandItemKey)) vlt.storage.remove(key);
  for (const id of LAND_NOTICES) VeltariSDK.clearNotifyMsgAndAlarmById(id);
}

/** What is remembered belongs to another campaign than the one that this tab shows. */
export function hasMovedOn() {
  const known = vlt.storage.get(StorageItemKey.CAMPAIGN_REMEMBERED);
  return Boolean(known) && known !== GameContext.getCampaign()?._id;
}

/** The campaign may have changed while this device was off: by another one, or in the middle of a move. */
export function checkRemembered() {
  const id = GameContext.getCampaign()?._id;
  if (!id) return;
  if (hasMovedOn()) forgetCampaign();
  vlt.storage.set(StorageItemKey.CAMPAIGN_REMEMBERED, id);
}

export function noteDeparture(farewell?: CampaignRelocateProcessModel) {
  const from = GameContext.getCampaign()?._id ?? '';
  vlt.storage.set(StorageItemKey.CAMPAIGN_DEPARTURE, { from, farewell } satisfies Departure);
}
/** The player has arrived, or has never left. */
export function forgetDeparture() {
  vlt.storage.remove(StorageItemKey.CAMPAIGN_DEPARTURE);
}
/** What was not celebrated to its end. */
export function getOpenFarewell(): CampaignRelocateProcessModel | undefined {
  const departure = vlt.storage.getJson<Departure>(StorageItemKey.CAMPAIGN_DEPARTURE);
  const hasMoved = departure !== undefined && departure.from !== GameContext.getCampaign()?._id;
  if (!hasMoved || !departure.farewell) forgetDeparture();
  return hasMoved ? departure.farewell : undefined;
}
