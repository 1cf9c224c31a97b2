/**
 * A focus session goes on when the page is opened anew without a network: while there is one, the page keeps its own files
 * and how the player stands. Its worker, `notices.js`, gives them out when the server can't be reached.
 */
import { ApiMethods } from '../core/ApiMethods';
import { EventName } from '../core/EventName';
import { GameContext } from '../core/GameContext';
import { HttpRequest } from '../core/HttpRequest';
import { NetManager } from '../core/NetManager';
import { Logger } from '../framework/Logger';
import { vlt } from '../framework/vlt';

const CACHE = 'session';
/** Milliseconds in which a session has loaded what is heard during it. */
const LAST_FILES = 10_000;
const START_FILES = /\/(code\/|assets\/|EnvConfig\.json$)/;

const getSession = () => GameContext.getMember()?.currentActivity;

export function keepSessions() {
  if (!('caches' in globalThis && navigator.serviceWorker)) return; // not over plain http
  const change = async () => {
    const cache = await caches.open(CACHE);
    if (getSession()) await keep(cache);
    if (!getSession()) await cache.delete(ApiMethods.AppLogin);
  };
  const listen = () => void change().catch((error) => Logger.w('the session was not kept', error));
  vlt.event.on(EventName.MEMBER_LOGIN_SUCCESS, listen, keepSessions);
  vlt.event.on(EventName.ResDataRefreshCurrentActivity, listen, keepSessions);
}

async function keep(cache: Cache) {
  const headers = { ...NetManager.getHeaders(), mark: '' }; // whoever knows nothing is told everything
  const answer = await HttpRequest.send('POST', NetManager.getHost() + ApiMethods.MemberRefresh, headers, {});
  if (!answer.isSuccess || !getSession()) return; // it may have ended meanwhile
  const data = { ...answer.data, config: GameContext.serverConfig };
  await cache.put(ApiMethods.AppLogin, new Response(JSON.stringify({ ...answer, mark: '', data, keptAt: Date.now() })));
  await navigator.serviceWorker.register('notices.js');
  await keepFiles(cache);
  await new Promise((done) => setTimeout(done, LAST_FILES));
  await keepFiles(cache);
}

/** The page itself comes last: without the others it would not start. */
async function keepFiles(cache: Cache) {
  const loaded = performance.getEntriesByType('resource').map(({ name }) => name);
  const files = new Set([...loaded.filter((name) => START_FILES.test(name)), location.origin + location.pathname]);
  const kept = new Set((await cache.keys()).map(({ url }) => url));
  const isOfThisRelease = Array.from(document.scripts).every(({ src }) => !src || kept.has(src));
  for (const file of files) {
    if (isOfThisRelease && kept.has(file)) continue;
    await cache.add(new Request(file, { cache: 'force-cache' })); // as this start has loaded them
  }
  if (isOfThisRelease) return;
  for (const old of kept) if (!files.has(old) && !old.endsWith(ApiMethods.AppLogin)) await cache.delete(old);
}
