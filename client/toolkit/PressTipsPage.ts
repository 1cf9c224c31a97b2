import { features } from '../core/Features';
import { PageID } from '../core/PageID';
import { column, row } from '../engine/box';
import { settleLayouts } from '../engine/flex';
import { label } from '../engine/label';
import { picture } from '../engine/picture';
import { localPos, type Place } from '../engine/space';
import { BasePage } from '../framework/BasePage';
import { rest } from '../framework/look/shapes';
import { ResPath } from './ResPath';

interface PressTips {
  name: string;
  durationStr: string;
  tagId: string;
  /** The finger, on the screen. */
  presPos: Place;
}

const WIDE = 300;
const REACH = 213.75;
/** Between the finger and the board. */
const GAP = 70;
const TOP = 120;

/** Tells what lies under the finger while it rests there. */
export class PressTipsPage extends BasePage {
  readonly pageId = PageID.PressTipsPage;
  private readonly icon = picture('', { width: 56, height: 56 });
  private readonly tagName = label('', { lines: 2 });
  private readonly duration = label('', { size: 'note' });
  private readonly sticker = row(
    { name: 'board', left: 0, top: 0, width: WIDE, padding: 20, paddingBottom: 26, gap: 14, back: 'ui/plank' },
    this.icon,
    column({ ...rest, gap: 2 }, this.tagName, this.duration),
  );

  constructor() {
    super();
    this.eventMode = 'none';
    this.addChild(this.sticker);
  }

  override onEnter({ name, durationStr, tagId, presPos }: PressTips) {
    this.tagName.string = name;
    this.duration.string = durationStr;
    const colour = features.TagController.getTagColorStr(tagId);
    const icon = features.TagController.getTagIconNameByColor(colour, 'TipsColor');
    this.icon.path = icon ? ResPath.AtlasRecord + icon : '';
    settleLayouts();
    this.placeAt(localPos(this, presPos));
  }

  override onClose() {}

  /** Above the finger, or below it where there is no room. */
  private placeAt({ x, y }: Place) {
    const half = this.sticker.boxHeight / 2;
    const above = y + GAP + half;
    this.sticker.posX = Math.max(-REACH, Math.min(REACH, x));
    this.sticker.posY = above > this.boxHeight / 2 - half - TOP ? y - GAP - half : above;
  }
}
