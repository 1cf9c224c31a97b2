import { BaseButton } from '../../framework/BaseButton';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { Plate } from '../../framework/look/signs';
import { type City, CityView } from './CityView';

export interface TradeSettlementItemViewModel {
  id: string;
  name: string;
  city: City;
  /** For the order. */
  exploredAt?: number;
  onClick(id: string): void;
}

/** A city that the player knows. */
export class TradeSettlementItemView extends ListViewItemView<TradeSettlementItemViewModel> {
  private readonly title = new Plate('', { maxWidth: 290 });
  private readonly city: CityView;

  constructor() {
    const [width, height] = [318, 176];
    super({ flexShrink: 0 });
    const inside = { justifyContent: 'flex-end', alignItems: 'center', padding: 10 } as const;
    this.city = new CityView({ width: width - 12, height: height - 12, ...inside }, this.title);
    const btn = new BaseButton({ width, height, padding: 6, back: 'ui/inset-raised' }, this.city);
    btn.addClickListener(() => this.vm?.onClick(this.vm.id));
    this.add(btn);
  }

  protected override showItem({ name, city }: TradeSettlementItemViewModel) {
    this.title.string = name;
    this.city.show(city);
  }
}
