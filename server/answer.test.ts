import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, describe, expect, it } from 'vitest';
import type { IResponse } from '../rules/answer';
import { chest, development, gems } from '../rules/items';
import { between, pick, seededRandom } from '../rules/random';
import { advanceMember } from '../rules/settle';
import { grant, spend } from './grant';
import { inCampaign } from './in-campaign';
import { conclude } from './settle';
import type { State } from './state';
import { type Player, play, TEAM } from './testing/play';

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

const SETTINGS = [{ 1: '101', 2: '201', 3: '301', 5: '505' }, TEAM];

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
    () => player.post('/account/connect', { accountId: player.member.shortId, service: 'apple' }),
    () => player.post('/account/disconnect', { service: 'apple' }),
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
    () => player.post('/trainingPlan/claimRewards'),
    () => player.post('/campaign/confirmTimeJumpRewards'),
    () => player.post('/campaign/claimOfflineEarning'),
    () => player.post('/cardPack/drawOnce', { id: pick(Object.keys(player.member.cardPack), random) }),
    () => player.post('/cardPack/drawSeries', { id: '10001' }),
    () => player.post('/cardPack/claimChest', { id: '122001', selectIndex: [between(0, 3, random)] }),
    () =>
      player.post('/cardPack/updateGachaSetting', { setting: { autoDismantle: random() < 0.7, quailtyLimit: '3' } }),
    () => player.post('/campaign/claimAllQuestRewards'),
    () => player.change((state) => grant(state, [chest('122001')])),
    () => player.post('/milestone/claim', { milestoneId: String(between(101, 106, random)) }),
    () => player.change((state) => advance(state, between(1, 9000, random))),
    () => player.change((state) => grant(state, [development(between(10, 1e6, random))])),
    () => player.change((state) => spend(state, [gems(3)])),
    () => focus(),
    () => focus(),
    () => collect(),
    () => trade(),
    () => trade(),
    () => shop(),
    () => collect(),
    () => collect(),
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
  function collect() {
    const wonderId = pick(['1', '2', '3'], random);
    const celebrityId = pick(['1001', '1002', '1003'], random);
    const [index, count] = [between(0, 4, random), between(1, 3000, random)];
    const stageId = pick(Object.keys(player.campaign.wonder?.rank ?? {}), random) ?? '101';
    const deeds: Action[] = [
      () => player.change(enrich),
      () => player.post('/book/unlockWonder', { wonderId }),
      () => player.post('/book/claimWonderRewards', { wonderId }),
      () => player.post('/celebrity/unlock', { celebrityId }),
      () => player.post('/celebrity/upgrade', { celebrityId }),
      () => player.post('/celebrity/activate', { celebrityId }),
      () => player.post('/faction/donate', { factionId: '101', values: [between(0, 20_000, random)] }),
      () => player.post('/faction/purchase', { factionId: '101', itemId: pick(['1010101', '1010204'], random) }),
      () => player.post('/campaignWonder/donate', { index, count }),
      () => player.post('/campaignWonder/donate', { index, count }),
      () => player.post('/campaignWonder/claimRankRewards', { stageId }),
      () => player.post('/campaignWonder/altarSpin'),
    ];
    return pick(deeds, random)?.() ?? player.post('/campaign/refresh');
  }
  function trade() {
    const known = Object.keys(own?.trade?.settlement ?? {});
    const slot = { settlementId: pick(known, random) ?? '10101', slotIndex: between(0, 2, random) };
    const scoutId = pick(['101', '101', '102', '103'], random);
    const deeds: Action[] = [
      () => player.change(enrich),
      () => player.post('/campaignTrade/get'),
      () => player.post('/campaignTrade/explore', { scoutId, dir: between(1, 4, random) }),
      () => player.post('/campaignTrade/finishExplore', { scoutId }),
      () => player.post('/campaignTrade/completeExplore', { scoutId }),
      () => player.post('/campaignTrade/upgradeCaravansary'),
      () => player.post('/campaignTrade/buy', slot),
      () => player.post('/campaignTrade/sell', slot),
    ];
    return pick(deeds, random)?.() ?? player.post('/campaign/refresh');
  }
  function shop() {
    const app = `app.quillmoor.${pick(['game', 'focus'], random)}`;
    const order = (product: string) => ({ productId: `${app}.${product}`, orderId: String(between(1, 40, random)) });
    const deeds: Action[] = [
      () => player.post('/shop/buyWithCashPreValidate', { itemId: '3001', type: '3' }),
      () => player.post('/shop/buyWithCash', { receipt: order('gems60'), type: '1' }),
      () => player.post('/shop/buyWithCash', { receipt: order('starter'), type: '3' }),
      () => player.post('/shop/claimChargeRewards'),
      () => player.post('/pass/buy', { receipt: order('pass') }),
      () => player.post('/pass/buyPoint', { point: between(1, 30, random) }),
      () => player.post('/pass/claimAllRewards'),
      () => player.post('/pass/claimAllQuest'),
      () => player.post('/pass/refreshQuest'),
    ];
    return pick(deeds, random)?.() ?? player.post('/campaign/refresh');
  }
  function enrich(state: State) {
    state.member.tradeActive = true;
    const goods = {
      1: ['1', '2', '4', '7'],
      4: ['1001', '1002', '1003', '1004', '1005'],
      7: ['70001', '70002', '70003'],
    };
    const amounts = Object.entries({ ...goods, 13: ['13001'] }).flatMap(([type, ids]) =>
      ids.map((id) => ({ type, id, value: 3000 })),
    );
    grant(state, amounts);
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
