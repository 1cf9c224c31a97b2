import type { IResponse } from '../../../rules/answer';
import type { ApiPath } from '../../core/ApiMethods';
import { AppContext } from '../../core/AppContext';
import { GamePlatform } from '../../core/Device';
import { GameContext } from '../../core/GameContext';
import { NetManager } from '../../core/NetManager';
import { StorageItemKey } from '../../core/StorageItemKey';
import { Logger } from '../../framework/Logger';
import { vlt } from '../../framework/vlt';
import { TimeUtil } from '../../toolkit/TimeUtil';
import { VeltariSDK } from '../../toolkit/VeltariSDK';

/** How the server is told of a purchase. */
interface Order {
  path: ApiPath;
  /** For paths that sell more than one kind of thing. */
  type?: string;
}
interface PaidOrder extends Order {
  receipt: string;
}

export interface Product extends Order {
  /** Its name in this phone's store; nothing where it is not sold. */
  productId: string | undefined;
  /** Asks the server whether it may be bought now. */
  validate(): Promise<IResponse>;
  /** Milliseconds to leave the store alone before. */
  wait?: number;
}

type Follower = (answer: IResponse) => void;

const SHOP_CODES = { first: 5900, last: 5999 };

/** Every answer of the shop settles an order; what went wrong on the way does not. */
const isSettled = ({ isSuccess, errorCode = 0 }: IResponse) =>
  isSuccess || (errorCode >= SHOP_CODES.first && errorCode <= SHOP_CODES.last);

/**
 * Purchases for money: the server is asked first, then the phone's store, and the server gives the goods for the
 * store's receipt. The store does not say what its answer is about, so the one purchase under way is kept here; a paid
 * one is kept until the server has settled it, over a lost connection and a restart of the app.
 */
export class Purchases {
  private static readonly followers = new Map<ApiPath, Follower>();

  /** What the feature does when the server has answered a receipt on this path. */
  static follow(path: ApiPath, follower: Follower) {
    Purchases.followers.set(path, follower);
  }

  /** After the login: also sends what is still unsettled from before. */
  static start() {
    const { event } = vlt;
    event.offs(Purchases);
    event.on(VeltariSDK.PURCHASE_SUCCESS, (_, { receiptStr }) => void Purchases.onPaid(receiptStr), Purchases);
    event.on(VeltariSDK.PURCHASE_FAIL, Purchases.onUnpaid, Purchases);
    event.on(VeltariSDK.PURCHASE_CANCEL, Purchases.onUnpaid, Purchases);
    queueMicrotask(() => Purchases.paid.map(Purchases.deliver)); // the login's token is kept by then
  }

  /** Ends when the store has been asked; its answer comes later. */
  static async buy({ productId, validate, path, type, wait = 0 }: Product): Promise<IResponse | undefined> {
    if (!productId) return undefined;
    const answer = await validate();
    if (!answer.isSuccess) return answer;
    GameContext.showWaitingAlert();
    if (wait > 0) await TimeUtil.delay(wait);
    vlt.storage.set(StorageItemKey.PURCHASE_UNDER_WAY, { path, type } satisfies Order);
    VeltariSDK.showNativePurchase(productId);
    return answer;
  }

  private static get paid(): readonly PaidOrder[] {
    return vlt.storage.getJson<PaidOrder[]>(StorageItemKey.PURCHASES_PAID, []);
  }

  private static async onPaid(receipt: string) {
    GameContext.closeWaitingAlert(true);
    const { path, type } = vlt.storage.getJson<Partial<Order>>(StorageItemKey.PURCHASE_UNDER_WAY, {});
    if (!path) return Logger.e('the store sold something that nobody had asked for');
    const paid = { path, type, receipt };
    vlt.storage.set(StorageItemKey.PURCHASES_PAID, [...Purchases.paid, paid]);
    vlt.storage.remove(StorageItemKey.PURCHASE_UNDER_WAY);
    await Purchases.deliver(paid);
  }
  private static onUnpaid() {
    vlt.storage.remove(StorageItemKey.PURCHASE_UNDER_WAY);
    GameContext.closeWaitingAlert(true);
  }

  private static async deliver({ path, type, receipt }: PaidOrder) {
    const answer = await NetManager.request(path, { receipt: parseReceipt(receipt), ...(type && { type }) });
    if (isSettled(answer)) {
      const others = Purchases.paid.filter((one) => one.receipt !== receipt);
      vlt.storage.set(StorageItemKey.PURCHASES_PAID, others);
    }
    Purchases.followers.get(path)?.(answer);
  }
}

/** As the server takes it: Android's record as such, iOS's text without its line breaks. */
export function parseReceipt(receipt: string): unknown {
  if (AppContext.platform === GamePlatform.IOS) return receipt.replace(/\s/g, '');
  if (!AppContext.IS_ANDROID_PLATFORM) return receipt;
  try {
    return JSON.parse(receipt);
  } catch {
    return receipt; // it is paid for: let the server see it
  }
}
