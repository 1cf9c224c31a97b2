import { AppContext } from '../../core/AppContext';
import { column } from '../../engine/box';
import { label } from '../../engine/label';
import { BaseButton } from '../../framework/BaseButton';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { plate, sign } from '../../framework/look/signs';
import { BadgeView } from '../../toolkit/BadgeView';
import { ResPath } from '../../toolkit/ResPath';
import { BottomMenuController, type BottomMenuItemViewModel } from './BottomMenuController';

const HEIGHT = 120;
const getWidth = () => (AppContext.IS_FOCUS_EDITION ? 98 : 156);
/** Where four stand side by side, their words are smaller. */
const getSize = () => (AppContext.IS_FOCUS_EDITION ? 22 : 'note');
/** So far long words reach over the rim of their place. */
const REACH = 14;

/** One of the functions at the foot of the screen. */
export class BottomMenuItemView extends ListViewItemView<BottomMenuItemViewModel> {
  private readonly icon = sign('', 74);
  private readonly words = label('', {
    ...{ size: getSize(), look: 'title', align: 'center' },
    ...{ marginTop: -6, marginHorizontal: -REACH },
  });
  /** On the cup, whose level it is. */
  private readonly value = plate('', { top: 8, height: 34, minWidth: 34, paddingHorizontal: 6 });
  private readonly badge = new BadgeView();
  readonly btn = new BaseButton(
    { name: 'btn', width: '100%', height: '100%', justifyContent: 'flex-start' },
    column({ name: 'icon', alignItems: 'center' }, this.icon, this.value, this.badge),
    this.words,
  );

  constructor() {
    super({ top: 0, left: 0, width: getWidth(), height: HEIGHT, name: 'item' });
    this.btn.addClickListener(() => this.vm?.onClick(this.vm));
    this.add(this.btn);
  }

  protected override showItem({ type, icon, name, value, position }: BottomMenuItemViewModel) {
    this.setStyle({ left: position.x - getWidth() / 2 });
    this.icon.path = ResPath.AtlasHome + icon;
    this.words.string = name;
    this.value.string = value ?? '';
    this.value.active = value !== undefined;
    this.badge.setBadge(BottomMenuController.getMenuItemBadge(type));
  }
}
