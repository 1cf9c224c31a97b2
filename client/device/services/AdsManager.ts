import { AppContext } from '../../core/AppContext';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import type { VideoAdType } from '../../core/VideoAdType';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { HostEvent } from '../../toolkit/HostEvent';
import { VeltariSDK } from '../../toolkit/VeltariSDK';
import { TrackingManager } from './TrackingManager';

/** Requests that follow each other faster are one double tap. */
const DOUBLE_TAP = 500;
/** The host tells of the reward and of the end, in whatever order. */
const REWARD_STEPS = 2;

/** Developers need no video in a browser. */
const needsNoVideo = () => AppContext.isDev && AppContext.IS_TEST_PLATFORM;

/** Videos that the player watches for a reward. */
export class AdsManager {
  private static isInit = false;
  private static isRewardVideoAdLoad = false;
  private static lastShowTimeStamp = Number.NEGATIVE_INFINITY;
  private static video?: { type: VideoAdType; rewarded: () => void };
  private static rewardVideoSteps = 0;

  static init() {
    if (AdsManager.isInit) return;
    AdsManager.isInit = true;
    VeltariSDK.initAds(AppContext.IS_IOS_PLATFORM && !AppContext.isChinaServer ? 'max' : 'default');
    vlt.event.on(HostEvent.ADS_REWARD_VIDEO_ONREWARDED, AdsManager.countStep, AdsManager);
    vlt.event.on(HostEvent.ADS_REWARD_VIDEO_CLOSED, AdsManager.onClosed, AdsManager);
    vlt.event.on(HostEvent.ADS_REWARD_VIDEO_LOADED, () => AdsManager.setLoaded(true), AdsManager);
    vlt.event.on(HostEvent.ADS_REWARD_VIDEO_ERROR, () => vlt.audio.resume(), AdsManager);
    AdsManager.isRewardVideoAdLoad = VeltariSDK.hasRewardVideoLoaded();
  }

  static hasRewardVideoLoaded = () => needsNoVideo() || AdsManager.isRewardVideoAdLoad;

  static showVideoAd(type: VideoAdType, rewarded: () => void) {
    if (needsNoVideo()) return rewarded();
    if (!VeltariSDK.hasRewardVideoLoaded()) {
      GameContext.showTips(i18n.t('VideoAd.tips.notReady'));
      return AdsManager.setLoaded(false);
    }
    AdsManager.video = { type, rewarded };
    const now = GameContext.getUtcNowTime();
    const isDoubleTap = now - AdsManager.lastShowTimeStamp < DOUBLE_TAP;
    AdsManager.lastShowTimeStamp = now;
    if (isDoubleTap) return;
    vlt.audio.pause();
    AdsManager.rewardVideoSteps = 0;
    VeltariSDK.showRewardVideo();
    AdsManager.setLoaded(false);
  }

  private static setLoaded(isLoaded: boolean) {
    AdsManager.isRewardVideoAdLoad = isLoaded;
    vlt.event.emit(EventName.ADS_REWARD_VIDEO_STATUS_CHANGED);
  }

  private static onClosed() {
    vlt.audio.resume();
    AdsManager.countStep();
  }

  private static countStep() {
    AdsManager.rewardVideoSteps++;
    if (AdsManager.rewardVideoSteps < REWARD_STEPS) return;
    AdsManager.rewardVideoSteps = 0;
    const video = AdsManager.video;
    AdsManager.video = undefined;
    if (!video) return;
    video.rewarded();
    TrackingManager.adPlayed();
    TrackingManager.adTypePlayed(video.type);
  }
}
