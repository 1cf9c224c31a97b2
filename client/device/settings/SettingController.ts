import type { Language } from '../../../rules/profile';
import { AppContext } from '../../core/AppContext';
import { BGMType } from '../../core/BGMType';
import { ConfigName } from '../../core/ConfigName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { GameIdentifier } from '../../core/GameIdentifier';
import { PageID } from '../../core/PageID';
import { StorageItemKey } from '../../core/StorageItemKey';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { TimeUtil } from '../../toolkit/TimeUtil';
import { TrackingManager } from '../services/TrackingManager';
import { type DisplaySetting, DisplaySettingConst, RewardAction, SettingFunction } from './SettingDefines';

interface VolumeSetting {
  sound: number;
  bgm: number;
  whiteNoise: number;
}

/** The numbers by which the pages and their texts know the languages. */
const LANGUAGE_INDEX: readonly Language[] = [
  'en',
  'zh',
  'zh-tw',
  'fr',
  'de',
  'it',
  'ru',
  'es',
  'pt',
  'ja',
  'ko',
  'tr',
  'vn',
];

const ENTRIES: Readonly<Partial<Record<SettingFunction, [name: string, icon: string]>>> = {
  [SettingFunction.Music]: ['music', 'Music'],
  [SettingFunction.Language]: ['language', 'Language'],
  [SettingFunction.Notification]: ['notification', 'Notice'],
  [SettingFunction.Optimize]: ['optimize', 'Optimize'],
  [SettingFunction.Community]: ['community', 'Community'],
  [SettingFunction.Review]: ['review', 'Rate'],
  [SettingFunction.Privacy]: ['privacy', 'Privacy'],
  [SettingFunction.LikeUs]: ['likeUs', 'Like'],
  [SettingFunction.Display]: ['display', 'Display'],
};

/** Sessions after which a player of the focus edition is asked for a review. */
const REVIEW_FOCUS_TIMES = 4;
const REVIEW_LAND_PROGRESS = 2;

const clamp = (value: number) => Math.min(1, Math.max(0, value));

/** Settings that belong to the device: they stay here and never go to the server. */
export class SettingController {
  /** The last login told of news. */
  static showAnnouncement = false;
  static readonly defaultSettingList = [
    SettingFunction.Music,
    SettingFunction.Language,
    SettingFunction.Notification,
    SettingFunction.Display,
    SettingFunction.Optimize,
    SettingFunction.Community,
    SettingFunction.Review,
    SettingFunction.Privacy,
    SettingFunction.LikeUs,
  ];
  private static volumeSetting: VolumeSetting = initialVolumes();
  private static displaySetting?: DisplaySetting;

  static init() {
    const volumes = vlt.storage.getJson<Partial<VolumeSetting>>(StorageItemKey.VOLUME_SETTING, {});
    // White noise is heard again after a start, however low it was.
    SettingController.volumeSetting = { ...initialVolumes(), ...volumes, whiteNoise: GameIdentifier.BGM_VOLUME };
    SettingController.displaySetting = DisplaySettingConst.getDefaultSetting(); // an earlier release stored fewer
    SettingController.updateDisplaySetting(vlt.storage.getJson(StorageItemKey.DISPLAY_SETTING, {}));
  }

  static getSoundVolume = () => SettingController.volumeSetting.sound;
  static setSoundVolume(value: number) {
    const before = SettingController.volumeSetting.sound;
    SettingController.storeVolumes({ sound: clamp(value) });
    reportSwitch(before, clamp(value), TrackingManager.soundSwitch);
  }
  static getMusicVolume(type: BGMType): number {
    const { bgm, whiteNoise } = SettingController.volumeSetting;
    return type === BGMType.MAIN ? bgm : whiteNoise;
  }
  static setMusicVolume(type: BGMType, value: number) {
    if (type !== BGMType.MAIN) return SettingController.storeVolumes({ whiteNoise: clamp(value) });
    const before = SettingController.volumeSetting.bgm;
    SettingController.storeVolumes({ bgm: clamp(value) });
    reportSwitch(before, clamp(value), TrackingManager.musicSwitch);
  }
  private static storeVolumes(change: Partial<VolumeSetting>) {
    Object.assign(SettingController.volumeSetting, change);
    vlt.storage.set(StorageItemKey.VOLUME_SETTING, SettingController.volumeSetting);
  }

  static getMusicName(id: string): string {
    const row = vlt.config.get(ConfigName.Sound, id);
    return row ? i18n.t(`music.name.${row.Name}`) : '';
  }
  /** Empty for a piece that does not exist. */
  static getMusicResourcePath(id: string): string {
    const row = vlt.config.get(ConfigName.Sound, id);
    return row ? `audio/${row.ResourceName}` : '';
  }

  static getDisplaySetting(): DisplaySetting {
    SettingController.displaySetting ??= DisplaySettingConst.getDefaultSetting();
    return SettingController.displaySetting;
  }
  static updateDisplaySetting(change: Partial<DisplaySetting>) {
    const setting = Object.assign(SettingController.getDisplaySetting(), change);
    vlt.storage.set(StorageItemKey.DISPLAY_SETTING, setting);
  }
  static isResourcesEffectLow = () => SettingController.getDisplaySetting().resources === 0;

  static getLanguageByIndex = (index: number): Language | undefined => LANGUAGE_INDEX[index];
  static getSettingName(entry: SettingFunction): string {
    const name = ENTRIES[entry]?.[0];
    return name ? i18n.t(`Setting.item.${name}`) : '';
  }
  static getSettingIcon(entry: SettingFunction): string {
    const icon = ENTRIES[entry]?.[1];
    return icon ? `Icon_Set${icon}-2x` : '';
  }

  static checkAnnouncement() {
    if (!SettingController.showAnnouncement || features.TutorialController.playingTutorial) return;
    if (vlt.ui.isPageOpen(PageID.FocusPage) || !GameContext.isFunctionOpen_Announcement()) return;
    vlt.ui.open(PageID.AnnouncementPage);
  }

  static checkReviewRewardVisible(): boolean {
    const focused = GameContext.getMember()?.focusSoloTimes ?? 0;
    return !AppContext.IS_FOCUS_EDITION || (GameContext.hasResetCampaignOnce() && focused >= REVIEW_FOCUS_TIMES);
  }
  static checkReviewHaveReward = () =>
    SettingController.checkReviewRewardVisible() && !GameContext.getMember()?.rateRewardClaimed;
  static checkLikeHaveReward = () =>
    SettingController.checkReviewRewardVisible() && !GameContext.getMember()?.likeRewardClaimed;
  static getReviewReward(action: RewardAction): number {
    const { rateReward = 0, likeReward = 0 } = GameContext.serverConfig?.member ?? {};
    return action === RewardAction.RATE ? rateReward : likeReward;
  }

  /** Once asked, on whatever day, the player is not asked again. */
  static hasReviewDisplayedToday = () => vlt.storage.has(StorageItemKey.REVIEW_DISPLAY_TIMESTAMP);
  static checkReview() {
    if (features.TutorialController.playingTutorial || !SettingController.checkReviewHaveReward()) return;
    if (SettingController.hasReviewDisplayedToday()) return;
    vlt.ui.open(PageID.ReviewPage, RewardAction.RATE);
    vlt.storage.set(StorageItemKey.REVIEW_DISPLAY_TIMESTAMP, TimeUtil.toDayString(new Date()));
  }
  static needCheckReviewPopup(): boolean {
    const progress = GameContext.getCampaign()?.oneself.landProgress ?? 0;
    return !AppContext.IS_FOCUS_EDITION && GameContext.hasResetCampaignTwice() && progress >= REVIEW_LAND_PROGRESS;
  }
}

function initialVolumes(): VolumeSetting {
  const { SOUND_VOLUME, BGM_VOLUME } = GameIdentifier;
  return { sound: SOUND_VOLUME, bgm: BGM_VOLUME, whiteNoise: BGM_VOLUME };
}

function reportSwitch(before: number, after: number, report: (isOn: boolean) => void) {
  if (before > 0 !== after > 0) report(after > 0);
}
