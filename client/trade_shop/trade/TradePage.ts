import { FullPage } from '../../campaign/FullPage';
import { tables } from '../../campaign/rulebook';
import { AppContext } from '../../core/AppContext';
import { BadgeContext } from '../../core/BadgeContext';
import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { space } from '../../engine/box';
import { ScrollView } from '../../engine/scroll';
import { worldPos } from '../../engine/space';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { button, IconButton, leave } from '../../framework/look/buttons';
import { empty, section } from '../../framework/look/fields';
import { fullPage, Pair } from '../../framework/look/frames';
import { colours, GAP, rest } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { CurrencyController, ResBarType } from '../../toolkit/CurrencyController';
import { CampaignTradeController } from './CampaignTradeController';
import { TradeLimits } from './TradeLimits';
import { TradeScoutItemView, type TradeScoutItemViewModel } from './TradeScoutItemView';
import { TradeSettlementItemView, type TradeSettlementItemViewModel } from './TradeSettlementItemView';
import { areGoodsFresh, getTrade, isPosthouseGreatest } from './trade';

/** The posthouse: scouts go out from here and find cities to trade with. */
export class TradePage extends FullPage {
  readonly pageId = PageID.TradePage;
  private scoutVMs: TradeScoutItemViewModel[] = [];

  private readonly scouts = new ListViewCtrl<TradeScoutItemViewModel, TradeScoutItemView>(
    () => new TradeScoutItemView(),
    { name: 'scouts', flexDirection: 'row', gap: GAP, flexShrink: 0 },
  );
  private readonly limits = new TradeLimits();
  private readonly cities = new ListViewCtrl<TradeSettlementItemViewModel, TradeSettlementItemView>(
    () => new TradeSettlementItemView(),
    { flexDirection: 'row', flexWrap: 'wrap', gap: 14 },
  );
  private readonly known = section({ ...rest }, new ScrollView({ fade: colours.sunk }, this.cities));
  private readonly unknown = section({ ...rest }, empty('map', 'TradePage.tip.empty'));

  private readonly infoBtn = new IconButton('info', 'sand', { name: 'infoBtn' }).addClickListener(this.explain, this);
  private readonly upgradeBtn = button('TradePage.btn.upgarde', 'blue', {
    name: 'upgradeBtn',
    icon: 'house',
  }).addClickListener(() => vlt.ui.open(PageID.CaravansaryUpgradeView));
  protected override readonly board = fullPage(
    {
      title: '',
      isBroad: true,
      foot: [
        leave('back', { name: 'closeBtn' }).addClickListener(() => this.closePage()),
        this.infoBtn,
        space(),
        this.upgradeBtn,
      ],
    },
    new Pair({}, this.scouts, this.limits),
    this.known,
    this.unknown,
  );

  protected override addListeners() {
    const { event } = vlt;
    event.on(EventName.CAMPAIGN_TRADE_SCOUT_REFRESH, this.showScouts, this);
    event.on(EventName.CAMPAIGN_SETTLEMENT_ITEM_EXCHANGED, this.showTimes, this);
    event.on(EventName.CAMPAIGN_TRADE_CARAVANSARY_UPGRADE, this.showAll, this);
    event.on(EventName.CAMPAIGN_DATA_REFRESH, this.showTimes, this); // a new day brings new trades
  }

  override onEnter() {
    CurrencyController.showResBar(ResBarType.Trade);
    this.showAll();
  }
  override onExit(args?: unknown, done?: () => void) {
    super.onExit(args, done);
    BadgeContext.updateTradeBadge();
  }

  /** The guide waits for this one. */
  getFirstScoutModel() {
    return this.scoutVMs[0];
  }

  private showAll() {
    const { caravansaryId } = getTrade();
    const house = vlt.config.get(ConfigName.Caravansary, caravansaryId);
    if (this.board.ribbon) {
      this.board.ribbon.string = house ? CampaignTradeController.getCaravansaryTitle(caravansaryId) : '';
    }
    this.upgradeBtn.active = house !== undefined && !isPosthouseGreatest();
    this.showScouts();
    this.showCities();
  }

  private showScouts() {
    const now = GameContext.getCampaign()?.getNowTime() ?? 0;
    const levels = [...tables.Caravansary.values()];
    this.scoutVMs = Object.entries(getTrade().scout).flatMap(([scoutId, scout]): TradeScoutItemViewModel[] => {
      const row = vlt.config.get(ConfigName.Scout, scoutId);
      if (!row) return [];
      const { unlocked = false, completeAt = 0 } = scout;
      return [
        {
          scoutId,
          name: CampaignTradeController.getScoutName(row.Name),
          icon: row.IconName[unlocked ? 1 : 0] ?? '',
          unlocked,
          level: 1 + levels.findIndex(({ ScoutID }) => ScoutID.includes(scoutId)),
          completeAt,
          canClaim: completeAt > 0 && completeAt <= now,
          exploring: completeAt > now,
          onClick: (vm) => void this.onScoutClick(vm),
          onBack: () => this.showScouts(),
        },
      ];
    });
    this.scouts.init(this.scoutVMs);
  }

  private showCities() {
    const trade = getTrade();
    const vms = Object.entries(trade.settlement)
      .flatMap(([id, { exploredAt = 0 }]) => {
        const row = vlt.config.get(ConfigName.Settlement, id);
        const onClick = () => this.onCityClick(id);
        const name = CampaignTradeController.getSettlementName(row?.Name ?? '');
        return row ? [{ id, name, city: row, exploredAt, onClick }] : [];
      })
      .sort((a, b) => a.exploredAt - b.exploredAt);
    const isKnown = vms.length > 0;
    this.cities.init(vms);
    this.known.active = isKnown;
    this.unknown.active = !isKnown;
    this.limits.active = isKnown;
    this.showTimes();
    if (isKnown) this.limits.count(trade, () => void this.renewGoods());
  }
  private showTimes() {
    this.limits.showTimes(getTrade());
  }

  private async renewGoods() {
    vlt.event.emit(EventName.CAMPAIGN_SETTLEMENT_ITEM_EXPIRED, undefined);
    const { isSuccess } = await CampaignTradeController.refresh();
    if (!vlt.ui.isPageOpen(PageID.TradePage)) return;
    if (isSuccess) {
      this.showAll();
      vlt.event.emit(EventName.CAMPAIGN_SETTLEMENT_ITEM_REFRESHED, undefined);
    } else {
      vlt.ui.close(PageID.SettlementTradeView);
      this.closePage();
    }
  }

  private async onScoutClick({ scoutId, unlocked, canClaim, exploring }: TradeScoutItemViewModel) {
    if (!unlocked) return GameContext.showTips(i18n.t('TradePage.tip.scoutLocked'));
    if (exploring) return vlt.ui.open(PageID.ScoutSkipExploreView, scoutId);
    if (!canClaim) return vlt.ui.open(PageID.ScoutExploreView, scoutId);
    await CampaignTradeController.completeExplore(scoutId);
    this.showAll();
  }
  private onCityClick(id: string) {
    if (areGoodsFresh()) vlt.ui.open(PageID.SettlementTradeView, id);
  }

  private explain() {
    const desc = i18n.t(AppContext.IS_FOCUS_EDITION ? 'TradePage.rule.desc.focus' : 'TradePage.rule.desc');
    vlt.ui.open(PageID.StickerTipPage, {
      title: i18n.t('TradePage.rule.title'),
      descList: desc.split('\n'),
      worldPos: worldPos(this.infoBtn),
    });
  }
}
