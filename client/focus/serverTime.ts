/**
 * The server's time is worked out from the device's clock. Somebody may set that one while a session runs, or it goes
 * on while everything else sleeps: then the server has to tell its time again.
 */
import { ApiMethods } from '../core/ApiMethods';
import { GameContext } from '../core/GameContext';
import { NetManager } from '../core/NetManager';
import { vlt } from '../framework/vlt';
import { TimeUtil } from '../toolkit/TimeUtil';

/** Milliseconds that two clocks may run apart. */
const TOLERANCE = 2000;
/** Without a network the device's clock has to do. */
const PATIENCE = 3000;

/** The device's clock against one that only counts. */
const getDifference = () => Date.now() - vlt.timer.now();
let difference: number | undefined;

export const isClockMoved = () => difference !== undefined && Math.abs(getDifference() - difference) > TOLERANCE;

export function setTime(timeUTC: string | undefined) {
  GameContext.updateServerUtcTime(timeUTC);
  difference = getDifference();
}

/** Brings along how the session stands, too. */
export async function askTime() {
  const request = NetManager.request(ApiMethods.MemberRefresh, {}, undefined, false);
  const answer = await Promise.race([request, TimeUtil.delay(PATIENCE)]);
  if (answer?.isSuccess) setTime(answer.timeUTC);
  else difference = getDifference();
}
