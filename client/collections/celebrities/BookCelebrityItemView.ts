import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { picture } from '../../engine/picture';
import { richText } from '../../engine/richText';
import { BaseButton } from '../../framework/BaseButton';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { rankColours, rankOf } from '../../framework/look/shapes';
import { Plate, sign } from '../../framework/look/signs';
import { ResPath } from '../../toolkit/ResPath';

export interface BookCelebrityItemViewModel {
  celebrityId: string;
  type: string;
  quality: string;
  /** 0 for one who has not joined yet. */
  level: number;
  unlocked: boolean;
  /** Grey until then. */
  icon: string;
  typeIcon: string;
  name: string;
  /** What he or she brings. */
  bonus: string;
  onClick?(vm: BookCelebrityItemViewModel): void;
}

export const PORTRAIT = { width: 206, height: 272 };
/** Hats may rise above the frame. */
export const HATS = 28;
/** Below the portrait. */
export const WORDS = 124;

/** The portrait of a celebrity. */
export class BookCelebrityItemView extends ListViewItemView<BookCelebrityItemViewModel> {
  private readonly face = picture('', { left: 0, top: 0, ...PORTRAIT });
  private readonly kind = sign('', 44, { right: 12, top: 12 });
  private readonly level = new Plate('', { left: 10, top: 10 });
  private readonly nameLabel = label('', { size: 'note', look: 'title', align: 'center', lines: 2 });
  private readonly band = row(
    {
      left: 9,
      right: 9,
      bottom: 12,
      minHeight: 42,
      justifyContent: 'center',
      paddingHorizontal: 6,
      back: 'ui/flat-16',
    },
    this.nameLabel,
  );
  private readonly btn = new BaseButton({ ...PORTRAIT }, this.face, this.kind, this.level, this.band).addClickListener(
    () => this.vm?.onClick?.(this.vm),
  );

  private readonly bonus = richText('', { size: 'note', lines: 4, align: 'center' });

  constructor() {
    super({ ...PORTRAIT, alignItems: 'center', justifyContent: 'flex-end', flexShrink: 0 });
    this.add(this.btn, column({ height: WORDS, width: PORTRAIT.width, paddingTop: 8 }, this.bonus));
  }

  protected override showItem(vm: BookCelebrityItemViewModel) {
    const { icon, typeIcon, unlocked, level, quality, name } = vm;
    this.face.path = ResPath.TexCelebrity + icon;
    this.kind.path = ResPath.AtlasCelebrity + typeIcon;
    this.kind.isGrey = !unlocked;
    this.level.active = unlocked;
    this.level.string = `LV ${level}`;
    this.band.setBackTint(unlocked ? rankColours[rankOf(quality)] : '#8a8393');
    this.nameLabel.string = name;
    this.bonus.string = vm.bonus;
    this.bonus.alpha = unlocked ? 1 : 0.62;
    this.band.active = name !== '';
    this.btn.interactable = vm.onClick !== undefined;
  }
}
