/** A life with two devices, or two tabs of one browser. */
import type { Script } from 'node:vm';
import type { Edition } from '../../content/tables/read';
import { pick, seededRandom } from '../../rules/random';
import { beginSession, changeStrictness, deeds, getPlots } from './deeds';
import { Device } from './device';
import { clearUp } from './life';
import { mishaps } from './mishaps';
import { MINUTE, Owner, SECOND, type Step } from './owner';

const DATES = ['2027-01-04', '2027-01-30', '2027-03-27', '2027-10-30'];
const SPELLS = 6;
const WAYS = ['on the table', 'in the pocket', 'closed', 'hidden'] as const;

export function giveOther(owner: Owner, app: Script, isTab: boolean) {
  const other = new Device(owner.game, app, 'owner', seededRandom('other'), isTab ? owner.device.store : undefined);
  other.name = 'tablet';
  owner.other = other;
}

const takeOther: Step = (owner) => owner.takeOther(owner.pick(WAYS));

const more: Record<'town' | 'preparation' | 'session', Record<string, Step>> = {
  town: {
    'levels a card': async (owner) => {
      const house = getPlots(owner).find((plot) => plot.belongSelf() && plot.building);
      await owner.tapPlot(house?.id);
      await owner.tap('detailBtn');
      for (let i = 0; i < 3; i++) await owner.tap('BuildingDetailPage/levelBtn');
    },
    'reads the pass': async (owner) => {
      const { quillmoor } = owner.device.inside;
      quillmoor.vlt.ui.open(quillmoor.PageID.PassPage);
      await owner.pass(owner.between(1, 120) * SECOND, SECOND);
    },
  },
  preparation: {},
  session: {
    'pauses and goes to the other': async (owner) => {
      await owner.tap('Hold to end', 3 * SECOND);
      await owner.tap('Pause');
      await owner.pass(owner.between(5, 60) * SECOND, 5 * SECOND);
      await takeOther(owner);
      await owner.pass(owner.between(1, 90) * MINUTE, 5 * SECOND);
      await owner.comeHome();
      await owner.tap('Resume');
    },
    'watches it there': async (owner) => {
      await takeOther(owner);
      await owner.pass(owner.between(1, 90) * MINUTE, 5 * SECOND);
    },
  },
};

/** Or chance would seldom lead there. */
async function startFocus(owner: Owner) {
  await owner.tap('Focus');
  await owner.comeHome();
  if (owner.between(0, 1)) await changeStrictness(owner);
  await owner.comeHome();
  await beginSession(owner, owner.pick(['Countdown', 'Pomodoro', 'Stopwatch']));
}

export async function liveWithTwo(app: Script, edition: Edition, life: number) {
  const seed = `two ${life}`;
  const random = seededRandom(seed);
  const owner = await Owner.settle(app, { edition, seed, start: `${pick(DATES, random)}T11:00Z` });
  giveOther(owner, app, life % 3 === 0);
  const { 'the clock is set': _, 'he flies to another land': __, ...usual } = mishaps;
  await owner.tell(async () => {
    for (let spell = 0; spell < SPELLS; spell++) {
      if (edition === 'focus' && owner.between(0, 3)) await startFocus(owner);
      for (let i = owner.between(1, 4); i > 0; i--) {
        if (owner.between(0, 1)) owner.expect('the other device', takeOther);
        else owner.expect(...owner.pick(Object.entries(usual)));
        await owner.comeHome();
        const [deed, act] = owner.pick(Object.entries({ ...deeds[owner.place], ...more[owner.place] }));
        owner.note(deed);
        await act(owner);
        await owner.meet();
        if (owner.between(0, 2) === 0) await takeOther(owner);
      }
      await clearUp(owner);
      await owner.takeOther(owner.pick(WAYS));
      await clearUp(owner);
    }
  });
}
