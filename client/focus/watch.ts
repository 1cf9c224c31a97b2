/** Looks after the running session once a second, whatever is on the screen. */
import { GameContext } from '../core/GameContext';
import { hurry } from '../core/outbox';
import { PageID } from '../core/PageID';
import { isClockMoved } from '../core/ServerClock';
import { Timer } from '../framework/Timer';
import { vlt } from '../framework/vlt';
import { place } from './absence';
import { getRunningActivity, isKeptHere, isResting } from './activity';
import { getInHardMode } from './choices';
import { isDelivering } from './delivery';
import { isHeldForFailed, trainFailed, trainSuccess } from './ending';
import { FocusPauseController } from './FocusPauseController';
import { askTime } from './serverTime';
import { getCoolDownTime, getEnd, setLeaveTime } from './sessionTime';

const SECOND = 1000;
/** After the server was asked in vain. */
const BREATH = 5000;
/** How long the device that keeps a session is given to end it. */
const COURTESY = 60_000;

/** How soon a device learns what was done on another. The town asks by itself. */
const NEWS = 30_000;

let quietUntil = 0;

export function startWatching() {
  repeat('FocusWatch', SECOND, look);
  repeat('FocusNews', NEWS, lookElsewhere);
  globalThis.addEventListener?.('online', hurry); // nobody waits for the next attempt
}

function repeat(name: string, milliseconds: number, run: () => void) {
  const timer = new Timer(name, milliseconds);
  timer.loop = true;
  timer.onComplete = run;
  vlt.timer.addTimer(timer);
}

function lookElsewhere() {
  if (vlt.ui.isPageOpen(PageID.FocusPage) && place.isInFront && !isDelivering()) void askTime();
}

function look() {
  const isJudged = place.isInFront && place.unjudged <= 0 && !place.isRestoring;
  if (!isJudged || isDelivering() || vlt.timer.now() < quietUntil) return;
  if (isClockMoved()) return ask(askTime); // the records go by it, too
  const activity = getRunningActivity();
  if (!activity || isHeldForFailed()) return;
  if (!FocusPauseController.getInPause()) setLeaveTime(); // should the app die now, this is what is known
  if (FocusPauseController.getInPause() || activity.type === 'focusStopwatch' || getCoolDownTime() > 0) return;
  if (!isResting()) {
    const isOverdue = GameContext.getUtcNowTime() > getEnd(activity) + COURTESY;
    ask(isKeptHere() || isOverdue ? trainSuccess : askTime); // it may have ended elsewhere
  } else if (getInHardMode() && isKeptHere()) ask(trainFailed);
}

/** What the server refuses is not asked again at once. */
function ask(request: () => Promise<void>) {
  quietUntil = vlt.timer.now() + BREATH;
  void request();
}
