import { describe, expect, it } from 'vitest';
import type { Edition } from '../content/tables/read';
import { Newcomer } from './newcomer';
import { openStand } from './stand';

const LONG = 1_200_000;
const MOST_STEPS = 40_000;
const stand = openStand();

// Weeks of play in minutes. A browser may fail once in so long a time, the guide may not.
describe.concurrent('who does only what the guide shows comes to the end of all quests', { retry: 1 }, () => {
  it.each<[Edition, last: string]>([
    ['game', '181/3'],
    ['focus', '148/3'],
  ])(
    'in the %s edition',
    async (edition, last) => {
      const player = await Newcomer.join(stand.browser, { edition, app: stand.app });
      let sight = await player.look();
      for (let step = 0; step < MOST_STEPS && sight.quest !== last && player.faults.length === 0; step++) {
        await player.act(sight);
        sight = await player.look();
      }
      expect([sight.quest, player.faults]).toEqual([last, []]);
      await player.leave();
    },
    LONG,
  );
});
