/** One music channel and single sounds over it. Sounds are loaded before; music begins when it is there. */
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
