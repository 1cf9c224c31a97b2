import { cpSync, existsSync, renameSync, rmSync } from 'node:fs';
import { defineConfig, type Plugin } from 'vite';

/** The last step of a build. Until then a running server goes on with the release before, and can be started again. */
const release: Plugin = {
  name: 'release',
  writeBundle() {
    cpSync('build/assets', 'build/next/assets', { recursive: true });
    if (existsSync('build/release')) renameSync('build/release', 'build/last');
    renameSync('build/next', 'build/release');
    rmSync('build/last', { recursive: true, force: true });
  },
};

/** The game server for plain Node: itself, and what copies its data beside it. */
export default defineConfig({
  plugins: [release],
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
