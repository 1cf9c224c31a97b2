import { TAG_COLORS, TAG_NAME_LENGTH } from '../../../rules/tag';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { row } from '../../engine/box';
import { TextField } from '../../engine/field';
import { AlertPage } from '../../framework/AlertPage';
import { BaseButton } from '../../framework/BaseButton';
import { ListViewCtrl, ListViewItemView } from '../../framework/ListViewCtrl';
import { actions, mainButton } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { rest } from '../../framework/look/shapes';
import { chosenMark, sign } from '../../framework/look/signs';
import { vlt } from '../../framework/vlt';
import { TagController } from '../TagController';
import { getTagIcon } from './TagManagerItemView';

/** Without it, a new tag is made. */
export interface TagToEdit {
  tagId: string;
  onHideCallback?(): void;
}

interface Colour {
  color: string;
  isSelected: boolean;
  onItemClick(color: string): void;
}

class ColourItemView extends ListViewItemView<Colour> {
  private readonly light = chosenMark();
  private readonly icon = sign('', 60);

  constructor() {
    super({ width: 106, height: 92 });
    const btn = new BaseButton({ flexGrow: 1, back: 'ui/inset-raised' }, this.icon);
    this.add(
      btn.addClickListener(() => this.vm?.onItemClick(this.vm.color)),
      this.light,
    );
  }

  protected override showItem({ color, isSelected }: Colour) {
    this.icon.path = getTagIcon(color);
    this.light.active = isSelected;
  }
}

/** Name and colour of one tag. */
export class EditTagPage extends AlertPage {
  readonly pageId = PageID.EditTagPage;
  private tag?: TagToEdit;
  private color = '';
  private readonly icon = sign('', 72);
  private readonly nameField = new TextField({ maxLength: TAG_NAME_LENGTH, ...rest });
  private readonly colourList = new ListViewCtrl<Colour, ColourItemView>(() => new ColourItemView(), {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 14,
  });
  protected override readonly board = popup(
    { title: 'EditTagPage.title' },
    row({ gap: 16 }, this.icon, this.nameField),
    section({}, this.colourList),
    actions(
      this.closeBtn,
      mainButton('Btn.save').addClickListener(() => void this.save()),
    ),
  );

  override onEnter(tag?: TagToEdit) {
    this.tag = tag;
    const tagId = this.tag?.tagId ?? '';
    this.nameField.placeholder = TagController.getDefaultTagName(tagId || String(Number.POSITIVE_INFINITY));
    this.nameField.string = tagId && TagController.getTagName(tagId, true);
    this.choose(tagId ? TagController.getTagColorStr(tagId) : (TAG_COLORS[0] ?? ''));
  }

  override onExit(_args?: unknown, done?: () => void) {
    this.tag?.onHideCallback?.();
    done?.();
  }

  private choose(color: string) {
    this.color = color;
    this.icon.path = getTagIcon(color);
    const onItemClick = (other: string) => this.choose(other);
    this.colourList.init(TAG_COLORS.map((one) => ({ color: one, isSelected: one === color, onItemClick })));
  }

  private async save() {
    const { tag, color } = this;
    const name = this.nameField.string.trim();
    if (!name && !(tag && TagController.checkIsDefaultTagId(tag.tagId))) return this.nameField.focus();
    GameContext.showBlockView(); // a second tap would make a second tag
    // Everybody's tags are called in the language of the moment as long as nobody has named them.
    const ownName = tag && TagController.checkIsDefaultTagName(tag.tagId, name) ? '' : name;
    const answer = await (tag
      ? TagController.updateTag(tag.tagId, ownName, color)
      : TagController.tagAdd(ownName, color));
    GameContext.closeBlockView();
    if (!answer.isSuccess) return; // what was typed stays
    vlt.event.emit(EventName.TAG_CHANGED);
    this.closePage();
  }
}
