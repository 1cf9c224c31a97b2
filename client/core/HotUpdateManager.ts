import { Logger } from '../framework/Logger';
import { vlt } from '../framework/vlt';
import { AppContext } from './AppContext';
import { EventName } from './EventName';
import { StorageItemKey } from './StorageItemKey';

export enum HotUpdateState {
  UPDATING = 'updating',
  FAILED = 'failed',
  /** The next start has nothing left to fetch. */
  SKIP = 'skip',
}

/** Fetches a newer release while the old one runs. Each change of its state is announced. */
export class HotUpdateManager {
  private static files: readonly string[] = [];

  /** Fails when the server cannot be asked. */
  static async checkUpdate(): Promise<boolean> {
    const files = await AppContext.device.findNewFiles();
    HotUpdateManager.files = files;
    // What was fetched before and does not run yet is held back by some cache: another round would end the same way.
    return files.length > 0 && files.join() !== vlt.storage.get(StorageItemKey.CURRENT_BUILD);
  }

  static hotUpdate() {
    void HotUpdateManager.load();
  }
  static retry() {
    void HotUpdateManager.load();
  }

  private static async load() {
    const files = HotUpdateManager.files;
    announce(HotUpdateState.UPDATING);
    showProgress(0);
    try {
      await AppContext.device.fetchFiles(files, showProgress);
    } catch (error) {
      Logger.w('the update was not loaded', error);
      return announce(HotUpdateState.FAILED);
    }
    vlt.storage.set(StorageItemKey.CURRENT_BUILD, files.join());
    announce(HotUpdateState.SKIP);
  }
}

const announce = (state: HotUpdateState) => vlt.event.emit(EventName.HOT_UPDATE_STATE_CHANGE, state);
const showProgress = (progress: number) =>
  vlt.event.emit(EventName.UPDATE_LOADING, { progress, hotUpdateProgress: `${Math.floor(progress * 100)}%` });
