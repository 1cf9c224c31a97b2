import { AppContext } from '../core/AppContext';
import { GameContext } from '../core/GameContext';
import { PageID } from '../core/PageID';
import { vlt } from '../framework/vlt';
import { TimeUtil } from '../toolkit/TimeUtil';

const LOOK_AGAIN = 500;
/** Milliseconds that the player has had the map for himself: in that time the last house of a replay is built. */
const PEACE = 7000;

let turn = Promise.resolve();

/**
 * Focus edition: whoever comes home from his work first sees what it has built. Offers, questions and news wait for
 * that, and for each other.
 */
export function afterReplay(show: () => void) {
  if (!AppContext.IS_FOCUS_EDITION) return show();
  turn = turn.then(untilPeace).then(show);
}

async function untilPeace() {
  for (let peace = 0; peace < PEACE; ) {
    await TimeUtil.delay(LOOK_AGAIN);
    const isUndisturbed = vlt.ui.isPageOpen(PageID.CampaignPage) && GameContext.isCampaignPageInFront();
    peace = isUndisturbed ? peace + LOOK_AGAIN : 0;
  }
}
