/** Focus time of the companion app comes along by itself, once the accounts are linked. */
import type { IResponse } from '../../rules/answer';
import { ApiMethods } from '../core/ApiMethods';
import { AppContext } from '../core/AppContext';
import { ErrorCode } from '../core/ErrorCode';
import { features } from '../core/Features';
import { GameContext } from '../core/GameContext';
import { NetManager } from '../core/NetManager';
import { PageID } from '../core/PageID';
import { AwaitTo } from '../framework/AwaitTo';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { getCurrentActivity } from './activity';

/** Not while something else wants the player's attention. */
export function syncFocusData() {
  if (!AppContext.IS_FOCUS_EDITION || features.TutorialController.isLeadingNewcomer) return;
  const isFree = vlt.ui.isPageOpen(PageID.FocusPage)
    ? GameContext.isFocusPageInFront()
    : GameContext.isCampaignPageInFront();
  if (isFree) AwaitTo.wait(syncVeltariAccount(false));
}

/** Nothing when there was no reason to ask. */
export async function syncVeltariAccount(showAlert = true): Promise<IResponse | undefined> {
  if (getCurrentActivity() || !GameContext.getMember()?.account.veltari) return undefined;
  const answer = await NetManager.request(ApiMethods.FocusSyncVeltariSuccess, {}, undefined, showAlert);
  if (answer.isSuccess) {
    if (!vlt.ui.isPageOpen(PageID.FocusPage)) vlt.ui.open(PageID.FocusPage);
  } else if (showAlert && String(answer.errorCode) === ErrorCode.VELTARI_SYNC_NO_NEW_DURATION) {
    GameContext.showTips(i18n.t(`Error.${answer.errorCode}`));
  }
  return answer;
}
