import { describe, expect, it } from 'vitest';
import type { Edition } from '../content/tables/read';
import { Newcomer } from './newcomer';
import { openStand } from './stand';

const LONG = 1_200_000;
const MOST_STEPS = 40_000;
const stand = openStand();

// Weeks of play in minutes. A browser may fail once in so long a time, the guide may not.
describe.concurrent('who does only what the guide shows comes to the end of all quests', {
  retry: 1,
  timeout: LONG,
}, () => {
  it.for<[Edition, last: string]>([
    ['game', '181/3'],
    ['focus', '148/3'],
  ])('in the %s edition', async ([edition, last], test) => {
    const name = `player of the ${edition} edition`;
    const player = stand.seat(await Newcomer.join(stand.browser, { name, edition, app: stand.app }), test);
    const { quest } = await player.play((sight) => sight.quest === last, MOST_STEPS);
    expect([quest, player.faults]).toEqual([last, []]);
  });
});
