import type { IConsumable } from '../../../rules/campaign';
import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { richText } from '../../engine/richText';
import { BaseButton } from '../../framework/BaseButton';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { wordsOf } from '../../framework/look/buttons';
import { colours, GAP, middle, rest } from '../../framework/look/shapes';
import { chosenMark, Plate, sign } from '../../framework/look/signs';
import { CommonItemView } from '../../toolkit/items/CommonItemView';

export enum CampaignRemainsOptionState {
  DEFAULT = 0,
  SELECT = 1,
  /** Another one is chosen. */
  DISABLE = 2,
}

export interface RemainsOptionViewModel {
  /** Its place in the offer. */
  index: number;
  name: string;
  desc: string;
  state: CampaignRemainsOptionState;
  /** The level that it would have then. */
  rune?: { icon: string; level: number };
  reward?: IConsumable;
  onClick(vm: RemainsOptionViewModel): void;
}

/** Something that a ruin offers. */
export class CampaignRemainsOptionView extends ListViewItemView<RemainsOptionViewModel> {
  private readonly light = chosenMark();
  private readonly stone = sign('', 104);
  private readonly level = new Plate('', { left: 0, top: 0 });
  private readonly reward = new CommonItemView(96);
  private readonly title = label('');
  private readonly newMark = row(
    { height: 36, paddingHorizontal: 12, ...middle, back: 'ui/flat-16', backTint: '#D9574E' },
    wordsOf('Common.label.new', { size: 'note', look: 'title' }),
  );
  private readonly desc = richText('', { size: 'note', lines: 2 });
  private readonly btn = new BaseButton(
    { flexDirection: 'row', height: 120, paddingLeft: 12, paddingRight: GAP, gap: GAP, justifyContent: 'flex-start' },
    column({ width: 112, ...middle }, this.stone, this.reward, this.level),
    column({ ...rest, gap: 2 }, row({ gap: 12 }, this.title, this.newMark), this.desc),
  );

  constructor() {
    super();
    this.add(this.btn, this.light);
    this.btn.addClickListener(() => this.vm?.onClick(this.vm));
  }

  protected override showItem({ name, desc, state, rune, reward }: RemainsOptionViewModel) {
    const isChosen = state === CampaignRemainsOptionState.SELECT;
    this.light.active = isChosen;
    this.btn.setBack('ui/flat-22', isChosen ? colours.raised : colours.sunk);
    this.btn.alpha = state === CampaignRemainsOptionState.DISABLE ? 0.62 : 1;
    this.title.string = name;
    this.desc.string = desc;
    this.stone.active = rune !== undefined;
    this.level.active = rune !== undefined;
    this.stone.path = rune?.icon ?? '';
    this.level.string = rune?.level ?? '';
    this.newMark.active = rune?.level === 1;
    this.reward.active = reward !== undefined;
    if (reward) this.reward.initItemView({ ...reward });
  }
}
