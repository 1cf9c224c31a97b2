import { existsSync, readFileSync } from 'node:fs';
import { extname, join, normalize } from 'node:path';
import { defineConfig, type Plugin } from 'vite';
import { writePacked } from './content/write';

const kinds: Record<string, string> = {
  '.json': 'application/json',
  '.png': 'image/png',
  '.webp': 'image/webp',
  '.mp3': 'audio/mpeg',
};

/** The content's files, as the game server gives them out. */
export const builtAssets: Plugin = {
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

/** Scripts lie packed beside themselves, as the game server sends them. */
const packedScripts: Plugin = {
  name: 'packed-scripts',
  apply: 'build',
  async writeBundle({ dir = '' }, bundle) {
    const scripts = Object.values(bundle).flatMap((file) => (file.type === 'chunk' ? file : []));
    await Promise.all(scripts.map(({ fileName, code }) => writePacked(join(dir, fileName), code)));
  },
};

export default defineConfig({
  root: 'client',
  base: './',
  appType: 'mpa', // what is not there is not there
  plugins: [builtAssets, packedScripts],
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
