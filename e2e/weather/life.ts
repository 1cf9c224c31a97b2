/** A life with the app in bad weather. */
import type { Script } from 'node:vm';
import type { Edition } from '../../content/tables/read';
import { pick, seededRandom } from '../../rules/random';
import { deeds, endSession, WAYS } from './deeds';
import { mishaps } from './mishaps';
import { Owner, SECOND } from './owner';
import { promises } from './promises';

/** Days on which something is different, by a clock in Berlin; he comes there at noon. */
const DATES = ['2027-01-04', '2027-01-30', '2027-03-27', '2027-10-30'];
const OTHERS = [undefined, undefined, 'tablet', 'tab'] as const;

const SPELLS = 6;

/** The same number is the same life, step by step. When something is wrong, it is told with all that was before. */
export async function live(app: Script, edition: Edition, life: number) {
  const seed = `life ${life}`;
  const random = seededRandom(seed);
  const start = `${pick(DATES, random)}T11:00Z`;
  const owner = await Owner.settle(app, { edition, seed, start, other: pick(OTHERS, random) });
  await owner.tell(async () => {
    for (let spell = 0; spell < SPELLS; spell++) {
      if (edition === 'focus' && owner.between(0, 1)) await owner.tap('Focus'); // chance would seldom lead there
      for (let i = owner.between(1, 3); i > 0; i--) {
        owner.expect(...owner.pick(Object.entries(mishaps)));
        await owner.comeHome();
        const [deed, act] = owner.pick(Object.entries(deeds[owner.place]));
        owner.note(deed);
        await act(owner);
        await owner.meet();
        if (owner.between(0, 2) === 0) await owner.takeOther(owner.pick(WAYS));
      }
      await clearUp(owner);
    }
  });
}

/**
 * The sun comes out: he ends what he was at, goes to his town and reads all that is new, on each of his devices. Now
 * everything has to hold.
 */
export async function clearUp(owner: Owner) {
  for (const one of owner.devices) one.clearLine();
  await settleDown(owner);
  if (owner.other) {
    await owner.takeOther('in the pocket');
    await settleDown(owner);
  }
  for (const [promise, check] of Object.entries(promises)) {
    const fault = await check(owner);
    if (fault) throw new Error(`not so: ${promise}\n${fault}`);
  }
}

async function settleDown(owner: Owner) {
  await owner.open();
  await owner.comeHome();
  for (let tries = 0; owner.place !== 'town' || owner.session; tries++) {
    if (tries > 20) throw new Error('no way leads to town');
    if (owner.place === 'session') await endSession(owner);
    else await owner.tap(owner.place === 'town' ? 'Focus' : 'Town');
    await owner.comeHome();
  }
  await owner.pass(20 * SECOND, SECOND); // the app asks every 8 s, and sends again what got lost
  await owner.comeHome();
}
