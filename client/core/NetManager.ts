import type { IResponse } from '../../rules/answer';
import type { IConsumable } from '../../rules/campaign';
import { AwaitTo } from '../framework/AwaitTo';
import { i18n } from '../framework/LanguageData';
import { Logger } from '../framework/Logger';
import { vlt } from '../framework/vlt';
import { WaitingAlert } from '../framework/WaitingAlert';
import { NotificationIdentifies } from '../toolkit/NotificationDefines';
import { getPayChannel } from '../toolkit/PayChannel';
import { TimeUtil } from '../toolkit/TimeUtil';
import { VeltariSDK } from '../toolkit/VeltariSDK';
import { handleCampaignException, showErrorAlert, showTips } from './Alerts';
import { ApiMethods, type ApiPath } from './ApiMethods';
import { AppContext, GameEdition } from './AppContext';
import { GamePlatform } from './Device';
import { ErrorCode } from './ErrorCode';
import { BundleIdentifiers } from './GameIdentifier';
import { HttpRequest } from './HttpRequest';
import { UN_CLOSEABLE_PAGE } from './PageConfigData';
import { PageID } from './PageID';
import type { PageArgs } from './PageRegistry';
import { forgetRead, getPresence, getRead } from './presence';
import { atArrival, readClocks, updateServerUtcTime } from './ServerClock';
import { StorageItemKey } from './StorageItemKey';
import { hosts, TEST_BUNDLE_IDENTIFIER } from './settings';
import { UserContext } from './UserContext';

/** What the player sees of a request: that it runs and that it failed, only that it runs, or nothing. */
type Telling = boolean | 'running';

interface QueuedRequest {
  url: ApiPath;
  body: object;
  callback?: (answer: IResponse) => void;
  showAlert: Telling;
  handleResult: boolean;
  /** Until it is answered nothing can be tapped. */
  isBlocking: boolean;
  resolve(answer: IResponse): void;
}

/** The answer to a request got lost: it may have been done or not. */
interface Lost extends Pick<QueuedRequest, 'url' | 'body'> {
  /** By which the server knows it. */
  name: string;
  /** Nobody has asked the server yet, and nobody else will. */
  isOpen: boolean;
}

/** What the server says of it. */
interface Late {
  isDone?: boolean;
  rewards?: readonly IConsumable[];
  exploreResult?: PageArgs<PageID.ScoutResultView>;
}

interface Message {
  url: ApiPath;
  body: object;
  /** By which the server knows it again. */
  name?: string;
}

const CLIENTS: Readonly<Record<GamePlatform, string>> = {
  [GamePlatform.ANDROID]: 'android',
  [GamePlatform.IOS]: 'ios',
  [GamePlatform.WECHAT]: 'others',
  [GamePlatform.Test]: 'test',
};
const APP_TYPES: Readonly<Record<GameEdition, string>> = {
  [GameEdition.PURE]: 'game',
  [GameEdition.FOCUS]: 'focus',
  [GameEdition.STEP]: 'step',
};

/** The one road to the game server: requests are posted one at a time, in the order in which they are made. */
export class NetManager {
  private static readonly requestList: QueuedRequest[] = [];
  private static handlingRequest = false;
  private static isClosed = false;
  /** Of the last answer that came, whatever got lost since: by it the server knows what is known here. */
  private static mark = '';
  /** Where the player is, as far as is known here. Servers that share their work keep a team together by it. */
  private static campaign = '';
  /** By what was asked for. */
  private static readonly lost = new Map<string, Lost>();

  /**
   * Never fails: test `isSuccess`. By then the answer has been applied, so the models are up to date.
   * `Result` names what this path answers besides the common fields.
   */
  static request<Result extends object = object>(
    url: ApiPath,
    body: object = {},
    callback?: (answer: IResponse<Result>) => void,
    showAlert: Telling = true,
    handleResult = true,
  ): Promise<IResponse<Result>> {
    return NetManager.queue({ url, body, callback, showAlert, handleResult, isBlocking: showAlert !== false });
  }

  /** For what is asked many times in a row: the player may go on at once, and his requests line up behind each other. */
  static requestInPassing<Result extends object = object>(url: ApiPath, body: object): Promise<IResponse<Result>> {
    return NetManager.queue({ url, body, showAlert: true, handleResult: true, isBlocking: false });
  }

  private static queue<Result extends object>(
    request: Omit<QueuedRequest, 'resolve' | 'callback'> & { callback?: (answer: IResponse<Result>) => void },
  ): Promise<IResponse<Result>> {
    return new Promise((resolve) => {
      NetManager.requestList.push({ ...request, resolve });
      if (request.isBlocking) WaitingAlert.open();
      AwaitTo.wait(NetManager.handleNetRequest(), true, request.url);
    });
  }

  /** Until the restart every request fails unsent, those that wait included. */
  static close() {
    NetManager.isClosed = true;
  }

  /** Whether a request runs or waits. */
  static existRequest(): boolean {
    return NetManager.handlingRequest || NetManager.requestList.length > 0;
  }

  /** Posts at once, past the queue, and leaves the answer to the caller. */
  static async postMessage<Result extends object = object>({ url, body, name }: Message): Promise<IResponse<Result>> {
    const read = getRead();
    const headers = { ...NetManager.getHeaders(), read: read.join(), ...(name && { request: name }) };
    const askedAt = readClocks();
    const answer: IResponse<Result> = await HttpRequest.send('POST', NetManager.getHost() + url, headers, body);
    answer.timeUTC = atArrival(answer.timeUTC, askedAt.device);
    const wasTimeWrong = !isLost(answer) && updateServerUtcTime(answer.timeUTC, askedAt);
    if (!answer.isSuccess) return answer;
    forgetRead(read);
    NetManager.mark = (!wasTimeWrong && answer.mark) || ''; // what was earned ahead of time, the server has to put right
    NetManager.campaign = answer.data?.campaign?._id ?? NetManager.campaign;
    return answer;
  }

  static getHost(): string {
    const { isDev, isChinaServer, localhost, IS_FOCUS_EDITION } = AppContext;
    if (isDev && localhost) return localhost;
    const region = isChinaServer ? '_CHINA' : '';
    return hosts[`APP_HOST_${isDev ? 'DEV' : 'LIVE'}${region}${IS_FOCUS_EDITION ? '_FOCUS' : ''}`];
  }

  static getHeaders(): Record<string, string> {
    return {
      client: CLIENTS[AppContext.platform],
      apptype: APP_TYPES[AppContext.edition],
      version: AppContext.version,
      rawversion: AppContext.getRawVersion(),
      timeutc: TimeUtil.getTimeUTCString(),
      timeoffset: String(new Date().getTimezoneOffset()), // it changes twice a year, and on journeys
      language: AppContext.language,
      bundleidentifier: NetManager.getBundleIdentifier(),
      paymentchannel: getPayChannel(),
      token: NetManager.getToken(),
      mark: NetManager.mark,
      campaign: NetManager.campaign,
      here: String(getPresence()),
    };
  }

  static getBundleIdentifier(): string {
    if (AppContext.IS_TEST_PLATFORM) return TEST_BUNDLE_IDENTIFIER;
    const pair = BundleIdentifiers[AppContext.edition]?.[AppContext.platform];
    return pair?.[AppContext.isChinaServer ? 1 : 0] ?? 'others';
  }

  static getToken(): string {
    return vlt.storage.get(StorageItemKey.TOKEN, '');
  }
  static saveToken(token: string) {
    vlt.storage.hold(StorageItemKey.TOKEN, token);
  }

  /** The sync with the companion app tells by itself that it found nothing. */
  static needShowErrorMessage({ errorCode }: IResponse): boolean {
    return String(errorCode) !== ErrorCode.VELTARI_SYNC_NO_NEW_DURATION;
  }
  static getErrorMessage(answer: IResponse): string {
    if (!NetManager.needShowErrorMessage(answer)) return '';
    return (answer.errorCode ?? 0) > 0 ? i18n.t(`Error.${answer.errorCode}`) : (answer.errorMessage ?? '');
  }

  static dealRequestError(answer: IResponse, showAlert = true) {
    if (!answer.errorCode) return;
    const desc = NetManager.getErrorMessage(answer);
    const errorCode = String(answer.errorCode);
    if (answer.restart) return showErrorAlert({ errorCode, desc, restart: true });
    if (errorCode === ErrorCode.MUST_UPGRADE) return mustUpgrade(desc);
    if (errorCode === ErrorCode.CAMPAIGN_NOT_EXIST) return handleCampaignException();
    if (desc) showTips(desc);
    if (answer.errorCode < 0 && showAlert) showErrorAlert();
  }

  private static async handleNetRequest(): Promise<void> {
    if (NetManager.handlingRequest) return;
    const request = NetManager.requestList.shift();
    if (!request) return;
    NetManager.handlingRequest = true;
    await NetManager.processRequest(request);
    NetManager.handlingRequest = false;
    return NetManager.handleNetRequest();
  }

  private static async processRequest(request: QueuedRequest) {
    const { url, callback, showAlert, handleResult, isBlocking, resolve } = request;
    const [error, answer] = NetManager.isClosed ? [] : await AwaitTo.default(NetManager.exchange(request));
    if (error) Logger.e(`${url} was not sent`, error);
    if (answer) {
      guarded(url, () => NetManager.dealRequestError(answer, showAlert === true));
      if (handleResult && !isLost(answer)) guarded(url, () => UserContext.current?.updateWithResponse(answer));
      // The player was shown something that is no longer so: he shall not be shown it again.
      if (handleResult && showAlert === true && isRefused(answer)) await NetManager.askAfter();
      guarded(url, () => callback?.(answer));
      if (!isLost(answer)) await NetManager.makeGood();
    }
    if (isBlocking) guarded(url, () => WaitingAlert.close());
    resolve(answer ?? { isSuccess: false });
  }

  /**
   * What the player asks for has a name. When its answer gets lost and he tries again, the server knows by the name
   * whether it was done the first time: he pays once, and is told what he got.
   */
  private static async exchange({ url, body, showAlert, handleResult }: QueuedRequest): Promise<IResponse> {
    const deed = `${url} ${JSON.stringify(body)}`;
    const lost =
      NetManager.lost.get(deed) ?? (showAlert ? { url, body, name: newName(), isOpen: handleResult } : undefined);
    const answer = await NetManager.postMessage({ url, body, name: lost?.name });
    if (!isLost(answer)) {
      NetManager.lost.delete(deed);
      return answer;
    }
    if (!lost) return answer;
    NetManager.lost.set(deed, lost);
    const late = showAlert && handleResult ? await NetManager.askAfter(lost) : undefined;
    if (late) NetManager.lost.delete(deed);
    return late ?? answer;
  }

  /** The answer that got lost, if the request was done all the same. If not, the player at least sees how things are. */
  private static async askAfter(lost?: Lost): Promise<IResponse<Late> | undefined> {
    const answer = await NetManager.postMessage<Late>({ url: ApiMethods.CampaignRefresh, body: { lost: lost?.name } });
    if (isLost(answer)) return undefined;
    if (lost) lost.isOpen = false;
    if (answer.data?.isDone) return answer;
    guarded(ApiMethods.CampaignRefresh, () => UserContext.current?.updateWithResponse(answer));
    return undefined;
  }

  /**
   * The line is back. Whoever was told that it was down now sees what was done all the same, and what it brought: from
   * here on the same wish is a new one.
   */
  private static async makeGood() {
    for (const [deed, lost] of NetManager.lost) {
      if (!lost.isOpen) continue;
      const late = await NetManager.askAfter(lost);
      if (lost.isOpen) return; // it is down again
      if (!late) continue; // a second try goes under the old name: the first may still be on its way
      NetManager.lost.delete(deed);
      guarded(ApiMethods.CampaignRefresh, () => showLate(late, lost));
    }
  }
}

function showLate(late: IResponse<Late>, { url, body }: Lost) {
  UserContext.current?.updateWithResponse(late);
  vlt.ui.drawAgain(NEVER_DRAWN_AGAIN);
  const { rewards, exploreResult } = late.data ?? {};
  const drawOnce = url === ApiMethods.CardPackDrawOnce;
  if (exploreResult) vlt.ui.open(PageID.ScoutResultView, exploreResult);
  else if (rewards && (drawOnce || url === ApiMethods.CardPackDrawSeries)) {
    vlt.ui.open(PageID.CardPackResultView, { cardPackId: String(Reflect.get(body, 'id')), result: rewards, drawOnce });
  } else if (rewards) vlt.ui.open(PageID.ClaimRewardViewLite, { rewards });
}

/** The scenes follow what happens by themselves, and an alert's words stay. */
const NEVER_DRAWN_AGAIN = new Set([
  ...UN_CLOSEABLE_PAGE,
  PageID.CampaignPage,
  PageID.FocusPage,
  PageID.StickerTipPage,
  PageID.CommonAlert,
]);

const isLost = ({ errorCode = 0 }: IResponse) => errorCode < 0;
const isRefused = ({ errorCode = 0, restart }: IResponse) => errorCode > 0 && !restart;

function newName() {
  return `${Date.now()}-${Math.random().toString(36).slice(2)}`;
}

/** The queue goes on whatever an answer causes. */
function guarded(url: ApiPath, run: () => void) {
  try {
    run();
  } catch (error) {
    Logger.e(`the answer to ${url} was not taken in whole`, error);
  }
}

/** No focus session can go on: its shield and its notices must not stay behind. */
function mustUpgrade(desc: string) {
  VeltariSDK.iosStopWhiteListControl();
  VeltariSDK.clearNotifyMsgById(NotificationIdentifies.FOCUS_START_TIPS_ID);
  VeltariSDK.clearNotifyMsgById(NotificationIdentifies.FOCUS_START_TIMING_TIPS_ID);
  showErrorAlert({ errorCode: ErrorCode.MUST_UPGRADE, desc });
}
