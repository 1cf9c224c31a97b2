import type { Container } from 'pixi.js';
import type { IConsumable } from '../../../rules/campaign';
import { CampaignResource, ItemType } from '../../../rules/items';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import type { Node } from '../../engine/node';
import { localPos, type Place, worldPos } from '../../engine/space';
import { tween, wait } from '../../engine/tween';
import { vlt } from '../../framework/vlt';
import { MOST_ICONS } from '../displayOptions';
import { ItemController } from '../ItemController';
import { MathUtil } from '../MathUtil';
import { type ResIcon, resIcons } from './ResIcon';

export interface ResourceEffectParams {
  /** Where the icons are created. */
  root: Node;
  /** Its value is the number of icons, not the amount. */
  item: IConsumable;
  /** Where they appear, as `root` sees it. */
  startPos: Place;
  /** Where they go; without it the layer of flying icons chooses a counter at the top. */
  targetNode?: Container;
  /** What they fly over. */
  flyRoot?: Node;
  scale?: number;
}

const BOUNCE = 0.4;
const REST = 0.8;
const FLIGHT = 0.4;

/** The path of an item's icon, or nothing. */
export function iconOf({ type, id }: Pick<IConsumable, 'type' | 'id'>): string | undefined {
  const icon = ItemController.getItemIcon(type, id, type === ItemType.Material);
  return icon && ItemController.getItemIconPath(type, id) + icon;
}

const isDevelopment = ({ type, id }: IConsumable) =>
  type === ItemType.CampaignRes && id === CampaignResource.Development;

/** Lets goods bounce out of where they were made, and fly to where they are counted. */
export class EffectController {
  /** Map cells whose development is bouncing. */
  private static cells = new Set<string>();
  private static bouncing = 0;
  /** Counts the departures from the map: what is still bouncing then is not counted any more. */
  private static visit = 0;

  static init() {
    vlt.event.on(EventName.CAMPAIGN_RELEASE_RESOURCES, EffectController.clearDevCoinCache, EffectController);
  }

  /** The first building begins as soon as it is tapped. */
  static preload() {
    return vlt.res.loadSpine('anim/card_build/CardBuild');
  }

  /** Whether a cell may show what it yields now: development once at a time, and not with too many others. */
  static checkSetDevCoinCache({ item, cellId }: { item?: IConsumable; cellId: string }): boolean {
    if (!item) return false;
    if (!isDevelopment(item)) return true;
    const { cells, bouncing } = EffectController;
    const most = MOST_ICONS[features.SettingController.getDisplaySetting().resources] ?? MOST_ICONS[0];
    if (cells.has(cellId) || bouncing > most) return false;
    cells.add(cellId);
    return true;
  }
  static unsetDevCoinCache(cellId: string) {
    EffectController.cells.delete(cellId);
  }
  static clearDevCoinCache() {
    EffectController.cells.clear();
    EffectController.bouncing = 0;
    EffectController.visit++;
  }

  /** Icons bounce out, rest for a moment, and fly to the purse or fade. Done when they leave. */
  static async outputResources(params: ResourceEffectParams, flyAway: boolean) {
    const { item, startPos, targetNode, flyRoot } = params;
    const path = iconOf(item);
    if (!params.root.isValid || !path) return;
    const nodes = Array.from({ length: item.value || 1 }, (_, i) => {
      const node = put(params, path, startPos);
      const side = i % 2 ? 1 : -1;
      const x = startPos.x + side * MathUtil.randomInt(10, 160);
      EffectController.bounceOut(node, startPos, { x, y: startPos.y + MathUtil.randomInt(-60, -20) });
      return node;
    });
    await EffectController.rest(isDevelopment(item) ? nodes.length : 0);
    if (!flyAway) return EffectController.fadeOut(nodes);
    vlt.event.emit(EventName.CAMPAIGN_RESOURCES_FLY_AWAY, { nodes, root: flyRoot, target: targetNode, item });
  }

  private static async rest(count: number) {
    const { visit } = EffectController;
    EffectController.bouncing += count;
    await wait(REST);
    if (visit === EffectController.visit) EffectController.bouncing -= count;
  }

  /** Icons fly one after the other straight to their target and fade on the way. Done when the last has arrived. */
  static async flyResources(params: ResourceEffectParams) {
    const { root, item, startPos, targetNode, flyRoot = root } = params;
    const path = iconOf(item);
    if (!root.isValid || !path || !targetNode) return;
    const goal = localPos(flyRoot, worldPos(targetNode));
    for (let i = 0; i < (item.value || 1); i++) {
      const node = put(params, path, { x: startPos.x + MathUtil.randomInt(-100, 100), y: startPos.y });
      tween(node)
        .to(0.5, { posX: goal.x, posY: goal.y, opacity: 0 }, { easing: 'sineOut' })
        .call(() => resIcons.put(node))
        .start();
      await wait(MathUtil.randomInt(20, 60) / 1000);
    }
    await wait(0.5);
  }

  static bounceOut(node: Node, from: Place, to: Place) {
    Object.assign(node, { posX: from.x, posY: from.y });
    tween(node).to(BOUNCE, { posX: to.x }, { easing: 'sineOut' }).start();
    tween(node).to(BOUNCE, { posY: to.y }, { easing: 'bounceOut' }).start();
  }

  /** The icons are used again afterwards. */
  static fadeOut(nodes: readonly ResIcon[], move = true) {
    for (const node of nodes) {
      tween(node)
        .by(0.3, { opacity: -255, posY: move ? 50 : 0 }, { easing: 'fade' })
        .call(() => resIcons.put(node))
        .start();
    }
  }

  /** Moves the icons over to `root` where they are, and from there into the target. */
  static flyToTarget(nodes: readonly ResIcon[], root: Node, target: Container) {
    const goal = localPos(root, worldPos(target));
    for (const node of nodes.filter(({ isValid }) => isValid)) {
      const { x, y } = localPos(root, worldPos(node));
      const size = localPos(root, worldPos(node, { x: 1, y: 0 })).x - x; // it leaves a map that may be far away
      root.addChild(node);
      Object.assign(node, { posX: x, posY: y, uniformScale: size });
      tween(node)
        .to(FLIGHT, { posX: goal.x, posY: goal.y }, { easing: 'sineOut' })
        .to(0.1, { uniformScale: size * 1.3 })
        .to(0.1, { uniformScale: size })
        .call(() => resIcons.put(node))
        .start();
    }
  }
}

function put({ root, scale = 1 }: ResourceEffectParams, path: string, { x, y }: Place) {
  const node = resIcons.get();
  node.path = path;
  Object.assign(node, { posX: x, posY: y, opacity: 255, uniformScale: scale });
  return root.addChild(node);
}
