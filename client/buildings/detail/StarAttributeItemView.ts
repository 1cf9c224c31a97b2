/*
 * Draws one round effect item from a BonusItemViewModel and passes clicks to the model's onClick,
 * along with the view itself, so that a tip can be placed by it.
 */
import { box } from '../../engine/box';
import { BaseButton } from '../../framework/BaseButton';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { middle } from '../../framework/look/shapes';
import { Plate, sign } from '../../framework/look/signs';

export interface BonusItemViewModel {
  /** Folder and name; none while it is on its way here. */
  icon?: string;
  /** Bright; else it waits. */
  active: boolean;
  locked?: boolean;
  value?: string;
  onClick?(view: StarAttributeItemView): void;
}

const looks = { on: { rim: '#BFE58F', field: '#F1FBDD' }, off: { rim: '#E9D6BC', field: '#F3E6D2' } };

/** A lasting effect on a round field: bright while it works, faded while it waits. */
export class StarAttributeItemView extends ListViewItemView<BonusItemViewModel> {
  private readonly icon = sign('', 46);
  private readonly field = box({ width: 66, height: 66, back: 'ui/circle', ...middle }, this.icon);
  private readonly value = new Plate('', { right: -6, bottom: -8 });
  private readonly btn = new BaseButton({ width: 76, height: 76, back: 'ui/circle' }, this.field, this.value);

  constructor() {
    super({ width: 76, height: 76, flexShrink: 0 });
    // Registered once, yet the model is read at each click, so an item that is filled anew calls
    // the handler of its current model.
    this.btn.addClickListener(() => this.vm?.onClick?.(this));
    this.add(this.btn);
  }

  protected override showItem({ icon = '', active, locked = false, value = '' }: BonusItemViewModel) {
    const look = active ? looks.on : looks.off;
    this.btn.setBackTint(look.rim);
    this.field.setBackTint(look.field);
    // The lock replaces whatever icon was given, while brightness depends on active alone.
    this.icon.path = locked ? 'icon/lock' : icon;
    this.icon.alpha = active ? 1 : 0.4;
    this.value.string = value;
    // Without a text the plate is switched off, or an empty badge would remain.
    this.value.active = value !== '';
  }
}
