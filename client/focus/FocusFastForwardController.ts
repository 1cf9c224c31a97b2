import { getResourcesIncrement } from '../../rules/resources';
import { CampaignCampController } from '../campaign/CampaignCampController';
import { ApiMethods } from '../core/ApiMethods';
import { EventName } from '../core/EventName';
import { features } from '../core/Features';
import { GameContext } from '../core/GameContext';
import { NetManager } from '../core/NetManager';
import { PageID } from '../core/PageID';
import { StorageItemKey } from '../core/StorageItemKey';
import { vlt } from '../framework/vlt';
import { TimeUtil } from '../toolkit/TimeUtil';

/** Milliseconds in which the map shows what happens. */
const SHOW_TIME = 2500;

/** Saved focus time moves the campaign on by whole days. Nothing leads here while land is claimed one by one. */
export class FocusFastForwardController {
  /** As many days as last time. */
  static getRate = () => vlt.storage.getNumber(StorageItemKey.FAST_FORWARD_SELECT_RATE, 1);

  static async handleFastForward(days: number, skipAnim: boolean) {
    const before = GameContext.getCampaign()?.getResources() ?? [];
    vlt.event.emit(EventName.MAIN_UI_CALENDAR_UPDATE_STOP);
    features.TutorialController.setIgnore(true);
    vlt.ui.pauseOrderlyQueue();
    const answer = await NetManager.request(ApiMethods.CampaignFastForward, { cost: days });
    if (!answer.isSuccess) return goOn();

    GameContext.showBlockView();
    vlt.storage.set(StorageItemKey.FAST_FORWARD_SELECT_RATE, days);
    if (!skipAnim) vlt.event.emit(EventName.TIME_FAST_FORWARD_EFFECT);
    const rewards = getResourcesIncrement(before, GameContext.getCampaign()?.getResources() ?? []);
    await TimeUtil.delay(skipAnim ? 0 : SHOW_TIME);
    vlt.ui.open(PageID.FocusFastForwardResultView, { rewards, costMinutes: days });
    GameContext.closeBlockView();
    goOn();
    features.CampaignEventController.resetEventTimer();
    CampaignCampController.resetTaskTimer();
    features.CampaignTradeController.resetTradeTimer();
  }
}

function goOn() {
  vlt.event.emit(EventName.MAIN_UI_CALENDAR_UPDATE_RESUME);
  features.TutorialController.setIgnore(false);
  vlt.ui.resumeOrderlyQueue();
}
