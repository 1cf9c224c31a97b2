import { PageID } from '../core/PageID';
import { touchArea } from '../engine/touch';
import { BasePage } from './BasePage';

/** Holds all touches and shows nothing. */
export class BlockView extends BasePage {
  readonly pageId = PageID.BlockView;

  override onClose() {}

  protected override onResize(width: number, height: number) {
    touchArea(this, width, height);
  }
}
