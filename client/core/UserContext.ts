import { applyMemberData, type IResponse, type IResponseData } from '../../rules/answer';
import type { ICampaign } from '../../rules/campaign';
import type { IMember } from '../../rules/member';
import { isSame } from '../../rules/merge';
import type { EventKey } from '../framework/EventManager';
import { Logger } from '../framework/Logger';
import { vlt } from '../framework/vlt';
import type { AnswerOf, ApiMethods } from './ApiMethods';
import { AppContext } from './AppContext';
import { EventName, type Refreshed } from './EventName';
import { type CampaignModel, type Features, features } from './Features';
import { MemberModel } from './MemberModel';

export interface ILoginData extends AnswerOf<typeof ApiMethods.AppLogin> {
  member: IMember;
  campaign: ICampaign;
}

/** The areas of the member that others watch, in the order in which they hear of a change. */
const ResDataEventMap: readonly [area: string, name: EventKey<Refreshed>][] = [
  ['currency', EventName.ResDateRefreshCurrency],
  ['building', EventName.ResDateRefreshBuilding],
  ['buildingBagLimit', EventName.ResDateRefreshBuildingBagLimit],
  ['currentActivity', EventName.ResDataRefreshCurrentActivity],
  ['tag', EventName.ResDataRefreshCurrentTag],
  ['tutorialQuest', EventName.ResDataRefreshTutorialQuest],
  ['book', EventName.ResDataRefreshBook],
  ['cardPack', EventName.ResDataRefreshCardPack],
  ['cardChest', EventName.ResDataRefreshCardChest],
  ['wonderPiece', EventName.ResDataRefreshWonderPiece],
  ['avatar', EventName.ResDataRefreshAvatar],
  ['tradeActive', EventName.ResDataRefreshTradeActive],
  ['pass', EventName.ResDataRefreshPass],
  ['trainingPlan', EventName.ResDataRefreshTrainingPlan],
  ['chargeRewardClaimed', EventName.ResDataRefreshChargeRewardClaimed],
  ['stageGift', EventName.ResDataRefreshStageGift],
  ['shopGift', EventName.ResDataRefreshShopGift],
  ['purchase', EventName.ResDataRefreshPurchase],
  ['historyLifetime', EventName.ResDataRefreshHistoryLifetime],
  ['historyDay', EventName.ResDataRefreshHistoryDay],
];

type Controller = { [Name in keyof Features]: Features[Name] extends { init(): void } ? Name : never }[keyof Features];

/** Who hears an event first depends on this order. */
const controllers: readonly Controller[] = [
  'AdsManager',
  'VltAccountController',
  'NotificationController',
  'SettingController',
  'CurrencyController',
  'EffectController',
  'CampaignProgressController',
  'CampaignMemberController',
  'CampaignEventController',
  'CampaignQuestController',
  'CampaignCampController',
  'CampaignWonderController',
  'CampaignTradeController',
  'CardPackController',
  'BuildingController',
  'BookController',
  'NPCController',
  'MemberController',
  'MilestoneController',
  'PassController',
  'ShopController',
  'TutorialController',
];

/** The signed-in player and the campaign that they are in. */
export class UserContext {
  /** None before the first login. */
  static current?: UserContext;

  readonly member: MemberModel;
  campaign?: CampaignModel;

  constructor(login: Pick<ILoginData, 'member' | 'campaign'>) {
    this.member = new MemberModel(login.member);
    this.resetCampaign(login.campaign);
  }

  initController() {
    for (const name of controllers) start(name);
    if (!AppContext.IS_FOCUS_EDITION) return;
    start('FocusController');
    start('TrainingPlanController');
    features.RecordController.initParams();
    start('CampaignCacheController');
  }

  /** Listeners of a member area see the new member, but the campaign as it was. */
  updateWithResponse(answer: IResponse) {
    if (!answer.data) return;
    this.updateOtherData(answer.data);
    this.updateMemberData(answer);
    if (answer.data.campaign) this.campaign?.updateModel(answer.data.campaign);
  }

  /** The focus history lasts for one answer: its readers take it when they hear of it. */
  updateOtherData({ historyDay, historyDays, historyLifetime }: IResponseData) {
    Object.assign(features.RecordController, { historyDay, historyDays, historyLifetime });
  }

  updateMemberData({ data, isSuccess, errorCode }: IResponse) {
    if (!data) return;
    const before = { ...this.member };
    applyMemberData(this, data);
    for (const [area, name] of ResDataEventMap) {
      if (Object.hasOwn(data, area)) vlt.event.emit(name, { data: Reflect.get(data, area) });
      else if (data.member && Object.hasOwn(data.member, area)) {
        const told: unknown = Reflect.get(data.member, area);
        const known: unknown = Reflect.get(before, area);
        const isToldAgain = data.replaceFields?.includes(area);
        if (isToldAgain && isSame(known, told)) continue;
        vlt.event.emit(name, { data: isToldAgain ? getNews(known, told) : told, isSuccess, errorCode });
      }
    }
  }

  /** Another campaign: whoever kept the old model must fetch the new one. */
  resetCampaign(campaign: ICampaign) {
    this.campaign = new features.CampaignModel(campaign, this.member.shortId);
  }
}

/** Whoever has missed an answer is told everything again: what is as it was is no news. */
function getNews(known: unknown, told: unknown) {
  if (typeof known !== 'object' || typeof told !== 'object' || !known || !told || Array.isArray(told)) return told;
  return Object.fromEntries(Object.entries(told).filter(([key, value]) => !isSame(Reflect.get(known, key), value)));
}

function start(name: Controller) {
  try {
    features[name].init();
  } catch (error) {
    Logger.e(`${name} did not start`, error);
  }
}
