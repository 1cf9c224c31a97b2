import { ConfigName } from '../../core/ConfigName';
import { GameContext } from '../../core/GameContext';
import { BookCategory } from '../../core/MemberModel';
import { PageID } from '../../core/PageID';
import { section } from '../../framework/look/fields';
import { colours, rest } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { SuperLayout } from '../../toolkit/SuperLayout';
import { CampaignWonderController } from '../wonder/CampaignWonderController';
import { BookController, BookType } from './BookController';
import { BookTab } from './BookTab';
import { BookWonderItemView, type BookWonderItemViewModel, WONDER_CELL } from './BookWonderItemView';
import { CollectionBuffsView } from './CollectionBuffsView';

/** All wonders, those that come first in history first. */
export class BookWonderView extends BookTab {
  private readonly buffList = new CollectionBuffsView(BookType.WONDER);
  private readonly wonderLayout = new SuperLayout<BookWonderItemViewModel, BookWonderItemView>(
    () => new BookWonderItemView(),
    { columns: 2, widest: 330, gap: 14, padding: 4, cellHeight: WONDER_CELL, fade: colours.sunk },
  );

  constructor() {
    super();
    this.add(section({ ...rest, padding: 12, paddingBottom: 4 }, this.buffList, this.wonderLayout));
  }

  /** From the beginning each time that it is opened, but not after a wonder was activated. */
  protected override onEnable() {
    super.onEnable();
    this.wonderLayout.scrollToTop();
  }

  override updateContent() {
    this.buffList.refresh();
    this.updateList();
  }

  protected override updateList() {
    const ids = vlt.config.get(ConfigName.Collection, BookType.WONDER)?.CollectionItemIDs ?? [];
    const wonders = ids.flatMap((id) => getWonder(id) ?? []).sort((a, b) => a.priority - b.priority);
    void this.wonderLayout.init(wonders);
  }
}

export function getWonder(wonderId: string): BookWonderItemViewModel | undefined {
  const row = vlt.config.get(ConfigName.Wonder, wonderId);
  const member = GameContext.getMember();
  if (!row || !member) return undefined;
  const entry = member.getBookItem(BookCategory.WONDER, wonderId);
  const unlocked = entry !== undefined;
  return {
    wonderId,
    priority: row.Priority,
    unlocked,
    claimed: entry?.claimed ?? false,
    splash: row.ThumbnailName[unlocked ? 1 : 0] ?? '',
    canUnlock: !unlocked && BookController.canWonderUnlock(row, member),
    name: CampaignWonderController.getWonderName(row.Name),
    onClick: (vm) => vlt.ui.open(PageID.BookWonderDetailView, vm),
  };
}
