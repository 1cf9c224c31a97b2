import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { getQuantityValue } from '../../../rules/amount';
import { REFUSALS, type Reason } from '../../../rules/refusals';
import { AppContext } from '../../core/AppContext';
import { GamePlatform } from '../../core/Device';
import { GameContext } from '../../core/GameContext';
import { HttpRequest } from '../../core/HttpRequest';
import { PageID } from '../../core/PageID';
import { UserContext } from '../../core/UserContext';
import { vlt } from '../../framework/vlt';
import { TestClient } from '../../testing/client';
import { HostEvent, nativeCallback } from '../../toolkit/HostEvent';
import { hosts } from '../../toolkit/nativeHost';
import { TimeUtil } from '../../toolkit/TimeUtil';
import { tradeShop } from '../features';
import { parseReceipt } from './Purchases';
import { PurchaseProductType } from './ShopController';

const { ShopController, PassController } = tradeShop;
const GEMS = 'app.quillmoor.game.gems60';
/** What the store was asked for. */
let asked: string[] = [];
let client: TestClient;
let orders = 0;
let moment = 0;

beforeEach(async () => {
  vi.spyOn(performance, 'now').mockImplementation(() => (moment += 10_000)); // no purchase has to wait
  vi.spyOn(TimeUtil, 'delay').mockResolvedValue();
  asked = [];
  client = await TestClient.start({ pages: [PageID.WaitingAlert], features: tradeShop });
  hosts.standIn = { showNativePurchase: (productId) => void asked.push(productId) };
});
afterEach(async () => {
  vi.restoreAllMocks();
  hosts.standIn = {};
  await client.stop();
});

const gems = () => getQuantityValue(GameContext.getMember()?.currency['1']);
const buyGems = () => ShopController.buyCashItem(PurchaseProductType.DIAMOND_ITEM, '1001', GEMS);
async function pay(productId = asked.at(-1)) {
  const receipt = JSON.stringify({ productId, orderId: `order-${orders++}` });
  nativeCallback(HostEvent.PURCHASE_SUCCESS, encodeURIComponent(receipt));
  await client.answers();
}
async function restart() {
  UserContext.current = undefined;
  await client.login();
  await client.answers();
}
/** Nothing comes back until the returned function is called, and unless `isHeard` nothing gets there. */
function cutLine(isHeard = false) {
  const { send } = HttpRequest;
  HttpRequest.send = async (...request) => {
    if (isHeard) await send(...request);
    return HttpRequest.getDefaultFailResult('');
  };
  return () => {
    HttpRequest.send = send;
  };
}
const isWaiting = () => vlt.ui.isPageOpen(PageID.WaitingAlert);

it('asks the server, then the store, and gives the goods once', async () => {
  await buyGems();
  expect(asked).toEqual([GEMS]);
  expect(isWaiting()).toBe(true);
  const before = gems();
  await pay();
  expect(isWaiting()).toBe(false);
  expect(gems() - before).toBe(120);
  expect(ShopController.getPurchaseTimes()).toBe(1);
  await restart();
  expect(gems() - before).toBe(120);
});

it.each([HostEvent.PURCHASE_CANCEL, HostEvent.PURCHASE_FAIL])('forgets a purchase after %s', async (answer) => {
  await buyGems();
  nativeCallback(answer);
  expect(isWaiting()).toBe(false);
  const before = gems();
  await pay();
  expect(gems()).toBe(before);
});

it('does not ask the store for what the server refuses', async () => {
  await ShopController.buyCashItem(PurchaseProductType.ONCE_GIFT, '3001', 'app.quillmoor.game.starter');
  expect(asked).toEqual([]);
  expect(isWaiting()).toBe(false);
});

it('keeps a paid receipt until the server has heard of it', async () => {
  await buyGems();
  const before = gems();
  const mend = cutLine();
  await pay();
  expect(gems()).toBe(before);
  mend();
  await restart();
  expect(gems() - before).toBe(120);
});

it('loses no purchase when the answer is lost, or when the app ends in the store', async () => {
  await buyGems();
  const before = gems();
  const { send } = HttpRequest;
  vi.spyOn(HttpRequest, 'send').mockImplementationOnce(async (...request) => {
    await send(...request);
    return HttpRequest.getDefaultFailResult('');
  });
  await pay();
  await restart();
  expect(gems() - before).toBe(120);

  await buyGems();
  await restart();
  await pay();
  expect(gems() - before).toBe(180);
});

it('keeps what was paid when the local data is wiped, and delivers it when the app is back in front', async () => {
  await buyGems();
  const before = gems();
  let mend = cutLine();
  await pay();
  GameContext.clearUserData();
  mend();
  await restart();
  expect(gems() - before).toBe(120);

  await buyGems();
  mend = cutLine();
  await pay();
  mend();
  GameContext.onGameShow();
  await client.answers();
  expect(gems() - before).toBe(180);
});

it('delivers what was paid while the line was down as soon as it is back', async () => {
  await buyGems();
  const before = gems();
  const mend = cutLine();
  await pay();
  mend();
  await client.pass(2);
  expect(gems() - before).toBeGreaterThan(0);
});

it('sells nothing a second time to whoever tries again after the line was down', async () => {
  await buyGems();
  const before = gems();
  const mend = cutLine();
  await pay();
  mend();
  await buyGems();
  await client.answers();
  expect(asked).toEqual([GEMS]);
  expect(gems() - before).toBe(120);
  await buyGems();
  expect(asked).toEqual([GEMS, GEMS]);
});

it('tells once of what was bought while answers got lost', async () => {
  await buyGems();
  const tell = vi.spyOn(GameContext, 'showTips');
  const open = vi.spyOn(vlt.ui, 'openOrderly');
  const mend = cutLine(true);
  await pay();
  mend();
  await PassController.refresh();
  GameContext.onGameShow();
  await client.answers();
  expect(tell).toHaveBeenCalledTimes(1);
  expect(open).not.toHaveBeenCalled();
});

it('knows a late answer of the store from that to a newer purchase', async () => {
  await buyGems();
  const before = gems();
  await restart(); // the app ended in the store
  await PassController.buyPass();
  await pay(GEMS);
  await pay();
  expect(gems() - before).toBe(120);
  expect(GameContext.getMember()?.pass.activated).toBe(true);
});

it.each<[Reason, boolean]>([
  ['invalidOrder', false],
  ['noTrainingPlan', false],
  ['notPaidYet', true],
  ['generalError', true],
  ['campaignLost', true],
])('after the refusal %s sends a receipt again: %s', async (reason, isSentAgain) => {
  await buyGems();
  const send = vi.spyOn(HttpRequest, 'send');
  send.mockResolvedValue({ isSuccess: false, errorCode: REFUSALS[reason], errorMessage: 'refused' });
  await pay();
  send.mockClear();
  GameContext.onGameShow();
  await client.answers();
  expect(send.mock.calls.some(([, url]) => url.endsWith('/shop/buyWithCash'))).toBe(isSentAgain);
});

it('unlocks the season pass, whatever page is open', async () => {
  await PassController.buyPass();
  expect(asked).toEqual(['app.quillmoor.game.pass']);
  await pay();
  expect(GameContext.getMember()?.pass.activated).toBe(true);
});

it.each([
  [GamePlatform.ANDROID, '{"a": 1}', { a: 1 }],
  [GamePlatform.ANDROID, 'torn {', 'torn {'],
  [GamePlatform.IOS, 'ab c\n\td', 'abcd'],
  [GamePlatform.Test, '{"a": 1}', '{"a": 1}'],
])('on %s sends the receipt %j as %j', (platform, receipt, sent) => {
  vi.spyOn(AppContext, 'device', 'get').mockReturnValue({ ...AppContext.device, platform });
  expect(parseReceipt(receipt)).toEqual(sent);
});
