import type { Row } from '../../../content/tables/read';
import type { ICampaignSettlementItem } from '../../../rules/campaign';
import { CampaignProgressController } from '../../campaign/CampaignProgressController';
import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { PageID } from '../../core/PageID';
import { column, row } from '../../engine/box';
import { type Label, label } from '../../engine/label';
import { type Picture, picture } from '../../engine/picture';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { actions, Token } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { GAP, rest } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { ResPath } from '../../toolkit/ResPath';
import { TabView } from '../../toolkit/TabView';
import { CampaignTradeController } from './CampaignTradeController';
import { CityView } from './CityView';
import type { SettlementItemDetailViewModel } from './SettlementItemDetailView';
import { SettlementTradeItemView, type SettlementTradeItemViewModel } from './SettlementTradeItemView';
import { TradeLimits } from './TradeLimits';
import { areGoodsFresh, getPriceRange, getTrade } from './trade';

const SLOTS = [0, 1, 2, 3, 4, 5];
const BUY = 1;

/** What there is to know about a city: a sign and some words. */
class Fact {
  readonly icon: Picture;
  readonly words: Label;
  readonly line;

  constructor(icon: string) {
    this.icon = picture(icon, { width: 40, height: 40 });
    this.words = label('', { size: 'note', lines: 2, ...rest });
    this.line = row({ gap: 10, minHeight: 44 }, this.icon, this.words);
  }
}

/** A city, and the deals that it offers now. */
export class SettlementTradeView extends AlertPage {
  readonly pageId = PageID.SettlementTradeView;
  private settlementId = '';

  private readonly infoBtn = new Token('icon/book', { name: 'infoBtn' }).addClickListener(() =>
    vlt.ui.open(PageID.SettlementInfoView, this.settlementId),
  );
  private readonly city = new CityView({ width: 330, height: 216, padding: 12, alignItems: 'flex-end' }, this.infoBtn);
  private readonly facts = {
    people: new Fact('icon/flag'),
    age: new Fact(''),
    size: new Fact('icon/house'),
    distance: new Fact('icon/map'),
  };
  private readonly limits = new TradeLimits();
  private readonly tabs = new TabView().addClickListener(() => this.showDeals());
  private readonly deals = new ListViewCtrl<SettlementTradeItemViewModel, SettlementTradeItemView>(
    () => new SettlementTradeItemView(),
    { flexDirection: 'row', flexWrap: 'wrap', gap: 14 },
  );
  private readonly desc = label('', { ...rest, lines: 3, align: 'center' });
  protected override readonly board = popup(
    { title: '' },
    row(
      { gap: GAP, alignItems: 'stretch' },
      this.city,
      column(
        { ...rest, justifyContent: 'space-around' },
        Object.values(this.facts).map(({ line }) => line),
      ),
    ),
    this.limits,
    this.tabs,
    section({}, this.deals),
    actions(this.closeBtn, this.desc),
  );

  protected override addListeners() {
    vlt.event.on(EventName.CAMPAIGN_SETTLEMENT_ITEM_EXCHANGED, this.showDeals, this);
    vlt.event.on(EventName.CAMPAIGN_SETTLEMENT_ITEM_REFRESHED, this.showNewGoods, this);
    vlt.event.on(EventName.CAMPAIGN_DATA_REFRESH, () => this.limits.showTimes(getTrade()), this); // a new day brings new trades
  }

  override onEnter(settlementId: string) {
    this.settlementId = settlementId;
    const city = vlt.config.get(ConfigName.Settlement, this.settlementId);
    if (city) this.showCity(city);
    this.limits.count(getTrade());
    this.tabs.init([{ text: 'SettlementTradeView.tab.recycle' }, { text: 'SettlementTradeView.tab.sell' }]);
  }

  private showCity(city: Row<'Settlement'>) {
    const { Name, FactionID, Age, Type, SettlementPosition } = city;
    const trade = CampaignTradeController;
    const { people, age, size, distance } = this.facts;
    const era = vlt.config.get(ConfigName.Age, Age);
    if (this.board.ribbon) this.board.ribbon.string = trade.getSettlementName(Name);
    this.city.show(city);
    people.words.string = i18n.t(`Faction.name.${vlt.config.get(ConfigName.Faction, FactionID)?.Name}`);
    age.words.string = CampaignProgressController.getAgeName(era?.Name ?? '');
    age.icon.path = era?.IconName ? ResPath.AtlasCommon + era.IconName : '';
    size.words.string = trade.getSettlementTypeDesc(Type);
    distance.words.string = trade.getSettlementDistanceDesc(trade.isDistanceFar(SettlementPosition));
  }

  private showNewGoods() {
    this.limits.count(getTrade());
    this.showDeals();
  }
  private showDeals() {
    const sale = this.tabs.getCurrentIndex() === BUY;
    const trade = getTrade();
    const { sellList = [], recycleList = [] } = trade.settlement[this.settlementId] ?? {};
    const goods = sale ? sellList : recycleList;
    this.limits.showTimes(trade);
    this.desc.string = i18n.t(`SettlementTradeView.desc.${sale ? 'sell' : 'recycle'}`);
    this.deals.init(
      SLOTS.map((slotIndex) => {
        const item = goods[slotIndex];
        const trend = item ? getTrend(item, getPriceRange(item.id, sale).usual) : 0;
        return { slotIndex, sale, item, trend, onClick: (vm) => this.openDeal(vm) };
      }),
    );
  }
  private openDeal({ slotIndex, sale, item }: SettlementTradeItemViewModel) {
    if (!item || item.exchanged || !areGoodsFresh()) return;
    const { settlementId } = this;
    const deal: SettlementItemDetailViewModel = { slotIndex, sale, settlementId, item };
    vlt.ui.open(PageID.SettlementItemDetailView, deal);
  }
}

/** Against the price before; where that was the same, against the usual one. */
export function getTrend({ price, historyPrice = [] }: ICampaignSettlementItem, usual: number): number {
  const before = historyPrice.at(-1);
  return before === undefined ? 0 : Math.sign(price - before) || Math.sign(price - usual);
}
