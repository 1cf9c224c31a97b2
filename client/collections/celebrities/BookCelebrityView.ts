import { ConfigName } from '../../core/ConfigName';
import { EventName } from '../../core/EventName';
import { GameContext } from '../../core/GameContext';
import { PageID } from '../../core/PageID';
import { section } from '../../framework/look/fields';
import { colours, rest } from '../../framework/look/shapes';
import { vlt } from '../../framework/vlt';
import { FilterMenuView } from '../../toolkit/filter/FilterMenuView';
import { FilterType } from '../../toolkit/filter/options';
import { SuperLayout } from '../../toolkit/SuperLayout';
import { BookType } from '../book/BookController';
import { BookTab } from '../book/BookTab';
import { CollectionBuffsView } from '../book/CollectionBuffsView';
import { BookCelebrityItemView, type BookCelebrityItemViewModel, CELL } from './BookCelebrityItemView';
import { CelebrityController } from './CelebrityController';

/** Everybody of history who can be invited. */
export class BookCelebrityView extends BookTab {
  private readonly typeFilter: FilterMenuView;
  private readonly qualityFilter: FilterMenuView;
  private readonly buffList = new CollectionBuffsView(BookType.CELEBRITY);
  private readonly layout = new SuperLayout<BookCelebrityItemViewModel, BookCelebrityItemView>(
    () => new BookCelebrityItemView(),
    { widest: 670, gap: 14, padding: 4, cellHeight: CELL, fade: colours.sunk },
  );

  constructor() {
    const menus = [
      new FilterMenuView(FilterType.CelebrityType),
      new FilterMenuView(FilterType.CelebrityQuality),
    ] as const;
    super(menus);
    [this.typeFilter, this.qualityFilter] = menus;
    this.add(section({ ...rest, padding: 12, paddingBottom: 4 }, this.buffList, this.layout));
  }

  protected override addListeners() {
    super.addListeners();
    vlt.event.on(EventName.CELEBRITY_BOOK_UPDATE, this.onBookUpdate, this);
  }

  override updateContent() {
    this.typeFilter.initCustomView(CelebrityController.generateFilterTypeViewModels());
    this.qualityFilter.initCustomView(CelebrityController.generateFilterQualityViewModels());
    this.buffList.refresh();
    this.updateList();
  }

  protected override updateList() {
    const ids = vlt.config.get(ConfigName.Collection, BookType.CELEBRITY)?.CollectionItemIDs ?? [];
    const people = ids
      .flatMap((id) => getPortrait(id, (vm) => vlt.ui.open(PageID.BookCelebrityDetailView, vm.celebrityId)) ?? [])
      .filter(({ type }) => this.typeFilter.isOptionValid(type))
      .filter(({ quality }) => this.qualityFilter.isOptionValid(quality));
    void this.layout.init(people);
    this.layout.scrollToTop();
  }

  private onBookUpdate(_name: string, celebrityId: string) {
    const index = this.layout.itemViewModels.findIndex((vm) => vm.celebrityId === celebrityId);
    const vm = this.layout.itemViewModels[index];
    if (!vm) return;
    Object.assign(vm, getPortrait(celebrityId, vm.onClick));
    this.layout.refreshCell(index);
    this.buffList.refresh();
  }
}

export function getPortrait(
  celebrityId: string,
  onClick?: BookCelebrityItemViewModel['onClick'],
): BookCelebrityItemViewModel | undefined {
  const row = vlt.config.get(ConfigName.GreatPerson, celebrityId);
  if (!row) return undefined;
  const level = GameContext.getMember()?.getCelebrityLevel(celebrityId) ?? 0;
  const { Type: type, Quality: quality, IconName = [], Name } = row;
  return {
    ...{ celebrityId, type, quality, level, unlocked: level > 0, onClick },
    icon: IconName[level > 0 ? 1 : 0] ?? '',
    typeIcon: CelebrityController.getCelebrityTypeIcon(type),
    name: CelebrityController.getCelebrityName(Name),
    bonus: CelebrityController.getCelebrityAttributeDesc(row, Math.max(1, level)),
  };
}
