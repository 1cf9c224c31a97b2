import type { Container } from 'pixi.js';
import type { PageID } from '../core/PageID';
import type { BoxStyle } from '../engine/box';
import { screen } from '../engine/touch';
import { BaseView } from './BaseView';
import { vlt } from './vlt';

/** A screen of the page manager. What it shows stands in `board`. */
export abstract class BasePage extends BaseView {
  abstract readonly pageId: PageID;
  protected readonly board?: Container;

  constructor(style: BoxStyle = {}) {
    super({ width: screen.width, height: screen.height, ...style });
  }

  protected override onLoad() {
    if (this.board) this.addChild(this.board);
  }

  /**
   * At every showing, also when the page is open already. Its listeners are registered by then. A page that takes
   * something names it here, and whoever opens it has to give that.
   */
  onEnter(..._args: never[]) {}

  /** Before hiding. The animated close hands in `done` and waits for it. */
  onExit(_args?: unknown, done?: () => void) {
    done?.();
  }

  /** The back key's wish. */
  onClose() {
    this.closePage();
  }

  closePage(destroy = false) {
    vlt.ui.close(this.pageId, undefined, destroy);
  }

  /** How it comes in; told when it was hidden before, or says something that nobody has asked for. */
  appear(_isNews: boolean) {}
}
