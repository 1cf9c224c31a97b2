import { VeltariSDK } from '../../toolkit/VeltariSDK';

/** What videos earn, told to the service that buys our own advertisements. */
export const GoogleTaichiAdContext = {
  /** A record as text, just as the host got it. */
  onAdPaidEvent: (revenue: string) => VeltariSDK.firebaseLogEvent('ad_paid', revenue),
};
