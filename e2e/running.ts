import type { Edition } from '../content/tables/read';
import { play } from '../server/play';

const TICK = 50;

/** A server in memory whose clock runs like the real one, and can be sent ahead. */
export async function startGame(edition: Edition, app: string) {
  const server = play({ edition, app });
  const born = Date.now();
  let ahead = 0;
  const passed = () => Date.now() - born + ahead;
  const clock = setInterval(() => {
    server.time = born + passed();
  }, TICK);
  server.time = born;
  return {
    server,
    address: await server.listen(),
    passed,
    skip(milliseconds: number) {
      ahead += milliseconds;
    },
    stop() {
      clearInterval(clock);
      return server.stop();
    },
  };
}
