import { defineConfig } from 'vite';

/** The game server as one file for plain Node. */
export default defineConfig({
  build: {
    ssr: 'server/main.ts',
    outDir: 'build/server',
    target: 'node20',
    rollupOptions: { output: { entryFileNames: 'main.js' } },
  },
});
