import type { Edition } from '../content/tables/read';
import { play } from '../server/play';

const TICK = 50;

/** A server in memory whose clock runs like the real one, and can be sent ahead. */
export async function startGame(edition: Edition, app: string) {
  const server = play({ edition, app });
  const born = Date.now();
  let ahead = 0;
  const passed = () => Date.now() - born + ahead;
  const tell = () => {
    server.time = born + passed();
  };
  const clock = setInterval(tell, TICK);
  tell();
  return {
    server,
    address: await server.listen(),
    passed,
    skip(milliseconds: number) {
      ahead += milliseconds;
      tell(); // the next request may come before the next tick
    },
    stop() {
      clearInterval(clock);
      return server.stop();
    },
  };
}
