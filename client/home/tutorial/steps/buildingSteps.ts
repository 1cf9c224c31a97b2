/*
 * Decides for the steps around land, cards and buildings when they may be shown and what they
 * point at. The table keeps no state: its functions ask the quest and whatever pages are open at
 * that moment, and a closed page gives undefined, which reads as not due or as no target. In the
 * construct panel the guide moves from the filter button to its option, then to a card and at last
 * to the build button, steered by isFiltered and hasBuildingSelected.
 */
import type { BuildingType } from '../../../../rules/card';
import { STEPS, TutorialType } from '../../../../rules/guide';
import { TutorialQuestCondition } from '../../../../rules/tutorial';
import type { BuildingDetailPage } from '../../../buildings/detail/BuildingDetailPage';
import type { BuildingOperationView } from '../../../buildings/operation/BuildingOperationView';
import type { BuildingModel } from '../../../campaign/BuildingModel';
import { GameContext } from '../../../core/GameContext';
import { PageID } from '../../../core/PageID';
import type { CampaignConstructView } from '../../../panels/land/CampaignConstructView';
import { FilterOptionView } from '../../../toolkit/filter/FilterOptionView';
import { FilterType } from '../../../toolkit/filter/options';
import { boardHead } from '../GuideBoard';
import { TutorialConst } from '../TutorialDefines';
import type { TutorialQuestModel } from '../TutorialQuestModel';
import { isLandWanted } from './cells';
import { canRaiseHall, isVillagerWaiting } from './help';
import { findNode, isInFront, isOpen, noneOpen, openPage, type StepKind, wordsOf } from './StepKind';

/**
 * The guard tests for a member that the guide calls, not for the class, so the page is imported as
 * a type only.
 */
const getPanel = () =>
  openPage(PageID.CampaignConstructView, (page): page is CampaignConstructView => 'getFirstBuilding' in page);
const getOperations = () =>
  openPage(PageID.BuildingOperationView, (page): page is BuildingOperationView => 'moveToCenter' in page);
const getDetails = () =>
  openPage(PageID.BuildingDetailPage, (page): page is BuildingDetailPage => 'isPropertyView' in page);
/** What a level brings stands below it. */
const getLevel = () => getDetails()?.propertyView.levelSprite;

/** Of the type that is asked for; who is to raise levels has no use for a card that has them all. */
function findCard(quest: TutorialQuestModel) {
  const type = quest.getQuestNeedBuildingType();
  const isOfType = (building: BuildingModel) => !type || building.type === type;
  const isForLevels = quest.ConditionType === TutorialQuestCondition.BUILDING_LEVEL_UPS;
  // False unless the quest counts level-ups. That is why the choices below are joined with ||, as
  // ?? would stop at false.
  const rising = isForLevels && getPanel()?.getFirstBuilding((card) => isOfType(card) && !card.reachMaxLevel());
  // Object.keys gives whole-number ids in ascending order and others as they were added; the last
  // one is taken for the newest.
  const newest = Object.keys(GameContext.getMember()?.building ?? {}).at(-1);
  const justDrawn = getPanel()?.getFirstBuilding((card) => card.id === newest && isOfType(card));
  // A card that can still rise comes first, then the newest, then the first of the type. Only when
  // the panel has none of these is revealFirstBuilding called.
  return rising || justDrawn || getPanel()?.getFirstBuilding(isOfType) || getPanel()?.revealFirstBuilding(isOfType);
}

/** Newcomers have no filters yet: the card itself is found for them. */
const hasFilters = () => findNode('CampaignConstructView/TypeFilter') !== undefined;
const isFiltered = (quest: TutorialQuestModel) => {
  // Without a type this is false. With one, it is true at once where no filter is seen, so the
  // card step does not wait for a filter that nobody can set.
  const type = quest.getQuestNeedBuildingType();
  return type !== undefined && (!hasFilters() || (getPanel()?.hasBuildingTypeSelected(type) ?? false));
};
const isFilterWanted = (quest: TutorialQuestModel) =>
  getPanel() !== undefined && !isFiltered(quest) && noneOpen(PageID.BuildingDetailPage);

const findOption = (type: BuildingType | undefined) => {
  const menu = openPage(PageID.FilterOptionView, (page): page is FilterOptionView => page instanceof FilterOptionView);
  // A menu that is open for another filter, or a quest without a type, gives no target, and then
  // the step is not shown.
  return menu?.getFilterType() === FilterType.BuildingType && type ? menu.getOptionView(type) : undefined;
};
/**
 * Shared by three steps: the option follows from the type the quest asks for, not from the step's
 * own row.
 */
const option: StepKind = {
  isDue: ({ quest }) => isFilterWanted(quest),
  find: ({ quest }) => findOption(quest.getQuestNeedBuildingType()),
};

/** Land is claimed, a card is chosen and built, a building is looked at, raised and taken down. */
export const buildingSteps: Partial<Record<string, StepKind>> = {
  [TutorialType.RECLAIM_BUTTON]: {
    // Where land is bought, this means that the price can be paid; in the focus edition, that
    // another mark is allowed and still needed.
    isDue: ({ quest }) => isLandWanted(quest),
    about: () => findNode('CampaignReclaimView/ribbon'),
  },
  [TutorialType.CONSTRUCT_TYPE_SORT]: {
    isDue: ({ quest }) => isFilterWanted(quest) && noneOpen(PageID.FilterOptionView),
  },
  [TutorialType.CONSTRUCT_TYPE_RESIDENT_SELECT]: option,
  [TutorialType.CONSTRUCT_TYPE_GATHERING_SELECT]: option,
  [TutorialType.CONSTRUCT_TYPE_PRODUCTION_SELECT]: option,
  [TutorialType.CONSTRUCT_BUILDING_CARD]: {
    isDue({ row, quest }) {
      const panel = getPanel();
      if (!panel || panel.hasBuildingSelected || isOpen(PageID.BuildingDetailPage)) return false;
      // For other rows an open panel with no card chosen is enough. The row that follows the
      // sorting also waits until the type is filtered, there is a card to select and the menu has
      // closed.
      if (row.TutorialID !== TutorialConst.SORT_CONSTRUCT_BUILDING_CARD_ID) return true;
      return isFiltered(quest) && panel.hasBuildingToSelect && noneOpen(PageID.FilterOptionView);
    },
    find: ({ quest }) => findCard(quest),
    getTextKey: () => (getPanel()?.offer.length === 1 ? wordsOf(STEPS.chooseFirstCard) : undefined), // there is no choice
  },
  [TutorialType.CONSTRUCT_BUTTON]: {
    isDue: ({ row, quest }) =>
      (getPanel()?.hasBuildingSelected ?? false) &&
      noneOpen(PageID.BuildingDetailPage) &&
      (row.TutorialID !== TutorialConst.SORT_CONSTRUCT_BUTTON_ID || isFiltered(quest)),
  },

  [TutorialType.BUILDING_OPERATION_DETAIL_BUTTON]: {
    isBright: true,
    enter: () => getOperations()?.moveToCenter(boardHead()),
  },
  [TutorialType.BUILDING_OPERATION_DESTROY_BUTTON]: { isBright: true },
  [TutorialType.BUILDING_DESTROY_CONFIRM_BUTTON]: { isDue: () => isOpen(PageID.BuildingOperationView) },
  [TutorialType.BUILDING_DETAIL_UPGRADE_BUTTON]: {
    isDue: () => getDetails()?.isPropertyView() ?? false,
    // The path only decides whether there is a target: its node has to be visible, but what is
    // returned is wayToLevel.
    find: ({ row }) => findNode(row.TargetPath) && getDetails()?.wayToLevel,
    about: getLevel,
  },
  [TutorialType.BUILDING_DETAIL_CLOSE]: { about: getLevel },

  [TutorialType.CAMP_NPC_BUTTON]: {
    isDue: () => isInFront(PageID.CampaignHomePage) && isVillagerWaiting(),
  },
  [TutorialType.CAMP_UPGRADE_BUTTON]: {
    isDue: () => isInFront(PageID.CampaignHomePage) && canRaiseHall(),
  },
  [TutorialType.CAMP_POPULATION_BUFF]: {},
};
