/*
 * Drives the whole loading sequence with a fake clock, a fake device and canned answers in place
 * of HttpRequest.send. The usual course of a test is to set the answers, start the loading without
 * awaiting it, let run move the clock, and then look at the alert, the pages, the stored data or
 * the calls to restart. Where the loading stops at an alert, the test presses its right button and
 * runs on. The spies are shared by all tests, so the setup has to reset them each time.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { IResponse } from '../../rules/answer';
import { REFUSALS } from '../../rules/refusals';
import { i18n } from '../framework/LanguageData';
import type { ResLoader } from '../framework/ResLoader';
import { vlt } from '../framework/vlt';
import { type TestStage, useTestPages } from '../testing/pages';
import type { CommonAlertArgs } from './Alerts';
import { ApiMethods } from './ApiMethods';
import { AppContext, GameEdition } from './AppContext';
import { ConfigManager } from './ConfigManager';
import { headless } from './Device';
import { EventName } from './EventName';
import { provide } from './Features';
import { HttpRequest } from './HttpRequest';
import { LoadingController } from './LoadingController';
import { NetManager } from './NetManager';
import { PageID } from './PageID';
import { forgetFeatures, pretend } from './quietFeatures';
import { StorageItemKey } from './StorageItemKey';
import { UserContext } from './UserContext';

let stage: TestStage;
/**
 * Restarting only gets counted here. The test goes on in the same process, and a new start is
 * played by calling startLoading again.
 */
const device = {
  ...headless,
  restart: vi.fn(),
  findNewFiles: vi.fn<typeof headless.findNewFiles>(),
  fetchFiles: vi.fn<typeof headless.fetchFiles>(),
};
const progress: (number | undefined)[] = [];
/**
 * Requests are caught at the lowest step, so NetManager and its handling of tokens and refusals
 * really run.
 */
const send = vi.spyOn(HttpRequest, 'send');

/**
 * The extra fields are laid over the data at the top level only, so a member given by a test
 * replaces the whole member.
 */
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

/**
 * Reads the arguments of the open alert, so a test can check its text and press its button without
 * a real page.
 */
const alert = () => vlt.ui.getParam(PageID.CommonAlert)?.args as CommonAlertArgs | undefined;
/** Runs until the loading waits for the player, or is over. */
const run = (milliseconds = 3000) => vi.advanceTimersByTimeAsync(milliseconds);

beforeEach(async () => {
  vi.useFakeTimers();
  // Each language answers the key 'language' with its own code, which lets a test see whose texts
  // are loaded.
  i18n.load = async (code) => ({
    language: code,
    [`Error.${REFUSALS.generalError}`]: 'Out of order',
    [`Error.${REFUSALS.hotUpdateRequired}`]: 'Too old',
    'HotUpdate.desc.retry': 'Try again',
  });
  vlt.storage.clear();
  vlt.config = new ConfigManager();
  vlt.res = {
    loadTbl: async () => [{ TutorialQuest: { meta: {}, values: [] } }],
    loadSpriteFrame: async () => undefined,
  } as unknown as ResLoader;
  // Registered under the name 'test' so that the teardown can remove it; otherwise each further
  // test would record every step once more.
  vlt.event.on(EventName.UPDATE_LOADING, (_, update) => progress.push(update.progress), 'test');
  progress.length = 0;
  stage = await useTestPages();
  // By default the consent comes at once, inside the call; the last test changes that.
  pretend({ PrivacyController: { handlePrivacy: () => vlt.event.emit(EventName.MEMBER_PRIVACY_CONFIRMED) } });
  const env = { version: '1', isDev: false, isChinaServer: true, edition: GameEdition.PURE, testDeviceId: 'd1' };
  await AppContext.init(env, device);
  device.restart.mockClear();
  // mockReset also drops answers queued with the Once variants that an earlier test did not use
  // up.
  device.findNewFiles.mockReset().mockResolvedValue([]);
  device.fetchFiles.mockReset().mockResolvedValue();
  // The flag is static and would carry over from one test to the next, so it is set back by hand.
  Reflect.set(NetManager, 'isClosed', false);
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
  // Not awaited, because the loading can only go on when the fake clock is moved.
  void LoadingController.startLoading();
  await run();
  expect(send.mock.calls[0]?.[1]).toBe('/app/login');
  // The arguments of send are method, url, headers and body, so index 3 is the body.
  expect(send.mock.calls[0]?.[3]).toMatchObject({ deviceId: 'd1' });
  expect(LoadingController.checkIsFinished()).toBe(true);
  expect(stage.names).toContain('MainUIPage');
  expect(stage.names).not.toContain('LoadingPage');
  expect(NetManager.getToken()).toBe('fresh');
  expect([AppContext.language, i18n.t('language')]).toEqual(['de', 'de']);
  // Pins the full list of steps: none is missing or repeated, and the bar never runs backwards.
  expect(progress).toEqual([0.2, 0.3, 0.5, 0.7, 0.8, 0.9, 0.99, 1]);
});

it('stays in the language that it has when the texts of the player’s own do not come', async () => {
  vi.spyOn(console, 'error').mockImplementationOnce(() => {});
  // The loader from the setup is kept in a variable first; calling i18n.load inside the
  // replacement would call itself without end.
  const { load } = i18n;
  i18n.load = async (code) => (code === 'fr' ? Promise.reject(new Error('offline')) : load(code));
  const before = AppContext.language;
  send.mockResolvedValue(login({ member: { shortId: 'me1', language: 'fr', tutorialQuest: { statistics: [] } } }));
  void LoadingController.startLoading();
  await run();
  expect(LoadingController.checkIsFinished()).toBe(true);
  // Both must stay as they were. A language that is switched without its texts would leave the app
  // half in one and half in the other.
  expect([AppContext.language, i18n.t('language')]).toEqual([before, before]);
});

it('wipes the local data before it stores what the login brings', async () => {
  vlt.storage.set(StorageItemKey.TOKEN, 'old');
  vlt.storage.set(StorageItemKey.VOLUME_SETTING, 1);
  send.mockResolvedValue(login({ resetCache: true }));
  void LoadingController.startLoading();
  await run();
  // The new token survives while the volume setting is gone, which is only possible when the wipe
  // comes before the storing.
  expect(NetManager.getToken()).toBe('fresh');
  expect(vlt.storage.has(StorageItemKey.VOLUME_SETTING)).toBe(false);
});

// The first case uses code -1, which is what HttpRequest gives when no usable answer came. The
// third shows that a known code takes its text from the language data and not from the server's
// message.
it.each([
  ['a lost connection', refusal(-1, ''), ''],
  ['a refusal that says nothing', refusal(REFUSALS.generalError, ''), ''],
  ['a fault of the server', refusal(REFUSALS.generalError), 'Out of order'],
])('after %s logs in again when the player asks for it', async (_, answer, desc) => {
  // The first login fails and every later one succeeds, so pressing the button is all it takes to
  // finish.
  send.mockResolvedValueOnce(answer).mockResolvedValue(login());
  void LoadingController.startLoading();
  await run();
  expect(LoadingController.checkIsFinished()).toBe(false);
  expect(alert()).toMatchObject({ desc });
  alert()?.onRightBtnClick?.();
  await run();
  expect(LoadingController.checkIsFinished()).toBe(true);
});

describe('a newer release', () => {
  const outdated = refusal(REFUSALS.hotUpdateRequired);
  const press = async () => {
    alert()?.onRightBtnClick?.();
    await run();
  };

  it('is fetched before the app starts again, however often that fails', async () => {
    send.mockResolvedValue(outdated);
    // Asking for the files fails in the first round and fetching them in the second, so two alerts
    // come before the third round succeeds.
    device.findNewFiles.mockRejectedValueOnce(new Error('offline')).mockResolvedValue(['new.js']);
    device.fetchFiles.mockRejectedValueOnce(new Error('offline')).mockImplementation(async (_, tell) => tell(0.456));
    void LoadingController.startLoading();
    await run();
    for (let failed = 0; failed < 2; failed++) {
      expect(alert()).toMatchObject({ desc: 'Try again' });
      // A restart before the files are there would only bring back the old release, so none may
      // happen while a round has failed.
      expect(device.restart).not.toHaveBeenCalled();
      await press();
    }
    // The fetch reports 0.456 after the 0 that opens each round, so this value is the last one
    // recorded.
    expect(progress.at(-1)).toBe(0.456);
    expect(device.restart).toHaveBeenCalledOnce();
  });

  it('that some cache holds back does not send the player round in circles', async () => {
    send.mockResolvedValue(outdated);
    device.findNewFiles.mockResolvedValue(['new.js']);
    // The first start fetches new.js, stores the list and restarts. The second and third find the
    // same list that is already stored, so checkUpdate answers false and the player gets the alert
    // in place of another round.
    for (let start = 0; start < 3; start++) {
      void LoadingController.startLoading();
      await run();
    }
    expect(device.restart).toHaveBeenCalledOnce();
    expect(alert()).toMatchObject({ desc: 'Too old' });
    await press();
    // The player can still ask for a restart, which makes the count 2.
    expect(device.restart).toHaveBeenCalledTimes(2);
  });

  it('comes without a question again, after the host has gone back for a while', async () => {
    device.findNewFiles.mockResolvedValue(['new.js']);
    // Between the two outdated answers lies a login that works. If the stored list outlived it,
    // the third start would take new.js for already fetched and ask the player, and restart would
    // be counted once only.
    for (const answer of [outdated, login(), outdated]) {
      send.mockResolvedValue(answer);
      void LoadingController.startLoading();
      await run();
    }
    expect(device.restart).toHaveBeenCalledTimes(2);
  });

  it('reaches who plays already: he is told, then sees it come', async () => {
    send.mockResolvedValue(login());
    // The real controller is provided here, because the refusal now arrives through a normal
    // request and the loading has to be started from there.
    provide({ LoadingController });
    void LoadingController.startLoading();
    await run();
    send.mockResolvedValue({ ...outdated, restart: true });
    device.findNewFiles.mockResolvedValue(['newer.js']);
    void NetManager.request(ApiMethods.MemberRefresh);
    await run();
    expect(alert()).toMatchObject({ desc: 'Too old' });
    // Someone in the middle of playing is not thrown out: nothing restarts until the alert has
    // been answered.
    expect(device.restart).not.toHaveBeenCalled();
    await press();
    expect(stage.names.at(-1)).toBe('LoadingPage');
    expect(device.restart).toHaveBeenCalledOnce();
  });
});

it('tells the player when something cannot be loaded', async () => {
  vi.spyOn(console, 'error').mockImplementationOnce(() => {});
  // Without any table the loading stops before the login, which is why send must not have been
  // called at the end.
  vlt.res.loadTbl = async () => [];
  void LoadingController.startLoading();
  await run();
  alert()?.onRightBtnClick?.();
  expect(device.restart).toHaveBeenCalledOnce();
  expect(send).not.toHaveBeenCalled();
});

it('waits for the consent, also when it is given at once', async () => {
  send.mockResolvedValue(login());
  // This version does nothing, so the consent is left open and the loading has to stand still
  // before the login.
  const handlePrivacy = vi.fn();
  pretend({ PrivacyController: { handlePrivacy } });
  void LoadingController.startLoading();
  await run();
  expect(send).not.toHaveBeenCalled();
  vlt.event.emit(EventName.MEMBER_PRIVACY_CONFIRMED);
  await run();
  expect(send).toHaveBeenCalled();

  // Forgets the calls but keeps the login as the answer, so the second half starts counting from
  // zero.
  send.mockClear();
  // The event now fires while handlePrivacy is still running. The loading must be listening before
  // it makes that call, or it would miss the consent and wait forever.
  handlePrivacy.mockImplementation(() => vlt.event.emit(EventName.MEMBER_PRIVACY_CONFIRMED));
  void LoadingController.startLoading();
  await run();
  expect(send).toHaveBeenCalled();
});
