/** A server in a process of its own, which tests may kill. */
import { spawn } from 'node:child_process';
import { once } from 'node:events';

/** Resolves when it listens. One that can't begin says why, and fails at once. */
export async function startServer(settings: Record<string, string>) {
  const server = spawn(process.execPath, ['--import', 'tsx', 'server/main.ts'], {
    env: { ...process.env, ...settings },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  await Promise.race([once(server.stdout, 'data'), once(server, 'exit')]);
  if (server.exitCode !== null) throw new Error('The server has ended before it listened.');
  return server;
}
