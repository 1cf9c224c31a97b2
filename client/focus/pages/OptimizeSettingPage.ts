import { AppContext } from '../../core/AppContext';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { GameIdentifier } from '../../core/GameIdentifier';
import { PageID } from '../../core/PageID';
import { ScrollView } from '../../engine/scroll';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { actions, button, mainButton, wordsOf } from '../../framework/look/buttons';
import { cell, section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { colours } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { HostEvent } from '../../toolkit/HostEvent';
import { VeltariSDK } from '../../toolkit/VeltariSDK';
import type { OptimizeScene } from '../FocusDefines';

/** Without it, all that helps is shown. */
interface Asked {
  scene: OptimizeScene;
  /** True: the player has dealt with it. */
  onClose?(isConfirmed?: boolean): void;
}

/** Something that the phone must allow, or that its owner can do. */
interface Setting {
  name: string;
  icon: string;
  isGranted?(): boolean;
  /** Without a way there, the setting is explained. */
  open?(): void;
}

const { ANDROID_P_VERSION_INT, ANDROID_TIRAMISU_VERSION_INT } = GameIdentifier;

const notification: Setting = {
  name: 'notification',
  icon: 'bell',
  isGranted: () => VeltariSDK.isNotificationEnable(),
  open() {
    const asksByItself = AppContext.IS_ANDROID_PLATFORM && VeltariSDK.getSdkVersion() >= ANDROID_TIRAMISU_VERSION_INT;
    if (asksByItself) VeltariSDK.applyAndroid13NotificationAuth();
    else if (!AppContext.IS_TEST_PLATFORM || VeltariSDK.mayAskForNotices()) VeltariSDK.initNotification();
    else GameContext.showTips(i18n.t(`NotificationSettingPage.browser.${VeltariSDK.getNoticeState()}`)); // it would refuse without a word
  },
};
const watching: Setting = {
  name: 'packageUsage',
  icon: 'lens',
  isGranted: VeltariSDK.hasUsageStatePermission,
  open: VeltariSDK.applyUsageStatePermission,
};
const calling: Setting = {
  name: 'popupWindow',
  icon: 'copy',
  isGranted: VeltariSDK.hasPopupWindowPermission,
  open: VeltariSDK.applyPopupWindowPermission,
};
const battery: Setting = {
  name: 'batteryOptimize',
  icon: 'bolt',
  isGranted: VeltariSDK.hasBatteryOptimizePermission,
  open: VeltariSDK.applyBatteryOptimizePermission,
};
const androidAdvice: Setting[] = [
  { name: 'recentTask', icon: 'lock' },
  { name: 'allowInBackground', icon: 'again' },
  { name: 'savePowerWhiteList', icon: 'sun' },
  { name: 'cleanWhiteList', icon: 'shield' },
];
const advice: Setting[] = [
  { name: 'moreSpace', icon: 'bag' },
  { name: 'rebootDevice', icon: 'clock' },
];

function getPermissions(): Setting[] {
  if (!AppContext.IS_ANDROID_PLATFORM) return [notification];
  return [watching, ...(VeltariSDK.getSdkVersion() > ANDROID_P_VERSION_INT ? [calling] : []), notification];
}
function getAdvice(): Setting[] {
  return AppContext.IS_ANDROID_PLATFORM ? [battery, ...androidAdvice, ...advice] : advice;
}

class SettingItemView extends ListViewItemView<Setting> {
  private readonly icon = sign('', 72);
  private readonly title = wordsOf('', { lines: 2 });
  private readonly desc = wordsOf('', { size: 'note', lines: 3 });
  private readonly tick = sign('check', 52);
  private readonly btn = button('', 'blue', { small: true, minWidth: 110 }).addClickListener(() => this.open());

  constructor() {
    super({});
    this.add(cell(this.icon, this.title, this.desc, this.tick, this.btn));
  }

  protected override showItem({ name, icon, isGranted, open }: Setting) {
    this.icon.path = `icon/${icon}`;
    this.title.string = i18n.t(`OptimizeSetting.${name}.title`);
    this.desc.string = i18n.t(`OptimizeSetting.${name}.desc`);
    this.btn.string = i18n.t(`OptimizeSetting.goBtn${open ? 1 : 2}.desc`);
    this.tick.active = isGranted?.() ?? false;
    this.btn.active = !this.tick.active;
  }

  private open() {
    const { name = '', open = () => explain(name) } = this.vm ?? {};
    open();
  }
}

function explain(name: string) {
  const leadsOn = name === 'allowInBackground';
  vlt.ui.open(PageID.CommonAlert, {
    title: i18n.t(`Optimize.${name}.title`),
    desc: i18n.t(`Optimize.${name}.desc`),
    oneBtn: true,
    rightBtnLabel: i18n.t(leadsOn ? 'Optimize.allowInBackground.btnDesc' : 'Btn.ok'),
    onRightBtnClick() {
      if (leadsOn) VeltariSDK.allowInBackground();
      vlt.ui.close(PageID.CommonAlert);
    },
  });
}

/** What keeps strict sessions safe: permissions that the phone has to give, and good advice. */
export class OptimizeSettingPage extends AlertPage {
  readonly pageId = PageID.OptimizeSettingPage;
  private asked?: Asked;
  private readonly desc = wordsOf('', { lines: 3, align: 'center', marginTop: 8 });
  private readonly settingList = new ListViewCtrl<Setting, SettingItemView>(() => new SettingItemView(), { gap: 12 });
  protected override readonly board = popup(
    { title: '' },
    this.desc,
    section({}, new ScrollView({ maxHeight: 700, fade: colours.sunk }, this.settingList)),
    actions(this.closeBtn, mainButton('Btn.save').addClickListener(this.confirm, this)),
  );

  /** The player comes back from the phone's own settings, or has answered its question. */
  protected override addListeners() {
    vlt.event.on(HostEvent.ANDROID_13_NOTIFICATION_AUTH, this.showSettings, this);
    vlt.event.on(EventName.GAME_ON_SHOW, this.showSettings, this);
  }

  override onEnter(asked?: Asked) {
    this.asked = asked;
    const whyFail = AppContext.IS_IOS_PLATFORM ? 'whyFail.desc.ios' : 'whyFail.desc';
    const [title, desc] = this.asked ? ['topTitle.questAuth', 'queryAuth.desc'] : ['topTitle', whyFail];
    if (this.board.ribbon) this.board.ribbon.string = i18n.t(`OptimizeSettingPage.${title}`);
    this.desc.string = i18n.t(`OptimizeSettingPage.${desc}`);
    this.showSettings();
  }

  private showSettings() {
    this.settingList.init(this.asked ? getPermissions() : [...getPermissions(), ...getAdvice()]);
  }

  private confirm() {
    this.closePage();
    this.asked?.onClose?.(true);
  }
}
