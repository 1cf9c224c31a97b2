import { PageID } from '../../core/PageID';
import { CardPackPreviewPage } from './CardPackPreviewPage';

/** The same over the page of an item. */
export class ItemCardPackPreviewPage extends CardPackPreviewPage {
  override readonly pageId = PageID.ItemCardPackPreviewPage;
}
