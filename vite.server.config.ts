import { cpSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { defineConfig, type Plugin } from 'vite';
import { addMark, removeOldReleases } from './server/builds.ts';

/** The last step: the next start finds all of this release, or of the one before. */
const release: Plugin = {
  name: 'release',
  writeBundle() {
    const name = `release-${Date.now()}`;
    cpSync('build/assets', 'build/next/assets', { recursive: true });
    addMark('build/next');
    renameSync('build/next', `build/${name}`);
    writeFileSync('build/start.js', `import './${name}/server/main.js';\n`);
    rmSync('build/app', { recursive: true, force: true });
    cpSync(`build/${name}/app`, 'build/app', { recursive: true }); // for the benches, and for early releases to build over
    removeOldReleases('build');
  },
};

/**
 * The game server for plain Node: itself, and what copies its data beside it. It brings its packages along, so that a host
 * who goes back to it doesn't run it with those of a newer release; only lmdb can't be bundled.
 */
export default defineConfig({
  plugins: [release],
  ssr: { noExternal: true, external: ['lmdb'] },
  build: {
    ssr: true,
    outDir: 'build/next/server',
    target: 'node20',
    rolldownOptions: {
      input: { main: 'server/main.ts', copy: 'server/copy.ts' },
      output: { entryFileNames: '[name].js' },
    },
  },
});
