import { Sprite, Texture } from 'pixi.js';
import { Flex } from '../../engine/flex';
import { Node } from '../../engine/node';
import { VeltariSDK } from '../../toolkit/VeltariSDK';
import { writableFolder } from '../../toolkit/writableFolder';

/** The phone may take a while to draw an icon. */
const RETRY = 0.3;
const icons = new Map<string, Texture>();

/** The icon of another app on the phone. */
export class AppIcon extends Node {
  private readonly picture = this.addChild(new Sprite({ texture: Texture.EMPTY, anchor: 0.5 }));
  private pkgId = '';

  constructor(private readonly size: number) {
    super('appIcon');
    this.flex = new Flex(this, { width: size, height: size, flexShrink: 0 });
  }

  set app(pkgId: string) {
    this.pkgId = pkgId;
    this.picture.texture = Texture.EMPTY;
    this.unschedule(this.look);
    if (!pkgId) return;
    if (!icons.has(pkgId)) VeltariSDK.getAppIconByPackageName(pkgId);
    this.schedule(this.look, RETRY, Number.POSITIVE_INFINITY, 0);
  }

  private readonly look = async () => {
    const { pkgId } = this;
    const file = writableFolder.get(`${pkgId.replaceAll('.', '_')}.png`);
    if (!icons.has(pkgId) && file) icons.set(pkgId, Texture.from(await createImageBitmap(file)));
    const icon = icons.get(pkgId);
    if (!icon || pkgId !== this.pkgId || this.destroyed) return;
    this.unschedule(this.look);
    this.picture.texture = icon;
    this.picture.setSize(this.size);
  };
}
