import type { IConsumable } from '../../../rules/campaign';
import { ItemType } from '../../../rules/items';
import { PageID } from '../../core/PageID';
import { ScrollView } from '../../engine/scroll';
import { localPos, worldPos } from '../../engine/space';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { vlt } from '../../framework/vlt';
import { EffectController } from '../../toolkit/effects/EffectController';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView, type CommonItemViewModel } from '../../toolkit/items/CommonItemView';

/** As many icons of each, whatever the amount. */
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
    const page = vlt.ui.getPage(PageID.EffectPage);
    for (const cell of this.list.itemViews) {
      if (!page || cell.vm?.type !== ItemType.CampaignRes) continue;
      const item = { type: cell.vm.type, id: cell.vm.id, value: FLYING };
      void EffectController.outputResources(
        { root: page, flyRoot: page, item, startPos: localPos(page, worldPos(cell)) },
        true,
      );
    }
  }
}
