import { connect, createServer, type Socket } from 'node:net';

/** A phone's line: bytes a millisecond, and milliseconds from one end to the other. */
const RATE = (10 * 1_000_000) / 8 / 1000;
const DELAY = 30;

/** A connection to a server through which every byte passes; a slow one lets no more through than a phone's line. */
export async function openLine(address: string, isSlow = false) {
  let bytes = 0;
  let free = 0; // when all that was sent so far has left
  const sockets = new Set<Socket>();

  function pass(from: Socket, to: Socket) {
    from.on('data', (part) => {
      bytes += part.length;
      if (!isSlow) return void to.write(part);
      free = Math.max(free, performance.now()) + part.length / RATE;
      setTimeout(() => to.destroyed || to.write(part), free + DELAY - performance.now());
    });
    from.on('end', () => setTimeout(() => to.end(), isSlow ? free + DELAY - performance.now() : 0));
    from.on('error', () => to.destroy());
    sockets.add(from);
    from.on('close', () => sockets.delete(from));
  }

  const line = createServer((app) => {
    const server = connect(Number(new URL(address).port), '127.0.0.1');
    pass(app, server);
    pass(server, app);
  });
  await new Promise<void>((done) => line.listen(0, '127.0.0.1', done));
  const place = line.address();
  if (!place || typeof place === 'string') throw new Error('The line has no port.');
  return {
    address: `http://127.0.0.1:${place.port}`,
    /** In both directions, so far. */
    get megabytes() {
      return bytes / 1024 / 1024;
    },
    async close() {
      for (const socket of sockets) socket.destroy();
      await new Promise((done) => line.close(done));
    },
  };
}
