import { BGMType } from '../../core/BGMType';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { isAppHidden } from '../../engine/visibility';
import { BaseButton } from '../../framework/BaseButton';
import { Logger } from '../../framework/Logger';
import { vlt } from '../../framework/vlt';
import { SettingController } from '../settings/SettingController';

export enum SoundEffectType {
  CLICK = 'click',
}

/** What everybody has: played when the chosen piece is unknown. */
const FIRST_PIECE: Readonly<Record<BGMType, string>> = { [BGMType.MAIN]: '1001', [BGMType.FOCUS]: '2001' };

/** Loudness beside the player's own choice. */
const SCALE: Readonly<Record<BGMType | SoundEffectType, number>> = {
  [BGMType.MAIN]: 0.8,
  [BGMType.FOCUS]: 1,
  [SoundEffectType.CLICK]: 0.5,
};

/** The only one who plays: one piece of music at a time, and clicks over it. Silent until the app is loaded. */
export class AudioController {
  private static bgmPaths?: Record<BGMType, string>;
  private static soundEffectPaths?: Record<SoundEffectType, string>;

  static async loadAudioRes() {
    const { MAIN, FOCUS } = BGMType;
    AudioController.bgmPaths = { [MAIN]: chosenPath(MAIN), [FOCUS]: chosenPath(FOCUS) };
    AudioController.soundEffectPaths = { [SoundEffectType.CLICK]: 'audio/ClickedButton' };
    BaseButton.playClick = () => AudioController.playSound(SoundEffectType.CLICK);
    vlt.event.offs(AudioController);
    vlt.event.on(EventName.GAME_ON_HIDE, AudioController.onHide, AudioController);
    vlt.event.on(EventName.GAME_ON_SHOW, () => vlt.audio.resume(), AudioController);
    // Music is large: it comes when it is played, and nobody waits for it.
    for (const path of Object.values(AudioController.soundEffectPaths)) await load(path);
  }

  static playBGM(type: BGMType) {
    const path = AudioController.bgmPaths?.[type];
    if (!path) return;
    const volume = SettingController.getMusicVolume(type);
    if (volume <= 0) return AudioController.stopBGM();
    AudioController.playing = type;
    vlt.audio.playMusic(path, true, volume * SCALE[type]);
    if (isAppHidden()) AudioController.onHide(); // he has left while the app was loading
  }
  private static playing?: BGMType;

  /** Of one kind only if that is what plays. */
  static stopBGM(type = AudioController.playing) {
    if (type !== AudioController.playing) return;
    vlt.audio.setVolume(0);
    vlt.audio.stop();
  }

  /** While the player moves the slider. */
  static setBGMVolume(type: BGMType, volume: number) {
    if (!vlt.audio.isPlaying()) {
      if (volume > 0) AudioController.playBGM(type);
    } else if (volume > 0) vlt.audio.setVolume(volume);
    else AudioController.stopBGM();
  }

  static playSound(effect: SoundEffectType) {
    const path = AudioController.soundEffectPaths?.[effect];
    if (path) vlt.audio.playOneShot(path, SettingController.getSoundVolume() * SCALE[effect]);
  }

  /** Once, to choose by. */
  static playTempBGM(type: BGMType, path: string) {
    AudioController.stopBGM();
    const volume = SettingController.getMusicVolume(type);
    if (volume > 0) vlt.audio.playMusic(path, false, volume);
  }

  static changeMainBgm() {
    AudioController.stopBGM();
    if (AudioController.bgmPaths) AudioController.bgmPaths[BGMType.MAIN] = chosenPath(BGMType.MAIN);
    AudioController.playBGM(BGMType.MAIN);
  }
  /** From its next start on. */
  static changeWhiteNoise() {
    if (AudioController.bgmPaths) AudioController.bgmPaths[BGMType.FOCUS] = chosenPath(BGMType.FOCUS);
  }

  /** White noise goes on: people focus with the phone put away. */
  private static onHide() {
    if (AudioController.playing === BGMType.MAIN) vlt.audio.pause();
  }
}

function chosenPath(type: BGMType): string {
  const chosen = GameContext.getMember()?.current?.[type] ?? '';
  return SettingController.getMusicResourcePath(chosen) || SettingController.getMusicResourcePath(FIRST_PIECE[type]);
}

/** The app goes on without a clip. */
async function load(path: string) {
  try {
    await vlt.res.loadAudio(path);
  } catch (error) {
    Logger.e(`${path} was not loaded`, error);
  }
}
