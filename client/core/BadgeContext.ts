import { vlt } from '../framework/vlt';
import { TimeUtil } from '../toolkit/TimeUtil';
import { BadgeType } from './BadgeType';
import { EventName } from './EventName';
import { features } from './Features';
import { getUtcNow, getUtcNowTime } from './ServerClock';
import { StorageItemKey } from './StorageItemKey';
import { UserContext } from './UserContext';

/** Their state outlives a restart; the others are worked out anew. */
const persistent: ReadonlySet<BadgeType> = new Set([
  BadgeType.MainUI_Setting,
  BadgeType.Setting_Avatar,
  BadgeType.MainUI_TimeJump,
  BadgeType.MainUI_Event,
  BadgeType.Book_Faction,
  BadgeType.Camp_Rune,
  BadgeType.Camp_Task,
  BadgeType.Camp_Population_Buff,
  BadgeType.TrainingPlan_StreakWeek,
]);

type Stored<Value> = Partial<Record<BadgeType, Value>>;

/** The red dots: which are lit, and when what they point at was last seen. */
export class BadgeContext {
  private static ready = false;
  private static states: Stored<boolean> = {};
  private static timestamps: Stored<number> = {};

  static init() {
    BadgeContext.states = vlt.storage.getJson(StorageItemKey.BADGE_STATE, {});
    BadgeContext.timestamps = vlt.storage.getJson(StorageItemKey.BADGE_STAGE_TIMESTAMP, {});
    BadgeContext.ready = true;

    const firstRun = [BadgeType.MainUI_Setting, BadgeType.Camp_Population_Buff, BadgeType.TrainingPlan_StreakWeek];
    for (const type of firstRun) BadgeContext.lightOnFirstRun(type);
    BadgeContext.checkTimeJump();
    BadgeContext.checkEvent();
    BadgeContext.updateTradeBadge();
    BadgeContext.updatePassBadge();
    BadgeContext.updateChargeGiftBadge();
    BadgeContext.updateCardPackBadge();
    BadgeContext.updateBookBadge();
    BadgeContext.updateMilestoneBadge();
    BadgeContext.updateTrainingPlanBadge();
    if (features.CampaignCampController.taskBadge) BadgeContext.updateBadgeState(BadgeType.Camp_Task, true);

    // The buttons stand already: they have not heard of the states that were stored.
    for (const type of persistent) if (BadgeContext.getBadgeState(type)) vlt.event.emit(EventName.BADGE_UPDATE, type);
    vlt.event.on(EventName.DAY_CHANGE, BadgeContext.onDayChange, BadgeContext);
  }

  /** Does nothing until the first screen is there. */
  static updateBadgeState(type: BadgeType, active: boolean) {
    if (!BadgeContext.ready || type === BadgeType.None) return;
    const changed = BadgeContext.getBadgeState(type) !== active;
    BadgeContext.states[type] = active;
    if (persistent.has(type)) BadgeContext.storeStates();
    if (changed) vlt.event.emit(EventName.BADGE_UPDATE, type);
  }
  static getBadgeState(type: BadgeType): boolean {
    return BadgeContext.states[type] ?? false;
  }

  static saveBadgeTimestamp(type: BadgeType, timestamp = getUtcNowTime()) {
    if (!BadgeContext.ready) return;
    BadgeContext.timestamps[type] = timestamp;
    vlt.storage.set(StorageItemKey.BADGE_STAGE_TIMESTAMP, BadgeContext.timestamps);
  }
  static getBadgeTimestamp(type: BadgeType): number {
    return BadgeContext.timestamps[type] ?? 0;
  }

  static updateTradeBadge() {
    const neverOpened = !BadgeContext.getBadgeTimestamp(BadgeType.MainUI_Trade);
    const back = features.CampaignTradeController.canCheckExploreResult();
    BadgeContext.updateBadgeState(BadgeType.MainUI_Trade, neverOpened || back);
  }
  static updatePassBadge() {
    const pass = features.PassController;
    const claimable = pass.isPassAvailable() && (pass.canClaimRewards() || pass.canClaimQuests());
    BadgeContext.updateBadgeState(BadgeType.MainUI_Pass, claimable ?? false);
  }
  static updateChargeGiftBadge() {
    const claimable = features.ShopController.canClaimChargeRewards();
    BadgeContext.updateBadgeState(BadgeType.MainUI_ChargeGift, claimable);
  }
  static updateCardPackBadge() {
    const fresh = features.CardPackController.getCacheNewList();
    BadgeContext.updateBadgeState(BadgeType.BottomMenu_CardPack, fresh.length > 0);
  }
  static updateBookBadge() {
    const neverOpened = !BadgeContext.getBadgeTimestamp(BadgeType.MainUI_Book);
    const factionsAreNew =
      !neverOpened && !BadgeContext.wasStored(BadgeType.Book_Faction) && UserContext.current?.member.tradeActive;
    if (factionsAreNew) BadgeContext.updateBadgeState(BadgeType.Book_Faction, true);
    const wonders = features.BookController.canBookWonderShowBadge();
    BadgeContext.updateBadgeState(BadgeType.MainUI_Book, neverOpened || factionsAreNew || wonders);
  }
  static updateMilestoneBadge() {
    const claimable = features.MilestoneController.canClaimRewards();
    BadgeContext.updateBadgeState(BadgeType.BottomMenu_Milestone, claimable);
  }
  static updateTrainingPlanBadge() {
    const claimable = features.TrainingPlanController.canClaimRewards();
    BadgeContext.updateBadgeState(BadgeType.BottomMenu_TrainingPlan, claimable);
  }

  private static wasStored(type: BadgeType): boolean {
    return BadgeContext.states[type] !== undefined;
  }
  private static storeStates() {
    const kept = Object.entries(BadgeContext.states).filter(([type]) => persistent.has(Number(type)));
    vlt.storage.set(StorageItemKey.BADGE_STATE, Object.fromEntries(kept));
  }

  private static lightOnFirstRun(type: BadgeType) {
    if (!BadgeContext.wasStored(type)) BadgeContext.updateBadgeState(type, true);
  }
  private static checkTimeJump() {
    const type = BadgeType.MainUI_TimeJump;
    BadgeContext.lightOnFirstRun(type);
    const seen = new Date(BadgeContext.getBadgeTimestamp(type));
    if (!TimeUtil.checkIsSameDay(seen, getUtcNow())) BadgeContext.updateBadgeState(type, true);
  }
  private static checkEvent() {
    const type = BadgeType.MainUI_Event;
    BadgeContext.lightOnFirstRun(type);
    const event = UserContext.current?.campaign?.oneself?.event;
    if (event && event.nextTriggerAt !== BadgeContext.getBadgeTimestamp(type)) {
      BadgeContext.updateBadgeState(type, true);
    }
  }
  private static onDayChange() {
    BadgeContext.updateBadgeState(BadgeType.MainUI_TimeJump, true);
  }
}
