import { afterEach, expect, it, vi } from 'vitest';
import { CampaignType, type ICampaign, type IQuestBaseGroup } from '../../../rules/campaign';
import { gems } from '../../../rules/items';
import { GameContext } from '../../core/GameContext';
import { NetManager } from '../../core/NetManager';
import { Root } from '../../engine/node';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { CampaignQuestWidget } from '../../home/overlay/CampaignQuestWidget';
import { enterTown } from '../../testing/town';
import { CampaignQuestPage } from './CampaignQuestPage';
import { CampaignQuestResetWidget } from './CampaignQuestResetWidget';

afterEach(() => void vi.restoreAllMocks());

const GOALS = { '101': 1000, '102': 5000, '103': 9000 };

async function openGoals(progress: number, change: (record: ICampaign) => void = () => {}) {
  const town = await enterTown({
    member: { campaignClearTimes: 0, tutorialQuest: { questId: '101', state: 1, statistics: [] } },
    prepare(record) {
      const [questId = ''] = Object.keys(Object.values(record.quest)[0]?.quests ?? {});
      const group = (goal: number): IQuestBaseGroup => ({
        quests: { [questId]: { progress: Math.min(goal, progress), goal } },
        rewards: [gems(20)],
      });
      record.quest = Object.fromEntries(Object.entries(GOALS).map(([id, goal]) => [id, group(goal)]));
      for (const { development } of Object.values(record.member)) Object.assign(development, { gained: 0, lost: 0 });
      change(record);
    },
  });
  const open = vi.spyOn(vlt.ui, 'open').mockImplementation(() => {});
  const page = new CampaignQuestPage();
  new Root().addChild(page);
  page.onEnter();
  const rows = () =>
    Reflect.get(page, 'list').itemViews as { vm: Record<string, unknown>; getBtn: { active: boolean } }[];
  const member = GameContext.getMember();
  if (!member) throw new Error('nobody there');
  return { ...town, member, page, open, rows, percent: () => Reflect.get(page, 'progressValue').string };
}

it.each([
  [0, '0%', [0, 0, 0, 0, 0]],
  [500, '16%', [0.5, 0, 0, 0, 0]],
  [2000, '41%', [1, 0.5, 0, 0, 0]],
  [4000, '58%', [1, 1, 0.5, 0, 0]],
  [9000, '100%', [1, 1, 1, 1, 1]],
])('with %i the player has come %s of the way', async (progress, percent, road) => {
  const goals = await openGoals(progress);
  expect(goals.percent()).toBe(percent);
  const halves = goals.rows().flatMap(({ vm }) => [vm.before, vm.behind]);
  expect(halves.slice(0, 5)).toEqual(road);
});

it('offers each reward once, and the guide the first of them', async () => {
  const { campaign, page, open, rows } = await openGoals(5000, ({ member }) => {
    for (const one of Object.values(member)) one.questReward = { '101': true };
  });
  const claimable = () => rows().map(({ getBtn }) => getBtn.active);
  expect(claimable()).toEqual([false, true, false]);
  expect(page.getUnclaimedGroup()).toBe(rows()[1]);
  vi.spyOn(NetManager, 'request').mockImplementation(async () => {
    campaign.oneself.questReward['102'] = true;
    return { isSuccess: true, data: { rewards: [gems(20)] } };
  });
  await Reflect.apply(Reflect.get(page, 'claim'), page, []);
  expect(claimable()).toEqual([false, false, false]);
  expect(open).toHaveBeenCalledTimes(1);
  expect(page.getUnclaimedGroup()).toBeUndefined();
});

it('the goals at home point on to the next land as soon as the guide leads there', async () => {
  const { member } = await openGoals(9000, ({ member }) => {
    for (const one of Object.values(member)) one.questReward = { '101': true, '102': true, '103': true };
  });
  const widget = new CampaignQuestWidget();
  const isPointingOn = (questId: string) => {
    member.tutorialQuest.questId = questId;
    widget.updateContent();
    return Reflect.get(widget, 'complete').active;
  };
  expect(['101', '131'].map(isPointingOn)).toEqual([false, true]);
});

it('has no rewards for those who have outgrown the land', async () => {
  const { rows } = await openGoals(5000, ({ member }) => {
    for (const one of Object.values(member)) one.stageEarningRate = 0.5;
  });
  expect(rows().map(({ getBtn }) => getBtn.active)).toEqual([false, false, false]);
});

it.each([
  [2, 'resettleAllGoals'],
  [3, 'resettle'],
])('after %i clears a locked team names the goals that the server asks for', async (clears, tip) => {
  vi.spyOn(i18n, 't').mockImplementation((key) => key);
  await openGoals(500, (record) => {
    record.type = CampaignType.COOP;
    record.quest = { '201': record.quest['101'] ?? { quests: {} } };
  });
  const member = GameContext.getMember();
  if (member) member.campaignClearTimes = clears;
  const tips = vi.spyOn(GameContext, 'showTips').mockImplementation(() => {});
  const widget = new CampaignQuestResetWidget();
  widget.initContent();
  Reflect.get(widget, 'onResetClick').call(widget);
  expect(tips).toHaveBeenCalledWith(`CampaignQuestPage.tip.${tip}`);
});
