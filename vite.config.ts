import { existsSync, readFileSync } from 'node:fs';
import { extname, join, normalize } from 'node:path';
import { defineConfig, type Plugin } from 'vite';

const kinds: Record<string, string> = {
  '.json': 'application/json',
  '.png': 'image/png',
  '.webp': 'image/webp',
  '.mp3': 'audio/mpeg',
};

/** The content's files, as the game server gives them out. */
const builtAssets: Plugin = {
  name: 'built-assets',
  configureServer({ middlewares }) {
    middlewares.use('/assets', (request, response, next) => {
      const path = normalize(decodeURIComponent((request.url ?? '').split('?')[0] ?? ''));
      const file = join(import.meta.dirname, 'build/assets', path);
      if (path.includes('..') || !existsSync(file) || !extname(file)) return next();
      response.setHeader('Content-Type', kinds[extname(file)] ?? 'application/octet-stream');
      response.end(readFileSync(file));
    });
  },
};

/** While developing, everything else that the app asks for comes from the game server that runs beside. */
const gameServer: Plugin = {
  name: 'game-server',
  configureServer({ middlewares }) {
    middlewares.use(async (request, response, next) => {
      if (request.method !== 'POST' && request.url !== '/EnvConfig.json') return next();
      const parts: Buffer[] = [];
      for await (const part of request) parts.push(part);
      const headers = Object.entries(request.headers).filter(
        ([name]) => !/^(host|origin|connection|content-length)$/.test(name),
      );
      const answer = await fetch(`http://127.0.0.1:${process.env.QUILLMOOR_PORT ?? 8100}${request.url}`, {
        method: request.method,
        headers: headers.map(([name, value]) => [name, String(value)]),
        body: request.method === 'POST' ? Buffer.concat(parts) : undefined,
      }).catch(() => undefined);
      response.statusCode = answer?.status ?? 502;
      response.setHeader('Content-Type', 'application/json');
      response.end(await answer?.text());
    });
  },
};

export default defineConfig({
  root: 'client',
  base: './',
  plugins: [builtAssets, gameServer],
  build: {
    outDir: '../build/app',
    assetsDir: 'code', // `/assets/` is the content's
    emptyOutDir: true,
    target: 'es2022',
    chunkSizeWarningLimit: 1500,
    rolldownOptions: {
      input: join(import.meta.dirname, 'client/index.html'),
      output: {
        // Few files: what the start needs, and the pages, which are all loaded behind the splash.
        codeSplitting: {
          groups: [
            { name: 'start', tags: ['$initial'], priority: 2 },
            { name: 'first-pages', test: /(LoadingPage|CommonAlert|WaitingAlert|BlockView)\.ts$/, priority: 1 },
            { name: 'pages', test: /[\\/]client[\\/](?!host|gallery)/ },
          ],
        },
      },
    },
  },
});
