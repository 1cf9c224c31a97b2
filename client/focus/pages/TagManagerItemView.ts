import { label } from '../../engine/label';
import { BaseButton } from '../../framework/BaseButton';
import { i18n } from '../../framework/LanguageData';
import { ListViewItemView } from '../../framework/ListViewCtrl';
import { IconButton } from '../../framework/look/buttons';
import { rest } from '../../framework/look/shapes';
import { chosenMark, sign } from '../../framework/look/signs';
import { ResPath } from '../../toolkit/ResPath';
import { TagController } from '../TagController';

export interface TagItem {
  /** None: a place for a new one. */
  tagId?: string;
  tagName: string;
  tagColor: string;
  canDelete: boolean;
  isSelected: boolean;
  onItemClick(tagId?: string): void;
  onDeleteBtnClick(tagId: string): void;
}

export const newTag: Omit<TagItem, 'onItemClick' | 'onDeleteBtnClick'> = {
  tagName: '',
  tagColor: '',
  canDelete: false,
  isSelected: false,
};

export const getTagIcon = (color: string) => ResPath.AtlasFocus + TagController.getTagIconNameByColor(color);

/** A tag to choose, or to change. */
export class TagManagerItemView extends ListViewItemView<TagItem> {
  private readonly light = chosenMark();
  private readonly icon = sign('', 60);
  private readonly words = label('', { ...rest, lines: 2 });
  private readonly deleteBtn = new IconButton('ui/close', 'red', { width: 64, height: 64 });

  constructor() {
    super({ width: 281, height: 96 });
    const btn = new BaseButton(
      { flexDirection: 'row', flexGrow: 1, gap: 12, paddingLeft: 16, paddingRight: 10, back: 'ui/inset-raised' },
      this.icon,
      this.words,
      this.deleteBtn,
    );
    this.add(
      btn.addClickListener(() => this.vm?.onItemClick(this.vm.tagId)),
      this.light,
    );
    this.deleteBtn.addClickListener(() => this.vm?.tagId && this.vm.onDeleteBtnClick(this.vm.tagId));
  }

  protected override showItem({ tagId, tagName, tagColor, canDelete, isSelected }: TagItem) {
    this.icon.path = tagId ? getTagIcon(tagColor) : 'icon/plus';
    this.words.string = tagId ? tagName : i18n.t('TagManagerPage.addTagBtn.desc');
    this.deleteBtn.active = canDelete;
    this.light.active = isSelected && !canDelete; // it would lie over the cross
  }
}
