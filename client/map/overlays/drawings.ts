import { Graphics } from 'pixi.js';

/** Shows a drawing that others show too: it must forget this one when it goes. */
export class SharedDrawing extends Graphics {
  override destroy(options?: Parameters<Graphics['destroy']>[0]) {
    this.context.off('update', this.onViewUpdate, this);
    this.context.off('unload', this.unload, this);
    super.destroy(options);
  }
}
