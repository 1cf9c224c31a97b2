import { AppContext } from '../../core/AppContext';
import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { label } from '../../engine/label';
import { ScrollView } from '../../engine/scroll';
import { AlertPage } from '../../framework/AlertPage';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { actions, button, wordsOf } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { colours, rest } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { ServiceLogo } from '../settings/ServiceLogo';
import { AccountBindType, getTypeIcon, getTypeIconFrame, getTypeName } from './AccountBindType';
import { AccountManager } from './AccountManager';
import { VltAccountController } from './VltAccountController';

interface AccountItem {
  type: AccountBindType;
  isConnected: boolean;
}

class AccountConnectItemView extends ListViewItemView<AccountItem> {
  private readonly logo = new ServiceLogo();
  private readonly words = label('', { ...rest, lines: 2 });
  private readonly bound = wordsOf('AccountConnectPage.label.connected', { size: 'note', look: 'greenInk' });
  private readonly connectBtn = button('FocusSyncPage.btn.connect', 'green', {
    small: true,
    flexShrink: 0,
    name: 'connectBtn',
  }).addClickListener(() => this.change(AccountManager.bindAccount));
  private readonly disconnectBtn = button('FocusSyncPage.btn.disconnect', 'sand', {
    small: true,
    flexShrink: 0,
    name: 'disconnectBtn',
  }).addClickListener(() => this.change(AccountManager.unbindAccount));

  constructor() {
    super({});
    const style = { minHeight: 120, padding: 12, gap: 16, back: 'ui/inset-raised' };
    this.add(row(style, this.logo, this.words, this.bound, this.connectBtn, this.disconnectBtn));
  }

  protected override showItem({ type, isConnected }: AccountItem) {
    this.logo.show(getTypeIcon(type), getTypeIconFrame(type));
    this.words.string = getTypeName(type);
    this.bound.active = isConnected;
    const canChange = AccountManager.canChange(type, isConnected);
    this.disconnectBtn.active = canChange && isConnected;
    this.connectBtn.active = canChange && !isConnected;
  }

  /** The waiting picture keeps further taps away meanwhile. */
  private async change(deed: (type: AccountBindType) => Promise<boolean>) {
    if (!this.vm) return;
    const { type, isConnected } = this.vm;
    // The companion app answers in its own time, and the page hears of it.
    if (type === AccountBindType.Veltari && !isConnected) return VltAccountController.authAccount();
    GameContext.showWaitingAlert();
    const isDone = await deed(type);
    GameContext.closeWaitingAlert();
    if (this.isValid && isDone) this.initItemView({ type, isConnected: !isConnected });
  }
}

/** Binds the progress to accounts of other services, so that it outlives this phone. */
export class AccountConnectPage extends AlertPage {
  readonly pageId = PageID.AccountConnectPage;
  private readonly optionList = new ListViewCtrl<AccountItem>(() => new AccountConnectItemView(), { gap: 10 });
  protected override readonly board = popup(
    { title: 'AccountConnectPage.title' },
    section(
      { padding: 0 },
      new ScrollView({ maxHeight: 860, flexShrink: 1, padding: 12, fade: colours.sunk }, this.optionList),
    ),
    actions(
      this.closeBtn,
      wordsOf(AppContext.IS_TEST_PLATFORM ? 'AccountConnectPage.desc.browser' : 'AccountConnectPage.desc', {
        ...rest,
        size: 'note',
        lines: 5,
      }),
    ),
  );

  protected override addListeners() {
    vlt.event.on(EventName.VELTARI_ACCOUNT_CONNECT_REFRESH, this.updateContent, this);
  }

  /** An answer of the campaign could belong to another member already. */
  override onEnter() {
    features.CampaignManager.setDisableRefresh(true);
    this.updateContent();
  }

  override onExit(args?: unknown, done?: () => void) {
    features.CampaignManager.setDisableRefresh(false);
    super.onExit(args, done);
  }

  private updateContent() {
    const bound = GameContext.getMember()?.account ?? {};
    this.optionList.init(
      AccountManager.getPlatformAccountOptionList().map((type) => ({ type, isConnected: Boolean(bound[type]) })),
    );
  }
}
