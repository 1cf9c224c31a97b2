import { Label, type LabelStyle } from '../../engine/label';
import { stopTweens, tween } from '../../engine/tween';

/** Letters are drawn anew at each step: more of them cost more than they show. */
const STEPS = 12;

/** A number that runs to its new value. */
export class CountingLabel extends Label {
  private readonly shown = { value: 0 };
  private goal?: number;

  constructor(
    private readonly format: (value: number) => string = (value) => String(Math.round(value)),
    style: LabelStyle = {},
  ) {
    super('', style);
  }

  /** The first value stands there at once. */
  count(value: number, seconds = 0.5) {
    if (this.goal === undefined) return this.show(value);
    if (value === this.goal) return;
    this.goal = value;
    stopTweens(this.shown);
    let step = 0;
    const onUpdate = (share: number) => {
      if (Math.floor(share * STEPS) === step) return;
      step = Math.floor(share * STEPS);
      this.showNumber(this.shown.value);
    };
    tween(this.shown).to(seconds, { value }, { easing: 'sineOut', onUpdate }).start();
  }

  /** Without running. */
  show(value: number) {
    this.goal = value;
    stopTweens(this.shown);
    this.showNumber(value);
  }

  override destroy(options?: Parameters<Label['destroy']>[0]) {
    stopTweens(this.shown);
    super.destroy(options);
  }

  private showNumber(value: number) {
    this.shown.value = value;
    this.string = this.format(value);
  }
}
