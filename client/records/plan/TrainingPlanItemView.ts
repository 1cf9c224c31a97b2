import { Graphics } from 'pixi.js';
import { row } from '../../engine/box';
import { label } from '../../engine/label';
import { ScrollView } from '../../engine/scroll';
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

/** `room`: so many rewards can be seen at once. */
const looks = {
  claimed: { stone: 'sand', back: '', room: 5 },
  completed: { stone: 'green', back: 'ui/plank', room: 5 },
  current: { stone: 'gold', back: 'ui/inset', room: 6 },
  coming: { stone: 'grey', back: '', room: 6 },
};

/** A day of the weekly challenge with its rewards. */
export class TrainingPlanItemView extends ListViewItemView<TrainingPlanItemViewModel> {
  private readonly road = new Graphics().rect(-9, 0, 18, ROW);
  private readonly day = label('', { size: 'title', look: 'title' });
  private readonly stone = row({ width: 84, height: 84, ...middle, back: 'ui/round-grey' }, this.day);
  private readonly rewards = rewardRow(96, { flexWrap: 'no-wrap', gap: 10 });
  private readonly strip = new ScrollView({ isHorizontal: true, ...rest, height: ROW - 12, alignItems: 'center' });
  private readonly claimBtn = button('TrainingPlanPage.btn.get', 'gold', { name: 'claimBtn' });
  private readonly tick = sign('check', 72);
  private readonly field = row(
    { ...rest, height: ROW - 12, paddingHorizontal: GAP, gap: 10 },
    this.strip.add(this.rewards),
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
    const { stone, back, room } = looks[state];
    this.day.string = String(day);
    this.stone.setBack(`ui/round-${stone}`);
    this.field.setBack(back);
    this.road.visible = !isLast;
    this.rewards.init(rewards);
    this.strip.enabled = rewards.length > room;
    this.strip.scrollToTop();
    this.claimBtn.active = state === 'completed';
    this.tick.active = state === 'claimed';
  }
}
