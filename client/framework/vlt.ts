import type { ConfigManager } from '../core/ConfigManager';
import type { PageManager } from '../core/PageManager';
import type { Node } from '../engine/node';
import type { AudioManager } from './AudioManager';
import { EventManager } from './EventManager';
import { Logger } from './Logger';
import type { ResLoader } from './ResLoader';
import { openStore, StorageManager } from './StorageManager';
import { TimerManager } from './TimerManager';

/** The services that everybody shares. The app hands in the last four at its start; tests hand in what they need. */
class Hub {
  readonly log = Logger;
  event = new EventManager();
  storage = new StorageManager(openStore());
  timer = new TimerManager();

  /** The pages. */
  ui!: PageManager<Node>;
  /** The design tables. */
  config!: ConfigManager;
  /** Pictures, sounds, fonts. */
  res!: ResLoader;
  audio!: AudioManager;
}

export const vlt = new Hub();
