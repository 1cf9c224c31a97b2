import { getConfig } from '../../../rules/config';
import { AppContext } from '../../core/AppContext';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { GameIdentifier } from '../../core/GameIdentifier';
import { PageID } from '../../core/PageID';
import { label } from '../../engine/label';
import { richText } from '../../engine/richText';
import { worldPos } from '../../engine/space';
import { screen } from '../../engine/touch';
import { AlertPage } from '../../framework/AlertPage';
import { BaseButton } from '../../framework/BaseButton';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { actions, button, mainButton } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { vlt } from '../../framework/vlt';
import { GameUtil } from '../../toolkit/GameUtil';
import { HostEvent } from '../../toolkit/HostEvent';
import { VeltariSDK } from '../../toolkit/VeltariSDK';
import { FocusController } from '../FocusController';
import { isWhiteListUsedUp } from '../whitelist';
import { type ChosenApp, FocusWhiteListAppItemView } from './FocusWhiteListAppItemView';
import type { AppChoice } from './FocusWhiteListChoosePage';

const DEFAULT_COSTS = getConfig('focus').focus.whitelistCost;
/** The popup has come to rest by then. */
const AT_REST = 0.25;

/** Which apps stay open to the player in strict mode. Saving switches the whitelist on. */
export class FocusWhiteListPage extends AlertPage {
  readonly pageId = PageID.FocusWhiteListPage;
  private chosen: readonly string[] = [];
  private readonly desc = richText('', { lines: 8, align: 'center' });
  private readonly appList = new ListViewCtrl<ChosenApp, FocusWhiteListAppItemView>(
    () => new FocusWhiteListAppItemView(),
    { flexDirection: 'row', justifyContent: 'space-between' },
  );
  private readonly appListBtn = button('WhiteListPage.whiteListView.title', 'blue').addClickListener(this.choose, this);
  /** The phone lays its own control over it. */
  private readonly ios16SelectAppBtn = button('', 'blue');
  private readonly tip = label('', { size: 'note', align: 'center' });
  protected override readonly board = popup(
    { title: '' },
    this.desc,
    section({ isActive: !AppContext.IS_IOS_PLATFORM }, this.appList, this.appListBtn),
    this.ios16SelectAppBtn,
    this.tip,
    actions(this.closeBtn, mainButton('Btn.save').addClickListener(this.save, this)),
  );

  protected override addListeners() {
    vlt.event.on(
      HostEvent.ON_WHITELIST_APP_REFRESH,
      (_, { isPresented }) => {
        if (isPresented === 'true') BaseButton.playClick(); // the phone's own control was tapped
        this.showCount();
      },
      this,
    );
    vlt.event.on(
      HostEvent.ON_SCREEN_TIME_AUTH_REFRESH,
      (_, { isAuth }) => {
        GameContext.closeWaitingAlert();
        if (isAuth === 'true') return;
        GameContext.showTips(i18n.t('iosScreenTime.notAuth.tip'), 1);
        this.onCloseBtnClick();
      },
      this,
    );
  }

  override onEnter() {
    if (this.board.ribbon) this.board.ribbon.string = FocusController.getWhitelistTitleName();
    this.showChosen(FocusController.getLocalWhiteListArray());
    this.showDesc();
    this.ios16SelectAppBtn.active = AppContext.HAVE_IOS_PLATFORM_SCREEN_TIME_API;
    if (!AppContext.HAVE_IOS_PLATFORM_SCREEN_TIME_API) return;
    this.showCount();
    this.scheduleOnce(this.placeControl, AT_REST);
  }

  override onCloseBtnClick() {
    VeltariSDK.iosRemoveSelectWhiteListApp();
    this.closePage();
  }

  private showChosen(chosen: readonly string[]) {
    this.chosen = chosen;
    const places = Array.from({ length: GameIdentifier.WHITELIST_APP_SHOW_COUNT_LIMIT }, (_, i) => chosen[i]);
    this.appList.init(places.map((pkgId) => ({ pkgId })));
  }

  private showDesc() {
    const costs = FocusController.getWhiteListCostList();
    const phone = AppContext.HAVE_IOS_PLATFORM_SCREEN_TIME_API
      ? 'ios16'
      : AppContext.IS_IOS_PLATFORM
        ? 'ios'
        : 'android';
    this.desc.string = GameUtil.stringFormat(
      i18n.t(`WhiteListPage.rulesRichText.desc.${phone}`),
      ...DEFAULT_COSTS.map((cost, i) => costs[i] ?? cost),
    );
    this.tip.string = GameUtil.stringFormat(
      i18n.t('WhiteListPage.whiteListUseTimes.desc'),
      FocusController.getCurrentUseWhiteListTimes(),
      FocusController.getMaxUseWhiteListTimes(),
    );
  }

  private showCount() {
    const deed = VeltariSDK.iosGetWhiteListAppCount() > 0 ? 'edit' : 'add';
    this.ios16SelectAppBtn.string = i18n.t(`IosWhiteListPopup.${deed}Btn.desc`);
  }

  /** Place and size as shares of the screen. */
  private readonly placeControl = () => {
    const { boxWidth, boxHeight } = this.ios16SelectAppBtn;
    const share = (part: number) => part.toFixed(3);
    const top = 0.5 - worldPos(this.ios16SelectAppBtn).y / screen.height;
    const texts = ['header', 'footer'].map((part) => i18n.t(`iosScreenTime.selectApp.${part}Text`));
    VeltariSDK.iosShowSelectWhiteListApp(
      `0.5;${share(top)}`,
      `${share(boxWidth / screen.width)};${share(boxHeight / screen.height)}`,
      texts.join(';'),
    );
  };

  private choose() {
    const choice: AppChoice = {
      selectAppPkgNames: this.chosen,
      onHideCallback: (chosen) => this.showChosen(chosen),
    };
    vlt.ui.open(PageID.FocusWhiteListChoosePage, choice);
  }

  private save() {
    if (isWhiteListUsedUp()) return GameContext.showTips(i18n.t('WhiteList.useTimesReachMax.tip'));
    FocusController.setUseWhiteList(true);
    vlt.event.emit(EventName.WHITELIST_STATE_CHANGED);
    this.onCloseBtnClick();
  }
}
