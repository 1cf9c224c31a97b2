import { DEFAULT_TAG_COUNT, MAX_ADD_TAG_COUNT } from '../../../rules/tag';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { space } from '../../engine/box';
import { ScrollView } from '../../engine/scroll';
import { AlertPage } from '../../framework/AlertPage';
import { i18n } from '../../framework/LanguageData';
import { ListViewCtrl } from '../../framework/ListViewCtrl';
import { actions, button, IconButton, mainButton } from '../../framework/look/buttons';
import { section } from '../../framework/look/fields';
import { popup } from '../../framework/look/frames';
import { colours } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { TagController } from '../TagController';
import { newTag, type TagItem, TagManagerItemView } from './TagManagerItemView';

/** What the session is for. One tap chooses and closes; while editing, it opens the tag. */
export class TagManagerPage extends AlertPage {
  readonly pageId = PageID.TagManagerPage;
  private inEditMode = false;
  private readonly tagList = new ListViewCtrl<TagItem, TagManagerItemView>(() => new TagManagerItemView(), {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 12,
  });
  private readonly editModeBtn = new IconButton('pencil', 'blue').addClickListener(() => this.edit(true));
  private readonly cancelBtn = button('Btn.cancel', 'sand').addClickListener(() => this.edit(false));
  private readonly saveBtn = mainButton('Btn.save').addClickListener(() => this.edit(false));
  private readonly gap = space();
  protected override readonly board = popup(
    { title: 'TagManagerPage.title' },
    section({}, new ScrollView({ maxHeight: 790, padding: 8, fade: colours.sunk }, this.tagList)),
    actions(this.closeBtn, this.gap, this.editModeBtn, this.cancelBtn, this.saveBtn),
  );

  override onEnter() {
    this.edit(false);
  }

  protected override addListeners() {
    vlt.event.on(EventName.TAG_CHANGED, this.showTags, this);
  }

  private edit(isOn: boolean) {
    this.inEditMode = isOn;
    for (const one of [this.closeBtn, this.gap, this.editModeBtn]) one.active = !isOn;
    for (const one of [this.cancelBtn, this.saveBtn]) one.active = isOn;
    if (this.board.ribbon) this.board.ribbon.string = i18n.t(`TagManagerPage.title${isOn ? '.editMode' : ''}`);
    this.showTags();
  }

  private showTags() {
    const ids = Object.keys(GameContext.getMember()?.tag ?? {}).sort((a, b) => Number(a) - Number(b));
    const deeds = {
      onItemClick: (tagId?: string) => this.onTagItemClick(tagId),
      onDeleteBtnClick: askToDelete,
    };
    const tags = ids.map((tagId) => ({
      ...deeds,
      tagId,
      tagName: TagController.getTagName(tagId),
      tagColor: TagController.getTagColorStr(tagId),
      canDelete: this.inEditMode && !TagController.checkIsDefaultTagId(tagId),
      isSelected: tagId === TagController.getSelectTag(),
    }));
    this.tagList.init([...tags, { ...newTag, ...deeds }]);
  }

  private onTagItemClick(tagId?: string) {
    if (!tagId) return addTag();
    if (this.inEditMode) {
      return vlt.ui.open(PageID.EditTagPage, { tagId, onHideCallback: () => this.edit(false) });
    }
    TagController.setSelectTag(tagId);
    vlt.event.emit(EventName.TAG_SELECT_CHANGED);
    this.closePage();
  }
}

function addTag() {
  const count = Object.keys(GameContext.getMember()?.tag ?? {}).length;
  if (count < DEFAULT_TAG_COUNT + MAX_ADD_TAG_COUNT) vlt.ui.open(PageID.EditTagPage);
  else GameContext.showTips(i18n.t('TagManagerPage.tagCountReachMax.tips'));
}

const askToDelete = (tagId: string) =>
  GameContext.showConfirmAlert(
    i18n.t('TagDeletePopup.title'),
    i18n.t('TagDeletePopup.desc'),
    () => void deleteTag(tagId),
    true,
  );

async function deleteTag(tagId: string) {
  const { data } = await TagController.tagDelete(tagId);
  if (!data) return;
  if (tagId === TagController.getSelectTag()) {
    TagController.setSelectTag('1');
    vlt.event.emit(EventName.TAG_SELECT_CHANGED);
  }
  vlt.event.emit(EventName.TAG_CHANGED);
}
