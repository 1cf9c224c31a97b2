import { Graphics } from 'pixi.js';

/**
 * Fine screens are drawn without smoothing, which pictures don't need; slanted lines and arcs do. These have it from a
 * texture of their own, which `updateCacheTexture` draws anew.
 */
export function smoothGraphics(): Graphics {
  const drawing = new Graphics();
  drawing.cacheAsTexture({ antialias: true });
  return drawing;
}
