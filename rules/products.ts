/** What is sold for money, and the gifts that come with it. */
import type { Edition } from './tables';

/** Passes are sold beside the rows of the shop's table. */
export type PassProduct = 'pass' | 'plan';

/** Names of the app in the stores; a product's name is that of its app with an end of its own. */
const appName = (edition: Edition, isChina: boolean) => `app.quillmoor.${edition}${isChina ? '.cn' : ''}`;

export const getPassProductId = (product: PassProduct, edition: Edition, isChina: boolean) =>
  `${appName(edition, isChina)}.${product}`;

export const isPassProduct = (productId: string, product: PassProduct, edition: Edition) =>
  [false, true].some((isChina) => productId === getPassProductId(product, edition, isChina));

/** Kinds of rows in the shop's table. */
export enum PurchaseProductType {
  DIAMOND_ITEM = '1',
  /** For the first purchase of anything. */
  CHARGE_GIFT = '2',
  ONCE_GIFT = '3',
  STAGE_GIFT = '4',
}

/** Own land with which the gifts open, for those who have cleared just as many campaigns as it takes. */
export const ShopConst = {
  CHARGE_GIFT_CLEAR_TIMES: 3,
  CHARGE_GIFT_OPEN_CONDITION: 5,
  NEWBIE_GIFT_CLEAR_TIMES: 3,
  NEWBIE_GIFT_OPEN_CONDITION: 3,
  NEWBIE_GIFT_ID: '3001',
  STAGE_GIFT_CLEAR_TIMES: 5,
  STAGE_GIFT_OPEN_CONDITION: 3,
} as const;

export function isGiftOpen(gift: 'CHARGE_GIFT' | 'NEWBIE_GIFT', clears: number, lands: number) {
  const needed = ShopConst[`${gift}_CLEAR_TIMES`];
  return clears > needed || (clears === needed && lands >= ShopConst[`${gift}_OPEN_CONDITION`]);
}
export const isStageGiftOpen = (clears: number, lands: number) =>
  clears >= ShopConst.STAGE_GIFT_CLEAR_TIMES && lands >= ShopConst.STAGE_GIFT_OPEN_CONDITION;
