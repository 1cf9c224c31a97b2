import { getAvailableUpgradeLevel, getUpgradePrice } from '../../../../rules/card';
import { CampaignCellState, CellCategory } from '../../../../rules/cell';
import { CampaignQuestCondition } from '../../../../rules/quest';
import { BUILDINGS_BUILT, getBuildingCounts, getCount, TutorialQuestCondition } from '../../../../rules/tutorial';
import type { CampaignCellModel } from '../../../campaign/CampaignCellModel';
import { CampaignConst } from '../../../campaign/CampaignConst';
import { CampaignManager } from '../../../campaign/CampaignManager';
import { CampaignMemberController } from '../../../campaign/CampaignMemberController';
import { tables } from '../../../campaign/rulebook';
import { AppContext } from '../../../core/AppContext';
import { GameContext } from '../../../core/GameContext';
import { getProgressValue } from '../../../lifecycle/quests/CampaignQuestModel';
import type { CampaignGridCell } from '../../../map/cells/CampaignGridCell';
import type { TutorialQuestModel } from '../TutorialQuestModel';

const getCell = (id: string | null | undefined) => (id ? CampaignManager.Page?.getCampaignCell(id) : undefined);
const getAround = () => (GameContext.getCampaign()?.getCampaignSurroundCell() ?? []).flatMap((id) => getCell(id) ?? []);
const getAll = () => [...(CampaignManager.Page?.cells ?? [])];

/** "CampaignPage/map/CampaignCell_2-2" means the cell "2-2". */
export const namedCell = (path = '') => getCell(path.split('_')[1]);

export const isWild = (cell: CampaignGridCell) =>
  !cell.isFogged && cell.model.state === CampaignCellState.RAW && cell.model.cellCategory === CellCategory.Resource;
export const isFreePlot = ({ model }: Pick<CampaignGridCell, 'model'>) =>
  model.belongSelf() && !model.building && !model.claimEndTime && model.cellCategory === CellCategory.None;
export const isOwnBuilding = ({ model }: CampaignGridCell) => model.belongSelf() && model.hasBuilding;
export const isEarningByHand = ({ model }: CampaignGridCell) => {
  const campaign = GameContext.getCampaign();
  return Boolean(campaign?.manualCollect && campaign.getBuildingDevelopmentEarnRate(model.id));
};
/** For another tap: what he has just collected flies away before the server answers. */
export const hasDevelopment = ({ model, cacheRes }: CampaignGridCell) =>
  model.cacheDevelopment > 0 && !cacheRes?.isGiving;

/** Beside the camp first: that is what the player sees. */
const near = (isWanted: (cell: CampaignGridCell) => boolean) => getAround().find(isWanted) ?? getAll().find(isWanted);
export const getCampaignResourceCell = () => near(isWild);
export const getCampaignEmptyCell = () => getAll().find(isFreePlot);
export const getCampaignBuildingCell = (isWanted: (cell: CampaignGridCell) => boolean = () => true) =>
  near((cell) => isOwnBuilding(cell) && isWanted(cell));

export const getOwnBuildings = (isWanted: (cell: CampaignGridCell) => boolean) =>
  getAll().filter((cell) => isOwnBuilding(cell) && isWanted(cell));

const getLands = () => Object.values(GameContext.getCampaign()?.map ?? {});
/** For another building, at once: also where no map is open. */
export const hasFreePlot = () => getLands().some((model) => isFreePlot({ model }));
/** The same, or soon. */
export function hasRoom(): boolean {
  const isOnItsWay = (model: CampaignCellModel) => model.belongSelf() && Boolean(model.claimEndTime);
  return hasFreePlot() || getLands().some(isOnItsWay) || CampaignMemberController.getPreClaimLandCount() > 0;
}

/** What is being built already is all that the quest still asks for. */
export function isAllRising(quest: TutorialQuestModel): boolean {
  const { ConditionType: condition, statistics, goal } = quest;
  if (!condition || getBuildingCounts(condition) !== BUILDINGS_BUILT) return false;
  const type = quest.getQuestNeedBuildingType();
  const rising = Object.values(GameContext.getCampaign()?.map ?? {}).filter(
    (cell) => cell.belongSelf() && cell.building && !cell.hasBuilding && (!type || cell.building.type === type),
  );
  return rising.length > 0 && getCount(statistics, condition) + rising.length >= goal;
}

/** Some building has a level left, whatever it costs. */
export const canAnyRise = () =>
  Object.values(GameContext.getCampaign()?.map ?? {}).some(
    (cell) => cell.belongSelf() && cell.building && !cell.building.reachMaxLevel(),
  );

/** There is another level, and it can be paid. */
export function canLevelUp({ model }: CampaignGridCell): boolean {
  const campaign = GameContext.getCampaign();
  if (!campaign || !model.building || model.building.reachMaxLevel()) return false;
  return getAvailableUpgradeLevel(model.building, 1, campaign.developmentValue, campaign.oneself, tables) > 0;
}

/** Of its next level. */
function priceOf({ model: { building } }: CampaignGridCell): number {
  const own = GameContext.getCampaign()?.oneself;
  return own && building ? getUpgradePrice(building.configId, building.level, 1, own, tables) : 0;
}

/** Where the next level costs least, for what it brings hardly differs. */
export function findCheapestBuilding(): CampaignGridCell | undefined {
  return [...getAround(), ...getAll()]
    .filter((cell) => isOwnBuilding(cell) && canLevelUp(cell))
    .sort((a, b) => priceOf(a) - priceOf(b))[0];
}

/** The one with the highest level: a quest for a level is soonest done there. */
export function findHighestBuilding(): CampaignGridCell | undefined {
  const levelOf = ({ model }: CampaignGridCell) => model.building?.level ?? 0;
  return getAll()
    .filter(isOwnBuilding)
    .sort((a, b) => levelOf(b) - levelOf(a))[0];
}

/** For the next plot or level that the quest asks for; where nothing is left to buy, for the next goal. */
export function getMissingDevelopment({ ConditionType }: Pick<TutorialQuestModel, 'ConditionType'>): number {
  const campaign = GameContext.getCampaign();
  const hasLand = getAll().some(isWild);
  const getRising = () => getAll().filter((cell) => isOwnBuilding(cell) && !cell.model.building?.reachMaxLevel());
  const candidates: Partial<Record<string, () => (CampaignGridCell | undefined)[]>> = {
    [TutorialQuestCondition.BUILDING_LEVEL]: () => [findHighestBuilding()],
    [TutorialQuestCondition.BUILDING_LEVEL_UPS]: getRising,
  };
  const find = candidates[ConditionType ?? ''] ?? (hasLand ? () => [] : getRising);
  const prices = find().flatMap((cell) => (cell ? priceOf(cell) : []));
  if (!prices.length && hasLand) prices.push(campaign?.getReclaimPrice() ?? 0);
  const missing = prices.length ? Math.min(...prices) - (campaign?.developmentValue ?? 0) : getLeftToGoal();
  return Math.max(0, Math.ceil(missing));
}

function getLeftToGoal(): number {
  const goals = Object.values(GameContext.getCampaign()?.quest ?? {}).flatMap(({ quests }) => Object.values(quests));
  const next = goals.find(({ type, clear }) => type === CampaignQuestCondition.DEVELOPMENT_TOTAL && !clear);
  return next ? next.goal - getProgressValue(next.type) : 0;
}

/** What has gathered in the houses is enough for the next goal. */
export function isGoalInReach(): boolean {
  const left = getLeftToGoal();
  return left > 0 && getAll().reduce((sum, { model }) => sum + model.cacheDevelopment, 0) >= left;
}

/** The one that yields least. */
export function getLowQualityCampaignBuildingCell(): CampaignGridCell | undefined {
  const yieldOf = ({ model }: { model: CampaignCellModel }) => model.building?.getDevelopmentRate() ?? 0;
  const [first, ...others] = getAll().filter(isOwnBuilding);
  return others.reduce((weakest, cell) => (weakest && yieldOf(cell) < yieldOf(weakest) ? cell : weakest), first);
}

/** Seconds that one gladly waits for a plot. */
const SOON = 300;
/** Levels would only put off the next plot. */
export function isLandNear(): boolean {
  const campaign = GameContext.getCampaign();
  if (!campaign || AppContext.IS_FOCUS_EDITION || !getAll().some(isWild)) return false;
  return campaign.getReclaimPrice() - campaign.developmentValue < SOON * campaign.getDevelopmentTotalEarnRate();
}

/** In the focus edition land is marked, which costs nothing. */
export function checkLandReclaimEnable(): boolean {
  const campaign = GameContext.getCampaign();
  return AppContext.IS_FOCUS_EDITION || (campaign?.developmentValue ?? 0) >= (campaign?.getReclaimPrice() ?? 0);
}

/** In the focus edition marked land is cleared while one focuses: no more is marked than the quest asks for. */
export function isLandWanted({ ConditionType, goal }: TutorialQuestModel): boolean {
  if (!AppContext.IS_FOCUS_EDITION) return checkLandReclaimEnable();
  const marks = CampaignMemberController.getPreClaimLandCount();
  const progress = GameContext.getCampaign()?.oneself.landProgress ?? 0;
  const isEnough = ConditionType === TutorialQuestCondition.LAND_PROGRESS && progress + marks >= goal;
  return marks < CampaignConst.FOCUS_PRE_LAND_CLAIM_LIMIT && !isEnough;
}

const isPlaying = (cell: CampaignGridCell) => cell.model.belongSelf() && (cell.AnimPlaying || cell.isReplaying);
/** The player's people are seen at work. */
export const isClearing = () => getAll().some((cell) => isPlaying(cell) && !cell.model.building);
export const isBuilding = () => getAll().some((cell) => isPlaying(cell) && cell.model.building);
