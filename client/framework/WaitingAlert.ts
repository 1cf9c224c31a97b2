import { PageID } from '../core/PageID';
import { column } from '../engine/box';
import { touchArea } from '../engine/touch';
import { stopTweens, tween } from '../engine/tween';
import { BasePage } from './BasePage';
import { shade } from './look/frames';
import { middle } from './look/shapes';
import { sign } from './look/signs';
import { vlt } from './vlt';

/** Quick answers should not flicker: touches are held at once, the picture comes later. */
const PATIENCE = 0.5;

/** Holds all touches while something is under way. Every opening is closed once. */
export class WaitingAlert extends BasePage {
  private static openings = 0;

  /** `force` counts as the first opening. */
  static open(force = false) {
    WaitingAlert.openings = force ? 1 : WaitingAlert.openings + 1;
    if (!vlt.ui.isPageOpen(PageID.WaitingAlert)) {
      vlt.ui.open(PageID.WaitingAlert, undefined, undefined, WaitingAlert.closeUnlessWanted);
    }
  }

  /** Its first opening loads it; the wait may be over by then. */
  private static closeUnlessWanted() {
    if (WaitingAlert.openings === 0) vlt.ui.close(PageID.WaitingAlert);
  }

  /** `force` closes it whatever was opened before. */
  static close(force = false) {
    WaitingAlert.openings = force ? 0 : Math.max(0, WaitingAlert.openings - 1);
    if (WaitingAlert.openings === 0) vlt.ui.close(PageID.WaitingAlert);
  }

  readonly pageId = PageID.WaitingAlert;
  private readonly dark = shade(0.35);
  private readonly flame = sign('flame', 110);
  protected override readonly board = column(
    { width: 160, height: 160, marginBottom: 130, ...middle, back: 'ui/circle', backTint: '#FFF1DA' },
    this.flame,
  );

  constructor() {
    super(middle);
    this.addChild(this.dark);
  }

  override onEnter() {
    this.show(0);
    stopTweens(this.dark);
    tween(this.dark)
      .delay(PATIENCE)
      .call(() => this.show(0.35))
      .start();
    const breath = tween(this.flame.scale).by(0.5, { x: 0.12, y: 0.12 }, { easing: 'sineInOut' });
    breath.by(0.5, { x: -0.12, y: -0.12 }, { easing: 'sineInOut' });
    stopTweens(this.flame.scale);
    tween(this.flame.scale).repeatForever(breath).start();
  }

  override onExit() {
    stopTweens(this.dark);
    stopTweens(this.flame.scale);
  }

  override onClose() {}

  private show(dark: number) {
    this.dark.alpha = dark;
    this.board.alpha = dark && 1;
  }

  protected override onResize(width: number, height: number) {
    this.dark.resize(width, height);
    touchArea(this, width, height);
  }
}
