import { Sprite, Texture } from 'pixi.js';
import { greyFilter, Showing } from '../engine/picture';

/** A picture on the map: by name, at its own size, around its middle. There are hundreds, so it has no layout. */
export class MapPicture extends Sprite {
  private readonly showing: Showing;

  constructor(path = '', name = '') {
    super({ texture: Texture.EMPTY, anchor: 0.5, label: name });
    this.showing = new Showing((picture) => {
      this.texture = picture?.texture ?? Texture.EMPTY;
    });
    this.path = path;
  }

  /** Folder and name; nothing is shown without a name. */
  get path() {
    return this.showing.path;
  }

  set path(path: string) {
    this.showing.show(path);
  }

  set isGrey(on: boolean) {
    this.filters = on ? [greyFilter()] : [];
  }

  override destroy(options?: Parameters<Sprite['destroy']>[0]) {
    this.showing.end();
    super.destroy(options);
  }
}
