import type { Container } from 'pixi.js';
import { type BoxStyle, column } from '../../engine/box';
import { type LabelStyle, label } from '../../engine/label';
import { BaseButton } from '../../framework/BaseButton';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { sign } from '../../framework/look/signs';
import { ItemController } from '../../toolkit/ItemController';

export interface FocusReward {
  type: string;
  id: string;
  value?: number;
  /** In place of the value. */
  valueStr?: string;
  locked?: boolean;
  onClick?(vm: FocusReward, view: Container): void;
}

export interface FocusRewardStyle extends BoxStyle {
  iconSize: number;
  /** How the amount is written; none says nothing. */
  words?: LabelStyle;
}

/** Something that a session brings. */
export class FocusRewardItemView extends ListViewItemView<FocusReward> {
  private readonly itemIcon;
  private readonly plate;
  private readonly itemLabel;

  constructor({ iconSize, words, justifyContent = 'center', ...style }: FocusRewardStyle) {
    super({ ...style });
    this.itemIcon = sign('', iconSize);
    this.plate = column({ padding: 4, flexShrink: 0 }, this.itemIcon);
    this.itemLabel = label('', words);
    this.itemLabel.active = words !== undefined;
    const btn = new BaseButton(
      { flexDirection: style.flexDirection ?? 'column', flexGrow: 1, gap: 8, justifyContent },
      this.plate,
      this.itemLabel,
    );
    this.add(btn.addClickListener(() => this.vm?.onClick?.(this.vm, this)));
  }

  protected override showItem({ type, id, value = 0, valueStr, locked }: FocusReward) {
    const icon = ItemController.getItemIconPath(type, id) + ItemController.getItemIcon(type, id);
    this.itemIcon.path = locked ? 'icon/lock' : icon;
    this.plate.setBack(locked ? 'ui/inset' : '');
    this.itemLabel.string = locked ? '' : valueStr || ItemController.getItemValue(value, type, id);
  }
}

export const showRewardDetail = ({ type, id }: FocusReward, view: Container) =>
  ItemController.handleItemClick({ type, id }, view);
