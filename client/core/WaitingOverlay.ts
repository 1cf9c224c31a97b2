import { vlt } from '../framework/vlt';
import { PageID } from './PageID';

let openings = 0;

/** Covers the screen until every opening has been closed. `force` counts as the first one. */
export function showWaitingAlert(force = false) {
  openings = force ? 1 : openings + 1;
  if (!vlt.ui.isPageOpen(PageID.WaitingAlert)) vlt.ui.open(PageID.WaitingAlert);
}

/** `force` closes it whatever was opened before. */
export function closeWaitingAlert(force = false) {
  openings = force ? 0 : Math.max(0, openings - 1);
  if (openings === 0) vlt.ui.close(PageID.WaitingAlert);
}
