/** Whom the server lets in, and what browsers may do with what they get. */
import { createHash } from 'node:crypto';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { version } from '../package.json';
import { fail } from './refusal';

/**
 * What the app needs: its own files, and code, pictures and sounds that it makes itself. A script that stands in the page
 * may run if it is the very one that was built.
 */
export function contentPolicy(page = '') {
  const scripts = Array.from(page.matchAll(/<script>(.*?)<\/script>/gs), ([, script = '']) => script);
  const marks = scripts.map((script) => ` 'sha256-${createHash('sha256').update(script).digest('base64')}'`);
  return [
    "default-src 'self' blob: data:",
    `script-src 'self' 'wasm-unsafe-eval'${marks.join('')}`,
    "worker-src 'self'",
    "style-src 'self' 'unsafe-inline'",
    "base-uri 'none'",
    "form-action 'none'",
    "frame-ancestors 'self'",
  ].join('; ');
}

/**
 * What an app says and asks of a focus session is heard, whatever its release: one that ended in a tunnel would else be
 * forgotten, and nobody is called away from one that runs.
 */
const SESSION = /^\/(focus|member\/refresh)/;

/** `addresses`: where players find the server, if a proxy names another one to it. */
export function watchDoor(app: FastifyInstance, addresses: readonly string[] = []) {
  const hosts = addresses.map(hostOf);
  const policy = contentPolicy();
  app.addHook('onRequest', async (request, reply) => {
    reply.headers({
      'Content-Security-Policy': policy,
      'X-Content-Type-Options': 'nosniff',
      'Referrer-Policy': 'same-origin',
    });
    if (isForeign(request, hosts)) fail('generalError');
    if (isOther(request.headers.version) && !SESSION.test(request.url)) fail('hotUpdateRequired');
  });
}

const hostOf = (address: string) => address.replace(/^https?:\/\//, '').replace(/\/.*/, '');

/** Another site's page asks in the name of whoever looks at it. */
function isForeign({ headers, host }: FastifyRequest, hosts: readonly string[]) {
  const origin = headers.origin && hostOf(headers.origin);
  return origin && origin !== host && !hosts.includes(origin);
}

/** An app that was loaded from another release knows neither all that this one tells it nor what things cost here. */
export const isOther = (client: unknown) =>
  typeof client === 'string' && /^\d+(\.\d+)*$/.test(client) && client !== version;
