import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, describe, expect, it } from 'vitest';
import type { IResponse } from '../rules/answer';
import { between, pick, seededRandom } from '../rules/random';
import { advanceMember } from '../rules/settle';
import { grant, spend } from './grant';
import { inCampaign } from './in-campaign';
import { type Player, play } from './play';
import { conclude } from './settle';
import type { State } from './state';

const folder = mkdtempSync(join(tmpdir(), 'quillmoor-'));
afterAll(() => rmSync(folder, { recursive: true }));

/** What the server knows of a player, without changing it: the client must know the same. */
async function truth(player: Player): Promise<unknown> {
  let known: unknown;
  const { restart } = await player.change((state) => {
    conclude(state);
    const { member, campaign } = state;
    known = JSON.parse(JSON.stringify({ member, campaign }));
  });
  if (!restart) return known;
  await player.login('x9'); // another device has moved the member into a new campaign
  return truth(player);
}

const SETTINGS = [
  { 1: '101', 2: '201', 3: '301', 5: '505' },
  { 1: '102', 2: '201', 4: '401', 5: '502', 6: '601', 7: 2 },
];

describe('after any requests a client knows what the server knows', () => {
  it.each(['game', 'focus'] as const)(
    'in the %s edition',
    async (edition) => {
      const random = seededRandom(`${edition} 5`);
      const game = play({ edition, folder: join(folder, edition) });
      const [anna, ben] = [await game.veteran('a1'), await game.veteran('b2')];
      const players = [anna, ben, await game.join('a1'), await game.join('c3')];

      for (let step = 0; step < 150; step++) {
        game.time += between(0, 90, random) ** 3;
        if (random() < 0.02) await game.restart();
        const player = pick(players, random) ?? anna;
        await act(player, players, random);
        const known = await truth(player);
        expect({ member: player.member, campaign: player.campaign }).toEqual(known);
      }
      await game.stop();
    },
    60_000,
  );
});

type Action = () => Promise<IResponse>;

/** One of the things that players do; what is refused must change nothing on either side. */
async function act(player: Player, players: Player[], random: () => number) {
  const cellId = pick(Object.keys(player.campaign.map), random) ?? '';
  const own = player.campaign.member[player.member.shortId];
  const ruin = pick(Object.keys(own?.remains ?? {}), random) ?? cellId;
  const eventId = pick(own?.event?.events ?? [], random)?.id ?? '101';
  const ownCell = pick(
    Object.values(player.campaign.map).filter((cell) => cell.ownerId && !cell.building),
    random,
  )?.id;
  const buildingId = pick(Object.keys(player.member.building), random) ?? '';
  const materialId = '1002';
  const often: Action[] = [
    () => player.post('/campaignLand/claim', { cellId }),
    () => player.post('/campaignLand/preClaim', { cellId }),
    () => player.post('/campaignBuilding/construct', { cellId: ownCell ?? cellId, buildingId, flip: random() < 0.5 }),
    () => player.post('/campaign/refresh', { refreshBuildingCollection: true }),
    () => player.post('/tutorialQuest/claim'),
    () => actOnCard(),
    () => player.change((state) => grant(state, [{ type: '2', id: '100002', value: between(1, 3, random) }])),
  ];
  const seldom: Action[] = [
    () => player.post('/member/update', { userName: `N${between(0, 9, random)}` }),
    () => player.post('/member/setNotification', { questClear: random() < 0.5 }),
    () => player.post('/member/nothing'),
    () => player.post('/campaignLand/cancelPreClaim', { cellId }),
    () => player.post('/campaignLand/completeClaim', { cellId }),
    () => player.post('/campaignLand/collect', { cellId }),
    () => player.post('/campaignRemains/claim', { cellId: ruin, index: between(-1, 3, random) }),
    () => player.post('/campaignRemains/refresh', { cellId: ruin }),
    () => player.post('/campaignCamp/level'),
    () => player.post('/campaignCamp/getNpcQuest'),
    () => player.post('/campaignCamp/pauseMaterialOutput', { materialId }),
    () => player.post('/campaignCamp/resumeMaterialOutput', { materialId }),
    () => player.post('/campaignCamp/updateNpcSkin', { skin: random() < 0.5 ? ['A'] : ['B', 'C'], suit: ['1001'] }),
    () => player.post('/campaignEvent/get'),
    () => player.post('/campaignEvent/claim', { eventId, option: between(-1, 2, random), ad: random() < 0.5 }),
    () => player.post('/campaignCoop/list', { age: '0', stageId: '0', count: 6, page: 1 }),
    () => player.post('/campaign/timeJump'),
    () => player.post('/campaign/confirmTimeJumpRewards'),
    () => player.post('/campaign/claimOfflineEarning'),
    () => player.post('/milestone/claim', { milestoneId: String(between(101, 106, random)) }),
    () => player.change((state) => advance(state, between(1, 9000, random))),
    () => player.change((state) => grant(state, [{ type: '6', id: '1', value: between(10, 1e6, random) }])),
    () => player.change((state) => spend(state, [{ type: '1', id: '1', value: 3 }])),
    () => focus(),
    () => focus(),
    () => player.change(dropCard),
  ];
  const hardlyEver: Action[] = [
    async () => {
      await player.finishCampaign();
      return player.post('/campaign/create', { setting: pick(SETTINGS, random) });
    },
    () => player.post('/campaign/join', { campaignId: pick(players, random)?.campaign.shortId }),
  ];
  const kind = random();
  return pick(kind < 0.5 ? often : kind < 0.95 ? seldom : hardlyEver, random)?.();

  function actOnCard() {
    const builtCell = player.member.building[buildingId]?.cellId ?? cellId;
    const others = Object.keys(player.member.building).filter(() => random() < 0.2);
    return (
      pick(
        [
          () => player.post('/campaignBuilding/completeBuild', { cellId: builtCell }),
          () => player.post('/campaignBuilding/cancelConstruct', { buildingId }),
          () => player.post('/campaignBuilding/destroy', { cellId: builtCell }),
          () => player.post('/campaignBuilding/flip', { cellId: builtCell }),
          () => player.post('/campaignBuilding/setLock', { buildingId, locked: random() < 0.3 }),
          () => player.post('/campaignBuilding/level', { buildingId, upLevel: between(1, 3, random) }),
          () => player.post('/campaignBuilding/star', { buildingId, uuids: [] }),
          () => player.post('/campaignBuilding/upgradeBag'),
          () => player.post('/campaignBuilding/dismantle', { uuids: others, advanced: random() < 0.5 }),
        ],
        random,
      )?.() ?? player.post('/campaign/refresh')
    );
  }
  function focus() {
    const type = player.member.currentActivity?.type ?? pick(['focusSolo', 'focusPomodoro', 'focusStopwatch'], random);
    const plan = {
      focusSolo: { duration: 300 },
      focusPomodoro: { focusDuration: 900, restDuration: 60, pomodoroCount: 2 },
    }[String(type)];
    const deeds: [deed: string, body: object][] = [
      ['start', { ...plan, easyMode: random() < 0.5 }],
      ['success', { duration: between(0, 900, random) }],
      ['success', {}],
      ['fail', {}],
      ['revive', { lastCheckedTime: null }],
      ['giveUp', {}],
      ['claimRewards', { tagId: '1' }],
    ];
    const [deed, body] = (player.member.currentActivity ? pick(deeds, random) : deeds[0]) ?? ['start', {}];
    return player.post(`/${type}/${deed}`, body);
  }
  function dropCard({ member }: State) {
    const card = pick(Object.values(member.building), random);
    if (card && !card.cellId) delete member.building[card.id];
  }
  function advance(state: State, seconds: number) {
    inCampaign(state, (realm) => advanceMember(realm, state.id, seconds * 1000));
  }
}
