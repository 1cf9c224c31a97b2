import { once } from 'node:events';
import {
  type AddressInfo,
  connect,
  createServer,
  type ListenOptions,
  type NetConnectOpts,
  type Socket,
} from 'node:net';

interface Quality {
  /** Milliseconds from one end to the other. */
  delay: number;
  /** Bytes a millisecond, for both directions together. */
  rate?: number;
}

/** A line to a server, as long and as thin as it is in the world: every byte passes through here. */
export async function openLine(
  to: NetConnectOpts,
  { delay, rate = Number.POSITIVE_INFINITY }: Quality,
  at: ListenOptions = { host: '127.0.0.1', port: 0 },
) {
  let bytes = 0;
  let free = 0; // when all that was sent so far has left
  const sockets = new Set<Socket>();

  function pass(from: Socket, to: Socket) {
    const waiting: (() => void)[] = []; // timers that are due at once may go off in any order
    function later(run: () => void) {
      waiting.push(run);
      setTimeout(() => waiting.shift()?.(), free + delay - performance.now());
    }
    from.on('data', (part) => {
      bytes += part.length;
      free = Math.max(free, performance.now()) + part.length / rate;
      later(() => to.destroyed || to.write(part));
    });
    from.on('end', () => later(() => to.end()));
    from.on('error', () => to.destroy());
    sockets.add(from);
    from.on('close', () => sockets.delete(from));
  }

  const line = createServer((client) => {
    const server = connect(to);
    pass(client, server);
    pass(server, client);
  });
  line.listen(at);
  await once(line, 'listening');
  return {
    port: (line.address() as AddressInfo).port,
    /** In both directions, so far. */
    get megabytes() {
      return bytes / 1024 / 1024;
    },
    /** Whoever is on it hears nothing more, not even that it is over. Whoever comes anew gets through. */
    fallSilent() {
      for (const socket of sockets) socket.pause();
    },
    async close() {
      for (const socket of sockets) socket.destroy();
      await new Promise((done) => line.close(done));
    },
  };
}
