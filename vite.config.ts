import { existsSync, readFileSync } from 'node:fs';
import { basename, extname, join, normalize } from 'node:path';
import { defineConfig, type Plugin } from 'vite';
import { writePacked } from './content/write.ts';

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

/** All pages lie in one file. The bundler adds a file for each that only points there: a hundred trips at every start. */
const noSignposts: Plugin = {
  name: 'no-signposts',
  apply: 'build',
  generateBundle(_options, bundle) {
    const chunks = Object.values(bundle).flatMap((file) => (file.type === 'chunk' ? file : []));
    for (const { fileName, code } of chunks) {
      const [, names, target] = /^export\{([^}]*)\}from"(\.\/[^"]+)";?\s*$/.exec(code) ?? [];
      if (!names) continue;
      const module = names.replace(/([\w$]+)(?: as ([\w$]+))?/g, (_, name, as = name) => `${as}:m.${name}`);
      const way = `import(\`./${basename(fileName)}\`)`;
      for (const chunk of chunks) {
        chunk.code = chunk.code.replaceAll(way, () => `import(\`${target}\`).then(m=>({${module}}))`);
      }
      delete bundle[fileName];
    }
    const left = chunks.filter(({ fileName }) => bundle[fileName]);
    const gone = chunks.filter((chunk) => !left.includes(chunk)).map(({ fileName }) => basename(fileName));
    if (left.length > 20 || gone.some((name) => left.some(({ code }) => code.includes(name)))) {
      this.error('The bundler writes signposts, or ways to them, differently now');
    }
  },
};

export default defineConfig({
  root: 'client',
  base: './',
  appType: 'mpa', // what is not there is not there
  plugins: [builtAssets, noSignposts, packedScripts],
  build: {
    outDir: '../build/next/app', // until `vite.server.config.ts` has added the rest
    assetsDir: 'code', // `/assets/` is the content's
    emptyOutDir: true,
    target: 'es2022',
    chunkSizeWarningLimit: 1500,
    modulePreload: false, // the few files are asked for by name
    rolldownOptions: {
      input: join(import.meta.dirname, 'client/index.html'),
      checks: { ineffectiveDynamicImport: false }, // some pages are also known by name
      output: {
        // Few files: what the start needs, and the pages, which are all loaded behind the splash.
        codeSplitting: {
          groups: [
            { name: 'start', tags: ['$initial'], priority: 2 },
            { name: 'pages', test: /[\\/]client[\\/](?!host|gallery)/ },
          ],
        },
      },
    },
  },
});
