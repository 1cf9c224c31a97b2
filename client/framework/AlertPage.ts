import { type Box, column } from '../engine/box';
import { REACTION, screen } from '../engine/touch';
import { stopTweens, tween } from '../engine/tween';
import { BaseButton } from './BaseButton';
import { BasePage } from './BasePage';
import { leave } from './look/buttons';
import { shade } from './look/frames';

/** A popup: a board over whatever was there, closed by its button or by a tap beside it. */
export abstract class AlertPage extends BasePage {
  /** Subclasses put it into their board; one that does not has none. */
  protected readonly closeBtn: BaseButton = leave('close', { name: 'closeBtn' });
  protected readonly blockBtn = new BaseButton({ name: 'blockBtn', left: 0, top: 0, right: 0, bottom: 0 });
  private readonly dark = shade();
  private root?: Box;

  constructor() {
    super({ justifyContent: 'flex-end', alignItems: 'center' });
    this.addChild(this.dark, this.blockBtn);
  }

  protected override onLoad() {
    this.addBoard();
    this.closeBtn.addClickListener(this.onCloseBtnClick, this);
    this.blockBtn.addClickListener(this.onCloseBtnClick, this);
  }

  /** The guide finds what stands on a board by the path "Page/root/board/…". */
  private addBoard() {
    const { board } = this;
    if (!board) return;
    const style = { width: '100%', height: '100%', alignItems: 'center' } as const;
    if (board.label !== 'root') this.root = column({ name: 'root', ...style, ...placeIn(screen) }, board);
    this.addChild(this.root ?? board);
  }

  protected override onDestroy() {
    if (!this.closeBtn.parent) this.closeBtn.destroy();
  }

  onCloseBtnClick() {
    this.closePage();
  }

  /** The back key does what the button does: some boards have to finish something first. */
  override onClose() {
    this.onCloseBtnClick();
  }

  /** Only the topmost board darkens what lies below it. */
  set isDark(on: boolean) {
    this.dark.visible = on;
  }

  /** A tap that was meant for the map, or for the menu that lies below its buttons, puts no news away unread. */
  override appear(isNews: boolean) {
    const { board } = this;
    this.blockBtn.interactable = false;
    if (board) board.interactiveChildren = !isNews;
    this.scheduleOnce(this.listen, REACTION);
    if (!board) return;
    stopTweens(board);
    board.uniformScale = 0.9;
    board.opacity = 0;
    tween(board).to(0.2, { uniformScale: 1 }, { easing: 'backOut' }).start();
    tween(board).to(0.1, { opacity: 255 }).start();
  }

  private readonly listen = () => {
    this.blockBtn.interactable = true;
    if (this.board) this.board.interactiveChildren = true;
  };

  protected override onResize(width: number, height: number) {
    this.dark.resize(width, height);
    this.root?.setStyle(placeIn({ width, height }));
  }
}

/** There a board's title would lie behind the purse. */
const PURSE = 85;

/** A thumb reaches the foot, a mouse the middle. */
const placeIn = ({ width, height }: Record<'width' | 'height', number>) =>
  ({ justifyContent: width > height ? 'center' : 'flex-end', paddingTop: width > height ? PURSE : 0 }) as const;
