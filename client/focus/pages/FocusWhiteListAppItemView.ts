import { BaseButton } from '../../framework/BaseButton';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { sign } from '../../framework/look/signs';
import { AppIcon } from './AppIcon';

export interface ChosenApp {
  /** None: an empty place. */
  pkgId?: string;
  inEditMode?: boolean;
  onItemClick?(): void;
}

/** One of the apps that stay allowed. */
export class FocusWhiteListAppItemView extends ListViewItemView<ChosenApp> {
  private readonly icon = new AppIcon(84);
  private readonly cross = sign('ui/close', 32, { right: -6, top: -6 });

  constructor() {
    super({ width: 88, height: 88 });
    const btn = new BaseButton({ width: 88, height: 88, back: 'ui/slot' }, this.icon, this.cross);
    this.add(btn.addClickListener(() => this.vm?.onItemClick?.()));
  }

  protected override showItem({ pkgId = '', inEditMode }: ChosenApp) {
    this.icon.app = pkgId;
    this.cross.active = Boolean(pkgId && inEditMode);
  }
}
