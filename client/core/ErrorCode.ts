/** Refusals of the server that the client acts on by itself; all others only have a text. */
export enum ErrorCode {
  MUST_UPGRADE = '4005',
  ACCOUNT_DELETED = '4028',
  HOT_UPDATE_REQUIRED = '4029',
  CAMPAIGN_NOT_EXIST = '4701',
  VELTARI_SYNC_NO_NEW_DURATION = '5101',
}
