import { EventName } from '../../core/EventName';
import { PageID } from '../../core/PageID';
import { vlt } from '../../framework/vlt';
import { flyToCamp } from './flyToCamp';
import { JourneyTime } from './JourneyScene';
import { WayPage } from './WayPage';

const FIRST_TARGET = 0.3;

/** On the way out of a land that was left early. */
export class CampaignRelocatePage extends WayPage {
  readonly pageId = PageID.CampaignRelocatePage;
  protected readonly pace = 0.4;
  private isMapReady = false;

  protected override addListeners() {
    vlt.event.on(EventName.RELOCATE_LOADING_UPDATE, this.onProgress, this);
    vlt.event.on(EventName.CAMPAIGN_ENTER_COMPLETE, this.onMapReady, this);
  }

  override onEnter() {
    this.isMapReady = false;
    this.begin(FIRST_TARGET, JourneyTime.Dawn);
  }

  private onProgress(_name: string, target: unknown) {
    if (typeof target === 'number') this.targetProgress = target;
  }
  protected onMapReady() {
    this.isMapReady = true;
  }

  protected isAtEnd() {
    return this.progress >= 1 && this.isMapReady;
  }
  protected finish() {
    flyToCamp();
    this.closePage();
  }
}
