import type { ICampaignEvent } from '../../../rules/campaign';
import { NotificationSettingType } from '../../../rules/profile';
import { ApiMethods } from '../../core/ApiMethods';
import { BadgeContext } from '../../core/BadgeContext';
import { BadgeType } from '../../core/BadgeType';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { GameIdentifier } from '../../core/GameIdentifier';
import { NetManager } from '../../core/NetManager';
import { PageID } from '../../core/PageID';
import { StorageItemKey } from '../../core/StorageItemKey';
import { TimerCategory, TimerController } from '../../core/TimerController';
import { i18n } from '../../framework/LanguageData';
import { vlt } from '../../framework/vlt';
import { NotificationIdentifies } from '../../toolkit/NotificationDefines';
import { VeltariSDK } from '../../toolkit/VeltariSDK';

const EVENT_NOTICE = NotificationIdentifies.CAMPAIGN_EVENT_OBTAIN_TIPS_ID;

/** The chest that was picked: it stays picked when the page is opened again. */
interface DrawState {
  id: string;
  expiredAt: number;
  index: number;
}

const getRecord = () => GameContext.getCampaign()?.oneself.event;
const getNow = () => GameContext.getCampaign()?.getNowTime(true) ?? 0;
const readDraws = () => vlt.storage.getJson<DrawState[]>(StorageItemKey.CAMPAIGN_EVENT_DRAW_STATE, []);
const storeDraws = (draws: DrawState[]) => vlt.storage.set(StorageItemKey.CAMPAIGN_EVENT_DRAW_STATE, draws);
const isOf =
  ({ id, expiredAt }: Pick<ICampaignEvent, 'id' | 'expiredAt'>) =>
  (draw: DrawState) =>
    draw.id === id && draw.expiredAt === expiredAt;

/** Visitors come to the town every while, with an offer that stays for some hours. */
export class CampaignEventController {
  static init() {
    vlt.event.offs(CampaignEventController);
    vlt.event.on(EventName.CAMPAIGN_SELF_LAND_CLAIMED, CampaignEventController.onLandClaimed, CampaignEventController);
  }

  static refresh() {
    return NetManager.request(ApiMethods.CampaignEventGet);
  }
  /** `option`: the place that was picked. */
  static claim(eventId: string, ad?: boolean, option?: number) {
    return NetManager.request(ApiMethods.CampaignEventClaim, { eventId, ad, option });
  }

  /** Somebody is there, or about to come. */
  static existEvents(): boolean {
    const { events, nextTriggerAt } = getRecord() ?? {};
    if (!events) return false;
    const now = getNow();
    return Boolean(nextTriggerAt && nextTriggerAt <= now) || events.some(({ expiredAt }) => expiredAt > now);
  }

  static async showEvents() {
    const { isSuccess } = await CampaignEventController.refresh();
    if (!isSuccess) return;
    CampaignEventController.refreshDrawState();
    CampaignEventController.refreshEventTimer();
    vlt.ui.open(PageID.CampaignEventPage);
  }

  /** After a leap of the campaign's clock. */
  static resetEventTimer() {
    vlt.timer.stopTimer(TimerCategory.CampaignEvent);
    VeltariSDK.clearNotifyMsgAndAlarmById(EVENT_NOTICE);
    CampaignEventController.followTime();
  }
  /** Wakes when the next offer ends or the next visitor comes, whichever is first. */
  static refreshEventTimer() {
    const { events, nextTriggerAt } = getRecord() ?? {};
    if (!events || !nextTriggerAt) return;
    const now = getNow();
    const end = events.find(({ expiredAt }) => expiredAt > now)?.expiredAt ?? nextTriggerAt;
    const wait = (Math.min(end, nextTriggerAt) - now) * 1000;
    TimerController.startTimerOnce(TimerCategory.CampaignEvent, wait, CampaignEventController.followTime);
    CampaignEventController.eventObtainNotification();
  }
  private static followTime() {
    vlt.event.emit(EventName.CAMPAIGN_EVENT_REFRESH);
    CampaignEventController.refreshEventTimer();
    CampaignEventController.checkEventCreate();
  }
  static checkEventCreate() {
    const { nextTriggerAt } = getRecord() ?? {};
    if (nextTriggerAt && nextTriggerAt <= getNow()) BadgeContext.updateBadgeState(BadgeType.MainUI_Event, true);
  }
  static eventObtainNotification() {
    const delay = (getRecord()?.nextTriggerAt ?? 0) - getNow();
    if (delay <= 0) return;
    const title = i18n.t('Notification.eventObtain.title');
    const content = i18n.t('Notification.eventObtain.contentDesc');
    const isOff = !features.NotificationController.getSwitchStatusByType(NotificationSettingType.EVENT_OBTAIN);
    VeltariSDK.pushNotification(EVENT_NOTICE, title, null, content, delay, undefined, isOff);
  }

  /** In the second campaign the first visitor comes with a certain land. */
  private static onLandClaimed() {
    const isSecond = GameContext.getMember()?.getResetTimes() === 1;
    const lands = GameContext.getCampaign()?.oneself.landProgress;
    if (!isSecond || lands !== GameIdentifier.getCampaignEventOpenLandProgress()) return;
    vlt.event.emit(EventName.CAMPAIGN_EVENT_REFRESH);
    CampaignEventController.refreshEventTimer();
  }

  static refreshDrawState() {
    const draws = readDraws();
    const open = draws.filter(({ expiredAt }) => expiredAt > getNow());
    if (open.length < draws.length) storeDraws(open);
  }
  static getDrawState(event: ICampaignEvent): DrawState | undefined {
    return readDraws().find(isOf(event));
  }
  static saveDrawState(event: ICampaignEvent, index: number) {
    const { id, expiredAt } = event;
    const draws = readDraws();
    const known = draws.find(isOf(event));
    if (known) known.index = index;
    else draws.push({ id, expiredAt, index });
    storeDraws(draws);
  }
  static removeDrawState(eventId: string) {
    const draws = readDraws();
    const index = draws.findIndex(({ id }) => id === eventId);
    if (index >= 0) storeDraws(draws.toSpliced(index, 1));
  }

  /** A row may tell its story in several ways; `infoIndex` says in which one. */
  static getEventName(names: string | readonly string[], infoIndex: number): string {
    return i18n.t(`CampaignEvent.name.${choose(names, infoIndex)}`);
  }
  static getEventDesc(descs: string | readonly string[], infoIndex: number): string {
    return i18n.t(`CampaignEvent.desc.${choose(descs, infoIndex)}`);
  }
}

const choose = (texts: string | readonly string[], index: number) =>
  typeof texts === 'string' ? texts : (texts[index] ?? texts[0] ?? '');
