import type { Container } from 'pixi.js';

/** Something on a cell that is there only as long as it is wanted. */
export class Overlay<View extends Container> {
  private view?: View;

  constructor(private readonly make: () => View) {}

  get here(): View | undefined {
    return this.view?.isValid ? this.view : undefined;
  }

  /** Made at its first use. */
  get(): View {
    const view = this.here ?? this.make();
    this.view = view;
    return view;
  }

  remove() {
    this.here?.destroy({ children: true });
    this.view = undefined;
  }
}
