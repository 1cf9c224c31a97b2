import type { Container } from 'pixi.js';
import { afterEach, expect, it, vi } from 'vitest';
import { STEPS } from '../../../../rules/guide';
import type { ICardPack } from '../../../../rules/member';
import { BuildingDetailPage } from '../../../buildings/detail/BuildingDetailPage';
import { BuildingModel } from '../../../campaign/BuildingModel';
import { MilestoneController } from '../../../campaign/milestones/MilestoneController';
import { CardPackPage } from '../../../collections/packs/CardPackPage';
import { provide } from '../../../core/Features';
import { GameContext } from '../../../core/GameContext';
import { PageID } from '../../../core/PageID';
import { StorageItemKey } from '../../../core/StorageItemKey';
import { Root } from '../../../engine/node';
import type { BasePage } from '../../../framework/BasePage';
import { vlt } from '../../../framework/vlt';
import { enterTown } from '../../../testing/town';
import { TutorialController } from '../TutorialController';
import { TutorialQuestModel } from '../TutorialQuestModel';
import { kindOf } from './kinds';

afterEach(() => void vi.restoreAllMocks());

function sceneOf(stepId: string) {
  const row = vlt.config.get('Tutorial', stepId);
  if (!row) throw new Error(`no step ${stepId}`);
  const quest = new TutorialQuestModel({ questId: '178', state: 1, statistics: [] });
  return { kind: kindOf(row.Type), scene: { row, quest } };
}
function isShown(stepId: string) {
  const { kind, scene } = sceneOf(stepId);
  return kind?.isDue?.(scene) ?? true;
}
/** What the step points at. */
const find = (stepId: string) => {
  const { kind, scene } = sceneOf(stepId);
  return isShown(stepId) ? (kind?.find?.(scene) as Container | undefined) : undefined;
};

/** The player sees this page and nothing else. */
function stand<Given extends unknown[], Page extends BasePage>(
  page: Page & { onEnter(...given: Given): void },
  ...given: Given
) {
  page.label = PageID[page.pageId];
  const root = new Root();
  root.addChild(page);
  page.onEnter(...given);
  vi.spyOn(vlt.ui, 'isPageOpen').mockImplementation((id) => id === page.pageId);
  vi.spyOn(vlt.ui, 'getPage').mockReturnValue(page as never);
  vi.spyOn(vlt.ui, 'getTopPage').mockReturnValue(page as never);
  vi.spyOn(vlt.ui, 'PageRoot', 'get').mockReturnValue(root as never);
  return page;
}

const OPEN = { drawCount: 1, seriesDrawCount: 1 };
const FESTIVAL = { drawCount: 0, expiredAt: 4e12 }; // the page begins with what runs out
const full = { buildingBagLimit: 1 };
it.each<[purse: string, gems: number, cardPack: Record<string, ICardPack>, more: object, target: string | undefined]>([
  ['gems for a card', 50, { 10001: OPEN }, {}, 'oneBtn'],
  ['too few gems', 49, { 10001: OPEN }, {}, undefined],
  ['a free card in another pack than the first', 0, { 10000: { drawCount: 0 }, 20001: FESTIVAL }, {}, 'a pack'],
  ['no gems, and nothing free', 0, { 10000: OPEN, 20001: FESTIVAL }, {}, undefined],
  ['gems for a card, but not for a place to keep it', 50, { 10001: OPEN }, full, undefined],
  ['gems for both', 500, { 10001: OPEN }, full, 'close'],
])('who has %s is sent to the packs only if there is something to do', async (_, gems, cardPack, more, target) => {
  await enterTown({
    member: {
      ...{ building: { h: { configId: '10001' } }, buildingBagLimit: 50, cardPack, campaignClearTimes: 2, ...more },
      ...{ currency: { 1: { gained: gems, lost: 0 }, 3: { gained: 20, lost: 0 } }, milestone: { 101: true } },
      gachaSetting: { autoDismantle: false, quailtyLimit: '2', advancedDismantle: false },
    },
  });
  provide({ MilestoneController });
  const isOnMap = vi.spyOn(GameContext, 'isCampaignPageInFront').mockReturnValue(true);
  expect(isShown(STEPS.openPacks)).toBe(target !== undefined);
  isOnMap.mockReturnValue(false);
  const page = stand(new CardPackPage());
  const pointedAt = find(STEPS.drawCard);
  const isFreePack = pointedAt !== undefined && pointedAt === page.getOptionView('10000');
  expect(isFreePack ? 'a pack' : pointedAt?.label).toBe(target);
});

it('points at nothing that an alert covers', async () => {
  const tutorialQuest = { questId: '111', state: 1, statistics: [] };
  const cardPack = { 10000: { drawCount: 0 }, 20001: FESTIVAL };
  const gachaSetting = { autoDismantle: false };
  await enterTown({ member: { tutorialQuest, cardPack, gachaSetting, buildingBagLimit: 50, currency: {} } });
  provide({ MilestoneController });
  vi.spyOn(GameContext, 'isCampaignPageInFront').mockReturnValue(false);
  const page = stand(new CardPackPage());
  const open = vi.spyOn(vlt.ui, 'open').mockReturnValue();
  TutorialController.init();
  TutorialController.refreshTutorialStep();
  expect(open.mock.lastCall?.[1]).toMatchObject({ targetNode: page.getOptionView('10000') });
  open.mockClear();
  vi.spyOn(vlt.ui, 'getTopPage').mockReturnValue({ pageId: PageID.CommonAlert } as never);
  TutorialController.refreshTutorialStep();
  expect(open).not.toHaveBeenCalled();
});

it.each([
  [1e9, 'levelBtn'],
  [20, 'optionBtn'],
  [0, 'levelBtn'], // grey: nothing points at it
])('who raises five levels at once and has %i development is shown %s', async (development, button) => {
  const { campaign } = await enterTown({
    member: { campaignClearTimes: 2, milestone: { 101: true } },
    prepare: ({ member: { p0: own } }) => {
      if (own) own.development = { gained: development, lost: 0 };
    },
  });
  vi.spyOn(MilestoneController, 'isAttributeActive').mockReturnValue(true);
  provide({ MilestoneController });
  vlt.storage.set(StorageItemKey.BUILDING_UPGRADE_OPTION, '2');
  const cell = Object.values(campaign.map).find(({ building }) => building?.isBuilt());
  const building = cell?.building;
  if (!(building instanceof BuildingModel)) throw new Error('no building');
  building.updateModel({ level: 1 });
  stand(new BuildingDetailPage(), { building, cellId: cell?.id });
  expect(find(STEPS.levelUp)?.label).toBe(button);
});
