import type { Container } from 'pixi.js';
import type { IConsumable } from '../../../rules/campaign';
import { Node } from '../../engine/node';
import { picture } from '../../engine/picture';
import { NodePool } from '../../engine/pool';

const SIZE = 56;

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

/** Icons that are handed over to the layer of flying icons. */
export interface FlyAway {
  nodes: readonly ResIcon[];
  root?: Node;
  target?: Container;
  item?: IConsumable;
}

/** Buildings yield all the time: their icons are used again. */
export const resIcons = new NodePool(() => new ResIcon(), 50);
