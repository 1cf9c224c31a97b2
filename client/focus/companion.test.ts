import { afterAll, beforeAll, expect, it } from 'vitest';
import { developTime } from '../../rules/items';
import { grant } from '../../server/grant';
import { PageID } from '../core/PageID';
import { vlt } from '../framework/vlt';
import { Phone } from '../testing/phone';
import { FocusController } from './FocusController';
import { FocusFastForwardController } from './FocusFastForwardController';

let phone: Phone;
beforeAll(async () => {
  phone = await Phone.start();
}, 60_000);
afterAll(() => phone.stop());

const tip = () => vlt.ui.getParam(PageID.TinyTipsPage)?.args;

it('takes over time of the companion app by itself, and tells that there is none only when asked', async () => {
  expect(await FocusController.syncVeltariAccount()).toBeUndefined(); // not linked
  await phone.tablet.change(({ member, account }) => {
    member.account.veltari = 'anna';
    account.companionFocus = 1500;
  });
  await phone.open();
  vlt.ui.open(PageID.FocusPage);
  FocusController.syncFocusData();
  await phone.settle();
  expect(phone.activity).toMatchObject({ type: 'focusSyncVeltari', status: 'SUCCESS' });
  await FocusController.claimReward();
  expect(phone.activity).toBeNull();

  await FocusController.syncVeltariAccount(false);
  expect(tip()).toBeUndefined();
  await FocusController.syncVeltariAccount();
  expect(tip()).toBeDefined();
});

it('moves the campaign on by days that were saved, and keeps their number in mind', async () => {
  await FocusFastForwardController.handleFastForward(3, true);
  expect(vlt.ui.isPageOpen(PageID.FocusFastForwardResultView)).toBe(false); // there are none
  await phone.tablet.change((state) => grant(state, [developTime(3)]));
  await FocusFastForwardController.handleFastForward(3, true);
  await phone.settle();
  expect(vlt.ui.getParam(PageID.FocusFastForwardResultView)?.args).toMatchObject({ costMinutes: 3 });
  expect(FocusFastForwardController.getRate()).toBe(3);
  expect(vlt.ui.isPageOpen(PageID.BlockView)).toBe(false);
});
