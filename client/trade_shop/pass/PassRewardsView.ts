import { Graphics } from 'pixi.js';
import type { IConsumable } from '../../../rules/campaign';
import { row } from '../../engine/box';
import { Panel, picture } from '../../engine/picture';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { colours, middle, rest } from '../../framework/look/shapes';
import { Plate, sign } from '../../framework/look/signs';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView } from '../../toolkit/items/CommonItemView';

export const ROW = 138;
const FREE = 190;
const ROAD = 96;
const ITEM = 106;
/** Around what can be fetched now. */
const LIGHT = { left: -42, top: -36, width: 190, height: 190 };
const RIM = { left: -6, top: -6, right: -6, bottom: -6 };

interface PassReward extends IConsumable {
  /** There are points enough. */
  reached: boolean;
  claimed: boolean;
  /** For those who have bought the pass. */
  locked: boolean;
}

export interface PassRewardsViewModel {
  condition: number;
  reached: boolean;
  /** How much of this piece of the road is behind the player: 0 to 1. */
  passed: number;
  base: PassReward;
  extra: readonly PassReward[];
}

const isDue = ({ reached, claimed, locked }: PassReward) => reached && !claimed && !locked;

/** A present beside the road. */
class PassRewardItemView extends ListViewItemView<PassReward> {
  private readonly light = picture('ui/glow', { ...LIGHT, tint: '#FFC83D' });
  private readonly rim = new Panel('ui/frame', { ...RIM, tint: '#FFA51F' });
  private readonly item = new CommonItemView(ITEM);
  private readonly tick = sign('check', 60, { left: 23, top: 24 });
  private readonly lock = sign('lock', 42, { right: -8, top: -6 });

  constructor() {
    super();
    for (const one of [this.light, this.rim]) one.eventMode = 'none';
    this.add(this.light, this.item, this.rim, this.tick, this.lock);
  }
  protected override showItem(vm: PassReward) {
    const { type, id, value, reached, claimed, locked } = vm;
    this.item.initItemView({ type, id, value, showMask: claimed || !reached, onClick: ItemController.handleItemClick });
    this.light.active = isDue(vm);
    this.rim.active = isDue(vm);
    this.tick.active = claimed;
    this.lock.active = locked;
    this.lock.isGrey = !reached;
  }
}

/** One step of the season's road: left for everybody, right for those who have the pass. */
export class PassRewardsView extends ListViewItemView<PassRewardsViewModel> {
  private readonly ground = new Graphics();
  private readonly base = new PassRewardItemView();
  private readonly extra = new ListViewCtrl<PassReward, PassRewardItemView>(() => new PassRewardItemView(), {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 26,
    ...rest,
  });
  private readonly stone = new Plate('', { height: 46, minWidth: 58 });

  constructor() {
    super({ height: ROW });
    this.addChild(this.ground);
    this.add(
      row(
        { height: ROW },
        row({ width: FREE, ...middle }, this.base),
        row({ width: ROAD, ...middle }, this.stone),
        this.extra,
      ),
    );
  }

  /** What can be fetched here now. */
  get due() {
    return [this.base, ...this.extra.itemViews].filter(({ vm }) => vm && isDue(vm));
  }

  protected override showItem({ condition, reached, base, extra }: PassRewardsViewModel) {
    this.base.initItemView(base);
    this.extra.init(extra);
    this.stone.string = condition;
    this.stone.active = !reached;
    this.draw();
  }

  protected override onResize() {
    this.draw();
  }

  private draw() {
    const { boxWidth: width, ground, vm } = this;
    const [left, top] = [-width / 2, -ROW / 2];
    const road = left + FREE + ROAD / 2 - 9;
    ground.clear().rect(left, top, FREE, ROW).fill({ color: colours.raised, alpha: 0.7 });
    ground.rect(left + FREE + ROAD, top, width - FREE - ROAD, ROW).fill({ color: '#FFD978', alpha: 0.6 });
    ground.rect(road, top, 18, ROW).fill('#D9BC93');
    if (vm?.passed) ground.rect(road, top, 18, ROW * vm.passed).fill(colours.green);
    if (!vm?.reached) return;
    const x = road + 9;
    ground.circle(x, 3, 32).fill('#4E8F2C').circle(x, 0, 32).fill(colours.green);
    ground
      .moveTo(x - 13, 0)
      .lineTo(x - 4, 10)
      .lineTo(x + 14, -10)
      .stroke({ width: 8, color: '#FFF7EA', cap: 'round', join: 'round' });
  }
}
