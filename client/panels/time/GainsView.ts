import type { IConsumable } from '../../../rules/campaign';
import { ItemType } from '../../../rules/items';
import { ScrollView } from '../../engine/scroll';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { flyGains } from '../../toolkit/effects/flyGains';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView, type CommonItemViewModel } from '../../toolkit/items/CommonItemView';

const FLYING = 3;
const CELL = { width: 124, gap: 14, inRow: 4 };

/** All that came in. */
export class GainsView extends ScrollView {
  private readonly list: ListViewCtrl<CommonItemViewModel, CommonItemView>;

  constructor() {
    super({ maxHeight: 470, paddingVertical: 16, alignItems: 'center' });
    this.list = new ListViewCtrl<CommonItemViewModel, CommonItemView>(() => new CommonItemView(CELL.width), {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'center',
      gap: CELL.gap,
      maxWidth: CELL.inRow * (CELL.width + CELL.gap),
    });
    this.add(this.list);
  }

  show(gains: readonly IConsumable[]) {
    const whole = gains.filter(({ value }) => value >= 1); // less is not seen yet
    this.list.init(whole.map((one) => ({ ...one, onClick: ItemController.handleItemClick })));
    this.scrollToTop();
  }

  /** What the campaign has gained flies into the purse. */
  fly() {
    flyGains(this.list.itemViews, { flies: ({ type }) => type === ItemType.CampaignRes, count: FLYING });
  }
}
