import type { IConsumable } from '../../../rules/campaign';
import { ItemType } from '../../../rules/items';
import { Node } from '../../engine/node';
import { picture } from '../../engine/picture';
import { NodePool } from '../../engine/pool';
import { ItemController } from '../ItemController';

const SIZE = 56;

/** The path of an item's icon, or nothing. */
export function iconOf({ type, id }: Pick<IConsumable, 'type' | 'id'>): string | undefined {
  const icon = ItemController.getItemIcon(type, id, type === ItemType.Material);
  return icon && ItemController.getItemIconPath(type, id) + icon;
}

/** A small picture of some goods, to bounce and to fly. */
export class ResIcon extends Node {
  private readonly picture = picture('', { width: SIZE, height: SIZE });

  constructor() {
    super('resIcon');
    this.addChild(this.picture);
    this.picture.flex?.changed(); // no box around it would ask for its size
  }

  set path(path: string) {
    this.picture.path = path;
  }
}

/** Buildings yield all the time: their icons are used again. */
export const resIcons = new NodePool(() => new ResIcon(), 50);
