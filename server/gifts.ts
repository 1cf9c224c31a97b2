import { ShopConst } from '../rules/products';
import type { State } from './state';

const STAGE_GIFT = '4001';
const OPEN_FOR = 24 * 3_600_000;

/**
 * Offers the gifts that the caller has come far enough for. Only what his client knew before this request counts: it
 * asks again when it hears that he has got there, and shows the gift that the answer brings.
 */
export function offerGifts(state: State) {
  const { member, account, now, id } = state;
  const land = state.game.store.get('campaigns', account.campaignId)?.member[id]?.landProgress ?? 0;
  const clears = member.campaignClearTimes;
  const { NEWBIE_GIFT_CLEAR_TIMES, NEWBIE_GIFT_OPEN_CONDITION, NEWBIE_GIFT_ID } = ShopConst;
  const isNewbieGiftOpen =
    clears > NEWBIE_GIFT_CLEAR_TIMES || (clears === NEWBIE_GIFT_CLEAR_TIMES && land >= NEWBIE_GIFT_OPEN_CONDITION);
  if (isNewbieGiftOpen) member.shopGift ??= { items: { [NEWBIE_GIFT_ID]: { purchased: 0 } } };
  if (clears < ShopConst.STAGE_GIFT_CLEAR_TIMES || land < ShopConst.STAGE_GIFT_OPEN_CONDITION) return;
  member.stageGift ??= { items: { [STAGE_GIFT]: { purchased: 0, end: new Date(now + OPEN_FOR).toISOString() } } };
}
