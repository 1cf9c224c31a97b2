import { Box, column } from '../../engine/box';
import { clock } from '../../engine/clock';
import { onTouch, touchArea } from '../../engine/touch';
import { wordsOf } from '../../framework/look/buttons';
import { rest } from '../../framework/look/shapes';
import { VTProgressBar } from '../../framework/look/signs';

const SECONDS = 2;
const STEP = 0.05;

/** Holding anywhere for two seconds leaves a session: nobody does so by mistake. */
export class LongPress extends Box {
  private readonly bar = new VTProgressBar({ width: 300, opacity: 0 });
  private readonly words = wordsOf('FocusOnGoingView.desc.longPress', { size: 28, look: 'title', align: 'center' });
  /** Stands among the buttons. */
  readonly sign = column({ ...rest, alignItems: 'center', gap: 6 }, this.bar, this.words);
  private since = 0;

  constructor(private readonly held: () => void) {
    super({ left: 0, right: 0, top: 0, bottom: 0 });
    onTouch(this, { start: () => this.begin(), end: () => this.end() });
  }

  set enabled(on: boolean) {
    this.active = on;
    this.sign.active = on;
  }

  protected override onResize(width: number, height: number) {
    touchArea(this, width, height);
  }

  protected override onDisable() {
    this.end();
  }

  private begin() {
    this.since = clock.now();
    this.bar.progress = 0;
    this.bar.opacity = 255;
    this.words.restyle({ size: 24 });
    this.schedule(this.press, STEP);
  }

  private readonly press = () => {
    this.bar.progress = (clock.now() - this.since) / 1000 / SECONDS;
    if (this.bar.progress < 1) return;
    this.end();
    this.held();
  };

  private end() {
    this.unschedule(this.press);
    this.bar.opacity = 0;
    this.words.restyle({ size: 28 });
  }
}
