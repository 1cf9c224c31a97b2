import type { Edition } from '../content/tables/read';
import { play } from '../server/play';

const TICK = 50;

/** A server whose clock runs like the real one, and can be sent ahead. In memory, unless it has a `folder`. */
export async function startGame(edition: Edition, app: string, folder?: string) {
  const server = play({ edition, app, folder });
  const born = Date.now();
  let ahead = 0;
  const passed = () => Date.now() - born + ahead;
  const tell = () => {
    server.time = born + passed();
  };
  const clock = setInterval(tell, TICK);
  tell();
  const address = await server.listen();
  return {
    server,
    address,
    passed,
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
