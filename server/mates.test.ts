/** Whatever three mates do, all that follows from it is worked out, and each of them knows the same. */
import { current } from 'immer';
import { expect, it } from 'vitest';
import { refreshCelebritySets } from '../rules/celebrity';
import { culture, development } from '../rules/items';
import { clone } from '../rules/merge';
import { getEarners } from '../rules/quest';
import { between, pick, seededRandom } from '../rules/random';
import { refreshAll } from '../rules/site';
import { addCard, grant } from './grant';
import type { State } from './state';
import { ALONE, type Player, play } from './testing/play';

const TEAM = { 1: '102', 2: '201', 4: '402', 5: '501', 6: '601', 7: 2 };

/** With people to call and a little to build. */
function prepare(state: State) {
  grant(state, [culture(200)]);
  for (let i = 0; i < 9; i++) addCard(state, '100001');
  for (const id of state.tables.Collection.get('3')?.CollectionItemIDs ?? []) state.member.book['2'][id] = { level: 1 };
}
/** Past its first goal a team may be left. */
function settleIn(state: State) {
  state.own.landProgress = 12;
  grant(state, [development(state.edition === 'focus' ? 2e5 : 3e7)]);
}

function expectFresh(state: State) {
  const campaign = current(state.campaign);
  const players = Object.fromEntries(Object.keys(campaign.member).map((id) => [id, state.of(id).member]));
  const anew = clone(campaign);
  refreshCelebritySets(anew, state.tables);
  refreshAll({ campaign: anew, players, book: state.book, now: state.now, deeds: [] });
  expect(anew).toEqual(campaign);
  const earned = Math.floor(getEarners(campaign).reduce((sum, one) => sum + one.development.gained, 0));
  const [open] = Object.values(campaign.quest).flatMap(({ quests }) =>
    Object.values(quests).filter(({ progress, goal }) => progress < goal),
  );
  if (open) expect(open.progress).toBe(earned);
}

it.each(['game', 'focus'] as const)(
  'in the %s edition',
  async (edition) => {
    const random = seededRandom(edition);
    const game = play({ edition });
    const mates: Player[] = [];
    for (const name of ['anna', 'ben', 'clara']) mates.push(await game.veteran(name));
    for (const mate of mates) await mate.change(prepare);
    const [anna, ...others] = mates as [Player, ...Player[]];
    await anna.post('/campaign/create', { setting: TEAM });
    await anna.change(settleIn);
    const team = anna.campaign._id;
    for (let step = 0; step < 150; step++) {
      const mate = pick(mates, random) ?? anna;
      if (mate.campaign._id !== team) {
        await mate.post('/campaign/join', { campaignId: team });
        await mate.change(settleIn);
      }
      const land = pick(
        Object.values(mate.campaign.map).filter(({ ownerId, fog }) => !ownerId && !fog),
        random,
      );
      const plot = pick(
        Object.values(mate.campaign.map).filter(
          ({ ownerId, building }) => ownerId === mate.member.shortId && !building,
        ),
        random,
      );
      const card = Object.values(mate.member.building).find(({ cellId }) => !cellId);
      const celebrityId = pick(Object.keys(mate.member.book['2']), random);
      const deeds = [
        () => mate.post(edition === 'focus' ? '/campaignLand/preClaim' : '/campaignLand/claim', { cellId: land?.id }),
        () => mate.post('/campaignBuilding/construct', { cellId: plot?.id, buildingId: card?.id, flip: false }),
        () => mate.post('/celebrity/activate', { celebrityId }),
        () => mate.post('/campaign/timeJump'),
      ];
      await pick(deeds, random)?.();
      if (others.includes(mate) && random() < 0.1) {
        await mate.post('/campaign/claimAllQuestRewards');
        await mate.post('/campaign/create', { setting: ALONE });
      }
      if (random() < 0.3) game.time += between(1, 30, random) ** 3 * 1000;
      const faults: unknown[] = [];
      await anna.change((state) => {
        try {
          expectFresh(state);
        } catch (error) {
          faults.push(error);
        }
      });
      if (faults.length) throw faults[0];
      if (step % 10) continue;
      const here = mates.filter(({ campaign }) => campaign._id === team);
      for (const one of [...here, ...here]) await one.post('/campaign/refresh');
      for (const one of here) expect(one.campaign).toEqual(anna.campaign);
    }
    expect(anna.campaign.opening).toBeGreaterThan(5);
    await game.stop();
  },
  60_000,
);
