/** When the answer to a move is a refusal, or none came. */
import type { IResponse } from '../../rules/answer';
import { ApiMethods } from '../core/ApiMethods';
import { features } from '../core/Features';
import { GameContext } from '../core/GameContext';
import { NetManager } from '../core/NetManager';
import { PageID } from '../core/PageID';
import { vlt } from '../framework/vlt';
import { forgetDeparture } from './remembered';

type Enter = (answer: IResponse) => Promise<void>;

/** What the server refuses leaves everything as it was. */
export function checkEnterCampaignFail({ errorCode = 0, data }: IResponse, enter: Enter) {
  if (errorCode <= 0) return askAgain(enter);
  const id = data?.campaign?._id;
  if (vlt.ui.isPageOpen(PageID.CommonAlert) || id === GameContext.getCampaign()?._id) return;
  if (id) void findPlayer(enter);
  else GameContext.handleCampaignException();
}

/** The player may have moved or not: nothing else is done until the server has said where he is. */
function askAgain(enter: Enter) {
  features.CampaignManager.setDisableRefresh(true);
  GameContext.showErrorAlert({ callback: () => void findPlayer(enter) });
}

async function findPlayer(enter: Enter) {
  const body = { timeOffset: new Date().getTimezoneOffset() };
  GameContext.showWaitingAlert();
  const answer = await NetManager.postMessage({ url: ApiMethods.AppLogin, body });
  GameContext.closeWaitingAlert();
  if (!answer.isSuccess) return askAgain(enter);
  if (answer.data?.campaign?._id !== GameContext.getCampaign()?._id) return enter(answer);
  forgetDeparture();
  GameContext.CurrentUser?.updateWithResponse(answer); // the next answers build upon it
  features.CampaignManager.setDisableRefresh(false);
}
