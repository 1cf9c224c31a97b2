import { afterEach, describe, expect, it, vi } from 'vitest';
import { getQuantityValue } from '../../rules/amount';
import { development } from '../../rules/items';
import { REFUSALS } from '../../rules/refusals';
import { claimLand, finishBuild, finishClaim, startBuild } from '../../rules/site';
import { TutorialQuestCondition } from '../../rules/tutorial';
import { addCard, grant } from '../../server/grant';
import { inCampaign } from '../../server/in-campaign';
import type { State } from '../../server/state';
import { CampaignManager } from '../campaign/CampaignManager';
import { checkRemembered, getOpenFarewell } from '../campaign/remembered';
import { EventName } from '../core/EventName';
import { GameContext } from '../core/GameContext';
import { HttpRequest } from '../core/HttpRequest';
import { PageID } from '../core/PageID';
import { StorageItemKey } from '../core/StorageItemKey';
import { vlt } from '../framework/vlt';
import { TestClient } from '../testing/client';
import { TimeUtil } from '../toolkit/TimeUtil';
import { CampaignQuestController } from './quests/CampaignQuestController';

const { CampaignRelocateProcessPage, CampaignRelocatePage, CommonAlert } = PageID;
let client: TestClient;

afterEach(async () => {
  vi.restoreAllMocks();
  await client.stop();
});

/** Clears the nearest lands and builds on them. */
function settle(state: State, lands: number) {
  const { campaign, id } = state;
  for (let i = 0; i < lands; i++) {
    const land = Object.values(campaign.map).find(({ ownerId, fog, cell }) => !ownerId && !fog && /^[567]/.test(cell));
    const card = addCard(state, '100001');
    if (!land) return;
    inCampaign(state, (realm) => {
      claimLand(realm, id, land.id);
      finishClaim(realm, land.id);
      startBuild(realm, id, card, land.id);
      finishBuild(realm, land.id);
    });
  }
}

/** Both sides know the same. */
async function expectAgreement() {
  const { member, campaign } = await client.truth();
  const { wonder, quest, ...rest } = campaign;
  const quests = Object.fromEntries(Object.entries(quest).map(([id, group]) => [id, group.quests]));
  expect(client.known()).toEqual({ member, campaign: { ...rest, quest: quests } });
}

/** The player goes through the farewell; the relocation looks every 200 ms whether he has. */
async function arrive(move: Promise<unknown>) {
  const close = setInterval(() => vlt.ui.close(CampaignRelocateProcessPage), 50);
  await move;
  clearInterval(close);
}

describe('the way out of the first campaign', () => {
  it('leads a player with all that he owns into the next, and nothing comes twice', async () => {
    client = await TestClient.start({ pages: [CampaignRelocateProcessPage] });
    await client.change((state) => {
      settle(state, 4);
      grant(state, [development(1e7)]);
      const quests = [...state.tables.TutorialQuest.values()];
      state.member.tutorialQuest.questId =
        quests.find(({ ObjectiveType }) => ObjectiveType === TutorialQuestCondition.CAMPAIGN_RESET_TIMES)
          ?.TutorialQuestID ?? '';
    });
    await CampaignManager.refresh();
    expect(CampaignQuestController.isResetAvailable()).toBe(true);
    expect(CampaignQuestController.canOpenResetPage(false)).toBe(false); // presents wait for him
    await CampaignQuestController.claimAllRewards();
    expect(CampaignQuestController.canOpenResetPage(false)).toBe(true);

    const member = GameContext.getMember();
    const cards = Object.keys(member?.building ?? {});
    const gems = getQuantityValue(member?.currency[1]);
    const old = client.campaign._id;
    await arrive(CampaignQuestController.createTutorialCampaign());

    const entered = Reflect.get(vlt.ui.getPage(CampaignRelocateProcessPage) ?? {}, 'entered');
    expect(entered).toMatchObject([{ cultureLevel: 0, resetRewardId: '101', achieved: { lands: 5 } }]);
    expect(client.campaign._id).not.toBe(old);
    expect(client.campaign.mapRadius).toBe(4);
    expect(Object.keys(member?.building ?? {})).toEqual(cards);
    expect(Object.values(member?.building ?? {}).some(({ cellId }) => cellId)).toBe(false);
    expect(getQuantityValue(member?.currency[1])).toBe(gems + 50);
    expect(getQuantityValue(member?.currency[3])).toBe(10);
    expect(member).toMatchObject({ campaignClearTimes: 1, campaignResetTimes: 1 });
    expect(getOpenFarewell()).toBeUndefined();
    await expectAgreement();
  });
});

describe('a move that is cut off', () => {
  const leave = () => CampaignManager.create({ '1': '101', '2': '201', '3': '301', '5': '502' });
  const start = async () => {
    client = await TestClient.start({ pages: [CampaignRelocateProcessPage, CampaignRelocatePage, CommonAlert] });
    await client.leaveFirstCampaign();
    return client.campaign._id;
  };
  /** The server does its part, but nobody hears of it; or nothing gets there. */
  const leaveInVain = async (reachesServer: boolean) => {
    const { send } = HttpRequest;
    const line = vi.spyOn(HttpRequest, 'send').mockImplementation(async (...args) => {
      if (reachesServer) await send(...args);
      return HttpRequest.getDefaultFailResult('');
    });
    const delay = vi.spyOn(TimeUtil, 'delay').mockResolvedValue();
    const answer = await leave();
    for (const mock of [line, delay]) mock.mockRestore();
    return answer;
  };
  const alert = () => Reflect.get(vlt.ui.getPage(CommonAlert) ?? {}, 'entered')?.at(-1);

  it.each([
    ['goes on when the server had done its part', true],
    ['is undone when no request got there', false],
  ])('%s', async (_, reachesServer) => {
    const old = await start();
    const answer = await leaveInVain(reachesServer);
    CampaignManager.checkEnterCampaignFail(answer);
    expect(CampaignManager.DisableRefresh).toBe(true);
    const entered = new Promise((next) => vlt.event.on(EventName.RELOCATE_LOADING_UPDATE, next, client));
    alert()?.onRightBtnClick();
    if (reachesServer) {
      await entered;
      expect(client.campaign._id).not.toBe(old);
      const arrived = vi.waitFor(() => expect(CampaignManager.DisableRefresh).toBe(false), 9000);
      const close = setInterval(() => vlt.ui.close(CampaignRelocatePage), 50);
      await arrived;
      clearInterval(close);
    } else {
      await vi.waitFor(() => expect(CampaignManager.DisableRefresh).toBe(false));
      expect(client.campaign._id).toBe(old);
    }
    vlt.event.offs(client);
    expect(vlt.storage.has(StorageItemKey.CAMPAIGN_DEPARTURE)).toBe(false);
    await expectAgreement();
  });

  it('is celebrated at the next start, and what the device knew of the old land is forgotten', async () => {
    await start();
    await client.change(({ campaign }) => {
      campaign.clear = true;
    });
    await CampaignManager.refresh();
    vlt.storage.set(StorageItemKey.CAMPAIGN_AGE_CURRENT, '3');
    expect((await leave()).isSuccess).toBe(true);
    GameContext.initUserContext(await client.truth()); // the app was closed before it could enter
    expect(vlt.storage.has(StorageItemKey.CAMPAIGN_AGE_CURRENT)).toBe(false);
    expect(getOpenFarewell()).toMatchObject({ resetRewardId: '102' });
    checkRemembered();
    CampaignManager.checkEnterPopup();
    expect(vlt.ui.isPageOpen(CampaignRelocateProcessPage)).toBe(true);
  });
});

it('three players share a land: each sees what the others build, and when one leaves nobody else loses a thing', async () => {
  client = await TestClient.start({ pages: [CampaignRelocatePage] });
  await client.leaveFirstCampaign();
  const founder = await client.game.veteran();
  const mate = await client.game.veteran();
  await founder.post('/campaign/create', { setting: { 1: '102', 2: '201', 4: '401', 5: '502', 6: '602', 7: 2 } });
  const { shortId } = founder.campaign;
  await mate.post('/campaign/join', { campaignId: shortId });
  const close = setInterval(() => vlt.ui.close(CampaignRelocatePage), 50);
  await CampaignManager.enterCampaign(await CampaignManager.join(shortId), false);
  clearInterval(close);
  expect(Object.keys(client.campaign.member)).toHaveLength(3);

  const players = [founder, mate];
  for (const player of players) await player.change((state) => settle(state, 3));
  await client.change((state) => settle(state, 2));
  await CampaignManager.refresh();
  for (const player of players) await player.post('/campaign/refresh');
  const isBuilt = ({ building }: { building: unknown }) => Boolean(building);
  for (const { map } of [client.campaign, founder.campaign, mate.campaign]) {
    expect(Object.values<{ building: unknown }>(map).filter(isBuilt)).toHaveLength(8);
  }
  const townOf = (id: string, { map }: { map: typeof founder.campaign.map }) =>
    Object.values(map).filter(({ ownerId }) => ownerId === id);
  const before = townOf(founder.member.shortId, founder.campaign);
  const { developmentEarnRate } = founder.own;
  expect(before).toHaveLength(4); // three lands and the camp

  const cards = Object.keys(mate.member.building);
  const setting = { 1: '101', 2: '201', 3: '301', 5: '502' };
  await mate.change(({ member }) => {
    member.campaignClearTimes = 5;
  });
  expect(await mate.post('/campaign/create', { setting })).toMatchObject({ errorCode: REFUSALS.teamGoalNotReached });
  await mate.finishCampaign();
  expect(await mate.post('/campaign/create', { setting })).toMatchObject({ isSuccess: true });
  expect(Object.keys(mate.member.building)).toEqual(cards);
  await founder.post('/campaign/refresh');
  await CampaignManager.refresh();
  expect(Object.keys(client.campaign.member)).toHaveLength(2);
  expect(townOf(mate.member.shortId, founder.campaign)).toEqual([]);
  const withoutBonuses = (cells: typeof before) => cells.map(({ id, building }) => [id, building?.id]);
  expect(withoutBonuses(townOf(founder.member.shortId, founder.campaign))).toEqual(withoutBonuses(before));
  expect(founder.own.developmentEarnRate.map(({ cellId }) => cellId)).toEqual(
    developmentEarnRate.map(({ cellId }) => cellId),
  );
  await expectAgreement();
});
