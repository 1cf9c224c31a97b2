import { GameContext } from '../../core/GameContext';
import { Node } from '../../engine/node';
import { FreePicture } from '../../engine/picture';
import { SkeletonData } from '../../engine/skeletonData';
import { vlt } from '../../framework/vlt';
import { MoveDirection } from '../../map/actors/AnimDefines';
import { NPCActor } from '../../map/actors/NPCActor';
import { NPCController } from '../../map/actors/NPCController';
import { NPCActionType, NPCSort } from '../../map/actors/NPCDefines';
import { SpineAnimView } from '../../map/actors/SpineAnimView';

/** From the middle of a figure down to its feet. */
const FEET = 28;
/** In the order of their march, from the middle of the road. */
const PEOPLE = [
  { x: 118, y: 6 },
  { x: 92, y: -10 },
  { x: -92, y: -8 },
  { x: -116, y: 8 },
  { x: -140, y: -6 },
];
const HORSE = { x: 48, y: 0, path: 'anim/animal/Horse/Animal_Horse' };
const CART = { x: -24, scale: 0.5 };
/** Of the cart's own picture: from its middle to the middle of the wheel, and down to the road. */
const WHEEL = { x: -30, y: -45, radius: 34 };
const CART_FOOT = 79;
const DEGREES = 180 / Math.PI;

/** The people of the town on their way, with all that a cart can hold. They walk on the spot: the land passes by. */
export class Caravan extends Node {
  private readonly cart = new Node('cart');
  private readonly wheel = new FreePicture('atlas/journey/wheel');
  private readonly horse = new SpineAnimView();
  private readonly people: NPCActor[] = [];

  constructor() {
    super('caravan');
    const body = this.cart.addChild(new FreePicture('atlas/journey/cart'));
    body.posY = CART_FOOT;
    this.wheel.posX = WHEEL.x;
    this.wheel.posY = CART_FOOT + WHEEL.y;
    this.cart.addChild(this.wheel);
    this.cart.uniformScale = CART.scale;
    this.cart.posX = CART.x;
    this.addChild(this.horse, this.cart);
  }

  async start() {
    this.clear();
    for (const place of PEOPLE) this.addPerson(place.x, place.y);
    const data = await vlt.res.loadSpine(HORSE.path);
    if (this.destroyed || !(data instanceof SkeletonData)) return;
    this.horse.setAtlas(data);
    this.horse.setScale(-1.1, 1.1);
    this.horse.posX = HORSE.x;
    this.horse.posY = FEET;
    const walk = [...data.motions.keys()].find((name) => /walk.*side|side.*walk/.test(name)) ?? 'walk';
    this.horse.play(walk, true);
  }

  clear() {
    for (const person of this.people.splice(0)) person.dispose();
  }

  /** So far they have come since the last time. */
  roll(way: number) {
    this.wheel.angle += (way / (WHEEL.radius * CART.scale)) * DEGREES;
  }

  private addPerson(x: number, y: number) {
    if (!NPCController.npcResLoaded) return;
    const look = NPCController.generateNPC(GameContext.getCampaign()?.age.age ?? '1');
    const person = new NPCActor(look, NPCSort.Walker, null);
    person.placeInUI(this, { x, y: y + FEET });
    person.playActionWithDir(NPCActionType.Walk, MoveDirection.RIGHT, true);
    this.people.push(person);
  }
}
