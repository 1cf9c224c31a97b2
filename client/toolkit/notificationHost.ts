import { AppContext } from '../core/AppContext';
import { features } from '../core/Features';
import { i18n } from '../framework/LanguageData';
import { GameUtil } from './GameUtil';
import { NotificationIdentifies } from './NotificationDefines';
import { ask, hosts, tell } from './nativeHost';

/** What the Android host gets of a notification, as JSON. */
interface NotifyParamModel {
  /** The notification's id, and its channel. */
  type: number;
  title: string;
  subText: string | null;
  content: string;
  delaySeconds: number;
  channelName: string;
  remindType?: number;
  /** The member does not want this kind. */
  offNotify?: boolean;
  /** Seconds left in the running focus session. */
  coolDownTime?: number;
  /** Other apps are not watched meanwhile. */
  noQueryUsage?: boolean;
}

/** What every notification has. */
type Words = [id: number, title: string, subText: string | null, content: string, delaySeconds: number];

const channelName = (id: number) => i18n.t(`NotificationChannelName.${id}`);

function record([type, title, subText, content, delaySeconds]: Words, more: Partial<NotifyParamModel> = {}): string {
  const model: NotifyParamModel = {
    type,
    title,
    subText,
    content,
    delaySeconds,
    ...more,
    channelName: channelName(type),
  };
  return JSON.stringify(model);
}

const rawVersion = (version: string) => GameUtil.versionCompareHandle(AppContext.getRawVersion(), version);

/** Older hosts know no channels. */
export const isNotificationAvailable = () => rawVersion('0.3.1') > 0;

const showInBrowser = ([id, title, , content, delaySeconds]: Words, offNotify = false, reminder?: number) => {
  if (offNotify)
    hosts.standIn.clearNotification?.(id, true); // the one planned before is unwanted, too
  else hosts.standIn.notify?.(id, title, content, delaySeconds, reminder);
};

const customOnIos = 'NotificationController.pushCustomNotification:content:delaySeconds:remindType:offNotify:';
const plainOnIos = 'NotificationController.pushNotification:content:delaySeconds:';

export const notificationHost = {
  initNotification: () =>
    tell(null, 'NotificationController.registerLocalPush', [], () => hosts.standIn.initNotification?.()),
  isNotificationEnable: () =>
    ask(null, 'NotificationController.isNotificationEnable', [], () => hosts.standIn.isNotificationEnable?.() ?? false),
  /** Only a browser tells; phones ask by themselves. */
  mayAskForNotices: () => ask(null, null, [], () => hosts.standIn.mayAskForNotices?.() ?? false),
  /** What a browser does with notices. */
  getNoticeState: () => hosts.standIn.getNoticeState?.() ?? 'missing',
  canVibrate: () => ask(null, null, [], () => hosts.standIn.canVibrate?.() ?? true),

  /** Shown after the delay; replaces the one with the same id. */
  pushNotification(
    ...[id, title, subText, content, delaySeconds, remindType, offNotify]: [...Words, number?, boolean?]
  ) {
    if (!isNotificationAvailable()) return;
    const words: Words = [id, title, subText, content, delaySeconds];
    if (AppContext.IS_ANDROID_PLATFORM) {
      const whole: Words = [id, title, subText, content, Math.floor(delaySeconds)];
      tell('Utils.pushNotification', null, [record(whole, { remindType: remindType || 1, offNotify })]);
    } else if (AppContext.IS_IOS_PLATFORM && id === NotificationIdentifies.FOCUS_SUCCESS_TIPS_ID) {
      // this one comes with the choice of reminder
      notificationHost.pushCustomNotification(...words, remindType, offNotify);
    } else if (AppContext.IS_IOS_PLATFORM && offNotify) {
      notificationHost.clearNotifyMsgById(id); // the plain call cannot say that it is unwanted
    } else {
      tell(null, plainOnIos, [id, content, delaySeconds], () => showInBrowser(words, offNotify, remindType));
    }
  },
  pushCustomNotification(
    ...[id, title, subText, content, delaySeconds, remindType = 1, offNotify = false]: [...Words, number?, boolean?]
  ) {
    if (AppContext.IS_ANDROID_PLATFORM) return;
    tell(null, customOnIos, [id, content, delaySeconds, remindType, offNotify], () =>
      showInBrowser([id, title, subText, content, delaySeconds], offNotify),
    );
  },
  pushNotificationImmediately(...words: Words) {
    const [id, , , content, delaySeconds] = words;
    if (AppContext.IS_ANDROID_PLATFORM) tell('Utils.pushNotificationImmediately', null, [record(words)]);
    else tell(null, plainOnIos, [id, content, delaySeconds], () => showInBrowser(words));
  },
  /** The running focus session, with its countdown. */
  pushTimerNotification(
    ...[id, title, subText, content, coolDownTime, delaySeconds, noQueryUsage]: [
      id: number,
      title: string,
      subText: string | null,
      content: string,
      coolDownTime: number,
      delaySeconds: number,
      noQueryUsage: boolean,
    ]
  ) {
    const json = record([id, title, subText, content, delaySeconds], { coolDownTime, noQueryUsage });
    tell('Utils.pushCountDownNotification', null, [json]);
  },
  initHeadsUpNotifyParams: (...words: Words) => tell('NotificationUtil.initHeadsUpNotifyParams', null, [record(words)]),

  updateAllChannelInfo() {
    if (!isNotificationAvailable()) return;
    const ids = features.NotificationController.getNotificationIdList();
    tell('NotificationUtil.updateAllChannelInfo', null, [ids.join(';'), ids.map(channelName).join(';')]);
  },

  clearNotifyMsgById: (id: number) =>
    tell('NotificationUtil.clearNotifyMsgById', 'NotificationController.clearNotifyMsgById:', [id], () =>
      hosts.standIn.clearNotification?.(id, false),
    ),
  clearNotifyMsgAndAlarmById: (id: number) =>
    tell('NotificationUtil.clearNotifyMsgAndAlarmById', 'NotificationController.clearNotifyMsgById:', [id], () =>
      hosts.standIn.clearNotification?.(id, true),
    ),
  clearAllNotification: () =>
    tell('NotificationUtil.clearAllNotification', 'NotificationController.clearAllNotification', [], () =>
      hosts.standIn.clearAllNotification?.(),
    ),

  checkAndroid13NotificationAuth: () =>
    ask<boolean | undefined>('Utils.checkAndroid13NotificationAuth', null, [], () => undefined),
  applyAndroid13NotificationAuth: () => tell('Utils.applyAndroid13NotificationAuth', null, []),
  checkExactAlarmAuth: () => ask('Utils.checkExactAlarmAuth', null, [], () => true),
  requestExactAlarmAuth: () => tell('Utils.requestExactAlarmAuth', null, []),
  getDeviceTokenForRemotePush() {
    if (!isNotificationAvailable()) return;
    tell('FirebaseUtil.getToken', rawVersion('1.3.8') < 0 ? null : 'UtilsWrapper.registerRemotePush', []);
  },
};
