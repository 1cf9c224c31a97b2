import { EventName } from '../../core/EventName';
import { features } from '../../core/Features';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { column } from '../../engine/box';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { actions, button, mainButton, wordsOf } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';
import { middle } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { ResPath } from '../../toolkit/ResPath';
import { FocusController } from '../FocusController';

/** Links the companion app: what is focused there counts here, too. */
export class FocusSyncPage extends AlertPage {
  readonly pageId = PageID.FocusSyncPage;
  private readonly stateIcon = sign('', 84, { right: -18, bottom: -18 });
  private readonly desc = wordsOf('', { lines: 4, align: 'center' });
  private readonly connectBtn = mainButton('FocusSyncPage.btn.connect').addClickListener(() =>
    features.VltAccountController.authAccount(),
  );
  private readonly disconnectBtn = button('FocusSyncPage.btn.disconnect', 'red', { flexGrow: 1 }).addClickListener(
    () => void this.disconnect(),
  );
  protected override readonly board = popup(
    { title: 'BottomMenu.name.sync' },
    column(
      { alignSelf: 'center', width: 200, height: 200, marginVertical: 16, ...middle, back: 'ui/inset-raised' },
      sign(`${ResPath.AtlasHome}Icon_MainSycn-2x`, 150),
      this.stateIcon,
    ),
    this.desc,
    actions(this.closeBtn, this.connectBtn, this.disconnectBtn),
  );

  override onEnter() {
    this.updateContent();
  }

  protected override addListeners() {
    vlt.event.on(EventName.VELTARI_ACCOUNT_CONNECT_REFRESH, () => void this.onConnected(), this);
  }

  private updateContent() {
    const isLinked = Boolean(GameContext.getMember()?.account.veltari);
    this.stateIcon.path = `${ResPath.AtlasFocus}Icon_ConnectSycn_0${isLinked ? 1 : 2}-2x`;
    this.desc.string = i18n.t(`FocusSyncPage.desc${isLinked ? '.connected' : ''}`);
    this.disconnectBtn.active = isLinked;
    this.connectBtn.active = !isLinked;
  }

  private async disconnect() {
    await features.AccountManager.unbindAccount('veltari');
    this.updateContent();
  }

  private async onConnected() {
    this.updateContent();
    const answer = await FocusController.syncVeltariAccount();
    if (answer?.isSuccess) this.closePage();
  }
}
