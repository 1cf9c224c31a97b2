import { expect, it } from 'vitest';
import { Newcomer, type Setting } from './newcomer';
import { openStand } from './stand';

const LONG = 600_000;
const MOST_STEPS = 600;
const stand = openStand();

it.each<[name: string, village: number, setting: Omit<Setting, 'app'>]>([
  ['follows the guide', 5, {}],
  ['focuses when he is asked to', 3, { edition: 'focus' }],
  ['waits seconds for every answer', 3, { delay: 1500 }],
  ['taps whatever he sees', 2, { habit: 'strays' }],
  ['closes the app after every tap', 2, { habit: 'restarts' }],
])(
  'a newcomer who %s gets to a village that he finds again',
  async (habit, village, setting) => {
    const name = `newcomer who ${habit}`;
    const player = stand.seat(await Newcomer.join(stand.browser, { ...setting, name, app: stand.app }));
    await player.play(({ buildings }) => buildings >= village, MOST_STEPS);
    expect(player.faults).toEqual([]);
    await player.restart(); // whatever is under way then fails
    expect(await player.look()).toMatchObject({ buildings: village });
  },
  LONG,
);
