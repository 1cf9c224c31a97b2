import { sum } from '../../../../rules/amount';
import { STEPS, TutorialType } from '../../../../rules/guide';
import { TutorialQuestCondition } from '../../../../rules/tutorial';
import { CampaignManager } from '../../../campaign/CampaignManager';
import { AppContext } from '../../../core/AppContext';
import { EventName } from '../../../core/EventName';
import { GameContext } from '../../../core/GameContext';
import { screen } from '../../../engine/touch';
import { vlt } from '../../../framework/vlt';
import type { CampaignGridCell } from '../../../map/cells/CampaignGridCell';
import { TutorialConst } from '../TutorialDefines';
import type { TutorialQuestModel } from '../TutorialQuestModel';
import { isAtWork } from '../works';
import * as cells from './cells';
import { canRaiseHall, hasCard, isVillagerWaiting } from './help';
import { findNode, isLand, isMapInFront, type StepKind, type StepScene, type Target, wordsOf } from './StepKind';

type Wanted = (cell: CampaignGridCell) => boolean;

/** The cell that the step names, while it is as wanted; else one that is. */
const pick = ({ row }: StepScene, isWanted: Wanted, search: () => CampaignGridCell | undefined) => {
  const named = cells.namedCell(row.TargetPath);
  return named && isWanted(named) ? named : search();
};
/** Nothing can be tapped where something is played. */
const atRest = (cell: CampaignGridCell | undefined) => (cell?.hasPrepareAnim() || cell?.AnimPlaying ? undefined : cell);

/** The map stays under the finger while the target is in view. */
function focus(target: Target) {
  if (isLand(target) && !isInSight(target)) vlt.event.emit(EventName.CAMPAIGN_CELL_FOCUS, target.model.id);
}
/** Neither under the purse nor behind the task and the guide's words. */
const FREE = { side: 90, head: 220, foot: 440 };
function isInSight({ GroundPosition }: CampaignGridCell): boolean {
  const place = CampaignManager.Page?.camera.toScreen(GroundPosition);
  if (!place) return false;
  const [right, top] = [screen.width / 2, screen.height / 2];
  return Math.abs(place.x) < right - FREE.side && place.y < top - FREE.head && place.y > FREE.foot - top;
}
/** Where people focus, nothing comes while one waits. */
const getShortage = ({ quest }: StepScene) => (AppContext.IS_FOCUS_EDITION ? 0 : cells.getMissingDevelopment(quest));
/** Houses fill up one after the other: for so many at once the map may move. */
const WORTH_THE_WAY = 4;
/** What is in sight comes first, or the map would move every few seconds. */
function findGathered(scene: StepScene): CampaignGridCell | undefined {
  const full = cells.getOwnBuildings(cells.hasDevelopment);
  const gathered = sum(full.map(({ model }) => model.cacheDevelopment));
  const few = Math.min(WORTH_THE_WAY, cells.getOwnBuildings(cells.isEarningByHand).length);
  const isWorthIt = full.length >= few || gathered >= getShortage(scene);
  return full.find(isInSight) ?? (isWorthIt ? cells.getCampaignBuildingCell(cells.hasDevelopment) : undefined);
}
const framed: Pick<StepKind, 'enter' | 'exit'> = {
  enter(target) {
    if (isLand(target)) target.showGuideFrame();
    focus(target);
  },
  exit: (target) => isLand(target) && target.clearGuideFrame(),
};
const framedBar: Pick<StepKind, 'enter' | 'exit'> = {
  enter(target) {
    if (isLand(target)) target.showBuildingProgressBarGuide();
    focus(target);
  },
  exit: (target) => isLand(target) && target.clearBuildingProgressBarGuide(),
};

/** To take down the weakest, or to raise the level of one. */
function findBuilding({ row, quest }: StepScene): CampaignGridCell | undefined {
  if (row.TutorialID === TutorialConst.SELECT_RECYCLE_BUILDING_ID) return cells.getLowQualityCampaignBuildingCell();
  if (quest.ConditionType !== TutorialQuestCondition.BUILDING_LEVEL) return cells.findCheapestBuilding();
  const highest = cells.findHighestBuilding();
  return highest && cells.canLevelUp(highest) ? highest : undefined;
}

const onMap: Pick<StepKind, 'isDue' | 'isBright'> = { isDue: isMapInFront, isBright: true };
/** Something takes a moment: the board says so, and the player may do whatever he likes meanwhile. */
const waiting = (isDue: (quest: TutorialQuestModel) => boolean): StepKind => ({
  isBright: true,
  isDue: ({ quest }) => isMapInFront() && isDue(quest),
  find: ({ row }) => findNode(row.TargetPath) ?? CampaignManager.Page,
});

export const mapSteps: Partial<Record<string, StepKind>> = {
  [TutorialType.ANY_CLICK]: {
    isTold: true,
    isBright: true,
    isDue: isMapInFront,
  },
  [TutorialType.CAMPAIGN_RESOURCE]: {
    ...onMap,
    ...framed,
    isDue: ({ quest }) => isMapInFront() && cells.isLandWanted(quest),
    find: (scene) => atRest(pick(scene, cells.isWild, cells.getCampaignResourceCell)),
  },
  [TutorialType.CAMPAIGN_EMPTY_CELL]: {
    ...onMap,
    ...framed,
    isDue: ({ quest }) => isMapInFront() && hasCard(quest) && !cells.isAllRising(quest),
    find: (scene) => atRest(pick(scene, cells.isFreePlot, cells.getCampaignEmptyCell)),
  },
  [TutorialType.CAMPAIGN_BUILDING]: { ...onMap, ...framed, find: (scene) => atRest(findBuilding(scene)) },
  [TutorialType.BUILDING_DEVELOPMENT_BAR]: {
    ...onMap,
    ...framedBar,
    isTold: true,
    isHandOnBoard: true,
    find: () => cells.getCampaignBuildingCell(),
  },
  [TutorialType.WAITING_BUILDING_PRODUCE]: {
    ...onMap,
    ...framedBar,
    /** Only a building that fills up to be collected is worth waiting for, and only while there is nothing to collect. */
    find(scene) {
      if (cells.getCampaignBuildingCell(cells.hasDevelopment)) return undefined;
      const cell = pick(scene, cells.isOwnBuilding, () => cells.getCampaignBuildingCell(cells.isEarningByHand));
      return cell && cells.isEarningByHand(cell) && !cell.model.hasCacheResources() ? cell : undefined;
    },
  },
  [TutorialType.CAMPAIGN_COLLECT_RESOURCES]: {
    ...onMap,
    ...framed,
    find: (scene) =>
      pick(
        scene,
        (cell) => cells.isOwnBuilding(cell) && cells.hasDevelopment(cell),
        () => cells.getCampaignBuildingCell(cells.hasDevelopment),
      ),
  },
  [TutorialType.CAMPAIGN_CAMP]: {
    ...onMap,
    enter: focus,
    isDue: ({ row }) =>
      isMapInFront() && (row.TutorialID === STEPS.visitTownHall ? canRaiseHall() : isVillagerWaiting()),
    find: () => CampaignManager.Page?.getCampaignCell(GameContext.getCampaign()?.camp.cellId ?? ''),
  },
  [TutorialType.WAITING_RECLAIM_COMPLETE]: waiting(() => isAtWork('land') || cells.isClearing()),
  [TutorialType.WAITING_BUILDING_COMPLETE]: waiting(
    (quest) => isAtWork('building') || cells.isBuilding() || cells.isAllRising(quest),
  ),
  /** Nobody has to wait idly: there may be something to collect. */
  [TutorialType.WAITING_RECLAIM_ENABLE]: {
    ...framed,
    isBright: true,
    isDue(scene) {
      const { quest } = scene;
      const isAsked = quest.ConditionType !== TutorialQuestCondition.LAND_PROGRESS || !cells.checkLandReclaimEnable();
      const mayCome = getShortage(scene) > 0 || cells.getCampaignBuildingCell(cells.hasDevelopment) !== undefined;
      return isMapInFront() && isAsked && mayCome;
    },
    find: (scene) => findGathered(scene) ?? CampaignManager.Page,
    getTextKey: ({ quest }) => (cells.getMissingDevelopment(quest) > 0 ? undefined : wordsOf(STEPS.collect)),
    getAmount: cells.getMissingDevelopment,
  },
  [TutorialType.WAITING_QUEST_ALL_CLEAR]: waiting(() => !GameContext.getCampaign()?.clear),
};
