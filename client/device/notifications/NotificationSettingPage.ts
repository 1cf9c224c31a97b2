import { MilestoneAttribute } from '../../../rules/milestone';
import { NotificationSettingType } from '../../../rules/profile';
import { CampaignCampController } from '../../campaign/CampaignCampController';
import { AppContext } from '../../core/AppContext';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { MemberController } from '../../core/MemberController';
import { PageID } from '../../core/PageID';
import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { ScrollView } from '../../engine/scroll';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { actions, mainButton, Toggle } from '../../framework/look/buttons';
import { empty, section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { colours, rest } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { CampaignEventController } from '../../lifecycle/events/CampaignEventController';
import { HostEvent } from '../../toolkit/HostEvent';
import { NotificationIdentifies } from '../../toolkit/NotificationDefines';
import { VeltariSDK } from '../../toolkit/VeltariSDK';
import { NotificationController } from './NotificationController';

const { CAMPAIGN_QUEST_CLEAR_TIPS_ID } = NotificationIdentifies;
const {
  FOCUS_FINISH,
  QUEST_CLEAR,
  NPC_TASK_REFRESH,
  EVENT_OBTAIN,
  TIME_JUMPED,
  WONDER_STAGE_CHANGE,
  SCOUT_EXPLORE_COMPLETE,
  TRADE_TIMES_FULL,
} = NotificationSettingType;

/** Only the server can tell of what team mates do, and it reaches phones alone. */
const isReachable = () => AppContext.IS_NATIVE_PLATFORM && !AppContext.isChinaServer;

/** Each is offered once there is something to tell of. */
const isOffered: Readonly<Record<NotificationSettingType, () => boolean>> = {
  [FOCUS_FINISH]: () => AppContext.IS_FOCUS_EDITION,
  [QUEST_CLEAR]: () => !AppContext.IS_FOCUS_EDITION && !NotificationController.needCheckFirstPermissionRequest,
  [NPC_TASK_REFRESH]: GameContext.isFunctionUnlock_NpcQuest,
  [EVENT_OBTAIN]: GameContext.isFunctionUnlock_Event,
  [TIME_JUMPED]: () => isReachable() && GameContext.isFunctionUnlock_TimeJump(),
  [WONDER_STAGE_CHANGE]: () =>
    isReachable() && features.MilestoneController.isAttributeActive(MilestoneAttribute.CoopStage),
  [SCOUT_EXPLORE_COMPLETE]: () => GameContext.getMember()?.tradeActive ?? false,
  [TRADE_TIMES_FULL]: () => false, // nobody tells of it
};

/** Reminders that are planned already are planned again, now that they are wanted or not. */
const reschedule: Partial<Record<string, () => void>> = {
  [QUEST_CLEAR]: () => VeltariSDK.clearNotifyMsgAndAlarmById(CAMPAIGN_QUEST_CLEAR_TIPS_ID), // planned at each leaving
  [NPC_TASK_REFRESH]: CampaignCampController.taskRefreshNotification,
  [EVENT_OBTAIN]: CampaignEventController.eventObtainNotification,
  [SCOUT_EXPLORE_COMPLETE]: () => features.CampaignTradeController.scoutExploreCompleteNotification(),
};

interface NotificationSettingItem {
  type: NotificationSettingType;
  isSwitchOn: boolean;
  onChange(type: NotificationSettingType, isOn: boolean): void;
}

class NotificationSettingItemView extends ListViewItemView<NotificationSettingItem> {
  private readonly title = label('');
  private readonly desc = label('', { size: 'note', lines: 2 });
  private readonly toggle = new Toggle().addClickListener(this.onToggle, this);

  constructor() {
    super({});
    const style = { minHeight: 116, paddingVertical: 12, paddingHorizontal: 20, gap: 16, back: 'ui/inset-raised' };
    this.add(row(style, column(rest, this.title, this.desc), this.toggle));
  }

  protected override showItem({ type, isSwitchOn }: NotificationSettingItem) {
    this.title.string = i18n.t(`NotificationSettingPage.${type}.title`);
    this.desc.string = i18n.t(`NotificationSettingPage.${type}.desc`);
    this.toggle.checked = isSwitchOn;
  }

  private onToggle() {
    if (!this.vm) return;
    const isSwitchOn = !this.vm.isSwitchOn;
    this.initItemView({ ...this.vm, isSwitchOn });
    this.vm.onChange(this.vm.type, isSwitchOn);
  }
}

/** What the player wants to be told of while the app is closed. */
export class NotificationSettingPage extends AlertPage {
  readonly pageId = PageID.NotificationSettingPage;
  /** Not saved yet. */
  private changedNotify: Record<string, boolean> = {};
  private readonly notificationList = new ListViewCtrl<NotificationSettingItem>(
    () => new NotificationSettingItemView(),
    { gap: 14 },
  );
  private readonly choices = section(
    { padding: 0 },
    new ScrollView({ maxHeight: 820, padding: 16, fade: colours.sunk }, this.notificationList),
  );
  private readonly nothing = section({}, empty('bell', 'NotificationSettingPage.tip.empty'));
  /** Phones have settings of their own for it. */
  private readonly browserNote = label('', { size: 'note', lines: 4, align: 'center' });
  protected override readonly board = popup(
    { title: 'NotificationSettingPage.topTitle' },
    this.choices,
    this.nothing,
    this.browserNote,
    actions(
      this.closeBtn,
      mainButton('Btn.save', 'green', { name: 'saveBtn' }).addClickListener(() => void this.save()),
    ),
  );

  protected override addListeners() {
    vlt.event.on(HostEvent.ANDROID_13_NOTIFICATION_AUTH, this.showBrowserNote, this);
  }

  override onEnter() {
    this.changedNotify = {};
    const onChange = (type: NotificationSettingType, isOn: boolean) => {
      this.changedNotify[type] = isOn;
      if (isOn) NotificationController.requestNotificationPermission();
    };
    const isAvailable = NotificationController.isNotificationAvailable();
    const shown = Object.values(NotificationSettingType).filter((type) => isAvailable && isOffered[type]());
    this.notificationList.init(
      shown.map((type) => ({ type, isSwitchOn: NotificationController.getSwitchStatusByType(type), onChange })),
    );
    this.choices.active = shown.length > 0;
    this.nothing.active = shown.length === 0;
    this.showBrowserNote();
  }

  private showBrowserNote() {
    this.browserNote.string = i18n.t(`NotificationSettingPage.browser.${VeltariSDK.getNoticeState()}`);
    this.browserNote.active = AppContext.IS_TEST_PLATFORM && this.choices.active;
  }

  private async save() {
    const changed = Object.keys(this.changedNotify);
    if (changed.length) await MemberController.setNotification(this.changedNotify);
    for (const type of changed) reschedule[type]?.();
    this.closePage();
  }
}
