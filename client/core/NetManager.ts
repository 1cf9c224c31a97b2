import type { IResponse } from '../../rules/answer';
import { seededRandom } from '../../rules/random';
import { REFUSALS } from '../../rules/refusals';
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
import { type AnswerOf, ApiMethods, type ApiPath, type BodyOf, isQuestion } from './ApiMethods';
import { AppContext, GameEdition } from './AppContext';
import { GamePlatform } from './Device';
import { ErrorCode } from './ErrorCode';
import { BundleIdentifiers } from './GameIdentifier';
import { HttpRequest } from './HttpRequest';
import { type Late, tellLate } from './lateAnswer';
import { getWishes, hurry, isLost, nextAttempt, noteWish } from './outbox';
import { forgetRead, getDeviceName, getPresence, getRead, noteHeard } from './presence';
import { atArrival, readClocks, updateServerUtcTime } from './ServerClock';
import { StorageItemKey } from './StorageItemKey';
import { hosts, TEST_BUNDLE_IDENTIFIER } from './settings';
import { UserContext } from './UserContext';

/** What the player sees of a request: that it runs and that it failed, only that it runs, or nothing. */
type Telling = boolean | 'running';

type Args<Url extends ApiPath> = [
  body: BodyOf<Url>,
  callback?: (answer: IResponse<AnswerOf<Url>>) => void,
  showAlert?: Telling,
  handleResult?: boolean,
];
/** Only what takes nothing is asked without a body. */
type Asked<Url extends ApiPath> = object extends BodyOf<Url> ? Partial<Args<Url>> : Args<Url>;

interface QueuedRequest {
  url: ApiPath;
  body: object;
  callback?: (answer: IResponse) => void;
  showAlert: Telling;
  handleResult: boolean;
  /** Until it is answered nothing can be tapped. */
  isBlocking: boolean;
  /** Of an errand. */
  name?: string;
  resolve(answer: IResponse): void;
}

/** What has to arrive, however long it takes. */
interface Errand<Url extends ApiPath> {
  url: Url;
  body: object;
  /** Where the device knows it again after a restart, or another tab does; else it gets one. */
  name?: string;
  /** Hears of each attempt. */
  callback(answer: IResponse<AnswerOf<Url>>): void;
  /** Of the first attempt: the others go unseen. */
  showAlert?: Telling;
  /** Whether it still has a meaning. */
  isDue(): boolean;
}

interface Message {
  url: ApiPath;
  body: object;
  /** By which the server knows it again. */
  name?: string;
}

/** Milliseconds before each further question after a lost answer. Only then is the player told that the line is down. */
const PAUSES = [500, 1000, 2000, 4000];
/** No further question after so long: where nothing comes through, a single one may take minutes. */
const PATIENCE = 8000;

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
  /** The wishes with which the player was told to try again later. */
  private static readonly lost = new Set<string>();

  /**
   * Never fails: test `isSuccess`. By then the answer has been applied, so the models are up to date.
   * `callback` hears the answer even if it comes when the caller has long been told that there was none; without one, a
   * common popup tells what a late answer has brought.
   */
  static request<Url extends ApiPath>(
    url: Url,
    ...[body, callback, showAlert = true, handleResult = true]: Asked<Url>
  ): Promise<IResponse<AnswerOf<Url>>> {
    const isBlocking = showAlert !== false;
    return NetManager.queue({ url, body: body ?? {}, callback, showAlert, handleResult, isBlocking });
  }

  /** For what is asked many times in a row: the player may go on at once, and his requests line up behind each other. */
  static requestInPassing<Url extends ApiPath>(url: Url, body: BodyOf<Url>): Promise<IResponse<AnswerOf<Url>>> {
    return NetManager.queue({ url, body, showAlert: true, handleResult: true, isBlocking: false });
  }

  /** Sent until it is answered, under one name. */
  static async insist<Url extends ApiPath>({
    name = newName(),
    isDue,
    showAlert = false,
    ...errand
  }: Errand<Url>): Promise<IResponse<AnswerOf<Url>>> {
    const send = (showAlert: Telling) =>
      NetManager.queue({ ...errand, name, showAlert, handleResult: true, isBlocking: showAlert !== false });
    let answer = await send(showAlert);
    while (isLost(answer) && isDue()) {
      await nextAttempt();
      if (isDue()) answer = await send(false);
    }
    return answer;
  }

  /** At the start: what was wished for in vain before the app was closed, or done and not yet read. */
  static resume() {
    for (const [wish, name] of Object.entries(getWishes())) void NetManager.follow(wish, name);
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
    noteHeard(askedAt.counted);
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
      device: getDeviceName(),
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
    const { errorCode = 0, errorMessage = '' } = answer;
    if (!NetManager.needShowErrorMessage(answer)) return '';
    if (errorCode <= 0) return errorMessage;
    const text = i18n.t(`Error.${errorCode}`);
    return ASKS_FOR_HELP.includes(errorCode) ? `${text} ${AppContext.contact}`.trim() : text;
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
      if (handleResult && !isLost(answer)) takeIn(url, answer);
      // The player was shown something that is no longer so: he shall not be shown it again.
      if (handleResult && showAlert === true && isRefused(answer)) {
        takeIn(url, await NetManager.postMessage(questionAfter()));
      }
      guarded(url, () => callback?.(answer));
      if (!isLost(answer)) hurry();
    }
    if (isBlocking) guarded(url, () => WaitingAlert.close());
    resolve(answer ?? { isSuccess: false });
  }

  /**
   * What the player wishes for has a name. When its answer gets lost, the server is asked by it whether it was done, and
   * when he tries again, it still has that name: he pays once, and is told what he got.
   */
  private static async exchange(request: QueuedRequest): Promise<IResponse> {
    const isWish = request.showAlert === true && request.handleResult && !request.name;
    if (!isWish) return NetManager.postMessage(request);
    const wish = wishOf(request);
    const name = getWishes()[wish] ?? newName();
    noteWish(wish, name);
    const answer = await NetManager.postMessage({ ...request, name });
    const known = isLost(answer) ? await NetManager.inquire(request, wish, name) : answer;
    const isSettled = known && !known.restart; // else the server has only looked at who asks
    if (isSettled) {
      noteWish(wish);
      NetManager.lost.delete(wish);
    }
    return known ?? answer;
  }

  /**
   * Gives the answer that got lost, if the request was done all the same. If not, the player sees how things are. Only
   * questions are sent again.
   */
  private static async inquire({ url, body, callback }: QueuedRequest, wish: string, name: string) {
    noteWish(wish, name); // a tab that started meanwhile may have asked before it was done
    const question = questionAfter(name);
    const end = performance.now() + PATIENCE;
    let answer = await NetManager.postMessage<Late>(question);
    for (const pause of NetManager.lost.size === 0 ? PAUSES : []) {
      if (!isLost(answer) || NetManager.isClosed || performance.now() > end) break;
      await TimeUtil.delay(pause);
      answer = await NetManager.postMessage<Late>(question);
    }
    if (answer.data?.isDone) return answer;
    if (!isLost(answer)) takeIn(url, answer);
    else if (!NetManager.lost.has(wish)) void NetManager.follow(wish, name, callback);
    return isQuestion(url) && !isLost(answer) ? NetManager.postMessage({ url, body }) : undefined;
  }

  /** Once the line is back, the player learns what was done all the same. */
  private static follow(wish: string, name: string, tell?: QueuedRequest['callback']) {
    const { lost, requestList } = NetManager;
    lost.add(wish);
    const tellOnce = async (answer: IResponse<Late>) => {
      noteWish(name, name); // he may close the app before he has read it
      await tellLate(answer, tell);
      noteWish(name);
    };
    const hear = (answer: IResponse<Late>) => {
      if (isLost(answer) || answer.restart || !lost.has(wish)) return;
      lost.delete(wish);
      const isTriedAgain = requestList.some((one) => wishOf(one) === wish); // then his page tells
      const isTold = getWishes()[wish] !== name; // in another tab
      if (isTriedAgain || isTold) return;
      noteWish(wish); // who asks for the same now wants it once more
      if (answer.data?.isDone) AwaitTo.wait(tellOnce(answer), true, wish);
    };
    return NetManager.insist({ ...questionAfter(name), callback: hear, isDue: () => lost.has(wish) });
  }
}

/** How things are, and what came of a lost request. */
const questionAfter = (lost?: string) => ({ url: ApiMethods.CampaignRefresh, body: { lost } });

/** In short: the device keeps it, and some bodies hold what opens an account. */
const wishOf = ({ url, body }: QueuedRequest) => `${url} ${seededRandom(JSON.stringify(body))()}`;

/** Their texts send the player to whoever runs the server. */
const ASKS_FOR_HELP: number[] = [REFUSALS.generalError, REFUSALS.invalidToken];

const isRefused = ({ errorCode = 0, restart }: IResponse) => errorCode > 0 && !restart;

function newName() {
  return `${Date.now()}-${Math.random().toString(36).slice(2)}`;
}

const takeIn = (url: ApiPath, answer: IResponse) => guarded(url, () => UserContext.current?.updateWithResponse(answer));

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
