import { column } from '../../engine/box';
import { label } from '../../engine/label';
import { picture } from '../../engine/picture';
import { BaseButton } from '../../framework/BaseButton';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { GAP, rankColours, rankOf, rest } from '../../framework/look/shapes';
import { chevron, Plate, sign } from '../../framework/look/signs';
import { ResPath } from '../../toolkit/ResPath';

export interface CampaignCelebrityItemViewModel {
  celebrityId: string;
  type: string;
  quality: string;
  level: number;
  icon: string;
  typeIcon: string;
  name: string;
  /** Lives in the player's town now. */
  activated: boolean;
  onClick(celebrityId: string): void;
}

export const CELL = 116;

/** One of the player's celebrities, to be called into the town. */
export class CampaignCelebrityItemView extends ListViewItemView<CampaignCelebrityItemViewModel> {
  private readonly face = picture('', { width: 78, height: 96 });
  private readonly kind = sign('', 48);
  private readonly nameLabel = label('');
  private readonly level = new Plate();
  private readonly btn = new BaseButton(
    { flexGrow: 1, height: CELL, flexDirection: 'row', paddingHorizontal: GAP, gap: GAP, back: 'ui/inset-raised' },
    this.face,
    column({ ...rest, gap: 6, alignItems: 'flex-start' }, this.nameLabel, this.level),
    this.kind,
    chevron(),
  ).addClickListener(() => this.vm?.onClick(this.vm.celebrityId));

  constructor() {
    super({ flexDirection: 'row', height: CELL });
    this.add(this.btn);
  }

  protected override showItem({ icon, typeIcon, name, level, quality, activated }: CampaignCelebrityItemViewModel) {
    this.face.path = ResPath.TexCelebrity + icon;
    this.kind.path = ResPath.AtlasCelebrity + typeIcon;
    this.nameLabel.string = name;
    this.level.string = `LV ${level}`;
    this.level.setBackTint(rankColours[rankOf(quality)]);
    this.btn.setBack('ui/inset-raised', activated ? '#DDF2BE' : undefined);
  }
}
