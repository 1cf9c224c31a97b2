import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { IResponse } from '../../rules/answer';
import { REFUSALS } from '../../rules/refusals';
import { i18n } from '../framework/LanguageData';
import type { ResLoader } from '../framework/ResLoader';
import { vlt } from '../framework/vlt';
import { type TestStage, useTestPages } from '../testing/pages';
import type { CommonAlertArgs } from './Alerts';
import { AppContext, GameEdition } from './AppContext';
import { ConfigManager } from './ConfigManager';
import { headless } from './Device';
import { EventName } from './EventName';
import { HttpRequest } from './HttpRequest';
import { LoadingController } from './LoadingController';
import { NetManager } from './NetManager';
import { PageID } from './PageID';
import { forgetFeatures, pretend } from './quietFeatures';
import { StorageItemKey } from './StorageItemKey';
import { UserContext } from './UserContext';

let stage: TestStage;
const device = { ...headless, restart: vi.fn(), hasNewContent: vi.fn(async () => false) };
const progress: (number | undefined)[] = [];
const send = vi.spyOn(HttpRequest, 'send');

const login = (more: object = {}): IResponse => ({
  isSuccess: true,
  timeUTC: new Date().toISOString(),
  data: {
    member: { shortId: 'me1', language: 'de', tutorialQuest: { statistics: [] } },
    campaign: { _id: 'c1' },
    token: 'fresh',
    ...more,
  } as unknown as IResponse['data'],
});
const refusal = (errorCode: number, errorMessage = 'no'): IResponse => ({ isSuccess: false, errorCode, errorMessage });

const alert = () => vlt.ui.getParam(PageID.CommonAlert)?.args as CommonAlertArgs | undefined;
/** Runs until the loading waits for the player, or is over. */
const run = (milliseconds = 3000) => vi.advanceTimersByTimeAsync(milliseconds);

beforeEach(async () => {
  vi.useFakeTimers();
  i18n.load = async (code) => ({
    language: code,
    [`Error.${REFUSALS.generalError}`]: 'Out of order',
    [`Error.${REFUSALS.hotUpdateRequired}`]: 'Too old',
  });
  vlt.storage.clear();
  vlt.config = new ConfigManager();
  vlt.res = {
    loadTbl: async () => [{ TutorialQuest: { meta: {}, values: [] } }],
    loadSpriteFrame: async () => undefined,
  } as unknown as ResLoader;
  vlt.event.on(EventName.UPDATE_LOADING, (_, update) => progress.push(update.progress), 'test');
  progress.length = 0;
  stage = await useTestPages();
  pretend({ PrivacyController: { handlePrivacy: () => vlt.event.emit(EventName.MEMBER_PRIVACY_CONFIRMED) } });
  const env = { version: '1', isDev: false, isChinaServer: true, edition: GameEdition.PURE, testDeviceId: 'd1' };
  await AppContext.init(env, device);
  device.restart.mockClear();
  send.mockReset();
  UserContext.current = undefined;
});
afterEach(() => {
  vi.useRealTimers();
  vlt.event.offs('test');
  forgetFeatures();
});

it('leads to the home screen, signed in and in the language of the player', async () => {
  send.mockResolvedValue(login());
  void LoadingController.startLoading();
  await run();
  expect(send.mock.calls[0]?.[1]).toBe('/app/login');
  expect(send.mock.calls[0]?.[3]).toMatchObject({ deviceId: 'd1' });
  expect(LoadingController.checkIsFinished()).toBe(true);
  expect(stage.names).toContain('MainUIPage');
  expect(stage.names).not.toContain('LoadingPage');
  expect(NetManager.getToken()).toBe('fresh');
  expect([AppContext.language, i18n.t('language')]).toEqual(['de', 'de']);
  expect(progress).toEqual([0.2, 0.3, 0.5, 0.7, 0.8, 0.9, 0.99, 1]);
});

it('wipes the local data before it stores what the login brings', async () => {
  vlt.storage.set(StorageItemKey.TOKEN, 'old');
  vlt.storage.set(StorageItemKey.VOLUME_SETTING, 1);
  send.mockResolvedValue(login({ resetCache: true }));
  void LoadingController.startLoading();
  await run();
  expect(NetManager.getToken()).toBe('fresh');
  expect(vlt.storage.has(StorageItemKey.VOLUME_SETTING)).toBe(false);
});

it.each([
  ['a lost connection', refusal(-1, ''), ''],
  ['a refusal that says nothing', refusal(REFUSALS.generalError, ''), ''],
  ['a fault of the server', refusal(REFUSALS.generalError), 'Out of order'],
])('after %s logs in again when the player asks for it', async (_, answer, desc) => {
  send.mockResolvedValueOnce(answer).mockResolvedValue(login());
  void LoadingController.startLoading();
  await run();
  expect(LoadingController.checkIsFinished()).toBe(false);
  expect(alert()).toMatchObject({ desc });
  alert()?.onRightBtnClick?.();
  await run();
  expect(LoadingController.checkIsFinished()).toBe(true);
});

it('restarts for newer content, and does not go round in circles when there is none', async () => {
  send.mockResolvedValue(refusal(REFUSALS.hotUpdateRequired));
  device.hasNewContent.mockResolvedValueOnce(true);
  void LoadingController.startLoading();
  await run();
  expect(device.restart).toHaveBeenCalledOnce();

  void LoadingController.startLoading();
  await run();
  expect(device.restart).toHaveBeenCalledOnce();
  expect(alert()).toMatchObject({ desc: 'Too old' });
  alert()?.onRightBtnClick?.();
  expect(device.restart).toHaveBeenCalledTimes(2);
});

it('tells the player when something cannot be loaded', async () => {
  vlt.res.loadTbl = async () => [];
  void LoadingController.startLoading();
  await run();
  alert()?.onRightBtnClick?.();
  expect(device.restart).toHaveBeenCalledOnce();
  expect(send).not.toHaveBeenCalled();
});

it('waits for the consent, also when it is given at once', async () => {
  send.mockResolvedValue(login());
  const handlePrivacy = vi.fn();
  pretend({ PrivacyController: { handlePrivacy } });
  void LoadingController.startLoading();
  await run();
  expect(send).not.toHaveBeenCalled();
  vlt.event.emit(EventName.MEMBER_PRIVACY_CONFIRMED);
  await run();
  expect(send).toHaveBeenCalled();

  send.mockClear();
  handlePrivacy.mockImplementation(() => vlt.event.emit(EventName.MEMBER_PRIVACY_CONFIRMED));
  void LoadingController.startLoading();
  await run();
  expect(send).toHaveBeenCalled();
});
