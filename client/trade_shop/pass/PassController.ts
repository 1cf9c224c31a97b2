import type { IResponse } from '../../../rules/answer';
import type { IPassQuest } from '../../../rules/member';
import { getDueRewards, isPassRunning, isQuestDue } from '../../../rules/pass';
import { tables } from '../../campaign/rulebook';
import { ApiMethods } from '../../core/ApiMethods';
import { BadgeContext } from '../../core/BadgeContext';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { NetManager } from '../../core/NetManager';
import { PageID } from '../../core/PageID';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { GameUtil } from '../../toolkit/GameUtil';
import { Purchases } from '../shop/Purchases';
import { ShopController } from '../shop/ShopController';

const getPass = () => GameContext.getMember()?.pass;

/** The season pass: daily quests give points, points open presents. */
export class PassController {
  static init() {
    vlt.event.offs(PassController);
    vlt.event.on(EventName.ResDataRefreshPass, PassController.onPassUpdate, PassController);
    Purchases.follow(ApiMethods.PassBuy, PassController.onBought);
  }
  private static onPassUpdate() {
    if (!vlt.ui.isPageOpen(PageID.PassPage)) BadgeContext.updatePassBadge();
  }

  static refresh = () => NetManager.request(ApiMethods.PassGet);
  static buyPass = () =>
    Purchases.buy({
      productId: ShopController.getPassProductId(),
      validate: () => NetManager.request(ApiMethods.PassPreValidate),
      path: ApiMethods.PassBuy,
    });
  private static onBought({ isSuccess }: IResponse) {
    if (isSuccess) GameContext.showTips(i18n.t('Pass.tip.passPurchaseSuccess'));
    vlt.event.emit(EventName.PASS_REFRESH);
  }
  static buyPassPoint = (point: number) => NetManager.request(ApiMethods.PassBuyPoint, { point });
  static claimAllRewards = () => NetManager.request(ApiMethods.PassClaimAllRewards);
  static claimAllQuests = () => NetManager.request(ApiMethods.PassClaimAllQuest);
  static refreshQuests = () => NetManager.request(ApiMethods.PassRefreshQuest);

  static isPassAvailable(): boolean {
    const pass = getPass();
    return pass !== undefined && isPassRunning(pass, GameContext.getUtcNowTime());
  }
  static canClaimRewards(): boolean {
    const pass = getPass();
    return pass !== undefined && getDueRewards(pass, tables).length > 0;
  }
  static canClaimQuests = () => Object.values(getPass()?.quests ?? {}).some(isQuestDue);

  /** What the store asks for the premium rewards. */
  static get passPrice() {
    return ShopController.getProductPrice(ShopController.getPassProductId());
  }
  static getQuestTitle = ({ condition, goal, progress }: IPassQuest) =>
    `${GameUtil.stringFormat(i18n.t(`Pass.quest.title.${condition}`), goal)} (${progress}/${goal})`;
}
