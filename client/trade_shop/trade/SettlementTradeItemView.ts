import type { ICampaignSettlementItem } from '../../../rules/campaign';
import { tradeCoins } from '../../../rules/items';
import { Box, row } from '../../engine/box';
import { label } from '../../engine/label';
import { picture } from '../../engine/picture';
import { BaseButton } from '../../framework/BaseButton';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { chevron, sign } from '../../framework/look/signs';
import { ItemController } from '../../toolkit/ItemController';
import { ResPath } from '../../toolkit/ResPath';
import { getPay } from './trade';

export interface SettlementTradeItemViewModel {
  slotIndex: number;
  /** The player buys. */
  sale: boolean;
  /** None in a place that this city does not have. */
  item?: ICampaignSettlementItem;
  /** 1 up, -1 down. */
  trend: number;
  onClick(vm: SettlementTradeItemViewModel): void;
}

const FAINT = 0.5;
const TRENDS: Readonly<Record<number, string>> = { 1: 'Icon_SmallArrow_05-2x', '-1': 'Icon_SmallArrow_06-2x' };
const iconOf = ({ type, id }: { type: string; id: string }) =>
  ItemController.getItemIconPath(type, id) + (ItemController.getItemIcon(type, id) ?? '');

/** Goods with their amount. */
class Side extends Box {
  private readonly icon = picture('', { width: 58, height: 58 });
  private readonly value = label('', { align: 'center' });

  constructor() {
    super({ width: 112, alignItems: 'center' });
    this.add(this.icon, this.value);
  }
  show(path: string, value: number) {
    this.icon.path = path;
    this.value.string = String(value);
  }
}

/** A deal: what one gives, and what one gets for it. */
export class SettlementTradeItemView extends ListViewItemView<SettlementTradeItemViewModel> {
  private readonly given = new Side();
  private readonly gained = new Side();
  private readonly trend = picture('', { width: 32, height: 32, right: 10, top: 10 });
  private readonly deal = row({ gap: 4 }, this.given, chevron(), this.gained);
  private readonly lock = sign('ui/lock', 52);
  private readonly tick = sign('check', 56, { left: 115, top: 26 });
  private readonly btn = new BaseButton(
    { width: 286, height: 112, back: 'ui/inset-raised' },
    this.deal,
    this.lock,
    this.trend,
    this.tick,
  );

  constructor() {
    super();
    this.btn.addClickListener(() => this.vm?.onClick(this.vm));
    this.add(this.btn);
  }

  protected override showItem({ sale, item, trend }: SettlementTradeItemViewModel) {
    const isOpen = item !== undefined && !item.exchanged;
    this.deal.active = item !== undefined;
    this.lock.active = item === undefined;
    this.lock.alpha = FAINT;
    this.tick.active = item?.exchanged ?? false;
    this.deal.alpha = isOpen ? 1 : FAINT;
    this.trend.path = isOpen && TRENDS[trend] ? ResPath.AtlasTrade + TRENDS[trend] : '';
    if (!item) return;
    const [good, money] = sale ? [this.gained, this.given] : [this.given, this.gained];
    const pay = sale ? tradeCoins(item.value * item.price) : getPay(item);
    good.show(iconOf(item), item.value);
    money.show(iconOf(pay), pay.value);
  }
}
