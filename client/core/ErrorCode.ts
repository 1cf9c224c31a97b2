import { REFUSALS } from '../../rules/refusals';

/** Refusals of the server that the client acts on by itself; all others only have a text. */
export const ErrorCode = {
  MUST_UPGRADE: `${REFUSALS.mustUpgrade}`,
  ACCOUNT_DELETED: `${REFUSALS.accountDeleted}`,
  HOT_UPDATE_REQUIRED: `${REFUSALS.hotUpdateRequired}`,
  CAMPAIGN_NOT_EXIST: `${REFUSALS.campaignLost}`,
  VELTARI_SYNC_NO_NEW_DURATION: `${REFUSALS.noNewFocusTime}`,
} as const;
