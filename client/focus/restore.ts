/** The app starts while a session is under way. */
import { AppContext } from '../core/AppContext';
import { GameContext } from '../core/GameContext';
import { GameIdentifier } from '../core/GameIdentifier';
import { PageID } from '../core/PageID';
import { vlt } from '../framework/vlt';
import { VeltariSDK } from '../toolkit/VeltariSDK';
import { checkTrainShowStateLogic, place, schedule } from './absence';
import { getCurrentActivity, getRunningActivity, isKeptHere, isResting } from './activity';
import { getInHardMode } from './choices';
import { getUnderway, resumeDelivery } from './delivery';
import { holdForFailed, showTrainFailPage, trainFailed } from './ending';
import { FocusNoticeType } from './FocusDefines';
import { FocusPauseController } from './FocusPauseController';
import { InFocusFunctionController } from './InFocusFunctionController';
import { checkScheduleExactAlarmPermission } from './permissions';
import { getEnd, getLeaveTime, setLeaveTime } from './sessionTime';

/** Judges the time that nobody has seen, then opens the focus page. */
export function continueDoActivity() {
  const activity = getCurrentActivity();
  if (activity) {
    resumeDelivery();
    const underway = getUnderway();
    if (underway?.path.endsWith('/fail')) holdForFailed();
    const afterOpen = underway ? undefined : look();
    vlt.ui.open(PageID.FocusPage, true, undefined, afterOpen);
  }
  place.isRestoring = false;
}

/** Gives what is to be done once the page stands. */
function look(): (() => void) | undefined {
  const activity = getCurrentActivity();
  if (activity?.status === 'SUCCESS') {
    if (activity.type === 'focusSyncVeltari') vlt.ui.open(PageID.FocusSuccessPage);
    return undefined;
  }
  if (!getRunningActivity()) {
    showTrainFailPage();
    return undefined;
  }
  VeltariSDK.saveNativeWhiteList();
  noteEndOfApp();
  if (checkScheduleExactAlarmPermission()) {
    InFocusFunctionController.setCurrentNotifySelectId(FocusNoticeType.no_remind);
  }
  if (isResting() || FocusPauseController.getInPause()) return undefined;
  return getInHardMode() && isKeptHere() ? judge() : goOn();
}

/** The phone may know better than the app when it was ended. */
function noteEndOfApp() {
  const activity = getRunningActivity();
  const endedAt = Number.parseInt(VeltariSDK.getOnDestroyLocal(), 10) + GameContext.getUtcNowTime() - Date.now();
  const leftAt = getLeaveTime();
  if (activity && leftAt !== undefined && endedAt > leftAt && endedAt <= getEnd(activity)) setLeaveTime(endedAt);
}

function goOn() {
  VeltariSDK.initFlipManager();
  VeltariSDK.setKeepScreenOn(true);
  return () => schedule({ isFromContinue: true });
}

function judge() {
  const leftAt = getLeaveTime() ?? GameContext.getUtcNowTime(); // it has only just begun
  const isWatched =
    AppContext.IS_ANDROID_PLATFORM &&
    (VeltariSDK.hasUsageStatePermission() || VeltariSDK.getSdkVersion() < GameIdentifier.ANDROID_LOLLIPOP_VERSION_INT);
  if (!isWatched) {
    checkTrainShowStateLogic(leftAt, true);
    return undefined;
  }
  const away = (GameContext.getUtcNowTime() - leftAt) / 1000;
  return VeltariSDK.handleLoginQueryUsageStats(away) ? goOn() : () => void trainFailed();
}
