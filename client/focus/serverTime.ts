import { ApiMethods } from '../core/ApiMethods';
import { NetManager } from '../core/NetManager';
import { acceptClock } from '../core/ServerClock';
import { TimeUtil } from '../toolkit/TimeUtil';

/** Without a network nobody waits longer. */
const PATIENCE = 3000;

/** Sessions are judged by the server's time. The answer also brings along how the session stands. */
export async function askTime() {
  const request = NetManager.request(ApiMethods.MemberRefresh, {}, undefined, false);
  const answer = await Promise.race([request, TimeUtil.delay(PATIENCE)]);
  if (!answer?.isSuccess) acceptClock();
}
