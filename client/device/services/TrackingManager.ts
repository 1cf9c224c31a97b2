import type { IMember } from '../../../rules/member';
import { AppContext } from '../../core/AppContext';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { StorageItemKey } from '../../core/StorageItemKey';
import { trackingKey } from '../../core/settings';
import { VideoAdType } from '../../core/VideoAdType';
import { Logger } from '../../framework/Logger';
import { vlt } from '../../framework/vlt';
import { TimeUtil } from '../../toolkit/TimeUtil';
import { VeltariSDK } from '../../toolkit/VeltariSDK';

const MONTH = 30;
/** Longer absences count as the longest of these that they reach. */
const LONG_ABSENCES = [360, 180, 90, 60, MONTH];

const VIDEOS: Readonly<Partial<Record<VideoAdType, string>>> = {
  [VideoAdType.RemainsRefresh]: 'ad_rune_played',
  [VideoAdType.CampaignEvent]: 'ad_event_played',
  [VideoAdType.OfflineEarning]: 'ad_offline_played',
};

function logEvent(name: string, params?: Readonly<Record<string, string>>) {
  Logger.d(`${name} ${params ? JSON.stringify(params) : ''}`);
  if (params) VeltariSDK.trackingLogEventWithParams(name, params);
  else VeltariSDK.trackingLogEvent(name);
}
const logValue = (name: string, value: number) => VeltariSDK.trackingLogEventWithValue(name, value);

const hours = (seconds: number) => Math.floor(seconds / 3600);
const days = (seconds: number) => String(Math.floor(seconds / 86_400));

/** Tells the analytics what players do. The names are those of its reports, spelling included. */
export class TrackingManager {
  static init() {
    const { IS_FOCUS_EDITION, IS_PURE_EDITION, IS_ANDROID_PLATFORM, IS_IOS_PLATFORM, isChinaServer } = AppContext;
    if ((!IS_FOCUS_EDITION && !IS_PURE_EDITION) || (!IS_ANDROID_PLATFORM && !IS_IOS_PLATFORM)) return;
    const build = `${IS_FOCUS_EDITION ? 'FOCUS_' : ''}${IS_IOS_PLATFORM ? 'IOS' : 'ANDROID'}`;
    const region = isChinaServer ? '_CHINA' : '';
    const gameKey = trackingKey(`${build}_GAME_KEY${region}`);
    const secretKey = trackingKey(`${build}_SECRET_KEY${region}`);
    if (gameKey && secretKey) VeltariSDK.trackingInit(AppContext.isDev, gameKey, secretKey);
  }

  static abTest = ({ abTest }: IMember) => logGroup('AB_TEST_', abTest, 'ABC');
  static abTest2 = ({ abTest2 }: IMember) => logGroup('AB_TEST_2_', abTest2, 'AB');
  static abTest3 = ({ abTest3 }: IMember) => logGroup('AB_TEST_3_', abTest3, 'AB');

  static introEnter = () => logEvent('intro_entered');
  /** Reports after how many days the player is back, each number once. */
  static memberLogin() {
    const last = vlt.storage.getNumber(StorageItemKey.TRACK_LAST_LOG_DAY);
    vlt.storage.set(StorageItemKey.TRACK_LAST_LOG_DAY, Date.now());
    if (last === undefined) return;
    const passed = TimeUtil.getPassedDays(new Date(last), new Date());
    const bucket = passed <= MONTH ? passed : LONG_ABSENCES.find((one) => one <= passed);
    const reported = vlt.storage.getJson<number[]>(StorageItemKey.TRACK_LOG_PASSED_DAYS, []);
    if (!bucket || bucket < 1 || reported.includes(bucket)) return;
    logEvent(`day_${bucket}`);
    vlt.storage.set(StorageItemKey.TRACK_LOG_PASSED_DAYS, [...reported, bucket]);
  }

  static tutorialFinished(questId: string) {
    logEvent('tutorial_finished', { id: questId });
    logEvent(`FTUE_tutorial_completed_${questId}`);
  }
  static stageRewardCollected(questId: string, seconds: number) {
    logValue(`stage_reward_collected:id:${questId}:elapsed`, hours(seconds));
    if (!GameContext.getMember()?.campaignClearTimes) logEvent(`FTUE_stage_reward_collected_${questId}`);
  }
  static stageReset(wasTeam: boolean, seconds: number, wasClear: boolean, stageId?: string) {
    logEvent('stage_resetted', { mode_0: mode(wasTeam), complete_1: String(wasClear) });
    if (wasClear && stageId) logValue(`stage_resetted_duration:stage_id:${stageId}:elapsed`, hours(seconds));
  }
  static FTUE_StageReset = (isTeam: boolean) => logEvent(`FTUE_stage_resetted_${isTeam ? 'team' : 'solo'}`);
  static stageResetTimes = (times: number) => logValue('stage_resetted_times:times', times);
  static stageTeamJoined = (times: number) => logEvent('stage_team_joined', { times: String(times) });
  static stageTeamCompleted = (stageId: string, seconds: number) =>
    logEvent(`stage_team_${stageId}_completed`, { elapsed: days(seconds) });
  static wonderBuilt = (isTeam: boolean, seconds: number) =>
    logValue(`wonder_built:mode:${mode(isTeam)}:elapsed`, hours(seconds));

  static landCleared = () => logEvent('land_cleared');
  static cardDraw = (packId: string, id: string) => logEvent(`card_drawed_${packId}`, { id });
  static timeJump = (times: number) => logEvent('time_jumpped', { times: String(times) });
  static uiZoom = (ratio: number) => logEvent('ui_zoomed', { ratio: ratio.toFixed(2) });
  static musicSwitch = (isOn: boolean) => logEvent(`music_turned_${isOn ? 'on' : 'off'}`);
  static soundSwitch = (isOn: boolean) => logEvent(`sfx_turned_${isOn ? 'on' : 'off'}`);
  static adPlayed = () => logEvent('ad_played');
  static adTypePlayed(type: VideoAdType) {
    const name = VIDEOS[type];
    if (name) logEvent(name);
  }

  static gemSpentSkipWaitingClearLand = () => logEvent('gem_spent_skip_waiting_clear_land');
  static gemSpentSkipWaitingConstructBuilding = () => logEvent('gem_spent_skip_waiting_construct_building');
  static gemSpentDrawOnce = (pack: string) => logEvent('gem_spent_draw_once', { pack });
  static gemSpentDrawTen = (pack: string) => logEvent('gem_spent_draw_ten', { pack });
  static voucherSpentDrawOnce = (pack: string) => logEvent('voucher_spent_draw_once', { pack });
  static voucherSpentDrawTen = (pack: string) => logEvent('voucher_spent_draw_ten', { pack });
  static gemSpentTimeJump = (times: number) => logEvent(`gem_spent_timejump_${times}`);
  static gemSpentNpcQuestRefresh = () => logEvent('gem_spent_villager_quest_refresh');
  static gemSpentCaravansaryUpgrade = () => logEvent('gem_spent_posthouse_upgrade');
  static gemSpentScout = () => logEvent('gem_spent_scout');
  static gemSpentPassQuestRefresh = () => logEvent('gem_spent_battlepass_refresh');
  static gemSpentBuyPassPoint = (cost: number) => logEvent('gem_spent_battlepass_buy_point', { cost: String(cost) });

  static focusStart = () => logFocus('focus_start', isWhitelistOn());
  static focusStartHardMode() {
    if (features.FocusController.getInHardMode()) return logEvent('focus_start_mode_hard');
    const hasChosen = vlt.storage.has(StorageItemKey.FOCUS_HARD_MODE);
    if (GameContext.isFocusTutorialComplete()) logEvent(`focus_start_mode_easy_hard_${yes(hasChosen)}`);
  }
  static focusPaused = () => logEvent('focus_paused');
  static focusFail = () => logFocus('focus_fail', isWhitelistOn());
  static focusSuccess = (wasWhitelistOn: boolean) => logFocus('focus_success', wasWhitelistOn);
  static focusWhiteNoiseClick = () => logEvent('whitenoise_clicked');
  static focusWhiteNoise = (isOn: boolean) => logEvent(`whitenoise_${isOn ? 'on' : 'off'}`);
}

const yes = (is: boolean) => (is ? 'yes' : 'no');
const mode = (isTeam: boolean) => (isTeam ? 'team' : 'single');
const isWhitelistOn = () => features.FocusController.getUseWhiteList();

function logGroup(test: string, group: string | undefined, watched: string) {
  if (group && watched.includes(group)) logEvent(test + group);
}

function logFocus(event: string, withWhitelist: boolean) {
  if (AppContext.IS_ANDROID_PLATFORM) logEvent(`${event}_permission_${yes(VeltariSDK.hasUsageStatePermission())}`);
  logEvent(`${event}_whitelist_${yes(withWhitelist)}`);
}
