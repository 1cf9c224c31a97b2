import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import type { ICampaign, IQuestBaseGroup } from '../../../rules/campaign';
import { CampaignManager } from '../../campaign/CampaignManager';
import { beginNews } from '../../campaign/news';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { vlt } from '../../framework/vlt';
import { enterTown, hear } from '../../testing/town';
import { VeltariSDK } from '../../toolkit/VeltariSDK';
import { CampaignQuestController } from './CampaignQuestController';

/** The first two groups ask for so much development. */
const GOALS = [1000, 5000];
const quests = (record: ICampaign, goal: number, progress = 0): IQuestBaseGroup => {
  const [id = ''] = Object.keys(Object.values(record.quest)[0]?.quests ?? {});
  return { quests: { [id]: { progress, goal } } };
};
const open = () => vi.spyOn(vlt.ui, 'openOrderly').mockResolvedValue();

async function enter(clears = 3, more: Partial<ICampaign> = {}, pages: PageID[] = []) {
  const town = await enterTown({
    member: { campaignClearTimes: clears, tutorialQuest: { questId: '', state: 3, statistics: [] } },
    pages,
    prepare(record) {
      const [a = 0, b = 0] = GOALS;
      record.quest = { '101': quests(record, a), '102': quests(record, b) };
      for (const { development } of Object.values(record.member)) Object.assign(development, { gained: 0, lost: 0 });
      Object.assign(record, more);
    },
  });
  beginNews();
  CampaignQuestController.init();
  const clearFirst = () =>
    town.campaign.updateModel({ _id: town.record._id, quest: { '101': quests(town.record, 1000, 1000) } });
  return { ...town, clearFirst };
}

beforeEach(() => void vi.useFakeTimers({ now: 1_000_000 }));
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

it('counts on between answers, but only the server says that a group is clear', async () => {
  const { campaign, clearFirst } = await enter();
  const refresh = vi.spyOn(CampaignManager, 'refresh').mockResolvedValue(undefined);
  const heard = hear(EventName.CAMPAIGN_QUEST_GROUP_CLEAR);
  campaign.oneself.development.gained = 1200;
  vlt.event.emit(EventName.CAMPAIGN_RES_CHANGE);
  expect(Object.values(campaign.quest).map(({ mainQuest }) => mainQuest?.progress)).toEqual([1000, 1200]);
  expect(campaign.getQuestClearCount()).toBe(0);
  await vi.advanceTimersByTimeAsync(0);
  expect(refresh).toHaveBeenCalledTimes(1);
  clearFirst();
  clearFirst();
  expect(heard).toEqual([[EventName.CAMPAIGN_QUEST_GROUP_CLEAR, '101']]);
});

it('celebrates a group once, after the focus page is closed, and not with newcomers', async () => {
  const { clearFirst } = await enter(3, {}, [PageID.FocusPage]);
  const events = open();
  vlt.ui.open(PageID.FocusPage);
  clearFirst();
  expect(events).not.toHaveBeenCalled();
  vlt.ui.close(PageID.FocusPage);
  CampaignQuestController.checkQuestGroupClear();
  CampaignQuestController.checkQuestGroupClear();
  expect(events).toHaveBeenCalledTimes(1);

  (await enter(1)).clearFirst();
  expect(open()).not.toHaveBeenCalled();
});

it.each([
  ['a newcomer must finish', 2, {}, false, false],
  ['a newcomer who has finished may go', 2, {}, true, false],
  ['whoever is alone may go at any time', 3, {}, false, true],
  ['a team needs its first group', 3, { type: 1 }, false, false],
] as const)('%s', async (_, clears, more, isClear, canLeave) => {
  const { campaign, record, clearFirst } = await enter(clears, more);
  if (isClear) {
    clearFirst();
    campaign.updateModel({ _id: record._id, quest: { '102': quests(record, 5000, 5000) } });
  }
  expect(CampaignQuestController.isResetAvailable()).toBe(canLeave || isClear);
  const tips = vi.spyOn(GameContext, 'showTips').mockImplementation(() => {});
  expect(CampaignQuestController.canOpenResetPage(false)).toBe(!isClear); // a clear group has a reward to claim
  expect(tips).not.toHaveBeenCalled();
});

it('announces the next clear group when the player leaves the app', async () => {
  const push = vi.spyOn(VeltariSDK, 'pushNotification').mockImplementation(() => {});
  await enter(3, { questClearForecast: { '101': 5, '102': 1_000_900 } });
  CampaignQuestController.questClearNotification();
  expect(push.mock.calls.map(([id, , , , seconds]) => [id, seconds])).toEqual([[1005, 1]]);
  await enter(3, { questClearForecast: { '101': 0 } });
  CampaignQuestController.questClearNotification();
  expect(push).toHaveBeenCalledTimes(1);
});
