import { CARD } from '../../buildings/BuildingItemView';
import type { BuildingModel } from '../../campaign/BuildingModel';
import { column } from '../../engine/box';
import { label } from '../../engine/label';
import { greyFilter, picture } from '../../engine/picture';
import { BaseButton } from '../../framework/BaseButton';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { middle, rankOf } from '../../framework/look/shapes';
import { sign } from '../../framework/look/signs';
import { ResPath } from '../../toolkit/ResPath';

export interface BookBuildingItemViewModel {
  configId: string;
  building: BuildingModel;
  /** Collected once; the card itself may be gone. */
  unlocked: boolean;
  onClick(vm: BookBuildingItemViewModel): void;
}

const PALE = 0.62;

/** A building of the collection: in colour once the player has had its card. Its frame always tells the quality. */
export class BookBuildingItemView extends ListViewItemView<BookBuildingItemViewModel> {
  private readonly card = picture('', { left: 0, top: 0, ...CARD });
  private readonly house = picture('', { left: 15, top: 8, width: 120, height: 120 });
  private readonly kind = sign('', 40, { right: 7, top: 6 });
  private readonly face = column({ left: 0, top: 0, ...CARD }, this.house, this.kind);
  private readonly nameLabel = label('', { size: 'note', lines: 2, align: 'center' });
  private readonly btn = new BaseButton(
    { ...CARD },
    this.card,
    this.face,
    column({ left: 8, right: 8, bottom: 12, height: 54, ...middle }, this.nameLabel),
  ).addClickListener(() => this.vm?.onClick(this.vm));

  constructor() {
    super({ ...CARD, flexShrink: 0 });
    this.add(this.btn);
  }

  protected override showItem({ building, unlocked }: BookBuildingItemViewModel) {
    this.card.path = `ui/card-${rankOf(building.quality ?? '')}`;
    this.house.path = building.icon ? ResPath.TexBuilding + building.icon : '';
    this.kind.path = ResPath.AtlasBag + (building.getTypeIcon() ?? '');
    this.face.filters = unlocked ? [] : [greyFilter()];
    this.face.alpha = unlocked ? 1 : PALE;
    this.card.alpha = unlocked ? 1 : PALE;
    this.nameLabel.string = building.name;
  }
}
