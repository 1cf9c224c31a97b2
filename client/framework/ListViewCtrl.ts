import { Box, type BoxStyle } from '../engine/box';
import { BaseView } from './BaseView';

/** One of a list, filled from its view model. */
export abstract class ListViewItemView<Model> extends BaseView {
  vm?: Model;

  initItemView(vm: Model) {
    this.vm = vm;
    this.showItem(vm);
  }

  protected abstract showItem(vm: Model): void;
}

/** Shows one cell for each view model, in order. Cells are used again. */
export class ListViewCtrl<Model, Cell extends ListViewItemView<Model> = ListViewItemView<Model>> extends Box {
  itemViews: Cell[] = [];
  itemViewModels: readonly Model[] = [];
  private readonly spare: Cell[] = [];

  constructor(
    private readonly createCell: () => Cell,
    style: BoxStyle = {},
  ) {
    super(style);
  }

  /** `done` is called when all cells are shown. */
  init(viewModels: readonly Model[], done?: () => void) {
    this.itemViewModels = viewModels;
    while (this.itemViews.length > viewModels.length) {
      const cell = this.itemViews.pop();
      if (!cell) break;
      cell.removeFromParent();
      this.spare.push(cell);
    }
    while (this.itemViews.length < viewModels.length) {
      const cell = this.spare.pop() ?? this.createCell();
      this.addChildAt(cell, this.itemViews.length);
      this.itemViews.push(cell);
    }
    for (const [i, vm] of viewModels.entries()) this.itemViews[i]?.initItemView(vm);
    done?.();
  }

  protected override onDestroy() {
    for (const cell of this.spare) cell.destroy();
  }
}
