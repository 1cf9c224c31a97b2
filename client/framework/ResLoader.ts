/**
 * Loads what the app shows and plays. Paths are relative to the resource folder and have no extension.
 * A load that fails gives nothing, never an error: callers test the result.
 */
export interface ResLoader {
  loadSpriteFrame(path: string): Promise<object | undefined>;
  loadAtlas(path: string): Promise<object | undefined>;
  loadSpine(path: string): Promise<object | undefined>;
  loadAudio(path: string): Promise<object | undefined>;
  loadFont(path: string): Promise<object | undefined>;
  /** A picture that the device keeps as a file. */
  loadRemote(file: string): Promise<object | undefined>;
  /** All JSON assets of the folder. */
  loadTbl(folder: string): Promise<object[]>;
  release(assetOrPath: object | string): void;
}
