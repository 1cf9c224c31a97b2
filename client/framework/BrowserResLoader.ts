import { loadJson, loadPicture, release } from '../engine/assets';
import { loadSkeleton } from '../engine/skeletonData';
import type { ResLoader } from './ResLoader';
import { loadSound, releaseSound } from './sounds';

/** Loads from the assets that the game server gives out. */
export class BrowserResLoader implements ResLoader {
  loadSpriteFrame(path: string) {
    return loadPicture(path);
  }

  /** Frame animations and skeletons are played from the atlas that their pictures lie in. */
  async loadAtlas(path: string) {
    return { path };
  }

  loadSpine(path: string) {
    return loadSkeleton(path);
  }

  loadAudio(path: string) {
    return loadSound(path);
  }

  async loadFont(path: string) {
    return { path };
  }

  async loadRemote(file: string) {
    return { file };
  }

  async loadTbl(folder: string) {
    const tables = await loadJson<object>(`${folder}.json`);
    return tables ? [tables] : [];
  }

  release(assetOrPath: object | string) {
    if (typeof assetOrPath !== 'string') return;
    release(assetOrPath);
    releaseSound(assetOrPath);
  }
}
