import Type from 'typebox';
import type { Row } from '../../content/tables/read';
import { parseItemModels } from '../../rules/items';
import { isGiftOpen, PurchaseProductType } from '../../rules/products';
import { grant } from '../grant';
import { countPurchase, Receipt, redeem, requireStore } from '../orders';
import { ask, Id, post } from '../path';
import { fail } from '../refusal';
import type { State } from '../state';

const { DIAMOND_ITEM, CHARGE_GIFT, ONCE_GIFT, STAGE_GIFT } = PurchaseProductType;
const Sold = Type.Union([Type.Literal(DIAMOND_ITEM), Type.Literal(ONCE_GIFT), Type.Literal(STAGE_GIFT)]);
type Product = Row<'PurchaseConfig'>;

export const shop = {
  '/shop/buyWithCashPreValidate': ask({ itemId: Id, type: Sold }, (state, { itemId, type }) => {
    requireStore(state);
    const row = state.tables.PurchaseConfig.get(itemId) ?? fail('noSuchProduct');
    if (row.Type !== type) fail('productNotOffered');
    if (!productIds(row).some((id) => id)) fail('notInStore');
    if (type === DIAMOND_ITEM) return undefined;
    const gift = shelfOf(state, type).items[itemId] ?? fail('productNotOffered');
    if (gift.purchased >= row.PurchaseLimit) fail('alreadyBought');
    if (gift.end && Date.parse(gift.end) <= state.now) fail('offerEnded');
    return undefined;
  }),

  /** The receipt names what was bought. Whoever has paid gets it, also when the offer has ended meanwhile. */
  '/shop/buyWithCash': post({ receipt: Receipt, type: Sold }, (state, { receipt, type }) => {
    redeem(state, receipt, (productId) => {
      const rows = [...state.tables.PurchaseConfig.values()];
      const row = rows.find((one) => one.Type === type && productIds(one).includes(productId)) ?? fail('invalidOrder');
      deliver(state, row);
    });
    return undefined;
  }),

  '/shop/claimChargeRewards': post({}, (state) => {
    const { member, own, tables } = state;
    if (!Object.values(member.purchase).some((count) => count > 0)) fail('nothingBoughtYet');
    if (!isGiftOpen('CHARGE_GIFT', member.campaignClearTimes, own.landProgress)) fail('notAvailable');
    if (member.chargeRewardClaimed) fail('giftClaimed');
    const row = [...tables.PurchaseConfig.values()].find((one) => one.Type === CHARGE_GIFT) ?? fail('noSuchProduct');
    grant(state, parseItemModels(row.RewardType, row.RewardID, row.RewardNum));
    member.chargeRewardClaimed = true;
    return undefined;
  }),
};

const productIds = (row: Product) => [row.ProductIdAndroid, row.ProductIdIOS, row.ProductIdIOSChina];

/** Empty where nothing was offered: a paid order can come from a phone that has changed its account since. */
function shelfOf({ member }: State, kind: string) {
  if (kind === DIAMOND_ITEM) return member.shopDiamond;
  const gifts = kind === ONCE_GIFT ? 'shopGift' : 'stageGift';
  member[gifts] ??= { items: {} };
  return member[gifts];
}

/** The first time, a pack of gems holds twice as many. */
function deliver(state: State, row: Product) {
  const shelf = shelfOf(state, row.Type);
  const item = shelf.items[row.PurchaseItemId] ?? { purchased: 0 };
  const times = row.Type === DIAMOND_ITEM && item.purchased === 0 ? 2 : 1;
  const goods = parseItemModels(row.RewardType, row.RewardID, row.RewardNum);
  grant(
    state,
    goods.map((one) => ({ ...one, value: one.value * times })),
  );
  shelf.items[row.PurchaseItemId] = { ...item, purchased: item.purchased + 1 };
  countPurchase(state, row.PurchaseItemId);
}
