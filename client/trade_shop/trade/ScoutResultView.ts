import type { Row } from '../../../content/tables/read';
import type { ITradeExploreResult } from '../../../rules/campaign';
import { ConfigName } from '../../core/ConfigName';
import { PageID } from '../../core/PageID';
import { column } from '../../engine/box';
import { label } from '../../engine/label';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { actions, mainButton } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';
import { GAP } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView, type CommonItemViewModel } from '../../toolkit/items/CommonItemView';
import { CampaignTradeController } from './CampaignTradeController';
import { CityView } from './CityView';

/** What a scout has brought home: news of a city, or some goods. */
export class ScoutResultView extends AlertPage {
  readonly pageId = PageID.ScoutResultView;
  private readonly desc = label('', { lines: 3, align: 'center' });
  private readonly city = new CityView({ height: 330, marginBottom: 6 });
  private readonly cityName = label('', { size: 'title', align: 'center' });
  private readonly facts = label('', { size: 'note', align: 'center', lines: 2 });
  private readonly settlement = column({ gap: 6 }, this.city, this.cityName, this.facts);
  private readonly rewards = new ListViewCtrl<CommonItemViewModel, CommonItemView>(() => new CommonItemView(132), {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: GAP,
    paddingVertical: 30,
  });
  private readonly btn = mainButton('ScoutResultView.btn.confirm').addClickListener(() => this.closePage());
  protected override readonly board = popup({ title: '' }, this.desc, this.settlement, this.rewards, actions(this.btn));

  override onEnter({ settlementId, rewards = [] }: ITradeExploreResult = {}) {
    const kind = settlementId ? 'settlement' : 'rewards';
    if (this.board.ribbon) this.board.ribbon.string = i18n.t(`ScoutResultView.${kind}.title`);
    this.desc.string = i18n.t(`ScoutResultView.${kind}.desc`);
    const city = vlt.config.get(ConfigName.Settlement, settlementId);
    this.settlement.active = city !== undefined;
    this.rewards.active = !settlementId;
    this.rewards.init(rewards.map((one) => ({ ...one, onClick: ItemController.handleItemClick })));
    if (city) this.showCity(city);
  }

  private showCity(city: Row<'Settlement'>) {
    const { Name, Type, SettlementPosition } = city;
    const trade = CampaignTradeController;
    this.city.show(city);
    this.cityName.string = trade.getSettlementName(Name);
    const distance = trade.getSettlementDistanceDesc(trade.isDistanceFar(SettlementPosition));
    this.facts.string = `${trade.getSettlementTypeDesc(Type)} · ${distance}`;
  }
}
