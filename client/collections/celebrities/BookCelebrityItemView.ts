import { column, row } from '../../engine/box';
import { label } from '../../engine/label';
import { picture } from '../../engine/picture';
import { richText } from '../../engine/richText';
import { BaseButton } from '../../framework/BaseButton';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { rankColours, rankOf, rest } from '../../framework/look/shapes';
import { chevron, Plate, sign } from '../../framework/look/signs';
import { ResPath } from '../../toolkit/ResPath';
import { CelebrityController } from './CelebrityController';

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

/** Hats rise above the frame, into the room between two. */
const PORTRAIT = { width: 176, height: 232 };
export const CELL = PORTRAIT.height + 16;
const FAINT = 0.62;

/** A celebrity: the portrait, and beside it who that is and what he or she brings. */
export class BookCelebrityItemView extends ListViewItemView<BookCelebrityItemViewModel> {
  private readonly face = picture('', { ...PORTRAIT });
  private readonly level = new Plate('', { left: 18, top: 18 });
  private readonly nameLabel = label('', { lines: 2 });
  private readonly kind = sign('', 44);
  private readonly kindLabel = label('', { size: 'note' });
  private readonly bonus = richText('', { size: 'note', lines: 5 });
  private readonly btn = new BaseButton(
    { ...rest, flexDirection: 'row', height: CELL, padding: 8, paddingRight: 20, gap: 20, back: 'ui/inset-raised' },
    this.face,
    this.level,
    column(
      { ...rest, gap: 10, alignItems: 'flex-start' },
      this.nameLabel,
      row({ gap: 8 }, this.kind, this.kindLabel),
      this.bonus,
    ),
    chevron(),
  ).addClickListener(() => this.vm?.onClick?.(this.vm));

  constructor() {
    super({ flexDirection: 'row', flexShrink: 0 });
    this.add(this.btn);
  }

  protected override showItem(vm: BookCelebrityItemViewModel) {
    const { icon, type, typeIcon, unlocked, level, quality, name, bonus } = vm;
    this.face.path = ResPath.TexCelebrity + icon;
    this.level.active = unlocked;
    this.level.string = `LV ${level}`;
    this.level.setBackTint(rankColours[rankOf(quality)]);
    this.nameLabel.string = name;
    this.kind.path = ResPath.AtlasCelebrity + typeIcon;
    this.kind.isGrey = !unlocked;
    this.kindLabel.string = CelebrityController.getCelebrityTypeName(type);
    this.bonus.string = bonus;
    this.bonus.alpha = unlocked ? 1 : FAINT;
    this.btn.interactable = vm.onClick !== undefined;
  }
}
