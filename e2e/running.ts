import type { Edition } from '../content/tables/read';
import { play } from '../server/testing/play';

const TICK = 50;

export type Game = Awaited<ReturnType<typeof startGame>>;

/** A server whose clock runs like the real one, and can be sent ahead. In memory, unless it has a `folder`. */
export async function startGame(edition: Edition, app: string, folder?: string) {
  const server = play({ edition, app, folder });
  let ahead = 0;
  const tell = () => {
    server.time = Date.now() + ahead;
  };
  const clock = setInterval(tell, TICK);
  tell();
  const address = await server.listen();
  return {
    server,
    address,
    skip(milliseconds: number) {
      ahead += milliseconds;
      tell(); // the next request may come before the next tick
    },
    async restart() {
      await server.restart();
      await server.listen(Number(new URL(address).port));
    },
    stop() {
      clearInterval(clock);
      return server.stop();
    },
  };
}
