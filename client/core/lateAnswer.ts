/** The line was down, the player was told to try again later, and then it turns out that what he wished was done. */
import type { IResponse } from '../../rules/answer';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { noticeOf } from './Alerts';
import type { AnswerOf, ApiMethods } from './ApiMethods';
import { UN_CLOSEABLE_PAGE } from './PageConfigData';
import { PageID } from './PageID';

/** What the server says of a request whose answer got lost, with all that it has given. */
export type Late = AnswerOf<typeof ApiMethods.CampaignRefresh>;

/** The scenes follow what happens by themselves, and an alert's words stay. */
const NEVER_DRAWN_AGAIN = new Set([
  ...UN_CLOSEABLE_PAGE,
  PageID.CampaignPage,
  PageID.FocusPage,
  PageID.StickerTipPage,
  PageID.CommonAlert,
]);

/** Else he would try again, and pay twice. Ends when he has read it. `tell`: the page has its own way to say so. */
export async function tellLate(answer: IResponse<Late>, tell?: (answer: IResponse) => void): Promise<void> {
  const { rewards = [] } = answer.data ?? {};
  vlt.ui.drawAgain(NEVER_DRAWN_AGAIN);
  if (tell) return tell(answer);
  if (rewards.length > 0) return vlt.ui.openOrderly(PageID.ClaimRewardViewLite, { rewards });
  return vlt.ui.openOrderly(PageID.CommonAlert, noticeOf(i18n.t('Network.doneAfterAll')));
}
