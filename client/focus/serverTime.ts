/** What this device and the server tell each other while a session runs. */
import { knowsMore } from '../../rules/session';
import { ApiMethods } from '../core/ApiMethods';
import { NetManager } from '../core/NetManager';
import { acceptClock } from '../core/ServerClock';
import { TimeUtil } from '../toolkit/TimeUtil';
import { getRunningActivity } from './activity';
import { getKnownPauses, keepPauses } from './FocusPauseController';

/** Without a network nobody waits longer. */
const PATIENCE = 3000;

function ask() {
  const pauses = getKnownPauses();
  return NetManager.request(ApiMethods.MemberRefresh, pauses.length > 0 ? { pauses } : {}, undefined, false);
}

/** Sessions are judged by the server's time. The answer also brings along how the session stands. */
export async function askTime() {
  const answer = await Promise.race([ask(), TimeUtil.delay(PATIENCE)]);
  if (!answer?.isSuccess) acceptClock();
}

/** Whichever knows of more pauses tells the other: this device the server, or the server this device. */
export function sharePauses() {
  const [known, told] = [getKnownPauses(), getRunningActivity()?.pauses];
  if (told && knowsMore(told, known)) keepPauses(told);
  else if (knowsMore(known, told)) void ask();
}
