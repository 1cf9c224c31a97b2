import { features } from '../core/Features';
import type { VideoAdType } from '../core/VideoAdType';
import { tip } from './tip';

/** `rewarded` runs once the video was watched; without one the player is told so. */
export function watchVideo(type: VideoAdType, rewarded: () => void) {
  if (features.AdsManager) features.AdsManager.showVideoAd(type, rewarded);
  else tip('VideoAd.tips.notReady');
}
