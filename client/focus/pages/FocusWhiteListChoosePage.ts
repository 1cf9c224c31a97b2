import { AppContext } from '../../core/AppContext';
import { GameContext } from '../../core/GameContext';
import { GameIdentifier } from '../../core/GameIdentifier';
import { PageID } from '../../core/PageID';
import { StorageItemKey } from '../../core/StorageItemKey';
import { label } from '../../engine/label';
import { AlertPage } from '../../framework/AlertPage';
import { BaseButton } from '../../framework/BaseButton';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { actions, mainButton } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { colours, rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { GameUtil } from '../../toolkit/GameUtil';
import { HostEvent } from '../../toolkit/HostEvent';
import { SuperLayout } from '../../toolkit/SuperLayout';
import { VeltariSDK } from '../../toolkit/VeltariSDK';
import { FocusController } from '../FocusController';
import { AppIcon } from './AppIcon';
import { type PhoneApp, parseApps } from './apps';
import { type ChosenApp, FocusWhiteListAppItemView } from './FocusWhiteListAppItemView';

export interface AppChoice {
  selectAppPkgNames: readonly string[];
  /** Hears what was saved. */
  onHideCallback(chosen: readonly string[]): void;
}

interface Offer extends PhoneApp {
  isPicked: boolean;
  onItemClick(pkgId: string): void;
}

class FocusWhiteListChooseAppItemView extends ListViewItemView<Offer> {
  private readonly icon = new AppIcon(72);
  private readonly words = label('', rest);
  private readonly tick = sign('check', 48);

  constructor() {
    super({ height: 96 });
    const btn = new BaseButton(
      { flexDirection: 'row', flexGrow: 1, gap: 16, paddingHorizontal: 16, back: 'ui/inset-raised' },
      this.icon,
      this.words,
      this.tick,
    );
    this.add(btn.addClickListener(() => this.vm?.onItemClick(this.vm.pkgId)));
  }

  protected override showItem({ appName, pkgId, isPicked }: Offer) {
    this.icon.app = pkgId;
    this.words.string = appName;
    this.tick.active = isPicked;
  }
}

/** Picks the allowed apps from all on the phone. */
export class FocusWhiteListChoosePage extends AlertPage {
  readonly pageId = PageID.FocusWhiteListChoosePage;
  private chosen: readonly string[] = [];
  private onHideCallback: AppChoice['onHideCallback'] = () => {};
  /** The phone is asked once. */
  private apps?: PhoneApp[];
  private readonly topList = new ListViewCtrl<ChosenApp, FocusWhiteListAppItemView>(
    () => new FocusWhiteListAppItemView(),
    { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 10 },
  );
  private readonly count = label('', { size: 'note', align: 'center' });
  private readonly bottomList = new SuperLayout<Offer, FocusWhiteListChooseAppItemView>(
    () => new FocusWhiteListChooseAppItemView(),
    { cellHeight: 96, gap: 12, fade: colours.sunk },
  );
  protected override readonly board = popup(
    { title: '', height: 1130 },
    section({}, this.topList),
    this.count,
    section(rest, this.bottomList),
    actions(this.closeBtn, mainButton('Btn.save').addClickListener(this.save, this)),
  );

  protected override addListeners() {
    vlt.event.on(
      HostEvent.APP_LIST_LOAD_SUCCESS,
      (_, { pkList }) => {
        GameContext.closeWaitingAlert();
        this.apps = parseApps(pkList);
        this.show(this.chosen);
      },
      this,
    );
  }

  override onEnter({ selectAppPkgNames, onHideCallback }: AppChoice) {
    if (this.board.ribbon) this.board.ribbon.string = FocusController.getWhitelistTitleName();
    this.onHideCallback = onHideCallback;
    this.show(selectAppPkgNames);
    if (this.apps) return;
    GameContext.showWaitingAlert();
    VeltariSDK.getPKList(AppContext.language);
  }

  private show(chosen: readonly string[]) {
    this.chosen = chosen;
    const most = GameIdentifier.WHITELIST_APP_LIMIT;
    this.topList.init(
      Array.from({ length: most }, (_, i) => ({
        pkgId: chosen[i],
        inEditMode: true,
        onItemClick: () => this.show(chosen.filter((_, place) => place !== i)),
      })),
    );
    this.count.string = GameUtil.stringFormat(i18n.t('FocusWhiteListChoosePage.bottomTitle'), chosen.length, most);
    const onItemClick = (pkgId: string) => this.toggle(pkgId);
    const apps = this.apps ?? [];
    this.bottomList.init(apps.map((app) => ({ ...app, isPicked: chosen.includes(app.pkgId), onItemClick })));
  }

  /** A newly picked one takes its place in the order of the phone's list; those that are gone from it are dropped. */
  private toggle(pkgId: string) {
    if (this.chosen.includes(pkgId)) return this.show(this.chosen.filter((one) => one !== pkgId));
    const isPicked = (one: string) => one === pkgId || this.chosen.includes(one);
    this.show((this.apps ?? []).map((app) => app.pkgId).filter(isPicked));
  }

  private save() {
    vlt.storage.set(StorageItemKey.NATIVE_WHITE_LIST, this.chosen.join(';'));
    this.onHideCallback(this.chosen);
    this.closePage();
  }
}
