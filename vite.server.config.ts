import { defineConfig } from 'vite';

/** The game server for plain Node: itself, and what copies its data beside it. */
export default defineConfig({
  build: {
    ssr: true,
    outDir: 'build/server',
    target: 'node20',
    rolldownOptions: {
      input: { main: 'server/main.ts', copy: 'server/copy.ts' },
      output: { entryFileNames: '[name].js' },
    },
  },
});
