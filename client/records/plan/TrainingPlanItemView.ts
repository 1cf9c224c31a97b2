import { Graphics } from 'pixi.js';
import { row } from '../../engine/box';
import { label } from '../../engine/label';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { button } from '../../framework/look/buttons';
import { GAP, middle, rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import type { CommonItemViewModel } from '../../toolkit/items/CommonItemView';
import { rewardRow } from './rewardRow';

const ROW = 140;

export interface TrainingPlanItemViewModel {
  day: number;
  state: 'claimed' | 'completed' | 'current' | 'coming';
  /** The way to the next day leads on from here. */
  isLast: boolean;
  rewards: readonly CommonItemViewModel[];
  onClick(): void;
}

const looks = {
  claimed: { stone: 'sand', back: '' },
  completed: { stone: 'green', back: 'ui/plank' },
  current: { stone: 'gold', back: 'ui/inset' },
  coming: { stone: 'grey', back: '' },
};

/** A day of the weekly challenge with its rewards. */
export class TrainingPlanItemView extends ListViewItemView<TrainingPlanItemViewModel> {
  private readonly road = new Graphics().rect(-9, 0, 18, ROW);
  private readonly day = label('', { size: 'title', look: 'title' });
  private readonly stone = row({ width: 84, height: 84, ...middle, back: 'ui/round-grey' }, this.day);
  private readonly rewards = rewardRow(96, { ...rest, gap: 10 });
  private readonly claimBtn = button('TrainingPlanPage.btn.get', 'gold', { name: 'claimBtn' });
  private readonly tick = sign('check', 72);
  private readonly field = row(
    { ...rest, height: ROW - 12, paddingHorizontal: GAP, gap: 10 },
    this.rewards,
    this.claimBtn.addClickListener(() => this.vm?.onClick()),
    this.tick,
  );

  constructor() {
    super({ flexDirection: 'row', alignItems: 'center', height: ROW, gap: 14 });
    const place = row({ width: 92, height: ROW, ...middle });
    place.addChild(this.road.fill('#D9BC93'));
    this.add(place.add(this.stone), this.field);
  }

  protected override showItem({ day, state, isLast, rewards }: TrainingPlanItemViewModel) {
    const { stone, back } = looks[state];
    this.day.string = String(day);
    this.stone.setBack(`ui/round-${stone}`);
    this.field.setBack(back);
    this.road.visible = !isLast;
    this.rewards.init(rewards);
    this.claimBtn.active = state === 'completed';
    this.tick.active = state === 'claimed';
  }
}
