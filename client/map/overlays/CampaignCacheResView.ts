import type { IConsumable } from '../../../rules/campaign';
import { development, material } from '../../../rules/items';
import type { CampaignCellModel } from '../../campaign/CampaignCellModel';
import { CampaignManager } from '../../campaign/CampaignManager';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { Node } from '../../engine/node';
import type { Place } from '../../engine/space';
import { REACTION } from '../../engine/touch';
import { vlt } from '../../framework/vlt';
import { EffectController, iconOf } from '../../toolkit/effects/EffectController';
import { type ResIcon, resIcons } from '../../toolkit/effects/ResIcon';
import { GameUtil } from '../../toolkit/GameUtil';
import { ItemController } from '../../toolkit/ItemController';
import { MathUtil } from '../../toolkit/MathUtil';
import { ResBubbleView } from '../bars/ResBubbleView';
import { CampaignMapLayer } from '../CampaignMapLayer';

const MOST_DEVELOPMENT = 15;
const MOST_MATERIAL = 5;
const FRAMES = 15;
const CENTRE: Place = { x: 0, y: 0 };
const BUBBLE_HEIGHT = 240;
/** From its middle, with some room for the finger. */
const BUBBLE_REACH = 70;
const BURST = 0.6;
const DEVELOPMENT: IConsumable = development(1);
/** Flames all over a village would look like a fire: what lies about is a small bowl of embers, and flares up in flight. */
const EMBERS = { path: 'icon/embers', size: 0.62 };

/** Around the middle of the cell, half of them on each side. */
function scatter(i: number, count = MOST_DEVELOPMENT): Place {
  const isLeft = count < 2 ? MathUtil.probability(0.5) : i % 2 === 0;
  return { x: (isLeft ? -1 : 1) * MathUtil.randomInt(10, 160), y: MathUtil.randomInt(-60, -5) };
}

/** Where output is collected by hand: what a cell has made lies about until somebody taps it. */
export class CampaignCacheResView extends Node {
  private cell?: CampaignCellModel;
  /** Lies over the map, with all that belongs to the cell. */
  private readonly ground = new Node('cacheRes');
  private bubble?: ResBubbleView;
  private readonly coins: ResIcon[] = [];
  private readonly goods: ResIcon[] = [];
  private development = 0;
  /** One material is followed; others wait for their turn. */
  private material?: string;
  private amount = 0;
  private frame = 0;
  /** It was tapped, and the server has yet to answer: the cell still holds what has flown away already. */
  private isAsked = false;
  private isBursting = false;

  initView(cell: CampaignCellModel, { x, y }: Place) {
    this.cell = cell;
    this.ground.posX = x;
    this.ground.posY = y;
    CampaignManager.addToLayer(this.ground, CampaignMapLayer.UI);
    this.read();
    this.layOut();
  }

  /** The cell was drawn anew: what it has made while that was going on must not go unseen. */
  refreshCache() {
    if (this.isAsked) return;
    if (this.isCollected) return this.collectResources();
    this.read();
    if (this.development > 0) this.showBubble();
  }

  /** Also without a tap that heard of it: its answer was lost, or the building is gone. */
  private get isCollected() {
    return (this.cell?.cacheDevelopment ?? 0) < this.development;
  }

  private read() {
    const [first] = Object.entries(this.cell?.cacheMaterial ?? {});
    this.development = this.cell?.cacheDevelopment ?? 0;
    this.material = first?.[0];
    this.amount = first?.[1] ?? 0;
  }

  /** Whoever taps twice means the same thing. */
  get isGiving() {
    return this.isAsked || this.isBursting;
  }
  /** A tap on the bubble counts for the house below it. */
  isBubbleAt({ x, y }: Place) {
    const { posX, posY } = this.ground;
    const isThere = this.bubble?.isLooping || this.isGiving;
    return isThere === true && Math.hypot(x - posX, y - posY - BUBBLE_HEIGHT) < BUBBLE_REACH;
  }

  ask() {
    this.isAsked = true;
    this.hold(BURST);
    this.read(); // some of it may be too new to lie there
    this.collectResources();
  }
  private hold(seconds: number) {
    this.isBursting = true;
    this.scheduleOnce(this.endBurst, seconds);
  }
  private readonly endBurst = () => {
    this.isBursting = false;
  };
  /** What was refused, or made meanwhile, lies there again. */
  hear() {
    this.isAsked = false;
    if (!this.isValid) return;
    if (!this.isBursting) this.hold(REACTION); // after a late answer: he may still tap for the same
    this.read();
    this.layOut();
  }

  /** What was collected flies away. */
  collectResources() {
    const { development } = this;
    if (development > 0) this.bubble?.playCollectAction(`+${GameUtil.toUnitString(Math.floor(development))}`);
    this.read();
    const nodes = this.coins.splice(0);
    for (const node of nodes) Object.assign(node, { path: iconOf(DEVELOPMENT) ?? '', uniformScale: 1 });
    if (nodes.length) vlt.event.emit(EventName.CAMPAIGN_RESOURCES_FLY_AWAY, { nodes, item: DEVELOPMENT });
    EffectController.fadeOut(this.goods.splice(0));
  }

  protected override onEnable() {
    this.ground.active = true;
  }
  protected override onDisable() {
    this.endBurst();
    if (this.ground.isValid) this.ground.active = false;
  }
  protected override onDestroy() {
    if (this.ground.isValid) this.ground.destroy({ children: true });
  }

  override update() {
    this.frame = (this.frame + 1) % FRAMES;
    if (this.frame === 0 && this.cell && !this.isAsked) this.checkGrowth(this.cell);
  }

  private get iconCount() {
    return ItemController.getQualityIconCount(this.cell?.building?.quality ?? '');
  }

  private layOut() {
    const rate = GameContext.getCampaign()?.getBuildingDevelopmentEarnRate(this.cell?.id ?? '')?.valuePerTick;
    if (this.development > 0) {
      const ticks = rate ? Math.floor(this.development / rate) : 1;
      const count = Math.min(ticks * this.iconCount, MOST_DEVELOPMENT);
      for (let i = 0; i < count; i++) this.put(this.coins, DEVELOPMENT, scatter(i));
      this.showBubble();
    }
    const count = Math.min(Math.floor(this.amount), MOST_MATERIAL);
    for (let i = 0; i < count; i++) this.put(this.goods, this.followed, scatter(i));
  }

  private checkGrowth({ id, cacheDevelopment, cacheMaterial }: CampaignCellModel) {
    if (this.isCollected) return this.collectResources();
    if (cacheDevelopment > this.development) {
      this.development = cacheDevelopment;
      this.burst(this.coins, DEVELOPMENT, this.iconCount, MOST_DEVELOPMENT);
      this.showBubble();
      const guide = features.TutorialController;
      if (guide.needCheckBuildingDevBar(id)) guide.checkTutorialRefresh();
    }
    const [amount = 0] = Object.values(cacheMaterial);
    if (this.material === undefined || amount <= this.amount) return;
    const count = Math.min(Math.ceil(amount - this.amount), MOST_MATERIAL);
    this.amount = amount;
    this.burst(this.goods, this.followed, count, MOST_MATERIAL);
  }

  private get followed(): IConsumable {
    return material(this.material ?? '', 1);
  }

  /** New ones bounce out of the middle; the oldest give way. */
  private burst(icons: ResIcon[], item: IConsumable, count: number, most: number) {
    for (let i = 0; i < count; i++)
      EffectController.bounceOut(this.put(icons, item, CENTRE), CENTRE, scatter(i, count));
    EffectController.fadeOut(icons.splice(0, Math.max(0, icons.length - most)), false);
  }

  private put(icons: ResIcon[], item: IConsumable, { x, y }: Place) {
    const icon = resIcons.get();
    const { path, size } = item === DEVELOPMENT ? EMBERS : { path: iconOf(item) ?? '', size: 1 };
    icon.path = path;
    Object.assign(icon, { posX: x, posY: y, opacity: 255, uniformScale: size });
    icons.push(icon);
    return this.ground.addChild(icon);
  }

  private showBubble() {
    if (!this.bubble) {
      this.bubble = this.ground.addChild(new ResBubbleView());
      this.bubble.posY = BUBBLE_HEIGHT;
    }
    this.bubble.showBubble();
  }
}
