import type { IConsumable } from '../../../rules/campaign';
import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { picture } from '../../engine/picture';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { button, wordsOf } from '../../framework/look/buttons';
import { middle, palerRankColours, rankOf, rest } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { ItemController } from '../../toolkit/ItemController';
import { CommonItemView, type CommonItemViewModel } from '../../toolkit/items/CommonItemView';
import { amountOfNeeded } from '../../toolkit/items/needs';
import { MaterialController } from '../../toolkit/MaterialController';
import { ResPath } from '../../toolkit/ResPath';

export interface Request {
  index: number;
  quality: string;
  villager: string;
  rewards: readonly IConsumable[];
  materials: readonly IConsumable[];
  /** All that is asked for is there. */
  enough: boolean;
  onSubmit(request: Request): void;
}
/** One more, once the town hall has grown. */
export type LockedRequest = { locked: true };

/** Some goods that are given for it. */
class RewardView extends ListViewItemView<IConsumable> {
  private readonly icon = sign('', 40);
  private readonly value = label('', { size: 'note', flexShrink: 0 });

  constructor() {
    super({ flexDirection: 'row', alignItems: 'center', gap: 2 });
    this.add(this.icon, this.value);
  }

  protected override showItem({ type, id, value }: IConsumable) {
    this.icon.path = ItemController.getItemIconPath(type, id) + (ItemController.getItemIcon(type, id, true) ?? '');
    this.value.string = ItemController.getItemValue(value, type, id);
  }
}

/** A villager says what he needs; below stands what he gives for it. */
export class CampaignTaskItemView extends ListViewItemView<Request | LockedRequest> {
  private readonly villager = picture('', { width: 140, height: 196 });
  private readonly place = column(
    { width: 150, alignSelf: 'stretch', justifyContent: 'flex-end', alignItems: 'center', back: 'ui/flat-22' },
    this.villager,
  );
  private readonly needs = new ListViewCtrl<CommonItemViewModel, CommonItemView>(() => new CommonItemView(), {
    flexDirection: 'row',
    gap: 12,
  });
  private readonly thanks = new ListViewCtrl<IConsumable, RewardView>(() => new RewardView(), {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 8,
  });
  readonly submitBtn = button('CampaignTaskView.btn.submit', 'green', { name: 'submitBtn', minWidth: 130 });
  private readonly content = row(
    { minHeight: 228, back: 'ui/inset-raised' },
    this.place,
    column(
      { ...rest, alignSelf: 'stretch', padding: 12, paddingBottom: 6, justifyContent: 'space-between' },
      this.needs,
      row(
        { gap: 8 },
        column(rest, wordsOf('CampaignTaskView.label.rewards', { size: 'note' }), this.thanks),
        this.submitBtn,
      ),
    ),
  );
  private readonly tip = row(
    {
      height: 110,
      gap: 16,
      paddingHorizontal: 20,
      ...middle,
      back: 'ui/flat-22',
      backTint: '#5A3B47',
      backOpacity: 0.1,
    },
    sign('lock', 56),
    wordsOf('CampaignTaskView.desc.unlock', { lines: 2 }),
  );

  constructor() {
    super();
    this.add(this.content, this.tip);
    this.submitBtn.addClickListener(() => this.vm && 'index' in this.vm && this.vm.onSubmit(this.vm));
  }

  protected override showItem(vm: Request | LockedRequest) {
    const isLocked = 'locked' in vm;
    this.content.active = !isLocked;
    this.tip.active = isLocked;
    if (isLocked) return;
    this.place.setBackTint(palerRankColours[rankOf(vm.quality)]);
    this.villager.path = ResPath.AtlasNpc + vm.villager;
    this.thanks.init(vm.rewards);
    this.needs.init(
      vm.materials.map((one) => ({
        ...one,
        ...amountOfNeeded(one),
        ...MaterialController.getMaterialFlag(one.id),
        onClick: () => ItemController.handleItemClick(ItemController.getRawItemModel(one)),
      })),
    );
    this.submitBtn.showStyle(vm.enough);
  }
}
