import type { Row } from '../../../content/tables/read';
import type { IFaction } from '../../../rules/member';
import { ScrollView } from '../../engine/scroll';
import { BaseView } from '../../framework/BaseView';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { text } from '../../framework/LocalizedLabel';
import { colours, GAP, rest } from '../../framework/look/shapes';
import {
  BookFactionDonateItemView,
  type BookFactionDonateItemViewModel,
  countGoods,
} from './BookFactionDonateItemView';

/** Gifts that please a people. */
export class FactionGiftsView extends BaseView {
  /** Told how much favor the chosen gifts would bring. */
  onChange?: (favor: number) => void;
  private need = 0;
  private readonly list = new ListViewCtrl<BookFactionDonateItemViewModel, BookFactionDonateItemView>(
    () => new BookFactionDonateItemView(),
    { gap: 10 },
  );

  constructor() {
    super({ ...rest, gap: GAP });
    this.add(
      text('BookFactionDetailView.desc.favor', { size: 'note', lines: 3 }),
      new ScrollView({ fade: colours.sunk }, this.list),
    );
  }

  show({ TributeType, TributeID, TributeFavor, DiplomaticFavor }: Row<'Faction'>, ties: IFaction) {
    const step = DiplomaticFavor[ties.favorLevel];
    this.need = step ? step - ties.favor : 0;
    const slots = TributeID.map((itemId, i): BookFactionDonateItemViewModel => {
      const itemType = TributeType[i] ?? '';
      const itemCount = countGoods(itemType, itemId);
      const choice = { selectCount: 0, leftFavor: this.need, onSelectChange: () => this.onSelect(i) };
      return { itemType, itemId, exchangeRate: TributeFavor[i] ?? 1, itemCount, ...choice };
    });
    this.list.init(slots);
  }

  /** How much of each. */
  get values(): number[] {
    return this.list.itemViewModels.map(({ selectCount }) => selectCount);
  }
  private get favor() {
    return this.list.itemViewModels.reduce((sum, one) => sum + one.selectCount * one.exchangeRate, 0);
  }

  /** What one gift brings, no other has to. */
  private onSelect(index: number) {
    const { favor } = this;
    for (const [i, vm] of this.list.itemViewModels.entries()) {
      vm.leftFavor = Math.max(0, this.need - favor);
      if (i !== index) this.list.itemViews[i]?.updateSliderLimit(); // the one under the finger keeps its range
    }
    this.onChange?.(favor);
  }
}
