import { picture } from '../../engine/picture';
import { ListViewItemView } from '../../framework/ListViewCtrl';

const LIT = '#FFE08A';
const EDGE = '#46404E';
const disc = (size: number, tint: string) => {
  const place = (44 - size) / 2;
  return picture('ui/circle', { left: place, top: place, width: size, height: size, tint });
};

/** A lamp for each round of a Pomodoro session; those that have begun are lit. */
export class FocusTomatoItemView extends ListViewItemView<{ isNormalState: boolean }> {
  private readonly glow = picture('ui/glow', { left: -14, top: -14, width: 72, height: 72, tint: LIT });
  private readonly edge = disc(30, EDGE);
  private readonly light = disc(22, LIT);

  constructor() {
    super({ width: 44, height: 44 });
    this.add(this.glow, this.edge, this.light);
  }

  protected override showItem({ isNormalState }: { isNormalState: boolean }) {
    this.glow.visible = isNormalState;
    this.light.visible = isNormalState;
    this.edge.alpha = isNormalState ? 1 : 0.35;
  }
}
