import { afterEach, expect, it, vi } from 'vitest';
import { STEPS, type StepName } from '../../../../rules/guide';
import { MilestoneController } from '../../../campaign/milestones/MilestoneController';
import { ConfigName } from '../../../core/ConfigName';
import { provide } from '../../../core/Features';
import { GameContext } from '../../../core/GameContext';
import { vlt } from '../../../framework/vlt';
import { enterTown } from '../../../testing/town';
import { TutorialQuestModel } from '../TutorialQuestModel';
import { kindOf } from './kinds';

afterEach(() => void vi.restoreAllMocks());

const NOW = 1_000_000;

/** What the player has, and when villagers and scouts have something new. */
interface Scene {
  gems?: number;
  claimed?: boolean;
  development?: number;
  completeAt?: number;
  wood?: number;
  refresh?: number;
}

/** A player of the third campaign, whose guide could point at anything on the home screen. */
async function isDue(step: StepName, questId: string, scene: Scene) {
  const { gems = 0, claimed, development = 0, completeAt = 0, wood = 0, refresh = NOW + 1 } = scene;
  const stock = (gained: number) => ({ gained, lost: 0 });
  const { campaign } = await enterTown({
    member: {
      campaignClearTimes: 2,
      currency: { 1: stock(gems), 3: stock(20) },
      cardPack: { 10001: { drawCount: 0, seriesDrawCount: 1 } },
      milestone: { 101: true, ...(claimed && { 102: true }) },
    },
    prepare({ member: { p0: own } }) {
      if (!own) return;
      own.development = stock(development);
      own.landProgress = 4;
      own.material = { 1002: stock(wood) };
      const wish = { claimed: false, materials: [{ type: '4', id: '1002', value: 16 }] };
      own.npcQuest = { quest: { 0: wish }, refresh: new Date(refresh).toISOString() } as never;
      own.trade = { scout: { 101: { unlocked: true, completeAt, dispatchPrice: 100 } } } as never; // no city is asked for
    },
  });
  provide({ MilestoneController });
  vi.spyOn(GameContext, 'isCampaignPageInFront').mockReturnValue(true);
  vi.spyOn(campaign, 'getNowTime').mockReturnValue(NOW);
  const row = vlt.config.get(ConfigName.Tutorial, STEPS[step]);
  if (!row) throw new Error(`no step ${step}`);
  return kindOf(row.Type)?.isDue?.({ row, quest: new TutorialQuestModel({ questId, state: 1, statistics: [] }) });
}

it.each<[step: StepName, quest: string, way: string, scene: Scene, isDue: boolean]>([
  ['openPacksForTen', '148', 'to the packs with gems for ten cards', { gems: 500 }, true],
  ['openPacksForTen', '148', 'to the packs without them', { gems: 499 }, false],
  ['openMilestones', '148', 'to a milestone that pays for them', {}, true],
  ['openMilestones', '148', 'to milestones when all have paid', { claimed: true }, false],
  ['openTrade', '183', 'to a scout who can be sent', { development: 100 }, true],
  ['openTrade', '183', 'to a scout who can’t be paid', { development: 99 }, false],
  ['openTrade', '183', 'to a scout who is still away', { development: 100, completeAt: NOW + 1000 }, false],
  ['openTrade', '183', 'to a scout who is back', { completeAt: NOW - 1 }, true],
  ['tapTownHall', '173', 'to villagers who can be helped', { wood: 16 }, true],
  ['tapTownHall', '173', 'to villagers who want what is not there', { wood: 15 }, false],
  ['tapTownHall', '173', 'to villagers with new wishes', { refresh: NOW }, true],
])('step %s of quest %s leads %s: %j', async (step, quest, _, scene, expected) => {
  expect(await isDue(step, quest, scene)).toBe(expected);
});
