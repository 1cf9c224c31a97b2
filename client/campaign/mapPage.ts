/** The open map, through which the campaign's code reaches its layers and its camera. */

import { EventName } from '../core/EventName';
import { PageID } from '../core/PageID';
import type { PlainPageID } from '../core/PageRegistry';
import type { Node } from '../engine/node';
import { vlt } from '../framework/vlt';
import type { CampaignPage } from '../map/CampaignPage';

let open: CampaignPage | undefined;

export const getMapPage = () => open;
/** The page itself tells when it is entered, and with nothing when it is left. */
export function setCampaignPage(page?: CampaignPage) {
  open = page;
}

export function addToLayer(node: Node | undefined, layer: number, index?: number) {
  if (node) open?.addToLayer(node, layer, index);
}
export function addToCampBoard(node: Node | undefined, index?: number) {
  if (node) open?.addToCampBoard(node, index);
}
export const getCameraZoomRatio = () => open?.camera.zoomRatio ?? 1;

/** Frees what the map holds, also when its page is kept hidden. */
export function releaseCampaign() {
  if (vlt.ui.isPageOpen(PageID.CampaignPage)) vlt.event.emit(EventName.CAMPAIGN_EXIT);
  else vlt.ui.getPage(PageID.CampaignPage)?.exitCampaign();
}

function showMain(isShown: boolean, pages: readonly PlainPageID[]) {
  for (const id of pages) {
    if (isShown) vlt.ui.open(id);
    else vlt.ui.close(id);
  }
  vlt.event.emit(EventName.CAMPAIGN_TOGGLE_EFFECT_DISPLAY, isShown);
}
const MAIN = [PageID.BottomMenuBar, PageID.MainUIPage] as const;
export const showMainInterface = () => showMain(true, MAIN);
export const hideMainInterface = () => showMain(false, MAIN);
/** The menu stays. */
export const hideMainUI = () => showMain(false, [PageID.MainUIPage]);
