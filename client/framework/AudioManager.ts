/** One music channel and single sounds over it. Clips are loaded before, by the same path. */
export interface AudioManager {
  playMusic(path: string, loop: boolean, volume: number): void;
  /** These act on the music channel. */
  stop(): void;
  pause(): void;
  resume(): void;
  setVolume(volume: number): void;
  isPlaying(): boolean;

  playOneShot(path: string, volume: number): void;
}
