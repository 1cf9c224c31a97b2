/** A tap on a cell opens what fits its state, or says in a few words why nothing can be done. */
import { CampaignCellState, CellCategory, CellType, hasOutput } from '../../../rules/cell';
import { CampaignCacheController } from '../../campaign/CampaignCacheController';
import { CampaignManager } from '../../campaign/CampaignManager';
import type { CampaignModel } from '../../campaign/CampaignModel';
import { ApiMethods } from '../../core/ApiMethods';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { NetManager } from '../../core/NetManager';
import { PageID } from '../../core/PageID';
import { worldPos } from '../../engine/space';
import { AwaitTo } from '../../framework/AwaitTo';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { GameUtil } from '../../toolkit/GameUtil';
import type { CampaignGridCell } from './CampaignGridCell';

const { PRE_CLAIM, IN_CLAIM, PRE_BUILD, IN_BUILD } = CampaignCellState;

const tip = (key: string) => GameContext.showTips(i18n.t(key));

/**
 * The order matters: a cell in motion ignores the tap, fog answers before anything can be
 * collected or opened, and a collection comes before the page.
 */
export function tapCell(cell: CampaignGridCell, campaign: CampaignModel) {
  const { model } = cell;
  if (cell.AnimPlaying) return;
  if (cell.isFogged) return tip(`CampaignLand.tip.${model.cellType === CellType.Wonder ? 'wonderFog' : 'fog'}`);
  cell.stopReplay();
  // This stays true while the server has yet to answer and for at least the 0.6 seconds of the
  // burst, so a double tap does not also open the house.
  if (cell.cacheRes?.isGiving) return;
  if (cell.cacheRes && model.hasCacheResources()) {
    // Not awaited, but collect runs up to its request at once, so ask() has been called by the
    // next line. The model still holds its output there, as it is emptied only after the answer;
    // hasOutput below relies on that.
    AwaitTo.wait(collect(cell), true, 'the collection of a cell');
    const opensToo = model.building && features.TutorialController.needCheckBuildingClick(model.id);
    if (hasOutput(model) && !opensToo) return; // whoever taps where only people wait means the place itself
  }
  if (model.building) openBuilding(cell, campaign);
  else openLand(cell, campaign);
}

/**
 * For cells without a building the category decides. A category not named here does nothing.
 */
function openLand(cell: CampaignGridCell, campaign: CampaignModel) {
  const { model } = cell;
  switch (model.cellCategory) {
    case CellCategory.Birthplace:
      return openCamp(cell, campaign);
    case CellCategory.Resource:
      if (model.state === PRE_CLAIM) vlt.ui.open(PageID.BuildingOperationView, cell);
      else vlt.ui.open(PageID.CampaignReclaimView, model);
      return;
    case CellCategory.Remains:
      return void features.CampaignRemainsController.handleRemainsClick(model.id);
    case CellCategory.Terrain:
      return showTerrain(cell);
    case CellCategory.Wonder:
      // Without a wonder in the campaign the tap has no effect.
      return campaign.wonder && vlt.ui.open(PageID.WonderPage);
    case CellCategory.None:
      return construct(cell, campaign);
  }
}

/**
 * A camp without an owner finds no member and so no name, and the tap stays silent.
 */
function openCamp({ model }: CampaignGridCell, { member }: CampaignModel) {
  const { name } = member[model.ownerId ?? ''] ?? {};
  if (!model.belongSelf()) return name && GameContext.showTips(name);
  if (GameContext.hasResetCampaignOnce()) vlt.ui.open(PageID.CampaignHomePage);
  else tip('Camp.tip.tutorial');
}

/**
 * Somebody else's queued building only tells who holds the place. One's own building, or another
 * member's under construction, opens the operation view. What is left, finished houses of others
 * and those without an owner, opens the detail page with operations banned.
 */
function openBuilding(cell: CampaignGridCell, campaign: CampaignModel) {
  const { model } = cell;
  const isOthers = !model.belongSelf();
  if (isOthers && model.ownerId && model.state === PRE_BUILD) return tellOccupied(cell, campaign);
  if (!isOthers || (model.ownerId && model.state === IN_BUILD)) return vlt.ui.open(PageID.BuildingOperationView, cell);
  if (!model.building) return;
  vlt.ui.open(PageID.BuildingDetailPage, {
    building: model.building,
    cellId: model.id,
    banOperation: true,
    ...(!model.ownerId && { belongSystem: true }),
  });
}

function construct(cell: CampaignGridCell, campaign: CampaignModel) {
  const { model } = cell;
  const isClaimed = model.state === IN_CLAIM;
  // Land of others is settled first, so the views below open only for one's own land or land
  // without an owner.
  if (model.ownerId && !model.belongSelf()) {
    return isClaimed ? tip('CampaignLand.tip.inClaim') : tellOccupied(cell, campaign);
  }
  if (isClaimed) vlt.ui.open(PageID.BuildingOperationView, cell);
  else if (features.BuildingController.hasAvailableBuildingCard()) vlt.ui.open(PageID.CampaignConstructView, model);
  else tip('Building.tip.bagEmpty');
}

function tellOccupied({ model }: CampaignGridCell, { member }: CampaignModel) {
  const { name = '' } = member[model.ownerId ?? ''] ?? {};
  GameContext.showTips(GameUtil.stringFormat(i18n.t('CampaignLand.tip.occupied'), name));
}

function showTerrain({ model, Ground }: CampaignGridCell) {
  const isFreeCamp = model.cellType === CellType.Birthplace;
  const { Name = '', Desc = '' } = (!isFreeCamp && model.cellConfig) || { Name: '4', Desc: '4' }; // it looks like a marsh
  // Both parts may be missing: false and empty ones are filtered out before joining, so a lone
  // description gets no line break after it.
  const desc = [CampaignManager.getCellDesc(Desc), !isFreeCamp && model.canShowEnvInfo() && model.getEnvDesc()];
  vlt.ui.open(PageID.StickerTipPage, {
    title: CampaignManager.getCellName(Name),
    desc: desc.filter(Boolean).join('\n'),
    worldPos: worldPos(Ground),
    offsetX: 0,
    offsetY: 0,
  });
}

/** One house after the other, as fast as somebody can tap. */
async function collect({ model, cacheRes }: CampaignGridCell) {
  // Called before the request, so that the coins fly at the tap and not at the answer.
  cacheRes?.ask();
  const answer = await NetManager.requestInPassing(ApiMethods.CampaignLandCollect, { cellId: model.id });
  if (answer.isSuccess) {
    // The cell's record from the answer goes along, if there is one, because the cell may have
    // made more since the tap.
    GameContext.getCampaign()?.emptyCache(model.id, answer.data?.campaign?.map?.[model.id]);
    CampaignCacheController.syncUpdateCacheCellModel(model.id, EventName.CAMPAIGN_CELL_UPDATE);
  }
  // Must come after the model was updated, since hear() reads the cache again and lays out what it
  // finds. It is needed after a failure too: otherwise isGiving would stay true and the cell would
  // ignore further taps.
  cacheRes?.hear();
  if (!answer.isSuccess) return;
  const guide = features.TutorialController;
  if (guide.needCheckResourcesCollect) guide.checkTutorialRefresh(false);
}
