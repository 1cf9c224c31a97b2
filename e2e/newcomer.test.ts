import { expect, it } from 'vitest';
import { Newcomer, type Setting } from './newcomer';
import { openStand } from './stand';

const LONG = 600_000;
const MOST_STEPS = 600;
const stand = openStand();

it.each<[name: string, buildings: number, setting: Omit<Setting, 'app'>]>([
  ['follows the guide', 5, {}],
  ['focuses when he is asked to', 3, { edition: 'focus' }],
  ['waits seconds for every answer', 3, { delay: 1500 }],
  ['taps whatever he sees', 2, { habit: 'strays' }],
  ['closes the app after every tap', 2, { habit: 'restarts' }],
])(
  'a newcomer who %s gets to a village that he finds again',
  async (_, buildings, setting) => {
    const player = await Newcomer.join(stand.browser, { ...setting, app: stand.app });
    let sight = await player.look();
    for (let step = 0; step < MOST_STEPS && sight.buildings < buildings; step++) {
      await player.act(sight);
      sight = await player.look();
    }
    expect(player.faults).toEqual([]);
    await player.restart(); // whatever is under way then fails
    expect(await player.look()).toMatchObject({ buildings });
    await player.leave();
  },
  LONG,
);
