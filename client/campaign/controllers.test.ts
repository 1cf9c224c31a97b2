import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import type { ICampaign, ICampaignMember } from '../../rules/campaign';
import { development } from '../../rules/items';
import { ApiMethods } from '../core/ApiMethods';
import { ConfigName } from '../core/ConfigName';
import { GameContext } from '../core/GameContext';
import { NetManager } from '../core/NetManager';
import { PageID } from '../core/PageID';
import { StorageItemKey } from '../core/StorageItemKey';
import { TimerCategory } from '../core/TimerController';
import { vlt } from '../framework/vlt';
import { enterTown } from '../testing/town';
import { AttributeController } from './AttributeController';
import { BuildingModel } from './BuildingModel';
import { CampaignCampController } from './CampaignCampController';
import { CampaignMemberController } from './CampaignMemberController';
import { CampaignProgressController } from './CampaignProgressController';
import { create } from './campaignRequests';

type Page = PageID | undefined;
const opened = (open: { mock: { calls: unknown[][] } }) => open.mock.calls.map(([id, args]) => [id as Page, args]);

const unread: (() => void)[] = [];
const hearNews = () =>
  vi.spyOn(vlt.ui, 'openOrderly').mockImplementation(() => new Promise((read) => void unread.push(read)));
/** Puts the popup away that was opened last. */
async function read() {
  unread.at(-1)?.();
  await vi.advanceTimersByTimeAsync(0);
}

const ofPlayer = (change: Partial<ICampaignMember>) => (record: ICampaign) =>
  Object.assign(record.member.p0 ?? {}, change);

beforeEach(() => void vi.useFakeTimers({ now: 1_000_000 }));
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it.each(['game', 'focus'] as const)(
  "a team mate's time jump is told once in the %s edition, whoever asks, and confirmed when it was read",
  async (edition) => {
    const rewards = [development(9)];
    await enterTown({ edition, prepare: ofPlayer({ timeJumpEarning: { at: 1, duration: 60, rewards } }) });
    CampaignMemberController.init();
    const open = hearNews();
    const request = vi.spyOn(NetManager, 'request').mockResolvedValue({ isSuccess: false, errorCode: -1 });
    CampaignMemberController.checkTimeJumpChange();
    CampaignMemberController.checkTimeJumpChange();
    expect(opened(open)).toMatchObject([[PageID.TimeJumpResultView, { self: false, rewards, incProcessTime: 60 }]]);
    expect(request).not.toHaveBeenCalled();
    await read();
    expect(request).toHaveBeenCalledTimes(1);
    CampaignMemberController.init(); // though the answer got lost
    CampaignMemberController.checkTimeJumpChange();
    expect(open).toHaveBeenCalledTimes(1);
  },
);

it('a present that an earlier release has not counted, or that is too small to be seen, opens no empty popup', async () => {
  const open = hearNews();
  for (const rewards of [[], [development(0.4)]]) {
    await enterTown({ edition: 'focus', prepare: ofPlayer({ timeJumpEarning: { at: 1, duration: 60, rewards } }) });
    CampaignMemberController.init();
    CampaignMemberController.checkTimeJumpChange();
  }
  expect(open).not.toHaveBeenCalled();
});

describe('villager requests', () => {
  it('light their badge when they are new, and are announced for later', async () => {
    const refresh = new Date(1_090_000).toISOString();
    await enterTown({ prepare: ofPlayer({ npcQuest: { quest: {}, refresh, refreshTimes: 0 } }) });
    CampaignCampController.refreshTaskBadgeState();
    expect(CampaignCampController.showTaskBadge()).toBe(true);
    CampaignCampController.updateCacheTaskRefreshTime();
    expect(CampaignCampController.showTaskBadge()).toBe(false);
    expect(vlt.timer.getTimer(TimerCategory.CampaignTask)?.durationMilliseconds).toBe(90_000);
    vi.setSystemTime(1_090_000);
    CampaignCampController.refreshTaskBadgeState();
    expect(CampaignCampController.showTaskBadge()).toBe(true);
  });
});

it('the industrial summary knows who makes what, and of what', async () => {
  await enterTown();
  const rows = [...vlt.config.getAll(ConfigName.Attribute).values()].filter((row) => row.Type === '401');
  const product = rows.find((row) => row.ParameterB?.length);
  const raw = rows.find((row) => !row.ParameterB && row.ParameterA?.[0] === product?.ParameterB?.[0]);
  const rate = { valuePerTick: 6, interval: 3, checkTime: 0 };
  await enterTown({
    prepare: ofPlayer({
      materialEarnRate: [
        { ...rate, cellId: '1-1', attributeId: raw?.AttributeID ?? '' },
        { ...rate, cellId: '1-2', attributeId: raw?.AttributeID ?? '', pauseTime: 5 },
        { ...rate, cellId: '1-3', attributeId: product?.AttributeID ?? '' },
      ],
    }),
  });
  const summary = CampaignCampController.generateCampaignIndustrial();
  expect(summary[raw?.ParameterA?.[0] ?? '']).toMatchObject({
    earnRate: 2,
    hasPause: true,
    buildingState: { '1-1': false, '1-2': true },
    downstream: [{ productId: product?.ParameterA?.[0] }],
  });
});

describe('ages', () => {
  it('that were reached since the last look are greeted one by one', async () => {
    const { campaign, record } = await enterTown();
    const open = hearNews();
    CampaignProgressController.checkAgeChange();
    expect(open).not.toHaveBeenCalled();
    campaign.updateModel({ _id: record._id, age: '3' });
    CampaignProgressController.checkAgeChange();
    CampaignProgressController.checkAgeChange();
    expect(open.mock.calls.map(([, args]) => args)).toMatchObject([{ icon: 'BronzeAge' }, { icon: 'IronAge' }]);
    expect(vlt.storage.get(StorageItemKey.CAMPAIGN_AGE_CURRENT)).toBe('1'); // until they are read
    await read();
    expect(vlt.storage.get(StorageItemKey.CAMPAIGN_AGE_CURRENT)).toBe('3');
  });

  it('of a land that he has left in another tab are no news, nor remembered', async () => {
    const { campaign, record } = await enterTown();
    const open = hearNews();
    CampaignProgressController.checkAgeChange();
    vlt.storage.set(StorageItemKey.CAMPAIGN_REMEMBERED, 'the next land');
    vlt.storage.remove(StorageItemKey.CAMPAIGN_AGE_CURRENT);
    campaign.updateModel({ _id: record._id, age: '3' });
    CampaignProgressController.checkAgeChange();
    expect(open).not.toHaveBeenCalled();
    expect(vlt.storage.has(StorageItemKey.CAMPAIGN_AGE_CURRENT)).toBe(false);
    vlt.storage.remove(StorageItemKey.CAMPAIGN_REMEMBERED);
  });

  it('of a campaign follow from its quests, or from where it stands', async () => {
    const { record } = await enterTown();
    const getAgeList = (quest: ICampaign['quest'], age: string, cultureLevel = 20) =>
      CampaignProgressController.getAgeList({ ...record, quest, age, cultureLevel });
    const evolving = [...vlt.config.getAll(ConfigName.StageQuest).values()].find((row) => row.AgeEvolve === '1');
    const quest = { '101': { quests: { [evolving?.StageQuestID ?? '']: { progress: 0, goal: 1 } } } };
    expect(getAgeList(quest, '1')).toEqual(['1', '2']);
    expect(getAgeList(quest, '1', 1)).toEqual(['1']);
    expect(getAgeList({}, '3')).toEqual(['1', '2', '3']);
  });
});

describe('an attribute', () => {
  const row = { AttributeID: '1', Type: '101', BaseValue: 3, IntervalTime: 4, BaseValueLevelCoefficient: 2 };
  const texts = {
    'Attribute.desc.101': '{0} every {1}',
    'Attribute.desc.103': '{0}: <color=#bbf778>{1}',
    'Attribute.effectiveCondition.desc.1': 'all',
    'Unit.min.lower.abbr': 'm',
    'Unit.sec.lower.abbr': 's',
    'Unit.min': 'min',
  };
  const describeRow = (more: object = {}) => AttributeController.getAttributeDesc({ ...row, ...more } as never);

  it('tells what it brings and how often', async () => {
    await enterTown({ texts });
    expect(describeRow()).toBe('+3 every 4s');
    expect(describeRow({ Type: '103', BaseValue: 0.1, EffectiveConditionType: '1' })).toBe('all: <color=#bbf778>+10%');
    expect(describeRow({ Type: '103', BaseValue: -0.1, EffectiveConditionType: '1' })).toBe('all: <color=#FF9064>-10%');
    const times = [2.5, 60, 90, 120, 119.7].map(AttributeController.formatInterval);
    expect(times).toEqual(['2.5s', '60s', '1m30s', '2m', '2m']);
  });
  it.each(['game', 'focus'] as const)('of any kind is told in whole in the %s edition', async (edition) => {
    const files = import.meta.glob<Record<string, string>>('../../content/texts/en/*.ts', {
      eager: true,
      import: 'default',
    });
    await enterTown({ edition, texts: Object.assign({}, ...Object.values(files)) });
    const rows = [...vlt.config.getAll(ConfigName.Attribute).values()];
    const told = rows.map((one) => `${one.AttributeID}: ${AttributeController.getAttributeDesc(one)}`);
    expect(told.filter((text) => /[{}]|undefined|NaN/.test(text))).toEqual([]);
  });
  it('tells it by the minute in the focus edition', async () => {
    await enterTown({ texts, edition: 'focus' });
    expect(describeRow()).toMatch(/^\+45 every 1<img .*>min$/);
  });
  it('of a placed card is what its cell really earns', async () => {
    const { campaign } = await enterTown({ texts });
    const [rate] = campaign.oneself.developmentEarnRate;
    const card = new BuildingModel({ configId: '100001', level: 3, cellId: rate?.cellId });
    const preview = new BuildingModel({ configId: '100001', level: 3 });
    expect(AttributeController.getAttributeValue(row as never, undefined, preview)).toEqual({
      valuePerTick: 7,
      interval: 4,
    });
    expect(AttributeController.getAttributeValue(row as never, undefined, card)).toMatchObject({
      interval: rate?.interval,
    });
  });
});

it.each([
  [{ '1': '101', '6': '601', '7': 3, '200': 'x' }, { '1': '101' }],
  [
    { '1': '102', '6': '601', '7': 'x' },
    { '1': '102', '6': '601', '7': 2 },
  ],
  [
    { '1': '102', '7': '3' },
    { '1': '102', '7': 3 },
  ],
])('a new campaign with %o is asked for as %o', async (setting, sent) => {
  await enterTown();
  const request = vi.spyOn(NetManager, 'request').mockResolvedValue({ isSuccess: true });
  await create(setting);
  const from = GameContext.getCampaign()?._id;
  expect(request).toHaveBeenCalledWith(ApiMethods.CampaignCreate, { setting: sent, from }, undefined, true, false);
  expect(GameContext.getCampaign()).toBeDefined();
});
