import { box } from '../../engine/box';
import { label } from '../../engine/label';
import { picture } from '../../engine/picture';
import { stopTweens, tween } from '../../engine/tween';
import { BaseButton } from '../../framework/BaseButton';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { chosenMark, Plate } from '../../framework/look/signs';

export interface CampaignEventRewardViewModel {
  /** Its place, from 0. */
  index: number;
  /** Folder and name. */
  icon: string;
  /** Empty as long as nobody knows. */
  value: string;
  /** It will be the player's. */
  selected: boolean;
  /** There is twice as much of it. */
  double?: boolean;
  /** It can be had. */
  active: boolean;
  /** Another one was taken. */
  showMask: boolean;
  onClick(index: number): void;
}

const FAINT = 0.62;

/** One of the things that a visitor offers: a closed chest, or goods with their amount. */
export class CampaignEventRewardView extends ListViewItemView<CampaignEventRewardViewModel> {
  private readonly light = chosenMark();
  private readonly icon = picture('', { width: 110, height: 110 });
  private readonly value = label('', { look: 'title', align: 'center' });
  private readonly twice = new Plate('x2', { left: -6, top: -8, colour: '#4E8F2C' });
  private readonly btn = new BaseButton(
    { name: 'offer', width: '100%', height: 171, paddingBottom: 8, back: 'ui/inset-raised' },
    box({ height: 110 }, this.icon),
    this.value,
    this.twice,
  );

  constructor() {
    super({ width: 152, flexShrink: 1 }); // a visitor may bring five things
    this.add(this.btn, this.light);
    this.btn.addClickListener(() => this.vm?.onClick(this.vm.index));
  }

  protected override showItem({ icon, value, selected, double = false, showMask }: CampaignEventRewardViewModel) {
    const isNew = this.icon.path !== icon;
    this.icon.path = icon;
    this.value.string = value;
    this.value.active = value !== '';
    this.light.active = selected;
    this.twice.active = double;
    this.btn.alpha = showMask ? FAINT : 1;
    if (isNew) this.pop();
  }

  /** A chest springs open. */
  private pop() {
    stopTweens(this.icon);
    this.icon.uniformScale = 0.6;
    tween(this.icon).to(0.25, { uniformScale: 1 }, { easing: 'backOut' }).start();
  }
}
