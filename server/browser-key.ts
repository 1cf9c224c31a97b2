/**
 * Safari empties what a page has stored after a week without a visit, and the app on an iPhone's home screen begins
 * without any of it. So each browser keeps the key to its account in a cookie of the server's own as well, with a code
 * that opens the account once, for the home screen. Only `/app/login` and the manifest get to see it.
 */
import type { IncomingHttpHeaders } from 'node:http';
import type { FastifyInstance } from 'fastify';
import type { Edition } from '../content/tables/read';

const YEAR = 31_536_000;

/** Both editions may run on one host, and cookies do not know ports. */
const nameOf = (edition: Edition) => `quillmoor-${edition}`;

export function readBrowserKey({ cookie = '' }: IncomingHttpHeaders, edition: Edition) {
  const start = `${nameOf(edition)}=`;
  const kept = cookie.split('; ').find((one) => one.startsWith(start));
  const [token = '', code = ''] = kept?.slice(start.length).split('.') ?? [];
  return { token, code };
}

interface Answer {
  isSuccess?: boolean;
  data?: { token?: string; code?: string };
}

export function keepBrowserKeys(app: FastifyInstance, edition: Edition) {
  app.addHook('onRoute', (route) => {
    const isFarewell = route.url === '/account/delete';
    if (route.url !== '/app/login' && !isFarewell) return;
    route.preSerialization = async ({ headers }, reply, payload) => {
      const { isSuccess, data: { token, code = '' } = {} }: Answer = Object(payload);
      if (!isSuccess) return payload;
      const isSafe = headers.origin?.startsWith('https:'); // a proxy may hide it, the page's own address does not
      const kept = isFarewell ? '; Max-Age=0' : `${token}.${code}; Max-Age=${YEAR}`;
      const limits = `Path=/app; HttpOnly; SameSite=Strict${isSafe ? '; Secure' : ''}`;
      reply.header('Set-Cookie', `${nameOf(edition)}=${kept}; ${limits}`);
      return payload;
    };
  });
}
