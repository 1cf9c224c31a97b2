import type { IResponse } from '../../../rules/answer';
import type { IConsumable } from '../../../rules/campaign';
import { parseItemModels } from '../../../rules/items';
import { getPlanPassEnd, isPlanPassActive } from '../../../rules/plan';
import { tables } from '../../campaign/rulebook';
import { ApiMethods } from '../../core/ApiMethods';
import { AppContext } from '../../core/AppContext';
import { BadgeContext } from '../../core/BadgeContext';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { NetManager } from '../../core/NetManager';
import { PageID } from '../../core/PageID';
import { PageEvent } from '../../core/PageManager';
import { StorageItemKey } from '../../core/StorageItemKey';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { Purchases } from '../../trade_shop/shop/Purchases';
import { ShopController } from '../../trade_shop/shop/ShopController';

const getPlan = () => GameContext.getMember()?.trainingPlan;
const getConfig = () => GameContext.serverConfig.trainingPlan;

const STREAK_READ = StorageItemKey.TRAINING_PLAN_STREAK_CACHE;
const noteStreak = () => vlt.storage.set(STREAK_READ, getPlan()?.streakWeek ?? 0);

/** The weekly challenge: days with enough focus are rewarded, and so are weeks in a row. The server keeps count. */
export class TrainingPlanController {
  static init() {
    const { event } = vlt;
    event.offs(TrainingPlanController);
    event.on(
      EventName.ResDataRefreshTrainingPlan,
      () => BadgeContext.updateTrainingPlanBadge(),
      TrainingPlanController,
    );
    const onClose = (_name: string, id: PageID) => id === PageID.TrainingPlanStreakView && noteStreak();
    event.on(PageEvent.PAGE_CLOSE, onClose, TrainingPlanController); // whoever closes the app over it hears of it again
    Purchases.follow(ApiMethods.TrainingPlanBuy, TrainingPlanController.onBought);
  }

  static refresh = () => NetManager.request(ApiMethods.TrainingPlanGet);
  /** Of all days that are due. */
  static claimRewards = () => NetManager.request(ApiMethods.TrainingPlanClaimRewards);
  static canClaimRewards = () => Object.values(getPlan()?.rewards ?? {}).includes(0);

  static unlock = () =>
    Purchases.buy({
      productId: ShopController.getTrainingPlanProductId(),
      validate: () => NetManager.request(ApiMethods.TrainingPlanPreValidate),
      path: ApiMethods.TrainingPlanBuy,
    });
  private static onBought({ isSuccess }: IResponse) {
    if (isSuccess) GameContext.showTips(i18n.t('TrainingPlan.tip.unlockSuccess'));
    vlt.event.emit(EventName.TRAINING_PLAN_REFRESH);
  }
  /** Empty until the store has told it. */
  static get unlockPrice() {
    return ShopController.getProductPrice(ShopController.getTrainingPlanProductId());
  }

  static isActivated(): boolean {
    const plan = getPlan();
    return plan !== undefined && isPlanPassActive(plan, getConfig(), GameContext.getUtcNowTime());
  }
  /** Whole seconds. */
  static getActivationExpireTime(): number {
    const plan = getPlan();
    return plan ? Math.ceil(getPlanPassEnd(plan, getConfig()) / 1000) : 0;
  }

  /** The last row is that of every later week, too. */
  static getStreakRewards(week: number): IConsumable[] {
    const rows = [...tables.FocusWeeklyReward.values()];
    const row = rows[Math.min(week, rows.length) - 1];
    return row ? parseItemModels(row.RewardType, row.RewardID, row.RewardNum) : [];
  }

  /** Tells once of a streak that has grown or ended. */
  static checkStreakWeekChange(onlyLost = false) {
    const plan = getPlan();
    if (!AppContext.IS_FOCUS_EDITION || features.TutorialController.playingTutorial || !plan) return;
    const { streakWeek } = plan;
    if (onlyLost && streakWeek !== 0) return;
    if (streakWeek === 0 && GameContext.getMember()?.currentActivity) return; // its time may save the last week yet
    const isNews = vlt.storage.getNumber(STREAK_READ, streakWeek) !== streakWeek;
    if (!isNews) noteStreak();
    else if (!vlt.ui.isPageOpen(PageID.TrainingPlanStreakView)) vlt.ui.open(PageID.TrainingPlanStreakView, streakWeek);
  }
}
