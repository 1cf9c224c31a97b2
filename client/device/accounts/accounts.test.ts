import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { Player } from '../../../server/testing/play';
import type { CommonAlertArgs } from '../../core/Alerts';
import { AppContext } from '../../core/AppContext';
import { GamePlatform } from '../../core/Device';
import { GameContext } from '../../core/GameContext';
import { LoadingController } from '../../core/LoadingController';
import { NetManager } from '../../core/NetManager';
import { PageID } from '../../core/PageID';
import { vlt } from '../../framework/vlt';
import { TestClient } from '../../testing/client';
import { HostEvent, nativeCallback } from '../../toolkit/HostEvent';
import { hosts } from '../../toolkit/nativeHost';
import { AccountBindType } from './AccountBindType';
import { AccountManager } from './AccountManager';
import { VltAccountController } from './VltAccountController';

const { GooglePlay, Facebook } = AccountBindType;
let client: TestClient;
let other: Player;
const calls: string[] = [];
const alert = () => vlt.ui.getParam(PageID.CommonAlert)?.args as CommonAlertArgs | undefined;
const account = () => GameContext.getMember()?.account;
const signIn = (info: string) => nativeCallback(HostEvent.THIRD_ACCOUNT_LOGIN, info);

/** On an Android phone, with the account "taken" bound to somebody else. */
beforeEach(async () => {
  const features = { AccountManager, VltAccountController };
  const pages = [PageID.CommonAlert, PageID.WaitingAlert, PageID.DownloadAppPage, PageID.TinyTipsPage];
  client = await TestClient.start({ edition: 'focus', features, pages });
  other = await client.game.join('other phone');
  await other.post('/account/connect', { accountId: 'taken', service: GooglePlay });
  const { ANDROID } = GamePlatform;
  AppContext.device = { ...AppContext.device, platform: ANDROID, native: true, rawVersion: () => '1.4.1' };
  calls.length = 0;
  hosts.native = {
    call<Result>(_owner: string, method: string, args: readonly unknown[]) {
      calls.push(`${method}(${args.join(', ')})`);
      return (method === 'checkAppExist') as Result;
    },
  };
  AccountManager.init();
});
afterEach(async () => {
  hosts.native = undefined;
  await client.stop();
  vi.restoreAllMocks();
});

it('binds and unbinds, and waits for the answer of the right service', async () => {
  const binding = AccountManager.bindAccount(GooglePlay);
  signIn('late;facebook');
  signIn('free;googlePlay');
  expect(await binding).toBe(true);
  expect(account()).toEqual({ googlePlay: 'free' });

  const unbinding = AccountManager.unbindAccount(GooglePlay);
  signIn(';googlePlay');
  expect(await unbinding).toBe(true);
  expect(account()).toEqual({});

  const refused = AccountManager.bindAccount(Facebook);
  signIn('two;many;parts');
  expect(await refused).toBe(false);
  expect(alert()).toMatchObject({ oneBtn: true });
});

it('binds the companion app only when the player has asked for it', async () => {
  const link = 'app.quillmoor.focus://handleVeltariAccountAuth#token=companion-token-1&more=1';
  nativeCallback(HostEvent.OPEN_URL, link);
  await client.answers();
  expect(account()).toEqual({});

  VltAccountController.authAccount();
  expect(calls.at(-1)).toBe('launchAppWithParams(app.dunmoral, app.quillmoor.focus#bindAccount)');
  nativeCallback(HostEvent.OPEN_URL, 'quillmoor://elsewhere?token=1');
  nativeCallback(HostEvent.OPEN_URL, link);
  nativeCallback(HostEvent.OPEN_URL, link.replace('token-1', 'token-2'));
  await client.answers();
  expect(account()).toEqual({ veltari: 'user-1' });
});

it('becomes the member whom the account belongs to, and sends nothing more until the restart', async () => {
  vlt.storage.set('VolumeSetting', { sound: 0 });
  const mine = GameContext.getMember()?.shortId;
  nativeCallback(HostEvent.THIRD_ACCOUNT_ACTIVE_LOGIN, 'taken;googlePlay');
  await client.answers();
  await vi.waitFor(() => expect(vlt.storage.has('VolumeSetting')).toBe(false));
  expect(GameContext.getMember()?.shortId).toBe(mine);
  expect(await NetManager.request('/member/refresh')).toEqual({ isSuccess: false });

  expect(alert()).toBeUndefined(); // it comes when loading ends
  vi.spyOn(LoadingController, 'checkIsFinished').mockReturnValue(true);
  expect(AccountManager.checkReLogin()).toBe(true);
  expect(alert()).toMatchObject({ noCloseBtn: true, blockNoClick: true, oneBtn: true });

  const restarted = await client.game.join('a third phone');
  restarted.token = NetManager.getToken();
  await restarted.login('a third phone');
  expect(restarted.member.shortId).toBe(other.member.shortId);
});
