import { PageID } from '../core/PageID';
import { type Box, column } from '../engine/box';
import { settleLayouts } from '../engine/flex';
import { label } from '../engine/label';
import { picture } from '../engine/picture';
import { richText } from '../engine/richText';
import type { Place } from '../engine/space';
import { onTouch, screen, touchArea } from '../engine/touch';
import { tween } from '../engine/tween';
import { BasePage } from './BasePage';

export interface StickerTip {
  title?: string;
  desc?: string;
  /** One line each. */
  descList?: readonly string[];
  /** What it explains: a place of the screen. */
  worldPos?: Place;
  offsetX?: number;
  offsetY?: number;
  /** It hangs below the place, and not above it. */
  hangs?: boolean;
}

const EDGE = 20;
const TIP = 26;

/** A small board that points at what was tapped. Any touch closes it. */
export class StickerTipPage extends BasePage {
  readonly pageId = PageID.StickerTipPage;
  private sticker?: Box;

  constructor() {
    super();
    onTouch(this, { end: () => this.closePage(), cancel: () => {} }); // the second of two quick taps leaves it open
  }

  override onEnter({
    title,
    desc,
    descList = [],
    worldPos = { x: 0, y: 0 },
    offsetX = 0,
    offsetY = 0,
    hangs,
  }: StickerTip) {
    const lines = [desc, ...descList].filter((line) => line !== undefined);
    this.sticker?.destroy();
    const board = column(
      { width: 420, padding: 24, paddingBottom: 28, gap: 6, back: 'ui/plank' },
      title !== undefined && label(title, { lines: 2 }),
      lines.map((line) => richText(line, { size: 'note', lines: 6 })),
    );
    const tip = picture('ui/bubble-tip');
    this.sticker = column({ left: 0, top: 0, alignItems: 'center' }, board);
    this.sticker.addChild(tip);
    tip.flex?.set({ bottom: -TIP + 4, left: 184 });
    this.addChild(this.sticker);
    settleLayouts();
    this.placeAt(worldPos.x + offsetX, worldPos.y + offsetY, tip, hangs);
  }

  protected override onResize(width: number, height: number) {
    touchArea(this, width, height);
  }

  /** Above the point and within the screen; the tip stays at the point. */
  private placeAt(x: number, y: number, tip: { posX: number; posY: number; scaleY: number }, hangs = false) {
    const { sticker } = this;
    if (!sticker) return;
    const { boxWidth: width, boxHeight: height } = sticker;
    const reach = screen.width / 2 - EDGE - width / 2;
    const fitsAbove = !hangs && y + TIP + height < screen.height / 2 - EDGE;
    sticker.posX = Math.max(-reach, Math.min(reach, x));
    sticker.posY = y + (fitsAbove ? 1 : -1) * (TIP + height / 2);
    tip.posX = Math.max(-width / 2 + 40, Math.min(width / 2 - 40, x - sticker.posX));
    tip.posY = (fitsAbove ? -1 : 1) * (height / 2 + 10);
    tip.scaleY = fitsAbove ? 1 : -1;
    sticker.uniformScale = 0.2;
    tween(sticker).to(0.1, { uniformScale: 1 }, { easing: 'sineOut' }).start();
  }
}
