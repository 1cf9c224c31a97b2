import { beforeEach, expect, it, vi } from 'vitest';
import { tables } from '../../../content/tables/collections';
import { compile } from '../../../content/tables/compile';
import type { IMember } from '../../../rules/member';
import { AppContext, GameEdition } from '../../core/AppContext';
import { BGMType } from '../../core/BGMType';
import { ConfigManager } from '../../core/ConfigManager';
import { headless } from '../../core/Device';
import { GameContext } from '../../core/GameContext';
import { MemberController } from '../../core/MemberController';
import { PageID } from '../../core/PageID';
import { UserContext } from '../../core/UserContext';
import { VideoAdType } from '../../core/VideoAdType';
import { changeVisibility } from '../../engine/visibility';
import { BaseButton } from '../../framework/BaseButton';
import { i18n } from '../../framework/LanguageData';
import type { ResLoader } from '../../framework/ResLoader';
import { vlt } from '../../framework/vlt';
import { inside } from '../../testing/inside';
import { useTestPages } from '../../testing/pages';
import { HostEvent, nativeCallback } from '../../toolkit/HostEvent';
import { hosts } from '../../toolkit/nativeHost';
import { SettingController } from '../settings/SettingController';
import { AdsManager } from './AdsManager';
import { AudioController } from './AudioController';
import { MusicSelectView } from './MusicSelectView';
import { TrackingManager } from './TrackingManager';

const heard: string[] = [];
const reports: string[] = [];
/** The music channel: what plays, and how loud. */
const player = { music: '', volume: 0, isPaused: false };

beforeEach(async () => {
  vi.useFakeTimers({ now: new Date(2027, 0, 4, 12) });
  i18n.load = async () => ({});
  const env = { version: '1.4.1', isDev: false, isChinaServer: false, edition: GameEdition.PURE, testDeviceId: 'd' };
  await AppContext.init(env, headless);
  await useTestPages(PageID.TinyTipsPage);
  vlt.storage.clear();
  vlt.config = new ConfigManager();
  for (const table of tables) vlt.config.add(compile(table));
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vlt.res = { loadAudio: () => Promise.reject(new Error('no sound here')) } as unknown as ResLoader;
  vlt.audio = {
    playMusic: (music, _loop, volume) => Object.assign(player, { music, volume }),
    stop: () => Object.assign(player, { music: '' }),
    pause: () => Object.assign(player, { isPaused: true }),
    resume: () => Object.assign(player, { isPaused: false }),
    setVolume: (volume) => Object.assign(player, { volume }),
    isPlaying: () => player.music !== '',
    playOneShot: (path, volume) => heard.push(`${path} ${volume}`),
  };
  Object.assign(player, { music: '', volume: 0, isPaused: false });
  heard.length = 0;
  reports.length = 0;
  const current = { mainBgm: 'unknown', whiteNoise: '2002' };
  UserContext.current = { member: { current } as unknown as IMember } as UserContext;
  SettingController.init();
});

it('plays one piece at a time, as loud as the player wants it', async () => {
  AudioController.playBGM(BGMType.MAIN);
  expect(player.music).toBe(''); // nothing is loaded yet
  await AudioController.loadAudioRes();
  AudioController.playBGM(BGMType.MAIN);
  expect(player).toMatchObject({ music: 'audio/landMusic01', volume: 0.8 });
  AudioController.playBGM(BGMType.FOCUS);
  expect(player).toMatchObject({ music: 'audio/focusMusic02', volume: 1 });

  SettingController.setSoundVolume(0.4);
  BaseButton.playClick();
  expect(heard).toEqual(['audio/ClickedButton 0.2']);

  SettingController.setMusicVolume(BGMType.MAIN, 0);
  AudioController.setBGMVolume(BGMType.MAIN, 0);
  expect(player.music).toBe('');
  SettingController.setMusicVolume(BGMType.MAIN, 0.5);
  AudioController.setBGMVolume(BGMType.MAIN, 0.5);
  expect(player).toMatchObject({ music: 'audio/landMusic01', volume: 0.4 });
});

it('keeps music for the player’s return when he left while the app was loading', async () => {
  changeVisibility(true);
  await AudioController.loadAudioRes();
  AudioController.playBGM(BGMType.FOCUS);
  expect(player.isPaused).toBe(false); // people focus with the phone put away
  AudioController.playBGM(BGMType.MAIN);
  expect(player.isPaused).toBe(true);
  changeVisibility(false);
  GameContext.onGameShow();
  expect(player.isPaused).toBe(false);
});

it('ends a trial with the session that closes the list, and plays what was tried in the next one', async () => {
  await AudioController.loadAudioRes();
  const member = GameContext.getMember();
  if (!member) throw new Error('nobody there');
  member.whiteNoise = { 2002: 1, 2003: 1 };
  vi.spyOn(MemberController, 'setCurrent').mockImplementation(async (choice) => {
    Object.assign(member.current, choice);
    return { isSuccess: true };
  });
  vlt.res = { loadAudio: async () => ({}), release() {} } as unknown as ResLoader;
  const view = new MusicSelectView();
  view.onEnter(BGMType.FOCUS);
  inside(view, 'musicList.itemViewModels.1').onClick('2003');
  await vi.advanceTimersByTimeAsync(0);
  expect(player.music).toBe('audio/focusMusic05');
  view.onExit();
  expect(player.music).toBe('');
  await vi.advanceTimersByTimeAsync(0);
  AudioController.playBGM(BGMType.FOCUS);
  expect(player.music).toBe('audio/focusMusic05');
});

it('rewards a video once it was watched to its end', () => {
  let isReady = false;
  const showRewardVideo = vi.fn();
  hosts.standIn = { hasRewardVideoLoaded: () => isReady, showRewardVideo, track: (name) => reports.push(name) };
  AdsManager.init();
  const [first, second] = [vi.fn(), vi.fn()];
  AdsManager.showVideoAd(VideoAdType.FocusFail, first);
  expect(vlt.ui.isPageOpen(PageID.TinyTipsPage)).toBe(true);

  isReady = true;
  AdsManager.showVideoAd(VideoAdType.FocusFail, first);
  expect(player.isPaused).toBe(true);
  nativeCallback(HostEvent.ADS_REWARD_VIDEO_CLOSED); // too early
  expect(player.isPaused).toBe(false);

  vi.advanceTimersByTime(1000);
  AdsManager.showVideoAd(VideoAdType.CampaignEvent, first);
  vi.advanceTimersByTime(300);
  AdsManager.showVideoAd(VideoAdType.CampaignEvent, second);
  expect(showRewardVideo).toHaveBeenCalledTimes(2);
  nativeCallback(HostEvent.ADS_REWARD_VIDEO_CLOSED);
  expect(second).not.toHaveBeenCalled();
  nativeCallback(HostEvent.ADS_REWARD_VIDEO_ONREWARDED);
  nativeCallback(HostEvent.ADS_REWARD_VIDEO_CLOSED);
  expect(second).toHaveBeenCalledOnce();
  expect(first).not.toHaveBeenCalled();
  expect(reports).toEqual(['ad_played', 'ad_event_played']);
});

it('reports each length of absence once', () => {
  hosts.standIn = { track: (name) => reports.push(name) };
  for (const days of [0, 1, 1, 2, 30, 45, 60, 400]) {
    vi.setSystemTime(Date.now() + days * 86_400_000);
    TrackingManager.memberLogin();
  }
  expect(reports).toEqual(['day_1', 'day_2', 'day_30', 'day_60', 'day_360']);
});
