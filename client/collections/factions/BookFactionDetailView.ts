import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { AlertPage } from '../../framework/AlertPage';
import { actions, mainButton } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { vlt } from '../../framework/vlt';
import { TabView } from '../../toolkit/TabView';
import { FactionCitiesView } from './FactionCitiesView';
import { FactionController } from './FactionController';
import { FactionGiftsView } from './FactionGiftsView';
import { FactionShopView } from './FactionShopView';
import { FactionTiesView } from './FactionTiesView';

const [FAVOR, SHOP, COLLECT] = [0, 1, 2];
const TABS = ['favor', 'shop', 'collect'];

/** A neighbouring people: how good the ties are, what makes them better, and what they bring. */
export class BookFactionDetailView extends AlertPage {
  readonly pageId = PageID.BookFactionDetailView;
  private factionId = '';
  private readonly ties = new FactionTiesView();
  private readonly gifts = new FactionGiftsView();
  private readonly shop = new FactionShopView();
  private readonly cities = new FactionCitiesView();
  private readonly tabs = new TabView().addClickListener((index) => this.showTab(index));
  private readonly donateBtn = mainButton('BookFactionDetailView.btn.submit', 'green', {
    name: 'donateBtn',
  }).addClickListener(() => void this.donate());
  protected override readonly board = popup(
    { title: '', height: 1130 },
    this.ties,
    this.tabs,
    section({ height: 420, flexShrink: 0, padding: 14 }, this.gifts, this.shop, this.cities),
    actions(this.closeBtn, this.donateBtn),
  );

  constructor() {
    super();
    this.ties.infoBtn.addClickListener(() => vlt.ui.open(PageID.BookFactionInfoView, this.factionId));
    this.gifts.onChange = (favor) => {
      this.ties.showPreview(favor);
      this.donateBtn.showStyle(favor > 0);
    };
  }

  override onEnter(factionId: string) {
    this.factionId = factionId;
    if (!this.config) return this.closePage();
    if (this.board.ribbon) this.board.ribbon.string = FactionController.getFactionName(this.config.Name);
    this.tabs.init(TABS.map((name) => ({ text: `BookFactionDetailView.tab.${name}` })));
  }

  private get config() {
    return vlt.config.get(ConfigName.Faction, this.factionId);
  }
  private get record() {
    return GameContext.getMember()?.getFaction(this.factionId) ?? { id: this.factionId, favor: 0, favorLevel: 0 };
  }

  /** Whatever runs above is cut short. */
  private showTab(index: number) {
    const { config, record } = this;
    if (!config) return;
    this.ties.show(config, record);
    for (const [i, view] of [this.gifts, this.shop, this.cities].entries()) view.active = i === index;
    this.donateBtn.active = index === FAVOR;
    if (index === FAVOR) this.showGifts();
    if (index === SHOP) this.shop.show(this.factionId);
    if (index === COLLECT) this.cities.show(config, record);
  }
  private showGifts() {
    if (this.config) this.gifts.show(this.config, this.record);
    this.donateBtn.showStyle(false);
  }

  private async donate() {
    const { values } = this.gifts;
    if (this.ties.isBusy || !values.some((value) => value > 0)) return;
    const { isSuccess } = await FactionController.donate(this.factionId, values);
    if (!isSuccess) return this.tabs.reset(FAVOR);
    this.ties.play(this.record);
    this.showGifts();
    vlt.event.emit(EventName.FACTION_FAVOR_CHANGED, this.factionId);
  }

  override onCloseBtnClick() {
    if (!this.ties.isBusy) super.onCloseBtnClick();
  }
  override onClose() {
    this.onCloseBtnClick();
  }
}
