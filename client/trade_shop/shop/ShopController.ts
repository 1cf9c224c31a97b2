import type { Row } from '../../../content/tables/read';
import type { IResponse } from '../../../rules/answer';
import {
  getPassProductId,
  isStageGiftOpen,
  type PassProduct,
  PurchaseProductType,
  ShopConst,
} from '../../../rules/products';
import { afterReplay } from '../../campaign/afterReplay';
import { ApiMethods } from '../../core/ApiMethods';
import { AppContext } from '../../core/AppContext';
import { BadgeContext } from '../../core/BadgeContext';
import { ConfigName } from '../../core/ConfigName';
import { GamePlatform } from '../../core/Device';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { NetManager } from '../../core/NetManager';
import { PageID } from '../../core/PageID';
import { StorageItemKey } from '../../core/StorageItemKey';
import { i18n } from '../../framework/LanguageData';
import { Logger } from '../../framework/Logger';
import { vlt } from '../../framework/vlt';
import { TimeUtil } from '../../toolkit/TimeUtil';
import { VeltariSDK } from '../../toolkit/VeltariSDK';
import { Purchases, parseReceipt } from './Purchases';

export { PurchaseProductType };

/** Milliseconds between two purchases; stores get confused by haste. */
const SPACING = 5000;
/** An answer that is being taken in comes first. */
const SOON = 200;

const getMember = () => GameContext.getMember();
const refreshCampaign = () => NetManager.request(ApiMethods.CampaignRefresh, {}, undefined, false);

/** All that is sold for money: prices, purchases, and the gifts on offer. */
export class ShopController {
  private static readonly priceInfo: Record<string, string> = {};
  private static purchasedAt = Number.NEGATIVE_INFINITY;
  private static chargeGiftEnterDisplayed = false;

  static init() {
    const { event } = vlt;
    event.offs(ShopController);
    event.on(EventName.CAMPAIGN_MEMBER_LAND_PROGRESS_UPDATE, ShopController.checkGiftPopup, ShopController);
    event.on(EventName.ResDataRefreshPurchase, ShopController.onPurchaseUpdate, ShopController);
    event.on(VeltariSDK.QUERY_PRODUCT_PRICE_SUCCESS, ShopController.onPrices, ShopController);
    Purchases.follow(ApiMethods.ShopBuyWithCash, ShopController.onBought);
    Purchases.start();
  }

  static parseReceipt = parseReceipt;
  static buyCashItem(type: PurchaseProductType, itemId: string, productId: string | undefined) {
    const validate = async () => {
      const answer = await NetManager.request(ApiMethods.ShopBuyWithCashPreValidate, { itemId, type });
      if (!answer.isSuccess) vlt.event.emit(EventName.SHOP_ITEM_PURCHASE_FAILED, undefined);
      return answer;
    };
    const wait = ShopController.purchasedAt + SPACING - performance.now();
    return Purchases.buy({ productId, validate, path: ApiMethods.ShopBuyWithCash, type, wait });
  }
  private static onBought({ isSuccess }: IResponse) {
    if (!isSuccess) return vlt.event.emit(EventName.SHOP_ITEM_PURCHASE_FAILED, undefined);
    GameContext.showTips(i18n.t('Shop.tip.purchaseSuccess'));
    vlt.event.emit(EventName.SHOP_ITEM_PURCHASE_SUCCESS, undefined);
    ShopController.purchasedAt = performance.now();
  }
  static claimChargeRewards = () => NetManager.request(ApiMethods.ShopClaimChargeRewards);

  /** Asks the store for those that are not known yet; `SHOP_ITEM_PRICE_UPDATE` tells of them. */
  static queryPrices(productIds: readonly (string | undefined)[]) {
    if (!ShopController.checkAllowIap()) return;
    const unknown = productIds.filter((id) => id && !ShopController.getProductPrice(id));
    if (unknown.length) VeltariSDK.queryDetailByProductIds(unknown.join(';'));
  }
  private static onPrices(_name: string, { productPrices }: { productPrices: string }) {
    try {
      Object.assign(ShopController.priceInfo, JSON.parse(productPrices || '{}'));
    } catch (error) {
      return Logger.w('the store sent prices that cannot be read', error);
    }
    vlt.event.emit(EventName.SHOP_ITEM_PRICE_UPDATE);
  }
  /** Empty until the store has told it: then nothing can be bought either. */
  static getProductPrice = (productId: string | undefined) =>
    (productId !== undefined && ShopController.priceInfo[productId]) || '';

  static getPurchaseConfigList = (type: PurchaseProductType) =>
    [...vlt.config.getAll(ConfigName.PurchaseConfig).values()].filter((row) => row.Type === type);
  static getPurchaseItemName = (name: string) => i18n.t(`PurchaseItem.name.${name}`);
  static getPurchaseItemDesc = (desc: string) => i18n.t(`PurchaseItem.desc.${desc}`);
  static getPurchaseItemProductId(row: Row<'PurchaseConfig'>): string | undefined {
    if (AppContext.IS_ANDROID_PLATFORM || AppContext.IS_TEST_PLATFORM) return row.ProductIdAndroid;
    if (AppContext.platform !== GamePlatform.IOS) return undefined;
    return AppContext.isChinaServer ? row.ProductIdIOSChina : row.ProductIdIOS;
  }
  static getPassProductId = () => passProductId('pass');
  static getTrainingPlanProductId = () => (AppContext.IS_FOCUS_EDITION ? passProductId('plan') : undefined);

  /** Nothing is sold for money in China, nor in a browser without the test store. */
  static checkAllowIap = () => (AppContext.IS_TEST_PLATFORM ? VeltariSDK.hasStore() : !AppContext.isChinaServer);

  static getPurchaseTimes = () => Object.values(getMember()?.purchase ?? {}).reduce((sum, count) => sum + count, 0);
  static canClaimChargeRewards = () => ShopController.getPurchaseTimes() > 0;
  static onPurchaseUpdate() {
    BadgeContext.updateChargeGiftBadge();
  }

  static isShopGiftAvailable = () => ShopController.checkAllowIap() && GameContext.isFunctionOpen_NewbieGift();
  static isChargeGiftAvailable = () =>
    ShopController.checkAllowIap() && !getMember()?.chargeRewardClaimed && GameContext.isFunctionOpen_ChargeGift();
  static isStageGiftAvailable() {
    const [gift] = Object.values(getMember()?.getStageGift() ?? {});
    if (!ShopController.checkAllowIap() || !gift?.end || gift.purchased > 0) return false;
    return GameContext.getUtcNowTime() < Date.parse(gift.end);
  }

  /** Reminds those who have bought something of their present, once in each run of the app. */
  static checkChargeGiftEnterPopup() {
    if (ShopController.chargeGiftEnterDisplayed || !ShopController.isChargeGiftAvailable()) return;
    if (!ShopController.canClaimChargeRewards()) return;
    vlt.ui.open(PageID.ChargeGiftPage);
    ShopController.chargeGiftEnterDisplayed = true;
  }
  /** More land may have opened an offer. */
  static checkGiftPopup() {
    if (!ShopController.checkAllowIap()) return;
    afterReplay(ShopController.checkChargeGiftPopup);
    void ShopController.checkNewbieGiftPopup();
    void ShopController.checkStageGiftPopup();
  }
  private static checkChargeGiftPopup() {
    if (ShopController.chargeGiftEnterDisplayed || !ShopController.isChargeGiftAvailable()) return;
    if (vlt.storage.getBoolean(StorageItemKey.CHARGE_GIFT_DISPLAYED)) return;
    vlt.ui.open(PageID.ChargeGiftPage);
    vlt.storage.set(StorageItemKey.CHARGE_GIFT_DISPLAYED, true);
    vlt.event.emit(EventName.MAIN_UI_SUB_BAR_UPDATE);
  }
  private static async checkNewbieGiftPopup() {
    if (getMember()?.shopGift || !GameContext.isFunctionOpen_NewbieGift()) return;
    await TimeUtil.delay(SOON);
    await refreshCampaign();
    if (getMember()?.shopGift) afterReplay(() => vlt.ui.open(PageID.ShopGiftDetailView, ShopConst.NEWBIE_GIFT_ID));
    vlt.event.emit(EventName.MAIN_UI_SUB_BAR_UPDATE);
  }
  private static async checkStageGiftPopup() {
    const member = getMember();
    const lands = GameContext.getCampaign()?.oneself.landProgress ?? 0;
    if (!member || member.stageGift || !isStageGiftOpen(member.campaignClearTimes, lands)) return;
    await TimeUtil.delay(SOON);
    await refreshCampaign();
    if (member.stageGift) afterReplay(() => vlt.ui.open(PageID.StageGiftPage));
  }
}

/** Sold where the table's products are. */
function passProductId(product: PassProduct) {
  const { IS_ANDROID_PLATFORM, IS_TEST_PLATFORM, platform, isChinaServer, IS_FOCUS_EDITION } = AppContext;
  const edition = IS_FOCUS_EDITION ? 'focus' : 'game';
  if (IS_ANDROID_PLATFORM || IS_TEST_PLATFORM) return getPassProductId(product, edition, false);
  return platform === GamePlatform.IOS ? getPassProductId(product, edition, isChinaServer) : undefined;
}
