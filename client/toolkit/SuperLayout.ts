import type { ListStyle } from '../engine/list';
import { RecyclingList } from '../engine/list';
import type { ListViewItemView } from '../framework/ListViewCtrl';

/** A scrolling list of any length: only the cells in view exist, each filled from the view model of its place. */
export class SuperLayout<
  Model,
  Cell extends ListViewItemView<Model> = ListViewItemView<Model>,
> extends RecyclingList<Cell> {
  itemViewModels: readonly Model[] = [];

  constructor(createCell: () => Cell, style: ListStyle) {
    super(style, createCell);
  }

  /** Shows these. The place in the list stays where it can; an empty list takes it back to the beginning. */
  init(viewModels: readonly Model[]) {
    this.itemViewModels = viewModels;
    return this.total(viewModels.length);
  }

  protected override bindCell(cell: Cell, index: number) {
    const vm = this.itemViewModels[index];
    if (vm !== undefined) cell.initItemView(vm);
  }
}
