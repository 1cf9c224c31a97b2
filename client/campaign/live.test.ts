import { afterEach, beforeEach, describe, expect, it } from 'vitest';
import { CampaignCellState } from '../../rules/cell';
import { between, pick, seededRandom } from '../../rules/random';
import { advanceMember } from '../../rules/settle';
import { grant } from '../../server/grant';
import { inCampaign } from '../../server/in-campaign';
import type { State } from '../../server/state';
import { ApiMethods } from '../core/ApiMethods';
import { EventName } from '../core/EventName';
import { GameContext } from '../core/GameContext';
import { NetManager } from '../core/NetManager';
import type { EventKey } from '../framework/EventManager';
import { vlt } from '../framework/vlt';
import { TestClient } from '../testing/client';
import { CampaignCampController } from './CampaignCampController';
import { CampaignManager } from './CampaignManager';
import { CampaignMemberController } from './CampaignMemberController';
import { CampaignReclaimController } from './CampaignReclaimController';
import { MilestoneController } from './milestones/MilestoneController';

let client: TestClient;
const heard: string[] = [];
const hear = (cellId: string, ...names: EventKey<string>[]) => {
  for (const name of names) vlt.event.on(name, (_, id) => id === cellId && heard.push(name), 'test');
};

beforeEach(() => {
  heard.length = 0;
});
afterEach(async () => {
  vlt.event.offs('test');
  await client.stop();
});

/** Both sides know the same, down to the last cell. */
async function expectAgreement() {
  const { member, campaign } = await client.truth();
  const { wonder, quest, ...rest } = campaign;
  const quests = Object.fromEntries(Object.entries(quest).map(([id, group]) => [id, group.quests]));
  expect(client.known()).toEqual({ member, campaign: { ...rest, quest: quests } });
}
const build = (cellId: string, buildingId: string) =>
  NetManager.request(ApiMethods.CampaignBuildingConstruct, { cellId, buildingId, flip: false });
const cards = () => Object.values(GameContext.getMember()?.building ?? {});

/** Lets a member earn until his town is full. */
const crowd = (state: State) => inCampaign(state, (realm) => advanceMember(realm, state.id, 100 * 86_400_000));

/** Land that can be claimed now. */
const freeLand = () =>
  Object.values(client.campaign.map)
    .filter((cell) => !cell.fog && cell.state === CampaignCellState.RAW && cell.isOperateCell())
    .map((cell) => cell.id);

describe('a campaign in the game edition', () => {
  it('claims, builds and earns in step with the server', async () => {
    client = await TestClient.start();
    await client.leaveFirstCampaign();
    for (const land of freeLand().slice(0, 2)) await CampaignReclaimController.reclaimLand(land);
    await client.change(({ own }) => {
      own.landProgress = 12;
    });
    await CampaignManager.refresh();

    const [land = ''] = freeLand();
    const { CAMPAIGN_CELL_CLAIM_START, CAMPAIGN_CELL_CLAIM_COMPLETE, CAMPAIGN_CELL_BUILD_COMPLETE } = EventName;
    hear(land, CAMPAIGN_CELL_CLAIM_START, CAMPAIGN_CELL_CLAIM_COMPLETE, CAMPAIGN_CELL_BUILD_COMPLETE);
    const price = CampaignMemberController.getReclaimPrice();
    const seconds = CampaignMemberController.getLandClaimTime();
    const rich = client.campaign.developmentValue;
    await CampaignReclaimController.reclaimLand(land);
    expect(rich - client.campaign.developmentValue).toBe(price);
    await expectAgreement();
    await client.pass(seconds - 0.5);
    expect(client.campaign.getCellModel(land)?.state).toBe(CampaignCellState.IN_CLAIM);
    await client.pass(0.9); // the clock asks as soon as it is due
    expect(client.campaign.getCellModel(land)?.state).toBe(CampaignCellState.CLAIMED);
    await expectAgreement();

    const card = cards().find((one) => !one.cellId);
    await build(land, card?.id ?? '');
    await expectAgreement();
    await client.pass(130);
    expect(client.campaign.getCellModel(land)?.hasBuilding).toBe(true);
    expect(heard).toEqual([CAMPAIGN_CELL_CLAIM_START, CAMPAIGN_CELL_CLAIM_COMPLETE, CAMPAIGN_CELL_BUILD_COMPLETE]);

    await client.change(crowd); // moods stay as they are, and with them the rates
    await CampaignManager.refresh();
    CampaignManager.stopCampaignRefreshTimer();
    const before = client.campaign.developmentValue;
    await client.pass(300);
    CampaignManager.handleResourcesEarn(); // the last one was up to 300 ms ago
    const { campaign } = await client.truth();
    const own = campaign.member[client.campaign.selfShortId];
    expect(client.campaign.developmentValue).toBeGreaterThan(before);
    expect(client.campaign.development).toEqual(own?.development);
    expect(client.campaign.population).toEqual(own?.population);
  }, 60_000);
});

describe('whatever players do, both sides know the same', () => {
  it.each(['game', 'focus'] as const)(
    'in the %s edition',
    async (edition) => {
      const random = seededRandom(`${edition} 3`);
      client = await TestClient.start({ edition });
      await expectAgreement();
      await client.leaveFirstCampaign();
      const land = () => pick(random() < 0.8 ? freeLand() : Object.keys(client.campaign.map), random) ?? '';
      const card = () => pick(cards(), random)?.id ?? '';
      const owned = () => Object.values(client.campaign.map).filter((cell) => cell.belongSelf() && !cell.building);
      const deeds = [
        () => CampaignReclaimController.reclaimLand(land()),
        () => CampaignReclaimController.preClaimLand(land()),
        () => CampaignReclaimController.cancelClaimLand(land()),
        () => CampaignReclaimController.completeClaim(client.campaign.oneself.claimQueue[0] ?? land()),
        () => build(pick(owned(), random)?.id ?? land(), card()),
        () => build(pick(owned(), random)?.id ?? land(), card()),
        () => CampaignCampController.upgradeCamp(),
        () => CampaignCampController.getTasks(),
        () => CampaignCampController.pauseMaterialOutput('1002'),
        () => CampaignCampController.resumeMaterialOutput('1002'),
        () => CampaignManager.timeJump(),
        () => MilestoneController.claimRewards(String(between(101, 105, random))),
        () => client.change((state) => grant(state, [{ type: '2', id: '100002', value: 1 }])),
        () => client.change((state) => inCampaign(state, (realm) => advanceMember(realm, state.id, 600_000))),
      ];
      for (let step = 0; step < 150; step++) {
        await pick(deeds, random)?.();
        await client.answers(); // a refresh gives way to any other request
        await CampaignManager.refresh();
        await expectAgreement();
        if (random() < 0.2) client.skip(between(1, 40, random) ** 3);
        await client.pass(between(0, 20, random));
      }
      expect(Object.values(client.campaign.map).filter((cell) => cell.hasBuilding).length).toBeGreaterThan(4);
    },
    120_000,
  );
});
