import { spawnSync } from 'node:child_process';
import { expect, it } from 'vitest';

it('lets go of what is too much for the memory', () => {
  const fill = `
    import { Recent } from './server/recent.ts';
    const recent = new Recent();
    for (let n = 0; n < 5000; n++) {
      recent.set(String(n), new Array(10_000).fill(n));
      await new Promise(setImmediate);
    }
    console.log(recent.get('4999').length);`;
  const options = ['--max-old-space-size=100', '--import', 'tsx', '--input-type=module', '--eval', fill];
  expect(String(spawnSync(process.execPath, options).stdout)).toBe('10000\n');
});
