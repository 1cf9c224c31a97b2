import type { Container } from 'pixi.js';

/** What lies on the map, from the ground up. */
export enum CampaignMapLayer {
  Base = 0,
  Scenery = 1,
  Border = 2,
  /** Whatever stands on the ground. Its nodes carry the map height of their foot as `zIndex`, the farthest come first. */
  Content = 3,
  UI = 4,
}

/** Where a new node belongs among its sorted neighbours. */
export function getInsertSiblingIndex(layer: Container, zIndex: number): number {
  const index = layer.children.findIndex((one) => one.zIndex < zIndex);
  return index < 0 ? layer.children.length : index;
}

/** Brings the farthest to the front of the list. The renderer only hears of it when something had to move. */
export function sortByDepth(layer: Container) {
  const { children } = layer;
  if (children.every((one, i) => i === 0 || (children[i - 1]?.zIndex ?? 0) >= one.zIndex)) return;
  children.sort((a, b) => b.zIndex - a.zIndex);
  const group = layer.renderGroup ?? layer.parentRenderGroup;
  if (group) group.structureDidChange = true;
}
