import { CampaignCellState, getCellTimes } from '../../rules/cell';
import { AppContext } from '../core/AppContext';
import { EventName } from '../core/EventName';
import { features } from '../core/Features';
import { GameContext } from '../core/GameContext';
import { StorageItemKey } from '../core/StorageItemKey';
import type { EventKey } from '../framework/EventManager';
import { vlt } from '../framework/vlt';
import { TimeUtil } from '../toolkit/TimeUtil';
import type { CampaignCellModel } from './CampaignCellModel';
import { catchUp, checkCacheCellModelUpdate, isOthers, type MapCache, shown, viewOf } from './heldBackCells';
import { getReclaimTextureNameList, preloadCampaignCellTextures } from './landPictures';

/** Between two changes that are replayed. */
const STEP = 200;
/** Between two looks whether the map is in front. */
const LOOK_AGAIN = 500;

const NOTHING_SHOWN: MapCache = { campaignId: '', processTime: 0, map: {} };

const ownProcessTime = () => GameContext.getCampaign()?.oneself.processTime ?? 0;
const isOwnLand = (cell: CampaignCellModel) => cell.ownerId === shown.selfShortId && cell.isOperateCell();

/**
 * Focus edition: while the player focuses, his land goes on without him. Back on the map he sees it as he left it, and
 * then each change, one after the other. In the other editions there is nothing here and the map draws the live cells.
 */
export class CampaignCacheController {
  private static waitingMapChange = false;
  private static replay?: { stop(): void };
  /** What a replay has yet to tell. */
  private static changesLeft: string[] = [];

  static getReclaimTextureNameList = getReclaimTextureNameList;
  static preloadCampaignCellTextures = preloadCampaignCellTextures;
  static checkCacheCellModelUpdate = checkCacheCellModelUpdate;

  static init() {
    shown.selfShortId = GameContext.getMember()?.shortId ?? '';
    CampaignCacheController.initMapCache();
    CampaignCacheController.initCacheMapCellModels();
  }

  /** Goes on with what was last shown, unless nothing has happened since. */
  static initMapCache(force = false) {
    const campaign = GameContext.getCampaign();
    if (!AppContext.IS_FOCUS_EDITION || !campaign) return;
    const stored = vlt.storage.getJson<MapCache>(StorageItemKey.CAMPAIGN_MAP_CACHE, NOTHING_SHOWN);
    const isOutdated = stored.campaignId !== campaign._id || stored.processTime === ownProcessTime();
    if (!force && !isOutdated) {
      shown.mapCache = stored;
      return;
    }
    const own = Object.values(campaign.map).filter(isOwnLand);
    const map = Object.fromEntries(own.map((cell) => [cell.id, noteOf(cell)]));
    shown.mapCache = { campaignId: campaign._id, processTime: ownProcessTime(), map };
    store();
  }

  static initCacheMapCellModels() {
    const campaign = GameContext.getCampaign();
    if (!AppContext.IS_FOCUS_EDITION || !campaign) return;
    const cells = Object.values(campaign.map);
    shown.behind.clear();
    shown.cells = Object.fromEntries(cells.map((cell) => [cell.id, asLastShown(cell)]));
  }

  static getCacheCellModel(cellId: string): CampaignCellModel | undefined {
    return shown.cells?.[cellId];
  }
  static getCacheProcessTime(): number | undefined {
    return shown.mapCache?.processTime;
  }

  /** The player has just done something on this cell: no need to wait for a replay. */
  static syncUpdateCacheCellModel(cellId: string | undefined, event?: EventKey<string>) {
    const live = cellId && GameContext.getCampaign()?.getCellModel(cellId);
    if (!AppContext.IS_FOCUS_EDITION || !live) return;
    show(live);
    store();
    if (event) vlt.event.emit(event, cellId);
  }

  /** Shows everything as it is. */
  static syncCacheMap() {
    const { mapCache } = shown;
    if (!AppContext.IS_FOCUS_EDITION || !mapCache) return;
    mapCache.processTime = ownProcessTime();
    for (const live of Object.values(GameContext.getCampaign()?.map ?? {})) show(live);
    store();
    vlt.event.emit(EventName.CAMPAIGN_CELL_REFRESH_ALL);
  }

  /** Without focused time only the player's own hand changes his land: on another device, or by a lost request. */
  static showOwnDeeds() {
    if (shown.mapCache?.processTime !== ownProcessTime()) return;
    for (const id of shown.behind) CampaignCacheController.syncUpdateCacheCellModel(id, EventName.CAMPAIGN_CELL_UPDATE);
  }

  /** Replays what has happened since the map was last seen, as soon as it is in front. */
  static async checkMapChange() {
    const isNew = shown.mapCache && ownProcessTime() > shown.mapCache.processTime;
    if (!AppContext.IS_FOCUS_EDITION || !isNew || CampaignCacheController.waitingMapChange) return;
    tellTutorial();
    CampaignCacheController.waitingMapChange = true;
    await TimeUtil.delay(STEP);
    while (!GameContext.isCampaignPageInFront()) await TimeUtil.delay(LOOK_AGAIN);
    CampaignCacheController.waitingMapChange = false;
    CampaignCacheController.startReplay();
  }

  private static startReplay() {
    const { mapCache } = shown;
    if (!mapCache) return;
    const { changed, earning } = findChanges();
    mapCache.processTime = ownProcessTime();
    for (const { cell } of changed) show(cell);
    store();

    CampaignCacheController.replay?.stop();
    const left = new Set([...CampaignCacheController.changesLeft, ...changed.map(({ cell }) => cell.id)]);
    CampaignCacheController.changesLeft = [...left];
    const changes = tellOneByOne(EventName.CAMPAIGN_CELL_PROCESS_CHANGED, CampaignCacheController.changesLeft, STEP);
    const earnings = tellOneByOne(EventName.CAMPAIGN_CELL_RESOURCES_CHANGED, earning, 0);
    CampaignCacheController.replay = {
      stop() {
        clearInterval(changes);
        clearInterval(earnings);
      },
    };
    const latest = changed.at(-1)?.cell.id;
    if (latest && features.TutorialController.isTutorialQuestComplete) {
      vlt.event.emit(EventName.CAMPAIGN_CELL_FOCUS, latest);
    }
  }
}

/** Own land that looks different now, in the order in which it came about, and land that has only earned. */
function findChanges() {
  const changed: { cell: CampaignCellModel; time: number }[] = [];
  const earning: string[] = [];
  for (const cell of Object.values(GameContext.getCampaign()?.map ?? {}).filter(isOwnLand)) {
    const before = shown.cells?.[cell.id];
    if (!before) continue;
    const { state } = cell;
    const isAtWork = state === CampaignCellState.IN_CLAIM || state === CampaignCellState.IN_BUILD;
    if (before.state === state && !isAtWork) {
      if (cell.building) earning.push(cell.id);
      continue;
    }
    const wasClaiming = !before.ownerId || before.claimEndTime;
    changed.push({ cell, time: (wasClaiming ? cell.claimCheckTime : cell.buildCheckTime) ?? 0 });
  }
  return { changed: changed.sort((a, b) => a.time - b.time), earning };
}

/** Nobody sees what is told while something lies over the map: it waits, and stays in the list. */
function tellOneByOne(event: EventKey<string>, left: string[], milliseconds: number) {
  const timer = setInterval(() => {
    if (!GameContext.isCampaignPageInFront()) return;
    const next = left.shift();
    if (next) vlt.event.emit(event, next);
    if (left.length === 0) clearInterval(timer);
  }, milliseconds);
  return timer;
}

/** The guide waits for the clearing and the building that will now be seen. */
function tellTutorial() {
  const { TutorialController } = features;
  if (TutorialController.needCheckWaitingClaimAnim) {
    vlt.event.emit(EventName.TUTORIAL_LAND_CLAIM_ANIM_UPDATE, true);
    TutorialController.checkTutorialRefresh();
  }
  if (TutorialController.needCheckWaitingBuildAnim) {
    vlt.event.emit(EventName.TUTORIAL_BUILDING_ANIM_UPDATE, true);
    TutorialController.checkTutorialRefresh();
  }
}

const noteOf = (cell: CampaignCellModel) => ({ hasBuilding: cell.building !== null, ...getCellTimes(cell) });

/** The map shows the cell as it is, now and after a restart. */
function show(live: CampaignCellModel) {
  catchUp(live);
  if (shown.mapCache && isOwnLand(live)) shown.mapCache.map[live.id] = noteOf(live);
}

const store = () => vlt.storage.set(StorageItemKey.CAMPAIGN_MAP_CACHE, shown.mapCache ?? NOTHING_SHOWN);

/** The cell as the map showed it when the player left. */
function asLastShown(live: CampaignCellModel): CampaignCellModel {
  const { mapCache } = shown;
  if (!mapCache) return live;
  if (isOthers(live) || !live.isOperateCell()) return viewOf(live);
  const { preClaimTimestamp } = live;
  const before = mapCache.map[live.id];
  if (!before) return viewOf(live, { ownerId: null, building: null, ...getCellTimes({ preClaimTimestamp }) });
  const { hasBuilding, ...timing } = before;
  return viewOf(live, { building: hasBuilding ? live.building : null, ...getCellTimes(timing) });
}
