/** From one campaign into the next. */

import type { IResponse } from '../../rules/answer';
import { CampaignType, type ICampaign } from '../../rules/campaign';
import { BGMType } from '../core/BGMType';
import { EventName } from '../core/EventName';
import { features } from '../core/Features';
import { GameContext } from '../core/GameContext';
import { PageID } from '../core/PageID';
import { StorageItemKey } from '../core/StorageItemKey';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { TimeUtil } from '../toolkit/TimeUtil';
import { CampaignCacheController } from './CampaignCacheController';
import { CampaignCampController } from './CampaignCampController';
import type { CampaignModel } from './CampaignModel';
import { CampaignProgressController } from './CampaignProgressController';
import { getFarewell } from './campaignRequests';
import { hideMainInterface, releaseCampaign, showMainInterface } from './mapPage';
import {
  type CampaignRelocateProcessModel,
  checkRemembered,
  forgetCampaign,
  forgetDeparture,
  getOpenFarewell,
} from './remembered';

/** Cleared campaigns from which on a new one is introduced by a dialogue. */
const EXPERIENCED = 4;

const progress = (part: number) => vlt.event.emit(EventName.RELOCATE_LOADING_UPDATE, part);

interface Clocks {
  stopTimers(): void;
  startTimers(): void;
  setDisableRefresh(disabled: boolean): void;
}

/** Shows the journey, lets go of the old campaign and builds up the new one that the answer brought. */
export async function relocate(answer: IResponse, isCreated: boolean, clocks: Clocks) {
  const old = GameContext.getCampaign();
  const next = answer.data?.campaign;
  if (!old || !next) return;
  features.TutorialController.setIgnore(true);
  clocks.setDisableRefresh(true);
  const isFirstReset = !GameContext.hasResetCampaignOnce();
  const { joinedAt } = old.oneself;

  openJourneyPage(old);
  if (!old.clear && !old.isLowStageEarning()) vlt.storage.set(StorageItemKey.RESET_WITHOUT_CLEAR_CONFIRM, true);
  clocks.stopTimers();
  leave();

  enter(answer, next as ICampaign); // a new campaign comes whole
  features.CampaignQuestController.initQuestCheckList(true);
  progress(0.5);
  await TimeUtil.delay(500);
  progress(0.7);
  vlt.ui.open(PageID.CampaignPage, { waitingAlertDisable: true });
  vlt.ui.open(PageID.CurrencyBar);
  showMainInterface();
  track(old, joinedAt, isFirstReset);
  await untilArrived();
  forgetDeparture();

  features.AudioController.playBGM(BGMType.MAIN);
  clocks.startTimers();
  CampaignProgressController.checkAgeChange();
  features.CampaignQuestController.checkQuestGroupClear();
  const clears = GameContext.getMember()?.campaignClearTimes ?? 0;
  if (clears >= EXPERIENCED) showEnterDialog(isCreated, isFirstReset);
  clocks.setDisableRefresh(false);
  features.TutorialController.setIgnore(false);
  features.TutorialController.checkTutorialRefresh();
}

function openJourneyPage(land: CampaignModel) {
  const farewell = getFarewell();
  if (farewell) {
    const model: CampaignRelocateProcessModel = { ...farewell, land };
    vlt.ui.open(PageID.CampaignRelocateProcessPage, model);
  } else vlt.ui.open(PageID.CampaignRelocatePage);
}

/** The app was closed in the middle of the farewell: the player is shown what he was given. */
export function resumeJourney() {
  const farewell = getOpenFarewell();
  if (farewell) vlt.ui.open(PageID.CampaignRelocateProcessPage, farewell);
}

function leave() {
  vlt.event.emit(EventName.CAMPAIGN_EXIT);
  releaseCampaign(); // behind a full page, the old map has not heard it
  vlt.ui.close(PageID.CurrencyBar);
  hideMainInterface();
  features.AudioController.stopBGM();
  forgetCampaign();
  CampaignCampController.resetTaskState();
}

function enter(answer: IResponse, campaign: ICampaign) {
  const user = GameContext.CurrentUser;
  if (answer.data) user?.updateOtherData(answer.data);
  user?.updateMemberData(answer);
  user?.resetCampaign(campaign);
  checkRemembered();
  CampaignCacheController.initMapCache(true);
  CampaignCacheController.initCacheMapCellModels();
}

/** Notes for the wonder and the quests, which report their end once. */
function track(old: CampaignModel, joinedAt: number, isFirstReset: boolean) {
  const campaign = GameContext.getCampaign();
  const member = GameContext.getMember();
  if (!campaign || !member) return;
  const seconds = Math.floor((campaign.oneself.joinedAt - joinedAt) / 1000);
  const isTeam = campaign.type === CampaignType.COOP;
  const { TrackingManager } = features;
  TrackingManager.stageReset(old.isCoop, seconds, old.clear, old.stageId);
  if (isFirstReset) TrackingManager.FTUE_StageReset(isTeam);
  TrackingManager.stageResetTimes(member.getTotalClearTimes());
  if (isTeam && !member.campaignResetTimes) TrackingManager.stageTeamJoined(member.campaignClearTimes);

  const note = (key: string, isDue: boolean) => (isDue ? vlt.storage.set(key, true) : vlt.storage.remove(key));
  note(StorageItemKey.TRACK_CAMPAIGN_WONDER_BUILT, campaign.wonder?.isComplete === false);
  note(StorageItemKey.TRACK_CAMPAIGN_COOP_CLEAR, campaign.isCoop && !campaign.clear);
}

/** The player closes the journey's page himself. */
async function untilArrived() {
  if (!vlt.ui.isPageOpen(PageID.CampaignRelocatePage)) return untilClosed(PageID.CampaignRelocateProcessPage);
  progress(0.98);
  await TimeUtil.delay(2000);
  progress(1);
  await untilClosed(PageID.CampaignRelocatePage);
}

async function untilClosed(id: PageID) {
  do await TimeUtil.delay(200);
  while (vlt.ui.isPageOpen(id));
}

export function showEnterDialog(isCreated: boolean, isFirstReset: boolean) {
  const own = isCreated ? 'createCampaign' : 'joinCampaign';
  vlt.ui.open(PageID.DialogPage, { desc: i18n.t(`DialogPage.tip.${isFirstReset ? 'firstResetCampaign' : own}`) });
}
