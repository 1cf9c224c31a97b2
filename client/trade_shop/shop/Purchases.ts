import type { IResponse } from '../../../rules/answer';
import { ORDER_VERDICTS, REFUSALS } from '../../../rules/refusals';
import type { ApiPath } from '../../core/ApiMethods';
import { AppContext } from '../../core/AppContext';
import { GamePlatform } from '../../core/Device';
import { EventName } from '../../core/EventName';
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
interface AskedOrder extends Order {
  productId: string;
}
interface PaidOrder extends AskedOrder {
  receipt: string;
}

/** Kept over restarts. */
interface Orders {
  /** What the store was asked for, the latest last: it may answer late, or again. */
  asked: readonly AskedOrder[];
  /** Not delivered yet. */
  paid: readonly PaidOrder[];
}

export interface Product extends Order {
  /** Its name in this phone's store; nothing where it is not sold. */
  productId: string | undefined;
  /** Asks the server whether it may be bought now. */
  validate(): Promise<IResponse>;
  /** Milliseconds to leave the store alone before. */
  wait?: number;
}

const NO_ORDERS: Orders = { asked: [], paid: [] };

type Follower = (answer: IResponse) => void;

/** A verdict settles an order, unless the store has only promised the money; what went wrong on the way does not. */
const isSettled = ({ isSuccess, errorCode = 0 }: IResponse) =>
  isSuccess ||
  (errorCode >= ORDER_VERDICTS.first && errorCode <= ORDER_VERDICTS.last && errorCode !== REFUSALS.notPaidYet);

/**
 * Purchases for money: the server is asked first, then the phone's store, and the server gives the goods for the
 * store's receipt. The store does not say what its answer is about, so what it was asked for is kept here; a paid order
 * is kept until the server has settled it, over a lost connection and a restart of the app.
 */
export class Purchases {
  private static readonly followers = new Map<ApiPath, Follower>();
  /** By receipt: the last attempt to deliver it. Those before leave it to this one. */
  private static readonly attempts = new Map<string, symbol>();
  private static orders = NO_ORDERS;

  /** What the feature does when the server has answered a receipt on this path. */
  static follow(path: ApiPath, follower: Follower) {
    Purchases.followers.set(path, follower);
  }

  /** After the login: also sends what is still unsettled from before. */
  static start() {
    const { event } = vlt;
    event.offs(Purchases);
    event.on(VeltariSDK.PURCHASE_SUCCESS, (_, { receiptStr }) => Purchases.onPaid(receiptStr), Purchases);
    event.on(VeltariSDK.PURCHASE_FAIL, Purchases.onUnpaid, Purchases);
    event.on(VeltariSDK.PURCHASE_CANCEL, Purchases.onUnpaid, Purchases);
    event.on(EventName.GAME_ON_SHOW, Purchases.deliverAll, Purchases);
    Purchases.orders = vlt.storage.getJson(StorageItemKey.PURCHASES, NO_ORDERS);
    queueMicrotask(Purchases.deliverAll); // the login's token is kept by then
  }

  /** Ends when the store has been asked; its answer comes later. */
  static async buy({ productId, validate, path, type, wait = 0 }: Product): Promise<IResponse | undefined> {
    if (!productId) return undefined;
    const paid = Purchases.orders.paid.find((one) => one.productId === productId);
    if (paid) return void Purchases.deliver(paid, true); // the line was down, and he was told to try again later
    const answer = await validate();
    if (!answer.isSuccess) return answer;
    GameContext.showWaitingAlert();
    if (wait > 0) await TimeUtil.delay(wait);
    const others = Purchases.orders.asked.filter((one) => one.productId !== productId);
    Purchases.keep({ asked: [...others, { productId, path, type }] });
    VeltariSDK.showNativePurchase(productId);
    return answer;
  }

  private static keep(change: Partial<Orders>) {
    Purchases.orders = { ...Purchases.orders, ...change };
    vlt.storage.set(StorageItemKey.PURCHASES, Purchases.orders);
  }

  /** Receipts of iOS do not name the product. */
  private static onPaid(receipt: string) {
    GameContext.closeWaitingAlert(true);
    const { asked, paid } = Purchases.orders;
    const order = asked.find(({ productId }) => receipt.includes(`"${productId}"`)) ?? asked.at(-1);
    if (!order) return Logger.e('the store sold something that nobody had asked for');
    const bought = { ...order, receipt };
    Purchases.keep({ paid: [...paid, bought] });
    Purchases.deliver(bought, true);
  }
  private static onUnpaid() {
    Purchases.keep({ asked: Purchases.orders.asked.slice(0, -1) });
    GameContext.closeWaitingAlert(true);
  }

  private static deliverAll() {
    for (const order of Purchases.orders.paid) Purchases.deliver(order);
  }
  /** Until it is settled. `isNew`: the player waits for it, and is told when the line is down. */
  private static deliver({ path, type, receipt }: PaidOrder, isNew = false) {
    const attempt = Symbol(path);
    Purchases.attempts.set(receipt, attempt);
    const isDue = () => Purchases.attempts.get(receipt) === attempt;
    const callback = (answer: IResponse) => {
      if (!isDue()) return;
      if (isSettled(answer)) {
        Purchases.attempts.delete(receipt);
        Purchases.keep({ paid: Purchases.orders.paid.filter((one) => one.receipt !== receipt) });
      }
      Purchases.followers.get(path)?.(answer);
    };
    const body = { receipt: parseReceipt(receipt), ...(type && { type }) };
    void NetManager.insist({ url: path, body, callback, showAlert: isNew, isDue });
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
