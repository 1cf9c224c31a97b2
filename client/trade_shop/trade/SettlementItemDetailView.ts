import type { ICampaignSettlementItem, IConsumable } from '../../../rules/campaign';
import { CurrencyType, tradeCoins } from '../../../rules/items';
import { REFUSALS } from '../../../rules/refusals';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { Box, column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { picture } from '../../engine/picture';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { text } from '../../framework/LocalizedLabel';
import { actions } from '../../framework/look/buttons';
import { popup } from '../../framework/look/frames';
import { rest } from '../../framework/look/shapes';
import { Plate, sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { CurrencyController } from '../../toolkit/CurrencyController';
import { ItemController } from '../../toolkit/ItemController';
import { priceButton } from '../../toolkit/items/CurrencyButton';
import { MaterialController } from '../../toolkit/MaterialController';
import { Showcase } from '../Showcase';
import { CampaignTradeController } from './CampaignTradeController';
import { PriceChart } from './PriceChart';
import { getPay, getPriceRange, getTrade, isPosthouseGreatest } from './trade';

export interface SettlementItemDetailViewModel {
  slotIndex: number;
  /** The player buys. */
  sale: boolean;
  settlementId: string;
  /** As it was when it was tapped. */
  item: ICampaignSettlementItem;
}

/** Goods, large, with their amount. */
class Goods extends Box {
  private readonly icon = picture('', { width: 150, height: 150 });
  private readonly amount = new Plate('', { height: 46, paddingHorizontal: 18 });

  constructor() {
    super({ alignItems: 'center', gap: 4 });
    this.add(this.icon, this.amount);
  }
  show({ type, id, value }: IConsumable) {
    this.icon.path = ItemController.getItemIconPath(type, id) + (ItemController.getItemIcon(type, id) ?? '');
    this.amount.string = value;
  }
}

/** One deal: what the price was lately, and whether to take it. */
export class SettlementItemDetailView extends AlertPage {
  readonly pageId = PageID.SettlementItemDetailView;
  private deal?: SettlementItemDetailViewModel;

  private readonly given = new Goods();
  private readonly gained = new Goods();
  private readonly title = label('', { align: 'center' });
  private readonly desc = label('', { size: 'note', lines: 3, align: 'center' });
  private readonly unitPrice = label('', { size: 'title' });
  private readonly chart = new PriceChart();
  private readonly btn = priceButton('', 'green', { name: 'btn' }).addClickListener(() => void this.exchange());
  protected override readonly board = popup(
    { title: '' },
    new Showcase(
      'gold',
      { height: 260, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 28 },
      this.given,
      sign('arrow', 76),
      this.gained,
    ),
    column({ gap: 2 }, this.title, this.desc),
    row(
      { gap: 6 },
      text('SettlementItemDetailView.label.unitPrice', { ...rest, lines: 2 }),
      sign('coin', 50),
      this.unitPrice,
    ),
    this.chart,
    actions(this.closeBtn, this.btn),
  );

  protected override addListeners() {
    vlt.event.on(EventName.CAMPAIGN_SETTLEMENT_ITEM_EXPIRED, () => this.closePage(), this);
  }

  override onEnter(deal: SettlementItemDetailViewModel) {
    this.deal = deal;
    const { sale, item } = deal;
    const { given, gained } = getSides(deal);
    if (this.board.ribbon) {
      this.board.ribbon.string = i18n.t(`SettlementItemDetailView.title.${sale ? 'sell' : 'recycle'}`);
    }
    this.given.show(given);
    this.gained.show(gained);
    this.title.string = ItemController.getItemName(gained.type, gained.id);
    this.desc.string = ItemController.getItemDesc(gained.type, gained.id);
    this.unitPrice.string = String(item.price);
    this.chart.show([...(item.historyPrice ?? []), item.price], getPriceRange(item.id, sale));
    this.btn.string = i18n.t(`SettlementItemDetailView.btn.${sale ? 'buy' : 'sell'}`);
    this.btn.init([given]);
  }

  private async exchange() {
    const { deal } = this;
    if (!deal) return;
    const { sale, settlementId, slotIndex } = deal;
    const lack = getLack(deal);
    if (lack) return GameContext.showTips(i18n.t(lack));
    const { buyItem, sellItem } = CampaignTradeController;
    const { isSuccess } = await (sale ? buyItem : sellItem)(settlementId, slotIndex);
    if (isSuccess) GameContext.showTips(i18n.t('SettlementItemDetailView.tip.success'));
    vlt.event.emit(EventName.CAMPAIGN_SETTLEMENT_ITEM_EXCHANGED, undefined);
    this.closePage();
  }
}

function getSides({ sale, item }: SettlementItemDetailViewModel) {
  const { type, id, value, price } = item;
  const goods = { type, id, value };
  return sale ? { given: tradeCoins(value * price), gained: goods } : { given: goods, gained: getPay(item) };
}

/** The text that says what keeps the player from this deal. */
function getLack({ sale, item: { id, value, price } }: SettlementItemDetailViewModel) {
  if (getTrade().leftTimes < 1) {
    return isPosthouseGreatest() ? 'TradePage.tip.tradesTomorrow' : `Error.${REFUSALS.noTradesLeft}`;
  }
  if (!sale) return MaterialController.hasEnoughMaterial(id, value) ? undefined : `Error.${REFUSALS.notEnoughItems}`;
  const canPay = CurrencyController.affordCurrency(CurrencyType.DragonCoin, value * price);
  return canPay ? undefined : 'Currency.tip.notEnough.dragonCoin';
}
