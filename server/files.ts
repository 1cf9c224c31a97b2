import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import files from '@fastify/static';
import type { FastifyInstance } from 'fastify';
import type { Edition } from '../content/tables/read';
import { version } from '../package.json';
import { contentPolicy } from './door';
import { serveManifest } from './home-screen';
import { servePrivacy } from './privacy';
import type { Settings } from './settings';

const EDITIONS = { game: 1, focus: 2 } satisfies Record<Edition, number>;

/** Pictures and letters are named after what they hold, too. */
const MARKED = /\.[0-9a-f]{8}\.(webp|woff2)$/;
const FOR_GOOD = 'public, max-age=31536000, immutable';

/** Serves the built app, its content and the environment that tells it which edition it is. */
export function serveApp(app: FastifyInstance, edition: Edition, folder: string, settings: Partial<Settings> = {}) {
  const { isDev = false, isChinaServer = false, testDeviceId = '', testStore = false, contact = '' } = settings;
  app.get('/EnvConfig.json', () => ({
    VERSION: version,
    IS_CHINA_SERVER: isChinaServer,
    IS_DEV: isDev,
    EDITION: EDITIONS[edition],
    TEST_DEVICE_ID: testDeviceId,
    TEST_STORE: testStore,
    CONTACT: contact,
  }));
  serveManifest(app, edition);
  servePrivacy(app, settings);
  const assets = join(folder, 'assets');
  const pages = join(folder, 'app');
  if (existsSync(assets)) {
    app.register(files, {
      root: assets,
      prefix: '/assets/',
      decorateReply: false,
      preCompressed: true,
      setHeaders: (reply, file) => MARKED.test(file) && reply.header('Cache-Control', FOR_GOOD),
    });
  }
  const code = join(pages, 'code'); // its files are named after what they hold
  if (existsSync(code)) {
    app.register(files, {
      root: code,
      prefix: '/code/',
      decorateReply: false,
      preCompressed: true,
      immutable: true,
      maxAge: '365d',
    });
  }
  const page = join(pages, 'index.html');
  if (!existsSync(page)) return;
  const policy = contentPolicy(readFileSync(page, 'utf8'));
  app.register(files, {
    root: pages,
    setHeaders: (reply, file) => file === page && reply.header('Content-Security-Policy', policy),
  });
}
