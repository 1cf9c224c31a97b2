import { PageID } from '../core/PageID';
import { column } from '../engine/box';
import { FrameAnimation } from '../engine/frames';
import { touchArea } from '../engine/touch';
import { stopTweens, tween } from '../engine/tween';
import { BasePage } from './BasePage';
import { shade } from './look/frames';
import { middle } from './look/shapes';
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
  private readonly fire = new FrameAnimation('anim/loading_fire/LoadingFire');
  protected override readonly board = column({
    width: 160,
    height: 160,
    marginBottom: 130,
    back: 'ui/circle',
    backTint: '#FFF1DA',
  });

  constructor() {
    super(middle);
    this.addChild(this.dark);
    this.board.addChild(this.fire);
  }

  override onEnter() {
    this.show(0);
    stopTweens(this.dark);
    tween(this.dark)
      .delay(PATIENCE)
      .call(() => this.show(0.35))
      .start();
    this.fire.play('Anim_Loading_Fire', true);
  }

  override onExit() {
    stopTweens(this.dark);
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
