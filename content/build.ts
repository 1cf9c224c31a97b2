/** Builds all content into `build/assets`: tables, texts, pictures, sounds. Each part redoes only what has changed. */
import { spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { join } from 'node:path';

const parts = ['tables', 'texts', 'fonts', 'art', 'art/skeletons', 'art/icons', 'sound'].map((part) =>
  join(import.meta.dirname, part, 'build.ts'),
);

const codes = await Promise.all(
  parts.filter(existsSync).map(
    (file) =>
      new Promise<number>((resolve) => {
        const child = spawn(process.execPath, ['--import', 'tsx', file], { stdio: 'inherit' });
        child.on('close', (code) => resolve(code ?? 1));
      }),
  ),
);
process.exitCode = Math.max(...codes);
