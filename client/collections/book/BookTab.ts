import { EventName } from '../../core/EventName';
import { row } from '../../engine/box';
import { BaseView } from '../../framework/BaseView';
import { GAP, rest } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import type { FilterMenuView } from '../../toolkit/filter/FilterMenuView';
import type { FilterSelection } from '../../toolkit/filter/options';

/** One part of the collection book: a list on the board, and what chooses from it on the shelf below. */
export abstract class BookTab extends BaseView {
  /** The book puts them onto its shelf. */
  readonly menus;

  constructor(private readonly filterMenus: readonly FilterMenuView[] = []) {
    super(rest);
    this.menus = row({ ...rest, gap: GAP }, ...filterMenus);
  }

  protected override addListeners() {
    vlt.event.on(EventName.FILTER_SELECT_CHANGED, this.onFilter, this);
  }
  private onFilter(_name: string, { type, selectId }: FilterSelection) {
    const menu = this.filterMenus.find((one) => one.type === type);
    if (!menu) return;
    menu.updateView(selectId);
    this.updateList();
  }

  /** Each time it is opened, and when the book has grown. */
  abstract updateContent(): void;
  /** Shows what the menus let through. */
  protected abstract updateList(): void;
}
