import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import type { IResponse } from '../../rules/answer';
import { REFUSALS, type Reason } from '../../rules/refusals';
import { i18n } from '../framework/LanguageData';
import { vlt } from '../framework/vlt';
import { type TestStage, useTestPages } from '../testing/pages';
import { TimeUtil } from '../toolkit/TimeUtil';
import type { CommonAlertArgs } from './Alerts';
import { ApiMethods } from './ApiMethods';
import { AppContext } from './AppContext';
import { headless } from './Device';
import { NetManager } from './NetManager';
import { getWishes } from './outbox';
import { PageID } from './PageID';
import { noteRead } from './presence';
import { getUtcNowTime, updateServerUtcTime } from './ServerClock';
import { StorageItemKey } from './StorageItemKey';
import { UserContext } from './UserContext';

type Post = { url: string; body: unknown; headers: IncomingMessage['headers'] };
const posts: Post[] = [];
/** The server's answer: a record, a text, or nothing when it hangs up. */
let answer: (post: Post) => object | string | undefined;

const server = createServer(async (request, response) => {
  let text = '';
  for await (const part of request) text += part;
  const post = { url: request.url ?? '', body: JSON.parse(text), headers: request.headers };
  posts.push(post);
  const result = answer(post);
  if (result === undefined) response.destroy();
  else if (typeof result === 'string') response.end(result);
  else response.writeHead(500).end(JSON.stringify(result));
});

const restart = vi.fn();
const updateWithResponse = vi.fn((_: IResponse) => {});
let stage: TestStage;

beforeAll(async () => {
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  const { port } = server.address() as AddressInfo;
  i18n.load = async () => ({
    [`Error.${REFUSALS.generalError}`]: `Error ${REFUSALS.generalError}`,
    [`Error.${REFUSALS.notEnoughCurrency}`]: 'Too little',
    'Network.generic_error': 'No connection',
    'Network.doneAfterAll': 'It worked',
    'ErrorPopup.campaignException': 'Campaign lost',
  });
  const env = {
    version: '1.4.1',
    isDev: true,
    isChinaServer: false,
    edition: 2,
    testDeviceId: 'd',
    contact: 'anna@example.org',
  };
  await AppContext.init({ ...env, appLocalhost: `http://127.0.0.1:${port}` }, { ...headless, restart });
});
afterAll(() => {
  server.close();
});

beforeEach(async () => {
  vi.spyOn(console, 'debug');
  vi.spyOn(TimeUtil, 'delay').mockResolvedValue();
  const { WaitingAlert, CommonAlert, TinyTipsPage, ClaimRewardViewLite } = PageID;
  stage = await useTestPages(WaitingAlert, CommonAlert, TinyTipsPage, ClaimRewardViewLite);
  posts.length = 0;
  restart.mockClear();
  updateWithResponse.mockReset();
  UserContext.current = { updateWithResponse } as unknown as UserContext;
  answer = () => ({ isSuccess: true });
});

const alert = () => vlt.ui.getParam(PageID.CommonAlert)?.args as CommonAlertArgs | undefined;
const tip = () => vlt.ui.getParam(PageID.TinyTipsPage)?.args;
/** The player has read it. */
async function putAway(id: PageID) {
  vlt.ui.close(id);
  await new Promise(setImmediate);
}

describe('the queue', () => {
  it('posts one after another, each once the one before was taken in', async () => {
    const log: string[] = [];
    answer = ({ url }) => {
      log.push(`post ${url}`);
      return { isSuccess: true, data: { url } };
    };
    updateWithResponse.mockImplementation(({ data }) => log.push(`apply ${Reflect.get(data ?? {}, 'url')}`));
    const all = [ApiMethods.PassGet, ApiMethods.BookUnlockWonder, ApiMethods.MemberRefresh].map((url) =>
      NetManager.request(url, { url }, () => log.push(`callback ${url}`)),
    );
    expect(stage.names).toEqual(['WaitingAlert']);
    expect(NetManager.existRequest()).toBe(true);
    await Promise.all(all);
    expect(log).toEqual(
      ['/pass/get', '/book/unlockWonder', '/member/refresh'].flatMap((url) => [
        `post ${url}`,
        `apply ${url}`,
        `callback ${url}`,
      ]),
    );
    expect(stage.names).toEqual([]);
    expect(NetManager.existRequest()).toBe(false);
  });

  it('goes on after a listener or a callback has failed', async () => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    updateWithResponse.mockImplementation(() => {
      throw new Error('broken model');
    });
    const failing = NetManager.request(ApiMethods.PassGet, {}, () => {
      throw new Error('broken callback');
    });
    const next = NetManager.request(ApiMethods.MemberRefresh);
    expect(await failing).toEqual({ isSuccess: true });
    expect(await next).toEqual({ isSuccess: true });
    expect(stage.names).toEqual([]);
  });

  it('names the client in its headers, and logs nothing that opens the account', async () => {
    vlt.storage.set(StorageItemKey.TOKEN, 'secret');
    answer = () => ({ isSuccess: true, data: { token: 'secret' } });
    await NetManager.request(ApiMethods.PassGet);
    await NetManager.postMessage({ url: ApiMethods.AppLogin, body: { deviceId: 'secret' } });
    expect(posts[0]).toMatchObject({
      body: {},
      headers: {
        'content-type': 'application/json;charset=UTF-8',
        client: 'test',
        apptype: 'focus',
        version: '1.4.1',
        rawversion: '1.4.1',
        language: 'en',
        paymentchannel: 'appStore',
        token: 'secret',
      },
    });
    const lines = JSON.stringify(vi.mocked(console.debug).mock.calls);
    expect(lines).toContain('/pass/get');
    expect(lines).not.toContain('secret');
  });
});

it('tells of what the player has read until an answer has come', async () => {
  noteRead(7);
  const heard: unknown[] = [];
  for (const isHeard of [false, true, true]) {
    answer = ({ headers }) => {
      heard.push(headers.read);
      return isHeard ? { isSuccess: true } : undefined;
    };
    await NetManager.request(ApiMethods.PassGet, {}, undefined, false);
  }
  expect(heard).toEqual(['7', '7', '']);
});

describe('an error', () => {
  it('of the server shows its text, sets the clock and is applied', async () => {
    const timeUTC = '2031-05-05T00:00:00.000Z';
    answer = () => ({ isSuccess: false, errorCode: REFUSALS.notEnoughCurrency, errorMessage: 'x', timeUTC });
    const result = await NetManager.request(ApiMethods.PassGet);
    expect(tip()).toMatchObject({ text: 'Too little' });
    expect(Math.abs(getUtcNowTime() - Date.parse(timeUTC))).toBeLessThan(1000);
    expect(updateWithResponse).toHaveBeenCalledWith(result);
    expect(NetManager.getErrorMessage({ isSuccess: false, errorCode: REFUSALS.generalError })).toBe(
      `Error ${REFUSALS.generalError} anna@example.org`,
    );
  });

  it('that costs an answer leaves the clock as the server has set it', async () => {
    const timeUTC = '2031-05-05T00:00:00.000Z';
    updateServerUtcTime(timeUTC);
    answer = () => undefined;
    updateServerUtcTime((await NetManager.request(ApiMethods.CampaignRefresh, {}, undefined, false)).timeUTC);
    expect(Math.abs(getUtcNowTime() - Date.parse(timeUTC))).toBeLessThan(1000);
  });

  it('that costs an answer is made good before the caller goes on: it may have been done all the same', async () => {
    answer = ({ url }) => (url === ApiMethods.CardPackDrawOnce ? undefined : { isSuccess: true, data: { url } });
    const { errorCode } = await NetManager.request(ApiMethods.CardPackDrawOnce, { id: '1' });
    expect([errorCode, posts.at(-1)?.url]).toEqual([-1, ApiMethods.CampaignRefresh]);
    expect(updateWithResponse).toHaveBeenLastCalledWith({ isSuccess: true, data: { url: ApiMethods.CampaignRefresh } });
  });

  it('leaves the server in no doubt what is known here: each request names the last answer that came', async () => {
    const marks: unknown[] = [];
    for (const mark of ['first', undefined, 'third', 'fourth']) {
      answer = ({ headers }) => {
        marks.push(headers.mark, headers.campaign);
        return mark && { isSuccess: true, mark, data: { campaign: { _id: `land of the ${mark}` } } };
      };
      await NetManager.request(ApiMethods.PassGet, {}, undefined, false);
    }
    expect(marks.slice(2)).toEqual([
      ...['first', 'land of the first'],
      ...['first', 'land of the first'],
      ...['third', 'land of the third'],
    ]);
  });

  it('that costs only a few answers is none: the server tells what came of the request', async () => {
    const done = { isSuccess: true, data: { isDone: true, rewards: ['a card'] } };
    answer = () => (posts.length > 3 ? done : undefined);
    expect(await NetManager.request(ApiMethods.CardPackDrawOnce, { id: '1' })).toEqual(done);
    const question = [ApiMethods.CampaignRefresh, { lost: posts[0]?.headers.request }];
    expect(posts.slice(1).map(({ url, body }) => [url, body])).toEqual([question, question, question]);
    expect(updateWithResponse.mock.calls).toEqual([[done]]);
    expect(stage.names).toEqual([]);
  });

  it('that costs the answer to a question has it asked once more', async () => {
    answer = () => (posts.length > 1 ? { isSuccess: true } : undefined);
    expect(await NetManager.request(ApiMethods.PassGet)).toEqual({ isSuccess: true });
    expect(posts.map(({ url }) => url)).toEqual([ApiMethods.PassGet, ApiMethods.CampaignRefresh, ApiMethods.PassGet]);
    expect(stage.names).toEqual([]);
  });

  it('that lasts has the app ask until the line is back, and show once what was done all the same', async () => {
    const rewards = [{ type: '2', id: '100003', value: 1 }];
    const ask = () => NetManager.request(ApiMethods.CardChestClaim, { id: 'late' });
    answer = () => undefined;
    await ask();
    await vi.waitFor(() => expect(NetManager.existRequest()).toBe(false));
    const name = posts[0]?.headers.request;
    answer = ({ body }) => ({
      isSuccess: true,
      data: Reflect.get(Object(body), 'lost') === name ? { isDone: true, rewards } : {},
    });
    vi.spyOn(vlt.timer, 'now').mockReturnValueOnce(performance.now() + 60_000);
    vlt.timer.update();
    await vi.waitFor(() => expect(vlt.ui.getParam(PageID.ClaimRewardViewLite)?.args).toEqual({ rewards }));
    expect(Object.values(getWishes())).toContain(name); // he may close the app before he has read it
    await putAway(PageID.ClaimRewardViewLite);
    posts.length = 0;
    await ask();
    expect(posts.map(({ url }) => url)).toEqual([ApiMethods.CardChestClaim]);
    expect(posts[0]?.headers.request).not.toBe(name);
  });

  it('that lasts has the page itself show what came of it, if it wants to hear', async () => {
    const heard = vi.fn();
    answer = () => undefined;
    await NetManager.request(ApiMethods.CampaignTradeCompleteExplore, { scoutId: '101' }, heard);
    const done = { isSuccess: true, data: { isDone: true, exploreResult: { settlementId: '10101' }, rewards: ['x'] } };
    answer = () => done;
    await NetManager.request(ApiMethods.PassGet, {}, undefined, false);
    expect(heard.mock.calls).toEqual([[expect.objectContaining({ errorCode: -1 })], [done]]);
    expect(stage.names).not.toContain('ClaimRewardViewLite');
  });

  it('that is a refusal of what the player wished shows him how things are', async () => {
    const now = { isSuccess: true, data: { member: {} } };
    answer = ({ url }) =>
      url === ApiMethods.CampaignRefresh
        ? now
        : { isSuccess: false, errorCode: REFUSALS.notEnoughCurrency, errorMessage: 'x' };
    await NetManager.request(ApiMethods.CardPackDrawOnce, { id: '1' }, undefined, false);
    expect(posts).toHaveLength(1);
    expect(await NetManager.request(ApiMethods.CardPackDrawOnce, { id: '1' })).toMatchObject({ isSuccess: false });
    expect(posts).toHaveLength(3);
    expect(updateWithResponse.mock.lastCall).toEqual([now]);
  });

  /** Gives the name under which it was asked for. */
  const draw = async (id: string) => {
    posts.length = 0;
    await NetManager.request(ApiMethods.CardPackDrawOnce, { id });
    return posts.find(({ url }) => url === ApiMethods.CardPackDrawOnce)?.headers.request;
  };

  it('leaves a request its name until the server has answered it', async () => {
    answer = () => undefined;
    const [one, other] = [await draw('1'), await draw('2')];
    expect(one).not.toBe(other);
    expect([await draw('1'), await draw('2')]).toEqual([one, other]);
    answer = () => ({ isSuccess: false, errorCode: REFUSALS.hotUpdateRequired, errorMessage: 'x', restart: true });
    await draw('1'); // the server has only looked at who asks
    answer = () => ({ isSuccess: true });
    expect(await draw('1')).toBe(one);
    expect(await draw('1')).not.toBe(one);
  });

  it('leaves a wish its name that is tried again while the app still asks after it at its start', async () => {
    answer = () => undefined;
    await draw('start');
    answer = () => (posts.length > 1 ? undefined : { isSuccess: true, data: {} });
    NetManager.resume();
    const name = await draw('start');
    expect(await draw('start')).toBe(name);
  });

  it('leaves a wish its name though another tab has asked after it too early', async () => {
    answer = ({ url }) => void (url === ApiMethods.CardPackDrawOnce && vlt.storage.remove(StorageItemKey.WISHES));
    const name = await draw('tabs');
    expect(await draw('tabs')).toBe(name);
  });

  it('lets a wish be a new one once the player has been told that it was done', async () => {
    const start = async () => {
      posts.length = 0;
      await NetManager.request(ApiMethods.FocusSoloStart, { duration: 300 });
      return posts[0]?.headers.request;
    };
    answer = () => undefined;
    const lost = await start();
    answer = ({ body }) => ({ isSuccess: true, data: { isDone: Reflect.get(Object(body), 'lost') === lost } });
    await NetManager.request(ApiMethods.PassGet, {}, undefined, false);
    expect(alert()).not.toMatchObject({ desc: 'It worked' }); // what stands there may wait for his answer
    await putAway(PageID.CommonAlert);
    expect(alert()).toMatchObject({ desc: 'It worked' });
    await putAway(PageID.CommonAlert);
    expect(await start()).not.toBe(lost);
  });

  it('leaves it to the page to tell what came of a wish that is tried again while the server is asked', async () => {
    const draw = () => NetManager.request(ApiMethods.CardPackDrawOnce, { id: 'hurried' });
    answer = () => undefined;
    await draw();
    const name = posts[0]?.headers.request;
    const done = { isSuccess: true, data: { isDone: true, rewards: [{ type: '2', id: '100003', value: 1 }] } };
    let again: Promise<IResponse> | undefined;
    answer = ({ body }) => {
      if (Reflect.get(Object(body), 'lost') === name) again ??= draw();
      return done;
    };
    await NetManager.request(ApiMethods.PassGet);
    expect(await again).toEqual(done);
    expect(posts.at(-1)).toMatchObject({ url: ApiMethods.CardPackDrawOnce, headers: { request: name } });
    expect(stage.names).not.toContain('ClaimRewardViewLite');
  });

  it.each([
    ['a lost connection', undefined],
    ['an answer that is no record', '<html>'],
  ])('%s alerts those who wait for it, and leaves the clock alone', async (_, broken) => {
    answer = () => broken;
    const before = getUtcNowTime();
    const silent = await NetManager.request(ApiMethods.PassGet, {}, undefined, false);
    expect(silent).toMatchObject({ isSuccess: false, errorCode: -1 });
    expect(alert()).toBeUndefined();
    await NetManager.request(ApiMethods.PassGet);
    expect(tip()).toBeUndefined(); // the status says "OK"
    expect(alert()).toMatchObject({ desc: 'No connection', oneBtn: true });
    alert()?.onRightBtnClick?.();
    expect(vlt.ui.isPageOpen(PageID.CommonAlert)).toBe(false);
    expect(Math.abs(getUtcNowTime() - before)).toBeLessThan(10_000);
  });

  it('with a restart shows its text and restarts; a deleted account is forgotten first', async () => {
    vlt.storage.set(StorageItemKey.TOKEN, 'old');
    vlt.storage.set(StorageItemKey.CURRENT_DEVICE_ID, 'device');
    answer = () => ({ isSuccess: false, errorCode: REFUSALS.accountDeleted, errorMessage: 'x', restart: true });
    await NetManager.request(ApiMethods.PassGet);
    expect(alert()).toMatchObject({ desc: `Error ${REFUSALS.accountDeleted}` });
    expect(restart).not.toHaveBeenCalled();
    alert()?.onRightBtnClick?.();
    expect(restart).toHaveBeenCalledOnce();
    expect(NetManager.getToken()).toBe('');
    expect(vlt.storage.get(StorageItemKey.CURRENT_DEVICE_ID)).toBe('device');
  });

  it('keeps its alert, wipes the local data or is silent, as its reason asks for', async () => {
    const fail = (reason: Reason) => {
      answer = () => ({ isSuccess: false, errorCode: REFUSALS[reason], errorMessage: 'x' });
      return NetManager.request(ApiMethods.PassGet);
    };
    await fail('noNewFocusTime');
    expect(stage.names).toEqual([]);
    await fail('mustUpgrade');
    alert()?.onRightBtnClick?.();
    expect(vlt.ui.isPageOpen(PageID.CommonAlert)).toBe(true);
    vlt.storage.set(StorageItemKey.TOKEN, 'old');
    await fail('campaignLost');
    expect(alert()).toMatchObject({ desc: 'Campaign lost' });
    expect(NetManager.getToken()).toBe('');
  });
});
