import type { IResponse } from '../../rules/answer';
import { Logger, LogTag } from '../framework/Logger';
import { AppContext } from './AppContext';

const TIME_OUT = 600_000;

/** One exchange with a server. Always ends in an answer. */
export const HttpRequest = {
  async send(method: string, url: string, headers?: Record<string, string>, body?: object): Promise<IResponse> {
    trace(`${method} ${url}`, { headers, body });
    let status = '';
    try {
      const answer = await fetch(url, {
        method,
        headers: headers && { ...headers, 'Content-Type': 'application/json;charset=UTF-8' },
        body: JSON.stringify(body),
        credentials: AppContext.isDeviceGiven ? 'omit' : 'same-origin', // the browser may know another player
        signal: AbortSignal.timeout(TIME_OUT),
      });
      status = answer.ok ? '' : answer.statusText; // "OK" is no word for a failure
      const parsed: unknown = JSON.parse(await answer.text());
      if (!isAnswer(parsed)) throw new Error('not a record');
      if (parsed.data) trace(`${url} answers`, parsed);
      return parsed;
    } catch (error) {
      Logger.w(`${url} gave no answer`, error);
      return HttpRequest.getDefaultFailResult(status);
    }
  },

  getDefaultFailResult: (errorMessage: string): IResponse => ({
    isSuccess: false,
    errorCode: -1,
    errorMessage,
  }),
};

const isAnswer = (value: unknown): value is IResponse =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** They open the account, or are worth money: they stand in no log. */
const SECRETS = new Set(['token', 'deviceId', 'code', 'accountId', 'receipt']);

function trace(what: string, value: object) {
  if (!Logger.isOn(LogTag.Api)) return;
  Logger.d(`${what} ${JSON.stringify(value, (key, one) => (SECRETS.has(key) ? undefined : one))}`, LogTag.Api);
}
