import { Box } from '../engine/box';
import { vlt } from './vlt';

/** A view that hears events while it is shown. */
export class BaseView extends Box {
  /** Where a view registers its listeners, with itself as target. Called at every showing. */
  protected addListeners() {}

  protected override onEnable() {
    this.addListeners();
  }

  protected override onDisable() {
    vlt.event.offs(this);
  }
}
