import { afterEach, expect, it } from 'vitest';
import { material } from '../../../rules/items';
import { grant } from '../../../server/grant';
import { CampaignManager } from '../../campaign/CampaignManager';
import { Box } from '../../engine/box';
import { worldPos } from '../../engine/space';
import { TestScreen } from '../../testing/screen';
import { CampaignHomeController, StatisticType } from './CampaignHomeController';
import { CampaignHomePage } from './CampaignHomePage';
import { CampaignHomeUpgradeView } from './CampaignHomeUpgradeView';
import { getStatistics } from './statistics';

let screen: TestScreen;
afterEach(() => screen.stop());

const { LandProgress, Population, PopulationDemand, PopulationFillRate, Happiness, Production } = StatisticType;

it('shows the figures that the player has come to know, with the next aim', async () => {
  screen = await TestScreen.start();
  const figures = async (clears: number, productionEnable: boolean) => {
    await screen.client.change(({ member, own }) => {
      member.campaignClearTimes = clears;
      own.productionEnable = productionEnable;
    });
    await CampaignManager.refresh();
    return getStatistics(screen.client.campaign);
  };
  const typesOf = async (clears: number, production = false) =>
    (await figures(clears, production)).map(({ type }) => type);
  expect(await typesOf(0)).toEqual([LandProgress, Population]);
  expect(await typesOf(1)).toEqual([LandProgress, Population, PopulationDemand, PopulationFillRate]);
  expect(await typesOf(5, true)).toEqual([
    ...[LandProgress, Population, PopulationDemand, PopulationFillRate, Happiness, Production],
  ]);

  const { campaign } = screen.client;
  const own = campaign.oneself;
  const show = (change: Partial<typeof own>) => {
    Object.assign(own, { population: { gained: 120, lost: 0 }, populationOccupy: 100, ...change });
    return getStatistics(campaign);
  };
  const [, , , scarce, sad] = show({ populationBuffId: '102', happinessBuffId: '101' });
  expect(scarce).toMatchObject({ value: expect.stringMatching(/^120%\/\d+%$/), mark: 1 / 2 });
  expect(sad).toMatchObject({ value: expect.stringMatching(/^\d.*\/\d+$/), mark: 1 / 6 });
  expect(CampaignHomeController.getStatisticTargetDesc(PopulationFillRate)).toMatch(/target\.102$/);
  const [, , , enough] = show({ populationBuffId: '104' });
  expect(enough).toMatchObject({ value: '120%', mark: 5 / 6 });
  expect(CampaignHomeController.getStatisticTargetDesc(PopulationFillRate)).toBeUndefined();
  expect(show({ production: { gained: 120, lost: 0 }, productionLimit: 100 }).at(-1)).toMatchObject({
    ...{ value: '120/100', filled: 1 },
  });
  expect(show({ productionLimit: 0 }).at(-1)).toMatchObject({ value: '120', filled: 0 });
}, 30_000);

it('leaves room for its buttons when the town has every bonus', async () => {
  screen = await TestScreen.start();
  Object.assign(screen.client.campaign, {
    timeJumpExpiredAt: Number.MAX_SAFE_INTEGER,
    celebritySetBuff: { 101: true },
  });
  Object.assign(screen.client.campaign.oneself, {
    ...{ happinessBuffId: '103', populationBuffId: '104', productivityBuffId: '103', productionEnable: true },
  });
  const page = screen.show(new CampaignHomePage());
  const [picture, bonuses, button] = ['infoView', 'buffList', 'taskBtn'].map((name) => {
    const box = page.getChildByLabel(name, true);
    if (!(box instanceof Box)) throw new Error(`no ${name}`);
    const { y } = worldPos(box);
    return { count: box.children.length, top: y + box.boxHeight / 2, foot: y - box.boxHeight / 2 };
  });
  expect(bonuses?.count).toBe(5);
  expect(button?.top).toBeLessThan(bonuses?.foot ?? 0);
  expect(button?.foot).toBeGreaterThan(picture?.foot ?? 0);
}, 30_000);

it('raises the town hall when there are people and goods enough', async () => {
  screen = await TestScreen.start();
  const { client } = screen;
  const upgrade = 'root/board/btns/upgradeBtn';
  const set = async (people: number, development: number) => {
    await client.change(({ own }) => {
      own.population = { gained: people, lost: 0 };
      own.development = { gained: development, lost: 0 };
    });
    await CampaignManager.refresh();
    return screen.show(new CampaignHomeUpgradeView());
  };
  await screen.tap(await set(0, 1e5), upgrade);
  expect(screen.said).toBe('CampaignRes.tip.notEnough.population');
  await screen.tap(await set(900, 0), upgrade);
  expect([screen.said, client.campaign.camp.level]).toEqual(['CampaignHomePage.tip.upgradeCostNotEnough', 1]);
  const page = await set(900, 1e5);
  await screen.tap(page, upgrade);
  await screen.tap(page, upgrade);
  expect(client.campaign.camp.level).toBe(3);

  await client.change((state) => {
    state.own.camp.level = 9;
    grant(
      state,
      ['1001', '1002', '1003'].map((id) => material(id, 200)),
    );
  });
  await screen.tap(await set(900, 1e5), upgrade);
  expect(client.campaign.camp.reachMaxLevel()).toBe(true);
}, 30_000);
