import { type Container, Rectangle } from 'pixi.js';
import { assetHost } from './assets';
import { nextFrame } from './clock';
import { settleLayouts } from './flex';
import { stage } from './stage';

function frameOf(node: Container) {
  const { width = 0, height = 0 } = node.flex ?? {};
  return width && height ? new Rectangle(-width / 2, -height / 2, width, height) : undefined;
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
