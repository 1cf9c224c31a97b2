import { acceptClock } from '../core/ServerClock';
import { TimeUtil } from '../toolkit/TimeUtil';
import { FocusPauseController } from './FocusPauseController';

/** Without a network nobody waits longer. */
const PATIENCE = 3000;

/** Sessions are judged by the server's time. The answer also brings along how the session stands. */
export async function askTime() {
  const answer = await Promise.race([FocusPauseController.ask(), TimeUtil.delay(PATIENCE)]);
  if (!answer?.isSuccess) acceptClock();
}
