import { isGiftOpen, isStageGiftOpen, ShopConst } from '../rules/products';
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
  if (isGiftOpen('NEWBIE_GIFT', clears, land)) {
    member.shopGift ??= { items: { [ShopConst.NEWBIE_GIFT_ID]: { purchased: 0 } } };
  }
  if (!isStageGiftOpen(clears, land)) return;
  member.stageGift ??= { items: { [STAGE_GIFT]: { purchased: 0, end: new Date(now + OPEN_FOR).toISOString() } } };
}
