/** How a session ends: what is asked of the server, whatever the session's kind. */
import type { IResponse } from '../../rules/answer';
import { hasRoundLeft } from '../../rules/session';
import { ApiMethods } from '../core/ApiMethods';
import { EventName } from '../core/EventName';
import { features } from '../core/Features';
import { GameContext } from '../core/GameContext';
import { hurry } from '../core/outbox';
import { PageID } from '../core/PageID';
import { PageLayer } from '../core/PageLayer';
import { Logger } from '../framework/Logger';
import { vlt } from '../framework/vlt';
import { NotificationIdentifies } from '../toolkit/NotificationDefines';
import { VeltariSDK } from '../toolkit/VeltariSDK';
import { getCurrentActivity, getRunningActivity, getStretch, isResting } from './activity';
import { getFocusType, getInHardMode } from './choices';
import { deliver, isDelivering } from './delivery';
import { FocusType } from './FocusDefines';
import { FocusPauseController } from './FocusPauseController';
import { getFocusedUntilLeaving, getFocusSuccessDuration, getLeaveTime } from './sessionTime';
import { TagController } from './TagController';
import { checkWhiteListTakeEffect, getUseWhiteList } from './whitelist';
import { stopFocusSound } from './whiteNoise';

/** The stretch that this device holds for failed, whether the server knows of it or not. */
let failed: string | undefined;
export const isHeldForFailed = () => failed !== undefined && failed === getStretch();
export const holdForFailed = (isFailed = true) => {
  failed = isFailed ? getStretch() : undefined;
};

/**
 * The time is up, the player quits, or, `afterFail`, he takes what he had reached when he left. `onSuccess` hears the
 * server's consent.
 */
export async function trainSuccess(afterFail = false, onSuccess?: (answer: IResponse) => void) {
  const activity = getCurrentActivity();
  if (!activity || isDelivering()) return hurry();
  stopFocusSound();
  const isWhitelistOn = getUseWhiteList();
  const focused = afterFail ? getFocusedUntilLeaving() : getFocusSuccessDuration();
  const isWhole = getFocusType() !== FocusType.Stopwatch && focused >= activity.duration;
  const duration = isWhole ? undefined : focused;
  if (!isWhole) VeltariSDK.clearNotifyMsgAndAlarmById(NotificationIdentifies.FOCUS_SUCCESS_TIPS_ID); // no end comes
  const pausedDuration = Math.floor(FocusPauseController.getFocusPausedDuration());
  const restsSince = GameContext.getUtcNowTime();
  const ending = {
    useWhitelist: checkWhiteListTakeEffect(duration ?? activity.duration),
    duration,
    ...(pausedDuration > 0 && { pausedDuration, pauses: FocusPauseController.getPauses() }),
    ...(afterFail && getInHardMode() && { failThenQuit: true }),
    ...(isWhole && hasRoundLeft(activity) && { restsSince }),
  };
  const answer = await deliver(`/${getFocusType()}/success`, ending, restsSince);
  if (!answer.isSuccess) return;
  onSuccess?.(answer);
  features.TrackingManager.focusSuccess(isWhitelistOn);
}

/** A strict session was left for too long, or a strict rest was overstayed. */
export async function trainFailed() {
  if (isDelivering()) return hurry();
  holdForFailed();
  stopFocusSound();
  vlt.event.emit(EventName.ADJUST_FOCUS_SCHEDULE); // without a network the player learns it, too
  const standsAt = isResting() ? undefined : getLeaveTime();
  if (getRunningActivity()) await deliver(`/${getFocusType()}/fail`, {}, standsAt);
  else Logger.w('trainFailed already fail');
}

/** With what was focused until the app was left. */
export async function trainRevive() {
  const duration = getFocusedUntilLeaving() - (getCurrentActivity()?.checkDuration ?? 0);
  const pauses = FocusPauseController.getPauses();
  await deliver(`/${getFocusType()}/revive`, { lastCheckedTime: getLeaveTime() ?? null, duration, pauses });
}

export async function trainGiveUp() {
  stopFocusSound();
  await deliver(`/${getFocusType()}/giveUp`);
}

export async function claimReward() {
  if (getCurrentActivity()?.type === 'focusSyncVeltari') await deliver(ApiMethods.FocusSyncVeltariClaimRewards);
  else await deliver(`/${getFocusType()}/claimRewards`, { tagId: TagController.getSelectTag() });
}

/** `isAnimated`: the pop-up fades in after the session's own screen. */
export function showTrainFailPage(isAnimated?: boolean) {
  holdForFailed();
  features.TrackingManager.focusFail();
  vlt.ui.open(PageID.FocusFailPage, isAnimated, PageLayer.POPUP, () => vlt.event.emit(EventName.FOCUS_FAIL_WITH_POPUP));
}
