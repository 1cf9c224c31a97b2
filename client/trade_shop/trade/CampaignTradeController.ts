import { CellCategory } from '../../../rules/cell';
import { NotificationSettingType } from '../../../rules/profile';
import { CampaignManager } from '../../campaign/CampaignManager';
import { ApiMethods } from '../../core/ApiMethods';
import { BadgeContext } from '../../core/BadgeContext';
import { ConfigName } from '../../core/ConfigName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { NetManager } from '../../core/NetManager';
import { PageID } from '../../core/PageID';
import { TimerCategory, TimerController } from '../../core/TimerController';
import { ArrayUtil } from '../../framework/ArrayUtil';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { ExploreDirection, type IExploreScout, ScoutStyleType } from '../../map/actors/scouts';
import { NotificationIdentifies } from '../../toolkit/NotificationDefines';
import { VeltariSDK } from '../../toolkit/VeltariSDK';

const { CAMPAIGN_SCOUT_EXPLORE_COMPLETE_TIPS_ID: BACK, CAMPAIGN_TRADE_TIMES_FULL_TIPS_ID: FULL } =
  NotificationIdentifies;
/** From here on a city is far away. */
const FAR = 30;
/** The server must find the journey over, too. */
const AFTER_RETURN = 2000;
const FRAMES: Readonly<Record<number, string>> = {
  1: 'Bg_CommonBoard_66-2x',
  2: 'Bg_CommonBoard_67-2x',
  3: 'Bg_CommonBoard_68-2x',
};

const getTrade = () => GameContext.getCampaign()?.trade;

/** Trade with other cities: the requests, the scouts on their way, and the names of it all. The server decides. */
export class CampaignTradeController {
  /** Figures that have yet to set out over the map. */
  private static scouts: IExploreScout[] = [];

  static init() {
    CampaignTradeController.refreshExploreTimer();
  }

  static refresh = () => NetManager.request(ApiMethods.CampaignTradeGet);
  static upgradeCaravansary = () => NetManager.request(ApiMethods.CampaignTradeUpgradeCaravansary);
  static startExplore = (scoutId: string, dir: ExploreDirection) =>
    NetManager.request(ApiMethods.CampaignTradeExplore, { scoutId, dir }, ({ isSuccess }) => {
      if (!isSuccess) return;
      GameContext.showTips(i18n.t('ScoutExploreView.tip.startExplore'));
      CampaignTradeController.addExploreScout(scoutId, dir);
      CampaignTradeController.refreshExploreTimer();
    });
  /** Ends a journey at once, for gems. */
  static finishExplore = (scoutId: string) => NetManager.request(ApiMethods.CampaignTradeFinishExplore, { scoutId });
  /** Hears what a scout has to tell who is back. */
  static completeExplore = (scoutId: string) =>
    NetManager.request(ApiMethods.CampaignTradeCompleteExplore, { scoutId }, ({ isSuccess, data }) => {
      if (!isSuccess) return;
      vlt.ui.open(PageID.ScoutResultView, data?.exploreResult);
      CampaignTradeController.removeExploreScout(scoutId);
    });
  static buyItem = (settlementId: string, slotIndex: number) =>
    NetManager.request(ApiMethods.CampaignTradeBuy, { settlementId, slotIndex });
  static sellItem = (settlementId: string, slotIndex: number) =>
    NetManager.request(ApiMethods.CampaignTradeSell, { settlementId, slotIndex });

  /** The greatest scout travels with two friends, who go the same way. */
  static addExploreScout(scoutId: string, dir: ExploreDirection) {
    const { scouts } = CampaignTradeController;
    const row = vlt.config.get(ConfigName.Scout, scoutId);
    if (!row || scouts.some((one) => one.scoutId === scoutId)) return;
    const { A, B, C, D } = ScoutStyleType;
    if (row.Quality === '1') scouts.push({ scoutId, type: A, dir });
    if (row.Quality === '2') scouts.push({ scoutId, type: B, dir });
    if (row.Quality !== '3') return;
    const endCellId = CampaignTradeController.getExploreEndCell(dir);
    scouts.push(...[C, D, D].map((type, order) => ({ scoutId, type, dir, order, endCellId })));
  }
  static getExploreScout(): IExploreScout | undefined {
    return CampaignTradeController.scouts.shift();
  }
  static removeExploreScout(scoutId: string) {
    CampaignTradeController.scouts = CampaignTradeController.scouts.filter((one) => one.scoutId !== scoutId);
  }
  static getExploreEndCell(dir: ExploreDirection): string | undefined {
    const campaign = GameContext.getCampaign();
    if (!campaign) return undefined;
    const radius = campaign.mapRadius;
    const width = CampaignManager.getMapColCount(1, radius);
    const isThere: Readonly<Record<ExploreDirection, (row: number, col: number) => boolean>> = {
      [ExploreDirection.EAST]: (_, col) => col >= width,
      [ExploreDirection.SOUTH]: (row) => row >= radius,
      [ExploreDirection.WEST]: (_, col) => col <= 1,
      [ExploreDirection.NORTH]: (row) => row <= radius,
    };
    const cells = CampaignManager.getMapBorderCell(radius).filter((id) => {
      const isPassable = campaign.getCellModel(id)?.cellCategory !== CellCategory.Terrain;
      return isPassable && isThere[dir](...CampaignManager.parseMapCellId(id));
    });
    return ArrayUtil.randomElement(cells);
  }

  /** Milliseconds until the next scout is back; 0 when none is on the way. */
  static getNearestExploreLeftTime(): number {
    const now = GameContext.getCampaign()?.getNowTime() ?? 0;
    const ends = Object.values(getTrade()?.scout ?? {}).map(({ completeAt }) => completeAt ?? 0);
    const left = ends.filter((end) => end > now).map((end) => end - now);
    return left.length ? Math.min(...left) : 0;
  }
  static refreshExploreTimer() {
    const left = CampaignTradeController.getNearestExploreLeftTime();
    if (left <= 0) return;
    TimerController.startTimerOnce(TimerCategory.TradeExplore, left + AFTER_RETURN, () => {
      BadgeContext.updateTradeBadge();
      CampaignTradeController.refreshExploreTimer();
    });
    CampaignTradeController.scoutExploreCompleteNotification(left);
  }
  static scoutExploreCompleteNotification(left = CampaignTradeController.getNearestExploreLeftTime()) {
    if (left <= 0) return;
    const [title, desc] = ['title', 'contentDesc'].map((part) => i18n.t(`Notification.scoutExploreComplete.${part}`));
    const type = NotificationSettingType.SCOUT_EXPLORE_COMPLETE;
    const isOff = !features.NotificationController.getSwitchStatusByType(type);
    const seconds = Math.ceil(left / 1000);
    VeltariSDK.pushNotification(BACK, title ?? '', null, desc ?? '', seconds, undefined, isOff);
  }
  /** After the journeys' ends have moved. */
  static resetTradeTimer() {
    vlt.timer.removeTimer(TimerCategory.TradeExplore);
    for (const id of [BACK, FULL]) VeltariSDK.clearNotifyMsgAndAlarmById(id);
    CampaignTradeController.refreshExploreTimer();
    BadgeContext.updateTradeBadge();
  }

  static canCheckExploreResult(): boolean {
    const now = GameContext.getCampaign()?.getNowTime() ?? 0;
    return Object.values(getTrade()?.scout ?? {}).some(({ completeAt }) => completeAt > 0 && completeAt <= now);
  }

  static getScoutName = (name: string) => i18n.t(`Scout.name.${name}`);
  static getScoutDesc = (desc: string) => i18n.t(`Scout.desc.${desc}`);
  static getScoutFrameName = (scoutId: string) => FRAMES[Number(scoutId) % 100] ?? '';
  static getCaravansaryTitle = (id: string) => i18n.t(`Caravansary.title.${id}`);
  static getCaravansaryUpgradeDesc = (id: string) => i18n.t(`Caravansary.upgradeDesc.${id}`);
  static getSettlementName = (name: string) => i18n.t(`Settlement.name.${name}`);
  static getSettlementDesc = (desc: string) => i18n.t(`Settlement.desc.${desc}`);
  static getSettlementTypeDesc = (type: string) => i18n.t(`Settlement.type.${type}`);
  static getSettlementDistanceDesc = (isFar: boolean) => i18n.t(`Settlement.distance.${isFar ? 'far' : 'near'}`);
  static isDistanceFar(position: readonly number[] | undefined): boolean {
    const [x, y] = position ?? [];
    if (x === undefined || y === undefined) return false;
    const [east, north] = getTrade()?.coordinate ?? [0, 0];
    return Math.hypot(x - east, y - north) >= FAR;
  }
}
