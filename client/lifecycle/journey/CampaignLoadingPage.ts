import { CampaignCacheController } from '../../campaign/CampaignCacheController';
import { CampaignManager } from '../../campaign/CampaignManager';
import { BGMType } from '../../core/BGMType';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { PageID } from '../../core/PageID';
import { AwaitTo } from '../../framework/AwaitTo';
import { vlt } from '../../framework/vlt';
import { TimeUtil } from '../../toolkit/TimeUtil';
import { JourneyTime } from './JourneyScene';
import { WayPage } from './WayPage';

export interface CampaignLoadingModel {
  onLoadingStart?: () => void;
  onLoadingEnd?: () => void;
}

/** Milliseconds for each thing that the map is better off with. */
const ENOUGH = 6000;
const inTime = (operation: PromiseLike<unknown>) => Promise.race([AwaitTo.default(operation), TimeUtil.delay(ENOUGH)]);

const TARGETS = { refresh: 0.3, map: 0.95 };

/** On the way back to the town, when the app had started on the focus page and there is no map yet. */
export class CampaignLoadingPage extends WayPage {
  readonly pageId = PageID.CampaignLoadingPage;
  protected readonly pace = 0.5;
  private model: CampaignLoadingModel = {};

  constructor() {
    super();
    this.words.active = false; // nobody is moving house
  }

  protected override addListeners() {
    vlt.event.on(EventName.CAMPAIGN_ENTER_COMPLETE, this.onMapReady, this);
  }

  override onEnter(model: CampaignLoadingModel = {}) {
    if (this.isUnderWay) return; // two quick taps ask for one way
    this.model = model;
    features.TutorialController.setIgnore(true);
    this.begin(TARGETS.refresh, JourneyTime.Morning);
    AwaitTo.wait(this.load(), true, 'the way back to the town');
    this.model.onLoadingStart?.();
  }

  /** Whatever fails or takes too long, the map is opened: it shows what is known, and the rest follows. */
  private async load() {
    await inTime(CampaignManager.refresh());
    this.targetProgress = TARGETS.map;
    await inTime(CampaignCacheController.preloadCampaignCellTextures());
    vlt.ui.open(PageID.CampaignPage, { waitingAlertDisable: true });
    vlt.ui.open(PageID.MainUIPage);
    CampaignManager.startResourcesEarnTimer();
    CampaignManager.startCampaignRefreshTimer();
  }
  protected onMapReady() {
    this.targetProgress = 1;
  }

  protected isAtEnd() {
    return this.progress >= 1;
  }
  protected finish() {
    features.AudioController.playBGM(BGMType.MAIN);
    this.model.onLoadingEnd?.();
    features.TutorialController.setIgnore(false);
    this.closePage();
  }
}
