import { existsSync } from 'node:fs';
import { join } from 'node:path';
import files from '@fastify/static';
import type { FastifyInstance } from 'fastify';
import type { Edition } from '../content/tables/read';
import { serveManifest } from './home-screen';

const EDITIONS = { game: 1, focus: 2 } satisfies Record<Edition, number>;

/** Pictures are named after what they hold, too. */
const MARKED = /\.[0-9a-f]{8}\.webp$/;
const FOR_GOOD = 'public, max-age=31536000, immutable';

/** Serves the built app, its content and the environment that tells it which edition it is. */
export function serveApp(app: FastifyInstance, edition: Edition, folder: string) {
  app.get('/EnvConfig.json', () => ({
    VERSION: '1.4.1',
    IS_CHINA_SERVER: false,
    IS_DEV: true,
    EDITION: EDITIONS[edition],
    TEST_DEVICE_ID: '',
  }));
  serveManifest(app, edition);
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
  if (existsSync(pages)) app.register(files, { root: pages });
}
