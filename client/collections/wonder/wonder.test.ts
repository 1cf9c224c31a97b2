import { afterEach, expect, it, vi } from 'vitest';
import type { IWonder } from '../../../rules/campaign';
import { material } from '../../../rules/items';
import { grant } from '../../../server/grant';
import type { State } from '../../../server/state';
import { CampaignManager } from '../../campaign/CampaignManager';
import { EventName } from '../../core/EventName';
import { features, provide } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { StorageItemKey } from '../../core/StorageItemKey';
import { vlt } from '../../framework/vlt';
import { inside } from '../../testing/inside';
import { TestScreen } from '../../testing/screen';
import { enterTown, hear } from '../../testing/town';
import { collections } from '../features';
import { CampaignWonderController } from './CampaignWonderController';
import { CampaignWonderModel } from './CampaignWonderModel';
import { WonderDonateView } from './WonderDonateView';
import { WonderPage } from './WonderPage';

const wonder = (change: Partial<IWonder> = {}): IWonder => ({
  ...{ wonderId: '6', cellId: '3-3', stageId: '201', point: 0, stageStartTime: 0 },
  ...{ exchange: {}, rank: { 201: { member: {} } }, altar: {}, ...change },
});
const chain = (...ids: string[]) => Object.fromEntries(ids.map((id) => [id, { member: {} }]));

afterEach(() => void vi.restoreAllMocks());

it.each([
  ['begun', {}, 0, undefined, undefined, 0],
  ['half way', { stageId: '203', point: 10_000, rank: chain('201', '202', '203') }, 2, 'Parthenon_02-2X', '202', 0.625],
  ['complete', { stageId: '0', rank: chain('201', '202', '203', '204') }, 4, 'Parthenon_04-2X', '204', 1],
] as const)(
  'a wonder %s knows its stage, its looks and its altar',
  async (_, change, index, image, altar, progress) => {
    await enterTown();
    const model = new CampaignWonderModel(wonder(change));
    expect([model.getCurrentStageIndex(), model.getWonderImage(), model.getAltarStageConfig()?.WonderStageID]).toEqual([
      index,
      image,
      altar,
    ]);
    expect(model.getTotalProgress()).toBe(progress);
  },
);

it('a patch replaces what it holds and tells of another stage once', async () => {
  await enterTown();
  const model = new CampaignWonderModel(wonder({ rank: chain('201'), altar: { p0: { spinTimes: 1, materials: [] } } }));
  expect(model.updateModel({ stageId: '201', point: 7 })).toBe(false);
  expect([model.point, model.getMemberAltar()?.spinTimes, model.timeCondition]).toEqual([7, 1, 43_200]);
  expect(model.updateModel({ stageId: '202', rank: chain('202') })).toBe(true);
  expect([Object.keys(model.rank), model.point, model.pointCondition]).toEqual([['202'], 7, 18_000]);
});

it('nobody may leave with a reward unclaimed; a finished wonder is reported once', async () => {
  const { campaign } = await enterTown({ members: 2 });
  expect(CampaignWonderController.isAllRewardsClaimed()).toBe(true); // there is no wonder
  const model = new CampaignWonderModel(wonder({ rank: { 201: { member: { p0: { rewards: [] } } } } }));
  Object.assign(campaign, { wonder: model });
  expect(CampaignWonderController.isAllRewardsClaimed()).toBe(false);
  model.updateModel({ rank: { 201: { member: { p0: { rewards: [], claimed: true } } } } });
  expect(CampaignWonderController.isAllRewardsClaimed()).toBe(true);

  const wonderBuilt = vi.fn();
  Object.assign(features, { TrackingManager: { wonderBuilt } });
  vlt.storage.set(StorageItemKey.TRACK_CAMPAIGN_WONDER_BUILT, true);
  CampaignWonderController.init();
  expect(wonderBuilt).not.toHaveBeenCalled();
  model.updateModel({ stageId: '0', stageStartTime: campaign.createdAt + 7_200_500 });
  for (let i = 0; i < 2; i++) vlt.event.emit(EventName.CAMPAIGN_WONDER_STAGE_CHANGE);
  expect(wonderBuilt.mock.calls).toEqual([[true, 7200]]);
  Reflect.deleteProperty(features, 'TrackingManager');
});

const MATERIALS = ['1001', '1002', '1003', '1004', '1005'];
const supply = (state: State) => {
  grant(
    state,
    MATERIALS.map((id) => material(id, 3000)),
  );
  if (state.campaign.wonder) state.campaign.wonder.point = 2490;
};

it('is built on its page: a donation ends the stage, then its chest and the altar open', async () => {
  provide(collections);
  const screen = await TestScreen.start();
  await screen.client.change(supply);
  const stages = hear(EventName.CAMPAIGN_WONDER_STAGE_CHANGE);
  await CampaignManager.refresh();
  const page = screen.show(new WonderPage());
  await screen.tap(page, 'root/board/tabView/tab1');
  expect(screen.said).toBe('WonderPage.tip.altarNotOpen');

  const donation = screen.show(new WonderDonateView(), 1);
  const slider = inside(donation, 'slider');
  slider.onSlide(1);
  expect(inside(donation, 'count')).toBe(10); // no more than the stage still needs
  await screen.client.change(({ campaign }) => {
    if (campaign.wonder) campaign.wonder.point += 4;
  });
  await CampaignManager.refresh();
  expect(inside(donation, 'count')).toBe(6); // somebody else has given, too
  await Reflect.apply(inside(donation, 'donate'), donation, []);
  donation.destroy();
  expect(GameContext.getCampaign()?.wonder).toMatchObject({ stageId: '102', point: 0 });
  expect(stages).toHaveLength(1);

  await screen.tap(page, 'root/board/tabView/tab1');
  const spins = () => GameContext.getCampaign()?.wonder?.getMemberAltar()?.spinTimes;
  expect([inside(page, 'altar').active, spins()]).toEqual([true, 3]);
  await screen.tap(inside(page, 'spinBtn'));
  expect(spins()).toBe(2);

  const [chest] = inside(page, 'stages.list.itemViews');
  expect(CampaignWonderController.isAllRewardsClaimed()).toBe(false);
  await screen.tap(inside(chest, 'btn'));
  expect(CampaignWonderController.isAllRewardsClaimed()).toBe(true);
  expect(chest.vm.claimed).toBe(true); // the page has drawn it again
  page.destroy();
  await screen.stop();
});
