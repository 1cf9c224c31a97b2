import { EventName } from '../core/EventName';
import { PageID } from '../core/PageID';
import { PageEvent } from '../core/PageManager';
import { BasePage } from '../framework/BasePage';
import { vlt } from '../framework/vlt';
import { CurrencyController } from '../toolkit/CurrencyController';
import { hideMainInterface, showMainInterface } from './mapPage';

/**
 * A page in the place of the map. Only one thing lies there: the map goes when such a page comes, and comes back after
 * it with the main interface, unless another page or the journey to the next campaign has taken the place.
 */
export abstract class FullPage extends BasePage {
  private hasPlace = false;

  protected override onEnable() {
    super.onEnable();
    this.hasPlace = true;
    hideMainInterface();
    vlt.ui.close(PageID.CampaignPage);
    CurrencyController.showDefaultCurrency(); // the page before may have left its own
    CurrencyController.showDefaultCampaignRes();
    vlt.event.on(PageEvent.PAGE_OPEN, this.onPageOpen, this);
    vlt.event.on(EventName.CAMPAIGN_EXIT, this.giveWay, this);
  }

  override onExit(_args?: unknown, done?: () => void) {
    if (this.hasPlace) {
      this.hasPlace = false;
      vlt.ui.open(PageID.CampaignPage);
      showMainInterface();
    }
    done?.();
  }

  private onPageOpen(_name: string, id: PageID) {
    const isSuch = id === PageID.CampaignPage || id === PageID.FocusPage || vlt.ui.getPage(id) instanceof FullPage;
    if (isSuch && id !== this.pageId) this.giveWay();
  }

  private giveWay() {
    if (!this.hasPlace) return;
    this.hasPlace = false;
    this.closePage();
  }
}
