/** What a cell shows while nothing moves: told by its record alone. */
import type { ICampaignMemberCellEarnRate, IMaterialEarnRate } from '../../../rules/campaign';
import { CampaignCellState, CellCategory, CellType } from '../../../rules/cell';
import type { CampaignCellModel } from '../../campaign/CampaignCellModel';
import { CampaignManager } from '../../campaign/CampaignManager';
import type { CampaignModel } from '../../campaign/CampaignModel';
import { AppContext } from '../../core/AppContext';
import type { CampaignWonderModel } from '../../core/Features';
import { ResPath } from '../../toolkit/ResPath';

/**
 * The two queued kinds stand for PRE_CLAIM and PRE_BUILD, the other two for IN_CLAIM and IN_BUILD.
 */
export type Work = 'claimQueued' | 'buildQueued' | 'claim' | 'build';

/**
 * An optional field left undefined means that there is nothing of that kind to draw.
 */
export interface CellPicture {
  /** Folder and name of what stands on it. */
  content: string;
  isFlipped: boolean;
  animals?: 'herd' | 'hunted';
  work?: Work;
  /** Other members' work has no bar. */
  hasLandBar: boolean;
  hasRemainsAnim: boolean;
  output?: ICampaignMemberCellEarnRate;
  pausedOutput?: IMaterialEarnRate;
  hasHalo: boolean;
  hasSparks: boolean;
  /** Kinds of help from the land around. */
  helps: number;
  /** One that is still being built. */
  wonder?: CampaignWonderModel;
}

/**
 * Pictures are spread from this one, so what a case does not name stays empty. Some cases return
 * this very object, so whoever gets a picture must not write to it.
 */
const bare: CellPicture = {
  content: '',
  isFlipped: false,
  hasLandBar: false,
  hasRemainsAnim: false,
  hasHalo: false,
  hasSparks: false,
  helps: 0,
};

/** What the land itself looks like, without anybody or anything at work there. */
export const throughMist = ({ content, contentResPath }: CampaignCellModel): CellPicture => ({
  ...bare,
  content: content ? contentResPath + content : '',
});

/**
 * Work comes before rest: the four work states return no content, output or helps, even if the
 * cell's record has a building. Any other state is told by atRest.
 */
export function getCellPicture(cell: CampaignCellModel, campaign: CampaignModel): CellPicture {
  const isOwn = cell.belongSelf();
  switch (cell.state) {
    case CampaignCellState.PRE_CLAIM:
      return { ...bare, work: 'claimQueued', animals: cell.isAnimalCell ? 'herd' : undefined, hasLandBar: true };
    case CampaignCellState.PRE_BUILD:
      // Somebody else's queued building leaves the cell bare, whereas a queued claim is shown
      // without asking whose it is.
      return isOwn ? { ...bare, work: 'buildQueued', hasLandBar: true } : bare;
    case CampaignCellState.IN_CLAIM:
      return {
        ...bare,
        work: 'claim',
        animals: cell.cellConfig?.Type === CellType.Animal ? 'hunted' : undefined,
        hasLandBar: isOwn,
      };
    case CampaignCellState.IN_BUILD:
      return { ...bare, work: 'build', hasLandBar: isOwn };
    default:
      return atRest(cell, campaign);
  }
}

/**
 * The order of the questions decides: content wins over a wonder, and a wonder over plain land.
 * Helps are counted only for what passes all three, so two attributes on an empty plot give helps
 * 2, and the same two beside a house give 0.
 */
function atRest(cell: CampaignCellModel, campaign: CampaignModel): CellPicture {
  const picture: CellPicture = {
    ...bare,
    isFlipped: cell.buildingFlip,
    animals: cell.isAnimalCell ? 'herd' : undefined,
    hasRemainsAnim: cell.isRemainsActive(),
  };
  if (cell.content) return { ...picture, content: cell.contentResPath + cell.content, ...ofBuilding(cell, campaign) };
  // The outer cells of a wonder get nothing from ofWonder and keep the plain picture, but they
  // still end here and count no helps.
  if (cell.cellType === CellType.Wonder) return { ...picture, ...ofWonder(cell, campaign) };
  if (cell.isAnimalCell || cell.cellCategory === CellCategory.Terrain) return picture; // nothing is built there
  return { ...picture, helps: CampaignManager.getInfluencedEnvAttributes(cell, campaign).length };
}

function ofBuilding(cell: CampaignCellModel, campaign: CampaignModel): Partial<CellPicture> {
  const { building } = cell;
  if (!building) return {};
  // Rates are told only for one's own cell with hasBuilding set. Halo and sparks below do not ask
  // for this, so a neighbour's house can have them too.
  const isWorking = cell.belongSelf() && cell.hasBuilding;
  return {
    output: isWorking && !AppContext.IS_FOCUS_EDITION ? campaign.getBuildingDevelopmentEarnRate(cell.id) : undefined,
    pausedOutput: isWorking ? campaign.getBuildingPauseMaterialEarnRate(cell.id) : undefined,
    hasHalo: building.showSceneEffect(),
    hasSparks: building.showHighlight() && building.reachMaxStarLevel(),
  };
}

/** It spreads over seven cells; only the middle one shows it. */
function ofWonder(cell: CampaignCellModel, { wonder }: CampaignModel): Partial<CellPicture> {
  if (!cell.isWonderCenter || !wonder) return {};
  const image = wonder.getWonderImage();
  // Without an image the folder is left out as well, so content stays empty and does not name a
  // folder alone.
  return { content: image ? ResPath.TexWonder + image : '', wonder: wonder.isComplete ? undefined : wonder };
}
