import { AppContext } from '../../core/AppContext';
import { label } from '../../engine/label';
import { Panel } from '../../engine/picture';
import { BaseButton } from '../../framework/BaseButton';
import { BaseView } from '../../framework/BaseView';
import { sign } from '../../framework/look/signs';
import { BadgeView } from '../../toolkit/BadgeView';
import { ResPath } from '../../toolkit/ResPath';
import { BottomMenuController, BottomMenuType } from './BottomMenuController';

const colours: Partial<Record<BottomMenuType, string>> = {
  [BottomMenuType.Focus]: 'green',
  [BottomMenuType.Main]: 'sand',
  [BottomMenuType.CardPack]: 'gold',
};
/** The picture of a button has one height: the biggest of all is it, enlarged. */
const LARGER = 1.3;

/** The big button beside the menu. */
export class BottomMenuSubView extends BaseView {
  private type = BottomMenuType.None;
  private readonly face = new Panel();
  private readonly icon = sign('', 84);
  private readonly words = label('', { size: 'title', look: 'title', align: 'center' });
  private readonly badge = new BadgeView();
  readonly itemBtn = new BaseButton({
    name: 'btn',
    flexDirection: 'row',
    width: '100%',
    height: 120,
    paddingHorizontal: 18,
    paddingBottom: 12,
    gap: 6,
  });

  constructor() {
    super({ name: 'sub', width: AppContext.IS_FOCUS_EDITION ? 300 : 246, flexShrink: 0 });
    this.face.uniformScale = LARGER;
    this.itemBtn.flex?.onResize(() =>
      this.face.resize(this.itemBtn.boxWidth / LARGER, this.itemBtn.boxHeight / LARGER),
    );
    this.itemBtn.add(this.face, this.icon, this.words, this.badge);
    this.itemBtn.addClickListener(() => void BottomMenuController.handleMenuClick(this.type));
    this.add(this.itemBtn);
  }

  get Type() {
    return this.type;
  }

  updateView(type: BottomMenuType) {
    this.type = type;
    this.face.path = `ui/button-${colours[type]}`;
    this.icon.path = ResPath.AtlasHome + BottomMenuController.getMenuItemIcon(type);
    this.words.string = BottomMenuController.getMenuItemName(type);
    this.badge.setBadge(BottomMenuController.getMenuItemBadge(type));
  }
}
