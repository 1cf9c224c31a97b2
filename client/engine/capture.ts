import { type Container, Rectangle, type RenderTexture } from 'pixi.js';
import { assetHost } from './assets';
import { nextFrame } from './clock';
import { settleLayouts } from './flex';
import { stage } from './stage';

function frameOf(node: Container) {
  const { width = 0, height = 0 } = node.flex ?? {};
  return width && height ? new Rectangle(-width / 2, -height / 2, width, height) : undefined;
}

/** A picture of a node as it looks now, for a sprite. Destroy it after use. */
export function pictureOf(node: Container, density = 1): RenderTexture {
  settleLayouts();
  return stage.renderer.textureGenerator.generateTexture({
    target: node,
    frame: frameOf(node),
    resolution: density,
  });
}

/** A PNG of a node in its own size, ready on the next frame. Without a screen there is none. */
export async function capture(node: Container, density = 1): Promise<Uint8Array<ArrayBuffer> | undefined> {
  if (assetHost.isHeadless) return undefined;
  await new Promise<void>((resolve) => {
    nextFrame(resolve);
  });
  if (node.destroyed) return undefined;
  settleLayouts();
  const canvas = stage.renderer.extract.canvas({ target: node, frame: frameOf(node), resolution: density });
  const url = canvas.toDataURL?.('image/png') ?? '';
  return Uint8Array.from(atob(url.slice(url.indexOf(',') + 1)), (letter) => letter.charCodeAt(0));
}
