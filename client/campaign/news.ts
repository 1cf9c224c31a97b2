/**
 * What the town has achieved. It counts as told once the player has put its popup away: whoever closes the app before
 * that hears of it at the next start.
 */
import { GameContext } from '../core/GameContext';
import { PageID } from '../core/PageID';
import type { PageArgs } from '../core/PageRegistry';
import { vlt } from '../framework/vlt';
import { hasMovedOn } from './remembered';

/** Queued, and not yet read. */
const waiting = new Set<string>();

/** After a start nothing waits. */
export const beginNews = () => waiting.clear();

/** Once, however often it is asked for by its name. */
export async function tellNews(what: string, news: PageArgs<PageID.CampaignEventView>, noteRead: () => void) {
  const land = GameContext.getCampaign()?._id;
  const name = `${what} in ${land}`;
  if (waiting.has(name)) return;
  waiting.add(name);
  await vlt.ui.openOrderly(PageID.CampaignEventView, news);
  if (land === GameContext.getCampaign()?._id && !hasMovedOn()) noteRead();
  waiting.delete(name);
}
